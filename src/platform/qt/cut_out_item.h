#pragma once

#include "platform/qt/image_item.h"

// The type "Cut_Out" of the views: a shade with a hole in the shape of maskArea, which may move and grow. Only the
// rectangle around the hole is painted as an image; the rest consists of blocks of one colour.
//   Cut_Out { place: "fill"; color: "#a0000000"; maskArea: hole }
class Cut_Out_Item : public Image_Item
{
	Q_OBJECT

public:
	using Image_Item::Image_Item;

private:
	QSGNode* updatePaintNode(QSGNode* old, UpdatePaintNodeData*) override;
	QImage PaintHole(const QRect& pixels, qreal pixelsPerUnit) const;
};
