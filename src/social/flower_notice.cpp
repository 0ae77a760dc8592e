/*
 * Receives gifts of flowers from the game server over a socket and shows the large ones as a line
 * gliding across the screen. Mediator_Nakama_Chat keeps the connection in one endless coroutine
 * and passes each gift on as a notification. The command filters it and hands it to the window's
 * Show, which either plays it or keeps it in waiting while an achievement is on display. The
 * shared completion closed wakes the coroutine, both when the socket ends and when another player
 * has logged in.
 */
#include "social/flower_notice.h"

#include "accounts/game_session.h"
#include "assets/localization.h"
#include "books/loaded_books.h"
#include "books/server_state.h"
#include "core/app/user_id.h"
#include "core/made_at_start.h"
#include "core/runner_coroutine.h"
#include "core/time/main_loop.h"
#include "lobby/covers/book_covers.h"
#include "lobby/pages/navigation_bar.h"
#include "platform/app/clock.h"
#include "platform/data/text.h"
#include "player/other_players.h"
#include "tasks/achievement_windows.h"
#include "ui/effects/interface_helpers.h"
#include "ui/window/common_canvas.h"

static const Window_Class<Window_UI_Flower_Notice, Mediator_UI_Flower_Notice_Window> registered;
static const Made_At_Start<Command_Show_RewardedBook_Notification> showNotice;
static const Made_At_Start<Mediator_Nakama_Chat> chat;

namespace
{
constexpr int gift_code = 100;
constexpr int many_flowers = 500;
constexpr int longest_name = 30;
// The width of the ends of the plate, where a flower covers the line.
constexpr float edge = 120;
// Units per second.
constexpr float pace = 200;
constexpr double fade = 0.2;
constexpr double first_pause = 5;
constexpr double longest_pause = 60;

// Puts the name between two Unicode marks, so that a name in another script does not change the direction of the line.
std::string NameOf(const std::string& userId, const Facade& facade)
{
	const std::string name = Get<Proxy_User_Metadata_Cache>(facade).GetUserMetadata(userId).tag;
	// A tag equal to the id is no real name, so ten characters of it will do. A name of 35
	// characters is cut to 30, followed by three dots.
	const int length = name == userId ? 10 : longest_name;
	return "\u2068" + (TextLength(name) > length ? CutText(name, 0, length) + "..." : name) + "\u2069";
}
}

void Window_UI_Flower_Notice::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("NoticeInfo", NoticeInfo);
	parts("InfoText", InfoText);
	parts("SpineMode", SpineMode);
	NoticeInfo.SetMarkup(false);
}

void Window_UI_Flower_Notice::Init(Facade& facade)
{
	Window_View::Init(facade);
	// The view's parent is the whole screen, so the view itself must keep clear of the inset at the top.
	SetRectTop(GetNode(), Get<Mediator_Common_Canvas>(facade).topOffset);
}

Mediator_UI_Flower_Notice_Window::Mediator_UI_Flower_Notice_Window(Window_UI_Flower_Notice& window, Facade& facade)
	: Window_Mediator(window, facade)
{
	Hear(Command_Ticker::OneSecondHasPassed, [this] {
		// Emptied before the call, since Show puts the notice back into waiting if the achievement
		// is still there. The local variable also keeps the captured strings alive while Show
		// reads them.
		if (const auto show = std::exchange(waiting, {}))
			show();
	});
}

void Mediator_UI_Flower_Notice_Window::Show(const std::string& userId, const std::string& bookId, int amount)
{
	// A newer notice also replaces one that is still waiting, so there is at most one.
	waiting = {};
	if (SceneRoot().GetDown<Window_UI_Achievement_Popup>())
	{
		waiting = [this, userId, bookId, amount] { Show(userId, bookId, amount); };
		return;
	}
	const auto* books = Find<Proxy_Loaded_Lobby_Books>(facade);
	const Lobby_Book book = books ? books->GetDataForBookIdOrNull(bookId) : nullptr;
	if (!book)
		return;
	const char* key = userId == UidController::Id() ? "#BRK_NTC_SFPL_TG" : "#BRK_NTC_OPL_TG";
	_window->NoticeInfo.SetText(
		Format(ToLocalized(key, facade), NameOf(userId, facade), TitleInOneLine(book->bookManifest), amount));
	_window->SpineMode.SetActive(amount >= many_flowers);
	const Node& view = _window->GetNode();
	// A view that is already visible keeps its alpha, so that a replacement doesn't make it blink.
	if (!view.IsActive())
		view.SetAlpha(0);
	view.SetActive(true);
	view.MoveToFront();
	FadeTo(view, 1, fade).Unscaled();

	const float side = ReadsFromRight() ? -1 : 1;
	const float width = _window->NoticeInfo.PreferredWidth();
	// A line that is too long glides on until its end has been seen.
	const float hidden = std::max(0.f, width - view.Size().x + 2 * edge) * side;
	const Node& line = _window->InfoText;
	// The old sequence has to go before the line is placed anew. It would keep moving the line,
	// and hide the view at its end.
	glide.Kill();
	// Half the view and half the line away from the middle, so the line starts just out of sight:
	// 950 for the widths above.
	line.SetAnchoredPosition({(view.Size().x + width) / 2 * side, 0});
	glide = Sequence(line);
	glide.Append(MoveXTo(line, hidden / 2, 2)).AppendWait(1);
	// The pause of 1.3 seconds and the fade of 0.2 make 1.5 seconds from the end of the glide
	// until the notice is gone.
	glide.Append(MoveXTo(line, -hidden / 2, std::abs(hidden) / pace).SetEase(Ease::linear)).AppendWait(1.5 - fade);
	glide.Append(FadeTo(view, 0, fade));
	// Unscaled, so the notice runs its course even while game time is slowed or stopped.
	glide.Unscaled().OnComplete([view] { view.SetActive(false); });
}

void Command_Show_RewardedBook_Notification::Execute(const VO_Rewarded_Book_Notification_Data& gift)
{
	// The player's own gift is shown and counted where he gives it.
	if (gift.userId == UidController::Id())
		return;
	// Comes before the conditions below, because a gift too small for a notice changes the
	// rankings as well.
	Get<Proxy_Books_Server_State>(facade).SetOutdated(gift.bookId);
	if (gift.amount < Mediator_UI_Flower_Notice_Window::least_amount)
		return;
	const auto* bar = Find<Mediator_Navigation_Bar>(facade);
	if (bar && bar->CurrentTab() == NavigationTab::Settings)
		return;
	// Must precede Show, which takes the giver's name from this cache.
	if (!gift.metadata.empty())
		Get<Proxy_User_Metadata_Cache>(facade).Add(gift.userId, gift.metadata);
	if (auto* notice = LoadAndRegisterWindowIfNotPresent<Mediator_UI_Flower_Notice_Window>(facade))
		notice->Show(gift.userId, gift.bookId, gift.amount);
}

void Mediator_Nakama_Chat::Initialize()
{
	const auto& server = NakamaSessionApi::Instance();
	// The first call starts the loop, and isListening keeps later ones from starting a second. For
	// another player's session, closed ends the current wait, and Listen connects again after its
	// pause.
	if (!std::exchange(isListening, true))
		RunInScene(facade, Listen());
	else if (_chat && server->Session && server->Session->userId != userId)
		closed.Set();
}

Task<> Mediator_Nakama_Chat::Listen()
{
	// While connecting fails, the pauses are 5, 10, 20, 40 and then 60 seconds each time.
	for (double pause = first_pause;; pause = std::min(2 * pause, longest_pause))
	{
		const auto& server = NakamaSessionApi::Instance();
		// The session may have ended while the network was away.
		if (co_await server->Authenticate() && server->IsAuthenticated())
		{
			const double start = RealTime();
			userId = server->Session->userId;
			// Each connection needs a new completion. The old one is already set and would end the
			// wait below at once.
			closed = {};
			// The handler for the end holds its own copy of closed, so a late call from an old
			// socket can't end the connection that follows it.
			_chat = std::make_unique<nakama::Socket>(
				server->Client->server, *server->Session,
				[this](const nakama::Notification& notification) { OnNakamaNotification(notification); },
				[end = closed] { end.Set(); });
			co_await closed.Result();
			_chat.reset();
			// Only a connection that lasted over a minute brings the pause back to 5 seconds. If
			// the server accepts and drops the player at once, the pauses keep growing.
			if (RealTime() - start > longest_pause)
				pause = first_pause;
		}
		co_await WaitUnscaled(pause);
	}
}

void Mediator_Nakama_Chat::OnNakamaNotification(const nakama::Notification& notification) const
{
	if (notification.code == gift_code)
		SendNotification(Command_Show_RewardedBook_Notification::ShowRewardedBook,
			json::Read<VO_Rewarded_Book_Notification_Data>(notification.content));
}
