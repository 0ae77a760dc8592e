/*
 * Turns taps and drags into changes of state and reports a change first as Qt signals, then to the
 * listeners that code has added. A toggle and its group refer to each other: the toggle consults
 * the group before it goes off and turns the others off when it goes on. A tap or drag has no
 * effect while the element isn't interactable in the tree.
 */
#include "platform/qt/controls.h"

#include "platform/app/clock.h"

#include <QGuiApplication>

#include <algorithm>

namespace
{
const View_Type<Button_Item> plainButton("Plain_Button");
const View_Type<Toggle_Item> plainToggle("Plain_Toggle");
const View_Type<Toggle_Group_Item> toggleGroup("Toggle_Group");
const View_Type<Slider_Item> plainSlider("Plain_Slider");
}

Button_Item::Button_Item(QQuickItem* parent) : Image_Item(parent), shownAt(UnscaledTime()) {}

void Button_Item::itemChange(ItemChange change, const ItemChangeData& data)
{
	if (change == ItemVisibleHasChanged)
		shownAt = UnscaledTime();
	Image_Item::itemChange(change, data);
}

void Button_Item::Tapped(const Touch&)
{
	if (!InteractableInTree())
		return;
	emit clicked();
	listeners.Call();
}

void Button_Item::SetPressed(bool pressed)
{
	if (std::exchange(isPressed, pressed) != pressed)
		emit pressedChanged();
}

void Toggle_Item::SetChecked(bool checked)
{
	if (checked == isChecked)
		return;
	// Stored before the group is asked, so that IsAnyOn sees the new state. If this was the only
	// one on, nothing is on now and the change is taken back without a signal. If another toggle
	// is just being turned on, that one counts already, and this one may go off.
	isChecked = checked;
	if (group)
	{
		// The last one stays on.
		if (!checked && !group->allowsNone && !group->IsAnyOn())
		{
			isChecked = true;
			return;
		}
		if (checked)
			for (Toggle_Item* other : group->Living())
				if (other != this)
					other->SetChecked(false);
		// A listener of the others may have turned on yet another one.
		if (isChecked != checked)
			return;
	}
	Report();
}

void Toggle_Item::Report()
{
	emit checkedChanged();
	if (isComponentComplete())
		emit toggled();
	listeners.Call(isChecked);
}

void Toggle_Item::SetGroup(Toggle_Group_Item* to)
{
	if (to == group)
		return;
	if (group)
		group->toggles.removeOne(this);
	group = to;
	if (group)
		group->toggles.append(this);
	emit groupChanged();
}

void Toggle_Item::Tapped(const Touch&)
{
	if (InteractableInTree())
		SetChecked(!isChecked);
}

QList<Toggle_Item*> Toggle_Group_Item::Living() const
{
	QList<Toggle_Item*> living;
	for (const QPointer<Toggle_Item>& toggle : toggles)
		if (toggle && !toggle->IsDestroyed())
			living.append(toggle);
	return living;
}

bool Toggle_Group_Item::IsAnyOn() const
{
	return std::ranges::any_of(Living(), &Toggle_Item::IsChecked);
}

void Toggle_Group_Item::SetAllOff()
{
	// Writes the state directly, because SetChecked would refuse to turn off the last one while
	// allowsNone is false.
	for (Toggle_Item* toggle : Living())
		if (std::exchange(toggle->isChecked, false))
			toggle->Report();
}

void Slider_Item::SetValue(qreal to)
{
	to = std::clamp(to, 0., max);
	if (to == value)
		return;
	value = to;
	emit valueChanged();
	if (isComponentComplete())
		emit moved();
	listeners.Call(float(value));
}

void Slider_Item::SetMax(qreal to)
{
	max = std::max(0., to);
	// The position changes with the maximum even if the value stays: 2 of 4 is 0.5, 2 of 8 is
	// 0.25.
	emit valueChanged();
	SetValue(value);
}

void Slider_Item::Follow(const Touch& touch)
{
	if (!InteractableInTree() || width() <= 0)
		return;
	const Vec2 point = Node(this).FromWorld(touch.canvasPosition);
	// The point is counted from the pivot. With a width of 200 and a pivot of 0.5, x = 50 gives
	// 0.25 + 0.5 = 0.75, or 0.25 from right to left. SetValue clamps what lies beyond the ends.
	const qreal fromLeft = point.x / width() + Pivot().x();
	SetValue((QGuiApplication::isRightToLeft() ? 1 - fromLeft : fromLeft) * max);
}
