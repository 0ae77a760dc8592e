#pragma once

#include "platform/qt/item.h"
#include "platform/scene/touch.h"

#include <QQuickWindow>

// Turns the finger and the mouse of a window into touches of the scene. Qt Quick's own items get none.
class Touch_Input : public QObject
{
public:
	explicit Touch_Input(QQuickWindow& window);
	~Touch_Input() override;

	bool eventFilter(QObject*, QEvent* event) override;

	// All that takes touches under a point in pixels from the bottom left, front to back.
	std::vector<Item*> ItemsAt(Vec2 position) const;
	// Null while no finger is down.
	Item* HeldItem() const { return isDown ? pressed.Get() : nullptr; }
	void TakePress() { pressTarget = tapTarget = {}; }
	// Where the finger is now.
	Touch MakeTouch(QPointF movement) const;

	bool IsDown() const { return isDown; }
	std::int64_t frameOfPress = -1;
	// When the last touch ended.
	double timeOfTouch = 0;
	// When the last tap that counted ended; long ago if there was none.
	double timeOfTap = -1000;

private:
	// What the finger does, in pixels from the top left.
	void Press(QPointF point);
	void Move(QPointF point);
	void Release(QPointF point);
	// The system has taken the finger away: a release without a tap.
	void Cancel();
	void Follow(const QTouchEvent& touch);
	void Wheel(const QWheelEvent& wheel);
	void BeginDrag();
	Item* FrontItem() const;
	bool IsMeant(Item& target, double pause);

	QQuickWindow& window;
	QPointF finger;
	int fingerId = 0;
	// Where the finger went down, and the objects that get its next events.
	QPointF start;
	QPointF lastPoint;
	Weak<Item> pressed;
	Weak<Item> pressTarget;
	Weak<Item> tapTarget;
	Weak<Item> dragTarget;
	// The target of the last tap that counted, until it disappears.
	Weak<Item> tapped;
	QMetaObject::Connection disappears;
	QPointF placeOfTap;
	bool isDown = false;
	bool isDragging = false;
};
