#pragma once

#include "core/facade.h"
#include "platform/app/async.h"

#include <map>
#include <vector>

// Who the others are: rankings and notices only bring their ids.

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

// Knows the players that the game has met in this run.
class Proxy_User_Metadata_Cache : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_User_Metadata_Cache";
	static constexpr Topic<> SyncUserInfoChanged{"SyncUserInfoChanged"};
	explicit Proxy_User_Metadata_Cache(Facade& facade) : Proxy(Name, facade) {}

	// Asks the server for those that aren't known yet, one list after the other.
	void SyncUsers(std::vector<std::string> userIds) { Forget(Sync(std::move(userIds))); }
	// As the server writes it. One that can't be read costs only itself.
	void Add(const std::string& userId, std::string_view metadata);
	// Until it is known, and for who has no name, the name is the id. The player himself is as he has just chosen.
	UserMetadata GetUserMetadata(const std::string& userId) const;

private:
	Task<> Sync(std::vector<std::string> userIds);
	// False when the server can't be asked.
	Task<bool> AskFor(std::vector<std::string> userIds);

	std::map<std::string, UserMetadata, std::less<>> players;
	Lock turn;
};
