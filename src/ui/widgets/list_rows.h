#pragma once

#include "platform/scene/scene.h"

// Shows a list: one copy of the template for each item, in place of those before.
//   ShowRows(goalList, goalRow, goals, [](Row_Goal& row, const VO_Goal& goal) { row.text.SetText(goal.name); });
template <typename Row, typename Item, typename Items>
void ShowRows(const Node& list, const Template& row, const Items& items, void (*fill)(Row&, const Item&))
{
	for (const Node& old : list.Children())
		old.Destroy();
	for (const Item& item : items)
		fill(*Instantiate(row, list).template Get<Row>(), item);
}
