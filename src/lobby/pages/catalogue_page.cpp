/*
 * Shows the catalogue's sections as toggles, and the books of the chosen section that pass one
 * filter. SetPage builds the toggles and switches on the first, which leads through
 * SelectCatalogueLabel to ShowBooks; a filter toggle gets there through SelectFilterList.
 * ShowBooks starts from the whole section, so one filter replaces another instead of adding to it.
 * Scrolling either list far enough closes the filters.
 */
#include "lobby/pages/catalogue_page.h"

#include "assets/localization.h"
#include "core/lists/collection_extensions.h"

namespace
{
const Component_Class<CataloguePage> registered;

using List = Proxy_Lobby_Book_List;
// The order must be that of the toggles in the view, because Created pairs the two by index.
constexpr const char* filters[] = {
	List::LobbyFilterNotRead, List::LobbyFilterInSerialization, List::LobbyFilterCompleted, List::LobbyFilterNew};
// How far a list must scroll before the filters close.
constexpr float threshold = 60;
}

std::vector<Lobby_Book> GetFilterData(std::vector<Lobby_Book> books, std::string_view condition)
{
	// The test names the books to remove, so each line is the opposite of its filter: for
	// LobbyFilterCompleted, the books that aren't completed go. An empty condition matches no
	// filter and removes nothing. The list is a copy, so the caller's section stays whole.
	std::erase_if(books, [condition](const Lobby_Book& book) {
		const Manifest_Localized_Book& manifest = book->bookManifest;
		if (condition == List::LobbyFilterNotRead)
			return !book->chapterProgress.IsUnread();
		if (condition == List::LobbyFilterCompleted)
			return !manifest.isCompleted;
		if (condition == List::LobbyFilterInSerialization)
			return manifest.isCompleted;
		return condition == List::LobbyFilterNew && !Contains(manifest.belongsToCatalogues, condition);
	});
	return books;
}

void CataloguePage::Parts(View_Parts& parts)
{
	parts("catalogListScroll", catalogListScroll);
	parts("catalogList", catalogList);
	parts("catalogItem", catalogItem);
	parts("catalogItemToggleGroup", catalogItemToggleGroup);
	parts("bookListScroll", bookListScroll);
	parts("filterButton", filterButton);
	parts("filterToggle", filterToggle);
	parts("filterToggleGroup", filterToggleGroup);
	parts("filterRedPoint", filterRedPoint);
	parts("badgeText", filterCount);
	parts("noBook", noBook);
}

void CataloguePage::Created()
{
	// The shorter of the two sets the limit: with three toggles in the view, only the first three
	// filters can be chosen.
	for (std::size_t i = 0; i < std::min(filterToggle.size(), std::size(filters)); ++i)
		filterToggle[i].OnChange([this, i](bool isOn) {
			// A filter that is switched off by the choice of another one does nothing.
			if (isOn || !filterToggleGroup.IsAnyOn())
				SelectFilterList(isOn ? filters[i] : "");
		});
	const auto closeFilters = [this](Vec2) { CloseFilters(); };
	catalogListScroll->OnChange(closeFilters);
	bookListScroll->OnChange(closeFilters);
}

void CataloguePage::SetPage(Book_Groups sections)
{
	if (books == sections)
		return;
	books = std::move(sections);
	for (const Node& old : catalogList.Children())
		old.Destroy();
	// SelectCatalogueLabel ignores a label that is already chosen, and the loop below switches on
	// a toggle only while this is empty. With the old label left in, the new sections wouldn't be
	// shown.
	currSelectedLable.clear();
	for (const auto& [lable, ofSection] : books)
	{
		const Toggle toggle(Instantiate(catalogItem, catalogList));
		toggle.SetGroup(catalogItemToggleGroup);
		toggle.GetDown<Text>(true).SetText(ToLocalized(lable));
		toggle.OnChange([this, lable](bool isOn) {
			if (isOn)
				SelectCatalogueLabel(lable);
		});
		// Switching it on calls the function above, which sets currSelectedLable, so the later
		// toggles stay off. It must therefore come after OnChange.
		if (currSelectedLable.empty())
			toggle.SetOn(true);
	}
}

void CataloguePage::SelectCatalogueLabel(const std::string& lable)
{
	if (lable == currSelectedLable || !books.contains(lable))
		return;
	currSelectedLable = lable;
	ShowBooks();
}

void CataloguePage::SelectFilterList(std::string condition)
{
	currSelectedFilter = std::move(condition);
	ShowBooks();
}

void CataloguePage::ShowBooks()
{
	// A filter can be chosen before there is a section, and at() would throw for a missing label.
	if (!books.contains(currSelectedLable))
		return;
	auto shown = GetFilterData(books.at(currSelectedLable), currSelectedFilter);
	filterRedPoint.SetActive(!currSelectedFilter.empty());
	filterCount.SetText(std::to_string(shown.size()));
	noBook.SetActive(shown.empty());
	previousBooks = 0;
	bookListScroll->ShowBooks(std::move(shown));
}

void CataloguePage::CloseFilters()
{
	const float labels = catalogListScroll->content.AnchoredPosition().y;
	const float shownBooks = bookListScroll->ScrollPosition();
	// The longer of the two ways counts. From 0, labels at 20 and books at 75 give 75, which is
	// over 60, so the filters close. The positions are stored only then, so several short scrolls
	// in one direction add up.
	const float way = std::max(std::abs(labels - previousLabels), std::abs(shownBooks - previousBooks));
	if (way <= threshold || !filterButton->animBool)
		return;
	previousLabels = labels;
	previousBooks = shownBooks;
	filterButton->toggle.SetOn(false);
}
