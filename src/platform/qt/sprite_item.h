#pragma once

#include "platform/qt/item.h"
#include "platform/scene/picture.h"

#include <QColor>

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
	QSGNode* updatePaintNode(QSGNode* old, UpdatePaintNodeData*) override;

private:
	Picture picture;
	QColor color = Qt::white;
	bool isStale = true;
};
