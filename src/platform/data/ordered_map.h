#pragma once

#include <bit>
#include <cstdint>
#include <functional>
#include <initializer_list>
#include <stdexcept>
#include <string_view>
#include <type_traits>
#include <utility>
#include <vector>

// A map that keeps the order in which its keys were added, as JSON objects do. Iterate over it as over a std::map, but
// never change a key: its entry is then no longer found.
template <typename Key, typename Value>
class Ordered_Map
{
public:
	using key_type = Key;
	using mapped_type = Value;
	using value_type = std::pair<Key, Value>;

	Ordered_Map() = default;
	Ordered_Map(std::initializer_list<value_type> list)
	{
		for (const auto& [key, value] : list)
			insert_or_assign(key, value);
	}

	auto begin() { return entries.begin(); }
	auto end() { return entries.end(); }
	auto begin() const { return entries.begin(); }
	auto end() const { return entries.end(); }
	std::size_t size() const { return entries.size(); }
	bool empty() const { return entries.empty(); }

	auto find(const auto& key) { return begin() + Find(key); }
	auto find(const auto& key) const { return begin() + Find(key); }
	bool contains(const auto& key) const { return Find(key) < size(); }

	// The value under the key, or an error when there is none.
	const Value& at(const auto& key) const
	{
		const auto entry = find(key);
		if (entry == end())
			throw std::out_of_range("The map has no such key");
		return entry->second;
	}
	Value& at(const auto& key) { return const_cast<Value&>(std::as_const(*this).at(key)); }

	// The value under the key, made when there is none.
	Value& operator[](const auto& key)
	{
		const auto place = Find(key);
		if (place == size())
		{
			entries.emplace_back(Key(key), Value());
			Note(place);
		}
		return entries[place].second;
	}

	void insert_or_assign(const auto& key, Value value) { (*this)[key] = std::move(value); }

	// Whether the map had the key.
	bool erase(const auto& key)
	{
		const auto place = Find(key);
		if (place == size())
			return false;
		entries.erase(begin() + place);
		MakeIndex();
		return true;
	}

	void clear()
	{
		entries.clear();
		index.clear();
	}

	bool operator==(const Ordered_Map& other) const { return entries == other.entries; }

private:
	// Up to this many entries, a linear search is faster than hashing.
	static constexpr std::size_t few = 16;

	std::size_t Find(const auto& key) const
	{
		if (index.empty())
		{
			std::size_t place = 0;
			while (place < size() && !(entries[place].first == key))
				++place;
			return place;
		}
		for (auto slot = Hash(key);; ++slot)
		{
			const auto place = index[slot % index.size()];
			if (place == free || entries[place].first == key)
				return place == free ? size() : place;
		}
	}

	void Note(std::size_t place)
	{
		if (size() > few && size() * 2 > index.size())
			return MakeIndex();
		if (index.empty())
			return;
		auto slot = Hash(entries[place].first);
		while (index[slot % index.size()] != free)
			++slot;
		index[slot % index.size()] = static_cast<std::uint32_t>(place);
	}

	void MakeIndex()
	{
		index.assign(size() > few ? std::bit_ceil(size() * 4) : 0, free);
		for (std::size_t place = 0; place < size() && !index.empty(); ++place)
			Note(place);
	}

	static std::size_t Hash(const auto& key)
	{
		if constexpr (std::is_convertible_v<decltype(key), std::string_view>)
			return std::hash<std::string_view>()(key);
		else
			return std::hash<Key>()(key);
	}

	static constexpr std::uint32_t free = -1;
	std::vector<value_type> entries;
	// The hash table, which holds places in `entries`. Empty while there are few entries.
	std::vector<std::uint32_t> index;
};
