/*
 * Plays through the offers that answer a lack of diamonds, for a player who has paid nothing, then
 * for one who closes the big pack, and last for one who buys it. Each step sends the same
 * notification and looks at which window is open.
 */
#include "offers/big_pack.h"

#include "game_test.h"
#include "platform/app/clock.h"
#include "platform/services/store.h"
#include "shop/instant_offer.h"

TEST_F(Game_Test, TheBigPackIsFollowedByASmallerOneUnlessItIsBought)
{
	StartGameAndGoToLobby();
	Advance(1);
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	const auto lack = [this] {
		facade.SendNotification(VO_Not_Enough_Resource::NotEnoughResource,
			VO_Not_Enough_Resource{ResourceType::Diamonds, 30, false, "test"});
		Advance(1);
	};
	const auto bigPack = [] { return SceneRoot().GetDown<Panel_UI_Big_Pack_Offer>(); };
	const auto smallPacks = [] { return SceneRoot().GetDown<Panel_Instant_Purchase_Offer>(); };
	lack();
	EXPECT_FALSE(bigPack()) << "who has paid nothing yet";
	ASSERT_TRUE(smallPacks());
	engine->Tap(smallPacks()->closeButton.ToWorld({}));
	Advance(1);

	// Written straight into the history, the purchase makes him a player who has paid, without a
	// payment that would change his diamonds.
	wallet.data.purchaseHistory.push_back({"", "com.orvane.quillmere.99_99_dollars", DeviceUtcNow()});
	lack();
	ASSERT_TRUE(bigPack());
	EXPECT_FALSE(smallPacks());
	engine->Tap(bigPack()->closeButton.ToWorld({}));
	Advance(1);
	EXPECT_FALSE(bigPack());
	ASSERT_TRUE(smallPacks());
	engine->Tap(smallPacks()->closeButton.ToWorld({}));
	Advance(1);

	lack();
	const int diamonds = wallet.totalDiamonds();
	// Must be set before the tap, as it decides how the store answers the purchase.
	store::GetSandbox().answer = store::Outcome::delivered;
	engine->Tap(Seen("buyButton", bigPack()->GetNode()).ToWorld({}));
	Advance(2);
	EXPECT_EQ(wallet.totalDiamonds(), diamonds + 4800) << "his first ones count twice";
	EXPECT_FALSE(bigPack());
	// Closing the big pack led to the smaller ones above; buying it must not.
	EXPECT_FALSE(smallPacks());
}
