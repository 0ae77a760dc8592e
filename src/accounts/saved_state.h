#pragma once

#include "accounts/sync_records.h"
#include "core/app/version.h"

// Reads a player's state as the game server keeps it. Nothing here fails: what a state lacks has a value all the same.
namespace Extensions_Brask_Public_Player_State
{
using State = State_Brask_Public_Player;

// Whether the state was never written by a game.
bool IsEmpty(const State& state);

// Null when it is missing.
const std::string* GetStringOrDefault(const State& state, std::string_view key);

// -1 for what is missing or no number, here and below.
int GetIntOrDefault(const State& state, std::string_view key);
inline int GetDiamonds(const State& state)
{
	return GetIntOrDefault(state, "diamonds");
}
inline int GetKeys(const State& state)
{
	return GetIntOrDefault(state, "keys");
}
inline int GetDiamondsSpent(const State& state)
{
	return GetIntOrDefault(state, "diamondsSpent");
}
inline int GetClaimDay(const State& state)
{
	return GetIntOrDefault(state, "claimDay");
}
inline int GetAdsWatchedSuccessfully(const State& state)
{
	return GetIntOrDefault(state, "adsWatchedSuccesfully");
}
inline int GetTotalChaptersPlayed(const State& state)
{
	return GetIntOrDefault(state, "totalChaptersPlayed");
}
// The tickets of all kinds, from the entries of both old and new versions of the game.
int GetTickets(const State& state);

// The zero date for what is missing or no date.
Date GetDateTimeOrDefault(const State& state, std::string_view key);
inline Date GetFirstLaunchDate(const State& state)
{
	return GetDateTimeOrDefault(state, "firstOpenDate");
}
inline Date GetLastSaveDate(const State& state)
{
	return GetDateTimeOrDefault(state, StateKeys::LastSaved);
}

Version GetVersion(const State& state);

// The id of the account's last save that couldn't be read, in whole or in part; 0 when there has been none. What phones
// had saved up to then may be missing from the state.
std::int64_t GetDamagedSave(const State& state);

// False for what is missing or neither true nor false, here and below.
bool GetBool(const State& state, std::string_view key);
inline bool IsFirstLaunch(const State& state)
{
	return GetBool(state, "isFirstLaunch");
}
// Whether its dates are by the server's clock.
inline bool IsUsedServerTime(const State& state)
{
	return GetBool(state, "isUsedServerTime");
}
inline bool IsRestoring(const State& state)
{
	return GetBool(state, "isRestoring");
}
inline bool HasChosenProgramOutfit(const State& state)
{
	return GetBool(state, "hasChosenProgramOutfit");
}
inline bool HasBoughtSomething(const State& state)
{
	return GetBool(state, "hasBoughtSomething");
}
}

namespace Util_Game_State
{
// Whether it is a new player's, who has done nothing yet that he would miss.
bool IsGameStateDefault(const State_Brask_Public_Player& state);
}
