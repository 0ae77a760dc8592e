#include "platform/ink.h"
#include "platform/ink/json_reader.h"

namespace ink
{
namespace
{
// Besides these there are the operators.
const std::unordered_map<std::string_view, Op> commands = {
	{"ev", Op::Begin_Evaluation},
	{"/ev", Op::End_Evaluation},
	{"str", Op::Begin_Text},
	{"/str", Op::End_Text},
	{"#", Op::Begin_Tag},
	{"/#", Op::End_Tag},
	{"\n", Op::Line_Break},
	{"<>", Op::Glue},
	{"out", Op::Write},
	{"pop", Op::Drop},
	{"du", Op::Duplicate},
	{"nop", Op::Nothing},
	{"~ret", Op::Return_Function},
	{"->->", Op::Return_Tunnel},
	{"thread", Op::Start_Thread},
	{"done", Op::Done},
	{"end", Op::End},
	{"visit", Op::Visits_Here},
	{"seq", Op::Shuffle},
	{"turn", Op::Turn},
	{"turns", Op::Turns_Since},
	{"readc", Op::Read_Count},
	{"choiceCnt", Op::Choice_Count},
	{"rnd", Op::Random},
	{"srnd", Op::Seed_Random},
	{"listInt", Op::List_Item},
	{"range", Op::List_Range},
	{"lrnd", Op::List_Random},
};

// Reads the story in one pass, which lays out the instructions, and then finds what their paths and names mean.
class Program_Reader
{
public:
	Program Read(const json::object& story);

private:
	// An instruction with a path or a name that may be explained further on in the story.
	struct Link
	{
		int address;
		std::string_view text;
	};

	void ReadLists(const json::object& definitions);
	void ReadContainer(const json::array& content, int container);
	void ReadParts(const json::object& parts, int container);
	int AddContainer(int parent, int enter);
	void NameContainer(int container, std::string_view name);
	void ReadElement(const json::value& element, int address);
	bool ReadCommand(std::string_view text, Instruction& instruction);
	bool ReadObject(const json::object& object, Instruction& instruction);
	void ReadJump(Op op, const json::object& object, std::string_view path, Instruction& instruction);
	void ReadAssignment(std::string_view name, bool isNew, Instruction& instruction);
	void LinkLater(std::string_view text, const Instruction& instruction);
	void SetConstant(Value value, Instruction& instruction);
	int AddName(std::string_view name);

	void LinkPath(std::string_view path, Instruction& instruction);
	void LinkVariable(std::string_view name, Instruction& instruction);

	std::vector<Link> links;
	Program program;
	// What is being read, for the message when that fails.
	int place = 0;
};

Program Program_Reader::Read(const json::object& story)
{
	program.version = Integer(Member(story, "inkVersion"));
	if (program.version < 19 || program.version > 21)
		throw Ink_Error("version " + std::to_string(program.version) + " of the format can't be played, only 19 to 21");
	if (const json::value* definitions = story.if_contains("listDefs"); definitions && !definitions->is_null())
		ReadLists(Object(*definitions));

	try
	{
		program.code.push_back({Op::Enter, 0, 0, none});
		ReadContainer(Array(Member(story, "root")), AddContainer(none, 0));
		for (const Link& link : links)
		{
			place = link.address;
			Instruction& instruction = program.code[link.address];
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
	return std::move(program);
}

void Program_Reader::ReadLists(const json::object& definitions)
{
	std::vector<List_Definitions::Item> items;
	for (const auto& [name, list] : definitions)
	{
		const int place = program.lists.AddList(name);
		for (const auto& [item, number] : Object(list))
			items.push_back({item, place, Integer(number)});
	}
	program.lists.SetItems(std::move(items));
}

int Program_Reader::AddContainer(int parent, int enter)
{
	program.containers.push_back({.parent = parent, .enter = enter});
	return int(program.containers.size()) - 1;
}

void Program_Reader::ReadContainer(const json::array& content, int container)
{
	if (content.empty() || !(content.back().is_null() || content.back().is_object()))
		throw Ink_Error("a container is not closed");
	const json::object* parts = content.back().if_object();
	const int count = int(content.size()) - 1;
	const int first = int(program.code.size());
	const int partCount = parts ? int(parts->size()) : 0;

	// Behind the closing instruction stand those that lead into the named parts.
	program.code.resize(std::size_t(first + count + 1 + partCount), {.container = container});
	Container& self = program.containers[container];
	self.first = first;
	self.count = count;
	const bool isPart = self.parent == none ||
						self.enter > program.containers[self.parent].first + program.containers[self.parent].count;
	program.code[first + count] = {Op::Leave, 0, isPart ? none : self.enter + 1, container};

	for (int i = 0; i < count; ++i)
		ReadElement(content[i], first + i);
	if (parts)
		ReadParts(*parts, container);
	program.containers[container].last = int(program.containers.size()) - 1;
}

void Program_Reader::ReadParts(const json::object& parts, int container)
{
	int address = program.containers[container].first + program.containers[container].count;
	for (const auto& [name, part] : parts)
	{
		place = ++address;
		if (name == "#n")
			NameContainer(container, String(part));
		else if (name == "#f")
		{
			program.containers[container].flags = std::uint8_t(Integer(part));
			program.containers[container].counter = int(program.counted.size());
			program.counted.push_back(container);
		}
		else
		{
			const int inner = AddContainer(container, address);
			program.code[address] = {Op::Enter, 0, inner, container};
			NameContainer(inner, name);
			ReadContainer(Array(part), inner);
		}
	}
}

void Program_Reader::NameContainer(int container, std::string_view name)
{
	Container& self = program.containers[container];
	self.name = AddName(name);
	if (self.parent != none)
		program.containersByName.emplace(Program::PartKey(self.parent, self.name), container);
}

void Program_Reader::ReadElement(const json::value& element, int address)
{
	place = address;
	Instruction& instruction = program.code[address];
	if (const json::array* content = element.if_array())
	{
		instruction.op = Op::Enter;
		instruction.operand = AddContainer(instruction.container, address);
		return ReadContainer(*content, instruction.operand);
	}
	if (element.is_string() && ReadCommand(String(element), instruction))
		return;
	if (element.is_object() && ReadObject(element.get_object(), instruction))
		return;
	auto value = ReadValue(element, program.lists, false);
	if (!value)
		throw Ink_Error("the element '" + json::serialize(element).substr(0, 80) + "' is unknown");
	SetConstant(std::move(*value), instruction);
}

bool Program_Reader::ReadCommand(std::string_view text, Instruction& instruction)
{
	if (text.starts_with('^'))
		return false;
	if (const auto command = commands.find(text); command != commands.end())
		instruction.op = command->second;
	else if (const auto operation = FindOperator(text))
	{
		instruction.op = Op::Calculate;
		instruction.operand = int(*operation);
	}
	else
		return false;
	return true;
}

bool Program_Reader::ReadObject(const json::object& object, Instruction& instruction)
{
	for (const auto& [key, value] : object)
	{
		if (key == "->")
			ReadJump(Op::Jump, object, String(value), instruction);
		else if (key == "f()")
			ReadJump(Op::Call_Function, object, String(value), instruction);
		else if (key == "->t->")
			ReadJump(Op::Call_Tunnel, object, String(value), instruction);
		else if (key == "VAR?")
		{
			instruction.op = Op::Get_Global;
			LinkLater(String(value), instruction);
		}
		else if (key == "VAR=")
			ReadAssignment(String(value), !IsSet(object, "re"), instruction);
		else if (key == "temp=")
		{
			instruction.op = IsSet(object, "re") ? Op::Set_Temporary : Op::New_Temporary;
			instruction.operand = AddName(String(value));
		}
		else if (key == "*")
		{
			instruction.op = Op::Choice;
			instruction.flags = std::uint8_t(Integer(Member(object, "flg")));
			LinkLater(String(value), instruction);
		}
		else if (key == "CNT?")
		{
			instruction.op = Op::Visits_Of;
			LinkLater(String(value), instruction);
		}
		else if (key == "^->")
		{
			SetConstant(Target(), instruction);
			LinkLater(String(value), instruction);
		}
		else if (key == "^var")
		{
			instruction.op = Op::Pointer;
			instruction.operand = AddName(String(value));
		}
		else if (key == "x()")
		{
			instruction.op = Op::Call_Game;
			instruction.operand = AddName(String(value));
			instruction.flags = object.contains("exArgs") ? std::uint8_t(Integer(Member(object, "exArgs"))) : 0;
		}
		else if (key == "#")
		{
			SetConstant(TextValue(std::string(String(value))), instruction);
			instruction.op = Op::Whole_Tag;
		}
		else
			continue;
		return true;
	}
	return false;
}

void Program_Reader::ReadJump(Op op, const json::object& object, std::string_view path, Instruction& instruction)
{
	instruction.op = op;
	instruction.flags = IsSet(object, "c") ? if_true : 0;
	if (!IsSet(object, "var"))
		return LinkLater(path, instruction);
	instruction.flags |= from_variable;
	instruction.operand = AddName(path);
}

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
	links.push_back({int(&instruction - program.code.data()), text});
}

void Program_Reader::SetConstant(Value value, Instruction& instruction)
{
	instruction.op = Op::Value;
	instruction.operand = int(program.constants.size());
	program.constants.push_back(std::move(value));
}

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

void Program_Reader::LinkVariable(std::string_view name, Instruction& instruction)
{
	instruction.operand = program.FindGlobal(name);
	if (instruction.operand != none)
		return;
	if (instruction.op == Op::Set_Global)
		throw Ink_Error("the variable '" + std::string(name) + "' is not declared");

	if (const int item = program.lists.FindItem(name); item != none)
		return SetConstant(ListValue({{item}, {}}), instruction);
	instruction.op = Op::Get_Temporary;
	instruction.operand = AddName(name);
}
}

Program ReadProgram(std::string_view compiledStory)
{
	json::monotonic_resource memory;
	try
	{
		const json::value story = ParseJson(compiledStory, &memory);
		return Program_Reader().Read(Object(story));
	}
	catch (const Ink_Error& error)
	{
		throw Ink_Error("The ink story can't be read: " + std::string(error.what()));
	}
}
}
