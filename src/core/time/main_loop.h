#pragma once

#include "core/facade.h"
#include "platform/app/async.h"

// The coarse clock of the game's live features: once a second it tells everything that counts down, expires or renews.

// Starts the clock. It ticks a little slower than once a second, and once after a long frame, however long it was.
class Command_Ticker : public Command_Simple
{
public:
	static constexpr char InitializeCoroutineTicker[] = "InitializeCoroutineTicker";
	static constexpr char OneSecondHasPassed[] = "OneSecondHasPassed";
	explicit Command_Ticker(Facade& facade) : Command_Simple(InitializeCoroutineTicker, facade) {}

	void Execute(const Notification&) override;

private:
	Task<> Tick();
};

// What the models do each second.
class Command_One_Second_Has_Passed_Macro : public Command_Macro
{
public:
	explicit Command_One_Second_Has_Passed_Macro(Facade& facade);
};

// Lets the models take part, from the first lobby on. Each lobby makes their steps anew, for its own models.
class Command_Register_One_Second_Passed_Callback : public Command_Simple
{
public:
	static constexpr char RegisterOneSecondPassedCallback[] = "RegisterOneSecondPassedCallback";
	explicit Command_Register_One_Second_Passed_Callback(Facade& facade)
		: Command_Simple(RegisterOneSecondPassedCallback, facade)
	{}

	void Execute(const Notification&) override;
};
