#include "core/time/main_loop.h"

#include "core/made_at_start.h"
#include "core/runner_coroutine.h"
#include "platform/app/clock.h"
#include "platform/app/errors.h"

static const Made_At_Start<Command_Ticker> ticker;
static const Made_At_Start<Command_Register_One_Second_Passed_Callback> passedCallback;

const std::vector<std::string_view> each_second = {
	"Command_Check_If_Keys_Restored",
	"Command_Refresh_Festival_State",
	"Command_Per_Second_Update",
	"Command_Refresh_Neverending_Sale",
	"Command_Refresh_Halloween",
	"Command_Refresh_Seasonal_Offer",
	"Command_Refresh_Passes_Storage",
	"Command_Refresh_Progress_Offer",
	"Command_Refresh_Lucky_Offer",
	"Command_Refresh_Weekly_Calendar",
};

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

Command_One_Second_Has_Passed_Macro::Command_One_Second_Has_Passed_Macro(Facade& facade)
	: Command_Macro(Command_Ticker::OneSecondHasPassed, facade)
{
	for (const std::string_view name : each_second)
		if (const auto step = std::dynamic_pointer_cast<Command_Simple>(Start_Objects::MakeOrNull(name, {}, facade)))
			AddSubCommand(step);
}

void Command_One_Second_Has_Passed_Macro::Run(Command_Simple& step, const Notification& notification)
{
	Guarded([&] { step.Handle(notification); });
}

void Command_Register_One_Second_Passed_Callback::Execute()
{
	facade.RegisterCommand(std::make_shared<Command_One_Second_Has_Passed_Macro>(facade));
}
