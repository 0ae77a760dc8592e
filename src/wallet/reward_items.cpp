#include "wallet/reward_items.h"

#include "core/time/time_server.h"
#include "passes/book_passes.h"
#include "platform/data/text.h"
#include "player/playthrough_profile.h"
#include "wallet/currency_reward_window.h"
#include "wallet/wallet.h"

using Type = VO_Purchase_Item::Type;

namespace
{
struct Look
{
	Currency currency;
	const char* drawing;
};
// In the order of the types.
constexpr auto looks = std::to_array<Look>({
	{Currency::Diamonds, "diamond"},
	{Currency::Keys, "key"},
	{Currency::quantaofuzhuang_piao, "outfit_ticket"},
	{Currency::lifa_piao, "haircut_ticket"},
	{Currency::xuanze_piao, "choice_ticket"},
	{Currency::DayPass, "day_pass"},
	{Currency::HourPass, "hour_pass"},
	{Currency::Token, "token"},
	{Currency::Keys, "day_key"},
	{Currency::Flowers, "flower"},
});

// Of the record that the item changes.
std::vector<std::string>& LatestGifts(Type type, Facade& facade)
{
	if (type == Type::HourPass || type == Type::DayPass)
		return Get<Proxy_Book_Passes_Storage>(facade).data.giftsOnce;
	if (GetCurrencyType(CurrencyOf(type)) == ResourceType::Tickets)
		return Get<Proxy_Player_Playthrough_Progress>(facade).data.giftsOnce;
	return Get<Proxy_Player_Monetary_Data>(facade).data.giftsOnce;
}
}

Currency CurrencyOf(Type type)
{
	return looks.at(std::size_t(type)).currency;
}

std::string DrawingOf(Type type)
{
	return looks.at(std::size_t(type)).drawing;
}

void ShowItem(const Reward_Tile& tile, const VO_Purchase_Item& item)
{
	tile.Show(DrawingOf(item.type), std::to_string(item.amount));
}

void GiveItems(std::string_view giftId, const std::vector<VO_Purchase_Item>& items, std::string_view source,
	AddCurrencyObjectId reason, Facade& facade)
{
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	auto& passes = Get<Proxy_Book_Passes_Storage>(facade);
	for (std::size_t i = 0; i < items.size(); ++i)
	{
		const auto& [type, amount] = items[i];
		if (!AddGiftOnce(LatestGifts(type, facade), Format("{0}/{1}", giftId, i)))
			continue;
		switch (type)
		{
		case Type::Diamonds:
			wallet.AddDiamonds(amount, source, reason, reason == AddCurrencyObjectId::Purchase);
			break;
		case Type::HourPass:
			passes.AddInStockPasses(VO_Book_Pass_Storage::Type::Hour, amount, reason);
			break;
		case Type::DayPass:
			passes.AddInStockPasses(VO_Book_Pass_Storage::Type::Day, amount, reason);
			break;
		case Type::FreeDayKey:
			wallet.AddFreeDayKey(Get<Proxy_Time_Server>(facade).GetUtcDateNow() + Days(1), amount);
			break;
		case Type::Flowers:
			wallet.AddFlowers(amount, source, reason);
			break;
		default:
			wallet.AddCurrencyAmount(CurrencyOf(type), amount, source, reason);
		}
	}
}

void ShowGivenItems(const std::vector<VO_Purchase_Item>& items, const Facade& facade)
{
	std::vector<Mediator_UI_Currency_Reward_Animation::Reward> rewards;
	for (const auto& [type, amount] : items)
		rewards.push_back({CurrencyOf(type), amount});
	auto* window = Find<Mediator_UI_Currency_Reward_Animation>(facade);
	if (window && !rewards.empty())
		window->Show(rewards, {}, false);
}
