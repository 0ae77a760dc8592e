/*
 * Checks that a player gets one number per distribution name, that it is saved and that a later
 * proxy reads the same one. A share of 0 or 1 is answered without a number.
 */
#include "core/config/partial_distribution.h"

#include "core/notification_wait.h"
#include "engine_test.h"

using Partial_Distribution = Engine_Test;

TEST_F(Partial_Distribution, APlayerKeepsHisNumber)
{
	Facade facade;
	const std::string path = DataPath({"partdist"});
	Proxy_Partial_Distribution players(facade);
	EXPECT_FALSE(players.IsActiveWithDistribution("sale", 0));
	EXPECT_TRUE(players.IsActiveWithDistribution("sale", 1));
	EXPECT_FALSE(FileExists(path)) << "nothing to draw";

	int cloudSaves = 0;
	const Observer_Notification cloud(
		facade, {Config_Synchronization_Request::SynchronizeGameState}, [&](const Notification& notification) {
			cloudSaves += notification.Body<Config_Synchronization_Request>().important;
		});
	// The first call draws and saves the number, the second reuses it, hence one important save.
	players.IsActiveWithDistribution("sale", 0.3f);
	players.IsActiveWithDistribution("sale", 0.7f);
	EXPECT_EQ(cloudSaves, 1);
	const float number = players.data.partialDistributionData.at("sale");
	Proxy_Partial_Distribution later(facade);
	// A share equal to the number still counts as active; the lower bound keeps it above 0, which
	// would be inactive.
	EXPECT_TRUE(later.IsActiveWithDistribution("sale", std::max(number, 0.001f)));
	EXPECT_FALSE(later.IsActiveWithDistribution("sale", number - 0.001f));
	EXPECT_EQ(later.data.partialDistributionData.at("sale"), number);
}
