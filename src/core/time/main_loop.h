#pragma once

#include "core/facade.h"
#include "platform/app/async.h"

// The coarse clock of the game's live features: once a second it tells everything that counts down, expires or renews.

// Starts the clock. It ticks a little slower than once a second, and once after a long frame, however long it was.
class Command_Ticker : public Command<>
{
public:
	static constexpr Topic<> InitializeCoroutineTicker{"InitializeCoroutineTicker"};
	static constexpr Topic<> OneSecondHasPassed{"OneSecondHasPassed"};
	explicit Command_Ticker(Facade& facade) : Command(InitializeCoroutineTicker, facade) {}

	void Execute() override;

private:
	Task<> Tick();
};

// The steps below, in this order. Those that are still to be built are named as well.
extern const std::vector<std::string_view> each_second;

// What the models do each second. Each step is a command that is made at start; one that fails doesn't hold up the
// others.
class Command_One_Second_Has_Passed_Macro : public Command_Macro
{
public:
	explicit Command_One_Second_Has_Passed_Macro(Facade& facade);

private:
	void Run(Command_Simple& step, const Notification& notification) override;
};

// Lets the models take part, from the first lobby on. Each lobby makes their steps anew, for its own models.
class Command_Register_One_Second_Passed_Callback : public Command<>
{
public:
	static constexpr Topic<> RegisterOneSecondPassedCallback{"RegisterOneSecondPassedCallback"};
	explicit Command_Register_One_Second_Passed_Callback(Facade& facade)
		: Command(RegisterOneSecondPassedCallback, facade)
	{}

	void Execute() override;
};
