/*
 * Checks the models of what the player owns, together with the files they save. StartGame inside a
 * test clears the facade and builds the models again from those files, so what is expected after
 * it has been saved and read back. The models are new objects then, so no reference to one may be
 * kept across a start. Listen records the names of notifications, and Heard hands them over and
 * empties the record, so each check covers only what came since the last one.
 */
#include "wallet/wallet.h"

#include "core/notification_wait.h"
#include "wallet_test.h"

using testing::ElementsAre, testing::IsEmpty, testing::SizeIs;

namespace
{
struct Wallet : Wallet_Test
{
	std::vector<std::string> heard;
	// Declared after heard and so destroyed before it: the callback can't reach a vector that is
	// gone.
	std::optional<Observer_Notification> observer;

	void Listen(std::vector<std::string> names)
	{
		observer.emplace(facade, std::move(names),
			[this](const Notification& notification) { heard.emplace_back(notification.name); });
	}
	std::vector<std::string> Heard() { return std::exchange(heard, {}); }
	// Adds to the history in memory only: no diamonds are granted and nothing is saved.
	void Buy(std::string_view product, const Date& date)
	{
		wallet().data.purchaseHistory.push_back({"shop", "com.orvane.quillmere." + std::string(product), date});
	}
};
}

TEST_F(Wallet, PaysWithBoughtDiamondsFirst)
{
	wallet().AddDiamonds(20, "shop", AddCurrencyObjectId::Purchase, true);
	EXPECT_EQ(wallet().totalDiamonds(), 120);
	// The 20 bought ones go first, then 10 of the 100 others.
	const VO_Spent_Diamonds spent = wallet().ConsumeDiamonds(30, ConsumeCurrencyObjectId::Choice);
	EXPECT_EQ(spent.amount, 30);
	EXPECT_EQ(spent.purchasedAmount, 20);
	EXPECT_EQ(spent.freeAmount, 10);
	// Only 90 are left. The balance stops at 0, but the profile counts the whole request: 30 + 500
	// = 530.
	wallet().ConsumeDiamonds(500, ConsumeCurrencyObjectId::Choice);

	StartGame();
	EXPECT_EQ(wallet().totalDiamonds(), 0);
	EXPECT_EQ(wallet().purchasedDiamonds(), 0);
	const auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade).data;
	EXPECT_EQ(profile.diamondsSpent, 530);
	EXPECT_EQ(profile.purchasedDiamondsSpent, 20);
	EXPECT_EQ(profile.payedActions, 2);

	EXPECT_EQ(wallet().ConsumeDiamonds(-5, ConsumeCurrencyObjectId::Choice).amount, -5);
	EXPECT_EQ(wallet().totalDiamonds(), 0);
	EXPECT_THAT(TakeProblems(), ElementsAre("[Orvane] Consumption of a negative Diamonds count is not possible"));
}

TEST_F(Wallet, TellsOfEachChange)
{
	Listen({"KeysQuanityChanged", "DiamondsQuantityChanged", "TokenQuanityChanged", "OnKeysConsumed", "OnFlowersAdded",
		"Command_Dravo_Recommendations_Add_Currency", "Command_Dravo_Recommendations_Consume_Currency",
		"currencyZeroComsumption"});
	// The three names that come with a change, whichever currency it concerns, followed by those
	// of the change itself.
	const auto Saved = [](auto... more) {
		return ElementsAre("KeysQuanityChanged", "DiamondsQuantityChanged", "TokenQuanityChanged", more...);
	};
	wallet().AddFlowers(5, "mail", AddCurrencyObjectId::MailReward);
	EXPECT_THAT(Heard(), Saved("Command_Dravo_Recommendations_Add_Currency", "OnFlowersAdded"));
	// None of these three is heard: a negative amount, zero, and flowers by way of
	// AddCurrencyAmount.
	wallet().AddFlowers(-5, "mail", AddCurrencyObjectId::MailReward);
	wallet().AddKeys(0, "mail", AddCurrencyObjectId::MailReward);
	wallet().AddCurrencyAmount(Currency::Flowers, 5, "mail", AddCurrencyObjectId::MailReward);
	EXPECT_THAT(Heard(), IsEmpty());

	// With true the key is free: the notifications go out, but 0 keys are taken.
	EXPECT_EQ(wallet().ConsumeOneKey(ConsumeCurrencyObjectId::Chapter, true).amount, 0);
	EXPECT_EQ(wallet().keys(), 2);
	EXPECT_THAT(
		Heard(), ElementsAre("OnKeysConsumed", "KeysQuanityChanged", "DiamondsQuantityChanged", "TokenQuanityChanged",
					 "Command_Dravo_Recommendations_Consume_Currency", "currencyZeroComsumption"));
	wallet().ConsumeDiamonds(0, ConsumeCurrencyObjectId::Choice);
	EXPECT_THAT(Heard(), Saved("Command_Dravo_Recommendations_Consume_Currency"));
}

TEST_F(Wallet, KnowsWhereTheMoneyCameFrom)
{
	tracking().InitializeReceivingSources();
	wallet().AddDiamonds(10, "daily_reward", AddCurrencyObjectId::DailyReward);
	wallet().AddDiamonds(5, "mail", AddCurrencyObjectId::MailReward);
	const auto& sources = tracking().data.diamonds;
	ASSERT_THAT(sources, SizeIs(3));
	// The newest source comes first. The ids are copied, because StartGame replaces the model that
	// holds the list.
	const std::string mail = sources[0].id, reward = sources[1].id, start = sources[2].id;
	// 7 are 5 from the mail and 2 from the reward, whose other 8 are left for after the restart.
	EXPECT_THAT(wallet().ConsumeDiamonds(7, ConsumeCurrencyObjectId::Choice).sources, ElementsAre(mail, reward));

	StartGame();
	tracking().InitializeReceivingSources();
	EXPECT_THAT(wallet().ConsumeDiamonds(8, ConsumeCurrencyObjectId::Choice).sources, ElementsAre(reward));
	EXPECT_THAT(wallet().ConsumeDiamonds(100, ConsumeCurrencyObjectId::Choice).sources, ElementsAre(start));
	EXPECT_THAT(wallet().ConsumeDiamonds(1, ConsumeCurrencyObjectId::Choice).sources, IsEmpty());
}

TEST_F(Wallet, AllTicketsAreOneNumber)
{
	VO_Event_Tickets old;
	// 2 + 5 make the 7 below; a negative amount counts as none.
	old._ticketsAmount = {2, -1, 5};
	Get<Proxy_Player_Playthrough_Progress>(facade).data._conversionInitialized = false;
	Get<Proxy_Player_Playthrough_Progress>(facade).Save();
	tickets().data = old;
	tickets().Save();
	// The second start must not convert again, which would make 14.
	for (int start = 0; start < 2; ++start)
	{
		StartGame();
		EXPECT_EQ(tickets().GetTicketsAmount(), 7);
	}

	tickets().AddTickets(EventTicketType::HairstyleTicket, 1, "nes", AddCurrencyObjectId::NeverendingSale);
	EXPECT_EQ(wallet().GetCurrencyAmount(Currency::xuanze_piao), 8);
	Listen({"EventTicketsAmountChanged", "OnTicketsConsumed", "TicketsSpent"});
	EXPECT_TRUE(tickets().TrySpendTicket(EventTicketType::HairstyleTicket, ConsumeCurrencyObjectId::Haircut));
	EXPECT_TRUE(tickets().TrySpendTicket(EventTicketType::quantaofuzhuang_piao, ConsumeCurrencyObjectId::Outfit));
	EXPECT_THAT(Heard(), ElementsAre("EventTicketsAmountChanged", "OnTicketsConsumed", "EventTicketsAmountChanged"));

	// A plain proxy will do, because its being registered is enough to make TicketsSpent go out.
	facade.RegisterProxy(std::make_shared<Proxy>("Proxy_Current_Chapter_Manifest", facade));
	EXPECT_TRUE(tickets().TrySpendTicket(EventTicketType::HairstyleTicket, ConsumeCurrencyObjectId::Haircut));
	EXPECT_THAT(Heard(), ElementsAre("EventTicketsAmountChanged", "OnTicketsConsumed", "TicketsSpent"));

	// A number of tickets from a damaged file.
	Get<Proxy_Player_Playthrough_Progress>(facade).SetTicketsAmount(2'147'483'647);
	tickets().AddTickets(EventTicketType::HairstyleTicket, 1, "nes", AddCurrencyObjectId::NeverendingSale);
	EXPECT_EQ(tickets().GetTicketsAmount(), 2'147'483'647);
	// Takes all of them, not one.
	tickets().RemoveTicket();
	EXPECT_FALSE(tickets().TrySpendTicket(EventTicketType::xuanze_piao, ConsumeCurrencyObjectId::Choice));
}

TEST_F(Wallet, GroupsThePlayersByTheirLargestPayment)
{
	const Date now = Date::Of(2031, 3, 5);
	EXPECT_EQ(wallet().CalculateCurrentPaymentGroup(), 0);
	// In rising order, since earlier purchases stay in the history and the largest decides.
	const std::pair<const char*, int> groups[] = {{"no_product", 0}, {"0_99_dollars", 1}, {"15_diamonds", 1},
		{"2_99_dollars", 2}, {"subscribe.week", 2}, {"5_99_dollars", 3}, {"99_99_dollars", 6}};
	for (const auto& [product, group] : groups)
	{
		Buy(product, now - Days(29.9));
		EXPECT_EQ(wallet().CalculateCurrentPaymentGroup(), group) << product;
	}
	EXPECT_EQ(wallet().GetDateOfZeroPaymentGroup(), now + Days(0.1));
	// 2.4 hours are the 0.1 days that the purchases lack to 30 days. From then on they don't count
	// for the group, but still for the largest payment.
	Advance(2.4 * 3600);
	EXPECT_EQ(wallet().CalculateCurrentPaymentGroup(), 0);
	EXPECT_FLOAT_EQ(wallet().CalculateMaxPayment(), 99.99f);
}

TEST_F(Wallet, FillsUpAgainWhateverTheFileHolds)
{
	WriteText(DataPath({"pm"}), R"({"diamonds": 7, "goldButtons": 200000000})");
	StartGame();
	// Ten buttons give one diamond: 7 + 200000000 / 10.
	wallet().ConvertGoldButtonsToDiamonds();
	EXPECT_EQ(wallet().totalDiamonds(), 20'000'007);
	// Bought diamonds are part of the total, so with a total of 0 the 3 can't stand.
	WriteText(DataPath({"pm"}), R"({"keys": -2147483648, "diamonds": -7, "purchasedDiamonds": 3})");
	StartGame();
	EXPECT_EQ(wallet().totalDiamonds(), 0);
	EXPECT_EQ(wallet().purchasedDiamonds(), 0);
	auto& restoration = Get<Proxy_Keys_Restoration>(facade);
	restoration.UpdateIsRestoring();
	Advance(5 * 60 * 60);
	EXPECT_TRUE(restoration.CheckIfKeyRestored());
	EXPECT_EQ(wallet().keys(), 2);
}

TEST_F(Wallet, KeysForADayEnd)
{
	const Date tomorrow = Date::Of(2031, 3, 6), later = Date::Of(2031, 3, 7);
	wallet().AddFreeDayKey(tomorrow, 2);
	wallet().AddFreeDayKey(tomorrow, 4);
	wallet().AddFreeDayKey(later, 3);
	// A number without a time, as the two lists run in parallel.
	wallet().data.freeDayKeys.push_back(9);
	wallet().Save();
	StartGame();
	EXPECT_THAT(wallet().data.freeDayKeys, ElementsAre(2, 4, 3)) << "what has no time is dropped";

	// Takes from the first entry for that day: its 2 become 1, then it goes and the entry with 4
	// is next.
	wallet().ConsumeFreeDayKey(tomorrow);
	EXPECT_EQ(wallet().GetFreeDayKeyNumber(tomorrow), 1);
	wallet().ConsumeFreeDayKey(tomorrow);
	EXPECT_EQ(wallet().GetFreeDayKeyNumber(tomorrow), 4);
	Get<Proxy_Time_Server>(facade).Start(tomorrow);
	wallet().ClearExpiredFreeDayKey();
	EXPECT_FALSE(wallet().HasFreeDayKey(tomorrow));
	// With true the whole entry goes, all 3 at once.
	wallet().ConsumeFreeDayKey(later, true);
	StartGame();
	EXPECT_THAT(wallet().data.freeDayKeyTimes, IsEmpty());
}
