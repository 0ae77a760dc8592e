#pragma once

#include <string>

// What other players see of the player. It is kept in his profile and sent to the game server.
struct VO_PlayerInfo
{
	// All indices are positions in the lists of pictures, frames and regions that the game offers.
	int PlayerHeadIconIndex = 0;
	int PlayerHeadFrameIndex = 0;
	std::string PlayerName;
	std::string PlayerDesInfo;
	std::string PlayerRegion;
	int PlayerRegionKeyIndex = 0;

	static void Fields(auto&& field, auto& record)
	{
		field("PlayerHeadIconIndex", record.PlayerHeadIconIndex);
		field("PlayerHeadFrameIndex", record.PlayerHeadFrameIndex);
		field("PlayerName", record.PlayerName);
		field("PlayerDesInfo", record.PlayerDesInfo);
		field("PlayerRegion", record.PlayerRegion);
		field("PlayerRegionKeyIndex", record.PlayerRegionKeyIndex);
	}
};
