/*
 * Tests the models behind the tasks without opening their pages. The fixture announces a
 * configuration, has the models read it, and sends choices and finished chapters as notifications.
 * The tests then claim rewards and compare the wallet. Restart builds the game again from its
 * files, so whatever a test wants to keep beyond it must have been saved. IsKilledAfter breaks off
 * a claim at a chosen save, and together they show that a reward is neither lost nor paid twice.
 */
#include "announced.h"
#include "assets/localization.h"
#include "core/config/remote_config.h"
#include "core/made_at_start.h"
#include "core/registries.h"
#include "story/choices/choices.h"
#include "story/reader/playback.h"
#include "story/scene/looks.h"
#include "tasks/achievements.h"
#include "tasks/daily_stamp.h"
#include "tasks/daily_tasks.h"
#include "tasks/novice_tasks.h"
#include "tasks/seven_visits.h"
#include "tasks/welcome_back.h"
#include "wallet/book_passes.h"
#include "wallet_test.h"

using testing::ElementsAre, testing::IsEmpty, testing::Optional;

namespace
{
// Of these nine entries the first four become tasks. Those without rewards, with a negative or
// enormous amount or with an unknown type are dropped. The name comes from the type, and its
// number counts within that type, so the fourth entry is CompleteChapter_1. A missing or negative
// TaskMaxCount gives a target of 1, as for DailyLogin_0 and FreeSelection_0.
constexpr char daily_tasks[] = R"({"DailyTasks": [
	{"TaskType": 1, "TaskMaxCount": 1, "rewards": [{"type": 7, "amount": 5}]},
	{"TaskType": 0, "rewards": [{"type": 7, "amount": 10}]},
	{"TaskType": 3, "TaskMaxCount": -2, "rewards": [{"type": 0, "amount": 4}]},
	{"TaskType": 1, "TaskMaxCount": 2, "rewards": [{"type": 7, "amount": 6}, {"type": 0, "amount": 100}]},
	{"TaskType": 2, "rewards": []}, {"TaskType": 2, "rewards": [{"type": 7, "amount": -8}]},
	{"TaskType": 0, "rewards": [{"type": 7, "amount": 2000000000}]},
	{"TaskType": 17, "rewards": [{"type": 7, "amount": 9}]}, {}]})";
// A stamp pays 2 token. The present of day 2 keeps its three valid items in order, 4 diamonds, 1
// ticket and 3 diamonds, and loses the unknown type and the negative amount. Day 3 has nothing to
// give and doesn't appear among the presents.
constexpr char readers_card[] = R"({"defaultRewards": [{"type": 7, "amount": 2}],
	"cumulativeRewards": [{"day": 2, "rewards": [{"type": 0, "amount": 4}, {"type": 3, "amount": 1},
	{"type": 0, "amount": 3}, {"type": 44, "amount": 3}, {"type": 1, "amount": -3}]}, {"day": 3, "rewards": []}]})";

// The models of all tasks, for a player whose first days are over, and the configuration from the server.
struct Tasks : Wallet_Test
{
	Tasks() { Restart(); }
	// The game begins anew, with the files that there are.
	void Restart()
	{
		// Read before StartGame and handed to the new time server, so that the clock goes on where
		// it stood. Otherwise a restart would undo the hours that a test has let pass.
		const Date now = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
		StartGame();
		Get<Proxy_Time_Server>(facade).Start(now);
		Proxies proxies(facade);
		RegisterLocalization(proxies, device::Language::English);
		Get<Proxy_Resources_Localization>(facade).RefreshLocalization("en");
		Get<Proxy_Localization>(facade).SetLocalizationData(
			Get<Proxy_Resources_Localization>(facade).GetLocalizationData());
		(Register<Proxy_Book_Passes_Storage>(), Register<Proxy_NoviceTask>(), Register<Proxy_DailyTask>(),
			Register<Proxy_Achievements>(), Register<Proxy_Daily_Reward>());
		facade.RegisterMediator(
			std::dynamic_pointer_cast<Mediator>(Start_Objects::Make("Mediator_Deeds", SceneRoot(), facade)));
		// Announced before the calls below, with which the models take the configuration in and
		// begin the day.
		Announce(facade, Names_Broadcast::DailyTask, daily_tasks);
		Announce(facade, Names_Broadcast::CumulativeSignin, readers_card);
		profile().OnSetBroadcastInfo();
		profile().TryToBeginDay();
		daily().ReadBroadcasts();
		// Set at each restart, so a test about a player's first days has to clear it afterwards.
		profile().data._frisetNoviceTaskDay = true;
	}
	template <typename Model>
	void Register()
	{
		facade.RegisterProxy(std::make_shared<Model>(facade));
	}

	void Choose(const std::string& id, int priceTier)
	{
		InkChoiceVO choice;
		choice.id = id;
		choice.priceTier = priceTier;
		facade.SendNotification(Command_Select_Choice_And_Continue::OnChoiceChosen, choice);
	}
	void ReadChapter() { facade.SendNotification(Command_Parse_Next_Cmd_And_Continue::StoryEnded, true); }
	// After the jump each of the two models gets a tick by hand, in which it notices that a new
	// day has begun.
	void PassHours(double hours)
	{
		Advance(hours * 60 * 60);
		profile().OnOneSecondHasPassed();
		daily().OnOneSecondHasPassed();
	}
	// The tasks and their progress, such as "CompleteChapter_0 1/1".
	static std::vector<std::string> Say(const std::vector<Player_Task>& tasks)
	{
		std::vector<std::string> said;
		for (const Player_Task& task : tasks)
			said.push_back(
				Format("{0} {1}/{2}{3}", task.name, task.stage, task.target, task.isClaimed ? " claimed" : ""));
		return said;
	}

	Proxy_DailyTask& daily() { return Get<Proxy_DailyTask>(facade); }
	Proxy_Achievements& achievements() { return Get<Proxy_Achievements>(facade); }
	Proxy_Daily_Reward& visits() { return Get<Proxy_Daily_Reward>(facade); }
	Proxy_Player_Playthrough_Progress& profile() { return Get<Proxy_Player_Playthrough_Progress>(facade); }
};
}

TEST_F(Tasks, OfEachDayEndAtMidnight)
{
	Choose("kiss", 2);
	Choose("kiss", 2);
	Choose("smile", 0);
	ReadChapter();
	ReadChapter();
	ReadChapter();
	// Three chapters were read, but progress stops at the target.
	EXPECT_THAT(Say(daily().GetTasks()),
		ElementsAre("CompleteChapter_0 1/1", "DailyLogin_0 1/1", "FreeSelection_0 1/1", "CompleteChapter_1 2/2"));
	// One task of a kind at a time: CompleteChapter_1 waits until CompleteChapter_0 is claimed.
	EXPECT_THAT(
		Say(daily().GetNextTasks()), ElementsAre("CompleteChapter_0 1/1", "DailyLogin_0 1/1", "FreeSelection_0 1/1"));
	// The second claim of the chapter and the unknown name pay nothing. Neither does DailyLogin_0,
	// which is paid through ClaimLogin.
	for (const char* task : {"CompleteChapter_0", "CompleteChapter_0", "FreeSelection_0", "DailyLogin_0", "nonsense"})
		daily().Claim(task);
	EXPECT_EQ(wallet().token(), 5 + 4) << "in token, whatever the entry names";
	// The next chapter task has moved up, and the claimed one goes to the end.
	EXPECT_THAT(Say(daily().GetNextTasks()),
		ElementsAre("CompleteChapter_1 2/2", "DailyLogin_0 1/1", "FreeSelection_0 1/1 claimed"));
	EXPECT_THAT(daily().NumberForBar(), Optional(2));

	PassHours(24);
	EXPECT_THAT(Say(daily().GetTasks()),
		ElementsAre("CompleteChapter_0 0/1", "DailyLogin_0 1/1", "FreeSelection_0 0/1", "CompleteChapter_1 0/2"));
	ReadChapter();
	// The chapter just read must survive in the files, or the claim below would pay nothing.
	Restart();
	daily().Claim("CompleteChapter_0");
	EXPECT_EQ(wallet().token(), 5 + 4 + 5);
	// Daily tasks don't count in a player's first days.
	profile().data._frisetNoviceTaskDay = false;
	ReadChapter();
	// The 1 is from the chapter before the restart. Had the last one counted, it would be 2.
	EXPECT_EQ(daily().GetTasks().back().stage, 1);
}

TEST_F(Tasks, LookingInBringsSomethingThreeTimesADay)
{
	PassHours(1);
	const auto claim = [this](int times) {
		daily().ClaimLogin("DailyLogin_0", times * daily().GetTasks()[1].rewards.front().amount);
	};
	claim(1);
	// Falls into the waiting time and pays nothing. Three hours after the first claim the next one
	// is due.
	claim(1);
	EXPECT_EQ(wallet().token(), 10);
	EXPECT_EQ(daily().GetTasks()[1].waitsUntil, Date::Of(2031, 3, 5) + std::chrono::hours(4));
	PassHours(3);
	claim(2);
	Get<Proxy_Premium_Subscription>(facade).store.sku = "month";
	PassHours(3);
	// With the subscription a single claim brings 30 instead of 10, and a double one 60, as the
	// last lines show.
	claim(1);
	EXPECT_EQ(wallet().token(), 10 + 20 + 30);
	PassHours(3);
	// The fourth claim of the day, hence nothing, although the wait is over.
	claim(1);
	EXPECT_EQ(wallet().token(), 60);
	EXPECT_TRUE(daily().GetTasks()[1].isClaimed);
	// 1 + 3 + 3 + 3 + 14 hours make a full day, so the count begins again.
	PassHours(14);
	claim(2);
	EXPECT_EQ(wallet().token(), 60 + 60);
}

TEST_F(Tasks, AchievementsPayOnce)
{
	const auto stage = [this](const char* name) { return Say({achievements().GetAchievement(name)}).front(); };
	Choose("WALTZ_CH01_01", 3);
	Choose("kiss", 3);
	Choose("kiss", 3);
	// The opening doesn't count, and the same answer given twice counts once.
	EXPECT_EQ(stage("make_2_choices"), "make_2_choices 1/2");
	// Too early. It must not mark the achievement as claimed, which the next check of its stage
	// would show.
	achievements().Claim("make_2_choices");
	Choose("stay", 0);
	EXPECT_EQ(stage("make_2_choices"), "make_2_choices 2/2");
	// Only "kiss" counts here, because "stay" has price tier 0.
	EXPECT_EQ(stage("make_4_premium_choices"), "make_4_premium_choices 1/4");
	for (const char* deed : {"DiamondsPurchased", "KeysPurchased", "KeysPurchased"})
		facade.SendNotification(deed);
	// The two choices, the diamonds and the keys. Buying keys again adds nothing.
	EXPECT_EQ(achievements().GetAchievementsToClaimCount(), 3);
	const int diamonds = wallet().totalDiamonds();
	for (const char* name : {"make_2_choices", "make_2_choices", "buy_keys", "complete_book"})
		achievements().Claim(name);
	EXPECT_EQ(wallet().totalDiamonds(), diamonds + 5 + 6);
	EXPECT_EQ(stage("buy_keys"), "buy_keys 1/1 claimed");

	achievements().Claim(Proxy_Achievements::DailyReward);
	// This reward can be had again after six hours: 5.9 are too few, 5.9 + 0.2 are enough.
	PassHours(5.9);
	achievements().Claim(Proxy_Achievements::DailyReward);
	EXPECT_EQ(wallet().token(), 10);
	PassHours(0.2);
	achievements().Claim(Proxy_Achievements::DailyReward);
	EXPECT_EQ(wallet().token(), 20);
}

TEST_F(Tasks, SevenVisitsMakeAFullMoon)
{
	const int diamonds = wallet().totalDiamonds();
	// The last of these sixteen rounds comes after 15 * 12.1 = 181.5 hours, in the eighth day. So
	// a second payment in a day or an eighth in all would show in the sum.
	for (int half = 0; half < 16; ++half)
	{
		visits().Claim();
		visits().Claim();
		PassHours(12.1);
	}
	EXPECT_TRUE(visits().isCompleted());
	EXPECT_EQ(wallet().totalDiamonds(), diamonds + 3 + 5 + 7 + 12 + 15 + 20 + 60);
	// Files or the cloud save may contain an invalid day.
	visits().data.claimDay = -5;
	EXPECT_EQ(visits().claimDay(), 0);
}

TEST_F(Tasks, StampsInARowLeadToPresents)
{
	using Type = VO_Purchase_Item::Type;
	const Cumulative_Signin card(facade);
	const int diamonds = wallet().totalDiamonds();
	card.Claim();
	card.Claim();
	EXPECT_EQ(wallet().token(), 2);
	// Presents are named by their place in the list. This one needs two stamps, and there is one.
	card.ClaimPresent("0");
	EXPECT_EQ(wallet().totalDiamonds(), diamonds);
	PassHours(24);
	card.Claim();
	ASSERT_EQ(card.GetPresents().size(), 1);
	EXPECT_THAT(
		card.GetPresents()[0].rewards, ElementsAre(VO_Purchase_Item{Type::Diamonds, 4},
										   VO_Purchase_Item{Type::lifa_piaos, 1}, VO_Purchase_Item{Type::Diamonds, 3}));
	card.ClaimPresent("0");
	card.ClaimPresent("0");
	EXPECT_EQ(wallet().totalDiamonds(), diamonds + 7);
	EXPECT_EQ(tickets().GetTicketsAmount(), 1);
	// A whole day without a stamp breaks the row, but a present once taken stays taken.
	PassHours(48);
	EXPECT_EQ(profile().CumulativeSigninDayNumber(), 0);
	EXPECT_TRUE(card.GetPresents()[0].isClaimed);
}

// Each day pays once, even if the clock is changed back and forth. A visit with a clock a year ahead doesn't block
// later ones.
TEST_F(Tasks, AWrongClockNeitherPaysNorLocks)
{
	const Date today = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	// Days are counted from the first visit, not from the last one, so the clock also goes
	// backwards. Each visit finishes a chapter, which leaves the record of paid days as the one
	// thing that can withhold the 5 token.
	const auto visit = [&](double days) {
		Get<Proxy_Time_Server>(facade).Start(today + Days(days));
		profile().OnOneSecondHasPassed();
		daily().OnOneSecondHasPassed();
		ReadChapter();
		daily().Claim("CompleteChapter_0");
		return wallet().token();
	};
	EXPECT_EQ(visit(0), 5);
	EXPECT_EQ(visit(1), 10);
	EXPECT_EQ(visit(0), 10);
	EXPECT_EQ(visit(1), 10);
	EXPECT_EQ(visit(400), 15);
	// Day 2 lies before day 400, which was paid already. Comparing with the latest paid day would
	// refuse it.
	EXPECT_EQ(visit(2), 20);
	EXPECT_EQ(visit(400), 20);
}

// The game is killed at any save between the tap and the record. The player asks again, and gets what is still missing.
TEST_F(Tasks, PayOnceHoweverOftenTheGameIsKilled)
{
	ReadChapter();
	Choose("kiss", 2);
	Choose("stay", 2);
	// A task of his first days, and a card that was stamped yesterday.
	EntryOf("Complete_any_chapter_Six", profile().data.noviceTask.novicetaskStages).stage = 6;
	profile().data.cumulativeSigninDayNumber = 1;
	// Today's midnight has passed, so the card can be stamped now. This second stamp makes the
	// present due.
	profile().data.cumulativeSigninNextDayTime = Get<Proxy_Time_Server>(facade).GetUtcDateNow().Midnight();
	profile().Save();
	const auto claim = [this] {
		Get<Proxy_NoviceTask>(facade).Claim("Complete_any_chapter_Six");
		const Cumulative_Signin card(facade);
		card.Claim();
		card.ClaimPresent("0");
		daily().Claim("CompleteChapter_0");
		daily().ClaimLogin("DailyLogin_0", 20);
		achievements().Claim("make_2_choices");
		achievements().Claim(Proxy_Achievements::DailyReward);
		visits().Claim();
	};
	const int diamonds = wallet().totalDiamonds();
	bool isKilled = true;
	// The number of saves before the kill goes 0, 1, 2 and round again, so that some rounds get
	// further than the first save. The loop ends when all claims run through. Restart follows even
	// then, and the checks below see what the files hold.
	for (int saves = 0; isKilled; saves = (saves + 1) % 3)
	{
		isKilled = IsKilledAfter(saves, claim);
		Restart();
	}
	TakeProblems();
	// The chapter 5, looking in 20, the six-hour reward 10, the newcomer's task 30 and the stamp
	// 2.
	EXPECT_EQ(wallet().token(), 5 + 20 + 10 + 30 + 2);
	EXPECT_EQ(wallet().flowers(), 2);
	// The achievement 5, the first visit 3 and the card's present 4 + 3.
	EXPECT_EQ(wallet().totalDiamonds(), diamonds + 5 + 3 + 7);
	EXPECT_EQ(tickets().GetTicketsAmount(), 1);
	EXPECT_EQ(daily().GetTasks()[0].isClaimed, true);
	EXPECT_TRUE(achievements().GetAchievement("make_2_choices").isClaimed);
	EXPECT_EQ(visits().claimDay(), 1);
}

TEST_F(Tasks, WhoeverWasAwayFindsAGift)
{
	Register<Proxy_Firebase_Remote_Config>();
	facade.RegisterMediator(std::make_shared<Mediator_Firebase_Controller>(facade));
	const auto start = [this] {
		Register<Proxy_Welcome_Back_Gift>();
		return &Get<Proxy_Welcome_Back_Gift>(facade);
	};
	auto* gift = start();
	EXPECT_THAT(gift->ReceiveGift(), IsEmpty());
	// Before the login there is no schedule, and this call must not make one.
	gift->OnRewardChecked();
	EXPECT_THAT(gift->data.scheduledTiersDateTicks, IsEmpty());
	gift->OnDravoLoggedIn();
	ASSERT_TRUE(gift->data.config);
	// The negative diamonds must not be taken from the player. 5.5 days later both this gift and
	// the smaller one are due, and the higher one alone is paid.
	gift->data.config->tiers.at(1) = {{.diamonds = -5, .keys = 2}, 4};
	gift->Save();
	const int keys = wallet().keys();
	const int diamonds = wallet().totalDiamonds();
	PassHours(24 * 5.5);
	// Each round allows one save more, until the gift is received without a kill. Restart doesn't
	// register this model, so start does it within the part that may be killed.
	for (int saves = 0; IsKilledAfter(saves, [&] { start()->ReceiveGift(); }); ++saves)
		Restart();
	Restart();
	EXPECT_THAT(start()->ReceiveGift(), IsEmpty());
	EXPECT_EQ(wallet().keys(), keys + 2) << "that of four days, not that of two as well";
	EXPECT_EQ(wallet().totalDiamonds(), diamonds);
}
