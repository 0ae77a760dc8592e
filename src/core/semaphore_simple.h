#pragma once

#include "platform/app/async.h"

// A lock that is taken and given back by hand, in the order in which the callers came. Where one function does both,
// Lock itself is safer: it can't be forgotten.
class Semaphore_Simple
{
public:
	// Done when the caller holds it.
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
