/*
 * Plays two scenes in a running game, from the lobby on, to check that a pass shows its icon where
 * it applies and that free time for a book can be bought or taken from the wallet. Passes are put
 * straight into the storage proxy, and the result is read from the scene by node name. Time passes
 * through Advance and RunUntil, so the tests call one of them before they look for a node that was
 * just asked for.
 */
#include "passes/pass_icons.h"

#include "books/book_progress.h"
#include "core/time/time_server.h"
#include "game_test.h"
#include "lobby/preview/open_book.h"
#include "platform/services/store.h"
#include "wallet/book_passes.h"
#include "wallet/wallet.h"

TEST_F(Game_Test, APassIsSeenWhereItCountsUntilItEnds)
{
	StartGameAndGoToLobby();
	auto& passes = Get<Proxy_Book_Passes_Storage>(facade);
	for (const char* book : {"waltz1", "lp1"})
		passes.AddPass(passes.CreateActiveBookPass(VO_Book_Pass_Storage::Type::Hour, book));
	// Gives the scene two seconds to catch up before it counts, so icons that come or go after a
	// change are included.
	const auto countIcons = [this] {
		Advance(2);
		return std::ranges::count(SceneRoot().AllDown(false), "promotion", &Node::Name);
	};
	EXPECT_EQ(countIcons(), 2);
	engine->Tap(Seen("promotion").ToWorld({-40, -40}));
	Advance(0.5);
	const Node tooltip = Seen("UITooltipText");
	ASSERT_TRUE(tooltip);
	EXPECT_EQ(Text(Seen("tooltipText", tooltip)).GetText(), "Hour Pass");
	engine->Tap({540, 900});
	Advance(0.5);

	const auto book = Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull("waltz1");
	facade.SendNotification(Command_Open_Book_Preview::OpenBookPreview, book);
	EXPECT_EQ(countIcons(), 1) << "the one of this book";
	// An hour pass lasts 3600 seconds; countIcons adds two more, so the check falls after the end.
	Advance(3600);
	EXPECT_EQ(countIcons(), 0);

	passes.AddPass(passes.CreateActiveBookPass(VO_Book_Pass_Storage::Type::Gold, "waltz1"));
	EXPECT_EQ(countIcons(), 1);
	engine->Tap(Seen("promotion").ToWorld({-40, -40}));
	Advance(0.5);
	EXPECT_TRUE(Seen("infoGroup")) << "what the golden pass brings";
}

TEST_F(Game_Test, ABookIsBoughtForADay)
{
	StartGameAndGoToLobby();
	const auto book = Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull("waltz1");
	const auto hoursLeft = [&] {
		return TotalHours(book->chapterProgress.freeEndTime - Get<Proxy_Time_Server>(facade).GetUtcDateNow());
	};
	const auto press = [this](std::string_view name) {
		RunUntil([&] { return bool(Seen(name)); });
		Advance(1);
		engine->Tap(Seen(name).ToWorld({}));
		Advance(1);
	};
	store::GetSandbox().answer = store::Outcome::delivered;
	// Each chapter for a key, or all at once while it was an exclusive book.
	for (const std::vector<int>& chapters : {std::vector{2, 3, 4, 5}, {1}})
	{
		VO_Premium_Content_Save_Data bought;
		bought.boughtChapters = chapters;
		Utility_Book_Progress::SetPremiumContentDataFor("waltz1", bought);
		facade.SendNotification(Command_Open_Book_Preview::OpenBookPreview, book);
		Advance(2);
		EXPECT_FALSE(Seen("DayPassIcon")) << "no chapter would cost a key";
	}
	Utility_Book_Progress::SetPremiumContentDataFor("waltz1", {});
	press("DayPassIcon");
	press("payButton");
	press("okButton");
	EXPECT_NEAR(hoursLeft(), 24, 0.1);
	EXPECT_TRUE(Seen("dailyFreeKeyTag"));

	// One of the two day keys wouldn't lengthen the free time, so the other one is used.
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	const Date now = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	// The two lists go together by index. About 24 free hours are left, so now + 5 would end
	// sooner; now + 30 moves the end to 30 hours from now, not to 24 + 30 = 54.
	wallet.data.freeDayKeyTimes = {now + Hours(5), now + Hours(30)};
	wallet.data.freeDayKeys = {1, 1};
	press("DayPassIcon");
	press("DayPassItem");
	press("actButton");
	EXPECT_NEAR(hoursLeft(), 30, 0.1);
	EXPECT_EQ(wallet.data.freeDayKeys.size(), 1u);
}
