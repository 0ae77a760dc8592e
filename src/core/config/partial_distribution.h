#pragma once

#include "core/lists/collection_extensions.h"
#include "core/storage/storage_file.h"
#include "platform/data/ordered_map.h"

// For each feature that only some of the players get, the player's own number from 0 to 1.
struct VO_Partial_Distribution
{
	Ordered_Map<std::string, float> partialDistributionData;

	// The same data as the file stores it.
	std::vector<std::string> Keys;
	std::vector<float> Values;

	void BeforeWriting() { ToLists(partialDistributionData, Keys, Values); }
	void AfterReading() { FromLists(partialDistributionData, Keys, Values); }

	static void Fields(auto&& field, auto& record)
	{
		field("partialDistributionData", record.partialDistributionData, in_snapshot);
		field("Keys", record.Keys);
		field("Values", record.Values);
	}
};

// Decides by chance whether the player gets a feature, once and for all: when a feature's share grows, those who have
// it keep it.
class Proxy_Partial_Distribution : public Proxy_Storage_File<VO_Partial_Distribution>
{
public:
	static constexpr char Name[] = "Proxy_Partial_Distribution";
	explicit Proxy_Partial_Distribution(Facade& facade) : Proxy_Storage_File(Name, facade, {.file = "partdist"}) {}

	// The distribution is the share of the players, from 0 to 1.
	bool IsActiveWithDistribution(std::string_view key, float distribution);
};
