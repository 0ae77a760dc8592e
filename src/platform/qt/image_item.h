#pragma once

#include "platform/qt/masked_item.h"

// The type "Image" of the views: a picture, or a block in its colour when there is none. Panels and controls are
// images too.
//   Image { picture: "lobby/heart"; color: "#d04070" }
//   Image { color: "white"; radius: 32; shadowColor: "#40301050" }
class Image_Item : public Masked_Item
{
	Q_OBJECT
	// A picture of the program, as LoadPicture takes it.
	Q_PROPERTY(QString picture READ GetPictureName WRITE SetPictureName NOTIFY restyled)
	// How many pixels along the edges of the picture keep their size when it grows.
	Q_PROPERTY(qreal pictureBorder READ GetPictureBorder WRITE SetPictureBorder NOTIFY restyled)
	// "stretch", "inside" or "cover".
	Q_PROPERTY(QString fit READ GetFit WRITE SetFit NOTIFY restyled)
	// The part that is shown, from 0 to 1, and where it begins: "left", "right", "bottom", "top", or the ring
	// "clockwise" or "counter-clockwise".
	Q_PROPERTY(qreal fill READ GetFill WRITE SetFill NOTIFY restyled)
	Q_PROPERTY(QString fillFrom READ GetFillFrom WRITE SetFillFrom NOTIFY restyled)
	Q_PROPERTY(qreal radius READ GetRadius WRITE SetRadius NOTIFY restyled)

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

protected:
	QSizeF ContentSize() override;
	QRectF PaintedArea() override;
	QImage Paint(const QRectF& area, qreal pixelsPerUnit) override;
	bool IsReady() override { return look.picture.IsReadyFor(*this); }
	std::uint64_t PictureNumber() const override { return look.picture.Number(); }
	QColor PlainColor() const override;
	bool FadesWithColor() const override { return Style().outlineWidth <= 0; }
	QByteArray SharingKey() const override;
	Look Shape() const override { return look; }

private:
	Look CurrentLook() const;

	void ApplyPictureBorder();

	Look look;
	qreal pictureBorder = 0;
};
