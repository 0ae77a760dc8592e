#pragma once

#include "core/config/ab_tests.h"
#include "core/facade.h"

// What the player sees first once the lobby is complete: at his first launch a book, later the lobby.

// The first book of a new player is the one whose link brought him. Without a link, the makers choose it by his
// language.
struct Entry_First_Book_Config
{
	std::vector<std::string> languages;
	std::string bookId;
	// Whether the choice of this book is reported, once.
	bool isInTest = false;

	static void Fields(auto&& field, auto& entry)
	{
		field("languages", entry.languages);
		field("bookId", entry.bookId);
		field("isInTest", entry.isInTest);
	}
};

struct VO_First_Book_Config
{
	std::vector<Entry_First_Book_Config> config;
	std::string defaultBook;

	static void Fields(auto&& field, auto& record)
	{
		field("config", record.config);
		field("defaultBook", record.defaultBook);
	}
};

class Test_First_Book_AB : public ABTest
{
public:
	// With the full id of the book.
	static constexpr Topic<std::string> FirstBookActivationEvent{"FirstBookActivationEvent"};
	using ABTest::ABTest;

	// Never empty.
	std::string GetFirstBook();

private:
	std::string ChooseBook(const Entry_First_Book_Config& entry, const std::string& defaultBook);
	bool BookManifestExists(std::string_view bookId) const;

	bool _activationEventSent = false;
};

// Begins the first book. When it can't be read, or its next chapter wants a key, the lobby opens instead, and the first
// launch is over all the same.
class Command_Load_First_Chosen_Landing_Book : public Command<std::string>
{
public:
	static constexpr Topic<std::string> LoadFirstChosenLandingBook{"Command_Load_First_Chosen_Landing_Book"};
	explicit Command_Load_First_Chosen_Landing_Book(Facade& facade) : Command(LoadFirstChosenLandingBook, facade) {}

	void Execute(const std::string& bookId) override;
};

class Command_On_Lobby_Loading_Completed : public Command<>
{
public:
	// The player sees the lobby. A window that opens on this notification comes before all others.
	static constexpr Topic<> LobbyEntered{"Command_On_Lobby_Loading_Completed.LobbyEntered"};
	static constexpr Topic<> AnalyticsLobbyLoaded{"AnalyticsLobbyLoaded"};
	static constexpr Topic<> OnLobbyLoadedEvent{"OnLobbyLoadedEvent"};
	explicit Command_On_Lobby_Loading_Completed(Facade& facade);

	void Execute() override;

private:
	void StartupWithPendingBook(const std::string& bookId) const;
	void StartupNormally() const;
	bool OpenPendingPreview() const;
	void ShowChangeLanguageAvailableMessageIfNeeded() const;
};
