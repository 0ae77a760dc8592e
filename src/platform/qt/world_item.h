#pragma once

#include "platform/qt/item.h"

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

public:
	explicit Camera_Item(QQuickItem* parent = nullptr);

	qreal OrthographicSize() const { return orthographicSize; }
	void SetOrthographicSize(qreal size);

protected:
	void itemChange(ItemChange change, const ItemChangeData& data) override;

private:
	void MoveWorld();

	qreal orthographicSize = 5;
	QMetaObject::Connection screenSize;
};
