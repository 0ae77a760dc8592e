/*
 * Stamps the reader's card for token and hands out the presents that depend on the number of
 * stamped days. Cumulative_Signin keeps no progress of its own: it reads the configuration and the
 * claims from the profile, pays through GiveItems and then records the claim in the profile.
 * Panel_Cumulative_Signin draws the card with a Sign_In_Gift for each present shown, and refreshes
 * itself after a claim and when its countdown ends.
 */
#include "tasks/daily_stamp.h"

#include "assets/localization.h"
#include "core/lists/collection_extensions.h"
#include "core/time/time_server.h"
#include "platform/scene/view.h"
#include "player/playthrough_profile.h"
#include "shop/member_windows.h"
#include "shop/premium_subscription.h"
#include "ui/messages/custom_content.h"
#include "ui/widgets/list_rows.h"
#include "wallet/reward_items.h"
#include "wallet/wallet.h"

static const Component_Class<Panel_Cumulative_Signin> panel;
static const Component_Class<Sign_In_Gift> gift;

namespace
{
using Type = VO_Purchase_Item::Type;

constexpr std::size_t presents_on_card = 3;

Proxy_Player_Playthrough_Progress& Profile(const Facade& facade)
{
	return Get<Proxy_Player_Playthrough_Progress>(facade);
}

bool IsMember(const Facade& facade)
{
	return Get<Proxy_Premium_Subscription>(facade).HasActiveSubscription();
}

// As in "Keys: 3".
std::string Describe(const VO_Purchase_Item& item)
{
	static const std::map<Type, const char*> texts = {
		{Type::Diamonds, "#CC_RT_DM"},
		{Type::Keys, "#CC_RT_KEY"},
		{Type::quantaofuzhuang_piaos, "#CC_RT_CD"},
		{Type::lifa_piaos, "#CC_RT_CD"},
		{Type::xuanze_piaos, "#CC_RT_CD"},
		{Type::FreeDayKey, "#CC_RT_DP"},
		{Type::Token, "#CC_RT_TK"},
		{Type::Flowers, "#CC_RT_FL"},
		{Type::DayPass, "#CC_RT_DAY_PASS"},
		{Type::HourPass, "#CC_RT_HOUR_PASS"},
	};
	// A type without an entry makes at() throw, so a new type of reward needs its text in the map.
	return Format(ToLocalized(texts.at(item.type)), item.amount);
}
}

int Cumulative_Signin::GetReward(bool isMember) const
{
	const Config_Cumulative_Signin& config = Profile(facade).configCumulativeSignin;
	const auto& rewards = isMember ? config.defaultVipRewards : config.defaultRewards;
	// Just the first configured reward counts. An empty list or a negative amount gives 0, so that
	// a claim can't take token away.
	return rewards.empty() ? 0 : std::max(rewards.front().amount, 0);
}

void Cumulative_Signin::Claim(const Ref<Holder_Reward_UI>& seenAt) const
{
	auto& profile = Profile(facade);
	// Checked here too, since a caller other than the panel doesn't have its hidden buttons to
	// hold it back.
	if (!profile.configCumulativeSignin.hasConfig || !profile.CanSignIn())
		return;
	const std::vector<VO_Purchase_Item> reward = {{Type::Token, GetReward(IsMember(facade))}};
	const Date today = Get<Proxy_Time_Server>(facade).GetUtcDateNow().Midnight();
	// The id is built from midnight in UTC, so two claims on the same UTC day carry the same id
	// and the second can be told from a new one.
	const bool isNew = GiveItems({.id = Format("cumulative_signin/{0}", today.Ticks()),
									 .source = Proxy_Player_Monetary_Data::SourceCumulativeSignin,
									 .reason = AddCurrencyObjectId::CumulativeSignin},
		reward, facade);
	// Done even if the gift wasn't new: the card then catches up with a reward that was given
	// before.
	profile.OnSetCumulativeSigninNextDayTime();
	// A reward of 0 still brings the stamp, but there is nothing to show.
	if (isNew && reward.front().amount > 0)
		Forget(ShowTaskRewards(reward, seenAt, facade));
}

std::vector<Player_Task> Cumulative_Signin::GetPresents() const
{
	const auto& profile = Profile(facade);
	const auto& announced = profile.configCumulativeSignin.cumulativeRewards;
	// This list may be shorter than the configuration. A present beyond its end counts as
	// unclaimed.
	const std::vector<bool>& claimed = profile.GetCumulativeSigninDayRewardState();
	std::vector<Player_Task> presents;
	for (std::size_t i = 0; i < announced.size(); ++i)
	{
		const std::vector<VO_Purchase_Item> rewards = SoundRewards(announced[i].rewards);
		// A present without sound rewards, or for day 0 or less, is left out, but the others keep
		// their index as name: if the second of three is dropped, the names are "0" and "2".
		// ClaimPresent relies on this to mark the right entry.
		if (!rewards.empty() && announced[i].day > 0)
			presents.push_back({.name = std::to_string(i),
				.text = {},
				.stage = profile.CumulativeSigninDayNumber(),
				.target = announced[i].day,
				.rewards = rewards,
				.isClaimed = i < claimed.size() && claimed[i]});
	}
	return presents;
}

void Cumulative_Signin::ClaimPresent(const std::string& name) const
{
	const auto presents = GetPresents();
	const auto present = std::ranges::find(presents, name, &Player_Task::name);
	if (present == presents.end() || !present->CanBeClaimed())
		return;
	const bool isNew = GiveItems({.id = "cumulative_signin/present/" + name,
									 .source = Proxy_Player_Monetary_Data::SourceCumulativeSignin,
									 .reason = AddCurrencyObjectId::CumulativeSignin},
		present->rewards, facade);
	// The name was found among the presents, where it was made from an index, so stoi can't fail
	// here.
	Profile(facade).OnSetCumulativeSigninDayRewardState(std::stoi(name), true);
	if (isNew)
		ShowGivenItems(present->rewards, facade);
}

void Sign_In_Gift::Parts(View_Parts& parts)
{
	button = GetNode().Get<Button>();
	parts("title", day);
	parts("rewards", rewards);
	parts("reward", reward);
	parts("iconMaskList", locked);
	parts("claimedIcon", claimed);
	parts("tipsObj", tips);
	parts("tipsInfoText", tipsInfoText);
}

void Sign_In_Gift::Show(const Player_Task& present, const std::function<void()>& onClaimed) const
{
	day.SetText(std::to_string(present.target));
	ShowRows<Reward_Tile>(rewards, reward, present.rewards, ShowItem);
	// A claimed present isn't locked, even if the number of days is below its target again.
	locked.SetActive(!present.IsCompleted() && !present.isClaimed);
	claimed.SetActive(present.isClaimed);
	std::string content;
	for (const VO_Purchase_Item& item : present.rewards)
		content += (content.empty() ? "" : "\n") + Describe(item);
	tipsInfoText.SetText(content);
	tips.SetActive(false);
	// The handler runs long after this call, when the list behind the present is gone, so it holds
	// copies of the present and of the node for the tips.
	button.OnTap([present, onClaimed, tips = tips] {
		if (present.isClaimed)
			return;
		if (!present.IsCompleted())
			return tips.SetActive(!tips.IsActive());
		// The copy may be out of date by the time of the tap. ClaimPresent goes by the profile
		// instead and does nothing if the present can't be claimed any more.
		Cumulative_Signin(Facade::GetInstance()).ClaimPresent(present.name);
		onClaimed();
	});
}

void Panel_Cumulative_Signin::Parts(View_Parts& parts)
{
	const auto amount = [&parts](std::string_view pill) {
		Node node;
		parts(pill, node);
		return node.GetDown<Text>(true);
	};
	parts("cumulativeDayTime", cumulativeDayTime);
	parts("buttonPanel", buttonPanel);
	parts("normalClaimButton", normalClaimButton);
	normalClaimText = amount("normalClaimText");
	vipClaimText = amount("vipClaimText");
	parts("claimedHintPanel", claimedHintPanel);
	parts("countdown", countdown);
	parts("claimedPanel", claimedPanel);
	parts("rewardItemTransform", presents);
	parts("cumulativeSigninRewardItemTemplate", present);
	parts.Call("OnClickClaimNormal", [this] { Claim(false); });
	parts.Call("OnClickClaimVip", [this] { Claim(true); });
	parts.Call(
		"OnClickOpenSubscription", [] { OpenWindow<Mediator_UI_Subscription_Settings_Window>(Facade::GetInstance()); });
	parts.Call("OnClickTips", [] {
		Get<Mediator_Custom_Content_Window>(Facade::GetInstance())
			.ShowMessage(ToLocalized("#TS_CL_PN_D"), ToLocalized("#TS_CL_RLW_D"));
	});
}

void Panel_Cumulative_Signin::Claim(bool isVip)
{
	Facade& facade = Facade::GetInstance();
	// The flag only decides whether a reader without a subscription is sent to the shop window.
	// The amount depends on the membership itself, so a member gets the higher reward with either
	// value.
	if (isVip && !IsMember(facade))
		return OpenWindow<Mediator_UI_Subscription_Settings_Window>(facade);
	Cumulative_Signin(facade).Claim();
	Refresh();
}

void Panel_Cumulative_Signin::Refresh()
{
	const Facade& facade = Facade::GetInstance();
	const auto& profile = Profile(facade);
	const bool canSignIn = profile.CanSignIn();
	const bool isMember = IsMember(facade);
	const Cumulative_Signin card(Facade::GetInstance());
	cumulativeDayTime.SetText(std::to_string(profile.CumulativeSigninDayNumber()));
	buttonPanel.SetActive(canSignIn);
	normalClaimButton.SetActive(!isMember);
	normalClaimText.SetText(std::to_string(card.GetReward(false)));
	vipClaimText.SetText(std::to_string(card.GetReward(true)));
	claimedHintPanel.SetActive(!canSignIn);
	claimedPanel.SetActive(!canSignIn && !isMember);
	// When the time is up, Refresh asks CanSignIn again, which brings the buttons back if the next
	// stamp is due.
	if (!canSignIn)
		countdown->Start(profile.CumulativeSigninTime(), [this] { Refresh(); });
	ShowPresents();
}

// Shows the group of three presents that contains the first unclaimed one.
void Panel_Cumulative_Signin::ShowPresents()
{
	std::vector<Player_Task> all = Cumulative_Signin(Facade::GetInstance()).GetPresents();
	const auto next = std::ranges::find(all, false, &Player_Task::isClaimed);
	// If all are claimed, the search ends at the end of the list and the index equals its size.
	const auto index = std::size_t(next - all.begin());
	const std::size_t last = all.empty() ? 0 : all.size() - 1;
	// Division drops the remainder, which gives the start of the group. With 7 presents and index
	// 4 it is 4 / 3 * 3 = 3, so 3 to 5 are shown. With all 7 claimed, the index is held at 6 and
	// the last one stands alone. An empty list gives an empty range.
	const std::size_t begin = std::min(index, last) / presents_on_card * presents_on_card;
	const std::size_t end = std::min(begin + presents_on_card, all.size());
	const std::span<const Player_Task> shown(all.begin() + long(begin), all.begin() + long(end));
	ShowRows<Sign_In_Gift>(presents, present, shown,
		[this](const Sign_In_Gift& row, const Player_Task& task) { row.Show(task, [this] { Refresh(); }); });
}
