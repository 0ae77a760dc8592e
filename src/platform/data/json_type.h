#pragma once

#include "platform/data/date.h"
#include "platform/data/enum_name.h"
#include "platform/data/field_marks.h"

#include <functional>
#include <memory>
#include <optional>
#include <stack>
#include <string>
#include <string_view>
#include <type_traits>
#include <typeinfo>
#include <utility>
#include <vector>

// Descriptions of C++ types for the JSON reader and writer. Each type is described as data, so that the reader and the
// writer need no templates, and a further record costs the compiler little. Features call none of this.

// Defined in platform/net/bundle.h.
class Asset;

namespace json
{
class Value;

enum class Form
{
	Record, // storage files: nothing is absent, enumerations are numbers, maps and dates are left out
	Packet, // absent members and computed ones are left out
	Full,   // absent members are null; remote calls, forms, the cloud save
};

enum class Kind
{
	Flag,
	Integer, // enumerations too
	Float,
	Double,
	Text,
	Date,
	Optional,
	List,
	Map,
	Record,
	Asset, // a picture, a sound: the text names another asset of the bundle that the record comes from
	Any,
};

struct Type;
struct Field;
struct Known_Class;

// Called with each item of a list or a map. The key is null for a list.
using Take = std::function<void(const void* key, const void* item)>;
// Fills a new item and, in a map, its key.
using Fill = std::function<void(void* key, void* item)>;

struct Type
{
	Kind kind;
	const std::type_info* id;
	// Whether storage files hold such values.
	bool isStored = true;
	const Type* key = nullptr;
	const Type* item = nullptr;

	// Resets the value to that of a new object.
	void (*reset)(void* value) = nullptr;
	// The value of a new object.
	const void* (*blank)() = nullptr;

	long long (*integer)(const void* value) = nullptr;
	bool (*setInteger)(void* value, long long integer) = nullptr;
	const std::vector<std::string_view>& (*names)() = nullptr;

	// Convert the value to text for the cloud save and back. Null for texts and for types that are written as JSON.
	std::string (*text)(const void* value) = nullptr;
	bool (*setText)(void* value, std::string_view text) = nullptr;

	void (*each)(const void* value, const Take& take) = nullptr;
	// What an optional value holds, or null.
	const void* (*held)(const void* value) = nullptr;
	void (*add)(void* value, const Fill& fill) = nullptr;

	const std::vector<Field>& (*fields)() = nullptr;
	void (*beforeWriting)(void* record) = nullptr;
	void (*afterReading)(void* record) = nullptr;

	void (*load)(void* value, std::string_view name, const Asset& record) = nullptr;

	// For a pointer to a base class: the classes it may hold, and the class of the object that it holds. classOf also
	// moves `item` to the start of the whole object.
	const std::vector<Known_Class>& (*classes)() = nullptr;
	const std::type_info& (*classOf)(const void*& item) = nullptr;
};

struct Field
{
	std::string_view name;
	const Type* type;
	std::size_t offset;
	Field_Marks marks;
	// Set for a computed member, which is written and never read.
	void (*compute)(const void* record, const Take& take) = nullptr;

	bool BelongsTo(Form form) const;
	void* In(void* record) const;
	void TakeFrom(const void* record, const Take& take) const;
};

struct Known_Class
{
	std::string_view name;
	const Type* type;
	// Puts a new object into the pointer and returns the object's start.
	void* (*make)(void* pointer);
};

template <typename T>
constexpr Type Describe();

// The description of a C++ type.
template <typename T>
inline constexpr Type type_of = Describe<T>();

// True for an enumeration that packets write by name. As keys of a map, all enumerations are written by name.
template <typename Enum>
inline constexpr bool by_name = false;

// The classes that a pointer to this base may hold.
template <typename Base>
std::vector<Known_Class>& ClassesOf()
{
	static std::vector<Known_Class> classes;
	return classes;
}

template <typename T>
constexpr Type Start(Kind kind)
{
	Type type{.kind = kind, .id = &typeid(T)};
	if constexpr (!std::is_abstract_v<T>)
	{
		type.reset = [](void* value) { *static_cast<T*>(value) = T(); };
		type.blank = []() -> const void* {
			static T blank{};
			return &blank;
		};
	}
	return type;
}

template <typename T>
constexpr Type DescribeInteger()
{
	static_assert(!std::is_same_v<T, unsigned long>, "64-bit numbers have a sign in JSON");
	Type type = Start<T>(Kind::Integer);
	type.integer = [](const void* value) { return static_cast<long long>(*static_cast<const T*>(value)); };
	type.setInteger = [](void* value, long long integer) {
		const T converted = static_cast<T>(integer);
		if (static_cast<long long>(converted) != integer)
			return false;
		*static_cast<T*>(value) = converted;
		return true;
	};
	return type;
}

template <typename Enum>
constexpr Type DescribeNamed()
{
	Type type = DescribeInteger<Enum>();
	type.names = []() -> const std::vector<std::string_view>& { return enum_name::Names<Enum>(); };
	return type;
}

template <typename Enum>
inline constexpr Type named_type_of = DescribeNamed<Enum>();

template <typename T>
consteval const Type* KeyType()
{
	if constexpr (std::is_enum_v<T>)
		return &named_type_of<T>;
	else
		return &type_of<T>;
}

constexpr Type DescribeDate()
{
	Type type = Start<Date>(Kind::Date);
	type.isStored = false;
	type.text = [](const void* date) { return static_cast<const Date*>(date)->ToIso(); };
	type.setText = [](void* date, std::string_view text) {
		const auto read = Date::FromAnyText(text);
		if (read)
			*static_cast<Date*>(date) = read->GetKind() == Date::Kind::local ? read->ToUtc() : *read;
		return read.has_value();
	};
	return type;
}

constexpr Type DescribeStoredDate()
{
	Type type = Start<Stored_Date>(Kind::Integer);
	type.integer = [](const void* date) -> long long { return static_cast<const Stored_Date*>(date)->Ticks(); };
	type.setInteger = [](void* date, long long ticks) {
		*static_cast<Stored_Date*>(date) = Date(ticks, Date::Kind::utc);
		return true;
	};
	return type;
}

// std::optional or std::shared_ptr.
template <typename T>
constexpr Type DescribeOptional()
{
	using Item = std::remove_cvref_t<decltype(*std::declval<T&>())>;
	Type type = Start<T>(Kind::Optional);
	type.item = &type_of<Item>;
	type.held = [](const void* value) -> const void* {
		const T& item = *static_cast<const T*>(value);
		return item ? &*item : nullptr;
	};
	if constexpr (!std::is_abstract_v<Item>)
		type.add = [](void* value, const Fill& fill) {
			T& item = *static_cast<T*>(value);
			if constexpr (requires { item.emplace(); })
				item.emplace();
			else
				item = std::make_shared<Item>();
			fill(nullptr, &*item);
		};
	if constexpr (std::is_polymorphic_v<Item>)
	{
		type.classes = []() -> const std::vector<Known_Class>& { return ClassesOf<Item>(); };
		type.classOf = [](const void*& item) -> const std::type_info& {
			const Item& object = *static_cast<const Item*>(item);
			item = dynamic_cast<const void*>(&object);
			return typeid(object);
		};
	}
	return type;
}

template <typename T>
constexpr Type DescribeList()
{
	using Item = typename T::value_type;
	Type type = Start<T>(Kind::List);
	type.item = &type_of<Item>;
	type.each = [](const void* list, const Take& take) {
		for (const Item& item : *static_cast<const T*>(list))
			take(nullptr, &item);
	};
	type.add = [](void* list, const Fill& fill) {
		// Filled before it is inserted, so that an item that can't be read never joins the list.
		Item item{};
		fill(nullptr, &item);
		T& items = *static_cast<T*>(list);
		items.insert(items.end(), std::move(item));
	};
	return type;
}

// Gives access to the container within a std::stack.
template <typename T>
struct Open_Stack : T
{
	static auto& Items(auto& stack) { return stack.*(&Open_Stack::c); }
};

// A stack is written from the top down and comes back in the same order.
template <typename T>
constexpr Type DescribeStack()
{
	using Item = typename T::value_type;
	Type type = Start<T>(Kind::List);
	type.isStored = false;
	type.item = &type_of<Item>;
	type.each = [](const void* stack, const Take& take) {
		const auto& items = Open_Stack<T>::Items(*static_cast<const T*>(stack));
		for (auto item = items.rbegin(); item != items.rend(); ++item)
			take(nullptr, &*item);
	};
	type.add = [](void* stack, const Fill& fill) {
		Item item{};
		fill(nullptr, &item);
		auto& items = Open_Stack<T>::Items(*static_cast<T*>(stack));
		items.insert(items.begin(), std::move(item));
	};
	return type;
}

template <typename T>
constexpr Type DescribeMap()
{
	Type type = Start<T>(Kind::Map);
	type.isStored = false;
	type.key = KeyType<typename T::key_type>();
	type.item = &type_of<typename T::mapped_type>;
	type.each = [](const void* map, const Take& take) {
		for (const auto& [key, item] : *static_cast<const T*>(map))
			take(&key, &item);
	};
	type.add = [](void* map, const Fill& fill) {
		typename T::key_type key{};
		typename T::mapped_type item{};
		fill(&key, &item);
		static_cast<T*>(map)->insert_or_assign(std::move(key), std::move(item));
	};
	return type;
}

template <auto getter>
struct Computed
{};

// Passed to a record's Fields: collects the name, type and place of each field.
class Field_List
{
public:
	explicit Field_List(const void* record) : record(record) {}

	void operator()(std::string_view name, const auto& member, const Field_Marks& marks = {})
	{
		Add(name, type_of<std::remove_cvref_t<decltype(member)>>, &member, marks);
	}

	std::vector<Field> fields;

protected:
	void Add(std::string_view name, const Type& type, const void* member, const Field_Marks& marks);

	const void* record;
};

template <typename T>
class Field_List_Of : public Field_List
{
public:
	using Field_List::Field_List;
	using Field_List::operator();

	template <auto getter>
	void operator()(std::string_view name, Computed<getter>, const Field_Marks& marks = {})
	{
		using Result = std::remove_cvref_t<decltype((std::declval<const T&>().*getter)())>;
		Add(name, type_of<Result>, record, marks);
		fields.back().compute = [](const void* record, const Take& take) {
			const Result& result = (static_cast<const T*>(record)->*getter)();
			take(nullptr, &result);
		};
	}
};

template <typename T>
const std::vector<Field>& FieldsOf()
{
	static const std::vector<Field> fields = [] {
		// An object of an abstract class is written and read as its own, derived class.
		if constexpr (std::is_abstract_v<T>)
			return std::vector<Field>();
		else
		{
			T record{};
			Field_List_Of<T> list(&record);
			T::Fields(list, record);
			return std::move(list.fields);
		}
	}();
	return fields;
}

template <typename T>
constexpr Type DescribeRecord()
{
	Type type = Start<T>(Kind::Record);
	type.fields = &FieldsOf<T>;
	if constexpr (requires(T record) { record.BeforeWriting(); })
		type.beforeWriting = [](void* record) { static_cast<T*>(record)->BeforeWriting(); };
	if constexpr (requires(T record) { record.AfterReading(); })
		type.afterReading = [](void* record) { static_cast<T*>(record)->AfterReading(); };
	// Types such as Version have a text form of their own.
	if constexpr (requires(const T record) { T::FromString(record.ToString()); })
	{
		type.text = [](const void* record) { return static_cast<const T*>(record)->ToString(); };
		type.setText = [](void* record, std::string_view text) {
			const auto read = T::FromString(text);
			if (read)
				*static_cast<T*>(record) = *read;
			return read.has_value();
		};
	}
	return type;
}

template <typename T>
constexpr Type DescribeAsset()
{
	Type type = Start<T>(Kind::Asset);
	type.load = [](void* value, std::string_view name, const Asset& record) {
		LoadField(*static_cast<T*>(value), name, record);
	};
	return type;
}

template <typename T>
constexpr Type Describe()
{
	if constexpr (std::is_same_v<T, bool>)
		return Start<T>(Kind::Flag);
	else if constexpr (std::is_enum_v<T> && by_name<T>)
		return DescribeNamed<T>();
	else if constexpr (std::is_integral_v<T> || std::is_enum_v<T>)
		return DescribeInteger<T>();
	else if constexpr (std::is_same_v<T, float>)
		return Start<T>(Kind::Float);
	else if constexpr (std::is_same_v<T, double>)
		return Start<T>(Kind::Double);
	else if constexpr (std::is_same_v<T, std::string>)
		return Start<T>(Kind::Text);
	else if constexpr (std::is_same_v<T, Value>)
		return Start<T>(Kind::Any);
	else if constexpr (std::is_same_v<T, Date>)
		return DescribeDate();
	else if constexpr (requires(T value, const Asset& record) { LoadField(value, std::string_view(), record); })
		return DescribeAsset<T>();
	else if constexpr (std::is_same_v<T, Stored_Date>)
		return DescribeStoredDate();
	else if constexpr (requires(T value) { *value, bool(value); })
		return DescribeOptional<T>();
	else if constexpr (requires { typename T::mapped_type; })
		return DescribeMap<T>();
	else if constexpr (requires(T value) { value.top(); })
		return DescribeStack<T>();
	else if constexpr (requires(T value) { value.insert(value.end(), *value.begin()); })
		return DescribeList<T>();
	else
		return DescribeRecord<T>();
}
}
