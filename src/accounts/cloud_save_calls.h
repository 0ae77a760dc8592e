#pragma once

#include "accounts/sync_records.h"
#include "platform/app/async.h"

// Takes the player's whole state to the game server and back.
namespace NakamaStorageApi
{
// The server's answer to SaveUserData.
struct ResPacketDataSetUser
{
	// Settings of the makers, by their names.
	Ordered_Map<std::string, std::string> optionData;
	// The id of the new save.
	std::int64_t timestamp = 0;

	static void Fields(auto&& field, auto& answer)
	{
		field("optionData", answer.optionData);
		field("timestamp", answer.timestamp);
	}
};

// The save that a new one follows. The server takes the new one only when this is still its latest.
struct Save_Before
{
	std::int64_t stateId = 0;
	// The server then keeps the damaged save beside the new one.
	bool isDamaged = false;
};

// None when the server hasn't confirmed the save.
Task<std::optional<ResPacketDataSetUser>> SaveUserData(
	std::int64_t level, State_Brask_Public_Player playerState, std::optional<Save_Before> before = {});
// The save of the current account; its state id is 0 when there is none. When the save can't be read, its playerState
// is empty. None when the call fails.
Task<std::optional<State_Brask_Rest_Long_User>> LoadUserData();
// Only the state id of that save.
Task<std::optional<std::int64_t>> LoadStateId();

// The answer to a download: texts by their keys.
using Download = Ordered_Map<std::string, std::string>;
// Uploads a save in the form in which the server keeps it. Returns false when that fails.
Task<bool> Upload(Download data);
// The save of whoever has signed in with this token. None when the call fails.
Task<std::optional<Download>> SyncDataWithAuth(std::string userId, std::string provider, std::string token);
// Throws when the save's number is missing or can't be read: otherwise the save would seem missing and be overwritten.
// When only the state can't be read, it stays empty.
State_Brask_Rest_Long_User ParseUserData(const Download& answer);

// One page of the list of all players, with what others may see of them. None when the call fails.
Task<std::optional<json::Value::Object>> FilterUsers(int limit, int offset);

// The text of a save: JSON, packed. Any thread may call this.
std::string GetPlayerDataStringCompressed(const State_Brask_Public_Player& state);
}
