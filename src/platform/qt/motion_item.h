#pragma once

#include "platform/qt/item.h"
#include "platform/scene/tween.h"

// The type "Motion" of the views: see motion.h. It moves one of Qt's animations by a tween, on the clock of the game.
class Motion_Item : public Item
{
	Q_OBJECT
	Q_PROPERTY(QObject* animation MEMBER animation)
	// How often it runs; -1 means without end. The loops of the animation itself must end.
	Q_PROPERTY(int loops MEMBER loops)
	Q_CLASSINFO("DefaultProperty", "animation")

public:
	using Item::Item;

	void Play();
	void Rewind();
	void SetSpeed(float factor);
	float GetSpeed() const { return speed; }
	const Tween& GetTween() const { return tween; }

private:
	QObject& Controller();
	void Show(float progress);

	QObject* animation = nullptr;
	QObject* controller = nullptr;
	int loops = 1;
	float speed = 1;
	Tween tween;
};
