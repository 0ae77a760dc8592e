#pragma once

#include "books/loaded_books.h"

// Notifications and interfaces between a chapter and the features of higher layers, whose headers it must not include:
// the closet, the icons at the edge of the screen, the end screen and the lobby.

// The story pauses while the player's own closet is open, and refreshes its prices when any closet closes.
struct Closet_News
{
	static constexpr Topic<> ClosetButtonPressed{"ClosetButtonPressed"};
	static constexpr Topic<> OnClosetWindowShown{"OnClosetWindowShown"};
	static constexpr Topic<> OnClosetWindowHidden{"OnClosetWindowHidden"};
	static constexpr Topic<bool> OnLookStateChanged{"OnLookStateChanged"};
	static constexpr Topic<> OnLookClosetClosed{"OnLookClosetClosed"};
};

// Registered while the player's own closet is open, not one that the story has opened.
class Proxy_User_Closet_Is_Opened_Meta : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_User_Closet_Is_Opened_Meta";
	explicit Proxy_User_Closet_Is_Opened_Meta(Facade& facade) : Proxy(Name, facade) {}
};

// The button that opens the player's closet. It is shown and hidden together with the story's menus.
class Closet_Button
{
public:
	static constexpr char Name[] = "Medator_Call_And_Closet_Buttons_Panel";
	virtual ~Closet_Button() = default;
	virtual void SetActive(bool isActive, bool shouldTween) const = 0;
	// The story disables the button when it has ended.
	virtual void SetClosetButtonInteractable(bool isInteractable) const = 0;
};

struct Chapter_Icons
{
	// Shows or hides the icons, until the next window comes to the front and shows its own.
	static constexpr Topic<bool> SetVisibility{"SetVisibility"};
	// With the mediator of the window that is in front now: each has its own choice of icons.
	static constexpr Topic<std::string> SetActivePromotionIconsLayout{"SetActivePromotionIconsLayout"};
	// Whether something is offered that only the golden pass would make free.
	static constexpr Topic<bool> GoldenPassButton{"GoldenPassButton"};
};

// The screen after the last line.
class End_Chapter_Screen
{
public:
	static constexpr char Name[] = "Mediator_UI_End_Chapter_Screen";
	virtual ~End_Chapter_Screen() = default;
	// The chapter that was read, and what the player gets for it.
	virtual void Show(const Chapter& chapter, int diamonds, int token) = 0;
};

struct Way_To_Lobby
{
	static constexpr Topic<> InitializeAndLoadLobby{"InitializeAndLoadLobby"};
	// The lobby requests its covers. A chapter that is being loaded cancels most of these downloads.
	static constexpr Topic<> LoadBookCovers{"LoadBookCovers"};
	// A chapter of this book is being loaded.
	static constexpr Topic<Lobby_Book> ChapterBegins{"Way_To_Lobby.ChapterBegins"};
	// A chapter has failed to load. The exception is already logged.
	static constexpr Topic<std::exception_ptr> OnErrorLoadingBook{"OnErrorLoadingBook"};
};
