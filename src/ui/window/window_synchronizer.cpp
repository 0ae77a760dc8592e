/*
 * Keeps one lock flag per window in a map keyed by weak pointers, so a record never keeps its
 * window alive. Keys compare by owner, not by address, so a new window at a reused address isn't
 * taken for the old one.
 */
#include "ui/window/window_synchronizer.h"

#include "core/made_at_start.h"

static const Made_At_Start<Mediator_Window_Synchronizer> windowSynchronizer;

void Mediator_Window_Synchronizer::Add(const Mediator_UI_Window& window)
{
	// An expired key matches no living window and would stay for good, so each Add clears them out
	// first.
	std::erase_if(locks, [](const auto& entry) { return entry.first.expired(); });
	locks.try_emplace(window.weak_from_this(), false);
}

void Mediator_Window_Synchronizer::AddAndLock(const Mediator_UI_Window& window)
{
	Add(window);
	LockMediator_UI_Window(window);
}

void Mediator_Window_Synchronizer::LockMediator_UI_Window(const Mediator_UI_Window& window)
{
	if (const auto lock = locks.find(window.weak_from_this()); lock != locks.end())
		lock->second = true;
}

void Mediator_Window_Synchronizer::UnLockMediator_UI_Window(const Mediator_UI_Window& window)
{
	if (const auto lock = locks.find(window.weak_from_this()); lock != locks.end())
		lock->second = false;
}

bool Mediator_Window_Synchronizer::IsLockedMediator_UI_Window(const Mediator_UI_Window& window) const
{
	const auto lock = locks.find(window.weak_from_this());
	return lock != locks.end() && lock->second;
}
