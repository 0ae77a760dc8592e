#pragma once

#include <stdexcept>

// The game is in a state that must not occur: something is used before it is ready.
struct Exception_Illegal_State : std::logic_error
{
	using std::logic_error::logic_error;
};
