#pragma once

#include <coroutine>
#include <exception>
#include <list>
#include <memory>
#include <optional>
#include <type_traits>
#include <utility>
#include <vector>

// A task is work that goes on over several frames: a C++ coroutine, or something that the game waits for. It runs at
// once up to its first real wait and then goes on in the task step of later frames, always on the game's thread.
// The waits, and everything else that one does with tasks, are in async.h.

// The owner of tasks, routines and scheduled calls, which end silently with it. Every component is one.
class Owner
{
public:
	Owner() = default;
	Owner(const Owner&) = delete;
	Owner& operator=(const Owner&) = delete;
	virtual ~Owner() { EndWork(); }

	// A hidden component runs no routines.
	virtual bool RunsRoutines() const { return true; }
	// Stops the owner's tasks. From here on it counts as destroyed.
	void EndWork();

protected:
	friend struct Task_State;
	friend class Cancel_Source;
	std::shared_ptr<bool> isAlive = std::make_shared<bool>(true);

private:
	mutable bool hasWork = false;
};

// Thrown to whoever awaits a task that was stopped. It isn't a failure, so nobody reports it.
struct Task_Stopped : std::exception
{
	const char* what() const noexcept override { return "The awaited task was stopped"; }
};

// What all handles to a task share, whatever its type. Only the engine layer looks inside.
struct Task_State : std::enable_shared_from_this<Task_State>
{
	enum class Kind
	{
		task,
		routine,
		call
	};
	enum class Wake
	{
		in_this_step,
		in_the_next_step
	};
	// Reports a failure that no code has received.
	virtual ~Task_State();

	// Registers a coroutine that starts, so that it can be stopped with its owner or when the engine ends.
	void Start(std::coroutine_handle<> started);
	void BelongTo(const Owner& component);
	void End(Wake wake);
	// Ends a coroutine where it waits, or a running one at its next wait.
	void Stop();
	void AddWaiter(std::shared_ptr<Task_State> waiter);
	// Runs a task on a component, as a routine or a scheduled call.
	void RunOn(const Owner& component, Kind as);
	// Nobody will await this task, so its failure is reported when it happens.
	void Forget();

	// Resumes the tasks that awaited an ended one. With newStep, also those that had to wait for the next step.
	static void WakeWaiters(bool newStep);
	static void StopAll(const Owner& component, std::optional<Kind> only = {});
	static void StopAllOf(const void* object);
	static void StopAll();

	std::coroutine_handle<> coroutine;
	std::list<Task_State*>::iterator place;
	std::vector<std::weak_ptr<Task_State>> waiters;
	std::exception_ptr failure;
	// object: what the coroutine works for, found among its parameters. owner: the same, if that is a component. host:
	// the component that runs the task as a routine or scheduled call.
	const void* object = nullptr;
	const Owner* owner = nullptr;
	const Owner* host = nullptr;
	Kind kind = Kind::task;
	bool done = false;
	bool running = false;
	bool stopAsked = false;
	bool forgotten = false;
	bool isHeard = false;
	// While a task is being stopped: the object that it works for.
	static inline std::optional<const void*> stopping;
};

template <typename T>
struct Task_Value : Task_State
{
	std::optional<T> value;
};
template <>
struct Task_Value<void> : Task_State
{};

// A handle to a task whose result does not matter. Copies point to the same task.
class Any_Task
{
public:
	Any_Task() = default;
	explicit Any_Task(std::shared_ptr<Task_State> state) : state(std::move(state)) {}
	Any_Task(const Any_Task&) = default;
	Any_Task(Any_Task&&) = default;
	Any_Task& operator=(Any_Task other) noexcept
	{
		state.swap(other.state);
		return *this;
	}
	~Any_Task()
	{
		if (state && Task_State::stopping)
			StopWithHolder();
	}

	explicit operator bool() const { return state != nullptr; }
	bool IsDone() const { return !state || state->done; }
	void Stop() const
	{
		if (state)
			state->Stop();
	}

	// Rethrows the exception that ended the task, if it failed.
	void ThrowFailure() const
	{
		if (!state || !state->failure)
			return;
		state->isHeard = true;
		std::rethrow_exception(state->failure);
	}

	const std::shared_ptr<Task_State>& State() const { return state; }

protected:
	std::shared_ptr<Task_State> state;

private:
	void StopWithHolder();
};

template <typename T>
class Task_Promise;

// Work with a result. It may be stored and awaited several times: each time it gives the value, or throws the exception
// that ended it. It goes on whether or not it is awaited; a task that nobody will await is given to Forget. A failure
// that no code has received is reported when the last handle is gone.
//
// A coroutine must take its parameters by value, and a lambda that is a coroutine must capture nothing. The object that
// a coroutine works for is found among its parameters, "this" included:
//  - the function of a component ends silently when the component is destroyed;
//  - the function of an object that lives in a shared pointer (std::enable_shared_from_this) keeps the object alive.
// Stopping a task also stops the tasks that only it held, unless they work for another object.
template <typename T = void>
class [[nodiscard]] Task : public Any_Task
{
public:
	using promise_type = Task_Promise<T>;
	Task() = default;
	explicit Task(std::shared_ptr<Task_Value<T>> state) : Any_Task(std::move(state)) {}

	// The result of a task that is done.
	std::add_lvalue_reference_t<const T> Result() const
	{
		ThrowFailure();
		if constexpr (!std::is_void_v<T>)
			return *static_cast<const Task_Value<T>&>(*state).value;
	}
	// The same result, to keep: the last handle moves it out, others copy it.
	T Take() const
	{
		if constexpr (std::is_void_v<T>)
			Result();
		else if (!std::is_copy_constructible_v<T> || state.use_count() == 1)
			return std::move(const_cast<T&>(Result()));
		else if constexpr (std::is_copy_constructible_v<T>)
			return Result();
	}
};

template <typename T>
struct Task_Awaiter
{
	T task;

	bool await_ready() const { return task.IsDone(); }
	template <typename Promise>
	void await_suspend(std::coroutine_handle<Promise> waiting) const
	{
		task.State()->AddWaiter(waiting.promise().state);
	}
	auto await_resume() const
	{
		// Awaiting an Any_Task only waits for its end: it gives no result and throws no failure.
		if constexpr (!std::is_same_v<T, Any_Task>)
			return task.Take();
	}
};

template <typename T>
Task_Awaiter<Task<T>> operator co_await(Task<T> task)
{
	return {std::move(task)};
}
inline Task_Awaiter<Any_Task> operator co_await(Any_Task task)
{
	return {std::move(task)};
}

class Task_Promise_Base
{
public:
	std::suspend_never initial_suspend() const noexcept { return {}; }

protected:
	template <typename Parameter>
	void WorkFor(Task_State& state, Parameter& parameter)
	{
		if (state.object)
			return;
		if constexpr (std::is_base_of_v<Owner, Parameter>)
			state.BelongTo(parameter);
		else if constexpr (requires { parameter.weak_from_this(); })
		{
			keptAlive = parameter.weak_from_this().lock();
			state.object = keptAlive.get();
		}
	}

private:
	std::shared_ptr<const void> keptAlive;
};

template <typename T>
class Task_Promise_Result : public Task_Promise_Base
{
public:
	template <typename Value>
	void return_value(Value&& value)
	{
		state->value.emplace(std::forward<Value>(value));
	}
	std::shared_ptr<Task_Value<T>> state = std::make_shared<Task_Value<T>>();
};
template <>
class Task_Promise_Result<void> : public Task_Promise_Base
{
public:
	void return_void() const {}
	std::shared_ptr<Task_Value<void>> state = std::make_shared<Task_Value<void>>();
};

template <typename T>
class Task_Promise : public Task_Promise_Result<T>
{
public:
	template <typename... Parameters>
	explicit Task_Promise(Parameters&... parameters)
	{
		(this->WorkFor(*this->state, parameters), ...);
	}
	Task<T> get_return_object()
	{
		this->state->Start(std::coroutine_handle<Task_Promise>::from_promise(*this));
		return Task<T>(this->state);
	}
	std::suspend_never final_suspend() const noexcept
	{
		this->state->End(Task_State::Wake::in_this_step);
		return {};
	}
	void unhandled_exception() const { this->state->failure = std::current_exception(); }
};
