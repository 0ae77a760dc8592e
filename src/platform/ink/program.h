#pragma once

#include "platform/ink/value.h"

#include <cstdint>
#include <functional>
#include <string>
#include <string_view>
#include <unordered_map>
#include <vector>

// A compiled story, ready to be played: one array of instructions in which all paths, variables and list items are
// resolved. A container is a range of this array that a Leave instruction closes.
namespace ink
{
enum class Op : std::uint8_t
{
	Nothing,
	// Into a container, and out of it. The operand of Enter is the container; that of Leave is the address where the
	// story goes on, or none when the call ends.
	Enter,
	Leave,

	// Written to the output, or pushed on the stack inside an evaluation. The operand is the index of a constant.
	Value,
	Line_Break,
	Glue,
	Whole_Tag,
	// The operand is a name.
	Pointer,

	Begin_Evaluation,
	End_Evaluation,
	Begin_Text,
	End_Text,
	Begin_Tag,
	End_Tag,
	Write,
	Drop,
	Duplicate,
	// The operand is an Operator.
	Calculate,

	// The operand is an address, or with the flag from_variable a name.
	Jump,
	Call_Function,
	Call_Tunnel,
	// The operand is a name, the flags are the number of arguments.
	Call_Game,
	Return_Function,
	Return_Tunnel,
	Start_Thread,
	Done,
	End,
	// The operand is the address that the choice leads to.
	Choice,

	// The operand is the index of a global variable, or the name of a temporary one.
	Get_Global,
	Set_Global,
	Get_Temporary,
	Set_Temporary,
	New_Temporary,

	// The operand is a container.
	Visits_Of,
	Visits_Here,
	Shuffle,
	Turn,
	Turns_Since,
	Read_Count,
	Choice_Count,
	Random,
	Seed_Random,
	List_Item,
	List_Range,
	List_Random,
};

// Flags of jumps and calls.
constexpr std::uint8_t if_true = 1;
constexpr std::uint8_t from_variable = 2;

// Flags of choices.
constexpr std::uint8_t has_condition = 1;
constexpr std::uint8_t has_start_text = 2;
constexpr std::uint8_t has_own_text = 4;
constexpr std::uint8_t is_invisible_default = 8;
constexpr std::uint8_t is_once_only = 16;

struct Instruction
{
	Op op = Op::Nothing;
	std::uint8_t flags = 0;
	int operand = none;
	int container = none;
};

// Flags of containers.
constexpr std::uint8_t counts_visits = 1;
constexpr std::uint8_t keeps_turn = 2;
constexpr std::uint8_t counts_at_start_only = 4;

struct Container
{
	int parent = none;
	int name = none;
	// The address of the instruction that leads into the container, that of its own first instruction, and the number
	// of its own instructions.
	int enter = none;
	int first = none;
	int count = 0;
	// The highest number of the containers inside this one. All numbers in between are inside it too.
	int last = none;
	std::uint8_t flags = 0;
	// Its index in Program::counted, or none.
	int counter = none;
};

struct Text_Hash
{
	using is_transparent = void;
	std::size_t operator()(std::string_view text) const { return std::hash<std::string_view>()(text); }
};

struct Program
{
	int version = 0;
	std::vector<Instruction> code;
	std::vector<Container> containers;
	std::vector<Value> constants;
	List_Definitions lists;
	// Names of variables and of containers.
	std::vector<std::string> names;
	std::unordered_map<std::string, int, Text_Hash, std::equal_to<>> namesByText;
	std::unordered_map<std::uint64_t, int> containersByName;
	// The names of the global variables in the order of their declaration, and for each name its index there.
	std::vector<int> globals;
	std::vector<int> globalsByName;
	// The containers whose visits are counted.
	std::vector<int> counted;

	static std::uint64_t PartKey(int container, int name)
	{
		return std::uint64_t(container) << 32 | std::uint32_t(name);
	}
	int FindName(std::string_view name) const;
	int FindGlobal(std::string_view name) const;
	// A part of a container by its name, or none.
	int FindPart(int container, int name) const;
	// The address that a path leads to, or none. A relative path starts at a container.
	int FindAddress(std::string_view path, int start = 0) const;
	// The same for a jump, which goes inside when the path names a container.
	int FindJump(std::string_view path, int start = 0) const;
	// The container that an address leads into or lies in.
	int ContainerAt(int address) const;
	bool Contains(int container, int inner) const;

	void AppendPath(std::string& path, int container) const;
	std::string PathOf(int address) const;
	std::string Text(const Value& value) const;
};

Program ReadProgram(std::string_view compiledStory);
}
