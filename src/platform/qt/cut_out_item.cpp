/*
 * Draws a shade as up to four plain blocks around the place of the mask and one image, as large as
 * that place, from which the shape is cut. Each update builds the nodes anew: updatePaintNode
 * snaps the place to pixels, lays the blocks and lets PaintHole paint the rectangle between them.
 */
#include "platform/qt/cut_out_item.h"

#include <QPainter>
#include <QQuickWindow>
#include <QSGImageNode>
#include <QSGRectangleNode>

namespace
{
const View_Type<Cut_Out_Item> registered("Cut_Out");
}

QSGNode* Cut_Out_Item::updatePaintNode(QSGNode* old, UpdatePaintNodeData*)
{
	delete old;
	auto* node = new QSGNode;
	// All pieces meet at whole pixels, so that no seams are seen.
	const qreal pixelsPerUnit = PixelsPerUnit();
	const QRectF place = CurrentMask().place.value_or(QRectF());
	// Rounded outwards, so that the shape isn't clipped: 10.3 to 20.6 becomes 10 to 21.
	const QRect pixels = QRectF(place.topLeft() * pixelsPerUnit, place.size() * pixelsPerUnit).toAlignedRect();
	const QRectF hole(QPointF(pixels.topLeft()) / pixelsPerUnit, QSizeF(pixels.size()) / pixelsPerUnit);
	const QRectF all({}, size());
	const auto addBlock = [&](QPointF from, QPointF to) {
		const QRectF block = all & QRectF(from, to);
		if (block.isEmpty())
			return;
		auto* shade = window()->createRectangleNode();
		shade->setRect(block);
		shade->setColor(GetColor());
		node->appendChildNode(shade);
	};
	// The upper and lower blocks span the whole width, the side blocks only the height of the
	// hole, so none overlap. Without a mask the hole is empty at the corner, and the last block
	// covers everything.
	addBlock(all.topLeft(), {all.right(), hole.top()});
	addBlock({0, hole.top()}, hole.bottomLeft());
	addBlock(hole.topRight(), {all.right(), hole.bottom()});
	addBlock({0, hole.bottom()}, all.bottomRight());

	if (hole.intersects(all))
	{
		auto* image = window()->createImageNode();
		image->setTexture(window()->createTextureFromImage(PaintHole(pixels, pixelsPerUnit)));
		image->setOwnsTexture(true);
		image->setRect(hole);
		node->appendChildNode(image);
	}
	return node;
}

QImage Cut_Out_Item::PaintHole(const QRect& pixels, qreal pixelsPerUnit) const
{
	QImage image(pixels.size(), QImage::Format_ARGB32_Premultiplied);
	image.fill(GetColor());
	QPainter painter(&image);
	painter.setRenderHint(QPainter::SmoothPixmapTransform);
	// Takes away as much of the shade as the shape is opaque: half opaque pixels leave half of it.
	painter.setCompositionMode(QPainter::CompositionMode_DestinationOut);
	painter.translate(-pixels.topLeft());
	painter.scale(pixelsPerUnit, pixelsPerUnit);
	painter.drawImage(CurrentMask().place.value_or(QRectF()), CurrentMask().shape.Pixels());
	return image;
}
