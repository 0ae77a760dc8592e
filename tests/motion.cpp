/*
 * Plays QML animations through Motion and compares the animated node with values worked out from
 * the elapsed game time. All motions of the fixture move the same "lid".
 */
#include "engine_test.h"

#include "platform/app/clock.h"
#include "platform/scene/motion.h"
#include "platform/scene/tween.h"

namespace
{
struct Motions : Engine_Test
{
	// "open" lasts 1000 ms: 600 for the rotation, then 400 for the pause, with the 200 ms move
	// running beside it.
	Node view = Make(R"(Node {
		Node { id: lid; objectName: "lid" }
		Motion {
			objectName: "open"
			SequentialAnimation {
				NumberAnimation { target: lid; property: "rotation"; from: 10; to: 70; duration: 600 }
				ParallelAnimation {
					PauseAnimation { duration: 400 }
					PropertyAnimation { target: lid; property: "anchoredPosition"; from: "0,0"; to: "0,40"; duration: 200 }
				}
			}
		}
		Motion {
			objectName: "turn"; loops: -1
			NumberAnimation { target: lid; property: "rotation"; from: 0; to: 360; duration: 1000 }
		}
	})");
	Node lid = view.Find("lid");
	Motion open{view.Find("open")};
	Motion turn{view.Find("turn")};
};
}

TEST_F(Motions, FollowGameTime)
{
	EXPECT_EQ(lid.Rotation(), 0);
	open.Play();
	Advance(0.3);
	// Half of the 600 ms rotation: 10 + 60 / 2 = 40.
	EXPECT_NEAR(lid.Rotation(), 40, 0.5);
	EXPECT_NEAR(open.Progress(), 0.3, 0.01);
	SetTimeScale(0);
	Advance(1);
	EXPECT_NEAR(open.Progress(), 0.3, 0.01);
	SetTimeScale(1);
	open.SetSpeed(2);
	Advance(0.2);
	// At double speed 0.2 s count as 0.4, so progress is 0.7 and the move is half done.
	EXPECT_NEAR(lid.AnchoredPosition().y, 20, 1);
	Advance(0.15);
	EXPECT_EQ(open.Progress(), 1);
	EXPECT_FALSE(open.IsPlaying());
	EXPECT_EQ(lid.AnchoredPosition(), (Vec2{0, 40}));

	open.Rewind();
	EXPECT_EQ(lid.Rotation(), 10);
	EXPECT_EQ(lid.AnchoredPosition(), (Vec2{0, 0}));
	EXPECT_EQ(open.Progress(), 0);
}

TEST_F(Motions, MayRunWithoutEnd)
{
	turn.Play();
	Advance(2.25);
	// Two whole turns and a quarter.
	EXPECT_NEAR(lid.Rotation(), 90, 1);
	EXPECT_TRUE(turn.IsPlaying());
	turn.Stop();
	Advance(1);
	EXPECT_NEAR(lid.Rotation(), 90, 1);
	KillTweens(lid);
	turn.Play();
	Advance(0.5);
	// Play starts again from 0 and doesn't go on from 90.
	EXPECT_NEAR(lid.Rotation(), 180, 1);
}

TEST_F(Motions, AreNotFoundInOtherObjects)
{
	EXPECT_FALSE(Motion(lid));
	Motion(lid).Play();
	view.Destroy();
	open.Play();
	EXPECT_EQ(open.Progress(), 0);
	Advance(1);
}
