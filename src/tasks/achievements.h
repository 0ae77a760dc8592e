#pragma once

#include "core/time/main_loop.h"
#include "tasks/deeds.h"
#include "tasks/player_task.h"

// The achievements, which count only after the novice tasks are over. Each gives diamonds once, except DailyReward: a
// present that the player can claim in the shop every six hours.
class Proxy_Achievements : public Proxy, public Deed_Counter, public Each_Second
{
public:
	static constexpr char Name[] = "Proxy_Achievements";
	static constexpr char DailyReward[] = "daily_reward";
	// All with the name of the achievement.
	static constexpr Topic<std::string> OnAchievementStageChanged{"OnAchievementStageChanged"};
	static constexpr Topic<std::string> OnAchievementCompleted{"OnAchievementCompleted"};
	static constexpr Topic<std::string> OnAchievementClaimed{"OnAchievementClaimed"};
	// The player has seen what he got.
	static constexpr Topic<> OnAchievementAnimation_RewardFinished{"OnAchievementAnimation_RewardFinished"};
	explicit Proxy_Achievements(Facade& facade) : Proxy(Name, facade) {}

	// The present comes first.
	std::vector<Player_Task> GetAchievements() const;
	Player_Task GetAchievement(std::string_view name) const;
	// Without the present.
	int GetAchievementsToClaimCount() const;
	// Whether the progress of the achievement is shown during a chapter.
	static bool ShouldShowPopupForAchievement(std::string_view name);
	void Claim(const std::string& name, const Ref<Holder_Reward_UI>& seenAt = {});

	std::vector<Task_News> Count(Deed deed, const std::string& id) override;
	// Notifies others when the present is there again.
	void OnOneSecondHasPassed() override;

private:
	Player_Task GetDailyReward() const;
	Task<> ShowReward(std::vector<VO_Purchase_Item> rewards, Ref<Holder_Reward_UI> seenAt) const;

	bool isPresentReady = true;
};
