#pragma once

#include "ui/window/window.h"
#include "wallet/top_menu.h"
#include "wallet/wallet.h"

// A player who lacks a few diamonds and doesn't pay for them may watch an advert instead, a few times a day.

class Mediator_UI_Instant_Ads_Offer;

class Window_UI_Instant_Ads_Offer : public Window_View<Window_UI_Instant_Ads_Offer, Mediator_UI_Instant_Ads_Offer>
{
public:
	void Parts(View_Parts& parts) override;

	Text rewardText;
};

class Mediator_UI_Instant_Ads_Offer
	: public Window_Mediator<Mediator_UI_Instant_Ads_Offer, Window_UI_Instant_Ads_Offer>,
	  public Selling_Window
{
public:
	static constexpr char Name[] = "Mediator_UI_Instant_Ads_Offer";
	static constexpr Window_Source source{"UIInstantAdsOffer"};
	using Window_Mediator::Window_Mediator;

	void Show() { Open(); }
	void Renew() override;
	Task<> OnPlayPressed();
};
