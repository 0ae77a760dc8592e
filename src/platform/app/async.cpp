/*
 * Holds everything that tasks wait for in two lists, and ends the waits that are over once per
 * frame. The wait functions add a Pending and return a task that shares its Task_Value. StepTasks
 * runs the posted actions, ends the waits that are over and then wakes the waiting tasks;
 * StepEndOfFrame does the same for the waits that end after drawing. The lists of waits have no
 * lock and belong to the game's thread, so other threads hand over their results through the
 * posted actions.
 */
#include "platform/app/async.h"

#include "platform/app/errors.h"
#include "platform/app/frame.h"

#include <QThreadPool>

#include <algorithm>
#include <deque>
#include <limits>
#include <list>
#include <mutex>

namespace
{
constexpr double never = std::numeric_limits<double>::infinity();

// Something that tasks wait for: a moment on one of the clocks, or a condition.
struct Pending
{
	// Begin gives the caller a Task with this same object, so a use count of 1 means that nobody
	// holds the task any more.
	std::shared_ptr<Task_Value<bool>> task = std::make_shared<Task_Value<bool>>();
	// Null for a condition and for the end of the frame; due has no meaning then.
	double (*clock)() = nullptr;
	double due = 0;
	std::function<bool()> condition = {};
	Cancel_Token cancel = {};

	// By how much a moment was missed.
	double Lateness() const { return clock ? clock() - due : 0; }

	// Also stores the result of the wait. Cancelling is checked first: a wait that is cancelled in
	// the frame in which it is due gives false, and its condition isn't called.
	bool IsOver()
	{
		task->value = !cancel.IsCancelled();
		if (!*task->value)
			return true;
		if (!condition)
			return Lateness() >= -1e-6; // Rounding leaves sums of frame times a little short.
		try
		{
			return condition();
		}
		catch (...)
		{
			// A condition that throws ends its own wait with the failure, and the other waits of
			// this step still get their turn.
			task->failure = std::current_exception();
			return true;
		}
	}
};
std::list<Pending> waits;
std::list<Pending> waitsForEndOfFrame;

std::mutex postedLock;
std::vector<std::function<void()>> posted;

QThreadPool& Workers()
{
	static QThreadPool workers;
	return workers;
}

Task<bool> Begin(std::list<Pending>& list, Pending wait)
{
	list.push_back(std::move(wait));
	return Task<bool>(list.back().task);
}

Task<bool> WaitFor(double (*clock)(), double length, const Cancel_Token& cancel)
{
	// The moment is fixed at the call: Wait(2) at game time 10 is due at 12, whenever it is
	// awaited.
	return Begin(waits, {.clock = clock, .due = clock() + length, .cancel = cancel});
}

// As a double, so that frames can be a clock like the others: Frames(3) begun in frame 7 is due in
// frame 10.
double FrameCount()
{
	return double(FrameNumber());
}

// The lock is released before the actions run, because an action may call PostToMain, which takes
// it again.
std::vector<std::function<void()>> TakePosted()
{
	const std::lock_guard guard(postedLock);
	return std::exchange(posted, {});
}

void RunPosted()
{
	for (const auto& action : TakePosted())
		Guarded(action);
}

// Gets the waits by value, so that a condition can begin new waits in the global list without
// disturbing this loop.
void EndDueWaits(std::list<Pending> begun)
{
	std::list<Pending> over;
	for (auto next = begun.begin(); next != begun.end();)
	{
		// Moves on first: erase would invalidate the iterator, and splice would lead it into the
		// other list.
		const auto wait = next++;
		// Checked here, because the condition of an earlier wait may have stopped the task that waits.
		if (wait->task.use_count() == 1)
			begun.erase(wait);
		else if (wait->IsOver())
			over.splice(over.end(), begun, wait);
	}
	// What isn't over goes in front of the waits begun during this step, so the list stays in
	// order of age.
	waits.splice(waits.begin(), begun);

	// After a long frame the oldest wait goes first.
	over.sort([](const Pending& one, const Pending& other) { return one.Lateness() > other.Lateness(); });
	// The sort is stable, and conditions count as 0 late. At game time 5, a wait due at 4.2 ends
	// before one due at 4.9.
	for (const Pending& wait : over)
		wait.task->End(Task_State::Wake::in_this_step);
}

// Both parameters are taken by value, because the coroutine needs them after its caller has
// returned.
Task<> CallAfter(Task<bool> wait, std::function<void()> call)
{
	co_await wait;
	call();
}

// The kind decides what stops the task: CancelCalls does, StopRoutines doesn't.
void RunCall(const Owner& component, const Any_Task& call)
{
	call.State()->RunOn(component, Task_State::Kind::call);
	Forget(call);
}
}

void Forget(Any_Task task)
{
	if (task)
		task.State()->Forget();
}

Task<> All(std::vector<Any_Task> tasks)
{
	// All tasks have ended before anything is thrown. The failure thrown is the first in the list,
	// not the earliest in time.
	for (const Any_Task& task : tasks)
		co_await task;
	for (const Any_Task& task : tasks)
		task.ThrowFailure();
}

Task<std::size_t> Any(std::vector<Any_Task> tasks)
{
	// The condition below refers to variables of this coroutine. That works because EndDueWaits
	// drops a wait that nobody holds before it tests the condition. The list must not be empty, or
	// the wait would never end. If several tasks are done, the lowest index wins.
	const auto first = [&tasks] { return std::ranges::find_if(tasks, &Any_Task::IsDone); };
	if (first() == tasks.end())
		co_await Until([&first, &tasks] { return first() != tasks.end(); });
	co_return std::size_t(first() - tasks.begin());
}

struct Cancel_Token::State
{
	// Cancelling is a moment in game time, not a flag, so a delayed cancellation needs no timer.
	double due = never;
	std::shared_ptr<const bool> componentIsAlive;
};

bool Cancel_Token::IsCancelled() const
{
	return state && (GameTime() >= state->due || (state->componentIsAlive && !*state->componentIsAlive));
}

Cancel_Source::Cancel_Source() : state(std::make_shared<Cancel_Token::State>()) {}

Cancel_Source::Cancel_Source(const Owner& component) : Cancel_Source()
{
	state->componentIsAlive = component.isAlive;
}

void Cancel_Source::Cancel()
{
	// Earlier than any game time, and CancelAfter can't undo it, because it keeps the smaller
	// value.
	state->due = -never;
}

void Cancel_Source::CancelAfter(double seconds)
{
	// The earliest moment wins: at game time 10, CancelAfter(5) and CancelAfter(2) give 12 in
	// either order.
	state->due = std::min(state->due, GameTime() + seconds);
}

Cancel_Token Cancel_Source::Token() const
{
	Cancel_Token token;
	token.state = state;
	return token;
}

Task<bool> NextFrame(const Cancel_Token& cancel)
{
	return Frames(1, cancel);
}

Task<bool> Frames(int count, const Cancel_Token& cancel)
{
	return WaitFor(FrameCount, count, cancel);
}

Task<bool> EndOfFrame(const Cancel_Token& cancel)
{
	return Begin(waitsForEndOfFrame, {.cancel = cancel});
}

Task<bool> Wait(double seconds, const Cancel_Token& cancel)
{
	return WaitFor(GameTime, seconds, cancel);
}

Task<bool> WaitUnscaled(double seconds, const Cancel_Token& cancel)
{
	return WaitFor(UnscaledTime, seconds, cancel);
}

Task<bool> Until(std::function<bool()> condition, const Cancel_Token& cancel)
{
	return Begin(waits, {.condition = std::move(condition), .cancel = cancel});
}

struct Lock::Queue : std::enable_shared_from_this<Queue>
{
	bool taken = false;
	std::deque<Completion<Hold>> waiting;

	Hold Take()
	{
		taken = true;
		// The deleter does the work: it runs when the last copy is gone. It also keeps the queue
		// alive if the Lock is destroyed first.
		return Hold(this, [queue = shared_from_this()](void*) { queue->Leave(); });
	}

	void Leave()
	{
		taken = false;
		if (waiting.empty())
			return;
		// If the task behind this turn is gone, its Hold is destroyed at once, which gives the next one its turn.
		const Completion<Hold> next = std::move(waiting.front());
		// Removed before Set, because a Hold destroyed at once calls Leave again, which must find
		// the following turn in front.
		waiting.pop_front();
		next.Set(Take());
	}
};

std::shared_ptr<Lock::Queue> Lock::NewQueue()
{
	return std::make_shared<Queue>();
}

// The place in the queue is settled by this call, not by the co_await that follows.
Task<Lock::Hold> Lock::Enter()
{
	const Completion<Hold> turn;
	if (queue->taken)
		queue->waiting.push_back(turn);
	else
		turn.Set(queue->Take());
	return turn.Result();
}

Any_Task StartRoutine(const Owner& component, Any_Task task)
{
	if (task.IsDone() || !component.RunsRoutines())
		task.Stop();
	else
		task.State()->RunOn(component, Task_State::Kind::routine);
	Forget(task);
	return task;
}

void StopTasksOf(const void* object)
{
	Task_State::StopAllOf(object);
}

void StopRoutines(const Owner& component)
{
	Task_State::StopAll(component, Task_State::Kind::routine);
}

void CallLater(const Owner& component, double seconds, std::function<void()> call)
{
	RunCall(component, CallAfter(Wait(seconds), std::move(call)));
}

void CallLaterUnscaled(const Owner& component, double seconds, std::function<void()> call)
{
	RunCall(component, CallAfter(WaitUnscaled(seconds), std::move(call)));
}

void CancelCalls(const Owner& component)
{
	Task_State::StopAll(component, Task_State::Kind::call);
}

void PostToMain(std::function<void()> action)
{
	const std::lock_guard guard(postedLock);
	posted.push_back(std::move(action));
}

void PostToMain(double seconds, std::function<void()> action)
{
	// The wait begins inside the posted action, because only the game's thread may touch the list
	// of waits.
	PostToMain([seconds, action = std::move(action)] { Forget(CallAfter(Wait(seconds), action)); });
}

void WorkElsewhere(std::shared_ptr<Task_State> task, std::function<void()> work)
{
	// Holding the task here keeps its result in place for the work, even if the caller has dropped
	// its own Task.
	Workers().start([task = std::move(task), work = std::move(work)]() mutable {
		try
		{
			work();
		}
		catch (...)
		{
			task->failure = std::current_exception();
		}
		// Frees what the function captured before the task can end and its waiters go on.
		work = nullptr;
		PostToMain([task = std::move(task)] { task->End(Task_State::Wake::in_the_next_step); });
	});
}

void FinishWork()
{
	Workers().waitForDone();
}

void StepTasks()
{
	// Results then arrive in a frame that doesn't depend on how fast the threads are.
	if (ClocksAreMovedByFrames())
		FinishWork();
	// The waits that begin from here on belong to later frames.
	std::list<Pending> begun = std::exchange(waits, {});
	RunPosted();
	EndDueWaits(std::move(begun));
	Task_State::WakeWaiters(true);
}

void StepEndOfFrame()
{
	// The list is emptied first, so a task that waits for the end of the frame again gets the next
	// one.
	for (const Pending& wait : std::exchange(waitsForEndOfFrame, {}))
	{
		wait.task->value = !wait.cancel.IsCancelled();
		wait.task->End(Task_State::Wake::in_this_step);
	}
	Task_State::WakeWaiters(false);
}

void EndTime()
{
	// The threads come first, since they still post. What is left in the posted list is dropped at
	// the end without being run.
	FinishWork();
	DropTweens();
	Task_State::StopAll();
	waits.clear();
	waitsForEndOfFrame.clear();
	TakePosted();
}
