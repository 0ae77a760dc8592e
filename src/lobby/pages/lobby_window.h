#pragma once

#include "books/book_lists.h"
#include "lobby/covers/series_strip.h"
#include "lobby/pages/banner_carousel.h"
#include "lobby/pages/books_page.h"
#include "lobby/pages/catalogue_page.h"
#include "lobby/pages/lobby_air.h"
#include "lobby/pages/navigation_bar.h"
#include "social/ranking_page.h"
#include "story/chapter/neighbours.h"

class Mediator_Lobby_Window;

// The lobby: where the player is when he isn't reading. On its first page he finds a banner, the book that he is
// reading, and the groups; on the others the books with the most flowers, and the catalogue.
class Window_UI_Lobby : public Mediated_View<Window_UI_Lobby, Mediator_Lobby_Window>
{
public:
	void Parts(View_Parts& parts) override;
	void Created() override;

	// Replaces the groups that were shown before.
	void ShowGroups(const Book_Groups& groups);
	void ShowDiscover() const { discoverTab.SetOn(true); }
	void ShowRanking() const { flowersTab.SetOn(true); }
	// The promotion icons have room only beside the picture at the top of the first page. Everywhere else, covers fill
	// the screen from edge to edge.
	bool HasRoomForIcons() const;

	Ref<Rotating_Broadcast_Popup> rotatingBroadcastPopup;
	Ref<Books_Page> discoverPage;
	// Of the book that the player is reading.
	Ref<Series_More_Books_In> moreBooksInSeries;
	Ref<FlowersRankLoobyPanel> flowersRankPanel;
	// Until the player has seen the ranking today.
	Ref<Animation_Navigation_Notification> leaderboardNotification;
	Ref<CataloguePage> cataloguePage;
	Ref<Lobby_Air> air;
	// The group that is free for a while, if there is one.
	Ref<Template_Book_List> limitedList;

private:
	void ShowPage(const Node& page, bool isShown) const;

	// Seen as soon as there are books to show.
	Node content;
	Toggle discoverTab;
	Toggle flowersTab;
	Toggle catalogueTab;
	Template bookListTemplate;
	Template continueBookListTemplate;
	Template exclusiveBookListTemplate;
	std::vector<Ref<Template_Book_List>> lists;
};

// The lobby isn't a closable window: the others lie on it.
class Mediator_Lobby_Window : public View_Mediator<Window_UI_Lobby>, public Navigation_Tab_Window
{
public:
	static constexpr char Name[] = "Mediator_Lobby_Window";
	static constexpr Window_Source source{"UILobby"};
	static constexpr auto SetActivePromotionIconsLayout = Chapter_Icons::SetActivePromotionIconsLayout;
	Mediator_Lobby_Window(Window_UI_Lobby& window, Facade& facade);

	// Whether the player has seen the lobby in this run.
	static bool shownAtLeastOnce;

	void Show() const;
	void Hide() const;
	// The promotions at its edges, unless a window lies over it.
	void ShowIcons() const;
	// The season may be another one.
	void UpdateFx() const { window->air->UpdateFx(); }
	void OpenTab() override;
	void CloseTab() override;
	void TabTapped() override { ClickHomeBtn(); }
	// Back to the first page.
	void ClickHomeBtn() const { window->ShowDiscover(); }

	void ClickRankButton() const { window->ShowRanking(); }
	bool HasRoomForIcons() const { return window->HasRoomForIcons(); }

	void BuildAndFillLobbyLayout(const Proxy_Lobby_Book_List& books);

	// Continues the book that the player is reading. When it has nothing to read at the moment, opens its preview.
	void OnPlayPressed() const;
	// Reads the book of the banner.
	void OnOpenBook() const;

private:
	void UpdateQuickContinueUIForBook(const Lobby_Book& book) const;
	void OpenAssignBook(const Lobby_Book& book) const;
	void RefreshTimer() const;
	void UpdateLeaderboardNotification() const;
	// Asks for the week's ranking every five minutes.
	void PollRanking() const;
};

// Leads to the books' ranking from any window of the lobby. In a chapter it does nothing.
void ShowBookRanking(Facade& facade);
