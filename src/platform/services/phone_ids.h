#pragma once

#include "platform/app/task.h"

#include <optional>
#include <string>

// Whom the phone itself takes the player for: in its own service for games, and before advertisers. A desktop has
// neither, so a test says who he is.
namespace phone_ids
{
struct Game_Center_Player
{
	std::string id;
	// From before the service gave its players new ones. Empty or without a ":" when there is none.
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

// May ask the player to sign in. None when he isn't.
Task<std::optional<Game_Center_Player>> SignInToGameCenter();
// None when the phone has no such id.
Task<std::optional<Advertising_Id>> GetAdvertisingId();
}
