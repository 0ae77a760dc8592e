/*
 * Counts the previews a player opens without starting a chapter and, when one closes, may show him
 * a message about it. The constructor ties the count to three notifications: an opened book raises
 * it, a closed preview checks it, and an attempt to play clears it. The threshold comes from the
 * payload of a broadcast, and the date of the last message is kept in the player's profile.
 */
#include "lobby/preview/preview_message.h"

#include "books/book_to_play.h"
#include "core/runner_coroutine.h"
#include "core/time/time_server.h"
#include "lobby/preview/book_preview.h"
#include "lobby/preview/open_book.h"
#include "player/playthrough_profile.h"

Mediator_Book_Preview_Opening::Mediator_Book_Preview_Opening(Facade& facade) : Mediator(Name, facade)
{
	Hear({Command_On_Lobby_Book_Pressed::OnLobbyBookOpened}, [this] {
		// Going from one book of a series to the next counts as one preview.
		if (!this->facade.HasProxy(Proxy_Currently_Previewing_Book::Name))
			++_openedPreviewInRowCount;
	});
	Hear(Mediator_Play_Book_Preview_Window::OnPreviewWindowClosed, [this] { OnPreviewClosed(); });
	Hear({Book_To_Play::TryPlayingBook}, [this] { OnChapterStarted(); });
}

void Mediator_Book_Preview_Opening::OnPreviewClosed()
{
	// Leaves the count alone, so books opened on a day that has had its message still count for
	// the next day.
	if (!ShouldShowMessage())
		return;
	for (const auto& broadcast : Get<Proxy_Broadcasts>(facade).GetBroadcasts(Names_Broadcast::PreviewNotOpen))
	{
		const auto config = Extensions_Broadcasts::TryParsePayload<Payload>(broadcast);
		if (!config)
			continue;
		// The first broadcast with a readable payload decides. If its threshold isn't reached,
		// later ones aren't tried. With opened_count 3, the third closed preview brings the
		// message.
		if (_openedPreviewInRowCount < config->opened_count)
			return;
		_openedPreviewInRowCount = 0;
		// Written before the message runs, so one that is stopped while waiting still uses up the
		// day.
		Get<Proxy_Player_Playthrough_Progress>(facade).SetLastViewedBookPreviewMessageUtcDate(
			Get<Proxy_Time_Server>(facade).GetUtcDateNow());
		return RunInScene(facade, message = _handler.HandleBroadcastAsync(broadcast));
	}
}

bool Mediator_Book_Preview_Opening::ShouldShowMessage() const
{
	const Date last = Get<Proxy_Player_Playthrough_Progress>(facade).lastViewedBookPreviewMessageUtcDate();
	// Counts calendar days in UTC, not 24 hours: after a message at 23:50, the next may come at
	// 00:00.
	return Get<Proxy_Time_Server>(facade).GetUtcDateNow() >= last.Midnight() + Days(1);
}
