/*
 * Scrolls through the cells of a source while keeping nodes only for those in sight. Reload
 * measures the cells, and positions are derived from these measures. Places number the cells
 * through all rounds of a looping list, so a place modulo Count() is the index in the source.
 * After each scroll step, ShowCells frees the cells that have left the window and has the source
 * fill the new ones, with nodes that it gets from TakeCell.
 */
#include "platform/scene/recycling_list.h"

#include "platform/app/errors.h"
#include "platform/scene/ui.h"
#include "platform/scene/view.h"

#include <algorithm>
#include <cmath>

namespace
{
const Component_Class<Recycling_List> registered;
}

void Recycling_List::Parts(View_Parts& parts)
{
	Scroll_View::Parts(parts);
	axis = horizontal ? &Vec2::x : &Vec2::y;
	parts.Value("loops", loops);
	parts.Value("spacing", spacing);
	parts.Value("roomBefore", roomBefore);
	parts.Value("roomBehind", roomBehind);
}

void Recycling_List::Created()
{
	isFromRight = horizontal && ReadsFromRight();
	if (!content)
	{
		// As broad as the window.
		const float start = isFromRight ? 1 : 0;
		// Anchors and pivot share the edge where reading starts: left, right or top. An anchored
		// position of 0 therefore shows the beginning.
		content = NewNode("content", GetNode());
		content.SetAnchorMin(horizontal ? Vec2{start, 0} : Vec2{0, 1});
		content.SetAnchorMax(horizontal ? Vec2{start, 1} : Vec2{1, 1});
		content.SetPivot(horizontal ? Vec2{start, 0.5f} : Vec2{0.5f, 1});
	}
	Scroll_View::Created();
}

void Recycling_List::SetSource(List_Source* to)
{
	// The list holds a link that can expire and locks it before each use. Without a source, Reload
	// leaves the list empty.
	source = to ? to->link : nullptr;
	Reload();
}

// The start is a fraction: of one round in a looping list, otherwise of the length that doesn't
// fit the window, so that 1 shows the end.
void Recycling_List::Reload(float start)
{
	jump.Kill();
	Stop();
	for (Cell& cell : cells)
	{
		// A place of -1 marks a cell as free. Its node is kept and filled again later.
		cell.place = -1;
		cell.node.SetActive(false);
	}
	ends.clear();
	if (const auto link = source.lock())
		for (int i = 0, count = (*link)->CellCount(); i < count; ++i)
			ends.push_back(RoundLength() + (*link)->CellSize(i));

	// Enough rounds for a drag over the whole screen and back.
	const Vec2 screen = SceneRoot().Size();
	const float reach = 2 * std::max(screen.x, screen.y);
	// The number is odd, so that as many rounds lie before the middle one as behind it. A reach of
	// 4000 with rounds of 1500 gives 2 * 3 + 1 = 7.
	rounds = loops && RoundLength() > 0 ? 2 * int(std::ceil(reach / RoundLength())) + 1 : 1;
	const float around = loops ? 0 : roomBefore + roomBehind - spacing;
	const float length = std::max(0.f, RoundLength() * float(rounds) + around);
	// This comes before scrolling, because HiddenLength reads the size of the content.
	horizontal ? content.SetWidth(length) : content.SetHeight(length);
	const float way = loops ? RoundLength() : HiddenLength();
	ScrollTo((loops ? PlaceStart(HomeRound() * Count()) : 0) + start * way);
	ShowCells();
}

float Recycling_List::PlaceStart(int place) const
{
	if (ends.empty())
		return 0;
	// With a first cell of 100 and a spacing of 10, index 1 starts at 110 in its round. The place
	// after the last one is valid too: ShowCells asks for it to learn where the last one stops.
	const int index = place % Count();
	const float inRound = index == 0 ? 0 : ends[std::size_t(index) - 1] + spacing;
	return (loops ? 0 : roomBefore) + float(place / Count()) * RoundLength() + inRound;
}

float Recycling_List::CellStart(int index) const
{
	return index >= 0 && index < Count() ? PlaceStart(HomeRound() * Count() + index) : 0;
}

float Recycling_List::CellEnd(int index) const
{
	if (index < 0 || index >= Count())
		return 0;
	return CellStart(0) + ends[std::size_t(index)];
}

// The movement of the content when the list is scrolled forward by this length.
Vec2 Recycling_List::Along(float length) const
{
	return horizontal ? Vec2{isFromRight ? length : -length, 0} : Vec2{0, length};
}

float Recycling_List::ScrollPosition() const
{
	const Vec2 position = content.AnchoredPosition();
	// Along(1) is 1 or -1 on the scrolling axis and 0 on the other, so this picks the right
	// coordinate and undoes its sign.
	return Along(1).x * position.x + Along(1).y * position.y;
}

void Recycling_List::ScrollTo(float position)
{
	ShiftContent(Along(position - ScrollPosition()));
}

void Recycling_List::LateUpdate()
{
	Scroll_View::LateUpdate();
	// A jump runs towards a fixed position of the content, so a shift by whole rounds has to wait
	// until it is over.
	if (loops && !IsDragging() && !jump.IsPlaying())
		ComeHome();
	ShowCells();
}

// Goes back into the middle round, where everything looks the same.
void Recycling_List::ComeHome()
{
	if (RoundLength() <= 0)
		return;
	const int away = int(std::floor(ScrollPosition() / RoundLength())) - HomeRound();
	if (away == 0)
		return;
	ScrollTo(ScrollPosition() - float(away) * RoundLength());
	// The cells move back by as many rounds as the content and aren't filled again, so the picture
	// stays the same.
	for (Cell& cell : cells)
		if (cell.place >= 0)
			PutCell(cell, cell.place - away * Count());
}

void Recycling_List::ShowCells()
{
	const float from = ScrollPosition();
	const float to = from + GetNode().Size().*axis;
	const auto isInSight = [&](int place) {
		return place >= 0 && place < rounds * Count() && PlaceStart(place) < to && PlaceStart(place + 1) > from;
	};
	// Cells are freed before new ones are filled, so that their nodes can be used again in the
	// same pass.
	for (Cell& cell : cells)
		if (cell.place >= 0 && !isInSight(cell.place))
		{
			cell.place = -1;
			cell.node.SetActive(false);
		}

	const auto link = source.lock();
	for (int place = 0; link && place < rounds * Count(); ++place)
	{
		if (!isInSight(place) || std::ranges::count(cells, place, &Cell::place))
			continue;
		Guarded([&] {
			const Node node = (*link)->FillCell(*this, place % Count());
			const auto cell = std::ranges::find(cells, node, &Cell::node);
			// A node that didn't come from TakeCell belongs to no cell and is left alone.
			if (cell != cells.end())
				PutCell(*cell, place);
		});
	}
}

void Recycling_List::PutCell(Cell& cell, int place)
{
	cell.place = place;
	// Replaces only the coordinate on the scrolling axis. The other one stays as the template has
	// it.
	const auto at = [this](Vec2 point, float end) {
		point.*axis = end;
		return point;
	};
	const float end = horizontal && !isFromRight ? 0 : 1;
	const Node& node = cell.node;
	node.SetAnchorMin(at(node.AnchorMin(), end));
	node.SetAnchorMax(at(node.AnchorMax(), end));
	node.SetPivot(at(node.Pivot(), end));
	const int index = place % Count();
	// Both anchors are now at the same point of the axis, so the size delta is the length itself.
	node.SetSizeDelta(at(node.SizeDelta(), CellEnd(index) - CellStart(index)));
	// Cells lie opposite to the way the content moves: in a vertical list, a start of 110 gives y
	// = -110.
	node.SetAnchoredPosition(at(node.AnchoredPosition(), -(Along(PlaceStart(place)).*axis)));
	node.SetActive(true);
}

Node Recycling_List::TakeCell(const Template& wanted)
{
	// A free cell is reused only for the same template. It stays free until PutCell gives it a
	// place, so a second call before that can return the same node.
	const auto free = std::ranges::find_if(
		cells, [&](const Cell& cell) { return cell.place < 0 && cell.source == wanted.GetSource() && cell.node; });
	if (free != cells.end())
		return free->node;
	cells.push_back({Instantiate(wanted, content), wanted.GetSource()});
	return cells.back().node;
}

void Recycling_List::JumpTo(int index, std::function<void()> onComplete, double seconds)
{
	jump.Kill();
	Stop();
	const float now = ScrollPosition();
	float target = index >= 0 && index < Count() ? CellStart(index) : now;
	// When both ways are equally long, the list moves forward.
	constexpr float tie = 0.501f;
	// Chooses the round in which the cell is nearest. With rounds of 1000, going from 1000 to 1900
	// gives floor(-0.9 + 0.501) = -1, so the list moves back to 900.
	if (loops && RoundLength() > 0)
		target += std::floor((now - target) / RoundLength() + tie) * RoundLength();
	else
		target = std::clamp(target - roomBefore, 0.f, HiddenLength());
	const Vec2 position = content.AnchoredPosition() + Along(target - now);
	jump = TweenTo(content, &Node::AnchoredPosition, &Node::SetAnchoredPosition, position, seconds);
	jump.SetEase(Ease::linear).OnComplete(std::move(onComplete));
	if (seconds > 0)
		return;
	// In time for the next picture.
	jump.Complete();
	ShowCells();
}

float Recycling_List::HiddenLength() const
{
	return std::max(0.f, content.Size().*axis - GetNode().Size().*axis);
}

bool Recycling_List::DragBegan(const Touch& touch)
{
	// Drags are refused during a jump, and listeners hear only of those that Scroll_View accepts.
	if (jump.IsPlaying() || !Scroll_View::DragBegan(touch))
		return false;
	TellDrag(true);
	return true;
}

void Recycling_List::DragEnded(const Touch& touch)
{
	Scroll_View::DragEnded(touch);
	TellDrag(false);
}

void Recycling_List::Wheeled(const Touch& touch)
{
	if (!Scrolls(touch.canvasMovement))
		return Scroll_View::Wheeled(touch);
	if (jump.IsPlaying())
		return;
	// To the listeners, a turn of the wheel is a whole drag that begins and ends at once.
	TellDrag(true);
	Scroll_View::Wheeled(touch);
	TellDrag(false);
}

void Recycling_List::TellDrag(bool began)
{
	// The copy lets a listener add or remove listeners while they are being called.
	for (const auto& listener : std::vector(dragListeners))
		Guarded([&] { listener(began); });
}
