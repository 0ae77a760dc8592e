#pragma once

#include "platform/scene/recycling_list.h"

#include <functional>

// A ranking that scrolls: the podium, then a row for each place, of which only those in sight exist.
//	Scroll_View {
//		scroller: "Ranking_List"
//		property real podiumLength: 440
//		property real rowLength: 140
//		Template { objectName: "podium"; ... }
//		Template { objectName: "rankItem"; ... }
//	}
class Ranking_List : public Recycling_List, private List_Source
{
public:
	void Parts(View_Parts& parts) override;

	// The second function is told the place of a row, from 0.
	void Show(int newCount, std::function<void(const Node&)> podiumFiller,
		std::function<void(const Node&, std::size_t)> rowFiller);

private:
	int CellCount() override { return count + 1; }
	float CellSize(int index) override { return index == 0 ? podiumLength : rowLength; }
	Node FillCell(Recycling_List& list, int index) override;

	int count = 0;
	std::function<void(const Node&)> fillPodium;
	std::function<void(const Node&, std::size_t)> fillRow;
	Template podium;
	Template row;
	float podiumLength = 0;
	float rowLength = 0;
};
