#include "core/app/app_lifecycle.h"
#include "core/app/game_state.h"
#include "core/notification_wait.h"
#include "reports/reading.h"
#include "shop/shop_places.h"
#include "story_scene_test.h"
#include "wallet_test.h"

using testing::ElementsAre;
using testing::HasSubstr;

namespace
{
bool hasOffer = false;
const Offer_Before_Paying offer([](Facade&) { return std::exchange(hasOffer, false); });
}

TEST_F(Story_Scene_Test, ShowsWhoSpeaksAndHow)
{
	Begin();
	GoOnTo("DialogueLine", "Nobody is here");
	GoOnTo("DialogueLine", "You came.");
	Advance(1.5);
	const Node ada = Part("npcCommon");
	EXPECT_TRUE(ada.IsActive());
	EXPECT_FALSE(Part("narratorCommon").IsActive());
	EXPECT_EQ(Text(Part("characterName", ada)).GetText(), "ADA LOVETT");
	EXPECT_EQ(Image(Part("currentFace", ada)).GetPicture().Name(), "face_happy");
	EXPECT_EQ(ada.Scale(), Vec2(1, 1));

	GoOnTo("DialogueLine", "You came back");
	Advance(1.5);
	EXPECT_EQ(ada.Scale(), Vec2(-1, 1)) << "she has changed sides";
	EXPECT_EQ(Part("characterMessage", ada).WorldScale().x, 1) << "and can be read";
	// The story skips the line of the stranger, a character that the book doesn't have.
	GoOnTo("DialogueLine", "And you waited.");
	EXPECT_THAT(TakeProblems(), ElementsAre(HasSubstr("Can't find character with name Stranger"),
									HasSubstr("No character with scene name id of Stranger")));
	Advance(1.5);
	EXPECT_EQ(Part("playerCommon").Scale(), Vec2(-1, 1)) << "she has changed sides, too";

	EXPECT_FALSE(Part("premiumObj").IsActive());
	GoOnTo("DialogueLine", "I wonder");
	const Node bea = Part("npcCommon");
	EXPECT_EQ(Text(Part("characterName", bea)).GetText(), "???");
	EXPECT_TRUE(Part("premiumObj").IsActive());
	EXPECT_TRUE(Part("phoneObj", bea).IsActive());
	EXPECT_TRUE(Part("bubbleArrow", bea).IsActive());
	EXPECT_FALSE(Part("nameBg", bea).IsActive());
	EXPECT_TRUE(Get<Proxy_Current_Chapter_Custom_State>(facade).customData().isChangeRecallMode);
	EXPECT_TRUE(Part("phoneShade").IsActive());
	Advance(5);
	EXPECT_FALSE(Part("premiumObj").IsActive());
	GoOnTo("PanToBG");
	EXPECT_FALSE(Part("phoneShade").IsActive()) << "the next place isn't seen through a call";
}

// Measures the time from the tap to the first letter. The text is written at once here.
TEST_F(Story_Scene_Test, AnotherSpeakerAnswersAtOnce)
{
	Begin();
	GoOnTo("DialogueLine", "Nobody is here");
	TextWriter::SetDebugFastWrite(true);
	bool isWritten = false;
	const Observer_Notification writing(
		facade, {TextWriter::TypingOrMotionEnded.name}, [&](const Notification&) { isWritten = true; });
	for (const char* speaker : {"npcCommon", "playerCommon"})
	{
		Advance(3);
		isWritten = false;
		double seconds = 0;
		for (facade.SendNotification("TryToContinueStory"); !isWritten && seconds < 3; seconds += 1 / 60.)
			engine->Frame(1 / 60.);
		EXPECT_LT(seconds, 0.8) << speaker;
		EXPECT_TRUE(Part(speaker).IsActive());
		// Skips Ada's second line, and that of an unknown character.
		if (Part("npcCommon").IsActive())
			GoOnTo("DialogueLine", "You came back");
	}
	TextWriter::SetDebugFastWrite(false);
	EXPECT_EQ(TakeProblems().size(), 2u);
}

TEST_F(Story_Scene_Test, PassesFromPlaceToPlace)
{
	Begin();
	const Camera camera(SceneRoot().GetDown<ViewFader>()->GetNode());
	Backgrounds& places = Get<Mediator_Backgrounds>(facade).backgrounds;
	const auto finish = [this](std::string name) { return Hear(std::move(name)); };
	EXPECT_EQ(camera.Position(), Vec2(-50, 0)) << "the story hasn't said yet where it begins";
	GoOnTo("DialogueLine", "Nobody is here");
	EXPECT_EQ(places.GetCurrentBackgroundName(), "Hall");
	EXPECT_EQ(Get<Proxy_Current_Chapter_Custom_State>(facade).customData().currentbeijing, "hall");

	// The old background fades out in a second. The story continues when the new one is half visible.
	places.FadeTo("GARDEN", finish("garden"));
	Advance(1.05);
	EXPECT_EQ(camera.Position(), Vec2(0, 0));
	Advance(0.45);
	EXPECT_EQ(camera.Position(), Vec2(8, 0));
	EXPECT_EQ(camera.OrthographicSize(), 4);
	EXPECT_THAT(heard, ElementsAre());
	Advance(0.2);
	EXPECT_THAT(heard, ElementsAre("garden"));
	const Node rain = Part("Weather_rain");
	EXPECT_FALSE(rain.IsActive());
	Advance(1);
	EXPECT_TRUE(rain.IsActive());
	EXPECT_EQ(rain.Position(), Vec2(8, 0));

	// The camera moves a little towards the speaker, once for each side.
	const auto lean = [&](CharacterType speaker) {
		facade.SendNotification(Command_Small_Pan_Bg::SmallPanBg, speaker);
		Advance(0.8);
		return camera.Position().x;
	};
	EXPECT_EQ(lean(CharacterType::Player), 7.75);
	EXPECT_EQ(lean(CharacterType::Narrator), 7.75);
	EXPECT_EQ(lean(CharacterType::Npc), 8.25);

	places.PanTo("hall", finish("hall"));
	Advance(1.1);
	EXPECT_EQ(camera.Position(), Vec2(0, 0));
	EXPECT_EQ(rain.Position(), Vec2(0, 0)) << "it rains there too";
	places.FadeTo("garden", [] {});
	Advance(1.8);
	places.PanTo("hall", [] {});
	Advance(1.5);
	EXPECT_TRUE(rain.IsActive()) << "also when the camera leaves before the rain has begun";
	places.FadeTo("nowhere", finish("nowhere"));
	EXPECT_THAT(heard, ElementsAre("garden", "hall", "nowhere"));
	EXPECT_THAT(TakeProblems(), ElementsAre(HasSubstr("nowhere image not found. Nothing to FadeTo")));

	// The new background is stored at once, for a player who leaves the chapter while a character is still leaving the
	// scene.
	GoOnTo("DialogueLine", "You came.");
	Advance(3);
	const auto garden = std::make_shared<VO_Fade_To_Bg_Cmd_Data>();
	garden->backgroundName = "garden";
	Get<Proxy_Ink_Story_State>(facade).UpdateStateWithDataAndSetStoryAsNotInteractable(
		VO_Ink_Story_State::State::Command, garden);
	EXPECT_EQ(Get<Proxy_Current_Chapter_Custom_State>(facade).customData().currentbeijing, "garden");
}

TEST_F(Story_Scene_Test, AnswersArePaidOnce)
{
	Begin();
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	wallet.AddDiamonds(20 - wallet.totalDiamonds(), "test", AddCurrencyObjectId::Debug);
	int missing = 0;
	const Observer_Notification shortage(facade, {VO_Not_Enough_Resource::NotEnoughResource.name},
		[&](const Notification& lack) { missing = lack.Body<VO_Not_Enough_Resource>().amount; });
	ReadToTheAnswers();
	EXPECT_FALSE(Part("storyChoicePanel").IsActive()) << "the line is still being written";
	Advance(3);
	EXPECT_TRUE(Part("storyChoicePanel").IsActive());
	EXPECT_EQ(Text(Part("price", Part("secondButton"))).GetText(), "27");
	EXPECT_TRUE(Part("choiceTimerPanel").IsActive());
	const Node counter = Part("diamonds", Part("UIStoryTopMenu"));
	facade.SendNotification(Zone_Empty_Tap::OnActuallyTappedOnScreen, false);
	Advance(0.5);
	EXPECT_TRUE(counter.IsActiveInTree() && counter.Alpha() == 1)
		<< "what the player owns is in sight without the menu";

	hasOffer = true;
	Answer(1);
	EXPECT_EQ(missing, 0) << "the offer comes first";
	Answer(1);
	EXPECT_EQ(missing, 7);
	EXPECT_EQ(Key(), "Choices");
	auto& window = Get<Mediator_UI_Audio_Call_Window>(facade);
	stack->AddWindowToStack(window);
	Advance(20);
	EXPECT_TRUE(Part("choiceTimerPanel").IsActive()) << "time stands still behind a window";
	stack->RemoveWindowFromStack(window);
	wallet.AddDiamonds(10, "test", AddCurrencyObjectId::Debug);
	Answer(1);
	Answer(1);
	EXPECT_EQ(wallet.totalDiamonds(), 3);
	EXPECT_EQ(Get<Proxy_Ink_Story>(facade).VariableText("paid"), "1");
	EXPECT_TRUE(Get<Proxy_Premium_Content_Save_Data>(facade).IsChoiceAlreadyBought("stay_yes"));
	// The time limit has no effect any more.
	GoOnTo("EnterName");
	Advance(6);
	EXPECT_EQ(Key(), "EnterName");

	InkChoiceVO unknown;
	unknown.choiceIndex = 7;
	facade.SendNotification(Panel_Story_Choice::ChoiceSelected, unknown);
	EXPECT_THAT(TakeProblems(), ElementsAre(HasSubstr("selecting a choice. State data")));
}

TEST_F(Story_Scene_Test, AnswersCostWhatTheyCostWhenTheyAppear)
{
	Begin();
	ReadToTheAnswers();
	ASSERT_FALSE(Part("storyChoicePanel").IsActive()) << "the line is still being written";
	using Pass = VO_Book_Pass_Storage;
	Get<Proxy_Book_Passes_Storage>(facade).AddPass({Pass::Type::Gold, Pass::State::IsActive, "waltz1", {}, {}});
	Advance(3);
	EXPECT_EQ(Text(Part("price", Part("secondButton"))).GetText(), "0");
}

TEST_F(Story_Scene_Test, AnswersPushTheWordsUp)
{
	Begin();
	GoOnTo("DialogueLine", "You came.");
	Advance(2);
	InkChoiceVO longest;
	longest.answer = "Whisper what grandmother never told us";
	longest.id = "whisper";
	longest.priceTier = longest.cost = 17;
	scene->SetPendingChoices({longest, longest, longest});
	Advance(1);
	const Node ada = Part("npcCommon");
	const auto answers = Part("storyChoicePanel").WorldCorners();
	EXPECT_GT(answers[0].y, 0);
	EXPECT_LT(answers[1].y, Part("dialoguePanel", ada).WorldCorners()[0].y);
	EXPECT_LT(Part("hair", ada).WorldCorners()[1].y, SceneRoot().Size().y) << "nobody loses his hat";
}

TEST_F(Story_Scene_Test, WhoeverIsKilledWhileAnsweringHasTheAnswerOrTheDiamonds)
{
	Begin();
	ReadToTheAnswers();
	Advance(3);
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	wallet.AddDiamonds(30 - wallet.totalDiamonds(), "test", AddCurrencyObjectId::Debug);
	const auto isOwned = [] {
		const auto bought = Utility_Book_Progress::GetPremiumContentDataFor("waltz1");
		return bought && Contains(bought->boughtPremiumChoices, "stay_yes");
	};
	const auto diamonds = [this] { return Proxy_Player_Monetary_Data(facade).totalDiamonds(); };
	int saves = 0;
	const auto isKilled = [&] {
		wallet.Save();
		Utility_Book_Progress::SetPremiumContentDataFor("waltz1", {});
		return IsKilledAfter(saves, [this] { Tap(Part("secondButton")); });
	};
	for (; isKilled(); ++saves)
		EXPECT_TRUE(isOwned() || diamonds() == 30) << "after " << saves << " saves";
	EXPECT_GT(saves, 2);
	EXPECT_TRUE(isOwned());
	EXPECT_EQ(diamonds(), 3);
}

TEST_F(Story_Scene_Test, WhoeverIsKilledWhileTheGameSavesMissesNoLine)
{
	Begin();
	ReadToTheAnswers();
	Advance(3);
	Answer(0);
	const std::string answered = Utility_Book_Progress::GetStoryStateFor("waltz1")->stateJson;
	ASSERT_TRUE(Utility_Book_Progress::GetCustomStateFor("waltz1")->shouldForceContinue);
	Get<Proxy_Ink_Story>(facade).savableStateJson = "at the next line";
	Get<Proxy_Current_Chapter_Custom_State>(facade).SetForceContinue(false);
	int saves = 0;
	const auto save = [this] { facade.SendNotification(Command_Save_Chapter_Progress::SaveChapterProgress); };
	for (; IsKilledAfter(saves, save); ++saves)
		EXPECT_TRUE(Utility_Book_Progress::GetStoryStateFor("waltz1")->stateJson == answered ||
					!Utility_Book_Progress::GetCustomStateFor("waltz1")->shouldForceContinue)
			<< "after " << saves << " saves";
	EXPECT_GT(saves, 1);
}

TEST_F(Story_Scene_Test, WhoeverWaitsTooLongTakesTheDefaultAnswer)
{
	Begin();
	Get<Proxy_Player_Monetary_Data>(facade).AddDiamonds(100, "test", AddCurrencyObjectId::Debug);
	ReadToTheAnswers();
	Advance(3);
	const auto& state = Get<Proxy_Current_Chapter_Custom_State>(facade).customData();
	EXPECT_TRUE(state.isChoiceTimerActive);
	EXPECT_EQ(state.choiceTimerDefaultIndex, 2);
	EXPECT_EQ(state.currentbeijing, "garden") << "nobody can come back to one that doesn't exist";
	Advance(2);
	EXPECT_EQ(Key(), "Choices");
	GoOnTo("EnterName");
	EXPECT_EQ(Get<Proxy_Ink_Story>(facade).VariableText("paid"), "1");
	EXPECT_FALSE(state.isChoiceTimerActive);

	auto& timer = Get<Mediator_Choice_Timer>(facade);
	timer.PrepareTimer(5, 1);
	facade.SendNotification(App::UnloadStory);
	EXPECT_FALSE(timer.IsTimerPrepared()) << "the next chapter has its own";
}

TEST_F(Story_Scene_Test, NamesThingsAndCallsHoldTheStory)
{
	Begin();
	ReadToTheAnswers();
	Advance(3);
	Answer(0);
	GoOnTo("EnterName");
	const Node card = Part("Window_Name_Input");
	for (int tap = 0; tap < 15; ++tap)
	{
		engine->Tap({540, 600});
		Advance(0.1);
	}
	EXPECT_TRUE(card.IsActive() && card.InteractableInTree()) << "these taps were meant for the line before";
	Advance(1);
	// Such a name would turn each line that contains it into a command.
	engine->Type("CMD x");
	EXPECT_EQ(Text_Field(Part("inputField")).GetText(), "CMD x") << "nor did they take the keyboard";
	facade.SendNotification("TryToContinueStory");
	facade.SendNotification("TryToContinueStory");
	EXPECT_EQ(Get<Proxy_Ink_Story>(facade).VariableText("friend"), "Nobody");

	GoOnTo("ShowItem");
	Advance(2);
	EXPECT_EQ(Image(Part("content", Part("Panel_Show_Item"))).GetPicture().Name(), "locket");
	Tap(Part("button", Part("Panel_Show_Item")));
	GoOnTo("Choices");
	EXPECT_THAT(TakeProblems(), ElementsAre(HasSubstr("no item ring"), HasSubstr("no item ring")))
		<< "it can't be shown, but taken";
	Advance(1);
	const Node window = Part("Window_Choose_Item");
	const auto things = window.GetAllDown<Holder_Choose_Item>();
	ASSERT_EQ(things.size(), 2u);
	Tap(things[1]->GetNode());
	EXPECT_EQ(Text(Part("price", window)).GetText(), "27");
	Advance(0.5);
	const Node counter = Part("diamonds", Part("UIStoryTopMenu"));
	EXPECT_EQ(counter.Alpha(), 1);
	Tap(things[0]->GetNode());
	Advance(0.5);
	EXPECT_EQ(counter.Alpha(), 0) << "this one is free";
	Tap(Part("chooseButton", window));
	GoOnTo("AudioCall");
	EXPECT_FALSE(window.IsActive());

	Advance(1);
	const Node call = Part("Window_UI_Audio_Call");
	const auto& recording = Get<Mediator_Audio_Calls_Player>(facade).player->audioSource;
	const auto time = [&] { return Text(Part("currentTimeText", call)).GetText(); };
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	const int before = wallet.totalDiamonds();
	EXPECT_EQ(recording->GetClip().Name(), "CallRing");
	Tap(Part("acceptButton", call));
	EXPECT_EQ(wallet.totalDiamonds(), before - 27);
	EXPECT_TRUE(Get<Proxy_Premium_Content_Save_Data>(facade).IsAudioCallAlreadyBought(1, "hello"));
	Advance(3.5);
	EXPECT_EQ(time(), "00:03");
	const Observer_Notification shop(
		facade, {Shop_Visit::Begins.name}, [&](const Notification&) { heard.push_back("shop"); });
	Tap(Part("diamonds", call));
	EXPECT_THAT(heard, ElementsAre()) << "nobody sees them any more";
	Tap(Part("mainButton", call));
	Advance(1);
	EXPECT_EQ(time(), "00:03");
	Tap(Part("tenSecondsForwardButton", call));
	EXPECT_EQ(time(), "00:12");
	EXPECT_TRUE(Part("repeatIcon", call).IsActive());
	Tap(Part("tenSecondsBackButton", call));
	EXPECT_EQ(time(), "00:02");
	const Vec2 middle = Part("timeLine", call).ToWorld({0, 20});
	engine->Tap(middle);
	EXPECT_EQ(time(), "00:06") << "the finger pulls it";
	const Observer_Notification end(facade, {VO_Analytics_Voiceline::AnalyticsVoiceline.name},
		[&](const Notification& told) { heard.push_back(told.Body<VO_Analytics_Voiceline>().eventName); });
	Tap(Part("mainButton", call));
	Advance(7);
	EXPECT_THAT(heard, ElementsAre("Voiceline_played"));
	Tap(Part("mainButton", call));
	Advance(1.5);
	EXPECT_EQ(time(), "00:01") << "it is played again";
	engine->Press(middle);
	Advance(2);
	EXPECT_EQ(time(), "00:06") << "it waits for the finger";
	engine->Release(middle);
	Advance(1.5);
	EXPECT_EQ(time(), "00:07");
	Tap(Part("rejectButton", call));
	// The second call has no recording. It is skipped, and costs nothing.
	GoOnTo("DialogueLine", "That was all");
	GoOnTo("StoryEnded");
}

TEST_F(Story_Scene_Test, ATicketPaysForACallOnce)
{
	Begin();
	auto& tickets = Get<Proxy_Event_Ticket>(facade);
	tickets.AddTickets(EventTicketType::quantaofuzhuang_piao, 2, "nes", AddCurrencyObjectId::Purchase);
	auto& call = Get<Mediator_UI_Audio_Call_Window>(facade);
	for (const bool isNew : {true, false})
	{
		call.Show("hello", "Ada", 27);
		EXPECT_EQ(bool(Seen("price", Part("acceptButton"))), isNew);
		if (isNew)
			EXPECT_EQ(Text(Seen("price", Part("acceptButton"))).GetText(), "1");
		call.OnAcceptPressed();
		EXPECT_EQ(tickets.GetTicketsAmount(), 1);
		call.Close({});
		Advance(1);
	}
	tickets.TrySpendTicket(EventTicketType::quantaofuzhuang_piao, ConsumeCurrencyObjectId::Outfit);

	Get<Proxy_Loaded_Audio_Calls>(facade).AddAudioClipName(Rising(44100, "goodbye"), "goodbye");
	call.Show("goodbye", "Ada", 27);
	EXPECT_EQ(Text(Seen("price", Part("acceptButton"))).GetText(), "27");
	using Pass = VO_Book_Pass_Storage;
	Get<Proxy_Book_Passes_Storage>(facade).AddPass({Pass::Type::Gold, Pass::State::IsActive, "waltz1", {}, {}});
	facade.SendNotification(Mediator_UI_Window::OffersChanged);
	EXPECT_FALSE(Seen("price", Part("acceptButton"))) << "he has bought a pass meanwhile";
	const int diamonds = Get<Proxy_Player_Monetary_Data>(facade).totalDiamonds();
	call.OnAcceptPressed();
	EXPECT_TRUE(Seen("mainButton")) << "he hears it";
	EXPECT_EQ(Get<Proxy_Player_Monetary_Data>(facade).totalDiamonds(), diamonds);
}

TEST_F(Story_Scene_Test, TheMenusLeaveTheReaderAlone)
{
	Begin();
	auto& menus = Get<Mediator_Story_Menu_Hiding>(facade);
	const auto wait = [&](int seconds) {
		for (; seconds > 0; --seconds)
			facade.SendNotification("OneSecondHasPassed");
		return menus.isVisible();
	};
	const auto tap = [&](bool isNearTop) {
		facade.SendNotification(Zone_Empty_Tap::OnActuallyTappedOnScreen, isNearTop);
		return menus.isVisible();
	};
	EXPECT_TRUE(wait(5));
	EXPECT_FALSE(wait(1));
	EXPECT_FALSE(wait(4));
	EXPECT_TRUE(wait(1));
	EXPECT_TRUE(wait(20)) << "they stay until a tap";
	EXPECT_FALSE(tap(false));
	Advance(0.4);
	engine->Tap({960, 1850});
	EXPECT_TRUE(menus.isVisible()) << "where a counter may stand";
	Advance(0.4);
	EXPECT_EQ(Part("topMenu", Part("UIStoryTopMenu")).AnchoredPosition(), Vec2(0, 0));

	// The home button saves the chapter and leaves it, and so does the back key.
	std::vector<std::string> sent;
	const Observer_Notification home(facade, {"SaveChapterProgress", "SaveChapterReadTime", "UnloadStoryAndGoToLobby"},
		[&](const Notification& told) { sent.emplace_back(told.name); });
	Tap(Part("homeButton"));
	EXPECT_THAT(
		std::exchange(sent, {}), ElementsAre("SaveChapterProgress", "SaveChapterReadTime", "UnloadStoryAndGoToLobby"));
	facade.RegisterProxy(std::make_shared<Proxy_Current_Game_State>(facade));
	Get<Proxy_Current_Game_State>(facade).SetState(Proxy_Current_Game_State::Chapter);
	Command_On_Top_Menu_Back_Button_Pressed(facade).Execute();
	EXPECT_THAT(sent, ElementsAre("SaveChapterProgress", "SaveChapterReadTime", "UnloadStoryAndGoToLobby"));
}

TEST_F(Story_Scene_Test, WhoeverOpensTheClosetWhileSomebodyComesMissesNoLine)
{
	Begin();
	ReadToTheAnswers();
	Advance(5);
	const char* people[] = {"Ada", "Player", "Narrator"};
	for (int step = 0; step < 9; ++step)
	{
		SCOPED_TRACE(step);
		scene->storyChoicePanel->HideChoices(0);
		Advance(1);
		Story_Line line;
		line.characterName = people[step % 3];
		line.expression = "neutral";
		line.message = "Well?";
		scene->SetDialogueLine(line);
		scene->SetPendingChoices({InkChoiceVO()});
		Advance(0.3 * step);
		scene->TemporarilyFadeOut([] {});
		Advance(0.3);
		scene->FadeInAfterTemporaryFadeOut([] {});
		Advance(5);
		EXPECT_TRUE(Part("storyChoicePanel").IsActive());
	}
}

TEST_F(Story_Scene_Test, WhoeverHasLeftComesBackWithOrWithoutTheLine)
{
	Begin();
	GoOnTo("DialogueLine", "You came.");
	Advance(2);
	const Node ada = Part("npcCommon");
	const Node line = Part("dialogueCanvasGroup", ada);
	scene->TemporarilyFadeOut([] {});
	Advance(0.5);
	scene->ShowCurrentCharacterIfPresent(Hear("back"));
	Advance(0.5);
	EXPECT_THAT(heard, ElementsAre("back"));
	EXPECT_EQ(Part("mainMovingPart", ada).AnchoredPosition(), Part("fadeIn", ada).AnchoredPosition());
	EXPECT_EQ(line.Alpha(), 0);
	scene->FadeInAfterTemporaryFadeOut([] {});
	Advance(0.5);
	EXPECT_EQ(line.Alpha(), 1);

	scene->HideCurrentCharacterIfPresent([] {});
	Advance(2);
	ada.Get<Behaviour_Npc_Character>()->SetBodyAndFaceSpritesToNull();
	const Image face(Part("currentFace", ada));
	EXPECT_FALSE(face.GetPicture());
	GoOnTo("DialogueLine", "You came back");
	Advance(2);
	EXPECT_TRUE(face.GetPicture()) << "the next line brings her whole again";
	EXPECT_TRUE(Image(Part("body", ada)).GetPicture());
}

TEST_F(Story_Scene_Test, WhoeverDoesNotGoOnGetsAHint)
{
	Begin();
	const Node hint = Part("UITapToContinue");
	GoOnTo("DialogueLine", "Nobody is here");
	Advance(7);
	EXPECT_EQ(hint.Alpha(), 0);
	Advance(4);
	EXPECT_EQ(hint.Alpha(), 1);
	facade.SendNotification("TryToContinueStory");
	Advance(1);
	EXPECT_EQ(hint.Alpha(), 0);
	ReadToTheAnswers();
	Advance(3);
	Answer(0);
	GoOnTo("EnterName");
	Advance(20);
	EXPECT_EQ(hint.Alpha(), 0) << "the story waits for something else";
}
