/*
 * Reaches the members of records through descriptions of their fields, and reads parsed JSON
 * without failing on gaps. A missing name, an index past the end or a value of another type gives
 * an empty default, so lookups can be chained. Any_Record uses the same descriptions to turn a
 * single field into text and back.
 */
#include "platform/data/json.h"

#include "platform/data/text.h"

namespace json
{
bool Field::BelongsTo(Form form) const
{
	// A computed field is made anew whenever it is taken, so the record form goes without it.
	const bool isStored = type->isStored && !marks.sentOnly && !compute;
	return form == Form::Record ? isStored : !marks.storedOnly;
}

void* Field::In(void* record) const
{
	return static_cast<char*>(record) + offset;
}

void Field::TakeFrom(const void* record, const Take& take) const
{
	if (compute)
		compute(record, take);
	else
		take(nullptr, static_cast<const char*>(record) + offset);
}

void Field_List::Add(std::string_view name, const Type& type, const void* member, const Field_Marks& marks)
{
	if (marks.notStored)
		return;
	// The distance from the start of the record is the same in all records of its type, so In can
	// apply it to another one.
	const auto offset = static_cast<const char*>(member) - static_cast<const char*>(record);
	fields.push_back({name, &type, static_cast<std::size_t>(offset), marks});
}

Value::Value(float number) : data(ToDouble(number)) {}

const Value& Value::operator[](std::string_view name) const
{
	// Static, because a reference to it is returned.
	static const Value none;
	const auto member = Members().find(name);
	return member == Members().end() ? none : member->second;
}

const Value& Value::operator[](std::size_t index) const
{
	static const Value none;
	return index < Items().size() ? Items()[index] : none;
}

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

std::optional<std::string> Any_Record::Text(const Field& field) const
{
	std::optional<std::string> text;
	field.TakeFrom(record, [&](const void*, const void* value) {
		const Type* type = field.type;
		// Steps from the holder to the held item. If nothing is held, the result stays without a
		// value.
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

void Any_Record::SetText(const Field& field, std::string_view text) const
{
	// The counterpart of the choice in Text. setText reports a failure by its result, which
	// becomes an exception here.
	const auto set = [text](const Type& type, void* value) {
		if (type.kind == Kind::Text)
			*static_cast<std::string*>(value) = text;
		else if (!type.text)
			Read(type, value, Form::Full, text);
		else if (!type.setText(value, text))
			throw Shape_Error("a text of another form is expected");
	};
	const Type& type = *field.type;
	void* value = field.In(record);
	type.reset(value);
	// The text describes the item, not the optional around it, so the item's own type reads it.
	if (type.kind == Kind::Optional && !type.classes)
		type.add(value, [&](void*, void* item) { set(*type.item, item); });
	else
		set(type, value);
}
}
