#pragma once

#include "books/loaded_books.h"
#include "passes/pass_marks.h"
#include "platform/scene/ui.h"
#include "platform/scene/view.h"
#include "ui/effects/colors.h"

#include <functional>

class Tag_Sale_Book_Price_Cover;

// A book as a screen shows it. Each kind of cover says something different about its book, fills itself from the book's
// record and follows its changes. A tap opens the book.
class Template_Common_Book_Cover : public Component
{
public:
	static constexpr Topic<Lobby_Book> LobbyBookPressed{"Command_On_Lobby_Book_Pressed"};

	void Parts(View_Parts& parts) override;
	void Created() override;

	virtual void Show(const Lobby_Book& newBook);
	// Shows the current state of the record, or of the one that has replaced it. A picture that was loaded meanwhile
	// fades in.
	void Refresh() { Refresh(book); }
	void Refresh(Lobby_Book record);
	const Lobby_Book& GetBook() const { return book; }
	// Called every second.
	virtual void RefreshTimers() {}

protected:
	virtual void Fill(const VO_Lobby_Book_Data& ofBook) = 0;
	virtual const Picture& PictureOf(const BookCovers& covers) const { return covers.lobby; }
	virtual void Pressed();

	Image cover;

private:
	void ShowPicture(bool isAnimated) const;

	Lobby_Book book;
	Node spinner;
	// On a cover that doesn't carry its title.
	Text writtenTitle;
};

// Tells the covers on all screens what has changed about their books.
class Filler_Book_List_Screen : public Mediator
{
public:
	static constexpr char Name[] = "Filler_Book_List_Screen";
	explicit Filler_Book_List_Screen(Facade& facade);

	// Registers a cover, which is told of changes from then on. Template_Common_Book_Cover::Show calls this.
	static void CacheBookCover(Template_Common_Book_Cover& cover);

private:
	void ForEachCover(const std::function<void(Template_Common_Book_Cover&)>& tell);

	std::vector<Ref<Template_Common_Book_Cover>> covers;
};

// How much longer a book's chapters cost no key: the type Free_Key_Tag of the views. Afterwards, the price is back.
class Tag_Daily_Free_Key_Cover : public Component
{
public:
	void Parts(View_Parts& parts) override;

	// Also called every second.
	void Show(const VO_Lobby_Book_Data& book) const;

private:
	Text dailyFreeKeyText;
};

// In the rows and grids of the lobby: the cover, the title and the genre, and at its edge what is special about it.
class Template_Lobby_Book_Cover : public Template_Common_Book_Cover
{
public:
	void Parts(View_Parts& parts) override;

	// In the group that is free for a while.
	void SetLimited(bool isLimited);
	void RefreshTimers() override;

protected:
	void Fill(const VO_Lobby_Book_Data& ofBook) override;

	Node coverFlagNew;
	Text genreText;

private:
	// Missing in the strip of a series, where the picture contains the title.
	Text title;
	Image genreBg;
	Node limitedLabel;
	Ref<Tag_Daily_Free_Key_Cover> dailyFreeKeyTag;
	Ref<Book_Pass_Mark> passMark;
	Ref<Tag_Sale_Book_Price_Cover> couponTag;
};

// Also says how far the player has read.
class Template_Lobby_Continue_Section_Book_Cover : public Template_Lobby_Book_Cover
{
public:
	void Parts(View_Parts& parts) override;

	// When the cover appears, the bar grows to its length.
	void GrowProgress();

protected:
	void Fill(const VO_Lobby_Book_Data& ofBook) override;

private:
	void ShowProgress(float part);

	Slider bookProgressSlider;
	// How much of its value the bar has reached, from 0 to 1.
	float grownPart = 1;
};

// Also says how many have read the book.
class Template_Lobby_Catalogue_Book_Cover : public Template_Lobby_Book_Cover
{
public:
	void Parts(View_Parts& parts) override;

protected:
	void Fill(const VO_Lobby_Book_Data& ofBook) override;

private:
	Node readingItem;
	Text readingsCount;
};

// On the player's shelf, where books can be picked for removal.
class Template_Book_Shelf_Cover : public Template_Lobby_Continue_Section_Book_Cover
{
public:
	// A tap has picked a book or let go of it.
	static constexpr Topic<> BookShelfSelect{"BookShelfSelect"};

	void Parts(View_Parts& parts) override;

	// In edit mode, a tap selects the book instead of opening it. Either way, the book is deselected at first.
	void SetBookEdit(bool state);
	void SelectBook(bool state);
	bool IsSelected() const { return isSelect; }
	// With the full id of the book.
	std::function<void(const std::string&, bool)> selectEvent;

protected:
	void Fill(const VO_Lobby_Book_Data& ofBook) override;
	void Pressed() override;

private:
	Node toggleBg;
	Node selectedIcon;
	Node selectedMask;
	bool isEdit = false;
	bool isSelect = false;
};

// A book that is bought as a whole, with its price.
class Template_Exclusive_Lobby_Book_Cover : public Template_Common_Book_Cover
{
public:
	void Parts(View_Parts& parts) override;
	void RefreshTimers() override;

protected:
	void Fill(const VO_Lobby_Book_Data& ofBook) override;
	const Picture& PictureOf(const BookCovers& covers) const override { return covers.exclusiveCover; }

private:
	Text titleText;
	Text tagText;
	// It changes the look of the cover.
	Node novelMark;
	Node boughtUI;
	Node notBoughtUI;
	Text price;
	Text oldPrice;
	// Seen while the book costs less.
	Node eventTimer;
	Text timerText;
	Image timerFillImage;
};

// The cover of a single book with a button that opens it, such as the book that the player is reading or one that is
// recommended.
class Cover_Single_Book : public Template_Common_Book_Cover
{
public:
	void Parts(View_Parts& parts) override;

protected:
	void Fill(const VO_Lobby_Book_Data& ofBook) override;

private:
	// Missing on a banner, where a picture shows the title.
	Text title;
	Node newFlag;
	Text progressText;
	// The colour of the total number of chapters. The one for dark backgrounds would not be visible on paper.
	Color totalColor = UIColors::UiGrey;
	// Whether the book is finished, in the words of the player's own books or in those of a recommendation.
	Text bookStateText;
	Text bookInfo;
	// Not visible. The view chooses the look of the play button by this text: see GroundOfPlayButton.
	Text ground;
};

// The book that the player is reading, large: on the first page of the lobby and on the shelf.
class Cover_Lobby_Quick_Continue_Book : public Cover_Single_Book
{
public:
	void Parts(View_Parts& parts) override;

	void RefreshTimers() override;
	// For a press: see Behavior_Play_Book_Button_Enabler.
	bool CostsNoMoreThanSaid();

	// Seen when the player has begun the book.
	Node readingObj;

protected:
	void Fill(const VO_Lobby_Book_Data& ofBook) override;
	const Picture& PictureOf(const BookCovers& covers) const override { return covers.preview; }

private:
	Text descriptionText;
	Slider bookProgressSlider;
	// On a small button, which has no words: whether it leads into the story or shows the book.
	Node playIcon;
	Node openIcon;
	Node keyMark;
};

// The catalogue may break a title into lines.
std::string TitleInOneLine(const Manifest_Localized_Book& book);
// "Chapter 3 is on its way".
std::string ComingChapterText(int number);
// "Chapter 2 of 3", with the total in a colour of its own. For a book that is only announced, the same as
// ComingChapterText.
std::string ChapterProgressText(const VO_Lobby_Book_Data& book, const Color& totalColor = UIColors::UiGrey);
// From 0 to 1. The chapter that the player is reading counts; a book that he has not opened is at 0.
float ChapterProgress(const VO_Lobby_Book_Data& book);
// Shows what an exclusive book costs now, and for a lower price also the usual one and the time that is left. Returns
// true for a lower price that will end.
bool ShowExclusivePrice(const Manifest_Localized_Book& book, const Text& price, const Text& oldPrice, const Text& timer,
	const Image& timerFill);
