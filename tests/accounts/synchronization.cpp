/*
 * Tests the cloud save with the whole game running: changes reach the server, come back to an
 * empty or damaged phone, and neither a failing server nor a damaged save locks the player out.
 * Play changes the wallet and a book and asks for a save, SendNow sends at once and waits, and
 * Saved reads what the server holds. Faults without a limit stay until they are replaced, so tests
 * set them just before the step they are meant for and clear them afterwards. Restart keeps the
 * phone's files, whereas ClearPhone deletes them and leaves the next start to the test.
 */
#include "accounts/synchronization.h"

#include "accounts/cloud_save_calls.h"
#include "accounts/game_state.h"
#include "accounts/save_metadata.h"
#include "accounts/saved_state.h"
#include "accounts/state_conflict_window.h"
#include "books/book_progress.h"
#include "core/app/user_id.h"
#include "game_test.h"
#include "player/playthrough_profile.h"
#include "settings/personal_data.h"
#include "ui/messages/custom_message.h"
#include "wallet/wallet.h"

using namespace Extensions_Brask_Public_Player_State;
using testing::Contains, testing::HasSubstr, testing::IsEmpty;

namespace
{
struct Synchronization : Game_Test
{
	Mediator_Synchronization_Wrapper& sync() { return Get<Mediator_Synchronization_Wrapper>(facade); }
	Proxy_Player_Monetary_Data& wallet() { return Get<Proxy_Player_Monetary_Data>(facade); }

	// Something that the player would miss, in a book too.
	void Play()
	{
		// Adds 25 and spends 5, so a new player's 100 diamonds become 120.
		wallet().AddDiamonds(25, "test", AddCurrencyObjectId::Debug);
		wallet().ConsumeDiamonds(5, ConsumeCurrencyObjectId::Choice);
		VO_Book_Progress_Current_Chapter progress;
		progress.BeginRead({}, Date::Of(2031, 3, 5));
		progress.chapterNumber = 2;
		Utility_Book_Progress::SetChapterProgressFor("waltz1", progress);
		// The book is named so that its entry goes along with the partial save.
		sync().RequireSynchronization(true, {"waltz1"});
	}
	// A refused save or a lost answer gives false. After a lost answer the server may have the
	// save all the same.
	bool SendNow() { return Await(sync().SendPartialStateImmediatelyAsync()); }
	// Asks the server each time, so a fault that is set for downloads strikes here too.
	State Saved() { return Await(NakamaStorageApi::LoadUserData())->playerState; }

	void Restart()
	{
		EndGame();
		StartGameAndGoToLobby();
	}
	// Deletes everything on the phone.
	void ClearPhone()
	{
		// The game has to end first, or it could write its files again after they are deleted.
		EndGame();
		SetDataFolder(folder);
		for (const auto& entry : std::filesystem::directory_iterator(folder))
			std::filesystem::remove_all(entry);
	}
};
}

TEST_F(Synchronization, AnEmptyPhoneGetsEverythingBack)
{
	StartGameAndGoToLobby();
	Play();
	EXPECT_TRUE(SendNow());
	const int diamonds = wallet().totalDiamonds();
	ClearPhone();
	StartGameAndGoToLobby();
	EXPECT_FALSE(Get<Proxy_Player_Playthrough_Progress>(facade).IsFirstLaunch());
	EXPECT_EQ(wallet().totalDiamonds(), diamonds);
	EXPECT_EQ(Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull("waltz1")->chapterProgress.chapterNumber, 2);

	// A phone that has lost a file gets it back too.
	EndGame();
	// The file is there but unreadable, which must end like a missing one: the player isn't taken
	// for a newcomer, and the reported problem names the file.
	WriteText(DataPath({"plthr"}), "\x01{broken");
	StartGameAndGoToLobby();
	EXPECT_FALSE(Get<Proxy_Player_Playthrough_Progress>(facade).IsFirstLaunch());
	EXPECT_THAT(TakeProblems(), Contains(HasSubstr("plthr")));
}

TEST_F(Synchronization, ADamagedFileCostsNothingAndNobodyIsAsked)
{
	const auto chapter = [] { return Utility_Book_Progress::GetChapterProgressFor("waltz1")->chapterNumber; };
	StartGameAndGoToLobby();
	Play();
	EXPECT_TRUE(SendNow());
	const int diamonds = wallet().totalDiamonds();
	// Each pair is a file to damage and whether the answer to the last save gets lost. The file pm
	// comes twice, since the fate of its tokens depends on whether the server has received them.
	for (const auto& [file, isAnswerLost] : std::initializer_list<std::pair<std::string, bool>>{
			 {"pm", false}, {"pm", true}, {"books_progress/waltz1_chp", false}, {"bro", false}})
	{
		SCOPED_TRACE(file);
		// Sends everything first, so that no save is under way when the game ends.
		EXPECT_TRUE(SendNow());
		// Changes that the server doesn't have yet are kept as well, unless they were in the damaged file.
		auto& token = wallet().data.token;
		// The tokens are raised in the phone's file without sending them, so the server lacks them
		// unless the step below gets them across.
		token += 7;
		wallet().Save();
		const int all = token;
		if (isAnswerLost)
		{
			// The server takes the save, but its answer is cut off, so the phone must count it as
			// failed.
			backEnd.SetFaults(R"({"/game/rpc/set_user_data": {"cutAfter": 0}})");
			EXPECT_FALSE(SendNow());
			backEnd.SetFaults("{}");
		}
		EndGame();
		SetDataFolder(folder);
		WriteText(folder / file, "");
		StartGameAndGoToLobby();
		TakeProblems();
		EXPECT_EQ(wallet().totalDiamonds(), diamonds);
		// Tokens are lost only if the damaged file had the sole copy. The rounds end with 0, 7, 14
		// and 21: the first 7 are gone, the second come back from the server, and later the file
		// itself is intact.
		EXPECT_EQ(wallet().token(), file == "pm" && !isAnswerLost ? 0 : all);
		EXPECT_EQ(chapter(), 2);
		EXPECT_EQ(GetDiamonds(Saved()), diamonds);
	}
}

TEST_F(Synchronization, ASaveIsOfOneMoment)
{
	StartGameAndGoToLobby();
	EXPECT_TRUE(SendNow());
	Play();
	// The save is packed before the call returns. The 5 diamonds spent while it is under way
	// mustn't slip into it.
	Task<bool> sending = sync().SendPartialStateImmediatelyAsync();
	const int diamonds = wallet().totalDiamonds();
	wallet().ConsumeDiamonds(5, ConsumeCurrencyObjectId::Outfit);
	EXPECT_TRUE(Await(std::move(sending)));
	EXPECT_EQ(GetDiamonds(Saved()), diamonds) << "it has the price of an outfit, but not the outfit";

	// Quitting has to send the rest by itself, without another call from the test.
	engine->Quit();
	RunUntil([this] { return !sync().IsBlocked(); });
	EXPECT_EQ(GetDiamonds(Saved()), diamonds - 5) << "he may continue on another phone";
}

TEST_F(Synchronization, ASaveThatTheServerHasLostIsSentWhole)
{
	StartGameAndGoToLobby();
	Play();
	EXPECT_TRUE(SendNow());
	// The save's file is emptied behind the game's back. The next change is in the wallet alone,
	// but a partial save would now leave the server without the book.
	backEnd.Write("state/saves/" + UidController::Id() + ".json", "");
	wallet().AddDiamonds(10, "test", AddCurrencyObjectId::Debug);
	EXPECT_TRUE(SendNow());
	EXPECT_TRUE(Saved().contains("waltz1"));

	// The server says that the player has no save.
	backEnd.SetFaults(R"({"/game/rpc/save_download": {"body": "{\"status_code\": 1, \"payload\": {}}"}})");
	// Even with an empty payload there must be a record, and it has the player's id.
	EXPECT_EQ(Await(NakamaStorageApi::LoadUserData())->userId, UidController::Id());
	wallet().AddDiamonds(10, "test", AddCurrencyObjectId::Debug);
	EXPECT_TRUE(SendNow());
	backEnd.SetFaults("{}");
	EXPECT_TRUE(Saved().contains("waltz1"));
	// The phone keeps the sum of the deeds in the last save, which must match the sum worked out
	// from what the server now holds.
	EXPECT_EQ(
		Get<Proxy_Game_State_Metadata>(facade).data.braskToken, Get<Proxy_Game_State>(facade).SumUpDeeds(Saved()));

	// Somebody restores an old copy of the server's files, and the player does nothing more.
	const auto old = Await(NakamaStorageApi::LoadUserData());
	auto& name = Get<Proxy_Player_Playthrough_Progress>(facade).data.playerInfo.PlayerName;
	// The old copy has another name, so this one would disappear if the phone took that copy over.
	name = "Grace";
	Play();
	EXPECT_TRUE(SendNow());
	// The copy comes back with its old number as well, so it looks like an intact but earlier
	// save.
	backEnd.Write("state/saves/" + UidController::Id() + ".json",
		Format(R"({"save_player_data": "{0}", "save_timestamp": {1}})",
			NakamaStorageApi::GetPlayerDataStringCompressed(old->playerState), old->stateId));
	// Nothing has changed on the phone since the last save, and still the newer state has to be
	// sent again.
	EXPECT_TRUE(SendNow());
	EXPECT_EQ(name, "Grace");
	EXPECT_EQ(GetDiamonds(Saved()), wallet().totalDiamonds());
}

TEST_F(Synchronization, AllIsSentWhenTheServerIsBack)
{
	StartGameAndGoToLobby();
	EXPECT_TRUE(SendNow());
	backEnd.SetFaults(R"({"/game/": {"status": 503}})");
	Play();
	EXPECT_FALSE(SendNow());
	backEnd.SetFaults("{}");
	// Read after the fault is cleared, since reading goes through /game/ too. The server still has
	// the 100 diamonds of the first save.
	EXPECT_EQ(GetDiamonds(Saved()), 100);
	// Long enough for the game to begin another try by itself.
	Advance(11);
	// Waits for the save that is already under way, then sends the rest.
	EXPECT_TRUE(SendNow());
	EXPECT_EQ(GetDiamonds(Saved()), 120);
	EXPECT_TRUE(Saved().contains("waltz1"));
	TakeProblems();
}

// A try lasts longer than the time between two of them.
TEST_F(Synchronization, ASilentServerKeepsNobodyWaitingForEver)
{
	StartGameAndGoToLobby();
	EXPECT_TRUE(SendNow());
	backEnd.SetFaults(R"({"/game/rpc/save_download": {"freezeAfter": 0}})");
	Play();
	// One frame is enough for the game to begin the save that Play has asked for.
	engine->Frame(1. / 60);
	EXPECT_TRUE(sync().IsBlocked());
	// This save has to wait for the first one, whose download never gets an answer.
	const Task<bool> sending = sync().SendPartialStateImmediatelyAsync();
	// Steps are long while a transfer is open, so that its time runs out soon, and short
	// otherwise, so that the pause between two tries isn't skipped. The limit turns endless
	// waiting into a failed test.
	for (int frame = 0; frame < 100'000 && !sending.IsDone(); ++frame)
		engine->Frame(http::CountOpenTransfers() > 0 ? 0.1 : 0.001);
	EXPECT_TRUE(sending.IsDone());
	TakeProblems();
}

// The server behaves as if its disk were full.
TEST_F(Synchronization, AServerWithoutRoomForSavesKeepsNobodyOut)
{
	StartGameAndGoToLobby();
	Play();
	EXPECT_TRUE(SendNow());
	wallet().AddDiamonds(5, "test", AddCurrencyObjectId::Debug);
	backEnd.SetFaults(R"({"/game/rpc/set_user_data": {"body": "{\"status_code\": -1}"}})");
	Restart();
	// The phone keeps its 125 diamonds, although the server has refused them and still has 120.
	EXPECT_EQ(wallet().totalDiamonds(), 125);
	EXPECT_EQ(GetDiamonds(Saved()), 120);
	TakeProblems();

	// The server refuses one more save, and then accepts them.
	backEnd.SetFaults(R"({"/game/rpc/set_user_data": {"body": "{\"status_code\": -1}", "times": 1}})");
	Restart();
	EXPECT_EQ(GetDiamonds(Saved()), 125);
	EXPECT_TRUE(Saved().contains("waltz1"));

	// A small change is kept too, even if it is the only one that the server doesn't have.
	const int keys = wallet().keys();
	wallet().AddKeys(1, "test", AddCurrencyObjectId::Restoration);
	backEnd.SetFaults(R"({"/game/rpc/set_user_data": {"body": "{\"status_code\": -1}"}})");
	EXPECT_FALSE(SendNow());
	backEnd.SetFaults("{}");
	Restart();
	EXPECT_EQ(wallet().keys(), keys + 1);

	// In the first round uploads are refused during the whole start, in the second a single
	// download fails. Each time the lobby must be reached, and saving must work once the server
	// does.
	for (const char* fault : {R"({"/game/rpc/set_user_data": {"body": "{\"status_code\": -1}"}})",
			 R"({"/game/rpc/save_download": {"body": "{\"status_code\": -1}", "times": 1}})"})
	{
		wallet().AddDiamonds(5, "test", AddCurrencyObjectId::Debug);
		backEnd.SetFaults(fault);
		Restart();
		backEnd.SetFaults("{}");
		EXPECT_TRUE(SendNow()) << "he could buy nothing";
	}

	// He has gone on with another phone too, and keeps what he has done here.
	State other = Saved();
	other["diamonds"] = "1000";
	other["last_saved"] = "2120-01-01T00:00:00.0000000Z";
	// Written past this phone's own synchronization, which therefore knows nothing of it and meets
	// a conflict at its next save.
	EXPECT_TRUE(Await(NakamaStorageApi::SaveUserData(0, other)));
	wallet().AddDiamonds(5, "test", AddCurrencyObjectId::Debug);
	backEnd.SetFaults(R"({"/game/rpc/set_user_data": {"body": "{\"status_code\": -1}"}})");
	EXPECT_FALSE(SendNow());
	RunUntil([this] { return bool(Seen("localStateUI")); });
	// The player keeps this phone's state while uploads are still refused, so his choice can't
	// reach the server yet.
	Get<Mediator_UI_State_Conflict>(facade).ResolveInLocal();
	RunUntil([this] { return IsInLobby(); });
	EXPECT_FALSE(sync().IsOvertaken()) << "the lobby would be loaded again and again";
	TakeProblems();
}

TEST_F(Synchronization, ADamagedSaveKeepsNobodyOut)
{
	StartGameAndGoToLobby();
	Play();
	for (const bool isAnswerLost : {false, true})
	{
		EXPECT_TRUE(SendNow());
		// The save becomes a text that can't be unpacked, and the phone is then cleared, so
		// neither side has a state to go on with.
		EXPECT_TRUE(Await(NakamaStorageApi::Upload({{"save_player_data", "H4sI"}})));
		ClearPhone();
		if (isAnswerLost)
			backEnd.SetFaults(R"({"/game/rpc/set_user_data": {"cutAfter": 0}})");
		// Doesn't wait for the lobby, because the start stops at a message that the test has to
		// close.
		StartGame();
		RunUntil([this] { return IsTold(); });
		backEnd.SetFaults("{}");
		EXPECT_THAT(TakeProblems(), testing::Each(testing::AnyOf(HasSubstr("damaged"), HasSubstr("retry"))));
		Get<Mediator_Custom_Message_Window>(facade).CloseAsPositive();
		RunUntil([this] { return !IsOnSplash(); });
		wallet().AddDiamonds(5, "test", AddCurrencyObjectId::Debug);
		// The next save must replace the damaged one, so that the server has a readable state
		// again.
		EXPECT_TRUE(SendNow());
		EXPECT_EQ(GetDiamonds(Saved()), wallet().totalDiamonds());
	}
}

TEST_F(Synchronization, ASaveWhoseNumberCannotBeReadStays)
{
	StartGameAndGoToLobby();
	Play();
	EXPECT_TRUE(SendNow());
	ClearPhone();
	// The metadata is broken too, so the number of the save is unknown. The game mustn't write
	// over such a save: the phone is empty, and the 120 diamonds at the end can come only from the
	// server.
	backEnd.SetFaults(R"({"/game/rpc/save_download": {"body":
		"{\"status_code\": 1, \"payload\": {\"save_player_data\": \"H4sI\", \"save_metadata\": \"{\"}}"}})");
	StartGame();
	RunUntil([this] { return IsTold(); });
	EXPECT_THAT(TakeProblems(), Contains(HasSubstr("not synchronized")));
	backEnd.SetFaults("{}");
	Get<Mediator_Custom_Message_Window>(facade).CloseAsPositive();
	RunUntil([this] { return IsInLobby(); });
	EXPECT_EQ(wallet().totalDiamonds(), 120);
}

TEST_F(Synchronization, ThePlayerChoosesBetweenTwoStates)
{
	StartGameAndGoToLobby();
	Play();
	EXPECT_TRUE(SendNow());
	for (const std::string_view choice : {"serverStateUI", "localStateUI"})
	{
		// Keeps the 30 diamonds from being sent before the game ends, so that the phone and the
		// server differ.
		const auto noSave = sync().BlockSends();
		wallet().AddDiamonds(30, "test", AddCurrencyObjectId::Debug);
		// Without its record of the last save, the phone can't tell which state follows from
		// which, and has to ask.
		Get<Proxy_Game_State_Metadata>(facade).ForgetSave();
		EndGame();
		StartGame();
		// The window may not exist yet, so it is looked for with Find and may be null.
		const auto isAsked = [this] {
			const auto* window = Find<Mediator_UI_State_Conflict>(facade);
			return window && Seen("serverStateUI");
		};
		RunUntil(isAsked);
		Advance(1);
		EXPECT_FALSE(Seen("cancelButton"));
		EXPECT_TRUE(Get<Proxy_Game_State_Metadata>(facade).data.braskToken.empty())
			<< "whoever ends the game is asked again";
		const auto choose = [&] { engine->Tap(Part("keep", Part(choice)).ToWorld({})); };
		// The other phone goes on meanwhile, twice.
		for (int diamonds = 1000; choice == "localStateUI" && diamonds < 1002; ++diamonds)
		{
			State other = Saved();
			other["diamonds"] = std::to_string(diamonds);
			EXPECT_TRUE(Await(NakamaStorageApi::SaveUserData(0, other)));
			choose();
			Advance(1);
			RunUntil(isAsked);
			Advance(1);
		}
		choose();
		RunUntil([this] { return IsInLobby(); });
		// The phone has 150 diamonds in both rounds. Taking the server's state brings it back to
		// 120, from which the second round adds 30 again and keeps them.
		EXPECT_EQ(wallet().totalDiamonds(), choice == "serverStateUI" ? 120 : 150);
	}
	EXPECT_EQ(GetDiamonds(Saved()), 150);
}

TEST_F(Synchronization, AForgottenPlayerLeavesNothingBehind)
{
	StartGameAndGoToLobby();
	Play();
	EXPECT_TRUE(SendNow());
	const std::string player = UidController::Id();

	// The second time, only the answer is lost.
	for (const char* fault : {R"({"status": 503})", R"({"cutAfter": 0})"})
	{
		backEnd.SetFaults(Format(R"({"/game/rpc/account_delete": {0}})", fault));
		facade.SendNotification(Command_Reset_User_Progress_GDPR::ResetUserProgress);
		RunUntil([this] { return IsTold(); });
		// Until the server has confirmed the deletion, the phone keeps its files, and the player
		// can try again.
		EXPECT_TRUE(FileExists(DataPath({"plthr"})));
		TakeProblems();
		Get<Mediator_Custom_Message_Window>(facade).CloseAsPositive();
		Advance(1);
	}
	backEnd.SetFaults("{}");
	facade.SendNotification(Command_Reset_User_Progress_GDPR::ResetUserProgress);
	// The id is emptied once the deletion has gone through.
	RunUntil([] { return UidController::Id().empty(); });
	// A change made after the deletion must be neither sent nor written to a file.
	wallet().AddDiamonds(25, "test", AddCurrencyObjectId::Debug);
	EXPECT_FALSE(SendNow());
	// Gives a delayed save the time to run, as it would leave a file behind.
	Advance(11);
	// These two files may remain but needn't.
	EXPECT_THAT(ListFiles(folder), testing::IsSubsetOf({"bro", "preferences"}));
	for (const char* records : {"books_progress", "logs"})
		EXPECT_FALSE(std::filesystem::exists(folder / records)) << records;
	EXPECT_THAT(Get<Proxy_Broadcasts>(facade).data.consumedBroadcasts, IsEmpty());

	EndGame();
	SetDataFolder(folder);
	StartGame();
	RunUntil([] { return !UidController::Id().empty(); });
	// The next start must make a new player, not bring back the deleted one under his old id.
	EXPECT_NE(UidController::Id(), player);
	EXPECT_TRUE(Get<Proxy_Player_Playthrough_Progress>(facade).IsFirstLaunch());
}
