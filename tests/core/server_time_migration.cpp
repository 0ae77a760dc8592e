/*
 * Checks how a stored date taken from the phone's clock is carried over to server time.
 */
#include "core/time/server_time_migration.h"

#include "engine_test.h"

using namespace std::chrono_literals;

TEST_F(Engine_Test, DatesMoveFromThePhonesClockToTheServers)
{
	const Date server = Date::Of(2024, 5, 1);
	struct Case
	{
		Time_Span phoneIsAhead;
		Time_Span stored;
		Time_Span moved;
	};
	// The spans are offsets from the server's time. With the phone two hours ahead, +1h becomes
	// -1h; with it behind, -3h stays. A date later than the phone's own time becomes the server's.
	for (const auto& [phoneIsAhead, stored, moved] : {
			 Case{2h, 1h, -1h},
			 Case{2h, 3h, 0h},
			 Case{-2h, -3h, -3h},
			 Case{-2h, -1h, 0h},
			 Case{0h, -1h, -1h},
			 Case{0h, 1h, 0h},
		 })
		EXPECT_EQ(MoveToServerTime(server + stored, server, server + phoneIsAhead), server + moved);

	EXPECT_EQ(MoveToServerTime(Date(), server, server + 2h), Date());
	const Date early(1);
	EXPECT_EQ(MoveToServerTime(early, server, server + 2h), early);
	EXPECT_EQ(TakeProblems().size(), 1u);
}
