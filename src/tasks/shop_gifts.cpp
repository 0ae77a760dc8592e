/*
 * Adds two gift cards and an entry to the shop, and drives the rows that show them. Gift_Row holds
 * the common part: a tap goes to the subclass's Claim, and Refresh runs when the row is enabled
 * and then each second until it is disabled. Each subclass reads its proxy in Refresh and hands
 * the gift and its waiting time to Show. The daily reward is claimed on the spot, while the seven
 * visits open their window.
 */
#include "tasks/shop_gifts.h"

#include "core/time/main_loop.h"
#include "platform/scene/view.h"
#include "shop/shop_places.h"
#include "tasks/achievements.h"
#include "tasks/seven_visits.h"
#include "wallet/reward_items.h"

static const Component_Class<Card_Daily_Reward_Achievement> dailyReward;
static const Component_Class<Card_Seven_Visits> sevenVisits;

namespace
{
bool IsDailyRewardReady(const Facade& facade)
{
	return Get<Proxy_Achievements>(facade).GetAchievement(Proxy_Achievements::DailyReward).CanBeClaimed();
}

const Shop_Cards cards([](Facade& facade) -> std::vector<Shop_Card> {
	std::vector<Shop_Card> gifts = {{.id = "daily_reward",
		.place = Shop_Place::Free,
		.priority = 1,
		.section = ShopItemType::DailyReward,
		.view = "Card_Daily_Reward_Achievement"}};
	if (!Get<Proxy_Daily_Reward>(facade).isCompleted())
		gifts.push_back({.id = "seven_visits", .place = Shop_Place::Free, .priority = 2, .view = "Card_Seven_Visits"});
	return gifts;
});

const Shop_Entries entry([](Facade& facade) -> std::optional<Shop_Entry> {
	return Shop_Entry{.id = "everyDayGift",
		.picture = "shop/gift",
		.title = "#achievement_daily_reward",
		.open = [&facade] { OpenShop(facade, "shop", ShopItemType::DailyReward); },
		.hasNews = IsDailyRewardReady(facade),
		.priority = 6};
});
}

void Gift_Row::Parts(View_Parts& parts)
{
	parts("reward", reward);
	parts("claimButton", claimButton);
	parts("countdown", countdown);
}

void Gift_Row::Created()
{
	// The whole row is a button as well, so a tap beside the claim button claims too.
	for (const Button& button : {claimButton, GetNode().Get<Button>()})
		button.OnTap([this] { Claim(); });
}

void Gift_Row::Enabled()
{
	// The first tick can be up to a second away, so the row is filled at once.
	Refresh();
	eachSecond.emplace(Facade::GetInstance(), std::vector<std::string>{Command_Ticker::OneSecondHasPassed},
		[this](const Notification&) { Refresh(); });
}

void Gift_Row::Show(const VO_Purchase_Item& gift, const Date& waitsUntil)
{
	reward->Show(DrawingOf(gift.type), std::to_string(gift.amount));
	// A default Date means that there is nothing to wait for, and the countdown stays hidden.
	const bool waits = waitsUntil != Date();
	countdown->GetNode().SetActive(waits);
	if (waits)
		countdown->Start(waitsUntil);
}

void Card_Daily_Reward_Achievement::Claim()
{
	Get<Proxy_Achievements>(Facade::GetInstance()).Claim(Proxy_Achievements::DailyReward, reward);
	Refresh();
}

void Card_Daily_Reward_Achievement::Refresh()
{
	const auto* achievements = Find<Proxy_Achievements>(Facade::GetInstance());
	if (!achievements)
		return;
	const Player_Task gift = achievements->GetAchievement(Proxy_Achievements::DailyReward);
	Show(gift.rewards.front(), gift.waitsUntil);
}

void Card_Seven_Visits::Claim()
{
	OpenWindow<Mediator_Daily_Reward_Window>(Facade::GetInstance());
}

void Card_Seven_Visits::Refresh()
{
	const auto* visits = Find<Proxy_Daily_Reward>(Facade::GetInstance());
	// Completed visits leave the row as it is, and claimDay isn't used as an index then.
	if (visits && !visits->isCompleted())
		Show({VO_Purchase_Item::Type::Diamonds, Proxy_Daily_Reward::DailyRewards.at(std::size_t(visits->claimDay()))},
			visits->HasRewardCurrentDay() ? Date() : visits->GetNextDay());
}
