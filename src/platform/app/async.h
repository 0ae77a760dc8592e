#pragma once

#include "platform/app/task.h"

#include <functional>
#include <memory>
#include <vector>

// What one does with tasks: wait, run them on a component, lock, work on other threads.
//   Task<> Window_Reward::Open()
//   {
//   	co_await FadeIn();
//   	if (co_await Wait(2, closing.Token()))
//   		ShowHint();
//   }

// For a task that nobody awaits: its failure is logged and reported, nothing else.
void Forget(Any_Task task);

// Waits for every task, then fails with the first failure. The results are in the tasks.
Task<> All(std::vector<Any_Task> tasks);
// Ends with the first task that ends, well or not, and gives its index. The others go on.
Task<std::size_t> Any(std::vector<Any_Task> tasks);

// Says "no longer": a wait that has its token ends early.
class Cancel_Token
{
public:
	// Never cancelled.
	Cancel_Token() = default;
	bool IsCancelled() const;

private:
	friend class Cancel_Source;
	struct State;
	std::shared_ptr<const State> state;
};

class Cancel_Source
{
public:
	Cancel_Source();
	// Cancelled with this component.
	explicit Cancel_Source(const Owner& component);

	void Cancel();
	// After so many seconds of game time.
	void CancelAfter(double seconds);
	bool IsCancelled() const { return Token().IsCancelled(); }
	Cancel_Token Token() const;

private:
	std::shared_ptr<Cancel_Token::State> state;
};

// The waits. Each gives true when it elapsed and false when it was cancelled. A wait never ends in the frame in which
// it began, however short it is; only the end of the frame may still be the present one's.
Task<bool> NextFrame(const Cancel_Token& cancel = {});
Task<bool> Frames(int count, const Cancel_Token& cancel = {});
// After drawing.
Task<bool> EndOfFrame(const Cancel_Token& cancel = {});
// Seconds of game time, which may be slowed down or stopped, and of unscaled time.
Task<bool> Wait(double seconds, const Cancel_Token& cancel = {});
Task<bool> WaitUnscaled(double seconds, const Cancel_Token& cancel = {});
// The condition is tested once a frame, as long as somebody waits.
Task<bool> Until(std::function<bool()> condition, const Cancel_Token& cancel = {});

// A result that somebody will deliver, as in a callback. The first one counts. Copies share it. The waiters go on in
// the order in which they came, in the next task step and never inside the call that delivers.
template <typename T = void>
class Completion
{
public:
	template <typename... Value>
	void Set(Value&&... value) const
	{
		if (state->done)
			return;
		if constexpr (!std::is_void_v<T>)
			state->value.emplace(std::forward<Value>(value)...);
		state->End(Task_State::Wake::in_the_next_step);
	}
	void Fail(std::exception_ptr failure) const
	{
		if (state->done)
			return;
		state->failure = std::move(failure);
		state->End(Task_State::Wake::in_the_next_step);
	}
	bool IsSet() const { return state->done; }
	Task<T> Result() const { return Task<T>(state); }

private:
	std::shared_ptr<Task_Value<T>> state = std::make_shared<Task_Value<T>>();
};

// One at a time, in the order in which they came:
//   const Lock::Hold hold = co_await lock.Enter();
class Lock
{
public:
	// The lock is free again when the last copy is gone.
	using Hold = std::shared_ptr<void>;
	Task<Hold> Enter();

private:
	struct Queue;
	std::shared_ptr<Queue> queue = NewQueue();
	static std::shared_ptr<Queue> NewQueue();
};

// Runs a task as a routine of a component: it ends when the component is hidden, switched off or destroyed. What it
// changed until then is put right where the view is hidden. The result can be awaited and stopped.
Any_Task StartRoutine(const Owner& component, Any_Task task);
void StopRoutines(const Owner& component);
// Ends the tasks of an object that lives in a shared pointer, where they wait.
void StopTasksOf(const void* object);

// Calls once, after seconds of game or unscaled time; every call adds one. Hiding the component does not stop them,
// destroying it does.
void CallLater(const Owner& component, double seconds, std::function<void()> call);
void CallLaterUnscaled(const Owner& component, double seconds, std::function<void()> call);
void CancelCalls(const Owner& component);

// May be called from any thread: the action runs on the game's thread in the next frame, in order.
void PostToMain(std::function<void()> action);
// The same after so many seconds of game time, counted from there.
void PostToMain(double seconds, std::function<void()> action);

// Behind RunOnWorker: fills the result of the task on another thread.
void WorkElsewhere(std::shared_ptr<Task_State> task, std::function<void()> work);

// Runs a function on another thread; whoever awaits it goes on on the game's thread. It works on copies of its own.
template <typename Function, typename T = std::invoke_result_t<Function>>
Task<T> RunOnWorker(Function function)
{
	const auto task = std::make_shared<Task_Value<T>>();
	WorkElsewhere(task, [result = task.get(), function = std::move(function)]() mutable {
		if constexpr (std::is_void_v<T>)
			function();
		else
			result->value.emplace(function());
	});
	return Task<T>(task);
}
