/*
 * Handles requests for a full-screen advert. Preparation for the lobby refreshes the proxy and
 * sets its readiness; a request then reaches the command, whose coroutine waits for the right game
 * state and for readiness before the proxy announces the advert. IsActive gates both: without it
 * Execute starts no coroutine and the proxy never becomes ready.
 */
#include "shop/interstitial_ads.h"

#include "core/after_lobby.h"
#include "core/app/game_state.h"
#include "core/logger.h"
#include "core/runner_coroutine.h"
#include "platform/services/analytics.h"
#include "player/playthrough_profile.h"

namespace
{
const Made_At_Start<Proxy_Interstitial_Ads> interstitials;
const Made_At_Start<Command_Show_Interstitial_Ad> show;

const Before_Lobby preparation("interstitial_ads", [](Facade& facade) {
	auto& adverts = Get<Proxy_Interstitial_Ads>(facade);
	adverts.RefreshInterstitialConfig();
	adverts.LoadInterstitialIfNeeded();
});

struct Config_Interstitial
{
	std::string startDate;

	static void Fields(auto&& field, auto& config) { field("startDate", config.startDate); }
};
}

Test_Interstitial_Ab::Test_Interstitial_Ab(Facade& facade) : ABTest(facade)
{
	const auto config = firebase.GetObjectFromRemoteConfig<Config_Interstitial>("interstitial_ads");
	const auto start = Date::FromIso(config.startDate);
	const Date firstOpen = ::Get<Proxy_Player_Playthrough_Progress>(facade).GetFirstOpenDate();
	// The comparison is strict. With a configured date of 31 March, a first opening on 2 March
	// gives 1 April and is active, while 1 March gives 31 March and isn't. Without a date, the
	// test stays inactive.
	_isActive = start && firstOpen + Days(DaysSinceRegistration) > start->ToUtc();
}

void Test_Interstitial_Ab::SendActivationEvent() const
{
	mobile_analytics::LogEvent("interstitial_ads_activation_event", {});
}

bool Proxy_Interstitial_Ads::IsActive() const
{
	return _isActive && !Get<Proxy_Player_Playthrough_Progress>(facade).HasBoughtSomething();
}

void Proxy_Interstitial_Ads::LoadInterstitialIfNeeded()
{
	if (!_isReady)
		_isReady = IsActive();
}

void Proxy_Interstitial_Ads::ShowInterstitial(const std::string& source)
{
	SendNotification(OnInterstitialShown, source);
	Get<Proxy_AB_Tests>(facade).Get<Test_Interstitial_Ab>().SendActivationEvent();
	// Cleared before OnInterstitialWatched goes out, so each advert needs a new
	// LoadInterstitialIfNeeded.
	_isReady = false;
	SendNotification(OnInterstitialWatched, source);
}

void Command_Show_Interstitial_Ad::Execute(const Interstitial_Ad_Config& config)
{
	if (Get<Proxy_Interstitial_Ads>(facade).IsActive())
		RunInScene(facade, ShowWhenReady(config));
}

// Takes the config by value, because the coroutine goes on after Execute has returned and a
// reference could dangle.
Task<> Command_Show_Interstitial_Ad::ShowWhenReady(Interstitial_Ad_Config config) const
{
	const auto isTime = [this, &config] { return Get<Proxy_Current_Game_State>(facade).CheckState(config.gameState); };
	while (!isTime())
		co_await NextFrame();
	// Leaving the game state also ends this wait, which is why the state is checked once more
	// below.
	while (isTime() && !Get<Proxy_Interstitial_Ads>(facade).IsReady())
		co_await NextFrame();
	if (isTime())
		Get<Proxy_Interstitial_Ads>(facade).ShowInterstitial(config.source);
	else
		Logger_Orvane::LogWarning("Cannot show interstitial ad. Current game state is not correct for it: " +
								  Get<Proxy_Current_Game_State>(facade).State());
}
