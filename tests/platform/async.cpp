/*
 * Checks how coroutine tasks, routines, scheduled calls and posted actions follow the engine's
 * frames. Most tests append short words to a string, step the engine with Frame and compare the
 * string, so it shows both what ran and in which order. Tasks start at once and go on in later
 * frames after a wait. An owner such as Widget ends its routines, tasks or calls when it is
 * stopped, ended or destroyed. The last two tests repeat this with real components on scene nodes.
 */
#include "engine_test.h"

#include "platform/app/async.h"
#include "platform/app/clock.h"

#include <stdexcept>
#include <thread>

namespace
{
struct Async : Engine_Test
{
	void Frame(double seconds = 1 / 60.) { engine->Frame(seconds); }

	// What happened, in its order.
	std::string log;
};

struct Widget : Owner
{
	std::string* log = nullptr;
	bool hidden = false;

	explicit Widget(std::string& log) : log(&log) {}
	bool RunsRoutines() const override { return !hidden; }

	// Writes "b" in every second frame: Step waits one frame before the letter, and Blink waits
	// another after it.
	Task<> Blink()
	{
		for (;;)
		{
			co_await Step();
			co_await NextFrame();
		}
	}
	Task<> Step()
	{
		co_await NextFrame();
		*log += "b";
	}
};

// As a local of a task it shows when the task's locals are destroyed, also when the task is cut
// off at a wait.
struct Says_When_Gone
{
	std::string* log;
	std::string text;
	~Says_When_Gone() { *log += text; }
};

// A wait gives true when it ran to its end and false when it was cancelled, which is written as
// "-". The text is taken by value because the task outlives the call; the log must outlive the
// task.
Task<> Write(Task<bool> wait, std::string& log, std::string text)
{
	log += co_await wait ? text : "-";
}

Task<int> Fail()
{
	co_await NextFrame();
	throw std::invalid_argument("no such book");
}

Task<std::string> Ask(Task<int> task)
{
	try
	{
		co_return std::to_string(co_await task);
	}
	catch (const std::invalid_argument& error)
	{
		co_return error.what();
	}
}
}

TEST_F(Async, ATaskRunsAtOnceUpToItsFirstWait)
{
	// The log is a parameter, not a capture: the lambda object is gone after this statement, while
	// the task goes on and would read its captures from it. The inner task never waits, so "abc"
	// is written before any frame.
	const auto task = [](std::string& log) -> Task<int> {
		log += "a";
		const int done = co_await [](std::string& log) -> Task<int> {
			log += "b";
			co_return 1;
		}(log);
		log += "c";
		co_await NextFrame();
		log += "d";
		co_return done + 1;
	}(log);
	EXPECT_EQ(log, "abc");
	EXPECT_FALSE(task.IsDone());
	Frame();
	EXPECT_EQ(log, "abcd");
	EXPECT_EQ(task.Result(), 2);
}

TEST_F(Async, EveryoneWhoAwaitsATaskSeesItsFailure)
{
	const Task<int> task = Fail();
	const Task<std::string> first = Ask(task);
	const Task<std::string> second = Ask(task);
	Frame();
	EXPECT_EQ(first.Result(), "no such book");
	EXPECT_EQ(second.Result(), "no such book");
	EXPECT_EQ(Ask(task).Result(), "no such book");
}

TEST_F(Async, AForgottenFailureIsReported)
{
	Forget(Fail());
	Frame();
	EXPECT_THAT(TakeProblems(), testing::ElementsAre(testing::HasSubstr("no such book")));
}

TEST_F(Async, WaitsFollowTheirClocks)
{
	// At half speed a game second takes 120 frames of 1/60 and an unscaled one 60. The zero wait
	// ends in the first frame, not on the spot.
	SetTimeScale(0.5);
	Forget(Write(Wait(1), log, "game "));
	Forget(Write(WaitUnscaled(1), log, "unscaled "));
	Forget(Write(Wait(0), log, "zero "));
	Forget(Write(Frames(3), log, "frames "));
	Forget(Write(EndOfFrame(), log, "end "));
	EXPECT_EQ(log, "");
	Frame();
	EXPECT_EQ(log, "zero end ");
	for (int i = 1; i < 60; ++i)
		Frame();
	EXPECT_EQ(log, "zero end frames unscaled ");
	for (int i = 0; i < 60; ++i)
		Frame();
	EXPECT_EQ(log, "zero end frames unscaled game ");
}

TEST_F(Async, AfterALongFrameTheOldestWaitGoesFirst)
{
	Forget(Write(Wait(60), log, "late "));
	Forget(Write(Wait(30), log, "early "));
	Frame(7200);
	EXPECT_EQ(log, "early late ");
}

TEST_F(Async, AWaitBegunInATaskStepEndsInALaterFrame)
{
	const auto task = [](std::string& log) -> Task<> {
		for (;;)
		{
			co_await Wait(0);
			log += "x";
		}
	}(log);
	Frame();
	// Even 100 seconds end the zero wait just once, since the wait begun after it belongs to a
	// later frame.
	Frame(100);
	EXPECT_EQ(log, "xx");

	PostToMain([this] { Forget(Write(Wait(0), log, "posted")); });
	Frame();
	EXPECT_EQ(log, "xxx");
	Frame();
	EXPECT_EQ(log, "xxxpostedx");
}

TEST_F(Async, ACancelledWaitSaysSo)
{
	Cancel_Source now;
	Cancel_Source later;
	later.CancelAfter(2);
	auto part = std::make_unique<Widget>(log);
	const Cancel_Source withPart(*part);
	Forget(Write(Wait(5, now.Token()), log, "now "));
	Forget(Write(Until([] { return false; }, later.Token()), log, "later "));
	Forget(Write(EndOfFrame(withPart.Token()), log, "part "));
	// A cancelled task goes on in the next frame, not inside Cancel. In that frame now and part
	// write "-"; later follows when its 2 seconds are over.
	now.Cancel();
	EXPECT_EQ(log, "");
	part = nullptr;
	Frame();
	EXPECT_EQ(log, "--");
	Frame(2);
	EXPECT_EQ(log, "---");
}

TEST_F(Async, AConditionMayStopATaskThatWaitsToo)
{
	const auto waitWith = [](std::string& log) -> Task<> {
		// Lives in the task and is gone once Stop ends it. The other task waits first, so its
		// condition is asked first and stops this one. The condition below must then not be asked
		// any more, or it would read freed memory.
		const auto own = std::make_unique<std::string>("asked ");
		co_await Until([&] {
			log += *own;
			return false;
		});
	};
	Any_Task second;
	Forget([](Any_Task& second) -> Task<> {
		co_await Until([&] {
			second.Stop();
			return true;
		});
	}(second));
	second = waitWith(log);
	Frame();
	Frame();
	EXPECT_EQ(log, "");
}

TEST_F(Async, AllWaitsForAllAndAnyForTheFirst)
{
	const Task<int> failing = Fail();
	const Task<bool> longWait = Wait(1);
	const Task<> all = All({failing, longWait});
	const Task<std::size_t> any = Any({longWait, failing});
	Frame();
	Frame();
	// Any gives the index of the first one done, 1 for failing, and a failure counts as done. All
	// waits for the long one too and throws after that.
	EXPECT_EQ(any.Result(), 1u);
	EXPECT_FALSE(all.IsDone());
	Frame(1);
	EXPECT_THROW(all.Result(), std::invalid_argument);
}

TEST_F(Async, AFailureThatNobodyHearsOfIsReported)
{
	const std::function<void()> listener = [] { return Fail(); };
	listener();
	Frame();
	EXPECT_EQ(TakeProblems().size(), 1);
}

TEST_F(Async, ACompletionLetsItsWaitersGoOnInOrderInTheNextStep)
{
	const Completion<bool> answer;
	const Task<> one = Write(answer.Result(), log, "1");
	const Task<> two = Write(answer.Result(), log, "2");
	answer.Set(true);
	// The second answer is ignored; otherwise the waiters would write "-".
	answer.Set(false);
	EXPECT_EQ(log, "");
	Frame();
	EXPECT_EQ(log, "12");
	const Task<> three = Write(answer.Result(), log, "3");
	EXPECT_EQ(log, "123");
}

TEST_F(Async, ALockIsHeldByOneAtATimeInOrder)
{
	Lock lock;
	Widget part(log);
	const auto use = [](const Owner&, Lock& lock, std::string& log, std::string name) -> Task<> {
		// Held until the task ends. b is stopped while it queues, and its turn must pass to c
		// instead of blocking the lock.
		const Lock::Hold hold = co_await lock.Enter();
		log += name + "+";
		co_await Frames(2);
		log += name + "-";
	};
	Widget hidden(log);
	const Task<> a = use(part, lock, log, "a");
	const Any_Task b = StartRoutine(hidden, use(hidden, lock, log, "b"));
	const Task<> c = use(part, lock, log, "c");
	EXPECT_EQ(log, "a+");
	StopRoutines(hidden);
	for (int i = 0; i < 10; ++i)
		Frame();
	EXPECT_EQ(log, "a+a-c+c-");
}

TEST_F(Async, ARoutineEndsWithEverythingItStartedWhenItsComponentIsHidden)
{
	Widget part(log);
	Widget other(log);
	StartRoutine(part, part.Blink());
	StartRoutine(part, [](Widget& part, Widget& other, std::string& log) -> Task<> {
		const Says_When_Gone end{&log, "gone "};
		co_await All({part.Blink(), other.Step()});
	}(part, other, log));
	Frame();
	EXPECT_EQ(log, "bbb");
	log.clear();
	// Given to StartRoutine directly, other's step is itself a routine of part and ends with it.
	StartRoutine(part, other.Step());
	StopRoutines(part);
	EXPECT_EQ(log, "gone ");
	for (int i = 0; i < 5; ++i)
		Frame();
	EXPECT_EQ(log, "gone ");

	part.hidden = true;
	StartRoutine(part, part.Blink());
	for (int i = 0; i < 5; ++i)
		Frame();
	EXPECT_EQ(log, "gone ");
}

TEST_F(Async, StoppingARoutineLeavesTheWorkOfOthersAlone)
{
	Widget shop(log);
	Widget window(log);
	// Here the step is awaited inside the routine and belongs to shop, so it goes on when the
	// window's routine is stopped.
	StartRoutine(window, [](Widget& /*window*/, Widget& shop) -> Task<> { co_await shop.Step(); }(window, shop));
	StopRoutines(window);
	Frame();
	EXPECT_EQ(log, "b");
}

TEST_F(Async, ARoutineMayHideItsOwnComponent)
{
	Widget part(log);
	const auto routine = [](Widget& part, std::string& log) -> Task<> {
		const Says_When_Gone end{&log, "gone"};
		co_await NextFrame();
		// A routine that stops itself runs on to its next wait and ends there, all in the same
		// frame.
		StopRoutines(part);
		log += "still here, ";
		co_await NextFrame();
		log += "never";
	};
	StartRoutine(part, routine(part, log));
	Frame();
	EXPECT_EQ(log, "still here, gone");
}

TEST_F(Async, TheFunctionsOfAComponentEndWithIt)
{
	auto part = std::make_unique<Widget>(log);
	const Task<> blink = part->Blink();
	const auto watcher = [](Task<> blink, std::string& log) -> Task<> {
		try
		{
			// When its owner is destroyed, the awaited task ends with Task_Stopped, so the watcher
			// isn't left waiting for good.
			co_await blink;
		}
		catch (const Task_Stopped&)
		{
			log += "stopped";
		}
	}(blink, log);
	CallLater(*part, 0, [this] { log += "never"; });
	part = nullptr;
	Frame();
	EXPECT_EQ(log, "stopped");
}

TEST_F(Async, AComponentMayEndInsideItsOwnTask)
{
	Widget part(log);
	const auto task = [](Widget& part, std::string& log) -> Task<> {
		const Says_When_Gone end{&log, "gone"};
		part.EndWork();
		log += "still here, ";
		co_await NextFrame();
		log += "never";
	}(part, log);
	EXPECT_EQ(log, "still here, gone");
	// What begins now ends at its first wait.
	CallLater(part, 0, [this] { log += "never"; });
	Forget(part.Blink());
	Frame();
	EXPECT_EQ(log, "still here, gone");
}

TEST_F(Async, ATaskMayEndTheOneThatAwaitsIt)
{
	Widget part(log);
	const auto close = [](Widget* part, std::string& log) -> Task<> {
		const Says_When_Gone end{&log, "gone"};
		co_await NextFrame();
		// Ends the outer task that awaits this one. This one still runs to its next wait, and
		// neither "never" is written.
		part->EndWork();
		log += "still here, ";
		co_await NextFrame();
		log += "never";
	};
	Forget([](Widget& part, auto close, std::string& log) -> Task<> {
		co_await close(&part, log);
		log += "never";
	}(part, close, log));
	for (int i = 0; i < 3; ++i)
		Frame();
	EXPECT_EQ(log, "still here, gone");
}

TEST_F(Async, AnEmptyTaskIsDone)
{
	Forget([](std::string& log) -> Task<> {
		co_await Task<>();
		log += "done";
	}(log));
	EXPECT_EQ(log, "done");
}

TEST_F(Async, ASharedObjectLivesUntilItsTaskIsDone)
{
	struct Command : std::enable_shared_from_this<Command>
	{
		Says_When_Gone end;
		explicit Command(std::string& log) : end{&log, "gone"} {}
		Task<> Execute()
		{
			co_await NextFrame();
			*end.log += "executed, ";
		}
	};
	// The only shared_ptr here is a temporary, so the task itself must keep the command alive
	// until it has run.
	Forget(std::make_shared<Command>(log)->Execute());
	EXPECT_EQ(log, "");
	Frame();
	EXPECT_EQ(log, "executed, gone");
}

TEST_F(Async, ScheduledCallsRunOnceEachUnlessCancelled)
{
	Widget part(log);
	// Hiding does not hold back scheduled calls. With a time scale of 0 the game call never comes
	// due, and it is cancelled before time runs again.
	part.hidden = true;
	SetTimeScale(0);
	CallLater(part, 1, [this] { log += "game "; });
	CallLaterUnscaled(part, 1, [this] { log += "unscaled "; });
	CallLaterUnscaled(part, 1, [this] { log += "again "; });
	Frame(1);
	EXPECT_EQ(log, "unscaled again ");
	SetTimeScale(1);
	CancelCalls(part);
	Frame(2);
	EXPECT_EQ(log, "unscaled again ");
}

TEST_F(Async, PostedActionsRunInTheNextFrameInOrder)
{
	std::thread([this] {
		// The failure of the first action is reported and does not stop the second. "3" is posted
		// while the actions run, so it waits for the next frame.
		PostToMain([this] {
			log += "1";
			PostToMain([this] { log += "3"; });
			throw std::runtime_error("one fails");
		});
		PostToMain([this] { log += "2"; });
		PostToMain(2, [this] { log += "later"; });
	}).join();
	EXPECT_EQ(log, "");
	Frame();
	EXPECT_EQ(log, "12");
	EXPECT_THAT(TakeProblems(), testing::ElementsAre(testing::HasSubstr("one fails")));
	Frame();
	EXPECT_EQ(log, "123");
	Frame(2);
	EXPECT_EQ(log, "123later");
}

TEST_F(Async, WorkOnAnotherThreadComesBackToTheGame)
{
	const auto mainThread = std::this_thread::get_id();
	const Task<bool> elsewhere = RunOnWorker([mainThread] { return std::this_thread::get_id() != mainThread; });
	const Task<> back = [](Task<bool> work, std::thread::id mainThread, std::string& log) -> Task<> {
		if (co_await work && std::this_thread::get_id() == mainThread)
			log += "back";
	}(elsewhere, mainThread, log);
	const Task<int> failing = RunOnWorker([]() -> int { throw std::invalid_argument("no such book"); });
	const Task<std::string> answer = Ask(failing);
	Frame();
	EXPECT_EQ(log, "back");
	EXPECT_EQ(answer.Result(), "no such book");
}

TEST_F(Async, NothingReachesTheNextEngine)
{
	const auto task = [](std::string& log) -> Task<> {
		const Says_When_Gone end{&log, "gone"};
		co_await Completion<>().Result();
	}(log);
	Forget(Write(Wait(0), log, "never"));
	PostToMain([this] { log += "never"; });
	engine.reset();
	EXPECT_EQ(log, "gone");
	engine = std::make_unique<Engine>(Engine::Settings{.dataFolder = folder});
	Frame();
	EXPECT_EQ(log, "gone");
}

TEST_F(Engine_Test, AComponentMayHideItselfBeforeItIsShown)
{
	struct Widget : Component
	{
		int frames = 0;
		void Created() override
		{
			// Runs up to its first wait at once, before the node is hidden, so frames is still 0.
			StartRoutine(*this, CountFrames());
			GetNode().SetActive(false);
		}
		Task<> CountFrames()
		{
			for (;; ++frames)
				co_await NextFrame();
		}
	};
	const auto part = NewNode("part", SceneRoot()).Add<Widget>();
	engine->Frame(0.1);
	EXPECT_EQ(part->frames, 0);
}

TEST_F(Engine_Test, HidingAComponentEndsItsRoutinesAndDestroyingItItsCalls)
{
	class Widget : public Component
	{
	public:
		int frames = 0;
		void Enabled() override { StartRoutine(*this, CountFrames()); }

	private:
		Task<> CountFrames()
		{
			for (;; ++frames)
				co_await NextFrame();
		}
	};
	const Node node = NewNode("part", SceneRoot());
	Widget& part = *node.Add<Widget>();
	int calls = 0;
	// Due while the node is hidden, and still made; the one at 3 seconds is dropped because the
	// node is destroyed first.
	CallLater(part, 1, [&calls] { ++calls; });
	CallLater(part, 3, [&calls] { ++calls; });
	engine->Frame(0.1);
	EXPECT_EQ(part.frames, 1);
	node.SetActive(false);
	engine->Frame(1);
	EXPECT_EQ(part.frames, 1);
	EXPECT_EQ(calls, 1);
	node.SetActive(true);
	engine->Frame(0.1);
	EXPECT_EQ(part.frames, 2);
	node.Destroy();
	engine->Frame(3);
	EXPECT_EQ(calls, 1);
}
