#pragma once

#include "platform/app/task.h"
#include "platform/data/ordered_map.h"

#include <optional>
#include <string>

// Signing in with the accounts that players have elsewhere. Their services exist only on a phone: here a page asks for
// a name, and everybody is who he says.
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

// Asks only when nobody is signed in. Cancelling and failing give an empty player.
Task<Player> LogIn(Service service);
void LogOut(Service service);

// The link of an advert that led the player to the game.
struct Link
{
	std::optional<std::string> address;
	// What the game shall open, as in "quorvix://_ddl=starlight1&campaign_name=spring".
	std::optional<std::string> target;
	std::optional<std::string> reference;
	Ordered_Map<std::string, std::string> extras;
};
// All of it is missing when he came by himself. The answer may never come. Here it is the environment's LINK.
Task<Link> FetchLink();

// What the services answer here, until the engine ends. A test changes it.
struct Sandbox
{
	// Signs in with this name, without a page; an empty one cancels.
	std::optional<std::string> name;
	// The target of the link, in place of the environment's.
	std::optional<std::string> link;
	// The link's service never answers.
	bool isLinkSilent = false;
};
Sandbox& GetSandbox();
}
