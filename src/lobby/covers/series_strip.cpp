/*
 * Shows the books of a series as a strip of covers, with a help bubble instead of the heading when
 * there are too few. SetBookData fetches the list, fills covers from a pool and then decides about
 * the bubble. Each cover works out its state from the record, and that state selects the visible
 * group of parts and whether a timer is shown.
 */
#include "lobby/covers/series_strip.h"

#include "assets/localization.h"
#include "books/book_lists.h"

namespace
{
const Component_Class<Template_More_Books_In_Series_Cover> coverClass;
const Component_Class<Series_More_Books_In> stripClass;

constexpr int usual_series = 6;

using State = Template_More_Books_In_Series_Cover::State;

State StateOf(const VO_Lobby_Book_Data& book)
{
	if (!book.bookManifest.isExclusiveCollectionBook)
		return State::Default;
	const bool isBought = BookIsBought(book);
	if (book.bookManifest.isExclusiveNovel)
		return isBought ? State::BoughtNovel : State::NotBoughtNovel;
	return isBought ? State::BoughtExclusive : State::NotBoughtExclusive;
}
}

void Template_More_Books_In_Series_Cover::Parts(View_Parts& parts)
{
	Template_Lobby_Book_Cover::Parts(parts);
	// Fill finds a group by its position, so entries left from an earlier call would shift the
	// states.
	stateGroups.clear();
	// In the order of the states.
	for (const char* name :
		{"defaultGroup", "notBoughtExclusiveGroup", "boughtExclusiveGroup", "notBoughtNovelGroup", "boughtNovelGroup"})
		parts(name, stateGroups.emplace_back());
	parts("exclusivePriceText", exclusivePriceText);
	parts("novelPriceText", novelPriceText);
	parts("crossedPriceText", crossedPriceText);
	parts("timerContainer", timerContainer);
	parts("timerText", timerText);
	parts("timerFillImage", timerFillImage);
	parts("tagText", tagText);
	parts("lockPanel", lockPanel);
	parts("sideIconsRoot", sideIconsRoot);
}

void Template_More_Books_In_Series_Cover::Fill(const VO_Lobby_Book_Data& ofBook)
{
	// Has to be set first: the base's Fill calls RefreshTimers, which is overridden here and reads
	// the state.
	state = StateOf(ofBook);
	for (std::size_t i = 0; i < stateGroups.size(); ++i)
		stateGroups[i].SetActive(i == std::size_t(state));
	Template_Lobby_Book_Cover::Fill(ofBook);
	const Manifest_Localized_Book& manifest = ofBook.bookManifest;
	tagText.SetText(manifest.isExclusiveCollectionBook ? manifest.keyTag : "");
	// The base's Fill has just emptied the genre of an exclusive book, so this text must be set
	// after it.
	if (manifest.isExclusiveCollectionBook)
		genreText.SetText(ToLocalized(manifest.isExclusiveNovel ? "#festival_tag" : "#exclusive_tag"));
	const bool isLocked = manifest.availableChapters < 1;
	lockPanel.SetActive(isLocked);
	sideIconsRoot.SetActive(!isLocked);
}

void Template_More_Books_In_Series_Cover::RefreshTimers()
{
	Template_Lobby_Book_Cover::RefreshTimers();
	const bool isCheaper = state != State::Default && ShowExclusivePrice(GetBook()->bookManifest, exclusivePriceText,
														  crossedPriceText, timerText, timerFillImage);
	// Copies what ShowExclusivePrice has just written, as a novel shows its price in a text of its
	// own.
	novelPriceText.SetText(exclusivePriceText.GetText());
	// Bought books and novels get no timer, even when the price is lower for a while.
	timerContainer.SetActive(isCheaper && state == State::NotBoughtExclusive);
}

void Series_More_Books_In::Parts(View_Parts& parts)
{
	Template coverTemplate;
	parts("coverTemplate", coverTemplate);
	parts("scrollRectContent", scrollRectContent);
	parts("heading", heading);
	parts("helpBubble", helpBubble);
	parts("helpTitleText", helpTitleText);
	parts("helpDescriptionText", helpDescriptionText);
	parts.Value("isExclusive", isExclusive);
	_coversPool = {coverTemplate, scrollRectContent, usual_series};
}

void Series_More_Books_In::SetBookData(const Lobby_Book& book)
{
	const auto& lists = Get<Proxy_Lobby_Book_List>(Facade::GetInstance());
	const auto books =
		isExclusive ? lists.GetSeries_More_Books_InExclusive(*book) : lists.GetSortedSeries_More_Books_In(*book);
	SetBooksList(books);
	RefreshHelpBubble(*book, books.size());
}

void Series_More_Books_In::SetBooksList(const std::vector<Lobby_Book>& books)
{
	// Goes back to the beginning of the strip and leaves the vertical position as it is.
	scrollRectContent.SetAnchoredPosition({0, scrollRectContent.AnchoredPosition().y});
	// Returns the covers of the previous list to the pool, so that the loop can use them again.
	_coversPool.ReleaseAll();
	for (const Lobby_Book& book : books)
		_coversPool.GetFirstAvailable()->Show(book);
}

void Series_More_Books_In::RefreshHelpBubble(const VO_Lobby_Book_Data& book, std::size_t booksNum) const
{
	// One book or none brings up the bubble, two or more the heading. An exclusive strip keeps its
	// heading even when it is empty.
	const bool isShown = !isExclusive && booksNum < 2;
	helpBubble.SetActive(isShown);
	heading.SetActive(!isShown);
	// The series goes on if this book still has parts to come or another book follows it. The
	// second pair of texts is for a fully released book with no next one.
	const bool goesOn = !book.bookManifest.isFullyReleased || book.bookManifest.hasNextBook();
	helpTitleText.SetText(ToLocalized(goesOn ? "#morebooks_case1_title_v2" : "#morebooks_case2_title_v2"));
	helpDescriptionText.SetText(ToLocalized(goesOn ? "#morebooks_case1_msg_v2" : "#morebooks_case2_msg_v2"));
}
