#pragma once

#include "platform/scene/scroll.h"
#include "platform/scene/tween.h"

#include <memory>

class Recycling_List;

// Provides the cells of a recycling list. One source may serve several lists. Once it is destroyed, they get no new
// cells.
class List_Source
{
public:
	virtual int CellCount() = 0;
	// The cell's length along the list, in units.
	virtual float CellSize(int index) = 0;
	// Returns a cell that was taken from the list with TakeCell and filled for this index.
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
	// Free space before the first and after the last cell of a list that doesn't loop.
	float roomBefore = 0;
	float roomBehind = 0;

	void SetSource(List_Source* source);
	// Gets everything from the source again. Start says how far to scroll, from 0 at the first cell to 1 at the end.
	void Reload(float start = 0);
	// Returns an unused cell of this template, or a new copy of it.
	Node TakeCell(const Template& cell);

	// Scrolls a cell to the window's beginning; a looping list goes the shorter way. The player can't drag the list
	// meanwhile. Another jump replaces this one, whose onComplete then never runs.
	void JumpTo(int index, std::function<void()> onComplete = {}, double seconds = 0.25);
	bool IsJumping() const { return jump.IsPlaying(); }
	// How far the list is scrolled, and where a cell begins and ends, both measured from the beginning of the content.
	float ScrollPosition() const;
	float CellStart(int index) const;
	float CellEnd(int index) const;
	// The listener gets true when the player begins to drag the list and false when he lets go. A turn of the mouse
	// wheel counts as a short drag.
	void OnDrag(std::function<void(bool)> listener) { dragListeners.push_back(std::move(listener)); }

	void Parts(View_Parts& parts) override;
	void Created() override;
	void LateUpdate() override;
	bool DragBegan(const Touch& touch) override;
	void DragEnded(const Touch& touch) override;
	void Wheeled(const Touch& touch) override;

private:
	// The content of a looping list repeats the cells in several rounds. A place is the number of a cell counted
	// through all rounds.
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
	// Whether the list begins on the right: a horizontal one in a language that is read from right to left.
	bool isFromRight = false;
	std::weak_ptr<List_Source*> source;
	// Where each cell ends, measured from the beginning of its round.
	std::vector<float> ends;
	int rounds = 1;
	std::vector<Cell> cells;
	Tween jump;
	std::vector<std::function<void(bool)>> dragListeners;
};
