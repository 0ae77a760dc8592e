#include "core/notification.h"

#include <cstdlib>
#include <cxxabi.h>
#include <memory>
#include <sstream>
#include <stdexcept>

std::string TypeName(const std::type_info& type)
{
	// The full name of std::string is long and says nothing to a reader.
	if (type == typeid(std::string))
		return "std::string";
	const std::unique_ptr<char, void (*)(void*)> name(
		abi::__cxa_demangle(type.name(), nullptr, nullptr, nullptr), std::free);
	return name ? name.get() : type.name();
}

std::string Notification::ToString() const
{
	std::ostringstream text;
	text << "Notification Name: " << name << "\nBody:";
	const auto write = [&text](const auto* value) { return value && text << *value; };
	if (const bool* flag = FindBody<bool>())
		text << (*flag ? "True" : "False");
	else if (!write(FindBody<std::string>()) && !write(FindBody<int>()) && !write(FindBody<float>()))
		text << (HasBody() ? TypeName(body.type()) : "null");
	text << "\nType:" << (type.empty() ? "null" : type);
	return text.str();
}

void Notification::ThrowWrongBody(const std::type_info& wanted) const
{
	throw std::logic_error("The notification " + std::string(name) + " carries " +
						   (HasBody() ? TypeName(body.type()) : "no body") + " where " + TypeName(wanted) +
						   " is expected");
}
