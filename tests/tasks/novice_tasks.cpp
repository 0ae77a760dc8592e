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
	EXPECT_THAT(tasks.NumberForBar(), Optional(4)) << "with the pack for three tasks";

	const auto tap = [this](const char* button) {
		engine->Tap(Seen(button).ToWorld({}));
		Advance(1);
	};
	Get<Mediator_Navigation_Bar>(facade).GetWindow().OnTaskTabClicked();
	Advance(1);
	tap("PackInfoButton");
	EXPECT_EQ(Get<Proxy_Player_Monetary_Data>(facade).token(), 30);
	tap("rewardButton");
	tap("claimButton");
	EXPECT_EQ(Get<Proxy_Player_Monetary_Data>(facade).token(), 40);
	EXPECT_THAT(tasks.NumberForBar(), Optional(2));

	auto& claimed = Get<Proxy_Player_Playthrough_Progress>(facade).data.noviceTask.claimedNovicetasks;
	for (const Player_Task& task : tasks.GetTasks())
		claimed.push_back(task.name);
	EXPECT_TRUE(tasks.IsNoviceTaskExpire()) << "the daily tasks begin";
	EXPECT_THAT(tasks.NumberForBar(), Optional(0)) << "two packs are left";
}
