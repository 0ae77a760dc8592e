/*
 * Checks the helpers for work that is spread over time: actions handed to the game's thread, a
 * semaphore for coroutines, a runner for the routines of others, and a singleton component. Frames
 * are advanced by hand to show when each step happens.
 */
#include "core/main_thread_dispatcher.h"

#include "core/mono_singleton.h"
#include "core/runner_coroutine.h"
#include "core/semaphore_simple.h"
#include "engine_test.h"

#include <thread>

namespace
{
struct Async_Helpers : Engine_Test
{
	std::string log;
};

class Session : public Orvane::Util::MonoSingleton<Session>
{};
}

TEST_F(Async_Helpers, ActionsOfOtherThreadsRunInTheNextFrame)
{
	using namespace Orvane::MainThreadDispatcher;
	const auto gameThread = std::this_thread::get_id();
	std::thread([&] {
		// An empty action is accepted and leaves no problem in the log.
		Dispatch(nullptr);
		Dispatch([&] {
			log += std::this_thread::get_id() == gameThread ? "1 " : "wrong thread ";
			// Queued while the queue is being worked off, so it waits for the next frame and "2 "
			// comes first.
			Dispatch([&] { log += "3 "; });
			throw std::runtime_error("the advert is gone");
		});
		Dispatch([&] { log += "2 "; });
		DispatchAfter(2, [&] { log += "later "; });
	}).join();
	EXPECT_EQ(log, "");
	engine->Frame(0.1);
	EXPECT_THAT(TakeProblems(),
		testing::ElementsAre("[Orvane] Exception occurred on InvokeAction: std::runtime_error: the advert is gone"));
	EXPECT_EQ(log, "1 2 ");
	engine->Frame(0.1);
	EXPECT_EQ(log, "1 2 3 ");
	Advance(2);
	EXPECT_EQ(log, "1 2 3 later ");
}

TEST_F(Async_Helpers, ASemaphoreLetsOneInAtATime)
{
	Semaphore_Simple semaphore;
	EXPECT_THROW(semaphore.Release(), std::logic_error);
	// The first caller enters at once. Each release then lets in one of those waiting, in the
	// order of their calls.
	const Task<> first = semaphore.WaitAsync();
	const Task<> second = semaphore.WaitAsync();
	const Task<> third = semaphore.WaitAsync();
	EXPECT_TRUE(first.IsDone());
	Advance(1);
	EXPECT_FALSE(second.IsDone());
	semaphore.Release();
	Advance(1);
	EXPECT_TRUE(second.IsDone());
	EXPECT_FALSE(third.IsDone());
	semaphore.Release();
	Advance(1);
	EXPECT_TRUE(third.IsDone());
	semaphore.Release();
	EXPECT_THROW(semaphore.Release(), std::logic_error);
}

TEST_F(Async_Helpers, TheRunnerRunsTheRoutinesOfOthers)
{
	Facade facade;
	const Node object = NewNode("runner", SceneRoot());
	facade.RegisterMediator(std::make_shared<Mediator_Coroutine_Runner>(*object.Add<Runner_Coroutine>(), facade));
	// The log is passed as a parameter because the coroutine outlives the temporary lambda, and a
	// capture would be gone with it.
	StartRoutine(GetRunner_Coroutine(facade), [](std::string& log) -> Task<> {
		for (;;)
		{
			co_await Wait(1);
			log += "tick ";
		}
	}(log));
	Advance(2.5);
	EXPECT_EQ(log, "tick tick ");
	// The routine has no end of its own and stops with the node that carries its runner.
	object.Destroy();
	Advance(2);
	EXPECT_EQ(log, "tick tick ");
}

TEST_F(Async_Helpers, ASecondSingletonDestroysItsObject)
{
	EXPECT_FALSE(Session::Instance());
	const Node first = NewNode("first", SceneRoot());
	const Node second = NewNode("second", SceneRoot());
	const Ref<Session> session = first.Add<Session>();
	second.Add<Session>();
	// The later object goes at once, and the first remains the instance.
	EXPECT_FALSE(second);
	EXPECT_TRUE(first);
	EXPECT_EQ(Session::Instance(), session);
}
