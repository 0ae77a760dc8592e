/*
 * Handles a reward that is granted once: an event marks it as claimable, and a step after the
 * lobby pays it into the wallet. A separate counter and date decide when the window that tells of
 * it may be shown again. The settings come from a broadcast, with defaults when it gives none.
 */
#include "wallet/bind_reward.h"

#include "broadcasts/broadcasts.h"
#include "core/made_at_start.h"
#include "core/time/time_server.h"
#include "lobby/after_lobby.h"
#include "player/playthrough_profile.h"
#include "wallet/wallet.h"

static const Made_At_Start<Proxy_Bind_Reward> bindReward;

namespace
{
const After_Lobby step("bind_reward", [](Facade& facade, Lobby_Source) -> Task<> {
	if (auto& reward = Get<Proxy_Bind_Reward>(facade); reward.CanClaimReward())
		reward.ClaimReward();
	co_return;
});
}

const Config_Bind_Reward& Proxy_Bind_Reward::Config()
{
	if (_config)
		return *_config;
	// Only the first broadcast counts, and only until _config is filled; from then on this method
	// returns what it has.
	const auto broadcasts = Get<Proxy_Broadcasts>(facade).GetBroadcasts(Names_Broadcast::BindReward);
	if (!broadcasts.empty())
		_config = Extensions_Broadcasts::TryParsePayload<Config_Bind_Reward>(broadcasts.front());
	if (!_config)
		_config.emplace();
	// CanShowRewardInfoWindow picks an element from this list even when it has run past the end,
	// so the list must hold at least one delay.
	if (_config->repeatsDelayDays.empty())
		_config->repeatsDelayDays = Config_Bind_Reward().repeatsDelayDays;
	return *_config;
}

void Proxy_Bind_Reward::OnBindRewardCanBeClaimed()
{
	if (data.bindRewardIsClaimed)
		return;
	data.hasUnclaimedBindReward = true;
	SaveAndSynchronize();
}

void Proxy_Bind_Reward::ClaimReward()
{
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	// The wallet is paid before the flags are saved. The key holds only the currency and the
	// source, so a repeated claim passes the same keys to AddOnce.
	for (const auto& [currency, amount] :
		{std::pair(Currency::Diamonds, GetDiamonds()), std::pair(Currency::Keys, GetKeys())})
		if (amount > 0)
			wallet.AddOnce(EnumName(currency) + "/" + BindRewardSource, currency, amount, BindRewardSource,
				AddCurrencyObjectId::ProfileBindReward);
	data.bindRewardIsClaimed = true;
	data.hasUnclaimedBindReward = false;
	SaveAndSynchronize();
}

bool Proxy_Bind_Reward::CanShowRewardInfoWindow()
{
	const Config_Bind_Reward& config = Config();
	if (data.bindRewardWindowSeenTimes == 0)
		return Get<Proxy_Player_Playthrough_Progress>(facade).totalChaptersPlayed() >= config.chaptersBeforeFirstLaunch;
	const int last = int(config.repeatsDelayDays.size()) - 1;
	// The last delay repeats. With three delays, the first showing leads to index 0, the third to
	// index 2, and the fifth is clamped from 4 to 2.
	const float delay = config.repeatsDelayDays[std::size_t(std::clamp(data.bindRewardWindowSeenTimes - 1, 0, last))];
	return data.lastSeenTime + Days(delay) < Get<Proxy_Time_Server>(facade).GetUtcDateNow();
}

void Proxy_Bind_Reward::SetRewardInfoWindowSeen()
{
	++data.bindRewardWindowSeenTimes;
	data.lastSeenTime = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	SaveAndSynchronize();
}
