#include "core/facade.h"

#include "platform/app/async.h"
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
	const auto object = std::move(found->second);
	map.erase(found);
	FreeLater(object);
	return object;
}
}

void Notifier::SendNotification(std::string_view name, Notification_Body body, std::string_view type) const
{
	facade.SendNotification(name, std::move(body), type);
}

std::vector<std::string> Mediator::ListNotificationInterests() const
{
	std::vector<std::string> names;
	for (const auto& [name, handle] : handlers)
		names.push_back(name);
	return names;
}

void Mediator::HandleNotification(const Notification& notification)
{
	for (const auto& [name, handle] : handlers)
		if (name == notification.name)
			return handle(notification);
}

void Mediator::Hear(std::initializer_list<std::string_view> names, std::function<void()> handle)
{
	for (const std::string_view name : names)
		handlers.emplace_back(name, [handle](const Notification&) { handle(); });
}

void Mediator::Hear(std::string_view name, std::function<void(const Notification&)> handle)
{
	handlers.emplace_back(name, std::move(handle));
}

void Command_Macro::Execute(const Notification& notification)
{
	// A step may add others.
	for (std::size_t i = 0; i < subCommands.size(); i++)
		subCommands[i]->Execute(notification);
}

Facade& Facade::GetInstance()
{
	// Never destroyed: what its objects use may be gone when the process ends.
	static Facade& instance = *new Facade;
	return instance;
}

void Facade::RegisterProxy(std::shared_ptr<Proxy> proxy)
{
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
		for (const auto& interest : mediator->ListNotificationInterests())
			topics[interest].ChangeObservers().push_back(mediator);
		mediator->OnRegister();
	}
	catch (...)
	{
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
	if (mediator)
		for (const auto& name : mediator->ListNotificationInterests())
			topics[name].RemoveObserver(mediator.get());
	return mediator;
}

Mediator* Facade::GetMediator(std::string_view mediatorName) const
{
	return FindIn(mediators, mediatorName);
}

void Facade::RegisterCommand(std::shared_ptr<Command_Simple> command)
{
	const std::string& name = command->executeOnNotification;
	if (name.empty())
		throw std::logic_error("A command without a notification can only be a step of a macro");
	Topic& topic = topics[name];
	if (!topic.command)
		topic.ChangeObservers().push_back(nullptr);
	FreeLater(std::exchange(topic.command, std::move(command)));
}

void Facade::RemoveCommand(const Command_Simple& command)
{
	const auto found = topics.find(command.executeOnNotification);
	if (found == topics.end() || !found->second.command)
		return;
	found->second.RemoveObserver(nullptr);
	FreeLater(std::exchange(found->second.command, nullptr));
}

bool Facade::HasCommand(std::string_view notificationName) const
{
	const auto found = topics.find(notificationName);
	return found != topics.end() && found->second.command;
}

void Facade::SendNotification(std::string_view name, Notification_Body body, std::string_view type)
{
	const auto found = topics.find(name);
	if (found == topics.end())
		return;

	const Topic& topic = found->second;
	const Notification notification(found->first, std::move(body), type);
	// Holds the list, and so everyone on it, until all have heard.
	const std::shared_ptr<const Observers> observers = topic.observers;
	for (const auto& mediator : *observers)
	{
		if (mediator)
			mediator->HandleNotification(notification);
		else if (const auto command = topic.command)
			command->Execute(notification);
	}
}

void Facade::Clear()
{
	// What an object does in its end finds the facade empty.
	const auto oldProxies = std::exchange(proxies, {});
	const auto oldMediators = std::exchange(mediators, {});
	for (auto& [name, topic] : topics)
		topic = {};
}

// The list as it may be changed: a copy while a delivery walks the present one.
Facade::Observers& Facade::Topic::ChangeObservers()
{
	if (observers.use_count() > 1)
		observers = std::make_shared<Observers>(*observers);
	return *observers;
}

void Facade::Topic::RemoveObserver(const Mediator* mediator)
{
	auto& list = ChangeObservers();
	const auto found = std::ranges::find(list, mediator, &std::shared_ptr<Mediator>::get);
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
