#include "accounts/state_merge.h"

#include "core/lists/collection_extensions.h"
#include "platform/data/crypto.h"

namespace
{
using State = State_Parts::State;

// He has paid for something, or has got it.
const std::vector<std::string> money = {"diamonds", "flowers", "token", "purchases", "walletGifts",
	"walletGiftsForGood", "ticketGifts", "_ticketsAmount", "_ticketsVoucher"};
// The same in a book, or he has come to another chapter.
const std::vector<std::string> steps = {"chapterNumber", "hasCompleted", "freeEndTimeTicks", "lastBoughtDay",
	"boughtPremiumChoices", "boughtPremiumHaircuts", "boughtPremiumOutfits", "boughtAudioCalls",
	"receivedRandomRewards", "boughtChapters", "boughtPremiumDecorates", "boughtPremiumBags"};
// What these say of a book that has only been opened.
const std::vector<std::string> noSteps = {"", "0", "1", "false", "[]"};

// Beside the sum of a book stands that of how far he has come in it.
constexpr std::string_view stepsEnding = " steps";

struct Story_Turn
{
	int turnIdx = -1;
	static void Fields(auto&& field, auto& story) { field("turnIdx", story.turnIdx); }
};

// How many choices he has made in the chapter.
int CountTurns(const std::string& story)
try
{
	return json::Read<Story_Turn>(story).turnIdx + 1;
}
catch (const std::runtime_error&)
{
	return 0;
}

// Whoever only opens a chapter, or reads some lines, has come no further than to his last choice.
std::uint32_t SumUpSteps(const std::string& book)
{
	const auto texts = json::Read<State>(book);
	std::uint32_t sum = 0;
	for (const std::string& key : steps)
		if (const auto entry = texts.find(key); entry != texts.end() && !Contains(noSteps, entry->second))
			sum += Crc32(key + entry->second);
	const auto story = texts.find("stateJson");
	return sum + std::uint32_t(story == texts.end() ? 0 : CountTurns(story->second));
}

std::uint32_t Sum(const State_Sums& sums, const std::string& part)
{
	const auto sum = sums.find(part);
	return sum == sums.end() ? 0 : sum->second;
}
}

State_Sums State_Parts::SumUp(const State& state) const
{
	State_Sums sums;
	for (const auto& [key, text] : state)
	{
		sums[PartOf(key)] += Crc32(key + text);
		if (Contains(books, key))
			sums[key + std::string(stepsEnding)] = SumUpSteps(text);
	}
	return sums;
}

State State_Parts::FindUnknown(const State& state, bool withBooks) const
{
	State unknown;
	for (const auto& [key, text] : state)
		if (!entries.contains(key) && (withBooks || !Contains(books, key)))
			unknown.insert_or_assign(key, text);
	return unknown;
}

State_Parts::Merged State_Parts::Merge(
	const State& ours, const State& theirs, const State_Sums& common, bool isPlaying) const
{
	const State_Sums here = SumUp(ours), there = SumUp(theirs);
	const auto hasChanged = [&common](const State_Sums& sums, const std::string& part) {
		return Sum(sums, part) != Sum(common, part);
	};

	const auto hasGoneOn = [&](const State_Sums& sums, const std::string& part) {
		return (part.ends_with(stepsEnding) || Contains(money, part)) && hasChanged(sums, part);
	};
	Merged merged;
	const bool hasGoneOnHere = std::ranges::any_of(here, [&](const auto& sum) { return hasGoneOn(here, sum.first); });
	for (const auto& [part, sum] : there)
		if (hasGoneOn(there, part))
		{
			merged.hasGoneOnThere = true;
			const std::string whole = part.substr(0, part.find(stepsEnding));
			merged.isContested |=
				here.contains(part) && hasChanged(here, part) && Sum(here, whole) != Sum(there, whole);
		}

	const auto isTheirs = [&](const std::string& part) {
		if (!here.contains(part) || !there.contains(part))
			return there.contains(part);
		if (Sum(here, part) == Sum(there, part))
			return false;
		// A book that both have opened is as it is where he has come further.
		for (const std::string& what : {part, part + std::string(stepsEnding)})
			if (const bool isNewThere = hasChanged(there, what); isNewThere != hasChanged(here, what))
				return isNewThere;
		return !isPlaying && (merged.hasGoneOnThere || !hasGoneOnHere);
	};
	for (const auto& [key, text] : ours)
		if (!isTheirs(PartOf(key)))
			merged.state.insert_or_assign(key, text);
	for (const auto& [key, text] : theirs)
		if (isTheirs(PartOf(key)))
		{
			merged.isNewHere |= entries.contains(key) || Contains(books, key);
			merged.state.insert_or_assign(key, text);
		}
	return merged;
}

const std::string& State_Parts::PartOf(const std::string& key) const
{
	const auto entry = entries.find(key);
	return entry == entries.end() ? key : entry->second;
}
