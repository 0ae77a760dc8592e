#pragma once

#include "core/time/main_loop.h"
#include "platform/services/ads.h"

// Adverts that the player watches for a reward.
//	if (co_await WatchAdForReward("Calendar", facade))
//		Claim();

// How an advert ended.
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
		// After this time, the network doesn't pay for the advert any more.
		double timeout;
	};

	Task<> Initialize();
	// Returns false when the player can't be asked now.
	Task<bool> AskForConsent() const;
	void Refill();
	Task<> Load();

	bool isStarted = false;
	std::vector<Loaded_Ad> loaded;
	int loading = 0;
	double nextCheck = 0;
};

// Plays the adverts. While one is open, the game stands still.
class Mediator_Video_Ads : public Mediator
{
public:
	static constexpr char Name[] = "Mediator_Video_Ads";
	// An advert begins, and an advert was watched to its end. Both carry the placement.
	static constexpr Topic<std::string> ShowRewardedAd{"Command_Show_Rewarded_Ad"};
	static constexpr Topic<std::string> WatchAdsFinish{"Watch_Ads_Finish"};
	// An advert network has paid for an advert.
	static constexpr Topic<ads::Payment> RewardedAdPaid{"RewardedAdPaid"};
	// An advert was shown at the end of a chapter, or in the shop.
	static constexpr Topic<> OnWatchAd{"OnWatchAd"};
	static constexpr Topic<> OnActivityWatchAd{"OnActivityWatchAd"};
	explicit Mediator_Video_Ads(Facade& facade) : Mediator(Name, facade) {}

	bool IsAvailable() const { return !isPlaying && Get<Proxy_Ads>(facade).IsLoadedRewarded(); }
	// The placement tells the reports where it is watched.
	Task<VideoAdResult> WatchRewardedAd(std::string placement);

private:
	Task<VideoAdResult> Play();
	void TellWhereItWasShown() const;

	bool isPlaying = false;
};

// True when the player has earned the reward. He is told when there was no advert.
Task<bool> WatchAdForReward(std::string placement, Facade& facade);
