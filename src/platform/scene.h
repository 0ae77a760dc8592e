#pragma once

#include "platform/geometry.h"

#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <type_traits>
#include <vector>

class Component;
class Item;
class View_Parts;
template <typename T>
class Ref;

// A handle to one object of the scene: a window, a row, a picture. Copies point to the same object.
// A handle to nothing, or to a destroyed object, tests false: calls on it do nothing, reads give an empty value.
class Node
{
public:
	Node() = default;
	explicit Node(Item* item);
	explicit operator bool() const { return GetItem() != nullptr; }
	bool operator==(const Node& other) const { return GetItem() == other.GetItem(); }

	// The tree. The order of siblings is the order of drawing, of touch and of layout.
	std::string Name() const;
	void SetName(std::string_view name);
	Node Parent() const;
	void SetParent(const Node& parent, bool keepWorldPlace = false);
	int ChildCount() const;
	Node Child(int index) const;
	int Index() const;
	void SetIndex(int index);
	void MoveToFront();
	void MoveToBack();
	// A descendant by names joined with "/".
	Node Find(std::string_view path) const;

	// The object's own switch, and whether all its ancestors are switched on as well.
	bool IsActive() const;
	bool IsActiveInTree() const;
	void SetActive(bool active);

	// Runs the hooks of the subtree and takes it out of the scene at once; frees it at the end of the frame.
	void Destroy();

	// Placement under the parent, in degrees counter-clockwise for the rotation.
	Vec2 Position() const;
	void SetPosition(Vec2 position);
	float Rotation() const;
	void SetRotation(float degrees);
	Vec2 Scale() const;
	void SetScale(Vec2 scale);
	void SetScale(float scale) { SetScale({scale, scale}); }
	Vec2 WorldPosition() const;
	void SetWorldPosition(Vec2 position);
	Vec2 ToWorld(Vec2 point) const;
	Vec2 FromWorld(Vec2 point) const;

	// The rectangle: size = span of the anchors x size of the parent + sizeDelta;
	// anchoredPosition runs from the anchor point to the pivot.
	Vec2 AnchorMin() const;
	Vec2 AnchorMax() const;
	Vec2 Pivot() const;
	Vec2 AnchoredPosition() const;
	Vec2 SizeDelta() const;
	Vec2 OffsetMin() const;
	Vec2 OffsetMax() const;
	void SetAnchorMin(Vec2 anchor);
	void SetAnchorMax(Vec2 anchor);
	void SetPivot(Vec2 pivot);
	void SetAnchoredPosition(Vec2 position);
	void SetSizeDelta(Vec2 size);
	void SetOffsetMin(Vec2 offset);
	void SetOffsetMax(Vec2 offset);
	Vec2 Size() const;
	void SetWidth(float width);
	void SetHeight(float height);

	// The group: its alpha multiplies down the subtree; without interaction, controls take touches but do not act;
	// without touches, they go through to what lies below.
	float Alpha() const;
	void SetAlpha(float alpha);
	bool Interactable() const;
	void SetInteractable(bool interactable);
	bool BlocksTouches() const;
	void SetBlocksTouches(bool blocks);

	// Components, found by their class or a base of it.
	template <typename T>
	Ref<T> Add();
	template <typename T>
	Ref<T> Get() const;
	// The nearest one upwards, this object included.
	template <typename T>
	Ref<T> GetUp(bool inactiveToo = false) const;
	// Depth first, this object first.
	template <typename T>
	std::vector<Ref<T>> GetAllDown(bool inactiveToo = false) const;

	Item* GetItem() const { return link ? *link : nullptr; }

private:
	// Emptied when the object is destroyed.
	std::shared_ptr<Item*> link;
};

// A behaviour on an object of the scene: the C++ side of a view, or a small helper such as a button's wobble.
// The hooks run in the order in which they stand here.
class Component
{
public:
	virtual ~Component() = default;

	const Node& GetNode() const { return node; }
	bool IsEnabled() const { return enabled; }
	// Switches this component alone.
	void SetEnabled(bool on);

	virtual void Parts(View_Parts&) {}

	// Once, inside the instantiation, also when the copy is hidden. All references of the copy are bound by then.
	virtual void Created() {}
	// At every change of effective activity.
	virtual void Enabled() {}
	virtual void Disabled() {}
	// Once, before the first frame in which the component is active.
	virtual void Started() {}
	// In each frame while active: before the tweens, and after tweens and layout.
	virtual void Update() { updates = false; }
	virtual void LateUpdate() { lateUpdates = false; }
	virtual void Destroyed() {}

	// The app as a whole.
	virtual void FocusChanged(bool /*focused*/) {}
	virtual void PauseChanged(bool /*paused*/) {}
	virtual void Quitting() {}

private:
	friend class Item;
	Node node;
	bool enabled = true;
	// A class that does not override a frame's hook is asked once and then left alone.
	bool updates = true;
	bool lateUpdates = true;
};

// A weak reference to a component. It tests false once the component is gone; using it then raises an error.
template <typename T>
class Ref
{
public:
	Ref() = default;
	explicit operator bool() const;
	T* operator->() const;
	T& operator*() const;
};

// Something that can be copied into the scene: a view of the program, or an element inside a view (a row, a badge).
class Template
{
public:
	explicit operator bool() const;
};

// The view with this resource name, or none.
Template LoadTemplate(std::string_view name);
// Copies the template as the last child of the parent. All references are bound before the first hook runs.
Node Instantiate(const Template& source, const Node& parent);

// Binds a class to its view. A name that the view lacks is an error, which a test finds for every view.
//   parts("musicToggle", musicToggle);                        an element by its objectName, or a component on it
//   parts("rowTemplate", rowTemplate);                        a template inside the view
//   parts.Value("isTemplate", isTemplate);                    a value that the view may set
//   parts.Call("OnClosePressed", [this] { OnClosePressed(); });   an operation that the view's controls call
class View_Parts
{};

// Makes a component class known to the views: one line beside the class.
//   static const Component_Class<Window_Settings> registered;
template <typename T>
class Component_Class
{};
