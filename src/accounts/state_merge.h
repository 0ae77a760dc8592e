#pragma once

#include "accounts/sync_records.h"

// Brings together what a player has done on two phones. A state falls into parts that only make sense as a whole: a
// book, the record of a model, or an entry that stands for itself, such as his name. Whatever only one phone has
// changed since both had the same comes from there.

// What the parts of a state come to. One that has changed has another number.
using State_Sums = Ordered_Map<std::string, std::uint32_t>;

struct State_Parts
{
	using State = State_Brask_Public_Player;

	// Each entry of the records, and the part that it belongs to.
	Ordered_Map<std::string, std::string> entries;
	// Those that there are, by their full ids.
	std::vector<std::string> books;

	State_Sums SumUp(const State& state) const;
	// What this phone doesn't know: the entries of a newer game, and books that have come out since. The others too
	// when they are wanted.
	State FindUnknown(const State& state, bool withBooks = false) const;

	struct Merged
	{
		State state;
		// He has gone on with the same story, or with his money, in both places.
		bool isContested = false;
		bool hasGoneOnThere = false;
		// Something of it is new to this phone, and known to its game.
		bool isNewHere = false;
	};
	// Where both have changed a part, this phone's counts as long as he plays here; otherwise that of the place where
	// he has gone on.
	Merged Merge(const State& ours, const State& theirs, const State_Sums& common, bool isPlaying) const;

private:
	const std::string& PartOf(const std::string& key) const;
};
