/*
 * Moves the clock through a chain of three offers and checks when the next one comes, when the
 * chain rests and when it starts over. The fixture reads the position from the offer's discount
 * text after a tick called by hand. The other cases take away what the chain needs: a price in the
 * store, a group for the player, or packs with usable contents.
 */
#include "offers/special_offers.h"

#include "offers_test.h"
#include "reports/offer_names.h"

namespace
{
struct Special_Offers : Offers_Test
{
	Proxy_Special_Offers& offers = Add<Proxy_Special_Offers>();

	// The number of the current offer, such as "1/3", or empty if there is none.
	std::string After(Time_Span time)
	{
		Wait(time);
		offers.OnOneSecondHasPassed();
		const auto offer = offers.GetOffer();
		return offer ? offer->discount : "";
	}
};
}

TEST_F(Special_Offers, FollowEachOtherThenRest)
{
	EXPECT_EQ(After(Hours(0)), "1/3");
	EXPECT_EQ(GetOfferName(offers.GetOffer()->purchase.dravoRecommendationsOfferId), "SpecialOffer1Group0");
	EXPECT_EQ(After(Hours(25)), "2/3");
	const Executor_Purchase second = offers.GetOffer()->purchase;
	offers.OnBought(second);
	EXPECT_EQ(After(Hours(0)), "3/3");
	offers.OnBought(second);
	EXPECT_EQ(After(Hours(0)), "3/3") << "the store has told it twice";
	EXPECT_EQ(After(Hours(25)), "");
	// Counted from the tick that ended the last offer, the chain still rests after 11 hours and
	// has begun again after 13.
	EXPECT_EQ(After(Hours(11)), "");
	EXPECT_EQ(After(Hours(2)), "1/3");

	// This leads on to the second offer, so the 1/3 after the payment belongs to a new chain.
	After(Hours(25));
	Pay("com.orvane.quillmere.5_99_dollars");
	EXPECT_EQ(After(Hours(0)), "1/3") << "he pays more now";
	EXPECT_GT(offers.GetOffer()->purchase.diamonds, 35);
}

TEST_F(Special_Offers, BeginWhenTheStoreHasPrices)
{
	const auto products = Get<Proxy_Bank_Items>(facade).products;
	facade.RemoveProxy(Proxy_Bank_Items::Name);
	EXPECT_EQ(After(Hours(0)), "");
	// Thirty hours would outlast the first offer, so the 1/3 at the end shows that its time
	// doesn't run without a price.
	Wait(Hours(30));
	auto others = products;
	std::erase_if(others, [](const Store_Product& product) { return product.price == "$1.99"; });
	facade.RegisterProxy(std::make_shared<Proxy_Bank_Items>(others, facade));
	EXPECT_EQ(After(Hours(0)), "") << "all of them cost that";
	Wait(Hours(30));
	facade.RegisterProxy(std::make_shared<Proxy_Bank_Items>(products, facade));
	EXPECT_EQ(After(Hours(0)), "1/3");
}

TEST_F(Special_Offers, AreNotThereWhenTheConfigurationHasNoneForThePlayer)
{
	Announce(facade, Names_Broadcast::SpecialOffer, R"({"paymentGroups": [{"paymentGroup": 3}]})");
	EXPECT_EQ(After(Hours(0)), "");
	EXPECT_FALSE(TakeProblems().empty());
	EXPECT_EQ(After(Hours(1)), "") << "said once";
}

TEST_F(Special_Offers, LeaveOutAPackWithNothingInItOrTooMuch)
{
	// The first pack has its contents under "rewards" instead of "reward", and the second holds
	// the largest 32-bit number. Each gives a problem, and the third is left as 1/1.
	Announce(facade, Names_Broadcast::SpecialOffer, R"({"paymentGroups": [{"paymentGroup": 0, "offers": [
		{"sku": "com.orvane.quillmere.1_99_dollars", "rewards": {"diamonds": 30}, "durationHours": 24},
		{"sku": "com.orvane.quillmere.1_99_dollars", "reward": {"choiceTickets": 2147483647}, "durationHours": 24},
		{"sku": "com.orvane.quillmere.1_99_dollars", "reward": {"diamonds": 7}, "durationHours": 24}]}]})");
	EXPECT_EQ(After(Hours(0)), "1/1");
	EXPECT_EQ(offers.GetOffer()->purchase.diamonds, 7);
	EXPECT_EQ(TakeProblems().size(), 2u);
}
