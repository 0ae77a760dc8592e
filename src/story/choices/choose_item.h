#pragma once

#include "story/choices/choice_panel.h"
#include "story/reader/chapter_items.h"
#include "story/reader/playback.h"
#include "ui/widgets/pool_template.h"
#include "ui/window/window.h"

// The next answers are things: the player selects a picture, and one button below says what it is and what it costs.

class Mediator_Choose_Item_Window;

// One of the things.
class Holder_Choose_Item : public Component
{
public:
	int choiceIndex = 0;

	void Parts(View_Parts& parts) override;

	void Show(const InkChoiceVO& choice, const Picture& picture);
	void Select(bool isSelected) const;
	Tween FadeIn(float scale) const;

private:
	Image content;
	Node backgroundSelected;
	Node backgroundUnSelected;
};

class Window_Choose_Item : public Mediated_View<Window_Choose_Item, Mediator_Choose_Item_Window>
{
public:
	void Parts(View_Parts& parts) override;

	void FadeIn();
	// False when there are no places for so many.
	bool SetChoices(const std::vector<InkChoiceVO>& choices, const Proxy_Loaded_Chapter_Items* items);
	void Select(int choiceIndex) const;
	void Hide(int chosenIndex, std::function<void()> onComplete);
	void TemporarilyFade(bool isShown, std::function<void()> onComplete) const;

	Ref<Controller_Button> chooseButton;

private:
	Template itemHolder;
	// Its children are the layouts, each with places for a different number of items.
	Node positions;
	Pool_Template<Holder_Choose_Item> holders;
};

class Mediator_Choose_Item_Window : public View_Mediator<Window_Choose_Item>
{
public:
	static constexpr char Name[] = "Mediator_Choose_Item_Window";
	static constexpr Window_Source source{"Window_Choose_Item"};
	Mediator_Choose_Item_Window(Window_Choose_Item& view, Facade& facade);

	// From the line that announces the things until one of them is taken.
	bool isCurrentlyActive() const { return window->GetNode().IsActive(); }
	void Open() const { window->FadeIn(); }
	// Closes the window and returns false when there are too many.
	bool ShowChoices(const std::vector<InkChoiceVO>& choices);
	void OnItemPressed(int choiceIndex);
	void OnChoosePressed() const;
	void Hide(int chosenIndex, std::function<void()> onComplete) const;
	void TemporarilyFadeOut(std::function<void()> onComplete) const
	{
		window->TemporarilyFade(false, std::move(onComplete));
	}
	void FadeInAfterTemporarilyFadedOut() const { window->TemporarilyFade(true, {}); }

private:
	void RefreshButton();
	std::string GetChoiceDesc(const InkChoiceVO& choice) const;

	std::vector<InkChoiceVO> _choices;
	int selected = 0;
};

class Command_Start_Choose_Item : public Story_Command<VO_Start_Choose_Item_Cmd_Data>
{
public:
	using Story_Command::Story_Command;
	void Execute(const VO_Start_Choose_Item_Cmd_Data& data) override;
};
