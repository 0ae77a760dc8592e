/*
 * Connects component classes with the views that use them. Classes are registered under their bare
 * names and made from those names. View_Parts looks up elements below a component's object and
 * stores operations in the component, where Item::call later finds them. A call from the view
 * carries a name and a value: the search runs from the calling item upwards, and the first match
 * gets the value as ToViewValue converts it.
 */
#include "platform/scene/view.h"

#include "platform/app/errors.h"

#include "platform/qt/hooks.h"
#include "platform/qt/qt_values.h"
#include "platform/qt/template.h"
#include "platform/services/crash_report.h"

#include <QColor>
#include <cxxabi.h>

namespace
{
using Make = std::unique_ptr<Component> (*)();

std::map<std::string, Make, std::less<>>& Classes()
{
	// A local static is made at its first use, so static objects in other source files can
	// register classes in whatever order those files are set up.
	static std::map<std::string, Make, std::less<>> classes;
	return classes;
}

// The name of a class without namespaces.
std::string ClassName(const std::type_info& type)
{
	// The demangled text is allocated with malloc, so it must be released with std::free and not
	// with delete.
	const std::unique_ptr<char, void (*)(void*)> text(
		abi::__cxa_demangle(type.name(), nullptr, nullptr, nullptr), std::free);
	const std::string name = text.get();
	const auto colons = name.rfind("::");
	return colons == name.npos ? name : name.substr(colons + 2);
}

View_Value ToViewValue(const QVariant& value)
{
	// A property that doesn't exist ends here: the empty value makes View_Parts::Value leave its
	// variable alone.
	if (!value.isValid())
		return {};
	// This must come before the test for numbers, because a bool converts to double too.
	if (value.typeId() == QMetaType::Bool)
		return View_Value(value.toBool());
	if (QObject* object = value.value<QObject*>())
		return View_Value(Node(qobject_cast<Item*>(object)));
	// A JavaScript array is turned into a QVariantList first, and the second pass takes the branch
	// for lists below.
	if (value.userType() == qMetaTypeId<QJSValue>() && value.value<QJSValue>().isArray())
		return ToViewValue(value.value<QJSValue>().toVariant());
	if (value.typeId() == QMetaType::QVariantList)
	{
		std::vector<Node> nodes;
		for (const QVariant& element : value.toList())
			nodes.emplace_back(qobject_cast<Item*>(element.value<QObject*>()));
		return View_Value(std::move(nodes));
	}
	// Qt can convert a QString to double as well, so texts are kept out: "2" stays a text, while
	// an int 2 becomes 2.0.
	if (value.typeId() != QMetaType::QString && value.canConvert<double>())
		return View_Value(value.toDouble());
	return View_Value(value.toString().toStdString());
}
}

void AddComponentClass(const std::type_info& type, Make make)
{
	Classes()[ClassName(type)] = make;
}

std::unique_ptr<Component> MakeComponent(std::string_view name)
{
	const auto found = Classes().find(name);
	if (found != Classes().end())
		return found->second();
	EngineError("no component class is registered as " + std::string(name));
	return nullptr;
}

Component::Component() = default;

Component::~Component() = default;

void Component::SwitchOn(bool on)
{
	isSwitchedOn = on;
	Hooks::Settle(*this);
}

void Component::Remove()
{
	Hooks::Remove(*this);
}

const Component::Operation* Component::FindOperation(std::string_view name) const
{
	const auto found = operations.find(name);
	return found == operations.end() ? nullptr : &found->second;
}

View_Parts::View_Parts(Component& component) : component(component) {}

std::vector<Node> View_Parts::FindAll(std::string_view name)
{
	// Goes down level by level, and emplace puts an equal name behind those already there, which
	// gives the order that Find relies on. Elements added to the view after this walk are not
	// found.
	if (elements.empty())
		for (std::vector<Node> level = component.GetNode().Children(); !level.empty();)
		{
			std::vector<Node> next;
			for (const Node& element : level)
			{
				elements.emplace(element.Name(), element);
				const auto children = element.Children();
				next.insert(next.end(), children.begin(), children.end());
			}
			level = std::move(next);
		}
	std::vector<Node> all;
	const auto [from, to] = elements.equal_range(name);
	for (auto element = from; element != to; ++element)
		all.push_back(element->second);
	return all;
}

Node View_Parts::Find(std::string_view name)
{
	const std::vector<Node> all = FindAll(name);
	return all.empty() ? Node() : all.front();
}

void View_Parts::operator()(std::string_view name, Template& part)
{
	const auto* source = component.GetNode().GetItem()->findChild<View_Template*>(ToQt(name));
	part = source ? source->Handle() : Template();
	Need(bool(part), name);
}

View_Value View_Parts::Property(std::string_view name) const
{
	return ToViewValue(component.GetNode().GetItem()->property(std::string(name).c_str()));
}

void View_Parts::AddOperation(std::string_view name, std::function<void(const View_Value&)> operation)
{
	// A second operation of the same name replaces the first.
	component.operations[std::string(name)] = std::move(operation);
}

void View_Parts::Need(bool isThere, std::string_view name) const
{
	// A missing part is only logged. Its handle stays empty and the binding goes on with the next
	// part.
	if (isThere || isOptional)
		return;
	EngineError(component.GetNode().Name() + " has no part \"" + std::string(name) + "\" as " +
				ClassName(typeid(component)) + " needs it");
}

const std::function<void(const View_Value&)>* Item::FindOperation(std::string_view name) const
{
	// An item with an origin continues there instead of at its parent. The nearest component that
	// has the name answers, and those further up are not asked.
	for (const Item* item = this; item; item = item->origin ? item->origin.get() : item->Parent())
		for (const auto& component : item->components)
			if (const auto* found = component->FindOperation(name))
				return found;
	return nullptr;
}

void Item::call(const QString& name, const QVariant& argument)
{
	if (IsDestroyed())
		return;
	const auto* found = FindOperation(name.toStdString());
	if (!found)
		return EngineError(PathOf(Node(this)) + " calls the unknown operation " + name.toStdString());
	// The operation may destroy the component that holds it.
	const auto operation = *found;
	Guarded([&] { operation(ToViewValue(argument)); });
}
