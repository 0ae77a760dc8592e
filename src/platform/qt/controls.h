#pragma once

#include "platform/app/errors.h"
#include "platform/qt/image_item.h"
#include "platform/scene/touch.h"

#include <functional>
#include <vector>

// How the controls behave. The views say what they look like: Plain_Button is the behaviour, and the type Button in
// resources/views/base gives it a look.

// Callbacks that code has added, called in the order of adding. They may add and remove listeners and destroy anything.
template <typename... Arguments>
class Listeners
{
public:
	using Listener = std::function<void(Arguments...)>;

	void Add(Listener listener) { all.push_back(std::move(listener)); }
	void Clear() { all.clear(); }
	void Call(Arguments... arguments) const
	{
		for (const Listener& listener : std::vector(all))
			Guarded([&] { listener(arguments...); });
	}

private:
	std::vector<Listener> all;
};

class Button_Item : public Image_Item, public Press_Handler, public Tap_Handler
{
	Q_OBJECT
	Q_PROPERTY(bool pressed READ IsPressed NOTIFY pressedChanged)

public:
	explicit Button_Item(QQuickItem* parent = nullptr);

	// When it appeared on the screen.
	double ShownAt() const { return shownAt; }
	bool IsPressed() const { return isPressed; }
	void Pressed(const Touch&) override { SetPressed(InteractableInTree()); }
	void Released(const Touch&) override { SetPressed(false); }
	void Tapped(const Touch&) override;

	Listeners<> listeners;

signals:
	void pressedChanged();
	void clicked();

protected:
	void itemChange(ItemChange change, const ItemChangeData& data) override;

private:
	void SetPressed(bool pressed);
	bool isPressed = false;
	double shownAt;
};

class Toggle_Group_Item;

class Toggle_Item : public Image_Item, public Tap_Handler
{
	Q_OBJECT
	Q_PROPERTY(bool checked READ IsChecked WRITE SetChecked NOTIFY checkedChanged)
	Q_PROPERTY(Toggle_Group_Item* group READ Group WRITE SetGroup NOTIFY groupChanged)

public:
	using Image_Item::Image_Item;

	bool IsChecked() const { return isChecked; }
	void SetChecked(bool checked);
	Toggle_Group_Item* Group() const { return group; }
	void SetGroup(Toggle_Group_Item* group);
	void Tapped(const Touch&) override;

	Listeners<bool> listeners;

signals:
	void checkedChanged();
	// Not emitted while the view is being made.
	void toggled();
	void groupChanged();

private:
	friend class Toggle_Group_Item;
	void Report();

	bool isChecked = false;
	QPointer<Toggle_Group_Item> group;
};

// At most one of the toggles that name this group is on.
class Toggle_Group_Item : public Item
{
	Q_OBJECT
	// Whether the toggle that is on may be turned off.
	Q_PROPERTY(bool allowsNone MEMBER allowsNone)

public:
	using Item::Item;

	bool IsAnyOn() const;
	void SetAllOff();

	bool allowsNone = false;

private:
	friend class Toggle_Item;
	// The toggles of the group that still exist.
	QList<Toggle_Item*> Living() const;

	QList<QPointer<Toggle_Item>> toggles;
};

// Its lowest value is on the left, or on the right in languages that are read from right to left.
class Slider_Item : public Image_Item, public Drag_Handler
{
	Q_OBJECT
	Q_PROPERTY(qreal value READ Value WRITE SetValue NOTIFY valueChanged)
	Q_PROPERTY(qreal max READ Max WRITE SetMax NOTIFY valueChanged)
	// From 0 to 1, for the look.
	Q_PROPERTY(qreal position READ Position NOTIFY valueChanged)

public:
	using Image_Item::Image_Item;

	qreal Value() const { return value; }
	void SetValue(qreal to);
	qreal Max() const { return max; }
	void SetMax(qreal to);
	qreal Position() const { return max > 0 ? value / max : 0; }

	void DragPrepared(const Touch& touch) override { Follow(touch); }
	bool DragBegan(const Touch&) override { return true; }
	void Dragged(const Touch& touch) override { Follow(touch); }
	void DragEnded(const Touch&) override {}

	Listeners<float> listeners;

signals:
	void valueChanged();
	// Not emitted while the view is being made.
	void moved();

private:
	void Follow(const Touch& touch);

	qreal value = 0;
	qreal max = 1;
};
