/*
 * Keeps track of coroutines from start to end and resumes them when what they await is done. Start
 * enters a state in the started list, AddWaiter parks it with the awaited state, End moves the
 * parked ones to one of two queues, and WakeWaiters empties these. Queues and waiter lists hold
 * weak pointers, so waiting alone keeps no state alive.
 */
#include "platform/app/task.h"

#include "platform/app/errors.h"

#include <deque>

namespace
{
// The coroutines that have not ended yet, in the order of their start.
std::list<Task_State*> started;
// The waiting tasks that go on in this task step, and those that go on in the next one.
std::deque<std::weak_ptr<Task_State>> awake;
std::deque<std::weak_ptr<Task_State>> awakeNext;

void Report(const std::exception_ptr& failure)
{
	Guarded([&failure] {
		try
		{
			std::rethrow_exception(failure);
		}
		catch (const Task_Stopped&)
		{}
	});
}
}

void Owner::EndWork()
{
	*isAlive = false;
	Task_State::StopAll(*this);
}

Task_State::~Task_State()
{
	// A forgotten task's failure has already been reported by End or Forget.
	if (failure && !isHeard && !forgotten)
		Report(failure);
}

void Task_State::Start(std::coroutine_handle<> startedCoroutine)
{
	coroutine = startedCoroutine;
	running = true;
	place = started.insert(started.end(), this);
}

void Task_State::BelongTo(const Owner& component)
{
	owner = &component;
	object = &component;
	component.hasWork = true;
	// With an owner that has already ended, the coroutine stops at its first wait, in AddWaiter.
	stopAsked = !*component.isAlive;
}

void Task_State::RunOn(const Owner& component, Kind as)
{
	host = &component;
	kind = as;
	component.hasWork = true;
	if (!*component.isAlive)
		Stop();
}

void Task_State::End(Wake wake)
{
	// Only a state with a coroutine has a valid place in the list.
	if (coroutine)
		started.erase(place);
	coroutine = nullptr;
	done = true;
	if (forgotten && failure)
		Report(failure);
	auto& queue = wake == Wake::in_this_step ? awake : awakeNext;
	queue.insert(queue.end(), waiters.begin(), waiters.end());
	waiters.clear();
}

void Task_State::Stop()
{
	stopAsked = true;
	// A running coroutine can't be destroyed under its own feet, so AddWaiter stops it later.
	if (!coroutine || running)
		return;
	// Destroying the frame drops the promise's reference, which may be the last.
	const auto keep = shared_from_this();
	// While this is set, handles destroyed with the frame stop the tasks that only they held.
	// Stops can nest, hence the restoring below.
	const auto outer = std::exchange(stopping, object ? object : stopping.value_or(nullptr));
	const auto ended = coroutine;
	failure = std::make_exception_ptr(Task_Stopped());
	End(Wake::in_this_step);
	ended.destroy();
	stopping = outer;
}

void Task_State::AddWaiter(std::shared_ptr<Task_State> waiter)
{
	// Must come before Stop, which leaves running coroutines alone.
	waiter->running = false;
	waiters.push_back(waiter);
	if (waiter->stopAsked)
		waiter->Stop();
}

void Task_State::Forget()
{
	if (done && failure)
		Report(failure);
	forgotten = true;
}

void Task_State::WakeWaiters(bool newStep)
{
	if (newStep)
	{
		awake.insert(awake.end(), awakeNext.begin(), awakeNext.end());
		awakeNext.clear();
	}
	while (!awake.empty())
	{
		const auto task = awake.front().lock();
		awake.pop_front();
		if (!task || !task->coroutine)
			continue;
		task->running = true;
		task->coroutine.resume();
	}
}

void Task_State::StopAll(const Owner& component, std::optional<Kind> only)
{
	if (!component.hasWork)
		return;
	// Collected first, because Stop erases from the list being walked.
	std::vector<std::shared_ptr<Task_State>> its;
	for (Task_State* task : started)
	{
		const bool runsHere = task->host == &component;
		if (only ? runsHere && task->kind == *only : runsHere || task->owner == &component)
			its.push_back(task->shared_from_this());
	}
	for (const auto& task : its)
	{
		task->Stop();
		// A running task outlives this call and must not keep pointers to the component.
		if (!only)
			task->owner = task->host = nullptr;
	}
}

void Task_State::StopAllOf(const void* object)
{
	std::vector<std::shared_ptr<Task_State>> its;
	for (Task_State* task : started)
		if (task->object == object)
			its.push_back(task->shared_from_this());
	for (const auto& task : its)
		task->Stop();
}

void Task_State::StopAll()
{
	while (!started.empty())
		started.front()->Stop();
	awake.clear();
	awakeNext.clear();
}

void Any_Task::StopWithHolder()
{
	// One reference is this handle, another one the coroutine's own. While the coroutine runs, the code that resumed it
	// has a third.
	const bool held = state.use_count() > (state->running ? 3 : 2);
	if (state->coroutine && !held && (!state->object || state->object == *Task_State::stopping))
		state->Stop();
}
