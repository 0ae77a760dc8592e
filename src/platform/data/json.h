#pragma once

#include "platform/data/json_type.h"
#include "platform/data/ordered_map.h"

#include <stdexcept>
#include <variant>

// Records as JSON text and back. A record lists its fields once, in the order in which they are written:
//
//	static void Fields(auto&& field, auto& record)
//	{
//		field("amount", record.amount, in_snapshot);
//		field("_grantedTicks", record._grantedTicks);
//	}
//
// A derived record calls its base's Fields first. Fields may be numbers, enumerations, texts, dates (a
// Stored_Date as its ticks), records, std::optional, std::shared_ptr, lists, stacks, maps (Ordered_Map keeps the order)
// and json::Value. A record's BeforeWriting() and AfterReading() turn what storage files leave out (maps, dates,
// stacks) into stored fields and back. An enumeration that packets write by name says so beside its declaration:
//
//	template <>
//	inline constexpr bool json::by_name<Purpose> = true;

// A member that is computed each time, as in field("couponType", computed<&Coupon_Generic::CouponType>). Only the cloud
// save and remote calls contain it; reading skips it.
template <auto getter>
inline constexpr json::Computed<getter> computed{};

namespace json
{
// The text is not JSON.
struct Syntax_Error : std::runtime_error
{
	using std::runtime_error::runtime_error;
};

// The text is JSON, but does not fit the record.
struct Shape_Error : std::runtime_error
{
	using std::runtime_error::runtime_error;
};

std::string Write(const Type& type, const void* value, Form form, bool indented);
// Returns false when the text is empty or "null". `from` is the asset that holds the text; fields that name other
// assets need it.
bool Read(const Type& type, void* value, Form form, std::string_view text, const Asset* from = nullptr);

// The form of storage files, payloads of broadcasts, catalogues and texts of the books.
template <typename T>
std::string WriteRecord(const T& record, bool indented = false)
{
	return Write(type_of<T>, &record, Form::Record, indented);
}

// Members that the text lacks keep their defaults. Empty text gives no record.
template <typename T>
std::optional<T> ReadRecord(std::string_view text)
{
	T record{};
	return Read(type_of<T>, &record, Form::Record, text) ? std::optional<T>(std::move(record)) : std::nullopt;
}

// The form of packets, remote calls, remote values and the cloud save.
template <typename T>
std::string Write(const T& value, Form form, bool indented = false)
{
	return Write(type_of<T>, &value, form, indented);
}

// Names are matched exactly first, then ignoring case. Empty text gives a value with its defaults. So does "null", but
// it gives no value for a std::optional.
template <typename T>
T Read(std::string_view text)
{
	T value{};
	Read(type_of<T>, &value, Form::Packet, text);
	return value;
}

// Registers a class that a std::shared_ptr<Base> may hold. The packet then names the class in its first member,
// "$type", and only known classes are read:
//	static const json::Known_As<Coupon_Generic, Coupon_Halloween> known("Coupon_Halloween");
template <typename Base, typename Class>
struct Known_As
{
	explicit Known_As(const char* name)
	{
		ClassesOf<Base>().push_back({name, &type_of<Class>, [](void* pointer) -> void* {
										 const auto object = std::make_shared<Class>();
										 *static_cast<std::shared_ptr<Base>*>(pointer) = object;
										 return object.get();
									 }});
	}
};

// JSON of any shape: to build a small object, to walk through one, or to keep a part for later.
class Value
{
public:
	using List = std::vector<Value>;
	using Object = Ordered_Map<std::string, Value>;

	Value(std::nullptr_t = nullptr) {}
	Value(bool flag) : data(flag) {}
	Value(std::integral auto number) : data(static_cast<long long>(number)) {}
	Value(float number);
	Value(double number) : data(number) {}
	Value(const char* text) : data(std::string(text)) {}
	Value(std::string_view text) : data(std::string(text)) {}
	Value(std::string text) : data(std::move(text)) {}
	Value(List list) : data(std::move(list)) {}
	Value(Object object) : data(std::move(object)) {}

	bool IsNull() const { return Get<std::nullptr_t>(); }
	// The value, if it has exactly this type, else null. T is bool, long long, double, std::string, List or Object.
	template <typename T>
	const T* Get() const
	{
		return std::get_if<T>(&data);
	}
	template <typename T>
	T* Get()
	{
		return std::get_if<T>(&data);
	}

	// The member or the item, null when there is none. Items() and Members() are empty for other values.
	const Value& operator[](std::string_view name) const;
	const Value& operator[](std::size_t index) const;
	const List& Items() const;
	const Object& Members() const;

	// The value as any type that packets can hold.
	template <typename T>
	T To() const;

	bool operator==(const Value&) const = default;

private:
	std::variant<std::nullptr_t, bool, long long, double, std::string, List, Object> data;
};

template <typename T>
T Value::To() const
{
	return Read<T>(Write(*this, Form::Full));
}

Value Parse(std::string_view text);

// One member of a JSON object, or the default when the text isn't an object, lacks the member or holds another type.
template <typename T>
T Member(std::string_view text, std::string_view name)
try
{
	return Parse(text)[name].To<T>();
}
catch (const std::runtime_error&)
{
	return T{};
}

// A reference to a record of any class. The cloud save keeps each field as a text of its own.
class Any_Record
{
public:
	template <typename T>
	explicit Any_Record(T& record) : type(&type_of<T>), record(&record)
	{}

	const std::vector<Field>& Fields() const { return type->fields(); }
	// The value of a field: a text as it is, a date or a version in its own form, all else as JSON; none if absent.
	std::optional<std::string> Text(const Field& field) const;
	void SetText(const Field& field, std::string_view text) const;

private:
	const Type* type;
	void* record;
};
}
