#pragma once

#include "books/loaded_books.h"
#include "core/storage/storage_file.h"
#include "shop/purchase_records.h"
#include "ui/widgets/countdown.h"
#include "ui/widgets/reward_widgets.h"
#include "ui/window/window.h"

struct Config_Weekly_Calendar
{
	struct Gift
	{
		enum class Type
		{
			Keys,
			Diamonds,
			quantaofuzhuang_piao, // outfit tickets
			lifa_piao,            // haircut tickets
			xuanze_piao,          // choice tickets
			Token,
			Flowers
		};

		Type type = Type::Keys;
		int amount = 0;

		VO_Purchase_Item Item() const;
		static void Fields(auto&& field, auto& gift)
		{
			field("type", gift.type);
			field("amount", gift.amount);
		}
	};

	std::vector<Gift> gifts;
	// The full id of the book that is the last gift, and the number of tokens for players whose language doesn't have
	// it.
	std::string exclusive;
	int rewardForUnsupportedLocalesTokens = 0;

	static void Fields(auto&& field, auto& config)
	{
		field("gifts", config.gifts);
		field("exclusive", config.exclusive);
		field("rewardForUnsupportedLocalesTokens", config.rewardForUnsupportedLocalesTokens);
	}
};

struct VO_Weekly_Calendar
{
	bool isActive = false;
	Stored_Date activationDate;
	Stored_Date nextGiftDate;
	int receivedGiftsCounter = 0;
	// The config with which this calendar has begun.
	Config_Weekly_Calendar config;
	Stored_Date lastWindowAutoShow;

	static void Fields(auto&& field, auto& record)
	{
		field("isActive", record.isActive, in_snapshot_as("weeklyCalendarIsActive"));
		field("activationDateTicks", record.activationDate, in_snapshot_as("weeklyCalendarActivationDateTicks"));
		field("nextGiftDateTicks", record.nextGiftDate, in_snapshot_as("weeklyCalendarNextGiftTicks"));
		field(
			"receivedGiftsCounter", record.receivedGiftsCounter, in_snapshot_as("weeklyCalendarReceivedGiftsCounter"));
		field("config", record.config, in_snapshot_as("weeklyConfig_Calendar"));
		field("lastWindowAutoShowTicks", record.lastWindowAutoShow,
			in_snapshot_as("weeklyCalendarLastWindowAutoShowTicks"));
	}
};

// A new player gets a gift on each of six days, then a book. When he misses a day, the next gift waits for him.
class Proxy_Weekly_Calendar : public Proxy_Storage_File<VO_Weekly_Calendar>
{
public:
	static constexpr char Name[] = "Proxy_Weekly_Calendar";
	static constexpr Topic<> OnDataChanged{"Proxy_Weekly_Calendar.OnDataChanged"};
	explicit Proxy_Weekly_Calendar(Facade& facade) : Proxy_Storage_File(Name, facade, {.file = "wcp"}) {}

	// Starts the calendar, once and only in the player's first session. Returns true when it begins now.
	bool TryToActivate();
	// Returns true only once a day, when the window should open by itself.
	bool IsTimeToShow();

	bool HasAvailableGift() const;
	// The book is next.
	bool IsLastDay() const { return std::size_t(data.receivedGiftsCounter) >= data.config.gifts.size(); }
	// Null when the player's language has no such book.
	Lobby_Book GetBook() const;
	// What the player gets on the last day in place of the book, when there is none for him or he has bought it.
	std::optional<VO_Purchase_Item> GetTokenForBook() const;
	void ReceiveCurrentGift();

private:
	// The id by which the wallet and the server know the next gift.
	std::string GetGiftId() const;
	void ReceiveBook();
	void Receive(const VO_Purchase_Item& gift);

	bool triedToActivate = false;
};

// The gift of a day, drawn as a window of a house.
class Day_UI_Weekly_Calendar : public Reward_Tile
{
public:
	void Parts(View_Parts& parts) override;

	Text day;
};

// The last gift, drawn as the door of that house.
class Exclusive_UI_Weekly_Calendar : public Reward_Row
{
public:
	void Parts(View_Parts& parts) override;

	Text day;
	// Shows the price that the book usually has.
	Node worth;
	Text price;
	Node locked;
};

class Mediator_UI_Weekly_Calendar_Window;

class Window_UI_Weekly_Calendar : public Window_View<Window_UI_Weekly_Calendar, Mediator_UI_Weekly_Calendar_Window>
{
public:
	void Parts(View_Parts& parts) override;

	Node gifts;
	Template gift;
	Ref<Exclusive_UI_Weekly_Calendar> lastGift;
	// With the countdown.
	Node waiting;
	Ref<Countdown> countdown;
	Node receiveButton;
};

class Mediator_UI_Weekly_Calendar_Window
	: public Window_Mediator<Mediator_UI_Weekly_Calendar_Window, Window_UI_Weekly_Calendar>
{
public:
	static constexpr char Name[] = "Mediator_UI_Weekly_Calendar_Window";
	static constexpr Window_Source source{"Window_UI_Weekly_Calendar"};
	Mediator_UI_Weekly_Calendar_Window(Window_UI_Weekly_Calendar& window, Facade& facade);

	void Show();

private:
	void Refresh();
	void ShowLastGift() const;
};
