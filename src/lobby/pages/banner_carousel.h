#pragma once

#include "lobby/preview/offered_book.h"
#include "lobby/preview/play_button.h"
#include "platform/scene/layout.h"
#include "platform/scene/recycling_list.h"
#include "ui/widgets/carousel.h"

// The books that the lobby begins with: one banner fills the width, and after a while the next one comes.

// A book as a banner: its scenery, its title drawn in letters of its own, and a figure where it has one.
class Cover_Lobby_Recommended_Book : public Cover_Offered_Book
{
public:
	void Parts(View_Parts& parts) override;

protected:
	void Fill(const VO_Lobby_Book_Data& ofBook) override;
	const Picture& PictureOf(const BookCovers& covers) const override { return covers.spineBg; }

private:
	Image wordArt;
	Figure graphicSkeleton;
	Text descriptionText;
};

class Rotating_Broadcast_Popup : public Component, public Resize_Handler, private List_Source
{
public:
	void Parts(View_Parts& parts) override;
	void Created() override;
	void Enabled() override;
	void Update() override;
	void Resized() override;

	// The book in sight stays there if it is still among them.
	void OnRefreshBookData(std::vector<Lobby_Book> books);
	// Null while there are none.
	Lobby_Book SelectedBook() const;
	// The button that opens the selected book.
	Ref<Behavior_Play_Book_Button_Enabler> playBookButtonEnabler;

private:
	int CellCount() override { return int(bookdata.size()); }
	float CellSize(int) override { return GetNode().Size().x; }
	Node FillCell(Recycling_List& list, int index) override;
	void Select(int index, double seconds = 0.25);
	bool IsHeld() const;
	void ShowLatestBooks();
	void OnScrolling(bool began);
	int BookAfterDrag() const;
	void RefreshReadButton() const;
	// Unpacks the pictures of both neighbours, so that either can appear at once.
	void PrepareNeighbours() const;

	Ref<Recycling_List> booksScroller;
	Template scrollerCellView;
	Ref<Page_Dots> bookSelectionBar;
	// Seen until there is a banner.
	Node defaultImage;

	std::vector<Lobby_Book> bookdata;
	// Shown as soon as the carousel rests: while it moves or is touched, it would lose its place.
	std::vector<Lobby_Book> latestBooks;
	int selectedBook = 0;
	double timeSinceLastJump = 0;
	float scrollAtDragStart = 0;
};

// The full ids of the books that may have a banner: those that are announced, then the default ones.
std::vector<std::string> BannerBookIds(const Facade& facade);
// Those of these books whose banner is loaded: all that are announced, then default ones until there are five.
std::vector<Lobby_Book> BannerBooks(const Facade& facade);
