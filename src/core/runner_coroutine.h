#pragma once

#include "core/facade.h"
#include "platform/app/async.h"
#include "platform/scene/scene.h"

// The component of the start scene that runs the routines of code which has no component of its own:
//   StartRoutine(GetRunner_Coroutine(facade), CountSeconds());
class Runner_Coroutine : public Component
{};

class Mediator_Coroutine_Runner : public Mediator
{
public:
	static constexpr char Name[] = "Mediator_Coroutine_Runner";

	Mediator_Coroutine_Runner(Runner_Coroutine& runner, Facade& facade) : Mediator(Name, facade), runner(&runner) {}

	const Ref<Runner_Coroutine> runner;
};

inline Runner_Coroutine& GetRunner_Coroutine(const Facade& facade)
{
	return *Get<Mediator_Coroutine_Runner>(facade).runner;
}

// Runs the task of a command. It ends with the start scene, if there is one, and so never goes on in the next game.
void RunInScene(const Facade& facade, Any_Task task);
