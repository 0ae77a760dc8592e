/*
 * Paints a Look into an image. Paint asks Excess how many pixels of the middle are alike, has
 * PaintWhole paint the element without them, and lets Grow put them back by repetition. PaintWhole
 * works in a fixed order on one canvas: content, cuts, outline, shadow. Key condenses the values
 * behind the image into bytes that can be compared.
 */
#include "platform/qt/look.h"

#include "platform/qt/canvas_image.h"
#include "platform/qt/qt_values.h"

#include <QPainterPath>

#include <algorithm>
#include <cmath>

namespace
{
QPainterPath Rounded(const QRectF& place, qreal radius)
{
	QPainterPath path;
	// At most half the shorter side: 100x40 with radius 30 gets 20. A negative radius, which a
	// thick outline on a small radius produces, becomes 0.
	radius = std::clamp(radius, 0., std::min(place.width(), place.height()) / 2);
	path.addRoundedRect(place, radius, radius);
	return path;
}

// Scales down by averaging; a painter would leave out pixels.
void DrawSmooth(QPainter& painter, const QRectF& place, const QImage& image, const QRectF& source)
{
	// The size in pixels of the device, which decides how much is really lost.
	const QSizeF target = painter.transform().mapRect(place).size();
	// The painter does well enough while more than half of the pixels remain in both directions:
	// 300 pixels drawn over 200 go this way, over 100 they are averaged.
	if (target.width() * 2 > source.width() && target.height() * 2 > source.height())
		return painter.drawImage(place, image, source);
	// At least one pixel each way, since scaling to nothing would give a null image.
	const QSize size(std::max(1, int(std::ceil(target.width()))), std::max(1, int(std::ceil(target.height()))));
	const QRect part = source.toAlignedRect();
	painter.drawImage(place, (part == image.rect() ? image : image.copy(part))
								 .scaled(size, Qt::IgnoreAspectRatio, Qt::SmoothTransformation));
}

// The two cuts of a nine-slice picture along one axis: in the picture, and in the area that it covers.
struct Cuts
{
	std::array<qreal, 4> source;
	std::array<qreal, 4> target;

	// Takes the picture and its borders in pixels, the area in units of the canvas. Two borders of
	// 20 in a length of 30 shrink by 0.75 to 15 each and leave no middle.
	Cuts(qreal pixels, qreal first, qreal last, qreal from, qreal length, qreal unitsPerPixel, qreal pixelsPerUnit)
	{
		// In a small place the borders shrink together.
		const qreal scale = std::min(unitsPerPixel, length / std::max(1., first + last));
		// Puts the inner cuts on whole pixels of the device, so that no blended seam shows between
		// two pieces. At 1.5 pixels per unit, 10.2 becomes 15 / 1.5 = 10.
		const auto whole = [&](qreal units) { return std::round(units * pixelsPerUnit) / pixelsPerUnit; };
		source = {0, first, pixels - last, pixels};
		target = {from, whole(from + first * scale), whole(from + length - last * scale), from + length};
	}
};

void DrawSliced(QPainter& painter, const QRectF& place, const Picture& picture)
{
	const QImage image = picture.Pixels();
	const Picture::Borders borders = picture.GetBorders();
	if (borders == Picture::Borders())
		return DrawSmooth(painter, place, image, image.rect());
	const qreal unitsPerPixel = 100 / picture.PixelsPerUnit();
	// One factor serves both axes, so the painter must scale evenly and not rotate.
	const qreal pixelsPerUnit = painter.transform().m11();
	const Cuts x(image.width(), borders.left, borders.right, place.left(), place.width(), unitsPerPixel, pixelsPerUnit);
	const Cuts y(
		image.height(), borders.top, borders.bottom, place.top(), place.height(), unitsPerPixel, pixelsPerUnit);
	for (std::size_t row = 0; row < 3; ++row)
		for (std::size_t column = 0; column < 3; ++column)
		{
			const auto piece = [&](const std::array<qreal, 4>& xs, const std::array<qreal, 4>& ys) {
				return QRectF(xs[column], ys[row], xs[column + 1] - xs[column], ys[row + 1] - ys[row]);
			};
			const QRectF target = piece(x.target, y.target);
			// Borders that meet in a small place leave nothing for the pieces between them.
			if (!target.isEmpty())
				painter.drawImage(target, image, piece(x.source, y.source));
		}
}

// Whether all pixel columns between the left and right border of a picture are the same.
bool IsLevel(const QImage& image, const Picture::Borders& borders)
{
	const int from = int(borders.left);
	const int to = image.width() - int(borders.right);
	// The pixels are read as QRgb below, which needs 32 bits each. Without a side border or a
	// middle between the borders there is nothing to repeat.
	if (image.depth() != 32 || borders.left + borders.right <= 0 || from >= to)
		return false;
	for (int y = 0; y < image.height(); ++y)
	{
		const auto* line = reinterpret_cast<const QRgb*>(image.constScanLine(y));
		// Rows may differ from each other; only within a row must the middle have one colour.
		if (std::any_of(line + from, line + to, [&](QRgb pixel) { return pixel != line[from]; }))
			return false;
	}
	return true;
}

// Repeats the pixels in the middle.
QImage Grow(const QImage& image, QSize by)
{
	if (by == QSize(0, 0))
		return image;
	QImage grown(image.size() + by, image.format());
	const QSize half(image.width() / 2, image.height() / 2);
	for (int y = 0; y < grown.height(); ++y)
	{
		// With 10 rows and 6 more, rows 0 to 4 stay, row 5 fills 5 to 11, and the rest follow 6
		// lower.
		const int sourceY = y < half.height() ? y : std::max(half.height(), y - by.height());
		const auto* source = reinterpret_cast<const QRgb*>(image.constScanLine(sourceY));
		auto* target = reinterpret_cast<QRgb*>(grown.scanLine(y));
		// The same along the row: the left half, the middle pixel repeated, then the right half
		// with that pixel once more.
		target = std::copy_n(source, half.width(), target);
		target = std::fill_n(target, by.width(), source[half.width()]);
		std::copy_n(source + half.width(), image.width() - half.width(), target);
	}
	return grown;
}
}

void Mask::Cut(Canvas_Image& canvas, const QRectF& element) const
{
	if (!shape)
		return;
	// The shape is drawn on a canvas of its own, because its alpha must act on the finished
	// content instead of being painted over it.
	Canvas_Image cut = canvas.Beside();
	DrawSliced(cut.Painter(), place.value_or(element), shape);
	canvas.CutOut(cut.Take());
}

bool Look::IsPlain() const
{
	return !picture && !mask.shape && fill >= 1 && radius <= 0 && !style.gradient && style.outlineWidth <= 0 &&
		   !style.HasShadow();
}

// Size and area shrink by the same amount, so the margin around the element stays. With an excess
// of 900 pixels at 2 per unit, an element 500 wide is painted 50 wide and then grown by 900
// pixels.
QImage Look::Paint(QSizeF size, QRectF area, qreal pixelsPerUnit) const
{
	const QSize excess = Excess(size, pixelsPerUnit);
	const QSizeF without = QSizeF(excess) / pixelsPerUnit;
	area.setSize(area.size() - without);
	return Grow(PaintWhole(size - without, area, pixelsPerUnit), excess);
}

// How many pixels needn't be painted, because a panel looks the same all along its middle. Grow fills them in.
QSize Look::Excess(QSizeF size, qreal pixelsPerUnit) const
{
	const Picture::Borders borders = picture.GetBorders();
	const bool isFrame = picture && fit == Picture_Fit::stretch && IsLevel(picture.Pixels(), borders);
	// Other pictures, masks and partial fills can differ at any point along the element.
	if ((picture && !isFrame) || mask.shape || fill < 1)
		return {0, 0};
	// The wider border counts for both sides, because the repeated line lies in the middle.
	const qreal border = isFrame ? std::max(borders.left, borders.right) * 100 / picture.PixelsPerUnit() : 0;
	const qreal corner = std::max({radius, style.outlineWidth, border}) + 2 * style.ShadowReach();
	// The line that is repeated lies in the middle of those that are left, even when rounding adds one.
	constexpr int left = 4;
	// A length of 500 with a corner of 24 at 2 pixels per unit gives 452 * 2 - 4 = 900. Small
	// elements give 0 and are painted in full.
	const auto excess = [&](qreal length) { return std::max(0, int((length - 2 * corner) * pixelsPerUnit) - left); };
	// A gradient runs from top to bottom and a frame is level only across its width, so neither
	// may lose rows.
	return {excess(size.width()), style.gradient || isFrame ? 0 : excess(size.height())};
}

QImage Look::PaintWhole(QSizeF size, const QRectF& area, qreal pixelsPerUnit) const
{
	const QRectF place({}, size);
	Canvas_Image canvas(area, pixelsPerUnit);
	PaintContent(canvas, place);
	// All cuts come before the outline, which therefore runs whole around the element even where
	// the content is cut away.
	if (fill < 1)
		CutFill(canvas, place);
	if (radius > 0)
		canvas.CutOut(Rounded(place, radius));
	mask.Cut(canvas, place);
	if (style.outlineWidth > 0)
	{
		// A pen draws to both sides of its path. With a width of 4 and a radius of 10, the path
		// lies 2 inside with radius 8, so the outer edge keeps to the element and its radius of
		// 10.
		const qreal inset = style.outlineWidth / 2;
		canvas.Painter().strokePath(Rounded(place.adjusted(inset, inset, -inset, -inset), radius - inset),
			QPen(style.outlineColor, style.outlineWidth, Qt::SolidLine, Qt::SquareCap, Qt::MiterJoin));
	}
	// Last, so that the shadow follows the shape with its cuts and outline.
	canvas.AddShadow(style);
	return canvas.Take();
}

// Made of the raw bytes of all values, because it is needed in each frame.
QByteArray Look::Key(QSizeF size) const
{
	QByteArray key;
	// Copies the bytes of the object itself. A type that points to its data would add an address,
	// which is why the stops of a gradient go in one by one.
	const auto add = [&key](const auto&... values) {
		(key.append(reinterpret_cast<const char*>(&values), sizeof values), ...);
	};
	for (const Picture* part : {&picture, &mask.shape})
		add(part->Number(), part->PixelsPerUnit(), part->GetBorders());
	for (const Gradient::Stop& stop : style.gradient.stops)
		add(stop);
	// A mask without a place counts as one over the whole element, since both paint the same.
	add(size, fit, fill, fillShape, radius, mask.place.value_or(QRectF({}, size)), style.color.rgba64(),
		style.outlineWidth, style.outlineColor.rgba64(), style.shadowColor.rgba64(), style.shadowBlur,
		style.shadowOffset);
	return key;
}

void Look::PaintContent(Canvas_Image& canvas, const QRectF& place) const
{
	QPainter& painter = canvas.Painter();
	if (!picture)
	{
		// White leaves the gradient unchanged when Tint multiplies it in.
		painter.fillRect(place, style.gradient ? Qt::white : style.color);
	}
	else if (fit == Picture_Fit::stretch)
	{
		DrawSliced(painter, place, picture);
	}
	else
	{
		const QImage image = picture.Pixels();
		const QSizeF pixels = image.size();
		const auto mode = fit == Picture_Fit::inside ? Qt::KeepAspectRatio : Qt::KeepAspectRatioByExpanding;
		// A picture of 200x100 in a place of 100x100 becomes 100x50 inside, or 200x100 as cover,
		// and is then centred.
		QRectF whole({}, pixels.scaled(place.size(), mode));
		whole.moveCenter(place.center());
		// Cuts what sticks out with cover. The clip is taken off afterwards because later steps
		// draw on this canvas too.
		painter.setClipRect(place);
		DrawSmooth(painter, whole, image, QRectF({}, pixels));
		painter.setClipping(false);
	}

	// A gradient takes precedence over the colour. Without a picture the colour is in the fill
	// already, and white would change nothing.
	if (style.gradient)
		canvas.Tint(style.gradient, place.top(), place.bottom());
	else if (picture && style.color != Qt::white)
		canvas.Tint(Gradient(std::vector{FromQt(style.color)}), 0, 1);
}

void Look::CutFill(Canvas_Image& canvas, const QRectF& place) const
{
	// The upper end needs no limit, as PaintWhole calls this only below 1. The path holds the part
	// that stays: a quarter from the right of a place 200 wide begins at 150.
	const qreal part = std::max(0., fill);
	QPainterPath filled;
	QRectF bar = place;
	switch (fillShape)
	{
	case Fill_Shape::from_left:
		bar.setWidth(place.width() * part);
		break;
	case Fill_Shape::from_right:
		bar.setLeft(place.right() - place.width() * part);
		break;
	case Fill_Shape::from_bottom:
		bar.setTop(place.bottom() - place.height() * part);
		break;
	case Fill_Shape::from_top:
		bar.setHeight(place.height() * part);
		break;
	case Fill_Shape::clockwise:
	case Fill_Shape::counter_clockwise:
		// Half the diagonal, so that the circle reaches the corners: 50 for a place of 60x80.
		const qreal reach = std::hypot(place.width(), place.height()) / 2;
		const QRectF circle(place.center() - QPointF(reach, reach), QSizeF(reach, reach) * 2);
		filled.moveTo(place.center());
		// Angles begin at the right and grow counter-clockwise, so 90 is the top and a clockwise
		// sweep is negative. A quarter clockwise sweeps -90 and keeps the top right.
		filled.arcTo(circle, 90, (fillShape == Fill_Shape::clockwise ? -360 : 360) * part);
		filled.closeSubpath();
		return canvas.CutOut(filled);
	}
	filled.addRect(bar);
	canvas.CutOut(filled);
}
