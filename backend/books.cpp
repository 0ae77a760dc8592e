/*
 * Adds up likes and flowers from two sources, the starting numbers in books.json and what the
 * players gave, and turns the sums into the rows that packets carry. ReadBooks loads the first
 * source, and the counting functions take both afresh at each call and keep nothing between calls.
 * For the flowers, Gifts picks the amounts of the period and Ranking sorts the sums. A player's
 * weekly flowers count just while his stored week equals the begin of CurrentWeek.
 */
#include "books.h"

#include <algorithm>
#include <chrono>
#include <cstdio>
#include <limits>
#include <tuple>

namespace
{

constexpr std::size_t most_givers = 100;

// The game reads amounts as 32-bit numbers.
std::int64_t Amount(std::int64_t sum)
{
	// Sums are kept in 64 bits and cut off here, on their way out: 3000000000 becomes 2147483647
	// instead of turning negative in the game.
	return std::min<std::int64_t>(sum, std::numeric_limits<int>::max());
}

std::string Text(std::chrono::sys_days day)
{
	const std::chrono::year_month_day date(day);
	char text[64];
	std::snprintf(
		text, sizeof text, "%04d-%02u-%02uT00:00:00Z", int(date.year()), unsigned(date.month()), unsigned(date.day()));
	return text;
}

// What a player gave to each book.
const std::map<std::string, std::int64_t>& Gifts(const Player& player, Period period)
{
	// Static, because the function returns a reference that must outlive the call.
	static const std::map<std::string, std::int64_t> none;
	if (period == Period::Ever)
		return player.flowers;
	// Nobody clears the weekly flowers on Monday; those of an earlier week stay with the player
	// until his next gift, and this comparison keeps them out.
	return player.week == CurrentWeek().begin ? player.weeklyFlowers : none;
}

// Sorted by amount, without those who have nothing.
std::vector<std::pair<std::string, std::int64_t>> Ranking(const std::map<std::string, std::int64_t>& amounts)
{
	std::vector<std::pair<std::string, std::int64_t>> ranking;
	for (const auto& [id, amount] : amounts)
	{
		if (amount > 0)
			ranking.emplace_back(id, amount);
	}
	// The amounts are compared crosswise, so that the larger comes first, and the ids straight, so
	// that equal amounts have a fixed order: a 5, b 9 and c 5 become b, a, c.
	std::sort(ranking.begin(), ranking.end(),
		[](auto& a, auto& b) { return std::tie(b.second, a.first) < std::tie(a.second, b.first); });
	return ranking;
}

} // namespace

Books ReadBooks(const json::value& file)
{
	Books books;
	for (const json::value& entry : file.as_array())
	{
		const json::object& record = entry.as_object();
		Book book;
		book.bookId = Member(record, "bookId", book.bookId);
		book.likes = Member(record, "likes", book.likes);
		book.flowers = Member(record, "flowers", book.flowers);
		book.weeklyFlowers = Member(record, "weeklyFlowers", book.weeklyFlowers);
		book.previousRank = Member(record, "previousRank", book.previousRank);
		book.previousWeeklyRank = Member(record, "previousWeeklyRank", book.previousWeeklyRank);
		for (const json::value& row : Member(record, "givers", json::array()))
		{
			const json::object& giver = row.as_object();
			book.givers.push_back({Member(giver, "userId", std::string()), Member(giver, "flowers", std::int64_t()),
				Member(giver, "weeklyFlowers", std::int64_t())});
		}
		if (book.bookId.empty())
			throw std::runtime_error("a book has no \"bookId\"");
		books.push_back(std::move(book));
	}
	return books;
}

Week CurrentWeek()
{
	using namespace std::chrono;
	const sys_days today = floor<days>(system_clock::now());
	// Subtracting weekdays gives 0 to 6 days, never a negative number: Sunday minus Monday is 6,
	// so a Sunday still belongs to the week that began six days before.
	const sys_days monday = today - (weekday(today) - Monday);
	return {Text(monday), Text(monday + weeks(1))};
}

json::object LikeCounts(const Books& books, const Players& players)
{
	std::map<std::string, std::int64_t> likes;
	for (const Book& book : books)
		likes[book.bookId] += book.likes;
	for (const auto& [id, player] : players)
	{
		for (const std::string& book : player.likes)
			if (const auto count = likes.find(book); count != likes.end())
				++count->second;
	}

	json::object counts;
	for (const auto& [book, count] : likes)
		counts[book] = Amount(count);
	return counts;
}

json::array BookLeaderboard(const Books& books, const Players& players, Period period)
{
	const bool weekly = period == Period::This_Week;
	std::map<std::string, std::int64_t> flowers;
	std::map<std::string, int> previousRanks;
	for (const Book& book : books)
	{
		flowers[book.bookId] += weekly ? book.weeklyFlowers : book.flowers;
		// A book listed twice has its flowers added up, but its previous rank is that of the last
		// entry.
		previousRanks[book.bookId] = weekly ? book.previousWeeklyRank : book.previousRank;
	}
	for (const auto& [id, player] : players)
	{
		for (const auto& [book, amount] : Gifts(player, period))
			if (const auto sum = flowers.find(book); sum != flowers.end())
				sum->second += amount;
	}

	json::array rows;
	for (const auto& [book, amount] : Ranking(flowers))
	{
		const auto previous = previousRanks.find(book);
		rows.push_back({
			{"BookId", book},
			{"Amount", Amount(amount)},
			{"Rank", rows.size() + 1},
			{"PreviousRank", previous == previousRanks.end() ? -1 : previous->second},
		});
	}
	return rows;
}

Giver_Leaderboard GiverLeaderboard(
	const Books& books, const Players& players, Period period, const std::string& bookId, const std::string& player)
{
	const bool weekly = period == Period::This_Week;
	std::map<std::string, std::int64_t> flowers;
	for (const Book& book : books)
	{
		if (book.bookId != bookId)
			continue;
		// Readers from books.json and players go into the same map, so an id found in both gets
		// one row with the sum.
		for (const Giver& giver : book.givers)
			flowers[giver.userId] += weekly ? giver.weeklyFlowers : giver.flowers;
	}
	for (const auto& [id, giver] : players)
	{
		const auto& gifts = Gifts(giver, period);
		if (const auto gift = gifts.find(bookId); gift != gifts.end())
			flowers[id] += gift->second;
	}

	const auto row = [&](const std::string& user, std::int64_t amount, int rank) {
		return json::object{{"UserId", user}, {"BookId", bookId}, {"Amount", Amount(amount)}, {"Rank", rank}};
	};
	// The player's own row starts as that of somebody without a gift, and stays so unless the
	// ranking has him.
	Giver_Leaderboard leaderboard{{}, row(player, 0, -1)};
	int rank = 0;
	for (const auto& [user, amount] : Ranking(flowers))
	{
		// The rank counts on beyond the hundred rows, so a player in place 250 still finds his
		// rank in ownRow. Equal amounts get different ranks.
		++rank;
		if (user == player)
			leaderboard.ownRow = row(user, amount, rank);
		if (leaderboard.rows.size() < most_givers)
			leaderboard.rows.push_back(row(user, amount, rank));
	}
	return leaderboard;
}
