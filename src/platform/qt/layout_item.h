#pragma once

#include "platform/qt/alignment.h"
#include "platform/qt/image_item.h"

#include <QMarginsF>
#include <QVariant>

#include <functional>

// Arranges its active children in the order of siblings. Children with the place "fill", such as a background, are left
// alone. A layout may have a look, as an image has: a panel that grows with its text is a Column with a colour. Without
// a width or height of its own it takes that of its content.
//   Column { padding: 40; spacing: 16; color: "white"; radius: 32; Text { ... } Button { ... } }
class Layout_Item : public Image_Item
{
	Q_OBJECT
	// On all sides, or a list: left, top, right, bottom.
	Q_PROPERTY(QVariant padding READ GetPaddingList WRITE SetPaddingList NOTIFY restyled)
	Q_PROPERTY(qreal spacing READ GetSpacing WRITE SetSpacing NOTIFY restyled)
	// Where the content stands when there is more room: "top left" and so on.
	Q_PROPERTY(QString align READ GetAlign WRITE SetAlign NOTIFY restyled)
	// The direction of a row: 1 to the right, -1 to the left, which mirrors the whole layout. Unless this is set, rows,
	// grids and flows follow the direction in which the player reads.
	Q_PROPERTY(int forward READ GetForward WRITE SetForward NOTIFY restyled)

public:
	explicit Layout_Item(QQuickItem* parent = nullptr);
	// Arranges all layouts that have changed, or only those at and below top.
	static void Settle(const Item* top = nullptr);

	QVariant GetPaddingList() const;
	void SetPaddingList(const QVariant& padding);
	QMarginsF GetPadding() const { return padding; }
	void SetPadding(const QMarginsF& to) { ChangeLayout(padding, to); }
	qreal GetSpacing() const { return spacing; }
	void SetSpacing(qreal to) { ChangeLayout(spacing, to); }
	QString GetAlign() const { return AlignmentWords(alignment); }
	void SetAlign(const QString& words) { ChangeLayout(alignment, ReadAlignment(words, *this)); }
	int GetForward() const;
	void SetForward(int way) { ChangeLayout(forward, way); }
	// Called when the outer layout sets this side to the length that it has already. The side no longer follows the
	// content.
	void FixLength(Qt::Orientation direction);

protected:
	QSizeF ContentSize() override { return content; }
	// Returns the size of all children together, given this room. It may also set their sizes.
	virtual QSizeF Measure(const QList<Item*>& children, QSizeF room) = 0;
	// Places the children in the room.
	virtual void Place(const QList<Item*>& children, const QRectF& room) = 0;
	void PlaceChild(Item& child, QPointF corner) const;
	void FollowReading();
	// How much of the free room comes before the content.
	qreal Before(Qt::Orientation direction, qreal free) const;

	template <typename Value>
	void ChangeLayout(Value& value, const Value& to)
	{
		if (value == to)
			return;
		value = to;
		Invalidate();
		emit restyled();
	}
	void Invalidate();
	void ChildrenReordered() override { Invalidate(); }
	void componentComplete() override;
	void itemChange(ItemChange change, const ItemChangeData& data) override;
	void geometryChange(const QRectF& now, const QRectF& before) override;

private:
	void Arrange();
	int Depth() const;

	QMarginsF padding;
	qreal spacing = 0;
	Qt::Alignment alignment = Qt::AlignLeft | Qt::AlignTop;
	// 0 while it follows the direction in which the player reads.
	int forward = 1;
	QSizeF content{0, 0};
	bool isDirty = false;
	bool isArranging = false;
};

// The types "Row" and "Column".
class Line_Item : public Layout_Item
{
	Q_OBJECT
	// Whether the children take the whole breadth: the width of a column, the height of a row.
	Q_PROPERTY(bool stretches READ Stretches WRITE SetStretches NOTIFY restyled)

public:
	Line_Item(Qt::Orientation direction, QQuickItem* parent) : Layout_Item(parent), direction(direction) {}

	bool Stretches() const { return stretches; }
	void SetStretches(bool to) { ChangeLayout(stretches, to); }

private:
	QSizeF Measure(const QList<Item*>& children, QSizeF room) override;
	void Place(const QList<Item*>& children, const QRectF& room) override;

	const Qt::Orientation direction;
	bool stretches = false;
};

class Row_Item : public Line_Item
{
	Q_OBJECT
public:
	explicit Row_Item(QQuickItem* parent = nullptr) : Line_Item(Qt::Horizontal, parent) { FollowReading(); }
};

class Column_Item : public Line_Item
{
	Q_OBJECT
public:
	explicit Column_Item(QQuickItem* parent = nullptr) : Line_Item(Qt::Vertical, parent) {}
};

// The type "Grid": rows of equal cells, which give the children their size.
//   Grid { columns: 3; cellSize: "0x300"; spacing: 20 }     three columns that share the width
class Grid_Item : public Layout_Item
{
	Q_OBJECT
	Q_PROPERTY(QSizeF cellSize READ GetCellSize WRITE SetCellSize NOTIFY restyled)
	// 0: as many as fit.
	Q_PROPERTY(int columns READ GetColumns WRITE SetColumns NOTIFY restyled)
	// Like spacing unless it is set.
	Q_PROPERTY(qreal rowSpacing READ GetRowSpacing WRITE SetRowSpacing NOTIFY restyled)

public:
	explicit Grid_Item(QQuickItem* parent = nullptr) : Layout_Item(parent) { FollowReading(); }

	QSizeF GetCellSize() const { return cellSize; }
	void SetCellSize(QSizeF size) { ChangeLayout(cellSize, size); }
	int GetColumns() const { return columns; }
	void SetColumns(int count) { ChangeLayout(columns, count); }
	qreal GetRowSpacing() const { return rowSpacing < 0 ? GetSpacing() : rowSpacing; }
	void SetRowSpacing(qreal to) { ChangeLayout(rowSpacing, to); }

private:
	QSizeF Measure(const QList<Item*>& children, QSizeF room) override;
	void Place(const QList<Item*>& children, const QRectF& room) override;
	QSizeF Cell(qreal width) const;
	int ColumnsFor(qreal width) const;

	QSizeF cellSize{100, 100};
	int columns = 0;
	qreal rowSpacing = -1;
};

// The type "Flow": a row that goes on in the next line when its width is used up.
class Flow_Item : public Layout_Item
{
	Q_OBJECT
public:
	explicit Flow_Item(QQuickItem* parent = nullptr) : Layout_Item(parent) { FollowReading(); }

private:
	QSizeF Measure(const QList<Item*>& children, QSizeF room) override;
	void Place(const QList<Item*>& children, const QRectF& room) override;
	// Calls place with the position of each child, from the corner of the room. Returns the size of all lines together.
	QSizeF GoThrough(const QList<Item*>& children, qreal width, const std::function<void(Item&, QPointF)>& place) const;
};

// In each frame between the tweens and LateUpdate, and again before it is drawn.
void SettleLayouts();
