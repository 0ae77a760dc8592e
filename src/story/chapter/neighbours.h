#pragma once

#include "books/loaded_books.h"

// What a chapter says to those who stand beside it on the screen and above it in the house, and what it hears of them:
// the closet, the icons at its edge, its last screen, and the lobby.

// The closet. The story waits while the player's own is open, and reads its prices anew when one closes.
struct Closet_News
{
	static constexpr Topic<> ClosetButtonPressed{"ClosetButtonPressed"};
	static constexpr Topic<> OnClosetWindowShown{"OnClosetWindowShown"};
	static constexpr Topic<> OnClosetWindowHidden{"OnClosetWindowHidden"};
	static constexpr Topic<bool> OnLookStateChanged{"OnLookStateChanged"};
	static constexpr Topic<> OnLookClosetClosed{"OnLookClosetClosed"};
};

// It is the player's own that is open.
class Proxy_User_Closet_Is_Opened_Meta : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_User_Closet_Is_Opened_Meta";
	explicit Proxy_User_Closet_Is_Opened_Meta(Facade& facade) : Proxy(Name, facade) {}
};

// The button beside the menus that leads there. It comes and goes with them.
class Closet_Button
{
public:
	static constexpr char Name[] = "Medator_Call_And_Closet_Buttons_Panel";
	virtual ~Closet_Button() = default;
	virtual void SetActive(bool isActive, bool shouldTween) const = 0;
	// When the story has ended it is over.
	virtual void SetClosetButtonInteractable(bool isInteractable) const = 0;
};

struct Chapter_Icons
{
	// Until the next window comes to the front.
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
	// The lobby asks for its covers, which a chapter that is being loaded holds up.
	static constexpr Topic<> LoadBookCovers{"LoadBookCovers"};
	// A chapter of this book is being loaded.
	static constexpr Topic<Lobby_Book> ChapterBegins{"Way_To_Lobby.ChapterBegins"};
	// It can't be had, as the log knows already.
	static constexpr Topic<std::exception_ptr> OnErrorLoadingBook{"OnErrorLoadingBook"};
};
