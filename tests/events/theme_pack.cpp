/*
 * Tests a sale of several packs that lasts as long as its broadcast. Run announces the theme, sets
 * the end of the broadcast and has a new model read it; with the same id this is like a restart,
 * with another id like the next theme. Two more tests buy a pack in the running game and check the
 * layout of a pack with many prizes.
 */
#include "events/theme_pack.h"

#include "game_test.h"
#include "offers_test.h"
#include "platform/services/store.h"
#include "shop/after_purchase.h"
#include "shop/shortage.h"

namespace
{
// Type 0 is diamonds, 7 is token and 8 is keys for a free day. Only the first and the third pack
// can be sold: the second product has no price, and the -5 diamonds of the last one bring nothing.
constexpr char packs[] = R"({"template": "unknown", "packs": [
	{"sku": "com.orvane.quillmere.1_99_dollars", "discount": "40%",
		"rewards": [{"type": 0, "amount": 100}, {"type": 0, "amount": 50}, {"type": 7, "amount": 5}]},
	{"sku": "unknown", "rewards": [{"type": 0, "amount": 100}]},
	{"sku": "com.orvane.quillmere.11_99_dollars", "rewards": [{"type": 8, "amount": 1}]},
	{"sku": "com.orvane.quillmere.4_99_dollars", "rewards": [{"type": 0, "amount": -5}]}]})";

struct Theme_Pack : Offers_Test
{
	Proxy_Theme_Pack& Run(std::string finishDate, std::string id = "1")
	{
		// Leaves out the discount, whose text exists only in the whole game.
		Announce(
			facade, Names_Broadcast::ThemePack, ReplaceAll(packs, R"("discount": "40%",)", ""), {.id = std::move(id)});
		struct Opened : Proxy_Broadcasts
		{
			// A derived struct may name a protected member of its base, and the pointer has the
			// base's type, so it also works on a proxy that is no Opened.
			static auto& ListOf(Proxy_Broadcasts& model) { return model.*&Opened::broadcasts; }
		};
		// The last broadcast is the one just announced. Its end has to be set before Initialize
		// reads it.
		Opened::ListOf(Get<Proxy_Broadcasts>(facade)).back().finishDate = std::move(finishDate);
		auto& theme = Add<Proxy_Theme_Pack>();
		theme.Initialize();
		return theme;
	}
};
}

TEST_F(Theme_Pack, EndsWithItsBroadcastHoweverThatSaysIt)
{
	EXPECT_FALSE(Run("1931040000000").IsActive()) << "the player is too new";
	Wait(Days(1));
	// These are the same moment, midnight of the 12th: in milliseconds since 1970, and as ISO
	// dates with and without milliseconds.
	for (const char* end : {"1931040000000", "2031-03-12T00:00:00.000Z", "2031-03-12T00:00:00Z"})
	{
		auto& theme = Run(end);
		EXPECT_TRUE(theme.IsActive()) << end;
		EXPECT_EQ(theme.GetEnd(), Date::Of(2031, 3, 12)) << end;
	}
	EXPECT_FALSE(Run("next week").IsActive());
	TakeProblems();
	auto& theme = Run("1931040000000");
	Wait(Days(7));
	EXPECT_FALSE(theme.IsActive());
	EXPECT_TRUE(theme.GetCards().empty());
}

TEST_F(Theme_Pack, SellsEachPackOnceAndGivesAllThatIsInIt)
{
	Wait(Days(1));
	auto* theme = &Run("1931040000000");
	ASSERT_EQ(theme->GetUsableCards().size(), 2u) << "one has no price, and one brings nothing";
	// A copy, because it is used again after later calls of Run.
	const Executor_Purchase first = theme->GetUsableCards().front().offer->purchase;
	// Rewards of one type are added up: 100 + 50.
	EXPECT_EQ(first.diamonds, 150);
	EXPECT_EQ(first.token, 5);
	theme->OnBought(first);
	EXPECT_EQ(theme->GetUsableCards().front().offer->purchase.freeDayKeys, 1);
	EXPECT_TRUE(theme->GetCards().front().isBought) << "it stays in the shop";
	EXPECT_EQ(Run("1931040000000").GetUsableCards().size(), 1u);

	theme = &Run("1931040000000", "2");
	EXPECT_EQ(theme->GetUsableCards().size(), 2u) << "the next theme begins anew";
	theme->OnBought(first);
	EXPECT_EQ(theme->GetUsableCards().size(), 2u) << "that was of the last one";
}

TEST_F(Game_Test, AThemeShowsItsPacksUntilAllAreBought)
{
	WriteText(DataPath({"plthr"}),
		R"({"isFirstLaunch":false, "dailyFreeKeyId":"free-key-1", "firstOpenDate": "01/01/2020 00:00:00"})");
	backEnd.Write("data/broadcasts.json",
		Format(
			R"([{"type": "theme_pack", "id": "1", "startDate": "1 day ago", "finishDate": "in 2 days", "payload": {0}}])",
			packs));
	StartGameAndGoToLobby();
	RunUntil([this] { return bool(Seen("Window_Theme_Pack")); });
	Advance(1);
	const Node window = Seen("Window_Theme_Pack");
	EXPECT_EQ(Text(Seen("discount", window)).GetText(), "40% off");
	const int diamonds = Get<Proxy_Player_Monetary_Data>(facade).totalDiamonds();
	store::GetSandbox().answer = store::Outcome::delivered;
	engine->Tap(Seen("buyButton", window).ToWorld({}));
	RunUntil([this] { return bool(Seen("verticalLayout")); });
	EXPECT_EQ(Get<Proxy_Player_Monetary_Data>(facade).totalDiamonds(), diamonds + 150);
	EXPECT_TRUE(Seen("bought", window));
}

TEST_F(Engine_Test, AThemePackShowsAboveItsPriceAllThatIsInIt)
{
	const Node pack = Make("Theme_Pack_Item { prizes: Array(7).fill(['key', '2']) }");
	Advance(0.1);
	// The lower edge of a prize may not lie beneath the upper edge of the button, even when seven
	// of them need room.
	for (const Node& prize : Part("rewards", pack).Children())
		EXPECT_GE(prize.WorldCorners()[0].y, Part("buyButton", pack).WorldCorners()[1].y);
}
