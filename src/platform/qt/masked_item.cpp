#include "platform/qt/masked_item.h"

#include <QQuickWindow>

namespace
{
// Elements that slide together seem to move against each other by rounding errors, which are ignored.
bool AreAlike(const QRectF& one, const QRectF& other)
{
	const auto isNear = [](QPointF left, QPointF right) { return (left - right).manhattanLength() < 0.01; };
	return isNear(one.topLeft(), other.topLeft()) && isNear(one.bottomRight(), other.bottomRight());
}
}

void Masked_Item::SetMask(const Picture& picture)
{
	mask = picture;
	FollowMaskArea();
}

void Masked_Item::SetMaskArea(Item* area)
{
	maskArea = area;
	disconnect(beforeFrame);
	if (area && window())
		beforeFrame = connect(window(), &QQuickWindow::afterAnimating, this, [this] {
			if (isVisible() && IsInSight(PaintedArea()))
				FollowMaskArea();
		});
	FollowMaskArea();
}

void Masked_Item::itemChange(ItemChange change, const ItemChangeData& data)
{
	Drawn_Item::itemChange(change, data);
	if (change == ItemSceneChange && maskArea)
		SetMaskArea(maskArea);
}

// Called before each frame, because the element or the area may move with any of their ancestors.
void Masked_Item::FollowMaskArea()
{
	if (!maskArea || !maskArea->window() || !window())
		return Change(current, {mask, std::nullopt});
	const QRectF place = maskArea->mapRectToItem(this, QRectF({}, maskArea->size()));
	const bool rests = current.place && AreAlike(*current.place, place);
	Change(current, {ShapeOfMaskArea(), rests ? current.place : place});
}

// Painted at the size of the area, so that its borders and corners grow and shrink with it and not with the element.
Picture Masked_Item::ShapeOfMaskArea()
{
	auto* area = qobject_cast<Masked_Item*>(maskArea.data());
	const bool isShapeOfArea = area && !mask;
	Look shape;
	if (isShapeOfArea)
	{
		shape = area->Shape();
		shape.mask = area->current;
	}
	else
		shape.picture = mask;
	Painted_Mask& painted = isShapeOfArea ? area->asMask : ownMask;
	const qreal pixelsPerUnit = isShapeOfArea ? area->PixelsPerUnit() : PixelsPerUnit();
	const QSizeF size = maskArea->size();
	const QByteArray key = shape.Key(size).append(reinterpret_cast<const char*>(&pixelsPerUnit), sizeof pixelsPerUnit);
	if (key != painted.key)
		painted = {key, Picture(shape.Paint(size, QRectF({}, size), pixelsPerUnit))};
	return painted.picture;
}
