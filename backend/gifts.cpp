/*
 * Keeps a short list of numbered gifts in gifts.json. Add() numbers and appends, Last() gives the
 * number a caller can remember, and After() returns what has come since that number.
 */
#include "gifts.h"

namespace
{
constexpr std::size_t kept = 50;

std::int64_t NumberOf(const json::value& gift)
{
	return gift.at("number").to_number<std::int64_t>();
}

std::int64_t LastOf(const json::array& gifts)
{
	// Gifts are appended with rising numbers, so the one at the back has the highest.
	return gifts.empty() ? 0 : NumberOf(gifts.back());
}

void Check(const json::object& content)
{
	for (const json::value& gift : Member(content, "gifts", json::array()))
	{
		// The results are dropped: the conversions are there to throw when a member is missing or
		// has the wrong type.
		NumberOf(gift);
		gift.at("userId").as_string();
	}
}
} // namespace

Gifts::Gifts(const std::filesystem::path& folder) : file(folder / "gifts.json", Check, false) {}

void Gifts::Add(const std::string& player, const std::string& book, int amount)
{
	file.Change([&](json::object& content) {
		json::array gifts = Member(content, "gifts", json::array());
		gifts.push_back({{"number", LastOf(gifts) + 1}, {"userId", player}, {"bookId", book}, {"amount", amount}});
		// With gifts 1 to 50 in the list, number 51 pushes out number 1. Numbering goes on from
		// the back, so dropping the front repeats none.
		if (gifts.size() > kept)
			gifts.erase(gifts.begin());
		content["gifts"] = gifts;
	});
}

std::int64_t Gifts::Last() const
{
	return LastOf(Member(file.Read(), "gifts", json::array()));
}

std::vector<json::object> Gifts::After(std::int64_t number) const
{
	std::vector<json::object> later;
	for (const json::value& gift : Member(file.Read(), "gifts", json::array()))
		if (NumberOf(gift) > number)
			later.push_back(gift.as_object());
	return later;
}

void Gifts::Forget(const std::string& player)
{
	file.Change([&](json::object& content) {
		json::array gifts = Member(content, "gifts", json::array());
		// The gift stays, so that no later one gets its number.
		for (json::value& gift : gifts)
			if (gift.at("userId") == json::value(player))
				gift.as_object()["userId"] = "";
		content["gifts"] = gifts;
	});
}
