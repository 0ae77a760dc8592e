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
	// Places in List_Definitions::items, ascending.
	std::vector<int> items;
	// An empty list remembers what it held items of, so that LIST_ALL and LIST_INVERT still work.
	std::vector<int> origins;

	bool operator==(const List& other) const { return items == other.items; }
};

// What a story declares, and every operation that needs to know it.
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
	// Items are kept by number, then by the name of their list: the order in which a list is written and compared.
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
	// Each item gives way to the one whose number is that much higher; those without one drop out.
	List Moved(const List& list, int steps) const;
	List Union(const List& left, const List& right) const;
	List Without(const List& left, const List& right) const;
	List Common(const List& left, const List& right) const;
	bool Contains(const List& list, const List& part) const;
	// All of the left are above all of the right.
	bool IsGreater(const List& left, const List& right) const;
	// Neither the lowest nor the highest of the left is below that of the right.
	bool IsGreaterOrEqual(const List& left, const List& right) const;
	std::string Text(const List& list) const;

private:
	std::vector<std::string> lists;
	std::vector<Item> items;
	std::unordered_map<std::string, int> itemsByName;
};
}
