#pragma once

#include "platform/qt/drawn_item.h"
#include "platform/qt/look.h"

#include <QPointer>

// The type "Image" of the views: a picture, or a block in its colour when there is none. Panels and controls are
// images too.
//   Image { picture: "lobby/heart"; color: "#d04070" }
//   Image { color: "white"; radius: 32; shadowColor: "#40301050" }
class Image_Item : public Drawn_Item
{
	Q_OBJECT
	// A picture of the program, as LoadPicture takes it.
	Q_PROPERTY(QString picture READ GetPictureName WRITE SetPictureName NOTIFY restyled)
	// How many pixels along the edges of the picture keep their size when it grows.
	Q_PROPERTY(qreal pictureBorder READ GetPictureBorder WRITE SetPictureBorder NOTIFY restyled)
	// "stretch", "inside", "cover" or "tile".
	Q_PROPERTY(QString fit READ GetFit WRITE SetFit NOTIFY restyled)
	// The part that is shown, from 0 to 1, and where it begins: "left", "right", "bottom", "top", or the ring
	// "clockwise" or "counter-clockwise".
	Q_PROPERTY(qreal fill READ GetFill WRITE SetFill NOTIFY restyled)
	Q_PROPERTY(QString fillFrom READ GetFillFrom WRITE SetFillFrom NOTIFY restyled)
	Q_PROPERTY(qreal radius READ GetRadius WRITE SetRadius NOTIFY restyled)
	// Cuts the image by the alpha of another picture, laid over the whole image or over maskArea. Without a picture,
	// the shape of maskArea cuts it: of a rounded panel, a frame, or a plain rectangle.
	Q_PROPERTY(QString mask READ GetMaskName WRITE SetMaskName NOTIFY restyled)
	Q_PROPERTY(Item* maskArea READ GetMaskArea WRITE SetMaskArea NOTIFY restyled)

public:
	explicit Image_Item(QQuickItem* parent = nullptr);

	const Picture& GetPicture() const { return look.picture; }
	void SetPicture(const Picture& picture);
	QString GetPictureName() const { return QString::fromStdString(look.picture.Name()); }
	void SetPictureName(const QString& name);
	qreal GetPictureBorder() const { return pictureBorder; }
	void SetPictureBorder(qreal pixels);
	QString GetFit() const;
	void SetFit(const QString& fit);
	qreal GetFill() const { return look.fill; }
	void SetFill(qreal fill) { Change(look.fill, std::clamp(fill, 0., 1.)); }
	QString GetFillFrom() const;
	void SetFillFrom(const QString& from);
	qreal GetRadius() const { return look.radius; }
	void SetRadius(qreal radius) { Change(look.radius, radius); }
	QString GetMaskName() const { return QString::fromStdString(mask.Name()); }
	void SetMaskName(const QString& name) { SetMask(LoadPicture(name.toStdString())); }
	void SetMask(const Picture& picture);
	Item* GetMaskArea() const { return maskArea; }
	void SetMaskArea(Item* area);

protected:
	QSizeF ContentSize() override;
	QRectF PaintedArea() override;
	QImage Paint(const QRectF& area, qreal pixelsPerUnit) override;
	bool IsReady() override { return look.picture.IsReadyFor(*this); }
	QColor PlainColor() const override;
	bool FadesWithColor() const override { return Style().outlineWidth <= 0; }
	QByteArray SharingKey() const override;
	void itemChange(ItemChange change, const ItemChangeData& data) override;
	// What cuts the image, and where it lies.
	const Picture& MaskShape() const { return look.mask; }
	QRectF MaskPlace() const { return look.maskPlace.value_or(QRectF()); }

private:
	void FollowMaskArea();
	void TakeShapeOfMaskArea();
	Look CurrentLook() const;

	void ApplyPictureBorder();

	Look look;
	qreal pictureBorder = 0;
	Picture mask;
	QPointer<Item> maskArea;
	struct Painted_Mask
	{
		// What it was painted of.
		QByteArray key;
		Picture picture;
	};
	Painted_Mask ownMask;
	// Once for all images that this one cuts.
	Painted_Mask asMask;
	QMetaObject::Connection beforeFrame;
};
