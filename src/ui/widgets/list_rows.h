#pragma once

#include "platform/scene/ui.h"

// Shows a list: one copy of the template for each item, replacing earlier ones.
//   ShowRows<List_Row>(goalList, goalRow, goals, [](auto& row, const VO_Goal& goal) { row.text.SetText(goal.name); });
template <typename Row>
void ShowRows(const Node& list, const Template& row, const auto& items, const auto& fill)
{
	for (const Node& old : list.Children())
		old.Destroy();
	for (const auto& item : items)
		fill(*Instantiate(row, list).Get<Row>(), item);
}

// The parts of the view type List_Row. An empty remark takes no room.
class List_Row : public Component
{
public:
	void Parts(View_Parts& parts) override;

	Button button;
	Text text;
	Text remark;
};
