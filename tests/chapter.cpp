/*
 * Plays whole chapters in the running game, from the lobby to the end of the story and on into the
 * next chapter or back. RunUntil lets the game run until a condition holds, while ReadUntil also
 * reads on and answers choices, with a function where the test wants to pick the answer itself.
 * The proxy of the ended story on the facade tells the tests that a chapter is over. The last test
 * ends the game repeatedly in the middle of a chapter and compares the scene before and after.
 */
#include "chapter_test.h"

#include "core/app/app_lifecycle.h"
#include "core/notification_wait.h"
#include "lobby/book_shelf.h"
#include "lobby/lobby_entry.h"
#include "lobby/lobby_window.h"
#include "player/playthrough_profile.h"
#include "sound/game_sounds.h"
#include "story/chapter_state.h"
#include "story/end_chapter.h"
#include "story/unload_chapter.h"
#include "wallet/wallet.h"

using testing::HasSubstr;

TEST_F(Chapter_Test, IsReadFromTheLobbyIntoTheNextOne)
{
	StartGameAndGoToLobby();
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	Play("waltz1");
	// Taken before the end, because the reward comes only with the thanks: the story's end alone
	// leaves the amount unchanged, and the thanks add 5.
	const int token = wallet.token();
	ReadUntil([this] { return facade.HasProxy(Proxy_Story_Ended::Name); });
	EXPECT_EQ(Book("waltz1")->chapterProgress.chapterNumber, 2);
	// The saved place in the story is gone at the end, so that the next chapter doesn't resume in
	// the finished one.
	EXPECT_FALSE(Utility_Book_Progress::GetStoryStateFor("waltz1"));
	EXPECT_EQ(wallet.token(), token);
	EXPECT_FALSE(Part("closetButton").InteractableInTree());

	// The thanks, and the next chapter.
	ReadUntil([&] { return wallet.token() != token; });
	EXPECT_EQ(wallet.token(), token + 5);
	wallet.AddKeys(1, "test", AddCurrencyObjectId::Debug);
	ReadUntil([this] { return bool(Part("playButtonParent")); });
	Advance(2);
	EXPECT_TRUE(Part("playKeysParent")) << "the next chapter costs a key";
	engine->Tap(Part("playButtonParent").ToWorld({}));
	// Waiting for the loading first keeps the next wait from being met by the chapter that is
	// being left.
	RunUntil([this] { return facade.HasMediator(Command_Load_Chapter_Contents::Loading); });
	RunUntil([this] { return IsInChapter(); });
	EXPECT_EQ(Get<Proxy_Current_Chapter_Manifest>(facade).chapter->chapterNumber, 2);
	ReadUntil([this] { return facade.HasProxy(Proxy_Story_Ended::Name); });
}

TEST_F(Chapter_Test, LeadsBackIntoTheLobbyWithItsBookInFront)
{
	StartGameAndGoToLobby();
	Play("starlight1");
	ReadUntil([this] { return facade.HasProxy(Proxy_Story_Ended::Name); });
	bool isInLobby = false;
	const Observer_Notification shown(
		facade, {Command_On_Lobby_Loading_Completed::OnLobbyLoadedEvent}, [&](auto&) { isInLobby = true; });
	// The condition itself presses back on every pass, because one press may only close what is in
	// front.
	RunUntil([&] {
		facade.SendNotification(BackArea::BackAreaPressed);
		return isInLobby;
	});
	const auto last = SceneRoot().GetDown<Window_UI_Lobby>()->discoverPage->quickPlayBookCover;
	EXPECT_EQ(last->GetBook(), Book("starlight1"));
	EXPECT_EQ(last->GetBook()->chapterProgress.chapterNumber, 2);
	EXPECT_EQ(GetShelfBooks(0, facade).front(), Book("starlight1"));
}

TEST_F(Chapter_Test, ComesToItsEndWhateverOneAnswers)
{
	StartGameAndGoToLobby();
	for (const std::size_t answer : {0u, 1u, 2u})
	{
		facade.SendNotification(Command_Unload_Story::UnloadStory);
		// Names chapter 1 because each round ends with the book at chapter 2.
		GoToChapter(facade, "waltz1", 1);
		RunUntil([this] { return IsInChapter(); });
		// The answer is limited to the last choice: with two choices, answer 2 becomes 1.
		ReadUntil([this] { return facade.HasProxy(Proxy_Story_Ended::Name); },
			[answer](std::size_t count) { return std::min(answer, count - 1); });
		EXPECT_EQ(Book("waltz1")->chapterProgress.chapterNumber, 2);
	}
}

// The game is killed again and again, as by a phone that needs the memory.
TEST_F(Chapter_Test, GoesOnWhereItWasLeft)
{
	// Collects what the player sees and hears. The clip's name is copied into a string because the
	// result is compared after EndGame.
	const auto scene = [this] {
		const auto& story = Get<Proxy_Ink_Story>(facade);
		return std::tuple(Get<Mediator_beijings>(facade).backgrounds.GetCurrentbeijingName(),
			std::string(Get<Mediator_Music_Player>(facade).player->audioSource->GetClip().Name()), story.IsRecallMode,
			story.IsPhoneMode, story.IsInnerMonologueMode);
	};
	StartGameAndGoToLobby();
	Play("waltz1");
	int asked = 0;
	for (int kills = 0; kills < 8; ++kills)
	{
		const int before = asked;
		// Reads on for three more answers, from 0 to 3 and then from 3 to 6, so that each round
		// leaves the story further on. The answer function counts the question and picks the first
		// choice.
		ReadUntil([&] { return asked > before + 2 || facade.HasProxy(Proxy_Story_Ended::Name); },
			[&](std::size_t) { return ++asked, 0; });
		if (facade.HasProxy(Proxy_Story_Ended::Name))
			break;
		// An answer takes a moment to be taken in.
		Advance(3);
		// Stops at a line or a choice, since the restarted game is compared at such a place.
		ReadUntil([this] { return Key() == "Choices" || Key() == "DialogueLine"; });
		// Losing the focus is the last thing the game hears before it ends, so the state must be
		// saved by then.
		facade.SendNotification(App::OnApplicationFocusChanged, false);
		const auto seen = Get<Proxy_Ink_Story>(facade).savableStateJson;
		const std::string key = Key();
		const auto left = scene();
		EndGame();

		StartGameAndGoToLobby();
		Play("waltz1");
		RunUntil([this] { return Key() == "Choices" || Key() == "DialogueLine"; });
		EXPECT_EQ(Key(), key);
		EXPECT_EQ(Get<Proxy_Ink_Story>(facade).savableStateJson, seen);
		EXPECT_EQ(scene(), left);
	}
}
