#pragma once

#include "platform/scene/scene.h"

#include <functional>
#include <map>
#include <typeinfo>
#include <variant>

// A view is a QML file that says where things are and how they look, and a component class that moves and fills them.
// The class names its parts, the values that the view sets, and the operations that the view's controls call:
//
//	void Window_Settings::Parts(View_Parts& parts)
//	{
//		parts("versionText", versionText);
//		parts("rowTemplate", rowTemplate);
//		parts.Value("hasMusic", hasMusic);
//		parts.Call("OnClosePressed", [this] { OnClosePressed(); });
//	}
//	static const Component_Class<Window_Settings> registered;
//
// The file names the class: classes: ["Window_Settings"].

// What a view hands to its class: a switch, a number, a text, an object or a list of objects.
class View_Value
{
public:
	using Content = std::variant<std::monostate, bool, double, std::string, Node, std::vector<Node>>;

	View_Value() = default;
	explicit View_Value(Content content) : content(std::move(content)) {}
	explicit operator bool() const { return content.index() != 0; }

	// The value as the wanted type, or an empty one when it is of another kind.
	template <typename T>
	T As() const;

private:
	Content content;
};

// Binds a component to the elements below its object. What the view lacks is logged as an error.
class View_Parts
{
public:
	explicit View_Parts(Component& component);

	// The element with this objectName as a handle, or a component on it. Of several, the one nearest to the top.
	template <std::derived_from<Node> T>
	void operator()(std::string_view name, T& part)
	{
		part = Find(name).Get<T>();
		Need(bool(part), name);
	}
	template <typename T>
	void operator()(std::string_view name, Ref<T>& part)
	{
		part = Find(name).Get<T>();
		Need(bool(part), name);
	}
	// All elements with this objectName.
	template <typename T>
	void operator()(std::string_view name, std::vector<T>& parts)
	{
		parts.clear();
		for (const Node& node : FindAll(name))
			if (T part = node.Get<typename Part_Class<T>::Type>())
				parts.push_back(std::move(part));
		Need(!parts.empty(), name);
	}
	// A template inside the view.
	void operator()(std::string_view name, Template& part);

	// The same for a part that only some views of the class have.
	template <typename T>
	void Optional(std::string_view name, T& part)
	{
		isOptional = true;
		(*this)(name, part);
		isOptional = false;
	}

	// A property that the view may set on the component's element. Without it the value stays as it is.
	template <typename T>
	void Value(std::string_view name, T& value)
	{
		if (const View_Value given = Property(name))
			value = given.As<T>();
	}

	// An operation that controls call with nothing, their own value or one constant:
	//   onClicked: call("OnTabPressed", 2)
	template <typename Function>
	void Call(std::string_view name, Function operation)
	{
		Bind(name, std::function(std::move(operation)));
	}

private:
	template <typename T>
	struct Part_Class
	{
		using Type = T;
	};
	template <typename T>
	struct Part_Class<Ref<T>>
	{
		using Type = T;
	};

	template <typename Result>
	void Bind(std::string_view name, std::function<Result()> operation)
	{
		AddOperation(name, [operation = std::move(operation)](const View_Value&) { operation(); });
	}
	template <typename Result, typename Argument>
	void Bind(std::string_view name, std::function<Result(Argument)> operation)
	{
		AddOperation(name, [operation = std::move(operation)](
							   const View_Value& value) { operation(value.As<std::remove_cvref_t<Argument>>()); });
	}

	std::vector<Node> FindAll(std::string_view name);
	Node Find(std::string_view name);
	View_Value Property(std::string_view name) const;
	void AddOperation(std::string_view name, std::function<void(const View_Value&)> operation);
	void Need(bool isThere, std::string_view name) const;

	Component& component;
	// All elements below the component's object, by name. Of equal names, those nearest to the top come first. Filled
	// at the first use.
	std::multimap<std::string, Node, std::less<>> elements;
	bool isOptional = false;
};

// Makes a component class known to the views under its own name, by one line in its source file.
template <typename T>
class Component_Class
{
public:
	Component_Class();
};

// The view that an object came with, by its resource name, and whether it is part of an element that the view copies.
struct View_Origin
{
	std::string view;
	bool isRepeated = false;
};
View_Origin OriginOf(const Node& node);
// Where an object stands in its view, as errors name it: "UISettings/panel/Button". Objects without a name are called
// by their type.
std::string PathOf(const Node& node);

void AddComponentClass(const std::type_info& type, std::unique_ptr<Component> (*make)());
std::unique_ptr<Component> MakeComponent(std::string_view className);

template <typename T>
Component_Class<T>::Component_Class()
{
	AddComponentClass(typeid(T), []() -> std::unique_ptr<Component> { return std::make_unique<T>(); });
}

template <typename T>
T View_Value::As() const
{
	if constexpr (std::derived_from<T, Node>)
	{
		const Node* node = std::get_if<Node>(&content);
		return node ? T(*node) : T();
	}
	else if constexpr (std::is_same_v<T, std::vector<Node>>)
	{
		const auto* nodes = std::get_if<std::vector<Node>>(&content);
		return nodes ? *nodes : T();
	}
	else if constexpr (std::is_same_v<T, std::string>)
	{
		const std::string* text = std::get_if<std::string>(&content);
		return text ? *text : T();
	}
	else
	{
		if (const bool* on = std::get_if<bool>(&content))
			return T(*on);
		const double* number = std::get_if<double>(&content);
		return number ? T(*number) : T();
	}
}
