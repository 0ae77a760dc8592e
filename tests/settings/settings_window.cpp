/*
 * Plays through the settings window as the player does, with taps and the back button. The fixture
 * opens the window, so each of its tests begins there, and Answer and Choose handle the
 * confirmation question and the list of languages. Steps that reload the game are followed by a
 * wait for the lobby, after which the page and the window have to be opened again.
 */
#include "settings/settings_window.h"

#include "assets/localization.h"
#include "core/app/app_lifecycle.h"
#include "core/app/user_id.h"
#include "platform/app/device.h"
#include "player_page_test.h"
#include "sound/game_sounds.h"
#include "tasks/achievement_windows.h"
#include "ui/messages/custom_message.h"

using testing::HasSubstr;

namespace
{
struct Settings_Window : Player_Page_Test
{
	Settings_Window() { Tap("settings"); }

	bool IsOpen() const { return bool(scene.GetDown<Window_Settings>()); }
	// Closes the question through its mediator instead of tapping a button, then lets a second
	// pass so that the result can be seen.
	void Answer(bool isPositive)
	{
		auto& question = Get<Mediator_Custom_Message_Window>(facade);
		isPositive ? question.CloseAsPositive() : question.CloseAsNegative();
		Advance(1);
	}
	// Leaves the list of languages open, since the choice takes effect on leaving it. A name that
	// no row bears switches nothing.
	void Choose(std::string_view language)
	{
		Tap("languageButton");
		for (const auto& row : Seen("languageWindow", scene).GetAllDown<Row_Language>())
			if (row->name.GetText() == language)
				row->toggle.SetOn(true);
	}
};
}

TEST_F(Settings_Window, LeadsOutStepByStep)
{
	Tap("helpButton");
	Tap("data");
	EXPECT_TRUE(Seen("dataWindow", scene));
	EXPECT_FALSE(Seen("helpWindow", scene));
	// Copying closes the data sheet by itself and leads back to the help sheet, where "data" can
	// be tapped again.
	Tap("copy");
	EXPECT_FALSE(Seen("dataWindow", scene));
	Tap("data");
	GoBack();
	EXPECT_FALSE(Seen("dataWindow", scene));
	EXPECT_TRUE(Seen("helpWindow", scene));
	GoBack();
	EXPECT_FALSE(Seen("helpWindow", scene));
	EXPECT_TRUE(IsOpen());
	GoBack();
	// The first step back closes the window but stays on its tab; the next one goes to the books.
	EXPECT_FALSE(IsOpen());
	EXPECT_EQ(Get<Mediator_Navigation_Bar>(facade).CurrentTab(), NavigationTab::Settings);
	GoBack();
	EXPECT_EQ(Get<Mediator_Navigation_Bar>(facade).CurrentTab(), NavigationTab::Books);
}

TEST_F(Settings_Window, ChangesTheLanguageWhenTheServerIsThere)
{
	// Leaving the list with a new choice brings up the question, and a positive answer starts the
	// switch.
	const auto choose = [this](std::string_view language) {
		Choose(language);
		GoBack();
		Answer(true);
	};
	Choose("Français");
	Tap("closeButton");
	// Declining keeps the player in the list.
	Answer(false);
	EXPECT_TRUE(Seen("languageWindow", scene));
	GoBack();

	// With the content out of reach the game must still come back to the lobby, say what happened
	// and keep its English texts.
	backEnd.SetFaults(R"({"/content/": {"status": 404}})");
	choose("Français");
	RunUntil([this] { return IsInLobby(); });
	Advance(1);
	EXPECT_THAT(Problem(), HasSubstr("lost the connection"));
	EXPECT_EQ(Says("PlayerName"), "Nameless Reader");
	TakeProblems();

	backEnd.SetFaults("{}");
	Tap("settings");
	choose("Français");
	RunUntil([this] { return IsInLobby(); });
	EXPECT_EQ(ToLocalized("#settings"), "Réglages");
	OpenPage();
	EXPECT_EQ(Says("PlayerPos"), ToLocalized("#PF_SR_N_D"));
	Tap("settings");
	choose("English");
	RunUntil([this] { return IsInLobby(); });
	EXPECT_EQ(ToLocalized("#settings"), "Settings");

	OpenPage();
	Tap("settings");
	Choose("Français");
	// The reload comes from elsewhere while a new language is marked but not confirmed. It must
	// not bring up the question.
	facade.SendNotification(App::ReloadLobby, false);
	RunUntil([this] { return IsInLobby(); });
	EXPECT_FALSE(scene.GetDown<Window_Custom_Message>()) << "he has not left the sheet himself";
}

TEST_F(Settings_Window, DownloadsTheStoriesAfresh)
{
	const std::string download = DataPath({"bundles", "waltz", "1"});
	// Stands for a downloaded story: it must survive a declined question and be gone after an
	// accepted one.
	WriteText(download, "a book");
	Tap("reload");
	Answer(false);
	EXPECT_TRUE(FileExists(download));
	Tap("reload");
	Answer(true);
	RunUntil([this] { return IsInLobby(); });
	EXPECT_FALSE(FileExists(download));
}

TEST_F(Settings_Window, SilencesTheGame)
{
	Tap("music");
	EXPECT_FALSE(Get<Mediator_Music_Mixer_Group>(facade).IsMusicEnabled());
	// The game is ended and started again to show that the setting was stored; the toggle must
	// then show it too.
	EndGame();
	StartGameAndGoToLobby();
	EXPECT_FALSE(Get<Mediator_Music_Mixer_Group>(facade).IsMusicEnabled());
	OpenPage();
	Tap("settings");
	EXPECT_FALSE(Toggle(Seen("musicToggle", scene)).IsOn());
	Tap("music");
	EXPECT_TRUE(Get<Mediator_Music_Mixer_Group>(facade).IsMusicEnabled());
}

TEST_F(Settings_Window, DeleteThePlayerOnlyWhereTheServerDoes)
{
	const auto deleteAll = [this] {
		Tap("helpButton");
		Tap("delete");
		Tap("deleteAll");
		RunUntil([this] { return !IsOnSplash(); });
		Advance(1);
	};
	// The server refuses, so the player keeps the id and returns to the lobby with a message.
	backEnd.SetFaults(R"({"/game/rpc/account_delete": {"status": 400}})");
	deleteAll();
	EXPECT_THAT(scene.GetDown<Window_Custom_Message>()->messageText.GetText(), HasSubstr("lost the connection"));
	Answer(true);
	EXPECT_FALSE(IsOpen());
	EXPECT_TRUE(Seen("topMenu", scene));
	EXPECT_FALSE(UidController::Id().empty());
	TakeProblems();

	backEnd.SetFaults("{}");
	OpenPage();
	Tap("settings");
	deleteAll();
	// Once the server has agreed the id is gone, and the step back offers to close the game.
	EXPECT_TRUE(UidController::Id().empty());
	GoBack();
	EXPECT_TRUE(Seen("closeGame", scene)) << "nothing else leads on";
}

// Uses the base fixture, so the settings window is not open here.
TEST_F(Player_Page_Test, TheTabOfAchievementsOpensTheirList)
{
	Tap("AchievementSelect");
	EXPECT_TRUE(scene.GetDown<Window_UI_Achievements>());
	GoBack();
	EXPECT_FALSE(scene.GetDown<Window_UI_Achievements>());
	EXPECT_TRUE(Toggle(Seen("ProfileSelect", scene)).IsOn());
	Tap("copyButton");
	EXPECT_EQ(Text(Part("contentText", scene)).GetText(), "Copied");
}
