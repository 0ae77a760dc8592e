#pragma once

#include "core/lists/collection_extensions.h"
#include "platform/data/field_marks.h"
#include "platform/data/ordered_map.h"

namespace Orvane::Util
{
// A map that a stored record can hold, which plain maps are left out of.
template <typename Key, typename Value>
struct SerializedDictionary
{
	Ordered_Map<Key, Value> entries;

	// The same as the file keeps it.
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
