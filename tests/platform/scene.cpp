/*
 * Checks the life of nodes and their components, and the geometry and order of nodes. A Recorder
 * adds its node's name and the hook to one shared log, and can run one action from inside a chosen
 * hook. Take empties the log, so each expectation covers just what happened since the one before.
 * The geometry tests work on a canvas whose middle is at 540, 960 and where y grows upwards.
 */
#include "engine_test.h"

#include "platform/app/async.h"
#include "platform/scene/tween.h"
#include "platform/scene/view.h"

#include <gmock/gmock.h>

using testing::ElementsAre;

namespace
{
std::vector<std::string> calls;

// Logs the calls of its hooks, and runs an action in one of them.
class Recorder : public Component
{
public:
	void Parts(View_Parts& parts) override
	{
		// Makes the method reachable from markup as call("Press").
		parts.Call("Press", [this] { Note("Press"); });
	}
	void Created() override { Note("Created"); }
	void Enabled() override { Note("Enabled"); }
	void Disabled() override { Note("Disabled"); }
	void Started() override { Note("Started"); }
	void Update() override { Note("Update"); }
	void LateUpdate() override { Note("LateUpdate"); }
	void Destroyed() override { Note("Destroyed"); }

	// The log entry at which act runs, such as "a Created". Both are static because the action
	// must often be set before the component exists.
	static inline std::string when;
	static inline std::function<void()> act;

private:
	void Note(const std::string& hook)
	{
		// The entry is logged before the action runs, so that entries caused by the action come
		// after it. The action may destroy this component, so no member is used afterwards. It is
		// taken out of act before its call and runs once; a second match without a new act would
		// call an empty function, which throws.
		calls.push_back(GetNode().Name() + " " + hook);
		if (calls.back() == when)
			std::exchange(act, {})();
	}
};
const Component_Class<Recorder> registered;

std::vector<std::string> Take()
{
	return std::exchange(calls, {});
}
}

struct Scene : Engine_Test
{};

TEST_F(Scene, HooksRunInOrder)
{
	const Node view = Make(R"(Node {
		objectName: "a"; classes: ["Recorder"]
		Node { objectName: "b"; classes: ["Recorder"]; active: false }
	})");
	// An inactive node is created with its view, but is not enabled until it is switched on.
	EXPECT_THAT(Take(), ElementsAre("a Created", "b Created", "a Enabled"));
	engine->Frame(0.1);
	EXPECT_THAT(Take(), ElementsAre("a Started", "a Update", "a LateUpdate"));
	view.Find("b").SetActive(true);
	EXPECT_THAT(Take(), ElementsAre("b Enabled"));
	engine->Frame(0.1);
	// Each phase passes through all objects before the next begins, and a newcomer is started
	// before anyone's update.
	EXPECT_THAT(Take(), ElementsAre("b Started", "a Update", "b Update", "a LateUpdate", "b LateUpdate"));
	view.SetActive(false);
	// Hiding what is hidden calls no hook. The child is disabled with its parent but keeps its own
	// switch, as the check of b shows.
	view.SetActive(false);
	EXPECT_THAT(Take(), ElementsAre("a Disabled", "b Disabled"));
	EXPECT_TRUE(view.Find("b").IsActive());
	engine->Frame(0.1);
	// The view is already disabled, so destroying it doesn't call Disabled again.
	view.Destroy();
	EXPECT_THAT(Take(), ElementsAre("a Destroyed", "b Destroyed"));
	EXPECT_FALSE(view);
	EXPECT_EQ(SceneRoot().ChildCount(), 0);
}

TEST_F(Scene, AHookMayDestroyMoveOrHideAnything)
{
	const char* family = R"(Node {
		objectName: "a"; classes: ["Recorder"]
		Node { objectName: "b"; classes: ["Recorder"] }
		Node { objectName: "c"; classes: ["Recorder"] }
	})";
	Node view;
	Recorder::when = "a Created";
	// Make has not returned yet, so view is still empty and b must be found from the root.
	// Destroyed before its turn, b gets no hook at all.
	Recorder::act = [] { SceneRoot().Find("a/b").Destroy(); };
	view = Make(family);
	EXPECT_THAT(Take(), ElementsAre("a Created", "c Created", "a Enabled", "c Enabled"));

	Recorder::when = "a Disabled";
	// Moved out while its parent is being destroyed, c survives with its component and isn't even
	// disabled.
	Recorder::act = [&] { view.Find("c").SetParent(SceneRoot()); };
	view.Destroy();
	EXPECT_THAT(Take(), ElementsAre("a Disabled", "a Destroyed"));
	const Node saved = SceneRoot().Find("c");
	EXPECT_TRUE(saved.Get<Recorder>());

	Recorder::when = "c Disabled";
	// Destroyed inside its own Disabled, c must not be disabled a second time.
	Recorder::act = [&] { saved.Destroy(); };
	saved.SetActive(false);
	EXPECT_THAT(Take(), ElementsAre("c Disabled", "c Destroyed"));
	EXPECT_FALSE(saved);
	engine->Frame(0.1);
	EXPECT_THAT(Take(), ElementsAre());

	view = Make(family);
	Take();
	Recorder::when = "a Disabled";
	// A second Destroy from within the first changes nothing: each object still gets each hook
	// once.
	Recorder::act = [&] { view.Destroy(); };
	view.Destroy();
	EXPECT_THAT(
		Take(), ElementsAre("a Disabled", "b Disabled", "c Disabled", "a Destroyed", "b Destroyed", "c Destroyed"));
}

TEST_F(Scene, AViewIsDestroyedByItsOwnButton)
{
	// The button calls Press twice, but the first call destroys the view, so the second must not
	// arrive.
	const Node view = Make(R"(Node {
		objectName: "a"; classes: ["Recorder"]; sizeDelta: "100x100"
		Plain_Button { place: "fill"; onClicked: { call("Press"); call("Press") } }
	})");
	Recorder::when = "a Press";
	Recorder::act = [&] { view.Destroy(); };
	Take();
	engine->Tap({540, 960});
	EXPECT_THAT(Take(), ElementsAre("a Press", "a Disabled", "a Destroyed"));
	engine->Frame(0.1);
	engine->Tap({540, 960});
	EXPECT_THAT(Take(), ElementsAre());
}

TEST_F(Scene, AnElementLeavesItsViewAndLivesOn)
{
	const Node view = Make(R"(Node {
		objectName: "window"; classes: ["Recorder"]
		Node {
			objectName: "icon"; sizeDelta: "100x100"
			Node { objectName: "badge"; classes: ["Recorder"]; place: "fill" }
			Plain_Button { place: "fill"; onClicked: call("Press") }
		}
	})");
	const Node icon = view.Find("icon");
	const Node column = NewNode("column", SceneRoot());
	// The button in the icon stays bound to the view whose markup it came from: its tap still
	// reaches the window.
	icon.SetParent(column);
	Take();
	engine->Tap({540, 960});
	EXPECT_THAT(Take(), ElementsAre("window Press"));

	view.Destroy();
	engine->Frame(0.1);
	engine->Tap({540, 960});
	// With the window gone, the tap calls nothing, while the badge lives on under its new parent.
	EXPECT_THAT(Take(),
		ElementsAre("window Disabled", "window Destroyed", "badge Started", "badge Update", "badge LateUpdate"));
	EXPECT_EQ(icon.Find("badge").Size(), Vec2(100, 100));
	column.Destroy();
	EXPECT_THAT(Take(), ElementsAre("badge Disabled", "badge Destroyed"));
}

TEST_F(Scene, RectanglesFollowTheirAnchors)
{
	const Node view = Make(R"(Node {
		sizeDelta: "400x200"
		Node { objectName: "bar"; anchorMin: "0,0"; anchorMax: "0.5,1"; pivot: "0,0.5"; sizeDelta: "-20x-40"; anchoredPosition: "10,0" }
		Node { objectName: "corner"; place: "top right"; margin: 10; sizeDelta: "50x30" }
		Node { objectName: "strip"; place: "bottom stretch"; margin: 5; sizeDelta: "0x20" }
		Node { objectName: "all"; place: "fill"; margin: 7 }
	})");
	// Corner 0 is the lower left and corner 2 the upper right; the result is relative to the
	// view's lower left corner.
	const auto rect = [&](const char* name) {
		const auto corners = view.Find(name).WorldCorners();
		const Vec2 origin = view.WorldCorners()[0];
		return Rect{corners[0] - origin, corners[2] - corners[0]};
	};
	// The anchors span half of 400, so the width is 200 - 20 = 180, and the height is 200 - 40 =
	// 160. The pivot at the left edge is moved by 10, and 160 centred in 200 leaves 20 below.
	EXPECT_EQ(rect("bar"), (Rect{{10, 20}, {180, 160}}));
	EXPECT_EQ(rect("corner"), (Rect{{340, 160}, {50, 30}}));
	EXPECT_EQ(rect("strip"), (Rect{{5, 5}, {390, 20}}));
	EXPECT_EQ(rect("all"), (Rect{{7, 7}, {386, 186}}));

	const Node bar = view.Find("bar");
	EXPECT_EQ(bar.OffsetMin(), Vec2(10, 20));
	// The upper right corner, 190, 180, is measured from its anchor at 200, 200.
	EXPECT_EQ(bar.OffsetMax(), Vec2(-10, -20));
	// The size delta stays when an anchor moves: 400 - 20 = 380.
	bar.SetAnchorMax({1, 1});
	EXPECT_EQ(bar.Size(), Vec2(380, 160));
	bar.SetOffsetMin({0, 0});
	bar.SetOffsetMax({-100, -50});
	EXPECT_EQ(rect("bar"), (Rect{{0, 0}, {300, 150}}));
	bar.SetWidth(120);
	EXPECT_EQ(bar.Size(), Vec2(120, 150));
}

TEST_F(Scene, AnObjectKeepsItsPlaceInTheWorld)
{
	const Node turned = Make(R"(Node { sizeDelta: "200x100"; rotation: 90; scale: 2; anchoredPosition: "100,0" })");
	const Node icon = Make(R"(Node { sizeDelta: "20x10"; pivot: "0,0"; anchoredPosition: "-300,50" })");
	const auto near = [](Vec2 a, Vec2 b) { return std::abs(a.x - b.x) < 0.01 && std::abs(a.y - b.y) < 0.01; };
	// The offset of 10 is doubled by the scale and turned from right to up, so it ends 20 above
	// the centre at 640, 960.
	EXPECT_TRUE(near(turned.ToWorld({10, 0}), {640, 980}));
	EXPECT_TRUE(near(turned.FromWorld({640, 980}), {10, 0}));

	const auto corners = icon.WorldCorners();
	// With true the node keeps its place in the world and gets new local values. Without it, as
	// below, the local values stay: the rotation of -90 that balanced the parent's 90 remains.
	icon.SetParent(turned, true);
	for (int i = 0; i < 4; ++i)
		EXPECT_TRUE(near(icon.WorldCorners()[i], corners[i])) << i;
	EXPECT_TRUE(icon.ContainsWorldPoint({241, 1011}));
	icon.SetParent(SceneRoot());
	EXPECT_FLOAT_EQ(icon.Rotation(), -90);

	const Node mirror = Make(R"(Node { scaleX: -1; rotation: 20; anchoredPosition: "-30,50" })");
	const auto before = icon.WorldCorners();
	icon.SetParent(mirror, true);
	EXPECT_TRUE(near(icon.WorldCorners()[2], before[2]));
	icon.SetParent(SceneRoot(), true);
	EXPECT_TRUE(near(icon.WorldCorners()[2], before[2]));

	// Moved into a parent of scale 0, such as a window that is about to open, an element must keep its own scale.
	const Vec2 scale = icon.Scale();
	mirror.SetScale(0);
	icon.SetParent(mirror, true);
	EXPECT_EQ(icon.Scale(), scale);
	icon.SetParent(SceneRoot());

	icon.SetRotation(0);
	icon.SetWorldPosition({7, 8});
	icon.SetScale({-1, 1});
	// The pivot is the lower left corner, so mirroring puts the opposite corner 20 to the left and
	// 10 up: 7 - 20 = -13 and 8 + 10 = 18.
	EXPECT_TRUE(near(icon.WorldCorners()[2], {-13, 18}));
	EXPECT_TRUE(near(icon.Position(), Vec2{7, 8} - Vec2{540, 960}));
}

TEST_F(Scene, SiblingsKeepTheirOrder)
{
	const Node view = Make("Node { Node { objectName: 'a' } Node { objectName: 'b' } Node { objectName: 'c' } }");
	const auto names = [&] {
		std::string all;
		for (const Node& child : view.Children())
			all += child.Name();
		return all;
	};
	const Node a = view.Find("a");
	// The front is the end of the list of children, the back its beginning.
	a.MoveToFront();
	EXPECT_EQ(names(), "bca");
	a.SetIndex(1);
	EXPECT_EQ(names(), "bac");
	EXPECT_EQ(a.Index(), 1);
	view.Find("c").MoveToBack();
	EXPECT_EQ(names(), "cba");
	// Setting the parent that a node already has still moves it to the end.
	view.Find("b").SetParent(view);
	EXPECT_EQ(names(), "cab");
}

TEST_F(Scene, AnAnimatedViewIsDestroyed)
{
	const Node view = Make("Node { objectName: 'a'; classes: ['Recorder']; Node { objectName: 'b' } }");
	bool isComplete = false;
	FadeTo(view, 0, 1).OnComplete([&] { isComplete = true; });
	MoveTo(view.Find("b"), {100, 0}, 1).OnComplete([&] { isComplete = true; });
	CallLater(*view.Get<Recorder>(), 0.5, [&] { isComplete = true; });
	Advance(0.3);
	Recorder::when = "a Update";
	// Destroys the view from its own update at 0.3 seconds, before the delayed call and both
	// tweens are due. The two seconds that follow would let each of them finish, if any had
	// survived.
	Recorder::act = [&] { view.Destroy(); };
	Advance(2);
	EXPECT_FALSE(view);
	EXPECT_FALSE(isComplete);
	EXPECT_EQ(Take().back(), "a Destroyed");
}
