#include "core/notification.h"

#include <cstdlib>
#include <cxxabi.h>
#include <memory>
#include <stdexcept>

std::string TypeName(const std::type_info& type)
{
	// The library's full name of a text says nothing to a reader.
	if (type == typeid(std::string))
		return "std::string";
	const std::unique_ptr<char, void (*)(void*)> name(
		abi::__cxa_demangle(type.name(), nullptr, nullptr, nullptr), std::free);
	return name ? name.get() : type.name();
}

std::string Notification::ToString() const
{
	const auto text = FindBody<std::string>();
	const std::string bodyText = text ? *text : HasBody() ? TypeName(body.type()) : "null";
	return "Notification Name: " + std::string(name) + "\nBody:" + bodyText +
		   "\nType:" + (type.empty() ? "null" : type);
}

void Notification::ThrowWrongBody(const std::type_info& wanted) const
{
	throw std::logic_error("The notification " + std::string(name) + " carries " +
						   (HasBody() ? TypeName(body.type()) : "no body") + " where " + TypeName(wanted) +
						   " is expected");
}
