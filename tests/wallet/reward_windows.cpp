/*
 * Checks the windows and animations that show a player what was won, from a single counted reward
 * to a list, a story gift or a task's payment. Tests place a window, show it with an old and a new
 * balance or with a list, and let time pass to check the texts, the stack and the callbacks. The
 * callback carries the flow of the game onwards, so much here is about it coming once, and at the
 * right moment. Animations without a window of their own are checked directly on their view.
 */
#include "wallet/reward_windows.h"

#include "core/notification_wait.h"
#include "core/time/main_loop.h"
#include "lobby/suggestions/free_day_key_window.h"
#include "story/choices/random_reward.h"
#include "story_scene_test.h"
#include "tasks/player_task.h"
#include "wallet/currency_reward_window.h"
#include "wallet/diamond_animation.h"
#include "wallet/reward_items.h"

using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;
using namespace std::chrono_literals;

namespace
{
struct Reward_Windows : Story_Scene_Test
{
	Mediator_UI_Reward_Animation_Window& PlaceReward(std::string_view currency)
	{
		return Place<Mediator_UI_Reward_Animation_Window>(Format("Window_UI_{0}_Reward_Animation", currency));
	}
	std::string Shown(std::string_view name, std::string_view in = {}) const
	{
		// Looks through the whole scene if no part is named, so a text name that occurs twice
		// needs the second argument.
		return Text(Part(name, in.empty() ? SceneRoot() : Part(in))).GetText();
	}
};
}

TEST_F(Reward_Windows, CountUpToTheNewBalance)
{
	struct Case
	{
		RewardType type;
		const char* view;
		// Balances before and after, not the amount won; the window shows the difference, such as
		// 300 - 10 = 290 for tokens.
		int from;
		int to;
	};
	// The windows are not called directly: the command picks the one that fits the type in the
	// notification.
	facade.RegisterCommand(std::make_shared<Command_Show_Reward_Animation>(facade));
	for (const Case& reward :
		{Case{RewardType::Diamonds, "Diamonds", 5, 6}, Case{RewardType::Keys, "Keys", 0, 7},
			Case{RewardType::Token, "Token", 10, 300}, Case{RewardType::quantaofuzhuang_piaos, "Outfit_Tickets", 1, 12},
			Case{RewardType::lifa_piaos, "Haircut_Tickets", 3, 3},
			Case{RewardType::xuanze_piaos, "Choice_Tickets", 0, 20}})
	{
		const auto& window = PlaceReward(reward.view);
		facade.SendNotification(Command_Show_Reward_Animation::ShowRewardAnimation,
			Config_Reward_Animation{reward.type, reward.from, reward.to, Hear(reward.view)});
		Advance(1);
		EXPECT_EQ(Shown("rewardText"), std::to_string(reward.to - reward.from));
		// The reward is shown first while the counter keeps the old balance; it has reached the
		// new one 3.9 s after the start.
		EXPECT_EQ(Shown("amount", "topMenuCounter"), std::to_string(reward.from));
		Advance(2.9);
		EXPECT_EQ(Shown("amount", "topMenuCounter"), std::to_string(reward.to));
		EXPECT_TRUE(stack->IsTopStackWindow(window));
		EXPECT_THAT(heard, IsEmpty());
		Advance(1);
		EXPECT_THAT(std::exchange(heard, {}), ElementsAre(reward.view));
		EXPECT_FALSE(stack->HasSomeWindow());
		// The next window has texts of the same names, and Shown searches the scene for them.
		facade.RemoveMediator(window.mediatorName);
	}
	facade.SendNotification(Command_Show_Reward_Animation::ShowRewardAnimation,
		Config_Reward_Animation{RewardType::None, 0, 1, Hear("nothing to see")});
	// An unknown type has nothing to show, but the callback still runs, or whoever waits for it
	// would be stuck.
	EXPECT_THAT(heard, ElementsAre("nothing to see"));
	EXPECT_THAT(TakeProblems(), ElementsAre(HasSubstr("Unknown config type")));
}

TEST_F(Reward_Windows, GoOnOnceHoweverTheyEnd)
{
	auto& window = PlaceReward("Diamonds");
	// While the reward appears, flies and is counted, and while the window closes.
	for (const double moment : {0.1, 2., 2.3, 3.5})
	{
		window.Show(0, 30, Hear("closed"));
		Advance(moment);
		facade.SendNotification(BackArea::BackAreaPressed);
		// The callback comes with the tap itself, not after the closing animation.
		EXPECT_THAT(std::exchange(heard, {}), ElementsAre("closed"));
		EXPECT_FALSE(Part("topMenuCounter").IsActiveInTree());
	}
	// Time for anything left over from the closed rounds. A second "closed" would show up in the
	// next check of heard.
	Advance(5);

	window.Show(0, 30, Hear("replaced"));
	Advance(2);
	window.Show(30, 40, Hear("finished"));
	// Showing the window again settles the earlier callback at once; it is neither lost nor
	// delayed.
	EXPECT_THAT(heard, ElementsAre("replaced"));
	Advance(5);
	EXPECT_THAT(heard, ElementsAre("replaced", "finished"));
	EXPECT_FALSE(stack->HasSomeWindow());
}

TEST_F(Reward_Windows, DiamondsBurstOutWhereThereIsNoCounter)
{
	const Node view = Make("Diamond_Burst {}");
	const auto burst = view.Get<Animation_Base_Reward>();
	burst->Show(10, 70, Hear("aborted"));
	// While the large diamond jumps, and while it fades.
	for (const double moment : {2., 3.6})
	{
		burst->Show(10, 70, Hear("aborted"));
		Advance(moment);
		EXPECT_EQ(Text(view.Find("plusRoot/plusText")).GetText(), "+60");
		// Unlike closing a reward window, Abort drops the callback: "aborted" is missing from
		// heard at the end.
		burst->Abort();
		EXPECT_FALSE(view.IsActive() || burst->isRunning());
	}
	burst->Show(70, 75, Hear("arrived"));
	Advance(3.5);
	EXPECT_EQ(view.Find("bigDiamond").Position(), view.Find("endPosition").Position());
	// The diamond has arrived after 3.5 s, but the animation still has to end before the callback
	// may run.
	EXPECT_TRUE(burst->isRunning());
	Advance(1);
	EXPECT_THAT(heard, ElementsAre("arrived"));
	EXPECT_FALSE(view.IsActive() || burst->isRunning());
}

TEST_F(Reward_Windows, DiamondsFlyOneByOneIntoACounterOfTheirOwn)
{
	const Node view = Make("Diamond_Flight {}");
	const auto flight = view.Get<Animation_Base_Reward>();
	const Node counter = view.Find("diamondsTopMenuCanvasGroup");
	flight->Show(10, 13, Hear("aborted"));
	Advance(1.3);
	// Two of the three diamonds have landed after 1.3 s, and the counter goes up by one with each.
	EXPECT_EQ(Text(counter.Find("diamondsQuantityText")).GetText(), "12");
	flight->Abort();
	EXPECT_EQ(counter.Alpha(), 0);
	// A gain of nothing must still call back.
	flight->Show(13, 13, Hear("nothing came"));
	Advance(0.2);
	flight->Show(13, 16, Hear("arrived"));
	Advance(2);
	EXPECT_THAT(heard, ElementsAre("nothing came", "arrived"));
	EXPECT_EQ(Text(counter.Find("diamondsQuantityText")).GetText(), "16");
	EXPECT_FALSE(flight->isRunning() || counter.Alpha() > 0);
}

TEST_F(Reward_Windows, ACounterAtTheSideLeavesWhenItHasCounted)
{
	// The counter starts at 70, between its places at 0 and 200, so both movements can be seen.
	// The particles do not start by themselves, so playing them is the work of OnCountFinish.
	const Node view = Make(R"(Node {
		classes: ["Counter_Side_Icon"]
		Node { objectName: "anchorIn" }
		Node { objectName: "anchorOut"; anchoredPosition: "200,0" }
		Node {
			objectName: "self"
			anchoredPosition: "70,0"
			Image { objectName: "icon" }
			Text { objectName: "amount" }
			Particles { objectName: "particles"; playsWhenShown: false }
		}
	})");
	const Node counter = view.Find("self");
	view.Get<Counter_Top_Menu>()->OnCountFinish();
	EXPECT_TRUE(Particles(counter.Find("particles")).IsPlaying());
	Advance(1.9);
	// It first comes fully in and stays there, then leaves and fades within the next half second.
	EXPECT_EQ(counter.Position().x, 0);
	Advance(0.5);
	EXPECT_EQ(counter.Position().x, 200);
	EXPECT_EQ(counter.Alpha(), 0);
}

TEST_F(Reward_Windows, SeveralRewardsAreTakenAtOnce)
{
	auto& window = Place<Mediator_UI_Currency_Reward_Animation>("Window_UI_Currency_Reward_Animation");
	window.Show({{Currency::Diamonds, 2}, {Currency::Keys, 1}, {Currency::Token, 5}, {Currency::xuanze_piao, 1},
					{Currency::Flowers, 9}},
		{}, false);
	Advance(1);
	for (const auto& reward : Part("list").GetAllDown<Holder_Reward_UI>())
		EXPECT_LT(std::abs(reward->GetNode().WorldPosition().x - 540), 400) << "all are on the screen";
	window.Show({{Currency::Diamonds, 2}}, Hear("replaced"), false);
	// Replaces the list while the earlier one is open: its callback runs and its entries make way
	// for the two new ones.
	window.Show({{Currency::Token, 7}, {Currency::xuanze_piao, 1}}, Hear("taken"), true);
	EXPECT_THAT(std::exchange(heard, {}), ElementsAre("replaced"));
	Advance(1);
	EXPECT_EQ(Part("list").GetAllDown<Holder_Reward_UI>().size(), 2u);
	EXPECT_EQ(Shown("amount", "list"), "7");
	// Balances are shown just for the currencies won, and no diamonds are among these.
	EXPECT_FALSE(Part("diamonds").IsActive());
	EXPECT_EQ(Shown("amount", "token"), std::to_string(Get<Proxy_Player_Monetary_Data>(facade).token()));
	facade.SendNotification(BackArea::BackAreaPressed);
	EXPECT_THAT(heard, IsEmpty()) << "only taking them leads on";
	Tap(Part("claimButton"));
	EXPECT_THAT(heard, ElementsAre("taken"));
	EXPECT_FALSE(Seen("token")) << "the top menu takes its place";
}

TEST_F(Reward_Windows, FreeDayKeysMeltInTime)
{
	Place<Mediator_UI_Free_Day_Key_Reward_Window>("Window_UI_Free_Day_Key_Reward");
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	const Date now = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	wallet.AddFreeDayKey(now + 30h, 5);
	wallet.AddFreeDayKey(now + 90min, 2);
	Advance(0.5);
	// The key that runs out first is shown, although it was added last.
	EXPECT_EQ(Shown("number"), "2");
	// Half a second has passed, and 1:29:59.5 is shown without its fraction.
	EXPECT_EQ(Shown("timer"), "01:29:59");
	Advance(90 * 60);
	EXPECT_FALSE(stack->HasSomeWindow());
	// The window closes by its own timer; the expired key is expected to be gone from the wallet
	// after this second.
	facade.SendNotification(Command_Ticker::OneSecondHasPassed);
	EXPECT_THAT(wallet.data.freeDayKeys, ElementsAre(5)) << "though a later pack is still good";
}

// The line of the story, as it comes again when the chapter is read again.
TEST_F(Reward_Windows, AGiftOfTheStoryIsGivenOnce)
{
	Begin();
	Place<Mediator_Random_Reward_Animation_Window>("UIRandomRewardWindow");
	ReadToTheAnswers();
	Advance(1);
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	// Sends the gift as a story command through the story state, so the test takes the same way as
	// a line of the story.
	const auto give = [&](const char* id, const char* type) {
		const auto data = std::make_shared<VO_Random_Reward_Cmd_Data>();
		data->id = id;
		data->rewardType = type;
		data->quantity = 12;
		Get<Proxy_Ink_Story_State>(facade).UpdateStateWithDataAndSetStoryAsNotInteractable(
			VO_Ink_Story_State::State::Command, data);
	};
	const auto& gifts = Get<Mediator_Random_Reward_Animation_Window>(facade).panel();
	const int keys = wallet.keys();
	give("early", "Keys");
	// The keys are given although the animation has no place to start from; the player must not
	// lose a gift for want of a picture.
	EXPECT_EQ(wallet.keys(), keys + 12);
	EXPECT_FALSE(gifts->isAnimationRunning) << "there was no answer out of which it could come";

	Get<Proxy_Last_Choice_Clicked_Index>(facade).choiceIndex = 1;
	const int diamonds = wallet.totalDiamonds();
	// The second reading sends the same id, so the balance grows by 12 and not by 24.
	for (int reading = 0; reading < 2; ++reading)
		give("stones", "Diamonds");
	EXPECT_EQ(wallet.totalDiamonds(), diamonds + 12);
	EXPECT_TRUE(gifts->isAnimationRunning);
	// The wallet already holds the new balance while the panel still counts up from the old one.
	EXPECT_EQ(Shown("panelText"), std::to_string(diamonds));
	Advance(3);
	EXPECT_EQ(Shown("panelText"), std::to_string(diamonds + 12));
	Advance(8);
	EXPECT_FALSE(gifts->isAnimationRunning);
	const int left = wallet.totalDiamonds();
	// A type that is no reward must leave the diamonds untouched.
	give("nothing", "Buttons");
	EXPECT_EQ(wallet.totalDiamonds(), left);
}

TEST_F(Reward_Windows, ATaskThatWasPaidBeforeOpensNoEmptyWindow)
{
	Place<Mediator_UI_Currency_Reward_Animation>("Window_UI_Currency_Reward_Animation");
	// With nothing to show, the result is done at once and the caller need not wait.
	EXPECT_TRUE(ShowTaskRewards({}, {}, facade).IsDone());
	EXPECT_FALSE(stack->HasSomeWindow());
}

TEST_F(Reward_Windows, AKeyForADayIsNotCountedAsAnOrdinaryOne)
{
	// The window for ordinary keys is in place, so it could open if the day key were taken for
	// one.
	PlaceReward("Keys");
	std::vector<VO_Purchase_Item> listed;
	const Observer_Notification list(facade, {Given_Items::Show.name}, [&](const Notification& notification) {
		listed = notification.Body<Given_Items>().items;
		// Stands in for the list window and closes it at once; ShowTaskRewards can therefore be
		// done as soon as it returns.
		notification.Body<Given_Items>().onClose();
	});
	const std::vector<VO_Purchase_Item> dayKey{{VO_Purchase_Item::Type::FreeDayKey, 1}};
	EXPECT_TRUE(ShowTaskRewards(dayKey, {}, facade).IsDone());
	EXPECT_EQ(listed, dayKey);
	EXPECT_FALSE(stack->HasSomeWindow());
}
