/*
 * Keeps a small stock of rewarded adverts and plays them. After the network and the player's
 * consent are there, Proxy_Ads fills the stock, and fills it again at intervals and whenever an
 * advert is taken. Mediator_Video_Ads takes one, mutes the music while it plays and tells the game
 * how it ended. WatchAdForReward reduces this to whether the player has earned the reward.
 */
#include "shop/rewarded_ads.h"

#include "assets/localization.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "core/runner_coroutine.h"
#include "platform/app/clock.h"
#include "platform/app/device.h"
#include "platform/data/text.h"
#include "player/playthrough_profile.h"
#include "sound/game_sounds.h"
#include "ui/messages/bubble_notice.h"
#include "ui/messages/message_panel.h"

namespace
{
const Made_At_Start<Proxy_Ads> proxyAds;
const Made_At_Start<Mediator_Video_Ads> videoAds;

// Counts the adverts in stock together with those still loading.
constexpr std::size_t ads_count = 3;
// In seconds of RealTime, which doesn't change when the player sets his phone's clock back.
constexpr double check_interval = 5 * 60;
// Only Refill throws old adverts out, so one may stay up to a check interval longer, for about 55
// minutes.
constexpr double lifetime = 50 * 60;
// The name of the advert unit in the makers' account with the networks.
constexpr char rewarded_unit[] = "rewarded";
}

void Proxy_Ads::OnRegister()
{
	RunInScene(facade, Initialize());
}

Task<> Proxy_Ads::Initialize()
{
	co_await Wait(0.25);
	while (!device::IsNetworkReachable())
		co_await Wait(1);
	while (!co_await AskForConsent())
		co_await Wait(check_interval);
	// A finished consent form may also mean a refusal. Then isStarted stays false, and no advert
	// is requested until Initialize runs again.
	if (!ads::CanRequestAds())
	{
		EngineWarning("[广告] Can not Request Ad By Consent");
		co_return;
	}
	co_await ads::Initialize();
	isStarted = true;
	Refill();
}

Task<bool> Proxy_Ads::AskForConsent() const
try
{
	co_await ads::UpdateConsent();
	co_await ads::ShowConsentFormIfRequired();
	// True means only that the questions were dealt with, not that the player agreed.
	co_return true;
}
catch (const ads::Consent_Error& error)
{
	EngineError(Format("[广告] Consent Update Error: ({0}) {1}", error.code, error.what()));
	co_return false;
}

// Adverts that could not be loaded, as in a tunnel, are requested again.
void Proxy_Ads::OnOneSecondHasPassed()
{
	if (isStarted && RealTime() >= nextCheck)
		Refill();
}

void Proxy_Ads::Refill()
{
	const double now = RealTime();
	nextCheck = now + check_interval;
	std::erase_if(loaded, [now](const Loaded_Ad& one) { return one.timeout <= now; });
	// With one advert in stock and one loading, this requests one more. The local count makes the
	// loop end even if a request fails at once.
	for (std::size_t count = loaded.size() + std::size_t(loading); count < ads_count; ++count)
		RunInScene(facade, Load());
}

Task<> Proxy_Ads::Load()
{
	++loading;
	try
	{
		const auto ad = co_await ads::LoadRewarded(rewarded_unit);
		loaded.push_back({ad, RealTime() + lifetime});
	}
	catch (const std::runtime_error&)
	{
		// The networks often have no advert.
	}
	// Reached after a failed request too, because the error is caught above. Otherwise Refill
	// would count that request for ever and order too few.
	--loading;
}

bool Proxy_Ads::IsLoadedRewarded() const
{
	return std::ranges::any_of(loaded, [](const Loaded_Ad& one) { return one.ad->CanShow(); });
}

std::shared_ptr<ads::Rewarded_Ad> Proxy_Ads::TakeRewardedAd()
{
	const auto found = std::ranges::find_if(loaded, [](const Loaded_Ad& one) { return one.ad->CanShow(); });
	if (found == loaded.end())
		return nullptr;
	// Copied before the erase, which makes the iterator invalid.
	const auto ad = found->ad;
	loaded.erase(found);
	// Orders the replacement now, so that it can load while this advert plays.
	Refill();
	return ad;
}

Task<VideoAdResult> Mediator_Video_Ads::WatchRewardedAd(std::string placement)
{
	if (!IsAvailable())
	{
		Get<Mediator_Bubble_Notice_Window>(facade).Toast(ToLocalized("#RC_NAD_F", facade));
		co_return VideoAdResult::UNAVAILABLE;
	}
	SendNotification(ShowRewardedAd, placement);
	isPlaying = true;
	Get<Mediator_Music_Mixer_Group>(facade).Mute();
	// Play turns a failed showing into a result instead of throwing, so the music is unmuted after
	// that as well.
	const VideoAdResult result = co_await Play();
	isPlaying = false;
	Get<Mediator_Music_Mixer_Group>(facade).Unmute();
	if (result == VideoAdResult::REWARDED)
	{
		Get<Proxy_Player_Playthrough_Progress>(facade).IncreaseSuccessfulAdsCount();
		SendNotification(WatchAdsFinish, placement);
	}
	TellWhereItWasShown();
	co_return result;
}

Task<VideoAdResult> Mediator_Video_Ads::Play()
{
	const auto ad = Get<Proxy_Ads>(facade).TakeRewardedAd();
	// This network doesn't always report that its advert was watched.
	const auto isRewarded = std::make_shared<bool>(ad->GetAdapter().find("applovin") != std::string::npos);
	try
	{
		// The flag is shared with the callback, which may still be called when this coroutine has
		// ended.
		co_await ad->Show([isRewarded] { *isRewarded = true; },
			[&facade = facade](const ads::Payment& payment) { facade.SendNotification(RewardedAdPaid, payment); });
	}
	catch (const std::runtime_error&)
	{
		co_return VideoAdResult::ERROR;
	}
	// The reward may arrive after the page has closed.
	co_await NextFrame();
	co_return *isRewarded ? VideoAdResult::REWARDED : VideoAdResult::SKIPPED;
}

void Mediator_Video_Ads::TellWhereItWasShown() const
{
	// A window can be registered without being open, so it must also be on the stack.
	const auto isOpen = [this](std::string_view name) {
		const auto* window = FindAs<Mediator_UI_Window>(facade, name);
		return window && Get<Proxy_Current_Closable_Window_Stack>(facade).ContainsWindow(*window);
	};
	if (isOpen("Mediator_UI_End_Chapter_Screen"))
		SendNotification(OnWatchAd);
	else if (isOpen("Mediator_UI_Shop_Window"))
		SendNotification(OnActivityWatchAd);
}

Task<bool> WatchAdForReward(std::string placement, Facade& facade)
{
	// A skipped advert gives false without a message, since the player ended it himself.
	const VideoAdResult result = co_await Get<Mediator_Video_Ads>(facade).WatchRewardedAd(std::move(placement));
	if (result == VideoAdResult::ERROR || result == VideoAdResult::UNAVAILABLE)
		Get<Mediator_Common_Message_Panel>(facade).ShowMessageWithTitleFromKey("#no_ads", true, "#warning");
	co_return result == VideoAdResult::REWARDED;
}
