/*
 * Checks three ways of listening for notifications: a wait on a facade for one name, an observer
 * that hears while it is in scope, and a receiver that waits for one of several names. The tests
 * step time with Advance before they look whether a wait is done.
 */
#include "core/notification_wait.h"

#include "engine_test.h"

struct Notification_Wait : Engine_Test
{
	Facade facade;
};

TEST_F(Notification_Wait, EndsWithTheFirstOneAfterTheCall)
{
	facade.SendNotification("StoreClosed", 1);
	const auto wait = WaitForNotification(facade, "StoreClosed");
	Advance(1 / 60.);
	EXPECT_FALSE(wait.IsDone());
	facade.SendNotification("StoreClosed", 2);
	facade.SendNotification("StoreClosed", 3);
	Advance(1 / 60.);
	ASSERT_TRUE(wait.IsDone());
	EXPECT_EQ(wait.Result().Body<int>(), 2);
}

TEST_F(Notification_Wait, ObserverHearsWhileItLives)
{
	std::vector<std::string> heard;
	{
		const Observer_Notification observer(facade, {"Opened", "Closed"},
			[&](const Notification& notification) { heard.emplace_back(notification.name); });
		for (const char* name : {"Opened", "Other", "Closed"})
			facade.SendNotification(name);
	}
	facade.SendNotification("Opened");
	EXPECT_THAT(heard, testing::ElementsAre("Opened", "Closed"));
}

TEST_F(Notification_Wait, TheFirstOfSeveralCountsForAMinute)
{
	Helper_Notification_Receiver receiver;
	const auto tell = [&](const char* name) { receiver.HandleNotification(Notification(name)); };
	// The next call takes the receiver over: "Opened" no longer ends this wait, which runs out
	// after a minute (59 + 0.1 + 1 = 60.1 seconds) with no name.
	const auto forgotten = receiver.WaitWhileAnyNotificationReceived({"Opened"});
	const auto wait = receiver.WaitWhileAnyNotificationReceived({"Closed", "Failed"});
	Advance(59);
	// "FAILED" fits "Failed" whatever the case, and the result is the name as it was sent.
	for (const char* name : {"Opened", "FAILED", "Closed"})
		tell(name);
	Advance(0.1);
	ASSERT_TRUE(wait.IsDone());
	EXPECT_EQ(wait.Result(), "FAILED");
	EXPECT_FALSE(forgotten.IsDone());
	Advance(1);
	ASSERT_TRUE(forgotten.IsDone());
	EXPECT_EQ(forgotten.Result(), std::nullopt);
}
