/*
 * Checks the markers that time phases of the game. A marker is started under a name, gives a key,
 * and is finished or cancelled by that key; the fixture notes the notifications sent on the way
 * and keeps the last marker for a closer look. Frames are run by hand where durations matter, so
 * the expected sums are known.
 */
#include "core/time/time_markers.h"

#include "core/app/not_unit_test_meta.h"
#include "core/notification_wait.h"
#include "core/runner_coroutine.h"
#include "engine_test.h"
#include "player/playthrough_profile.h"

using testing::ElementsAre;

namespace
{
struct Time_Markers : Engine_Test
{
	Facade facade;
	Proxy_Time_Markers* markers = nullptr;
	std::vector<std::string> heard;
	VO_Time_Marker last;
	Observer_Notification observer{facade,
		{Proxy_Time_Markers::TimeMarkerStartEvent, Proxy_Time_Markers::TimeMarkerFinishEvent,
			Proxy_Time_Markers::TimeMarkerCancelEvent},
		[this](const Notification& notification) {
			last = notification.Body<VO_Time_Marker>();
			heard.push_back(std::string(notification.name) + " " + last.name);
		}};

	Time_Markers()
	{
		const auto runner = NewNode("runner", SceneRoot()).Add<Runner_Coroutine>();
		facade.RegisterMediator(std::make_shared<Mediator_Coroutine_Runner>(*runner, facade));
		facade.RegisterProxy(std::make_shared<Proxy_Not_Unit_Test_Meta>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Player_Playthrough_Progress>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Time_Markers>(facade));
		markers = &Get<Proxy_Time_Markers>(facade);
	}
};
}

TEST_F(Time_Markers, MeasureAPhaseAndItsLongestFrame)
{
	// This long frame comes before the start and must not count. Of 0.5 + 2 + 0.25 = 2.75 seconds
	// the longest frame is then 2.
	engine->Frame(3);
	const std::string key = markers->StartMarkerAndReturnKey("lobby", {{"book", "ym1"}});
	EXPECT_EQ(last.customParameters["book"], json::Value("ym1"));
	for (const double frame : {0.5, 2., 0.25})
		engine->Frame(frame);
	// The parameters given here replace those from the start.
	markers->FinishMarker(key, {{"done", true}});
	EXPECT_FLOAT_EQ(last.duration, 2.75f);
	EXPECT_FLOAT_EQ(last.longestDeltaTime, 2);
	EXPECT_FALSE(last.incorrectDeltaTime);
	EXPECT_EQ(last.customParameters, (json::Value::Object{{"done", true}}));

	markers->FinishMarker(key);
	// An empty key is passed over in silence; only the key already finished is reported.
	markers->FinishMarker("");
	EXPECT_THAT(heard, ElementsAre("TimeMarkerStartEvent lobby", "TimeMarkerFinishEvent lobby"));
	EXPECT_THAT(TakeProblems(), ElementsAre("[Time Markers] Can't stop marker «" + key + "» because it is null"));
}

TEST_F(Time_Markers, KnowWhenTheFramesSayNothing)
{
	const std::string before = markers->StartMarkerAndReturnKey("before");
	engine->SetFocus(false);
	// Losing focus spoils the frame times of a marker already running, and the one started next
	// begins spoiled.
	markers->OnFocusChanged();
	markers->StartMarkerAndReturnKey("behind");
	EXPECT_TRUE(last.incorrectDeltaTime);
	markers->CancelMarker(before);
	EXPECT_TRUE(last.incorrectDeltaTime);
	EXPECT_EQ(heard.back(), "TimeMarkerCancelEvent before");
}

TEST_F(Time_Markers, TellTheSpeedOfADownload)
{
	const auto speed = [&](double seconds) {
		markers->FinishDownloadingMarker(markers->StartMarkerAndReturnKey("bundle"), 1000, seconds, {{"name", "en"}});
		return last.customParameters["bytes_per_second"];
	};
	// 1000 bytes in half a second make 2000 a second; no time at all gives 0 instead of a division
	// by zero.
	EXPECT_EQ(speed(0.5), json::Value(2000));
	EXPECT_EQ(speed(0), json::Value(0));
	EXPECT_EQ(last.customParameters.size(), 3u);
}

TEST_F(Time_Markers, TimeTheLoadingOfTheApp)
{
	// Without a start there is nothing to finish, and nothing is sent.
	markers->FinishAppLoadingMarker(true);
	EXPECT_THAT(heard, ElementsAre());
	markers->StartAppLoadingMarker(true);
	EXPECT_EQ(last.customParameters["most_likely_first_session"], json::Value(true));
	markers->FinishAppLoadingMarker(false);
	EXPECT_EQ(last.customParameters["is_first_session"], json::Value(false));
}
