#pragma once

#include "accounts/sync_records.h"
#include "platform/app/async.h"

// Takes the player's whole state to the game server and back.
namespace NakamaStorageApi
{
// What the server says to a save.
struct ResPacketDataSetUser
{
	// Settings of the makers, by their names.
	Ordered_Map<std::string, std::string> optionData;
	// Names the save from now on.
	std::int64_t timestamp = 0;

	static void Fields(auto&& field, auto& answer)
	{
		field("optionData", answer.optionData);
		field("timestamp", answer.timestamp);
	}
};

// The save that a new one comes after. The server takes the new one only when this is still its latest.
struct Save_Before
{
	std::int64_t stateId = 0;
	// The server keeps it beside the new one.
	bool isDamaged = false;
};

// None when the server doesn't have the save.
Task<std::optional<ResPacketDataSetUser>> SaveUserData(
	std::int64_t level, State_Brask_Public_Player playerState, std::optional<Save_Before> before = {});
// The save of the present account; its state id is 0 when there is none. Of one that can't be read, there is only the
// state id. None when the server can't be asked.
Task<std::optional<State_Brask_Rest_Long_User>> LoadUserData();
// The same with the state id alone.
Task<std::optional<std::int64_t>> LoadStateId();

// The answer to a download: texts by their keys.
using Download = Ordered_Map<std::string, std::string>;
// The other way: a save as the server keeps it. False when the server doesn't have it.
Task<bool> Upload(Download data);
// The save of whoever has signed in with this token. None when the server can't be asked.
Task<std::optional<Download>> SyncDataWithAuth(std::string userId, std::string provider, std::string token);
// A save without its number, or with a number that can't be read, is an exception: whoever took it for none would
// replace it. When only the save can't be read, the state is empty.
State_Brask_Rest_Long_User ParseUserData(const Download& answer);

// Some of all players, and what others may see of them. None when the server can't be asked.
Task<std::optional<json::Value::Object>> FilterUsers(int limit, int offset);

// The text of a save: JSON, packed. Any thread may call this.
std::string GetPlayerDataStringCompressed(const State_Brask_Public_Player& state);
}
