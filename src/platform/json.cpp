/*
 * Turns objects into JSON and back without knowing their C++ types: a Type describes each one by
 * its kind, its fields and some functions, and the data travels as untyped pointers. Write runs a
 * Writer, which appends everything to one text; Read lets simdjson parse a text and runs a Reader,
 * which fills an existing object in place. The Form given to both decides which fields take part,
 * what they are called, and how named numbers and empty optionals are written. Value holds JSON of
 * any shape, and Any_Record gets and sets single fields as text.
 */
#include "platform/json.h"

#include <charconv>
#include <cmath>
#include <simdjson.h>

namespace json
{
namespace
{
using Element = simdjson::dom::element;

// Deeper than any record of the game, but an end for a record that holds itself.
constexpr int greatestDepth = 12;

// What follows the class name in "$type"; readers skip it.
constexpr std::string_view moduleName = ", Game";

// Used for writing and reading alike, so both sides of a form agree on its fields. A computed
// field has no place in the record and is never stored.
bool BelongsTo(Form form, const Field& field)
{
	const bool isStored = field.type->isStored && !field.marks.sentOnly && !field.compute;
	return form == Form::Record ? isStored : !field.marks.storedOnly;
}

// A record keeps the field's own name, even if another one is marked for sending.
std::string_view NameOf(const Field& field, Form form)
{
	return form == Form::Record || field.marks.sentName.empty() ? field.name : field.marks.sentName;
}

// Hands out the value through a callback because a computed one may exist only during the call.
// The first argument is for the keys of maps, and a field has none.
void TakeMember(const Field& field, const void* record, const Take& take)
{
	if (field.compute)
		field.compute(record, take);
	else
		take(nullptr, static_cast<const char*>(record) + field.offset);
}

// Not for computed fields, which have no offset to go by; IsRead keeps them away from the Reader.
void* MemberOf(const Field& field, void* record)
{
	return static_cast<char*>(record) + field.offset;
}

// A text that was cut within a letter would make the whole file unreadable: the broken letter becomes U+FFFD.
std::string WithoutBrokenLetters(std::string_view text)
{
	std::string whole;
	while (!text.empty())
	{
		// A letter is one byte and up to three continuation bytes (10xxxxxx) after it. At least
		// one byte is taken each time, so the loop ends. The bytes 61 C3, where the second half of
		// a letter is cut off, become "a" and U+FFFD.
		std::size_t length = 1;
		while (length < 4 && length < text.size() && (text[length] & 0xC0) == 0x80)
			++length;
		const auto letter = text.substr(0, length);
		whole += simdjson::validate_utf8(letter) ? letter : "\uFFFD";
		text.remove_prefix(length);
	}
	return whole;
}

// Writes one value in a single pass. The depth and isFirst are all it remembers of the brackets
// around the current place.
class Writer
{
public:
	Writer(Form form, bool indented) : form(form), indented(indented) {}

	// The value must point to an object of exactly the type described, as the casts check nothing.
	void Write(const Type& type, const void* value)
	{
		switch (type.kind)
		{
		case Kind::Flag:
			text += *static_cast<const bool*>(value) ? "true" : "false";
			break;
		case Kind::Integer:
			// Records hold the number; the other forms say the name.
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
		case Kind::Any:
			WriteAny(*static_cast<const Value*>(value));
			break;
		}
	}

	// The result so far. The function Write moves it out at the end.
	std::string text;

private:
	void WriteNumber(auto number)
	{
		char digits[32];
		text.append(digits, std::to_chars(digits, std::end(digits), number).ptr);
	}

	// JSON has no numbers for NaN and the infinities, so they become texts, which ReadFraction
	// understands.
	void WriteFraction(auto number)
	{
		if (!std::isfinite(number))
			return WriteText(std::isnan(number) ? "NaN" : number > 0 ? "Infinity" : "-Infinity");
		const auto start = text.size();
		WriteNumber(number);
		// Marks a fraction as such: 3 becomes "3.0", while "0.5" and "1e+20" stay. The search
		// begins at this number, or a point earlier in the text would count.
		if (text.find_first_of(".e", start) == text.npos)
			text += ".0";
	}

	void WriteText(std::string_view value)
	{
		// The repaired copy is valid, so this calls itself only once.
		if (!simdjson::validate_utf8(value))
			return WriteText(WithoutBrokenLetters(value));
		text += '"';
		// Everything before this position has been copied. Stretches without special letters are
		// appended in one go: for a"b, the quote at 1 appends "a" and its escape, and the end
		// appends "b".
		std::size_t written = 0;
		for (std::size_t i = 0; i < value.size(); ++i)
		{
			// Unsigned, so that the bytes of letters beyond ASCII count as 128 and more and aren't
			// taken for control characters.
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

	// Names a key by its enum name in every form, even in a record, where the same enum as a value
	// is a number. ReadKey accepts both.
	static std::string KeyText(const Type& type, const void* key)
	{
		if (type.kind == Kind::Text)
			return *static_cast<const std::string*>(key);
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

	// An empty optional is null, except in a record, where a blank item is written in its place. A
	// blank record may contain an optional of its own type, which would go on for ever; beyond
	// greatestDepth it is cut off with "{}". The class of an item is named only outside records.
	void WriteOptional(const Type& type, const void* value)
	{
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
		// The class that the object really has. It must match a known one exactly: an object of a
		// class that is derived from a known one but not listed itself is refused.
		const std::type_info& id = type.classOf(item);
		for (const Known_Class& known : type.classes())
			if (*known.type->id == id)
			{
				Open('{');
				Name("$type");
				WriteText(std::string(known.name) += moduleName);
				// With the fields of the actual class, not those of the class that the optional
				// names.
				WriteFields(*known.type, item);
				return Close('}');
			}
		throw std::logic_error(std::string("No name is known for the class ") + id.name());
	}

	void WriteFields(const Type& type, const void* record)
	{
		// Callers may hold a record as a constant; none is one. The hook brings its stored fields up to date.
		if (type.beforeWriting && form == Form::Record)
			type.beforeWriting(const_cast<void*>(record));
		for (const Field& field : type.fields())
		{
			// Computed fields are worked out for the full form only; a packet leaves them out.
			if (BelongsTo(form, field) && (!field.compute || form == Form::Full))
				TakeMember(field, record, [&](const void*, const void* value) { WriteField(field, value); });
		}
	}

	void WriteField(const Field& field, const void* value)
	{
		// A packet saves the space of empty optionals. Types that can't be empty have no held
		// function and are always written.
		if (form == Form::Packet && field.type->held && !field.type->held(value))
			return;
		Name(NameOf(field, form));
		Write(*field.type, value);
	}

	// A whole number is asked for before a fraction, so it is written without ".0". Lists and
	// objects go back through Write, which comes here again for each of their items.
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

	// Called before each item: puts the comma that separates it from the one before, if there is
	// one.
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
		// Lowered first, so that the bracket stands as far in as the line that opened it.
		--depth;
		// If nothing was written since Open, the brackets stay together as "[]" or "{}".
		if (!isFirst)
			StartLine();
		text += bracket;
		// The closed list or object was itself an item of the one around it, so whatever comes
		// next there needs a comma.
		isFirst = false;
	}

	void StartLine()
	{
		if (indented)
			text.append("\n").append(depth * 2, ' ');
	}

	Form form;
	bool indented;
	int depth = 0;
	// Whether the innermost open bracket has no item yet.
	bool isFirst = true;
};

// Fills objects that exist already. What the text doesn't mention keeps its value, and what
// doesn't fit throws a Shape_Error.
class Reader
{
public:
	explicit Reader(Form form) : form(form) {}

	void Read(const Type& type, Element from, void* to)
	{
		// A number stays as it is, everything else becomes empty.
		if (from.is_null() && type.kind > Kind::Double)
			type.reset(to);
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
			// Emptied first, so that the text replaces the old items and isn't added to them. Maps
			// do the same.
			type.reset(to);
			for (const Element item : Get<simdjson::dom::array>(from, "a list"))
				type.add(to, [&](void*, void* value) { Read(*type.item, item, value); });
			break;
		case Kind::Map:
			type.reset(to);
			for (const auto [name, item] : Get<simdjson::dom::object>(from, "an object"))
				type.add(to, [&](void* key, void* value) {
					ReadKey(*type.key, name, key);
					Read(*type.item, item, value);
				});
			break;
		case Kind::Record:
			ReadFields(type, Get<simdjson::dom::object>(from, "an object"), to);
			break;
		case Kind::Any:
			*static_cast<Value*>(to) = ReadAny(from);
			break;
		}
	}

private:
	// Refuses a value of another JSON type, but simdjson does give a whole number as a double. A
	// text is only a view into the parser's memory and must be copied to outlast it.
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
		// A named number may come as its name or as a plain number, whatever the form.
		if (type.names && from.get(name) == simdjson::SUCCESS)
			return ReadKey(type, name, to);
		std::int64_t integer;
		if (from.get(integer) != simdjson::SUCCESS)
		{
			// Accepts whole numbers that are written as fractions: 3.0 is 3, but 2.5 becomes 2,
			// differs from itself and is refused.
			const double number = Get<double>(from, "a whole number");
			// Converting a double beyond 64 bits is undefined, so a huge one becomes 0 instead,
			// which fails the comparison below.
			integer = std::abs(number) < 1e18 ? static_cast<std::int64_t>(number) : 0;
			if (static_cast<double>(integer) != number)
				throw Shape_Error("a whole number is expected");
		}
		// Fails if the member's own type is too small for the number.
		if (!type.setInteger(to, integer))
			throw Shape_Error("the number " + std::to_string(integer) + " is out of range");
	}

	template <typename T>
	static T ReadFraction(Element from)
	{
		// "NaN" and "Infinity", which JSON has no number for.
		std::string_view name;
		T special = 0;
		// Any text is tried, but only a special value counts: "Infinity" is returned here, while
		// "1.5" is finite and is then refused as a text.
		if (from.get(name) == simdjson::SUCCESS)
			std::from_chars(name.data(), name.data() + name.size(), special);
		if (!std::isfinite(special))
			return special;
		const T number = static_cast<T>(Get<double>(from, "a number"));
		// A number that fits a double may still be too large for a float, such as 1e300.
		if (!std::isfinite(number))
			throw Shape_Error("the number is out of range");
		return number;
	}

	// Reads the key of a map, and also the value of a named number that comes as a text.
	static void ReadKey(const Type& type, std::string_view name, void* key)
	{
		if (type.kind == Kind::Text)
		{
			*static_cast<std::string*>(key) = name;
			return;
		}
		// Known names go first. Otherwise the whole text has to be a number: "7" is accepted, "7x"
		// is not.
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

	void ReadOptional(const Type& type, Element from, void* to)
	{
		std::string_view name;
		// On anything but an object, looking up "$type" only yields an error, and the value is
		// read as a plain item.
		if (type.classes && from["$type"].get(name) == simdjson::SUCCESS)
		{
			// Drops the module name: "Name, Game" is looked up as "Name".
			name = name.substr(0, name.find(','));
			for (const Known_Class& known : type.classes())
				if (known.name == name)
					return Read(*known.type, from, known.make(to));
			throw Shape_Error("the class \"" + std::string(name) + "\" is unknown");
		}
		// Without this function, an item can't be made unless its class is known.
		if (!type.add)
			throw Shape_Error("an object that names its class is expected");
		type.add(to, [&](void*, void* item) { Read(*type.item, from, item); });
	}

	void ReadFields(const Type& type, simdjson::dom::object from, void* record)
	{
		// Reads the members in the order of the text. Unknown names are skipped, and a name that
		// comes twice is read twice, so the later one wins.
		const auto& fields = type.fields();
		std::size_t next = 0;
		for (const auto [name, value] : from)
		{
			const auto index = Find(fields, name, next);
			if (index == fields.size())
				continue;
			next = index + 1;
			try
			{
				Read(*fields[index].type, value, MemberOf(fields[index], record));
			}
			catch (const Shape_Error& error)
			{
				// Each level puts its name in front, so the message shows the way to the value:
				// "hero: age: a whole number is expected".
				throw Shape_Error(std::string(name) + ": " + error.what());
			}
		}
		// The counterpart of beforeWriting, also for records alone. It runs last, when all members
		// have been read.
		if (type.afterReading && form == Form::Record)
			type.afterReading(record);
	}

	// Records are mostly read in the order in which they were written: the search begins behind the last field.
	std::size_t Find(const std::vector<Field>& fields, std::string_view name, std::size_t next) const
	{
		// Goes once around all fields from where the last one was found: with three fields and
		// next = 2, it tries 2, 0 and 1. After the last field, next is the size and wraps to 0.
		for (std::size_t i = 0; i < fields.size(); ++i, ++next)
		{
			next = next < fields.size() ? next : 0;
			if (NameOf(fields[next], form) == name && IsRead(fields[next]))
				return next;
		}
		// Only if no name fits exactly. Records have to match to the letter.
		for (std::size_t i = 0; i < fields.size() && form != Form::Record; ++i)
			if (IsSameIgnoringCase(NameOf(fields[i], form), name) && IsRead(fields[i]))
				return i;
		return fields.size();
	}

	bool IsRead(const Field& field) const { return !field.compute && BelongsTo(form, field); }

	static bool IsSameIgnoringCase(std::string_view a, std::string_view b)
	{
		// Only the letters A to Z are converted; others have to be the same.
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
		// simdjson uses this type for whole numbers above the range of 64 bits with a sign. They
		// become doubles and may lose their last digits.
		case simdjson::dom::element_type::UINT64:
		case simdjson::dom::element_type::DOUBLE:
			return from.get_double().value();
		case simdjson::dom::element_type::STRING:
			return from.get_string().value();
		case simdjson::dom::element_type::BOOL:
			return from.get_bool().value();
		default:
			return nullptr;
		}
	}

	Form form;
};
}

void Field_List::Add(std::string_view name, const Type& type, const void* member, const Field_Marks& marks)
{
	// The member must lie within the object that the list was made for. The distance between them
	// then holds for every object of that class.
	const auto offset = static_cast<const char*>(member) - static_cast<const char*>(record);
	fields.push_back({name, &type, static_cast<std::size_t>(offset), marks});
}

std::string Write(const Type& type, const void* value, Form form, bool indented)
{
	Writer writer(form, indented);
	writer.Write(type, value);
	// A member of a local variable would be copied without the move.
	return std::move(writer.text);
}

// Returns whether there was a value: an empty text leaves the object as it is and gives false, and
// so does "null", after the Reader has dealt with it.
bool Read(const Type& type, void* value, Form form, std::string_view text)
{
	// Has to live until the Reader is done, since the elements point into its memory.
	simdjson::dom::parser parser;
	Element root;
	const auto error = parser.parse(text.data(), text.size()).get(root);
	if (error == simdjson::EMPTY)
		return false;
	if (error)
		throw Syntax_Error(std::string("The text is not JSON: ") + simdjson::error_message(error));
	Reader(form).Read(type, root, value);
	return !root.is_null();
}

Value::Value(float number)
{
	// The fewest digits that stand for the number, not those of the wider type.
	char digits[32];
	// Takes the way through the text: 0.1f is written as "0.1" and read as the double 0.1, where a
	// plain conversion would give 0.10000000149.
	double wide = 0;
	std::from_chars(digits, std::to_chars(digits, std::end(digits), number).ptr, wide);
	data = wide;
}

// A missing member, or a value that is no object, gives an empty value instead of an error, so
// lookups can be chained without checks.
const Value& Value::operator[](std::string_view name) const
{
	static const Value none;
	const auto member = Members().find(name);
	return member == Members().end() ? none : member->second;
}

const Value& Value::operator[](std::size_t index) const
{
	static const Value none;
	return index < Items().size() ? Items()[index] : none;
}

// Empty for values of any other kind, so callers can loop over it without asking first.
const Value::List& Value::Items() const
{
	static const List none;
	const auto list = Get<List>();
	return list ? *list : none;
}

const Value::Object& Value::Members() const
{
	static const Object none;
	const auto object = Get<Object>();
	return object ? *object : none;
}

Value Parse(std::string_view text)
{
	return Read<Value>(text);
}

// None if the field is an empty optional. A text comes without quotes, a type with a text form of
// its own uses that, and the rest becomes JSON on one line.
std::optional<std::string> Any_Record::Text(const Field& field) const
{
	std::optional<std::string> text;
	TakeMember(field, record, [&](const void*, const void* value) {
		const Type* type = field.type;
		// Looks into a plain optional. One with classes stays wrapped, as Write needs it to name
		// the class.
		if (type->held && !type->classes)
		{
			value = type->held(value);
			type = type->item;
		}
		if (!value || (type->held && !type->held(value)))
			return;
		if (type->kind == Kind::Text)
			text = *static_cast<const std::string*>(value);
		else
			text = type->text ? type->text(value) : Write(*type, value, Form::Full, false);
	});
	return text;
}

// The way back from Text, by the same choice of forms. The field can't be a computed one, because
// it needs a place in the record.
void Any_Record::SetText(const Field& field, std::string_view text) const
{
	const auto set = [text](const Type& type, void* value) {
		if (type.kind == Kind::Text)
			*static_cast<std::string*>(value) = text;
		else if (!type.text)
			Read(type, value, Form::Full, text);
		else if (!type.setText(value, text))
			throw Shape_Error("a text of another form is expected");
	};
	const Type& type = *field.type;
	void* value = MemberOf(field, record);
	// Comes first, since Read leaves alone what the text doesn't mention, and the old value would
	// show through.
	type.reset(value);
	if (type.kind == Kind::Optional && !type.classes)
		type.add(value, [&](void*, void* item) { set(*type.item, item); });
	else
		set(type, value);
}
}
