/*
 * Plays a newcomer's tasks in one long test, from choices in a story to the last pack. The steps
 * build on each other: the tokens, claimed tasks and opened packs of one are the starting point of
 * the next. Later steps write to the saved record directly instead of playing on.
 */
#include "tasks/novice_tasks.h"

#include "game_test.h"
#include "player/playthrough_profile.h"
#include "story/choices/choices.h"
#include "wallet/currency_reward_window.h"
#include "wallet/wallet.h"

using testing::Optional;

TEST_F(Game_Test, NoviceTasksAreCountedAndClaimed)
{
	StartGameAndGoToLobby();
	const auto choose = [this](const char* id, int priceTier) {
		InkChoiceVO choice;
		choice.id = id;
		choice.priceTier = priceTier;
		facade.SendNotification(Command_Select_Choice_And_Continue::OnChoiceChosen, choice);
	};
	choose("WALTZ_CH01_00", 0);
	choose("waltz_kiss", 2);
	choose("waltz_kiss", 2);
	const auto& tasks = Get<Proxy_NoviceTask>(facade);
	EXPECT_THAT(tasks.NumberForBar(), Optional(1)) << "an opening is no choice";
	choose("waltz_stay", 0);
	// Three finished tasks and one pack make 4.
	EXPECT_THAT(tasks.NumberForBar(), Optional(4)) << "with the pack for three tasks";

	const auto tap = [this](const char* button) {
		engine->Tap(Seen(button).ToWorld({}));
		Advance(1);
	};
	const auto openPage = [this] {
		Get<Mediator_Navigation_Bar>(facade).GetWindow().OnTaskTabClicked();
		Advance(1);
	};
	openPage();
	engine->Tap(Seen("PackInfoButton").ToWorld({}));
	// Shorter than the second that tap waits, so that the window is hidden while the parcel is
	// still opening.
	Advance(0.3);
	auto& page = Get<Mediator_UI_NoviceTask_Window>(facade);
	page.SetWindowActive(false);
	page.SetWindowActive(true);
	Advance(1);
	ASSERT_TRUE(Seen("PackInfoButton")) << "another window covered the parcel before it opened";
	tap("PackInfoButton");
	EXPECT_EQ(Get<Proxy_Player_Monetary_Data>(facade).token(), 30);
	tap("rewardButton");
	tap("claimButton");
	EXPECT_EQ(Get<Proxy_Player_Monetary_Data>(facade).token(), 40);
	// Of the 4, the pack and one task are gone.
	EXPECT_THAT(tasks.NumberForBar(), Optional(2));

	VO_NoviceTask& record = Get<Proxy_Player_Playthrough_Progress>(facade).data.noviceTask;
	// Marks the tasks as claimed without paying for them.
	for (const Player_Task& task : tasks.GetTasks())
		record.claimedNovicetasks.push_back(task.name);
	EXPECT_TRUE(tasks.IsNoviceTaskExpire()) << "the daily tasks begin";
	EXPECT_THAT(tasks.NumberForBar(), Optional(0)) << "two packs are left";

	// Raises the progress far enough for both remaining packs to be due.
	for (VO_NoviceTask_Stage& entry : record.novicetaskStages)
		entry.stage = 30;
	for (const char* pack : {"the second", "the third, not what was in the second"})
	{
		// Leaves what the last pack opened, so that the next one has to be offered on a page
		// opened anew.
		facade.SendNotification(BackArea::BackAreaPressed);
		Advance(1);
		openPage();
		ASSERT_TRUE(Seen("PackInfoButton")) << pack;
		tap("PackInfoButton");
	}
}
