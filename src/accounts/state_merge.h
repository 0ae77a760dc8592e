#pragma once

#include "accounts/sync_records.h"

// Brings together what a player has done on two phones. A state falls into parts that only make sense as a whole: a
// book, the record of a model, or an entry that stands for itself, such as his name. How each comes out when both
// phones have changed it since they had the same:
//	balances, day keys          both changes count: nothing bought is lost, and what is paid twice costs twice. Only
//	                            what has come to both phones by itself counts once (VO_Delivery)
//	gifts, purchases, coupons   those of both
//	books, passes               he is asked, when he has gone on with the same book, or has got passes, in both places
//	all else                    this phone's while he plays here; otherwise that of the place where he has gone on
// Whatever only one phone has changed comes from there.

// What the parts of a state come to. One that has changed has another number; that of a balance is the balance.
using State_Sums = Ordered_Map<std::string, std::uint32_t>;

struct State_Parts
{
	using State = State_Brask_Public_Player;

	// Each entry of the records, and the part that it belongs to.
	Ordered_Map<std::string, std::string> entries;
	// Those that there are, by their full ids.
	std::vector<std::string> books;

	State_Sums SumUp(const State& state) const;
	// Of what he has done, or has got or paid: not of what comes by itself, nor of books that he has only opened.
	std::uint64_t SumUpDeeds(const State& state) const;
	// Whether this phone has the part that a sum is of.
	bool Knows(const std::string& sum) const;
	// What this phone doesn't know: the entries of a newer game, and books that have come out since. The others too
	// when they are wanted.
	State FindUnknown(const State& state, bool withBooks = false) const;

	struct Merged
	{
		State state;
		// Only he can say which of both counts.
		bool isContested = false;
		bool hasGoneOnThere = false;
		// Something of it is new to this phone, and known to its game.
		bool isNewHere = false;
	};
	Merged Merge(const State& ours, const State& theirs, const State_Sums& common, bool isPlaying) const;

private:
	const std::string& PartOf(const std::string& key) const;
};
