#include "platform/qt/touch_input.h"

#include "platform/app/clock.h"
#include "platform/app/errors.h"
#include "platform/qt/controls.h"
#include "platform/scene/canvas.h"

#include <QMouseEvent>
#include <algorithm>
#include <cmath>

namespace
{
Touch_Input* input = nullptr;
float dragThreshold = 0;
// The fingerId of the mouse.
constexpr int mouse_button = -1;

// Calls the handlers on one object. Those of its components come first, because a tap may destroy the object.
template <typename Handler, typename Call>
void Send(Item* item, const Call& call)
{
	if (!item)
		return;
	const Weak<Item> link = item->Link();
	std::vector<Ref<Component>> components;
	for (const auto& component : item->components)
		components.emplace_back(component.get());
	for (const auto& component : components)
		if (component && component->IsSwitchedOn())
			if (auto* handler = dynamic_cast<Handler*>(&*component))
				Guarded([&] { call(*handler); });
	if (auto* handler = dynamic_cast<Handler*>(link.Get()))
		Guarded([&] { call(*handler); });
}

template <typename Handler>
bool Handles(const Item& item)
{
	return dynamic_cast<const Handler*>(&item) || std::ranges::any_of(item.components, [](const auto& component) {
		return component->IsSwitchedOn() && dynamic_cast<const Handler*>(component.get());
	});
}

template <typename Handler>
Weak<Item> FindUp(Item* item)
{
	while (item && !Handles<Handler>(*item))
		item = item->Parent();
	return item ? item->Link() : Weak<Item>();
}

bool TakesTouches(const Item& item)
{
	const auto* drawn = qobject_cast<const Drawn_Item*>(&item);
	if (drawn && drawn->takesTouches)
		return true;
	// A control whose touches were switched off lets them through.
	const bool isControl = dynamic_cast<const Tap_Handler*>(&item) || dynamic_cast<const Drag_Handler*>(&item);
	return !isControl && (Handles<Press_Handler>(item) || Handles<Tap_Handler>(item) || Handles<Drag_Handler>(item));
}

bool Covers(const QQuickItem& item, QPointF point)
{
	return QRectF({}, item.size()).contains(point);
}

bool Reaches(const Item& item, QPointF point)
{
	const auto* drawn = qobject_cast<const Drawn_Item*>(&item);
	if (!drawn || drawn->touchSize.isEmpty() || Covers(item, point))
		return Covers(item, point);
	const QSizeF reach = (drawn->touchSize - item.size()).expandedTo({0, 0}) / 2;
	const QRectF area =
		QRectF({}, item.size()).adjusted(-reach.width(), -reach.height(), reach.width(), reach.height());
	// A control beside this one keeps its own area.
	return area.contains(point) && std::ranges::none_of(Item::ChildrenOf(*item.parentItem()), [&](const Item* other) {
		return other->isVisible() && Handles<Tap_Handler>(*other) && Covers(*other, other->mapFromItem(&item, point));
	});
}

void Collect(const QQuickItem& item, QPointF inParent, std::vector<Item*>& found)
{
	const Item* object = qobject_cast<const Item*>(&item);
	const bool isFlat = object && (object->ScaleX() == 0 || object->ScaleY() == 0);
	if (!item.isVisible() || !item.isEnabled() || isFlat)
		return;
	const QPointF point = item.mapFromItem(item.parentItem(), inParent);
	if (item.clip() && !Covers(item, point))
		return;
	const QList<QQuickItem*> children = item.childItems();
	for (auto child = children.rbegin(); child != children.rend(); ++child)
		Collect(**child, point, found);
	if (object && TakesTouches(*object) && Reaches(*object, point))
		found.push_back(const_cast<Item*>(object));
}
}

Touch_Input::Touch_Input(QQuickWindow& window) : window(window)
{
	input = this;
	dragThreshold = 10;
	window.installEventFilter(this);
}

Touch_Input::~Touch_Input()
{
	input = nullptr;
}

bool Touch_Input::eventFilter(QObject*, QEvent* event)
{
	const auto* mouse = dynamic_cast<QMouseEvent*>(event);
	switch (event->type())
	{
	case QEvent::MouseButtonPress:
		if (mouse->button() == Qt::LeftButton)
		{
			fingerId = mouse_button;
			Press(mouse->position());
		}
		return true;
	case QEvent::MouseMove:
		// One hand may push the mouse while a finger of the other one is on the screen.
		if (!isDown || fingerId == mouse_button)
			Move(mouse->position());
		return true;
	case QEvent::MouseButtonRelease:
		if (mouse->button() == Qt::LeftButton)
			Release(mouse->position());
		return true;
	case QEvent::TouchBegin:
	case QEvent::TouchUpdate:
	case QEvent::TouchEnd:
		Follow(*static_cast<QTouchEvent*>(event));
		return true;
	case QEvent::TouchCancel:
		Cancel();
		return true;
	case QEvent::Wheel:
		Wheel(*static_cast<QWheelEvent*>(event));
		return true;
	case QEvent::MouseButtonDblClick: // Comes after a MouseButtonPress, which is enough.
		return true;
	default:
		return false;
	}
}

std::vector<Item*> Touch_Input::ItemsAt(Vec2 position) const
{
	std::vector<Item*> found;
	Collect(*window.contentItem(), QPointF(position.x, window.height() - position.y), found);
	return found;
}

Item* Touch_Input::FrontItem() const
{
	const auto found = ItemsAt(MakeTouch({}).position);
	return found.empty() ? nullptr : found.front();
}

Touch Touch_Input::MakeTouch(QPointF movement) const
{
	const Vec2 position{float(finger.x()), float(window.height() - finger.y())};
	const Vec2 way{float(movement.x()), float(-movement.y())};
	const float unitsPerPixel = 1 / Canvas().ScaleFactor();
	// The game may fill only part of the window.
	const Vec2 corner{float(SceneRoot().GetItem()->mapToScene({}).x()), 0};
	return {position, way, (position - corner) * unitsPerPixel, way * unitsPerPixel, Node(pressed.Get())};
}

// Every finger is ignored while another one is down.
void Touch_Input::Follow(const QTouchEvent& touch)
{
	for (const QEventPoint& point : touch.points())
	{
		if (point.state() == QEventPoint::Pressed && !isDown)
		{
			fingerId = point.id();
			Press(point.position());
		}
		else if (isDown && point.id() == fingerId)
			point.state() == QEventPoint::Released ? Release(point.position()) : Move(point.position());
	}
}

void Touch_Input::Press(QPointF point)
{
	Cancel(); // Ends a press by the other hand.
	finger = point;
	isDown = true;
	isDragging = false;
	frameOfPress = FrameNumber() + 1;
	start = lastPoint = finger;
	Item* front = FrontItem();
	pressed = front ? front->Link() : Weak<Item>();
	// A touch anywhere else takes the keyboard from a text field.
	if (QQuickItem* typing = window.activeFocusItem(); typing && !(front && front->isAncestorOf(typing)))
		typing->setFocus(false);
	pressTarget = FindUp<Press_Handler>(front);
	tapTarget = FindUp<Tap_Handler>(front);
	dragTarget = FindUp<Drag_Handler>(front);

	const Touch touch = MakeTouch({});
	for (Item* above = dragTarget.Get(); above; above = FindUp<Drag_Handler>(above->Parent()).Get())
		Send<Drag_Handler>(above, [&](auto& handler) { handler.DragPrepared(touch); });
	Send<Press_Handler>(pressTarget.Get(), [&](auto& handler) { handler.Pressed(touch); });
}

void Touch_Input::Move(QPointF point)
{
	finger = point;
	if (!isDown)
		return;
	const QPointF way = finger - start;
	if (!isDragging && dragTarget.Get() && std::hypot(way.x(), way.y()) >= dragThreshold)
		BeginDrag();
	const Touch touch = MakeTouch(finger - std::exchange(lastPoint, finger));
	if (isDragging)
		Send<Drag_Handler>(dragTarget.Get(), [&](auto& handler) { handler.Dragged(touch); });
}

void Touch_Input::BeginDrag()
{
	const Touch touch = MakeTouch(finger - lastPoint);
	// A handler that refuses the drag leaves it to the next one upwards.
	while (Item* target = dragTarget.Get())
	{
		const Weak<Item> outer = FindUp<Drag_Handler>(target->Parent());
		Send<Drag_Handler>(target, [&](auto& handler) { isDragging |= handler.DragBegan(touch); });
		if (isDragging)
			break;
		dragTarget = outer;
	}
	if (!isDragging)
		return;
	tapTarget = {};
	// The pressed object gets no more events when the finger drags another one.
	if (dragTarget.Get() != pressTarget.Get())
	{
		Send<Press_Handler>(pressTarget.Get(), [&](auto& handler) { handler.Released(touch); });
		pressTarget = {};
	}
}

void Touch_Input::Release(QPointF point)
{
	finger = point;
	if (!std::exchange(isDown, false))
		return;
	const double pause = UnscaledTime() - std::exchange(timeOfTouch, UnscaledTime());
	const Touch touch = MakeTouch(finger - lastPoint);
	Send<Press_Handler>(pressTarget.Get(), [&](auto& handler) { handler.Released(touch); });
	if (Item* target = tapTarget.Get();
		target && FindUp<Tap_Handler>(FrontItem()).Get() == target && IsMeant(*target, pause))
		Send<Tap_Handler>(target, [&](auto& handler) { handler.Tapped(touch); });
	if (isDragging)
		Send<Drag_Handler>(dragTarget.Get(), [&](auto& handler) { handler.DragEnded(touch); });
}

// Whether the player can have meant this target. When he taps twice, or quickly through a story, he means what was
// there before, not what has appeared under his finger since. A new target at the same place therefore only counts
// after a short pause, or some time after the last tap. A button that has appeared elsewhere counts as soon as he can
// have seen it.
bool Touch_Input::IsMeant(Item& target, double pause)
{
	constexpr double shortest_pause = 0.75;
	constexpr double time_to_see = 1.5;
	constexpr double time_to_react = 0.4;
	const double sinceTap = timeOfTouch - timeOfTap;
	const QPointF way = finger - placeOfTap;
	const bool isThere = std::hypot(way.x(), way.y()) < window.height() / 40.;
	const auto* drawn = qobject_cast<const Drawn_Item*>(&target);
	const auto* button = qobject_cast<const Button_Item*>(&target);
	const bool readsOn = drawn && drawn->readsOn;
	const bool isNew = button && button->ShownAt() >= timeOfTap;
	if (!readsOn && tapped.Get() != &target &&
		((isThere && pause < shortest_pause && sinceTap < time_to_see) || (isNew && sinceTap < time_to_react)))
		return false;
	disconnect(disappears);
	disappears = connect(&target, &QQuickItem::visibleChanged, this, [this] { tapped = {}; });
	tapped = target.Link();
	placeOfTap = finger;
	timeOfTap = timeOfTouch;
	return true;
}

void Touch_Input::Cancel()
{
	tapTarget = {};
	Release(finger);
}

void Touch_Input::Wheel(const QWheelEvent& wheel)
{
	finger = wheel.position();
	// A notch of the wheel counts 120 and scrolls by a tenth of the window's height. Touchpads under Wayland report the
	// movement of the fingers in pixels.
	const QPointF way = wheel.source() == Qt::MouseEventSynthesizedBySystem
							? QPointF(wheel.pixelDelta())
							: QPointF(wheel.angleDelta()) / 120 * window.height() / 10;
	// The fingers were only put on the touchpad or lifted from it.
	if (way.isNull())
		return;
	const Touch touch = MakeTouch(way);
	Send<Wheel_Handler>(FindUp<Wheel_Handler>(FrontItem()).Get(), [&](auto& handler) { handler.Wheeled(touch); });
}

Vec2 FingerPosition()
{
	return input ? input->MakeTouch({}).position : Vec2();
}

bool PressBeganInThisFrame()
{
	return input && input->frameOfPress == FrameNumber();
}

bool IsPlayerThere()
{
	constexpr double touch_lasts = 20;
	return input && (input->IsDown() || UnscaledTime() - input->timeOfTouch < touch_lasts);
}

Node HeldObject()
{
	return Node(input ? input->HeldItem() : nullptr);
}

void TakePress()
{
	if (input)
		input->TakePress();
}

float DragThreshold()
{
	return dragThreshold;
}

void SetDragThreshold(float pixels)
{
	dragThreshold = pixels;
}

std::vector<Node> ObjectsAt(Vec2 position)
{
	std::vector<Node> objects;
	if (input)
		for (Item* item : input->ItemsAt(position))
			objects.emplace_back(item);
	return objects;
}

bool TapOn(const Node& object)
{
	Item* target = FindUp<Tap_Handler>(object.GetItem()).Get();
	if (!target)
		return false;
	const Touch touch = input ? input->MakeTouch({}) : Touch();
	Send<Tap_Handler>(target, [&](auto& handler) { handler.Tapped(touch); });
	return true;
}
