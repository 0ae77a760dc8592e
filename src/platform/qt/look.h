#pragma once

#include "platform/qt/paint_style.h"
#include "platform/scene/picture.h"

#include <QImage>
#include <QRectF>

#include <optional>

class Canvas_Image;

enum class Picture_Fit
{
	// The borders of the picture keep their size, the rest grows with the element.
	stretch,
	// Whole and undistorted, with room around it.
	inside,
	// Undistorted over the whole element; what sticks out is cut.
	cover
};

enum class Fill_Shape
{
	from_left,
	from_right,
	from_bottom,
	from_top,
	// A ring that begins at the top.
	clockwise,
	counter_clockwise
};

// Cuts an element by the alpha of a picture, which lies over the whole element or over another area.
struct Mask
{
	Picture shape;
	std::optional<QRectF> place;

	bool operator==(const Mask&) const = default;
	void Cut(Canvas_Image& canvas, const QRectF& element) const;
};

// How a picture or a panel looks: what fills it, what cuts it, what lies around it. Lengths are units of the canvas,
// with y downwards.
struct Look
{
	Picture picture;
	Picture_Fit fit = Picture_Fit::stretch;
	// The colour multiplies the picture, or fills the element when there is none.
	Paint_Style style;
	qreal fill = 1;
	Fill_Shape fillShape = Fill_Shape::from_left;
	qreal radius = 0;
	Mask mask;

	bool operator==(const Look&) const = default;
	// One colour from edge to edge, which takes no painting.
	bool IsPlain() const;

	QImage Paint(QSizeF size, QRectF area, qreal pixelsPerUnit) const;
	// Equal for two looks that paint the same image.
	QByteArray Key(QSizeF size) const;

private:
	QSize Excess(QSizeF size, qreal pixelsPerUnit) const;
	QImage PaintWhole(QSizeF size, const QRectF& area, qreal pixelsPerUnit) const;
	void PaintContent(Canvas_Image& canvas, const QRectF& place) const;
	void CutFill(Canvas_Image& canvas, const QRectF& place) const;
};
