/*
 * Turns notifications about currencies, purchases, adverts, reading and the first steps of a
 * player into events of the product analytics. The Hear methods subscribe, and their handlers
 * either send an event at once or call a Log method that gathers more data first. Balances,
 * profile and current purchase are read when a notification arrives, so the values depend on when
 * the sender speaks. Steps that may be logged only once are remembered in the profile or in the
 * phone's preferences.
 */
#include "analytics/product_reports.h"
#include "offers/first_purchase.h"
#include "onboarding/soft_start.h"
#include "platform/app/clock.h"
#include "platform/data/storage.h"
#include "player/playthrough_profile.h"
#include "reports/offer_names.h"
#include "reports/reading.h"
#include "shop/piggy_bank.h"
#include "shop/purchase_flow.h"
#include "shop/rewarded_ads.h"
#include "shop/store_prices.h"
#include "story/chapter/load_chapter.h"
#include "story/reader/player_data.h"
#include "story/scene/story_modes.h"
#include "wallet/book_passes.h"
#include "wallet/event_tickets.h"
#include "wallet/product_catalogue.h"

using product_analytics::LogEvent;

// Number is the type of the amount. With a double, as for hour passes, change_num and
// change_before are doubles while change_after stays an int.
template <typename Number>
void Mediator_ThinkAnalytics::LogItemChange(
	std::string type, Change change, const json::Value& item, Number amount, int after, std::string_view reason) const
{
	// Callers hand over one balance and the other is worked out from it. With after at 20 and an
	// amount of 5, obtaining gives 15 and consuming gives 25.
	const Number before = change == Change::obtain ? Number(after) - amount : Number(after) + amount;
	LogEvent("item_change",
		{{"item_id", item}, {"change_type", type}, {"obtain_or_consume", EnumName(change)}, {"change_num", amount},
			{"change_before", before}, {"change_after", after}, {"change_reason", reason}});
}

void Mediator_ThinkAnalytics::HearCurrencies()
{
	using Tracking = Proxy_Currency_Tracking;
	// Notifications of a payment come before the balance is lowered, so change_after is then the old balance.
	const std::tuple<Topic<VO_Receiving_Source>, Currency, Change> changes[] = {
		{Tracking::OnKeysAdded, Currency::Keys, Change::obtain},
		{Tracking::OnTokenAdded, Currency::Token, Change::obtain},
		{Tracking::OnFlowersAdded, Currency::Flowers, Change::obtain},
		{Tracking::OnDiamondsAdded, Currency::Diamonds, Change::obtain},
		{Tracking::OnKeysConsumed, Currency::Keys, Change::consume},
		{Tracking::OnTokenConsumed, Currency::Token, Change::consume},
		{Tracking::OnFlowersConsumed, Currency::Flowers, Change::consume},
	};
	// The table is gone when this method returns, so each handler keeps its own copies of currency
	// and change. Spent diamonds have no row, because their notifications carry another type and
	// are heard in the next loop.
	for (const auto& [topic, currency, change] : changes)
		Hear(topic, [this, currency, change](auto& source) {
			// amountLeft serves as the size of the change here, not as a balance; the balance
			// comes from the wallet.
			LogItemChange(EnumName(currency), change, source.id, source.amountLeft,
				Get<Proxy_Player_Monetary_Data>(facade).GetCurrencyAmount(currency), source.source);
		});

	using Diamonds = VO_Analytics_Diamonds_Spent;
	for (const auto& topic : {Diamonds::OnHaircut, Diamonds::OnOutfit, Diamonds::OnDecorate, Diamonds::OnBag,
			 Diamonds::OnChoice, Diamonds::OnExclusiveBook, Diamonds::OnAudioCall})
		Hear(topic, [this](auto& payment) {
			LogItemChange(EnumName(Currency::Diamonds), Change::consume, payment.id, payment.spent.amount,
				Get<Proxy_Player_Monetary_Data>(facade).totalDiamonds(), payment.type);
		});

	Hear(Tracking::OnTicketsAdded, [this](auto& source) {
		LogItemChange(EnumName(source.type), Change::obtain, source.id, source.amountLeft,
			Get<Proxy_Event_Ticket>(facade).GetTicketsAmount(), source.source);
	});
	// One payment gives two events: tickets_spent with the sources joined into one text, and
	// item_change with the same sources as a list.
	Hear(Proxy_Event_Ticket::TicketsSpent, [this](auto& payment) {
		const auto& [amount, sources] = payment.spent;
		LogEvent("tickets_spent",
			{{"transaction_keys", JoinKeys(sources)}, {"amount", amount}, {"type", EnumName(payment.type)}});
		// Indexed by the number of the ticket type, so 1 gives "BuyHairStyle". The order must
		// match the enum, and a new type needs an entry here, or the index runs past the end.
		constexpr const char* reasons[] = {"BuyClothing", "BuyHairStyle", "BuyChooseDialogue"};
		LogItemChange(EnumName(payment.type), Change::consume, json::Value::List(sources.begin(), sources.end()),
			amount, Get<Proxy_Event_Ticket>(facade).GetTicketsAmount(), reasons[int(payment.type)]);
	});

	// Both handlers below copy this lambda, since it is local to this method. The name of the type
	// serves as the item too, and the balance counts only passes that are not active.
	const auto logHourPass = [this](Change change, int amount, const std::string& reason) {
		const std::string type = EnumName(VO_Book_Pass_Storage::Type::Hour);
		LogItemChange(type, change, type, double(amount),
			Get<Proxy_Book_Passes_Storage>(facade).GetNotActiveHourPassesAmount(), reason);
	};
	// The topic also carries other currencies, so all but HourPass are ignored here.
	Hear(Command_Dravo_Recommendations_Add_Currency::AddCurrency, [logHourPass](auto& grant) {
		if (grant.currency == Currency::HourPass)
			logHourPass(Change::obtain, grant.amount, EnumName(grant.objectId));
	});
	Hear(Command_Dravo_Recommendations_Consume_Currency::ConsumeCurrency, [logHourPass](auto& payment) {
		if (payment.currency == Currency::HourPass)
			logHourPass(Change::consume, payment.amount, EnumName(payment.objectId));
	});
	// Nothing was paid, so there is no balance to report: change_num is a fixed 1, and the reason
	// fills both text fields.
	Hear(Proxy_Player_Monetary_Data::CurrencyZeroConsumption, [](ConsumeCurrencyObjectId reason) {
		LogEvent(
			"no_consume", {{"change_type", EnumName(reason)}, {"change_num", 1}, {"change_reason", EnumName(reason)}});
	});
}

void Mediator_ThinkAnalytics::HearPurchases()
{
	// Sent on the click, before the outcome is known. The price and the product are looked up by
	// the SKU with its multiplier; an unknown product leaves pay_type empty, and a missing price
	// becomes 0.
	Hear(Command_Initialize_Payment::AnalyticsStoreItemClick, [this](auto& purchase) {
		const std::string sku = purchase.GetSkuWithMultiplier(facade);
		const Store_Product* product = FindProduct(sku, facade);
		LogEvent(
			"recharge", {{"pay_type", product ? json::Value(product->currency) : json::Value()},
							{"pay_amount_USD", Controller_Dravo::TryGetPriceForSku(sku).value_or(0)},
							{"pay_reason", GetOfferName(purchase.dravoRecommendationsOfferId)},
							{"is_first_pay", !Get<Proxy_Player_Playthrough_Progress>(facade).HasBoughtSomething()}});
	});
	using Store = Mediator_Dravo_Controller;
	Hear(Store::PurchaseSuccess, [this](auto& delivered) { LogPurchase(delivered); });
	// A cancelled purchase is logged as a failure with a fixed reason, while a failed one brings
	// its own.
	Hear(Store::PurchaseCancelled, [this](auto& purchase) { LogFailure(purchase, "Purchase cancelled by user"); });
	Hear(Store::PurchaseFailed, [this](auto& purchase, auto& reason) { LogFailure(purchase, reason); });
	Hear(Proxy_First_Purchase_Activity::AnalyticsFirstPurchaseActivity,
		[](auto& product) { LogEvent("purchase_first_activity", {{"item_type", product}}); });
}

void Mediator_ThinkAnalytics::LogPurchase(const store::Purchase& delivered) const
{
	// Must stay first: a delivery that was already reported would otherwise raise
	// total_purchase_time and total_revenue a second time.
	if (WasReported(delivered))
		return;
	const auto& helper = Get<Proxy_Purchase_Helper>(facade);
	Properties properties = GetPurchaseProperties(delivered);
	// Taken from the properties so that the event, the offer and the user's totals all use the
	// same amount, including 0 when no price is known.
	const json::Value price = properties["pay_amount_USD"];
	properties["total_purchase_count"] = helper.GetPurchaseIndex();
	properties["payment_order_id"] = delivered.orderId;
	LogEvent("recharge_success", properties);

	// A purchase without an executor counts as an offer, and so does a product other than Unknown,
	// diamonds or keys. A piggy bank therefore logs both recharge_success and purchase_offer,
	// while plain diamonds log only the first.
	const auto& purchase = helper.GetCurrentPurchaseCustomExecutor();
	if (!purchase || (purchase->product != PurchasedProductType::Unknown && purchase->product != diamonds_product &&
						 purchase->product != keys_product))
		LogEvent("purchase_offer", {{"offer_id", delivered.productId}, {"price", price}});

	// One time is used for both fields, so on a first purchase first_pay_time and last_pay_time
	// agree exactly.
	const std::string now = DeviceUtcNow().ToIso();
	product_analytics::SetUserOnce({{"first_pay_time", now}});
	product_analytics::SetUser(
		{{"last_pay_time", now}, {"last_pay_price_USD", price}, {"last_pay_content", properties["pay_reason"]},
			{"max_price", Get<Proxy_Player_Monetary_Data>(facade).CalculateMaxPayment()}});
	// total_purchase_time is a number of purchases, not a duration: it grows by 1 each time, and
	// total_revenue by the price.
	product_analytics::AddToUser({{"total_purchase_time", 1}, {"total_revenue", price}});
}

// Starts from the same properties as a success, so the two events can be compared, but leaves the
// user's totals alone.
void Mediator_ThinkAnalytics::LogFailure(const store::Purchase& purchase, std::string_view reason) const
{
	Properties properties = GetPurchaseProperties(purchase);
	properties["fail_reason"] = reason;
	LogEvent("recharge_fail", properties);
}

// order_id holds the product's id; the id of the order itself is added by LogPurchase as
// payment_order_id. The reason comes from the current executor, so this must run while the helper
// still holds the one for this purchase. Without an executor it stays "ETC".
Mediator_ThinkAnalytics::Properties Mediator_ThinkAnalytics::GetPurchaseProperties(
	const store::Purchase& purchase) const
{
	const float price = Controller_Dravo::TryGetPriceForSku(purchase.productId).value_or(0);
	std::string content = "ETC";
	if (const auto& sold = Get<Proxy_Purchase_Helper>(facade).GetCurrentPurchaseCustomExecutor())
	{
		content = GetOfferName(sold->dravoRecommendationsOfferId);
		// The price is appended to the name, so piggy banks sold at different prices get different
		// reasons.
		if (sold->product == piggy_bank_product)
			content += Format("_{0}", price);
	}
	return {{"order_id", purchase.productId}, {"pay_type", purchase.currency}, {"pay_amount_USD", price},
		{"pay_reason", content},
		{"is_first_pay", !Get<Proxy_Player_Playthrough_Progress>(facade).HasBoughtSomething()}};
}

void Mediator_ThinkAnalytics::HearAdverts()
{
	Hear(Mediator_Video_Ads::ShowRewardedAd, [](auto& place) { LogEvent("advertisement", {{"adsType", place}}); });
	Hear(Mediator_Video_Ads::WatchAdsFinish, [](auto& place) { LogEvent("complete_ad", {{"adsType", place}}); });
	Hear(Mediator_Video_Ads::RewardedAdPaid, [](const ads::Payment& payment) {
		constexpr char sum[] = "AdCashEarnings";
		// Keeps a running sum of the earnings on the phone. It is stored apart from the event,
		// which carries only this one payment.
		preferences::SetFloat(sum, float(preferences::GetFloat(sum) + payment.GetAmount()));
		Properties properties{{"value_micros", payment.GetAmount()}, {"currency_code", payment.currency},
			{"precision", payment.precision}, {"ad_unit_id", payment.unit}};
		// The source and the group may each be missing; their properties are then left out instead
		// of being sent empty.
		if (const auto& source = payment.source)
		{
			properties["ad_source_name"] = source->name;
			properties["ad_source_id"] = source->id;
			properties["ad_source_instance_name"] = source->instanceName;
			properties["ad_source_instance_id"] = source->instanceId;
		}
		if (const auto& group = payment.group)
		{
			properties["mediation_group_name"] = group->name;
			properties["mediation_abtest_name"] = group->test;
			properties["mediation_abtest_variant"] = group->variant;
		}
		LogEvent("admob_ad_revenue", properties);
	});
}

void Mediator_ThinkAnalytics::HearReading()
{
	Hear(Command_Load_Chapter_Contents::AnalyticsLoadedChapter, [this](auto& chapter) {
		LogEvent("read_novels", {{"book_id", chapter->GetFullId()}, {"chapter_number", chapter->chapterNumber},
									{"is_newplayer", IsFirstPlay(*chapter)}});
		// Besides the event, the user's own record is brought up to date, as the list of started
		// books may have changed.
		UpdateUserInfo();
	});
	Hear(Command_Breadcrumb::AnalyticsBreadcrumb, [this](auto& mark) { LogBreadcrumb(mark); });
}

// The book and chapter come from the chapter being played and not from the mark, so a breadcrumb
// must arrive while its chapter is still current. Mark 3 of chapter 1 sends a guide step and
// novel_progress; mark 3 of chapter 2 sends only the latter.
void Mediator_ThinkAnalytics::LogBreadcrumb(const VO_Breadcrumb_Cmd_Data& mark) const
{
	const Manifest_Chapter& chapter = CurrentChapter();
	const std::string book = chapter.GetFullId();
	const int number = mark.breadcrumbNumber;
	// Only the first five marks of a first chapter count as guide steps. Book "7", command "Mark"
	// and number 3 would give "7_Mark_3".
	if (number <= 5 && chapter.chapterNumber == 1)
		LogEvent("complete_noviceguide_v2",
			{{"book_id", book}, {"guide_step", Format("{0}_{1}_{2}", chapter.bookId, mark.CmdName, number)}});
	const bool isFifth = number == 5;
	if (isFifth && chapter.chapterNumber == 1)
	{
		// Has the form of the keys in LogSoftStartStep, so a "Step_7" recorded in the profile by
		// either method counts for both. The profile keeps this from being sent again with the
		// next book's first chapter.
		constexpr char last_step[] = "softstart_Step_7";
		auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
		if (!profile.HasLoggedEvent(last_step))
		{
			LogEvent("complete_noviceguide_v2", {{"book_id", ""}, {"guide_step", "Step_7"}});
			profile.LoggedEvent(last_step);
		}
	}
	LogEvent("novel_progress",
		{{"book_id", book}, {"chapter_number", chapter.chapterNumber}, {"breadcrumb_number", number}});
	if (!isFifth)
		return;
	// The look is reported at the fifth mark of every chapter, not only the first.
	const auto& look = Get<Proxy_Player_Overall_Data>(facade).playerData();
	LogEvent("role_choices", {{"haircut", look.haircut}, {"outfit", look.outfit}, {"phenotype", look.phenotype},
								 {"book_id", book}, {"chapter_number", chapter.chapterNumber}});
}

void Mediator_ThinkAnalytics::HearOnboarding()
{
	Hear(Proxy_Soft_Start::AnalyticsSoftStartStepComplete, [this](auto& step) { LogSoftStartStep(step); });
	Hear(Proxy_Soft_Start::AnalyticsSoftStartBookChosen,
		[](auto& book) { LogEvent("three_choices", {{"book_choice", book}}); });
}

// Once for each player. Until his profile is there, the phone remembers it.
void Mediator_ThinkAnalytics::LogSoftStartStep(const std::string& step) const
{
	// The same key is used in the profile and in the preferences: "Step_2" becomes
	// "softstart_Step_2".
	const std::string key = "softstart_" + step;
	auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	if (IsSynchronized() ? profile.HasLoggedEvent(key) : preferences::GetInt(key) == 1)
		return;
	LogEvent("complete_noviceguide_v2", {{"book_id", ""}, {"guide_step", step}});
	if (IsSynchronized())
		profile.LoggedEvent(key);
	// Written in both cases, so that a repeated step is also recognized while the profile is not
	// synchronized.
	preferences::SetInt(key, 1);
}
