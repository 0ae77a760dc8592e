/*
 * Draws an image from which spots can be rubbed away. Rub only records a spot and asks for a
 * frame; Paint then takes the new spots out of a picture kept between frames. Whatever changes
 * more than that goes through Repaint, which discards the kept picture.
 */
#include "platform/qt/scratch_image_item.h"

#include "platform/qt/canvas_image.h"
#include "platform/scene/scratch_image.h"

#include <QRadialGradient>

#include <algorithm>

namespace
{
const View_Type<Scratch_Image_Item> registered("Scratch_Image");
}

void Scratch_Image_Item::SetBrush(qreal diameter, qreal hardness)
{
	brushDiameter = diameter;
	brushHardness = hardness;
	Repaint();
}

void Scratch_Image_Item::Rub(QPointF center)
{
	// Calls the base version on purpose: the own Repaint would discard the picture and have all
	// spots taken out again.
	spots.push_back(center);
	Drawn_Item::Repaint();
}

void Scratch_Image_Item::Restore()
{
	spots.clear();
	Repaint();
}

void Scratch_Image_Item::Repaint()
{
	painted = {};
	Drawn_Item::Repaint();
}

QImage Scratch_Image_Item::Paint(const QRectF& area, qreal pixelsPerUnit)
{
	if (spots.empty())
		return Image_Item::Paint(area, pixelsPerUnit);
	if (painted.isNull())
	{
		painted = Image_Item::Paint(area, pixelsPerUnit);
		paintedSpots = 0;
		brush = PaintBrush(pixelsPerUnit);
	}
	QPainter painter(&painted);
	// Removes as much alpha as the brush has, so overlapping soft edges add up: two passes at half
	// strength leave a quarter.
	painter.setCompositionMode(QPainter::CompositionMode_DestinationOut);
	// Puts the brush's centre on the spot: with a diameter of 100 and the area at 0, a spot at
	// (70, 80) is drawn from (20, 30).
	const QPointF corner = area.topLeft() + QPointF(brushDiameter, brushDiameter) / 2;
	for (; paintedSpots < spots.size(); ++paintedSpots)
		painter.drawImage(((spots[paintedSpots] - corner) * pixelsPerUnit).toPoint(), brush);
	return painted;
}

QImage Scratch_Image_Item::PaintBrush(qreal pixelsPerUnit) const
{
	Canvas_Image canvas({0, 0, brushDiameter, brushDiameter}, pixelsPerUnit);
	const qreal radius = brushDiameter / 2;
	QRadialGradient spot(radius, radius, radius);
	spot.setColorAt(0, Qt::black);
	// With a diameter of 100 and a hardness of 0.5, the brush is solid up to 25 units from its
	// centre and fades out at 50.
	spot.setColorAt(brushHardness, Qt::black);
	spot.setColorAt(1, Qt::transparent);
	canvas.Painter().fillRect(QRectF(0, 0, brushDiameter, brushDiameter), spot);
	return canvas.Take();
}

Scratch_Image::Scratch_Image(const Node& node)
	: Image(qobject_cast<Scratch_Image_Item*>(node.GetItem()) ? node : Node())
{}

void Scratch_Image::SetBrush(float diameter, float hardness) const
{
	if (auto* item = static_cast<Scratch_Image_Item*>(GetItem()))
		item->SetBrush(diameter, std::clamp(hardness, 0.f, 1.f));
}

void Scratch_Image::Rub(Vec2 point) const
{
	if (auto* item = static_cast<Scratch_Image_Item*>(GetItem()))
		item->Rub(item->PivotPoint() + QPointF(point.x, -point.y));
}

void Scratch_Image::Restore() const
{
	if (auto* item = static_cast<Scratch_Image_Item*>(GetItem()))
		item->Restore();
}
