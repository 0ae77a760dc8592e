/*
 * Draws one random number for each feature, saves it and compares it with the feature's share.
 */
#include "core/config/partial_distribution.h"

#include "core/made_at_start.h"
#include "platform/app/device.h"

static const Made_At_Start<Proxy_Partial_Distribution> partialDistribution;

bool Proxy_Partial_Distribution::IsActiveWithDistribution(std::string_view key, float distribution)
{
	// Shares at or beyond the ends need no draw, so nothing is stored for them.
	if (distribution <= 0 || distribution >= 1)
		return distribution >= 1;
	if (!data.partialDistributionData.contains(key))
	{
		data.partialDistributionData[key] = device::Random(0.f, 1.f);
		Save();
	}
	// A player who drew 0.3 is out at a share of 0.2 and in at 0.5, and stays in as the share
	// grows.
	return data.partialDistributionData.at(key) <= distribution;
}
