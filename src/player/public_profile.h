#pragma once

#include "core/facade.h"
#include "platform/app/async.h"
#include "platform/data/alphabet.h"
#include "platform/scene/picture.h"
#include "platform/services/nakama.h"
#include "player/player_info.h"

#include <functional>
#include <optional>

// What other players see of the player: his name, a few words, a picture in a frame, and where he lives.

struct PlayerRegionInfo
{
	// In the list of regions, as the game server knows it.
	std::string regionName;
	int keyIndex = 0;
};

// The pictures and regions that there are.
class Proxy_PlayerHead : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_PlayerHead";
	explicit Proxy_PlayerHead(Facade& facade);

	// A number that isn't in the lists means the first one.
	Picture GetHeadIcon(int index) const;
	Picture GetFrameIcon(int index) const;
	// The same for the player's own choice, and no region.
	VO_PlayerInfo GetPlayerInfo() const;

	PlayerRegionInfo GetRegion(int index) const { return {regions.at(std::size_t(index)), index}; }
	// In the player's language.
	std::string GetRegionText(int index) const;
	std::string GetRegionText(const VO_PlayerInfo& player) const;
	// By the letters of that language.
	std::vector<Letter_Group> GroupRegions() const;

	// Changes of the profile go to the server one after the other.
	Lock changes;

private:
	std::vector<std::string> PlayerHeadIcons;
	std::vector<std::string> PlayerHeadFrames;
	std::vector<std::string> regions;
	std::vector<std::string> regionsKeys;
};

// The calls of the game server. Without an answer they fail.
namespace NakamaFriendApi
{
// The name as the server accepts it. None when it doesn't.
Task<std::optional<std::string>> CheckUserName(std::string userName);
Task<bool> UpdateUserInfo(VO_PlayerInfo player);
// Those of them that there are. None when the server can't be asked.
Task<std::optional<std::vector<nakama::User>>> GetUsers(std::vector<std::string> userIds);
}

// What the player has changed is saved, and goes to the server with the next change.
void KeepPlayerInfo(const std::function<void(VO_PlayerInfo&)>& change, Facade& facade);
// Sends what the player has changed to the game server, and keeps it once the server has taken it. The player waits,
// and is told how it went.
Task<bool> ChangePlayerInfo(std::function<void(VO_PlayerInfo&)> change, Facade& facade);
// The same for a new name, which the server may clean or refuse.
enum class Name_Answer
{
	taken,
	refused,
	lost
};
Task<Name_Answer> ChangePlayerName(std::string name, Facade& facade);
