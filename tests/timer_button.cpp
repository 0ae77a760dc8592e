/*
 * Tests the widgets that show time running out, and the badge that flashes beside them. Each test
 * builds a small scene from markup, moves the clock on by fixed steps and compares positions,
 * fills or scales. The steps are chosen to fall within or just after an animation, so a changed
 * duration can break them.
 */
#include "ui/widgets/timer_button.h"

#include "engine_test.h"
#include "platform/scene/view.h"
#include "ui/widgets/countdown_ring.h"
#include "ui/widgets/notification_badge.h"

namespace
{
class Panel_Example : public Panel_UI_Timer_Button
{
public:
	std::shared_ptr<Mediator> GetMediator(Facade&) override { return nullptr; }
	void OnPressed() override {}
};
// Lets the markup below attach the class by its name.
const Component_Class<Panel_Example> registered;

// The lobby's places lie at height 0 and the story's at 400, with the outer ones 300 to the right.
// The position alone thus tells which pair was used.
constexpr char example[] = R"(Node {
	active: false
	classes: ["Panel_Example"]
	Node { objectName: "lobbyIn" }
	Node { objectName: "lobbyOut"; anchoredPosition: "300,0" }
	Node { objectName: "storyIn"; anchoredPosition: "0,400" }
	Node { objectName: "storyOut"; anchoredPosition: "300,400" }
	Node { objectName: "button"; anchoredPosition: "300,0"; Text { objectName: "timer" } }
})";
}

TEST_F(Engine_Test, ATimerButtonSlidesInAndLeavesTheSameWay)
{
	const Node view = Make(example);
	const Node button = view.Find("button");
	const auto panel = view.Get<Panel_UI_Timer_Button>();
	panel->SetTimer(std::chrono::hours(26));
	EXPECT_EQ(Text(button.Find("timer")).GetText(), "26:00:00");
	panel->SetTimer(std::chrono::milliseconds(-200));
	EXPECT_EQ(Text(button.Find("timer")).GetText(), "00:00:00") << "just over";

	// It stands where it would go, so it stays.
	panel->FadeOut();
	panel->FadeInStory();
	// The later call wins over the story: the button begins at the lobby's outer place and glides
	// to the inner one.
	panel->FadeInLobby();
	EXPECT_EQ(button.AnchoredPosition(), (Vec2{300, 0}));
	Advance(0.3);
	EXPECT_EQ(button.AnchoredPosition(), (Vec2{0, 0}));

	panel->FadeOut();
	Advance(0.1);
	panel->FadeInLobby();
	// The way out had run for only 0.1 s. Had its end survived the new call, it would have hidden
	// the view within this wait.
	Advance(0.4);
	EXPECT_TRUE(view.IsActive()) << "the way out was broken off";
	EXPECT_EQ(button.AnchoredPosition(), (Vec2{0, 0}));

	panel->FadeInStory();
	Advance(0.4);
	// The way out follows the last way in, so the button leaves through storyOut and not lobbyOut.
	panel->FadeOut();
	Advance(0.4);
	EXPECT_EQ(button.AnchoredPosition(), (Vec2{300, 400}));
	EXPECT_FALSE(view.IsActive());
}

TEST_F(Engine_Test, ATimerButtonWaitsOutsideTheScreen)
{
	const Node view = Make(R"(Timer_Button { active: false; classes: ["Panel_Example"] })");
	const Node button = view.Find("button");
	view.Get<Panel_UI_Timer_Button>()->FadeInLobby();
	// World positions are compared with the template's own places, so the test holds no matter
	// where the template puts them.
	EXPECT_EQ(button.WorldPosition(), view.Find("lobbyOut").WorldPosition());
	Advance(0.3);
	EXPECT_EQ(button.WorldPosition(), view.Find("lobbyIn").WorldPosition());
}

TEST_F(Engine_Test, ATimerFillsThePartThatIsSeen)
{
	const Node view = Make(R"(Node {
		Image { classes: ["Image_Timer_Fill"] }
		Image { classes: ["Image_Timer_Fill"]; property bool inverted: true }
	})");
	// Progress is limited to 0..1 and then mapped to 0.075..0.925: 0.5 gives 0.075 + 0.85 * 0.5 =
	// 0.5. The inverted image runs the other way, 0.925 - 0.85 * 0.25 = 0.7125. Reading the amount
	// undoes the mapping, so 2 comes back as 1 and 0.25 as 0.25.
	const struct
	{
		int child;
		float progress;
		float fill;
		float back;
	} cases[] = {{0, 2, 0.925f, 1}, {0, -1, 0.075f, 0}, {0, 0.5f, 0.5f, 0.5f}, {1, 0.25f, 0.7125f, 0.25f}};
	for (const auto& [child, progress, fill, back] : cases)
	{
		const auto timer = view.Child(child).Get<Image_Timer_Fill>();
		timer->SetFillAmount(progress);
		EXPECT_FLOAT_EQ(Image(view.Child(child)).Fill(), fill);
		EXPECT_FLOAT_EQ(timer->GetFillAmount(), back);
	}
}

TEST_F(Engine_Test, ACountdownRingEmptiesAndGoes)
{
	const Node ring = Make(R"(Node { active: false; classes: ["Animation_Timer"]; Image { objectName: "timer" } })");
	const auto timer = ring.Get<Animation_Timer>();
	EXPECT_EQ(ring.Alpha(), 0);
	timer->Start(10);
	Advance(5.3);
	EXPECT_EQ(ring.Alpha(), 1);
	// An even run from the call would leave 0.47 after 5.3 of 10 seconds, which the tolerance
	// rejects.
	EXPECT_NEAR(Image(ring.Child(0)).Fill(), 0.5f, 0.01);
	// Accepts 1.00 to 1.06, since the size may swing while the ring runs.
	EXPECT_NEAR(ring.Scale().x, 1.03, 0.03);
	Advance(5.5);
	EXPECT_FALSE(ring.IsActive());
	EXPECT_EQ(ring.Scale().x, 0.5f);
}

TEST_F(Engine_Test, ABadgeFlashesWhenAskedTo)
{
	const Node view = Make("Notification_Badge { active: false }");
	const auto badge = view.Get<Animation_Navigation_Notification>();
	// How large the halo gets in a round.
	const auto flash = [&](bool withFlash) {
		badge->SetActive(true, withFlash);
		float largest = 0;
		for (int i = 0; i < 150; ++i)
		{
			Advance(1. / 60);
			// The peak is kept because the halo may be small again when the 150 frames, 2.5
			// seconds, are over.
			largest = std::max(largest, view.Find("halo").Scale().x);
		}
		return largest;
	};
	EXPECT_EQ(flash(false), 1);
	EXPECT_GT(flash(true), 2.5f);
	// Asked without a flash again, the badge must not go on with the earlier one.
	EXPECT_EQ(flash(false), 1);
	// Hiding wins over the wish for a flash.
	badge->SetActive(false, true);
	EXPECT_FALSE(view.IsActive());
}
