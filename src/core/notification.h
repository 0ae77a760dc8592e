#pragma once

#include <any>
#include <concepts>
#include <optional>
#include <string>
#include <string_view>
#include <typeinfo>
#include <utility>

// The readable name of a type, as it stands in the code.
std::string TypeName(const std::type_info& type);

// What a notification carries: one value of any type, or none. Texts of every kind are kept as std::string.
class Notification_Body
{
public:
	Notification_Body() = default;
	template <typename T>
		requires(!std::same_as<std::decay_t<T>, Notification_Body>)
	Notification_Body(T&& content)
	{
		if constexpr (std::convertible_to<T, std::string_view>)
			value = std::string(std::string_view(content));
		else
			value = std::forward<T>(content);
	}

	std::any value;
};

// The name of a notification, with the type of its body: sending or hearing it with another type doesn't compile.
//	static constexpr Topic<Lobby_Book> BookDataChanged{"BookDataChanged"};
template <typename Body = void>
struct Topic
{
	const char* name;
	constexpr operator std::string_view() const { return name; }
	operator std::string() const { return name; }
};

// What one object of the game tells all others that listen for the notification's name.
class Notification
{
public:
	// The name is not copied: it is a constant, or the text that the facade keeps.
	explicit Notification(std::string_view name, Notification_Body body = {}, std::string_view type = {})
		: name(name), type(type), body(std::move(body.value))
	{}

	std::string_view name;
	std::string type;

	bool HasBody() const { return body.has_value(); }
	// The body, which has exactly this type: anything else is an error.
	template <typename T>
	const T& Body() const
	{
		if (const T* found = FindBody<T>())
			return *found;
		ThrowWrongBody(typeid(T));
	}
	// The body, or null when there is none or one of another type.
	template <typename T>
	const T* FindBody() const
	{
		return std::any_cast<T>(&body);
	}

	std::string ToString() const;

private:
	[[noreturn]] void ThrowWrongBody(const std::type_info& wanted) const;

	std::any body;
};
