/*
 * Turns what the store says about a subscription into benefits and a daily gift of diamonds. An
 * active subscription is simply a sku in store, while the sizes of the benefits come from one
 * table in Modifier. GiveDailySubscriptionReward is called by the step after the prices and by
 * Command_On_Subscription_Activated, and the saved date limits it to one gift a day. Giving and
 * showing are separate steps joined by hasUnseenReward, so whichever window gets to it first shows
 * the gift. BuySubscription only starts a payment; the benefits wait until store has changed.
 */
#include "shop/premium_subscription.h"

#include "accounts/synchronization.h"
#include "assets/localization.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "core/time/time_server.h"
#include "platform/data/text.h"
#include "player/playthrough_profile.h"
#include "shop/member_windows.h"
#include "shop/purchase_results.h"
#include "shop/shop_places.h"
#include "shop/store_bridge.h"
#include "shop/store_prices.h"
#include "wallet/reward_items.h"

static const Made_At_Start<Proxy_Premium_Subscription> subscription;
static const Made_At_Start<Command_On_Subscription_Activated> subscriptionActivated;
const Product_Kind subscription_product({.number = 23,
	.name = "Subscription",
	.source = "premium_subscription",
	.feature = "subscription",
	.offers = {{57, "SubscriptionMonthly"}, {61, "SubscriptionWeek"}}});

namespace
{
constexpr char weekly_sku[] = "com.orvane.quillmere.subscribe.week";
constexpr char monthly_sku[] = "com.orvane.quillmere.subscribe.month";
// Subscribers are reminded of this window until they have seen it.
constexpr char settings_window[] = "Mediator_UI_Subscription_Settings_Window";

const After_Prices step("subscription", [](Facade& facade, Lobby_Source) -> Task<> {
	const auto isOffered = [&facade] {
		const auto& subscription = Get<Proxy_Premium_Subscription>(facade);
		return subscription.ShouldShowWidgets() && subscription.ShouldShowOffer();
	};
	if (isOffered())
	{
		Shop_Entries::SetNew("vipGift", true);
		// The check is captured by value, because this step may have ended by the time the popup's
		// turn comes.
		Get<Proxy_Current_Closable_Window_Stack>(facade).ShowInTurn([&facade, isOffered] {
			// The player may have found it by himself meanwhile.
			if (!isOffered())
				return;
			if (auto* window = LoadAndRegisterWindowIfNotPresent<Mediator_UI_Subscription_Offer_Popup>(facade))
				window->Show(OfferWindow::SubscriptionOfferPopup);
		});
	}
	Get<Proxy_Premium_Subscription>(facade).GiveDailySubscriptionReward();
	co_return;
});

const Purchase_Result result({.view = "Window_UI_Purchase_Completed_Subscription",
	.products = {&subscription_product},
	.fill =
		[](View_Parts& view, const Executor_Purchase&, bool, Facade& facade) {
			const auto& subscription = Get<Proxy_Premium_Subscription>(facade);
			Text daysLeft, discount;
			view("daysLeft", daysLeft);
			view("DiscountText", discount);
			daysLeft.SetText(Format(ToLocalized("#VIP_M_ED_D", facade), subscription.GetDaysLeftLocalized()));
			discount.SetText(
				subscription.UpdateVipDescValue(Proxy_Premium_Subscription::ModifierType::PremiumDiscount));
		},
	// The top menu behind this window already counts the diamonds of today, so the player is told at once.
	.onClosed = [](const Executor_Purchase&, bool,
					Facade& facade) { Get<Proxy_Premium_Subscription>(facade).ShowDailyReward(); }});
}

float Proxy_Premium_Subscription::Modifier(ModifierType type)
{
	// One value for each ModifierType in the same order, so a new type needs its value at the same
	// place. RewardMultiplier is 2 and reads the third value, which is 2 as well.
	constexpr float values[] = {0.2f, 0.5f, 2, 30, 0.5f, 2, 0};
	return values[int(type)];
}

std::string Proxy_Premium_Subscription::GetDaysLeftLocalized() const
{
	return HasActiveSubscription() ? store.expiryDate.ToText("yyyy-MM-dd") : "";
}

bool Proxy_Premium_Subscription::IsKnown() const
{
	const auto* bridge = Find<Mediator_Dravo_Controller>(facade);
	// Without a bridge there is no store to wait for, so the membership counts as known.
	return !bridge || bridge->KnowsMembership();
}

int Proxy_Premium_Subscription::CalculateReward(int reward) const
{
	// A member gets 30 instead of 15. The cast drops any fraction.
	return HasActiveSubscription() ? int(GetRewardMultiplier() * float(reward)) : reward;
}

Time_Span Proxy_Premium_Subscription::CalculateRestorationTime(Time_Span originalTime) const
{
	// The factor is a share of the time, so 0.5 turns 600 seconds into 300.
	return Seconds(TotalSeconds(originalTime) * GetRestorationTimeModifier());
}

std::string Proxy_Premium_Subscription::UpdateVipDescValue(ModifierType type) const
{
	switch (type)
	{
	case ModifierType::PremiumDiscount:
		return Format("-{0:F0}%", GetPremiumDiscount() * 100);
	case ModifierType::RestorationTime:
		// The table holds a share of the time, but the player reads a speed: 1 / 0.5 gives "x2".
		return Format("x{0:0.#}", 1 / GetRestorationTimeModifier());
	case ModifierType::RewardMultiplier:
		return Format("x{0:0.#}", GetRewardMultiplier());
	case ModifierType::DailyDiamonds:
		return Format("+{0}", GetDailyDiamondsAmount());
	default:
		return "";
	}
}

void Proxy_Premium_Subscription::GiveDailySubscriptionReward()
{
	// Cut to midnight, so that two moments of one UTC day compare as equal.
	const Date today = Get<Proxy_Time_Server>(facade).GetUtcDateNow().Midnight();
	if (!HasActiveSubscription() || data.rewardCollectedDate == today)
		return;
	// The id changes only with the day. If today's gift was already given under it, areNew is
	// false: the date is still saved below, but no window is shown.
	const bool areNew = GiveItems({.id = "premium_subscription/" + today.ToText("yyyy-MM-dd"),
									  .source = Name,
									  .reason = AddCurrencyObjectId::PremiumSubscription},
		DailyReward(), facade);
	data.rewardCollectedDate = today;
	SaveAndSynchronize();
	if (!areNew)
		return;
	hasUnseenReward = true;
	// A new member sees his membership first.
	if (auto* windows = Find<Proxy_Current_Closable_Window_Stack>(facade))
		windows->ShowGiftInTurn([&facade = facade] { Get<Proxy_Premium_Subscription>(facade).ShowDailyReward(); });
}

void Proxy_Premium_Subscription::ShowDailyReward()
{
	// Both the closing purchase window and the window queue may call this. The first call clears
	// the flag, so the second shows nothing.
	if (std::exchange(hasUnseenReward, false))
		ShowGivenItems(DailyReward(), facade, {}, "Diamonds_UI_Purchase_Completed_Window_Subscription_Daily");
}

bool Proxy_Premium_Subscription::ShouldShowOffer() const
{
	// After a view the offer rests for 72 hours: at 71 it is still hidden.
	return Get<Proxy_Time_Server>(facade).GetUtcDateNow() - data.offerLastViewed >= Days(3);
}

bool Proxy_Premium_Subscription::ShouldShowWidgets() const
{
	// The widgets need a store that can sell, a player without a subscription and at least one
	// chapter played.
	return store.hasStarted && !HasActiveSubscription() &&
		   Get<Proxy_Player_Playthrough_Progress>(facade).totalChaptersPlayed() >= 1;
}

bool Proxy_Premium_Subscription::ShouldShowReminders() const
{
	return store.hasStarted && HasActiveSubscription() &&
		   !Get<Proxy_Player_Playthrough_Progress>(facade).IsPromoWindowViewed(settings_window);
}

void Proxy_Premium_Subscription::SetOfferViewed()
{
	data.offerLastViewed = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	// An empty date means that the offer was never seen, so the first view is written once and
	// later views leave it alone.
	if (data.offerFirstViewed == Date())
		data.offerFirstViewed = data.offerLastViewed;
	SaveAndSynchronize();
}

Executor_Purchase Proxy_Premium_Subscription::CreateExecutor_Purchase(OfferWindow source, int index) const
{
	Executor_Purchase purchase = subscription_product.Sell(index == 0 ? "SubscriptionWeek" : "SubscriptionMonthly");
	purchase.originalSku = index == 0 ? weekly_sku : monthly_sku;
	purchase.dravoRecommendationsOfferWindow = source;
	purchase.dravoRecommendationsOfferType = OfferType::Product;
	return purchase;
}

void Proxy_Premium_Subscription::BuySubscription(OfferWindow source, int index) const
{
	const Executor_Purchase purchase = CreateExecutor_Purchase(source, index);
	// Looks for the new sku inside the active one, so a longer id that contains it also blocks the
	// payment. A weekly member can still buy the monthly one, and an empty store.sku blocks
	// nothing.
	if (store.sku.find(purchase.originalSku) != std::string::npos)
		return Logger_Orvane::LogError("Premium subscription is already active. Sku: " + store.sku, Name);
	SendNotification(Executor_Purchase::InitializePayment, purchase);
}

void Command_On_Subscription_Activated::Execute()
{
	// The store may answer late, yet before the save from the player's other phone has arrived. The lobby then gives
	// him his diamonds: given here, they would look as if he had continued on this phone too.
	if (const auto* cloud = Find<Mediator_Synchronization_Wrapper>(facade); cloud && !cloud->IsSynchronized())
		return;
	// ShouldShowReminders asks for this mark, so a player who subscribes again is reminded of the
	// settings window again.
	Get<Proxy_Player_Playthrough_Progress>(facade).ResetPromoWindowViewed(settings_window);
	Get<Proxy_Premium_Subscription>(facade).GiveDailySubscriptionReward();
	// Requested last, so that the state already holds the gift and the cleared mark.
	SendNotification(Config_Synchronization_Request::SynchronizeGameState, Config_Synchronization_Request::Important());
}
