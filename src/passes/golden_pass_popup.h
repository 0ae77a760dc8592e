#pragma once

#include "books/loaded_books.h"
#include "shop/purchase_records.h"
#include "ui/widgets/reward_widgets.h"
#include "ui/window/window.h"

class Mediator_UI_Golden_Pass_Offer_Popup;

class Popup_UI_Golden_Pass_Offer : public Window_View<Popup_UI_Golden_Pass_Offer, Mediator_UI_Golden_Pass_Offer_Popup>
{
public:
	void Parts(View_Parts& parts) override;

	Image cover;
	Node offerGroup;
	Ref<Price_Button> buyButton;
	// What everything for sale in the book would cost.
	Text allPaidDiamonds;
	Node infoGroup;
	// The player can say that he doesn't want to be asked again.
	Node optOut;
	Toggle optOutToggle;
};

// Offers the golden pass of a book, or says that the player has it. Before a chapter the offer comes by itself, and the
// chapter goes on when it closes.
class Mediator_UI_Golden_Pass_Offer_Popup
	: public Window_Mediator<Mediator_UI_Golden_Pass_Offer_Popup, Popup_UI_Golden_Pass_Offer>
{
public:
	static constexpr char Name[] = "Mediator_UI_Golden_Pass_Offer_Popup";
	static constexpr Window_Source source{"Popup_UI_Golden_Pass_Offer"};
	Mediator_UI_Golden_Pass_Offer_Popup(Popup_UI_Golden_Pass_Offer& window, Facade& facade);

	void Renew() override;
	void Close(std::function<void()> onComplete) override;
	void OnBuyPressed() const;
	// Starts the chapter if the offer was shown before one.
	void ContinueChapter();

private:
	void ShowOffer(const std::string& bookId, std::string_view type);
	void ShowInfo(const std::string& bookId);
	void Show(const VO_Lobby_Book_Data& book, bool isOffer);

	// The book that the window is about. ContinueChapter needs it after the window has closed.
	std::string _bookId;
	Executor_Purchase sold;
	bool _isBeforeChapter = false;
};
