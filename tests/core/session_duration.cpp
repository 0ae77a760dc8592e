/*
 * Checks how long a session is said to last: time in focus is added up, time away is left out, and
 * an absence of more than five minutes ends the session and sends its length. The fixture runs a
 * time server and gathers the lengths sent.
 */
#include "core/time/session_duration.h"

#include "core/notification_wait.h"
#include "core/time/time_server.h"
#include "engine_test.h"

using testing::ElementsAre, testing::HasSubstr, testing::IsEmpty;

namespace
{
struct Session_Duration : Engine_Test
{
	Facade facade;
	std::shared_ptr<Proxy_Time_Server> clock = std::make_shared<Proxy_Time_Server>(facade);
	std::vector<double> sessions;
	Observer_Notification observer{
		facade, {Proxy_Session_Duration::SessionDuration}, [this](const Notification& notification) {
			sessions.push_back(std::round(TotalSeconds(notification.Body<Time_Span>())));
		}};

	Session_Duration()
	{
		facade.RegisterProxy(clock);
		clock->Start(Date::Of(2030, 1, 1));
	}
	void Leave(Proxy_Session_Duration& session, double seconds)
	{
		session.SetFocus(false);
		Advance(seconds);
		session.SetFocus(true);
	}
};
}

TEST_F(Session_Duration, EndsAfterFiveMinutesElsewhere)
{
	Proxy_Session_Duration session(facade);
	Leave(session, 1000);
	session.Initialize();
	Advance(100);
	Leave(session, 240);
	// The 240 seconds away are too short to end the session, so it lasts 100 + 50 = 150 seconds.
	Advance(50);
	EXPECT_THAT(sessions, IsEmpty());
	Leave(session, 360);
	EXPECT_THAT(sessions, ElementsAre(150));
	Advance(20);
	Leave(session, 360);
	EXPECT_THAT(sessions, ElementsAre(150, 20));
}

TEST_F(Session_Duration, SurvivesTheProgram)
{
	// Each call makes a new proxy, as a new start of the program would, and it goes on from the
	// saved record. After 120 seconds away the 30 join the 100; the 600 end the session, which is
	// sent at the next start.
	const auto play = [&](double seconds, double away) {
		Proxy_Session_Duration session(facade);
		session.Initialize();
		Advance(seconds);
		session.SetFocus(false);
		Advance(away);
	};
	play(100, 120);
	play(30, 600);
	EXPECT_THAT(sessions, IsEmpty());
	play(10, 0);
	EXPECT_THAT(sessions, ElementsAre(130));
}

TEST_F(Session_Duration, WrongTimesDoNoHarm)
{
	Proxy_Session_Duration session(facade);
	session.Initialize();
	// Sets the clock back a day, so the session would last about -86400 seconds: this is logged,
	// not sent.
	clock->Start(Date::Of(2029, 12, 31));
	Leave(session, 360);
	EXPECT_THAT(sessions, IsEmpty());
	EXPECT_THAT(
		TakeProblems(), ElementsAre(HasSubstr("[Session duration] Session time with negative duration (-86400")));

	facade.RemoveProxy(Proxy_Time_Server::Name);
	session.SetFocus(false);
	EXPECT_THAT(TakeProblems(),
		ElementsAre(HasSubstr("[Orvane] Session duration proxy error. Facade = Facade,\nTime server = , "
							  "date = ,\nproxyData = VO_Session_Duration_Proxy,")));
}
