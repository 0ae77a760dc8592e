#pragma once

#include "core/lists/collection_extensions.h"
#include "platform/data/field_marks.h"
#include "platform/data/ordered_map.h"

namespace Orvane::Util
{
// A map for records in storage files, which leave out plain maps.
template <typename Key, typename Value>
struct SerializedDictionary
{
	Ordered_Map<Key, Value> entries;

	// The same entries as the file stores them.
	std::vector<Key> keyData;
	std::vector<Value> valueData;

	void BeforeWriting() { ToLists(entries, keyData, valueData); }
	void AfterReading() { FromLists(entries, keyData, valueData); }

	static void Fields(auto&& field, auto& record)
	{
		field("entries", record.entries, not_stored);
		field("keyData", record.keyData);
		field("valueData", record.valueData);
	}
};
}
