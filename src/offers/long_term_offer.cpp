/*
 * Sells a package that gives diamonds at once and more on each of the following days.
 * TryActivateNewOffer picks the package by the player's highest payment and stores it, GetOffer
 * sells it, and SetOfferBought starts its days. From then on the stored dates and the last claimed
 * day decide everything: IsInProgress, HasDailyReward and the texts are worked out from them at
 * each call. CollectDailyReward moves them on, whether it is called from the daily window or from
 * the shop card. While a package runs, no other one replaces it in the record.
 */
#include "offers/long_term_offer.h"

#include "assets/localization.h"
#include "broadcasts/broadcasts.h"
#include "core/after_lobby.h"
#include "core/made_at_start.h"
#include "core/time/time_server.h"
#include "lobby/loading/lobby_reload.h"
#include "platform/data/text.h"
#include "player/playthrough_profile.h"
#include "shop/after_purchase.h"
#include "shop/for_sale.h"
#include "shop/piggy_bank.h"
#include "shop/store_prices.h"
#include "wallet/product_catalogue.h"
#include "wallet/reward_items.h"
#include "wallet/reward_windows.h"
#include "wallet/wallet.h"

static const Made_At_Start<Proxy_Long_Term_Offer> longTermOffer;
static const Component_Class<Reward_Long_Term_Offer> reward;
static const Component_Class<Item_Long_Term_Offer_Shop> shopItem;
static const Window_Class<Window_UI_Long_Term_Offer_Info, Mediator_UI_Long_Term_Offer_Info_Window> info;
static const Window_Class<Window_UI_Long_Term_Offer_Reward, Mediator_UI_Long_Term_Offer_Reward_Window> daily;
static const End_With_Lobby end({Mediator_UI_Long_Term_Offer_Reward_Window::Name});

namespace
{
constexpr char daily_source[] = "longterm_offer_daily";

struct Config_Long_Term_Offers
{
	std::string id;
	std::vector<Config_Long_Term_Offer> configs;

	static void Fields(auto&& field, auto& config)
	{
		field("id", config.id);
		field("configs", config.configs);
	}
};

// Packages that fail are dropped when the test loads its configs, so a package that goes on sale
// from there has between 1 and 366 days.
bool IsSound(const Config_Long_Term_Offer& config)
{
	return Extensions_Broadcasts::IsSound(
		{
			Controller_Dravo::LacksPrice(config.sku),
			{config.days < 1 || config.days > 366, "Days should be between 1 and 366"},
			LacksContent({{VO_Purchase_Item::Type::Diamonds, config.reward},
				{VO_Purchase_Item::Type::Diamonds, config.dailyReward}}),
		},
		Proxy_Long_Term_Offer::Name);
}

// How many midnights lie between the two times, in the phone's time zone.
int CountDays(const Date& from, const Date& to)
{
	// Only the change of date counts, not the hours: from 23:50 to 00:10 is one day, and from
	// 00:10 to 23:50 on the same date is none.
	return int(TotalDays(to.ToLocal().Midnight() - from.ToLocal().Midnight()));
}

std::string DurationText(const Config_Long_Term_Offer& config)
{
	return Format("{0} {1}", ToLocalized("#longterm_days"), config.days);
}

// Each word on a line of its own.
std::string FormatUpToText(const Config_Long_Term_Offer& config)
{
	// A bonus of 50 ends in a line with "50%". Without a bonus the ribbon text stays empty.
	return config.maxBonus > 0
			   ? Format("{0}\n{1}%", ReplaceAll(ToLocalized("#longterm_upto"), " ", "\n"), config.maxBonus)
			   : "";
}

const After_Lobby step("long_term_offer", [](Facade& facade, Lobby_Source) -> Task<> {
	// This comes first because it also corrects a last claim that lies in the future, and
	// HasDailyReward counts from that claim.
	Get<Proxy_Long_Term_Offer>(facade).TryActivateNewOffer();
	// When its turn comes, the player may have taken the diamonds in the shop.
	Get<Proxy_Current_Closable_Window_Stack>(facade).ShowInTurn([&facade] {
		if (Get<Proxy_Long_Term_Offer>(facade).HasDailyReward())
			OpenWindow<Mediator_UI_Long_Term_Offer_Reward_Window>(facade);
	});
	co_return;
});

const After_Prices infoStep("long_term_offer_info", [](Facade& facade, Lobby_Source) -> Task<> {
	const auto& offer = Get<Proxy_Long_Term_Offer>(facade);
	// The flag is set only when the window has really been shown. If the piggy bank's promotion
	// goes first, a later visit to the lobby can still bring up this window.
	if (!offer.infoWasShownInThisSession && offer.GetOffer() && !Get<Proxy_Piggy_Bank>(facade).IsPromoPending())
		OpenWindowInTurn<Mediator_UI_Long_Term_Offer_Info_Window>(facade);
	co_return;
});

const Shop_Cards card([](Facade& facade) -> std::vector<Shop_Card> {
	const auto& model = Get<Proxy_Long_Term_Offer>(facade);
	auto offer = model.GetOffer();
	// A running package has no offer, but its card must stay in the shop, since the player can
	// collect his diamonds there.
	if (!offer && !model.IsInProgress())
		return {};
	if (offer)
		offer->discount = FormatUpToText(model.data.config);
	return {{.id = "long_term_offer",
		.place = Shop_Place::Carousel,
		.priority = 2,
		.offer = offer,
		.view = "UILongTermOfferBank",
		.open = [&facade](OfferWindow) {
			facade.SendNotification(std::string_view(Proxy_Long_Term_Offer::ShowLongTermOfferInfo), {}, "info_button");
			if (Get<Proxy_Long_Term_Offer>(facade).IsInProgress())
				OpenWindow<Mediator_UI_Long_Term_Offer_Reward_Window>(facade);
			else
				OpenWindow<Mediator_UI_Long_Term_Offer_Info_Window>(facade);
		}}};
});

const Product_Kind product({.number = 17,
	.name = "LongTermOffer",
	.source = "longterm_offer",
	.feature = "long_term_offer",
	.offers = {{52, "LongTermOffer"}},
	.window = OfferWindow::LongTermOferInfo});
const After_Purchase bought(product, [](Facade& facade, const Executor_Purchase& purchase) {
	Get<Proxy_Long_Term_Offer>(facade).SetOfferBought(purchase);
});
// After any purchase, another package may fit the player. The shop that is still open shows it at once.
const After_Purchase boughtAnything([](Facade& facade, const Executor_Purchase&) {
	if (auto* offer = Find<Proxy_Long_Term_Offer>(facade))
		offer->TryActivateNewOffer();
});
}

Test_Long_Term_Offer_Ab::Test_Long_Term_Offer_Ab(Facade& facade)
	: ABTest(facade), configs(firebase.GetObjectFromRemoteConfig<Config_Long_Term_Offers>("long_term_offer").configs)
{
	std::erase_if(configs, [](const Config_Long_Term_Offer& config) { return !IsSound(config); });
	// GetConfigForMaxPayment does a binary search, which needs this order.
	std::ranges::sort(configs, {}, &Config_Long_Term_Offer::maxPayment);
}

std::optional<Config_Long_Term_Offer> Test_Long_Term_Offer_Ab::GetConfigForMaxPayment(float maxPayment) const
{
	// Finds the first package whose limit isn't below the payment. With limits of 0, 5 and 20, a
	// payment of 3 or 5 gets the package for 5, one of 6 gets that for 20, and one of 25 gets
	// none.
	const auto config = std::ranges::lower_bound(configs, maxPayment, {}, &Config_Long_Term_Offer::maxPayment);
	return config == configs.end() ? std::nullopt : std::optional(*config);
}

void Proxy_Long_Term_Offer::TryActivateNewOffer()
{
	// If the last claim lies in the future, the clock was ahead then. The player has paid for his days, so they go on
	// from now, and don't wait for that time.
	const Date now = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	if (data.lastClaimedDailyReward > now)
	{
		// This has to be stored before the dates change, because in a record with a negative day
		// LastClaimedDay works it out from those dates.
		data.lastClaimedDay = LastClaimedDay();
		// The start moves along with the claim. If day 3 was the last one claimed, the package now
		// counts as begun three days ago, today is day 3 again, and the next reward comes after
		// midnight.
		data.startDate = now - Days(data.lastClaimedDay);
		data.lastClaimedDailyReward = now;
		Save();
	}
	if (IsInProgress())
		return;
	const float maxPayment = Get<Proxy_Player_Monetary_Data>(facade).CalculateMaxPayment();
	const auto config = Get<Proxy_AB_Tests>(facade).Get<Test_Long_Term_Offer_Ab>().GetConfigForMaxPayment(maxPayment);
	if (!config)
	{
		// Takes the package off sale. The record is saved only if there was one, not at each
		// visit.
		if (std::exchange(data.hasConfig, false))
			SaveAndSynchronize();
		return;
	}
	// With too few chapters played, whatever was on sale before stays on sale. The same package
	// isn't activated twice either: once it has run out, it is still in the record, and GetOffer
	// sells it again.
	if (Get<Proxy_Player_Playthrough_Progress>(facade).totalChaptersPlayed() < config->minChaptersPlayed ||
		(data.hasConfig && data.config == *config))
		return;
	data.hasConfig = true;
	data.config = *config;
	// Otherwise a package with more days than the last one would count as bought and go on for free.
	data.startDate = {};
	SaveAndSynchronize();
	SendNotification(LongTermOfferActivated);
}

std::optional<Offer> Proxy_Long_Term_Offer::GetOffer() const
{
	if (!data.hasConfig || IsInProgress())
		return std::nullopt;
	Offer offer{.purchase = product.Sell()};
	// Only the diamonds that are given at once belong to the purchase itself. CollectDailyReward
	// gives the daily ones later.
	offer.purchase.diamonds = data.config.reward;
	// The whole package travels with the purchase, so the player gets the days and rewards he paid
	// for, even if another package is on sale by the time it is delivered.
	offer.purchase.payload = json::WriteRecord(data.config);
	offer.purchase.originalSku = data.config.sku;
	offer.purchase.source = "long_term_offer";
	return IsForSale(offer.purchase, facade) ? std::optional(offer) : std::nullopt;
}

void Proxy_Long_Term_Offer::SetOfferBought(const Executor_Purchase& purchase)
{
	// When the purchase that started this package is delivered again, it must not set the days
	// back to the beginning.
	if (data.purchase == purchase.internalId)
		return;
	const auto config = json::ReadRecord<Config_Long_Term_Offer>(purchase.payload).value_or(data.config);
	// If the player has paid for two packages at the same time, the later one gives all its daily rewards at once.
	if (IsInProgress())
		return Give(Format("long_term_offer/{0}", purchase.internalId), config.days * config.dailyReward);
	const Date now = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	// The day of the purchase counts as claimed day 0, so the first daily reward is due after the
	// next local midnight.
	data = {.hasConfig = true,
		.config = config,
		.startDate = now,
		.lastClaimedDailyReward = now,
		.lastClaimedDay = 0,
		.purchase = purchase.internalId};
	SaveAndSynchronize();
	SendNotification(LongTermOfferBought);
}

int Proxy_Long_Term_Offer::LastClaimedDay() const
{
	// For a negative day, the number comes from the dates: a start on the 1st and a last claim on
	// the 4th make day 3.
	return data.lastClaimedDay < 0 ? CountDays(data.startDate, data.lastClaimedDailyReward) : data.lastClaimedDay;
}

// Counts on from the last day that the player has claimed, in the phone's current time zone, so that he loses no day by
// travelling.
int Proxy_Long_Term_Offer::Today() const
{
	// If day 3 was claimed two midnights ago, today is day 5, and the reward of day 4 is gone.
	return LastClaimedDay() + CountDays(data.lastClaimedDailyReward, Get<Proxy_Time_Server>(facade).GetUtcDateNow());
}

bool Proxy_Long_Term_Offer::IsInProgress() const
{
	// An empty start date means that the package is on sale but not bought. A package of 7 days
	// runs until day 7 is claimed, or until day 8 begins without that claim.
	return data.hasConfig && data.startDate != Date() && LastClaimedDay() < data.config.days &&
		   Today() <= data.config.days;
}

bool Proxy_Long_Term_Offer::HasDailyReward() const
{
	return IsInProgress() && Today() > LastClaimedDay();
}

void Proxy_Long_Term_Offer::CollectDailyReward()
{
	if (!HasDailyReward())
		return;
	// The reward window needs the balance from before, so it is read before Give adds the
	// diamonds.
	const int before = Get<Proxy_Player_Monetary_Data>(facade).totalDiamonds();
	const int today = Today();
	// The id names both the purchase and the day, so each day's reward has an id of its own.
	Give(Format("long_term_offer/{0}/{1}", data.purchase, today), data.config.dailyReward);
	// The day and the date must change together, with today worked out beforehand. If day 3 was
	// claimed two days ago, today is 5. With only the day changed, Today would add those two days
	// again and return 7.
	data.lastClaimedDay = today;
	data.lastClaimedDailyReward = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	SaveAndSynchronize();
	SendNotification(LongTermOfferDailyRewardCollected);
	Forget(ShowReward(Currency::Diamonds, before, {}, facade));
}

void Proxy_Long_Term_Offer::Give(const std::string& id, int diamonds) const
{
	GiveItems({.id = id, .source = daily_source, .reason = AddCurrencyObjectId::LongTermOfferDailyReward},
		{{VO_Purchase_Item::Type::Diamonds, diamonds}}, facade);
}

std::string Proxy_Long_Term_Offer::DaysLeftText() const
{
	// Today isn't counted: on day 2 of 7 there are 5 days left, and on day 7 the text for the last
	// day appears.
	const int days = data.config.days - Today();
	return days < 1 ? ToLocalized("#longterm_last_day") : Format("{0} {1}", ToLocalized("#longterm_days_left"), days);
}

void Reward_Long_Term_Offer::Parts(View_Parts& parts)
{
	parts("rewardText", rewardText);
	parts("durationText", durationText);
	parts("ribbonText", ribbonText);
}

void Reward_Long_Term_Offer::Show(int diamonds, std::string_view duration, std::string_view ribbon) const
{
	rewardText.SetText(std::to_string(diamonds));
	durationText.SetText(duration);
	ribbonText.SetText(ribbon);
}

void Window_UI_Long_Term_Offer_Info::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("rewardInstant", rewardInstant);
	parts("rewardDaily", rewardDaily);
}

void Mediator_UI_Long_Term_Offer_Info_Window::Fill(const Offer&)
{
	// The offer itself carries the daily reward only inside its payload, so the texts come from
	// the stored package.
	const Config_Long_Term_Offer& config = Get<Proxy_Long_Term_Offer>(facade).data.config;
	_window->rewardInstant->Show(config.reward);
	_window->rewardDaily->Show(config.dailyReward, DurationText(config), FormatUpToText(config));
}

void Window_UI_Long_Term_Offer_Reward::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("rewardAvailable", rewardAvailable);
	parts("rewardCollected", rewardCollected);
	parts("button", button);
	parts.Call("OnCollectPressed", [this] { mediator->Collect(); });
}

void Mediator_UI_Long_Term_Offer_Reward_Window::Show()
{
	// The package may have run out by now. A reward that has already been claimed is no obstacle,
	// because the window can show that state too.
	if (Get<Proxy_Long_Term_Offer>(facade).IsInProgress())
		Open();
}

void Mediator_UI_Long_Term_Offer_Reward_Window::Renew()
{
	const auto& offer = Get<Proxy_Long_Term_Offer>(facade);
	const bool isAvailable = offer.HasDailyReward();
	// Only one of the two views is visible at a time, and only that one gets its texts.
	const auto& shown = isAvailable ? _window->rewardAvailable : _window->rewardCollected;
	_window->rewardAvailable->GetNode().SetActive(isAvailable);
	_window->rewardCollected->GetNode().SetActive(!isAvailable);
	shown->Show(offer.data.config.dailyReward, offer.DaysLeftText(), FormatUpToText(offer.data.config));
	_window->button.SetInteractable(isAvailable);
}

void Mediator_UI_Long_Term_Offer_Reward_Window::Collect()
{
	// This window closes first, because collecting brings up the reward window. CollectDailyReward
	// checks again whether something is due, so a late press gives nothing.
	Close({});
	Get<Proxy_Long_Term_Offer>(facade).CollectDailyReward();
}

void Item_Long_Term_Offer_Shop::Parts(View_Parts& parts)
{
	parts("boughtUi", boughtUi);
	parts("notBoughtUi", notBoughtUi);
	parts("rewardAmount", rewardAmount);
	parts("dailyRewardAmount", dailyRewardAmount);
	parts("dailyRewardBoughtAmount", dailyRewardBoughtAmount);
	parts("remark", daysLeftOrDurationText);
	parts("collectButton", collectButton);
	parts.Call("OnCollectPressed", [this] {
		Get<Proxy_Long_Term_Offer>(Facade::GetInstance()).CollectDailyReward();
		// Shows the claimed state at once, without waiting for the next second.
		Refresh();
	});
}

void Item_Long_Term_Offer_Shop::Enabled()
{
	Refresh();
	// At midnight a reward falls due or the package runs out without any notification from the
	// proxy, so the card looks again every second while it is enabled.
	eachSecond.emplace(Facade::GetInstance(), std::vector<std::string>{Command_Ticker::OneSecondHasPassed},
		[this](const Notification&) { Refresh(); });
}

void Item_Long_Term_Offer_Shop::Refresh() const
{
	const auto* offer = Find<Proxy_Long_Term_Offer>(Facade::GetInstance());
	if (!offer)
		return;
	const Config_Long_Term_Offer& config = offer->data.config;
	const bool isBought = offer->IsInProgress();
	boughtUi.SetActive(isBought);
	notBoughtUi.SetActive(!isBought);
	ShowItem(*rewardAmount, {VO_Purchase_Item::Type::Diamonds, config.reward});
	// Both daily tiles are filled whether or not the package is bought, so the card is complete
	// when it switches from one half to the other.
	for (const auto& amount : {dailyRewardAmount, dailyRewardBoughtAmount})
		ShowItem(*amount, {VO_Purchase_Item::Type::Diamonds, config.dailyReward});
	// The diamonds are grey once they have been claimed today.
	dailyRewardBoughtAmount->taken.SetActive(!offer->HasDailyReward());
	daysLeftOrDurationText.SetText(isBought ? offer->DaysLeftText() : DurationText(config));
	// This goes by the reward and not by the purchase: on the day of the purchase the package is
	// running, but there is nothing to collect yet.
	collectButton.SetInteractable(offer->HasDailyReward());
}
