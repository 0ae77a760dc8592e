/*
 * Lays a ranking out as a scrolling list whose first cell is the podium; Show keeps the fillers,
 * and FillCell calls them for the cells in demand.
 */
#include "social/ranking_list.h"

#include "platform/scene/view.h"

static const Component_Class<Ranking_List> registered;

void Ranking_List::Parts(View_Parts& parts)
{
	Recycling_List::Parts(parts);
	parts("podium", podium);
	parts("rankItem", row);
	parts.Value("podiumLength", podiumLength);
	parts.Value("rowLength", rowLength);
}

void Ranking_List::Show(int newCount, std::function<void(const Node&)> podiumFiller,
	std::function<void(const Node&, std::size_t)> rowFiller)
{
	count = newCount;
	fillPodium = std::move(podiumFiller);
	fillRow = std::move(rowFiller);
	SetSource(this);
}

Node Ranking_List::FillCell(Recycling_List&, int index)
{
	// Cell 0 is the podium, so cell 1 is row 0.
	const Node cell = TakeCell(index == 0 ? podium : row);
	if (index == 0)
		fillPodium(cell);
	else
		fillRow(cell, std::size_t(index) - 1);
	return cell;
}
