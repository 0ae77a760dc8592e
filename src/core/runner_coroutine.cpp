#include "core/runner_coroutine.h"

#include "core/made_at_start.h"
#include "platform/scene/view.h"

static const Made_At_Start<Mediator_Coroutine_Runner, Runner_Coroutine> coroutineRunner;

static const Component_Class<Runner_Coroutine> registered;

void RunInScene(const Facade& facade, Any_Task task)
{
	if (const auto* scene = Find<Mediator_Coroutine_Runner>(facade))
		StartRoutine(*scene->runner, std::move(task));
	else
		Forget(std::move(task));
}
