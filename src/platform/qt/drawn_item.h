#pragma once

#include "platform/qt/item.h"
#include "platform/qt/paint_style.h"

#include <QVariant>

// An element that paints itself into an image at the resolution of the screen. Until its look changes, moving, turning,
// scaling and fading it costs no painting. While it is out of sight, it isn't painted. Texts and images derive from it.
class Drawn_Item : public Item
{
	Q_OBJECT
	Q_PROPERTY(QColor color READ GetColor WRITE SetColor NOTIFY restyled)
	// From the top to the bottom, in place of the colour: gradient: ["#b473de", "#a465cc"]
	Q_PROPERTY(QVariantList gradient READ GetGradient WRITE SetGradient NOTIFY restyled)
	Q_PROPERTY(qreal outlineWidth READ GetOutlineWidth WRITE SetOutlineWidth NOTIFY restyled)
	Q_PROPERTY(QColor outlineColor READ GetOutlineColor WRITE SetOutlineColor NOTIFY restyled)
	// An element with a shadow colour has a soft shadow.
	Q_PROPERTY(QColor shadowColor READ GetShadowColor WRITE SetShadowColor NOTIFY restyled)
	Q_PROPERTY(qreal shadowBlur READ GetShadowBlur WRITE SetShadowBlur NOTIFY restyled)
	Q_PROPERTY(QPointF shadowOffset READ GetShadowOffset WRITE SetShadowOffset NOTIFY restyled)
	// Distances from the top of the element: where it begins to fade out, and where it is gone. "0,0" for no fading.
	Q_PROPERTY(QPointF fadeOut READ GetFadeOut WRITE SetFadeOut NOTIFY restyled)
	Q_PROPERTY(bool takesTouches MEMBER takesTouches)
	// The smallest area that takes touches, around the middle of the element. A small control is then easy to hit.
	Q_PROPERTY(QSizeF touchSize MEMBER touchSize)
	// Whether a tap only continues the story that the player reads. Such a tap counts however early it comes, see
	// Touch_Input::IsMeant.
	Q_PROPERTY(bool readsOn MEMBER readsOn)
	// Whether the rectangle takes the width and height of its content: the text, the picture or the children of a
	// layout. This is the default for a side to which the view gives no size.
	Q_PROPERTY(bool fitsWidth READ FitsWidth WRITE SetFitsWidth NOTIFY restyled)
	Q_PROPERTY(bool fitsHeight READ FitsHeight WRITE SetFitsHeight NOTIFY restyled)
	Q_PROPERTY(qreal minHeight READ GetMinHeight WRITE SetMinHeight NOTIFY restyled)

public:
	explicit Drawn_Item(QQuickItem* parent = nullptr);
	// For all elements below an item, when the resolution of the screen has changed.
	static void RepaintAll(QQuickItem& top);

	const Paint_Style& Style() const { return style; }
	QColor GetColor() const { return style.color; }
	void SetColor(const QColor& color);
	QVariantList GetGradient() const;
	void SetGradient(const QVariantList& colors);
	qreal GetOutlineWidth() const { return style.outlineWidth; }
	void SetOutlineWidth(qreal width) { Change(style.outlineWidth, width); }
	QColor GetOutlineColor() const { return style.outlineColor; }
	void SetOutlineColor(const QColor& color) { Change(style.outlineColor, color); }
	QColor GetShadowColor() const { return style.shadowColor; }
	void SetShadowColor(const QColor& color) { Change(style.shadowColor, color); }
	qreal GetShadowBlur() const { return style.shadowBlur; }
	void SetShadowBlur(qreal blur) { Change(style.shadowBlur, blur); }
	QPointF GetShadowOffset() const { return style.shadowOffset; }
	void SetShadowOffset(QPointF offset) { Change(style.shadowOffset, offset); }

	QPointF GetFadeOut() const { return fadeOut; }
	void SetFadeOut(QPointF heights) { Change(fadeOut, heights); }

	void FixSizeDelta(QSizeF size) override;
	bool FitsWidth() const { return fitsWidth; }
	void SetFitsWidth(bool fits) { ChangeFit(fitsWidth, fits); }
	bool FitsHeight() const { return fitsHeight; }
	void SetFitsHeight(bool fits) { ChangeFit(fitsHeight, fits); }
	qreal GetMinHeight() const { return minHeight; }
	void SetMinHeight(qreal height) { ChangeFit(minHeight, height); }

	bool takesTouches = false;
	QSizeF touchSize{0, 0};
	bool readsOn = false;

signals:
	void restyled();

protected:
	// What there is to paint, in the element's own Qt coordinates. Nothing is painted for an empty area.
	virtual QRectF PaintedArea() = 0;
	bool IsInSight(const QRectF& area) const;
	virtual QImage Paint(const QRectF& area, qreal pixelsPerUnit) = 0;
	// Whether the element can be painted now. If not, the derived class calls update as soon as it can.
	virtual bool IsReady() { return true; }
	// The number of the element's picture. While the new look isn't ready, the old one stays only if it shows the same
	// picture.
	virtual std::uint64_t PictureNumber() const { return 0; }
	// The colour of an element that is a plain block and so needs no image. Invalid for all others.
	virtual QColor PlainColor() const { return {}; }
	// Whether the alpha of the colour fades all that is painted, as one image. Fading then costs no painting, and
	// overlapping parts don't show through each other.
	virtual bool FadesWithColor() const { return true; }
	// Elements with the same key share one image. Empty for an image of its own.
	virtual QByteArray SharingKey() const { return {}; }

	virtual QSizeF ContentSize() { return size(); }
	void FitContent();
	// Device pixels for each canvas unit. The element must be in a window.
	qreal PixelsPerUnit() const;

	// Sets a part of the look; the element is painted anew when it differs.
	template <typename Value>
	void Change(Value& value, const Value& to)
	{
		if (value == to)
			return;
		value = to;
		Repaint();
		emit restyled();
	}
	virtual void Repaint();
	// Cross-fades to the next image: the current one stays in front of it until FadeLastImage has faded it out. This
	// costs no painting.
	void PassIntoNextImage();
	void FadeLastImage(qreal by);
	void componentComplete() override;
	void geometryChange(const QRectF& now, const QRectF& before) override;
	void itemChange(ItemChange change, const ItemChangeData& data) override;

private:
	template <typename Value>
	void ChangeFit(Value& value, const Value& to)
	{
		if (value == to)
			return;
		value = to;
		FitContent();
		emit restyled();
	}
	QSGNode* updatePaintNode(QSGNode* old, UpdatePaintNodeData*) override;
	QImage PaintFading(const QRectF& area, qreal pixelsPerUnit);
	void PaintWhenInSight();

	Paint_Style style;
	QPointF fadeOut;
	bool isStale = true;
	bool keepsShown = false;
	qreal keptOpacity = 0;
	QMetaObject::Connection untilInSight;
	bool fitsWidth = false;
	bool fitsHeight = false;
	qreal minHeight = 0;
};
