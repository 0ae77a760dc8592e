#include "platform/qt/scratch_image_item.h"

#include "platform/qt/canvas_image.h"
#include "platform/scratch_image.h"

#include <QRadialGradient>

#include <utility>

namespace
{
const View_Type<Scratch_Image_Item> registered("Scratch_Image");
}

void Scratch_Image_Item::Rub(const Spot& spot)
{
	spots.push_back(spot);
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
	paintedSpots = 0;
	Drawn_Item::Repaint();
}

QImage Scratch_Image_Item::Paint(const QRectF& area, qreal pixelsPerUnit)
{
	if (painted.isNull())
		painted = Image_Item::Paint(area, pixelsPerUnit);
	Canvas_Image canvas(std::exchange(painted, {}), area, pixelsPerUnit);
	QPainter& painter = canvas.Painter();
	painter.setCompositionMode(QPainter::CompositionMode_DestinationOut);
	painter.setPen(Qt::NoPen);
	for (; paintedSpots < spots.size(); ++paintedSpots)
	{
		const Spot& spot = spots[paintedSpots];
		QRadialGradient brush(spot.center, spot.radius);
		brush.setColorAt(0, Qt::black);
		brush.setColorAt(spot.hardness, Qt::black);
		brush.setColorAt(1, Qt::transparent);
		painter.setBrush(brush);
		painter.drawEllipse(spot.center, spot.radius, spot.radius);
	}
	painted = canvas.Take();
	return painted;
}

Scratch_Image::Scratch_Image(const Node& node)
	: Image(qobject_cast<Scratch_Image_Item*>(node.GetItem()) ? node : Node())
{}

void Scratch_Image::Rub(Vec2 point, float diameter, float hardness) const
{
	if (auto* item = static_cast<Scratch_Image_Item*>(GetItem()))
		item->Rub({item->PivotPoint() + QPointF(point.x, -point.y), diameter / 2., std::clamp(hardness, 0.f, 1.f)});
}

void Scratch_Image::Restore() const
{
	if (auto* item = static_cast<Scratch_Image_Item*>(GetItem()))
		item->Restore();
}
