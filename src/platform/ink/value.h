#pragma once

#include "platform/ink/list.h"

#include <cstdint>
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <variant>

// What a story calculates with, and its operators. Values are cheap to copy: texts and lists are shared and never
// change.
namespace ink
{
// The result of a function that returns no value.
struct Nothing
{
	bool operator==(const Nothing&) const = default;
};

// A place to go to: the address of an instruction.
struct Target
{
	int address = none;
	bool operator==(const Target&) const = default;
};

// A reference to a variable, by the index of its name: a global one (call 0), or one of the n-th call.
struct Variable_Pointer
{
	int name = none;
	int call = 0;
	bool operator==(const Variable_Pointer&) const = default;
};

using Text = std::shared_ptr<const std::string>;
using List_Value = std::shared_ptr<const List>;

// A tag on its way from the text of a choice to the choice.
struct Tag
{
	Text text;
	bool operator==(const Tag&) const = default;
};

// In the order of conversion up to Text: an operator converts both sides to the later one of their types.
using Value = std::variant<Nothing, bool, int, float, List_Value, Text, Target, Variable_Pointer, Tag>;

Value TextValue(std::string text);
Value ListValue(List list);
bool AreEqual(const Value& left, const Value& right);
// Throws for a value that can't be a condition.
bool IsTrue(const Value& value);
int ToInteger(const Value& value);
// Throws for values other than numbers, booleans, lists and texts.
std::string ToText(const Value& value, const List_Definitions& lists);

enum class Operator : std::uint8_t
{
	Add,
	Subtract,
	Multiply,
	Divide,
	Modulo,
	Equal,
	Not_Equal,
	Greater,
	Less,
	Greater_Or_Equal,
	Less_Or_Equal,
	And,
	Or,
	Minimum,
	Maximum,
	Power,
	Contains,
	Lacks,
	Common,
	// The operators from here on take one value.
	Negate,
	Not,
	Floor,
	Ceiling,
	To_Integer,
	To_Float,
	List_Minimum,
	List_Maximum,
	List_All,
	List_Count,
	List_Number,
	List_Inverted,
};
constexpr int operatorCount = int(Operator::List_Inverted) + 1;

// The operator's name in a compiled story.
std::string_view OperatorName(Operator operation);

constexpr bool TakesOneValue(Operator operation)
{
	return operation >= Operator::Negate;
}

Value Calculate(Operator operation, const Value& value, const List_Definitions& lists);
Value Calculate(Operator operation, const Value& left, const Value& right, const List_Definitions& lists);
}
