#pragma once

#include "platform/app/task.h"

#include <optional>
#include <string>

// The ids that the phone has for the player: in its own service for games, and for advertisers. A desktop has neither,
// so tests set them in the Sandbox.
namespace phone_ids
{
struct Game_Center_Player
{
	std::string id;
	// The id from before the service gave its players new ones. Empty or without a ":" when there is none.
	std::string oldId;
};

struct Advertising_Id
{
	std::string id;
	bool isTrackingAllowed = false;
};

struct Sandbox
{
	std::optional<Game_Center_Player> gameCenter;
	std::optional<Advertising_Id> advertising;
};
Sandbox& GetSandbox();

// May ask the player to sign in. None when he isn't signed in afterwards.
Task<std::optional<Game_Center_Player>> SignInToGameCenter();
// None when the phone has no such id.
Task<std::optional<Advertising_Id>> GetAdvertisingId();
}
