#pragma once

#include "core/config/ab_tests.h"

// Adverts that fill the screen while a chapter loads, for who has never bought anything. The makers have closed this
// gate: the chapters ask, and none is shown.

// Whether the player is young enough in the game. The makers name the date from which it counts.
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

	// With each lobby.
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
	// What the game does meanwhile, as in "Loading". Afterwards it is too late.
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
