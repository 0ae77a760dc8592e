/*
 * Keeps the player's progress on a fixed table of achievements, plus a present that is ready again
 * six hours after it was taken, and pays the rewards. Count turns a deed into stages in the
 * profile's record and returns the news. GetAchievements joins table and record into tasks for
 * display, and Claim gives the reward, marks it, saves, and starts ShowReward, whose closing
 * message lets the next notice appear. Stages are read from the record on each call, so there is
 * no second copy to keep in step.
 */
#include "tasks/achievements.h"

#include "assets/localization.h"
#include "core/lists/collection_extensions.h"
#include "core/made_at_start.h"
#include "core/runner_coroutine.h"
#include "core/storage/sync_request.h"
#include "core/time/time_server.h"
#include "lobby/after_chapter/end_chapter_screen.h"
#include "player/playthrough_profile.h"
#include "shop/piggy_bank.h"
#include "shop/premium_subscription.h"
#include "tasks/novice_tasks.h"
#include "wallet/reward_items.h"
#include "wallet/wallet.h"

static const Made_At_Start<Proxy_Achievements> achievements;

namespace
{
using Type = VO_Purchase_Item::Type;

// One row of the table. A row with target 1 is saved as a name in singleAchievementsCompleted, any
// other as a number in achievementStages, so moving a target to or from 1 changes where its
// progress is looked up.
struct Achievement
{
	std::string_view name;
	std::string_view text;
	std::string_view title;
	// Each of these deeds advances the row by one stage.
	std::vector<Deed> counts;
	int target;
	// Before CalculateReward of the subscription is applied.
	int diamonds;
	std::string_view picture;
	bool hasPopup = false;
	// The list in the profile with the ids that have counted already. Null when an id may count again.
	std::vector<std::string> VO_Achievements::* counted = nullptr;
};

// Must stand above the table, which copies these lists: globals of one file are initialised from
// top to bottom.
const std::vector<Deed> any_choice = {Deed::free_choice, Deed::premium_choice};
const std::vector<Deed> any_outfit = {Deed::outfit, Deed::premium_outfit};

// The names are keys in the saved profile, so renaming a row loses its progress and its claim. One
// deed can advance several rows: after four chapters, read_2_chapters and read_4_chapters are
// complete and read_8_chapters stands at 4 of 8.
const Achievement all_achievements[] = {
	{"select_outfit", "#achievement_select_outfit", "#Achieve_title_1", any_outfit, 1, 4, "dress", true},
	{"make_2_choices", "#achievement_interactive_choices_format", "#Achieve_title_2", any_choice, 2, 5, "signpost",
		true, &VO_Achievements::selectedChoices},
	{"read_2_chapters", "#achievement_chapters_format_low", "#Achieve_title_3", {Deed::chapter}, 2, 4, "open_book"},
	{"buy_diamonds", "#achievement_buy_diamonds", "#Achieve_title_4", {Deed::bought_diamonds}, 1, 6, "ring"},
	{"buy_keys", "#achievement_buy_keys", "#Achieve_title_5", {Deed::bought_keys}, 1, 6, "key"},
	{"make_4_premium_choices", "#achievement_premium_choices_format", "#Achieve_title_6", {Deed::premium_choice}, 4, 8,
		"signpost_gilt", true, &VO_Achievements::selectedPremiumChoices},
	{"read_4_chapters", "#achievement_chapters_format_low", "#Achieve_title_7", {Deed::chapter}, 4, 5, "open_book"},
	{"select_5_premium_outfits", "#achievement_premium_outfits_format", "#Achieve_title_8", {Deed::premium_outfit}, 5,
		8, "dress", true, &VO_Achievements::selectedPremiumOutfits},
	{"read_8_chapters", "#achievement_chapters_format_high", "#Achieve_title_9", {Deed::chapter}, 8, 8, "books"},
	{"complete_book", "#achievement_complete_book", "#Achieve_title_10", {Deed::book}, 1, 10, "books"},
};

// The present, in token.
const Time_Span time_between_presents = Hours(6);
constexpr int present = 10;
constexpr int present_for_members = 30;

VO_Achievements& Record(const Facade& facade)
{
	return Get<Proxy_Player_Playthrough_Progress>(facade).data.achievements;
}

int StageOf(const Achievement& achievement, const VO_Achievements& record)
{
	// With target 1 the result of Contains becomes the stage, 0 or 1.
	const std::string name(achievement.name);
	return achievement.target == 1 ? Contains(record.singleAchievementsCompleted, name)
								   : StageOf(name, record.achievementStages);
}

// Returns null unless the end screen shows its counter of diamonds, which must be hidden while the reward is shown with
// a counter of its own.
Mediator_UI_End_Chapter_Screen* FindEndOfChapter(const Facade& facade)
{
	auto* screen = Find<Mediator_UI_End_Chapter_Screen>(facade);
	return screen && screen->HasDiamondsActive() ? screen : nullptr;
}
}

std::vector<Player_Task> Proxy_Achievements::GetAchievements() const
{
	const VO_Achievements& record = Record(facade);
	const auto& subscription = Get<Proxy_Premium_Subscription>(facade);
	std::vector<Player_Task> all = {GetDailyReward()};
	for (const Achievement& achievement : all_achievements)
		all.push_back({.name = std::string(achievement.name),
			.text = ReplaceAll(ToLocalized(achievement.text, facade), "${count}", std::to_string(achievement.target)),
			.stage = StageOf(achievement, record),
			.target = achievement.target,
			.rewards = {{Type::Diamonds, subscription.CalculateReward(achievement.diamonds)}},
			.isClaimed = Contains(record.claimedAchievements, achievement.name),
			.picture = "events/pin_" + std::string(achievement.picture),
			.title = ToLocalized(achievement.title, facade)});
	return all;
}

Player_Task Proxy_Achievements::GetDailyReward() const
{
	// Counted from the last claim, not from fixed hours: taken at 08:00, the next present is ready
	// at 14:00.
	const Date next = Record(facade)._claimedDailyRewardTicks + time_between_presents;
	const bool isReady = Get<Proxy_Time_Server>(facade).HasCome(next);
	const bool isMember = Get<Proxy_Premium_Subscription>(facade).HasActiveSubscription();
	const std::string text = ToLocalized("#achievement_daily_reward", facade);
	// Never marked as claimed. Taking the present moves the next time on, which puts the stage
	// from 1 back to 0.
	return {.name = DailyReward,
		.text = text,
		.stage = isReady,
		.rewards = {{Type::Token, isMember ? present_for_members : present}},
		.title = text,
		.waitsUntil = isReady ? Date() : next};
}

Player_Task Proxy_Achievements::GetAchievement(std::string_view name) const
{
	const auto all = GetAchievements();
	const auto achievement = std::ranges::find(all, name, &Player_Task::name);
	// An unknown name gives an empty task, not an error.
	return achievement == all.end() ? Player_Task() : *achievement;
}

int Proxy_Achievements::GetAchievementsToClaimCount() const
{
	// The list includes the present, so it is taken off again when ready: two achievements and a
	// present count as 3 - 1 = 2.
	return CountToClaim(GetAchievements()) - GetDailyReward().CanBeClaimed();
}

bool Proxy_Achievements::ShouldShowPopupForAchievement(std::string_view name)
{
	// The present is not a row of the table, so its OnAchievementCompleted message brings up no
	// notice.
	return std::ranges::any_of(all_achievements,
		[name](const Achievement& achievement) { return achievement.hasPopup && achievement.name == name; });
}

void Proxy_Achievements::Claim(const std::string& name, const Ref<Holder_Reward_UI>& seenAt)
{
	const Player_Task task = GetAchievement(name);
	if (!task.CanBeClaimed())
		return;
	VO_Achievements& record = Record(facade);
	const bool isPresent = name == DailyReward;
	// The present's id carries the time of the previous claim, so each present is a gift of its
	// own, while an achievement keeps one id for good. The id must be built before that time is
	// overwritten below.
	const Gift gift = isPresent ? Gift{.id = Format("{0}/{1}", name, record._claimedDailyRewardTicks.Ticks()),
									  .source = Proxy_Player_Monetary_Data::SourceDailyReward,
									  .reason = AddCurrencyObjectId::DailyReward}
								: Gift{.id = "achievement/" + name,
									  .source = Proxy_Player_Monetary_Data::SourceAchievement,
									  .reason = AddCurrencyObjectId::Achievement};
	const bool isNew = GiveItems(gift, task.rewards, facade);
	if (isPresent)
		record._claimedDailyRewardTicks = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	else
		record.claimedAchievements.push_back(name);
	Get<Proxy_Player_Playthrough_Progress>(facade).Save();
	Proxy_Piggy_Bank::Feed(
		facade, isPresent ? Proxy_Piggy_Bank::RewardType::Daily : Proxy_Piggy_Bank::RewardType::Achievements);
	// Started with an empty list too when the gift was not new, because the notice waits for the
	// message at its end.
	RunInScene(facade, ShowReward(isNew ? task.rewards : std::vector<VO_Purchase_Item>(), seenAt));
	SendNotification(OnAchievementClaimed, name);
	SendNotification(Config_Synchronization_Request::SynchronizeGameState, Config_Synchronization_Request::Important());
}

Task<> Proxy_Achievements::ShowReward(std::vector<VO_Purchase_Item> rewards, Ref<Holder_Reward_UI> seenAt) const
{
	// Taken before the wait, so that the rest of the coroutine does not read this object's
	// members.
	Facade& game = facade;
	const auto* covered = FindEndOfChapter(game);
	if (covered)
		covered->SetDiamondsActive(false);
	co_await ShowTaskRewards(rewards, seenAt, game);
	// The end screen may have closed or been replaced during the wait. It is looked up again, and
	// the old pointer is only compared, not followed.
	if (auto* screen = Find<Mediator_UI_End_Chapter_Screen>(game); screen && screen == covered)
	{
		screen->SetDiamondsActive(true);
		screen->RefreshOldDiamonds();
	}
	game.SendNotification(OnAchievementAnimation_RewardFinished);
}

std::vector<Task_News> Proxy_Achievements::Count(Deed deed, const std::string& id)
{
	// Until the novice tasks have expired, deeds leave no trace here and are not made up for
	// later.
	if (!Get<Proxy_NoviceTask>(facade).IsNoviceTaskExpire())
		return {};
	VO_Achievements& record = Record(facade);
	// Rows are tested against this copy, so what one row writes during the loop can't stop a later
	// one from counting the same deed.
	const VO_Achievements before = record;
	std::vector<Task_News> news;
	for (const Achievement& achievement : all_achievements)
	{
		// A choice made again when a chapter is replayed has the same id: make_2_choices needs two
		// different ids to reach stage 2.
		const bool isCounted = achievement.counted && Contains(before.*achievement.counted, id);
		// Completed rows are skipped, which keeps the stage from passing the target and the name
		// from being added twice below.
		if (!Contains(achievement.counts, deed) || isCounted || StageOf(achievement, before) >= achievement.target)
			continue;
		const std::string name(achievement.name);
		if (achievement.target == 1)
			record.singleAchievementsCompleted.push_back(name);
		else
			++EntryOf(name, record.achievementStages).stage;
		if (achievement.counted)
			AddIfNotPresent(record.*achievement.counted, id);
		const bool isDone = StageOf(achievement, record) >= achievement.target;
		// The news is returned, not sent, and nothing is saved here; both are left to the caller.
		news.push_back({isDone ? OnAchievementCompleted : OnAchievementStageChanged, name});
	}
	return news;
}

void Proxy_Achievements::OnOneSecondHasPassed()
{
	// Stores the new state and compares it with the old one, so the message goes out once when the
	// present becomes ready, not every second until it is taken.
	const bool wasReady = std::exchange(isPresentReady, GetDailyReward().CanBeClaimed());
	if (!wasReady && isPresentReady)
		SendNotification(OnAchievementCompleted, DailyReward);
}
