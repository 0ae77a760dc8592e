#pragma once

#include "assets/bundle_manager.h"
#include "books/loaded_books.h"
#include "core/runner_coroutine.h"
#include "platform/data/ordered_map.h"
#include "story/chapter/neighbours.h"

// Loads the covers of all books in the lobby. They are kept: a lobby that is built again has them at once, until the
// player changes the language.
class Command_Load_Book_Covers : public Command<>
{
public:
	static constexpr auto LoadBookCovers = Way_To_Lobby::LoadBookCovers;
	explicit Command_Load_Book_Covers(Facade& facade) : Command(LoadBookCovers, facade) {}

	void Execute() override { RunInScene(facade, Load()); }

private:
	Task<> Load();
	void ClearCovers(const std::vector<Lobby_Book>& books);
	// Gives the books their cached covers and returns the names of the bundles that are missing.
	std::vector<std::string> GenerateNewBundlesBatch();
	Task<> ApplyCoversBundleToBooks(Bundle bundle);
	void Apply(const BookCovers& loaded, const Lobby_Book& book) const;

	std::string currentLanguage;
	// The time marker of the current run. A later run cancels it.
	std::string marker;
	// By the names of the bundles that they came from.
	std::map<std::string, BookCovers> cache;
	// The books that are waiting for a bundle: one, unless the catalogue names a book twice.
	Ordered_Map<std::string, std::vector<Lobby_Book>> booksForBundles;
	Lock runs;
	// The frame in which the covers of the latest bundle appear. Each bundle has a frame of its own.
	std::int64_t lastChange = 0;
};
