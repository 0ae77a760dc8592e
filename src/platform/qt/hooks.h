#pragma once

#include "platform/qt/item.h"

// Runs the hooks of components in the order that scene.h promises. A hook may hide, move or destroy anything.
class Hooks
{
public:
	// Makes the components of a new copy, binds all of them, then runs Created and, where due, Enabled.
	static void Create(Item& top);
	static void Add(Item& item, std::unique_ptr<Component> component);
	// Runs Enabled and Disabled where the activity of the subtree has changed.
	static void Settle(Item& top);
	static void Settle(Component& component);
	static void Remove(Component& component);
	static void Destroy(Item& top);

	// The steps of a frame, for all or only for what lies below an object.
	static void Update(const Item* top = nullptr);
	static void LateUpdate(const Item* top = nullptr);
	static void FreeDestroyed();

	// Reaches every component below the object, hidden ones too.
	static void ForAll(Item& top, const std::function<void(Component&)>& hook);

private:
	using Hook = void (Component::*)();
	static std::vector<Ref<Component>> Below(Item& top);
	static void Run(const Ref<Component>& component, Hook hook);
	static void EachFrame(Hook hook, const Item* top);
	static Ref<Component> Attach(Item& item, std::unique_ptr<Component> component);
	static void Bind(const Ref<Component>& component);
	static void Begin(const Ref<Component>& component);
	static void Disable(Component& component);
	static void BeginEnding(Component& component);
	static void FinishEnding(const Ref<Component>& component);
};
