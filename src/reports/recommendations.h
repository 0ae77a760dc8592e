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

// The offers define their own ids and names (shop/product_kinds.h).
enum class OfferId
{
	Undefined,
	Ignored
};

// The window in which an offer was shown, by its name in the log.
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

// The currencies as mails and counters know them: all tickets are one kind.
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

// Sent with each grant and each payment.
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

// Any other event, with its parameters.
struct VO_Dravo_Recommendations_Custom_Event
{
	static constexpr Topic<VO_Dravo_Recommendations_Custom_Event> CustomEvent{
		"Command_Dravo_Recommendations_Custom_Event"};

	std::string eventName;
	std::vector<std::pair<std::string, std::string>> customParameters;
};

// These two only log an error when a feature names no currency or no reason.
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

// Takes these events from the features. No service gets them.
class Command_Dravo_Recommendations_Custom_Event : public Command<VO_Dravo_Recommendations_Custom_Event>
{
public:
	explicit Command_Dravo_Recommendations_Custom_Event(Facade& facade)
		: Command(VO_Dravo_Recommendations_Custom_Event::CustomEvent, facade)
	{}
	void Execute(const VO_Dravo_Recommendations_Custom_Event&) override {}
};

// Checks the order of an offer's reports: it must have been shown before it is clicked or bought.
class Proxy_Rec_Sys_Events : public Proxy
{
public:
	// An offer's contents and price, for a service that may need them.
	using Parameters = json::Value::Object;

	static constexpr char Name[] = "Proxy_Rec_Sys_Events";
	explicit Proxy_Rec_Sys_Events(Facade& facade) : Proxy(Name, facade) {}

	void OfferAction(
		OfferId id, OfferWindow window, OfferType offerType, ActionType actionType, const Parameters& customParameters);

private:
	// The offers that were shown in this run, as in "StarterPack_Shop".
	std::vector<std::string> shownOffers;
};
