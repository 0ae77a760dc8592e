#include "shop/instant_ads_offer.h"

#include "shop/ad_stages.h"
#include "shop/rewarded_ads.h"
#include "ui/widgets/reward_widgets.h"
#include "wallet/reward_windows.h"
#include "wallet/top_menu.h"

static const Window_Class<Window_UI_Instant_Ads_Offer, Mediator_UI_Instant_Ads_Offer> registered;

namespace
{
constexpr char reward_source[] = "instant_ads_offer";
}

void Window_UI_Instant_Ads_Offer::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("amount", rewardText);
	parts.Call("OnPlayPressed", [this] { Forget(mediator->OnPlayPressed()); });
}

void Mediator_UI_Instant_Ads_Offer::Show()
{
	_window->rewardText.SetText(std::to_string(Get<Proxy_Ads_Show_Save_Data>(facade).GetInstantAdsOfferReward()));
	Open();
	Get<Mediator_Top_Menu_Panel>(facade).PutOnTop();
}

Task<> Mediator_UI_Instant_Ads_Offer::OnPlayPressed()
{
	if (!co_await WatchAdForReward("Instant", facade))
		co_return;
	auto& adverts = Get<Proxy_Ads_Show_Save_Data>(facade);
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	const int before = wallet.totalDiamonds();
	adverts.IncrementInstantAdsOfferShownCount();
	wallet.AddDiamondsWithSubscriptionBonus(
		adverts.GetInstantAdsOfferReward(), reward_source, AddCurrencyObjectId::InstantAdsOffer);
	SendNotification(Config_Synchronization_Request::SynchronizeGameState, Config_Synchronization_Request::Important());
	Close({});
	co_await ShowReward(Currency::Diamonds, before, {}, facade);
}
