/*
 * Reports how the first launch on a device proceeds. The proxy holds the figures and sends them
 * when it is registered, at growing intervals after that, and once more when it is removed. The
 * mediator fills in the milestones as their notifications arrive, and removes both objects when
 * the first launch ends.
 */
#include "start/first_launch.h"

#include "core/app/splash_progress.h"
#include "core/config/remote_config.h"
#include "core/runner_coroutine.h"
#include "platform/app/clock.h"
#include "player/install_link.h"
#include "player/playthrough_profile.h"
#include "shop/store_bridge.h"

namespace
{
// Support sees whether the first launch of a device ever came to its end.
void SetFirstLaunchCompleted(bool completed)
{
	remote_log::SetDeviceText("firstLaunchOk", completed ? "True" : "False");
}
}

Proxy_First_Launch_Loading_Progress::Proxy_First_Launch_Loading_Progress(Facade& facade)
	: Proxy(Name, facade), startTime(RealTime())
{}

void Proxy_First_Launch_Loading_Progress::Send()
{
	data.time = float(RealTime() - startTime);
	// Asked anew for each report. A service that isn't registered yet counts as not initialized.
	const auto* firebase = Find<Mediator_Firebase_Controller>(facade);
	data.firebaseInitialized = firebase && firebase->isInitialized();
	const auto* facebook = Find<Mediator_Facebook>(facade);
	data.facebookInitialized = facebook && facebook->isInitialized;
	SendNotification(VO_First_Launch_Loading_Progress::AnalyticsFirstLaunchProgress, data);
}

void Proxy_First_Launch_Loading_Progress::OnRegister()
{
	Send();
	SetFirstLaunchCompleted(false);
	reports = StartRoutine(GetRunner_Coroutine(facade), SendAgainAndAgain());
	logListener = ListenToLog([this](const std::string& message, const std::string& stackTrace, Log_Level level) {
		if (level == Log_Level::Error || level == Log_Level::Exception)
			OnError(message, stackTrace);
	});
}

void Proxy_First_Launch_Loading_Progress::OnRemove()
{
	// The routine and the listener both use this object, so they end before it goes. The last
	// report then has the final figures.
	reports.Stop();
	logListener.reset();
	Send();
	SetFirstLaunchCompleted(true);
}

Task<> Proxy_First_Launch_Loading_Progress::SendAgainAndAgain()
{
	// Six reports at each interval: after 10 to 60 s, then 90 to 240 s, then 300 to 600 s. That
	// makes 18 in about ten minutes.
	for (const int seconds : {10, 30, 60})
		for (int i = 0; i < 6; ++i)
		{
			// Long frames count in full: the report tells how long the player really waits.
			co_await Until([end = RealTime() + seconds] { return RealTime() >= end; });
			Send();
		}
}

void Proxy_First_Launch_Loading_Progress::OnError(const std::string& condition, const std::string& stackTrace)
{
	// The count goes out with the next report, while the error itself is sent at once.
	++data.errorsCount;
	remote_log::Log(
		remote_log::Level::Error, "First launch error", "First launch error: " + condition + "\n" + stackTrace);
	SendNotification(VO_First_Launch_Loading_Progress_Error::AnalyticsFirstLaunchProgressErr,
		VO_First_Launch_Loading_Progress_Error{condition, stackTrace});
}

Mediator_First_Launch_Loading_Progress::Mediator_First_Launch_Loading_Progress(Facade& facade) : Mediator(Name, facade)
{
	// Returns a reference, as a copy would lose the changes. The proxy is looked up at each call.
	const auto progress = [&facade]() -> auto& { return Get<Proxy_First_Launch_Loading_Progress>(facade).data; };
	Hear({Command_On_Splash_Loading_Progress_Changed::OnLobbyLoadingCompleted},
		[progress] { progress().lobbyLoaded = true; });
	Hear(Mediator_Dravo_Controller::ServicesInitialized, [progress] { progress().dravoInitialized = true; });
	Hear(OnProgressSynchronized, [progress, &facade] {
		progress().progressSynchronized = true;
		// Synchronizing can bring back earlier progress. If the profile then no longer says first
		// launch, the player had the game before.
		if (!Get<Proxy_Player_Playthrough_Progress>(facade).IsFirstLaunch())
			progress().reinstall = true;
	});
	Hear(FirstLaunchEnds, [&facade] {
		// The mediator goes first, so that none of its handlers asks for a proxy that is gone.
		facade.RemoveMediator(Name);
		facade.RemoveProxy(Proxy_First_Launch_Loading_Progress::Name);
	});
}
