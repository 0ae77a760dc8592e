#pragma once

#include "core/facade.h"
#include "platform/app/task.h"
#include "platform/scene/scene.h"

// The tools for development, which ./play --tools brings into the game. What they show is defined beside the features:
// see core/debug_controls.h.

// Asks which remote values to use, and goes on when the developer presses "Start". So it runs before anything reads
// them.
Task<> InitDebugClasses(Node debugCanvas, Facade& facade);

// Lets a story go on by itself, and faster, as long as nothing has to be chosen.
class Mediator_Debug : public Mediator
{
public:
	static constexpr char Name[] = "Mediator_Debug";
	explicit Mediator_Debug(Facade& facade);
	void OnRemove() override;

	bool autoContinue = false;

private:
	void OnOneSecondHasPassed() const;
	bool IsInStory() const;
};
