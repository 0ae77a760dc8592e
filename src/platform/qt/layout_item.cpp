/*
 * Keeps children of rows, columns, grids and flows in place. A change in a layout or one of its
 * children calls Invalidate, which only puts the layout in a shared list. Settle empties that
 * list, the deepest layouts first, and has each one Arrange itself: measure the children, fit its
 * own size to them, then place them in the room that results. The subclasses supply Measure and
 * Place, and both must give the same picture of the children, because Place aligns by what Measure
 * returns.
 */
#include "platform/qt/layout_item.h"

#include <QGuiApplication>

#include <algorithm>
#include <cmath>

namespace
{
const View_Type<Row_Item> row("Row");
const View_Type<Column_Item> column("Column");
const View_Type<Grid_Item> grid("Grid");
const View_Type<Flow_Item> flow("Flow");

// Layouts that are due for Settle. A layout destroyed while it waits turns into null here instead
// of a dangling pointer.
std::vector<QPointer<Layout_Item>> waiting;

bool FillsParent(const Item& item)
{
	return item.AnchorMin() == QPointF(0, 0) && item.AnchorMax() == QPointF(1, 1);
}

qreal Length(QSizeF size, Qt::Orientation direction)
{
	return direction == Qt::Horizontal ? size.width() : size.height();
}

Qt::Orientation Across(Qt::Orientation direction)
{
	return direction == Qt::Horizontal ? Qt::Vertical : Qt::Horizontal;
}

// Adds what is missing to the size delta: a child 80 wide that should be 100 gets 20 more. When
// the length is right already, nothing would tell an inner layout that its side is now given from
// outside, so FixLength does.
void SetLength(Item& child, Qt::Orientation direction, qreal length)
{
	const qreal missing = length - Length(child.size(), direction);
	if (missing != 0)
		child.FixSizeDelta(child.SizeDelta() + (direction == Qt::Horizontal ? QSizeF(missing, 0) : QSizeF(0, missing)));
	else if (auto* layout = qobject_cast<Layout_Item*>(&child))
		layout->FixLength(direction);
}
}

Layout_Item::Layout_Item(QQuickItem* parent) : Image_Item(parent)
{
	SetColor(Qt::transparent);
	takesTouches = false;
}

QVariant Layout_Item::GetPaddingList() const
{
	return QVariantList{padding.left(), padding.top(), padding.right(), padding.bottom()};
}

void Layout_Item::SetPaddingList(const QVariant& value)
{
	const QVariantList sides = value.toList();
	// A plain number gives an empty list, so the same number serves all four sides.
	const auto side = [&](int index) { return sides.size() == 4 ? sides[index].toReal() : value.toReal(); };
	SetPadding({side(0), side(1), side(2), side(3)});
}

void Layout_Item::FollowReading()
{
	// With 0, GetForward asks the application each time. The connection is needed because a change
	// of reading direction alters no property of the layout itself.
	forward = 0;
	connect(qGuiApp, &QGuiApplication::layoutDirectionChanged, this, &Layout_Item::Invalidate);
}

int Layout_Item::GetForward() const
{
	return forward != 0 ? forward : QGuiApplication::isRightToLeft() ? -1 : 1;
}

void Layout_Item::FixLength(Qt::Orientation direction)
{
	const bool isHorizontal = direction == Qt::Horizontal;
	// Returning here when the side is fixed already keeps an outer layout that repeats its call
	// from queueing this one again and again.
	if (!(isHorizontal ? FitsWidth() : FitsHeight()))
		return;
	isHorizontal ? SetFitsWidth(false) : SetFitsHeight(false);
	Invalidate();
}

void Layout_Item::Invalidate()
{
	// Arranging resizes children, whose signals lead back here; heeding them would queue the
	// layout forever. The check of isDirty keeps it from standing in the list twice.
	if (isArranging || isDirty)
		return;
	isDirty = true;
	waiting.emplace_back(this);
}

// Whatever still changes after the last round stays in the list for the next call, so two layouts
// that keep resizing each other can't hang the program.
void Layout_Item::Settle(const Item* top)
{
	// An inner layout may change the size of an outer one, and the other way round.
	for (int round = 0; round < 20; ++round)
	{
		const auto isBelow = [top](const QPointer<Layout_Item>& layout) {
			return layout && (!top || layout == top || top->isAncestorOf(layout));
		};
		// The chosen layouts are moved out before any is arranged, because Arrange can queue
		// others and so reallocate the list during the loop.
		const auto others = std::partition(waiting.begin(), waiting.end(), isBelow);
		std::vector<QPointer<Layout_Item>> now(waiting.begin(), others);
		waiting.erase(waiting.begin(), others);
		if (now.empty())
			return;
		// Inner layouts come first so that outer ones measure final sizes. An outer layout still
		// to come in this round is dirty, so a change from inside doesn't queue it a second time.
		std::ranges::sort(now, std::greater(), [](const auto& layout) { return layout->Depth(); });
		for (const QPointer<Layout_Item>& layout : now)
			if (layout)
				layout->Arrange();
	}
}

int Layout_Item::Depth() const
{
	int depth = 0;
	for (const QQuickItem* above = parentItem(); above; above = above->parentItem())
		++depth;
	return depth;
}

void Layout_Item::Arrange()
{
	isDirty = false;
	isArranging = true;
	QList<Item*> children = ChildrenOf(*this);
	children.removeIf([](const Item* child) { return !child->IsActive() || FillsParent(*child); });
	// A function rather than a value, since FitContent may resize the layout between Measure and
	// Place.
	const auto room = [this] { return QRectF({}, size()).marginsRemoved(padding); };
	// Includes the padding: children of 200x50 with 10 on all sides make 220x70.
	content = Measure(children, room().size()).grownBy(padding);
	FitContent();
	Place(children, room());
	isArranging = false;
}

// With 60 free, left gives 0, right 60 and anything else 30. Left means the start of the row:
// PlaceChild mirrors it when the layout runs to the left.
qreal Layout_Item::Before(Qt::Orientation direction, qreal free) const
{
	const bool isHorizontal = direction == Qt::Horizontal;
	if (alignment & (isHorizontal ? Qt::AlignLeft : Qt::AlignTop))
		return 0;
	return alignment & (isHorizontal ? Qt::AlignRight : Qt::AlignBottom) ? free : free / 2;
}

// The corner counts from the top left with y downwards, the anchored position with y upwards and
// to the pivot. In a layout 300 wide, a child of 80x40 with its pivot in the middle and the corner
// (10, 20) gets (50, -40), or (250, -40) when mirrored.
void Layout_Item::PlaceChild(Item& child, QPointF corner) const
{
	const QPointF topLeft(0, 1);
	const QPointF pivot = child.Pivot();
	if (child.AnchorMin() != topLeft || child.AnchorMax() != topLeft)
	{
		// Kept from before the anchors change; between equal anchors the size delta is the size
		// itself.
		const QSizeF size = child.size();
		child.SetAnchors(topLeft, topLeft, pivot);
		child.SetSizeDelta(size);
	}
	const qreal left = GetForward() < 0 ? width() - corner.x() - child.width() : corner.x();
	const QPointF position(left + pivot.x() * child.width(), -corner.y() - (1 - pivot.y()) * child.height());
	if (position != child.AnchoredPosition())
		child.SetAnchoredPosition(position);
}

void Layout_Item::componentComplete()
{
	Image_Item::componentComplete();
	Invalidate();
}

void Layout_Item::itemChange(ItemChange change, const ItemChangeData& data)
{
	if (change == ItemChildAddedChange)
	{
		if (const Item* child = qobject_cast<Item*>(data.item))
		{
			connect(child, &Item::widthChanged, this, &Layout_Item::Invalidate);
			connect(child, &Item::heightChanged, this, &Layout_Item::Invalidate);
			connect(child, &Item::activeChanged, this, &Layout_Item::Invalidate);
		}
		Invalidate();
	}
	else if (change == ItemChildRemovedChange)
	{
		// Otherwise a child that has moved elsewhere would go on queueing this layout.
		disconnect(data.item, nullptr, this, nullptr);
		Invalidate();
	}
	Image_Item::itemChange(change, data);
}

void Layout_Item::geometryChange(const QRectF& now, const QRectF& before)
{
	Image_Item::geometryChange(now, before);
	// A mere move needs no work, because children are placed relative to the layout.
	if (now.size() != before.size())
		Invalidate();
}

QSizeF Line_Item::Measure(const QList<Item*>& children, QSizeF room)
{
	const Qt::Orientation across = Across(direction);
	const bool isBreadthGiven = !(across == Qt::Horizontal ? FitsWidth() : FitsHeight());
	qreal length = GetSpacing() * std::max<qreal>(0, children.size() - 1);
	qreal breadth = 0;
	for (Item* child : children)
	{
		// Stretching comes before the length is read, as a new breadth may change it. A layout
		// that takes its breadth from the children can't also give it to them.
		if (stretches && isBreadthGiven)
			SetLength(*child, across, Length(room, across));
		length += Length(child->size(), direction);
		breadth = std::max(breadth, Length(child->size(), across));
	}
	return direction == Qt::Horizontal ? QSizeF(length, breadth) : QSizeF(breadth, length);
}

void Line_Item::Place(const QList<Item*>& children, const QRectF& room)
{
	const Qt::Orientation across = Across(direction);
	// Measured again because the room may differ from the one in Arrange, and stretched children
	// must take the final breadth.
	const qreal length = Length(Measure(children, room.size()), direction);
	qreal from = Before(direction, Length(room.size(), direction) - length);
	for (Item* child : children)
	{
		const qreal aside = Before(across, Length(room.size(), across) - Length(child->size(), across));
		PlaceChild(
			*child, room.topLeft() + (direction == Qt::Horizontal ? QPointF(from, aside) : QPointF(aside, from)));
		from += Length(child->size(), direction) + GetSpacing();
	}
}

QSizeF Grid_Item::Cell(qreal width) const
{
	// Three columns with spacing 20 in a width of 640 get (640 - 40) / 3 = 200 each.
	const qreal shared = (width - GetSpacing() * (columns - 1)) / std::max(1, columns);
	return {cellSize.width() > 0 ? cellSize.width() : std::max(0., shared), cellSize.height()};
}

int Grid_Item::ColumnsFor(qreal width) const
{
	if (columns > 0)
		return columns;
	// The last column has no gap after it, so one gap is added to the width: 340 with cells of 100
	// and spacing 20 gives 360 / 120 = 3. At least one column remains, since Place divides by the
	// result.
	return std::max(1, int(std::floor((width + GetSpacing()) / std::max(1., cellSize.width() + GetSpacing()))));
}

QSizeF Grid_Item::Measure(const QList<Item*>& children, QSizeF room)
{
	const int count = int(children.size());
	// Counts only the columns in use, so that a short single row can be centred. Seven children in
	// three columns make (7 + 2) / 3 = 3 rows.
	const int across = std::min(ColumnsFor(room.width()), count);
	const int rows = across > 0 ? (count + across - 1) / across : 0;
	const QSizeF cell = Cell(room.width());
	const auto length = [](int cells, qreal size, qreal gap) { return cells > 0 ? cells * (size + gap) - gap : 0; };
	return {length(across, cell.width(), GetSpacing()), length(rows, cell.height(), GetRowSpacing())};
}

void Grid_Item::Place(const QList<Item*>& children, const QRectF& room)
{
	const QSizeF free = room.size() - Measure(children, room.size());
	const QPointF corner =
		room.topLeft() + QPointF(Before(Qt::Horizontal, free.width()), Before(Qt::Vertical, free.height()));
	const QSizeF cell = Cell(room.width());
	const int across = ColumnsFor(room.width());
	for (int i = 0; i < children.size(); ++i)
	{
		SetLength(*children[i], Qt::Horizontal, cell.width());
		SetLength(*children[i], Qt::Vertical, cell.height());
		PlaceChild(*children[i], corner + QPointF(i % across * (cell.width() + GetSpacing()),
											  i / across * (cell.height() + GetRowSpacing())));
	}
}

QSizeF Flow_Item::GoThrough(
	const QList<Item*>& children, qreal width, const std::function<void(Item&, QPointF)>& place) const
{
	QSizeF used(0, 0);
	QPointF next;
	for (Item* child : children)
	{
		// The first child of a line stays there even when it is too wide. In a width of 200 with
		// spacing 10, children of 120x30 and 100x40 land at (0, 0) and (0, 40), and the size used
		// is 120x80.
		if (next.x() > 0 && next.x() + child->width() > width)
			next = {0, used.height() + GetSpacing()};
		place(*child, next);
		used = used.expandedTo({next.x() + child->width(), next.y() + child->height()});
		next.rx() += child->width() + GetSpacing();
	}
	return used;
}

QSizeF Flow_Item::Measure(const QList<Item*>& children, QSizeF room)
{
	return GoThrough(children, room.width(), [](Item&, QPointF) {});
}

void Flow_Item::Place(const QList<Item*>& children, const QRectF& room)
{
	GoThrough(children, room.width(), [&](Item& child, QPointF corner) { PlaceChild(child, room.topLeft() + corner); });
}
