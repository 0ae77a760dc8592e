/*
 * Grants a one-time reward for linking an account, and reminds the player of it until then.
 * Linking sets a stored flag, and the lobby step pays out when it finds that flag. It looks for a
 * claim before a reminder, so one visit brings at most one of the two. The settings are kept from
 * their first use until the broadcasts are read again.
 */
#include "accounts/bind_reward.h"

#include "accounts/account_links.h"
#include "accounts/sign_in_reward_window.h"
#include "broadcasts/broadcasts.h"
#include "core/after_lobby.h"
#include "core/made_at_start.h"
#include "core/time/time_server.h"
#include "player/playthrough_profile.h"
#include "wallet/reward_items.h"
#include "wallet/wallet.h"

static const Made_At_Start<Proxy_Bind_Reward> bindReward;

namespace
{
const After_Lobby step("bind_reward", [](Facade& facade, Lobby_Source) -> Task<> {
	if (auto& reward = Get<Proxy_Bind_Reward>(facade); reward.CanClaimReward())
		reward.ClaimReward();
	else if (reward.CanShowRewardInfoWindow())
		Get<Proxy_Current_Closable_Window_Stack>(facade).ShowInTurn(
			[&facade] { Get<Proxy_Bind_Reward>(facade).ShowRewardInfoWindow(); });
	co_return;
});
}

const Config_Bind_Reward& Proxy_Bind_Reward::Config()
{
	if (_config)
		return *_config;
	_config = Get<Proxy_Broadcasts>(facade)
				  .GetFirstPayload<Config_Bind_Reward>(Names_Broadcast::BindReward)
				  .value_or(Config_Bind_Reward());
	// CanShowRewardInfoWindow needs at least one entry, or its last index would be -1.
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
	using Type = VO_Purchase_Item::Type;
	const std::vector<VO_Purchase_Item> items = {{Type::Diamonds, GetDiamonds()}, {Type::Keys, GetKeys()}};
	GiveItems({.id = BindRewardSource, .source = BindRewardSource, .reason = AddCurrencyObjectId::ProfileBindReward},
		items, facade);
	data.bindRewardIsClaimed = true;
	data.hasUnclaimedBindReward = false;
	SaveAndSynchronize();
	ShowGivenItemsInTurn(items, facade);
}

bool Proxy_Bind_Reward::CanShowRewardInfoWindow()
{
	if (data.bindRewardIsClaimed || Binding_Profiles::IsLoggedIn(facade))
		return false;
	const Config_Bind_Reward& config = Config();
	if (data.bindRewardWindowSeenTimes == 0)
		return Get<Proxy_Player_Playthrough_Progress>(facade).totalChaptersPlayed() >= config.chaptersBeforeFirstLaunch;
	const int last = int(config.repeatsDelayDays.size()) - 1;
	// With the delays 7, 14 and 28, one reminder seen gives index 0 and 7 days. Three give 28
	// days, and so does a fourth, because the index stops at the last entry.
	const float delay = config.repeatsDelayDays[std::size_t(std::clamp(data.bindRewardWindowSeenTimes - 1, 0, last))];
	return data.lastSeenTime + Days(delay) < Get<Proxy_Time_Server>(facade).GetUtcDateNow();
}

void Proxy_Bind_Reward::ShowRewardInfoWindow()
{
	if (auto* window = LoadAndRegisterWindowIfNotPresent<Mediator_UI_Sign_In_Reward_Window>(facade))
		window->Show();
	// Until this line, ShowRemindLaterButton still answers false for the first reminder.
	++data.bindRewardWindowSeenTimes;
	data.lastSeenTime = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	SaveAndSynchronize();
}
