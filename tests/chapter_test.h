/*
 * Starts a chapter of the sample content for free, waits until the game state is a chapter, and
 * reads on with a Chapter_Reader until a test's condition holds.
 */
#pragma once

#include "books/loaded_books.h"
#include "debug/chapter_reader.h"
#include "game_test.h"
#include "lobby/preview/unlock_chapter.h"
#include "story/chapter/load_chapter.h"
#include "story/reader/story_block.h"
#include "story/scene/backgrounds.h"

// The whole game, in a chapter of the sample content.
struct Chapter_Test : Game_Test
{
	Lobby_Book Book(std::string_view id) const
	{
		return Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(id);
	}
	void Play(std::string_view id)
	{
		facade.SendNotification(Command_Unlock_And_Play_Chapter::UnlockAndPlayChapter,
			Unlock_Chapter_Config{.isFree = true, .chapterManifest = Book(id)->chapterManifest});
		RunUntil([this] { return IsInChapter(); });
	}
	bool IsInChapter() const { return Get<Proxy_Current_Game_State>(facade).IsChapter(); }
	std::string Key() const { return GetStoryBlockedReasonOrNull(facade).value_or(""); }
	// Finds only elements that the player sees.
	Node Part(std::string_view name) const { return Seen(name); }
	void ReadUntil(
		const std::function<bool()>& condition, Chapter_Reader::Choose choose = [](std::size_t) { return 0; })
	{
		Chapter_Reader reader(*engine, facade, std::move(choose));
		// The limit of 4000 rounds ends a stuck story with a failure that shows its blocking key.
		// Open transfers must end before the reader acts, and five frames of 0.05 then give the
		// game 0.25 to respond.
		for (int i = 0; i < 4000 && !condition(); ++i)
		{
			RunUntil([] { return http::CountOpenTransfers() == 0; });
			reader.Act();
			for (int frame = 0; frame < 5; ++frame)
				engine->Frame(0.05);
		}
		EXPECT_TRUE(condition()) << Key();
	}
};
