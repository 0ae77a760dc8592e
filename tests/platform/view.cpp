/*
 * Checks how component classes are tied to scenes written as markup. Shelf and Shelf_Row name what
 * they need in Parts, and their registration lets the markup put them on an element through
 * "classes". The tests build a scene with Make, reach the component through Get, and look at the
 * members that binding has filled or at what the markup's calls have changed. Faults found on the
 * way are collected, and TakeProblems hands them over in the order in which they arose.
 */
#include "platform/scene/view.h"
#include "platform/scene/ui.h"

#include "engine_test.h"
#include "platform/scene/view_sample.h"

using testing::Contains;
using testing::ElementsAre;
using testing::HasSubstr;

namespace
{
enum class Tab
{
	looks,
	books
};

class Shelf_Row : public Component
{
public:
	void Parts(View_Parts& parts) override { parts("name", name); }
	Node name;
};

class Shelf : public Component
{
public:
	void Parts(View_Parts& parts) override
	{
		parts("list", list);
		parts("first", first);
		// A vector takes every element of that name, so the view's two badges give a size of 2.
		// Having none at all is still an error.
		parts("badge", badges);
		parts("row", row);
		// The view has no ribbon, and binding succeeds all the same and leaves an empty Node.
		parts.Optional("ribbon", ribbon);
		parts.Value("capacity", capacity);
		parts.Value("isSmall", isSmall);
		parts.Value("title", title);
		parts.Value("target", target);
		// No property of this name is in the view, so the member keeps its initial 2.5 and nothing
		// is reported.
		parts.Value("notThere", notThere);
		// The markup passes a plain number: 1 arrives as Tab::books, because looks is 0.
		parts.Call("OnTab", [this](Tab newTab) { tab = newTab; });
		parts.Call("OnRename", [this](const std::string& text) { title = text; });
		parts.Call("OnPick", [this](Node node) { target = node; });
		// Throws on purpose: the text must end up among the problems, and the call that follows in
		// sample() must still run.
		parts.Call("OnFail", [] { throw std::runtime_error("the shelf fell down"); });
	}

	Node list;
	Ref<Shelf_Row> first;
	std::vector<Node> badges;
	Template row;
	Node ribbon;
	int capacity = 1;
	bool isSmall = false;
	std::string title;
	Node target;
	float notThere = 2.5;
	Tab tab = Tab::looks;
};
const Component_Class<Shelf> registeredShelf;
const Component_Class<Shelf_Row> registeredRow;

constexpr const char* view = R"(Node {
	objectName: "shelf"; classes: ["Shelf"]
	property int capacity: 12
	property bool isSmall: true
	property string title: "Roses"
	property Node target: list
	Node {
		id: list; objectName: "list"
		Node { objectName: "first"; classes: ["Shelf_Row"]; Node { objectName: "name" } }
		Template { objectName: "row"; Node { objectName: "copy"; classes: ["Shelf_Row"]; active: false; Node { objectName: "name" } } }
	}
	Node { objectName: "badge" }
	Node { objectName: "badge" }
})";
}

struct View : Engine_Test
{};

TEST_F(View, AClassIsBoundToItsFile)
{
	const Node shelf = Make(view);
	const auto window = shelf.Get<Shelf>();
	ASSERT_TRUE(window);
	EXPECT_EQ(window->list, shelf.Child(0));
	// There are several elements called "name"; a row has to get the one below its own element.
	EXPECT_EQ(window->first->name.Parent().Name(), "first");
	EXPECT_EQ(window->badges.size(), 2u);
	EXPECT_FALSE(window->ribbon);
	EXPECT_EQ(window->capacity, 12);
	EXPECT_TRUE(window->isSmall);
	EXPECT_EQ(window->title, "Roses");
	EXPECT_EQ(window->target, window->list);
	EXPECT_EQ(window->notThere, 2.5);

	// A copy of a hidden template starts hidden, and its references point into the copy.
	const Node copy = Instantiate(window->row, window->list);
	EXPECT_FALSE(copy.IsActive());
	EXPECT_EQ(copy.Get<Shelf_Row>()->name.Parent(), copy);
	// The hidden copy is left out unless true is passed. The row inside the Template is counted in
	// neither case, or the numbers would be higher.
	EXPECT_EQ(shelf.GetAllDown<Shelf_Row>().size(), 1u);
	EXPECT_EQ(shelf.GetAllDown<Shelf_Row>(true).size(), 2u);
	EXPECT_EQ(copy.GetUp<Shelf>(), window);

	// The handle is copied first, since window can't be used any more once the shelf is destroyed.
	const Template row = window->row;
	shelf.Destroy();
	engine->Frame(0.1);
	EXPECT_FALSE(window);
	// A Ref whose component is gone tests as false, and access through it throws instead of
	// reaching dead memory.
	EXPECT_THROW(window->title.clear(), std::logic_error);
	EXPECT_FALSE(Instantiate(row, SceneRoot()));
}

TEST_F(View, ControlsCallOperationsWithAValue)
{
	const Node shelf = Make(R"(Node {
		objectName: "shelf"; classes: ["Shelf"]
		Node { id: list; objectName: "list"; Node { objectName: "first"; classes: ["Shelf_Row"]; Node { objectName: "name" } } }
		Node { objectName: "badge" }
		Template { objectName: "row"; Node {} }
		function sample() { list.call("OnTab", 1); list.call("OnRename", "Lilies"); list.call("OnPick", list); list.call("OnFail"); list.call("OnNothing") }
	})");
	ShowSample(shelf);
	const auto window = shelf.Get<Shelf>();
	EXPECT_EQ(window->tab, Tab::books);
	EXPECT_EQ(window->title, "Lilies");
	EXPECT_EQ(window->target.Name(), "list");
	EXPECT_THAT(
		TakeProblems(), ElementsAre(HasSubstr("the shelf fell down"), HasSubstr("unknown operation OnNothing")));
}

TEST_F(View, WhatAFileLacksIsAnError)
{
	Make(R"(Node { objectName: "shelf"; classes: ["Shelf", "Cupboard"]; x: 5; Node { visible: false } })");
	const auto problems = TakeProblems();
	for (const char* problem : {"\"list\" as Shelf needs it", "\"first\"", "\"badge\"", "\"row\"", "Cupboard",
			 "not by x, y", "not by visible"})
		EXPECT_THAT(problems, Contains(HasSubstr(problem)));
	// Four required parts, one unknown class and two unknown properties make seven. The exact
	// number also shows that the ribbon, the values and the operations are not demanded.
	EXPECT_EQ(problems.size(), 7u);
}

TEST_F(View, APartThatIsMissingSaysSoWhenItIsUsed)
{
	const Node view = Make(R"(Node { objectName: "shelf"; Image { objectName: "icon" } })");
	const Node missing = view.Find("icon/name");
	const Text wrong = view.Find("icon").Get<Text>();
	EXPECT_FALSE(missing);
	EXPECT_FALSE(wrong);
	EXPECT_THAT(TakeProblems(), ElementsAre()) << "one may ask";
	// Looking for a missing part is silent; using it is what gets reported. SetText and IsActive
	// each give one problem with the path, and GetText on the icon gives the third, which names
	// the absent Text_Item.
	missing.Get<Text>().SetText("Lilies");
	EXPECT_FALSE(missing.IsActive());
	EXPECT_EQ(wrong.GetText(), "");
	EXPECT_THAT(TakeProblems(),
		ElementsAre(HasSubstr("shelf/icon/name"), HasSubstr("shelf/icon/name"), HasSubstr("Text_Item")));

	// Calls on a destroyed element are no error.
	const Node icon = view.Find("icon");
	view.Destroy();
	icon.SetActive(true);
	Text().SetText("Lilies");
}

TEST_F(View, ComponentsComeAndGoAtRunTime)
{
	const Node node = NewNode("row", SceneRoot());
	NewNode("name", node);
	// The child "name" has to exist already, because Add binds the parts at once.
	const auto row = node.Add<Shelf_Row>();
	EXPECT_TRUE(row->name);
	// Only the component goes; its element stays alive.
	row->Remove();
	EXPECT_FALSE(row);
	EXPECT_FALSE(node.Get<Shelf_Row>());
	EXPECT_TRUE(node);
}
