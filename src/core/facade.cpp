/*
 * Keeps models and mediators by name and delivers notifications to their listeners. Registering a
 * mediator puts pointers to its interests into the lists of the names it hears; a command takes
 * one place in the same list, marked by a null mediator. A delivery walks the list as it was at
 * the start, so handlers may register and remove objects meanwhile. Removed or replaced objects
 * are held until a posted task has run.
 */
#include "core/facade.h"

#include "platform/app/async.h"
#include "platform/app/errors.h"
#include "platform/services/crash_report.h"

#include <algorithm>
#include <stdexcept>

namespace
{
// What a map holds under the name, or null.
auto FindIn(const auto& map, std::string_view name)
{
	const auto found = map.find(name);
	return found == map.end() ? nullptr : found->second.get();
}

// Lets go of an object in the next frame: one of its own functions may just be running.
void FreeLater(std::shared_ptr<Notifier> object)
{
	// The task's body is empty: it only owns the object, which is released together with the task.
	if (object)
		PostToMain([object = std::move(object)] {});
}

// Takes an object out of a map. Null when it holds none of that name.
template <typename Map>
typename Map::mapped_type TakeFrom(Map& map, std::string_view name)
{
	const auto found = map.find(name);
	if (found == map.end())
		return nullptr;
	// Moved out before the erase, so the object outlives its entry and the caller can still call
	// OnRemove on it.
	const auto object = std::move(found->second);
	map.erase(found);
	FreeLater(object);
	return object;
}
}

void Mediator::Hear(std::string_view name, std::function<void()> handle)
{
	Add(name, [handle = std::move(handle)](const Notification&) { handle(); });
}

void Mediator::Hear(std::initializer_list<std::string_view> names, std::function<void()> handle)
{
	for (const std::string_view name : names)
		Hear(name, handle);
}

void Mediator::Add(std::string_view name, std::function<void(const Notification&)> handle)
{
	// The listener lists point into `interests`. Growing the vector after registration could move
	// its elements and leave those pointers dangling.
	if (isRegistered)
		throw std::logic_error(mediatorName + " is registered already and can't begin to hear " + std::string(name));
	interests.push_back({std::string(name), std::move(handle)});
}

void Command_Macro::Handle(const Notification& notification)
{
	// By index, because a step may add others.
	for (std::size_t i = 0; i < subCommands.size(); i++)
		Run(*subCommands[i], notification);
}

Facade& Facade::GetInstance()
{
	// Never destroyed: what its objects use may be gone when the process ends.
	static Facade& instance = *new Facade;
	return instance;
}

void Facade::RegisterProxy(std::shared_ptr<Proxy> proxy)
{
	// For a new name the map first creates a null entry, which FreeLater ignores. A replaced model
	// gets no OnRemove.
	FreeLater(std::exchange(proxies[proxy->proxyName], proxy));
	proxy->OnRegister();
}

void Facade::RemoveProxy(std::string_view proxyName)
{
	if (const auto proxy = TakeFrom(proxies, proxyName))
		proxy->OnRemove();
}

Proxy* Facade::GetProxy(std::string_view proxyName) const
{
	const auto proxy = FindIn(proxies, proxyName);
	if (!proxy)
		EngineError("Proxy with a name of " + std::string(proxyName) + " not found");
	return proxy;
}

bool Facade::HasProxy(std::string_view proxyName) const
{
	return FindIn(proxies, proxyName);
}

void Facade::RegisterMediator(std::shared_ptr<Mediator> mediator)
{
	const std::string& name = mediator->mediatorName;
	if (!mediators.try_emplace(name, mediator).second)
		return EngineWarning("View already contains mediator: " + name);
	try
	{
		mediator->isRegistered = true;
		for (const auto& interest : mediator->interests)
			listeners[interest.name].ChangeObservers().push_back({mediator, &interest});
		mediator->OnRegister();
	}
	catch (...)
	{
		// This also works when only some interests were entered, because RemoveObserver ignores a
		// mediator that it can't find. OnRemove isn't called.
		TakeOut(name);
		throw;
	}
}

void Facade::RemoveMediator(std::string_view mediatorName)
{
	if (const auto mediator = TakeOut(mediatorName))
		mediator->OnRemove();
}

std::shared_ptr<Mediator> Facade::TakeOut(std::string_view mediatorName)
{
	const auto mediator = TakeFrom(mediators, mediatorName);
	// Each pass removes one entry, so a mediator that hears the same name twice is taken out by
	// two passes.
	if (mediator)
		for (const auto& interest : mediator->interests)
			listeners[interest.name].RemoveObserver(mediator.get());
	return mediator;
}

Mediator* Facade::GetMediator(std::string_view mediatorName) const
{
	return FindIn(mediators, mediatorName);
}

Notifier* Facade::FindObject(std::string_view name) const
{
	// Models come first: a mediator with the same name as a model can't be found here.
	if (Notifier* const proxy = FindIn(proxies, name))
		return proxy;
	return FindIn(mediators, name);
}

void Facade::RegisterCommand(std::shared_ptr<Command_Simple> command)
{
	const std::string& name = command->executeOnNotification;
	if (name.empty())
		throw std::logic_error("A command without a notification can only be a step of a macro");
	Listeners& heard = listeners[name];
	// Only the first command adds the empty observer that marks its place. With the order A,
	// command, B, a later command replaces just the pointer and still runs between A and B.
	if (!heard.command)
		heard.ChangeObservers().push_back({});
	FreeLater(std::exchange(heard.command, std::move(command)));
}

void Facade::RemoveCommand(const Command_Simple& command)
{
	const auto found = listeners.find(command.executeOnNotification);
	if (found == listeners.end() || !found->second.command)
		return;
	// Null matches the observer without a mediator, which is the command's place.
	found->second.RemoveObserver(nullptr);
	FreeLater(std::exchange(found->second.command, nullptr));
}

bool Facade::HasCommand(std::string_view notificationName) const
{
	const auto found = listeners.find(notificationName);
	return found != listeners.end() && found->second.command;
}

void Facade::SendNotification(std::string_view name, Notification_Body body, std::string_view type)
{
	Deliver(name, std::move(body), type, false);
}

void Facade::Deliver(std::string_view name, Notification_Body body, std::string_view type, bool isEachGuarded)
{
	const auto found = listeners.find(name);
	if (found == listeners.end())
		return;

	// Handlers may add names to the map meanwhile. That can invalidate the iterator but not
	// references to its entries, so `found` must not be used inside the loop.
	const Listeners& heard = found->second;
	const Notification notification(found->first, std::move(body), type);
	// Keeps the list and its mediators alive until the delivery is done.
	const std::shared_ptr<const Observers> observers = heard.observers;
	for (const Observer& observer : *observers)
	{
		// The command is looked up when its turn comes: if an earlier listener removed it, nothing
		// runs, and if one replaced it, the new one runs. The local copy keeps it alive during its
		// own call.
		const auto tell = [&] {
			if (observer.mediator)
				observer.interest->handle(notification);
			else if (const auto command = heard.command)
				command->Handle(notification);
		};
		// Without the guard, an exception ends the loop and reaches the sender.
		isEachGuarded ? Guarded(tell) : tell();
	}
}

void Facade::Clear()
{
	// The facade is emptied first, so that the destructors of its objects find nothing in it.
	const auto oldProxies = std::exchange(proxies, {});
	const auto oldMediators = std::exchange(mediators, {});
	// The entries stay and only their contents are reset, since a running delivery may still refer
	// to one.
	for (auto& [name, heard] : listeners)
		heard = {};
	// The tasks are stopped while the old maps still hold the objects. On return the mediators'
	// map is destroyed before the models' map.
	for (const auto& [name, proxy] : oldProxies)
		StopTasksOf(proxy.get());
	for (const auto& [name, mediator] : oldMediators)
		StopTasksOf(mediator.get());
}

// Returns the list to change: a copy while a delivery iterates over the current one.
Facade::Observers& Facade::Listeners::ChangeObservers()
{
	// A count of 1 means that only this entry holds the list. A delivery raises it to 2, and the
	// change then goes into a new vector, leaving the loop's iterators valid.
	if (observers.use_count() > 1)
		observers = std::make_shared<Observers>(*observers);
	return *observers;
}

void Facade::Listeners::RemoveObserver(const Mediator* mediator)
{
	auto& list = ChangeObservers();
	const auto found = std::ranges::find(list, mediator, [](const Observer& one) { return one.mediator.get(); });
	if (found != list.end())
		list.erase(found);
}

void ThrowNotRegistered(std::string_view name)
{
	throw std::logic_error(std::string(name) + " is not registered");
}

void ThrowWrongClass(std::string_view name, const std::type_info& found, const std::type_info& wanted)
{
	throw std::logic_error(
		"The object registered as " + std::string(name) + " is a " + TypeName(found) + ", not a " + TypeName(wanted));
}
