/*
 * Waits frame by frame until more than a second has passed, then sends OneSecondHasPassed, which
 * the registered command passes on to the Each_Second models.
 */
#include "core/time/main_loop.h"

#include "core/find_all.h"
#include "core/made_at_start.h"
#include "core/runner_coroutine.h"
#include "platform/app/clock.h"
#include "platform/app/errors.h"

static const Made_At_Start<Command_Ticker> ticker;
static const Made_At_Start<Command_Register_One_Second_Passed_Callback> passedCallback;

void Command_Ticker::Execute()
{
	StartRoutine(GetRunner_Coroutine(facade), Tick());
}

Task<> Command_Ticker::Tick()
{
	for (double waited = 0;;)
	{
		co_await NextFrame();
		waited += UnscaledFrameTime();
		if (waited <= 1)
			continue;
		waited = 0;
		facade.SendToEach(OneSecondHasPassed);
	}
}

void Command_One_Second_Has_Passed::Execute()
{
	// Guarded surrounds a single call, not the loop, so an exception ends just that model's turn.
	for (Each_Second* model : FindAll<Each_Second>(facade, each_second))
		Guarded([&] { model->OnOneSecondHasPassed(); });
}

void Command_Register_One_Second_Passed_Callback::Execute()
{
	// Until this has run, the ticks don't reach the models through this command.
	facade.RegisterCommand(std::make_shared<Command_One_Second_Has_Passed>(facade));
}
