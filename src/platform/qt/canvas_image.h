#pragma once

#include "platform/qt/paint_style.h"

#include <QImage>
#include <QPainter>

// An image to paint on: an area of an element at the resolution of the screen. The painter takes units of the canvas,
// with y downwards.
class Canvas_Image
{
public:
	Canvas_Image(QRectF area, qreal pixelsPerUnit);
	// Paints on an existing image of this area. A null image starts empty.
	Canvas_Image(QImage started, QRectF area, qreal pixelsPerUnit);

	// An empty one of the same area.
	Canvas_Image Beside() const { return {area, pixelsPerUnit}; }

	QPainter& Painter() { return painter; }
	// Multiplies what is painted by a gradient between two heights.
	void Tint(const Gradient& gradient, qreal top, qreal bottom);
	// Removes what lies outside the shape.
	void CutOut(const QPainterPath& shape);
	// Cuts by the alpha of another image of the same area.
	void CutOut(const QImage& mask);
	// Puts a soft copy of the painted shape behind it.
	void AddShadow(const Paint_Style& style);
	QImage Take();

private:
	QRectF area;
	qreal pixelsPerUnit;
	QImage image;
	QPainter painter;
};
