/*
 * Declares the image that can be rubbed away, with the spots so far and the picture they were
 * taken out of.
 */
#pragma once

#include "platform/qt/image_item.h"

#include <vector>

class Scratch_Image_Item : public Image_Item
{
	Q_OBJECT

public:
	using Image_Item::Image_Item;

	void SetBrush(qreal diameter, qreal hardness);
	void Rub(QPointF center);
	void Restore();

protected:
	void Repaint() override;
	QImage Paint(const QRectF& area, qreal pixelsPerUnit) override;
	// Once rubbed, the image has neither a plain colour nor a key for sharing, since its holes are
	// its own.
	QColor PlainColor() const override { return spots.empty() ? Image_Item::PlainColor() : QColor(); }
	QByteArray SharingKey() const override { return spots.empty() ? Image_Item::SharingKey() : QByteArray(); }

private:
	QImage PaintBrush(qreal pixelsPerUnit) const;

	qreal brushDiameter = 100;
	qreal brushHardness = 0.5;
	std::vector<QPointF> spots;

	// While the finger rubs, only the new spots are taken out.
	QImage painted;
	// Spots before this index are already taken out of painted.
	std::size_t paintedSpots = 0;
	QImage brush;
};
