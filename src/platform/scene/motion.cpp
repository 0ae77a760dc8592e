#include "platform/scene/motion.h"

#include "platform/qt/motion_item.h"

#include <QQmlComponent>
#include <QQmlProperty>

#include <algorithm>

namespace
{
const View_Type<Motion_Item> registered("Motion");

// In seconds, with all that is inside. Only the parts know how long they take.
double Length(QObject& animation)
{
	const QQmlListReference parts(&animation, "animations");
	double length = animation.property("duration").toDouble() / 1000;
	for (qsizetype i = 0; i < parts.size(); ++i)
	{
		const double part = Length(*parts.at(i));
		length = animation.inherits("QQuickParallelAnimation") ? std::max(length, part) : length + part;
	}
	return length * std::max(1, animation.property("loops").toInt());
}

Motion_Item* Moving(const Node& node)
{
	return qobject_cast<Motion_Item*>(node.GetItem());
}
}

void Motion_Item::Play()
{
	// A motion can be killed like any tween, and is made again then.
	if (!tween && animation)
	{
		tween = Tween(Node(this), Length(*animation),
			[this]() -> Tween::Motion { return [this](float progress, const Easing&) { Show(progress); }; });
		tween.Loops(loops).Speed(speed);
	}
	tween.Restart();
}

void Motion_Item::Rewind()
{
	tween.Rewind();
	Show(0);
}

void Motion_Item::SetSpeed(float factor)
{
	speed = std::clamp(factor, 0.f, 10.f);
	if (tween)
		tween.Speed(speed);
}

// The animation touches nothing before it is played for the first time.
QObject& Motion_Item::Controller()
{
	if (!controller)
	{
		QQmlComponent component(qmlEngine(this));
		component.setData("import QtQuick\nAnimationController {}", {});
		controller = component.create(qmlContext(this));
		controller->setParent(this);
		QQmlProperty(controller, "animation").write(QVariant::fromValue(animation));
	}
	return *controller;
}

void Motion_Item::Show(float progress)
{
	if (!animation)
		return;
	// An animation that has reached its end can't go back in one step.
	if (Controller().property("progress") == 1 && progress < 1)
		Controller().setProperty("progress", 0.9999);
	Controller().setProperty("progress", progress);
}

Motion::Motion(const Node& node) : Node(Moving(node) ? node : Node()) {}

void Motion::Play() const
{
	if (auto* item = Moving(*this))
		item->Play();
}

void Motion::Stop() const
{
	if (auto* item = Moving(*this))
		item->GetTween().Pause();
}

void Motion::Rewind() const
{
	if (auto* item = Moving(*this))
		item->Rewind();
}

bool Motion::IsPlaying() const
{
	const auto* item = Moving(*this);
	return item && item->GetTween().IsPlaying();
}

float Motion::Speed() const
{
	const auto* item = Moving(*this);
	return item ? item->GetSpeed() : 1;
}

void Motion::SetSpeed(float speed) const
{
	if (auto* item = Moving(*this))
		item->SetSpeed(speed);
}

float Motion::Progress() const
{
	const auto* item = Moving(*this);
	return item ? item->GetTween().Progress() : 0;
}
