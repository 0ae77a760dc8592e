/*
 * Covers how pressable nodes get unique ids, how they react to a finger, and how helper classes
 * switch nodes or touches on and off. The tests build their scenes from markup and tap them
 * through the engine. Ids live in a lookup shared by all buttons, so several tests check what
 * happens to a name when its button is hidden. The last test follows a tap on empty ground into
 * the notifications that carry the story on.
 */
#include "core/notification_wait.h"
#include "platform/scene/view_sample.h"
#include "ui/effects/press_effects.h"
#include "ui/widgets/button_id.h"
#include "ui/widgets/object_groups.h"
#include "ui/widgets/text_widgets.h"

#include "window_test.h"

using testing::ElementsAre;

TEST_F(Engine_Test, ButtonsHaveNamesLikePaths)
{
	// The id joins the ids of the pressables above with slashes. The plain Node between them adds
	// nothing, and "buy" has no buttonId, so its objectName serves.
	const Node view = Make(R"(Node {
		Pressable {
			buttonId: "shop"
			Node {
				Pressable { objectName: "buy"; sizeDelta: "100x100" }
			}
		}
		Column {
			objectName: "rows"
			Template {
				objectName: "row"
				Pressable { buttonId: "claim" }
			}
		}
	})");
	ASSERT_TRUE(ButtonId::TryGetButton("shop/buy"));
	std::vector<std::string> pressed;
	Id_Clickable_Button::onButtonClick = [&](const auto& button) { pressed.push_back(button.GetButtonId()); };
	engine->Tap(Id_Clickable_Button::GetButtonById("shop/buy")->GetNode().ToWorld({}));
	EXPECT_THAT(pressed, ElementsAre("shop/buy"));
	// The hook is shared by all buttons and refers to a local vector, so it has to be cleared
	// before the test ends.
	Id_Clickable_Button::onButtonClick = {};

	ShowSample(view);
	ShowSample(view);
	ShowSample(view);
	const Node rows = view.Find("rows");
	// Rows made from one template get numbered ids, so the third row answers to "claim_3".
	EXPECT_TRUE(ButtonId::TryGetButton("claim_3"));
	// Hiding the second row frees its number, and the fourth row takes "claim_2" instead of a
	// number of its own at the end.
	rows.Child(1).SetActive(false);
	EXPECT_FALSE(ButtonId::TryGetButton("claim_2"));
	ShowSample(view);
	EXPECT_EQ(ButtonId::TryGetButton("claim_2")->GetNode(), rows.Child(3));
}

TEST_F(Engine_Test, TwoButtonsNeedTwoNames)
{
	const Node view = Make(R"(Node {
		Pressable { buttonId: "go" }
		Pressable { buttonId: "go" }
		Pressable {}
	})");
	EXPECT_THAT(TakeProblems(), ElementsAre("[Orvane] Duplicated button id go",
									"[Orvane] Button id is invalid ''. Name: Scene/Item/Pressable"));
	// The refused twin never owned the name, so hiding it must not take "go" away from the first
	// button.
	view.Child(1).SetActive(false);
	EXPECT_EQ(ButtonId::TryGetButton("go")->GetNode(), view.Child(0));
}

TEST_F(Engine_Test, AButtonGivesWayUnderTheFinger)
{
	const Node button = Make(R"(Pressable { buttonId: "go"; place: "center"; sizeDelta: "400x400" })");
	const Vec2 point = button.ToWorld({});
	engine->Press(point);
	Advance(0.2);
	EXPECT_NEAR(button.Scale().x, 0.96, 0.001);
	engine->Release(point);
	Advance(0.15);
	// After the release the button swings beyond its size and has settled on 1 a tenth of a second
	// later.
	EXPECT_GT(button.Scale().x, 1);
	Advance(0.1);
	EXPECT_EQ(button.Scale().x, 1);

	button.SetInteractable(false);
	engine->Press(point);
	Advance(0.2);
	EXPECT_EQ(button.Scale().x, 1);
	engine->Release(point);
}

TEST_F(Engine_Test, AButtonThatCantBePressedDoesNotShine)
{
	const TextButton button(Make(R"(Button { objectName: "go"; text: "Go"; Glare {} })"));
	EXPECT_EQ(button.caption.GetText(), "Go");
	// The Glare from the markup is taken as the last child, after the parts that the button brings
	// itself.
	const Node glare = button.Child(button.ChildCount() - 1);
	EXPECT_TRUE(glare.IsActive());
	button.SetInteractable(false);
	EXPECT_FALSE(glare.IsActive());
	button.SetInteractable(true);
	EXPECT_TRUE(glare.IsActive());
}

TEST_F(Engine_Test, SomeControlsAnswerOnceEachTimeTheyAreShown)
{
	for (const char* control :
		{R"(Plain_Button { classes: ["Off_Canvas_Group_Raycast_Auto"]; sizeDelta: "200x200" })",
			R"(Plain_Button { classes: ["Off_Image_Raycast_Auto"]; sizeDelta: "200x200"; onClicked: call("OnClick") })"})
	{
		const Button button(Make(control));
		int taps = 0;
		button.OnTap([&] { ++taps; });
		const Vec2 point = button.ToWorld({});
		Advance(1);
		// The first tap closes the control to touches, so the second finds nothing. Hiding and
		// showing it opens it for one more.
		engine->Tap(point);
		engine->Tap(point);
		EXPECT_EQ(taps, 1) << control;
		button.SetActive(false);
		button.SetActive(true);
		Advance(1);
		engine->Tap(point);
		EXPECT_EQ(taps, 2) << control;
		// The next control appears in the same place, and this one must not catch its taps.
		button.Destroy();
	}
}

TEST_F(Engine_Test, OneGroupOfAMasterIsSeen)
{
	const Node view = Make(R"(Node {
		Node { id: master; classes: ["Master_Game_Object_Group"] }
		Node { id: ribbon }
		Node { classes: ["Group_Game_Object"]; property Node master: master; property var objects: [ribbon] }
		Node { classes: ["Group_Game_Object"]; property Node master: master }
	})");
	// Child 0 is the master. The ribbon, child 1, follows the group that lists it in objects,
	// which is child 2.
	const auto look = [&] {
		return std::vector{view.Child(1).IsActive(), view.Child(2).IsActive(), view.Child(3).IsActive()};
	};
	// The groups start hidden although the markup doesn't say so. Enabling one then hides the
	// other together with its objects.
	EXPECT_THAT(look(), ElementsAre(false, false, false));
	view.Child(2).Get<Group_Game_Object>()->EnableGroup();
	EXPECT_THAT(look(), ElementsAre(true, true, false));
	view.Child(3).Get<Group_Game_Object>()->EnableGroup();
	EXPECT_THAT(look(), ElementsAre(false, false, true));
}

TEST_F(Window_Test, ATapOnTheGroundGoesOnWithTheStory)
{
	Make(R"(Image { place: "fill"; classes: ["Zone_Empty_Tap"] })");
	const Observer_Notification observer(facade,
		{Zone_Empty_Tap::OnActuallyTappedOnScreen, Zone_Empty_Tap::TryToContinueStory},
		[this](const Notification& notification) {
			// The pointer is tested first, so a notification without a bool is logged by its name
			// alone.
			const bool* isNearTop = notification.FindBody<bool>();
			heard.push_back(std::string(notification.name) + (isNearTop && *isNearTop ? " near the top" : ""));
		});
	const float height = SceneRoot().Size().y;
	// Heights count from the bottom, and the border lies between 0.89 and 0.91 of the screen.
	// Below it a tap is reported and continues the story; above it the tap is only reported.
	engine->Tap({100, height * 0.89f});
	engine->Tap({100, height * 0.91f});
	EXPECT_THAT(
		heard, ElementsAre("OnActuallyTappedOnScreen", "TryToContinueStory", "OnActuallyTappedOnScreen near the top"));
}
