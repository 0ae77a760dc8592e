#pragma once

#include "platform/app/async.h"

// A lock that is taken and released by hand. Callers get it in the order in which they came. Where one function does
// both, use Lock itself, whose release can't be forgotten.
class Semaphore_Simple
{
public:
	// Completes when the caller holds the lock.
	Task<> WaitAsync() { return Take(lock, holder); }

	void Release()
	{
		if (!*holder)
			throw std::logic_error(
				"You're trying to release semaphore without awaiting it first. This is not allowed.");
		holder->reset();
	}

private:
	static Task<> Take(Lock lock, std::shared_ptr<Lock::Hold> holder) { *holder = co_await lock.Enter(); }

	Lock lock;
	std::shared_ptr<Lock::Hold> holder = std::make_shared<Lock::Hold>();
};
