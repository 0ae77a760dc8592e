#pragma once

#include "platform/scene/scene.h"

#include <algorithm>
#include <vector>

// A pool of copies of one template, for windows whose number of items changes: rewards, cards, options. Copies that
// aren't needed are switched off and used again, so that showing a list again creates nothing.
//   pool.ReleaseAll();
//   for (const auto& reward : rewards)
//   	pool.GetFirstAvailable()->Show(reward);
template <typename T>
class Pool_Template
{
public:
	// A component of the template, or the copy itself as Image, Text and so on.
	using Copy = Node::Found<T>;

	Pool_Template() = default;
	Pool_Template(Template source, const Node& parent, int capacity) : source(std::move(source)), parent(parent)
	{
		for (int i = 0; i < capacity; i++)
			Add(false);
	}

	// Returns the first unused copy, or a new one, and switches it on.
	Copy GetFirstAvailable()
	{
		std::erase_if(copies, [](const Copy& copy) { return !copy; });
		const auto isOff = [](const Copy& copy) { return !NodeOf(copy).IsActive(); };
		const auto found = std::ranges::find_if(copies, isOff);
		if (found == copies.end())
			return Add(true);
		NodeOf(*found).SetActive(true);
		return *found;
	}

	void Release(const Copy& copy)
	{
		if (std::ranges::find(copies, copy) != copies.end())
			NodeOf(copy).SetActive(false);
	}
	void ReleaseAll()
	{
		for (const Copy& copy : copies)
			NodeOf(copy).SetActive(false);
	}
	void SetAllToScaleOne()
	{
		for (const Copy& copy : copies)
			NodeOf(copy).SetScale(1);
	}

	// Those that are switched on, in the order in which they were made.
	std::vector<Copy> GetActiveTemplates() const
	{
		std::vector<Copy> active;
		std::ranges::copy_if(
			copies, std::back_inserter(active), [](const Copy& copy) { return NodeOf(copy).IsActive(); });
		return active;
	}

private:
	static Node NodeOf(const Copy& copy)
	{
		if constexpr (std::derived_from<Copy, Node>)
			return copy;
		else
			return copy ? copy->GetNode() : Node();
	}

	Copy Add(bool active) { return copies.emplace_back(Instantiate(source, parent, active).template Get<T>()); }

	Template source;
	Node parent;
	std::vector<Copy> copies;
};
