#pragma once

#include "platform/app/async.h"
#include "ui/window/window.h"

class Mediator_UI_Ads_Tracking_Popup;

class Popup_UI_Ads_Tracking : public Window_View<Popup_UI_Ads_Tracking, Mediator_UI_Ads_Tracking_Popup>
{
public:
	void Parts(View_Parts& parts) override;
};

// Tells the player what adverts would like to know, before a phone asks him. The stand-in for the adverts wants to know
// nothing, so nobody opens it here.
class Mediator_UI_Ads_Tracking_Popup : public Window_Mediator<Mediator_UI_Ads_Tracking_Popup, Popup_UI_Ads_Tracking>
{
public:
	static constexpr char Name[] = "Mediator_UI_Ads_Tracking_Popup";
	static constexpr Window_Source source{"Popup_UI_Ads_Tracking"};
	using Window_Mediator::Window_Mediator;

	// Over when the window has gone. True when he agrees.
	Task<bool> ShowAndWait();
	void Answer(bool agrees);
	void Close(std::function<void()> onComplete) override;

private:
	bool hasAgreed = false;
	Completion<bool> answer;
};
