/*
 * Checks what things in a story cost, who may buy them, and what is left when the game is killed
 * in the middle of a sale. GetStoryPrice picks the discount that applies, and SellInStory takes
 * the payment and calls a function that writes the purchase down. Passes, tickets, coupons and
 * membership compete for the price, each with its own rules for lasting and ending. Begin starts
 * the game anew on the same saved data, so tests call it again to see what was really stored.
 */
#include "story/choices/story_prices.h"

#include "books/premium_content.h"
#include "core/config/remote_config.h"
#include "events/halloween.h"
#include "shop/coupons.h"
#include "story/chapter/book_completion.h"
#include "wallet_test.h"

using testing::ElementsAre;
using testing::HasSubstr;

namespace
{
using Pass = VO_Book_Pass_Storage;

// Prices in a chapter of "waltz1".
struct Story_Prices : Wallet_Test
{
	Story_Prices() { Begin(); }
	// May be called several times in one test. The proxies are created anew each time, so what
	// they know afterwards comes from the saved data.
	void Begin()
	{
		StartGame();
		facade.RegisterProxy(std::make_shared<Proxy_Firebase_Remote_Config>(facade));
		facade.RegisterMediator(std::make_shared<Mediator_Firebase_Controller>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Book_Passes_Storage>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Coupon_Storage>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Discounts>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Premium_Content_Save_Data>(facade));
		Manifest_Chapter chapter;
		chapter.bookId = "waltz";
		chapter.bookInSeries = 1;
		facade.RegisterProxy(
			std::make_shared<Proxy_Current_Chapter_Manifest>(std::make_shared<Manifest_Chapter>(chapter), facade));
		// Purchases are kept for each book, so the book has to be set before the test asks what is
		// owned.
		Get<Proxy_Premium_Content_Save_Data>(facade).InitializeForBook("waltz1");
	}

	Proxy_Book_Passes_Storage& passes() { return Get<Proxy_Book_Passes_Storage>(facade); }
	Proxy_Coupon_Storage& coupons() { return Get<Proxy_Coupon_Storage>(facade); }
	void AddCoupon(const Coupon& coupon) { coupons().AddCoupon(coupon, AddCurrencyObjectId::Purchase); }
	void ActivateCoupon()
	{
		AddCoupon(std::make_shared<Coupon_Sale_Book_Price>("sale", 30, "coupon"));
		coupons().TryActivateCouponForBook(coupons().GetRedeemableCoupon(), "waltz1");
	}
	// Passes the full price as the one the player has seen, so a sale at a lower price is
	// accepted. The result tells only whether the sale took place.
	bool Sell(ContentType content, int price, const std::function<void()>& writeDown = [] {})
	{
		return SellInStory(GetStoryPrice(content, price, facade), price, ConsumeCurrencyObjectId::Choice, true, "popup",
			facade, writeDown)
			.has_value();
	}
};
}

TEST_F(Story_Prices, EachThingThatHelpsPaysForAllThatAStorySells)
{
	using enum DiscountType;
	struct Case
	{
		std::function<void()> give;
		// One entry for each content, at the position of its ContentType number.
		std::vector<std::optional<DiscountType>> discounts;
		int price;
		int ticketsUsed = 0;
	};
	const auto all = [](std::optional<DiscountType> discount) { return std::vector(6, discount); };
	const auto givePass = [this](Pass::Type type) { passes().AddAndActivatePurchasedPass("waltz1", type, int(type)); };
	// Each case is added to those above it and takes precedence over them.
	const Case cases[] = {
		{[] {}, all({}), 15},
		{[&] { Get<Proxy_Premium_Subscription>(facade).store.sku = "subscribe.week"; }, all(Subscription), 12},
		{[this] { ActivateCoupon(); }, all(Coupon_Sale_Book_Price), 11},
		{[&] { tickets().AddTickets(EventTicketType::xuanze_piao, 6, "nes", AddCurrencyObjectId::Purchase); },
			{quantaofuzhuang_piao, lifa_piao, xuanze_piao, quantaofuzhuang_piao, lifa_piao, lifa_piao}, 0, 1},
		{[&] { givePass(Pass::Type::Hour); }, all(HourPass), 0},
		{[&] { givePass(Pass::Type::Day); }, all(DayPass), 0},
		{[&] { givePass(Pass::Type::Gold); }, all(GoldenPass), 0},
	};
	for (const Case& one : cases)
	{
		one.give();
		for (int content = 0; content < 6; ++content)
		{
			SCOPED_TRACE(testing::Message() << one.price << " for " << content);
			const Story_Price cost = GetStoryPrice(ContentType(content), 15, facade);
			EXPECT_EQ(cost.price, one.price);
			EXPECT_EQ(cost.discount, one.discounts[std::size_t(content)]);
			// What is free stays free, whatever discount applies.
			EXPECT_EQ(GetStoryPrice(ContentType(content), 0, facade).price, 0);
			// Sets the wallet to exactly 15, whatever the sale before has left.
			wallet().AddDiamonds(15 - wallet().totalDiamonds(), "test", AddCurrencyObjectId::Debug);
			const int ticketsBefore = tickets().GetTicketsAmount();
			EXPECT_TRUE(Sell(ContentType(content), 15));
			EXPECT_EQ(wallet().totalDiamonds(), 15 - one.price);
			EXPECT_EQ(tickets().GetTicketsAmount(), ticketsBefore - one.ticketsUsed);
			// Replaces the ticket just used, so that each content starts with the same stock.
			if (one.ticketsUsed)
				tickets().AddTickets(EventTicketType::xuanze_piao, 1, "nes", AddCurrencyObjectId::Purchase);
		}
	}
	// The passes, and the coupon, belong to waltz1. Without a current chapter they no longer
	// apply, and the ticket, which is bound to no book, pays again.
	facade.RemoveProxy(Proxy_Current_Chapter_Manifest::Name);
	EXPECT_EQ(GetStoryPrice(ContentType::Bag, 15, facade).discount, lifa_piao) << "outside a chapter no book counts";
}

TEST_F(Story_Prices, ACouponNeverMakesAMemberPayMore)
{
	Get<Proxy_Premium_Subscription>(facade).store.sku = "subscribe.week";
	AddCoupon(std::make_shared<Coupon_Halloween>("quiz", 10));
	coupons().TryActivateCouponForBook(coupons().GetRedeemableCoupon(), "waltz1");
	// The member's 20 percent beats the coupon's 10, so the price is 80. Without membership the
	// coupon applies and gives 90.
	EXPECT_EQ(GetStoryPrice(ContentType::Outfit, 100, facade).price, 80);
	Get<Proxy_Premium_Subscription>(facade).store.sku.clear();
	EXPECT_EQ(GetStoryPrice(ContentType::Outfit, 100, facade).price, 90);
}

TEST_F(Story_Prices, SomethingIsAlwaysLeftToPay)
{
	// Each entry holds the price, the percentage and the expected result. Halves are rounded up,
	// so 2.5 becomes 3, and the result is never below 1, even for a discount of 100 percent.
	const std::tuple<int, int, int> prices[] = {{1, 50, 1}, {0, 30, 1}, {15, 30, 11}, {5, 50, 3}, {20, 100, 1}};
	for (const auto& [price, percent, discounted] : prices)
		EXPECT_EQ(Proxy_Discounts::CalculatePriceWithDiscountPercentsInt(price, percent), discounted) << price;
}

TEST_F(Story_Prices, WhoeverCannotPayKeepsWhatHeHas)
{
	wallet().AddDiamonds(10 - wallet().totalDiamonds(), "test", AddCurrencyObjectId::Debug);
	// Stands in for writing the purchase down. It must not run when a sale is refused, or the
	// player would own what was not paid for.
	const auto refuse = [] { ADD_FAILURE() << "he has not paid"; };
	EXPECT_FALSE(Sell(ContentType::Outfit, 15, refuse));
	tickets().AddTickets(EventTicketType::xuanze_piao, 1, "nes", AddCurrencyObjectId::Purchase);
	// The price is taken while the ticket is still there, and the sale below uses the ticket up.
	// Selling at the old price must then fail, although it says 0.
	const Story_Price byTicket = GetStoryPrice(ContentType::Outfit, 15, facade);
	EXPECT_TRUE(Sell(ContentType::Outfit, 15));
	EXPECT_FALSE(SellInStory(byTicket, 0, ConsumeCurrencyObjectId::Outfit, false, {}, facade, refuse))
		<< "the ticket is gone";
	EXPECT_EQ(wallet().totalDiamonds(), 10);
	// He has 10 diamonds, but a price of 5 is refused when the player was shown 4.
	EXPECT_FALSE(SellInStory({5, {}}, 4, ConsumeCurrencyObjectId::Outfit, false, {}, facade, refuse)) << "it said less";
}

TEST_F(Story_Prices, AGameThatIsKilledHasNotChargedForNothing)
{
	for (const bool byTicket : {false, true})
		for (int saves = 0; saves < 12; ++saves)
		{
			Begin();
			// A new name for each round, so that a dress bought in an earlier round doesn't count
			// as owned.
			const std::string dress = std::to_string(saves) + (byTicket ? "_ticket" : "");
			if (byTicket)
				tickets().AddTickets(EventTicketType::xuanze_piao, 1, "nes", AddCurrencyObjectId::Purchase);
			const int diamonds = wallet().totalDiamonds(), ticketsBefore = tickets().GetTicketsAmount();
			const bool isKilled = IsKilledAfter(saves, [&] {
				Sell(ContentType::Outfit, 5,
					[&] { Get<Proxy_Premium_Content_Save_Data>(facade).AddBoughtPremiumOutfits(dress); });
			});
			// Starts again from what had been saved when the game was killed.
			Begin();
			const bool isOwned = Get<Proxy_Premium_Content_Save_Data>(facade).IsOutfitAlreadyBought(dress);
			// Without the dress, neither diamonds nor tickets may be missing. The opposite case, a
			// dress without payment, is allowed.
			if (!isOwned)
				EXPECT_EQ(std::pair(wallet().totalDiamonds(), tickets().GetTicketsAmount()),
					std::pair(diamonds, ticketsBefore));
			if (!isKilled)
			{
				EXPECT_TRUE(isOwned);
				break;
			}
		}
}

TEST_F(Story_Prices, AGameThatIsKilledLosesNoPassAndNoCoupon)
{
	passes().AddInStockPasses({{VO_Purchase_Item::Type::HourPass, 1}}, AddCurrencyObjectId::Purchase);
	AddCoupon(std::make_shared<Coupon_Halloween>("quiz", 20));
	// Activates both in one go, so that the kills also fall between the coupon and the pass.
	const auto use = [this] {
		coupons().TryActivateCouponForBook(coupons().GetRedeemableCoupon(), "waltz1");
		passes().ActivateInStockPass("waltz1", Pass::Type::Hour);
	};
	int saves = 0;
	for (; IsKilledAfter(saves, use); ++saves)
	{
		Begin();
		// The pass is either in stock or active. A sum of 0 would mean it was lost and 2 that it
		// was doubled. The same holds for the coupon below.
		EXPECT_EQ(passes().GetNotActiveHourPassesAmount() + passes().PassIsActiveFor("waltz1"), 1) << saves;
		EXPECT_EQ(bool(coupons().GetRedeemableCoupon()) + bool(coupons().GetActiveCouponForBook("waltz1")), 1) << saves;
	}
	// At least two rounds were cut short, so the checks in the loop have really run.
	EXPECT_GT(saves, 1);
}

TEST_F(Story_Prices, ACouponIsForOneBook)
{
	AddCoupon(std::make_shared<Coupon_Halloween>("quiz1", 20));
	AddCoupon(std::make_shared<Coupon_Halloween>("quiz2", 40));
	AddCoupon(std::make_shared<Coupon_Sale_Book_Price>("sale", 30, "coupon"));
	// Only the best coupon of each type is offered: quiz2 with 40 percent hides quiz1 with 20.
	const auto redeemable = coupons().GetRedeemableCoupons();
	ASSERT_EQ(redeemable.size(), 2u);
	EXPECT_EQ(redeemable[0]->broadcastId, "sale");
	EXPECT_EQ(redeemable[1]->broadcastId, "quiz2");
	EXPECT_EQ(coupons().GetRedeemableCoupon(), redeemable[1]);
	// 90 minutes pass before the activation, which is the 1.5 hours that the coupon is expected to
	// remember after the restart.
	Advance(90 * 60);
	coupons().TryActivateCouponForBook(redeemable[1], "waltz1");
	// As quiz2 is now in use, quiz1 becomes the best of its type.
	EXPECT_EQ(coupons().GetRedeemableCoupon(CouponType::Halloween)->broadcastId, "quiz1");
	// Three attempts that must change nothing: a coupon already used for another book, a book that
	// already has a coupon, and no coupon at all.
	coupons().TryActivateCouponForBook(redeemable[1], "wz1");
	coupons().TryActivateCouponForBook(redeemable[0], "waltz1");
	coupons().TryActivateCouponForBook(nullptr, "waltz1");
	EXPECT_THAT(TakeProblems(), ElementsAre(HasSubstr("Cannot redeem coupon quiz2 for book wz1"),
									HasSubstr("Cannot redeem coupon sale for book waltz1"),
									HasSubstr("Cannot redeem coupon  for book waltz1")));

	Begin();
	EXPECT_EQ(coupons().GetDiscountForCurrentBook(), 40);
	EXPECT_NEAR(coupons().GetActiveCouponForCurrentBook()->hoursToActivate, 1.5, 0.01);
	// After the restart the coupon must still be of its own type, with its sku, and not just a
	// general coupon.
	const auto sold = std::dynamic_pointer_cast<Coupon_Sale_Book_Price>(coupons().GetRedeemableCoupon());
	ASSERT_TRUE(sold);
	EXPECT_EQ(sold->sku, "coupon");
	EXPECT_EQ(coupons().RemoveActiveCoupon("waltz1")->broadcastId, "quiz2");
	// The first removal has taken the coupon away, so the second finds none.
	EXPECT_EQ(coupons().RemoveActiveCoupon("waltz1"), nullptr);
	// Coupons are told apart by their broadcastId, so this one replaces the sale coupon although
	// its type is different.
	AddCoupon(std::make_shared<Coupon_Halloween>("sale", 50));
	EXPECT_THAT(TakeProblems(), ElementsAre(HasSubstr("Coupon sale will replace already existing one")));
	EXPECT_TRUE(coupons().GetCouponsOfType(CouponType::SaleBookPrice).empty());
}

TEST_F(Story_Prices, ACouponEndsWithItsBook)
{
	AddCoupon(std::make_shared<Coupon_Halloween>("quiz", 20));
	coupons().TryActivateCouponForBook(coupons().GetRedeemableCoupon(), "waltz1");
	const auto book = std::make_shared<VO_Lobby_Book_Data>();
	book->bookManifest.bookId = "waltz";
	book->bookManifest.bookInSeries = 1;
	book->bookManifest.availableChapters = 1;
	book->chapterProgress.hasCompleted = true;
	facade.RegisterProxy(std::make_shared<Proxy_Halloween>(facade));
	Command_Check_Book_Completion_Progress check(facade);
	check.Execute(book);
	// All available chapters are completed, but the book isn't fully released, so the coupon stays
	// until more can be read.
	EXPECT_TRUE(coupons().GetActiveCouponForBook("waltz1")) << "more chapters will come";
	book->bookManifest.isFullyReleased = true;
	check.Execute(book);
	EXPECT_FALSE(coupons().GetActiveCouponForBook("waltz1"));
}

TEST_F(Story_Prices, CouponsSurviveOneThatCannotBeRead)
{
	VO_Coupon_Storage record;
	// Only the last of the four entries is a coupon that can be read. The three before it must not
	// prevent that, and they lead to just two problems.
	record.data = R"([{"$type":"Player, Game","discount":90}, 5, null,
		{"$type":"Coupon_Halloween, Other","broadcastId":"quiz","discount":20}])";
	record.AfterReading();
	ASSERT_EQ(record.availableCoupons.size(), 1u);
	EXPECT_EQ(record.availableCoupons[0]->formattedDiscount(), "20%");
	EXPECT_EQ(TakeProblems().size(), 2u);
	// When the whole text is broken, the coupon read before must not remain in the list.
	record.data = "[{";
	record.AfterReading();
	EXPECT_TRUE(record.availableCoupons.empty());
	EXPECT_EQ(TakeProblems().size(), 1u);
}

TEST_F(Story_Prices, PassesEnd)
{
	passes().AddInStockPasses({{VO_Purchase_Item::Type::HourPass, 3}}, AddCurrencyObjectId::Purchase);
	passes().ActivateInStockPass("waltz1", Pass::Type::Hour);
	EXPECT_EQ(passes().GetNotActiveHourPassesAmount(), 2);
	EXPECT_TRUE(passes().PassIsActiveFor("waltz1"));
	EXPECT_FALSE(passes().PassIsActiveFor("wz1"));
	// The book already has a pass, so this call is refused with a problem and the stock stays at
	// 2.
	passes().ActivateInStockPass("waltz1", Pass::Type::Hour);
	EXPECT_EQ(passes().GetNotActiveHourPassesAmount(), 2) << "none is lost for a book that has one";
	passes().AddPass({Pass::Type::Day, Pass::State::Offer, "", Date::Of(2031, 3, 5), Date::Of(2031, 3, 6)});
	// The second day pass is refused, so the one that ends on 6 March remains.
	passes().AddPass({Pass::Type::Day, Pass::State::Offer, "", Date::Of(2031, 3, 5), Date::Of(2031, 3, 7)});
	passes().AddAndActivatePurchasedPass("wz1", Pass::Type::Gold, 5);
	// Gold already covers wz1, so the bought hour pass goes into the stock, which grows from 2 to
	// 3.
	passes().AddAndActivatePurchasedPass("wz1", Pass::Type::Hour, 6);
	EXPECT_EQ(passes().GetNotActiveHourPassesAmount(), 3) << "what this book doesn't need is for another one";
	EXPECT_THAT(TakeProblems(), ElementsAre(HasSubstr("«waltz1» already have pass"), HasSubstr("only one day pass")));

	// One second before the hour is over the pass still holds. Two more seconds make 3601, just
	// past its end.
	Advance(3599);
	passes().CheckAllPassesAndDeactivateByTimerIfNeed();
	EXPECT_TRUE(passes().PassIsActiveForCurrentBook());
	Advance(2);
	passes().CheckAllPassesAndDeactivateByTimerIfNeed();
	EXPECT_FALSE(passes().PassIsActiveForCurrentBook());
	EXPECT_TRUE(passes().GetPassOrNull(Pass::Type::Day));
	// Sets the clock to the very end of the day offer, at which it no longer counts.
	Get<Proxy_Time_Server>(facade).Start(Date::Of(2031, 3, 6));
	passes().CheckAllPassesAndDeactivateByTimerIfNeed();
	// The restart shows that the ended pass was also removed from the saved data, while gold and
	// the stock were kept.
	Begin();
	EXPECT_FALSE(passes().GetPassOrNull(Pass::Type::Day));
	EXPECT_TRUE(passes().PassIsActiveFor("wz1")) << "gold lasts";
	EXPECT_EQ(passes().GetNotActiveHourPassesAmount(), 3);
}
