/*
 * Declares the panel with the closet button, the mediator that stands for it, and the command that
 * a press starts. The panel sends ClosetButtonPressed and the command is constructed with that
 * same topic, so the two don't know each other. The mediator implements Closet_Button by passing
 * the calls on to the panel.
 */
#pragma once

#include "platform/scene/tween.h"
#include "story/chapter/neighbours.h"
#include "story/reader/player_data.h"
#include "ui/window/window.h"

// The button that opens the closet while a chapter plays. It appears and disappears together with the menus.

class Medator_Call_And_Closet_Buttons_Panel;

class Panel_Call_And_Closet_Buttons
	: public Mediated_View<Panel_Call_And_Closet_Buttons, Medator_Call_And_Closet_Buttons_Panel>
{
public:
	static constexpr auto ClosetButtonPressed = Closet_News::ClosetButtonPressed;

	void Parts(View_Parts& parts) override;

	void SetActive(bool isActive, bool shouldTween);

	Button closetButton;

private:
	// The node that slides. The two nodes below lend it their anchored positions as targets and
	// don't move themselves.
	Node animationParent;
	Node fadeInPosition;
	Node fadeOutPosition;
	// Kept as a member so that the next SetActive can complete it.
	Tween _tween;
};

class Medator_Call_And_Closet_Buttons_Panel : public View_Mediator<Panel_Call_And_Closet_Buttons>, public Closet_Button
{
public:
	using Closet_Button::Name;
	static constexpr Window_Source source{"UIPanel_Call_And_Closet_Buttons", Window_Place::ui_root, true};
	Medator_Call_And_Closet_Buttons_Panel(Panel_Call_And_Closet_Buttons& panel, Facade& facade);

	void SetActive(bool isActive, bool shouldTween) const override { window->SetActive(isActive, shouldTween); }
	void SetClosetButtonInteractable(bool isInteractable) const override
	{
		window->closetButton.SetInteractable(isInteractable);
	}
};

class Command_Open_User_Closet : public Command<>
{
public:
	explicit Command_Open_User_Closet(Facade& facade)
		: Command(Panel_Call_And_Closet_Buttons::ClosetButtonPressed, facade)
	{}
	void Execute() override;

private:
	void ShowCloset() const;
};
