#pragma once

#include "core/storage/storage_file.h"
#include "ui/widgets/countdown.h"
#include "ui/widgets/reward_widgets.h"
#include "ui/window/window.h"

struct VO_Daily_Reward_Data
{
	// How often the player has come so far.
	int claimDay = 0;
	Stored_Date claimDateTime;

	static void Fields(auto&& field, auto& record)
	{
		field("claimDay", record.claimDay, in_snapshot);
		field("_ticksDayClaimDateTime", record.claimDateTime, in_snapshot_as("dr_ticks"));
	}
};

// Diamonds for seven visits, shown as the phases of a moon. More than a day must pass between two visits; staying away
// longer does no harm. After the seventh visit there are no more rewards.
class Proxy_Daily_Reward : public Proxy_Storage_File<VO_Daily_Reward_Data>
{
public:
	static constexpr char Name[] = "Proxy_Daily_Reward";
	static constexpr std::array DailyRewards = {3, 5, 7, 12, 15, 20, 60};
	explicit Proxy_Daily_Reward(Facade& facade)
		: Proxy_Storage_File(Name, facade, {.file = "dreward", .folder = "daily_reward"})
	{}

	// Of the next visit, counted from 0.
	int claimDay() const { return std::clamp(data.claimDay, 0, int(DailyRewards.size())); }
	bool isCompleted() const { return claimDay() == int(DailyRewards.size()); }
	// When the next visit counts.
	Date GetNextDay() const;
	bool HasRewardCurrentDay() const;
	void Claim(const Ref<Holder_Reward_UI>& seenAt = {});
};

class Mediator_Daily_Reward_Window;

class Window_Daily_Reward : public Window_View<Window_Daily_Reward, Mediator_Daily_Reward_Window>
{
public:
	void Parts(View_Parts& parts) override;

	// The number of the moon that the view shows.
	Text night;
	Text textCaption;
	std::vector<Ref<Reward_Tile>> dailyAwardElements;
	Node claimButton;
	Node waiting;
	Ref<Countdown> claimTimer;
};

//	OpenWindow<Mediator_Daily_Reward_Window>(facade);
class Mediator_Daily_Reward_Window : public Window_Mediator<Mediator_Daily_Reward_Window, Window_Daily_Reward>
{
public:
	static constexpr char Name[] = "Mediator_Daily_Reward_Window";
	static constexpr Window_Source source{"Window_Daily_Reward"};
	using Window_Mediator::Window_Mediator;

	void Show();
	void ClaimButtonPressed();

private:
	void UpdateWindow();
};
