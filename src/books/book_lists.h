#pragma once

#include "books/loaded_books.h"
#include "platform/data/ordered_map.h"
#include "platform/net/bundle.h"

// The books of the lobby as the player meets them: in groups, which are rows of covers, and in the sections of the
// catalogue. Each lobby makes them anew.

using Book_Groups = Ordered_Map<std::string, std::vector<Lobby_Book>>;

struct VO_Lobby_Book_List
{
	// By the keys of their names, in the order in which they stand in the lobby.
	Book_Groups bookList;
	Book_Groups catalogueBookList;
};

class Proxy_Lobby_Book_List : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Lobby_Book_List";

	static constexpr char LobbyBestBooksGroup[] = "#lobby_best_books";
	static constexpr char LobbyRecommendedForYouGroup[] = "#lobby_recommended_for_you";
	static constexpr char LobbyExclusiveCollectionGroup[] = "#lobby_exclusive_collection";
	static constexpr char ContinuePlayingGroup[] = "#currently_playing";
	static constexpr char LobbyLimitedExemption[] = "#HM_FBSC_TTL";
	static constexpr char LobbyWeeklyUpdateGroup[] = "#lobby_weekly_update";
	static constexpr char LobbyNewOriginalGroup[] = "#lobby_new_original";
	static constexpr char LobbySpecialGroup[] = "#lobby_special";
	static constexpr char BookShelfHistory[] = "#History";
	// The sections of the catalogue, in their order.
	static const std::vector<std::string> catalogues;
	// The filters that the player can choose in a section.
	static constexpr char LobbyFilterNew[] = "#directory_new";
	static constexpr char LobbyFilterNotRead[] = "#HM_SS_UR_D";
	static constexpr char LobbyFilterCompleted[] = "#HM_SS_DN_D";
	static constexpr char LobbyFilterInSerialization[] = "#HM_SS_OG_D";

	static bool IsLimited(std::string_view group) { return group.find(LobbyLimitedExemption) != group.npos; }

	explicit Proxy_Lobby_Book_List(Facade& facade) : Proxy(Name, facade) {}

	const Book_Groups& lobbyBookList() const { return data.bookList; }
	const Book_Groups& catalogueBookList() const { return data.catalogueBookList; }
	void UpdateLobbyBookList();
	void UpdateCatalogueBookList();

	// Books that the player has opened, without the exclusive ones.
	std::vector<Lobby_Book> GetAlreadyLaunchedBooks() const;
	// The same without the last book that he read, which the lobby shows separately, and without those that he has
	// removed from the row.
	std::vector<Lobby_Book> GetAlreadyLaunchedBooksExceptCurrentPreviewing() const;
	// All books of this one's series, itself included.
	std::vector<Lobby_Book> GetSortedSeries_More_Books_In(const VO_Lobby_Book_Data& book) const;
	std::vector<Lobby_Book> GetSeries_More_Books_InExclusive(const VO_Lobby_Book_Data& book) const;

private:
	std::vector<Lobby_Book> BooksWhere(const std::function<bool(const VO_Lobby_Book_Data&)>& belongs) const;
	std::vector<Lobby_Book> BooksOfGroup(std::string_view group) const;
	void Add(std::string_view group, std::vector<Lobby_Book> books);
	void AddLimitedBooks();
	void SortExclusiveCollectionBooksIfNeeded(std::vector<Lobby_Book>& books) const;

	VO_Lobby_Book_List data;
};

// The orders in which groups show their books.
namespace Sorter_Lobby_Books
{
// As the catalogue numbers them. A book without a number in the group stands last.
void SortBookListByOrderInGroup(std::vector<Lobby_Book>& books, std::string_view group);
// New books first, then by the number of chapters, the fewest first.
void SortBookListAsWeeklyUpdateGroup(std::vector<Lobby_Book>& books);
void SortBookListByLastOpenedDate(std::vector<Lobby_Book>& books);
// Those that the list names come first, in its order.
void SortBookListByOrder(std::vector<Lobby_Book>& books, const std::vector<std::string>& bookIdOrder);
}

// The icons of the groups. Only a group with an icon shows the later books of a series.
class Proxy_Lobby_Group_Icons : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Lobby_Group_Icons";
	static constexpr char ContinuePlayingGroupIconName[] = "Ui_icon_Tailored";
	explicit Proxy_Lobby_Group_Icons(Facade& facade) : Proxy(Name, facade) {}

	void SetIconsBundleLoaded(Bundle bundle) { icons = std::move(bundle); }
	// Takes the icons out of the bundle, which then closes.
	void UpdateGroupIcons(const Manifest_Book_List& booksList);
	// None where the group has no icon.
	Picture GetLobbyGroupIcon(std::string_view group) const;
	std::vector<Lobby_Book> WithoutHiddenSequels(std::string_view group, std::vector<Lobby_Book> books) const;

private:
	void AddIcon(std::string_view group, std::string_view icon);

	Bundle icons;
	std::map<std::string, Picture, std::less<>> groupIcons;
};
