#pragma once

#include "core/config/ab_tests.h"

// Full-screen adverts while a chapter loads, for players who have never bought anything. They are switched off: the
// chapters ask for them, but none is shown.

// Active for players who first opened the game after the configured date, or less than DaysSinceRegistration days
// before it.
class Test_Interstitial_Ab : public ABTest
{
public:
	static constexpr int DaysSinceRegistration = 30;
	explicit Test_Interstitial_Ab(Facade& facade);

	bool IsActive() const { return _isActive; }
	void SendActivationEvent() const;

private:
	bool _isActive = false;
};

class Proxy_Interstitial_Ads : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Interstitial_Ads";
	// With the place from which the player came.
	static constexpr Topic<std::string> OnInterstitialShown{"OnInterstitialShown"};
	static constexpr Topic<std::string> OnInterstitialWatched{"OnInterstitialWatched"};
	static constexpr char SourceBookPreview[] = "lobby";
	static constexpr char SourceChapter[] = "read";
	explicit Proxy_Interstitial_Ads(Facade& facade) : Proxy(Name, facade) {}

	// Called for each lobby.
	void RefreshInterstitialConfig() { _isActive = false; }
	bool IsActive() const;
	bool IsReady() const { return _isReady; }
	void LoadInterstitialIfNeeded();
	// No network serves one here, so it is over at once.
	void ShowInterstitial(const std::string& source);

private:
	bool _isActive = false;
	bool _isReady = false;
};

struct Interstitial_Ad_Config
{
	// Where the player comes from.
	std::string source;
	// The game state in which the advert may be shown, as in "Loading".
	std::string gameState;
};

class Command_Show_Interstitial_Ad : public Command<Interstitial_Ad_Config>
{
public:
	static constexpr Topic<Interstitial_Ad_Config> ShowInterstitialAd{"Command_Show_Interstitial_Ad"};
	explicit Command_Show_Interstitial_Ad(Facade& facade) : Command(ShowInterstitialAd, facade) {}

	void Execute(const Interstitial_Ad_Config& config) override;

private:
	Task<> ShowWhenReady(Interstitial_Ad_Config config) const;
};
