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

// For a task that nobody awaits: if it fails, the failure is logged and reported.
void Forget(Any_Task task);

// Waits for every task, then throws the first failure, if there is one. The results are in the tasks.
Task<> All(std::vector<Any_Task> tasks);
// Ends with the first task that ends, well or not, and gives its index. The others go on.
Task<std::size_t> Any(std::vector<Any_Task> tasks);

// A wait that was given this token ends early when the token's Cancel_Source is cancelled.
class Cancel_Token
{
public:
	// A token that is never cancelled.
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
	// Cancelled when this component is destroyed.
	explicit Cancel_Source(const Owner& component);

	void Cancel();
	// After this many seconds of game time.
	void CancelAfter(double seconds);
	bool IsCancelled() const { return Token().IsCancelled(); }
	Cancel_Token Token() const;

private:
	std::shared_ptr<Cancel_Token::State> state;
};

// The waits. Each returns true when it elapsed and false when it was cancelled. However short, a wait never ends in the
// frame in which it began, except for EndOfFrame.
Task<bool> NextFrame(const Cancel_Token& cancel = {});
Task<bool> Frames(int count, const Cancel_Token& cancel = {});
// After drawing.
Task<bool> EndOfFrame(const Cancel_Token& cancel = {});
// Seconds of game time, which may be slowed down or stopped, and of unscaled time.
Task<bool> Wait(double seconds, const Cancel_Token& cancel = {});
Task<bool> WaitUnscaled(double seconds, const Cancel_Token& cancel = {});
// The condition is tested once a frame, as long as somebody waits.
Task<bool> Until(std::function<bool()> condition, const Cancel_Token& cancel = {});

// A result that is delivered later, for example by a callback. Only the first Set or Fail counts. Copies share the
// result. Waiting tasks go on in the order in which they came, in the next task step and never inside Set or Fail.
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

// A mutex for tasks. They get it one at a time, in the order in which they asked for it:
//   const Lock::Hold hold = co_await lock.Enter();
class Lock
{
public:
	// The lock is free again when the last copy of its Hold is gone.
	using Hold = std::shared_ptr<void>;
	Task<Hold> Enter();

private:
	struct Queue;
	std::shared_ptr<Queue> queue = NewQueue();
	static std::shared_ptr<Queue> NewQueue();
};

// Runs a task as a routine of a component: it ends when the component is hidden, switched off or destroyed. The code
// that hides the view has to tidy up what the routine left unfinished. The returned task can be awaited and stopped.
Any_Task StartRoutine(const Owner& component, Any_Task task);
void StopRoutines(const Owner& component);
// Stops the tasks of an object that lives in a shared pointer, each where it waits.
void StopTasksOf(const void* object);

// Calls a function once, after seconds of game or unscaled time. Several calls can wait at once. Hiding the component
// does not stop them, destroying it does.
void CallLater(const Owner& component, double seconds, std::function<void()> call);
void CallLaterUnscaled(const Owner& component, double seconds, std::function<void()> call);
void CancelCalls(const Owner& component);

// May be called from any thread: the action runs on the game's thread in the next frame, in order.
void PostToMain(std::function<void()> action);
// The same, but this many seconds of game time after that frame.
void PostToMain(double seconds, std::function<void()> action);

// The part of RunOnWorker that needs no template: does the work on another thread, then ends the task.
void WorkElsewhere(std::shared_ptr<Task_State> task, std::function<void()> work);

// Runs a function on another thread; the code that awaits it continues on the game's thread. The function must only use
// copies of its own.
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
