/*
 * Stress test of the scene: components do random things to random objects from inside their hooks,
 * touches, tweens and routines. Each Restless follows its own state and reports a hook that comes
 * out of turn. The objects are shared in one static list, which the test refills and from which it
 * drops the dead before each frame. A limit on actions per frame ends the chains in which one hook
 * sets off another.
 */
#include "engine_test.h"

#include "platform/app/async.h"
#include "platform/app/device.h"
#include "platform/scene/layout.h"
#include "platform/scene/touch.h"
#include "platform/scene/tween.h"
#include "platform/scene/ui.h"
#include "platform/scene/view.h"

namespace
{
// Does something to a random object in each of its hooks, and checks that they come in order.
class Restless : public Component, public Press_Handler, public Tap_Handler, public Resize_Handler
{
public:
	void Created() override { Pass(State::none, State::created); }
	void Enabled() override { Pass(State::created, State::enabled); }
	void Started() override { Pass(State::enabled, State::enabled); }
	void Update() override { Pass(State::enabled, State::enabled); }
	void LateUpdate() override { Pass(State::enabled, State::enabled); }
	void Disabled() override { Pass(State::enabled, State::created); }
	void Destroyed() override { Pass(State::created, State::destroyed); }
	void Pressed(const Touch&) override { MayAct(); }
	void Released(const Touch&) override { MayAct(); }
	void Tapped(const Touch&) override { MayAct(); }
	void Resized() override { MayAct(); }

	// Between frames a component must be enabled exactly when it and all nodes above it are
	// switched on.
	bool IsInOrder() const { return (state == State::enabled) == (IsSwitchedOn() && GetNode().IsActiveInTree()); }
	Task<> Wander()
	{
		// The action stands in the loop's last part, so the routine waits before its first action
		// too.
		for (;; MayAct())
			co_await Frames(device::Random(1, 4));
	}
	// Static and free of members, because tweens and forgotten routines may call it after their
	// component is gone.
	static void MayAct();

	static inline std::vector<Node> objects;
	// Limits the actions, so that hooks that trigger other hooks come to an end.
	static inline int actsLeft = 0;

private:
	// The way is none, created, enabled, destroyed, with any number of changes between created and
	// enabled. An enabled component must be disabled before it can be destroyed.
	enum class State
	{
		none,
		created,
		enabled,
		destroyed
	};
	void Pass(State from, State to)
	{
		EXPECT_EQ(int(state), int(from)) << "on the way to " << int(to);
		// The new state is set before acting, because the action may call another hook of this
		// same component: Enabled may hide its own node, and Disabled then expects enabled.
		// Nothing is read after the action, which may have destroyed the component.
		state = to;
		MayAct();
	}
	State state = State::none;
};
const Component_Class<Restless> registered;

// The list must not be empty. The object may have been destroyed earlier in the same frame, as the
// dead are dropped only between frames.
Node AnyObject()
{
	return Restless::objects[std::size_t(device::Random(0, int(Restless::objects.size())))];
}

void AddFamily(const Node& parent)
{
	static const Template family = ParseTemplate(R"(import Game
		Column { classes: ["Restless"]
			Text { text: "words"; classes: ["Restless"] }
			Plain_Button { classes: ["Restless", "Restless"]; sizeDelta: "200x80"; active: false }
			Scroll_View { sizeDelta: "200x200"; Row { Node { classes: ["Restless"]; sizeDelta: "500x600" } } }
		})");
	for (const Node& node : Instantiate(family, parent).AllDown())
		Restless::objects.push_back(node);
}

void Restless::MayAct()
{
	// One call in ten acts, as long as the frame has actions left.
	if (actsLeft <= 0 || device::Random(0, 10) > 0)
		return;
	// Counted before the action, which can come back here through the hooks it calls.
	--actsLeft;
	const Node node = AnyObject();
	const auto component = node.Get<Restless>();
	// These capture local variables by reference, so they must run before this method returns.
	// What runs later, such as a tween's callback, gets MayAct itself instead.
	const std::function<void()> acts[] = {
		[&] { AddFamily(node); },
		[&] { node.Destroy(); },
		[&] { node.SetActive(!node.IsActive()); },
		[&] { node.SetIndex(device::Random(-1, 4)); },
		[&] { node.Add<Restless>(); },
		[&] { LayoutNow(node); },
		[&] { TapOn(node); },
		[&] { MoveTo(node, {5, 5}, 0.05).OnStart(MayAct).OnComplete(MayAct).OnKill(MayAct); },
		[&] { Sequence(node).Append(ScaleTo(AnyObject(), 1.1f, 0.05)).AppendCall(MayAct).OnComplete(MayAct); },
		[&] { device::Random(0, 2) ? KillTweens(node) : CompleteTweens(node); },
		[&] { component ? component->SwitchOn(!component->IsSwitchedOn()) : void(); },
		[&] { component ? component->Remove() : void(); },
		[&] { component ? CallLater(*component, 0.05, MayAct) : void(); },
		[&] { component ? void(StartRoutine(*component, component->Wander())) : void(); },
		[&] { component ? Forget(component->Wander()) : void(); },
	};
	acts[device::Random(0, int(std::size(acts)))]();
}
}

TEST_F(Engine_Test, AnythingMayHappenInAHook)
{
	for (const std::uint64_t seed : {1, 2, 3})
	{
		// Fixed seeds make a failure repeatable, and the message below names the seed and the
		// frame.
		device::SeedRandom(seed);
		const Node top = Make("Node {}");
		for (int frame = 0; frame < 200; ++frame)
		{
			std::erase_if(Restless::objects, [](const Node& object) { return !object; });
			while (Restless::objects.size() < 100)
				AddFamily(top);
			Restless::actsLeft = 30;
			engine->Tap({device::Random(0.f, 1080.f), device::Random(0.f, 1920.f)});
			engine->Frame(1 / 60.);
			for (const auto& component : top.GetAllDown<Restless>(true))
				ASSERT_TRUE(component->IsInOrder()) << "seed " << seed << ", frame " << frame;
			// Stops the actions, so that the check above is not disturbed and the final
			// destruction sets off nothing new.
			Restless::actsLeft = 0;
		}
		top.Destroy();
		engine->Frame(1);
	}
	// The list is static and would otherwise keep its nodes beyond this test.
	Restless::objects.clear();
}
