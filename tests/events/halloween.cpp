/*
 * Takes the quiz from its announcement through the questions to a coupon and the book it makes
 * cheaper. The Halloween fixture works on the model alone: Answer plays the quiz, Bought gives the
 * purchase a store would deliver, and Restart builds the model again from saved data. The state
 * moves from the quiz to a coupon not applied, then applied, and to not active once the book is
 * finished. The last two tests go through such steps in the windows.
 */
#include "events/halloween.h"

#include "assets/localization.h"
#include "events/halloween_quiz_window.h"
#include "game_test.h"
#include "lobby/pages/lobby_window.h"
#include "lobby/preview/open_book.h"
#include "offers_test.h"
#include "platform/services/store.h"
#include "shop/store_bridge.h"
#include "sound/game_sounds.h"

namespace
{
using State = VO_Halloween::State;

constexpr char config[] =
	R"({"durationHours": 48, "couponDurationHours": 24, "couponSku": "com.orvane.quillmere.1_99_dollars"})";

struct Halloween : Offers_Test
{
	// The coupon storage and the announcement must be there before BeforeLobbyShown, which begins
	// the quiz from them.
	Halloween()
	{
		Proxies proxies(facade);
		RegisterLocalization(proxies, device::Language::English);
		facade.RegisterProxy(std::make_shared<Proxy_Coupon_Storage>(facade));
		Announce(facade, Names_Broadcast::Halloween, config);
		Add<Proxy_Halloween>().BeforeLobbyShown();
	}
	Proxy_Halloween& quiz() { return Get<Proxy_Halloween>(facade); }
	void Answer(int right)
	{
		quiz().StartQuiz();
		// The first answers are right and the rest wrong: Answer(3) gives three right ones, then
		// wrong ones until no question is left.
		while (quiz().GetCurrentQuestion())
			quiz().OnQuizAnswer(right-- > 0);
	}
	Executor_Purchase Bought()
	{
		Executor_Purchase purchase = quiz().GetOffer()->purchase;
		purchase.internalId = 7;
		return purchase;
	}
	void Restart() { Add<Proxy_Halloween>().BeforeLobbyShown(); }
	Proxy_Coupon_Storage& coupons() { return Get<Proxy_Coupon_Storage>(facade); }
};
}

TEST(Halloween_Quiz, IsReadInTheLanguageOfThePlayer)
{
	const char file[] = "Language\ten\tfr\r\nNpcName\tLamp\tLampe\r\nQuestion\tWho?\tQui ?\nRightAnswer\tI\tMoi\n"
						"WrongAnswer\tYou\n\nQuestion\tWhy?\tPourquoi ?\n";
	// The header picks the column. An answer without a French text is left out, both kinds of line
	// end are accepted, and a language without a column falls back to the English one.
	const auto quiz = Halloween_Quiz::Read(file, "fr");
	EXPECT_EQ(quiz.texts.at("NpcName"), "Lampe");
	ASSERT_EQ(quiz.questions.size(), 2u);
	ASSERT_EQ(quiz.questions[0].answers.size(), 1u) << "one isn't translated yet";
	EXPECT_TRUE(quiz.questions[0].answers[0].isRight);
	EXPECT_EQ(Halloween_Quiz::Read(file, "de").questions[0].text, "Who?");
}

TEST_F(Halloween, RightAnswersMakeTheCouponWorthMore)
{
	// Ten percent for each right answer, held between 10 and 70: none still gives 10, and nine
	// give 70 and not 90.
	for (const auto& [right, percent] : {std::pair(0, 10), std::pair(1, 10), std::pair(3, 30), std::pair(9, 70)})
	{
		quiz().data.halloweenEarnedDiscountPercent = right * 10;
		EXPECT_EQ(quiz().GetDiscountPercent(), percent);
	}
	quiz().data.halloweenEarnedDiscountPercent = 0;
	EXPECT_FALSE(quiz().GetOffer());
	Answer(3);
	EXPECT_EQ(quiz().GetCoupon().discount, 30);
	EXPECT_EQ(quiz().GetOffer()->end, Date::Of(2031, 3, 6));

	const Executor_Purchase purchase = Bought();
	quiz().OnCouponBought(purchase);
	Restart();
	// Delivered twice with a restart between, yet only one coupon may result.
	quiz().OnCouponBought(purchase);
	ASSERT_EQ(coupons().data.availableCoupons.size(), 1u);
	EXPECT_FALSE(quiz().IsActive()) << "others needn't wait until the coupon is used up";
	// Far beyond the 48 and 24 hours of the configuration: a coupon that is paid for doesn't run
	// out with them.
	Wait(Days(30));
	quiz().OnOneSecondHasPassed();
	EXPECT_EQ(quiz().GetState(), State::CouponIsNotApplied);

	// The game is killed after the coupon was used, but before the quiz was told.
	coupons().TryActivateCouponForBook(coupons().data.availableCoupons[0], "waltz1");
	// The model is started again and has to learn from the coupon storage that the coupon is in
	// use.
	Restart();
	EXPECT_EQ(quiz().GetState(), State::CouponIsApplied);
	quiz().OnBookFinished("other1");
	EXPECT_EQ(quiz().GetState(), State::CouponIsApplied);
	quiz().OnBookFinished("waltz1");
	EXPECT_EQ(quiz().GetState(), State::IsNotActive);
	Restart();
	EXPECT_EQ(quiz().GetState(), State::IsNotActive) << "the same one never comes again";
}

TEST_F(Halloween, ACouponThatIsDeliveredLateIsTheOneThatWasSold)
{
	Answer(4);
	const Executor_Purchase purchase = Bought();
	// Two days outlast the 24 hours of the offer, so the quiz ends before the purchase arrives.
	Wait(Days(2));
	quiz().OnOneSecondHasPassed();
	EXPECT_EQ(quiz().GetState(), State::IsNotActive);
	Announce(facade, Names_Broadcast::Halloween, config, {.id = "2"});
	Restart();
	quiz().OnCouponBought(purchase);
	// 40 comes with the purchase, from four right answers in the old quiz; the new one hasn't
	// begun and stays so.
	EXPECT_EQ(coupons().data.availableCoupons.at(0)->discount, 40);
	EXPECT_EQ(quiz().GetState(), State::QuizIsNotStarted);
}

TEST_F(Halloween, IsNotThereWhenItCannotBeRead)
{
	// The last text is well formed but lacks couponDurationHours.
	for (const char* wrong :
		{"", "[]", "{}", R"({"durationHours": 1, "couponSku": "com.orvane.quillmere.1_99_dollars"})"})
	{
		Announce(facade, Names_Broadcast::Halloween, wrong, {.id = "2"});
		quiz().data.halloweenState = State::IsNotActive;
		quiz().Save();
		Restart();
		EXPECT_EQ(quiz().GetState(), State::IsNotActive) << wrong;
	}
	TakeProblems();
}

TEST_F(Game_Test, WhoDoesNotBuyTheCouponAfterTheQuizIsOfferedItOnceMoreInTheLobby)
{
	StartGameAndGoToLobby();
	Announce(facade, Names_Broadcast::Halloween, config);
	auto& model = Get<Proxy_Halloween>(facade);
	model.BeforeLobbyShown();
	model.StartQuiz();
	while (model.GetCurrentQuestion())
		model.OnQuizAnswer(true);
	OpenWindow<Mediator_UI_Halloween_End_Window>(facade);
	Get<Mediator_UI_Halloween_End_Window>(facade).Close({});
	Advance(1);
	for (const bool isSeen : {true, false})
	{
		ShowLobby();
		EXPECT_EQ(bool(Seen("Window_UI_Halloween_End")), isSeen);
		// Clears the window stack, so that in the second round no window left open can hold the
		// offer back.
		while (const auto top = Get<Proxy_Current_Closable_Window_Stack>(facade).GetTopStackWindow())
		{
			top->Close({});
			Advance(1);
		}
	}
}

TEST_F(Game_Test, TheQuizLeadsToACheaperBook)
{
	StartGameAndGoToLobby();
	Announce(facade, Names_Broadcast::Halloween, config);
	auto& model = Get<Proxy_Halloween>(facade);
	model.BeforeLobbyShown();
	const auto tap = [this](std::string_view name) {
		RunUntil([&] { return bool(Seen(name)); });
		Advance(1);
		engine->Tap(Seen(name).ToWorld({}));
		Advance(1);
	};
	model.OnLobbyShown();
	tap("okButton");
	OpenWindow<Mediator_UI_Halloween_Start_Window>(facade);
	tap("startButton");
	const auto sounds = SceneRoot().GetDown<Game_Sounds>();
	// A clip has a length only once it is loaded, so this waits for the quiz music.
	RunUntil([this] { return Get<Mediator_Music_Player>(facade).player->CurrentClipTotalTime() > 0; });
	EXPECT_FALSE(sounds->lobbyMusic->IsPlaying()) << "the lamp has music of its own";
	facade.SendNotification(BackArea::BackAreaPressed);
	Advance(1);
	EXPECT_TRUE(SceneRoot().GetDown<Window_UI_Lobby>());
	OpenWindow<Mediator_UI_Halloween_Quiz_Window>(facade);
	// Left before its music has loaded; music that arrives later must not start over the lobby's.
	facade.SendNotification(BackArea::BackAreaPressed);
	Advance(1);
	EXPECT_TRUE(sounds->lobbyMusic->IsPlaying());
	EXPECT_EQ(Get<Mediator_Music_Player>(facade).player->CurrentClipTotalTime(), 0) << "it was still loading";
	OpenWindow<Mediator_UI_Halloween_Quiz_Window>(facade);
	// A quiz that is open when its time ends can still be finished.
	Advance(49 * 60 * 60);
	while (model.GetCurrentQuestion())
	{
		tap("answers");
		Advance(2);
	}
	EXPECT_TRUE(Seen("Window_UI_Halloween_End"));
	EXPECT_FALSE(Seen("root"));
	Get<Proxy_Current_Closable_Window_Stack>(facade).GetTopStackWindow()->Close({});
	Advance(1);
	EXPECT_TRUE(Seen("buyText")) << "the lamp asks once more";
	engine->Tap(Seen("buyText").ToWorld({}));
	Advance(1);

	store::GetSandbox().answer = store::Outcome::delivered;
	tap("buyButton");
	RunUntil([this] { return bool(Seen("couponAnimation")); });
	EXPECT_FALSE(Seen("Window_UI_Halloween_Quiz"));
	EXPECT_TRUE(sounds->lobbyMusic->IsPlaying());
	Advance(2);
	engine->Tap(Seen("success").GetAllDown<Button>().back().ToWorld({}));
	Advance(4);
	EXPECT_FALSE(Seen("couponAnimation"));

	const auto book = Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull("waltz1");
	facade.SendNotification(Command_Open_Book_Preview::OpenBookPreview, book);
	tap("useButton");
	// The numbers come from two proxies: the coupon used on the book has to be worth what the quiz
	// promised.
	EXPECT_EQ(Get<Proxy_Coupon_Storage>(facade).GetDiscountForBook("waltz1"), model.GetDiscountPercent());
}
