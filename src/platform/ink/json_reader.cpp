/*
 * Reads JSON for stories and saved states, and turns its values into those of ink. The small
 * accessors check the type and throw an Ink_Error that quotes what they found, so callers can
 * chain them without checks of their own. ReadValue() builds on them, but answers with none for a
 * form it doesn't know, which leaves the caller free to read it as something else.
 */
#include "platform/ink/json_reader.h"

#include "platform/ink.h"

#include <algorithm>
#include <charconv>

namespace ink
{
namespace
{
// Deeper than any story; a broken one must not exhaust the stack.
constexpr std::size_t deepestNesting = 500;

[[noreturn]] void Refuse(std::string_view expected, const json::value& value)
{
	// A value can be a whole story, so the message quotes only its first 80 bytes.
	throw Ink_Error(std::string(expected) + " is expected, not '" + json::serialize(value).substr(0, 80) + "'");
}

Value ReadList(const json::object& object, const List_Definitions& lists, bool skipsLostItems)
{
	List list;
	// Only the names count; the number beside each is not read, as the declarations already give
	// the order.
	for (const auto& [name, number] : Object(Member(object, "list")))
	{
		const int item = lists.FindItem(name);
		if (item != none)
			list.items.push_back(item);
		else if (!skipsLostItems)
			throw Ink_Error("the list item '" + std::string(name) + "' is not declared");
	}
	// The set operations on lists need their items in ascending order, and JSON may name them in
	// another.
	std::ranges::sort(list.items);

	// An empty list has no items that tell where it belongs, so its origins are kept by name.
	// Unknown ones are dropped, whatever skipsLostItems says.
	if (const json::value* origins = object.if_contains("origins"))
		for (const json::value& origin : Array(*origins))
			if (const int found = lists.FindList(String(origin)); found != none)
				list.origins.push_back(found);
	return ListValue(std::move(list));
}

std::optional<Value> ReadText(std::string_view text)
{
	// The caret marks text and is cut off: "^void" is the word "void", but "void" alone is
	// nothing.
	if (text.starts_with('^'))
		return TextValue(std::string(text.substr(1)));
	if (text == "\n")
		return TextValue("\n");
	if (text == "void")
		return Nothing();

	// Writers that can't tell 1.0 from 1 mark whole floats, as in "1.0f".
	float number = 0;
	const auto read = std::from_chars(text.data(), text.data() + text.size(), number);
	// Exactly one "f" must follow the number: "1.0f" gives 1, while "1.0" and "1.0fx" give none.
	if (read.ec == std::errc() && std::string_view(read.ptr, text.data() + text.size()) == "f")
		return number;
	return std::nullopt;
}
}

json::value ParseJson(std::string_view text, const json::storage_ptr& memory)
{
	// The parser doesn't accept a byte order mark, so its three bytes are skipped.
	if (text.starts_with("\xEF\xBB\xBF"))
		text.remove_prefix(3);
	json::parse_options options;
	options.max_depth = deepestNesting;
	json::error_code error;
	json::value value = json::parse(text, error, memory, options);
	if (error)
		throw Ink_Error("this is not valid JSON: " + error.message());
	return value;
}

const json::object& Object(const json::value& value)
{
	if (!value.is_object())
		Refuse("an object", value);
	return value.get_object();
}

const json::array& Array(const json::value& value)
{
	if (!value.is_array())
		Refuse("an array", value);
	return value.get_array();
}

std::string_view String(const json::value& value)
{
	if (!value.is_string())
		Refuse("a text", value);
	// The view points into the JSON value and is good only as long as that lives.
	return {value.get_string().data(), value.get_string().size()};
}

int Integer(const json::value& value)
{
	// The way to int and back shows whether the number fits: 2147483648 comes back negative and is
	// refused. So is 1.0, which is a double in JSON.
	if (!value.is_int64() || value.get_int64() != int(value.get_int64()))
		Refuse("an integer", value);
	return int(value.get_int64());
}

const json::value& Member(const json::object& object, std::string_view name)
{
	const json::value* member = object.if_contains(name);
	if (!member)
		throw Ink_Error("'" + std::string(name) + "' is missing");
	return *member;
}

bool IsSet(const json::object& object, std::string_view flag)
{
	// A flag that is missing or no truth value counts as not set, without an error.
	const json::value* value = object.if_contains(flag);
	return value && value->is_bool() && value->get_bool();
}

std::optional<Value> ReadValue(const json::value& value, const List_Definitions& lists, bool skipsLostItems)
{
	switch (value.kind())
	{
	case json::kind::string:
		return ReadText(String(value));
	case json::kind::bool_:
		return value.get_bool();
	case json::kind::double_:
		return float(value.get_double());
	case json::kind::int64:
		return Integer(value);
	case json::kind::object:
		if (value.get_object().contains("list"))
			return ReadList(value.get_object(), lists, skipsLostItems);
		return std::nullopt;
	// This takes in null, arrays and whole numbers beyond 64 bits with a sign.
	default:
		return std::nullopt;
	}
}
}
