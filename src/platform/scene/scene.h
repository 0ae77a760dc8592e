#pragma once

#include "platform/app/task.h"
#include "platform/scene/geometry.h"

#include <array>
#include <concepts>
#include <functional>
#include <map>
#include <memory>
#include <stdexcept>
#include <string>
#include <string_view>
#include <type_traits>
#include <vector>

// The scene: the tree of objects that windows and the story's world are made of, and the components on these objects.
// Objects are copied from templates with Instantiate; handles to them are small values that may outlive their object.

class Component;
class Item;
class Template;
class View_Value;
template <typename T>
class Ref;

// A pointer that becomes null when its object is destroyed.
template <typename T>
class Weak
{
public:
	Weak() = default;
	Weak(T* target, std::shared_ptr<const bool> isAlive) : target(target), isAlive(std::move(isAlive)) {}
	T* Get() const { return isAlive && *isAlive ? target : nullptr; }

private:
	T* target = nullptr;
	std::shared_ptr<const bool> isAlive;
};

// What a lookup of T gives: a handle such as Text or Image, or a reference to a component.
template <typename T>
struct Found_Type
{
	using Type = Ref<T>;
};

// A handle to one object of the scene: a window, a row, a picture. Copies point to the same object. A handle to
// nothing, or to a destroyed object, tests false: calls on it do nothing, reads give an empty value. Handles of a
// special kind (Text, Image, ...) derive from it: Text(node) is empty when the object isn't text. A handle from a
// lookup that found nothing, or an object of the wrong kind, logs an error when it is used.
class Node
{
public:
	Node() = default;
	explicit Node(Item* item);
	explicit operator bool() const { return GetItem() != nullptr; }
	bool operator==(const Node& other) const { return GetItem() == other.GetItem(); }

	// The tree. The order of siblings is the order of drawing, of touch and of layout.
	std::string Name() const;
	void SetName(std::string_view name) const;
	Node Parent() const;
	// Makes the object the last child of this parent. It keeps its placement relative to its parent or, with
	// keepWorldPlace, its place in the world.
	void SetParent(const Node& parent, bool keepWorldPlace = false) const;
	int ChildCount() const;
	Node Child(int index) const;
	std::vector<Node> Children() const;
	int Index() const;
	void SetIndex(int index) const;
	void MoveToFront() const;
	void MoveToBack() const;
	// A descendant by names joined with "/", each the name of a child.
	Node Find(std::string_view path) const;
	// This object and all below it, depth first.
	std::vector<Node> AllDown(bool inactiveToo = true) const;

	// The object's own switch, and whether all its ancestors are switched on as well.
	bool IsActive() const;
	bool IsActiveInTree() const;
	void SetActive(bool active) const;

	// Runs the hooks of the subtree and takes it out of the scene at once; frees it at the end of the frame.
	void Destroy() const;

	// Placement: where the pivot lies, seen from the pivot of the parent; degrees turn counter-clockwise.
	Vec2 Position() const;
	void SetPosition(Vec2 position) const;
	float Rotation() const;
	void SetRotation(float degrees) const;
	Vec2 Scale() const;
	void SetScale(Vec2 scale) const;
	void SetScale(float scale) const { SetScale({scale, scale}); }

	// In the world: canvas units from the bottom left of the screen, or the units of the story's world.
	Vec2 WorldPosition() const;
	void SetWorldPosition(Vec2 position) const;
	float WorldRotation() const;
	Vec2 WorldScale() const;
	// Convert points between the world and the object's own space, whose origin is its pivot.
	Vec2 ToWorld(Vec2 point) const;
	Vec2 FromWorld(Vec2 point) const;

	// The rectangle: size = span of the anchors x size of the parent + sizeDelta;
	// anchoredPosition runs from the anchor point to the pivot; offsets run from the anchors to the corners.
	Vec2 AnchorMin() const;
	Vec2 AnchorMax() const;
	Vec2 Pivot() const;
	Vec2 AnchoredPosition() const;
	Vec2 SizeDelta() const;
	Vec2 OffsetMin() const;
	Vec2 OffsetMax() const;
	void SetAnchorMin(Vec2 anchor) const;
	void SetAnchorMax(Vec2 anchor) const;
	void SetPivot(Vec2 pivot) const;
	void SetAnchoredPosition(Vec2 position) const;
	void SetSizeDelta(Vec2 size) const;
	void SetOffsetMin(Vec2 offset) const;
	void SetOffsetMax(Vec2 offset) const;

	// The resulting size. The setters change one side of it and keep the anchors.
	Vec2 Size() const;
	void SetWidth(float width) const;
	void SetHeight(float height) const;
	// In the world: bottom left, top left, top right, bottom right.
	std::array<Vec2, 4> WorldCorners() const;
	bool ContainsWorldPoint(Vec2 point) const;

	// Settings for the whole subtree. Alpha values multiply down the tree; without interaction, controls take touches
	// but do not act; an object that doesn't block touches lets them through to what lies below.
	float Alpha() const;
	void SetAlpha(float alpha) const;
	bool InteractableInTree() const;
	void SetInteractable(bool interactable) const;
	bool BlocksTouches() const;
	void SetBlocksTouches(bool blocks) const;

	// Lookups by class, or a base of it: components of this object, or this object itself as Text, Image and so on.
	template <typename T>
	using Found = typename Found_Type<T>::Type;
	template <typename T>
	Found<T> Get() const;
	// The nearest one upwards, this object included.
	template <typename T>
	Found<T> GetUp(bool inactiveToo = false) const;
	// Depth first in the order of siblings, this object first.
	template <typename T>
	Found<T> GetDown(bool inactiveToo = false) const;
	template <typename T>
	std::vector<Found<T>> GetAllDown(bool inactiveToo = false) const;
	// Adds a component at run time. Its Created hook, and Enabled if it is active, run before the call returns.
	template <typename T, typename... Arguments>
	Ref<T> Add(Arguments&&... arguments) const;

	// The object behind the handle, for the engine layer.
	Item* GetItem() const { return item.Get(); }
	// The same, but logs an error for a handle from a lookup that found nothing.
	Item* Use() const;
	// The empty handle that a lookup returns when it has found nothing of this name or kind.
	static Node Missing(std::string_view what);

private:
	const std::vector<std::unique_ptr<Component>>& Components() const;
	void AddComponent(std::unique_ptr<Component> component) const;

	Weak<Item> item;
	const char* missing = nullptr;
};

template <std::derived_from<Node> T>
struct Found_Type<T>
{
	using Type = T;
};

// A behaviour on an object of the scene: the C++ side of a view, or a small helper such as a button's wobble.
// The hooks run in the order listed here.
// Its routines and scheduled calls end with it: see async.h.
class Component : public Owner
{
public:
	Component();
	~Component() override;

	const Node& GetNode() const { return node; }
	// The component's own switch. A component is only active while its object is active, too.
	bool IsSwitchedOn() const { return isSwitchedOn; }
	void SwitchOn(bool on);
	bool RunsRoutines() const override { return isSwitchedOn && node.IsActiveInTree(); }
	// Takes the component off its object for good.
	void Remove();

	// Binds the parts, values and operations that the class shares with its view: see view.h.
	virtual void Parts(class View_Parts&) {}

	// Called once, within Instantiate or Add, even when the object is hidden. All references of a copy are bound by
	// then.
	virtual void Created() {}
	// Called whenever the component becomes active or inactive, also after Created and before Destroyed.
	virtual void Enabled() {}
	virtual void Disabled() {}
	// Called once, in the first frame in which the component is active, before Update.
	virtual void Started() {}
	// Called in each frame while active: Update before the tweens, LateUpdate after tweens and layout.
	virtual void Update() {}
	virtual void LateUpdate() {}
	virtual void Destroyed() {}

	// Events of the app as a whole, which hidden components get too.
	virtual void FocusChanged(bool /*focused*/) {}
	virtual void PauseChanged(bool /*paused*/) {}
	// The phone's back key, or Escape.
	virtual void BackPressed() {}
	virtual void Quitting() {}

private:
	friend class Hooks;
	friend class Item;
	friend class View_Parts;
	template <typename T>
	friend class Ref;

	Node node;
	bool isSwitchedOn = true;
	bool isCreated = false;
	// Set while the component is being destroyed, from before Disabled until Destroyed.
	bool isEnding = false;
	bool isEnabled = false;
	bool isStarted = false;

	using Operation = std::function<void(const View_Value&)>;
	const Operation* FindOperation(std::string_view name) const;
	// What the controls of the view may call.
	std::map<std::string, Operation, std::less<>> operations;
};

// A non-owning reference to a component. It tests false once the component is destroyed; using it then throws an
// exception.
template <typename T>
class Ref
{
public:
	Ref() = default;
	explicit Ref(T* component)
	{
		if (component)
			target = {component, dynamic_cast<const Component*>(component)->isAlive};
	}
	template <std::derived_from<T> Derived>
	Ref(const Ref<Derived>& other) : Ref(other.Get())
	{}

	explicit operator bool() const { return Get() != nullptr; }
	bool operator==(const Ref& other) const { return Get() == other.Get(); }
	T* operator->() const { return &**this; }
	T& operator*() const
	{
		if (T* component = Get())
			return *component;
		throw std::logic_error("a component is used that does not exist or was destroyed");
	}
	// Null once the component is gone.
	T* Get() const { return target.Get(); }

private:
	Weak<T> target;
};

// Something that can be copied into the scene: a view of the program, or an element inside a view (a row, a badge).
// A template inside a view tests false once its view is destroyed.
class Template
{
public:
	struct Source;

	Template() = default;
	explicit Template(std::shared_ptr<Source> source) : source(std::move(source)) {}
	explicit operator bool() const { return GetSource() != nullptr; }
	Source* GetSource() const;

private:
	std::shared_ptr<Source> source;
};

// The view with this resource name, or none.
Template LoadTemplate(std::string_view name);
// Makes a template from QML text, for tests.
Template ParseTemplate(std::string_view qml);
// Copies the template as the last child of the parent. It keeps the template's own placement and active flag.
// All references of the copy are bound before the first hook runs.
Node Instantiate(const Template& source, const Node& parent);
// The copy is made active or inactive before its first hook runs.
Node Instantiate(const Template& source, const Node& parent, bool active);
// An empty object, as the last child of the parent.
Node NewNode(std::string_view name, const Node& parent);
// The root object of the scene.
Node SceneRoot();

template <typename T>
Node::Found<T> Node::Get() const
{
	if constexpr (std::derived_from<T, Node>)
		return T(*this);
	else
	{
		for (const auto& component : Components())
			if (T* found = dynamic_cast<T*>(component.get()))
				return Ref<T>(found);
		return {};
	}
}

template <typename T>
Node::Found<T> Node::GetUp(bool inactiveToo) const
{
	for (Node node = *this; node; node = node.Parent())
		if (inactiveToo || node.IsActiveInTree())
			if (const auto found = node.Get<T>())
				return found;
	return {};
}

template <typename T>
Node::Found<T> Node::GetDown(bool inactiveToo) const
{
	for (const Node& node : AllDown(inactiveToo))
		if (const auto found = node.Get<T>())
			return found;
	return {};
}

template <typename T>
std::vector<Node::Found<T>> Node::GetAllDown(bool inactiveToo) const
{
	std::vector<Found<T>> all;
	for (const Node& node : AllDown(inactiveToo))
		if (auto found = node.Get<T>())
			all.push_back(std::move(found));
	return all;
}

template <typename T, typename... Arguments>
Ref<T> Node::Add(Arguments&&... arguments) const
{
	if (!*this)
		return {};
	auto component = std::make_unique<T>(std::forward<Arguments>(arguments)...);
	const Ref<T> added(component.get());
	AddComponent(std::move(component));
	return added;
}
