/*
 * Checks when the engine calls the hooks of a component. Each Recorder in a view appends its
 * node's name and the hook to one shared list, and Take empties that list, so an expectation
 * covers just what happened since the one before.
 */
#include "engine_test.h"

#include "platform/view.h"

#include <gmock/gmock.h>

using testing::ElementsAre;

namespace
{
std::vector<std::string> calls;

// Writes down its hooks, and does something in one of them.
class Recorder : public Component
{
public:
	void Parts(View_Parts& parts) override
	{
		parts.Call("Press", [this] { Note("Press"); });
	}
	void Created() override { Note("Created"); }
	void Enabled() override { Note("Enabled"); }
	void Disabled() override { Note("Disabled"); }
	void Started() override { Note("Started"); }
	void Update() override { Note("Update"); }
	void LateUpdate() override { Note("LateUpdate"); }
	void Destroyed() override { Note("Destroyed"); }

	// The entry, such as "a Update", at which `act` runs. Both are static because the engine
	// creates the recorders from the view's text. The empty default matches nothing, since an
	// entry contains a space.
	static inline std::string when;
	static inline std::function<void()> act;

private:
	void Note(const std::string& hook)
	{
		calls.push_back(GetNode().Name() + " " + hook);
		// `act` is taken out before it runs, so it can set a new one without destroying itself.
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
	// b is created although it is inactive, but not enabled.
	EXPECT_THAT(Take(), ElementsAre("a Created", "b Created", "a Enabled"));
	engine->Frame(0.1);
	// Started waits for the first frame after Enabled and comes just before the first Update.
	EXPECT_THAT(Take(), ElementsAre("a Started", "a Update", "a LateUpdate"));
	view.Find("b").SetActive(true);
	EXPECT_THAT(Take(), ElementsAre("b Enabled"));
	engine->Frame(0.1);
	// Both nodes finish Update before the first LateUpdate.
	EXPECT_THAT(Take(), ElementsAre("b Started", "a Update", "b Update", "a LateUpdate", "b LateUpdate"));
	view.SetActive(false);
	view.SetActive(false);
	EXPECT_THAT(Take(), ElementsAre("a Disabled", "b Disabled"));
	// IsActive tells the node's own setting, which hiding the parent leaves alone.
	EXPECT_TRUE(view.Find("b").IsActive());
	engine->Frame(0.1);
	view.Destroy();
	// The frame drawn while the view was hidden adds no entry, and Disabled does not come a second
	// time.
	EXPECT_THAT(Take(), ElementsAre("a Destroyed", "b Destroyed"));
	EXPECT_FALSE(view);
	EXPECT_EQ(SceneRoot().ChildCount(), 0);
}
