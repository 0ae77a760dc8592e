#pragma once

#include "platform/app/async.h"
#include "ui/window/window.h"

class Mediator_UI_Ads_Tracking_Popup;

class Popup_UI_Ads_Tracking : public Window_View<Popup_UI_Ads_Tracking, Mediator_UI_Ads_Tracking_Popup>
{
public:
	void Parts(View_Parts& parts) override;
};

// Explains to the player what adverts want to track, before the phone asks for his permission. The stand-in for adverts
// tracks nothing, so nothing opens this window here.
class Mediator_UI_Ads_Tracking_Popup : public Window_Mediator<Mediator_UI_Ads_Tracking_Popup, Popup_UI_Ads_Tracking>
{
public:
	static constexpr char Name[] = "Mediator_UI_Ads_Tracking_Popup";
	static constexpr Window_Source source{"Popup_UI_Ads_Tracking"};
	using Window_Mediator::Window_Mediator;

	// Ends when the window has closed. Returns true when the player agrees.
	Task<bool> ShowAndWait();
	void Answer(bool agrees);
	void Close(std::function<void()> onComplete) override;

private:
	bool hasAgreed = false;
	Completion<bool> answer;
};
