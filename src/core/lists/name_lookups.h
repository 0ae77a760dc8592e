#pragma once

#include "core/logger.h"
#include "platform/data/text.h"
#include "platform/scene/picture.h"
#include "platform/scene/world.h"

#include <algorithm>
#include <string>
#include <vector>

// These functions find an entry by its name in a list of pictures, records, nodes or components. They return an empty
// handle when there is none.

inline std::string NameOf(const Picture& picture)
{
	return picture.Name();
}
inline std::string NameOf(const Node& node)
{
	return node.Name();
}
std::string NameOf(const auto& record)
	requires requires { record.name; }
{
	return record.name;
}
template <typename T>
std::string NameOf(const Ref<T>& component)
{
	return component ? component->GetNode().Name() : "";
}

template <typename T>
T FindFirst(const std::vector<T>& list, auto&& matches)
{
	const auto found = std::ranges::find_if(list, matches);
	return found == list.end() ? T() : *found;
}

template <typename T>
T GetByName(const std::vector<T>& list, std::string_view name)
{
	return FindFirst(list, [name](const T& one) { return one && NameOf(one) == name; });
}
// Ignores letter case.
template <typename T>
T GetWithName(const std::vector<T>& list, std::string_view name)
{
	return FindFirst(list, [name](const T& one) { return one && EqualsIgnoreCase(NameOf(one), name); });
}
template <typename T>
T GetWithNameContaining(const std::vector<T>& list, std::string_view part)
{
	return FindFirst(list, [part](const T& one) { return one && NameOf(one).find(part) != std::string::npos; });
}

// The first component whose own node is inactive.
template <typename T>
Ref<T> GetFirstInactiveOrNull(const std::vector<Ref<T>>& list)
{
	return FindFirst(list, [](const Ref<T>& one) { return one && !one->GetNode().IsActive(); });
}

// Looks the name up in a map whose keys are in lower case. A missing one is logged.
template <typename Map>
typename Map::mapped_type GetWithCaseInsensitiveNameOrNull(const Map& map, std::string_view name)
{
	const std::string key = Culture().ToLower(name);
	const auto found = map.find(key);
	if (found != map.end())
		return found->second;
	Logger_Orvane::LogError("No object with name found: " + key);
	return {};
}

// A list with the same look-ups, for a feature that keeps and fills it.
template <typename T>
class Map_String_To_Component
{
public:
	std::vector<T> values;

	T Get(std::string_view key) const { return GetByName(values, key); }
	T operator[](std::string_view key) const { return Get(key); }
	bool Contains(std::string_view key) const { return bool(Get(key)); }
	void Add(const T& value) { values.push_back(value); }
	// Does nothing when the value is already in the list.
	void Set(const T& value)
	{
		if (std::ranges::find(values, value) == values.end())
			Add(value);
	}
};

using SpritesMap = Map_String_To_Component<Sprite>;
