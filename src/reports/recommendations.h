#pragma once

#include "core/facade.h"
#include "platform/data/json.h"

// The vocabulary in which the game reports what the player gets, spends and is offered: each currency, each reason for
// a grant or a payment, each offer and its windows. Servers and files know the members by their numbers or names.

enum class Currency
{
	Undefined,
	Ignored,
	Diamonds,
	Keys,
	lifa_piao,            // haircut tickets
	quantaofuzhuang_piao, // outfit tickets
	xuanze_piao,          // choice tickets
	HourPass,
	DayPass,
	Coupon,
	GoldPass,
	Token,
	Flowers
};

// Why the player gets something.
enum class AddCurrencyObjectId
{
	Undefined,
	Ignored,
	Achievement,
	AdReward,
	AdventCalendar,
	DailyReward,
	DailyRewardAd,
	Debug,
	Easter,
	EasterQte,
	EndChapter,
	EndChapterAd,
	FirstLaunch,
	GoldButtonsConversion,
	InstantAdsOffer,
	LongTermOfferDailyReward,
	NeverendingSale,
	Offerwall,
	PersonalizedMessage,
	PiggyBankCheckpoint,
	ProgressOfferCheckpoint,
	Purchase,
	QuickTimeAd,
	RandomReward,
	Restoration,
	SupportCode,
	WheelOfFortune,
	PremiumSubscription,
	Calendar,
	huanying_houtui_liwu, // the gift for coming back
	ProfileBindReward,
	WeeklyCalendar,
	Appraise,
	NoviceTask,
	CumulativeSignin,
	DailyTask,
	MailReward,
	FreeDayKey,
	FlowersAd
};

// What he pays for.
enum class ConsumeCurrencyObjectId
{
	Undefined,
	Ignored,
	Debug,
	AudioCall,
	Chapter,
	Choice,
	DayPass,
	Discount,
	ExclusiveCollectionBook,
	Haircut,
	HourPass,
	Outfit,
	GoldPass,
	Token,
	Flowers,
	Decor,
	Bag
};

// The offers themselves say what they are called (shop/product_kinds.h).
enum class OfferId
{
	Undefined,
	Ignored
};

// Where one was shown, as the log calls it.
enum class OfferWindow
{
	Undefined,
	BigPackOffer,
	BookPreview,
	ChristmasOffer,
	HourPassInfo,
	InstantOffer,
	NesMain,
	NovelFestivalNotPurchasedDiscount,
	NovelFestivalPurchasedDiscount,
	PiggyBank,
	SaleBookPricePromo,
	Shop,
	StValentinesOffer,
	StarterPack,
	ConversionPromo,
	LongTermOferInfo,
	WheelOfFortune,
	TargetBundlesInfo,
	ProgressOffer,
	SubscriptionOfferPopup,
	Settings,
	LuckyOffer,
	ThemePack,
	BookDayPass,
	ThreeDayStarterPack,
	SevenDayStarterPack
};

enum class OfferType
{
	Undefined,
	Offer,
	Product
};

enum class ActionType
{
	View,
	Click,
	Purchase
};

// The currencies as mails and counters tell them apart: all tickets are one.
enum class ResourceType
{
	Diamonds,
	Keys,
	Token,
	Tickets,
	Flowers
};
ResourceType GetCurrencyType(Currency currency);
// By the name in a mail, as in "Keys" or "xuanze_piaos". Unknown names are diamonds.
Currency ConverterType(std::string_view typeName);

// Each grant and each payment is told to all who keep account of them.
struct VO_Dravo_Recommendations_Add_Currency
{
	Currency currency = Currency::Undefined;
	int amount = 0;
	AddCurrencyObjectId objectId = AddCurrencyObjectId::Undefined;
};
struct VO_Dravo_Recommendations_Consume_Currency
{
	Currency currency = Currency::Undefined;
	int amount = 0;
	ConsumeCurrencyObjectId objectId = ConsumeCurrencyObjectId::Undefined;
};

// Anything else that has happened, with what there is to say about it.
struct VO_Dravo_Recommendations_Custom_Event
{
	static constexpr Topic<VO_Dravo_Recommendations_Custom_Event> CustomEvent{
		"Command_Dravo_Recommendations_Custom_Event"};

	std::string eventName;
	std::vector<std::pair<std::string, std::string>> customParameters;
};

// They find the features that forget to say what they report.
class Command_Dravo_Recommendations_Add_Currency : public Command<VO_Dravo_Recommendations_Add_Currency>
{
public:
	static constexpr Topic<VO_Dravo_Recommendations_Add_Currency> AddCurrency{
		"Command_Dravo_Recommendations_Add_Currency"};
	explicit Command_Dravo_Recommendations_Add_Currency(Facade& facade) : Command(AddCurrency, facade) {}
	void Execute(const VO_Dravo_Recommendations_Add_Currency& grant) override;
};
class Command_Dravo_Recommendations_Consume_Currency : public Command<VO_Dravo_Recommendations_Consume_Currency>
{
public:
	static constexpr Topic<VO_Dravo_Recommendations_Consume_Currency> ConsumeCurrency{
		"Command_Dravo_Recommendations_Consume_Currency"};
	explicit Command_Dravo_Recommendations_Consume_Currency(Facade& facade) : Command(ConsumeCurrency, facade) {}
	void Execute(const VO_Dravo_Recommendations_Consume_Currency& payment) override;
};

// Where the features hand in such events. No service is told of them.
class Command_Dravo_Recommendations_Custom_Event : public Command<VO_Dravo_Recommendations_Custom_Event>
{
public:
	explicit Command_Dravo_Recommendations_Custom_Event(Facade& facade)
		: Command(VO_Dravo_Recommendations_Custom_Event::CustomEvent, facade)
	{}
	void Execute(const VO_Dravo_Recommendations_Custom_Event&) override {}
};

// Checks in what order an offer is reported: whoever clicks or buys it must have seen it.
class Proxy_Rec_Sys_Events : public Proxy
{
public:
	// What an offer holds and costs, for a service that may want to know it.
	using Parameters = json::Value::Object;

	static constexpr char Name[] = "Proxy_Rec_Sys_Events";
	explicit Proxy_Rec_Sys_Events(Facade& facade) : Proxy(Name, facade) {}

	void OfferAction(
		OfferId id, OfferWindow window, OfferType offerType, ActionType actionType, const Parameters& customParameters);

private:
	// As in "StarterPack_Shop", since the game was started.
	std::vector<std::string> shownOffers;
};
