#pragma once

#include "platform/ink/program.h"

#include <boost/json.hpp>

// Checked steps through the JSON of stories and saved states. What is missing or of another type raises an Ink_Error
// that says so; whoever reads adds the place.
namespace ink
{
namespace json = boost::json;

json::value ParseJson(std::string_view text, const json::storage_ptr& memory);

const json::object& Object(const json::value& value);
const json::array& Array(const json::value& value);
std::string_view String(const json::value& value);
int Integer(const json::value& value);
const json::value& Member(const json::object& object, std::string_view name);
bool IsSet(const json::object& object, std::string_view flag);

// Numbers, truth values, texts, lists and nothing; anything else gives none. A saved state may know list items that
// the story has lost since, and does without them.
std::optional<Value> ReadValue(const json::value& value, const List_Definitions& lists, bool skipsLostItems);
}
