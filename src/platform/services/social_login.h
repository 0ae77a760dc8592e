#pragma once

#include "platform/app/task.h"
#include "platform/data/ordered_map.h"

#include <optional>
#include <string>

// Signing in with the accounts that players have elsewhere. Their services exist only on a phone: here a page asks for
// a name, and everybody is who he says he is.
namespace social_login
{
enum class Service
{
	facebook,
	google,
	apple
};

// Both texts are empty when nobody has signed in.
struct Player
{
	std::string id;
	// Proves to a server who it is.
	std::string token;
};

// Asks the player only when he isn't signed in. Returns an empty player when he cancels, and throws when it fails.
Task<Player> LogIn(Service service);
void LogOut(Service service);

// The link of an advert that led the player to the game.
struct Link
{
	std::optional<std::string> address;
	// What the game should open, as in "quorvix://_ddl=starlight1&campaign_name=spring".
	std::optional<std::string> target;
	std::optional<std::string> reference;
	Ordered_Map<std::string, std::string> extras;
};
// Empty when the player came by himself. The task may never complete. Here the target is the environment variable LINK.
Task<Link> FetchLink();

// The behaviour of these stand-ins, which tests change. It lasts until the engine ends.
struct Sandbox
{
	// Signs in with this name, without a page; an empty one cancels.
	std::optional<std::string> name;
	// The target of the link, in place of the environment variable.
	std::optional<std::string> link;
	// The link's service never answers.
	bool isLinkSilent = false;
};
Sandbox& GetSandbox();
}
