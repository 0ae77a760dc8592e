/*
 * Paints an element into an image of its own and reworks the result as a whole. The constructor
 * makes the image and sets up a painter that takes canvas units; the tint then works on the raw
 * pixels, while cutting and shadows go through composition modes of that painter. Each step acts
 * on what has been painted so far, so their order matters, and Take comes last because it ends the
 * painter and gives the image away.
 */
#include "platform/qt/canvas_image.h"

#include "platform/qt/qt_values.h"

#include <QPainterPath>

#include <algorithm>
#include <cmath>
#include <vector>

namespace
{
// The mean of each value and its neighbours, in place, along a row or a column.
void Average(uchar* values, qsizetype count, qsizetype step, int reach)
{
	// A copy with reach zeros at both ends: the results overwrite the values, and later sums still
	// need the old ones. Beyond the edge counts as 0, so the values fade there.
	std::vector<uchar> before(std::size_t(count) + 2 * std::size_t(reach));
	for (qsizetype i = 0; i < count; ++i)
		before[std::size_t(i + reach)] = values[i * step];
	int sum = 0;
	for (int i = 0; i < 2 * reach; ++i)
		sum += before[std::size_t(i)];
	// The sum slides along: one value enters, the mean is written, the oldest leaves. With reach
	// 1, the values 0, 90, 0 become 30, 30, 30.
	for (qsizetype i = 0; i < count; ++i)
	{
		sum += before[std::size_t(i + 2 * reach)];
		values[i * step] = uchar(sum / (2 * reach + 1));
		sum -= before[std::size_t(i)];
	}
}

uint ToByte(float channel)
{
	return uint(std::lround(std::clamp(channel, 0.f, 1.f) * 255));
}

// Multiplies two channels, where 255 stands for 1.
uint Multiply(uint left, uint right)
{
	// Divides by 255 with rounding, without a division: 255 times 255 gives 65153, then 65407 >> 8
	// = 255, so full values stay full.
	const uint product = left * right + 128;
	return (product + (product >> 8)) >> 8;
}

void Blur(QImage& alpha, int reach)
{
	// Averaging three times comes close to a Gaussian blur.
	for (int round = 0; round < 3 && reach > 0; ++round)
	{
		for (int y = 0; y < alpha.height(); ++y)
			Average(alpha.scanLine(y), alpha.width(), 1, reach);
		// Down a column the step is bytesPerLine and not the width, since rows may be padded.
		for (int x = 0; x < alpha.width(); ++x)
			Average(alpha.bits() + x, alpha.height(), alpha.bytesPerLine(), reach);
	}
}
}

Canvas_Image::Canvas_Image(QRectF area, qreal pixelsPerUnit) : Canvas_Image(QImage(), area, pixelsPerUnit) {}

Canvas_Image::Canvas_Image(QImage started, QRectF area, qreal pixelsPerUnit)
	: area(area), pixelsPerUnit(pixelsPerUnit), image(std::move(started))
{
	if (image.isNull())
	{
		// Rounded up, so that a partly covered pixel at the edge has room, and at least 1, since a
		// painter can't begin on an image without pixels.
		const QSizeF pixels = area.size() * pixelsPerUnit;
		image = QImage(std::max(1, int(std::ceil(pixels.width()))), std::max(1, int(std::ceil(pixels.height()))),
			QImage::Format_ARGB32_Premultiplied);
		image.fill(Qt::transparent);
	}
	painter.begin(&image);
	painter.setRenderHints(QPainter::Antialiasing | QPainter::SmoothPixmapTransform);
	// Points are moved first and scaled afterwards: at 2 pixels per unit, x = 15 in an area that
	// begins at 10 lands on pixel 10.
	painter.scale(pixelsPerUnit, pixelsPerUnit);
	painter.translate(-area.topLeft());
}

void Canvas_Image::Tint(const Gradient& gradient, qreal top, qreal bottom)
{
	for (int y = 0; y < image.height(); ++y)
	{
		// The middle of the pixel row, in canvas units.
		const qreal height = area.top() + (y + 0.5) / pixelsPerUnit;
		const Color color = gradient.At(float((height - top) / (bottom - top)));
		if (color == Color())
			continue;
		const uint alpha = ToByte(color.a);
		// The pixels are premultiplied, so the colour channels must shrink with the alpha as well.
		const uint red = ToByte(color.r * color.a);
		const uint green = ToByte(color.g * color.a);
		const uint blue = ToByte(color.b * color.a);
		auto* pixel = reinterpret_cast<QRgb*>(image.scanLine(y));
		for (int x = 0; x < image.width(); ++x, ++pixel)
			if (const QRgb old = *pixel)
				*pixel = Multiply(old >> 24, alpha) << 24 | Multiply(old >> 16 & 255, red) << 16 |
						 Multiply(old >> 8 & 255, green) << 8 | Multiply(old & 255, blue);
	}
}

void Canvas_Image::CutOut(const QPainterPath& shape)
{
	QPainterPath outside = shape;
	// Under the odd-even rule the added rectangle turns the shape inside out: what is filled, and
	// so erased, is the area around it. The margin of 1 keeps the rectangle's own smoothed edge
	// off the area.
	outside.addRect(area.adjusted(-1, -1, 1, 1));
	outside.setFillRule(Qt::OddEvenFill);
	painter.save();
	painter.setCompositionMode(QPainter::CompositionMode_DestinationOut);
	painter.fillPath(outside, Qt::black);
	painter.restore();
}

void Canvas_Image::CutOut(const QImage& mask)
{
	painter.save();
	// The mask matches the image pixel for pixel, so it is drawn without the scale for canvas
	// units.
	painter.resetTransform();
	painter.setCompositionMode(QPainter::CompositionMode_DestinationIn);
	painter.drawImage(0, 0, mask);
	painter.restore();
}

void Canvas_Image::AddShadow(const Paint_Style& style)
{
	if (!style.HasShadow())
		return;
	// A soft shape has no details: blurring a small copy is enough.
	const qreal pixels = style.shadowBlur * pixelsPerUnit;
	// With 24 pixels of blur the copy is 4 times smaller and the reach is 24 / 4 / 3 = 2. Below 6
	// pixels nothing is shrunk; below 1.5 the reach is 0 and the shadow stays sharp.
	const qreal shrink = std::max(1., pixels / 6);
	const QSize size = (QSizeF(image.size()) / shrink).toSize().expandedTo({1, 1});
	QImage alpha =
		image.scaled(size, Qt::IgnoreAspectRatio, Qt::SmoothTransformation).convertToFormat(QImage::Format_Alpha8);
	Blur(alpha, int(std::lround(pixels / shrink / 3)));

	QImage shadow(size, QImage::Format_ARGB32_Premultiplied);
	shadow.fill(style.shadowColor);
	shadow.setAlphaChannel(alpha);
	painter.save();
	painter.setCompositionMode(QPainter::CompositionMode_DestinationOver);
	// The style's offset counts upwards, the painter downwards.
	const QPointF corner = area.topLeft() + QPointF(style.shadowOffset.x(), -style.shadowOffset.y());
	painter.drawImage(QRectF(corner, QSizeF(image.size()) / pixelsPerUnit), shadow);
	painter.restore();
}

QImage Canvas_Image::Take()
{
	// The painter must let go of the image before it is moved away.
	painter.end();
	return std::move(image);
}
