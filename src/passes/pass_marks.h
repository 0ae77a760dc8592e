#pragma once

#include "books/loaded_books.h"
#include "platform/scene/ui.h"
#include "platform/scene/view.h"
#include "wallet/book_passes.h"

// What a book's cover and its preview say about passes.

// Shows the book's active pass and the time that is left. A tap on a golden pass explains it. In the views, it belongs
// to the type Pass_Mark.
class Book_Pass_Mark : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Created() override;

	// Called again each second.
	void Show(const std::string& bookId);

private:
	std::string _bookId;
	Image passIcon;
	Text passTime;
};

// Buttons for a book without an active pass: for a day pass that the player has or can buy, and for the hour passes
// that he has.
class Book_Pass_Buttons : public Component
{
public:
	void Parts(View_Parts& parts) override;

	void Show(const std::string& bookId);

private:
	void OnDayPassPressed() const;
	void UsePass(VO_Book_Pass_Storage::Type type) const;

	std::string _bookId;
	Node dayPassButton;
	Text dayPassText;
	Node hourPassButton;
	Text hourPassText;
};
