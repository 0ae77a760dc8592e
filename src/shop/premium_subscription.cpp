#include "shop/premium_subscription.h"

#include "core/after_lobby.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "core/time/time_server.h"
#include "platform/data/text.h"
#include "player/playthrough_profile.h"
#include "wallet/wallet.h"

static const Made_At_Start<Proxy_Premium_Subscription> subscription;
static const Made_At_Start<Command_On_Subscription_Activated> subscriptionActivated;

namespace
{
constexpr char weekly_sku[] = "com.orvane.quillmere.subscribe.week";
constexpr char monthly_sku[] = "com.orvane.quillmere.subscribe.month";
// The game reminds of it until the subscriber has seen it.
constexpr char settings_window[] = "Mediator_UI_Subscription_Settings_Window";

const After_Lobby step("subscription", [](Facade& facade, Lobby_Source) -> Task<> {
	Get<Proxy_Premium_Subscription>(facade).GiveDailySubscriptionReward();
	co_return;
});
}

float Proxy_Premium_Subscription::Modifier(ModifierType type)
{
	constexpr float values[] = {0.2f, 0.5f, 2, 30, 0.5f, 2, 0};
	return values[int(type)];
}

std::string Proxy_Premium_Subscription::GetDaysLeftLocalized() const
{
	return HasActiveSubscription() ? store.expiryDate.ToText("yyyy-MM-dd") : "";
}

int Proxy_Premium_Subscription::CalculateReward(int reward) const
{
	return HasActiveSubscription() ? int(GetRewardMultiplier() * float(reward)) : reward;
}

Time_Span Proxy_Premium_Subscription::CalculateRestorationTime(Time_Span originalTime) const
{
	return Seconds(TotalSeconds(originalTime) * GetRestorationTimeModifier());
}

std::string Proxy_Premium_Subscription::UpdateVipDescValue(ModifierType type) const
{
	switch (type)
	{
	case ModifierType::PremiumDiscount:
		return Format("-{0:F0}%", GetPremiumDiscount() * 100);
	case ModifierType::RestorationTime:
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
	const Date today = Get<Proxy_Time_Server>(facade).GetUtcDateNow().Midnight();
	if (!HasActiveSubscription() || data.rewardCollectedDate == today)
		return;
	Get<Proxy_Player_Monetary_Data>(facade).AddDiamonds(
		GetDailyDiamondsAmount(), Name, AddCurrencyObjectId::PremiumSubscription);
	data.rewardCollectedDate = today;
	SaveAndSynchronize();
}

bool Proxy_Premium_Subscription::ShouldShowOffer() const
{
	return Get<Proxy_Time_Server>(facade).GetUtcDateNow() - data.offerLastViewed >= Days(3);
}

bool Proxy_Premium_Subscription::ShouldShowWidgets() const
{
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
	if (data.offerFirstViewed == Date())
		data.offerFirstViewed = data.offerLastViewed;
	SaveAndSynchronize();
}

Executor_Purchase Proxy_Premium_Subscription::CreateExecutor_Purchase(OfferWindow source, int index) const
{
	Executor_Purchase purchase;
	purchase.product = PurchasedProductType::Subscription;
	purchase.originalSku = index == 0 ? weekly_sku : monthly_sku;
	purchase.dravoRecommendationsOfferId = index == 0 ? OfferId::SubscriptionWeek : OfferId::SubscriptionMonthly;
	purchase.dravoRecommendationsOfferWindow = source;
	purchase.dravoRecommendationsOfferType = OfferType::Product;
	return purchase;
}

void Proxy_Premium_Subscription::BuySubscription(OfferWindow source, int index) const
{
	const Executor_Purchase purchase = CreateExecutor_Purchase(source, index);
	if (store.sku.find(purchase.originalSku) != std::string::npos)
		return Logger_Orvane::LogError("Premium subscription is already active. Sku: " + store.sku, Name);
	SendNotification(Executor_Purchase::InitializePayment, purchase);
}

void Command_On_Subscription_Activated::Execute()
{
	Get<Proxy_Player_Playthrough_Progress>(facade).ResetPromoWindowViewed(settings_window);
	Get<Proxy_Premium_Subscription>(facade).GiveDailySubscriptionReward();
	SendNotification(Config_Synchronization_Request::SynchronizeGameState, Config_Synchronization_Request::Important());
}
