/*
 * Runs two windows that lie over the lobby: the grid with the books of one group, and the list of
 * books that are free for a limited time. In both, the mediator's Show puts the window on the
 * stack of closable windows, fills the view and moves it to the front, and Close takes it off the
 * stack again. The grid gets its sliding Open and Close from Mediator_Books_Grid, while the
 * limited list has its own, which fade.
 */
#include "lobby/pages/books_group.h"

#include "assets/localization.h"
#include "books/book_lists.h"
#include "core/time/time_server.h"
#include "core/time/time_texts.h"
#include "lobby/pages/lobby_window.h"
#include "player/playthrough_profile.h"
#include "ui/widgets/list_rows.h"

namespace
{
const Window_Class<Window_UI_Lobby_Books_Group, Mediator_UI_Lobby_Books_Group_Window> group;
const Window_Class<Window_UI_Lobby_Books_GroupLimited, Mediator_UI_Lobby_Books_GroupLimited_Window> limitedGroup;
const Component_Class<LimitedBookItem> limitedBook;
}

void Window_UI_Lobby_Books_Group::Parts(View_Parts& parts)
{
	Window_Books_Grid::Parts(parts);
	parts("bookListImage", bookListImage);
	parts("continueCovers", continueCovers);
	parts("exclusiveCovers", exclusiveCovers);
}

const Ref<Covers_List>& Window_UI_Lobby_Books_Group::ChooseCovers(std::string_view groupName) const
{
	// This has to stay a reference to one of the three members. The loop below compares addresses,
	// so a copy would match none of them and all three lists would be switched off.
	const auto& chosen = groupName == Proxy_Lobby_Book_List::LobbyExclusiveCollectionGroup ? exclusiveCovers
						 : groupName == Proxy_Lobby_Book_List::ContinuePlayingGroup        ? continueCovers
																						   : covers;
	for (const auto* list : {&covers, &continueCovers, &exclusiveCovers})
		(*list)->GetNode().SetActive(list == &chosen);
	return chosen;
}

void Mediator_UI_Lobby_Books_Group_Window::Show(std::string_view groupName, std::vector<Lobby_Book> books)
{
	const auto& icons = Get<Proxy_Lobby_Group_Icons>(facade);
	_window->bookListImage.Show(icons.GetLobbyGroupIcon(groupName));
	// ChooseCovers runs before Open is entered, so the list is already active when it gets its
	// books. Hidden sequels are left out here, null entries in Open.
	Open(ToLocalized(groupName), _window->ChooseCovers(groupName),
		icons.WithoutHiddenSequels(groupName, std::move(books)));
	// Sent after Open, so that the window is already on the stack when listeners hear of it.
	SendNotification(Mediator_Lobby_Window::SetActivePromotionIconsLayout, Name);
}

void LimitedBookItem::Parts(View_Parts& parts)
{
	Template_Common_Book_Cover::Parts(parts);
	parts("BookName", BookName);
	parts("BookLabel", BookLabel);
}

void LimitedBookItem::Fill(const VO_Lobby_Book_Data& ofBook)
{
	BookName.SetText(TitleInOneLine(ofBook.bookManifest));
	BookLabel.SetText(ofBook.bookManifest.keyTag);
}

void Window_UI_Lobby_Books_GroupLimited::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("TipsPanel", TipsPanel);
	parts("timer", TimerText);
	parts("ItemParent", ItemParent);
	parts("bookItem", bookItem);
	// One click opens the tips and the next closes them. Show closes them too, or they would still
	// be open from the last time.
	parts.Call("OnTipsClick", [this] { TipsPanel.SetActive(!TipsPanel.IsActive()); });
}

void Mediator_UI_Lobby_Books_GroupLimited_Window::Show(const std::vector<Lobby_Book>& books)
{
	Get<Proxy_Current_Closable_Window_Stack>(facade).AddWindowToStack(*this);
	Renew();
	ShowRows<LimitedBookItem>(
		_window->ItemParent, _window->bookItem, books, [](auto& item, const Lobby_Book& book) { item.Show(book); });
	_window->TipsPanel.SetActive(false);
	_window->closableWindow->FadeInWithoutAnimation();
	_window->GetNode().MoveToFront();
	// Told at once, because nothing slides here. The grid passes the same call to SlideIn as a
	// callback.
	TellFullScreenShown();
}

void Mediator_UI_Lobby_Books_GroupLimited_Window::Close(std::function<void()> onComplete)
{
	// The window leaves the stack before the fade is started, so onComplete finds it gone from
	// there.
	LeaveStack();
	_window->closableWindow->FadeOut(true, std::move(onComplete));
	TellFullScreenHidden();
}

void Mediator_UI_Lobby_Books_GroupLimited_Window::Renew()
{
	// Counted from the time server's clock in UTC. An end at noon on Wednesday, seen at ten on
	// Monday, leaves 2 days and 2 hours.
	const Time_Span left = Get<Proxy_Player_Playthrough_Progress>(facade).configLimitedExemption.finishDate -
						   Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	_window->TimerText.SetText(Format(ToLocalized("#HM_FBSC_PG_EDT_D"), ConvertToDayAndHourShortTimerText(left)));
}
