/*
 * Declares the panel that presents an item, its mediator and the commands at both ends. The
 * mediator's Show is the way in; the way out is the notification ShowItemCompleted, so the panel
 * needs to know nothing of the story that waits for it.
 */
#pragma once

#include "story/reader/chapter_items.h"
#include "story/reader/playback.h"
#include "ui/window/window.h"

class Mediator_Show_Item_Panel;

// The story puts a thing into the player's hand and waits until he has seen it.
class Panel_Show_Item : public Mediated_View<Panel_Show_Item, Mediator_Show_Item_Panel>
{
public:
	static constexpr Topic<> ShowItemCompleted{"ShowItemCompleted"};

	void Parts(View_Parts& parts) override;

	void ShowItem(const Asset_Show_Item& asset);
	// A tap on it, or on its button.
	void FadeOut();

private:
	void ResetToFadeOutPosition() const;

	// These four are only markers: the animations read their anchored positions as the ends of
	// their moves.
	Node fadeIn;
	Node fadeOut;
	Node buttonIn;
	Node buttonOut;
	Node contentBackground;
	Image content;
	Image fullscreenContent;
	Node itemBackground;
	Node button;
	// True from the end of the fade-in until FadeOut begins; FadeOut does nothing outside that
	// span.
	bool isShown = false;
};

class Mediator_Show_Item_Panel : public View_Mediator<Panel_Show_Item>
{
public:
	static constexpr char Name[] = "Mediator_Show_Item_Panel";
	static constexpr Window_Source source{"Panel_Show_Item"};
	Mediator_Show_Item_Panel(Panel_Show_Item& view, Facade& facade) : View_Mediator(Name, view, facade) {}

	void Show(const Asset_Show_Item& item) const
	{
		window->GetNode().MoveToFront();
		window->ShowItem(item);
	}
};

class Command_Display_Show_Item_Panel : public Story_Command<VO_Show_Item_Cmd_Data>
{
public:
	using Story_Command::Story_Command;
	void Execute(const VO_Show_Item_Cmd_Data& data) override;
};

class Command_Continue_Story_After_Item_Is_Shown : public Command<>
{
public:
	explicit Command_Continue_Story_After_Item_Is_Shown(Facade& facade)
		: Command(Panel_Show_Item::ShowItemCompleted, facade)
	{}
	void Execute() override;
};
