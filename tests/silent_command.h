#pragma once

#include "core/facade.h"

// Takes the place of a command that needs more of the game than a test has.
template <typename... Body>
struct Silent_Command : Command<Body...>
{
	using Command<Body...>::Command;
	void Execute(const Body&...) override {}
};
