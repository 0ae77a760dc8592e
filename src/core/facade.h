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

// An object that the facade holds, and that sends notifications through it.
class Notifier : public std::enable_shared_from_this<Notifier>
{
public:
	explicit Notifier(Facade& facade) : facade(facade) {}
	virtual ~Notifier() = default;
	Notifier(const Notifier&) = delete;
	Notifier& operator=(const Notifier&) = delete;

	// Same as Facade::SendNotification.
	template <typename... Arguments>
	void SendNotification(Arguments&&... arguments) const;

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

// The controller of a view or of an outside service. Its constructor says what it hears, and what it does then:
//	Hear(Proxy_Loaded_Lobby_Books::BookDataChanged, [this](const Lobby_Book& book) { Refresh(book); });
class Mediator : public Notifier
{
public:
	Mediator(std::string mediatorName, Facade& facade) : Notifier(facade), mediatorName(std::move(mediatorName)) {}

	const std::string mediatorName;

	// Called when the mediator already hears its notifications.
	virtual void OnRegister() {}
	virtual void OnRemove() {}

protected:
	template <typename Body>
	void Hear(Topic<Body> topic, std::type_identity_t<std::function<void(const Body&)>> handle)
	{
		Add(topic,
			[handle = std::move(handle)](const Notification& notification) { handle(notification.Body<Body>()); });
	}
	// For handlers that need no body.
	void Hear(std::string_view name, std::function<void()> handle);
	void Hear(std::initializer_list<std::string_view> names, std::function<void()> handle);
	// For handlers that also need the notification's type.
	void Hear(std::string_view name, std::function<void(const Notification&)> handle) { Add(name, std::move(handle)); }

private:
	friend class Facade;
	struct Interest
	{
		std::string name;
		std::function<void(const Notification&)> handle;
	};
	void Add(std::string_view name, std::function<void(const Notification&)> handle);

	std::vector<Interest> interests;
	bool isRegistered = false;
};

// An action that runs whenever its notification is sent. One object serves all runs. Commands derive from Command<...>.
class Command_Simple : public Notifier
{
public:
	Command_Simple(std::string executeOnNotification, Facade& facade)
		: Notifier(facade), executeOnNotification(std::move(executeOnNotification))
	{}
	// A step of a macro, which no notification starts.
	explicit Command_Simple(Facade& facade) : Notifier(facade) {}

	const std::string executeOnNotification;

	virtual void Handle(const Notification& notification) = 0;
};

// A command whose notification carries a body of this type.
//	class Command_Show_Currency_Tip : public Command<Currency>
//	{
//	public:
//		explicit Command_Show_Currency_Tip(Facade& facade) : Command(Panel_Top_Menu::CounterPressed, facade) {}
//		void Execute(const Currency& currency) override;
//	};
template <typename Body = void>
class Command : public Command_Simple
{
public:
	Command(Topic<Body> topic, Facade& facade) : Command_Simple(topic, facade) {}
	explicit Command(Facade& facade) : Command_Simple(facade) {}

	virtual void Execute(const Body& body) = 0;
	void Handle(const Notification& notification) final { Execute(notification.Body<Body>()); }
};

// A command that needs no body, though its notification may have one.
template <>
class Command<void> : public Command_Simple
{
public:
	Command(std::string_view topic, Facade& facade) : Command_Simple(std::string(topic), facade) {}
	explicit Command(Facade& facade) : Command_Simple(facade) {}

	virtual void Execute() = 0;
	void Handle(const Notification&) final { Execute(); }
};

// A command made of steps. Its constructor adds them; they run in that order, each with the same notification. When one
// fails, the command ends there.
class Command_Macro : public Command_Simple
{
public:
	using Command_Simple::Command_Simple;

	void AddSubCommand(std::shared_ptr<Command_Simple> command) { subCommands.push_back(std::move(command)); }
	void Handle(const Notification& notification) override;

protected:
	virtual void Run(Command_Simple& step, const Notification& notification) { step.Handle(notification); }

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
	// Returns null and logs an error when there is none. Ask HasProxy first where that may happen.
	Proxy* GetProxy(std::string_view proxyName) const;
	bool HasProxy(std::string_view proxyName) const;

	// A second mediator of the same name is refused with a warning. A mediator that throws while it is registered is
	// removed again.
	void RegisterMediator(std::shared_ptr<Mediator> mediator);
	void RemoveMediator(std::string_view mediatorName);
	Mediator* GetMediator(std::string_view mediatorName) const;
	bool HasMediator(std::string_view mediatorName) const { return GetMediator(mediatorName); }

	// The model or the mediator of that name, or null.
	Notifier* FindObject(std::string_view name) const;

	// A later command for the same notification takes the place of the earlier one, also in the order of delivery.
	void RegisterCommand(std::shared_ptr<Command_Simple> command);
	void RemoveCommand(const Command_Simple& command);
	bool HasCommand(std::string_view notificationName) const;

	// Calls everyone who listens to the name, in the order of registration, before it returns. Listeners registered
	// during the delivery aren't called; a mediator removed during the delivery still is.
	void SendNotification(std::string_view name, Notification_Body body = {}, std::string_view type = {});
	template <typename Body, typename Given>
	void SendNotification(Topic<Body> topic, Given&& body, std::string_view type = {})
	{
		static_assert(!std::is_void_v<Body>, "the notification carries nothing");
		static_assert(std::convertible_to<Given, Body> ||
						  (std::same_as<Body, std::string> && std::convertible_to<Given, std::string_view>),
			"the notification carries another type");
		SendNotification(std::string_view(topic), Notification_Body(Body(std::forward<Given>(body))), type);
	}
	void SendNotification(Topic<> topic) { SendNotification(std::string_view(topic)); }
	template <typename Body>
	void SendNotification(Topic<std::optional<Body>> topic)
	{
		SendNotification(std::string_view(topic), Notification_Body(std::optional<Body>()));
	}
	template <typename Body>
	void SendNotification(Topic<Body>) = delete; // The topic needs a body.

	// Like SendNotification, but when a listener throws, that is reported and the next ones are still called.
	void SendToEach(Topic<> topic) { Deliver(topic, {}, {}, true); }
	template <typename Body>
	void SendToEach(Topic<Body> topic, const std::type_identity_t<Body>& body, std::string_view type = {})
	{
		Deliver(topic, Notification_Body(body), type, true);
	}

	// Removes all objects without calling their OnRemove, and stops the tasks of the models and mediators.
	void Clear();

private:
	struct Text_Hash : std::hash<std::string_view>
	{
		using is_transparent = void;
	};
	template <typename T>
	using Name_Map = std::unordered_map<std::string, T, Text_Hash, std::equal_to<>>;

	void Deliver(std::string_view name, Notification_Body body, std::string_view type, bool isEachGuarded);
	std::shared_ptr<Mediator> TakeOut(std::string_view mediatorName);

	// Observers are kept in the order of registration. One without a mediator stands for the notification's command.
	struct Observer
	{
		std::shared_ptr<Mediator> mediator;
		const Mediator::Interest* interest = nullptr;
	};
	using Observers = std::vector<Observer>;
	struct Listeners
	{
		std::shared_ptr<Observers> observers = std::make_shared<Observers>();
		std::shared_ptr<Command_Simple> command;

		Observers& ChangeObservers();
		void RemoveObserver(const Mediator* mediator);
	};

	Name_Map<std::shared_ptr<Proxy>> proxies;
	Name_Map<std::shared_ptr<Mediator>> mediators;
	// By the name of the notification. Entries are never removed, because deliveries and notifications point to them.
	Name_Map<Listeners> listeners;
};

template <typename... Arguments>
void Notifier::SendNotification(Arguments&&... arguments) const
{
	facade.SendNotification(std::forward<Arguments>(arguments)...);
}

[[noreturn]] void ThrowNotRegistered(std::string_view name);
[[noreturn]] void ThrowWrongClass(std::string_view name, const std::type_info& found, const std::type_info& wanted);

// The object that is registered under the given name, or null. Throws when it isn't a T, which may be an interface.
template <typename T>
T* FindAs(const Facade& facade, std::string_view name)
{
	Notifier* const object = facade.FindObject(name);
	T* const found = dynamic_cast<T*>(object);
	if (object && !found)
		ThrowWrongClass(name, typeid(*object), typeid(T));
	return found;
}

// The registered object of a class, or null. The class says its registered name: T::Name.
template <typename T>
T* Find(const Facade& facade)
{
	return FindAs<T>(facade, T::Name);
}

// The registered object of a class, which must be there.
template <typename T>
T& Get(const Facade& facade)
{
	if (T* found = Find<T>(facade))
		return *found;
	ThrowNotRegistered(T::Name);
}
