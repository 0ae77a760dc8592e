#pragma once

#include <string>
#include <string_view>
#include <unordered_map>
#include <vector>

// Lists of ink: sets of named items, each with a number in the list that declares it.
namespace ink
{
constexpr int none = -1;

struct List
{
	// Indexes into List_Definitions::items, ascending.
	std::vector<int> items;
	// For an empty list, the lists whose items it held, so that LIST_ALL and LIST_INVERT still work.
	std::vector<int> origins;

	bool operator==(const List& other) const { return items == other.items; }
};

// The lists that a story declares, and every operation that needs to know them.
class List_Definitions
{
public:
	struct Item
	{
		std::string name;
		int list = none;
		int number = 0;
	};

	int AddList(std::string name);
	// Items are sorted by number, then by the name of their list: the order in which a list is written and compared.
	void SetItems(std::vector<Item> items);

	// By its name, or for an item also by "list.item"; none when there is nothing of that name.
	int FindList(std::string_view name) const;
	int FindItem(std::string_view name) const;
	int FindItem(int list, int number) const;
	const Item& ItemAt(int item) const { return items[item]; }
	const std::string& ListName(int list) const { return lists[list]; }

	// Puts an item into a list by its name; false when there is no such item.
	bool Insert(std::string_view item, List& list) const;
	std::vector<int> OriginsOf(const List& list) const;
	// All items of the lists that this one holds items of.
	List All(const List& list) const;
	List Inverted(const List& list) const;
	List Range(const List& list, int from, int to) const;
	// Replaces each item by the one whose number is higher by `steps`. Items for which there is none drop out.
	List Moved(const List& list, int steps) const;
	List Union(const List& left, const List& right) const;
	List Without(const List& left, const List& right) const;
	List Common(const List& left, const List& right) const;
	bool Contains(const List& list, const List& part) const;
	// Whether all items on the left are above all items on the right.
	bool IsGreater(const List& left, const List& right) const;
	// Whether neither the lowest nor the highest item on the left is below that on the right.
	bool IsGreaterOrEqual(const List& left, const List& right) const;
	std::string Text(const List& list) const;

private:
	std::vector<std::string> lists;
	std::vector<Item> items;
	std::unordered_map<std::string, int> itemsByName;
};
}
