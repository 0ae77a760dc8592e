/*
 * Handles the player's values: the stack, the variables, and the instructions that push an answer
 * about visits, random numbers or lists. Operands come off the stack last one first, so the order
 * of the Pop calls must mirror the order of pushing. A variable is addressed by its name and the
 * number of its call, counted from 1, with 0 for a global one, and the Find methods turn that pair
 * into its value. Random results follow from the state and the instruction alone, so a restored
 * state repeats them.
 */
#include "platform/ink.h"
#include "platform/ink/player.h"

#include <algorithm>
#include <limits>
#include <numeric>

namespace ink
{
namespace
{
constexpr int longestShuffle = 10'000;

// Spreads a number over all bits, so that neighbouring seeds give unlike results.
std::uint64_t Mixed(std::uint64_t number)
{
	// Each step can be undone, as unsigned numbers wrap and both factors are odd, so different
	// numbers never give the same result.
	number += 0x9E3779B97F4A7C15;
	number = (number ^ (number >> 30)) * 0xBF58476D1CE4E5B9;
	number = (number ^ (number >> 27)) * 0x94D049BB133111EB;
	return number ^ (number >> 31);
}

// A variable that is set to an empty list still belongs to the lists whose items it held.
void Assign(Value& variable, Value value, const List_Definitions& lists)
{
	const auto* list = std::get_if<List_Value>(&value);
	const auto* old = std::get_if<List_Value>(&variable);
	if (list && old && (*list)->items.empty())
		if (std::vector<int> origins = lists.OriginsOf(**old); !origins.empty())
			value = ListValue({{}, std::move(origins)});
	variable = std::move(value);
}
}

void Player::Push(Value value)
{
	state.stack.push_back(std::move(value));
}

Value Player::Pop()
{
	if (state.stack.empty())
		throw Ink_Error("a value is missing");
	Value value = std::move(state.stack.back());
	state.stack.pop_back();
	return value;
}

void Player::Calculate(Operator operation)
{
	const Value right = Pop();
	// The right operand lies on top: for 7 - 3 the 3 is popped first, then the 7.
	Value result = TakesOneValue(operation) ? ink::Calculate(operation, right, program.lists)
											: ink::Calculate(operation, Pop(), right, program.lists);
	// Long texts count as work, so a loop that keeps doubling one soon reaches the limit.
	if (const auto* text = std::get_if<Text>(&result))
		Spend((*text)->size() / 16);
	Push(std::move(result));
}

void Player::SetGlobal(int global, Value value)
{
	Assign(state.globals[global], std::move(value), program.lists);
	// A global is listed once, however often it is set, and even when its value stays the same.
	if (std::ranges::find(state.changedGlobals, global) == state.changedGlobals.end())
		state.changedGlobals.push_back(global);
}

// A pointer to a pointer is replaced by the latter, so there are never chains of them.
void Player::PushPointer(int name)
{
	const int call = int(state.threads.back().calls.size());
	const Value* variable = FindTemporary(name, call);
	// If x in call 2 holds a pointer to y in call 1, passing x on pushes that pointer and not one
	// to x.
	if (program.globalsByName[name] != none)
		Push(Variable_Pointer{name, 0});
	else if (variable && std::holds_alternative<Variable_Pointer>(*variable))
		Push(*variable);
	else
		Push(Variable_Pointer{name, call});
}

void Player::PushTemporary(int name)
{
	if (const Value* value = Find({name, int(state.threads.back().calls.size())}))
		return Push(*value);
	// At 100 each, a loop that reads such a variable is stopped after at most 10,000 warnings.
	Spend(100);
	state.warnings.push_back("The variable '" + program.names[name] + "' of an ink story has no value yet at '" +
							 program.PathOf(Now().at) + "' and counts as 0.");
	Push(0);
}

void Player::SetTemporary(int name)
{
	Variable_Pointer variable{name, int(state.threads.back().calls.size())};
	const Value* known = FindTemporary(name, variable.call);
	// One step is enough, as PushPointer makes no chains. The assignment then goes to the variable
	// pointed to, which may belong to another call.
	if (const auto* pointer = known ? std::get_if<Variable_Pointer>(known) : nullptr)
		variable = *pointer;
	if (variable.call == 0)
		return SetGlobal(program.globalsByName[variable.name], Pop());

	Value* value = FindTemporary(variable.name, variable.call);
	if (!value)
		throw Ink_Error("the variable '" + program.names[name] + "' is not declared");
	Assign(*value, Pop(), program.lists);
}

void Player::AddTemporary(int name)
{
	Value value = Pop();
	const int call = int(state.threads.back().calls.size());
	// A plain divert stays in the same call: a parameter that stands for a variable of its own name is that variable.
	if (const auto* pointer = std::get_if<Variable_Pointer>(&value);
		pointer && *pointer == Variable_Pointer{name, call})
		return;
	// Running over a declaration again replaces the variable itself, even one that holds a
	// pointer, where SetTemporary would write through it.
	if (Value* known = FindTemporary(name, call))
		*known = std::move(value);
	else
		Now().temporaries.emplace_back(name, std::move(value));
}

Value* Player::FindTemporary(int name, int call)
{
	auto& calls = state.threads.back().calls;
	// A call number that the current thread doesn't have counts as not found. Results point into a
	// vector, so adding a temporary to that call can make them invalid.
	if (call < 1 || call > int(calls.size()))
		return nullptr;
	for (auto& [known, value] : calls[call - 1].temporaries)
		if (known == name)
			return &value;
	return nullptr;
}

// The value of a variable, or of the one that it points to.
Value* Player::Find(const Variable_Pointer& variable)
{
	if (const int global = program.globalsByName[variable.name]; global != none)
		return &state.globals[global];
	Value* value = FindTemporary(variable.name, variable.call);
	const auto* pointer = value ? std::get_if<Variable_Pointer>(value) : nullptr;
	if (!pointer)
		return value;
	return pointer->call == 0 ? &state.globals[program.globalsByName[pointer->name]]
							  : FindTemporary(pointer->name, pointer->call);
}

void Player::Answer(const Instruction& instruction)
{
	switch (instruction.op)
	{
	case Op::Visits_Of:
		return Push(VisitsOf(instruction.operand));
	case Op::Visits_Here:
		// The visit under way is already counted, so the first one gives 0.
		return Push(VisitsOf(instruction.container) - 1);
	case Op::Read_Count:
		return Push(VisitsOf(PopContainer()));
	case Op::Turns_Since:
		return Push(TurnsSince(PopContainer()));
	case Op::Turn:
		return Push(state.turn + 1);
	case Op::Choice_Count:
		return Push(int(state.choices.size()));
	case Op::Shuffle:
		return Push(ShuffledIndex(instruction.container));
	case Op::Random:
		return Push(RandomBetween());
	case Op::Seed_Random:
		state.seed = ToInteger(Pop());
		// Starts the row of random numbers over, so the same seed gives the same row again.
		state.previousRandom = 0;
		return Push(Nothing());
	case Op::List_Item:
		return Push(ListItem());
	case Op::List_Range:
		return Push(ListRange());
	default:
		return Push(RandomListItem());
	}
}

int Player::VisitsOf(int container) const
{
	const int counter = program.containers[container].counter;
	return counter == none ? 0 : state.visits[counter].count;
}

int Player::TurnsSince(int container) const
{
	const int counter = program.containers[container].counter;
	const int turn = counter == none ? Visits::never : state.visits[counter].lastTurn;
	// A container last visited in turn 3 gives 2 in turn 5, and 0 within turn 3 itself.
	return turn == Visits::never ? -1 : state.turn - turn;
}

int Player::PopContainer()
{
	const Value value = Pop();
	const auto* target = std::get_if<Target>(&value);
	if (!target)
		throw Ink_Error("a divert target is needed to count visits");
	return program.ContainerAt(target->address);
}

// Each round through the elements has an order of its own. It depends on the place, the seed and the round alone, so
// nothing needs to be kept.
int Player::ShuffledIndex(int container)
{
	const int size = ToInteger(Pop());
	const int runs = ToInteger(Pop());
	if (size < 1 || size > longestShuffle || runs < 0)
		throw Ink_Error("a shuffle of " + std::to_string(size) + " elements is impossible");
	Spend(std::size_t(size));

	std::vector<int> rest(size);
	std::iota(rest.begin(), rest.end(), 0);
	std::uint64_t random =
		Mixed(std::uint64_t(container) << 32 | std::uint32_t(runs / size)) + std::uint64_t(state.seed);
	for (int run = 0;; ++run)
	{
		random = Mixed(random);
		const auto chosen = rest.begin() + std::ptrdiff_t(random % rest.size());
		// With 3 elements and 7 earlier runs this is round 2, place 1: one element is drawn and
		// removed, and the second draw is the answer. The removal lets each element come once in a
		// round.
		if (run == runs % size)
			return *chosen;
		rest.erase(chosen);
	}
}

int Player::RandomBelow(std::int64_t size)
{
	const auto seed = std::uint64_t(std::uint32_t(state.seed)) << 32 | std::uint32_t(state.previousRandom);
	// The shift leaves 31 bits, so the number fits an int and is never negative. It is kept, as
	// the next number is made from it.
	state.previousRandom = int(Mixed(seed) >> 33);
	return int(state.previousRandom % size);
}

int Player::RandomBetween()
{
	const std::int64_t highest = ToInteger(Pop());
	const std::int64_t lowest = ToInteger(Pop());
	if (highest < lowest)
		throw Ink_Error(
			"a random number between " + std::to_string(lowest) + " and " + std::to_string(highest) + " is impossible");
	// Both ends are included: 1 to 6 gives a size of 6, and so 1 plus 0 to 5. In 64 bits the size
	// can't overflow.
	return int(lowest + RandomBelow(highest - lowest + 1));
}

Value Player::ListItem()
{
	const int number = ToInteger(Pop());
	const std::string name = program.Text(Pop());
	const int list = program.lists.FindList(name);
	if (list == none)
		throw Ink_Error("there is no list '" + name + "'");
	const int item = program.lists.FindItem(list, number);
	// A number that has no item gives an empty list that still knows where it belongs.
	return ListValue(item == none ? List{{}, {list}} : List{{item}, {}});
}

Value Player::ListRange()
{
	const auto popBound = [this](bool highest) {
		const Value bound = Pop();
		const auto* list = std::get_if<List_Value>(&bound);
		if (!list)
			return ToInteger(bound);
		// An empty list as a bound sets no limit on its side.
		if ((*list)->items.empty())
			return highest ? std::numeric_limits<int>::max() : std::numeric_limits<int>::min();
		return program.lists.ItemAt(highest ? (*list)->items.back() : (*list)->items.front()).number;
	};
	const int highest = popBound(true);
	const int lowest = popBound(false);
	const Value value = Pop();
	const auto* list = std::get_if<List_Value>(&value);
	if (!list)
		throw Ink_Error("a range of something that is no list");
	return ListValue(program.lists.Range(**list, lowest, highest));
}

Value Player::RandomListItem()
{
	const Value value = Pop();
	const auto* list = std::get_if<List_Value>(&value);
	if (!list)
		throw Ink_Error("a random item of something that is no list");
	// A size of 0 would make RandomBelow divide by zero.
	if ((*list)->items.empty())
		return value;
	return ListValue({{(*list)->items[RandomBelow(std::int64_t((*list)->items.size()))]}, {}});
}
}
