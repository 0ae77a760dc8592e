/*
 * Takes components through their life in the tree of items: attaching, binding, creation,
 * enabling, the steps of a frame, ending and release. Settle compares the activity that a
 * component should have with its isEnabled flag and runs Enabled or Disabled where they differ.
 * Since a hook can change the tree in the middle of a walk, the walks use copied lists and test an
 * entry before they run its hook. Destroy and Remove only take objects out of use; FreeDestroyed
 * releases them and has to be called once their code has returned.
 */
#include "platform/qt/hooks.h"

#include "platform/app/async.h"
#include "platform/app/errors.h"
#include "platform/scene/view.h"

#include <algorithm>
#include <utility>

namespace
{
// The enabled components, in the order in which their Enabled ran. They get the hooks of each frame.
std::vector<Ref<Component>> active;

// Destroyed in this frame. Their memory stays until its end, because their own code may still be running.
std::vector<QPointer<Item>> destroyedItems;
std::vector<std::unique_ptr<Component>> removedComponents;

// An item comes before its children and siblings keep their drawing order, so hooks reach a
// subtree from the top down.
void Collect(const QQuickItem& item, std::vector<Item*>& all)
{
	for (Item* child : Item::ChildrenOf(item))
	{
		all.push_back(child);
		Collect(*child, all);
	}
}

std::vector<Item*> ItemsFrom(Item& top)
{
	std::vector<Item*> all{&top};
	Collect(top, all);
	return all;
}
}

std::vector<Ref<Component>> Hooks::Below(Item& top)
{
	std::vector<Ref<Component>> all;
	for (Item* item : ItemsFrom(top))
		for (const auto& component : item->components)
			all.emplace_back(component.get());
	return all;
}

void Hooks::Run(const Ref<Component>& component, Hook hook)
{
	if (component)
		Guarded([&] { (*component.*hook)(); });
}

Ref<Component> Hooks::Attach(Item& item, std::unique_ptr<Component> component)
{
	component->node = Node(&item);
	item.components.push_back(std::move(component));
	return Ref<Component>(item.components.back().get());
}

void Hooks::Bind(const Ref<Component>& component)
{
	Guarded([&] {
		View_Parts parts(*component);
		component->Parts(parts);
	});
}

void Hooks::Begin(const Ref<Component>& component)
{
	component->isCreated = true;
	Run(component, &Component::Created);
}

// Works in passes over one list, so that a Created hook can rely on the parts of the whole copy
// being bound. A class name for which MakeComponent gives nothing is skipped.
void Hooks::Create(Item& top)
{
	for (Item* item : ItemsFrom(top))
		for (const QString& name : std::as_const(item->classes))
			if (auto component = MakeComponent(name.toStdString()))
				Attach(*item, std::move(component));

	const auto all = Below(top);
	for (const auto& component : all)
		Bind(component);
	for (const auto& component : all)
		if (component)
			Begin(component);
	for (const auto& component : all)
		if (component)
			Settle(*component);
}

void Hooks::Add(Item& item, std::unique_ptr<Component> added)
{
	const Ref<Component> component = Attach(item, std::move(added));
	Bind(component);
	Begin(component);
	if (component)
		Settle(*component);
}

void Hooks::Settle(Item& top)
{
	for (const auto& component : Below(top))
		if (component)
			Settle(*component);
}

void Hooks::Settle(Component& component)
{
	// Begin sets this flag and BeginEnding clears it, so a change of activity has no effect before
	// creation or during an ending.
	if (!component.isCreated)
		return;
	if (!component.isSwitchedOn || !component.node.IsActiveInTree())
		return Disable(component);
	// The flag is set before the hook runs, so a nested Settle from inside Enabled does not run
	// Enabled twice.
	if (std::exchange(component.isEnabled, true))
		return;
	const Ref<Component> enabled(&component);
	active.push_back(enabled);
	Run(enabled, &Component::Enabled);
}

void Hooks::Remove(Component& component)
{
	Item* item = component.node.GetItem();
	if (!item || !component.isCreated)
		return;
	const Ref<Component> removed(&component);
	BeginEnding(component);
	FinishEnding(removed);
	if (!removed)
		return;
	component.EndWork();
	const auto place = std::find_if(
		item->components.begin(), item->components.end(), [&](const auto& owned) { return owned.get() == &component; });
	removedComponents.push_back(std::move(*place));
	item->components.erase(place);
}

void Hooks::Disable(Component& component)
{
	// Created may have started routines before the component was enabled.
	StopRoutines(component);
	if (!std::exchange(component.isEnabled, false))
		return;
	std::erase(active, Ref<Component>(&component));
	Run(Ref<Component>(&component), &Component::Disabled);
}

void Hooks::BeginEnding(Component& component)
{
	// Cleared before Disable, so that a Disabled hook which shows the object again cannot enable a
	// component on its way out.
	component.isCreated = false;
	component.isEnding = true;
	Disable(component);
}

// Runs Destroyed, unless a hook in between has done so already.
void Hooks::FinishEnding(const Ref<Component>& component)
{
	if (component && std::exchange(component->isEnding, false))
		Run(component, &Component::Destroyed);
}

void Hooks::Destroy(Item& top)
{
	const auto isStillBelow = [&top](const Ref<Component>& component) {
		const Item* item = component ? component->node.GetItem() : nullptr;
		return item && (item == &top || top.isAncestorOf(item));
	};
	// The list is taken once: the first loop disables the components, the second runs Destroyed.
	// Both ask again where a component is, because a hook may have moved it since.
	const auto all = Below(top);
	for (const auto& component : all)
		if (isStillBelow(component) && component->isCreated)
			BeginEnding(*component);
	for (const auto& component : all)
	{
		if (!component || isStillBelow(component))
			FinishEnding(component);
		else if (std::exchange(component->isEnding, false))
		{
			// A hook has moved it out of the subtree: it lives on.
			component->isCreated = true;
			Settle(*component);
		}
	}
	// A hook may have destroyed the same object in a nested call, which has then done the rest.
	if (top.IsDestroyed())
		return;

	for (Item* item : ItemsFrom(top))
	{
		*item->isAlive = false;
		for (const auto& component : item->components)
			component->EndWork();
	}
	top.setParentItem(nullptr);
	top.setParent(nullptr);
	destroyedItems.emplace_back(&top);
}

void Hooks::Update(const Item* top)
{
	// Started runs once, just before the first Update. A component enabled by one of these hooks
	// is not in the copied list, so EachFrame passes it over until a later Update has started it.
	for (const auto& component : std::vector(active))
		if (component && component->isEnabled && Item::IsBelow(component->node.GetItem(), top) &&
			!std::exchange(component->isStarted, true))
			Run(component, &Component::Started);
	EachFrame(&Component::Update, top);
}

void Hooks::LateUpdate(const Item* top)
{
	EachFrame(&Component::LateUpdate, top);
}

void Hooks::EachFrame(Hook hook, const Item* top)
{
	// Settle and Disable change the active list while hooks run, which would invalidate an
	// iteration over the list itself.
	for (const auto& component : std::vector(active))
		if (component && component->isEnabled && component->isStarted && Item::IsBelow(component->node.GetItem(), top))
			Run(component, hook);
}

void Hooks::FreeDestroyed()
{
	// The list is emptied before anything is deleted, so a destructor can add to it without
	// disturbing the loop. An item that is already gone reads as null here, and deleting null does
	// nothing.
	for (const QPointer<Item>& item : std::exchange(destroyedItems, {}))
		delete item;
	std::exchange(removedComponents, {}).clear();
}

void Hooks::ForAll(Item& top, const std::function<void(Component&)>& hook)
{
	for (const auto& component : Below(top))
		if (component)
			Guarded([&] { hook(*component); });
}
