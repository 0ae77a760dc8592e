/*
 * Parses a JSON text with simdjson and copies the resulting tree into C++ objects, led by the Type
 * description of the target. Reader::Read chooses by kind and calls itself for items, members and
 * held values, while ReadFields matches the names in the text with a record's fields. The form
 * decides which fields are read, how strictly names match and whether AfterReading() runs. A value
 * that doesn't fit throws Shape_Error, and ReadFields puts the field's name in front of the
 * message on the way out.
 */
#include "platform/data/json.h"

#include "platform/services/crash_report.h"

#include <charconv>
#include <cmath>
#include <simdjson.h>

namespace json
{
namespace
{
using Element = simdjson::dom::element;

class Reader
{
public:
	Reader(Form form, const Asset* source) : form(form), source(source) {}

	void Read(const Type& type, Element from, void* to)
	{
		// For null, numbers and flags keep their value, and everything else becomes empty.
		if (from.is_null() && type.kind > Kind::Double)
			type.reset(to);
		// Has to come before the switch, where Get would refuse null for a number or a list.
		if (from.is_null())
			return;

		switch (type.kind)
		{
		case Kind::Flag:
			*static_cast<bool*>(to) = Get<bool>(from, "true or false");
			break;
		case Kind::Integer:
			ReadInteger(type, from, to);
			break;
		case Kind::Float:
			*static_cast<float*>(to) = ReadFraction<float>(from);
			break;
		case Kind::Double:
			*static_cast<double*>(to) = ReadFraction<double>(from);
			break;
		case Kind::Text:
			*static_cast<std::string*>(to) = Get<std::string_view>(from, "a text");
			break;
		case Kind::Date:
			if (const auto date = Date::FromIso(Get<std::string_view>(from, "a date")))
				*static_cast<Date*>(to) = *date;
			else
				throw Shape_Error("a date is expected");
			break;
		case Kind::Optional:
			ReadOptional(type, from, to);
			break;
		case Kind::List:
			// Items are appended, so the defaults of a new object must go first: a default of [1]
			// and the text [2,3] give [2,3], not [1,2,3].
			type.reset(to);
			for (const Element item : Get<simdjson::dom::array>(from, "a list"))
				AddItem(type, item, to);
			break;
		case Kind::Map:
			type.reset(to);
			for (const auto [name, item] : Get<simdjson::dom::object>(from, "an object"))
				type.add(to, [&](void* key, void* value) {
					// Key and item are filled before the map takes them in, so a failure in either
					// adds nothing. A key that occurs twice keeps its last item.
					ReadKey(*type.key, name, key);
					Read(*type.item, item, value);
				});
			break;
		case Kind::Record:
			// The record isn't reset, which is why members that the text lacks keep their values.
			ReadFields(type, Get<simdjson::dom::object>(from, "an object"), to);
			break;
		case Kind::Asset:
			if (!source)
				throw Shape_Error("only an asset can name others");
			type.load(to, Get<std::string_view>(from, "the name of an asset"), *source);
			break;
		case Kind::Any:
			*static_cast<Value*>(to) = ReadAny(from);
			break;
		}
	}

private:
	void AddItem(const Type& list, Element item, void* to)
	{
		list.add(to, [&](void*, void* value) { Read(*list.item, item, value); });
	}

	// Like Kind::List, but an item that doesn't fit is reported and skipped. For a list of
	// integers, [1,"x",3] gives 1 and 3 and a message about number 2. A value that isn't a list at
	// all still throws, as that happens outside the try.
	void ReadReadableItems(std::string_view name, const Type& list, Element from, void* to)
	{
		list.reset(to);
		int number = 0;
		for (const Element item : Get<simdjson::dom::array>(from, "a list"))
			try
			{
				// Counted before reading, so that the number in the message is the place in the
				// text, starting from 1, whatever was left out before.
				++number;
				AddItem(list, item, to);
			}
			catch (const Shape_Error& error)
			{
				EngineError("Number " + std::to_string(number) + " of \"" + std::string(name) +
							"\" is left out: " + error.what());
			}
	}

	template <typename T>
	static T Get(Element from, const char* expected)
	{
		T value;
		if (from.get(value) != simdjson::SUCCESS)
			throw Shape_Error(std::string(expected) + " is expected");
		return value;
	}

	static void ReadInteger(const Type& type, Element from, void* to)
	{
		std::string_view name;
		// Names are tried first, but an enumeration with names may also come as a number and then
		// goes on below.
		if (type.names && from.get(name) == simdjson::SUCCESS)
			return ReadKey(type, name, to);
		std::int64_t integer;
		if (from.get(integer) != simdjson::SUCCESS)
		{
			// A number written with a fraction or an exponent arrives here: 3.0 becomes 3, while
			// 2.5 is cut to 2, differs and is refused. From 1e18 on, the cast is avoided, as it is
			// undefined for numbers that don't fit; the 0 then differs from the number and leads
			// to the same error.
			const double number = Get<double>(from, "a whole number");
			integer = std::abs(number) < 1e18 ? static_cast<std::int64_t>(number) : 0;
			if (static_cast<double>(integer) != number)
				throw Shape_Error("a whole number is expected");
		}
		// False when the member's type is too small: 300 in an unsigned 8-bit number would come
		// back as 44.
		if (!type.setInteger(to, integer))
			throw Shape_Error("the number " + std::to_string(integer) + " is out of range");
	}

	template <typename T>
	static T ReadFraction(Element from)
	{
		// "NaN" and "Infinity", which JSON has no number for.
		std::string_view name;
		// Stays 0, and so finite, unless a text is read as NaN or infinity. A text such as "1.5"
		// also passes the check below, and is then refused by Get, which wants a number.
		T special = 0;
		if (from.get(name) == simdjson::SUCCESS)
			std::from_chars(name.data(), name.data() + name.size(), special);
		if (!std::isfinite(special))
			return special;
		const T number = static_cast<T>(Get<double>(from, "a number"));
		// 1e39 fits a double but is infinite as a float.
		if (!std::isfinite(number))
			throw Shape_Error("the number is out of range");
		return number;
	}

	// Names in a JSON object are texts, so numbers and enumerations have to be taken from the
	// letters.
	static void ReadKey(const Type& type, std::string_view name, void* key)
	{
		if (type.kind == Kind::Text)
		{
			*static_cast<std::string*>(key) = name;
			return;
		}
		// A key without a known name may still be a number. It must be one to its last letter: "7"
		// is taken, "7a" is not.
		std::optional<long long> value = type.names ? enum_name::ValueOf(type.names(), name) : std::nullopt;
		if (!value)
		{
			value.emplace();
			const auto [rest, error] = std::from_chars(name.data(), name.data() + name.size(), *value);
			if (error != std::errc() || rest != name.data() + name.size())
				throw Shape_Error("the name \"" + std::string(name) + "\" is unknown");
		}
		if (!type.setInteger(key, *value))
			throw Shape_Error("the number " + std::string(name) + " is out of range");
	}

	// For a pointer to a base class, "$type" chooses the class to create. Without that member, or
	// when the value is no object, the declared class itself is created, which is impossible if it
	// is abstract: then `add` is null.
	void ReadOptional(const Type& type, Element from, void* to)
	{
		std::string_view name;
		if (type.classes && from["$type"].get(name) == simdjson::SUCCESS)
		{
			// Cuts off what the writer adds: "Coupon_Halloween, Game" becomes "Coupon_Halloween".
			// Without a comma, the whole name stays.
			name = name.substr(0, name.find(','));
			for (const Known_Class& known : type.classes())
				if (known.name == name)
					return Read(*known.type, from, known.make(to));
			throw Shape_Error("the class \"" + std::string(name) + "\" is unknown");
		}
		if (!type.add)
			throw Shape_Error("an object that names its class is expected");
		type.add(to, [&](void*, void* item) { Read(*type.item, from, item); });
	}

	void ReadFields(const Type& type, simdjson::dom::object from, void* record)
	{
		const auto& fields = type.fields();
		std::size_t next = 0;
		for (const auto [name, value] : from)
		{
			// The size of the list means "not found". Such members are skipped, so a text may hold
			// more than the record knows.
			const auto index = Find(fields, name, next);
			if (index == fields.size())
				continue;
			next = index + 1;
			const Field& field = fields[index];
			try
			{
				if (field.marks.leavesOutUnreadable && !value.is_null())
					ReadReadableItems(name, *field.type, value, field.In(record));
				else
					Read(*field.type, value, field.In(record));
			}
			catch (const Shape_Error& error)
			{
				throw Shape_Error(std::string(name) + ": " + error.what());
			}
		}
		// Runs after the loop, as AfterReading() builds on the stored fields. Records within this
		// one have had their own call by then.
		if (type.afterReading && form == Form::Record)
			type.afterReading(record);
	}

	// Records are mostly read in the order in which they were written: the search begins after the field found last.
	std::size_t Find(const std::vector<Field>& fields, std::string_view name, std::size_t next) const
	{
		// Looks at each field once, going round at the end: with three fields and `next` at 2, the
		// order is 2, 0, 1.
		for (std::size_t i = 0; i < fields.size(); ++i, ++next)
		{
			next = next < fields.size() ? next : 0;
			if (fields[next].name == name && IsRead(fields[next]))
				return next;
		}
		// Storage files need the exact name. Elsewhere a second pass from the first field ignores
		// case, after no exact match was found.
		for (std::size_t i = 0; i < fields.size() && form != Form::Record; ++i)
			if (IsSameIgnoringCase(fields[i].name, name) && IsRead(fields[i]))
				return i;
		return fields.size();
	}

	bool IsRead(const Field& field) const { return !field.compute && field.BelongsTo(form); }

	static bool IsSameIgnoringCase(std::string_view a, std::string_view b)
	{
		// Changes only the letters A to Z; all other bytes must be equal.
		const auto lower = [](char letter) { return letter >= 'A' && letter <= 'Z' ? letter + 32 : letter; };
		return std::ranges::equal(a, b, {}, lower, lower);
	}

	static Value ReadAny(Element from)
	{
		switch (from.type())
		{
		case simdjson::dom::element_type::ARRAY: {
			Value::List list;
			for (const Element item : from.get_array())
				list.push_back(ReadAny(item));
			return list;
		}
		case simdjson::dom::element_type::OBJECT: {
			Value::Object object;
			for (const auto [name, item] : from.get_object())
				object.insert_or_assign(name, ReadAny(item));
			return object;
		}
		case simdjson::dom::element_type::INT64:
			return from.get_int64().value();
		// simdjson uses this type for whole numbers above the greatest long long, so they are kept
		// as a double, rounded to its precision.
		case simdjson::dom::element_type::UINT64:
		case simdjson::dom::element_type::DOUBLE:
			return from.get_double().value();
		case simdjson::dom::element_type::STRING:
			return from.get_string().value();
		case simdjson::dom::element_type::BOOL:
			return from.get_bool().value();
		// A null within a list or an object; Read deals with null at the top.
		default:
			return nullptr;
		}
	}

	Form form;
	// Null when the text comes from no asset. The reader doesn't own it.
	const Asset* source;
};
}

bool Read(const Type& type, void* value, Form form, std::string_view text, const Asset* from)
{
	// Owns the tree and the texts that elements point to, so it must outlive the reading, and the
	// reader copies the texts it keeps.
	simdjson::dom::parser parser;
	Element root;
	const auto error = parser.parse(text.data(), text.size()).get(root);
	// Blank space alone counts as empty too. An optional number then holds 0 instead of nothing;
	// other types stay as the caller made them.
	if (error == simdjson::EMPTY)
	{
		// Empty text stands for "{}", but in a storage file it means that there is no record.
		if (form != Form::Record && type.held && type.add)
			type.add(value, [](void*, void*) {});
		return false;
	}
	if (error)
		throw Syntax_Error(std::string("The text is not JSON: ") + simdjson::error_message(error));
	Reader(form, from).Read(type, root, value);
	return !root.is_null();
}
}
