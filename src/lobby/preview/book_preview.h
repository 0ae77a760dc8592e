#pragma once

#include "lobby/covers/book_tags.h"
#include "lobby/covers/series_strip.h"
#include "lobby/preview/play_button.h"
#include "lobby/preview/preview_scroll.h"
#include "social/book_admirers.h"
#include "ui/window/window.h"

// What a book is about, before the player opens it. A book of the exclusive collection has a window of its own, with
// nothing in it but the story. Both fill themselves from the book and follow it while they are open.

class Cover_Book_Preview : public Template_Common_Book_Cover
{
public:
	void Parts(View_Parts& parts) override;

	// Shows another book, while the picture of the previous one fades out.
	void SwitchTo(const Lobby_Book& newBook);

	Ref<Series_More_Books_In> moreBooksInSeries;
	Ref<Behavior_Play_Book_Button_Enabler> playButton;

protected:
	void Fill(const VO_Lobby_Book_Data& ofBook) override;

	Text description;

private:
	Image coverFade;
	Text title;
	Node resetBook;
};

class Cover_Play_Book_Preview : public Cover_Book_Preview
{
public:
	void Parts(View_Parts& parts) override;
	void Show(const Lobby_Book& newBook) override;
	void RefreshTimers() override;
	// The height of the longest description, in letters a little larger than those of this page.
	float CalculateMaxDescriptionHeight(const std::vector<std::string>& descriptions) const;

protected:
	void Fill(const VO_Lobby_Book_Data& ofBook) override;
	const Picture& PictureOf(const BookCovers& covers) const override { return covers.loading; }

private:
	void FillPasses(const VO_Lobby_Book_Data& ofBook) const;
	// It opens by itself, once for each book.
	void ShowWarning(const Manifest_Localized_Book& manifest) const;
	void RefreshBookLikeState() const;
	void ShowBodyState() const;
	// A long description ends in dots, and the arrow shows the rest.
	void SetDescTextWithEllipsis() const;
	void SetRefreshDescText() const;
	void ShowWholeDescription(bool isWhole) const;

	Node newFlag;
	Ref<Layout_Book_Recommended_Tags> tagsLayout;
	std::vector<std::string> shownTags;
	Node BtnWarning;
	Node WarningPanel;
	Text WarningText;
	Node BtnDescArrowUp;
	Node BtnDescArrowDown;
	Text progressText;
	Slider bookProgressSlider;
	Text BookCompletedText;
	Text BookTotalReadTimer;
	// It changes the look of the heart.
	Node LikeIcon;
	Text LikeAmountText;
	Ref<Book_Pass_Buttons> passButtons;
	Node DayPassIcon;
	Node saleBookPriceButton;
	Text saleBookPriceText;
	Node GoldenPassIcon;
	Text GoldenPassDiscount;
	Ref<Tag_Daily_Free_Key_Cover> dailyFreeKeyTag;
	// How the people of the stories are drawn. Some books decide that themselves.
	Node chooseBody;
	Text bodyText;
	// It changes the icon.
	Node halfBody;
};

class Cover_Exclusive_Book_Preview : public Cover_Book_Preview
{
public:
	void Parts(View_Parts& parts) override;

protected:
	void Fill(const VO_Lobby_Book_Data& ofBook) override;
	const Picture& PictureOf(const BookCovers& covers) const override { return covers.preview; }

private:
	// The icon of the collection, unless it is a novel.
	Image titleImage;
	Node novelMark;
	Text tagText;
};

class Mediator_Book_Preview;

class Window_Book_Preview : public UIWindow
{
public:
	void Parts(View_Parts& parts) override;
	void Destroyed() override;

	Ref<Cover_Book_Preview> lobbyPlayFrame;
	// Keeps touches away until the page has slid in.
	Node shield;

protected:
	std::shared_ptr<Mediator_Book_Preview> mediator;
};

class Mediator_Book_Preview : public View_Mediator<Window_Book_Preview, Mediator_UI_Window>
{
public:
	Mediator_Book_Preview(std::string name, Window_Book_Preview& view, Facade& facade);

	// An open window changes to the other book.
	void ShowWithBook(const Lobby_Book& book, bool withAnimation = true);
	void Close(std::function<void()> onComplete) override;
	void SetWindowActive(bool active) override;
	bool HasAnotherCloseButton() const override { return bool(window->closeButton); }

	void OnPlayPressed();
	void OpenResetWindow() const;
	bool IsCurrentlyPreviewingBook(std::string_view bookId) const { return isOpen && GetBook()->GetFullId() == bookId; }

protected:
	// Called before the page slides in.
	virtual void Opens() {}
	// Called when it has slid in.
	virtual void Shown();
	virtual void Closed() {}

private:
	const Lobby_Book& GetBook() const { return window->lobbyPlayFrame->GetBook(); }
	// Another window may lie on the page.
	void ComeToFront();
	// Registers the chapter of this book as the previewed one, on which resets, coupons and passes act.
	void OfferChapter() const;

	bool isOpen = false;
};

// When the page has slid in, the play button rises into its place.
class Panel_Book_Preview : public Window_Common_Closable
{
public:
	void Parts(View_Parts& parts) override;
	void SlideIn(std::function<void()> onComplete, Vec2 direction) override;

private:
	Node button;
};

class Window_Play_Book_Preview : public Window_Book_Preview
{
public:
	void Parts(View_Parts& parts) override;
	void Created() override;
	std::shared_ptr<Mediator> GetMediator(Facade& facade) override;

	// Shows that the page can be moved up.
	void ShowInitialAnimation();

	Ref<Rect_Book_Preview_Scroll> mainScrollRect;

private:
	Node scenery;
};

class Mediator_Play_Book_Preview_Window : public Mediator_Book_Preview
{
public:
	static constexpr char Name[] = "Mediator_Play_Book_Preview_Window";
	static constexpr Window_Source source{"UIPlayBookPreview"};
	static constexpr Topic<> OnPreviewWindowClosed{"OnPreviewWindowClosed"};
	Mediator_Play_Book_Preview_Window(Window_Play_Book_Preview& window, Facade& facade);

protected:
	void Opens() override;
	void Shown() override;
	void Closed() override;

private:
	// Explains a coupon that the player has just got, once he has closed its receipt.
	Task<> ExplainNewCoupon();
	Book_Admirers& GetAdmirers() const { return *window->GetNode().GetDown<Book_Admirers>(true); }
};

class Window_UI_Exclusive_Book_Preview : public Window_Book_Preview
{
public:
	std::shared_ptr<Mediator> GetMediator(Facade& facade) override;
};

class Mediator_UI_Exclusive_Book_Preview_Window : public Mediator_Book_Preview
{
public:
	static constexpr char Name[] = "Mediator_UI_Exclusive_Book_Preview_Window";
	static constexpr Window_Source source{"Window_UI_Exclusive_Book_Preview"};
	Mediator_UI_Exclusive_Book_Preview_Window(Window_UI_Exclusive_Book_Preview& window, Facade& facade)
		: Mediator_Book_Preview(Name, window, facade)
	{}
};

std::string GetProgressText(const VO_Lobby_Book_Data& book);
std::string GetDescriptionText(const VO_Lobby_Book_Data& book);
