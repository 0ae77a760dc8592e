/*
 * Lets a player who is short of diamonds watch an advert for them. The shortage handler opens the
 * window only when one reward covers the whole lack, and OnPlayPressed pays that reward after the
 * advert.
 */
#include "shop/instant_ads_offer.h"

#include "shop/ad_stages.h"
#include "shop/rewarded_ads.h"
#include "shop/shortage.h"
#include "ui/widgets/reward_widgets.h"
#include "wallet/reward_windows.h"

static const Window_Class<Window_UI_Instant_Ads_Offer, Mediator_UI_Instant_Ads_Offer> registered;

namespace
{
const Shortage_Help help("instant_ads", [](Facade& facade, const VO_Not_Enough_Resource& lack) {
	const auto& adverts = Get<Proxy_Ads_Show_Save_Data>(facade);
	// With a reward of 20, a lack of 20 still passes and 21 doesn't.
	if (lack.type != ResourceType::Diamonds ||
		Get<Proxy_Player_Monetary_Data>(facade).CalculateCurrentPaymentGroup() > 0 ||
		lack.amount > adverts.GetInstantAdsOfferReward() || adverts.GetAvailableInstantAdsCount() < 1 ||
		!Get<Mediator_Video_Ads>(facade).IsAvailable())
		return false;
	OpenWindow<Mediator_UI_Instant_Ads_Offer>(facade);
	return true;
});
}

void Window_UI_Instant_Ads_Offer::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("amount", rewardText);
	parts.Call("OnPlayPressed", [this] { Forget(mediator->OnPlayPressed()); });
}

void Mediator_UI_Instant_Ads_Offer::Renew()
{
	_window->rewardText.SetText(std::to_string(Get<Proxy_Ads_Show_Save_Data>(facade).GetInstantAdsOfferReward()));
}

Task<> Mediator_UI_Instant_Ads_Offer::OnPlayPressed()
{
	// Read before the wait, so that a change during the advert doesn't alter what he gets.
	const int diamonds = Get<Proxy_Ads_Show_Save_Data>(facade).GetInstantAdsOfferReward();
	if (!StillGives(_window->rewardText) || !co_await WatchAdForReward("Instant", facade))
		co_return;
	// Must come before RewardInstantAd, because ShowReward is given the old balance.
	const int before = Get<Proxy_Player_Monetary_Data>(facade).totalDiamonds();
	Get<Proxy_Ads_Show_Save_Data>(facade).RewardInstantAd(diamonds);
	Close({});
	co_await ShowReward(Currency::Diamonds, before, {}, facade);
}
