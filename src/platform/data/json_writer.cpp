/*
 * Turns C++ objects into JSON text, led by the same Type descriptions as the reader. Write makes
 * one Writer, which walks down through records, lists, maps and optional values and appends to a
 * single text. The form decides how enumerations and absent values look and which fields appear.
 * Open, Next, Name and Close share `depth` and `isFirst`, from which commas and indentation
 * follow, so each item needs Next or Name before its value.
 */
#include "platform/data/json.h"

#include "platform/qt/qt_values.h"

#include <charconv>
#include <cmath>
#include <simdjson.h>

namespace json
{
namespace
{
// Deeper than any record of the game. The limit stops the recursion when a record type contains itself.
constexpr int greatestDepth = 12;

// What follows the class name in "$type"; readers skip it.
constexpr std::string_view moduleName = ", Game";

class Writer
{
public:
	Writer(Form form, bool indented) : form(form), indented(indented) {}

	void Write(const Type& type, const void* value)
	{
		switch (type.kind)
		{
		case Kind::Flag:
			text += *static_cast<const bool*>(value) ? "true" : "false";
			break;
		case Kind::Integer:
			// Storage files hold the number, other forms the name. The reader takes either.
			if (type.names && form != Form::Record)
				WriteText(enum_name::NameOf(type.names(), type.integer(value)));
			else
				WriteNumber(type.integer(value));
			break;
		case Kind::Float:
			WriteFraction(*static_cast<const float*>(value));
			break;
		case Kind::Double:
			WriteFraction(*static_cast<const double*>(value));
			break;
		case Kind::Text:
			WriteText(*static_cast<const std::string*>(value));
			break;
		case Kind::Date:
			WriteText(static_cast<const Date*>(value)->ToIso());
			break;
		case Kind::Optional:
			WriteOptional(type, value);
			break;
		case Kind::List:
			Open('[');
			type.each(value, [&](const void*, const void* item) {
				Next();
				Write(*type.item, item);
			});
			Close(']');
			break;
		case Kind::Map:
			Open('{');
			type.each(value, [&](const void* key, const void* item) {
				Name(KeyText(*type.key, key));
				Write(*type.item, item);
			});
			Close('}');
			break;
		case Kind::Record:
			Open('{');
			WriteFields(type, value);
			Close('}');
			break;
		case Kind::Asset:
			throw std::logic_error("a record with assets is only read");
		case Kind::Any:
			WriteAny(*static_cast<const Value*>(value));
			break;
		}
	}

	std::string text;

private:
	void WriteNumber(auto number)
	{
		// Enough for the longest results: 20 characters for a 64-bit integer and 24 for a double
		// in its shortest form that reads back as the same number.
		char digits[32];
		text.append(digits, std::to_chars(digits, std::end(digits), number).ptr);
	}

	void WriteFraction(auto number)
	{
		if (!std::isfinite(number))
			return WriteText(std::isnan(number) ? "NaN" : number > 0 ? "Infinity" : "-Infinity");
		// The search must begin at this number, as the text before it may well contain a point or
		// an "e".
		const auto start = text.size();
		WriteNumber(number);
		// Marks the number as a fraction: 2.0 is first written as "2" and becomes "2.0". Without
		// it, a json::Value would come back as a long long instead of a double.
		if (text.find_first_of(".e", start) == text.npos)
			text += ".0";
	}

	void WriteText(std::string_view value)
	{
		// A text that was cut within a letter would make the whole file unreadable: the broken letter becomes U+FFFD.
		if (!simdjson::validate_utf8(value))
			return WriteText(ToQt(value).toStdString());
		text += '"';
		// Letters that need no escape are copied in runs. For a"b, the quote at 1 first appends
		// the a, then its escape, and sets this to 2; the b follows after the loop.
		std::size_t written = 0;
		for (std::size_t i = 0; i < value.size(); ++i)
		{
			// Unsigned, as the bytes of letters beyond ASCII could otherwise be negative and look
			// like control characters.
			const unsigned char letter = value[i];
			if (letter >= ' ' && letter != '"' && letter != '\\')
				continue;
			text.append(value, written, i - written);
			WriteEscaped(letter);
			written = i + 1;
		}
		text.append(value, written);
		text += '"';
	}

	static std::string KeyText(const Type& type, const void* key)
	{
		if (type.kind == Kind::Text)
			return *static_cast<const std::string*>(key);
		// Keys that are enumerations have names in each form, even if by_name is false for them.
		return type.names ? enum_name::NameOf(type.names(), type.integer(key)) : std::to_string(type.integer(key));
	}

	void WriteEscaped(unsigned char letter)
	{
		constexpr std::string_view letters = "\"\\\b\f\n\r\t", escapes = "\"\\bfnrt", digits = "0123456789abcdef";
		text += '\\';
		if (const auto known = letters.find(letter); known != letters.npos)
			text += escapes[known];
		else
			(text += "u00") += {digits[letter / 16], digits[letter % 16]};
	}

	void WriteOptional(const Type& type, const void* value)
	{
		// With no value, storage files get the value of a new object, as nothing is absent there.
		// That object may again hold an absent record of its own type, so beyond greatestDepth
		// open brackets a record is cut to "{}". An abstract class has no blank object and gives
		// "{}" at once.
		const void* held = type.held(value);
		if (held && type.classes && form != Form::Record)
			WriteObject(type, held);
		else if (held)
			Write(*type.item, held);
		else if (form != Form::Record)
			text += "null";
		else if (type.item->kind == Kind::Record && (!type.item->blank || depth > greatestDepth))
			text += "{}";
		else
			Write(*type.item, type.item->blank());
	}

	// An object whose class is derived from the one that the field names.
	void WriteObject(const Type& type, const void* item)
	{
		// Moves `item` to the start of the whole object, from which the offsets of the derived
		// class's fields count.
		const std::type_info& id = type.classOf(item);
		// Compares the exact class: an object of an unregistered class throws, even if its base is
		// registered.
		for (const Known_Class& known : type.classes())
			if (*known.type->id == id)
			{
				Open('{');
				Name("$type");
				// The reader cuts the name at its first comma, so a registered name must not
				// contain one.
				WriteText(std::string(known.name) += moduleName);
				WriteFields(*known.type, item);
				return Close('}');
			}
		throw std::logic_error(std::string("No name is known for the class ") + id.name());
	}

	void WriteFields(const Type& type, const void* record)
	{
		// The cast is safe, as no record is declared const. BeforeWriting() brings the stored fields up to date.
		if (type.beforeWriting && form == Form::Record)
			type.beforeWriting(const_cast<void*>(record));
		for (const Field& field : type.fields())
		{
			// The field is written within the callback, as a computed value may be gone once the
			// callback returns.
			if (field.BelongsTo(form) && (!field.compute || form == Form::Full))
				field.TakeFrom(record, [&](const void*, const void* value) { WriteField(field, value); });
		}
	}

	void WriteField(const Field& field, const void* value)
	{
		// Has to be decided before the name is written, or the name would be left without a value.
		if (form == Form::Packet && field.type->held && !field.type->held(value))
			return;
		Name(field.name);
		Write(*field.type, value);
	}

	// Lists and objects go back through Write, whose Kind::Any leads here again for each item.
	void WriteAny(const Value& value)
	{
		if (const auto flag = value.Get<bool>())
			text += *flag ? "true" : "false";
		else if (const auto integer = value.Get<long long>())
			WriteNumber(*integer);
		else if (const auto number = value.Get<double>())
			WriteFraction(*number);
		else if (const auto string = value.Get<std::string>())
			WriteText(*string);
		else if (const auto list = value.Get<Value::List>())
			Write(type_of<Value::List>, list);
		else if (const auto object = value.Get<Value::Object>())
			Write(type_of<Value::Object>, object);
		else
			text += "null";
	}

	void Open(char bracket)
	{
		text += bracket;
		++depth;
		isFirst = true;
	}

	void Next()
	{
		if (!isFirst)
			text += ',';
		isFirst = false;
		StartLine();
	}

	void Name(std::string_view name)
	{
		Next();
		WriteText(name);
		text += indented ? ": " : ":";
	}

	void Close(char bracket)
	{
		// Lowered first, so that the bracket lines up with the line that opened it. If nothing was
		// written since Open, no line is started and the result is "[]" or "{}".
		--depth;
		if (!isFirst)
			StartLine();
		text += bracket;
		isFirst = false;
	}

	void StartLine()
	{
		if (indented)
			text.append("\n").append(depth * 2, ' ');
	}

	Form form;
	bool indented;
	// The number of open brackets, for the indentation and for the limit in WriteOptional.
	int depth = 0;
	// One flag serves all levels: Open sets it, and Close clears it, because the level around has
	// by then at least the item just closed. In [[1],2], this puts the comma before the 2.
	bool isFirst = true;
};
}

std::string Write(const Type& type, const void* value, Form form, bool indented)
{
	Writer writer(form, indented);
	writer.Write(type, value);
	// A member isn't moved out by a plain return, so std::move avoids copying the whole text.
	return std::move(writer.text);
}
}
