/*
 * Checks the commands that delete downloaded bundles, either those of one language or all of them
 * before a new start. The fixture registers the commands and downloads seven bundles; the tests
 * then send notifications and ask Cached which bundles remain.
 */
#include "lobby/loading/cache_maintenance.h"

#include "content_test.h"
#include "core/app/game_state.h"
#include "core/notification_wait.h"

using testing::ElementsAre;

namespace
{
struct Cache_Maintenance : Content_Test
{
	// The first five belong to French, with `fr` at the end or in the middle of the path; the last
	// two are English and without a language. Cached keeps this order, so the checks go by
	// position.
	const std::vector<std::string> names = {"lobby_book_lists/fr", "localization/fr",
		"waltz/book1/localized/fr/names/1", "waltz/book1/wordart/fr/cover.sd",
		"starlight/book1/chapter1/fr/father_weather", "waltz/book1/localized/en/v2/cover.sd",
		"waltz/book1/v2/cover.sd"};

	// Which of the bundles are on the device.
	std::vector<bool> Cached() const
	{
		std::vector<bool> cached;
		for (const std::string& name : names)
			cached.push_back(!bundle_cache::Hashes(name).empty());
		return cached;
	}

	Cache_Maintenance()
	{
		Commands commands(facade);
		commands.AddAndRegister<Command_Clear_Bundles_Cache, Command_Clear_Bundles_Cache_And_Reload_Lobby,
			Command_Delete_Localized_Bundles_From_Cache>();
		Await(bundles->EnsureLatestVersions(names));
	}
};
}

TEST_F(Cache_Maintenance, DropsOneLanguage)
{
	// An empty language deletes nothing, although it could be found in any path.
	facade.SendNotification("DeleteLocalizedBundlesFromCache", "");
	EXPECT_THAT(Cached(), ElementsAre(true, true, true, true, true, true, true));
	facade.SendNotification("DeleteLocalizedBundlesFromCache", "fr");
	EXPECT_THAT(Cached(), ElementsAre(false, false, false, false, false, true, true));
}

TEST_F(Cache_Maintenance, ClearsAllAndStartsAnew)
{
	const auto state = std::make_shared<Proxy_Current_Game_State>(facade);
	facade.RegisterProxy(state);
	std::vector<std::string> heard;
	const Observer_Notification observer(facade, {"ShowSplashEvent", "UnloadLobby", "ClearBundlesCache", "Startup"},
		[&](const Notification& notification) { heard.emplace_back(notification.name); });

	facade.SendNotification("ClearBundlesCacheAndReloadLobby");
	// Waits for the third notification. The state isn't Lobby here, so UnloadLobby is passed over.
	RunUntil([&] { return heard.size() > 2; });
	EXPECT_THAT(std::exchange(heard, {}), ElementsAre("ShowSplashEvent", "ClearBundlesCache", "Startup"));
	EXPECT_THAT(Cached(), testing::Each(false));

	// The state now says Lobby although no lobby was built, so the command stops after the splash
	// and reports a problem.
	state->SetState(Proxy_Current_Game_State::Lobby);
	facade.SendNotification("ClearBundlesCacheAndReloadLobby");
	std::vector<std::string> problems;
	// TakeProblems empties the list, so its result is kept for the check below.
	RunUntil([&] { return !(problems = TakeProblems()).empty(); });
	EXPECT_THAT(heard, ElementsAre("ShowSplashEvent"));
	EXPECT_THAT(problems, ElementsAre(testing::HasSubstr("Current state is lobby yet it's unloaded")));
}
