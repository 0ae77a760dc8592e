/*
 * Places items by anchors with y upwards and translates the result into the position and size of
 * Qt Quick, where y points down. The setters store their value and end in Rearrange, which also
 * runs when the parent changes or is resized; before the component is complete it does nothing,
 * and componentComplete catches up. Rotation and scale are kept apart from the placement, in a
 * transform that is made on first need. Changes of activity or parent are passed on to
 * Hooks::Settle, while interactability spreads down the tree by itself.
 */
#include "platform/qt/item.h"

#include "platform/qt/hooks.h"

#include <QMatrix4x4>
#include <algorithm>

namespace
{
const View_Type<Item> registered("Node");

// A word of the property "place", and the anchor that it stands for.
struct Side
{
	const char* word;
	bool isHorizontal;
	qreal anchor;
};
constexpr Side sides[] = {{"left", true, 0}, {"right", true, 1}, {"bottom", false, 0}, {"top", false, 1}};
}

// Turns and scales an item about its pivot.
class Item::Turn : public QQuickTransform
{
public:
	explicit Turn(Item* item) : QQuickTransform(item), item(item) { appendToItem(item); }
	void Update() { update(); }
	// Moves the pivot to the origin, scales, turns and moves it back, so the pivot stays where it
	// is. The angle is negated because Qt turns clockwise on screen for positive degrees, and here
	// positive means counter-clockwise.
	void applyTo(QMatrix4x4* matrix) const override
	{
		const QPointF pivot = item->PivotPoint();
		matrix->translate(float(pivot.x()), float(pivot.y()));
		matrix->rotate(float(-item->rotation), 0, 0, 1);
		matrix->scale(float(item->scaling.x()), float(item->scaling.y()));
		matrix->translate(float(-pivot.x()), float(-pivot.y()));
	}

private:
	Item* item;
};

Item::Item(QQuickItem* parent) : QQuickItem(parent) {}

Item::~Item()
{
	*isAlive = false;
	// The children leave their parent one by one and would still send it signals, though it is half destroyed.
	for (QQuickItem* child : childItems())
		child->disconnect(this);
}

Item* Item::Parent() const
{
	QQuickItem* above = parentItem();
	while (above && !qobject_cast<Item*>(above))
		above = above->parentItem();
	return static_cast<Item*>(above);
}

// A plain Qt Quick item is replaced by the objects found inside it, at its place in the order. The
// search does not go below an object that it has found.
QList<Item*> Item::ChildrenOf(const QQuickItem& item)
{
	QList<Item*> children;
	for (QQuickItem* child : item.childItems())
	{
		if (Item* object = qobject_cast<Item*>(child))
			children.append(object);
		else
			children.append(ChildrenOf(*child));
	}
	return children;
}

void Item::SetParent(Item& parent)
{
	// An item cannot go below itself or its own descendants, so such a call is ignored.
	if (this == &parent || isAncestorOf(&parent))
		return;
	// Only the first move of an element is recorded, so origin stays the parent from its view
	// however often it moves.
	if (!isCopy && !origin)
		origin = Parent();
	setParent(&parent);
	if (parentItem() != &parent)
		setParentItem(&parent);
	else if (parent.childItems().last() != this)
	{
		// Setting the same parent again brings the item to the front of its siblings. Qt reports
		// no change of parent then, so the parent is told directly.
		stackAfter(parent.childItems().last());
		parent.ChildrenReordered();
	}
	Hooks::Settle(*this);
}

void Item::BecomeCopyIn(Item& parent)
{
	isCopy = true;
	setParent(&parent);
	setParentItem(&parent);
}

void Item::SetActive(bool active)
{
	if (active == isActive)
		return;
	isActive = active;
	setVisible(active);
	emit activeChanged();
	Hooks::Settle(*this);
}

void Item::SetPlace(const QString& words)
{
	place = words;
	if (words == "fill")
		return SetAnchors({0, 0}, {1, 1}, {0.5, 0.5});

	// Each side word sets one axis of both anchors and the pivot, and an axis that is not named
	// stays centred. "top left" gives (0, 1) for all three points; "bottom stretch" gives anchors
	// (0, 0) and (1, 0) with pivot (0.5, 0).
	QPointF min(0.5, 0.5), max(0.5, 0.5), middle(0.5, 0.5);
	const QStringList all = words.split(' ', Qt::SkipEmptyParts);
	const bool isStretched = all.contains("stretch");
	bool isHorizontal = false;
	for (const QString& word : all)
	{
		const auto side = std::find_if(std::begin(sides), std::end(sides), [&](auto& s) { return word == s.word; });
		if (side != std::end(sides))
		{
			isHorizontal = side->isHorizontal;
			for (QPointF* point : {&min, &max, &middle})
				(isHorizontal ? point->rx() : point->ry()) = side->anchor;
		}
		else if (word != "center" && word != "stretch")
			qmlWarning(this) << "place knows no \"" << word << "\"";
	}
	// A stretched object sticks to one edge over its whole length.
	if (isStretched)
	{
		(isHorizontal ? min.ry() : min.rx()) = 0;
		(isHorizontal ? max.ry() : max.rx()) = 1;
	}
	SetAnchors(min, max, middle);
}

void Item::SetMargin(qreal value)
{
	// Until the component is complete the margin is only stored, so a view may write it before or
	// after place. Later only the difference is applied: going from 10 to 15 shifts by 5.
	if (isComponentComplete())
		ShiftMargin(value - margin);
	margin = value;
}

// Moves the object inwards from the edges that it sticks to.
void Item::ShiftMargin(qreal by)
{
	const auto inwards = [by](qreal anchor) { return anchor == 0 ? by : anchor == 1 ? -by : 0; };
	// Different anchors mean a stretched axis, which shrinks at both ends: a margin of 10 takes 20
	// off the size. Otherwise the position moves, and a centred axis stays as it is.
	if (anchorMin.x() != anchorMax.x())
		sizeDelta.rwidth() -= 2 * by;
	else
		anchoredPosition.rx() += inwards(anchorMin.x());
	if (anchorMin.y() != anchorMax.y())
		sizeDelta.rheight() -= 2 * by;
	else
		anchoredPosition.ry() += inwards(anchorMin.y());
	Rearrange();
}

void Item::SetAnchorMin(QPointF anchor)
{
	anchorMin = anchor;
	Rearrange();
}

void Item::SetAnchorMax(QPointF anchor)
{
	anchorMax = anchor;
	Rearrange();
}

void Item::SetPivot(QPointF point)
{
	pivot = point;
	Rearrange();
	UpdateTurn();
}

void Item::SetAnchoredPosition(QPointF position)
{
	anchoredPosition = position;
	Rearrange();
}

void Item::SetSizeDelta(QSizeF size)
{
	sizeDelta = size;
	Rearrange();
}

void Item::SetAnchors(QPointF min, QPointF max, QPointF point)
{
	anchorMin = min;
	anchorMax = max;
	SetPivot(point);
}

void Item::MovePivot(QPointF inParent)
{
	const QPointF way = inParent - PivotInParent();
	// The way is measured in Qt coordinates, so its y changes sign for anchoredPosition.
	SetAnchoredPosition(anchoredPosition + QPointF(way.x(), -way.y()));
}

const QQuickItem& Item::World() const
{
	const QQuickItem* top = this;
	for (const Item* item = this; item; item = item->Parent())
	{
		top = item;
		if (item->IsWorld())
			break;
	}
	return *top;
}

// For example, in a parent of 400 by 300, anchors and pivot (0, 1), sizeDelta 100 by 50 and
// anchoredPosition (10, -20) give left 10 and top 280 measured from below. The Qt position is then
// (10, 20). On a stretched axis, sizeDelta is added to the span between the anchors.
void Item::Rearrange()
{
	if (!isComponentComplete() || !parentItem())
		return;
	const QSizeF parent = parentItem()->size();
	const QPointF span = anchorMax - anchorMin;
	const QSizeF size(span.x() * parent.width() + sizeDelta.width(), span.y() * parent.height() + sizeDelta.height());
	const qreal anchorX = (anchorMin.x() + span.x() * pivot.x()) * parent.width();
	const qreal anchorY = (anchorMin.y() + span.y() * pivot.y()) * parent.height();
	const qreal left = anchorX + anchoredPosition.x() - pivot.x() * size.width();
	const qreal top = anchorY + anchoredPosition.y() + (1 - pivot.y()) * size.height();
	isRearranging = true;
	const int number = ++rearrangements;
	setSize(size);
	// Code that reacts to the new size may have placed the item anew, which makes the rest out of date.
	if (number != rearrangements)
		return;
	setPosition({left, parent.height() - top});
	isRearranging = false;
	emit placed();
}

void Item::SetRotation(qreal degrees)
{
	if (degrees == rotation)
		return;
	rotation = degrees;
	UpdateTurn();
}

void Item::SetScale(QPointF scale)
{
	if (scale == scaling)
		return;
	scaling = scale;
	UpdateTurn();
}

void Item::UpdateTurn()
{
	if (!turn && (rotation != 0 || scaling != QPointF(1, 1)))
		turn = new Turn(this);
	if (turn)
		turn->Update();
	emit turned();
}

void Item::SetInteractable(bool interactable)
{
	isInteractable = interactable;
	UpdateInteraction();
}

void Item::UpdateInteraction()
{
	const Item* parent = Parent();
	const bool now = isInteractable && (!parent || parent->isInteractableInTree);
	// Children depend on this value alone, so the walk can stop where it has not changed.
	if (now == isInteractableInTree)
		return;
	isInteractableInTree = now;
	emit interactableChanged();
	for (Item* child : ChildrenOf(*this))
		child->UpdateInteraction();
}

void Item::SetBlocksTouches(bool blocks)
{
	blocksTouches = blocks;
	// Qt Quick disables the children along with their parent, so the whole subtree lets touches
	// through.
	setEnabled(blocks);
}

void Item::componentComplete()
{
	QQuickItem::componentComplete();
	if (margin != 0)
		ShiftMargin(margin);
	Rearrange();
	if (isActive && !isVisible() && parentItem() && parentItem()->isVisible())
		qmlWarning(this) << "a Node is hidden by active, not by visible";
}

void Item::itemChange(ItemChange change, const ItemChangeData& data)
{
	if (change == ItemParentHasChanged)
	{
		// Without this, the former parent would still rearrange the item whenever it is resized.
		disconnect(parentWidth);
		disconnect(parentHeight);
		if (const QQuickItem* parent = data.item)
		{
			parentWidth = connect(parent, &QQuickItem::widthChanged, this, &Item::Rearrange);
			parentHeight = connect(parent, &QQuickItem::heightChanged, this, &Item::Rearrange);
			Rearrange();
		}
		UpdateInteraction();
	}
	QQuickItem::itemChange(change, data);
}

void Item::geometryChange(const QRectF& now, const QRectF& before)
{
	// Rearrange raises its flag around its own changes, so what arrives without the flag was set
	// from elsewhere.
	if (!isRearranging && (now.topLeft() != before.topLeft() || widthValid() || heightValid()))
		qmlWarning(this) << "a Node is placed by its anchors, not by x, y, width, height or anchors";
	QQuickItem::geometryChange(now, before);
	// The pivot point depends on the size, so the transform has to be worked out again.
	if (turn)
		turn->Update();
}
