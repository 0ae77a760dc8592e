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
	// The region's name on the game server.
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
	// The player's own profile. Invalid pictures become the first ones, and an invalid region is left out.
	VO_PlayerInfo GetPlayerInfo() const;

	PlayerRegionInfo GetRegion(int index) const { return {regions.at(std::size_t(index)), index}; }
	// In the player's language.
	std::string GetRegionText(int index) const;
	std::string GetRegionText(const VO_PlayerInfo& player) const;
	// Grouped by the first letters of their names in the player's language.
	std::vector<Letter_Group> GroupRegions() const;

	// Changes of the profile go to the server one after the other.
	Lock changes;

private:
	std::vector<std::string> PlayerHeadIcons;
	std::vector<std::string> PlayerHeadFrames;
	std::vector<std::string> regions;
	std::vector<std::string> regionsKeys;
};

// Requests to the game server. Without an answer they throw, except GetUsers.
namespace NakamaFriendApi
{
// The name as the server accepts it. None when it doesn't.
Task<std::optional<std::string>> CheckUserName(std::string userName);
Task<bool> UpdateUserInfo(VO_PlayerInfo player);
// Returns those of the users that exist. None when the server can't be asked.
Task<std::optional<std::vector<nakama::User>>> GetUsers(std::vector<std::string> userIds);
}

// Saves a change of the player's profile. It goes to the server with the next ChangePlayerInfo.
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
