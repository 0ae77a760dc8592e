#pragma once

#include "core/storage/storage_file.h"
#include "platform/scene/tween.h"
#include "platform/scene/ui.h"
#include "wallet/reward_windows.h"

struct VO_Quick_Time_Ads_Event
{
	bool quickTimeEventActive = false;
	// Seconds of reading until the next one.
	int quickTimeEventCooldown = 0;
	RewardType quickTimeEventRewardType = RewardType::None;
	Stored_Date lastFinished;
	Stored_Date started;

	static void Fields(auto&& field, auto& state)
	{
		field("quickTimeEventActive", state.quickTimeEventActive, in_snapshot);
		field("quickTimeEventCooldown", state.quickTimeEventCooldown, in_snapshot | sent_later);
		field("quickTimeEventRewardType", state.quickTimeEventRewardType, in_snapshot);
		field("_lastFinished", state.lastFinished, in_snapshot_as("last_finished_qte_date"));
		field("_started", state.started, in_snapshot_as("started_qte_date"));
	}
};

// How likely a key is. It depends on how many the player has.
struct Config_Random
{
	int threshold = 0;
	float chanceBeforeThreshold = 0;
	float chanceAfterThreshold = 0;

	// Whether it is a key this time, and not a diamond.
	bool DrawsKey(const Facade& facade) const;
	static void Fields(auto&& field, auto& random)
	{
		field("threshold", random.threshold);
		field("chanceBeforeThreshold", random.chanceBeforeThreshold);
		field("chanceAfterThreshold", random.chanceAfterThreshold);
	}
};

// Times are in seconds.
struct Config_Quick_Time_Ads_Event
{
	static constexpr int default_life_time = 15;

	int minFrequency = 900;
	int maxFrequency = 1800;
	int lifeTime = default_life_time;
	int diamondsAmount = 1;
	int keysAmount = 1;
	Config_Random keysRandom;

	static void Fields(auto&& field, auto& config)
	{
		field("minFrequency", config.minFrequency);
		field("maxFrequency", config.maxFrequency);
		field("lifeTime", config.lifeTime);
		field("diamondsAmount", config.diamondsAmount);
		field("keysAmount", config.keysAmount);
		field("keysRandom", config.keysRandom);
	}
};

// Now and then, while the player reads, an icon offers him a diamond or a key for watching an advert. It disappears by
// itself.
class Proxy_Quick_Time_Ads_Event : public Proxy_Storage_File<VO_Quick_Time_Ads_Event>
{
public:
	static constexpr char Name[] = "Proxy_Quick_Time_Ads_Event";
	// The body is how many seconds the icon stays.
	static constexpr Topic<int> OnQuickTimeAdsEventStarted{"OnQuickTimeAdsEventStarted"};
	static constexpr Topic<> OnQuickTimeAdsEventFinished{"OnQuickTimeAdsEventFinished"};
	// The body is how much the player has got.
	static constexpr Topic<int> OnQuickTimeAdsEventRewardAwarded{"OnQuickTimeAdsEventRewardAwarded"};
	explicit Proxy_Quick_Time_Ads_Event(Facade& facade) : Proxy_Storage_File(Name, facade, {.file = "qtae"}) {}

	void OnRegister() override;
	void OnRemove() override;

	// Reads the makers' settings. Without any, the icon never appears.
	void RefreshConfig();
	bool IsAvailable() const { return _isAvailable; }
	bool IsEventActive() const { return data.quickTimeEventActive; }
	RewardType GetRewardType() const { return data.quickTimeEventRewardType; }
	// 1 when the icon appears, 0 when its time is over.
	float GetNormalizedTimeLeft() const;

	void StartStatusUpdate();
	void StopStatusUpdate();
	// Called each second.
	void RefreshEventStatus();
	Task<> WatchAds();

private:
	void StartEvent();
	void StartCooldown();
	void Finish();
	RewardType GenerateRandomRewardType() const;
	Time_Span GetTimeLeft() const;

	Config_Quick_Time_Ads_Event _config;
	// True while the player reads a chapter.
	bool _updateStatus = false;
	bool _isAvailable = false;
};

// Tells the model when the player is reading.
class Mediator_Quick_Time_Ads_Event : public Mediator
{
public:
	static constexpr char Name[] = "Mediator_Quick_Time_Ads_Event";
	explicit Mediator_Quick_Time_Ads_Event(Facade& facade);
};

// Something at the edge of the screen that waits for a tap and disappears by itself: a ring around it empties.
class Quick_Time_Button : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Enabled() override;
	void Disabled() override;

protected:
	Image fillImage;

private:
	Node reward;
	Sequence pulse;
};

// The advert at the edge of the story.
class Button_UI_Quick_Time_Event : public Quick_Time_Button
{
public:
	void Parts(View_Parts& parts) override;
	void Update() override;

private:
	Node diamondReward;
	Node keyReward;
};
