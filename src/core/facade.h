#pragma once

#include "core/notification.h"

#include <concepts>
#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <unordered_map>
#include <vector>

class Facade;

// An object that lives in the facade and speaks through it.
class Notifier : public std::enable_shared_from_this<Notifier>
{
public:
	explicit Notifier(Facade& facade) : facade(facade) {}
	virtual ~Notifier() = default;
	Notifier(const Notifier&) = delete;
	Notifier& operator=(const Notifier&) = delete;

	void SendNotification(std::string_view name, Notification_Body body = {}, std::string_view type = {}) const;
	template <typename Body, typename Given>
	void SendNotification(Topic<Body> topic, Given&& body) const
	{
		static_assert(std::convertible_to<Given, Body>, "the notification carries another type");
		SendNotification(std::string_view(topic), Notification_Body(Body(std::forward<Given>(body))));
	}
	template <typename Body>
	void SendNotification(Topic<Body>) const = delete; // It has a body.
	void SendNotification(Topic<> topic) const { SendNotification(std::string_view(topic)); }

protected:
	Facade& facade;
};

// A model: it owns one piece of the game's state.
class Proxy : public Notifier
{
public:
	Proxy(std::string proxyName, Facade& facade) : Notifier(facade), proxyName(std::move(proxyName)) {}

	const std::string proxyName;

	virtual void OnRegister() {}
	virtual void OnRemove() {}
};

// The controller of a view or of an outside service. It hears the notifications that it lists.
class Mediator : public Notifier
{
public:
	Mediator(std::string mediatorName, Facade& facade) : Notifier(facade), mediatorName(std::move(mediatorName)) {}

	const std::string mediatorName;

	// The same names for as long as the mediator is registered.
	virtual std::vector<std::string> ListNotificationInterests() const;
	virtual void HandleNotification(const Notification& notification);
	// Runs when the mediator already hears its notifications.
	virtual void OnRegister() {}
	virtual void OnRemove() {}

protected:
	// In the constructor: what the mediator hears, and what it does then.
	//   Hear(Proxy_Loaded_Lobby_Books::BookDataChanged, [this](const Lobby_Book& book) { Refresh(book); });
	template <typename Body>
	void Hear(Topic<Body> topic, std::type_identity_t<std::function<void(const Body&)>> handle)
	{
		handlers.emplace_back(topic,
			[handle = std::move(handle)](const Notification& notification) { handle(notification.Body<Body>()); });
	}
	void Hear(std::initializer_list<std::string_view> names, std::function<void()> handle);
	void Hear(std::string_view name, std::function<void(const Notification&)> handle);

private:
	std::vector<std::pair<std::string, std::function<void(const Notification&)>>> handlers;
};

// An action that runs whenever its notification is sent. One object serves all runs.
class Command_Simple : public Notifier
{
public:
	Command_Simple(std::string executeOnNotification, Facade& facade)
		: Notifier(facade), executeOnNotification(std::move(executeOnNotification))
	{}
	// A step of a macro, which no notification starts.
	explicit Command_Simple(Facade& facade) : Notifier(facade) {}

	const std::string executeOnNotification;

	virtual void Execute(const Notification& notification) = 0;
};

// A command made of steps. Its constructor adds them; they run in that order, each with the same notification.
class Command_Macro : public Command_Simple
{
public:
	using Command_Simple::Command_Simple;

	void AddSubCommand(std::shared_ptr<Command_Simple> command) { subCommands.push_back(std::move(command)); }
	void Execute(const Notification& notification) override;

private:
	std::vector<std::shared_ptr<Command_Simple>> subCommands;
};

// The place where all parts of the game meet. It owns the models, the controllers and the commands, finds them by
// name and delivers the notifications between them. Only the game's thread uses it. A removed object lives on until the
// next frame, so that its own functions may remove it.
class Facade
{
public:
	static Facade& GetInstance();
	~Facade() { Clear(); }

	// A later model of the same name takes the place of the earlier one.
	void RegisterProxy(std::shared_ptr<Proxy> proxy);
	// Removing what is not there does nothing.
	void RemoveProxy(std::string_view proxyName);
	// Null when there is none, which is logged as an error: ask HasProxy first where that may be.
	Proxy* GetProxy(std::string_view proxyName) const;
	bool HasProxy(std::string_view proxyName) const;

	// The earlier mediator of a name stays: a second one is refused with a warning. One that fails on its way is taken
	// out.
	void RegisterMediator(std::shared_ptr<Mediator> mediator);
	void RemoveMediator(std::string_view mediatorName);
	Mediator* GetMediator(std::string_view mediatorName) const;
	bool HasMediator(std::string_view mediatorName) const { return GetMediator(mediatorName); }

	// A later command for the same notification takes the place of the earlier one, also in the order of delivery.
	void RegisterCommand(std::shared_ptr<Command_Simple> command);
	void RemoveCommand(const Command_Simple& command);
	bool HasCommand(std::string_view notificationName) const;

	// Tells everyone who listens to the name, in the order of registration, before it returns. Who begins to listen
	// during the delivery does not hear it; a mediator removed during the delivery still does.
	void SendNotification(std::string_view name, Notification_Body body = {}, std::string_view type = {});

	// Forgets all objects without telling them.
	void Clear();

private:
	struct Text_Hash : std::hash<std::string_view>
	{
		using is_transparent = void;
	};
	template <typename T>
	using Name_Map = std::unordered_map<std::string, T, Text_Hash, std::equal_to<>>;

	std::shared_ptr<Mediator> TakeOut(std::string_view mediatorName);

	// In the order of registration. An empty entry stands for the command of the notification.
	using Observers = std::vector<std::shared_ptr<Mediator>>;
	struct Topic
	{
		std::shared_ptr<Observers> observers = std::make_shared<Observers>();
		std::shared_ptr<Command_Simple> command;

		Observers& ChangeObservers();
		void RemoveObserver(const Mediator* mediator);
	};

	Name_Map<std::shared_ptr<Proxy>> proxies;
	Name_Map<std::shared_ptr<Mediator>> mediators;
	// By notification. Topics are never removed: deliveries and notifications point to them.
	Name_Map<Topic> topics;
};

[[noreturn]] void ThrowNotRegistered(std::string_view name);
[[noreturn]] void ThrowWrongClass(std::string_view name, const std::type_info& found, const std::type_info& wanted);

// The registered object of a class, or null. The class says its registered name: T::Name.
template <typename T>
T* Find(const Facade& facade)
{
	const auto object = [&] {
		if constexpr (std::derived_from<T, Proxy>)
			return facade.HasProxy(T::Name) ? facade.GetProxy(T::Name) : nullptr;
		else
			return facade.GetMediator(T::Name);
	}();
	T* const found = dynamic_cast<T*>(object);
	if (object && !found)
		ThrowWrongClass(T::Name, typeid(*object), typeid(T));
	return found;
}

// The registered object of a class, which must be there.
template <typename T>
T& Get(const Facade& facade)
{
	if (T* found = Find<T>(facade))
		return *found;
	ThrowNotRegistered(T::Name);
}
