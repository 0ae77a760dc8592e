/*
 * Checks what the paid membership gives each day, when it is offered, how prices follow the
 * player's multiplier, and what is reported about an offer. Membership is switched on by writing a
 * sku into the subscription's store data instead of buying, and time is moved by restarting the
 * time server proxy at a chosen date, so each step builds on the state that the steps before it
 * left.
 */
#include "shop/premium_subscription.h"

#include "core/notification_wait.h"
#include "passes/hour_and_day_pass.h"
#include "shop/offer_action.h"
#include "shop/store_prices.h"
#include "wallet_test.h"

using testing::ElementsAre;

namespace
{
struct Premium_Subscription : Wallet_Test
{
	Proxy_Premium_Subscription& subscription() { return Get<Proxy_Premium_Subscription>(facade); }
};
}

TEST_F(Premium_Subscription, PaysDiamondsEachDay)
{
	subscription().GiveDailySubscriptionReward();
	EXPECT_EQ(wallet().totalDiamonds(), 100);
	subscription().store.sku = "com.orvane.quillmere.subscribe.month";
	Command_On_Subscription_Activated(facade).Execute();
	subscription().GiveDailySubscriptionReward();
	EXPECT_EQ(wallet().totalDiamonds(), 130);
	// The date jumps ahead, yet one call adds a single day's 30 diamonds: 130 becomes 160.
	Get<Proxy_Time_Server>(facade).Start(Date::Of(2031, 3, 9));
	subscription().GiveDailySubscriptionReward();
	EXPECT_EQ(wallet().totalDiamonds(), 160) << "missed days are lost";

	// The 7 tokens arrive as 14, in line with the "x2" that the perks below show for
	// RewardMultiplier.
	wallet().AddTokenWithSubscriptionBonus(7, "mail", AddCurrencyObjectId::MailReward, true);
	EXPECT_EQ(wallet().token(), 14);
	using Type = Proxy_Premium_Subscription::ModifierType;
	std::vector<std::string> perks;
	for (const Type type : {Type::PremiumDiscount, Type::RestorationTime, Type::RewardMultiplier, Type::DailyDiamonds,
			 Type::TickesDiscount})
		perks.push_back(subscription().UpdateVipDescValue(type));
	EXPECT_THAT(perks, ElementsAre("-20%", "x2", "x2", "+30", ""));
}

TEST_F(Premium_Subscription, IsOfferedEveryThreeDaysByAStoreThatHasIt)
{
	EXPECT_TRUE(subscription().ShouldShowOffer());
	Get<Proxy_Player_Playthrough_Progress>(facade).IncreaseTotalChapterPlayed();
	EXPECT_FALSE(subscription().ShouldShowWidgets());
	// A chapter already counts as played, so the store's start is all that changes between the two
	// widget checks.
	subscription().store.hasStarted = true;
	EXPECT_TRUE(subscription().ShouldShowWidgets());
	subscription().SetOfferViewed();
	StartGame();
	// One minute before midnight the offer is still held back; the 60 seconds below carry the
	// clock into March 8 and it returns. The viewed mark therefore has to outlast StartGame.
	Get<Proxy_Time_Server>(facade).Start(Date::Of(2031, 3, 8) - Minutes(1));
	EXPECT_FALSE(subscription().ShouldShowOffer());
	Advance(60);
	EXPECT_TRUE(subscription().ShouldShowOffer());

	std::vector<std::string> bought;
	const Observer_Notification observer(facade, {Executor_Purchase::InitializePayment},
		[&](const auto& purchase) { bought.push_back(purchase.template Body<Executor_Purchase>().originalSku); });
	subscription().store.sku = "com.orvane.quillmere.subscribe.week";
	// Only the monthly plan reaches the observer. The request for the plan he already holds starts
	// no payment and leaves one problem instead.
	subscription().BuySubscription(OfferWindow::Shop, 0);
	subscription().BuySubscription(OfferWindow::Shop, 1);
	EXPECT_THAT(bought, ElementsAre("com.orvane.quillmere.subscribe.month"));
	EXPECT_THAT(TakeProblems(), testing::SizeIs(1));
}

TEST_F(Premium_Subscription, EachPlayerHasPricesOfHisOwn)
{
	const std::string diamonds = "com.orvane.quillmere.20_zuanshi";
	Proxy_Rec_Sys_Multiplier prices(facade);
	EXPECT_EQ(prices.ApplyMultiplierAndReturnNewSku(diamonds), "com.orvane.quillmere.1_99_dollars");
	EXPECT_EQ(prices.ApplyMultiplierAndReturnLocalizedPrice(diamonds), "") << "there is no store";
	// Registered after the check above, which needs a game without a store. The prices object was
	// built earlier and still finds it, so it looks the store up at each request.
	facade.RegisterProxy(std::make_shared<Proxy_Bank_Items>(
		std::vector<Store_Product>{{"com.orvane.quillmere.2_99_dollars", "2,99 €", "EUR"}}, facade));
	// The pack costs 1.99, and 1.99 × 1.5 = 2.985 leads to the 2.99 product, whose store text is
	// returned as it is.
	prices.data.dravoRecommendationsMultiplier = 1.5;
	EXPECT_EQ(prices.ApplyMultiplierAndReturnLocalizedPrice(diamonds), "2,99 €");
	EXPECT_EQ(prices.ApplyMultiplierAndReturnLocalizedPrice(""), "");
	EXPECT_THROW(prices.ApplyMultiplierAndReturnNewSku("stone"), std::runtime_error);
}

TEST_F(Premium_Subscription, OffersAreReportedWithWhatTheyHoldAndCost)
{
	facade.RegisterProxy(std::make_shared<Proxy_Rec_Sys_Events>(facade));
	const auto prices = std::make_shared<Proxy_Rec_Sys_Multiplier>(facade);
	prices->data.dravoRecommendationsMultiplier = 1.5;
	facade.RegisterProxy(prices);
	Command_Dravo_Recommendations_Offer_Action command(facade);
	const auto parameters = [&](const Executor_Purchase& offer) {
		return json::Write(command.CreateCustomParameters(offer), json::Form::Full);
	};

	Executor_Purchase offer;
	offer.originalSku = "com.orvane.quillmere.20_zuanshi";
	offer.diamonds = 40;
	offer.multiplier = 2;
	EXPECT_EQ(parameters(offer), R"({"diamonds":40,"multiplier":2,"payment_group":0,"original_price":1.99,)"
								 R"("actual_price":2.99,"rec_sys_multiplier":1.5})");
	// Once bought, the offer reports what was paid: 0.99 from successPaymentSku and its own
	// multiplier of 0.5, although the proxy still says 1.5. The pass also turns the payload into
	// book_id.
	offer.isSuccessPurchase = true;
	offer.successPaymentSku = "com.orvane.quillmere.0_99_dollars";
	offer.recSysMultiplier = 0.5;
	offer.product = day_pass_product;
	offer.payload = "waltz1";
	EXPECT_EQ(parameters(offer), R"({"diamonds":40,"book_id":"waltz1","multiplier":2,"payment_group":0,)"
								 R"("original_price":1.99,"actual_price":0.99,"rec_sys_multiplier":0.5})");
	const Executor_Purchase month = subscription().CreateExecutor_Purchase(OfferWindow::Shop, 1);
	EXPECT_EQ(month.GetSkuWithMultiplier(facade), month.originalSku) << "it costs the same for everybody";

	offer = {};
	offer.originalSku = "stone";
	// The missing price must not escape from Execute as an exception; it ends up among the
	// problems.
	command.Execute({offer, ActionType::View});
	EXPECT_THAT(
		TakeProblems(), testing::Contains(testing::HasSubstr("exception: «Price for sku «stone» is not found»")));
}
