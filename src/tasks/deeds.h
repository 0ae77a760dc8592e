#pragma once

#include "core/facade.h"

// What the player does, as the tasks count it.
enum class Deed
{
	free_choice,
	premium_choice,
	look,
	chapter
};

// A model of tasks. One mediator listens for all of them.
class Deed_Counter
{
public:
	virtual ~Deed_Counter() = default;
	// With the id of the choice or the look, which counts once.
	virtual void Count(Deed deed, const std::string& id) = 0;
};
