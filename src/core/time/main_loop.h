#pragma once

#include "core/facade.h"
#include "platform/app/async.h"

// The coarse clock of the game's live features: once a second it calls everything that counts down, expires or renews.

// Starts the clock. It ticks a little slower than once a second, and only once after a long frame.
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

// An interface for models that are made at the start and follow the time.
class Each_Second
{
public:
	virtual ~Each_Second() = default;
	virtual void OnOneSecondHasPassed() = 0;
};

// The names of the models that are called first, in this order.
extern const std::vector<std::string_view> each_second;

// Calls all Each_Second models. When one throws, the others are still called.
class Command_One_Second_Has_Passed : public Command<>
{
public:
	explicit Command_One_Second_Has_Passed(Facade& facade) : Command(Command_Ticker::OneSecondHasPassed, facade) {}
	void Execute() override;
};

// Starts the calls to the Each_Second models when the first lobby is loaded.
class Command_Register_One_Second_Passed_Callback : public Command<>
{
public:
	static constexpr Topic<> RegisterOneSecondPassedCallback{"RegisterOneSecondPassedCallback"};
	explicit Command_Register_One_Second_Passed_Callback(Facade& facade)
		: Command(RegisterOneSecondPassedCallback, facade)
	{}

	void Execute() override;
};
