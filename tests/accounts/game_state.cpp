/*
 * Tests that a player's whole state can be packed into named texts and applied on another phone,
 * even if the game is killed midway or a value can't be read. The fixture adds the proxies that
 * hold the state to a wallet test, and Play fills them with amounts that follow from a chapter
 * number, so two plays give different states. Side packs the current state under a number,
 * ApplyState puts one in place, and Differences compares the two entry by entry. Calling Begin
 * again stands for the next run of the game, which has only the files to go by.
 */
#include "accounts/game_state.h"

#include "accounts/save_metadata.h"
#include "books/book_progress.h"
#include "books/server_state.h"
#include "core/config/partial_distribution.h"
#include "core/find_all.h"
#include "game_test.h"
#include "settings/support_code.h"
#include "shop/coupons.h"
#include "shop/purchase_multiplier.h"
#include "wallet/book_passes.h"
#include "wallet_test.h"

using testing::HasSubstr, testing::IsEmpty;
using State = State_Brask_Public_Player;

namespace
{
struct Game_State : Wallet_Test
{
	Game_State() { Begin(); }
	// A new game with the files of the last one.
	void Begin()
	{
		StartGame();
		facade.RegisterProxy(std::make_shared<Proxy_Game_State_Metadata>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Coupon_Storage>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Book_Passes_Storage>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Promo_Codes>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Partial_Distribution>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Purchase_Multiplier>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Game_State>(facade));
		// The proxy is made anew in each Begin, so its list of books has to be filled again.
		state().books = {"waltz1", "lp1", "ps9"};
	}
	Proxy_Game_State& state() { return Get<Proxy_Game_State>(facade); }
	Proxy_Player_Playthrough_Progress& profile() { return Get<Proxy_Player_Playthrough_Progress>(facade); }

	// The amounts show which play they come from: Play(3) adds 30 diamonds, the coupon sale3 and a
	// trust of 3, Play(1) adds 10 diamonds, sale1 and a trust of 1. A state mixed from both would
	// therefore be noticed.
	void Play(int chapter)
	{
		const Date now = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
		wallet().AddDiamonds(chapter * 10, "test", AddCurrencyObjectId::Debug);
		profile().SetLastBook("waltz" + std::to_string(chapter));
		Get<Proxy_Coupon_Storage>(facade).AddCoupon(
			std::make_shared<Coupon_Sale_Book_Price>("sale" + std::to_string(chapter), 30, "coupon"),
			AddCurrencyObjectId::Purchase);
		Get<Proxy_Book_Passes_Storage>(facade).AddInStockPasses(
			{{VO_Purchase_Item::Type::HourPass, chapter}}, AddCurrencyObjectId::Purchase);
		// Called for what it leaves behind: a cached id for this code, which HasCachedGuid looks
		// for after the takeover.
		Get<Proxy_Promo_Codes>(facade).GetCachedGuidOrCreateNew("MOON");
		Get<Proxy_Partial_Distribution>(facade).IsActiveWithDistribution("new_lobby", 0.5f);

		VO_Book_Progress_Current_Chapter progress;
		progress.chapterNumber = chapter;
		progress.BeginRead({1, 2, 3}, now);
		progress.EndRead(now + Minutes(7));
		Utility_Book_Progress::SetChapterProgressFor("waltz1", progress);
		VO_Player_Overall_Data player;
		player.name = "Zoë";
		player.outfit = player.lastChapterOutfit = "dress" + std::to_string(chapter);
		player.customVariablesMapping = {{"trust", std::to_string(chapter)}};
		player.UpdateCustomVariablesMapping();
		Utility_Book_Progress::SetPlayerOverallDataFor("waltz1", player);
		VO_Premium_Content_Save_Data bought;
		bought.boughtChapters = {chapter};
		Utility_Book_Progress::SetPremiumContentDataFor("waltz1", bought);
		VO_Story_State_Json_Data story;
		story.stateJson = R"({"turn": 5})";
		Utility_Book_Progress::SetStoryStateFor("waltz1", story, VO_Current_Chapter_Custom_State());
	}
	// The names of the entries in which the phone's state differs.
	std::vector<std::string> Differences(const State_Brask_Rest_Long_User& expected)
	{
		std::vector<std::string> names;
		for (const auto& [name, text] : CompareWith(expected.playerState, state().BuildFullGameState()))
			names.push_back(name + ": " + text);
		// An expected entry that the phone lacks altogether is named as well, whatever CompareWith
		// makes of it.
		for (const auto& [name, text] : expected.playerState)
			if (!state().BuildFullGameState().contains(name))
				names.push_back(name);
		return names;
	}
	State_Brask_Rest_Long_User Side(std::int64_t id)
	{
		return {.playerState = state().BuildFullGameState(), .stateId = id};
	}
};
}

TEST_F(Game_State, AnotherPhoneTakesItOver)
{
	Play(3);
	const auto first = Side(7);
	// Noted now, because applying the empty state removes the record.
	const Date lastOpened = Utility_Book_Progress::GetChapterProgressFor("waltz1")->lastOpened;

	// Another player, in another language.
	state().ApplyState({});
	EXPECT_TRUE(profile().IsFirstLaunch());
	EXPECT_EQ(Utility_Book_Progress::GetChapterProgressFor("waltz1"), std::nullopt);
	EXPECT_TRUE(Get<Proxy_Coupon_Storage>(facade).data.availableCoupons.empty());
	Play(1);
	// The first state has no progress in lp1, so the takeover must delete records and not just
	// write them.
	Utility_Book_Progress::SetChapterProgressFor("lp1", VO_Book_Progress_Current_Chapter());
	// The language belongs to the phone and not to the state, so it has to outlast the takeover.
	profile().SetCurrentLanguage("ar");

	state().ApplyState(first);
	// The first round looks at the proxies in memory, the second at what a new run reads from the
	// files.
	for (const bool isNextRun : {false, true})
	{
		if (isNextRun)
			Begin();
		EXPECT_THAT(Differences(first), IsEmpty());
		EXPECT_EQ(Get<Proxy_Game_State_Metadata>(facade).data.stateId, 7);
		EXPECT_EQ(profile().GetCurrentLanguage(), "ar");
		EXPECT_EQ(Get<Proxy_Coupon_Storage>(facade).GetRedeemableCoupon()->broadcastId, "sale3");
		EXPECT_TRUE(Get<Proxy_Promo_Codes>(facade).HasCachedGuid("MOON"));
		const auto progress = Utility_Book_Progress::GetChapterProgressFor("waltz1");
		EXPECT_EQ(progress->chapterNumber, 3);
		EXPECT_EQ(progress->lastOpened, lastOpened);
		EXPECT_EQ(Utility_Book_Progress::GetPlayerOverallDataFor("waltz1")->customVariablesMapping.at("trust"), "3");
		EXPECT_EQ(Utility_Book_Progress::GetChapterProgressFor("lp1"), std::nullopt);
	}
}

// Kills the game after 0 saves, then after 1 and so on, until ApplyState gets through. After each
// kill, a new run must end up with the whole old state or the whole new one.
TEST_F(Game_State, IsWholeHoweverOftenTheGameIsKilled)
{
	Play(3);
	const auto next = Side(7);
	// Emptied first, or Play(1) would add to what Play(3) has left.
	state().ApplyState({});
	Begin();
	Play(1);
	const auto old = Side(5);
	int saves = 0;
	bool isNewOne = false;
	for (; IsKilledAfter(saves, [&] { state().ApplyState(next); }); ++saves)
	{
		Begin();
		// Has to come before the comparison, since it completes a takeover that the kill has cut
		// short.
		state().FinishApplyingState();
		const bool wasNewOne = isNewOne;
		// With the number 7 the new state has won. With any other, the phone must still hold the
		// old one.
		isNewOne = Get<Proxy_Game_State_Metadata>(facade).data.stateId == next.stateId;
		EXPECT_THAT(Differences(isNewOne ? next : old), IsEmpty()) << saves;
		// There is one turning point: if a kill after some saves leaves the new state, a later
		// kill does too.
		EXPECT_GE(isNewOne, wasNewOne);
		state().ApplyState(old);
	}
	EXPECT_TRUE(isNewOne);
	// A loop that ended after a few rounds would have tested next to nothing.
	EXPECT_GT(saves, 10);
}

TEST_F(Game_State, ChangesNothingWhenAValueCannotBeRead)
{
	Play(3);
	const State before = state().BuildFullGameState();
	// A word in place of a number, a field of the wrong type in a record, and JSON that breaks
	// off.
	for (const auto& [key, text] : State{{"diamonds", "many"}, {"waltz1", R"({"chapterNumber": "two"})"}, {"lp1", "["}})
	{
		State_Brask_Rest_Long_User bad{.playerState = before, .stateId = 9};
		bad.playerState.insert_or_assign(key, text);
		EXPECT_ANY_THROW(state().ApplyState(bad));
		TakeProblems();
		// The new run shows that the files hold no half of the bad state that could still be
		// finished.
		Begin();
		state().FinishApplyingState();
		EXPECT_EQ(state().BuildFullGameState(), before);
	}
}

TEST_F(Game_State, TheFirstFlowerIsADeed)
{
	EXPECT_EQ(state().SumUpDeeds({{"flowers", "0"}}), state().SumUpDeeds({}));
	EXPECT_NE(state().SumUpDeeds({{"flowers", "1"}}), state().SumUpDeeds({}));
}

TEST_F(Game_State, ThePlayerReadsWhatIsKnownOfHim)
{
	Play(3);
	Get<Proxy_Game_State_Metadata>(facade).SetUserId("ada");
	Get<Proxy_Game_State_Metadata>(facade).SetSocialNetworkInfo({"ada@moon", BraskSNType::F});
	const std::string text = state().GetGDPRData(true);
	// These are the 30 diamonds of Play(3) on top of the 100 from the start.
	EXPECT_THAT(text, HasSubstr("diamonds: 130\n"));
	EXPECT_THAT(text, HasSubstr("userId: ada\n"));
	EXPECT_THAT(text, HasSubstr("FUserId: ada@moon\nwaltz1: 3\n"));
	EXPECT_THAT(state().GetGDPRData(false), HasSubstr("keys: <color=#7437a7>2</color>\n"));
}

using Game_State_Of_All = Game_Test;

TEST_F(Game_State_Of_All, HoldsEachMarkedField)
{
	StartGameAndGoToLobby();
	const auto& state = Get<Proxy_Game_State>(facade);
	State sent = state.BuildPartialGameState({});
	for (const auto& [key, text] : state.BuildStateMetadata())
		sent.insert_or_assign(key, text);
	// A field is looked up under its snapshot key, or under its own name if that key is empty.
	// Fields without a text are passed over. The record has a name so that it outlives the walk
	// over its fields.
	for (IProxy_Storage_File* model : FindAll<IProxy_Storage_File>(facade))
		if (!dynamic_cast<Proxy_Books_Server_State*>(model)) // Its record stays on the phone.
			for (const json::Any_Record record = model->GetRecord(); const json::Field& field : record.Fields())
				if (const auto& [marks, key] = std::pair(field.marks, field.marks.snapshotKey);
					marks.inSnapshot && record.Text(field))
					EXPECT_TRUE(sent.contains(key.empty() ? field.name : key)) << field.name;
}
