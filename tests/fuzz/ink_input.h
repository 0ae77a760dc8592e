#pragma once

#include "platform/ink.h"

#include <cstdlib>

// Plays an input for the fuzzers, and for the tests of inputs that once failed. A faulty input may only throw an
// Ink_Error, and a loaded state must be saved again without a change.

inline void PlayOn(Ink_Story& story)
{
	for (int step = 0; step < 20; ++step)
	{
		if (story.CanContinue())
			story.Continue();
		else if (!story.CurrentChoices().empty())
			story.Choose(step % int(story.CurrentChoices().size()));
		const std::string state = story.SaveState();
		story.LoadState(state);
		if (story.SaveState() != state)
			std::abort();
		for (const std::string& name : story.VariableNames())
			story.Variable(name);
	}
}

inline void TryStory(std::string_view compiled)
try
{
	Ink_Story story(compiled);
	PlayOn(story);
}
catch (const Ink_Error&)
{}

inline void TryState(Ink_Story& story, std::string_view state)
try
{
	story.LoadState(state);
	PlayOn(story);
}
catch (const Ink_Error&)
{}
