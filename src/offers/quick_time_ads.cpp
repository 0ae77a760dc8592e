/*
 * Offers a rewarded advert now and then while a chapter is being read. The mediator turns the
 * topics it hears into calls on the proxy: one starts the updates when a chapter has loaded,
 * others stop them when the story is left, and the one-second tick drives everything in between.
 * The tick counts a stored cooldown down to zero and then starts an event as soon as a video is
 * available. Running out of time, leaving the story and watching the advert all end in
 * StartCooldown, which draws the next wait. The button holds no state of its own and reads the
 * proxy at every Update.
 */
#include "offers/quick_time_ads.h"

#include "core/app/app_lifecycle.h"
#include "core/config/remote_config.h"
#include "core/debug_controls.h"
#include "core/made_at_start.h"
#include "core/time/main_loop.h"
#include "core/time/time_server.h"
#include "lobby/promotions/promotion_column.h"
#include "platform/app/device.h"
#include "platform/scene/view.h"
#include "shop/rewarded_ads.h"
#include "story/chapter/load_chapter.h"
#include "story/reader/playback.h"
#include "story/scene/story_menus.h"
#include "wallet/wallet.h"

static const Component_Class<Button_UI_Quick_Time_Event> button;

namespace
{
const Made_At_Start<Proxy_Quick_Time_Ads_Event> quickTimeAds;

constexpr char icon_id[] = "Mediator_UI_Quick_Time_Event_Button";
constexpr char reward_source[] = "qte";

// The icon is listed only while the event is active, so StartEvent sets that flag before it asks
// the column to show icon_id.
const Promotions icon([](Facade& facade) -> std::vector<Promotion> {
	if (!Get<Proxy_Quick_Time_Ads_Event>(facade).IsEventActive())
		return {};
	return {{.id = icon_id, .view = "Button_UI_Quick_Time_Event", .isSeenIn = {Mediator_Story_Menu_Hiding::Name}}};
});

const Debug_Text cooldown("Adverts", [](const Facade& facade) {
	return Format("Cooldown: {0}", Get<Proxy_Quick_Time_Ads_Event>(facade).data.quickTimeEventCooldown);
});
// The change stays in memory until something else saves the data. A step of −60 may take the
// cooldown below zero, which RefreshEventStatus treats like zero.
Debug_Button ChangeCooldown(std::string text, int seconds)
{
	return {"Adverts", std::move(text),
		[seconds](Facade& facade) { Get<Proxy_Quick_Time_Ads_Event>(facade).data.quickTimeEventCooldown += seconds; }};
}
const Debug_Button cooldowns[] = {ChangeCooldown("−60 s", -60), ChangeCooldown("+60 s", 60)};
}

bool Config_Random::DrawsKey(const Facade& facade) const
{
	// The comparison is strict: with a threshold of 5, a player with 5 keys still gets
	// chanceBeforeThreshold, and one with 6 gets chanceAfterThreshold.
	const bool hasMany = Get<Proxy_Player_Monetary_Data>(facade).keys() > threshold;
	return device::Random(0.f, 1.f) < (hasMany ? chanceAfterThreshold : chanceBeforeThreshold);
}

void Proxy_Quick_Time_Ads_Event::OnRegister()
{
	facade.RegisterMediator(std::make_shared<Mediator_Quick_Time_Ads_Event>(facade));
}

void Proxy_Quick_Time_Ads_Event::OnRemove()
{
	facade.RemoveMediator(Mediator_Quick_Time_Ads_Event::Name);
}

void Proxy_Quick_Time_Ads_Event::RefreshConfig()
{
	const auto config =
		Get<Mediator_Firebase_Controller>(facade).GetObjectFromRemoteConfig<std::optional<Config_Quick_Time_Ads_Event>>(
			"quick_time_ads_event");
	// Without a config the defaults are still filled in, so that the time calculations have values
	// to work with; _isAvailable alone keeps the event from starting.
	_isAvailable = config.has_value();
	_config = config.value_or(Config_Quick_Time_Ads_Event());
	// GetNormalizedTimeLeft divides by lifeTime, so zero and negative values are replaced here.
	if (_config.lifeTime < 1)
		_config.lifeTime = Config_Quick_Time_Ads_Event::default_life_time;
}

void Proxy_Quick_Time_Ads_Event::StartStatusUpdate()
{
	_updateStatus = true;
	// No event has ever finished, so the cooldown still has its initial 0. Without a first draw,
	// the icon could appear one tick after the first chapter has loaded.
	if (data.lastFinished == Date())
		StartCooldown();
}

void Proxy_Quick_Time_Ads_Event::StopStatusUpdate()
{
	_updateStatus = false;
	if (IsEventActive())
		Finish();
	// The ticks lower the cooldown in memory only. This stores what is left of it, so that the
	// wait goes on from there in the next chapter.
	Save();
}

// Each tick takes one step. With a cooldown of 2, the first two ticks bring it to 0 and the third
// may start the event. If no video is available then, the cooldown stays at 0 and every later tick
// tries again.
void Proxy_Quick_Time_Ads_Event::RefreshEventStatus()
{
	if (!_isAvailable || !_updateStatus)
		return;
	if (IsEventActive())
	{
		if (GetTimeLeft() <= Time_Span())
			Finish();
	}
	else if (data.quickTimeEventCooldown > 0)
		--data.quickTimeEventCooldown;
	else if (Get<Mediator_Video_Ads>(facade).IsAvailable())
		StartEvent();
}

void Proxy_Quick_Time_Ads_Event::StartEvent()
{
	// The reward is drawn once, at the start, and stored, so the icon and WatchAds agree on it.
	data.quickTimeEventRewardType = GenerateRandomRewardType();
	data.started = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	data.quickTimeEventActive = true;
	SaveAndTell(OnQuickTimeAdsEventStarted, _config.lifeTime);
	// The column shows this icon alone.
	SendNotification(Mediator_Active_Promotions_Panel::ShowLockedSequence, icon_id);
	SendNotification(
		Config_Synchronization_Request::SynchronizeGameState, Config_Synchronization_Request::NotImportant());
}

void Proxy_Quick_Time_Ads_Event::StartCooldown()
{
	data.quickTimeEventActive = false;
	data.lastFinished = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	// The upper bound is kept above the lower one, whatever the config says: a minimum of 900 with
	// a maximum of 600 gives the bounds 900 and 901.
	data.quickTimeEventCooldown =
		device::Random(_config.minFrequency, std::max(_config.maxFrequency, _config.minFrequency + 1));
	Save();
}

// StartCooldown comes first, so whoever hears these topics already finds the event inactive.
void Proxy_Quick_Time_Ads_Event::Finish()
{
	StartCooldown();
	SendNotification(OnQuickTimeAdsEventFinished);
	SendNotification(Mediator_Active_Promotions_Panel::ResetLockStatus, icon_id);
}

RewardType Proxy_Quick_Time_Ads_Event::GenerateRandomRewardType() const
{
	return _config.keysRandom.DrawsKey(facade) ? RewardType::Keys : RewardType::Diamonds;
}

// Goes by the server's time and by the current lifeTime, not the one at the start. It is negative
// once the time is over and the next tick hasn't come yet.
Time_Span Proxy_Quick_Time_Ads_Event::GetTimeLeft() const
{
	return data.started + Seconds(_config.lifeTime) - Get<Proxy_Time_Server>(facade).GetUtcDateNow();
}

float Proxy_Quick_Time_Ads_Event::GetNormalizedTimeLeft() const
{
	// Five seconds into a life of 15, this is 10 / 15, about 0.67. The clamp covers the moments
	// before Finish, when the time left is negative, and a clock that has moved back.
	return std::clamp(float(TotalSeconds(GetTimeLeft()) / _config.lifeTime), 0.f, 1.f);
}

// An advert that the player has watched gives the reward even if the icon's time was over before its end.
Task<> Proxy_Quick_Time_Ads_Event::WatchAds()
{
	// Kept from before the wait, because a new event could draw another type while the advert is
	// running.
	const RewardType type = GetRewardType();
	// With any other result nothing changes: the event goes on, and the icon can be tapped again
	// until its time is over.
	if (co_await Get<Mediator_Video_Ads>(facade).WatchRewardedAd("QTE") != VideoAdResult::REWARDED)
		co_return;
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	const Currency currency = type == RewardType::Keys ? Currency::Keys : Currency::Diamonds;
	// The subscription bonus may add to the configured amount, so the reward is measured in the
	// wallet. If it goes from 40 to 42, the topic carries 2, even when diamondsAmount is 1.
	const int before = wallet.GetCurrencyAmount(currency);
	if (type == RewardType::Keys)
		wallet.AddKeysWithSubscriptionBonus(_config.keysAmount, reward_source, AddCurrencyObjectId::QuickTimeAd);
	else
		wallet.AddDiamondsWithSubscriptionBonus(
			_config.diamondsAmount, reward_source, AddCurrencyObjectId::QuickTimeAd);
	// Does the same as Finish except for OnQuickTimeAdsEventFinished: a watched advert is
	// announced by OnQuickTimeAdsEventRewardAwarded instead.
	StartCooldown();
	SendNotification(Mediator_Active_Promotions_Panel::ResetLockStatus, icon_id);
	SendNotification(OnQuickTimeAdsEventRewardAwarded, wallet.GetCurrencyAmount(currency) - before);
	SendNotification(Config_Synchronization_Request::SynchronizeGameState, Config_Synchronization_Request::Important());
	co_await ShowReward(currency, before, {}, facade);
}

Mediator_Quick_Time_Ads_Event::Mediator_Quick_Time_Ads_Event(Facade& facade) : Mediator(Name, facade)
{
	// Makes a handler from a method of the proxy. The handler looks the proxy up at each call
	// instead of keeping a pointer to it. The method pointer is captured by value, because the
	// parameter is gone once tell has returned.
	const auto tell = [&facade](void (Proxy_Quick_Time_Ads_Event::*call)()) {
		return [&facade, call] { (Get<Proxy_Quick_Time_Ads_Event>(facade).*call)(); };
	};
	using Event = Proxy_Quick_Time_Ads_Event;
	Hear(Command_Ticker::OneSecondHasPassed, tell(&Event::RefreshEventStatus));
	Hear(Command_Load_Chapter_Contents::OnChapterLoadingCompleted, tell(&Event::StartStatusUpdate));
	// Whoever signs in from the shop of a chapter leaves it without the second one.
	Hear({Command_Parse_Next_Cmd_And_Continue::StoryEnded, Command_Parse_Next_Cmd_And_Continue::UnloadStoryAndGoToLobby,
			 App::UnloadStory},
		tell(&Event::StopStatusUpdate));
	Hear(Mediator_Firebase_Controller::OnFirebaseInitializedIfSuccessful, tell(&Event::RefreshConfig));
}

void Quick_Time_Button::Parts(View_Parts& parts)
{
	parts("fillImage", fillImage);
	parts("reward", reward);
}

void Quick_Time_Button::Enabled()
{
	pulse = Sequence(reward);
	// One round takes 1.4 seconds, 0.7 to grow and 0.7 to shrink, and repeats until Disabled kills
	// it.
	pulse.Append(ScaleTo(reward, {1.1f, 1.2f}, 0.7).SetEase(Ease::out_back))
		.Append(ScaleTo(reward, 1, 0.7).SetEase(Ease::in_back))
		.Loops(-1);
	// Sets the ring and the picture at once, so that the button doesn't show the state of its last
	// appearance.
	Update();
}

void Quick_Time_Button::Disabled()
{
	pulse.Kill();
	// Killing the sequence leaves the reward at whatever size it had reached; the next pulse has
	// to begin at 1.
	reward.SetScale(1);
}

void Button_UI_Quick_Time_Event::Parts(View_Parts& parts)
{
	Quick_Time_Button::Parts(parts);
	parts("diamondReward", diamondReward);
	parts("keyReward", keyReward);
	parts.Call("OnButtonPressed", [] { Forget(Get<Proxy_Quick_Time_Ads_Event>(Facade::GetInstance()).WatchAds()); });
}

void Button_UI_Quick_Time_Event::Update()
{
	const auto* event = Find<Proxy_Quick_Time_Ads_Event>(Facade::GetInstance());
	if (!event)
		return;
	fillImage.SetFill(event->GetNormalizedTimeLeft());
	// Whatever isn't Keys counts as diamonds, just as in WatchAds, so the picture matches what is
	// paid out.
	diamondReward.SetActive(event->GetRewardType() != RewardType::Keys);
	keyReward.SetActive(event->GetRewardType() == RewardType::Keys);
}
