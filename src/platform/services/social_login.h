#pragma once

#include "platform/app/task.h"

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

// What the services answer here, until the engine ends. A test changes it.
struct Sandbox
{
	// Signs in with this name, without a page; an empty one cancels.
	std::optional<std::string> name;
};
Sandbox& GetSandbox();
}
