/*
 * Checks how the game picks its language, when it downloads texts and what a switch sets off.
 * Start brings up the game with the needed commands and proxies and ends with Initialize, which
 * settles the language and loads its texts. Tests call Initialize again after they change the
 * choice, then read the result through Language.
 */
#include "settings/language_choice.h"

#include "content_test.h"
#include "core/app/game_state.h"
#include "core/notification_wait.h"
#include "lobby/loading/cache_maintenance.h"
#include "lobby/loading/lobby_reload.h"
#include "platform/scene/ui.h"
#include "player/playthrough_profile.h"

using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;

namespace
{
struct Language_Choice : Content_Test
{
	// Null until Start has run; each Start sets it anew from the facade.
	Proxy_Player_Playthrough_Progress* profile = nullptr;

	// Starts the program, and downloads the texts.
	void Start(device::Language ofPhone)
	{
		StartGame(ofPhone);
		Commands commands(facade);
		commands.AddAndRegister<Command_Change_Language_And_Reload_Lobby, Command_Delete_Localized_Bundles_From_Cache,
			Command_Reload_Lobby>();
		Proxies proxies(facade);
		proxies.AddAndRegister<Proxy_Player_Playthrough_Progress, Proxy_Localization_Helper,
			Proxy_Current_Game_State>();
		profile = &Get<Proxy_Player_Playthrough_Progress>(facade);
		Initialize();
	}
	// Also throws out of Start when the texts cannot be had from the server. By then the commands
	// and proxies are registered and `profile` is set.
	void Initialize()
	{
		auto& helper = Get<Proxy_Localization_Helper>(facade);
		helper.RefreshResourcesLocalization();
		Await(helper.InitializeLocalization({}));
	}
	const std::string& Language() const { return Get<Proxy_Localization>(facade).GetCurrentLanguageCode(); }
};
}

TEST_F(Language_Choice, TextsAreDownloadedOnce)
{
	Start(device::Language::French);
	EXPECT_EQ(Language(), "fr");
	EXPECT_THAT(TakeDownloads(), ElementsAre("bundlesHashMap", "localization/fr"));
	// The second start asks for the list of hashes again but finds the French texts in the cache.
	Start(device::Language::French);
	EXPECT_EQ(ToLocalized("#restart"), "Réessayer");
	EXPECT_THAT(TakeDownloads(), ElementsAre("bundlesHashMap"));
}

TEST_F(Language_Choice, WithoutAServerTheGameStillSpeaks)
{
	backEnd.Stop();
	EXPECT_THROW(Start(device::Language::Thai), std::runtime_error);
	// The language is settled and its basic texts can be read although the download has failed.
	EXPECT_EQ(Language(), "th");
	EXPECT_EQ(ToLocalized("#restart"), "ลองอีกครั้ง");
	EXPECT_THAT(TakeProblems(), testing::Contains(HasSubstr("Cannot initialized localization () from server")));
}

TEST_F(Language_Choice, ThePhonesLanguageDecidesOnArabicAndThai)
{
	// One row: the phone's language, the choice in the profile, the language the game takes, and
	// the choice that is left in the profile afterwards.
	struct Case
	{
		device::Language ofPhone;
		const char* chosen;
		const char* taken;
		const char* stillChosen;
	};
	// An English phone turns a chosen "th" into "en" and clears the choice; "ja" also gives "en"
	// but stays in the profile. A Korean phone leaves "fr" as it is. The first row names Case,
	// which settles the type of the list.
	for (const auto& [ofPhone, chosen, taken, stillChosen] :
		{Case{device::Language::Arabic, "en", "ar", ""}, {device::Language::English, "th", "en", ""},
			{device::Language::English, "ja", "en", "ja"}, {device::Language::Korean, "fr", "fr", "fr"}})
	{
		Start(ofPhone);
		profile->SetCurrentLanguage(chosen);
		Initialize();
		EXPECT_EQ(Language(), taken) << chosen;
		EXPECT_EQ(profile->GetCurrentLanguage(), stillChosen);
		// Cleared so that this row's choice does not reach the Start of the next one.
		profile->SetCurrentLanguage("");
		profile->SetLastOpenedLanguage("");
	}
}

TEST_F(Language_Choice, ThePlayerSwitchesAndTheGameStartsAnew)
{
	Start(device::Language::English);
	std::vector<std::string> heard;
	const Observer_Notification observer(facade,
		{"LanguageChange", "DeleteLocalizedBundlesFromCache", "ShowSplashEvent", "UnloadLobby", "Startup"},
		[&](const Notification& notification) {
			const auto* body = notification.FindBody<std::string>();
			heard.push_back(std::string(notification.name) + (body ? " " + *body : ""));
		});

	for (const char* language : {"fr", "zh-chs", "en"})
	{
		// A copy, because Language returns a reference and the code behind it changes during the
		// switch.
		const std::string before = Language();
		// Naming the language already in use must set off nothing.
		facade.SendNotification(Proxy_Localization::LocalizationLanguageChangedEvent, std::string(before));
		EXPECT_THAT(heard, IsEmpty());
		facade.SendNotification(Proxy_Localization::LocalizationLanguageChangedEvent, std::string(language));
		// Startup is the last of the expected notifications, so the list is complete once it has
		// been heard.
		RunUntil([&] { return std::ranges::count(heard, "Startup") > 0; });
		EXPECT_THAT(std::exchange(heard, {}),
			ElementsAre("ShowSplashEvent", std::string("LanguageChange ") + language,
				"DeleteLocalizedBundlesFromCache " + before, "ShowSplashEvent", "UnloadLobby", "Startup"));
		// The texts of the language left behind are gone from the cache, so going back to it means
		// a new download.
		EXPECT_THAT(bundle_cache::Hashes("localization/" + before), IsEmpty());
		Initialize();
		EXPECT_EQ(Language(), language);
	}
}
