#pragma once

#include "lobby/covers/book_covers.h"
#include "reports/reading.h"
#include "ui/widgets/reward_widgets.h"
#include "ui/window/window.h"

// Sells a book of the exclusive collection: the scene, what it is about, and one price for all of it.

class Cover_Exclusive_Popup : public Template_Common_Book_Cover
{
public:
	void Parts(View_Parts& parts) override;
	void RefreshTimers() override;
	int GetSaidPrice() const { return price; }

protected:
	void Fill(const VO_Lobby_Book_Data& ofBook) override;
	const Picture& PictureOf(const BookCovers& covers) const override { return covers.preview; }

private:
	Text bookTitleText;
	Text descriptionText;
	// The icon of the collection, unless it is a novel.
	Image titleImage;
	Node novelMark;
	Text tagText;
	Ref<Price_Button> buyButton;
	int price = 0;
	// Seen while the book costs less.
	Node eventTimer;
	Text timerText;
	Image timerFillImage;
};

class Mediator_UI_Exclusive_Collection_Popup;

class Popup_UI_Exclusive_Collection
	: public Window_View<Popup_UI_Exclusive_Collection, Mediator_UI_Exclusive_Collection_Popup>
{
public:
	void Parts(View_Parts& parts) override;

	Ref<Cover_Exclusive_Popup> book;
};

class Mediator_UI_Exclusive_Collection_Popup
	: public Window_Mediator<Mediator_UI_Exclusive_Collection_Popup, Popup_UI_Exclusive_Collection>
{
public:
	static constexpr char Name[] = "Mediator_UI_Exclusive_Collection_Popup";
	static constexpr Window_Source source{"Popup_UI_Exclusive_Collection"};
	static constexpr char SourceLobby[] = "lobby";
	static constexpr char SourceEndChapter[] = "end_chapter";
	// Whether the book was bought.
	static constexpr Topic<bool> OnWindowClosedEvent{"OnExclusiveCollectionEventWindowClosed"};
	Mediator_UI_Exclusive_Collection_Popup(Popup_UI_Exclusive_Collection& window, Facade& facade);

	// The source is where it opens.
	void Show(const Lobby_Book& bookData, std::string source);
	void Close(std::function<void()> onComplete) override { CloseWindow(false, std::move(onComplete)); }
	void OnBuyButtonPressed() const;

private:
	// Shows the top menu with what the player owns, if it is hidden, as after a chapter.
	void ShowTopMenu();
	void CloseWindow(bool bookWasBought, std::function<void()> onComplete);
	VO_Analytics_Exclusive_Collection Report() const;

	std::string _source;
	bool _shouldCloseTopPanelOnCloseWindow = false;
	// Null while the popup is closed.
	Lobby_Book _currentBookData;
};
