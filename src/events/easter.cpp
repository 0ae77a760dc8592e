/*
 * Runs an egg hunt: eggs appear in the lobby at random moments, tapping them adds to a total, and
 * the total unlocks rewards at checkpoints. TryActivate copies the broadcast's settings into the
 * saved data, and the rest of the hunt works from that copy. OnOneSecondHasPassed switches between
 * waiting, timed by nextEgg, and showing an egg, timed by eggEnd. A tap goes through OnEggClick to
 * AddEasterEggs, and FindReward then derives from the total what CollectReward or End may pay.
 */
#include "events/easter.h"

#include "broadcasts/broadcasts.h"
#include "core/app/game_state.h"
#include "core/debug_controls.h"
#include "core/made_at_start.h"
#include "lobby/promotions/promotion_column.h"
#include "platform/app/device.h"
#include "platform/data/text.h"
#include "shop/rewarded_ads.h"
#include "tasks/player_task.h"
#include "ui/window/window_stack.h"
#include "wallet/reward_items.h"
#include "wallet/reward_windows.h"
#include "wallet/wallet.h"

static const Made_At_Start<Proxy_Easter_Offer> easter;

namespace
{
constexpr char source[] = "Easter";
// The promotion and both lock messages have to carry the same id, as it is what ties them to each
// other.
constexpr char egg_icon[] = "Mediator_UI_Easter_Quick_Time_Event_Button";

bool IsSound(const Config_Easter& config)
{
	const auto& checkpoints = config.checkpoints;
	// Looks for a neighbour that isn't larger than the one before. 5, 10, 20 passes, while 5, 10,
	// 10 is refused because of the equal pair.
	const bool ascends = std::ranges::adjacent_find(checkpoints, std::greater_equal()) == checkpoints.end();
	// Each condition describes the fault, so true means that the settings are refused. More
	// rewards than checkpoints are accepted.
	return Extensions_Broadcasts::IsSound(
		{
			{checkpoints.empty() || checkpoints.front() < 1 || !ascends, "Checkpoints should be ascending"},
			{config.checkpointRewards.size() < checkpoints.size(), "Each checkpoint needs its rewards"},
			{config.visibleSeconds <= 0, "Eggs should be visible"},
			{config.minFrequency < 1 || config.maxFrequency < config.minFrequency, "Frequencies should be ascending"},
		},
		source);
}

// Eggs appear only while no window lies on the lobby.
bool IsLobbyInFront(const Facade& facade)
{
	return Get<Proxy_Current_Game_State>(facade).IsLobby() &&
		   !Get<Proxy_Current_Closable_Window_Stack>(facade).HasSomeWindow();
}

const Promotions egg([](Facade& facade) -> std::vector<Promotion> {
	if (!Get<Proxy_Easter_Offer>(facade).HasEgg())
		return {};
	return {{.id = egg_icon, .view = "Button_UI_Easter_Quick_Time_Event"}};
});

const Debug_Way_Out soon(
	"Easter", "Egg in 5 seconds", [](Facade& facade) { Get<Proxy_Easter_Offer>(facade).DebugEggInFiveSeconds(); });

Debug_Button Add(std::string text, int count)
{
	return {
		"Easter", std::move(text), [count](Facade& facade) { Get<Proxy_Easter_Offer>(facade).DebugAddEggs(count); }};
}
const Debug_Button additions[] = {Add("+1 egg", 1), Add("+10 eggs", 10)};
}

bool Proxy_Easter_Offer::TryActivate()
{
	// A hunt from an earlier run of the game may be over.
	OnOneSecondHasPassed();
	const auto broadcasts = Get<Proxy_Broadcasts>(facade).GetPersonalizedBroadcasts(Names_Broadcast::Easter);
	// The id stays in the data after a hunt has ended, so the same broadcast doesn't start a
	// second one.
	if (IsActive() || broadcasts.empty() || broadcasts.front().id == data.easterBroadcastId)
		return false;
	const auto dates = Extensions_Broadcasts::TryToGetData(broadcasts.front());
	const auto config = Extensions_Broadcasts::TryParsePayload<Config_Easter>(broadcasts.front());
	if (!dates || !config || !IsSound(*config))
		return false;
	// Replaces all the data, which also resets the eggs and the rewards of an earlier hunt. Each
	// checkpoint starts with a flag that is false.
	data = {.easterRewards_CheckpointReceived = std::vector<bool>(config->checkpoints.size()),
		.easterBroadcastId = broadcasts.front().id,
		.easterIsActive = true,
		.easterConfig = *config,
		.endDate = dates->endDate};
	ScheduleNextEgg();
	SaveAndSynchronize();
	// The hunt ends by the player's local time, by which it may be over already.
	OnOneSecondHasPassed();
	return IsActive();
}

Date Proxy_Easter_Offer::GetEnd() const
{
	// The end is a time on the player's own clock. Midnight at UTC+3 becomes 21:00 UTC, which can
	// be compared with the server's time.
	return data.endDate.As(Date::Kind::local).ToUtc();
}

void Proxy_Easter_Offer::OnOneSecondHasPassed()
{
	Timed_Activity::OnOneSecondHasPassed();
	// Asked after the base class has run, because that call may have ended the hunt.
	if (!IsActive())
		return;
	const Date now = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	// An egg goes when its time is up or a window covers the lobby. With no egg, an empty nextEgg
	// gets its first time. An egg that falls due while the lobby is covered isn't kept waiting: a
	// new pause is drawn instead.
	if (HasEgg())
	{
		if (eggEnd > now && IsLobbyInFront(facade))
			return;
		TakeEggAway();
		ScheduleNextEgg();
	}
	else if (nextEgg == Date())
		ScheduleNextEgg();
	else if (nextEgg <= now && CanAddMoreEggs())
	{
		if (IsLobbyInFront(facade))
			ShowEgg();
		else
			ScheduleNextEgg();
	}
}

void Proxy_Easter_Offer::ScheduleNextEgg()
{
	const Config_Easter& config = data.easterConfig;
	// Both limits are pauses in seconds, so larger "frequencies" make eggs rarer.
	nextEgg = Get<Proxy_Time_Server>(facade).GetUtcDateNow() +
			  Seconds(device::Random(config.minFrequency, config.maxFrequency));
}

void Proxy_Easter_Offer::ShowEgg()
{
	eggEnd = Get<Proxy_Time_Server>(facade).GetUtcDateNow() + Seconds(data.easterConfig.visibleSeconds);
	// Decided once, when the egg appears, and used again at the tap. With a probability of 0.25
	// about one egg in four carries an advert, provided that one is available.
	isWithAd =
		Get<Mediator_Video_Ads>(facade).IsAvailable() && device::Random(0.f, 1.f) < data.easterConfig.adProbability;
	SendNotification(Mediator_Active_Promotions_Panel::ShowLockedSequence, egg_icon);
}

void Proxy_Easter_Offer::TakeEggAway()
{
	eggEnd = {};
	SendNotification(Mediator_Active_Promotions_Panel::ResetLockStatus, egg_icon);
}

float Proxy_Easter_Offer::GetNormalizedQTETimeLeft() const
{
	const double left = TotalSeconds(eggEnd - Get<Proxy_Time_Server>(facade).GetUtcDateNow());
	// With 4 of 10 seconds left this gives 0.4. IsSound has ruled out a division by zero, and the
	// clamp covers the moment between the end of the egg and its removal.
	return std::clamp(float(left / data.easterConfig.visibleSeconds), 0.f, 1.f);
}

Task<> Proxy_Easter_Offer::OnEggClick()
{
	if (!HasEgg())
		co_return;
	// Happens before the wait for the advert, so a second tap finds no egg.
	TakeEggAway();
	// Keeps OnOneSecondHasPassed from showing another egg during the advert. ScheduleNextEgg below
	// sets a real time again.
	nextEgg = Date::Forever();
	const auto result =
		isWithAd ? co_await Get<Mediator_Video_Ads>(facade).WatchRewardedAd(source) : VideoAdResult::UNAVAILABLE;
	ScheduleNextEgg();
	// Only a skipped advert costs the egg. Without an advert the result is UNAVAILABLE and the egg
	// counts, but the extra reward needs REWARDED.
	if (result == VideoAdResult::SKIPPED)
		co_return;
	// The hunt may have ended during the advert, which pays all the same.
	if (CanAddMoreEggs())
		AddEasterEggs(1);
	if (result == VideoAdResult::REWARDED)
		co_await AddVideoAdReward();
}

void Proxy_Easter_Offer::DebugEggInFiveSeconds()
{
	if (IsActive() && !HasEgg())
		nextEgg = Get<Proxy_Time_Server>(facade).GetUtcDateNow() + Seconds(5);
}

void Proxy_Easter_Offer::DebugAddEggs(int count)
{
	// Cut to the room that is left: with 25 of 30 collected, +10 adds 5.
	if (CanAddMoreEggs())
		AddEasterEggs(std::min(count, GetEggsCapacity() - data.easterEggsCollected));
}

void Proxy_Easter_Offer::AddEasterEggs(int count)
{
	// Doesn't check the capacity, which is up to the callers. If several checkpoints are passed at
	// once, only the highest is reported.
	const int before = GetHighestReachedCheckpoint();
	data.easterEggsCollected += count;
	SaveAndTell(Config_Synchronization_Request::SynchronizeGameState, Config_Synchronization_Request::NotImportant());
	SendNotification(OnEggsAmountChanged);
	if (const int reached = GetHighestReachedCheckpoint(); reached != before)
		SendNotification(AnalyticsCheckpointReached, reached);
}

Task<> Proxy_Easter_Offer::AddVideoAdReward()
{
	const Config_Easter& config = data.easterConfig;
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	const bool areKeys = config.qteAdKeysRandom.DrawsKey(facade);
	const Currency currency = areKeys ? Currency::Keys : Currency::Diamonds;
	// Must be read before the gift, as ShowReward is told the former amount.
	const int before = wallet.GetCurrencyAmount(currency);
	if (areKeys)
		wallet.AddKeys(config.qteAdKeysAmount, source, AddCurrencyObjectId::EasterQte);
	else
		wallet.AddDiamonds(config.qteAdDiamondsAmount, source, AddCurrencyObjectId::EasterQte);
	co_await ShowReward(currency, before, {}, facade);
}

int Proxy_Easter_Offer::GetEggsCapacity() const
{
	return data.easterConfig.checkpoints.empty() ? 0 : data.easterConfig.checkpoints.back();
}

int Proxy_Easter_Offer::GetHighestReachedCheckpoint() const
{
	// Counts the checkpoints that are not above the total and subtracts one. With 5, 10, 20 and 12
	// eggs that is 2 - 1 = 1, the index of the 10. Below the first checkpoint it is -1.
	return int(std::ranges::upper_bound(data.easterConfig.checkpoints, data.easterEggsCollected) -
			   data.easterConfig.checkpoints.begin()) -
		   1;
}

std::optional<int> Proxy_Easter_Offer::FindReward() const
{
	const auto& received = data.easterRewards_CheckpointReceived;
	// The first reward not yet received, so they are paid in order. When all are received this is
	// the number of flags, which lies above any reached index, and nothing is found.
	const auto next = std::ranges::find(received, false) - received.begin();
	const bool isReached =
		next <= GetHighestReachedCheckpoint() && next < std::ssize(data.easterConfig.checkpointRewards);
	return IsActive() && isReached ? std::optional(int(next)) : std::nullopt;
}

std::vector<VO_Purchase_Item> Proxy_Easter_Offer::PayReward(int checkpoint)
{
	const auto items = SoundRewards(data.easterConfig.checkpointRewards.at(std::size_t(checkpoint)).rewards);
	// The id joins the broadcast and the checkpoint, so each payment of a hunt has its own.
	GiveItems({.id = Format("easter/{0}/{1}", data.easterBroadcastId, checkpoint),
				  .source = source,
				  .reason = AddCurrencyObjectId::Easter},
		items, facade);
	// Adds missing flags as false and keeps the others, so that the index below is in range.
	// Saving is left to the caller.
	data.easterRewards_CheckpointReceived.resize(data.easterConfig.checkpoints.size());
	data.easterRewards_CheckpointReceived[std::size_t(checkpoint)] = true;
	return items;
}

void Proxy_Easter_Offer::CollectReward()
{
	const auto checkpoint = FindReward();
	if (!checkpoint)
		return;
	const auto items = PayReward(*checkpoint);
	// Rewards are paid in order, so the last one completes the hunt. Both branches save before the
	// window is shown.
	if (*checkpoint + 1 == std::ssize(data.easterConfig.checkpoints))
		End();
	else
		SaveAndSynchronize();
	ShowGivenItems(items, facade);
	SendNotification(OnRewardClaimed, *checkpoint);
}

void Proxy_Easter_Offer::End()
{
	// Rewards that the player has reached but not collected are given without a window.
	while (const auto checkpoint = FindReward())
		PayReward(*checkpoint);
	if (HasEgg())
		TakeEggAway();
	// Must follow the loop above, since FindReward returns nothing for a hunt that isn't active.
	data.easterIsActive = false;
	SaveAndSynchronize();
}
