/*
 * Carries out the calls on a scene handle at the Qt item behind it. A method gets the item through
 * Use, which reports a handle left by a failed lookup, or through GetItem, which stays silent;
 * with no item, setters leave the scene unchanged. Placement is translated between y upwards,
 * measured from pivots or the bottom left of the world, and Qt's y downwards from the top left.
 * Offsets, width and height have no state of their own here: they are worked out from the anchored
 * position, the size delta and the pivot, and written back through them.
 */
#include "platform/scene/scene.h"

#include "platform/qt/hooks.h"
#include "platform/qt/qt_values.h"
#include "platform/services/crash_report.h"

#include <algorithm>
#include <set>

namespace
{
Vec2 ToVec2(QPointF point)
{
	return {float(point.x()), float(point.y())};
}

Vec2 ToVec2(QSizeF size)
{
	return {float(size.width()), float(size.height())};
}

// Changes only the type. The direction of y stays, so callers that go over to Qt's coordinates
// have to turn it themselves.
QPointF ToPoint(Vec2 vector)
{
	return {vector.x, vector.y};
}

QSizeF ToSize(Vec2 vector)
{
	return {vector.x, vector.y};
}

// The pivot of an object's parent item in that item's Qt coordinates. A plain item turns about its middle.
QPointF ParentPivot(const Item& item)
{
	const QQuickItem* parent = item.parentItem();
	if (!parent)
		return {};
	if (const Item* object = qobject_cast<const Item*>(parent))
		return object->PivotPoint();
	return {parent->width() / 2, parent->height() / 2};
}

// Between y upwards from the bottom left of the world, and Qt's y downwards from the top left.
QPointF Flip(const QQuickItem& world, QPointF point)
{
	// The same formula serves both directions, since applying it twice gives the point back: in a
	// world 1000 high, y 100 becomes 900, and 900 becomes 100.
	return {point.x(), world.height() - point.y()};
}
}

Node::Node(Item* item)
{
	// The handle keeps the item's weak link and no bare pointer, so GetItem gives null once the
	// item is gone.
	if (item)
		this->item = item->Link();
}

Item* Node::Use() const
{
	if (missing)
		EngineError("a part of a view is used that does not exist: " + std::string(missing));
	return GetItem();
}

Node Node::Missing(std::string_view what)
{
	// The handle and its copies carry a bare char pointer, so the text has to outlive them all. A
	// set never moves its elements, and nothing is erased here; a repeated name reuses its entry.
	static std::set<std::string, std::less<>> names;
	auto name = names.find(what);
	if (name == names.end())
		name = names.emplace(what).first;
	Node nothing;
	nothing.missing = name->c_str();
	return nothing;
}

std::string Node::Name() const
{
	const Item* item = Use();
	return item ? item->objectName().toStdString() : std::string();
}

void Node::SetName(std::string_view name) const
{
	if (Item* item = Use())
		item->setObjectName(ToQt(name));
}

Node Node::Parent() const
{
	const Item* item = Use();
	return Node(item ? item->Parent() : nullptr);
}

void Node::SetParent(const Node& parent, bool keepWorldPlace) const
{
	Item* item = Use();
	Item* above = parent.GetItem();
	if (!item || !above)
		return;
	// These are read before the move, because they all depend on the chain of parents that
	// SetParent changes.
	const Vec2 position = WorldPosition();
	const float rotation = WorldRotation();
	const Vec2 scale = WorldScale();
	const Vec2 size = Size();
	item->SetParent(*above);
	// Under a parent that is scaled to 0, there is no place in the world to keep.
	const Vec2 around = parent.WorldScale();
	if (!keepWorldPlace || around.x == 0 || around.y == 0)
		return;

	// Undoes what WorldRotation adds up. A world rotation of -20 under a mirrored parent turned by
	// 10 leaves -30, which the mirroring reverses to an own rotation of 30. The world position is
	// set last, when turn, scale and size are final.
	const float turn = rotation - parent.WorldRotation();
	SetRotation(around.x * around.y < 0 ? -turn : turn);
	SetScale({scale.x / around.x, scale.y / around.y});
	SetWidth(size.x);
	SetHeight(size.y);
	SetWorldPosition(position);
}

std::vector<Node> Node::Children() const
{
	std::vector<Node> children;
	if (const Item* item = GetItem())
		for (Item* child : Item::ChildrenOf(*item))
			children.emplace_back(child);
	return children;
}

int Node::ChildCount() const
{
	const Item* item = Use();
	return item ? int(Item::ChildrenOf(*item).size()) : 0;
}

Node Node::Child(int index) const
{
	const Item* item = Use();
	// QList's value gives null for an index out of range, so the result is then an empty handle
	// without an error.
	return Node(item ? Item::ChildrenOf(*item).value(index) : nullptr);
}

int Node::Index() const
{
	const Node parent = Parent();
	return parent ? int(Item::ChildrenOf(*parent.GetItem()).indexOf(GetItem())) : 0;
}

// The index counts among the siblings without this object, which makes it the object's final
// index: with a, b, c, d, moving a to 2 puts it before d and gives b, c, a, d. Negative indices
// count as 0, too large ones as the end. An only child returns early, and the parent isn't told of
// any reordering.
void Node::SetIndex(int index) const
{
	const Node parent = Parent();
	if (!parent)
		return;
	Item* item = Use();
	QList<Item*> siblings = Item::ChildrenOf(*parent.GetItem());
	siblings.removeOne(item);
	if (siblings.isEmpty())
		return;
	if (index < siblings.size())
		item->stackBefore(siblings[std::max(index, 0)]);
	else
		item->stackAfter(siblings.last());
	parent.GetItem()->ChildrenReordered();
}

void Node::MoveToFront() const
{
	// The child count is one more than the last index, so SetIndex takes its branch for the end.
	SetIndex(Parent().ChildCount());
}

void Node::MoveToBack() const
{
	SetIndex(0);
}

Node Node::Find(std::string_view path) const
{
	// An empty handle is passed on as it is, so a chain of lookups reports the first name that was
	// not found.
	if (!*this)
		return *this;
	const std::string_view name = path.substr(0, path.find('/'));
	for (const Node& child : Children())
	{
		if (child.Name() != name)
			continue;
		// When the rest of the path isn't below this child, the search goes on with the next
		// sibling of the same name. The empty handles of such failed branches are dropped without
		// an error, as only Use reports them.
		const Node found = name.size() == path.size() ? child : child.Find(path.substr(name.size() + 1));
		if (found)
			return found;
	}
	return Missing(Name() + "/" + std::string(path));
}

std::vector<Node> Node::AllDown(bool inactiveToo) const
{
	std::vector<Node> all;
	// An inactive object ends the walk for its whole subtree. The handle is tested first, so an
	// empty one gives an empty list and no error.
	if (!*this || (!inactiveToo && !IsActiveInTree()))
		return all;
	all.push_back(*this);
	for (const Node& child : Children())
	{
		const auto below = child.AllDown(inactiveToo);
		all.insert(all.end(), below.begin(), below.end());
	}
	return all;
}

bool Node::IsActive() const
{
	const Item* item = Use();
	return item && item->IsActive();
}

bool Node::IsActiveInTree() const
{
	const Item* item = Use();
	// Qt's isVisible already takes the ancestors into account, unlike the own switch that IsActive
	// reads.
	return item && item->isVisible();
}

void Node::SetActive(bool active) const
{
	if (Item* item = Use())
		item->SetActive(active);
}

void Node::Destroy() const
{
	if (Item* item = Use())
		Hooks::Destroy(*item);
}

Vec2 Node::Position() const
{
	const Item* item = Use();
	if (!item)
		return {};
	// Both pivots are in the parent's Qt coordinates. With the object's at (30, 40) and the
	// parent's at (50, 50), the way is (-20, -10) and the position (-20, 10).
	const QPointF way = item->PivotInParent() - ParentPivot(*item);
	return {float(way.x()), float(-way.y())};
}

void Node::SetPosition(Vec2 position) const
{
	if (Item* item = Use())
		item->MovePivot(ParentPivot(*item) + QPointF(position.x, -position.y));
}

float Node::Rotation() const
{
	const Item* item = Use();
	return item ? float(item->Rotation()) : 0;
}

void Node::SetRotation(float degrees) const
{
	if (Item* item = Use())
		item->SetRotation(degrees);
}

Vec2 Node::Scale() const
{
	const Item* item = Use();
	return item ? Vec2{float(item->ScaleX()), float(item->ScaleY())} : Vec2{};
}

void Node::SetScale(Vec2 scale) const
{
	if (Item* item = Use())
		item->SetScale(ToPoint(scale));
}

Vec2 Node::WorldPosition() const
{
	return ToWorld({0, 0});
}

void Node::SetWorldPosition(Vec2 position) const
{
	Item* item = Use();
	if (!item || !item->parentItem())
		return;
	const QQuickItem& world = item->World();
	item->MovePivot(item->parentItem()->mapFromItem(&world, Flip(world, ToPoint(position))));
}

float Node::WorldRotation() const
{
	// Goes from the object outwards. Each level may reverse the sum of the levels inside it but
	// not its own rotation: a child turned by 30 in a mirrored parent turned by 10 gives 10 - 30 =
	// -20. The world item itself is left out.
	float degrees = 0;
	const Item* item = Use();
	const QQuickItem* world = item ? &item->World() : nullptr;
	// A negative scale mirrors the content, which then turns the other way.
	for (; item && item != world; item = item->Parent())
		degrees = float(item->Rotation()) + (item->ScaleX() * item->ScaleY() < 0 ? -degrees : degrees);
	return degrees;
}

Vec2 Node::WorldScale() const
{
	const Item* item = Use();
	if (!item)
		return {};
	// Multiplies the factors of each axis without regard to rotations in between. Signs multiply
	// too, so two mirrorings along one axis cancel out.
	Vec2 scale{1, 1};
	const QQuickItem* world = &item->World();
	for (; item && item != world; item = item->Parent())
		scale = scale * Vec2{float(item->ScaleX()), float(item->ScaleY())};
	return scale;
}

Vec2 Node::ToWorld(Vec2 point) const
{
	const Item* item = Use();
	if (!item)
		return {};
	const QQuickItem& world = item->World();
	// The point is relative to the pivot with y upwards; Qt wants it from the item's top left with
	// y downwards. FromWorld takes the same steps in reverse.
	const QPointF own = item->PivotPoint() + QPointF(point.x, -point.y);
	return ToVec2(Flip(world, item->mapToItem(&world, own)));
}

Vec2 Node::FromWorld(Vec2 point) const
{
	const Item* item = Use();
	if (!item)
		return {};
	const QQuickItem& world = item->World();
	const QPointF own = item->mapFromItem(&world, Flip(world, ToPoint(point))) - item->PivotPoint();
	return {float(own.x()), float(-own.y())};
}

Vec2 Node::AnchorMin() const
{
	const Item* item = Use();
	return item ? ToVec2(item->AnchorMin()) : Vec2{};
}

Vec2 Node::AnchorMax() const
{
	const Item* item = Use();
	return item ? ToVec2(item->AnchorMax()) : Vec2{};
}

Vec2 Node::Pivot() const
{
	const Item* item = Use();
	return item ? ToVec2(item->Pivot()) : Vec2{};
}

Vec2 Node::AnchoredPosition() const
{
	const Item* item = Use();
	return item ? ToVec2(item->AnchoredPosition()) : Vec2{};
}

Vec2 Node::SizeDelta() const
{
	const Item* item = Use();
	return item ? ToVec2(item->SizeDelta()) : Vec2{};
}

Vec2 Node::OffsetMin() const
{
	// With an anchored position of 10, a size delta of 40 and a pivot of 0.5, the low offset is 10
	// - 20 = -10 and the high one -10 + 40 = 30.
	return AnchoredPosition() - SizeDelta() * Pivot();
}

Vec2 Node::OffsetMax() const
{
	return OffsetMin() + SizeDelta();
}

void Node::SetAnchorMin(Vec2 anchor) const
{
	if (Item* item = Use())
		item->SetAnchorMin(ToPoint(anchor));
}

void Node::SetAnchorMax(Vec2 anchor) const
{
	if (Item* item = Use())
		item->SetAnchorMax(ToPoint(anchor));
}

void Node::SetPivot(Vec2 pivot) const
{
	if (Item* item = Use())
		item->SetPivot(ToPoint(pivot));
}

void Node::SetAnchoredPosition(Vec2 position) const
{
	if (Item* item = Use())
		item->SetAnchoredPosition(ToPoint(position));
}

void Node::SetSizeDelta(Vec2 size) const
{
	if (Item* item = Use())
		item->FixSizeDelta(ToSize(size));
}

void Node::SetOffsetMin(Vec2 offset) const
{
	// The way has to be taken before the setters change what OffsetMin returns. Moving the low
	// offset from -10 to 0 in the example above makes the size delta 30 and the anchored position
	// 10 + 10 * 0.5 = 15, so the high offset stays at 30.
	const Vec2 way = offset - OffsetMin();
	SetSizeDelta(SizeDelta() - way);
	SetAnchoredPosition(AnchoredPosition() + way * (Vec2{1, 1} - Pivot()));
}

void Node::SetOffsetMax(Vec2 offset) const
{
	const Vec2 way = offset - OffsetMax();
	SetSizeDelta(SizeDelta() + way);
	// Here the low offset stays: the growth moves the pivot only by its share, all of it at pivot
	// 1 and nothing at pivot 0.
	SetAnchoredPosition(AnchoredPosition() + way * Pivot());
}

Vec2 Node::Size() const
{
	const Item* item = Use();
	return item ? ToVec2(item->size()) : Vec2{};
}

void Node::SetWidth(float width) const
{
	// Adds the missing width to the size delta, which works for stretched objects too: a size
	// delta of -20 in a span of 300 is 280 wide, and a width of 200 makes it -20 + 200 - 280 =
	// -100.
	SetSizeDelta({SizeDelta().x + width - Size().x, SizeDelta().y});
}

void Node::SetHeight(float height) const
{
	SetSizeDelta({SizeDelta().x, SizeDelta().y + height - Size().y});
}

std::array<Vec2, 4> Node::WorldCorners() const
{
	// The corners relative to the pivot: a size of (100, 50) with pivot (0.5, 0) runs from (-50,
	// 0) to (50, 50). Each corner is converted separately, so turned objects give turned corners.
	const Vec2 low = Size() * -Pivot();
	const Vec2 high = low + Size();
	return {ToWorld(low), ToWorld({low.x, high.y}), ToWorld(high), ToWorld({high.x, low.y})};
}

bool Node::ContainsWorldPoint(Vec2 point) const
{
	// The test takes place in the object's own space, where the rectangle is upright however the
	// object is turned.
	return Rect{Size() * -Pivot(), Size()}.Contains(FromWorld(point));
}

float Node::Alpha() const
{
	const Item* item = Use();
	return item ? float(item->opacity()) : 0;
}

void Node::SetAlpha(float alpha) const
{
	if (Item* item = Use())
		item->setOpacity(alpha);
}

bool Node::InteractableInTree() const
{
	const Item* item = Use();
	return item && item->InteractableInTree();
}

void Node::SetInteractable(bool interactable) const
{
	if (Item* item = Use())
		item->SetInteractable(interactable);
}

bool Node::BlocksTouches() const
{
	const Item* item = Use();
	return item && item->BlocksTouches();
}

void Node::SetBlocksTouches(bool blocks) const
{
	if (Item* item = Use())
		item->SetBlocksTouches(blocks);
}

const std::vector<std::unique_ptr<Component>>& Node::Components() const
{
	// The result is a reference, so an empty handle needs a list that lives on. GetItem is used
	// here so that looking for a component on an empty handle logs nothing.
	static const std::vector<std::unique_ptr<Component>> none;
	const Item* item = GetItem();
	return item ? item->components : none;
}

void Node::AddComponent(std::unique_ptr<Component> component) const
{
	// The item must exist: Add tests the handle before it makes the component.
	Hooks::Add(*GetItem(), std::move(component));
}
