/*
 * Pays diamonds for seven visits and shows them in a window that an icon in the lobby opens. The
 * stored number of visits and the date of the last claim decide everything: which reward is next,
 * when it is due, and whether the icon appears at all. Claim checks them itself, pays, moves both
 * on and saves, so the window only has to show them and pass on the tap.
 */
#include "tasks/seven_visits.h"

#include "assets/localization.h"
#include "core/made_at_start.h"
#include "core/time/time_server.h"
#include "lobby/promotions/promotion.h"
#include "platform/data/text.h"
#include "shop/piggy_bank.h"
#include "tasks/player_task.h"
#include "wallet/reward_items.h"
#include "wallet/wallet.h"

static const Made_At_Start<Proxy_Daily_Reward> dailyReward;
static const Window_Class<Window_Daily_Reward, Mediator_Daily_Reward_Window> registered;

namespace
{
const Promotions icon([](Facade& facade) -> std::vector<Promotion> {
	const auto& visits = Get<Proxy_Daily_Reward>(facade);
	if (visits.isCompleted())
		return {};
	const bool hasReward = visits.HasRewardCurrentDay();
	// While a reward waits, the icon has no end. Otherwise it ends when the next visit is due.
	// Visit 0 shows events/moon_1.
	return {{
		.id = "Mediator_Daily_Reward_Button_Panel",
		.picture = "events/moon_" + std::to_string(visits.claimDay() + 1),
		.open = [&facade] { OpenWindow<Mediator_Daily_Reward_Window>(facade); },
		.start = visits.data.claimDateTime,
		.end = hasReward ? Date::Forever() : visits.GetNextDay(),
		.hasNews = hasReward,
	}};
});
}

// Counted from the claim, not from midnight: after a claim on Monday at 12:00, the next is due on
// Tuesday just after 12:00.
Date Proxy_Daily_Reward::GetNextDay() const
{
	// More than a day has to pass.
	return data.claimDateTime + Days(1) + Time_Span(1);
}

bool Proxy_Daily_Reward::HasRewardCurrentDay() const
{
	return !isCompleted() && Get<Proxy_Time_Server>(facade).HasCome(GetNextDay());
}

void Proxy_Daily_Reward::Claim(const Ref<Holder_Reward_UI>& seenAt)
{
	// This also keeps the index below in range, as claimDay() is at most 6 when a reward is due.
	if (!HasRewardCurrentDay())
		return;
	const std::vector<VO_Purchase_Item> reward = {
		{VO_Purchase_Item::Type::Diamonds, DailyRewards.at(std::size_t(claimDay()))}};
	// The id needs the number before it goes up: the first visit is seven_visits/0.
	const bool isNew = GiveItems({.id = Format("seven_visits/{0}", claimDay()),
									 .source = Proxy_Player_Monetary_Data::SourceDailyReward,
									 .reason = AddCurrencyObjectId::DailyReward},
		reward, facade);
	data.claimDateTime = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	// Built on the clamped number, so a stored value out of range is replaced by a valid one.
	data.claimDay = claimDay() + 1;
	SaveAndSynchronize();
	Proxy_Piggy_Bank::Feed(facade, Proxy_Piggy_Bank::RewardType::Daily);
	// A gift that isn't new still moves the visit on and feeds the piggy bank, but shows no
	// reward.
	if (isNew)
		Forget(ShowTaskRewards(reward, seenAt, facade));
}

void Window_Daily_Reward::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("night", night);
	parts("textCaption", textCaption);
	parts("nights", dailyAwardElements);
	parts("claimButton", claimButton);
	parts("waiting", waiting);
	parts("claimTimer", claimTimer);
	parts.Call("Claim", [this] { mediator->ClaimButtonPressed(); });
}

void Mediator_Daily_Reward_Window::Show()
{
	// After the last visit, the icon can still be tapped for a second.
	if (Get<Proxy_Daily_Reward>(facade).isCompleted())
		return;
	UpdateWindow();
	Open();
}

// Needs a visit that is still to come, since there is no reward at index 7 and at() would throw.
void Mediator_Daily_Reward_Window::UpdateWindow()
{
	const auto& visits = Get<Proxy_Daily_Reward>(facade);
	const int day = visits.claimDay();
	const bool hasReward = visits.HasRewardCurrentDay();
	const auto& rewards = Proxy_Daily_Reward::DailyRewards;
	const std::string night = std::to_string(day + 1);
	const std::string name = ReplaceAll(ToLocalized("#daly_reward_day_v2", facade), "${dayNumber}", night);
	const std::string diamonds = ReplaceAll(
		ToLocalized("#daily_reward_caption_v2", facade), "${diamonds}", std::to_string(rewards.at(std::size_t(day))));
	_window->night.SetText(night);
	_window->textCaption.SetText(Format("<size=44>{0}</size>\n{1}", name, diamonds));
	// On day 2, tiles 0 and 1 are taken and tile 2, with 7 diamonds, is the current one.
	for (std::size_t i = 0; i < std::min(rewards.size(), _window->dailyAwardElements.size()); ++i)
	{
		const Reward_Tile& tile = *_window->dailyAwardElements[i];
		tile.Show("diamond", std::to_string(rewards[i]));
		tile.taken.SetActive(int(i) < day);
		tile.current.SetActive(int(i) == day);
	}
	_window->claimButton.SetActive(hasReward);
	_window->waiting.SetActive(!hasReward);
	// When the time is up, the window updates itself and the button takes the place of the
	// countdown.
	if (!hasReward)
		_window->claimTimer->Start(visits.GetNextDay(), [this] { UpdateWindow(); });
}

void Mediator_Daily_Reward_Window::ClaimButtonPressed()
{
	// The window closes first, so that it doesn't cover the reward that Claim shows.
	Close({});
	Get<Proxy_Daily_Reward>(facade).Claim();
}
