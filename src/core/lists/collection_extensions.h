#pragma once

#include "platform/data/text.h"

#include <algorithm>
#include <cstdint>
#include <string>
#include <string_view>
#include <type_traits>
#include <vector>

// Helpers for lists, maps, texts and numbers beyond the standard algorithms.

template <typename T>
bool Contains(const std::vector<T>& list, const auto& element)
{
	return std::ranges::find(list, element) != list.end();
}

inline bool ContainsIgnoreCase(const std::vector<std::string>& collection, std::string_view element)
{
	return std::ranges::any_of(collection, [&](const auto& other) { return EqualsIgnoreCase(other, element); });
}

// Leaves out the excluded texts, ignoring letter case.
inline std::vector<std::string> Except(std::vector<std::string> texts, const std::vector<std::string>& excludedStrings)
{
	std::erase_if(texts, [&](const auto& text) { return ContainsIgnoreCase(excludedStrings, text); });
	return texts;
}

// True when the element was added.
template <typename T>
bool AddIfNotPresent(std::vector<T>& list, const std::type_identity_t<T>& element)
{
	if (Contains(list, element))
		return false;
	list.push_back(element);
	return true;
}

// The entries of the second map that the first one lacks or has with another value.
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

// The first map with every entry of the second, which replaces one with the same key.
template <typename Map>
Map MergeWith(Map originDictionary, const Map& anotherDictionary)
{
	for (const auto& [key, value] : anotherDictionary)
		originDictionary.insert_or_assign(key, value);
	return originDictionary;
}

// A map as two lists, which storage files can hold, and back: a key without a value gets lost.
template <typename Map, typename Key, typename Value>
void ToLists(const Map& map, std::vector<Key>& keys, std::vector<Value>& values)
{
	keys.clear();
	values.clear();
	for (const auto& [key, value] : map)
	{
		keys.push_back(key);
		values.push_back(value);
	}
}
template <typename Map, typename Key, typename Value>
void FromLists(Map& map, const std::vector<Key>& keys, const std::vector<Value>& values)
{
	map = {};
	for (std::size_t i = 0; i < std::min(keys.size(), values.size()); ++i)
		map.insert_or_assign(keys[i], values[i]);
}

// Servers write 0 for a text that they don't have.
inline bool CheckStringEmpty(std::string_view text)
{
	return text.empty() || text == "0";
}

// The sum of the first n numbers of a, a + d, a + 2d and so on.
constexpr std::int64_t GetArithmeticalProgression(std::int64_t a, std::int64_t d, std::int64_t n)
{
	return n * (2 * a + (n - 1) * d) / 2;
}
