/*
 * Checks the ticker that announces each passed second. The fixture registers a coroutine runner
 * and the ticker, starts it by notification and counts its ticks, while the tests choose the
 * length of the frames.
 */
#include "core/time/main_loop.h"

#include "core/notification_wait.h"
#include "core/runner_coroutine.h"
#include "engine_test.h"

using testing::ElementsAre;

struct Main_Loop : Engine_Test
{
	Facade facade;
	int ticks = 0;
	// Declared after facade and ticks, which it uses, and so destroyed before them.
	const Observer_Notification clock{facade, {Command_Ticker::OneSecondHasPassed}, [this](auto&) { ++ticks; }};

	Main_Loop()
	{
		const auto runner = SceneRoot().Add<Runner_Coroutine>();
		facade.RegisterMediator(std::make_shared<Mediator_Coroutine_Runner>(*runner, facade));
		facade.RegisterCommand(std::make_shared<Command_Ticker>(facade));
		facade.SendNotification(Command_Ticker::InitializeCoroutineTicker);
	}
	int TicksAfter(std::initializer_list<double> frames)
	{
		for (const double seconds : frames)
			engine->Frame(seconds);
		// Gives the count and resets it, so that each call reports its own frames.
		return std::exchange(ticks, 0);
	}
};

TEST_F(Main_Loop, TicksWhenMoreThanASecondHasPassed)
{
	// Four quarters make exactly one second, which is not yet more than a second. The fifth brings
	// the tick.
	EXPECT_EQ(TicksAfter({0.25, 0.25, 0.25, 0.25}), 0);
	EXPECT_EQ(TicksAfter({0.25}), 1);
	// A long frame is one tick, and nothing of it is left over.
	EXPECT_EQ(TicksAfter({5}), 1);
	EXPECT_EQ(TicksAfter({0.9}), 0);
}

TEST_F(Main_Loop, GoesOnAfterAListenerHasFailed)
{
	{
		const Observer_Notification broken(facade, {Command_Ticker::OneSecondHasPassed},
			[](auto&) { throw std::runtime_error("a broken countdown"); });
		// The counting observer was registered earlier and hears each tick before the broken one
		// throws.
		EXPECT_EQ(TicksAfter({2, 2}), 2);
	}
	EXPECT_THAT(TakeProblems(), ElementsAre(testing::HasSubstr("a broken countdown"), testing::_));
	EXPECT_EQ(TicksAfter({2}), 1);
}

TEST_F(Main_Loop, TicksForEveryModelThoughTheyFail)
{
	struct Broken_Model : Proxy, Each_Second
	{
		using Proxy::Proxy;
		void OnOneSecondHasPassed() override { throw std::runtime_error("a broken model"); }
	};
	// Two names of models that are made at the start: only those are called.
	for (const char* name : {"Proxy_Keys_Restoration", "Proxy_Piggy_Bank"})
		facade.RegisterProxy(std::make_shared<Broken_Model>(name, facade));
	Command_One_Second_Has_Passed(facade).Execute();
	// One problem for each model, so the first failure does not keep the second from its call.
	EXPECT_EQ(TakeProblems().size(), 2u);
}
