#pragma once

#include "books/loaded_books.h"
#include "lobby/covers/book_covers.h"
#include "lobby/pages/books_page.h"

// What follows a tap on a book: its preview, or the offer to buy it, for an exclusive book that the player doesn't own.
class Command_On_Lobby_Book_Pressed : public Command<Lobby_Book>
{
public:
	// For the count of previews that were opened.
	static constexpr Topic<Lobby_Book> OnLobbyBookOpened{"OnLobbyBookOpened"};
	explicit Command_On_Lobby_Book_Pressed(Facade& facade)
		: Command(Template_Common_Book_Cover::LobbyBookPressed, facade)
	{}

	void Execute(const Lobby_Book& book) override;

private:
	void OpenOrOffer(const Lobby_Book& book) const;
};

// Whoever leads the player to a book sends this. With the type "no_animation" the preview appears at once.
//	SendNotification(Command_Open_Book_Preview::OpenBookPreview, book);
class Command_Open_Book_Preview : public Command_Simple
{
public:
	static constexpr Topic<Lobby_Book> OpenBookPreview{"Command_Open_Book_Preview"};
	static constexpr char NoAnimation[] = "no_animation";
	static constexpr Topic<Lobby_Book> AnalyticsBookPreviewWindowOpened{"AnalyticsBookPreviewWindowOpened"};
	explicit Command_Open_Book_Preview(Facade& facade) : Command_Simple(OpenBookPreview, facade) {}

	void Handle(const Notification& notification) override;
};

// Tells the lobby and the shelf which book the player is reading.
class Command_Update_Quick_Continue_Book : public Command<>
{
public:
	static constexpr Topic<> UpdateQuickContinueBook{"Command_Update_Quick_Continue_Book"};
	// Null when the lobby doesn't have the book.
	static constexpr Topic<Lobby_Book> UpdateQuickContinueUI{"UpdateQuickContinueUI"};
	explicit Command_Update_Quick_Continue_Book(Facade& facade) : Command(UpdateQuickContinueBook, facade) {}

	void Execute() override;
};

// Opens the screen with all books of a group of the lobby, or of the player's shelf.
class Command_Show_Lobby_Books_Group : public Command<std::string>
{
public:
	explicit Command_Show_Lobby_Books_Group(Facade& facade) : Command(Template_Book_List::ShowLobbyBooksGroup, facade)
	{}

	void Execute(const std::string& groupName) override;
};
