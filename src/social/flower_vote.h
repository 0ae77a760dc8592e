#pragma once

#include "books/loaded_books.h"
#include "platform/scene/ui.h"
#include "ui/window/window.h"

// How many flowers should a book get? The player chooses, is asked to confirm, and sends them.

class Mediator_UI_Flower_Vote_Window;

class Window_UI_Flower_Vote : public Window_View<Window_UI_Flower_Vote, Mediator_UI_Flower_Vote_Window>
{
public:
	void Parts(View_Parts& parts) override;
	void ShowPanel(bool isAsking) const;

	// One for each preset amount. The active one highlights the button of the current amount.
	std::vector<Node> SelectPanels;
	// Also shows the amount when it was chosen with a button.
	Text_Field InputAmount;
	Text CurrentFlowersAmount;
	Node BtnMax;
	// The button that sends the flowers. Disabled while they are being sent, and until the player has been thanked.
	Node send;
	Node ToastPanel;
	Text ToastText;

private:
	Node FlowerPanel;
	Node SendFlowerPanel;
};

class Mediator_UI_Flower_Vote_Window : public Window_Mediator<Mediator_UI_Flower_Vote_Window, Window_UI_Flower_Vote>
{
public:
	static constexpr char Name[] = "Mediator_UI_Flower_Vote_Window";
	static constexpr Window_Source source{"Window_UI_Flower_Vote"};
	Mediator_UI_Flower_Vote_Window(Window_UI_Flower_Vote& window, Facade& facade);

	void Show(const Lobby_Book& bookData);
	void PutOnTop() const { _window->MoveToFront(); }
	void ItemSelect(int index);
	void SetAmount(int amount) const;
	void SetMaxCostFlowers() const;
	// Drops whatever isn't a digit.
	void ChangeAmountCount(const std::string& typed) const;
	int GetAmount() const;
	void SetOpenSendFlowerPanel() const;
	void SetSendSureFlower();

private:
	Task<> Give(std::string bookId, int amount);
	Task<> SetToastPanel(std::string bookId, int amount) const;
	void ShowBalance() const;
	// Highlights the preset amount that equals the current one, and updates the button for the maximum.
	void ShowAmount() const;

	int _selectIndex = 0;
	bool isGiving = false;
	Lobby_Book _book;
};

void ShowFlowerVote(const Lobby_Book& book, Facade& facade);
