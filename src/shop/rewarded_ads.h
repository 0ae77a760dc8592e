#pragma once

#include "core/time/main_loop.h"
#include "platform/services/ads.h"

// Adverts that the player watches for a reward.
//	if (co_await WatchAdForReward("Calendar", facade))
//		Claim();

// How it ended. The numbers are sent.
enum class VideoAdResult
{
	ERROR,
	UNAVAILABLE,
	REWARDED,
	SKIPPED
};

// Keeps some adverts loaded, from the start of the game on.
class Proxy_Ads : public Proxy, public Each_Second
{
public:
	static constexpr char Name[] = "Proxy_Ads";
	explicit Proxy_Ads(Facade& facade) : Proxy(Name, facade) {}

	void OnRegister() override;
	bool IsLoadedRewarded() const;
	// Null when none is loaded.
	std::shared_ptr<ads::Rewarded_Ad> TakeRewardedAd();
	void OnOneSecondHasPassed() override;

private:
	struct Loaded_Ad
	{
		std::shared_ptr<ads::Rewarded_Ad> ad;
		// The network doesn't pay for it later.
		double timeout;
	};

	Task<> Initialize();
	// False when he can't be asked just now.
	Task<bool> AskForConsent() const;
	void Refill();
	Task<> Load();

	bool isStarted = false;
	std::vector<Loaded_Ad> loaded;
	int loading = 0;
	double nextCheck = 0;
};

// Plays them. While one is open, the game stands still.
class Mediator_Video_Ads : public Mediator
{
public:
	static constexpr char Name[] = "Mediator_Video_Ads";
	// With the placement: one begins, and one was watched to its end.
	static constexpr Topic<std::string> ShowRewardedAd{"Command_Show_Rewarded_Ad"};
	static constexpr Topic<std::string> WatchAdsFinish{"Watch_Ads_Finish"};
	// The networks have paid for one.
	static constexpr Topic<ads::Payment> RewardedAdPaid{"RewardedAdPaid"};
	// One was shown at the end of a chapter, or in the shop.
	static constexpr Topic<> OnWatchAd{"OnWatchAd"};
	static constexpr Topic<> OnActivityWatchAd{"OnActivityWatchAd"};
	explicit Mediator_Video_Ads(Facade& facade) : Mediator(Name, facade) {}

	bool IsAvailable() const { return !isPlaying && Get<Proxy_Ads>(facade).IsLoadedRewarded(); }
	// The placement names for the reports where it is watched.
	Task<VideoAdResult> WatchRewardedAd(std::string placement);

private:
	Task<VideoAdResult> Play();
	void TellWhereItWasShown() const;

	bool isPlaying = false;
};

// True when the player has earned the reward. He is told when there was no advert.
Task<bool> WatchAdForReward(std::string placement, Facade& facade);
