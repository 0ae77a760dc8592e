/*
 * Builds a Program from the JSON of a story. ReadProgram parses the text and hands the top object
 * to a Program_Reader, which reads the list definitions and then lays out the containers depth
 * first, one instruction for each element. Paths and variables that may stand further on are noted
 * in links and resolved at the end. The member place follows the reading, so that an error can
 * name the path where it arose. The link texts are views into the parser's memory, so the parser
 * has to outlive the reader.
 */
#include "platform/ink.h"
#include "platform/ink/program.h"

#include <simdjson.h>

#include <charconv>

namespace ink
{
namespace
{
using Element = simdjson::dom::element;
using Array = simdjson::dom::array;
using Object = simdjson::dom::object;

// Far above any chapter, and short enough for simdjson to know the exact size of every array.
constexpr std::size_t longestStory = 30'000'000;

// What a command text stands for. The operand stays none except for Calculate, where it is the
// number of the Operator.
struct Command
{
	Op op;
	int operand = none;
};

const std::unordered_map<std::string_view, Command> commands = [] {
	std::unordered_map<std::string_view, Command> all = {
		{"ev", {Op::Begin_Evaluation}},
		{"/ev", {Op::End_Evaluation}},
		{"str", {Op::Begin_Text}},
		{"/str", {Op::End_Text}},
		{"#", {Op::Begin_Tag}},
		{"/#", {Op::End_Tag}},
		{"\n", {Op::Line_Break}},
		{"<>", {Op::Glue}},
		{"out", {Op::Write}},
		{"pop", {Op::Drop}},
		{"du", {Op::Duplicate}},
		{"nop", {Op::Nothing}},
		{"~ret", {Op::Return_Function}},
		{"->->", {Op::Return_Tunnel}},
		{"thread", {Op::Start_Thread}},
		{"done", {Op::Done}},
		{"end", {Op::End}},
		{"visit", {Op::Visits_Here}},
		{"seq", {Op::Shuffle}},
		{"turn", {Op::Turn}},
		{"turns", {Op::Turns_Since}},
		{"readc", {Op::Read_Count}},
		{"choiceCnt", {Op::Choice_Count}},
		{"rnd", {Op::Random}},
		{"srnd", {Op::Seed_Random}},
		{"listInt", {Op::List_Item}},
		{"range", {Op::List_Range}},
		{"lrnd", {Op::List_Random}},
	};
	for (int operation = 0; operation < operatorCount; ++operation)
		all.emplace(OperatorName(Operator(operation)), Command{Op::Calculate, operation});
	return all;
}();

template <typename T>
T As(Element element, const char* kind)
{
	T value;
	if (element.get(value) != simdjson::SUCCESS)
		throw Ink_Error(std::string(kind) + " is expected, not " + simdjson::minify(element).substr(0, 80));
	return value;
}

std::string_view AsText(Element element)
{
	return As<std::string_view>(element, "a text");
}

int AsInteger(Element element)
{
	const auto number = As<std::int64_t>(element, "an integer");
	// The way to int and back shows an overflow: 3000000000 becomes -1294967296, which differs, so
	// it is refused.
	if (number != int(number))
		throw Ink_Error(std::to_string(number) + " is too large");
	return int(number);
}

Element Member(Object object, std::string_view name)
{
	Element member;
	if (object[name].get(member) != simdjson::SUCCESS)
		throw Ink_Error("'" + std::string(name) + "' is missing");
	return member;
}

bool IsSet(Object object, std::string_view flag)
{
	bool isSet = false;
	return object[flag].get(isSet) == simdjson::SUCCESS && isSet;
}

// Reads the story in one pass, which lays out the instructions, and then resolves their paths and names.
class Program_Reader
{
public:
	Program Read(Object story, std::size_t length);

private:
	// An instruction whose path or name is resolved later, because the target may stand further on in the story.
	struct Link
	{
		// An address and no reference, because program.code may move in memory when it grows.
		int address;
		std::string_view text;
	};

	void ReadLists(Object definitions);
	void ReadContainer(Array content, int container);
	void ReadParts(Object parts, int container);
	int AddContainer(int parent, int enter);
	void IndexContainers();
	void ReadElement(Element element, int address);
	void ReadText(std::string_view text, Instruction& instruction);
	Value ReadList(Object object) const;
	void ReadObject(Object object, Instruction& instruction);
	void ReadJump(Op op, Object object, std::string_view path, Instruction& instruction);
	void ReadAssignment(std::string_view name, bool isNew, Instruction& instruction);
	void LinkLater(std::string_view text, const Instruction& instruction);
	void SetConstant(Value value, Instruction& instruction);
	int AddName(std::string_view name);

	void LinkPath(std::string_view path, Instruction& instruction);
	void LinkVariable(std::string_view name, Instruction& instruction);

	std::vector<Link> links;
	Program program;
	// The address that is being read, for error messages.
	int place = 0;
};

Program Program_Reader::Read(Object story, std::size_t length)
{
	// A little more than most stories need of each.
	program.code.reserve(length / 8);
	program.constants.reserve(length / 40);
	program.containers.reserve(length / 60);
	links.reserve(length / 40);

	program.version = AsInteger(Member(story, "inkVersion"));
	if (program.version < 19 || program.version > 21)
		throw Ink_Error("version " + std::to_string(program.version) + " of the format can't be played, only 19 to 21");
	// The lists come first, because ReadList looks up their items while the instructions are read.
	ReadLists(As<Object>(Member(story, "listDefs"), "an object"));
	const auto root = As<Array>(Member(story, "root"), "an array");
	// The Enter of the root is instruction 0. It has to exist before the try block, because the
	// handler calls PathOf(place), and place is still 0 if reading fails early.
	program.code.push_back({Op::Enter, 0, AddContainer(none, 0), none});
	try
	{
		ReadContainer(root, 0);
		// FindPart needs this index while the links are resolved. It can't be made earlier, since
		// a container may learn its name only from the "#n" in its closing element.
		IndexContainers();
		for (const Link& link : links)
		{
			place = link.address;
			Instruction& instruction = program.code[link.address];
			// The op that was set when the link was noted decides what its text is: a variable for
			// these two, a path for all others.
			if (instruction.op == Op::Get_Global || instruction.op == Op::Set_Global)
				LinkVariable(link.text, instruction);
			else
				LinkPath(link.text, instruction);
		}
	}
	catch (const Ink_Error& error)
	{
		throw Ink_Error("at '" + program.PathOf(place) + "': " + error.what());
	}
	// program is a member, so without std::move it would be copied.
	return std::move(program);
}

void Program_Reader::ReadLists(Object definitions)
{
	std::vector<List_Definitions::Item> items;
	for (const auto [name, list] : definitions)
	{
		const int number = program.lists.AddList(std::string(name));
		for (const auto [item, value] : As<Object>(list, "an object"))
			items.push_back({std::string(item), number, AsInteger(value)});
	}
	program.lists.SetItems(std::move(items));
}

int Program_Reader::AddContainer(int parent, int enter)
{
	program.containers.push_back({.parent = parent, .enter = enter});
	return int(program.containers.size()) - 1;
}

// Lays out the container's own instructions, the closing Leave, one slot for each member of the
// closing object, and then whatever the inner containers append. For ["^a", ["^b", null], null]
// with first 1, the text is at 1, the Enter at 2 and the Leave at 3. The inner container has its
// text at 4 and its Leave at 5, which leads back to 3.
void Program_Reader::ReadContainer(Array content, int container)
{
	const int count = int(content.size()) - 1;
	const int first = int(program.code.size());
	Element closing;
	Object parts;
	// The last element closes the container: null, or an object with its named parts, name and
	// flags. An empty array has no last element and is refused.
	const bool isClosed = content.at(std::size_t(count)).get(closing) == simdjson::SUCCESS;
	const bool hasParts = isClosed && closing.get(parts) == simdjson::SUCCESS;
	if (!isClosed || (!hasParts && !closing.is_null()))
		throw Ink_Error("a container is not closed");

	// After the closing instruction come those that lead into the named parts.
	program.code.resize(std::size_t(first + count + 1) + (hasParts ? parts.size() : 0), {.container = container});
	// This reference is good only until a child is added, which may move the containers. The
	// children also need first and count of their parent to tell whether they are parts, so both
	// are set before the elements are read.
	Container& self = program.containers[container];
	self.first = first;
	self.count = count;
	// A part has its Enter behind the parent's Leave. Nothing follows it in the story, so its
	// Leave gets none, while that of an inline container leads to the instruction after its Enter.
	const bool isPart = self.parent == none ||
						self.enter > program.containers[self.parent].first + program.containers[self.parent].count;
	program.code[first + count] = {Op::Leave, 0, isPart ? none : self.enter + 1, container};

	int address = first;
	for (const Element element : content)
		if (address < first + count)
			ReadElement(element, address++);
	if (hasParts)
		ReadParts(parts, container);
	// All inner containers have their numbers by now and no others came in between, which
	// Program::Contains relies on.
	program.containers[container].last = int(program.containers.size()) - 1;
}

void Program_Reader::ReadParts(Object parts, int container)
{
	// This is the address of the Leave, and the slots follow it. "#n" and "#f" use up a slot too,
	// which stays a Nothing: with the Leave at 10, {"a": [...], "#f": 1} puts the Enter of "a" at
	// 11 and leaves 12 unused.
	int address = program.containers[container].first + program.containers[container].count;
	for (const auto [name, part] : parts)
	{
		place = ++address;
		if (name == "#n")
			program.containers[container].name = AddName(AsText(part));
		else if (name == "#f")
		{
			program.containers[container].flags = std::uint8_t(AsInteger(part));
			program.containers[container].counter = int(program.counted.size());
			program.counted.push_back(container);
		}
		else
		{
			const int inner = AddContainer(container, address);
			program.code[address] = {Op::Enter, 0, inner, container};
			program.containers[inner].name = AddName(name);
			ReadContainer(As<Array>(part, "an array"), inner);
		}
	}
}

void Program_Reader::IndexContainers()
{
	program.containersByName.reserve(program.containers.size());
	// The root is skipped, it has no parent. If two containers of one parent share a name, emplace
	// keeps the lower number, so an inline container wins over a named part.
	for (int container = 1; container < int(program.containers.size()); ++container)
	{
		const Container& self = program.containers[container];
		if (self.name != none)
			program.containersByName.emplace(Program::PartKey(self.parent, self.name), container);
	}
}

void Program_Reader::ReadElement(Element element, int address)
{
	place = address;
	// ReadContainer makes program.code grow, which may invalidate this reference, so the array
	// case must not touch the instruction after that call.
	Instruction& instruction = program.code[address];
	switch (element.type())
	{
	case simdjson::dom::element_type::ARRAY:
		instruction.op = Op::Enter;
		instruction.operand = AddContainer(instruction.container, address);
		return ReadContainer(element.get_array(), instruction.operand);
	case simdjson::dom::element_type::OBJECT:
		return ReadObject(element.get_object(), instruction);
	case simdjson::dom::element_type::STRING:
		return ReadText(element.get_string(), instruction);
	case simdjson::dom::element_type::BOOL:
		return SetConstant(element.get_bool().value(), instruction);
	case simdjson::dom::element_type::DOUBLE:
		return SetConstant(float(element.get_double()), instruction);
	// Integers come here, and so does a null before the end of a container, which AsInteger
	// refuses.
	default:
		return SetConstant(AsInteger(element), instruction);
	}
}

void Program_Reader::ReadText(std::string_view text, Instruction& instruction)
{
	// The "^" marks plain text, so "^done" is the text "done", while "done" is a command.
	if (text.starts_with('^'))
		return SetConstant(TextValue(std::string(text.substr(1))), instruction);
	if (text == "void")
		return SetConstant(Nothing(), instruction);
	if (const auto command = commands.find(text); command != commands.end())
	{
		instruction.op = command->second.op;
		instruction.operand = command->second.operand;
		return;
	}

	// Writers that can't tell 1.0 from 1 mark whole floats, as in "1.0f".
	float number = 0;
	const auto read = std::from_chars(text.data(), text.data() + text.size(), number);
	if (read.ec != std::errc() || std::string_view(read.ptr, text.data() + text.size()) != "f")
		throw Ink_Error("the command '" + std::string(text) + "' is unknown");
	SetConstant(number, instruction);
}

// The first known key decides what the object is. Keys such as "flg", "c" or "var" are passed over
// wherever they stand, and the branch that needs them looks them up. So {"flg": 20, "*": ".^.c"}
// is a choice with the flags 16 + 4: once only, and with text of its own.
void Program_Reader::ReadObject(Object object, Instruction& instruction)
{
	for (const auto [key, value] : object)
	{
		if (key == "->")
			ReadJump(Op::Jump, object, AsText(value), instruction);
		else if (key == "f()")
			ReadJump(Op::Call_Function, object, AsText(value), instruction);
		else if (key == "->t->")
			ReadJump(Op::Call_Tunnel, object, AsText(value), instruction);
		else if (key == "VAR?")
		{
			instruction.op = Op::Get_Global;
			LinkLater(AsText(value), instruction);
		}
		else if (key == "VAR=")
			ReadAssignment(AsText(value), !IsSet(object, "re"), instruction);
		else if (key == "temp=")
		{
			instruction.op = IsSet(object, "re") ? Op::Set_Temporary : Op::New_Temporary;
			instruction.operand = AddName(AsText(value));
		}
		else if (key == "*")
		{
			instruction.op = Op::Choice;
			instruction.flags = std::uint8_t(AsInteger(Member(object, "flg")));
			LinkLater(AsText(value), instruction);
		}
		else if (key == "CNT?")
		{
			instruction.op = Op::Visits_Of;
			LinkLater(AsText(value), instruction);
		}
		else if (key == "^->")
		{
			// The constant only reserves a place, into which LinkPath puts the address.
			SetConstant(Target(), instruction);
			LinkLater(AsText(value), instruction);
		}
		else if (key == "^var")
		{
			instruction.op = Op::Pointer;
			instruction.operand = AddName(AsText(value));
		}
		else if (key == "x()")
		{
			instruction.op = Op::Call_Game;
			instruction.operand = AddName(AsText(value));
			// exArgs is left out when there are no arguments.
			if (Element count; object["exArgs"].get(count) == simdjson::SUCCESS)
				instruction.flags = std::uint8_t(AsInteger(count));
		}
		else if (key == "#")
		{
			SetConstant(TextValue(std::string(AsText(value))), instruction);
			// This must follow SetConstant, which sets the op to Value.
			instruction.op = Op::Whole_Tag;
		}
		else if (key == "list")
			SetConstant(ReadList(object), instruction);
		else
			continue;
		return;
	}
	throw Ink_Error("the element " + simdjson::minify(object).substr(0, 80) + " is unknown");
}

Value Program_Reader::ReadList(Object object) const
{
	List list;
	// The item is looked up by its name alone, the number beside it isn't used. An undeclared item
	// is an error, but an undeclared origin is left out.
	for (const auto [name, number] : As<Object>(Member(object, "list"), "an object"))
		if (!program.lists.Insert(name, list))
			throw Ink_Error("the list item '" + std::string(name) + "' is not declared");
	Array origins;
	if (object["origins"].get(origins) == simdjson::SUCCESS)
		for (const Element origin : origins)
			if (const int found = program.lists.FindList(AsText(origin)); found != none)
				list.origins.push_back(found);
	return ListValue(std::move(list));
}

void Program_Reader::ReadJump(Op op, Object object, std::string_view path, Instruction& instruction)
{
	instruction.op = op;
	instruction.flags = IsSet(object, "c") ? if_true : 0;
	if (!IsSet(object, "var"))
		return LinkLater(path, instruction);
	// The path is the name of a variable here, so there is nothing to link. With "c" set too, the
	// flags are 1 + 2 = 3.
	instruction.flags |= from_variable;
	instruction.operand = AddName(path);
}

// A global variable gets its index at its first declaration, and a repeated declaration reuses it.
// A mere change waits for the links, because it may be read before the declaration.
void Program_Reader::ReadAssignment(std::string_view name, bool isNew, Instruction& instruction)
{
	instruction.op = Op::Set_Global;
	if (!isNew)
		return LinkLater(name, instruction);

	const int known = AddName(name);
	instruction.operand = program.globalsByName[known];
	if (instruction.operand != none)
		return;
	instruction.operand = program.globalsByName[known] = int(program.globals.size());
	program.globals.push_back(known);
}

void Program_Reader::LinkLater(std::string_view text, const Instruction& instruction)
{
	// The address is the distance from the start of the array, so the instruction has to be an
	// element of program.code and no copy.
	links.push_back({int(&instruction - program.code.data()), text});
}

void Program_Reader::SetConstant(Value value, Instruction& instruction)
{
	instruction.op = Op::Value;
	instruction.operand = int(program.constants.size());
	program.constants.push_back(std::move(value));
}

// names, globalsByName and namesByText grow together here, so a number from FindName is a valid
// index of globalsByName.
int Program_Reader::AddName(std::string_view name)
{
	if (const int known = program.FindName(name); known != none)
		return known;
	program.names.emplace_back(name);
	program.globalsByName.push_back(none);
	return program.namesByText.emplace(name, int(program.names.size()) - 1).first->second;
}

void Program_Reader::LinkPath(std::string_view path, Instruction& instruction)
{
	// A target and a visit count mean the container itself and keep to its Enter. For "a" with its
	// Enter at 11 and its first instruction at 20, a target holds 11 and a jump 20.
	const bool staysOutside = instruction.op == Op::Value || instruction.op == Op::Visits_Of;
	const int found =
		staysOutside ? program.FindAddress(path, instruction.container) : program.FindJump(path, instruction.container);
	if (found == none)
		throw Ink_Error("the path '" + std::string(path) + "' leads to nothing");
	if (instruction.op == Op::Value)
		program.constants[instruction.operand] = Target{found};
	else
		instruction.operand = instruction.op == Op::Visits_Of ? program.ContainerAt(found) : found;
}

// Looks among the global variables first, for a read then among the list items, and takes what is
// left for a temporary variable. So a global variable hides a list item of the same name.
void Program_Reader::LinkVariable(std::string_view name, Instruction& instruction)
{
	instruction.operand = program.FindGlobal(name);
	if (instruction.operand != none)
		return;
	if (instruction.op == Op::Set_Global)
	{
		// The compiler writes "VAR=" even where the story changes a temporary variable outside of all knots.
		instruction.op = Op::Set_Temporary;
		instruction.operand = program.FindName(name);
		if (instruction.operand == none)
			throw Ink_Error("the variable '" + std::string(name) + "' is not declared");
		return;
	}

	if (const int item = program.lists.FindItem(name); item != none)
		return SetConstant(ListValue({{item}, {}}), instruction);
	instruction.op = Op::Get_Temporary;
	instruction.operand = AddName(name);
}
}

Program ReadProgram(std::string_view compiledStory)
{
	if (compiledStory.starts_with("\xEF\xBB\xBF"))
		compiledStory.remove_prefix(3);
	simdjson::dom::parser parser;
	try
	{
		// Each element of an array takes at least two characters with its comma, so this length
		// allows about 15 million of them, and simdjson counts up to 16,777,215.
		if (compiledStory.size() > longestStory)
			throw Ink_Error("it is too long");
		Element story;
		if (const auto error = parser.parse(compiledStory.data(), compiledStory.size()).get(story))
			throw Ink_Error("it is no JSON: " + std::string(simdjson::error_message(error)));
		return Program_Reader().Read(As<Object>(story, "an object"), compiledStory.size());
	}
	catch (const Ink_Error& error)
	{
		throw Ink_Error("The ink story can't be read: " + std::string(error.what()));
	}
}
}
