#pragma once

#include "ui/widgets/number_scrolling.h"
#include "ui/widgets/reward_widgets.h"
#include "ui/window/window.h"
#include "wallet/wallet.h"

// Tells the player what a currency is for and how to get more of it, when he taps its counter or can't afford
// something.

// The ways to more of something, as flags.
enum class ObtainChannel
{
	None = 0,
	Shop = 2,
	SpecialPack = 4,
	Calendar = 8,
	ReadBook = 16,
	DailyQuest = 32,
	SevenSignin = 64,
	Achievement = 128,
	NoviceTask = 256
};

// Connects such a way with its feature. Declare it beside the feature; the window offers it in the lobby:
//	static const Way_To_More calendar(ObtainChannel::Calendar, Brings, OpenCalendar);
class Way_To_More
{
public:
	// Whether the player can get some of it there now.
	using Leads = bool (*)(Currency currency, const Facade& facade);
	using Go = void (*)(Facade& facade);
	Way_To_More(ObtainChannel channel, Leads leads, Go go);
};

// For a calendar: whether its next present is what the player lacks.
bool IsMoreOf(Currency currency, const std::vector<VO_Purchase_Item>& present);

struct Data_Inventory_Item_Meta
{
	Currency currency = {};
	// A drawing in resources/pictures/rewards.
	std::string currencySprite;
	// Keys of texts.
	std::string currencyName;
	std::string currencyType;
	std::string currencyDescription;
	int channels = 0;

	bool Has(ObtainChannel channel) const { return channels & int(channel); }

	static void Fields(auto&& field, auto& item)
	{
		field("currency", item.currency);
		field("currencySprite", item.currencySprite);
		field("currencyName", item.currencyName);
		field("currencyType", item.currencyType);
		field("currencyDescription", item.currencyDescription);
		field("channels", item.channels);
	}
};

struct Definitions_Inventory_Items
{
	std::vector<Data_Inventory_Item_Meta> items;

	static void Fields(auto&& field, auto& record) { field("items", record.items); }
};

class Proxy_Loaded_Currency : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Loaded_Currency";
	// In token, for each ticket.
	static constexpr int ticketExchangePriceForNormal = 680;
	static constexpr int ticketExchangePriceForVip = 380;

	explicit Proxy_Loaded_Currency(Facade& facade);

	// Null for a currency without a description.
	const Data_Inventory_Item_Meta* GetInventoryItem(Currency currency) const;

private:
	std::map<Currency, Data_Inventory_Item_Meta> items;
};

// A row of the window that leads to more.
class CurrencyObtainChannel : public Component
{
public:
	void Parts(View_Parts& parts) override { parts.Value("obtainChannel", obtainChannel); }

	int obtainChannel = 0;
};

// How many tickets the player wants for his token.
class ExchangeItem : public Component
{
public:
	void Parts(View_Parts& parts) override { parts.Value("count", count); }

	int count = 0;
};

class Mediator_UI_Currency_Tip_Window;

class Window_UI_Currency_Tip : public Window_View<Window_UI_Currency_Tip, Mediator_UI_Currency_Tip_Window>
{
public:
	void Parts(View_Parts& parts) override;

	Image currencyIcon;
	Text currencyName;
	Text currencyType;
	Text currencyDescription;
	std::vector<Ref<CurrencyObtainChannel>> currencyObtainChannels;

	// The part that exchanges token for tickets.
	Node exchange;
	std::vector<Ref<ExchangeItem>> exchangeItems;
	Node exchangeHelp;
	Text ticketCount;
	Ref<NumberScrolling> numberScrolling;
	Ref<Price_Button> normalExchangeBtn;
	Ref<Price_Button> vipExchangeBtn;
	Node rewardPanel;
	Text rewardAmountText;
};

class Mediator_UI_Currency_Tip_Window : public Window_Mediator<Mediator_UI_Currency_Tip_Window, Window_UI_Currency_Tip>
{
public:
	static constexpr char Name[] = "Mediator_UI_Currency_Tip_Window";
	static constexpr Window_Source source{"Window_UI_Currency_Tip"};
	// The player goes elsewhere: windows about a book close.
	static constexpr Topic<> OnClosePanel{"OnClosePanel"};
	Mediator_UI_Currency_Tip_Window(Window_UI_Currency_Tip& window, Facade& facade);

	// Currency::GoldPass stands for the tickets.
	void Show(Currency item);
	void Renew() override;
	void GoTo(ObtainChannel channel);
	void ExchangeTickets(bool isVip);

private:
	bool IsAvailable(ObtainChannel channel) const;
	void ShowExchange();
	void RefreshPrice(int count);

	Currency currency = {};
	int currSelectCount = 0;
};
