#pragma once

#include "books/book_lists.h"
#include "lobby/covers/covers_list.h"
#include "ui/widgets/toggle_select_style.h"

// The catalogue: at the side the kinds of stories, beside them the books of the chosen kind, and a filter that leaves
// out some of them.
class CataloguePage : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Created() override;

	// Shows the sections and chooses the first one. The same ones again change nothing: the player may be looking.
	void SetPage(Book_Groups sections);
	void SelectCatalogueLabel(const std::string& lable);
	// One of the lobby's filters, or none.
	void SelectFilterList(std::string condition);

private:
	void ShowBooks();
	void CloseFilters();

	Ref<Scroll_View> catalogListScroll;
	Node catalogList;
	Template catalogItem;
	Toggle_Group catalogItemToggleGroup;
	Ref<Covers_List> bookListScroll;
	Ref<ToggleSelectStyle> filterButton;
	std::vector<Toggle> filterToggle;
	Toggle_Group filterToggleGroup;
	// How many books pass the filter.
	Node filterRedPoint;
	Text filterCount;
	Node noBook;

	Book_Groups books;
	std::string currSelectedLable;
	std::string currSelectedFilter;
	float previousLabels = 0;
	float previousBooks = 0;
};

// The books that pass a filter of the lobby.
std::vector<Lobby_Book> GetFilterData(std::vector<Lobby_Book> books, std::string_view condition);
