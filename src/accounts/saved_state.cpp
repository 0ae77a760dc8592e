/*
 * Turns the text entries of a player's state into numbers, dates, versions and flags. One lookup
 * finds the entry or gives null, and each reader adds its own fallback for what is missing or
 * unreadable. IsGameStateDefault combines these readers to tell a new player's state from one
 * worth keeping.
 */
#include "accounts/saved_state.h"

#include "core/logger.h"
#include "platform/data/text.h"

#include <algorithm>
#include <numeric>

namespace Extensions_Brask_Public_Player_State
{
// The result points into the state itself, so it must not be used after the state is gone or the
// entry has been removed.
const std::string* GetStringOrDefault(const State& state, std::string_view key)
{
	const auto entry = state.find(key);
	return entry == state.end() ? nullptr : &entry->second;
}

bool IsEmpty(const State& state)
{
	const std::string* version = GetStringOrDefault(state, StateKeys::Version);
	return !version || *version == "0.0.0";
}

int GetIntOrDefault(const State& state, std::string_view key)
{
	const std::string* text = GetStringOrDefault(state, key);
	return text ? ParseInt(*text).value_or(-1) : -1;
}

int GetTickets(const State& state)
{
	// A missing entry reads as -1 and would take a ticket off the sum, so it is raised to 0.
	const int vouchers = std::max(GetIntOrDefault(state, "_ticketsVoucher"), 0);
	const std::string* kinds = GetStringOrDefault(state, "_ticketsAmount");
	try
	{
		const auto amounts = json::Read<std::vector<int>>(kinds ? *kinds : "");
		// The sum starts from the vouchers: 2 vouchers and the amounts [1,3] make 6.
		return std::accumulate(amounts.begin(), amounts.end(), vouchers);
	}
	catch (const std::exception& error)
	{
		Logger_Orvane::LogError(Format("Error parsing tickets from state: {0}", error.what()));
		// A list that can't be read costs only its own tickets; the vouchers still count.
		return vouchers;
	}
}

Date GetDateTimeOrDefault(const State& state, std::string_view key)
{
	const std::string* text = GetStringOrDefault(state, key);
	if (!text)
		return {};
	const auto date = Date::FromAnyText(*text);
	if (!date)
		Logger_Orvane::LogWarning("Cannot parse date time: " + *text);
	// Local dates become UTC so that dates from different phones can be compared. Others are
	// returned as they are.
	return date ? date->GetKind() == Date::Kind::local ? date->ToUtc() : *date : Date();
}

std::int64_t GetDamagedSave(const State& state)
{
	const std::string* text = GetStringOrDefault(state, StateKeys::DamagedSave);
	return text ? ParseInteger(*text).value_or(0) : 0;
}

Version GetVersion(const State& state)
{
	const std::string* text = GetStringOrDefault(state, StateKeys::Version);
	// Missing and unreadable versions both end up as the default.
	return (text ? Version::FromString(*text) : std::nullopt).value_or(Version::Default);
}

bool GetBool(const State& state, std::string_view key)
{
	const std::string* text = GetStringOrDefault(state, key);
	return text && *text == "true";
}
}

bool Util_Game_State::IsGameStateDefault(const State_Brask_Public_Player& state)
{
	using namespace Extensions_Brask_Public_Player_State;
	// This flag is enough by itself; the other entries aren't looked at.
	if (IsFirstLaunch(state))
		return true;
	// Missing numbers read as -1, which is not 0, so a state without diamondsSpent, for example,
	// doesn't pass for a new player's. A missing claimDay does pass, since only days above 1 count
	// against it.
	return GetDiamondsSpent(state) == 0 && !HasBoughtSomething(state) && GetTotalChaptersPlayed(state) == 0 &&
		   GetClaimDay(state) <= 1 && !IsRestoring(state) && GetAdsWatchedSuccessfully(state) == 0 &&
		   !HasChosenProgramOutfit(state);
}
