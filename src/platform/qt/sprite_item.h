#pragma once

#include "platform/qt/item.h"
#include "platform/scene/picture.h"

#include <QColor>
#include <QImage>
#include <optional>

// The type "Sprite" of the views: a picture in the story's world, in its natural size.
class Sprite_Item : public Item
{
	Q_OBJECT
	// A picture of the program, as LoadPicture takes it.
	Q_PROPERTY(QString picture READ PictureName WRITE SetPictureName)
	Q_PROPERTY(QColor color READ GetColor WRITE SetColor)

public:
	explicit Sprite_Item(QQuickItem* parent = nullptr);

	const Picture& GetPicture() const { return picture; }
	void SetPicture(const Picture& picture);
	QString PictureName() const { return QString::fromStdString(picture.Name()); }
	void SetPictureName(const QString& name) { SetPicture(LoadPicture(name.toStdString())); }
	QColor GetColor() const { return color; }
	void SetColor(const QColor& color);

protected:
	void itemChange(ItemChange change, const ItemChangeData& data) override;
	QSGNode* updatePaintNode(QSGNode* old, UpdatePaintNodeData*) override;

private:
	// The images with which a picture in one tint is drawn.
	struct Painted
	{
		QImage light;
		QImage shadow;
		bool isOpaque = false;
	};
	static Painted Paint(const QImage& picture, const QColor& tint);
	static Task<> PaintBeside(QPointer<Sprite_Item> sprite, Picture picture, QColor tint, int order);

	void FollowSight();

	Picture picture;
	QColor color = Qt::white;
	// Whether the camera sees it. Out of sight it takes neither time nor memory.
	bool isInSight = false;
	bool isStale = true;
	bool hasNode = false;
	// The result of painting, until the next drawing takes it. Only the painting with the latest order number counts.
	std::optional<Painted> painted;
	int order = 0;
	QMetaObject::Connection beforeFrame;
};
