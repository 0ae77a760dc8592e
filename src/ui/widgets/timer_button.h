#pragma once

#include "platform/data/date.h"
#include "platform/scene/tween.h"
#include "platform/scene/ui.h"
#include "ui/window/window.h"

// A button with a countdown that slides in from the edge of the screen, for an offer that is soon over. An offer
// derives its view and its mediator from these two.

class Panel_UI_Timer_Button : public UIWindow
{
public:
	void Parts(View_Parts& parts) override;

	virtual double tweenDuration() const { return 0.3; }
	virtual void OnPressed() = 0;

	void SetTimer(Time_Span timeLeft) const;
	void PutOnTop() const { GetNode().MoveToFront(); }
	// In the lobby the button stands at another place than in a chapter.
	void FadeInLobby();
	void FadeInStory();
	// The way that it came, then the view is hidden.
	void FadeOut();

protected:
	virtual void OnFadedOut() { GetNode().SetActive(false); }

private:
	enum class FadedInType
	{
		Lobby,
		Story
	};

	// Between the places of two objects. When the button stands at the second one already, nothing happens.
	void FadeFromTo(const Node& from, const Node& to, std::function<void()> onComplete = {});

	Text timer;
	Node button;
	Node lobbyIn;
	Node lobbyOut;
	Node storyIn;
	Node storyOut;
	Tween _buttonTween;
	FadedInType _fadedInType = FadedInType::Lobby;
};

class Mediator_UI_Timer_Button_Panel : public Mediator
{
public:
	Mediator_UI_Timer_Button_Panel(Panel_UI_Timer_Button& panel, std::string name, Facade& facade)
		: Mediator(std::move(name), facade), panel(&panel)
	{}

	virtual Time_Span GetTimeLeft() const = 0;
	virtual void RefreshTimer() { panel->SetTimer(GetTimeLeft()); }
	virtual void Disable() { panel->GetNode().SetActive(false); }

	void PutOnTop() const { panel->PutOnTop(); }
	void SetTransformSiblingIndexAfter(int siblingIndex) const { panel->GetNode().SetIndex(siblingIndex + 1); }

protected:
	const Ref<Panel_UI_Timer_Button> panel;
};
