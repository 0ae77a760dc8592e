#pragma once

#include "books/loaded_books.h"
#include "core/runner_coroutine.h"

// How a chapter ends: its last line leads to the end screen, and the book goes on to its next chapter. A player who
// leaves earlier can resume his chapter.

// The chapter has ended, or is being left: it doesn't go on any more.
class Proxy_Story_Ended : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Story_Ended";
	explicit Proxy_Story_Ended(Facade& facade) : Proxy(Name, facade) {}

	bool storyIsUnloading = false;
};

// The steps of the end, in this order.
class Command_Chapter_Completed_Macro : public Command_Macro
{
public:
	explicit Command_Chapter_Completed_Macro(Facade& facade);
};

// The speaker leaves, the music fades, and the end screen comes.
class Command_Fade_To_Black_At_The_End_Of_The_Story : public Command<>
{
public:
	using Command::Command;
	void Execute() override;

private:
	Task<> ShowEndScreen() const;
	// Asks only once, after the second chapter of a book.
	Task<> AskForRating() const;
};

// Moves the book on to its next chapter, and deletes the state that was saved within this one.
class Command_Write_Completed_Chapter_Progress : public Command<>
{
public:
	// With the number of chapters that the player has read so far.
	static constexpr Topic<int> ChaptersPlayedChanged{"ChaptersPlayedChanged"};
	static constexpr Topic<Chapter> AnalyticsPlayedThroughChapter{"AnalyticsPlayedThroughChapter"};
	using Command::Command;
	void Execute() override;

private:
	// Returns whether it was the last chapter that is out.
	bool MoveOn(const Lobby_Book& book) const;
	void KeepLooks(const Manifest_Chapter& chapter) const;
};

// Leaves the chapter for the lobby. True when it was read to its end.
class Command_End_Chapter : public Command<bool>
{
public:
	explicit Command_End_Chapter(Facade& facade);
	void Execute(const bool& hasPlayedToTheEnd) override;

private:
	Task<> Leave() const;
};
