/*
 * Turns requests about books into open windows. A tap is first reported and then passed on as a
 * request for a preview, which picks the sales popup, the exclusive preview or the ordinary one.
 * Such a request can also come without a tap, so it checks for itself whether an exclusive book is
 * bought. Two more commands tell the interface which book to continue and open the screen of a
 * whole group. They keep no state of their own and find data and windows through the facade.
 */
#include "lobby/preview/open_book.h"

#include "books/book_lists.h"
#include "books/exclusive_event.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "lobby/pages/book_shelf.h"
#include "lobby/pages/books_group.h"
#include "lobby/pages/shelf_group.h"
#include "lobby/preview/book_preview.h"
#include "lobby/preview/exclusive_popup.h"
#include "lobby/suggestions/idle_recommendation.h"
#include "player/playthrough_profile.h"
#include "reports/reading.h"

static const Made_At_Start<Command_On_Lobby_Book_Pressed> bookPressed;
static const Made_At_Start<Command_Open_Book_Preview> openPreview;
static const Made_At_Start<Command_Update_Quick_Continue_Book> quickContinue;
static const Made_At_Start<Command_Show_Lobby_Books_Group> showGroup;

void Command_On_Lobby_Book_Pressed::Execute(const Lobby_Book& book)
{
	if (book)
		OpenOrOffer(book);
	else
		Logger_Orvane::LogError("Cannot find book data for the pressed book");
	// Done even when the book was missing. The window is only looked up, not loaded, so there may
	// be none to close.
	if (auto* idle = Find<Mediator_UI_Standby_Mode_Recommend_Book_Window>(facade))
		idle->Close({});
}

void Command_On_Lobby_Book_Pressed::OpenOrOffer(const Lobby_Book& book) const
{
	if (book->bookManifest.isExclusiveCollectionBook)
	{
		const bool isBought = BookIsBought(*book);
		const bool isEvent = Get<Proxy_Exclusive_Collection_Event>(facade).IsEventActiveFor(book->GetFullId());
		SendNotification(VO_Analytics_Exclusive_Collection::BookPressed,
			VO_Analytics_Exclusive_Collection{
				.bookData = book, .source = {}, .eventIsActive = isEvent, .bookIsBought = isBought});
		// The request ends in the sales popup here, so OnLobbyBookOpened, which counts opened
		// previews, is not sent.
		if (!isBought)
			return SendNotification(Command_Open_Book_Preview::OpenBookPreview, book);
	}
	SendNotification(OnLobbyBookOpened, book);
	SendNotification(Command_Open_Book_Preview::OpenBookPreview, book);
}

void Command_Open_Book_Preview::Handle(const Notification& notification)
{
	const auto& book = notification.Body<Lobby_Book>();
	if (!book)
		return Logger_Orvane::LogError("There is no book to preview");
	// The player first sees what it costs.
	if (book->bookManifest.isExclusiveCollectionBook && !BookIsBought(*book))
		return LoadWindow<Mediator_UI_Exclusive_Collection_Popup>(facade).Show(
			book, Mediator_UI_Exclusive_Collection_Popup::SourceLobby);
	// Sent after the branch of the popup, so that an offer to buy doesn't count as an opened
	// preview.
	SendNotification(AnalyticsBookPreviewWindowOpened, book);
	if (book->bookManifest.isExclusiveCollectionBook)
		LoadWindow<Mediator_UI_Exclusive_Book_Preview_Window>(facade).ShowWithBook(book);
	else
		LoadWindow<Mediator_Play_Book_Preview_Window>(facade).ShowWithBook(book, notification.type != NoAnimation);
}

void Command_Update_Quick_Continue_Book::Execute()
{
	const std::string& last = Get<Proxy_Player_Playthrough_Progress>(facade).GetLastPlayedBookId();
	const std::string id = Get<Proxy_Books_List>(facade).GetManifestForBookOrAnyAvailable(last).GetFullId();
	const auto* preview = Find<Mediator_Play_Book_Preview_Window>(facade);
	const bool isPreviewOpen = preview && Get<Proxy_Current_Closable_Window_Stack>(facade).IsTopStackWindow(*preview);
	// The ids differ when the list gave another book than the last played one. The previewed book
	// is then forgotten, unless the ordinary preview is the top window and still needs it. If the
	// last book is found, both ids are equal and nothing is removed.
	if (id != last && !isPreviewOpen)
		facade.RemoveProxy(Proxy_Currently_Previewing_Book::Name);
	SendNotification(UpdateQuickContinueUI, Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(id));
}

void Command_Show_Lobby_Books_Group::Execute(const std::string& groupName)
{
	const auto& groups = Get<Proxy_Lobby_Book_List>(facade).lobbyBookList();
	// The groups of the lobby come first; the name of the shelf's history is compared only when
	// none of them matches. Other unknown names open nothing and are logged.
	if (const auto group = groups.find(groupName); group != groups.end())
	{
		if (Proxy_Lobby_Book_List::IsLimited(groupName))
			LoadWindow<Mediator_UI_Lobby_Books_GroupLimited_Window>(facade).Show(group->second);
		else
			LoadWindow<Mediator_UI_Lobby_Books_Group_Window>(facade).Show(groupName, group->second);
	}
	else if (groupName == Proxy_Lobby_Book_List::BookShelfHistory)
		LoadWindow<Mediator_UI_Book_Shelf_Group_Window>(facade).Show(
			Get<Mediator_Book_Shelf_Window>(facade).selectedIndex);
	else
		Logger_Orvane::LogError("Cannot find books in group: " + groupName);
}
