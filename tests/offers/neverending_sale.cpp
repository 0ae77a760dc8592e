/*
 * Checks an endless row of free and paid packs on three levels: the generator of blocks alone, the
 * proxy that hands out packs, and the windows in a whole game. The pack at the front is the one to
 * take, and taking it brings up the next, whose imageId is one higher. One settings text feeds
 * both the broadcasts and the generator tests. The proxy tests compare what the player owns before
 * and after, also when the game is killed between two saves.
 */
#include "offers/neverending_sale.h"

#include "announced.h"
#include "books/loaded_books.h"
#include "game_test.h"
#include "killed_purchases.h"
#include "offers/neverending_sale_windows.h"

using testing::ElementsAre;
using testing::HasSubstr;

namespace
{
using Pack = VO_Neverending_Sale_Pack;
using Block = VO_Neverending_Sale_Block_Generation_Parameters;

constexpr char settings[] = R"({"durationHours": 2, "minValueOfPaidPack": 0.5, "maxValueOfPaidPack": 0.7,
	"diamondValue": 0.05, "keyValue": 0.3, "choiceTicketValue": 0.5, "outfitTicketValue": 0.7, "haircutTicketValue": 0.5,
	"firstPacksPreset": [{"diamonds": 5, "choiceTickets": 1}, {"keys": 2},
		{"sku": "com.orvane.quillmere.0_99_dollars", "diamonds": 30, "outfitTickets": 1}],
	"blockGenerationParameters": [
		{"paidPackSku": "com.orvane.quillmere.1_99_dollars", "maxBlockValueIncrease": 1, "freePacksAmount": 2,
			"minDiamonds": 5},
		{"paidPackSku": "com.orvane.quillmere.4_99_dollars", "maxBlockValueIncrease": 2, "freePacksAmount": 4}]})";

const VO_Neverending_Sale_Config config = *json::ReadRecord<VO_Neverending_Sale_Config>(settings);

// The worth of a pack, measured like the price of a paid one. The first preset pack, 5 diamonds
// and a choice ticket, comes to 5 * 0.05 + 0.5 = 0.75.
float ValueOf(const Pack& pack)
{
	return config.diamondValue * float(pack.diamonds) + config.keyValue * float(pack.keys) +
		   config.choiceTicketValue * float(pack.choiceTickets) + config.outfitTicketValue * float(pack.outfitTickets) +
		   config.haircutTicketValue * float(pack.haircutTickets);
}

// Adds up comparisons, not amounts: 30 diamonds and 1 outfit ticket are two kinds.
int CountKinds(const Pack& pack)
{
	return (pack.diamonds > 0) + (pack.keys > 0) + (pack.choiceTickets > 0) + (pack.haircutTickets > 0) +
		   (pack.outfitTickets > 0);
}
}

TEST(Neverending_Sale_Blocks, AreWorthWhatTheyShouldBe)
{
	for (int i = 0; i < 300; ++i)
	{
		// Even rounds use the block for 1.99 and odd ones the block for 4.99, which the price
		// below has to match.
		const Block& parameters = config.blockGenerationParameters[std::size_t(i % 2)];
		const std::vector<Pack> block = Generator_Neverending_Sale_Blocks::GenerateBlock(parameters, config);
		ASSERT_EQ(block.size(), std::size_t(parameters.freePacksAmount) + 1);
		float total = 0;
		int withDiamonds = 0;
		for (const Pack& pack : block)
		{
			total += ValueOf(pack);
			withDiamonds += pack.diamonds > 0;
			// The paid pack stands first and the others are free. Comparing addresses works
			// because the loop takes the packs by reference; a copy would never equal the first
			// element.
			EXPECT_EQ(pack.isFree(), &pack != &block[0]);
			// A single mixed pack contains all four kinds.
			EXPECT_LE(CountKinds(pack), parameters.freePacksAmount > 2 ? 3 : 4);
			EXPECT_GT(pack.CountPackItems(), 0);
		}
		const float price = i % 2 ? 4.99f : 1.99f;
		// The whole block, with its free packs, is worth at least the price and at most
		// maxBlockValueIncrease more: 1.99 to 2.99, or 4.99 to 6.99. The 0.001 allows for rounding
		// in the sum of floats.
		EXPECT_GE(total, price - 0.001f);
		EXPECT_LE(total, price + parameters.maxBlockValueIncrease + 0.001f);
		// The paid pack holds 0.5 to 0.7 of the worth of its block, which is 0.6 give or take 0.1,
		// with a little room for rounding.
		EXPECT_NEAR(ValueOf(block[0]) / total, 0.6, 0.101);
		EXPECT_EQ(block[0].diamonds, 0);
		// Just one pack of a block has diamonds, and by the check before it is a free one.
		EXPECT_EQ(withDiamonds, 1);
	}
}

TEST(Neverending_Sale_Blocks, AreNearWhenTheirWorthCannotBeMet)
{
	VO_Neverending_Sale_Config narrow = config;
	// With both limits equal, the paid pack would have to be worth about 0.12 of a block of 0.99,
	// while a single key is already worth 0.3. The generator still has to come back with a block.
	narrow.minValueOfPaidPack = narrow.maxValueOfPaidPack = 0.123f;
	const Block parameters{"com.orvane.quillmere.0_99_dollars", 0.001f, 2, 0};
	for (int i = 0; i < 20; ++i)
	{
		const std::vector<Pack> block = Generator_Neverending_Sale_Blocks::GenerateBlock(parameters, narrow);
		// Asks for nearness, not for a match: a total between 0.09 and 1.89 will do. The three
		// packs are the paid one and the two free ones of the parameters.
		EXPECT_NEAR(ValueOf(block[0]) + ValueOf(block[1]) + ValueOf(block[2]), 0.99, 0.9);
	}
}

namespace
{
struct Neverending_Sale : Killed_Purchases
{
	Neverending_Sale() : Killed_Purchases({"Proxy_AB_Tests", "Proxy_Neverending_Sale"})
	{
		Manifest_Localized_Book first;
		first.bookId = "ym";
		first.bookInSeries = 1;
		facade.RegisterProxy(std::make_shared<Proxy_Books_List>(facade));
		Get<Proxy_Books_List>(facade).SetBooksList({{first}, {}, {}});
		const auto book = std::make_shared<VO_Lobby_Book_Data>();
		book->bookManifest.bookId = "second";
		book->chapterProgress.hasAlreadyStarted = true;
		facade.RegisterProxy(std::make_shared<Proxy_Loaded_Lobby_Books>(std::vector<Lobby_Book>{book}, facade));
		Begin(settings, "one");
	}
	Proxy_Neverending_Sale& sale() { return Get<Proxy_Neverending_Sale>(facade); }
	// Refreshes right after the announcement, so a test can look at the result in its next line.
	// The id tells broadcasts apart: one that has already run doesn't begin again under the same
	// id.
	void Begin(std::string payload, const char* id)
	{
		Announce(facade, Names_Broadcast::NeverendingSale, std::move(payload), {.id = id});
		sale().RefreshNeverendingSaleStatus();
	}
	// The contents in the order of Owned().
	static std::vector<int> ContentOf(const Pack& pack)
	{
		// The three kinds of tickets share one place. The two zeros demand that a pack leaves
		// those places alone, and the last number is 1 for a paid pack.
		return {pack.diamonds, pack.keys, pack.choiceTickets + pack.haircutTickets + pack.outfitTickets, 0, 0,
			pack.isFree() ? 0 : 1};
	}
	// Takes the front pack in the way its kind needs, through a purchase or directly, so the tests
	// can walk along the row without caring which comes.
	void Take()
	{
		const Pack pack = sale().GetPacks().front();
		if (pack.isFree())
			sale().TryBuyingNextPack();
		else
			Buy(sale().GetExecutor_Purchase(pack));
	}
	std::vector<int> GainedSince(const std::vector<int>& before)
	{
		std::vector<int> gained = Owned();
		// Subtracts place by place and writes into the same vector: 130 diamonds now and 100
		// before leave 30.
		std::ranges::transform(gained, before, gained.begin(), std::minus());
		return gained;
	}
};
}

TEST_F(Neverending_Sale, GivesWhatStandsOnEachPackAndAlwaysHasAnother)
{
	// Twenty packs go well beyond the three of the preset, so generated blocks are needed too.
	for (int i = 0; i < 20; ++i)
	{
		// A copy, since Take() puts another pack at the front while this one is still needed for
		// the comparison.
		const Pack pack = sale().GetPacks().front();
		EXPECT_EQ(pack.imageId, i);
		const std::vector<int> before = Owned();
		Take();
		// The store may report it again.
		sale().TakeOff(sale().GetExecutor_Purchase(pack));
		// Covers the second report as well: had it delivered again, the gain would be twice the
		// content.
		EXPECT_EQ(GainedSince(before), ContentOf(pack)) << json::WriteRecord(pack);
		EXPECT_GE(sale().GetPacks().size(), Proxy_Neverending_Sale::VisiblePacks);
	}
	auto& lost = sale().data.neverendingSaleConfig;
	// With every worth at zero no new block can be made. That lets the loop below come to an end,
	// as the row otherwise fills up again.
	lost.diamondValue = lost.keyValue = lost.choiceTicketValue = lost.outfitTicketValue = lost.haircutTicketValue = 0;
	while (!sale().GetPacks().empty())
		Take();
	EXPECT_FALSE(sale().IsActive()) << "its record has lost how to make more";
	EXPECT_THAT(TakeProblems(), testing::Contains(HasSubstr("Something is worth nothing")));
}

TEST_F(Neverending_Sale, GivesEachPackOnceHoweverOftenTheGameIsKilled)
{
	int kills = 0;
	for (int i = 0; i < 6; ++i)
	{
		const Pack pack = sale().GetPacks().front();
		// Taken once for each pack and not after each kill, so the gains of all attempts together
		// must equal one content.
		const std::vector<int> before = Owned();
		// Lets the game die after 0 saves, then after 1, then 2, until Take() gets through without
		// being killed. Each gap between two saves is thus tried.
		for (int saves = 0; IsKilledAfter(saves, [&] { Take(); }); ++saves, ++kills)
		{
			Start();
			// A paid pack was delivered at the restart. A free one may still be on offer.
			if (!pack.isFree() && sale().GetPacks().front().imageId != pack.imageId)
				break;
		}
		// Starts once more, so that what is checked comes from the saved files and not from
		// memory.
		Start();
		if (sale().GetPacks().front().imageId == pack.imageId)
			Take();
		EXPECT_EQ(GainedSince(before), ContentOf(pack)) << json::WriteRecord(pack);
		EXPECT_EQ(sale().GetPacks().front().imageId, i + 1);
	}
	// Makes sure that the loop has really killed the game, as the checks above would also hold
	// without a single kill.
	EXPECT_GT(kills, 10);
}

TEST_F(Neverending_Sale, EndsByItsTimeAndBeginsOnceForEachBroadcast)
{
	// The sale lasts 2 hours, so a start 3 hours earlier puts its end an hour into the past
	// without any waiting. The tick of the next line then notices it.
	sale().data.startDate = sale().data.startDate - Hours(3);
	sale().OnOneSecondHasPassed();
	EXPECT_FALSE(sale().IsActive());
	Begin(settings, "one");
	EXPECT_FALSE(sale().IsActive());
	// Swaps the first place where the part occurs. If the part isn't in the settings, replace
	// throws, so a case that changes nothing can't slip through.
	const auto with = [](std::string_view part, std::string_view other) {
		std::string changed = settings;
		const auto at = changed.find(part);
		return changed.replace(at, part.size(), other);
	};
	for (const std::string& payload : {with("\"durationHours\": 2", "\"durationHours\": 1e30"), with("0.7,", "1.5,"),
			 with("\"keyValue\": 0.3", "\"keyValue\": -1"), with("{\"keys\": 2}", "{\"keys\": 0}"),
			 with("\"freePacksAmount\": 2", "\"freePacksAmount\": 1"), with("4_99_dollars", "no_such_thing")})
	{
		Begin(payload, "two");
		EXPECT_FALSE(sale().IsActive()) << payload;
		EXPECT_FALSE(TakeProblems().empty()) << payload;
	}
	// The same id was refused six times above, and still begins once its settings are sound.
	Begin(settings, "two");
	EXPECT_TRUE(sale().IsActive());
	EXPECT_EQ(sale().GetPacks().front().imageId, 0);
}

TEST_F(Game_Test, TheNeverendingSaleMovesOnAndSaysOnceThatItIsOver)
{
	StartGameAndGoToLobby();
	for (const Lobby_Book& book : Get<Proxy_Loaded_Lobby_Books>(facade).books)
		book->chapterProgress.hasAlreadyStarted = true;
	Announce(facade, Names_Broadcast::NeverendingSale, settings, {.id = "seen"});
	const auto press = [this](const char* button) {
		engine->Tap(Seen(button).ToWorld({}));
		Advance(1);
	};
	ShowLobby();
	auto& sale = Get<Proxy_Neverending_Sale>(facade);
	// The first preset pack is free, so this takes it without the store and leaves the pack with
	// the keys at the front.
	sale.TryBuyingNextPack();
	ASSERT_TRUE(Seen("Window_UI_Nes_Promo"));
	press("nes_open");
	EXPECT_EQ(Text(Seen("postscript")).GetText(), "P.S. I nearly forgot.") << "the words of the fourth pack";
	press("item");
	EXPECT_TRUE(Seen("tooltipText")) << "what that is";
	engine->Tap({540, 20});
	Advance(1);
	// The lock on the second card, whose pack can't be taken yet.
	const Figure lock(Seen("lockSpine", Seen("Window_UI_Nes_Main").Get<Window_UI_Nes_Main>()->cards[1]->GetNode()));
	std::vector<std::string> moves;
	// Notes each animation when it ends, so the list shows what has run through and in which
	// order.
	lock.OnCompleted([&](const std::string& move) { moves.push_back(move); });
	for (int tap = 0; tap < 2; ++tap)
	{
		engine->Tap(lock.ToWorld({}));
		Advance(0.5);
	}
	EXPECT_THAT(moves, ElementsAre("idle")) << "the second tap doesn't begin it anew";
	press("availableButton");
	// The keys are taken, and the paid pack for 0.99 is next.
	EXPECT_EQ(sale.GetPacks().front().imageId, 2);
	for (const Node& node : Seen("panel").AllDown(false))
		if (Button(node))
			engine->Tap(node.ToWorld({}));
	// The cards move up while the things are still on their way.
	Advance(1);
	// The sale runs out while the cards are moving. The completion window has to wait until they
	// stand still.
	sale.data.startDate = sale.data.startDate - Hours(3);
	Advance(1.1);
	EXPECT_FALSE(Seen("Window_UI_Nes_Completion")) << "a card still moves";
	Advance(1);
	engine->Tap(lock.ToWorld({}));
	Advance(2);
	EXPECT_THAT(moves, ElementsAre("idle", "lock_op")) << "a tap doesn't keep it closed";
	ASSERT_TRUE(Seen("Window_UI_Nes_Completion"));
	Get<Mediator_UI_Nes_Completion_Window>(facade).Close({});
	Advance(2);
	EXPECT_FALSE(Seen("Window_UI_Nes_Completion"));
	// Two seconds after the closing neither window is there, so the end is told once.
	EXPECT_FALSE(Seen("Window_UI_Nes_Main"));
}
