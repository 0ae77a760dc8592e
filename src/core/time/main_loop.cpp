#include "core/time/main_loop.h"

#include "core/runner_coroutine.h"
#include "platform/app/clock.h"
#include "platform/app/errors.h"

void Command_Ticker::Execute(const Notification&)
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
		// A feature that fails must not stop the clock of all others.
		Guarded([this] { SendNotification(OneSecondHasPassed); });
	}
}

Command_One_Second_Has_Passed_Macro::Command_One_Second_Has_Passed_Macro(Facade& facade)
	: Command_Macro(Command_Ticker::OneSecondHasPassed, facade)
{
	// The order of these steps counts.
}

void Command_Register_One_Second_Passed_Callback::Execute(const Notification&)
{
	facade.RegisterCommand(std::make_shared<Command_One_Second_Has_Passed_Macro>(facade));
}
