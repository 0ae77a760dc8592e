#pragma once

#include "platform/qt/item.h"

#include <QColor>

// The type "World" of the views: moves, turns and scales its content so that the camera's piece of it fills the screen.
class World_Item : public Item
{
	Q_OBJECT

public:
	using Item::Item;
	bool IsWorld() const override { return true; }
};

// The type "Camera" of the views. It stands in a World.
class Camera_Item : public Item
{
	Q_OBJECT
	Q_PROPERTY(qreal orthographicSize READ OrthographicSize WRITE SetOrthographicSize)
	Q_PROPERTY(QColor backgroundColor READ BackgroundColor WRITE SetBackgroundColor)

public:
	explicit Camera_Item(QQuickItem* parent = nullptr);

	qreal OrthographicSize() const { return orthographicSize; }
	void SetOrthographicSize(qreal size);
	QColor BackgroundColor() const { return backgroundColor; }
	void SetBackgroundColor(const QColor& color);

protected:
	void itemChange(ItemChange change, const ItemChangeData& data) override;

private:
	void MoveWorld();
	void PaintBackground();

	qreal orthographicSize = 5;
	QColor backgroundColor = Qt::black;
	QMetaObject::Connection screenSize;
};
