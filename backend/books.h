#pragma once

#include "json_file.h"
#include "player_state.h"

#include <cstdint>
#include <string>
#include <vector>

// The likes and the flowers of the books: what books.json gives them from the start, and what the players add.

// A player in books.json who gave flowers to a book.
struct Giver
{
	std::string userId;
	std::int64_t flowers = 0;
	std::int64_t weeklyFlowers = 0;
};

struct Book
{
	std::string bookId;
	std::int64_t likes = 0;
	std::int64_t flowers = 0;
	std::int64_t weeklyFlowers = 0;
	int previousRank = -1; // -1: had no rank before
	int previousWeeklyRank = -1;
	std::vector<Giver> givers;
};

using Books = std::vector<Book>;
using Players = std::map<std::string, Player>;

Books ReadBooks(const json::value& file);

// The weekly leaderboards start anew every Monday at midnight, UTC.
enum class Period
{
	Ever,
	This_Week,
};

struct Week
{
	std::string begin; // date-times as packets carry them
	std::string end;
};
Week CurrentWeek();

// The likes of each book, by its id.
json::object LikeCounts(const Books& books, const Players& players);

// A row for each book that has flowers, best first.
json::array BookLeaderboard(const Books& books, const Players& players, Period period);

// Those who gave the most flowers to one book.
struct Giver_Leaderboard
{
	json::array rows;    // of the best hundred, best first
	json::object ownRow; // the player's own: amount 0 and rank -1 without a gift
};
Giver_Leaderboard GiverLeaderboard(
	const Books& books, const Players& players, Period period, const std::string& bookId, const std::string& player);
