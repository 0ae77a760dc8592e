#pragma once

#include "core/facade.h"
#include "platform/app/async.h"

#include <map>
#include <vector>

// Names and pictures of the other players, because rankings and notices only contain their ids.

// What the game server lets everybody see of a player.
struct UserMetadata
{
	// His name. Empty when he has none.
	std::string tag;
	int profile_image = 0;
	int profile_frame = 0;

	static void Fields(auto&& field, auto& player)
	{
		field("tag", player.tag);
		field("profile_image", player.profile_image);
		field("profile_frame", player.profile_frame);
	}
};

// Keeps the data of other players until the game ends.
class Proxy_User_Metadata_Cache : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_User_Metadata_Cache";
	static constexpr Topic<> SyncUserInfoChanged{"SyncUserInfoChanged"};
	explicit Proxy_User_Metadata_Cache(Facade& facade) : Proxy(Name, facade) {}

	// Asks the server for those that aren't known yet, one list after the other.
	void SyncUsers(std::vector<std::string> userIds) { Forget(Sync(std::move(userIds))); }
	// Takes the metadata as the server sends it. Metadata that can't be read is logged and left out.
	void Add(const std::string& userId, std::string_view metadata);
	// A player who isn't known yet, or has no name, gets his id as the name. For the player himself, returns his
	// current profile.
	UserMetadata GetUserMetadata(const std::string& userId) const;

private:
	Task<> Sync(std::vector<std::string> userIds);
	// False when the server can't be asked.
	Task<bool> AskFor(std::vector<std::string> userIds);

	std::map<std::string, UserMetadata, std::less<>> players;
	Lock turn;
};
