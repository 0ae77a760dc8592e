#pragma once

#include "story/reader/playback.h"
#include "wallet/top_menu.h"

// What lies over a chapter: the way home and what the player owns, and a hint for whoever does not know how to go on.
// The menus leave the reader alone after a while.

class Mediator_Story_Top_Menu_Panel;

class Panel_Story_Top_Menu
	: public Mediated_View<Panel_Story_Top_Menu, Mediator_Story_Top_Menu_Panel, Panel_Sliding_Menu>
{
public:
	void Parts(View_Parts& parts) override;

	// The player's own closet leads back into the story, all else to the lobby.
	void ShowWayOut(bool isInCloset) const;

	Ref<Currency_Chip> diamonds;
	Ref<Currency_Chip> tickets;
	Ref<Currency_Chip> token;

private:
	Node homeButton;
};

class Mediator_Story_Top_Menu_Panel : public View_Mediator<Panel_Story_Top_Menu>, public Chapter_Top_Menu
{
public:
	using Chapter_Top_Menu::Name;
	static constexpr Window_Source source{"UIStoryTopMenu"};
	Mediator_Story_Top_Menu_Panel(Panel_Story_Top_Menu& view, Facade& facade);

	void OnRegister() override { CheckMonetaryData(); }

	void CheckMonetaryData() const;
	void PutOnTop() const { window->GetNode().MoveToFront(); }
	void SetPanelActive(bool active, bool withAnimation) const { window->SetPanelActive(active, withAnimation); }
	// Tickets stand in for the diamonds.
	void SetDiamondsActive(bool active, bool hasTickets, bool withAnimation);
	void SetCurrencyActive(bool active, bool hasTickets) override { SetDiamondsActive(active, hasTickets, false); }
	Ref<Currency_Chip> GetCounter(Currency currency) const override;
	// What the player can pay with: his tickets, if he has any.
	void SetCurrencyRemainderActive(bool isActive);
	void OnHomeButtonPressed() const;

	bool diamondsVisible = false;

private:
	static void Fade(const Node& counter, bool isShown, bool withAnimation);
};

class Mediator_Story_Menu_Hiding;

// An empty view, so that the mediator is created together with the scene.
class Panel_Story_Menu_Hiding : public Mediated_View<Panel_Story_Menu_Hiding, Mediator_Story_Menu_Hiding>
{};

// Shows the menus when the chapter begins, hides them while the player reads, and brings them back when he touches the
// upper edge of the screen or seems to be waiting.
class Mediator_Story_Menu_Hiding : public View_Mediator<Panel_Story_Menu_Hiding>
{
public:
	static constexpr char Name[] = "Mediator_Story_Menu_Hiding";
	static constexpr Window_Source source{"UIPanel_Story_Menu_Hiding"};
	enum class PanelState
	{
		NotInitialized,
		Visible,
		NotVisible,
		// Until a tap.
		PerpetuallyVisible
	};
	Mediator_Story_Menu_Hiding(Panel_Story_Menu_Hiding& view, Facade& facade);

	void OnRemove() override;
	void HideAllImmediatelyAfterLoading();
	bool isVisible() const { return _state == PanelState::Visible || _state == PanelState::PerpetuallyVisible; }
	void SetAllActive(PanelState state);
	void SetAllInactive();

private:
	void SetPanelsActive(bool areActive) const;
	void OnTap(bool isNearTop);
	void OnSecond();

	PanelState _state = PanelState::NotInitialized;
	// Since the last change or tap.
	int _timerSeconds = 0;
	bool _isClosetWindowShown = false;
};

class Mediator_Tap_To_Continue_Panel;

// Appears when the story has waited a long time for a tap.
class Panel_Tap_To_Continue : public Mediated_View<Panel_Tap_To_Continue, Mediator_Tap_To_Continue_Panel>
{
public:
	void Created() override { GetNode().SetAlpha(0); }
	void Update() override;

	void ResetTimer();
	void SetChapterInitialized() { _isChapterInitialized = true; }

private:
	void Fade(bool isShown);

	double _timer = 0;
	bool _isAlreadyShowing = false;
	bool _isChapterInitialized = false;
};

class Mediator_Tap_To_Continue_Panel : public View_Mediator<Panel_Tap_To_Continue>
{
public:
	static constexpr char Name[] = "Mediator_Tap_To_Continue_Panel";
	static constexpr Window_Source source{"UITapToContinue", Window_Place::ui_root, true};
	Mediator_Tap_To_Continue_Panel(Panel_Tap_To_Continue& panel, Facade& facade);

	void PutOnTop() const { window->GetNode().MoveToFront(); }
};

class Command_On_Top_Menu_Back_Button_Pressed : public Command<>
{
public:
	explicit Command_On_Top_Menu_Back_Button_Pressed(Facade& facade)
		: Command(Panel_Top_Menu::Button_Top_Menu_BackPressed, facade)
	{}

	void Execute() override;
};
