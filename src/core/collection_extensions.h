#pragma once

#include "platform/text.h"

#include <algorithm>
#include <string>
#include <string_view>
#include <type_traits>
#include <vector>

// What the features do with lists and maps beyond the standard algorithms.

inline bool ContainsIgnoreCase(const std::vector<std::string>& collection, std::string_view element)
{
	return std::ranges::any_of(collection, [&](const auto& other) { return EqualsIgnoreCase(other, element); });
}

// True when the element was added.
template <typename T>
bool AddIfNotPresent(std::vector<T>& list, const std::type_identity_t<T>& element)
{
	if (std::ranges::find(list, element) != list.end())
		return false;
	list.push_back(element);
	return true;
}

// What the second map changes in the first or adds to it.
template <typename Map>
Map CompareWith(const Map& origin, const Map& compared)
{
	Map changes;
	for (const auto& [key, value] : origin)
		if (const auto found = compared.find(key); found != compared.end() && found->second != value)
			changes.insert_or_assign(key, found->second);
	for (const auto& [key, value] : compared)
		if (!origin.contains(key))
			changes.insert_or_assign(key, value);
	return changes;
}

// The first map with every entry of the second.
template <typename Map>
Map MergeWith(Map originDictionary, const Map& anotherDictionary)
{
	for (const auto& [key, value] : anotherDictionary)
		originDictionary.insert_or_assign(key, value);
	return originDictionary;
}
