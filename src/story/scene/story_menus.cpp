/*
 * Connects the controls that lie over a chapter with the news of the game. The top menu shows the
 * balances and the way out. A tick each second, taps and the closet's news move a small set of
 * states that slides the menus in and out, and a timer of its own, counted by frames, fades in the
 * hint to tap. The home and back buttons both end in LeaveChapter, unless the closet or another
 * window has to be closed first.
 */
#include "story/scene/story_menus.h"

#include "core/app/game_state.h"
#include "core/made_at_start.h"
#include "core/time/main_loop.h"
#include "platform/app/clock.h"
#include "shop/currency_tip.h"
#include "shop/shop_places.h"
#include "story/chapter/chapter_state.h"
#include "story/chapter/end_chapter.h"
#include "story/chapter/neighbours.h"
#include "story/reader/chapter_controller.h"
#include "story/scene/ad_banner.h"
#include "story/scene/story_scene.h"
#include "ui/effects/press_effects.h"
#include "ui/effects/settings_animation.h"
#include "wallet/book_passes.h"
#include "wallet/event_tickets.h"

static const Made_At_Start<Command_On_Top_Menu_Back_Button_Pressed> backPressed;
static const Window_Class<Panel_Story_Top_Menu, Mediator_Story_Top_Menu_Panel> topMenu;
static const Window_Class<Panel_Story_Menu_Hiding, Mediator_Story_Menu_Hiding> menuHiding;
static const Window_Class<Panel_Tap_To_Continue, Mediator_Tap_To_Continue_Panel> tapHint;

namespace
{
constexpr double menu_seconds = 0.3;
// Ticks are counted before they are compared with >, so the menus go on the sixth tick after they
// appeared or were last tapped.
constexpr int shown_for = 5;
// Counted in the same way: hidden menus come back by themselves on the fifth tick.
constexpr int hidden_for = 4;
constexpr double patience = 8;

constexpr const char* closet_is_open = Proxy_User_Closet_Is_Opened_Meta::Name;
constexpr auto& set_visibility = Chapter_Icons::SetVisibility;

// Progress and reading time are sent off before the request to unload, while the chapter is still
// there. The request carries true only if the story has reached its end; leaving in the middle
// sends false.
void LeaveChapter(Facade& facade)
{
	facade.SendNotification(Command_Save_Chapter_Progress::SaveChapterProgress);
	facade.SendNotification(Command_Save_chapter_ReadTime::SaveChapterReadTime);
	const auto state = Get<Proxy_Ink_Story_State>(facade).state().currentState;
	facade.SendNotification(
		Command_Parse_Next_Cmd_And_Continue::UnloadStoryAndGoToLobby, state == VO_Ink_Story_State::State::StoryEnd);
}
}

void Panel_Story_Top_Menu::Parts(View_Parts& parts)
{
	Panel_Sliding_Menu::Parts(parts);
	parts("homeButton", homeButton);
	parts("diamonds", diamonds);
	parts("tickets", tickets);
	parts("token", token);
	parts.Call("OnHomeButtonPressed", [this] { mediator->OnHomeButtonPressed(); });
	parts.Call("OnDiamondsPressed",
		[] { LoadWindow<Mediator_UI_Currency_Tip_Window>(Facade::GetInstance()).Show(Currency::Diamonds); });
}

void Panel_Story_Top_Menu::ShowWayOut(bool isInCloset) const
{
	homeButton.SetActive(!isInCloset);
	closeButton.SetActive(isInCloset);
}

Mediator_Story_Top_Menu_Panel::Mediator_Story_Top_Menu_Panel(Panel_Story_Top_Menu& view, Facade& facade)
	: View_Mediator(Name, view, facade)
{
	Hear({Proxy_Player_Monetary_Data::DiamondsQuantityChanged, Proxy_Player_Monetary_Data::TokenQuantityChanged,
			 Proxy_Event_Ticket::EventTicketsAmountChanged},
		[this] { CheckMonetaryData(); });
	// The news alone does not switch the buttons. Without the proxy of the open closet the home
	// button stays.
	Hear(Closet_News::OnClosetWindowShown, [this] { window->ShowWayOut(this->facade.HasProxy(closet_is_open)); });
	Hear(Closet_News::OnClosetWindowHidden, [this] { window->ShowWayOut(false); });
}

void Mediator_Story_Top_Menu_Panel::CheckMonetaryData() const
{
	const auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	window->diamonds->amount.SetText(std::to_string(wallet.totalDiamonds()));
	window->token->amount.SetText(std::to_string(wallet.token()));
	window->tickets->amount.SetText(std::to_string(Get<Proxy_Event_Ticket>(facade).GetTicketsAmount()));
}

// At most one of the two counters is shown. diamondsVisible keeps what was asked for, not which
// counter it became: with tickets it is true although the diamonds fade out.
void Mediator_Story_Top_Menu_Panel::SetDiamondsActive(bool active, bool hasTickets, bool withAnimation)
{
	diamondsVisible = active;
	Fade(window->diamonds->GetNode(), active && !hasTickets, withAnimation);
	Fade(window->tickets->GetNode(), active && hasTickets, withAnimation);
	SendNotification(Proxy_Ad_Banner::RefreshAdBannerVisibility);
}

// Other kinds of currency give an empty reference, which the caller has to expect.
Ref<Currency_Chip> Mediator_Story_Top_Menu_Panel::GetCounter(Currency currency) const
{
	switch (GetCurrencyType(currency))
	{
	case ResourceType::Diamonds:
		return window->diamonds;
	case ResourceType::Tickets:
		return window->tickets;
	case ResourceType::Token:
		return window->token;
	default:
		return {};
	}
}

void Mediator_Story_Top_Menu_Panel::Fade(const Node& counter, bool isShown, bool withAnimation)
{
	// An older fade would go on changing the opacity against the new one.
	KillTweens(counter);
	// Switched at once and not at the end of the fade, so a counter on its way out no longer takes
	// touches.
	counter.SetBlocksTouches(isShown);
	if (withAnimation)
		FadeTo(counter, isShown ? 1 : 0, menu_seconds).Unscaled();
	else
		counter.SetAlpha(isShown ? 1 : 0);
}

// Looks up the pass and the tickets at each call. With two tickets the ticket counter appears,
// with none the diamonds, and with a pass for this book neither.
void Mediator_Story_Top_Menu_Panel::SetCurrencyRemainderActive(bool isActive)
{
	// With a pass, everything is free.
	isActive = isActive && !Get<Proxy_Book_Passes_Storage>(facade).PassIsActiveForCurrentBook();
	SetDiamondsActive(isActive, Get<Proxy_Event_Ticket>(facade).GetTicketsAmount() > 0, true);
}

void Mediator_Story_Top_Menu_Panel::OnHomeButtonPressed() const
{
	SendNotification(Chapter_Icons::GoldenPassButton, false);
	if (facade.HasProxy(closet_is_open))
		return SendNotification(BackArea::BackAreaPressed);
	LeaveChapter(facade);
}

Mediator_Story_Menu_Hiding::Mediator_Story_Menu_Hiding(Panel_Story_Menu_Hiding& view, Facade& facade)
	: View_Mediator(Name, view, facade)
{
	Hear(Mediator_Chapter_Controller::ChapterInitialized, [this] { SetAllActive(PanelState::Visible); });
	Hear(Command_Ticker::OneSecondHasPassed, [this] { OnSecond(); });
	Hear(Zone_Empty_Tap::OnActuallyTappedOnScreen, [this](const bool& isNearTop) { OnTap(isNearTop); });
	Hear(Closet_News::OnClosetWindowShown, [this] {
		_isClosetWindowShown = true;
		// In this state OnSecond does not count, so the menus stay however long the player is in
		// the closet. Taps are kept off by the flag.
		SetAllActive(PanelState::PerpetuallyVisible);
	});
	Hear(Closet_News::OnClosetWindowHidden, [this] {
		// The state is left as it is: the menus stay after the closet has closed until a tap below
		// the upper edge hides them.
		_isClosetWindowShown = false;
		SendNotification(set_visibility, true);
	});
	Hear(Closet_News::OnLookStateChanged,
		[this](const bool& isLooking) { SendNotification(set_visibility, !isLooking); });
	Hear(Command_Parse_Next_Cmd_And_Continue::StoryEnded, [this] { SetAllInactive(); });
	SendNotification(set_visibility, false);
}

void Mediator_Story_Menu_Hiding::OnRemove()
{
	SendNotification(set_visibility, false);
	View_Mediator::OnRemove();
}

// Works without animation. In NotInitialized neither ticks nor taps move the menus, so they stay
// away until something calls SetAllActive, such as the start of the chapter.
void Mediator_Story_Menu_Hiding::HideAllImmediatelyAfterLoading()
{
	Get<Mediator_Story_Top_Menu_Panel>(facade).SetPanelActive(false, false);
	Get<Closet_Button>(facade).SetActive(false, false);
	SendNotification(set_visibility, false);
	_state = PanelState::NotInitialized;
}

void Mediator_Story_Menu_Hiding::SetPanelsActive(bool areActive) const
{
	// What is there already would jump away and slide in again.
	if (areActive == isVisible())
		return;
	Get<Mediator_Story_Top_Menu_Panel>(facade).SetPanelActive(areActive, true);
	Get<Closet_Button>(facade).SetActive(areActive, true);
	Get<Mediator_UI_Story>(facade).uiStory->FadeTips(areActive);
}

void Mediator_Story_Menu_Hiding::SetAllActive(PanelState state)
{
	// Has to come before _state is set. SetPanelsActive compares with the old state, and with the
	// new one it would find nothing to do.
	SetPanelsActive(true);
	SendNotification(Chapter_Icons::SetActivePromotionIconsLayout, Name);
	_timerSeconds = 0;
	_state = state;
	SendNotification(Proxy_Ad_Banner::HideAdBanner);
}

void Mediator_Story_Menu_Hiding::SetAllInactive()
{
	SetPanelsActive(false);
	SendNotification(set_visibility, false);
	_timerSeconds = 0;
	_state = PanelState::NotVisible;
	SendNotification(Proxy_Ad_Banner::ShowAdBanner);
}

// A tap at the upper edge while the menus are visible hides nothing; it only starts their time
// again.
void Mediator_Story_Menu_Hiding::OnTap(bool isNearTop)
{
	if (_isClosetWindowShown || facade.HasProxy(Proxy_Story_Ended::Name))
		return;
	_timerSeconds = 0;
	if (isNearTop && _state == PanelState::NotVisible)
		SetAllActive(PanelState::Visible);
	else if (!isNearTop && isVisible())
		SetAllInactive();
}

// Menus that come back after a wait do so as PerpetuallyVisible. As Visible they would slide in
// and out again and again while the player is away.
void Mediator_Story_Menu_Hiding::OnSecond()
{
	if (_state == PanelState::NotInitialized || _state == PanelState::PerpetuallyVisible ||
		facade.HasProxy(Proxy_Story_Ended::Name))
		return;
	++_timerSeconds;
	if (_state == PanelState::Visible && _timerSeconds > shown_for)
		SetAllInactive();
	else if (_state == PanelState::NotVisible && _timerSeconds > hidden_for)
		SetAllActive(PanelState::PerpetuallyVisible);
}

void Panel_Tap_To_Continue::Update()
{
	if (!_isChapterInitialized)
		return;
	const Facade& facade = Facade::GetInstance();
	const auto* state = Find<Proxy_Ink_Story_State>(facade);
	if (state && state->state().currentState == VO_Ink_Story_State::State::StoryEnd)
		return Fade(false);
	const auto key = GetStoryBlockedReasonOrNull(facade);
	// While the story is blocked by anything but a shown item, or the shop or closet is open, the
	// timer stands still but is not reset. After 5 seconds of waiting and a minute in the shop,
	// the hint needs only about 3 more.
	if ((key && key != VO_Show_Item_Cmd_Data::CmdName) || facade.HasProxy(Proxy_Shop_Opened_Meta::Name) ||
		facade.HasProxy(closet_is_open))
		return;
	_timer += FrameTime();
	if (_timer > patience)
		Fade(true);
}

void Panel_Tap_To_Continue::ResetTimer()
{
	_timer = 0;
	Fade(false);
}

// Once patience has run out, Update asks for the hint in each frame. Without the early return the
// fade would be stopped and started anew each time and would hardly get on.
void Panel_Tap_To_Continue::Fade(bool isShown)
{
	if (std::exchange(_isAlreadyShowing, isShown) == isShown)
		return;
	KillTweens(GetNode());
	FadeTo(GetNode(), isShown ? 1 : 0, Settings_Animation::Shared().tapFadeDuration);
}

Mediator_Tap_To_Continue_Panel::Mediator_Tap_To_Continue_Panel(Panel_Tap_To_Continue& view, Facade& facade)
	: View_Mediator(Name, view, facade)
{
	// Each of these shows that the player knows how to go on, so the wait begins again from 0.
	Hear({Command_Parse_Next_Cmd_And_Continue::ParseNextCmdAndContinue, Closet_News::ClosetButtonPressed,
			 Panel_Top_Menu::OnTopMenuPlusSignPressed},
		[this] { window->ResetTimer(); });
	Hear(Mediator_Chapter_Controller::ChapterInitialized, [this] { window->SetChapterInitialized(); });
}

// An open window takes the button first. Without one the chapter is left, and outside a chapter
// nothing happens.
void Command_On_Top_Menu_Back_Button_Pressed::Execute()
{
	if (Get<Proxy_Current_Closable_Window_Stack>(facade).HasSomeWindow())
		return SendNotification(BackArea::BackAreaPressed);
	if (Find<Proxy_Ink_Story_State>(facade) && Get<Proxy_Current_Game_State>(facade).IsChapter())
		LeaveChapter(facade);
}
