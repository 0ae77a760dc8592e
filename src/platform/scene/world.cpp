/*
 * Shows the world through a camera by moving, turning and scaling the world item itself. MoveWorld
 * works this out again when the camera or the world is placed, the camera turns, its size changes
 * or it gets another parent. Camera is the handle for other code, and it is empty for nodes of
 * other types.
 */
#include "platform/scene/world.h"

#include "platform/qt/world_item.h"

#include <cmath>

namespace
{
const View_Type<World_Item> registeredWorld("World");
const View_Type<Camera_Item> registeredCamera("Camera");

Camera_Item* ItemOf(const Camera& camera)
{
	// The cast relies on the constructor of Camera, which keeps only a Camera_Item.
	return static_cast<Camera_Item*>(camera.GetItem());
}
}

Camera_Item::Camera_Item(QQuickItem* parent) : Item(parent)
{
	connect(this, &Item::placed, this, &Camera_Item::MoveWorld);
	connect(this, &Item::turned, this, &Camera_Item::MoveWorld);
}

void Camera_Item::SetOrthographicSize(qreal size)
{
	orthographicSize = size;
	MoveWorld();
}

// The world moves the opposite way to the camera.
void Camera_Item::MoveWorld()
{
	auto* world = qobject_cast<World_Item*>(parentItem());
	if (!world || !world->parentItem() || orthographicSize <= 0)
		return;
	// With a parent 1000 high and a size of 5, one unit of the world takes 100, so 10 units fill
	// the height.
	const qreal scale = world->parentItem()->height() / (2 * orthographicSize);
	const qreal turn = -Rotation() * M_PI / 180;
	const QPointF eye = PivotInParent() * scale;
	world->SetRotation(-Rotation());
	world->SetScale(scale);
	const QPointF position(
		-eye.x() * std::cos(turn) - eye.y() * std::sin(turn), -eye.x() * std::sin(turn) + eye.y() * std::cos(turn));
	// The world's placed signal is connected to this method, so an unchanged position isn't set
	// again.
	if (position != world->AnchoredPosition())
		world->SetAnchoredPosition(position);
}

void Camera_Item::itemChange(ItemChange change, const ItemChangeData& data)
{
	Item::itemChange(change, data);
	if (change == ItemParentHasChanged)
	{
		// Without this the camera would still react to the world that it has left.
		disconnect(screenSize);
		if (const auto* world = qobject_cast<World_Item*>(data.item))
			screenSize = connect(world, &Item::placed, this, &Camera_Item::MoveWorld);
		MoveWorld();
	}
}

Camera::Camera(const Node& node) : Node(qobject_cast<Camera_Item*>(node.GetItem())) {}

float Camera::OrthographicSize() const
{
	return *this ? float(ItemOf(*this)->OrthographicSize()) : 0;
}

void Camera::SetOrthographicSize(float size) const
{
	if (*this)
		ItemOf(*this)->SetOrthographicSize(size);
}

Vec2 Camera::ToScreen(Vec2 worldPoint) const
{
	const Node screen = SceneRoot();
	if (!*this || !screen)
		return {};
	const QQuickItem& world = GetItem()->World();
	// The world counts y upwards and items count it downwards, hence the minus here and the
	// subtraction from the screen's height below: 300 from the top of 1000 is 700.
	const QPointF point = world.mapToItem(screen.GetItem(), QPointF(worldPoint.x, -worldPoint.y));
	return {float(point.x()), screen.Size().y - float(point.y())};
}
