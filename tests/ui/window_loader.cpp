/*
 * Checks how a window is placed from a template and registered with its mediator. The example
 * window and mediator note the steps and can be told to fail. PlaceWindow initialises the window,
 * asks it for its mediator and registers that; the tests check what remains when the name is taken
 * or registration throws. LoadAndRegisterWindowIfNotPresent is checked with a source that has no
 * view.
 */
#include "ui/window/window_loader.h"

#include "engine_test.h"
#include "platform/scene/view.h"
#include "ui/window/common_canvas.h"
#include "ui/window/window.h"

#include <gmock/gmock.h>

using testing::ElementsAre;

namespace
{
struct Mediator_Example : Mediator
{
	static constexpr char Name[] = "Mediator_Example";
	static constexpr Window_Source source{"UINowhere"};
	using Mediator::Mediator;
	void OnRegister() override
	{
		if (fails)
			throw std::runtime_error("broken");
	}
	// Static, because PlaceWindow creates the mediator and the test has no instance to set it on.
	// It outlives the test, so whoever sets it has to set it back.
	static inline bool fails = false;
};

struct Window_Example : UIWindow
{
	// Records whether the node was already visible at this moment, which depends on the last
	// argument of PlaceWindow.
	void Init(Facade&) override { steps.push_back(GetNode().IsActive() ? "init shown" : "init hidden"); }
	std::shared_ptr<Mediator> GetMediator(Facade& facade) override
	{
		steps.push_back("mediator");
		return std::make_shared<Mediator_Example>(Mediator_Example::Name, facade);
	}
	static inline std::vector<std::string> steps;
};
const Component_Class<Window_Example> registered;

struct Window_Loader : Engine_Test
{
	Facade facade;
	const Node parent = NewNode("windows", SceneRoot());
	const Template view = ParseTemplate("import Game\nNode { classes: [\"Window_Example\"] }");
};
}

TEST_F(Window_Loader, PlacesAWindowHidden)
{
	// The list is static and may hold steps of an earlier test.
	Window_Example::steps.clear();
	const auto mediator = PlaceWindow(facade, view, parent, false);
	EXPECT_EQ(mediator, Find<Mediator_Example>(facade));
	EXPECT_THAT(Window_Example::steps, ElementsAre("init hidden", "mediator"));
	EXPECT_FALSE(parent.Child(0).IsActive());

	// A second copy of the window is discarded.
	EXPECT_EQ(PlaceWindow(facade, view, parent, true), mediator);
	EXPECT_EQ(parent.ChildCount(), 1);
	// The caller gets the mediator that was there before, not a null pointer, and the duplicate is
	// reported.
	EXPECT_THAT(TakeProblems(), ElementsAre("View already contains mediator: Mediator_Example"));
}

TEST_F(Window_Loader, LeavesNothingOfAWindowThatFails)
{
	Mediator_Example::fails = true;
	EXPECT_THROW(PlaceWindow(facade, view, parent, true), std::runtime_error);
	// Reset before the checks, so that a failing check cannot carry the setting into other tests.
	Mediator_Example::fails = false;
	EXPECT_FALSE(facade.HasMediator(Mediator_Example::Name));
	EXPECT_EQ(parent.ChildCount(), 0);
}

TEST_F(Window_Loader, LogsAMissingView)
{
	const Node canvas =
		Make("Node { classes: ['UIRoot']\nNode { objectName: 'recallMode' }\nNode { objectName: 'uiRoot' } }");
	facade.RegisterMediator(std::make_shared<Mediator_Common_Canvas>(*canvas.Get<UIRoot>(), facade));
	// A missing view does not throw: the result is null, and the problem names the mediator and
	// its source.
	EXPECT_EQ(LoadAndRegisterWindowIfNotPresent<Mediator_Example>(facade), nullptr);
	EXPECT_THAT(TakeProblems(), ElementsAre("[Orvane] [LoadAndRegisterWindowIfNotPresent] Mediator_Example, UINowhere, "
											"err: there is no such view"));

	const auto mediator = PlaceWindow(facade, view, parent, true);
	// The view is still missing, but a registered mediator is returned without trying to load it.
	EXPECT_EQ(LoadAndRegisterWindowIfNotPresent<Mediator_Example>(facade), mediator);
}
