#pragma once

#include "books/book_catalogue.h"
#include "books/loaded_books.h"
#include "books/premium_content.h"
#include "player/playthrough_profile.h"
#include "shop/coupons.h"
#include "shop/price_converter.h"
#include "silent_command.h"
#include "sound/game_sounds.h"
#include "story/chapter/chapter_state.h"
#include "story/choices/audio_call.h"
#include "story/choices/choice_timer.h"
#include "story/choices/choices.h"
#include "story/choices/choose_item.h"
#include "story/choices/name_input.h"
#include "story/choices/show_item.h"
#include "story/choices/story_prices.h"
#include "story/reader/chapter_controller.h"
#include "story/scene/backgrounds.h"
#include "story/scene/story_menus.h"
#include "story/scene/story_scene.h"
#include "tone.h"
#include "ui/effects/press_effects.h"
#include "ui/widgets/text_writer.h"
#include "wallet/event_tickets.h"
#include "window_test.h"

// Plays a whole chapter with backgrounds, characters, items and a phone call: tests/data/story/scene.ink.
struct Story_Scene_Test : Window_Test
{
	const std::string picture = PaintPicture();
	Facade_UI_Story* scene = nullptr;

	Story_Scene_Test()
	{
		Make(R"(World { objectName: "world"; Camera { objectName: "camera"; classes: ["ViewFader"] } })");
		facade.RegisterMediator(std::make_shared<Mediator_View_Fader>(*SceneRoot().GetDown<ViewFader>(true), facade));
		const Node sounds = Make(R"(Node { classes: ["Game_Sounds"]
			Node { objectName: "lobbySounds"; classes: ["Audio_Source"] }
			Node { objectName: "lobbyMusic"; classes: ["Audio_Source"] }
			Node { objectName: "musicPlayer"; classes: ["Player_Audio_Source"] }
			Node { objectName: "audioCallsPlayer"; classes: ["Player_Audio_Source"] } })");
		facade.RegisterMediator(std::make_shared<Mediator_Music_Player>(*sounds.Get<Game_Sounds>(), facade));
		facade.RegisterMediator(std::make_shared<Mediator_Audio_Calls_Player>(*sounds.Get<Game_Sounds>(), facade));
		Register<Proxy_Currency_Tracking, Proxy_Player_Monetary_Data, Proxy_Player_Playthrough_Progress,
			Proxy_Event_Ticket, Proxy_Premium_Content_Save_Data, Proxy_Player_Overall_Data,
			Proxy_Loaded_Localized_Chapters_Info, Proxy_Premium_Subscription, Proxy_Book_Passes_Storage,
			Proxy_Coupon_Storage, Proxy_Discounts>();
		facade.RegisterProxy(std::make_shared<Proxy_Loaded_Lobby_Books>(std::vector<Lobby_Book>(), facade));
		facade.RegisterMediator(std::make_shared<Mediator_Choice_Timer>(facade));
	}

	void Begin(const std::string& story = ReadText("tests/data/story/scene.json"))
	{
		Manifest_Chapter chapter;
		chapter.bookId = "waltz";
		chapter.bookInSeries = chapter.chapterNumber = 1;
		facade.RegisterProxy(
			std::make_shared<Proxy_Current_Chapter_Manifest>(std::make_shared<Manifest_Chapter>(chapter), facade));
		Info_Localized_Chapter info;
		info.fullBookId = "waltz1";
		info.chapterNumber = 1;
		Get<Proxy_Loaded_Localized_Chapters_Info>(facade).Add(std::make_shared<Info_Localized_Chapter>(info));
		Get<Proxy_Premium_Content_Save_Data>(facade).InitializeForBook("waltz1");
		Register<Proxy_Delayed_Continue, Proxy_Price_Converter, Proxy_Last_Choice_Clicked_Index>();
		facade.RegisterProxy(std::make_shared<Proxy_Ink_Story>(story, facade));
		scene = Place<Mediator_UI_Story>("UIStory").uiStory.Get();
		scene->GetNode().SetActive(true);
		const std::vector<std::string_view> shown = {"UIPanel_Call_And_Closet_Buttons", "UITapToContinue"};
		for (const char* window :
			{"Panel_Show_Item", "Window_Choose_Item", "Window_Name_Input", "Window_UI_Audio_Call", "UILookCloset",
				"UIPanel_Call_And_Closet_Buttons", "UIStoryTopMenu", "UIPanel_Story_Menu_Hiding", "UITapToContinue"})
			PlaceWindow(facade, LoadTemplate(window), SceneRoot(), Contains(shown, std::string_view(window)));
		facade.RegisterMediator(std::make_shared<Mediator_Backgrounds>(facade));
		LoadContent();
		LoadLooks();
		facade.RegisterMediator(std::make_shared<Mediator_Chapter_Controller>(facade));
		facade.SendNotification(Mediator_Chapter_Controller::ChapterInitialized);
		facade.RegisterCommand(
			std::make_shared<Silent_Command<>>(Command_Parse_Next_Cmd_And_Continue::StoryEnded, facade));
		facade.RegisterCommand(std::make_shared<Silent_Command<bool>>(
			Command_Parse_Next_Cmd_And_Continue::UnloadStoryAndGoToLobby, facade));
		facade.SendNotification("TryToContinueStory", true);
	}

	virtual void LoadLooks() {}
	Packed_Picture Draw(std::string_view name) const
	{
		return Packed_Picture([content = picture] { return content; }, name);
	}
	std::string Key() const { return GetStoryBlockedReasonOrNull(facade).value_or(""); }
	// Continues the story until it waits at this command.
	void GoOnTo(std::string_view key, std::string_view line = {})
	{
		for (int i = 0; i < 400 && !(Key() == key && Line().find(line) != std::string::npos); ++i)
		{
			Advance(0.1);
			if (Key().empty())
				facade.SendNotification("TryToContinueStory");
		}
		EXPECT_EQ(Key(), key);
		EXPECT_THAT(Line(), testing::HasSubstr(std::string(line)));
	}
	// On the way, the story names a character and a background that don't exist, which logs errors.
	void ReadToTheAnswers()
	{
		GoOnTo("Choices");
		EXPECT_EQ(TakeProblems().size(), 3u);
	}
	std::string Line() const
	{
		for (const char* stage : {"npcCommon", "playerCommon", "narratorCommon"})
			if (const Node speaking = Part(stage); speaking.IsActive() && !Key().empty())
				return Text(Part("characterMessage", speaking)).GetText();
		return "";
	}
	void Answer(std::size_t place)
	{
		Advance(0.5);
		Tap(Part(std::array{"firstButton", "secondButton", "thirdButton"}[place]));
	}

private:
	template <typename... Models>
	void Register()
	{
		(facade.RegisterProxy(std::make_shared<Models>(facade)), ...);
	}
	std::string PaintPicture()
	{
		const Node view = Make("Image { place: 'fill'; color: 'yellow' }");
		engine->SavePicture(folder / "yellow.png");
		view.Destroy();
		return ReadText(folder / "yellow.png");
	}
	std::shared_ptr<NpcAsset> Person(const char* name) const
	{
		const auto person = std::make_shared<NpcAsset>();
		person->name = person->storyNameId = name;
		person->bodySprite = person->hairSprite = person->audioCallSprite = Draw("body");
		person->bodyPosition = person->hairPosition = person->facePosition = {{0, 0}, {800, 1100}};
		person->facialExpressionPosition = {{0, 0}, {300, 300}};
		person->facialExpressionSprites = {Draw("face_neutral"), Draw("face_happy")};
		return person;
	}
	void LoadContent()
	{
		scene->characters = {Person("Ada"), nullptr, Person("Bea")};
		Names_Chapter_Display names;
		names.stageNameIds = {"Narrator", "Ada", "Bea", "Stranger"};
		names.displayNames = {"Narrator", "Ada Lovett", "Bea", "?"};
		names.AfterReading();
		facade.RegisterProxy(std::make_shared<Proxy_Display_Names_Mapping>(names, facade));
		const auto body = std::make_shared<Asset_Full_Player>();
		body->characterType = CharacterType::Player;
		body->storyNameId = "Player";
		facade.RegisterProxy(
			std::make_shared<Proxy_Loaded_Player_Phenotypes>(std::vector<Look<Asset_Full_Player>>{body}, facade));
		Background_Set places;
		places.particles = "rain";
		places.views = {{"Hall", 5, Draw("hall"), {Draw("garden")}, {0, 0}, 0},
			{"garden", 4, Draw("garden"), {Draw("hall")}, {8, 0}, 0}};
		Get<Mediator_Backgrounds>(facade).backgrounds.AddBackgroundsFromSet(places);
		Asset_Show_Item locket;
		locket.name = "locket";
		locket.sprite = Draw("locket");
		facade.RegisterProxy(
			std::make_shared<Proxy_Loaded_Chapter_Items>(std::vector<Asset_Show_Item>{locket}, facade));
		const auto calls = std::make_shared<Proxy_Loaded_Audio_Calls>(facade);
		calls->AddAudioClipName(Rising(44100 * 12, "hello"), "hello");
		facade.RegisterProxy(calls);
	}
};
