/*
 * Checks the registry that holds proxies, mediators and commands and delivers notifications to
 * them. Most tests register listeners that write their names to one list, ring once and compare
 * who answered in which order. Handlers may register, remove, send or throw in the middle of a
 * delivery, and the tests settle what the other listeners then hear.
 */
#include "core/facade.h"

#include "core/notification_wait.h"
#include "engine_test.h"

#include <gmock/gmock.h>

using testing::ElementsAre;
using testing::HasSubstr;

namespace
{
class Proxy_Example : public Proxy
{
public:
	// Find and Get look an object up under this constant of its class, and errors quote it.
	static constexpr char Name[] = "ExampleProxy";
	explicit Proxy_Example(Facade& facade, int amount = 0) : Proxy(Name, facade), amount(amount) {}
	int amount;
};

class Mediator_Example : public Mediator
{
public:
	static constexpr char Name[] = "Mediator_Example";
	explicit Mediator_Example(Facade& facade) : Mediator(Name, facade) {}
};

// Does what the test gives it when it hears the notification "Ring".
class Listener : public Mediator
{
public:
	using Action = std::function<void(const Notification&)>;
	Listener(std::string name, Facade& facade, Action action) : Mediator(std::move(name), facade)
	{
		Hear("Ring", std::move(action));
	}
};

class Bell_Command : public Command<>
{
public:
	Bell_Command(Facade& facade, std::function<void()> action) : Command("Ring", facade), action(action) {}
	void Execute() override { action(); }
	std::function<void()> action;
};

// Mediators that log the notifications they receive in one list.
struct Facade_Test : Engine_Test
{
	Facade facade;
	std::vector<std::string> heard;

	// The name is noted before the given action runs, so whatever that action adds to the list
	// follows it.
	void Listen(const std::string& name, std::function<void()> then = [] {})
	{
		facade.RegisterMediator(std::make_shared<Listener>(name, facade, [this, name, then](const Notification&) {
			heard.push_back(name);
			then();
		}));
	}
	// Makes the command without registering it, so that the test decides its place in the order.
	std::shared_ptr<Command_Simple> Command(const std::string& name)
	{
		return std::make_shared<Bell_Command>(facade, [this, name] { heard.push_back(name); });
	}
	std::vector<std::string> Ring()
	{
		// Starts from an empty list, so each call shows one delivery. If a handler throws, nothing
		// is returned, but the names noted so far can still be read from heard.
		heard.clear();
		facade.SendNotification("Ring");
		return heard;
	}
};

std::string ErrorOf(const std::function<void()>& action)
{
	try
	{
		action();
	}
	catch (const std::exception& error)
	{
		return error.what();
	}
	// A missing exception turns into a text that fails the comparison, instead of passing unseen.
	return "no error";
}
}

TEST_F(Facade_Test, FindsObjectsByTheirClass)
{
	EXPECT_EQ(Find<Proxy_Example>(facade), nullptr);
	EXPECT_EQ(ErrorOf([&] { Get<Proxy_Example>(facade); }), "ExampleProxy is not registered");

	facade.RegisterProxy(std::make_shared<Proxy_Example>(facade, 1));
	// A second proxy of the same name replaces the first. Mediators behave the other way round and
	// keep the first.
	facade.RegisterProxy(std::make_shared<Proxy_Example>(facade, 2));
	EXPECT_EQ(Get<Proxy_Example>(facade).amount, 2);

	// Stands under the name of another class, so the lookup succeeds but the type does not fit.
	// That throws, whereas an unknown name gives null. The empty action is not called, as nothing
	// rings here.
	facade.RegisterMediator(std::make_shared<Listener>(Mediator_Example::Name, facade, nullptr));
	EXPECT_THAT(ErrorOf([&] { Find<Mediator_Example>(facade); }),
		testing::AllOf(HasSubstr("Listener, not a "), HasSubstr("Mediator_Example")));
}

TEST_F(Facade_Test, DeliversInTheOrderOfRegistration)
{
	Listen("before");
	const auto first = Command("first command");
	facade.RegisterCommand(first);
	Listen("after");
	EXPECT_THAT(Ring(), ElementsAre("before", "first command", "after"));

	// A command that replaces another takes over its place between the two listeners.
	facade.RegisterCommand(Command("second command"));
	EXPECT_THAT(Ring(), ElementsAre("before", "second command", "after"));

	// The first command was already replaced, yet passing it removes its successor: removal goes
	// by the notification's name. The third is therefore new and comes last.
	facade.RemoveCommand(*first);
	facade.RegisterCommand(Command("third command"));
	EXPECT_THAT(Ring(), ElementsAre("before", "after", "third command"));
}

TEST_F(Facade_Test, KeepsTheFirstMediatorOfAName)
{
	Listen("twin");
	facade.RegisterMediator(std::make_shared<Listener>("twin", facade, [](const Notification&) { FAIL(); }));
	EXPECT_THAT(TakeProblems(), ElementsAre("View already contains mediator: twin"));
	EXPECT_THAT(Ring(), ElementsAre("twin"));
	facade.RemoveMediator("twin");
	EXPECT_THAT(Ring(), ElementsAre());
}

TEST_F(Facade_Test, MayChangeDuringADelivery)
{
	// Removes itself and the next one, and brings in another, all while it handles the notification.
	Listen("first", [this] {
		// The receivers are settled when the delivery starts, so "second" is still called and
		// "late" has to wait for the next ring. The running handler must also survive its own
		// removal, as it goes on using its captures.
		facade.RemoveMediator("first");
		facade.RemoveMediator("second");
		Listen("late");
		heard.push_back("still here");
	});
	Listen("second");
	EXPECT_THAT(Ring(), ElementsAre("first", "still here", "second"));
	EXPECT_THAT(Ring(), ElementsAre("late"));
}

TEST_F(Facade_Test, LetsARemovedObjectFinish)
{
	auto model = std::make_shared<Proxy_Example>(facade);
	const std::weak_ptr<Proxy> watched = model;
	// The pointer is moved, so that the test itself does not keep the proxy alive and the weak
	// pointer shows when it ends.
	facade.RegisterProxy(std::move(model));
	facade.RemoveProxy(Proxy_Example::Name);
	EXPECT_FALSE(watched.expired());
	Advance(1 / 60.);
	EXPECT_TRUE(watched.expired());
}

TEST_F(Facade_Test, TakesOutAMediatorThatFailsToRegister)
{
	struct Broken : Listener
	{
		using Listener::Listener;
		void OnRegister() override { throw std::runtime_error("broken"); }
	};
	const auto fail = [](const Notification&) { FAIL(); };
	EXPECT_THROW(facade.RegisterMediator(std::make_shared<Broken>("broken", facade, fail)), std::runtime_error);
	EXPECT_FALSE(facade.HasMediator("broken"));
	// Fails the test if the handler of the broken mediator was left behind.
	Ring();
}

TEST_F(Facade_Test, ForgetsObjectsThatStillSpeakToIt)
{
	// Removes its observer from the facade when it is destroyed.
	struct Observing : Mediator_Example
	{
		using Mediator_Example::Mediator_Example;
		// Its destructor calls back into the facade while that is being cleared, or destroyed in
		// the case of shortLived below.
		const Observer_Notification observer{facade, {"Ring"}, [](const Notification&) { FAIL(); }};
	};
	facade.RegisterMediator(std::make_shared<Observing>(facade));
	facade.Clear();
	EXPECT_FALSE(facade.HasMediator(Mediator_Example::Name));
	Ring();

	Facade shortLived;
	shortLived.RegisterMediator(std::make_shared<Observing>(shortLived));
}

TEST_F(Facade_Test, DeliversAnInnerNotificationFirst)
{
	Listen("outer", [this] { facade.SendNotification("Inner"); });
	// Registered between the two listeners, but heard before "last" because the inner sending
	// finishes before the outer one goes on.
	const Observer_Notification inner(facade, {"Inner"}, [this](const Notification&) { heard.push_back("inner"); });
	Listen("last");
	EXPECT_THAT(Ring(), ElementsAre("outer", "inner", "last"));
}

TEST_F(Facade_Test, PassesAnErrorToTheSender)
{
	Listen("first", [] { throw std::runtime_error("broken"); });
	Listen("second");
	EXPECT_EQ(ErrorOf([this] { Ring(); }), "broken");
	// The error ends the delivery, so the second listener hears nothing.
	EXPECT_THAT(heard, ElementsAre("first"));
}

TEST_F(Facade_Test, MacroRunsItsStepsInOrder)
{
	const auto macro = std::make_shared<Command_Macro>("Ring", facade);
	macro->AddSubCommand(Command("one"));
	macro->AddSubCommand(Command("two"));
	facade.RegisterCommand(macro);
	EXPECT_THAT(Ring(), ElementsAre("one", "two"));
}

TEST(Notification, KeepsTheExactTypeOfItsBody)
{
	EXPECT_EQ(Notification("Bought", 3).Body<int>(), 3);
	EXPECT_EQ(Notification("Opened", "a literal").Body<std::string>(), "a literal");
	// Types must match exactly: an int is not converted to long. FindBody answers with null where
	// Body throws.
	EXPECT_EQ(Notification("Bought", 3).FindBody<long>(), nullptr);
	EXPECT_EQ(ErrorOf([] { Notification("Bought", 3).Body<std::string>(); }),
		"The notification Bought carries int where std::string is expected");
	EXPECT_EQ(ErrorOf([] { Notification("Closed").Body<bool>(); }),
		"The notification Closed carries no body where bool is expected");
	EXPECT_EQ(Notification("Closed").ToString(), "Notification Name: Closed\nBody:null\nType:null");
	EXPECT_EQ(Notification("Bought", 3, "key").ToString(), "Notification Name: Bought\nBody:3\nType:key");
}
