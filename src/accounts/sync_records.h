#pragma once

#include "platform/data/json.h"

// The player's state as it travels between phone and game server.

// All that the player is and has, as texts by their names, in the order of the records that they come from.
using State_Brask_Public_Player = Ordered_Map<std::string, std::string>;

// Texts that a state holds besides those of the records.
namespace StateKeys
{
constexpr char Version[] = "__version";
constexpr char LastSaved[] = "last_saved";
constexpr char UserId[] = "userId";
constexpr char DamagedSave[] = "damaged_save";
}

// The kinds of accounts elsewhere that the game can be linked with.
enum class BraskSNType
{
	NONE,
	G,     // Google Play Games
	I,     // Game Center
	F,     // Facebook
	G_ADV, // the phone's id for advertisers
	I_S    // Sign in with Apple
};

struct BraskSnInfo
{
	std::string id;
	BraskSNType type = BraskSNType::NONE;

	bool operator==(const BraskSnInfo&) const = default;
	// As players know it.
	static std::string GetSocialNetworkTypeName(BraskSNType type)
	{
		constexpr const char* names[] = {"None", "Google Play", "Game Center", "Facebook", "Google adv", "Apple"};
		const auto number = std::size_t(type);
		return number < std::size(names) ? names[number] : "";
	}

	static void Fields(auto&& field, auto& info)
	{
		field("id", info.id);
		field("type", info.type);
	}
};

// The result of linking the game with an account.
enum class BindResult
{
	Success,
	Failure,
	Canceled
};

// A state, and whose it is.
struct State_Brask_Rest_Long_User
{
	std::string userId = {};
	State_Brask_Public_Player playerState = {};
	// The id of the cloud save; 0 when there is none.
	std::int64_t stateId = 0;
	std::optional<BraskSnInfo> sn = {};

	static void Fields(auto&& field, auto& state)
	{
		field("userId", state.userId);
		field("playerState", state.playerState);
		field("stateId", state.stateId);
		field("sn", state.sn);
	}
};

// A state that takes the place of the phone's.
struct Result_Brask_Rest_Install
{
	std::string token;
	State_Brask_Rest_Long_User playerState;

	static void Fields(auto&& field, auto& result)
	{
		field("token", result.token);
		field("playerState", result.playerState);
	}
};

// The conflicting states by their keys. clientStateId is the key of the phone's own.
struct Conflict_Brask_Rest_Bind
{
	Ordered_Map<std::string, State_Brask_Rest_Long_User> conflictChoices;
	std::string clientStateId;

	static void Fields(auto&& field, auto& conflict)
	{
		field("conflictChoices", conflict.conflictChoices);
		field("clientStateId", conflict.clientStateId);
	}
};

struct Result_Brask_Rest_Update_Token
{
	std::string token;

	static void Fields(auto&& field, auto& result) { field("token", result.token); }
};

// A server's answer to linking the game with an account elsewhere. If none of the last three fields is set, it has
// refused.
struct Result_Brask_Rest_Bind
{
	BraskSNType PlatformType = BraskSNType::NONE;
	std::string Id = {};
	std::string Token = {};
	// The phone has moved to the player who had the link, and takes over his state.
	std::optional<Result_Brask_Rest_Install> ifBindOk = {};
	// Nothing is linked before one of two states is chosen.
	std::optional<Conflict_Brask_Rest_Bind> ifConflict = {};
	// The player has the link, and keeps his state.
	std::optional<Result_Brask_Rest_Update_Token> ifUpdateToken = {};

	static void Fields(auto&& field, auto& result)
	{
		field("PlatformType", result.PlatformType);
		field("Id", result.Id);
		field("Token", result.Token);
		field("ifBindOk", result.ifBindOk);
		field("ifConflict", result.ifConflict);
		field("ifUpdateToken", result.ifUpdateToken);
	}
};
