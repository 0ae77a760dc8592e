/*
 * Tours the lobby by searching the scene tree for nodes and tapping the screen at their middle,
 * after checking that the tap would reach them. After each tap the look callback lets time pass,
 * so that the next search finds what the tap has opened. Taps reach only what lies on top, so the
 * order in Visit matters: each preview is closed before the next control is sought. What is open
 * is read from the window stack, and a missing control or a book that doesn't open ends the tour
 * with an exception.
 */
#include "debug/lobby_visitor.h"

#include "core/app/game_state.h"
#include "lobby/pages/book_shelf.h"
#include "lobby/pages/lobby_window.h"
#include "lobby/preview/book_preview.h"
#include "lobby/suggestions/hint_overlay.h"
#include "platform/scene/touch.h"
#include "player/playthrough_profile.h"
#include "ui/effects/interface_helpers.h"

namespace
{
constexpr float bars_height = 280;

// Bars lie over the upper and the lower end of what is scrolled, and icons over its edge.
bool IsInSight(const Node& node, float bars)
{
	// The middle is what gets tapped, so only it has to be free. On a screen 1920 high with bars
	// of 280 it must lie between 280 and 1640.
	const Vec2 place = MiddleOf(node);
	const Vec2 screen = SceneRoot().Size();
	if (!node.IsActiveInTree() || !node.InteractableInTree() || place.x <= 0 || place.x >= screen.x ||
		place.y <= bars || place.y >= screen.y - bars)
		return false;
	// A tap often meets a picture or caption inside the control, so the search climbs from the
	// first object there to its parents. If something else covers the control, the climb ends at
	// an empty node.
	const auto touched = ObjectsAt(place);
	Node object = touched.empty() ? Node() : touched.front();
	while (object && object != node)
		object = object.Parent();
	return bool(object);
}
}

void Lobby_Visitor::Visit()
{
	// Gifts and news may lie over it.
	LeaveWindows();
	const auto lobby = SceneRoot().GetDown<Window_UI_Lobby>();
	lobby->discoverPage->scrollRect->SetNormalizedPosition({0, 0.7f});
	look();
	OpenBook();
	// A liked book appears on the shelf.
	if (Get<Proxy_Player_Playthrough_Progress>(facade).GetCollectBookList().empty())
		Tap("like");
	GoBack();
	Tap("viewAllButton");
	OpenBook();
	// The first step back closes the preview, the second the whole group that was opened before
	// it.
	GoBack();
	GoBack();
	Tap("catalogueTab");
	OpenBook();
	GoBack();
	// Whoever looks at some books and begins none is offered one.
	LeaveWindows();
	Tap("bookShelfTab");
	// Tap only makes sure that the tab was there to be touched, not that its window came.
	if (TopWindow() != Mediator_Book_Shelf_Window::Name)
		throw std::runtime_error("the shelf does not open");
	for (const char* books : {"historyTab", "collectionTab"})
		if (ReadsFromShelf(books))
			return;
	throw std::runtime_error("no book on the shelf leads into a chapter");
}

bool Lobby_Visitor::ReadsFromShelf(std::string_view tab)
{
	Tap(tab);
	// The covers are at the bottom.
	SceneRoot().GetDown<Window_UI_Book_Shelf>()->page->scrollRect->SetNormalizedPosition({0, 0});
	look();
	for (const auto& cover : SceneRoot().GetAllDown<Template_Book_Shelf_Cover>())
	{
		// Covers outside the free part are passed over, not scrolled to.
		if (!IsInSight(cover->GetNode(), bars_height))
			continue;
		Tap(cover->GetNode());
		if (ComesIntoChapter())
			return true;
		// Closes what has opened.
		for (int window = 0; window < 5 && TopWindow() != Mediator_Book_Shelf_Window::Name; ++window)
			GoBack();
	}
	return false;
}

bool Lobby_Visitor::ComesIntoChapter()
{
	const auto& state = Get<Proxy_Current_Game_State>(facade);
	// Five taps at most, so that a row of finished books can't go on for ever. The result comes
	// from the game state, since a closed preview alone doesn't mean that a chapter has begun.
	for (int book = 0; book < 5 && state.IsLobby() && TopWindow() == Mediator_Play_Book_Preview_Window::Name; ++book)
		Tap(SceneRoot().GetDown<Window_Play_Book_Preview>()->lobbyPlayFrame->playButton->GetNode());
	return !state.IsLobby();
}

void Lobby_Visitor::Tap(std::string_view control)
{
	// Looks in the free middle first, then on the whole screen, because a control can lie in the
	// bars themselves. Of several nodes with one name, the one clear of the bars is thus
	// preferred.
	for (const float bars : {bars_height, 0.f})
		for (const Node& node : SceneRoot().AllDown())
			if (node.Name() == control && IsInSight(node, bars))
				return Tap(node);
	throw std::runtime_error("the lobby has no " + std::string(control));
}

void Lobby_Visitor::Tap(const Node& control)
{
	engine.Tap(MiddleOf(control));
	look();
}

void Lobby_Visitor::OpenBook()
{
	// A book counts as opened when another window is on top than before. Only the first cover in
	// sight is tried.
	const std::string before = TopWindow();
	for (const auto& cover : SceneRoot().GetAllDown<Template_Common_Book_Cover>())
		if (IsInSight(cover->GetNode(), bars_height))
		{
			Tap(cover->GetNode());
			if (TopWindow() != before)
				return;
			break;
		}
	throw std::runtime_error("the lobby shows no book that opens");
}

void Lobby_Visitor::GoBack()
{
	// Runs frames for one second of game time but doesn't look, so going back leaves no picture in
	// a film.
	facade.SendNotification(BackArea::BackAreaPressed);
	// Windows take a moment to close.
	for (int frame = 0; frame < 30; ++frame)
		engine.Frame(1 / 30.);
}

void Lobby_Visitor::LeaveWindows()
{
	// Looks again before each check, since closing one window may bring up the next. The hint is
	// dealt with before the windows, and the loop ends when neither is left.
	for (look();; look())
		if (const auto hint = SceneRoot().GetDown<Hint_Tutorial_Layer>())
			engine.Tap(hint->GetTarget());
		else if (!TopWindow().empty())
			GoBack();
		else
			return;
}

std::string Lobby_Visitor::TopWindow() const
{
	const auto top = Get<Proxy_Current_Closable_Window_Stack>(facade).GetTopStackWindow();
	return top ? top->mediatorName : "";
}
