/*
 * Checks which of two saves wins, the phone's or the server's, when the game starts and when an
 * account is linked, and how single values are read from a save. A side is a map of texts plus a
 * state id, where 0 stands for no save known. The resolver either picks a side, finds them equal,
 * or leaves the choice open.
 */
#include "accounts/conflicts.h"

#include "accounts/saved_state.h"
#include "engine_test.h"

using namespace Extensions_Brask_Public_Player_State;
using Result = ConflictResolutionResult;
using Side = State_Brask_Rest_Long_User;

namespace
{
// The save of a player who has already done something.
const State player = {{"__version", "1.0.1"}, {"isFirstLaunch", "false"}, {"isUsedServerTime", "true"},
	{"diamonds", "85"}, {"keys", "2"}, {"diamondsSpent", "15"}, {"firstOpenDate", "03/05/2031 10:00:00"},
	{"last_saved", "2031-03-07T10:00:00.0000000Z"}};

// Lays the changes over a copy of the common player, replacing values that are already there. A
// case thus differs from the others only in what it names.
Side With(std::int64_t stateId, const State& changes = {})
{
	Side side{.playerState = player, .stateId = stateId};
	for (const auto& [key, value] : changes)
		side.playerState.insert_or_assign(key, value);
	return side;
}
// These two are also laid over the full player, so the one changed value must decide, although 85
// diamonds remain in the save.
const State newPlayer = {{"isFirstLaunch", "true"}};
const State noGame = {{"__version", "0.0.0"}};
}

TEST(Conflicts, RulesChooseAtTheStart)
{
	struct Case
	{
		Side local;
		Side server;
		Result result;
		std::string_view why;
	};
	// Ids 5 and 7 mean that the server's save has changed since the phone last knew it. Dates are
	// compared as moments, not as texts: 11:30+01:00 is 10:30 UTC and newer than the phone's
	// 10:00, while 10:30+01:00 is 9:30 UTC and older. With equal dates, differing diamonds or keys
	// leave the choice open. Equal contents give UpToDate for ids 5 and 5, but Server for 5 and 7.
	const Case cases[] = {
		{With(0), With(0), Result::Local, "there is no save"},
		{With(0, noGame), With(7), Result::Server, "the phone has nothing"},
		{With(0), With(7, noGame), Result::Local, "the save has nothing"},
		{With(0, newPlayer), With(7), Result::Server, "the phone is new"},
		{With(0), With(7, newPlayer), Result::Local, "the save is a new player's"},
		{With(0), With(7), Result::ResolutionNotAvailable, "both have played"},
		{With(5), With(0), Result::Local, "the save is gone"},
		{With(5), With(7, {{"firstOpenDate", "03/06/2031 10:00:00"}}), Result::ResolutionNotAvailable, "two players"},
		{With(5), With(7, {{"isUsedServerTime", "false"}}), Result::Local, "the save has dates of a phone"},
		{With(5, {{"isUsedServerTime", "false"}}), With(7), Result::Server, "the phone has its own dates"},
		{With(5), With(7, {{"last_saved", "2031-03-07T11:30:00.0000000+01:00"}}), Result::Server, "the save is newer"},
		{With(5), With(7, {{"last_saved", "2031-03-07T10:30:00.0000000+01:00"}}), Result::Local, "the phone is newer"},
		{With(5), With(7, {{"diamonds", "84"}}), Result::ResolutionNotAvailable, "who knows which one is right?"},
		{With(5), With(7, {{"keys", "1"}}), Result::ResolutionNotAvailable, "the same with keys"},
		{With(5), With(7, {{"__version", "1.0.2"}}), Result::Local, "the save is written in another way"},
		{With(5), With(5), Result::UpToDate, "they are the same"},
		{With(5), With(7), Result::Server, "another phone has saved"},
	};
	for (const auto& [local, server, result, why] : cases)
		EXPECT_EQ(Resolver_Conflict::TryToResolveStateConflict(local, server), result) << why;
}

TEST(Conflicts, RulesChooseWhileLinking)
{
	// The ids differ here too, yet equal saves of two real players stay undecided, where the rules
	// at the start would take the server's.
	const auto choose = [](const State& local, const State& server) {
		return Resolver_Conflict::TryToResolveBindConflict(With(5, local), With(7, server));
	};
	EXPECT_EQ(choose(noGame, noGame), Result::Server);
	EXPECT_EQ(choose({}, noGame), Result::Local);
	EXPECT_EQ(choose(newPlayer, newPlayer), Result::Server);
	EXPECT_EQ(choose({}, newPlayer), Result::Local);
	EXPECT_EQ(choose({}, {}), Result::ResolutionNotAvailable);
}

TEST_F(Engine_Test, AStateIsReadWhateverItLacks)
{
	EXPECT_TRUE(IsEmpty({}));
	EXPECT_EQ(GetVersion({}), Version::Default);
	EXPECT_EQ(GetDiamonds({{"diamonds", "many"}}), -1);
	EXPECT_FALSE(GetBool({{"isFirstLaunch", "True"}}, "isFirstLaunch"));
	// The list and the voucher are added up: 3 + 0 + 2 + 4 = 9.
	EXPECT_EQ(GetTickets({{"_ticketsAmount", "[3, 0, 2]"}, {"_ticketsVoucher", "4"}}), 9);
	EXPECT_EQ(GetTickets({}), 0);
	EXPECT_TRUE(TakeProblems().empty());
	// One bad element discards the whole list, so the 3 is lost as well and just the voucher's 4
	// remains. This and the unreadable date below are the two problems reported.
	EXPECT_EQ(GetTickets({{"_ticketsAmount", "[3, \"x\"]"}, {"_ticketsVoucher", "4"}}), 4);
	EXPECT_EQ(GetLastSaveDate({{"last_saved", "yesterday"}}), Date());
	EXPECT_EQ(TakeProblems().size(), 2u);

	// Zeros count as untouched, and so do missing keys; a single sign of play, such as a second
	// claim day, is enough to end that.
	State beginner = {{"diamondsSpent", "0"}, {"totalChaptersPlayed", "0"}, {"adsWatchedSuccesfully", "0"}};
	EXPECT_TRUE(Util_Game_State::IsGameStateDefault(beginner));
	EXPECT_FALSE(Util_Game_State::IsGameStateDefault({{"isFirstLaunch", "false"}}));
	beginner["claimDay"] = "2";
	EXPECT_FALSE(Util_Game_State::IsGameStateDefault(beginner));
}
