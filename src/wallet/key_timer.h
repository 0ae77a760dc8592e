#pragma once

#include "ui/widgets/countdown_ring.h"
#include "ui/window/window.h"

// While keys come back, a small clock below their counter says when the next one is due. The top menu raises and hides
// it together with that counter.

class Mediator_Key_Restoration_Timer_Panel;

class Panel_Key_Restoration_Timer
	: public Mediated_View<Panel_Key_Restoration_Timer, Mediator_Key_Restoration_Timer_Panel>
{
public:
	void Parts(View_Parts& parts) override;

	Node countdownTimer;
	Text countdownTimerText;
	Ref<Image_Timer_Fill> keysTimerFill;
	// Seen by subscribers, whose keys come faster.
	Node subscriptionBackground;
};

class Mediator_Key_Restoration_Timer_Panel : public View_Mediator<Panel_Key_Restoration_Timer, Mediator_UI_Window>
{
public:
	static constexpr char Name[] = "Mediator_Key_Restoration_Timer_Panel";
	static constexpr Window_Source source{"UIKeyRestorationTimer"};
	Mediator_Key_Restoration_Timer_Panel(Panel_Key_Restoration_Timer& view, Facade& facade);

	void SetWindowActive(bool active) override { window->GetNode().SetActive(active); }
	void PutOnTop() const { window->GetNode().MoveToFront(); }
	void Close(std::function<void()> onComplete) override;

	// Returns whether keys are coming back now.
	bool ShowOrHideTimerPanel() const;
	void CheckRestorationData() const;
};
