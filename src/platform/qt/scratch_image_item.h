#pragma once

#include "platform/qt/image_item.h"

#include <vector>

class Scratch_Image_Item : public Image_Item
{
	Q_OBJECT

public:
	using Image_Item::Image_Item;

	struct Spot
	{
		QPointF center;
		qreal radius = 0;
		qreal hardness = 0;
	};
	void Rub(const Spot& spot);
	void Restore();

protected:
	void Repaint() override;
	QImage Paint(const QRectF& area, qreal pixelsPerUnit) override;
	QColor PlainColor() const override { return spots.empty() ? Image_Item::PlainColor() : QColor(); }
	QByteArray SharingKey() const override { return spots.empty() ? Image_Item::SharingKey() : QByteArray(); }

private:
	std::vector<Spot> spots;
	// While the finger rubs, only the new spots are taken out.
	QImage painted;
	std::size_t paintedSpots = 0;
};
