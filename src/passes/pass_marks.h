#pragma once

#include "books/loaded_books.h"
#include "platform/scene/ui.h"
#include "platform/scene/view.h"
#include "wallet/book_passes.h"

// What a book's cover and its preview say of passes.

// The pass that the book has, and how long still: the type Pass_Mark of the views. A golden one explains itself.
class Book_Pass_Mark : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Created() override;

	// Also in each second.
	void Show(const std::string& bookId);

private:
	std::string _bookId;
	Image passIcon;
	Text passTime;
};

// The passes that the player can use for a book without one: a day that he has or can buy, and the hours that he has.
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
