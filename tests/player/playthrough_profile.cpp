/*
 * Checks the player's saved record: first launch, books, things that count once, and the daily
 * rhythm. Each test changes a profile and then reads it back through Stored, which builds a second
 * proxy on the same storage, so a change that was only made in memory is noticed. Two clocks are
 * involved, the server's and the device's, and Advance moves both. The observer notes the names of
 * the notifications in the order of their arrival.
 */
#include "player/playthrough_profile.h"

#include "core/notification_wait.h"
#include "core/time/time_server.h"
#include "engine_test.h"
#include "platform/app/frame.h"

using testing::ElementsAre, testing::IsEmpty;

namespace
{
struct Playthrough_Profile : Engine_Test
{
	Facade facade;
	std::shared_ptr<Proxy_Time_Server> clock = std::make_shared<Proxy_Time_Server>(facade);
	std::vector<std::string> heard;
	Observer_Notification observer{facade,
		{Proxy_Player_Playthrough_Progress::NewDay, Proxy_Player_Playthrough_Progress::UpdateCollectData,
			Proxy_Player_Playthrough_Progress::Analytics_Set_First_Book},
		[this](const Notification& notification) { heard.emplace_back(notification.name); }};

	Playthrough_Profile()
	{
		facade.RegisterProxy(clock);
		// The server's clock stands two hours before midnight and months ahead of the device's
		// noon, so a result tells which clock it came from.
		clock->Start(Date::Of(2031, 3, 5) + std::chrono::hours(22));
		SetDeviceUtcNow(Date::Of(2030, 12, 31) + std::chrono::hours(12));
	}

	// The record as it is in the file.
	VO_Player_Playthrough_Progress Stored() { return Proxy_Player_Playthrough_Progress(facade).data; }
};
}

TEST_F(Playthrough_Profile, TheFirstLaunchLastsUntilABookIsChosen)
{
	Proxy_Player_Playthrough_Progress profile(facade);
	// Without further ado a new record takes the device's time; the server's time replaces it in
	// the next step.
	EXPECT_EQ(profile.data.firstOpenDate, "12/31/2030 12:00:00");
	EXPECT_EQ(profile.GetLastPlayedBookId(), "ym1");
	profile.SetFirstOpenDateFromTimeServerIfNeeded();
	EXPECT_EQ(profile.data.firstOpenDate, "03/05/2031 22:00:00");
	profile.RefreshIsFirstSession(false);
	EXPECT_TRUE(profile.isFirstSession());

	profile.SetAlreadyLaunchedAndChosenFirstBook();
	Advance(60);
	profile.SetFirstOpenDateFromTimeServerIfNeeded();
	// Once a book is chosen the date is fixed: a minute has passed, and it is still 22:00:00.
	EXPECT_EQ(
		Proxy_Player_Playthrough_Progress(facade).GetFirstOpenDate(), Date::Of(2031, 3, 5) + std::chrono::hours(22));
	// A date later than the server's present can't be right, so it gives way to the server's time,
	// which is 22:01:00 after the minute above.
	profile.data.firstOpenDate = "03/05/2032 22:00:00";
	profile.SetFirstOpenDateFromTimeServerIfNeeded();
	EXPECT_EQ(profile.data.firstOpenDate, "03/05/2031 22:01:00") << "the clock was ahead";
	EXPECT_TRUE(profile.isFirstSession()) << "the session goes on";
	profile.RefreshIsFirstSession(true);
	EXPECT_FALSE(profile.isFirstSession()) << "the cloud save knew better";
	// A first session that has ended doesn't come back, even if the record claims a first launch
	// again.
	profile.data.isFirstLaunch = true;
	profile.RefreshIsFirstSession(false);
	EXPECT_FALSE(profile.isFirstSession());

	SetDeviceUtcNow(Date::Of(2031, 4, 1));
	profile.Reset();
	EXPECT_EQ(profile.data.firstOpenDate, "04/01/2031 00:00:00") << "a new player begins today";
}

TEST_F(Playthrough_Profile, TheWholeRecordSurvives)
{
	Proxy_Player_Playthrough_Progress profile(facade);
	profile.data.achievements.achievementStages = {{"read", 3}};
	profile.data.dailyTask.dailytaskStages = {{"choose", 2, {"a"}}};
	profile.data.playerInfo.PlayerName = "Zoë";
	profile.data.cumulativeSigninRewardState = {true, false};
	// Assigning to data saves nothing by itself; this setter writes the whole record, including
	// the fields above.
	profile.OnSetCumulativeSigninDayRewardState(1, true);
	// The list has two entries and the index starts at 0, so 7 is outside and must neither
	// lengthen the list nor break it.
	profile.OnSetCumulativeSigninDayRewardState(7, true);
	EXPECT_EQ(json::WriteRecord(Stored()), json::WriteRecord(profile.data));
	EXPECT_THAT(Stored().cumulativeSigninRewardState, ElementsAre(true, true));

	profile.MarkSaveDelete();
	// After MarkSaveDelete changes stay in memory: the profile answers "fr", while the file keeps
	// its empty language.
	profile.SetCurrentLanguage("fr");
	EXPECT_EQ(profile.GetCurrentLanguage(), "fr");
	EXPECT_EQ(Stored().currentLanguage, "");
}

TEST_F(Playthrough_Profile, RemembersTheBooks)
{
	Proxy_Player_Playthrough_Progress profile(facade);
	for (const char* book : {"ym1", "ab1", "cd1", "ym1"})
		profile.AddHistoryBook(book);
	// The newest book comes first, and a repeated one moves instead of appearing twice: ym1, ab1,
	// cd1, ym1 becomes ym1, cd1, ab1.
	EXPECT_THAT(Stored().HistoryBookList, ElementsAre("ym1", "cd1", "ab1"));
	profile.RemoveHistoryBook(profile.GetHistoryBookList()[1]);
	EXPECT_THAT(Stored().HistoryBookList, ElementsAre("ym1", "ab1"));

	profile.AddCollectBookList("ym1");
	profile.AddCollectBookList("ab1");
	profile.AddCollectBookList("ym1");
	// Here the newest comes last, unlike in the history. The repeated ym1 moves behind ab1.
	EXPECT_THAT(Stored().collectBookList, ElementsAre("ab1", "ym1"));
	profile.SetFirstBook("ym1");
	profile.SetFirstBook("ab1");
	EXPECT_EQ(Stored().firstPlayedBookId, "ym1");
	// Collecting a book again is announced again, but the refused second SetFirstBook sends
	// nothing.
	EXPECT_THAT(
		heard, ElementsAre("UpdateCollectData", "UpdateCollectData", "UpdateCollectData", "Analytics_Set_First_Book"));

	profile.SetLastEngagedBook("ym1");
	// The same book again is no second book; only a different one sets the mark.
	profile.SetLastEngagedBook("ym1");
	EXPECT_FALSE(Stored().secondBookOpen);
	profile.SetLastEngagedBook("ab1");
	EXPECT_TRUE(Stored().secondBookOpen);

	profile.SetBookVisibleInContinueSection("ym1", false);
	EXPECT_FALSE(profile.ShouldShowBookInContinueSection("ym1"));
	profile.SetBookVisibleInContinueSection("ym1", true);
	EXPECT_TRUE(profile.ShouldShowBookInContinueSection("ym1"));

	profile.AddHistoryBook("");
	profile.AddCollectBookList("");
	EXPECT_THAT(TakeProblems(), ElementsAre("[HistoryBook] bookId is wrong: ", "[CollectBook] bookId is wrong: "));
}

TEST_F(Playthrough_Profile, OnlyTheFirstTimeCounts)
{
	Proxy_Player_Playthrough_Progress profile(facade);
	profile.SetDeeplinkNetwork("first");
	profile.SetDeeplinkNetwork("second");
	EXPECT_EQ(Stored().DeeplinkNetwork, "first");
	// A name that was never set reads as the text "NULL", not as an empty string.
	EXPECT_EQ(profile.GetDeeplinkCampaignName(), "NULL");

	profile.LoggedEvent("tutorial");
	profile.LoggedEvent("tutorial");
	EXPECT_THAT(Stored().loggedEventIds, ElementsAre("tutorial"));
	EXPECT_THAT(TakeProblems(), ElementsAre("[Orvane] can not log same event: tutorial"));
}

TEST_F(Playthrough_Profile, CountsTheDays)
{
	Proxy_Player_Playthrough_Progress profile(facade);
	EXPECT_TRUE(profile.IsDailyFirstLogin());
	// Asking also records the login, so the second question on the same day gets the opposite
	// answer.
	EXPECT_FALSE(profile.IsDailyFirstLogin());
	EXPECT_FALSE(profile.IsNoviceTaskExpire());
	EXPECT_TRUE(profile.TryToBeginDay());
	EXPECT_FALSE(profile.TryToBeginDay());
	profile.OnSetCumulativeSigninNextDayTime();
	// Signing in twice on one day counts once.
	profile.OnSetCumulativeSigninNextDayTime();
	EXPECT_EQ(profile.CumulativeSigninDayNumber(), 1);
	profile.data.FlowersAdNumberViews = 4;
	profile.data.OpenBookSubscriptions = {"ym1"};

	Advance(3 * 3600); // It is midnight for the server, and afternoon for the phone.
	// The login day follows the device, which is at 15:00 on the same day. TryToBeginDay follows
	// the server, where 22:00 plus three hours is 01:00 on March 6th.
	EXPECT_FALSE(profile.IsDailyFirstLogin());
	EXPECT_TRUE(profile.TryToBeginDay());
	EXPECT_EQ(Stored().FlowersAdNumberViews, 0);
	EXPECT_THAT(Stored().OpenBookSubscriptions, ElementsAre());
	// The next midnight of the server, when the following day may begin.
	EXPECT_EQ(Stored().zeroPointTimer, Date::Of(2031, 3, 7));
	profile.OnSetCumulativeSigninNextDayTime();
	EXPECT_EQ(Stored().cumulativeSigninDayNumber, 2);
	// One for each TryToBeginDay that returned true; NewDay is sent under this name.
	EXPECT_THAT(heard, ElementsAre("ZeroPointExpire", "ZeroPointExpire"));

	SetDeviceUtcNow(Date::Of(2031, 1, 4));
	EXPECT_TRUE(profile.IsDailyFirstLogin());
	// Days with a login are counted, not the days between them.
	EXPECT_EQ(Stored().loginDayNum, 2);
	// The time limit is three days from noon on December 31st, which is noon on January 3rd.
	EXPECT_TRUE(profile.IsNoviceTaskExpire());

	// Both clocks were years ahead, and are right again.
	profile.data.loginTimer = profile.data.zeroPointTimer = profile.data.cumulativeSigninNextDayTime =
		Date::Of(2099, 1, 1);
	// Stored times far in the future would block every new day until 2099. They are dropped
	// instead, and the count of sign-ins starts again at 1.
	EXPECT_TRUE(profile.IsDailyFirstLogin());
	EXPECT_TRUE(profile.TryToBeginDay());
	profile.OnSetCumulativeSigninNextDayTime();
	EXPECT_EQ(profile.CumulativeSigninDayNumber(), 1);
	profile.data._frisetNoviceTaskTicks = Date::Of(2099, 1, 1);
	EXPECT_FALSE(profile.IsNoviceTaskExpire());
	// A limit further away than three days is set anew from the present.
	EXPECT_EQ(Stored()._frisetNoviceTaskTicks, DeviceUtcNow() + Days(3));

	// A clock that goes to and fro between two days brings no third one.
	Advance(24 * 3600);
	EXPECT_TRUE(profile.TryToBeginDay());
	profile.OnSetCumulativeSigninNextDayTime();
	EXPECT_EQ(profile.CumulativeSigninDayNumber(), 2);
	Get<Proxy_Time_Server>(facade).Start(Get<Proxy_Time_Server>(facade).GetUtcDateNow() - Days(1));
	// The server's clock is back on a day that was already used, so nothing begins, and the count
	// of 2 is kept.
	EXPECT_FALSE(profile.TryToBeginDay());
	EXPECT_FALSE(profile.CanSignIn());
	EXPECT_EQ(profile.CumulativeSigninDayNumber(), 2);
	// A missed day.
	Advance(3 * 24 * 3600);
	EXPECT_TRUE(profile.CanSignIn());
	// Call the last sign-in day 2. The clock went back to day 1 and then on to day 4, so day 3 was
	// missed and the series is at 0.
	EXPECT_EQ(profile.CumulativeSigninDayNumber(), 0);
}
