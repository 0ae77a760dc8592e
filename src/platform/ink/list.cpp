/*
 * Does the arithmetic of ink lists on indices into one table of all declared items. The table is
 * sorted by number, so ascending indices also mean ascending numbers, and the first and last item
 * of a list are its smallest and largest. Each operation relies on its operands being ascending
 * and keeps its result so. AddList() must have been called for the lists before SetItems(), which
 * sorts by their names too and fills the index that the lookups use.
 */
#include "platform/ink/list.h"

#include <algorithm>
#include <cstdint>
#include <iterator>
#include <tuple>

namespace ink
{
int List_Definitions::AddList(std::string name)
{
	lists.push_back(std::move(name));
	return int(lists.size()) - 1;
}

void List_Definitions::SetItems(std::vector<Item> declared)
{
	items = std::move(declared);
	// Equal numbers are ordered by list name and then item name, so the order of declaration
	// doesn't matter for items that differ in these.
	std::ranges::sort(items, {}, [this](const Item& item) {
		return std::tuple(item.number, std::string_view(lists[item.list]), std::string_view(item.name));
	});
	for (int item = 0; item < int(items.size()); ++item)
	{
		// Items can be found as "list.item" and by the short name alone.
		itemsByName.emplace(lists[items[item].list] + "." + items[item].name, item);
		itemsByName.emplace(items[item].name, item);
	}
}

int List_Definitions::FindList(std::string_view name) const
{
	const auto found = std::ranges::find(lists, name);
	return found == lists.end() ? none : int(found - lists.begin());
}

int List_Definitions::FindItem(std::string_view name) const
{
	const auto found = itemsByName.find(std::string(name));
	return found == itemsByName.end() ? none : found->second;
}

int List_Definitions::FindItem(int list, int number) const
{
	auto item = std::ranges::lower_bound(items, number, {}, &Item::number);
	// Several lists may use the same number, so the search passes their items until the right list
	// comes. If the number still matches after the loop, the list does too.
	while (item != items.end() && item->number == number && item->list != list)
		++item;
	return item != items.end() && item->number == number ? int(item - items.begin()) : none;
}

bool List_Definitions::Insert(std::string_view name, List& list) const
{
	const int item = FindItem(name);
	if (item == none)
		return false;
	// Inserting at the lower bound keeps the order and leaves out duplicates; an item that is
	// already there still counts as success.
	const auto place = std::ranges::lower_bound(list.items, item);
	if (place == list.items.end() || *place != item)
		list.items.insert(place, item);
	return true;
}

std::vector<int> List_Definitions::OriginsOf(const List& list) const
{
	// Stored origins count only for an empty list. Otherwise the items tell them, each list once.
	if (list.items.empty())
		return list.origins;
	std::vector<int> origins;
	for (const int item : list.items)
		if (std::ranges::find(origins, items[item].list) == origins.end())
			origins.push_back(items[item].list);
	return origins;
}

List List_Definitions::All(const List& list) const
{
	List all{{}, OriginsOf(list)};
	for (int item = 0; item < int(items.size()); ++item)
		if (std::ranges::find(all.origins, items[item].list) != all.origins.end())
			all.items.push_back(item);
	return all;
}

List List_Definitions::Inverted(const List& list) const
{
	return Without(All(list), list);
}

List List_Definitions::Range(const List& list, int from, int to) const
{
	List range{{}, OriginsOf(list)};
	// Both bounds belong to the range, and a lower bound above the upper one gives an empty list
	// that still knows its origins.
	std::ranges::copy_if(list.items, std::back_inserter(range.items),
		[&](int item) { return items[item].number >= from && items[item].number <= to; });
	return range;
}

List List_Definitions::Moved(const List& list, int steps) const
{
	List moved{{}, OriginsOf(list)};
	for (const int item : list.items)
	{
		// The sum is made in 64 bits, so it can't overflow, and one that doesn't fit an int finds
		// no item.
		const auto number = std::int64_t(items[item].number) + steps;
		const int next = number == int(number) ? FindItem(items[item].list, int(number)) : none;
		// Items that would leave their list fall out: with items 1 to 3, moving 2 and 3 by one
		// step leaves only 3.
		if (next != none)
			moved.items.push_back(next);
	}
	// Two items of one list with the same number arrive at the same item, so duplicates must go,
	// and unique() finds them only when sorted.
	std::ranges::sort(moved.items);
	const auto repeated = std::ranges::unique(moved.items);
	moved.items.erase(repeated.begin(), repeated.end());
	return moved;
}

List List_Definitions::Union(const List& left, const List& right) const
{
	// The origins of the left side matter only if the result is empty; otherwise OriginsOf() takes
	// them from the items.
	List all{{}, OriginsOf(left)};
	std::ranges::set_union(left.items, right.items, std::back_inserter(all.items));
	return all;
}

List List_Definitions::Without(const List& left, const List& right) const
{
	List rest{{}, OriginsOf(left)};
	std::ranges::set_difference(left.items, right.items, std::back_inserter(rest.items));
	return rest;
}

List List_Definitions::Common(const List& left, const List& right) const
{
	List common{{}, OriginsOf(left)};
	std::ranges::set_intersection(left.items, right.items, std::back_inserter(common.items));
	return common;
}

bool List_Definitions::Contains(const List& list, const List& part) const
{
	// An empty part is contained in no list, although includes() alone would say yes.
	return !part.items.empty() && std::ranges::includes(list.items, part.items);
}

bool List_Definitions::IsGreater(const List& left, const List& right) const
{
	if (left.items.empty() || right.items.empty())
		return !left.items.empty();
	// The smallest on the left must exceed the largest on the right: 3, 4 is greater than 1, 2,
	// but 2, 4 is not. Any list with items is greater than an empty one.
	return items[left.items.front()].number > items[right.items.back()].number;
}

bool List_Definitions::IsGreaterOrEqual(const List& left, const List& right) const
{
	if (left.items.empty() || right.items.empty())
		return !left.items.empty();
	// Here smallest is compared with smallest and largest with largest, so lists may overlap: 2, 4
	// passes against 1, 2.
	return items[left.items.front()].number >= items[right.items.front()].number &&
		   items[left.items.back()].number >= items[right.items.back()].number;
}

std::string List_Definitions::Text(const List& list) const
{
	std::string text;
	// Names come in ascending order of their numbers and without their list, so equal names from
	// two lists look the same.
	for (const int item : list.items)
		text += (text.empty() ? "" : ", ") + items[item].name;
	return text;
}
}
