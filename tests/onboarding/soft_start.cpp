/*
 * Checks the guided start of a new player: a list of numbered steps that leads through a scratch
 * card, messages, an outfit and the choice of a story to the lobby. The first tests drive the
 * model alone and look at its step number, its analytics and the rules for a valid list of steps.
 * The others play the whole game, and mostly restart it before a step, so that the step also has
 * to come back from the save. A step that was waiting for a chapter to load leads back to the
 * choice before it.
 */
#include "onboarding/soft_start.h"

#include "books/book_progress.h"
#include "broadcasts/broadcasts.h"
#include "chapter_test.h"
#include "core/notification_wait.h"
#include "lobby/pages/lobby_window.h"
#include "lobby/preview/book_preview.h"
#include "onboarding/soft_start_window.h"
#include "platform/services/store.h"
#include "player/playthrough_profile.h"
#include "sound/game_sounds.h"
#include "story/chapter/end_chapter.h"
#include "wallet/reward_windows.h"
#include "wallet/wallet.h"

using testing::ElementsAre;

namespace
{
using Step = SoftStartStepType;

struct Soft_Start : Engine_Test
{
	Facade facade;
	std::vector<std::string> heard;
	// Notes the name of a completed step if the notification carries one, and otherwise the name
	// of the notification itself. It stands after facade and heard because it uses both, and
	// members are destroyed in reverse order.
	Observer_Notification observer{facade,
		{Proxy_Soft_Start::AnalyticsSoftStartStepComplete, Proxy_Soft_Start::AnalyticsSoftStartEnd},
		[this](const Notification& notification) {
			const auto* step = notification.FindBody<std::string>();
			heard.push_back(step ? *step : std::string(notification.name));
		}};

	Soft_Start()
	{
		facade.RegisterProxy(std::make_shared<Proxy_Player_Playthrough_Progress>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Broadcasts>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Books_List>(facade));
	}
	Proxy_Player_Playthrough_Progress& Profile() { return Get<Proxy_Player_Playthrough_Progress>(facade); }
};
}

TEST_F(Soft_Start, GoesOnWhereThePlayerLeft)
{
	Proxy_Soft_Start first(facade);
	EXPECT_TRUE(first.TryActivate());
	while (first.GetStep().type != Step::Choice)
		first.CompleteStep();
	// The choice is step 14, but only seven reports come before it and two of them are the same,
	// so a step doesn't need a name of its own.
	EXPECT_THAT(heard, ElementsAre("Step_1", "Step_2", "Step_2", "Step_3_1", "Step_3_2", "Step_4_1", "Step_6"));
	// The first launch is over, but he has seen the beginning.
	Profile().SetAlreadyLaunchedAndChosenFirstBook();
	EXPECT_FALSE(first.IsAvailable());
	// After the first launch, only the mark that he has seen the window lets him back in to go on.
	Profile().SetPromoWindowViewed("Mediator_UI_Soft_Start_Window");

	Proxy_Soft_Start later(facade);
	EXPECT_TRUE(later.TryActivate());
	EXPECT_EQ(later.data.softStartStepId, 14);
	// A tag leads to the step that carries it, here past the steps in between. A tag that is not
	// found leads to the next step, as from 18 to 19 below.
	later.CompleteStep(Config_Soft_Start::sfLaunchBookReselection2);
	EXPECT_EQ(later.GetStep().type, Step::GenreSelection);
	later.CompleteStep(Config_Soft_Start::otherStoriesConditionaltag);
	EXPECT_EQ(later.data.softStartStepId, 18);
	later.CompleteStep("a tag that no step has");
	EXPECT_EQ(later.data.softStartStepId, 19);
	heard.clear();
	// Step 19 is the last, so completing it ends the soft start for good. Ending it again only
	// gives a problem.
	later.CompleteStep();
	EXPECT_THAT(heard, ElementsAre("Softstart_end"));
	EXPECT_FALSE(Proxy_Soft_Start(facade).IsAvailable());
	later.SetCompleted();
	EXPECT_THAT(TakeProblems(), ElementsAre(testing::HasSubstr("already completed")));
}

TEST_F(Soft_Start, LeavesOutOnlyWhomALinkLeadsToABook)
{
	Manifest_Book_List catalogue;
	catalogue.books.resize(2);
	catalogue.books[0].bookId = "waltz";
	catalogue.books[0].availableChapters = 1;
	catalogue.books[1].bookId = "announced";
	Get<Proxy_Books_List>(facade).SetBooksList(catalogue);
	// A link counts if the book is in the list, with the same capitals, and has a chapter to read.
	// The second book has none yet, the third name differs in its first letter, and the last
	// player came without a link.
	for (const auto& [link, isWelcome] :
		{std::pair("waltz0", false), std::pair("announced0", true), std::pair("Waltz0", true), std::pair("", true)})
	{
		preferences::SetText("install_attribution_first_book", link);
		EXPECT_EQ(Proxy_Soft_Start(facade).IsAvailable(), isWelcome) << link;
	}
	preferences::SetText("install_attribution_first_book", "waltz0");
	Profile().SetAlreadyLaunchedAndChosenFirstBook();
	Profile().SetPromoWindowViewed("Mediator_UI_Soft_Start_Window");
	EXPECT_TRUE(Proxy_Soft_Start(facade).IsAvailable()) << "the link came later";
}

TEST_F(Soft_Start, BeginsAnewUnderAnotherVersionAndAfterADamagedStep)
{
	Proxy_Soft_Start model(facade);
	// The current version is 2. The first pair is a good step of an older version; the others lie
	// beyond the end and before the beginning of the list. In each case the chosen genre is
	// forgotten together with the step.
	for (const auto& [version, step] : {std::pair(1, 12), std::pair(2, 99), std::pair(2, -1)})
	{
		model.data.softStartVersion = version;
		model.data.softStartStepId = step;
		model.data.softStartSelectedGenreStr = "romance";
		EXPECT_TRUE(model.TryActivate());
		EXPECT_EQ(model.data.softStartStepId, 0);
		EXPECT_EQ(model.data.softStartSelectedGenreStr, model.GENRE_OTHER);
		EXPECT_EQ(model.data.softStartVersion, 2);
	}
}

TEST_F(Soft_Start, RefusesStepsThatLeadNowhere)
{
	const auto isValid = [](std::vector<Step_Soft_Start_Config> steps) {
		return IsValid({1, std::move(steps), {{"en", {}}}});
	};
	EXPECT_TRUE(isValid(Config_Soft_Start_Local::SoftStartSteps_V1()));
	// The choice "a" leads to the step with the tag "a" after it. With the same two steps the
	// other way round, further down, the choice would lead back, and that is refused.
	EXPECT_TRUE(isValid({{Step::Choice, R"(["a"])", "", ""}, {Step::ShowLobby, "", "a", ""}}));
	EXPECT_FALSE(isValid({{Step::Message, "", "", ""}}));
	EXPECT_FALSE(isValid({{Step(8), "", "", ""}}));
	EXPECT_FALSE(isValid({{Step::ShowLobby, "", "a", ""}, {Step::Choice, R"(["a"])", "", ""}}));
	EXPECT_FALSE(isValid({{Step::Choice, "[]", "", ""}}));
	EXPECT_FALSE(isValid({{Step::Choice, "a", "", ""}}));
	EXPECT_FALSE(IsValid({1, Config_Soft_Start_Local::SoftStartSteps_V1(), {}}));
	// Only the choices that lead nowhere, are empty or can't be read give a problem. The lone
	// message, the unknown type and the configuration without any language are refused silently.
	EXPECT_THAT(TakeProblems(),
		ElementsAre("[Soft Start Proxy] Missing a step with a tag", "[Soft Start Proxy] Missing choices for step 0",
			"[Soft Start Proxy] Couldn't deserialize a to string array"));
}

namespace
{
// The first launch in the whole game.
struct First_Launch_Game : Chapter_Test
{
	// Without the saved playthrough the game takes the player for a new one.
	First_Launch_Game() { DeleteFile(DataPath({"plthr"})); }

	Window_UI_Soft_Start& Window() const { return *scene.GetDown<Window_UI_Soft_Start>(true); }
	int StepNumber() const { return Get<Proxy_Soft_Start>(facade).data.softStartStepId; }
	// Ends the running game and starts another, so the step it finds is the one that was saved, or
	// 0 if there is no save.
	void StartAtStep(int step)
	{
		EndGame();
		StartGame();
		RunUntil([this] { return bool(scene.GetDown<Window_UI_Soft_Start>()); });
		EXPECT_EQ(StepNumber(), step);
	}
	// Starts the game as for a player who was at this step when the game was killed.
	void StartLater(int step, std::string_view book)
	{
		// The first start is there to have a model that can be changed and saved; the second one
		// reads it back. There must be no saved step before, or the first start would not find
		// step 0.
		StartAtStep(0);
		auto& model = Get<Proxy_Soft_Start>(facade);
		model.data.softStartStepId = step;
		model.data.softStartSelectedGenreStr = model.data.softStartSelectedBook = book;
		model.Save();
		StartAtStep(step);
		Advance(3);
	}
	void Press(std::string_view name, int which = 0)
	{
		const auto found = Window().GetNode().AllDown();
		// Counts only the visible nodes of that name, so 0 taps the first and 1 the second. The
		// counter goes down only after the name and the visibility have matched.
		for (const Node& node : found)
			if (node.Name() == name && node.IsActiveInTree() && which-- == 0)
				return engine->Tap(node.ToWorld({}));
		ADD_FAILURE() << "there is no " << name;
	}
	std::string Label(std::string_view name) const
	{
		// Unlike Press, this also finds a hidden node. An empty result means either an empty text
		// or no such node.
		for (const Node& node : Window().GetNode().AllDown())
			if (node.Name() == name)
				return Text(node).GetText();
		return {};
	}
	void Listen()
	{
		const int step = StepNumber();
		// Taps every half second, for 15 seconds at most, and stops as soon as the step changes. A
		// tap that skipped a step would show in the check below.
		for (int i = 0; i < 30 && StepNumber() == step; ++i)
		{
			Advance(0.5);
			engine->Tap({540, 200});
		}
		EXPECT_EQ(StepNumber(), step + 1);
	}
	void Scratch()
	{
		Advance(2);
		// Seven rows from 300 to 1500, each wiped from left to right in 16 moves. Every move gets
		// its own frame, so the card sees the finger at each point and not just at the ends.
		for (float y = 300; y < 1700; y += 200)
		{
			engine->Press({60, y});
			for (float x = 60; x < 1020; x += 60)
			{
				engine->Move({x, y});
				engine->Frame(1 / 60.);
			}
			engine->Release({1020, y});
		}
	}
	// Reads the chapter that opens to its end, and returns to the lobby.
	void ReadTheChapter(std::string_view book)
	{
		RunUntil([this] { return IsInChapter(); });
		EXPECT_EQ(Get<Proxy_Current_Chapter_Manifest>(facade).chapter->GetFullId(), book);
		// The story has to reach its end first; only then is the back area pressed, again and
		// again until the chapter is gone.
		ReadUntil([this] { return facade.HasProxy(Proxy_Story_Ended::Name); });
		// The book has more chapters, but the player looks around first.
		ReadUntil([this] {
			facade.SendNotification(BackArea::BackAreaPressed);
			return !IsInChapter();
		});
	}
	// Unlike StartAtStep this doesn't restart the game: the window has to come by itself after the
	// chapter.
	void WaitForHer(int step)
	{
		RunUntil([this] { return bool(scene.GetDown<Window_UI_Soft_Start>()); });
		EXPECT_EQ(StepNumber(), step);
		Advance(2);
	}
	void ExpectLobby()
	{
		RunUntil([this] { return IsInLobby(); });
		// The four seconds give a window that opens late the time to show up.
		Advance(4);
		EXPECT_TRUE(Get<Proxy_Soft_Start>(facade).IsCompleted());
		EXPECT_FALSE(bool(scene.GetDown<Window_UI_Soft_Start>()));
		EXPECT_TRUE(bool(scene.GetDown<Window_UI_Lobby>()));
	}
};
}

TEST_F(First_Launch_Game, LeadsFromTheScratchCardThroughAStoryToTheLobby)
{
	StartAtStep(0);
	Scratch();
	RunUntil([this] { return StepNumber() == 1; });
	EXPECT_FALSE(bool(Part("scratchHint"))) << "a finger that goes on wiping must not bring it back";
	for (int step = 1; step < 5; ++step)
	{
		// The restart before each message shows that the step before it was saved, and that a game
		// killed there goes on at the same place.
		StartAtStep(step);
		Listen();
	}
	StartAtStep(5);
	Advance(2);
	Press("confirmButton");
	// The button does nothing until both a shirt and trousers are chosen.
	EXPECT_EQ(StepNumber(), 5) << "she isn't dressed yet";
	Press("shirtButtons");
	Press("pantsButtons");
	Advance(0.5);
	Press("confirmButton");
	RunUntil([this] { return StepNumber() == 6; });
	EXPECT_EQ(Get<Proxy_Soft_Start>(facade).data.softStartOutfitShirt, "polo");
	for (int step = 6; step < 9; ++step)
	{
		StartAtStep(step);
		Listen();
	}
	StartAtStep(9);
	Advance(3);
	Press("genreButton");
	// Choosing a story leads over step 10, which waits for the chapter, so the number is 11 by the
	// time the chapter opens.
	RunUntil([this] { return StepNumber() == 11; });
	EXPECT_EQ(Get<Proxy_Player_Playthrough_Progress>(facade).GetFirstPlayedBookId(), "waltz1");
	ReadTheChapter("waltz1");

	WaitForHer(11);
	for (int step = 11; step < 14; ++step)
	{
		StartAtStep(step);
		Listen();
	}
	StartAtStep(14);
	Advance(5);
	EXPECT_EQ(Label("choiceText"), "They may keep me");
	EXPECT_NE(Label("characterMessage"), "") << "she asks again";
	Press("choices");
	ExpectLobby();
	// Another run goes straight to the lobby, because the end of the soft start was saved too.
	EndGame();
	StartGameAndGoToLobby();
	ExpectLobby();
}

TEST_F(First_Launch_Game, HasItsOwnMusicAlsoWhenTheStoreIsSlow)
{
	// A store that never answers makes the products fail to load, which gives the one problem
	// below, but it must not hold up the window or its music.
	store::GetSandbox().isSilent = true;
	StartAtStep(0);
	Advance(1);
	const auto sounds = scene.GetDown<Game_Sounds>(true);
	EXPECT_TRUE(sounds->musicPlayer->audioSource->IsPlaying());
	EXPECT_FALSE(sounds->lobbyMusic->IsPlaying());
	EXPECT_THAT(TakeProblems(), ElementsAre(testing::HasSubstr("Failed to load products")));
}

TEST_F(First_Launch_Game, WhoseStoryDidNotOpenChoosesAgain)
{
	// The game was killed, or the network gone, while the chapter was loading.
	StartAtStep(0);
	auto& model = Get<Proxy_Soft_Start>(facade);
	model.data.softStartStepId = 10;
	model.SetSelectedGenre("waltz1", "waltz1");
	// Step 10 was saved, but the chapter it waited for never opened, so the new run goes back to
	// the choice at step 9.
	StartAtStep(9);
	Advance(3);
	Press("genreButton");
	RunUntil([this] { return StepNumber() == 11; });
	EXPECT_TRUE(IsInChapter());

	// The second choice of a story is step 16, and 19 is the step that waits for its chapter. A
	// restart at either of them comes back to the choice.
	for (const int step : {16, 19})
	{
		Get<Proxy_Soft_Start>(facade).data.softStartStepId = step;
		Get<Proxy_Soft_Start>(facade).Save();
		StartAtStep(16);
		Advance(3);
		Press("genreButton");
		RunUntil([this] { return StepNumber() == 18; });
		EXPECT_EQ(Get<Proxy_Soft_Start>(facade).data.softStartSelectedBook, "starlight1") << "he has read the other";
	}
}

TEST_F(First_Launch_Game, WhoChoosesAStoryThatWaitsForAKeyComesToItsPage)
{
	// His next chapter of this book is the second, which doesn't open without a key. So the last
	// message leads to the lobby with the book's page on top, not into a chapter.
	VO_Book_Progress_Current_Chapter second;
	second.chapterNumber = 2;
	Utility_Book_Progress::SetChapterProgressFor("waltz1", second);
	StartLater(18, "waltz1");
	Listen();
	RunUntil([this] { return IsInLobby(); });
	Advance(4);
	EXPECT_TRUE(Get<Proxy_Soft_Start>(facade).IsCompleted());
	EXPECT_TRUE(Get<Proxy_Current_Closable_Window_Stack>(facade).IsTopStackWindow(
		Get<Mediator_Play_Book_Preview_Window>(facade)));
}

TEST_F(First_Launch_Game, WhoAsksForOthersReadsASecondStory)
{
	StartLater(14, "waltz1");
	// The second answer asks for other stories and leads to the choice at step 16, where the first
	// answer would have ended the soft start.
	Press("choices", 1);
	StartAtStep(16);
	Advance(3);
	Press("genreButton");
	RunUntil([this] { return StepNumber() == 18; });
	const std::string book = Get<Proxy_Soft_Start>(facade).data.softStartSelectedBook;
	// The story offered now must be another one, since he has read the first.
	EXPECT_NE(book, "waltz1");
	StartAtStep(18);
	Listen();
	ReadTheChapter(book);
	ExpectLobby();
}

TEST_F(First_Launch_Game, ARewardFliesToTheWalletAndIsGivenOnce)
{
	StartLater(11, "waltz1");
	// The game's own configuration has no step with a reward.
	auto& steps = const_cast<Config_Soft_Start&>(Get<Proxy_Soft_Start>(facade).GetConfig()).softStartSteps;
	// Two rewards in a row, in the configuration of the running model: the first has to pay and
	// the second must not. The cast is allowed only because the object behind the reference isn't
	// const itself.
	steps[12].type = steps[13].type = Step::Reward;
	const auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	const int diamonds = wallet.GetCurrencyAmount(Currency::Diamonds);
	const int keys = wallet.GetCurrencyAmount(Currency::Keys);
	Listen();
	Advance(2);
	EXPECT_EQ(Window().rewards.at(Currency::Diamonds)->rewardText.GetText(), "100");
	Press("rewardClickArea");
	Advance(1);
	EXPECT_TRUE(Get<Proxy_Current_Closable_Window_Stack>(facade).IsTopStackWindow(
		*LoadRewardWindow(Currency::Diamonds, facade)));
	// The step waits while the reward window is on top, and goes on once that has gone.
	EXPECT_EQ(StepNumber(), 12);
	RunUntil([this] { return StepNumber() == 13; });
	EXPECT_EQ(wallet.GetCurrencyAmount(Currency::Diamonds), diamonds + 100);
	EXPECT_EQ(wallet.GetCurrencyAmount(Currency::Keys), keys + 2);
	Advance(2);
	Press("rewardClickArea");
	Advance(1);
	EXPECT_EQ(StepNumber(), 14);
	// The second reward step is passed by a tap, but the wallet stays at the 100 diamonds of the
	// first.
	EXPECT_EQ(wallet.GetCurrencyAmount(Currency::Diamonds), diamonds + 100);
}

TEST_F(First_Launch_Game, OtherStoriesAndSkippingLeadToTheLobby)
{
	StartLater(16, "waltz1");
	Press("otherGenreButton");
	ExpectLobby();

	EndGame();
	// Both files have to go, because StartLater begins with a start that must find a new player at
	// step 0.
	DeleteFile(DataPath({"plthr"}));
	DeleteFile(DataPath({"sstrt"}));
	StartLater(9, Proxy_Soft_Start::GENRE_OTHER);
	Press("skipButton");
	ExpectLobby();
}
