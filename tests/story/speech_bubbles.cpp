/*
 * Checks that a speech bubble takes its sizes, position and padding from the settings and the type
 * of its speaker, and that a phone call shows the bubbles of its two speakers in turn.
 */
#include "engine_test.h"
#include "story/choices/call_conversation.h"
#include "story/scene/dialog_layout.h"

TEST_F(Engine_Test, ABubbleTakesTheMeasuresOfItsSpeaker)
{
	Settings_Dialog settings;
	settings.nameFont = "title";
	settings.nameFontSize = 44;
	settings.narratorMessageWight = 700;
	// The type decides which measures apply: 0 is used for another character and 2 for the
	// narrator. The name is the first child and the message the second, which is how the tests
	// reach them.
	const auto bubble = [this](int type) {
		return Make("Column { classes: ['Layout_Dialog']; property int type: " + std::to_string(type) +
					"; Text { objectName: 'Name'; text: 'Ada' } Text { objectName: 'message'; text: 'Here.' } }");
	};
	const auto part = [](const Node& view, std::size_t place) { return Text(view.Children()[place]); };

	const Node npc = bubble(0);
	npc.Get<Layout_Dialog>()->ApplySettings(settings);
	EXPECT_EQ(part(npc, 0).FontSize(), 44);
	EXPECT_EQ(part(npc, 0).SizeDelta(), Vec2(400, 77));
	EXPECT_EQ(npc.AnchoredPosition().y, -41.5f);
	EXPECT_EQ(Layout(npc).GetPadding().right, 60);

	const Node narrator = bubble(2);
	narrator.Get<Layout_Dialog>()->ApplySettings(settings);
	EXPECT_EQ(part(narrator, 1).SizeDelta().x, 700);
	EXPECT_EQ(narrator.AnchoredPosition().y, 0);
	EXPECT_EQ(Layout(narrator).GetPadding().right, 65);
	EXPECT_EQ(Layout(narrator).Spacing(), 18);

	// This bubble has no texts to lay out. That must lead to one reported problem and not to a
	// crash.
	Make("Column { classes: ['Layout_Dialog'] }").Get<Layout_Dialog>()->ApplySettings();
	EXPECT_EQ(TakeProblems().size(), 1u);
}

TEST_F(Engine_Test, OneOfTwoOnThePhoneIsHeardAtATime)
{
	const Node view = Instantiate(LoadTemplate("Call_Conversation"), SceneRoot());
	// A bubble counts as seen only when fully opaque and at full width, so each message gets a
	// second to finish its change.
	const auto isSeen = [&](std::size_t bubble) {
		const Node node = view.Children()[bubble];
		return node.IsActive() && node.Alpha() == 1 && node.Scale().x == 1;
	};
	const auto& talk = *view.Get<Converse_Program_Call>();
	talk.ShowMessage(CharacterType::Npc, "Where are you?");
	Advance(1);
	EXPECT_TRUE(isSeen(0));
	talk.ShowMessage(CharacterType::Player, "On the roof.");
	Advance(1);
	EXPECT_FALSE(isSeen(0));
	EXPECT_TRUE(isSeen(1));
	talk.ShowMessage(CharacterType::Narrator, "The line is dead.");
	Advance(1);
	EXPECT_TRUE(isSeen(1));
}
