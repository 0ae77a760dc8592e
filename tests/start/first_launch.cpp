/*
 * Follows the progress reports of a first launch from the first second to the closing one. The
 * test builds just the runner, proxies and mediators that the reports need, without the whole
 * game. It collects reports and errors through two observers, then sends the events of a launch in
 * between.
 */
#include "start/first_launch.h"

#include "core/logger.h"
#include "core/notification_wait.h"
#include "core/runner_coroutine.h"
#include "engine_test.h"
#include "platform/app/clock.h"
#include "player/playthrough_profile.h"

using testing::ElementsAre, testing::HasSubstr;

TEST_F(Engine_Test, TheFirstLaunchIsReportedForTenMinutes)
{
	Facade facade;
	std::vector<int> times;
	VO_First_Launch_Loading_Progress last;
	const Observer_Notification reports(
		facade, {"AnalyticsFirstLaunchProgress"}, [&](const Notification& notification) {
			last = notification.Body<VO_First_Launch_Loading_Progress>();
			times.push_back(int(last.time));
		});
	std::vector<std::string> errors;
	const Observer_Notification failures(
		facade, {"AnalyticsFirstLaunchProgressErr"}, [&](const Notification& notification) {
			errors.push_back(notification.Body<VO_First_Launch_Loading_Progress_Error>().condition);
		});
	const auto runner = NewNode("runner", SceneRoot()).Add<Runner_Coroutine>();
	facade.RegisterMediator(std::make_shared<Mediator_Coroutine_Runner>(*runner, facade));
	facade.RegisterProxy(std::make_shared<Proxy_Player_Playthrough_Progress>(facade));
	facade.RegisterProxy(std::make_shared<Proxy_First_Launch_Loading_Progress>(facade));
	facade.RegisterMediator(std::make_shared<Mediator_First_Launch_Loading_Progress>(facade));
	// Scaled time stands still from here on, so reports that relied on it would stop coming.
	SetTimeScale(0);

	Advance(61);
	// One report comes at once, then one every ten seconds.
	EXPECT_THAT(times, ElementsAre(0, 10, 20, 30, 40, 50, 60));
	facade.SendNotification("OnLobbyLoadingCompleted");
	Get<Proxy_Player_Playthrough_Progress>(facade).SetAlreadyLaunchedAndChosenFirstBook();
	facade.SendNotification(OnProgressSynchronized);
	Logger_Orvane::LogWarning("no error");
	Logger_Orvane::LogError("an error");
	// Of the two log entries only the error is passed on.
	EXPECT_THAT(errors, ElementsAre("[Orvane] an error"));
	TakeProblems();
	Advance(1000);
	// The seven reports of the first minute are followed by twelve more, 45 s apart on average.
	// They stop near 600 s although 1061 s have passed.
	EXPECT_EQ(times.size(), 19u);
	EXPECT_NEAR(times.back(), 600, 20);
	EXPECT_TRUE(last.lobbyLoaded && last.reinstall && last.progressSynchronized && !last.dravoInitialized);
	EXPECT_EQ(last.errorsCount, 1);

	facade.SendNotification(FirstLaunchEnds);
	// The end brings one last report, and errors after it are no longer passed on.
	EXPECT_EQ(times.size(), 20u);
	Logger_Orvane::LogError("a later error");
	EXPECT_EQ(errors.size(), 1u);
	TakeProblems();
}
