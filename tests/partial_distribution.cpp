/*
 * Checks that a player's number for a name is drawn once, saved, and compared with every share
 * asked for later.
 */
#include "core/config/partial_distribution.h"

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

	players.IsActiveWithDistribution("sale", 0.3f);
	const float number = players.data.partialDistributionData.at("sale");
	Proxy_Partial_Distribution later(facade);
	// A share that equals his number lets him in. The floor of 0.001 is for a drawn 0, because a
	// share of 0 lets nobody in.
	EXPECT_TRUE(later.IsActiveWithDistribution("sale", std::max(number, 0.001f)));
	EXPECT_FALSE(later.IsActiveWithDistribution("sale", number - 0.001f));
	EXPECT_EQ(later.data.partialDistributionData.at("sale"), number);
}
