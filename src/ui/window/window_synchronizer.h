#pragma once

#include "ui/window/window_mediator.h"

#include <map>

// Remembers which windows are still opening or closing. Such a window ignores a second try, and back actions leave it
// alone.
class Mediator_Window_Synchronizer : public Mediator
{
public:
	static constexpr char Name[] = "SynchronizerMediator";
	explicit Mediator_Window_Synchronizer(Facade& facade) : Mediator(Name, facade) {}

	// Makes a window known, unlocked. One that is known keeps its lock.
	void Add(const Mediator_UI_Window& window);
	void AddAndLock(const Mediator_UI_Window& window);
	// Locking and unlocking an unknown window does nothing.
	void LockMediator_UI_Window(const Mediator_UI_Window& window);
	void UnLockMediator_UI_Window(const Mediator_UI_Window& window);
	bool IsLockedMediator_UI_Window(const Mediator_UI_Window& window) const;

private:
	using Window = std::weak_ptr<const Notifier>;
	std::map<Window, bool, std::owner_less<Window>> locks;
};
