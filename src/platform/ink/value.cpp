/*
 * Does the arithmetic of a story. Both Calculate functions are the way in: the one for a single
 * value handles negation, rounding, conversions and questions about a list, the one for two values
 * picks OfTexts, OfListAndOther or OfNumbers by the kinds of both sides. IsTrue, ToInteger and
 * ToText convert between the kinds and throw an Ink_Error for a kind that has no such meaning.
 * Texts and lists sit behind shared constants, so an operation makes a new value and leaves its
 * operands as they were.
 */
#include "platform/ink/value.h"

#include "platform/ink.h"

#include <array>
#include <charconv>
#include <cmath>
#include <limits>

namespace ink
{
namespace
{
// Indexed by Operator, so the order must be that of the enum. A missing name at the end would
// compile and leave an empty one.
constexpr std::array<std::string_view, operatorCount> operatorNames = {"+", "-", "*", "/", "%", "==", "!=", ">", "<",
	">=", "<=", "&&", "||", "MIN", "MAX", "POW", "?", "!?", "L^", "_", "!", "FLOOR", "CEILING", "INT", "FLOAT",
	"LIST_MIN", "LIST_MAX", "LIST_ALL", "LIST_COUNT", "LIST_VALUE", "LIST_INVERT"};

// Indexed by Value::index(), in the order of the variant's types; the words are made to fit into
// error messages.
constexpr std::array<std::string_view, std::variant_size_v<Value>> kindNames = {
	"nothing", "a truth value", "an integer", "a float", "a list", "a text", "a divert target", "a variable", "a tag"};

std::string_view KindName(const Value& value)
{
	return kindNames[value.index()];
}

[[noreturn]] void Refuse(Operator operation, const Value& left, const Value& right)
{
	throw Ink_Error("'" + std::string(OperatorName(operation)) + "' can't be used between " +
					std::string(KindName(left)) + " and " + std::string(KindName(right)));
}

bool IsNumber(const Value& value)
{
	return std::holds_alternative<bool>(value) || std::holds_alternative<int>(value) ||
		   std::holds_alternative<float>(value);
}

std::string NumberText(float number)
{
	// A story says "100000", not "1e+05"; only what nobody would read digit by digit has an exponent.
	const float size = std::abs(number);
	// Zero needs its own test, as it lies below the lower bound. Infinity and NaN fail both tests
	// and take the general form.
	const bool isPlain = size == 0 || (size >= 1e-5f && size < 1e15f);
	// Large enough for the plain form: below 1e15 there are at most 15 digits before the point.
	std::array<char, 32> text;
	const auto end = std::to_chars(text.data(), text.data() + text.size(), number,
		isPlain ? std::chars_format::fixed : std::chars_format::general);
	return {text.data(), end.ptr};
}

// Truth values and integers go through ToInteger, which also throws for whatever isn't a number.
float ToFloat(const Value& value)
{
	if (const auto* number = std::get_if<float>(&value))
		return *number;
	return float(ToInteger(value));
}

// Integers wrap around, as in the tools in which authors try their stories.
int Narrowed(std::int64_t number)
{
	// Keeps the lower 32 bits: 2147483647 + 1 arrives as 2147483648 and leaves as -2147483648.
	return int(std::uint32_t(number));
}

// Lets OfNumbers use the same lines for floats, which need no wrapping.
float Narrowed(float number)
{
	return number;
}

int Modulo(int left, int right)
{
	// The wider type is for the lowest integer % -1, which overflows as int; here it gives 0. The
	// result has the sign of the left side: -7 % 3 is -1.
	return int(std::int64_t(left) % right);
}

float Modulo(float left, float right)
{
	return std::fmod(left, right);
}

// Both sides have the same type by now, int or float. Comparisons give a truth value, the other
// operators a number.
template <typename Number>
Value OfNumbers(Operator operation, Number left, Number right)
{
	constexpr bool isWhole = std::is_same_v<Number, int>;
	// Integers are calculated in 64 bits, where no sum, difference or product of two ints can
	// overflow, and are wrapped afterwards.
	const std::conditional_t<isWhole, std::int64_t, float> wide = left;
	// Only for integers, where the processor or the language has no result to offer; floats go on
	// by their own rules.
	if (isWhole && right == 0 && (operation == Operator::Divide || operation == Operator::Modulo))
		throw Ink_Error("a division by zero");
	switch (operation)
	{
	case Operator::Add:
		return Narrowed(wide + right);
	case Operator::Subtract:
		return Narrowed(wide - right);
	case Operator::Multiply:
		return Narrowed(wide * right);
	case Operator::Divide:
		return Narrowed(wide / right);
	case Operator::Modulo:
		return Modulo(left, right);
	case Operator::Equal:
		return left == right;
	case Operator::Not_Equal:
		return left != right;
	case Operator::Greater:
		return left > right;
	case Operator::Less:
		return left < right;
	case Operator::Greater_Or_Equal:
		return left >= right;
	case Operator::Less_Or_Equal:
		return left <= right;
	case Operator::Minimum:
		return std::min(left, right);
	case Operator::Maximum:
		return std::max(left, right);
	case Operator::Power:
		// A float even for two integers: 2 POW 3 is 8.0, so a division that follows keeps its
		// fraction.
		return float(std::pow(left, right));
	default:
		Refuse(operation, left, right);
	}
}

Value OfTexts(Operator operation, const std::string& left, const std::string& right)
{
	switch (operation)
	{
	case Operator::Add:
		return TextValue(left + right);
	case Operator::Equal:
		return left == right;
	case Operator::Not_Equal:
		return left != right;
	case Operator::Contains:
		return left.find(right) != left.npos;
	case Operator::Lacks:
		return left.find(right) == left.npos;
	default:
		// The empty pointers are never followed; they only name the kind.
		Refuse(operation, Text(), Text());
	}
}

Value OfLists(Operator operation, const List& left, const List& right, const List_Definitions& lists)
{
	switch (operation)
	{
	case Operator::Add:
		return ListValue(lists.Union(left, right));
	case Operator::Subtract:
		return ListValue(lists.Without(left, right));
	case Operator::Common:
		return ListValue(lists.Common(left, right));
	case Operator::Contains:
		return lists.Contains(left, right);
	case Operator::Lacks:
		return !lists.Contains(left, right);
	case Operator::Equal:
		return left == right;
	case Operator::Not_Equal:
		return !(left == right);
	case Operator::Greater:
		return lists.IsGreater(left, right);
	case Operator::Less:
		// "Less" is "greater" with the sides exchanged, and so is "less or equal" below.
		return lists.IsGreater(right, left);
	case Operator::Greater_Or_Equal:
		return lists.IsGreaterOrEqual(left, right);
	case Operator::Less_Or_Equal:
		return lists.IsGreaterOrEqual(right, left);
	default:
		Refuse(operation, List_Value(), List_Value());
	}
}

// Beside a list, a number means the item with that number.
List ToList(const Value& value, const List& other, const List_Definitions& lists)
{
	if (const auto* list = std::get_if<List_Value>(&value))
		return **list;
	// A float is cut to a whole number first, so 2.7 looks for item 2.
	const int number = ToInteger(value);
	// A number alone doesn't say which list it belongs to. The lists that the other side comes
	// from are tried in turn, and the first with a fitting item wins.
	for (const int list : lists.OriginsOf(other))
		if (const int item = lists.FindItem(list, number); item != none)
			return {{item}, {}};
	throw Ink_Error("the list has no item with the number " + std::to_string(number));
}

// Called when at least one side is a list and neither is a text.
Value OfListAndOther(Operator operation, const Value& left, const Value& right, const List_Definitions& lists)
{
	static const List empty;
	const auto* leftList = std::get_if<List_Value>(&left);
	const auto* rightList = std::get_if<List_Value>(&right);
	const bool moves = operation == Operator::Add || operation == Operator::Subtract;
	// List + 2 and list - 2 move the items instead of looking for item 2. This holds only with the
	// list on the left, and not for a float.
	if (leftList && !rightList && moves && !std::holds_alternative<float>(right))
	{
		const int steps = ToInteger(right);
		// Negated in 64 bits, because the lowest integer has no positive counterpart in 32; it
		// wraps back to itself.
		return ListValue(lists.Moved(**leftList, operation == Operator::Add ? steps : Narrowed(-std::int64_t(steps))));
	}
	// The side that is a list is taken as it is. The empty list is only passed where ToList
	// doesn't look at it.
	return OfLists(operation, ToList(left, rightList ? **rightList : empty, lists),
		ToList(right, leftList ? **leftList : empty, lists), lists);
}
}

Value TextValue(std::string text)
{
	return std::make_shared<const std::string>(std::move(text));
}

Value ListValue(List list)
{
	return std::make_shared<const List>(std::move(list));
}

// Values of different kinds are never equal here, not even 1 and 1.0. Calculate converts numbers
// before it compares them.
bool AreEqual(const Value& left, const Value& right)
{
	if (left.index() != right.index())
		return false;
	// Comparing the values themselves would compare the shared pointers, and two lists with the
	// same items would differ.
	if (const auto* list = std::get_if<List_Value>(&left))
		return **list == *std::get<List_Value>(right);
	if (const auto* text = std::get_if<Text>(&left))
		return **text == *std::get<Text>(right);
	return left == right;
}

bool IsTrue(const Value& value)
{
	// Must come before ToInteger, which would cut 0.5 to 0 and make it false.
	if (const auto* number = std::get_if<float>(&value))
		return *number != 0;
	if (const auto* list = std::get_if<List_Value>(&value))
		return !(*list)->items.empty();
	if (const auto* text = std::get_if<Text>(&value))
		return !(*text)->empty();
	return ToInteger(value) != 0;
}

int ToInteger(const Value& value)
{
	if (const auto* truth = std::get_if<bool>(&value))
		return *truth;
	if (const auto* number = std::get_if<int>(&value))
		return *number;
	if (const auto* number = std::get_if<float>(&value))
	{
		// The first float above the integers, 2 to the power of 31. Converting a float beyond the
		// range to int is undefined, so it ends at the nearest limit instead. NaN fails both
		// comparisons and becomes the lowest integer.
		constexpr float limit = 2147483648.f;
		if (*number >= limit)
			return std::numeric_limits<int>::max();
		return *number >= -limit ? int(*number) : std::numeric_limits<int>::min();
	}
	throw Ink_Error("a number is needed, not " + std::string(KindName(value)));
}

std::string ToText(const Value& value, const List_Definitions& lists)
{
	if (const auto* text = std::get_if<Text>(&value))
		return **text;
	if (const auto* truth = std::get_if<bool>(&value))
		return *truth ? "true" : "false";
	if (const auto* number = std::get_if<int>(&value))
		return std::to_string(*number);
	if (const auto* number = std::get_if<float>(&value))
		return NumberText(*number);
	if (const auto* list = std::get_if<List_Value>(&value))
		return lists.Text(**list);
	throw Ink_Error("a text is needed, not " + std::string(KindName(value)));
}

std::string_view OperatorName(Operator operation)
{
	return operatorNames[int(operation)];
}

// Expects an operator for which TakesOneValue holds, since the last case takes whatever is left
// for List_Inverted.
Value Calculate(Operator operation, const Value& value, const List_Definitions& lists)
{
	const auto* number = std::get_if<float>(&value);
	switch (operation)
	{
	case Operator::Negate:
		// A truth value counts as an integer here: the negation of true is -1.
		return number ? Value(-*number) : Value(Narrowed(-std::int64_t(ToInteger(value))));
	case Operator::Not:
		return !IsTrue(value);
	case Operator::Floor:
		return number ? Value(std::floor(*number)) : Value(ToInteger(value));
	case Operator::Ceiling:
		return number ? Value(std::ceil(*number)) : Value(ToInteger(value));
	case Operator::To_Integer:
		return ToInteger(value);
	case Operator::To_Float:
		return ToFloat(value);
	default:
		break;
	}

	// All operators that are left need a list.
	const auto* found = std::get_if<List_Value>(&value);
	if (!found)
		throw Ink_Error(std::string(OperatorName(operation)) + " needs a list, not " + std::string(KindName(value)));
	const List& list = **found;
	switch (operation)
	{
	case Operator::List_Minimum:
		// Relies on the items being in ascending order, as do the two cases that take the last
		// item. An empty list is its own minimum and maximum.
		return list.items.empty() ? value : ListValue({{list.items.front()}, {}});
	case Operator::List_Maximum:
		return list.items.empty() ? value : ListValue({{list.items.back()}, {}});
	case Operator::List_All:
		return ListValue(lists.All(list));
	case Operator::List_Count:
		return int(list.items.size());
	case Operator::List_Number:
		return list.items.empty() ? 0 : lists.ItemAt(list.items.back()).number;
	default:
		return ListValue(lists.Inverted(list));
	}
}

Value Calculate(Operator operation, const Value& left, const Value& right, const List_Definitions& lists)
{
	if (std::holds_alternative<Nothing>(left) || std::holds_alternative<Nothing>(right))
		throw Ink_Error("a value is missing; did a function return none?");
	// And and Or come before any conversion, so they accept kinds that don't mix otherwise, such
	// as a text and a number. If the left side decides, the right one isn't looked at and can't
	// throw.
	if (operation == Operator::And)
		return IsTrue(left) && IsTrue(right);
	if (operation == Operator::Or)
		return IsTrue(left) || IsTrue(right);

	// Only the kinds up to Text convert into each other. Targets, variable pointers and tags come
	// later in Value and can at most be compared with their own kind.
	const bool known = left.index() <= Value(Text()).index() && right.index() <= Value(Text()).index();
	// The order of these tests is the order of conversion, from the latest kind down. "a" + 5 is
	// "a5", and "5" == 5 is true because both become texts.
	if (known && (std::holds_alternative<Text>(left) || std::holds_alternative<Text>(right)))
		return OfTexts(operation, ToText(left, lists), ToText(right, lists));
	if (known && (std::holds_alternative<List_Value>(left) || std::holds_alternative<List_Value>(right)))
		return OfListAndOther(operation, left, right, lists);
	// One float is enough: 1 / 2.0 is 0.5, while 1 / 2 is 0.
	if (std::holds_alternative<float>(left) || std::holds_alternative<float>(right))
		return OfNumbers(operation, ToFloat(left), ToFloat(right));
	// Two truth values also end up here as integers: true + true is 2.
	if (IsNumber(left) && IsNumber(right))
		return OfNumbers(operation, ToInteger(left), ToInteger(right));
	if (left.index() == right.index() && operation == Operator::Equal)
		return AreEqual(left, right);
	if (left.index() == right.index() && operation == Operator::Not_Equal)
		return !AreEqual(left, right);
	Refuse(operation, left, right);
}
}
