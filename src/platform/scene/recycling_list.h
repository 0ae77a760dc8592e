#pragma once

#include "platform/scene/scroll.h"
#include "platform/scene/tween.h"

#include <memory>

class Recycling_List;

// What a recycling list shows. One source may serve several lists; a source that is gone shows no more cells.
class List_Source
{
public:
	virtual int CellCount() = 0;
	// Along the list, in units.
	virtual float CellSize(int index) = 0;
	// A cell that was taken from the list with TakeCell, filled for this index.
	virtual Node FillCell(Recycling_List& list, int index) = 0;

protected:
	~List_Source() = default;

private:
	friend class Recycling_List;
	const std::shared_ptr<List_Source*> link = std::make_shared<List_Source*>(this);
};

// A scroll view that makes only the cells that are in sight and uses them again: for long lists and for carousels.
//   Scroll_View { scroller: "Recycling_List"; horizontal: true; vertical: false; property bool loops: true }
class Recycling_List : public Scroll_View
{
public:
	// Whether the first cell follows the last one.
	bool loops = false;
	float spacing = 0;
	// Left free before the first cell and behind the last one of a list that doesn't loop.
	float roomBefore = 0;
	float roomBehind = 0;

	void SetSource(List_Source* source);
	// Asks the source for everything anew and begins at a part of the way, where 0 is the first cell.
	void Reload(float start = 0);
	// A cell that is out of use, or a new copy of the template.
	Node TakeCell(const Template& cell);

	// Moves a cell to the beginning of the window, in a loop by the shorter way. The finger can't interfere; another
	// jump takes the place of this one, whose completion then never runs.
	void JumpTo(int index, std::function<void()> onComplete = {}, double seconds = 0.25);
	bool IsJumping() const { return jump.IsPlaying(); }
	// How far the window has moved from the beginning of the content, and where a cell begins and ends there.
	float ScrollPosition() const;
	float CellStart(int index) const;
	float CellEnd(int index) const;
	// The player began to drag the list, or let go of it. A turn of the wheel is a short drag.
	void OnDrag(std::function<void(bool)> listener) { dragListeners.push_back(std::move(listener)); }

	void Parts(View_Parts& parts) override;
	void Created() override;
	void LateUpdate() override;
	bool DragBegan(const Touch& touch) override;
	void DragEnded(const Touch& touch) override;
	void Wheeled(const Touch& touch) override;

private:
	// A loop shows its cells several times in a row. Places count through all the rounds.
	struct Cell
	{
		Node node;
		const void* source = nullptr;
		int place = -1;
	};
	int Count() const { return int(ends.size()); }
	int HomeRound() const { return rounds / 2; }
	float RoundLength() const { return ends.empty() ? 0 : ends.back() + spacing; }
	float PlaceStart(int place) const;
	float HiddenLength() const;
	Vec2 Along(float length) const;
	void ScrollTo(float position);
	void ComeHome();
	void ShowCells();
	void PutCell(Cell& cell, int place);
	void TellDrag(bool began);

	float Vec2::* axis = &Vec2::y;
	// A list that moves sideways begins where the player begins to read.
	bool isFromRight = false;
	std::weak_ptr<List_Source*> source;
	// Where each cell ends in a round.
	std::vector<float> ends;
	int rounds = 1;
	std::vector<Cell> cells;
	Tween jump;
	std::vector<std::function<void(bool)>> dragListeners;
};
