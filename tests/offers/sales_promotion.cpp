/*
 * Checks a promotion that puts more into packs for a limited time and a limited number of
 * purchases. It applies to a kind of product once the player has made his first purchase of that
 * kind, so the tests set those flags on the other proxy. SetConfigInfo takes up changed flags and
 * passed hours, and is called again after them.
 */
#include "offers/sales_promotion.h"

#include "game_test.h"
#include "offers/first_purchase.h"
#include "offers_test.h"
#include "shop/pack_raises.h"

namespace
{
const Product_Kind& Diamonds = diamonds_product;
const Product_Kind& Keys = keys_product;

struct Sales_Promotion : Offers_Test
{
	Proxy_First_Purchase_Activity& firstPurchase = Add<Proxy_First_Purchase_Activity>();
	Proxy_Sales_Promotion_Activity& promotion = Add<Proxy_Sales_Promotion_Activity>();

	void Announce(const char* config, const char* id = "1")
	{
		::Announce(facade, Names_Broadcast::SalesPromotionActivity, config, {.id = id});
		promotion.SetConfigInfo();
	}
	// Buys a pack, with the steps of the press in the shop and of the delivery.
	int Buy(int number, int diamonds)
	{
		Executor_Purchase purchase;
		purchase.diamonds = diamonds;
		purchase.product = Diamonds;
		purchase.internalId = number;
		Pack_Raise::Apply(purchase, facade);
		// Reported twice with the same number, which must use up one of the limited purchases and
		// not two.
		promotion.OnBought(purchase);
		promotion.OnBought(purchase);
		return purchase.diamonds;
	}
};
}

TEST_F(Sales_Promotion, RaisesAFewPacksAfterTheFirstOne)
{
	Announce(R"({"discount": 150, "duration": 72, "limitedNum": 2, "minHoursAfterRegistration": 10})");
	firstPurchase.data.isBuyDiamondsFirstPurchaseActivity = true;
	promotion.SetConfigInfo();
	EXPECT_EQ(promotion.GetPercentMore(), std::nullopt) << "he is too new";
	Wait(Hours(10));
	promotion.SetConfigInfo();
	// The discount of 150 is the percentage of the usual content, so it means 50 percent more, and
	// 60 diamonds become 90.
	EXPECT_EQ(promotion.GetPercentMore(), 50);
	EXPECT_EQ(promotion.GetPercentFor(Keys), 100) << "he hasn't bought any";
	EXPECT_EQ(Buy(2, 60), 90);
	firstPurchase.data.isBuyKeysFirstPurchaseActivity = true;
	promotion.SetConfigInfo();
	EXPECT_EQ(promotion.GetPercentFor(Keys), 150);
	EXPECT_EQ(Buy(3, 60), 90);
	// Purchases 2 and 3 have used up the limitedNum of 2, so this pack keeps its usual 60.
	EXPECT_EQ(Buy(4, 60), 60);
	EXPECT_EQ(promotion.GetPercentMore(), std::nullopt) << "what is used up is promised no more";

	Announce(R"({"discount": 120})", "2");
	EXPECT_EQ(promotion.GetPercentFor(Diamonds), 100) << "48 hours are usual";
	// 38 hours and the 10 from above make the 48 that apply when the broadcast names no minimum.
	Wait(Hours(38));
	promotion.SetConfigInfo();
	EXPECT_EQ(promotion.GetPercentFor(Diamonds), 120);
	Wait(Hours(73));
	EXPECT_EQ(promotion.GetPercentFor(Diamonds), 100);
}

TEST_F(Sales_Promotion, NeverMakesAPackSmaller)
{
	firstPurchase.data.isBuyDiamondsFirstPurchaseActivity = true;
	int id = 0;
	// A discount of 50 would turn 60 diamonds into 30. The others have no purchases, no time or no
	// discount to give, and all must leave the pack as it is.
	for (const char* wrong : {R"({"discount": 50, "minHoursAfterRegistration": 0})",
			 R"({"discount": 150, "limitedNum": 0, "minHoursAfterRegistration": 0})",
			 R"({"discount": 150, "duration": -5, "minHoursAfterRegistration": 0})", "{}"})
	{
		Announce(wrong, std::to_string(++id).c_str());
		EXPECT_EQ(Buy(id, 60), 60) << wrong;
	}
}

TEST_F(Game_Test, TheFirstPurchaseBringsWhatIsAnnouncedAtOnce)
{
	StartGameAndGoToLobby();
	Announce(facade, Names_Broadcast::FirstPurchaseActivity, R"({"discount": 150})");
	EXPECT_EQ(Get<Proxy_First_Purchase_Activity>(facade).GetDiscount(), 150);
}

TEST_F(Game_Test, TheLobbySaysThatPacksHoldMore)
{
	StartGameAndGoToLobby();
	Announce(facade, Names_Broadcast::SalesPromotionActivity, R"({"discount": 150, "minHoursAfterRegistration": 0})");
	Get<Proxy_First_Purchase_Activity>(facade).data.isBuyKeysFirstPurchaseActivity = true;
	ShowLobby();
	ASSERT_TRUE(Seen("Window_UI_Sales_Promotion_Activity"));
	EXPECT_EQ(Text(Seen("discount")).GetText(), "+50%");
	EXPECT_TRUE(Seen("OnlyKeys"));
	engine->Tap(Seen("sales_promotion_shop").ToWorld({}));
	Advance(1);
	// The broadcast names no limit, so the 2 purchases left are the usual number.
	EXPECT_EQ(Text(Seen("NumberText")).GetText(), "150% of the keys. Purchases left: 2");
}
