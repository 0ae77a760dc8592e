#include "accounts/state_merge.h"

#include "accounts/saved_state.h"
#include "core/lists/collection_extensions.h"
#include "platform/data/crypto.h"

namespace
{
using State = State_Parts::State;

// How an entry of a state comes out when both phones have changed it.
enum class Both
{
	Add,   // a balance: what each has got or paid since counts
	Unite, // a list of what he has had: the items of both
	Ask,   // it belongs to a record that only makes sense as a whole
};
struct Entry
{
	std::string_view key;
	Both both;
	// It only changes when he gets something, or pays. The others come by themselves as well, or follow.
	bool isDeed;
	// The member that names an item; without it, an item is known by all that it says.
	std::string_view id = {};
};
constexpr char deliveriesKey[] = "walletDeliveries";
constexpr Entry money[] = {
	{"diamonds", Both::Add, true},
	{"flowers", Both::Add, true},
	{"token", Both::Add, true},
	{"_ticketsVoucher", Both::Add, true},
	{"keys", Both::Add, false},
	{"purchasedDiamonds", Both::Add, false},
	{"purchases", Both::Unite, true, "transactionId"},
	{"walletGifts", Both::Unite, true},
	{"walletGiftsForGood", Both::Unite, true},
	{"ticketGifts", Both::Unite, true},
	{"purchaseHistory", Both::Unite, false},
	{deliveriesKey, Both::Unite, false, "id"},
	{"coupon_storage_available_coupons", Both::Unite, false, "broadcastId"},
	{"passGifts", Both::Ask, true},
};
// The keys that are good for a day add up pack by pack: when each one ends, and what is left of it.
constexpr char packEnds[] = "freeDayKeyTimes";
constexpr char packKeys[] = "freeDayKeys";

// He has paid for something in a book, or has come to another chapter.
const std::vector<std::string> steps = {"chapterNumber", "hasCompleted", "freeEndTimeTicks", "lastBoughtDay",
	"boughtPremiumChoices", "boughtPremiumHaircuts", "boughtPremiumOutfits", "boughtAudioCalls",
	"receivedRandomRewards", "boughtChapters", "boughtPremiumDecorates", "boughtPremiumBags"};
// What these say of a book that has only been opened.
const std::vector<std::string> noSteps = {"", "0", "1", "false", "[]"};

// Beside the sum of a book stands that of how far he has come in it; beside the passes, that of those he has got.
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

const Entry* FindMoney(std::string_view key)
{
	const auto entry = std::ranges::find(money, key, &Entry::key);
	return entry == std::end(money) ? nullptr : entry;
}

// He has done something when this sum is another one.
bool IsDeed(std::string_view sum)
{
	const Entry* entry = FindMoney(sum);
	return sum.ends_with(stepsEnding) || (entry && entry->isDeed);
}

std::uint32_t Sum(const State_Sums& sums, const std::string& part)
{
	const auto sum = sums.find(part);
	return sum == sums.end() ? 0 : sum->second;
}

// What is left of each pack, by its end.
Ordered_Map<std::int64_t, int> ReadPacks(const State& state)
{
	Ordered_Map<std::int64_t, int> packs;
	if (!state.contains(packEnds) || !state.contains(packKeys))
		return packs;
	const auto ends = json::Read<std::vector<std::int64_t>>(state.at(packEnds));
	const auto keys = json::Read<std::vector<int>>(state.at(packKeys));
	for (std::size_t i = 0; i < std::min(ends.size(), keys.size()); ++i)
		packs[ends[i]] += std::max(keys[i], 0);
	return packs;
}

std::string SumOfPack(std::int64_t end)
{
	return Format("{0} {1}", packKeys, end);
}

// What has come to a phone by itself, by its id.
Ordered_Map<std::string, json::Value> ReadDeliveries(const State& state)
{
	const auto entry = state.find(deliveriesKey);
	const json::Value list = entry == state.end() ? json::Value() : json::Parse(entry->second);
	Ordered_Map<std::string, json::Value> deliveries;
	for (const json::Value& delivery : list.Items())
		if (const auto* id = delivery["id"].Get<std::string>())
			deliveries.insert_or_assign(*id, delivery);
	return deliveries;
}

std::string SumOfDelivery(const std::string& id)
{
	return Format("{0} {1}", deliveriesKey, id);
}

std::string Unite(const std::string& ours, const std::string& theirs, std::string_view id)
try
{
	using List = json::Value::List;
	const auto name = [id](const json::Value& item) -> const json::Value& { return id.empty() ? item : item[id]; };
	List items = json::Read<List>(ours);
	for (const json::Value& item : json::Read<List>(theirs))
		if (std::ranges::none_of(items, [&](const json::Value& own) { return name(own) == name(item); }))
			items.push_back(item);
	return json::Write(items, json::Form::Full);
}
catch (const std::runtime_error&)
{
	// The coupons are a text to the state, whatever it says.
	return ours;
}
}

State_Sums State_Parts::SumUp(const State& state) const
{
	State_Sums sums;
	for (const auto& [key, text] : state)
	{
		const Entry* entry = FindMoney(key);
		if (entry && entry->both == Both::Add)
		{
			sums[key] = std::uint32_t(std::max(ParseInt(text).value_or(0), 0));
			continue;
		}
		sums[PartOf(key)] += Crc32(key + text);
		if (Contains(books, key))
			sums[key + std::string(stepsEnding)] = SumUpSteps(text);
		else if (entry && entry->both == Both::Ask && !Contains(noSteps, text))
			sums[PartOf(key) + std::string(stepsEnding)] += Crc32(text);
	}
	for (const auto& [end, keys] : ReadPacks(state))
		sums[SumOfPack(end)] = std::uint32_t(keys);
	for (const auto& [id, delivery] : ReadDeliveries(state))
		sums[SumOfDelivery(id)] = 1;
	return sums;
}

std::uint64_t State_Parts::SumUpDeeds(const State& state) const
{
	std::uint64_t deeds = 0;
	for (const auto& [part, sum] : SumUp(state))
		if (IsDeed(part) && sum != 0)
			deeds += Crc32(Format("{0} {1}", part, sum));
	return deeds;
}

bool State_Parts::Knows(const std::string& sum) const
{
	const std::string part = sum.substr(0, sum.find(' '));
	return Contains(books, part) ||
		   std::ranges::any_of(entries, [&](const auto& entry) { return entry.second == part; });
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

	Merged merged;
	const auto hasGoneOn = [&](const State_Sums& sums) {
		return std::ranges::any_of(
			sums, [&](const auto& sum) { return IsDeed(sum.first) && hasChanged(sums, sum.first); });
	};
	const bool hasGoneOnHere = hasGoneOn(here);
	merged.hasGoneOnThere = hasGoneOn(there);
	merged.isContested = std::ranges::any_of(there, [&](const auto& sum) {
		const std::string& steps = sum.first;
		const std::string whole = steps.substr(0, steps.find(' '));
		return steps.ends_with(stepsEnding) && here.contains(steps) && hasChanged(here, steps) &&
			   hasChanged(there, steps) && Sum(here, whole) != Sum(there, whole);
	});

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

	std::vector<json::Value> deliveredTwice;
	for (const auto& [id, delivery] : ReadDeliveries(ours))
		if (const std::string sum = SumOfDelivery(id); there.contains(sum) && !common.contains(sum))
			deliveredTwice.push_back(delivery);
	const auto add = [&](const std::string& balance) {
		std::int64_t both = std::int64_t(Sum(here, balance)) + Sum(there, balance) - Sum(common, balance);
		for (const json::Value& delivery : deliveredTwice)
			if (const auto* amount = delivery[balance].Get<long long>())
				both -= *amount;
		return int(std::clamp<std::int64_t>(both, 0, std::numeric_limits<int>::max()));
	};
	const auto put = [&](std::string_view key, const std::string& text) {
		merged.isNewHere |= ours.at(key) != text;
		merged.state.insert_or_assign(key, text);
	};
	// What couldn't be read of their save has been filled in from here.
	const bool isMended = Extensions_Brask_Public_Player_State::GetDamagedSave(theirs) != 0;
	const auto haveBoth = [&](std::string_view key) { return ours.contains(key) && theirs.contains(key); };
	for (const Entry& entry : money)
	{
		const std::string key(entry.key);
		if (haveBoth(key) && entry.both == Both::Add && !(isMended && ours.at(key) == theirs.at(key)))
			put(key, std::to_string(add(key)));
		else if (haveBoth(key) && entry.both == Both::Unite && hasChanged(here, PartOf(key)) &&
				 hasChanged(there, PartOf(key)))
			put(key, Unite(ours.at(key), theirs.at(key), entry.id));
	}
	if (haveBoth(packEnds) && haveBoth(packKeys))
	{
		std::vector<std::int64_t> ends;
		std::vector<int> keys;
		for (const auto& pack : MergeWith(ReadPacks(ours), ReadPacks(theirs)))
			if (const int left = add(SumOfPack(pack.first)); left > 0)
			{
				ends.push_back(pack.first);
				keys.push_back(left);
			}
		put(packEnds, json::Write(ends, json::Form::Full));
		put(packKeys, json::Write(keys, json::Form::Full));
	}
	return merged;
}

const std::string& State_Parts::PartOf(const std::string& key) const
{
	const auto entry = entries.find(key);
	return entry == entries.end() ? key : entry->second;
}
