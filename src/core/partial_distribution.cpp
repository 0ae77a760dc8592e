#include "core/partial_distribution.h"

#include "platform/device.h"

void VO_Partial_Distribution::BeforeWriting()
{
	Keys.clear();
	Values.clear();
	for (const auto& [key, number] : partialDistributionData)
	{
		Keys.push_back(key);
		Values.push_back(number);
	}
}

void VO_Partial_Distribution::AfterReading()
{
	partialDistributionData.clear();
	for (std::size_t i = 0; i < std::min(Keys.size(), Values.size()); ++i)
		partialDistributionData[Keys[i]] = Values[i];
}

bool Proxy_Partial_Distribution::IsActiveWithDistribution(std::string_view key, float distribution)
{
	if (distribution <= 0 || distribution >= 1)
		return distribution >= 1;
	if (!data.partialDistributionData.contains(key))
	{
		data.partialDistributionData[key] = device::Random(0.f, 1.f);
		Save();
	}
	return data.partialDistributionData.at(key) <= distribution;
}
