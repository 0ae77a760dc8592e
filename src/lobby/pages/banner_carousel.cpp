/*
 * Chooses the books for the lobby's banners and turns them in a carousel whose cells are as wide
 * as the component. A new list is first only stored; ShowLatestBooks takes it over when the
 * carousel is neither held nor jumping, and Update tries again until it can. Select keeps the
 * index, timer, dots, scroller and read button in step, whether the timer, a drag, a resize or a
 * new list calls it.
 */
#include "lobby/pages/banner_carousel.h"

#include "assets/localization.h"
#include "core/lists/collection_extensions.h"
#include "platform/app/async.h"
#include "platform/app/clock.h"
#include "platform/scene/tween.h"
#include "player/playthrough_profile.h"
#include "ui/window/window_stack.h"

namespace
{
const Component_Class<Cover_Lobby_Recommended_Book> coverClass;
const Component_Class<Rotating_Broadcast_Popup> carouselClass;

const std::vector<std::string> default_books = {"lp1", "ym1", "wlk1", "uc1", "zyr1"};
constexpr std::size_t fewest_books = 5;
constexpr double autoChangeOfferSeconds = 5;
// Pictures that are unpacked much earlier would be given back before they are seen.
constexpr double preparation_seconds = 0.5;
// A drag that is shorter than this part of a banner doesn't count.
constexpr float shortest_drag = 0.0001f;
}

std::vector<std::string> BannerBookIds(const Facade& facade)
{
	std::vector<std::string> ids = Get<Proxy_Player_Playthrough_Progress>(facade).GetRotatingBroadcastInfo();
	// A default book that is already announced isn't added twice: with "uc1" announced, the order
	// is uc1, lp1, ym1, wlk1, zyr1.
	for (const std::string& id : default_books)
		AddIfNotPresent(ids, id);
	return ids;
}

std::vector<Lobby_Book> BannerBooks(const Facade& facade)
{
	const auto announced = Get<Proxy_Player_Playthrough_Progress>(facade).GetRotatingBroadcastInfo();
	std::vector<Lobby_Book> books;
	for (const std::string& id : BannerBookIds(facade))
	{
		const bool isAnnounced = Contains(announced, id);
		const auto book = Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(id);
		// Books without a loaded banner are skipped and don't count towards the five. With two
		// announced banners up to three default ones follow; with six announced, all six stay and
		// no default one is added.
		if (book && book->covers && book->covers->HasBanner() && (isAnnounced || books.size() < fewest_books))
			books.push_back(book);
	}
	return books;
}

void Cover_Lobby_Recommended_Book::Parts(View_Parts& parts)
{
	Cover_Offered_Book::Parts(parts);
	parts("BookNameBanner", wordArt);
	parts("GraphicSkeleton", graphicSkeleton);
	parts("descriptionText", descriptionText);
}

void Cover_Lobby_Recommended_Book::Fill(const VO_Lobby_Book_Data& ofBook)
{
	Cover_Offered_Book::Fill(ofBook);
	// A book without covers is filled from empty ones, so a cell that is used again doesn't keep
	// the art of the book before.
	const BookCovers covers = ofBook.covers ? *ofBook.covers : BookCovers();
	wordArt.Show(covers.wordArt);
	graphicSkeleton.SetActive(bool(covers.bannerSkeletonData));
	graphicSkeleton.SetData(covers.bannerSkeletonData);
	const std::string& recommendation = ofBook.bookManifest.recommendation;
	descriptionText.SetText(recommendation.empty() ? "" : ToLocalized(recommendation));
}

void Rotating_Broadcast_Popup::Parts(View_Parts& parts)
{
	parts("booksScroller", booksScroller);
	parts("scrollerCellView", scrollerCellView);
	parts("bookSelectionBar", bookSelectionBar);
	parts("playBookButtonEnabler", playBookButtonEnabler);
	parts("defaultImage", defaultImage);
}

void Rotating_Broadcast_Popup::Created()
{
	booksScroller->OnDrag([this](bool began) { OnScrolling(began); });
}

void Rotating_Broadcast_Popup::Enabled()
{
	// While the shop slides over the lobby, the book in sight stays.
	if (!IsBelowWindow(Facade::GetInstance()))
		Select(0, 0);
}

void Rotating_Broadcast_Popup::Resized()
{
	// The cells take their width from the component, so they must be measured again before the
	// jump, which puts the same book back in place without sliding.
	booksScroller->Reload();
	Select(selectedBook, 0);
}

// The button counts too: it must open what the player saw when he put his finger on it.
bool Rotating_Broadcast_Popup::IsHeld() const
{
	return HeldObject().GetUp<Rotating_Broadcast_Popup>().Get() == this;
}

void Rotating_Broadcast_Popup::Update()
{
	// Below a window nobody sees it turn.
	const bool rests = IsHeld() || IsBelowWindow(Facade::GetInstance());
	// Starts from zero during a touch or below a window, so a banner gets its full five seconds
	// afterwards.
	timeSinceLastJump = rests ? 0 : timeSinceLastJump + FrameTime();
	ShowLatestBooks();
	// The last banner leads back to the first: with five books, (4 + 1) % 5 is 0. A single banner
	// never turns. The neighbours are prepared from 4.5 seconds on, or during a touch, when a drag
	// to either side may follow.
	if (timeSinceLastJump >= autoChangeOfferSeconds && bookdata.size() > 1)
		Select((selectedBook + 1) % CellCount());
	else if (IsHeld() || timeSinceLastJump >= autoChangeOfferSeconds - preparation_seconds)
		PrepareNeighbours();
}

void Rotating_Broadcast_Popup::OnRefreshBookData(std::vector<Lobby_Book> books)
{
	latestBooks = std::move(books);
	ShowLatestBooks();
	// Needed even when ShowLatestBooks returns early, since the button's state can change while
	// the list stays the same.
	RefreshReadButton();
}

void Rotating_Broadcast_Popup::ShowLatestBooks()
{
	// Update comes here each frame. Without the test for equal lists, Select would set the timer
	// back every time and no banner would ever turn.
	if (latestBooks == bookdata || IsHeld() || booksScroller->IsJumping())
		return;
	// After a start, the first covers come when the lobby has been seen for a while.
	if (bookdata.empty())
		FadeTo(defaultImage, 0, timeSinceLastJump > 0 ? 0.3 : 0).OnComplete([this] { defaultImage.SetActive(false); });
	// Must be read before the list is replaced, as the index belongs to the old one. If C is in
	// sight at 2 in A, B, C and the new list is C, A, B, the index becomes 0; a book that is gone
	// also leads to 0.
	const Lobby_Book shown = SelectedBook();
	bookdata = latestBooks;
	const auto place = std::ranges::find(bookdata, shown);
	selectedBook = place == bookdata.end() ? 0 : int(place - bookdata.begin());
	bookSelectionBar->SetCount(CellCount());
	booksScroller->SetSource(this);
	Select(selectedBook, 0);
}

Lobby_Book Rotating_Broadcast_Popup::SelectedBook() const
{
	return bookdata.empty() ? nullptr : bookdata[std::size_t(selectedBook)];
}

Node Rotating_Broadcast_Popup::FillCell(Recycling_List& list, int index)
{
	const Node cell = list.TakeCell(scrollerCellView);
	cell.Get<Cover_Lobby_Recommended_Book>()->Show(bookdata[std::size_t(index)]);
	return cell;
}

void Rotating_Broadcast_Popup::Select(int index, double seconds)
{
	selectedBook = index;
	timeSinceLastJump = 0;
	bookSelectionBar->Choose(index);
	booksScroller->JumpTo(index, {}, seconds);
	RefreshReadButton();
}

void Rotating_Broadcast_Popup::PrepareNeighbours() const
{
	const int count = int(bookdata.size());
	if (count < 2)
		return;
	// Adding count - 1 steps back without a negative index: from 0 of five it gives 4. With two
	// books both places are the same.
	for (const int place : {selectedBook + 1, selectedBook + count - 1})
	{
		// Covers are used without a test, so each book handed to the carousel must have them, as
		// those from BannerBooks do.
		const BookCovers& covers = *bookdata[std::size_t(place % count)]->covers;
		Forget(MakeReady({covers.spineBg, covers.wordArt}));
	}
}

void Rotating_Broadcast_Popup::RefreshReadButton() const
{
	const Lobby_Book book = SelectedBook();
	playBookButtonEnabler->GetNode().SetActive(bool(book));
	if (book)
		playBookButtonEnabler->RefreshButton(*book);
}

void Rotating_Broadcast_Popup::OnScrolling(bool began)
{
	if (began)
		scrollAtDragStart = booksScroller->ScrollPosition();
	else if (!bookdata.empty())
		Select(BookAfterDrag());
}

// A drag moves on by one book, however long it is.
int Rotating_Broadcast_Popup::BookAfterDrag() const
{
	const float way = booksScroller->ScrollPosition() - scrollAtDragStart;
	const int count = int(bookdata.size());
	// At a width of 1000, a way below 0.1 selects the same book again, which also brings the
	// scroller back into place.
	if (std::abs(way) < GetNode().Size().x * shortest_drag)
		return selectedBook;
	// A positive way leads to the next book, a negative one to the book before, around the end:
	// from 0 of five back to 4.
	return (selectedBook + (way > 0 ? 1 : count - 1)) % count;
}
