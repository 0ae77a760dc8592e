/*
 * Opens a window that describes one currency and lists the ways to get more of it. A press on a
 * counter or a shortage reaches Show, which looks up the description in Proxy_Loaded_Currency,
 * fills the window and shows a row for each way that is open now. Other features add their ways
 * through Way_To_More to the shared map in Ways(), from which IsAvailable and GoTo read. For token
 * the window also exchanges token for tickets: RefreshPrice keeps the chosen count in
 * currSelectCount, and ExchangeTickets charges by it.
 */
#include "shop/currency_tip.h"

#include "assets/localization.h"
#include "core/app/game_state.h"
#include "core/made_at_start.h"
#include "platform/data/text.h"
#include "platform/net/assets.h"
#include "shop/member_windows.h"
#include "shop/shortage.h"
#include "ui/messages/bubble_notice.h"
#include "ui/messages/tooltip.h"
#include "wallet/event_tickets.h"
#include "wallet/reward_items.h"
#include "wallet/top_menu.h"

// Shows the tip when the player presses a counter.
class Command_Show_Currency_Tip : public Command<Currency>
{
public:
	explicit Command_Show_Currency_Tip(Facade& facade) : Command(Panel_Top_Menu::CounterPressed, facade) {}
	void Execute(const Currency& currency) override
	{
		LoadWindow<Mediator_UI_Currency_Tip_Window>(facade).Show(currency);
	}
};

namespace
{
const Made_At_Start<Command_Show_Currency_Tip> showTip;
const Window_Class<Window_UI_Currency_Tip, Mediator_UI_Currency_Tip_Window> window;
const Component_Class<CurrencyObtainChannel> channels;
const Component_Class<ExchangeItem> exchangeItems;
const Made_At_Start<Proxy_Loaded_Currency> loadedCurrency;

constexpr char exchange_source[] = "token_exchange";

// Both members are plain function pointers, so a lambda fits only if it captures nothing.
struct Way
{
	Way_To_More::Leads leads;
	Way_To_More::Go go;
};

std::map<ObtainChannel, Way>& Ways()
{
	// Made on first use, because Way_To_More objects are static objects in other files and may be
	// constructed before those of this one.
	static std::map<ObtainChannel, Way> ways;
	return ways;
}

// Tickets leave the switch and end at GoldPass, as Show expects.
Currency CurrencyOf(ResourceType lack)
{
	switch (lack)
	{
	case ResourceType::Diamonds:
		return Currency::Diamonds;
	case ResourceType::Keys:
		return Currency::Keys;
	case ResourceType::Token:
		return Currency::Token;
	case ResourceType::Flowers:
		return Currency::Flowers;
	case ResourceType::Tickets:
		break;
	}
	return Currency::GoldPass;
}

// Comes last, for when no offer helps.
const Shortage_Help tip("currency_tip", [](Facade& facade, const VO_Not_Enough_Resource& lack) {
	LoadWindow<Mediator_UI_Currency_Tip_Window>(facade).Show(CurrencyOf(lack.type));
	return true;
});
}

Way_To_More::Way_To_More(ObtainChannel channel, Leads leads, Go go)
{
	// The first entry for a channel stays; emplace ignores a second one.
	Ways().emplace(channel, Way{leads, go});
}

// Only the first item of the present counts: for diamonds, a present of keys and then diamonds
// gives false. The check for an empty present has to come before front().
bool IsMoreOf(Currency currency, const std::vector<VO_Purchase_Item>& present)
{
	const bool isMeant = currency == Currency::Keys || currency == Currency::Diamonds;
	return isMeant && !present.empty() && present.front().type == ItemOf(currency, 1).type;
}

Proxy_Loaded_Currency::Proxy_Loaded_Currency(Facade& facade) : Proxy(Name, facade)
{
	// Without the record the map stays empty, and Show then opens nothing. If a currency is listed
	// twice, the later item wins.
	if (const auto definitions = LoadRecord<Definitions_Inventory_Items>("InventoryItemsDefinition"))
		for (const Data_Inventory_Item_Meta& item : definitions->items)
			items[item.currency] = item;
}

// The pointer leads into the map, which is filled only in the constructor, so it holds as long as
// the proxy does.
const Data_Inventory_Item_Meta* Proxy_Loaded_Currency::GetInventoryItem(Currency currency) const
{
	const auto item = items.find(currency);
	return item == items.end() ? nullptr : &item->second;
}

void Window_UI_Currency_Tip::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("rewardIcon", currencyIcon);
	parts("currencyName", currencyName);
	parts("currencyType", currencyType);
	parts("currencyDescription", currencyDescription);
	parts("channel", currencyObtainChannels);
	parts("exchange", exchange);
	parts("exchangeItem", exchangeItems);
	parts("exchangeHelp", exchangeHelp);
	parts("ticketCount", ticketCount);
	parts("numberScrolling", numberScrolling);
	parts("normalExchangeBtn", normalExchangeBtn);
	parts("vipExchangeBtn", vipExchangeBtn);
	parts("rewardPanel", rewardPanel);
	parts("rewardAmountText", rewardAmountText);
	parts.Call("GoTo", [this](int channel) { mediator->GoTo(ObtainChannel(channel)); });
	parts.Call("ExchangeTickets", [this](bool isVip) { mediator->ExchangeTickets(isVip); });
	parts.Call("ShowTip", [this] {
		Facade::GetInstance().SendNotification(Mediator_Text_Tooltip_Panel::ShowTextPopupTooltip,
			VO_Text_Tooltip{{"#currency_tickets", "#exchange_tickets_help"}, exchangeHelp, LayoutType::Up});
	});
	parts.Call("HideReward", [this] { rewardPanel.SetActive(false); });
}

Mediator_UI_Currency_Tip_Window::Mediator_UI_Currency_Tip_Window(Window_UI_Currency_Tip& view, Facade& facade)
	: Window_Mediator(view, facade)
{
	// Choosing another count also turns the old toggle off, and that change must not set the
	// price.
	for (const auto& item : view.exchangeItems)
		item->GetNode().Get<Toggle>().OnChange([this, count = item->count](bool isOn) {
			if (isOn)
				RefreshPrice(count);
		});
}

void Mediator_UI_Currency_Tip_Window::Show(Currency item)
{
	const auto* meta = Get<Proxy_Loaded_Currency>(facade).GetInventoryItem(item);
	if (!meta)
		return;
	// Set before the rows are filled, because IsAvailable asks each way about this currency.
	currency = item;
	_window->currencyIcon.SetPicture(LoadPicture("rewards/" + meta->currencySprite));
	_window->currencyName.SetText(ToLocalized(meta->currencyName, facade));
	_window->currencyType.SetText(ToLocalized(meta->currencyType, facade));
	_window->currencyDescription.SetText(ToLocalized(meta->currencyDescription, facade));
	for (const auto& row : _window->currencyObtainChannels)
	{
		const auto channel = ObtainChannel(row->obtainChannel);
		// The item's channels are a sum of flags: 10 is Shop (2) plus Calendar (8), so in the
		// lobby both rows can appear, and elsewhere only Shop.
		row->GetNode().SetActive(meta->Has(channel) && IsAvailable(channel));
	}
	_window->exchange.SetActive(item == Currency::Token);
	if (item == Currency::Token)
		ShowExchange();
	Open();
}

void Mediator_UI_Currency_Tip_Window::Renew()
{
	// The button with the lower price stays for everyone; without a subscription it leads to the
	// subscription window.
	_window->normalExchangeBtn->GetNode().SetActive(!Get<Proxy_Premium_Subscription>(facade).HasActiveSubscription());
}

// The shop is always available. The other ways are offered only in the lobby, while their feature has something to
// give.
bool Mediator_UI_Currency_Tip_Window::IsAvailable(ObtainChannel channel) const
{
	// Outside the lobby this is true for Shop and false for all others, whatever their features
	// would say.
	if (channel == ObtainChannel::Shop || !Get<Proxy_Current_Game_State>(facade).IsLobby())
		return channel == ObtainChannel::Shop;
	const auto way = Ways().find(channel);
	return way != Ways().end() && way->second.leads(currency, facade);
}

// A way other than the shop must have an entry in Ways(), as at() throws without one; IsAvailable
// shows no row that lacks it. In the shop, currencies other than diamonds and flowers open the
// keys.
void Mediator_UI_Currency_Tip_Window::GoTo(ObtainChannel channel)
{
	SendNotification(OnClosePanel);
	if (channel == ObtainChannel::Shop)
		OpenShop(facade, "shop",
			currency == Currency::Diamonds  ? ShopItemType::Diamonds
			: currency == Currency::Flowers ? ShopItemType::Flowers
											: ShopItemType::Keys);
	else
		Ways().at(channel).go(facade);
	// Last, because at the end of a chapter the last window that closes leads to the lobby.
	Close({});
}

void Mediator_UI_Currency_Tip_Window::ShowExchange()
{
	_window->rewardPanel.SetActive(false);
	_window->ticketCount.SetText(Format(ToLocalized("#currency_tips_10", facade), ""));
	_window->numberScrolling->SetShowNum(Get<Proxy_Event_Ticket>(facade).GetTicketsAmount());
	// The window needs at least one ExchangeItem, as front() has no meaning on an empty list.
	// RefreshPrice is called directly, so that the count is right even if the toggle was already
	// on and reports no change.
	const auto& first = _window->exchangeItems.front();
	first->GetNode().Get<Toggle>().SetOn(true);
	RefreshPrice(first->count);
}

// Shows the totals that ExchangeTickets will charge: for 10 tickets, 6800 token at the normal
// price and 3800 at the lower one.
void Mediator_UI_Currency_Tip_Window::RefreshPrice(int count)
{
	currSelectCount = count;
	const auto show = [count](const Ref<Price_Button>& button, int price) {
		button->price.SetText(std::to_string(count * price));
	};
	show(_window->normalExchangeBtn, Proxy_Loaded_Currency::ticketExchangePriceForNormal);
	show(_window->vipExchangeBtn, Proxy_Loaded_Currency::ticketExchangePriceForVip);
}

void Mediator_UI_Currency_Tip_Window::ExchangeTickets(bool isVip)
{
	if (isVip && !Get<Proxy_Premium_Subscription>(facade).HasActiveSubscription())
	{
		Close({});
		return OpenWindow<Mediator_UI_Subscription_Settings_Window>(facade);
	}
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	const int cost = currSelectCount * (isVip ? Proxy_Loaded_Currency::ticketExchangePriceForVip
											  : Proxy_Loaded_Currency::ticketExchangePriceForNormal);
	// Checked before anything changes, so a player with too little token gets only the message and
	// keeps his balance.
	if (!wallet.CanConsumeToken(cost))
		return Get<Mediator_Bubble_Notice_Window>(facade).Toast(ToLocalized("#not_enought_daibi", facade));
	auto& tickets = Get<Proxy_Event_Ticket>(facade);
	// Read before the tickets are added, because the counter runs from the old amount: with 3
	// tickets and 10 more, from 3 to 13.
	const int before = tickets.GetTicketsAmount();
	// Tickets first, so that a player whose game is killed in between hasn't paid for nothing.
	tickets.AddTickets(EventTicketType::xuanze_piao, currSelectCount, exchange_source, AddCurrencyObjectId::Purchase);
	wallet.ConsumeToken(cost, ConsumeCurrencyObjectId::Token);
	Forget(_window->numberScrolling->AddingNumber(before, before + currSelectCount));
	_window->rewardAmountText.SetText(std::to_string(currSelectCount));
	_window->rewardPanel.SetActive(true);
}
