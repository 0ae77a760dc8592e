/*
 * Checks how lines of a story are parsed and how the reader moves through them one step at a time.
 * Begin sets up a chapter by hand with a prepared story and with commands that do nothing, so the
 * story stays blocked until the test releases it. Continue, Release and Choose each return the
 * keys that blocked the story since the last call, so a test reads as a list of steps. The
 * variables test also follows values from the saved record into the story and back.
 */
#include "story/reader/playback.h"

#include "books/premium_content.h"
#include "core/made_at_start.h"
#include "core/notification_wait.h"
#include "engine_test.h"
#include "platform/data/storage.h"
#include "shop/price_converter.h"
#include "silent_command.h"
#include "story/reader/chapter_controller.h"
#include "story/reader/player_data.h"

using testing::ElementsAre;

namespace
{
// A command that blocks the story, as a window does.
template <typename Data>
struct Hold : Story_Command<Data>
{
	using Story_Command<Data>::Story_Command;
	// Doing nothing means that nothing unblocks the story, so it waits for Release.
	void Execute(const Data&) override {}
};

// Begin registers no command for this type, which is what the test of a missing handler needs.
struct Unheard : Cmd_Data<Unheard>
{
	static constexpr char CmdName[] = "Unheard";
};

// Plays a story whose blocking commands end when the test says so.
struct Playback : Engine_Test
{
	Facade facade;
	std::vector<std::string> heard;
	std::unique_ptr<Observer_Notification> observer;

	void Begin()
	{
		facade.Clear();
		heard.clear();
		Manifest_Chapter chapter;
		chapter.bookId = "waltz";
		chapter.bookInSeries = 1;
		facade.RegisterProxy(
			std::make_shared<Proxy_Current_Chapter_Manifest>(std::make_shared<Manifest_Chapter>(chapter), facade));
		facade.RegisterProxy(std::make_shared<Proxy_Delayed_Continue>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Price_Converter>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Premium_Content_Save_Data>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Player_Overall_Data>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Ink_Story>(ReadText("tests/data/story/steps.json"), facade));
		facade.RegisterMediator(std::make_shared<Mediator_Chapter_Controller>(facade));
		// The chapter starts before the observer exists, so keys sent while it is set up are not
		// heard.
		facade.SendNotification(Mediator_Chapter_Controller::ChapterInitialized);
		observer = std::make_unique<Observer_Notification>(
			facade, std::vector<std::string>{"OnStoryBlockedKeyChanged"}, [this](const Notification& notification) {
				// An empty key is a release. Only the keys that block are of interest here.
				if (const auto& key = notification.Body<std::string>(); !key.empty())
					heard.push_back(key);
			});
		facade.RegisterCommand(std::make_shared<Hold<Data_Dialogue_Line_Cmd>>(facade));
		facade.RegisterCommand(std::make_shared<Hold<VO_Show_Item_Cmd_Data>>(facade));
		facade.RegisterCommand(std::make_shared<Hold<VO_Choices_Cmd_Data>>(facade));
		facade.RegisterCommand(
			std::make_shared<Silent_Command<>>(Command_Parse_Next_Cmd_And_Continue::StoryEnded, facade));
	}
	std::vector<std::string> Choose(int index)
	{
		// Chooses directly in the ink story, as no window with answers is open, and then ends the
		// blocking choices.
		Get<Proxy_Ink_Story>(facade).story.Choose(index);
		return Release();
	}
	std::vector<std::string> Continue()
	{
		// Asks twice on purpose: two requests in a row must not carry the story two steps further.
		facade.SendNotification("TryToContinueStory");
		facade.SendNotification("TryToContinueStory");
		// The story goes on after a short delay, so some time has to pass before the keys are
		// read.
		Advance(0.1);
		// Hands over the keys and leaves the list empty, so the next call reports only what is
		// new.
		return std::exchange(heard, {});
	}
	// Ends the command that blocks the story.
	std::vector<std::string> Release()
	{
		UnblockStoryProxy(facade);
		return Continue();
	}
};

}

TEST_F(Playback, ReadsEveryKindOfLine)
{
	const auto read = [](const char* line, const std::vector<std::string>& tags = {}) {
		return ParseStoryLine(line, tags);
	};
	// Of several fe_ tags the last one counts, and a doubled prefix is removed as a whole, so
	// fe_fe_happy gives happy. The markup in square brackets becomes angle brackets, and the % of
	// a colour becomes #.
	const auto spoken = std::dynamic_pointer_cast<const Data_Dialogue_Line_Cmd>(
		read("Ada: A [b]red[/b] [color=%ff0000]coat.[/color]", {"fe_sad", "hidden_name", "fe_fe_happy"}));
	ASSERT_TRUE(spoken);
	EXPECT_EQ(spoken->characterName, "Ada");
	EXPECT_EQ(spoken->dialogueLine, "A <b>red</b> <color=#ff0000>coat.</color>");
	EXPECT_EQ(spoken->facialExpression, "happy");
	EXPECT_TRUE(spoken->isNameHidden);
	// A speaker without words still gets a line, so that the bubble is not empty.
	EXPECT_EQ(std::dynamic_pointer_cast<const Data_Dialogue_Line_Cmd>(read("Ada: "))->dialogueLine, "...");

	const auto closet =
		std::dynamic_pointer_cast<const VO_Open_Closet_Cmd_Data>(read("CMD OpenCloset Ball WZ1_Page Gown"));
	// The set and the outfit are turned into lower case, but the variable name Gown keeps its
	// capital, as the joined text shows.
	EXPECT_EQ(closet->setName + closet->defaultSelectedOutfitName + closet->saveToVariableName, "ballwz1_pageGown");
	// With too few arguments the command still exists, but its fields stay empty.
	EXPECT_TRUE(std::dynamic_pointer_cast<const VO_Open_Closet_Cmd_Data>(read("CMD OpenCloset Ball"))->setName.empty());
	const auto name =
		std::dynamic_pointer_cast<const VO_Enter_Name_Cmd_Data>(read("CMD EnterName player_name Who are you?"));
	// The first word is the variable, and all the rest is the caption, spaces included.
	EXPECT_EQ(name->targetVariableName + "|" + name->caption, "player_name|Who are you?");
	// The arguments are pairs of a name and a value, so neither their order nor doubled spaces
	// matter.
	const auto call = std::dynamic_pointer_cast<const VO_Audio_Call_Cmd_Data>(
		read("CMD AudioCall  PriceTier 2 Bundle ada_call  CharacterName Ada"));
	EXPECT_EQ(call->bundleName + call->characterName + std::to_string(call->priceTier), "ada_callAda2");
	EXPECT_EQ(std::dynamic_pointer_cast<const VO_Show_Notice_Cmd_Data>(read("CMD ShowNotice WZ2_Free"))->noticeKey,
		"#wz2_free");
	// A value that is no number becomes 0 here, whereas TimerStart below is refused for the same
	// mistake.
	EXPECT_EQ(std::dynamic_pointer_cast<const VO_Breadcrumb_Cmd_Data>(read("CMD Breadcrumb x"))->breadcrumbNumber, 0);
	EXPECT_TRUE(std::dynamic_pointer_cast<const VO_Change_Phone_Mode_Cmd_Data>(read("CMD ChangePhoneMode 1"))->IsOn());

	for (const char* broken : {"CMD TimerStart 10", "CMD TimerStart ten 2", "CMD EnterName", "CMD OpenHairCloset ball",
			 "CMD AudioCall Bundle x", "CMD RandomReward gift Diamonds many", "CMD PanToBG", "nobody speaks"})
	{
		EXPECT_FALSE(read(broken)) << broken;
		// A refused line gives null and exactly one problem, so it is neither silent nor reported
		// twice.
		EXPECT_EQ(TakeProblems().size(), 1u) << broken;
	}
}

TEST_F(Playback, TakesOneStepAtATimeAndEachLineOnce)
{
	Begin();
	EXPECT_THAT(Continue(), ElementsAre("DialogueLine"));
	EXPECT_THAT(Continue(), ElementsAre()) << "the line is still being written";
	// The broken line does not block, so one release passes over it and reaches the next spoken
	// line.
	EXPECT_THAT(Release(), ElementsAre("DialogueLine")) << "the broken line is passed over";
	EXPECT_THAT(TakeProblems(), ElementsAre("[Orvane] Unknown command in line: nonsense"));

	// The last command before choices is carried out once, and the choices follow when it is done.
	EXPECT_THAT(Release(), ElementsAre("ShowItem"));
	EXPECT_THAT(Continue(), ElementsAre());
	EXPECT_THAT(Release(), ElementsAre("Choices"));
	EXPECT_THAT(Continue(), ElementsAre());
	const auto choices = std::dynamic_pointer_cast<const VO_Choices_Cmd_Data>(
		Get<Proxy_Ink_Story_State>(facade).state().currentStateData);
	ASSERT_EQ(choices->choices.size(), 3u);
	// The price of 17 belongs to the second answer. The third cannot be parsed, but it is kept as
	// plain text so that the player can still choose it.
	EXPECT_EQ(choices->choices[0].answer, "Go away");
	EXPECT_EQ(choices->choices[1].answer + std::to_string(choices->choices[1].cost), "Stay with her17");
	EXPECT_EQ(choices->choices[2].answer, "Run");
	EXPECT_THAT(TakeProblems(), ElementsAre("[Orvane] Cannot parse choice Run"));
	// The older form states a price tier and an id. Here tier 3 costs 21, and the id marks the
	// answer as premium.
	const auto older = ParseStoryChoices({"PRICE_TIER 3 ID a-1 Stay"}, facade, Choice_Form::older)->choices.front();
	EXPECT_EQ(older.ToString(), "answer:Stay cost:21 id:a-1 premium:1 alreadyBought:0");

	EXPECT_THAT(Choose(1), ElementsAre("DialogueLine"));
	EXPECT_THAT(Release(), ElementsAre("DialogueLine", "Choices")) << "a spoken line has its answers beside it";
	// No holding command is registered for Breadcrumb, so its key is heard and the choices follow
	// in the same step.
	EXPECT_THAT(Choose(0), ElementsAre("Breadcrumb", "Choices"));
	EXPECT_THAT(Choose(0), ElementsAre("DialogueLine"));
	// The story skips a command that has no handler.
	Get<Proxy_Ink_Story_State>(facade).UpdateStateWithDataAndSetStoryAsNotInteractable(
		VO_Ink_Story_State::State::Command, std::make_shared<Unheard>());
	EXPECT_EQ(TakeProblems().size(), 1u);
	EXPECT_THAT(Continue(), ElementsAre("Unheard", "StoryEnded"));
	// After the end a release must neither repeat a key nor start anything again.
	EXPECT_THAT(Release(), ElementsAre());
}

TEST_F(Playback, CarriesVariablesFromChapterToChapter)
{
	VO_Player_Overall_Data player;
	// The name looks like a number but must reach the story as the text 007, with its zeros.
	player.customVariablesMapping = {{"player_name", "007"}, {"hearts", "4"}, {"of_another_chapter", "x"}};
	// Saved before Begin, as the record of an earlier chapter would be.
	Utility_Book_Progress::SetPlayerOverallDataFor("waltz1", player);
	Begin();
	auto& story = Get<Proxy_Ink_Story>(facade);
	// Loads the saved variables first. Only then can ApplyCustomVariables hand them to the story.
	Get<Proxy_Player_Overall_Data>(facade).InitializeForChapter(*Get<Proxy_Current_Chapter_Manifest>(facade).chapter);
	story.ApplyCustomVariables();
	EXPECT_EQ(story.story.Variable("player_name"), Ink_Value("007"));
	Continue();
	Release();
	Release();
	const auto stored = Utility_Book_Progress::GetPlayerOverallDataFor("waltz1")->customVariablesMapping;
	// Reading raises hearts from 4 to 5, and the new value is saved as text.
	EXPECT_EQ(stored.at("hearts"), "5");
	// A variable that this chapter doesn't use must survive the saving, or a later chapter would
	// miss it.
	EXPECT_EQ(stored.at("of_another_chapter"), "x");
	TakeProblems();
}
