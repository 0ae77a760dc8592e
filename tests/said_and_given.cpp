// Compares what the screen says about everything that is sold with what the next press gives and costs.
#include "announced.h"
#include "assets/localization.h"
#include "books/exclusive_event.h"
#include "chapter_test.h"
#include "closet/closet_window.h"
#include "core/config/remote_config.h"
#include "events/halloween.h"
#include "events/novel_festival.h"
#include "events/seasonal_offer.h"
#include "events/theme_pack.h"
#include "events/wheel_of_fortune.h"
#include "events/wheel_window.h"
#include "lobby/pages/shop_window.h"
#include "lobby/preview/open_book.h"
#include "offers/big_pack.h"
#include "offers/book_coupon.h"
#include "offers/conversion_promo.h"
#include "offers/first_purchase.h"
#include "offers/long_term_offer.h"
#include "offers/lucky_offer.h"
#include "offers/neverending_sale.h"
#include "offers/neverending_sale_windows.h"
#include "offers/piggy_bank_windows.h"
#include "offers/progress_offer.h"
#include "offers/sale_3x.h"
#include "offers/sales_promotion.h"
#include "offers/special_offers.h"
#include "offers/starter_packs.h"
#include "offers/target_bundles.h"
#include "passes/book_day_pass.h"
#include "passes/golden_pass.h"
#include "passes/hour_and_day_pass.h"
#include "passes/pass_windows.h"
#include "platform/data/enum_name.h"
#include "platform/services/ads.h"
#include "platform/services/remote_config.h"
#include "platform/services/store.h"
#include "player/playthrough_profile.h"
#include "shop/currency_tip.h"
#include "shop/instant_ads_offer.h"
#include "shop/instant_offer.h"
#include "shop/member_windows.h"
#include "shop/piggy_bank.h"
#include "shop/purchase_flow.h"
#include "shop/store_prices.h"
#include "story/choices/audio_call.h"
#include "story/choices/rating.h"
#include "tasks/daily_page.h"
#include "wallet/event_tickets.h"

namespace
{
// Offers that are set up with this product keep the default price of Seller. The two have to
// agree, because the test finds the button by its price.
constexpr char sku[] = "com.orvane.quillmere.13_99_dollars";

// Offers have to start by the game's own clock and not the computer's, because LetMidnightPass
// moves the game's clock.
Date Now(const Facade& facade)
{
	return Get<Proxy_Time_Server>(facade).GetUtcDateNow();
}

// Puts the product in place of each "@", so a payload mustn't contain that sign for another
// purpose.
std::string With(std::string_view payload, std::string_view value = sku)
{
	return ReplaceAll(std::string(payload), "@", std::string(value));
}

// Puts the pack straight into its started state instead of waiting for the game to offer it. The
// same window serves the three proxies and is opened without an argument.
template <typename Pack>
void OpenStarterPack(Facade& facade)
{
	Config_Starter_Pack config;
	config.duration = 48;
	config.diamonds = 100;
	config.keys = 3;
	config.sku = sku;
	Get<Pack>(facade).data = {config, Starter_Pack::Status::Started, Now(facade)};
	OpenWindow<Mediator_UI_Starter_Pack_Promo_Window>(facade);
}

// The season is both the type in the config and the id in the list of broadcasts. The payload must
// stay readable as a record, because the result is dereferenced at once.
void OpenSeasonalOffer(Facade& facade, const char* season)
{
	auto& offer = Get<Proxy_Seasonal_Offer>(facade);
	offer.data.isSeasonalOfferActive = true;
	offer.data.seasonalOfferConfig =
		*json::ReadRecord<VO_Seasonal_Offer_Config>(Format(R"({"seasonType": "{0}", "durationHours": 48,
			"offersForPaymentGroups": [{"sku": "{1}", "resources": {"diamondsNum": 40, "keysNum": 3},
			"freeResources": {"outfitTicketsNum": 2}}]})",
			season, sku));
	offer.data.seasonalOfferBroadcastIds.emplace_back(season);
	offer.data.activationDate = Now(facade);
	offer.data.deactivationDate = Now(facade) + Hours(48);
	OpenWindow<Mediator_UI_Seasonal_Offer_Window>(facade);
}

// Fills the bank to its total size of 100. The product and the bonus decide what the purchase
// counts as: the sellers below expect "Diamonds" when it comes with a pack, and "PiggyBank" when
// it doesn't.
void OpenBank(Facade& facade, const char* product, bool comesWithPack)
{
	Announce(facade, Names_Broadcast::PiggyBank,
		Format(R"({"totalSize": 100, "checkpoints": [20], "checkpointRewards": [3], "defaultPurchaseSku": "{0}",
			"shouldHaveBonus": {1}})",
			product, comesWithPack ? "true" : "false"),
		{.id = product});
	auto& bank = Get<Proxy_Piggy_Bank>(facade);
	bank.RefreshPiggyBankStatus();
	bank.AddDiamonds(100);
	// The 100 diamonds pass the checkpoint at 20. Its reward is claimed here, before a purchase is
	// measured, so that it doesn't look like a part of what was bought.
	bank.ClaimAvailableCheckpointReward();
	OpenPiggyBank(facade);
}

// Starts a festival whose novel is released today. The novel decides what is sold: the sellers
// expect diamonds with a discount for "ex1", and diamonds alone for "ps9".
void OpenFestival(Facade& facade, const char* novel)
{
	Announce(facade, Names_Broadcast::NovelFestival,
		Format(R"({"discountOfferReward": 60, "discountOfferDuration": 48, "specialOfferReward": 120,
			"specialOfferDuration": 48, "bookPriceWithDiscount": 90, "languages": ["EN"], "promoCovers": ["{0}"],
			"novelReleases": [{"bookId": "{0}", "releaseDateUtc": "{1}"}]})",
			novel, Now(facade).ToText("dd.MM.yyyy")),
		{.id = "festival"});
	Get<Proxy_Novel_Festival>(facade).SetFestivalStarted();
	OpenNovelFestival(facade);
}

// Both passes are sold as the same product, so the price doesn't tell them apart. The window that
// the seller opens does.
void TakePasses(Facade& facade)
{
	Announce(
		facade, Names_Broadcast::BookPass, Format(R"({"hourPass": {"sku": "{0}"}, "dayPass": {"sku": "{0}"}})", sku));
	Get<Proxy_Book_Pass>(facade).RefreshConfig();
}

// The id must be that of a loaded book, because callers use the result without asking whether it
// is null.
Lobby_Book BookOf(Facade& facade, std::string_view id)
{
	return Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(id);
}

// Opens the offer for a player who lacks 30 of a resource, without a purchase in the game that
// leads to it.
void Lack(Facade& facade, ResourceType type)
{
	LoadWindow<Mediator_Instant_Purchase_Offer_Panel>(facade).Show({type, 30, false, "test"});
}

// A place in the game that sells something.
struct Seller
{
	// The name of its Product_Kind.
	const char* product;
	// Starts the offer and opens its window.
	void (*open)(Facade& facade);
	// The test looks for this text until a first purchase is known. From then on it looks for the
	// price of that purchase, which may have changed.
	const char* price = "$13.99";
};

// The sellers run one after the other in the same game, and an offer that one of them starts isn't
// ended for the next, so their order matters. Each product kind that has offers, and each
// OfferWindow except Undefined, needs a line here, or the end of the test fails.
const Seller sellers[] = {
	{"Diamonds", [](Facade& facade) { OpenShop(facade, "shop", ShopItemType::Diamonds); }, "$24.99"},
	// Comes before the offers below, because the piggy bank is hidden while some of them run.
	{"Diamonds", [](Facade& facade) { OpenBank(facade, "com.orvane.quillmere.250_zuanshi", true); }, "$19.99"},
	{"PiggyBank", [](Facade& facade) { OpenBank(facade, sku, false); }},
	{"Diamonds", [](Facade& facade) { Lack(facade, ResourceType::Diamonds); }, "$4.99"},
	{"Diamonds", [](Facade& facade) { LoadWindow<Mediator_UI_Big_Pack_Offer>(facade).ShowFor({}); }, "$99.99"},
	{"Diamonds",
		[](Facade& facade) {
			Announce(facade, Names_Broadcast::Sale3XOffer, R"({"type": "sept20"})");
			OpenWindow<Mediator_UI_Sale_3_x_September_20_Window>(facade);
		},
		"$4.99"},
	{"Keys", [](Facade& facade) { OpenShop(facade, "shop", ShopItemType::Keys); }, "$39.99"},
	{"Keys", [](Facade& facade) { Lack(facade, ResourceType::Keys); }, "$4.99"},
	{"Flowers", [](Facade& facade) { OpenShop(facade, "shop", ShopItemType::Flowers); }, "$19.99"},
	{"Flowers", [](Facade& facade) { Lack(facade, ResourceType::Flowers); }, "$4.99"},
	{"Subscription", OpenWindow<Mediator_UI_Subscription_Settings_Window>, "$14.99"},
	{"Subscription", OpenWindow<Mediator_UI_Subscription_Offer_Popup>, "$14.99"},
	{"Subscription", OpenWindow<Mediator_UI_Subscription_Offer_Popup>, "$4.99"},
	{"StarterPack", OpenStarterPack<Proxy_Starter_Pack>},
	{"ThreeDayStarterPack", OpenStarterPack<Proxy_Three_Day_Starter_Pack>},
	{"SevenDayStarterPack", OpenStarterPack<Proxy_Seven_Day_Starter_Pack>},
	{"ChristmasOffer", [](Facade& facade) { OpenSeasonalOffer(facade, "ChristmasOffer"); }},
	{"StValentinesOffer", [](Facade& facade) { OpenSeasonalOffer(facade, "StValentinesOffer"); }},
	{"LuckyOffer",
		[](Facade& facade) {
			Get<Proxy_Lucky_Offer>(facade).data = {
				true, {0, sku, "com.orvane.quillmere.17_99_dollars", 35, 600, 340}, 0, Now(facade), "lucky"};
			OpenWindow<Mediator_UI_Lucky_Offer_Window>(facade);
		}},
	{"ConversionPack",
		[](Facade& facade) {
			Config_Conversion_Promo config;
			config.packs.push_back(
				{sku, {{VO_Purchase_Item::Type::Diamonds, 100}, {VO_Purchase_Item::Type::Token, 7}}, 3, 10});
			Get<Proxy_Conversion_Promo>(facade).data = {
				config, VO_Conversion_Promo::Status::Started, 0, false, Now(facade) + Hours(48)};
			OpenWindow<Mediator_UI_Conversion_Promo_Window>(facade);
		}},
	{"TargetBundle",
		[](Facade& facade) {
			auto& bundles = Get<Proxy_Target_Bundles>(facade);
			// Index 0 is the single pack that the constructor of Said_And_Given puts into the
			// remote values.
			bundles.data.activeOffer = 0;
			bundles.data.offerStart = Now(facade);
			bundles.data.offerEnd = Now(facade) + Hours(48);
			OpenWindow<Mediator_UI_Target_Bundle_Window>(facade);
		}},
	{"SpecialBankOffer",
		[](Facade& facade) {
			auto& offers = Get<Proxy_Special_Offers>(facade).data;
			offers.lastPaymentGroup = Get<Proxy_Player_Monetary_Data>(facade).CalculateCurrentPaymentGroup();
			offers.currentOfferIndex = 0;
			offers.offerConfigs = {{sku, {.diamonds = 70, .keys = 2}, 48}};
			offers.startedOfferDate = Now(facade);
			OpenShop(facade, "shop");
		}},
	{"ThemePack",
		[](Facade& facade) {
			Announce(facade, Names_Broadcast::ThemePack, With(R"({"template": "ball", "minHoursAfterRegistration": 0,
				"packs": [{"sku": "@", "discount": "40%", "rewards": [{"type": 0, "amount": 150}, {"type": 1, "amount": 5}]}]})"));
			Get<Proxy_Theme_Pack>(facade).Initialize();
			OpenWindow<Mediator_Theme_Pack_Window>(facade);
		}},
	{"LongTermOffer",
		[](Facade& facade) {
			auto& offer = Get<Proxy_Long_Term_Offer>(facade).data;
			offer.hasConfig = true;
			offer.config = {0, 99, 3, 100, 20, 200, sku};
			OpenWindow<Mediator_UI_Long_Term_Offer_Info_Window>(facade);
		}},
	{"ProgressOffer",
		[](Facade& facade) {
			Announce(
				facade, Names_Broadcast::ProgressOffer, With(R"({"totalChaptersToActivate": 0, "hoursOfActivity": 48,
				"diamondsForBuying": 60, "sku": "@", "checkpoints": [{"chaptersRequired": 1, "diamondsReward": 20}]})"));
			Get<Proxy_Progress_Offer>(facade).RefreshActivation();
			OpenWindow<Mediator_UI_Progress_Offer_Window>(facade);
		}},
	{"NeverendingSale",
		[](Facade& facade) {
			Announce(facade, Names_Broadcast::NeverendingSale, With(R"({"durationHours": 48, "minValueOfPaidPack": 0.5,
				"maxValueOfPaidPack": 0.7, "diamondValue": 0.05, "keyValue": 0.3, "choiceTicketValue": 0.5,
				"outfitTicketValue": 0.7, "haircutTicketValue": 0.5, "firstPacksPreset": [
				{"sku": "@", "diamonds": 30, "keys": 4}, {"diamonds": 5}, {"keys": 2}, {"keys": 3}, {"keys": 3}],
				"blockGenerationParameters": [{"paidPackSku": "com.orvane.quillmere.1_99_dollars",
				"maxBlockValueIncrease": 1, "freePacksAmount": 2, "minDiamonds": 5}]})"));
			BookOf(facade, "lp1")->chapterProgress.chapterNumber = 2;
			Get<Proxy_Neverending_Sale>(facade).RefreshNeverendingSaleStatus();
			OpenWindow<Mediator_UI_Nes_Main_Window>(facade);
		}},
	{"NovelFestivalDiamondsAndDiscount", [](Facade& facade) { OpenFestival(facade, "ex1"); }, "$4.99"},
	{"NovelFestivalDiamonds", [](Facade& facade) { OpenFestival(facade, "ps9"); }, "$4.99"},
	{"WheelOfFortune",
		[](Facade& facade) {
			auto& wheel = Get<Proxy_Wheel_Of_Fortune>(facade);
			// With an earlier session on record, the present one isn't the player's first. This
			// has to be set before TryActivate.
			wheel.data.firstSession = "earlier";
			// Otherwise the wheel shows the free spin first.
			wheel.data.nextFreeSpin = Now(facade) + Days(1);
			wheel.TryActivate();
			OpenWindow<Mediator_UI_Wheel_Of_Fortune_Window>(facade);
		}},
	{"HourPass",
		[](Facade& facade) {
			TakePasses(facade);
			LoadWindow<Mediator_UI_Hourly_Pass_Info_Window>(facade).Show("waltz1");
		}},
	{"DayPass",
		[](Facade& facade) {
			TakePasses(facade);
			facade.SendNotification(Command_Open_Book_Preview::OpenBookPreview, BookOf(facade, "lp1"));
		}},
	{"BookDayPass",
		[](Facade& facade) { LoadWindow<Mediator_UI_Book_DayPass_Window>(facade).Show(BookOf(facade, "lp1")); },
		"$0.99"},
	{"GoldenPass",
		[](Facade& facade) {
			Get<Proxy_Player_Playthrough_Progress>(facade).configLimitedExemption = {
				true, {"uc1"}, Date(), Date::Forever()};
			facade.SendNotification(Proxy_Golden_Pass::ShowGoldenPassOffer, "uc1", Proxy_Golden_Pass::GoldenPassButton);
		},
		"$4.99"},
	// Coupons come last, because a player who has one is asked in each book's preview whether to use it.
	{"Coupon_Sale_Book_Price",
		[](Facade& facade) {
			auto& sale = Get<Proxy_Sale_Book_Price>(facade).data;
			sale.coupon = Coupon_Sale_Book_Price("coupon", 30, sku);
			sale.endDate = Now(facade) + Hours(48);
			OpenWindow<Mediator_UI_Sale_Book_Price_Promo_Window>(facade);
		}},
	{"Coupon_Halloween",
		[](Facade& facade) {
			auto& quiz = Get<Proxy_Halloween>(facade).data;
			quiz.halloweenState = Proxy_Halloween::State::CouponIsNotBought;
			quiz.halloweenConfig.couponSku = sku;
			quiz.deactivationDate = Now(facade) + Hours(48);
			OpenWindow<Mediator_UI_Halloween_End_Window>(facade);
		}},
};

constexpr char weekly[] = "com.orvane.quillmere.subscribe.week";

// Changes what the store reports as subscribed. The window that is open isn't told, which is what
// the tests need to show an outdated price.
void SetMember(Facade& facade, bool isMember)
{
	Get<Proxy_Premium_Subscription>(facade).store.sku = isMember ? weekly : "";
}

// Replaces all coupons with a single one. In a chapter it is already redeemed for the book that is
// being played. In the lobby it is still unused.
void UseCoupon(Facade& facade, int percent)
{
	const auto coupon = std::make_shared<Coupon_Sale_Book_Price>("coupon", percent, sku);
	if (const auto* playing = Find<Proxy_Current_Chapter_Manifest>(facade))
		coupon->redeemedForBook = playing->chapter->GetFullId();
	Get<Proxy_Coupon_Storage>(facade).data.availableCoupons = {coupon};
}

// Moves the clock exactly to the next midnight. At 15:00 the offset grows by 24 - 15 = 9 hours. It
// is at most one day, so an offer of 48 hours that has just started is still running afterwards.
void LetMidnightPass(Facade& facade)
{
	Get<Proxy_Time_Server>(facade).debugTimeOffset += Now(facade).Midnight() + Days(1) - Now(facade);
}

// Changes that may happen while the player looks at a price, applied one after the other. The window isn't told before
// he presses, except when the store's prices change.
struct Change
{
	const char* name;
	void (*happen)(Facade& facade);
	// Prepares what the change needs.
	void (*before)(Facade& facade) = [](Facade&) {};
};

// The changes add up, because none is undone before the next: when midnight passes, the first
// purchase is made, the promotion is over and the prices are raised. "nothing" comes first, to
// show that offer and purchase agree before something changes.
const Change in_shop[] = {
	{"nothing", [](Facade&) {}},
	{"his first purchase was made",
		[](Facade& facade) { Get<Proxy_First_Purchase_Activity>(facade).data = {true, true, true}; }},
	{"the promotion is over",
		[](Facade& facade) { Get<Proxy_Sales_Promotion_Activity>(facade).data.limitedNumber = 0; }},
	{"he has become a member", [](Facade& facade) { SetMember(facade, true); }},
	{"his membership has ended", [](Facade& facade) { SetMember(facade, false); }},
	{"the store asks more of him",
		[](Facade& facade) {
			// The override takes effect for the products only with the refresh, so the order of
			// the two calls matters.
			auto& prices = Get<Proxy_Rec_Sys_Multiplier>(facade);
			prices.OverrideMultiplierForTests(1.5);
			Forget(prices.RefreshMultiplier(""));
		}},
	{"midnight has passed", LetMidnightPass},
};

// Each change takes away a saving that its `before` has given, so the price can rise but not fall
// while the player looks. What `before` sets up isn't removed for the next entry: the coupon of 10
// percent stays until the next entry replaces it with one of 30.
const Change in_story[] = {
	{"nothing", [](Facade&) {}},
	{"his membership has ended", [](Facade& facade) { SetMember(facade, false); },
		[](Facade& facade) { SetMember(facade, true); }},
	{"his membership has ended, which saved more than his coupon", [](Facade& facade) { SetMember(facade, false); },
		[](Facade& facade) {
			SetMember(facade, true);
			UseCoupon(facade, 10);
		}},
	{"his coupon is used up", [](Facade& facade) { Get<Proxy_Coupon_Storage>(facade).data.availableCoupons.clear(); },
		[](Facade& facade) { UseCoupon(facade, 30); }},
	{"his pass is over", [](Facade& facade) { Get<Proxy_Book_Passes_Storage>(facade).data.bookPasses.clear(); },
		[](Facade& facade) {
			using Pass = VO_Book_Pass_Storage;
			// Outside a chapter there is no book to give the pass for, so this entry then changes
			// nothing.
			if (const auto* playing = Find<Proxy_Current_Chapter_Manifest>(facade))
				Get<Proxy_Book_Passes_Storage>(facade).AddPass(
					{Pass::Type::Gold, Pass::State::IsActive, playing->chapter->GetFullId(), {}, {}});
		}},
	// A book's discount ends at midnight.
	{"midnight has passed", LetMidnightPass,
		[](Facade& facade) {
			// The discount ends at the very moment to which LetMidnightPass moves the clock. It is
			// for the book "ps9", which is also the book whose preview the test opens.
			Announce(facade, Names_Broadcast::ExclusiveCollectionEvent, R"([{"book": "ps9"}])",
				{.end = Now(facade).Midnight() + Days(1)});
		}},
};

// Holds the game in which offers are opened, read and pressed. The tests read the screen with
// Promised, Number and FindPrice, act with Press, DeliverLate and Ask, and compare the result with
// Owned or the purchase itself. They share one wallet, one stack of windows and the sandboxes of
// the services, so a test has to set back what would disturb its next step.
struct Said_And_Given : Chapter_Test
{
	Said_And_Given()
	{
		// The remote values and the saved file have to be in place before StartGameAndGoToLobby,
		// because the game starts with them.
		remote_config::GetSandbox().remoteValues["target_bundles"] = With(
			R"({"packs": [{"diamondsNum": 70, "keysNum": 2, "sku": "@", "durationHours": 120, "maxPaygroup": 9}]})");
		std::string sectors;
		// The eight sectors hold the same prize, so it doesn't matter where the wheel stops. A
		// comma goes before each sector but the first.
		for (int i = 0; i < 8; ++i)
			sectors +=
				Format(R"({0}{"prize": {"type": 0, "amount": 50}, "successfulSpinChances": [1]})", i > 0 ? "," : "");
		remote_config::GetSandbox().remoteValues["wheel_of_fortune_config"] =
			Format(R"({"freeWheels": [{"levelsUpTo": 2, "sectors": [{0}]}],
				"paidWheels": [{"spinProductId": "{1}", "sectors": [{0}]}]})",
				sectors, sku);
		// The player has had the game for long.
		WriteText(DataPath({"plthr"}), R"({"isFirstLaunch":false, "dailyFreeKeyId":"free-key-1",
			"viewedPromoWindows":["book-pass-1"], "firstOpenDate": "01/01/2020 00:00:00"})");
		StartGameAndGoToLobby();
		// A starter pack that the game has begun by itself would get in the way of the sellers,
		// which start their own.
		Get<Proxy_Starter_Pack>(facade).data.status = Starter_Pack::Status::Finished;
		Get<Proxy_Player_Playthrough_Progress>(facade).data.totalChaptersPlayed = 2;
		// Windows that the lobby opens by itself get a second to appear, so that CloseAll finds
		// them.
		Advance(1);
		CloseAll();
	}
	Proxy_Player_Monetary_Data& wallet() { return Get<Proxy_Player_Monetary_Data>(facade); }
	Proxy_Current_Closable_Window_Stack& stack() { return Get<Proxy_Current_Closable_Window_Stack>(facade); }
	// Closes the windows above this one.
	void CloseAll(const Mediator_UI_Window* downTo = nullptr)
	{
		// Waiting windows are dropped first. Otherwise one of them could take the place of a
		// window that closes. If `downTo` isn't on the stack, the loop closes everything.
		stack().ForgetWaitingWindows();
		for (auto top = stack().GetTopStackWindow(); top && top.get() != downTo; top = stack().GetTopStackWindow())
		{
			top->Close({});
			engine->Frame(0.5);
		}
	}
	// Everything that the player owns, added up.
	int Owned()
	{
		// What a bought piggy bank holds has to be claimed before it counts in the wallet. The
		// resources are added up regardless of their kind, just as Promised adds up the numbers on
		// a card, so the two sums can be compared.
		Get<Proxy_Piggy_Bank>(facade).TryClaimPiggyBankReward();
		return wallet().totalDiamonds() + wallet().keys() + wallet().flowers() + wallet().token() +
			   Get<Proxy_Event_Ticket>(facade).GetTicketsAmount();
	}
	static int Number(const Node& node)
	{
		// Keeps the digits and joins them: "+1,200" gives 1200, but "5 + 3" would give 53, so the
		// node should show a single number. A missing node or a text without digits gives 0.
		std::string digits = node ? Text(node).GetText() : "";
		std::erase_if(digits, [](char c) { return c < '0' || c > '9'; });
		return digits.empty() ? 0 : std::stoi(digits);
	}

	// The text of the button with this price.
	Node FindPrice(std::string_view said)
	{
		// The first match wins. A price that is neither on a button nor on a toggle is passed
		// over, because a press on it would buy nothing. The dollar sign is a part of the search,
		// so "$4.99" isn't found in "$14.99".
		for (const Node& node : SceneRoot().AllDown(false))
			if (const Text text(node); text && text.GetText().find(said) != std::string::npos &&
									   (node.GetUp<Button>() || node.GetUp<Toggle>()))
				return node;
		return {};
	}
	static int Promised(const Node& price)
	{
		// Climbs from the price to the nearest card, or to the whole window when the offer has no
		// cards. Without this limit, the numbers of neighbouring offers would be added too. The
		// price must be inside one of these, or the climb doesn't end.
		Node card = price;
		while (!card.Get<Offer_Card>() && !card.Get<Pack_Card>() && !card.Get<Product_UI_Sale_3_x>() &&
			   !card.Get<NesCard>() && !card.Get<UIWindow>())
			card = card.Parent();
		int promised = 0;
		// The wheel shows what the player may win, not what he gets.
		if (card.Get<Window_UI_Wheel_Of_Fortune>())
			return promised;
		// A card with an "amount" of 30 and "flowers" of 2 promises 32. With "rewardText" of 60
		// and then of 20, it promises 60, because the sum is no longer 0 when the second comes.
		// The order of the nodes therefore matters for "rewardText".
		for (const Node& node : card.AllDown(false))
			// Of several "rewardText", only the first is given at once.
			if (const std::string name(node.Name()); name == "amount" || name == "flowers" ||
													 name == "quantityTextNew" || name == "buyDescriptionText" ||
													 (name == "rewardText" && promised == 0))
				promised += Number(node);
		return promised;
	}
	std::string PriceOf(const Executor_Purchase& purchase) const
	{
		// The price is looked up anew in each call, since the multiplier decides which product the
		// store charges. The same purchase can thus have another price after the store asks for
		// more.
		return FindProduct(purchase.GetSkuWithMultiplier(facade), facade)->price;
	}
	// The purchase that a press starts, or nothing when it is refused.
	std::optional<Executor_Purchase> Press(const Node& price)
	{
		// The observer takes the purchase at the moment it starts, because the store's answer may
		// end it before this method returns. It lives until the return, so a purchase that starts
		// during the Advance below still counts.
		std::optional<Executor_Purchase> bought;
		const Observer_Notification observer(
			facade, {Mediator_Purchase_Process_Notifications::PurchaseStarted}, [&](const Notification&) {
				bought = Get<Proxy_Purchase_Helper>(facade).GetCurrentPurchaseCustomExecutor();
			});
		engine->Tap(price.ToWorld({}));
		// A price on a toggle: the toggle selects what the button below buys.
		if (!price.GetUp<Button>())
			engine->Tap(Seen("buyButton").ToWorld({}));
		Advance(1);
		return bought;
	}
	// Delivers a purchase late, as after the game was killed.
	void DeliverLate(Executor_Purchase purchase)
	{
		// Another id keeps it from being taken for the purchase that Press has already started.
		++purchase.internalId;
		auto& helper = Get<Proxy_Purchase_Helper>(facade);
		// The process must start first, because the product and the payload for the store are then
		// read from the helper. No button is tapped, so this works whatever the window shows.
		helper.StartPurchaseProcess(purchase.GetSkuWithMultiplier(facade), purchase);
		Get<Mediator_Dravo_Controller>(facade).PurchaseProduct(helper.GetActivePurchaseSku(), helper.GetPayload());
		Advance(0.5);
	}
	// The price that a press asks of a player without diamonds. Empty when the press is refused.
	std::optional<int> Ask(const Node& button)
	{
		// With no diamonds, an accepted press always ends in the message about what is lacking,
		// and the amount lacking is the whole price: 15 of 15. Nothing is bought, so the same
		// button can be asked again. The wallet stays empty, and a caller that wants to buy has to
		// fill it. Windows that the press opened above the present one are closed.
		std::optional<int> cost;
		const Observer_Notification observer(facade, {VO_Not_Enough_Resource::NotEnoughResource},
			[&](const Notification& lack) { cost = lack.Body<VO_Not_Enough_Resource>().amount; });
		const auto window = stack().GetTopStackWindow();
		wallet().data.diamonds = 0;
		engine->Tap(button.ToWorld({}));
		Advance(1);
		CloseAll(window.get());
		return cost;
	}
};
}

// Opens each seller and lets the changes happen one by one between reading and pressing. The
// payment is cancelled at first, so the purchase can be compared with the screen many times
// without being given. Then the store delivers, once late and once after a press, and the growth
// of the wallet has to equal what the card promised. At the end, the products and windows that
// were met are compared with those that exist.
TEST_F(Said_And_Given, AreTheSameForEverythingThatIsSold)
{
	std::set<std::string> products;
	std::set<OfferWindow> windows;
	for (const auto& [product, open, price] : sellers)
	{
		SCOPED_TRACE(Format("{0} for {1}", product, price));
		// Earlier sellers have left purchases, a finished first purchase and a raised multiplier
		// behind. Without setting them back, the next offer wouldn't begin with its first price.
		wallet().data.purchaseHistory.clear();
		Get<Proxy_First_Purchase_Activity>(facade).data = {};
		Get<Proxy_Rec_Sys_Multiplier>(facade).data = {};
		// The daily reward of members isn't part of a purchase.
		Get<Proxy_Premium_Subscription>(facade).data.rewardCollectedDate = Now(facade).Midnight() + Days(1);
		// The promotion starts now and lasts longer than the test, so it ends only when in_shop
		// sets its limited number to 0.
		auto& promotion = Get<Proxy_Sales_Promotion_Activity>(facade).data;
		promotion.configDiscount = 150;
		promotion.configDuration = 10'000;
		promotion.limitedNumber = 9;
		promotion.startDiamondsDate = promotion.startKeysDate = Now(facade);

		std::optional<Executor_Purchase> bought;
		Node button;
		// Keeps the button for as long as it is on the screen. Otherwise it looks through what is
		// open, and then closes everything and opens the offer again. The price of the last
		// purchase replaces the seller's own, because that one is outdated once the store asks for
		// more. The result is false when the price isn't shown at all.
		const auto find = [&] {
			if (button && button.IsActiveInTree())
				return true;
			button = bought ? FindPrice(PriceOf(*bought)) : Node();
			// A press may close the window.
			if (!button)
			{
				CloseAll();
				open(facade);
				Advance(1);
				button = FindPrice(bought ? PriceOf(*bought) : price);
			}
			return bool(button);
		};
		// A button outside the visible part of the shop can't be tapped where it stands. The time
		// lets the scrolling come to rest.
		const auto scroll = [&] {
			if (const auto shop = SceneRoot().GetDown<Window_UI_Shop>())
			{
				shop->ScrollTo(button);
				Advance(0.6);
			}
		};
		// The player cancels the payment in the store.
		store::GetSandbox().answer = store::Outcome::cancelled;
		int refused = 0;
		for (const auto& [what, happen, before] : in_shop)
		{
			SCOPED_TRACE(what);
			// Tells the window about the change of the round before, so that it begins this round
			// up to date. The change of this round comes without such a message.
			facade.SendNotification(Mediator_UI_Window::OffersChanged);
			if (!find())
			{
				EXPECT_TRUE(Get<Proxy_Premium_Subscription>(facade).HasActiveSubscription())
					<< "only members aren't told what it costs";
				// The change still has to happen. Otherwise the membership that hides the price
				// would last through the remaining rounds.
				happen(facade);
				continue;
			}
			scroll();
			// The contents are read before the change and the price after it. New prices reach the
			// window at once, but what was promised to the player has to hold or the press has to
			// be refused.
			int promised = Promised(button);
			happen(facade);
			ASSERT_TRUE(find());
			std::string said = Text(button).GetText();
			bought = Press(button);
			// A refusal is right only if the offer has become smaller. The refused press also
			// brings the window up to date, so what it says is read again, and the second press
			// has to start the purchase.
			if (!bought)
			{
				++refused;
				EXPECT_LT(Promised(button), promised) << "he was refused";
				promised = Promised(button);
				said = Text(button).GetText();
				scroll();
				bought = Press(button);
			}
			ASSERT_TRUE(bought);
			EXPECT_THAT(said, testing::HasSubstr(PriceOf(*bought)));
			// Diamonds from the piggy bank aren't among the items of a purchase and are added
			// separately.
			int held = Proxy_Piggy_Bank::GetDiamondsWith(*bought);
			for (const VO_Purchase_Item& item : bought->GetItems())
				held += item.amount;
			EXPECT_EQ(held, promised);
		}
		// Several offers have the same price, so this makes sure that the button belonged to the
		// offer which the seller names.
		EXPECT_EQ(std::string(Product_Kind::Of(bought->product).name), product);
		// Packs of diamonds and keys are larger through the first purchase and through the
		// promotion. Each of the two ends once in in_shop, which makes two refusals. Other offers
		// don't depend on them and must accept each first press.
		const bool isRaised = std::string_view(product) == "Diamonds" || std::string_view(product) == "Keys";
		EXPECT_EQ(refused, isRaised ? 2 : 0) << "what makes a pack larger does so once";
		products.insert(product);
		windows.insert(bought->dravoRecommendationsOfferWindow);

		store::GetSandbox().answer = store::Outcome::delivered;
		ASSERT_TRUE(find());
		const auto window = stack().GetTopStackWindow();
		// What is promised, owned and said is read before paying, because the payment may change
		// or close the window.
		const auto buy = [&](const std::function<void()>& pay) {
			const int promised = Promised(button), before = Owned();
			const std::string said = Text(button).GetText();
			const std::size_t payments = wallet().data.purchases.size();
			pay();
			// An offer that is sold only once may still be shown, marked as bought.
			if (wallet().data.purchases.size() == payments)
				return;
			EXPECT_EQ(Owned() - before, promised);
			EXPECT_THAT(said, testing::HasSubstr(wallet().data.purchases.back().price));
		};
		// `bought` is the purchase of the last press, which was cancelled. It is delivered now
		// without a tap.
		buy([&] { DeliverLate(*bought); });
		// CloseAll would close everything if it were given a window that has left the stack.
		if (stack().ContainsWindow(*window))
			CloseAll(window.get());
		// An offer that is sold only once has disappeared by now, or is moving away.
		for (int i = 0; i < 6; ++i)
			engine->Frame(0.5);
		// Looks only at what is still open. Using `find` here would open an offer again that may
		// be sold just once.
		button = FindPrice(PriceOf(*bought));
		if (button)
			buy([&] { Press(button); });
		CloseAll();
	}
	// Goes through the numbers of the product types instead of a list of them, and passes over
	// those without offers. A new kind with offers is thus noticed without a change here.
	for (int number = 0; number < 1000; ++number)
		if (const auto& product = Product_Kind::Of(PurchasedProductType(number)); !product.offers.empty())
			EXPECT_TRUE(products.contains(product.name)) << product.name << " needs its line above";
	for (const OfferWindow window : EnumValues<OfferWindow>())
		EXPECT_TRUE(window == OfferWindow::Undefined || windows.contains(window))
			<< EnumName(window) << " needs its line above";
}

// Opens each place where diamonds are spent, lets the savings of in_story end while the price is
// on the screen, and compares the price that is shown with the price that is asked. Afterwards it
// buys for real with two quick taps. The places note in `sold` what they sell, and the number of
// these has to equal that of the content types.
TEST_F(Said_And_Given, AreTheSameForDiamonds)
{
	std::set<ContentType> sold;
	struct Place
	{
		const char* name;
		std::function<void()> open;
		std::function<Node()> button;
	};
	const auto goTo = [this](const char* book, int chapter) {
		GoToChapter(facade, book, chapter);
		RunUntil([this] { return IsInChapter(); });
	};
	// Makes a place from an item of the closet. The book, chapter and id are copied, because the
	// place is opened after this call has returned. `kind` is kept by reference and must outlive
	// the places.
	const auto inCloset = [&](const char* book, int chapter, const Closet_Kind& kind, const char* id) {
		return Place{id,
			[&, book, chapter, id] {
				goTo(book, chapter);
				wallet().data.diamonds = 0;
				ReadUntil([this] { return bool(Seen("buyButton")); });
				Advance(1);
				const auto& closet = Get<Mediator_Look_Closet_Window>(facade).lookCloset;
				// Puts all items of the kind into the closet, so that the wanted one can be
				// selected whatever the story offers at this point.
				closet->SetOptions(kind, kind.findAll(facade));
				closet->SelectWithId(id);
				Advance(1);
				sold.insert(kind.content);
			},
			[this] { return Seen("buyButton"); }};
	};
	const Place places[] = {
		{"a book", [&] { facade.SendNotification(Command_Open_Book_Preview::OpenBookPreview, Book("ps9")); },
			[this] { return Seen("buyButton"); }},
		inCloset("waltz1", 1, closet_outfits, "wz1_countess"),
		inCloset("waltz1", 1, closet_haircuts, "bob"),
		inCloset("waltz1", 1, closet_decorates, "mask_moth"),
		inCloset("starlight1", 2, closet_bags, "shell"),
		{"a call",
			[&] {
				goTo("waltz1", 2);
				Get<Mediator_UI_Audio_Call_Window>(facade).Show("noel_call", "Mask", 15);
				sold.insert(ContentType::AudioCall);
			},
			[this] { return Seen("acceptButton"); }},
		{"an answer",
			[&] {
				goTo("waltz1", 1);
				ReadUntil([this] { return Key() == VO_Choices_Cmd_Data::CmdName && Seen("price"); });
				sold.insert(ContentType::StoryChoice);
			},
			[this] { return Seen("price") ? Node(Seen("price").GetUp<Button>()) : Node(); }},
	};
	LoadWindow<Mediator_UI_Currency_Tip_Window>(facade).Show(Currency::Token);
	Advance(1);
	wallet().data.token = 1000;
	// The price has to be read before the tap. If it says 40, then 960 of the 1000 tokens must be
	// left, next to one ticket.
	const int forTicket = Number(Seen("price", Seen("normalExchangeBtn")));
	engine->Tap(Seen("normalExchangeBtn").ToWorld({}));
	EXPECT_EQ(wallet().token(), 1000 - forTicket);
	EXPECT_EQ(Get<Proxy_Event_Ticket>(facade).GetTicketsAmount(), 1);
	// Otherwise the ticket would pay for everything that follows.
	Get<Proxy_Event_Ticket>(facade).TrySpendTicket(EventTicketType::xuanze_piao, ConsumeCurrencyObjectId::Choice);
	CloseAll();

	for (const auto& [name, open, button] : places)
	{
		SCOPED_TRACE(name);
		open();
		Advance(2);
		// The button is looked up in each call, since a change of offers or a refused press may
		// rebuild the window.
		const auto says = [&] { return Number(Seen("price", button())); };
		for (const auto& [what, happen, before] : in_story)
		{
			SCOPED_TRACE(what);
			before(facade);
			// The window learns what `before` has set up, but not what `happen` does next. `said`
			// is therefore the price that is outdated when the player presses.
			facade.SendNotification(Mediator_UI_Window::OffersChanged);
			const int said = says();
			happen(facade);
			auto cost = Ask(button());
			// With a coupon of 30 percent, a price of 100 shows as 70. Once the coupon is gone,
			// the first press is refused, the window shows 100, and the second press has to ask
			// for 100.
			if (!cost)
			{
				EXPECT_GT(says(), said) << "he was refused";
				cost = Ask(button());
			}
			// An empty cost isn't equal to a number, so a second refusal fails here.
			EXPECT_EQ(cost, says());
		}
		// Ask has emptied the wallet, so it is filled again for the real purchase.
		wallet().data.diamonds = 1000;
		const int said = says();
		EXPECT_GT(said, 0);
		// The place is kept, because the first tap may remove the button. The second tap then
		// falls on whatever is there 0.3 seconds later, and mustn't pay again.
		const Vec2 place = button().ToWorld({});
		engine->Tap(place);
		Advance(0.3);
		engine->Tap(place);
		Advance(2);
		EXPECT_EQ(wallet().totalDiamonds(), 1000 - said) << "whoever taps twice pays once";
		// In a chapter, the open windows belong to the story and are left alone. The next place
		// goes to its own chapter.
		if (!IsInChapter())
			CloseAll();
	}
	EXPECT_EQ(sold.size(), EnumValues<ContentType>().size()) << "what a story sells needs its line above";
}

// The player's membership ends while he looks.
TEST_F(Said_And_Given, AreTheSameForPresents)
{
	// Adverts count as watched to the end, without which their reward wouldn't be due.
	ads::GetSandbox().isWatched = true;
	// `says` is separate from the button here, because the amount of a present may stand elsewhere
	// in the window.
	struct Place
	{
		const char* name;
		std::function<void()> open;
		std::function<int()> says;
		std::function<Node()> button;
	};
	const Place places[] = {
		{"a present",
			[this] {
				for (const Player_Task& task : Get<Proxy_DailyTask>(facade).GetTasks())
					if (Get<Proxy_DailyTask>(facade).IsLogin(task.name))
						LoadWindow<Mediator_UI_DailyTaskReward_Window>(facade).Show(task.name, {});
			},
			[this] { return Number(Seen("rewardCount").GetDown<Text>(true)); }, [this] { return Seen("claimButton"); }},
		{"an advert", [this] { OpenWindow<Mediator_UI_Instant_Ads_Offer>(facade); },
			[this] { return Number(Seen("amount", Seen("UIInstantAdsOffer"))); },
			[this] { return Seen("playButton", Seen("UIInstantAdsOffer")); }},
		{"an opinion",
			[this] {
				LoadWindow<Mediator_UI_Rate_Us_Panel>(facade).Show({});
				Advance(1);
				// The button for feedback is used only after a star has been chosen.
				engine->Tap(Seen("star").ToWorld({}));
			},
			[this] { return Number(Seen("price", Seen("feedbackButton"))); },
			[this] { return Seen("feedbackButton"); }},
		{"a chapter",
			[this] {
				GoToChapter(facade, "waltz1", 1);
				RunUntil([this] { return IsInChapter(); });
				ReadUntil([this] { return bool(Seen("adRewardButton")); });
			},
			[this] {
				// The label decides whether the amounts count twice. With 5 and 2 on the screen,
				// the player is promised 14 when it speaks of a double reward, and 7 otherwise.
				const bool isDouble =
					Text(Seen("WatchAdText")).GetText() == ToLocalized("#button_double_reward", facade);
				return (Number(Seen("rewardText")) + Number(Seen("TokenRewardText"))) * (isDouble ? 2 : 1);
			},
			[this] { return Seen("adRewardButton"); }},
	};
	for (const auto& [name, open, says, button] : places)
	{
		SCOPED_TRACE(name);
		// The membership begins before the window opens, so that the window shows the member's
		// larger amount. It ends further below without the window being told.
		SetMember(facade, true);
		open();
		Advance(2);
		const auto press = [&] { engine->Tap(button().ToWorld({})); };
		const int asMember = says();
		SetMember(facade, false);
		const int before = Owned();
		// The first press mustn't give anything, because the player has read the larger amount. It
		// makes the window show the smaller one, so `said` can be read only after it.
		press();
		Advance(0.5);
		const int said = says();
		EXPECT_EQ(Owned(), before) << "he has read something else";
		EXPECT_LT(said, asMember);
		EXPECT_GT(said, 0);
		// Now the player has seen the right amount, and the second press has to give exactly that.
		press();
		Advance(2);
		EXPECT_EQ(Owned() - before, said);
		if (!IsInChapter())
			CloseAll();
	}
}
