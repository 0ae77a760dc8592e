#include "platform/ink.h"
#include "platform/ink/json_reader.h"
#include "platform/ink/state.h"

#include <algorithm>
#include <charconv>
#include <cmath>

namespace ink
{
namespace
{
constexpr int saveVersion = 10;
constexpr int oldestSaveVersion = 8;
constexpr std::string_view flowName = "DEFAULT_FLOW";

// Pieces of the output that are no text, by their place in Output::Mark.
constexpr std::string_view markNames[] = {"", "\n", "<>", "", "#", "/#", "str"};

class State_Writer
{
public:
	State_Writer(const State& state, const Program& program, const std::vector<Value>& firstGlobals)
		: state(state), program(program), firstGlobals(firstGlobals)
	{}

	std::string Write();

private:
	void WriteFlow();
	void WriteThread(const Thread& thread);
	void WriteCall(const Call& call);
	void WriteOutput();
	void WriteChoice(const Open_Choice& choice, int index);
	void WriteVisits();
	void WriteValue(const Value& value);
	void WriteList(const List& list);

	// Members and elements take a comma where one is needed.
	void Open(char bracket);
	void Close(char bracket) { text += bracket; }
	void Name(std::string_view name);
	void Path(int address);
	void String(std::string_view value, std::string_view prefix = "");
	void Plain(std::string_view value);
	void Number(int number);
	void Number(float number);

	const State& state;
	const Program& program;
	const std::vector<Value>& firstGlobals;
	std::string text;
	std::string path;
};

std::string State_Writer::Write()
{
	Open('{');
	Name("flows");
	Open('{');
	Name(flowName);
	WriteFlow();
	Close('}');
	Name("currentFlowName");
	String(flowName);

	Name("variablesState");
	Open('{');
	for (std::size_t global = 0; global < state.globals.size(); ++global)
	{
		if (AreEqual(state.globals[global], firstGlobals[global]))
			continue;
		Name(program.names[program.globals[global]]);
		WriteValue(state.globals[global]);
	}
	Close('}');
	Name("evalStack");
	Open('[');
	for (const Value& value : state.stack)
		WriteValue(value);
	Close(']');
	WriteVisits();

	const std::pair<std::string_view, int> numbers[] = {{"turnIdx", state.turn}, {"storySeed", state.seed},
		{"previousRandom", state.previousRandom}, {"inkSaveVersion", saveVersion},
		{"inkFormatVersion", program.version}};
	for (const auto& [name, number] : numbers)
	{
		Name(name);
		Number(number);
	}
	Close('}');
	return std::move(text);
}

void State_Writer::WriteFlow()
{
	Open('{');
	Name("callstack");
	Open('{');
	Name("threads");
	Open('[');
	for (const Thread& thread : state.threads)
		WriteThread(thread);
	Close(']');
	Name("threadCounter");
	Number(state.threadCounter);
	Close('}');
	WriteOutput();

	if (!state.choices.empty())
	{
		Name("choiceThreads");
		Open('{');
		for (const Open_Choice& choice : state.choices)
		{
			Name(std::to_string(choice.thread.number));
			WriteThread(choice.thread);
		}
		Close('}');
	}
	Name("currentChoices");
	Open('[');
	int index = 0;
	for (const Open_Choice& choice : state.choices)
		WriteChoice(choice, choice.isInvisible ? 0 : index++);
	Close(']');
	Close('}');
}

void State_Writer::WriteThread(const Thread& thread)
{
	Open('{');
	Name("callstack");
	Open('[');
	for (const Call& call : thread.calls)
		WriteCall(call);
	Close(']');
	Name("threadIndex");
	Number(thread.number);
	if (thread.previous != none)
	{
		Name("previousContentObject");
		Path(thread.previous);
	}
	Close('}');
}

void State_Writer::WriteCall(const Call& call)
{
	Open('{');
	if (call.at != none)
	{
		const int container = program.code[call.at].container;
		Name("cPath");
		path.clear();
		program.AppendPath(path, container);
		String(path);
		Name("idx");
		Number(call.at - program.containers[container].first);
	}
	Name("exp");
	Plain(call.isEvaluating ? "true" : "false");
	Name("type");
	Number(int(call.kind));
	if (!call.temporaries.empty())
	{
		Name("temp");
		Open('{');
		for (const auto& [name, value] : call.temporaries)
		{
			Name(program.names[name]);
			WriteValue(value);
		}
		Close('}');
	}
	Close('}');
}

void State_Writer::WriteOutput()
{
	Name("outputStream");
	Open('[');
	for (int piece = 0; piece < state.output.Size(); ++piece)
	{
		const auto mark = state.output.MarkAt(piece);
		if (mark == Output::Mark::Text)
			String(state.output.TextAt(piece), "^");
		else if (mark == Output::Mark::Whole_Tag)
			WriteValue(Tag{std::make_shared<const std::string>(state.output.TextAt(piece))});
		else
			String(markNames[int(mark)]);
	}
	Close(']');
}

void State_Writer::WriteChoice(const Open_Choice& choice, int index)
{
	Open('{');
	Name("text");
	String(choice.text);
	Name("index");
	Number(index);
	Name("originalChoicePath");
	Path(choice.origin);
	Name("originalThreadIndex");
	Number(choice.thread.number);
	Name("targetPath");
	path.clear();
	program.AppendPath(path, program.code[choice.target].container);
	String(path);
	Name("isInvisibleDefault");
	Plain(choice.isInvisible ? "true" : "false");
	if (!choice.tags.empty())
	{
		Name("tags");
		Open('[');
		for (const std::string& tag : choice.tags)
			String(tag);
		Close(']');
	}
	Close('}');
}

void State_Writer::WriteVisits()
{
	const auto writeEach = [this](std::string_view name, int none, int Visits::* number) {
		Name(name);
		Open('{');
		for (std::size_t counter = 0; counter < state.visits.size(); ++counter)
		{
			if (state.visits[counter].*number == none)
				continue;
			path.clear();
			program.AppendPath(path, program.counted[counter]);
			Name(path);
			Number(state.visits[counter].*number);
		}
		Close('}');
	};
	writeEach("visitCounts", 0, &Visits::count);
	writeEach("turnIndices", Visits::never, &Visits::lastTurn);
}

void State_Writer::WriteValue(const Value& value)
{
	if (const auto* known = std::get_if<Text>(&value))
		return String(**known, "^");
	if (const auto* number = std::get_if<int>(&value))
		return Number(*number);
	if (const auto* number = std::get_if<float>(&value))
		return Number(*number);
	if (const auto* truth = std::get_if<bool>(&value))
		return Plain(*truth ? "true" : "false");
	if (std::holds_alternative<Nothing>(value))
		return String("void");

	Open('{');
	if (const auto* list = std::get_if<List_Value>(&value))
		WriteList(**list);
	else if (const auto* target = std::get_if<Target>(&value))
	{
		Name("^->");
		Path(target->address);
	}
	else if (const auto* pointer = std::get_if<Variable_Pointer>(&value))
	{
		Name("^var");
		String(program.names[pointer->name]);
		Name("ci");
		Number(pointer->call);
	}
	else
	{
		Name("#");
		String(*std::get<Tag>(value).text);
	}
	Close('}');
}

void State_Writer::WriteList(const List& list)
{
	Name("list");
	Open('{');
	for (const int item : list.items)
	{
		const auto& known = program.lists.ItemAt(item);
		Name(program.lists.ListName(known.list) + "." + known.name);
		Number(known.number);
	}
	Close('}');
	if (!list.items.empty() || list.origins.empty())
		return;
	Name("origins");
	Open('[');
	for (const int origin : list.origins)
		String(program.lists.ListName(origin));
	Close(']');
}

void State_Writer::Open(char bracket)
{
	Plain({&bracket, 1});
}

void State_Writer::Name(std::string_view name)
{
	String(name);
	text += ':';
}

void State_Writer::Path(int address)
{
	String(program.PathOf(address));
}

void State_Writer::String(std::string_view value, std::string_view prefix)
{
	Plain("\"");
	text += prefix;
	for (const char letter : value)
	{
		if (letter == '"' || letter == '\\')
			text += '\\';
		if (std::uint8_t(letter) >= ' ')
		{
			text += letter;
			continue;
		}
		constexpr std::string_view hexadecimal = "0123456789abcdef";
		if (letter == '\n')
			text += "\\n";
		else if (letter == '\t')
			text += "\\t";
		else
			(text += "\\u00") += {hexadecimal[letter >> 4], hexadecimal[letter & 15]};
	}
	text += '"';
}

void State_Writer::Plain(std::string_view value)
{
	const char last = text.empty() ? '{' : text.back();
	if (last != '{' && last != '[' && last != ':')
		text += ',';
	text += value;
}

void State_Writer::Number(int number)
{
	char digits[12];
	Plain({digits, std::to_chars(digits, digits + sizeof digits, number).ptr});
}

// A whole number keeps a decimal point, so that it is read as a float again.
void State_Writer::Number(float number)
{
	if (!std::isfinite(number))
		number = std::isnan(number) ? 0 : std::copysign(std::numeric_limits<float>::max(), number);
	std::string digits = NumberText(number);
	if (digits.find_first_of(".e") == digits.npos)
		digits += ".0";
	Plain(digits);
}

class State_Reader
{
public:
	State_Reader(const Program& program, const std::vector<Value>& firstGlobals) : program(program)
	{
		state.globals = firstGlobals;
		state.visits.resize(program.counted.size());
	}

	State Read(const json::object& saved);

private:
	void ReadFlow(const json::object& flow, std::string_view callStackName);
	Thread ReadThread(const json::object& saved) const;
	Call ReadCall(const json::object& saved) const;
	void ReadOutput(const json::value& piece);
	Open_Choice ReadChoice(const json::object& saved, const json::value* threads) const;
	void ReadVisits(const json::value& saved, int Visits::* number);
	Value ReadAny(const json::value& value) const;

	int Address(std::string_view path) const;

	const Program& program;
	State state;
};

State State_Reader::Read(const json::object& saved)
{
	if (Integer(Member(saved, "inkSaveVersion")) < oldestSaveVersion)
		throw Ink_Error("saves before version " + std::to_string(oldestSaveVersion) + " can't be read");
	if (const json::value* flows = saved.if_contains("flows"))
		ReadFlow(Object(Member(Object(*flows), ink::String(Member(saved, "currentFlowName")))), "callstack");
	else
		ReadFlow(saved, "callstackThreads");

	for (const auto& [name, value] : Object(Member(saved, "variablesState")))
		if (const int global = program.FindGlobal(name); global != none)
			state.globals[global] = ReadAny(value);
	for (const json::value& value : Array(Member(saved, "evalStack")))
		state.stack.push_back(ReadAny(value));
	if (const json::value* target = saved.if_contains("currentDivertTarget"))
		state.threads.back().calls.back().at = program.FindJump(ink::String(*target));

	ReadVisits(Member(saved, "visitCounts"), &Visits::count);
	ReadVisits(Member(saved, "turnIndices"), &Visits::lastTurn);
	state.turn = Integer(Member(saved, "turnIdx"));
	state.seed = Integer(Member(saved, "storySeed"));
	state.previousRandom = Integer(Member(saved, "previousRandom"));
	return std::move(state);
}

void State_Reader::ReadFlow(const json::object& flow, std::string_view callStackName)
{
	const json::object& callStack = Object(Member(flow, callStackName));
	state.threads.clear();
	for (const json::value& thread : Array(Member(callStack, "threads")))
	{
		// Whatever waits for another thread or call to end must know where it stands.
		if (!state.threads.empty() && state.threads.back().calls.back().at == none)
			throw Ink_Error("a thread has no place in the story");
		state.threads.push_back(ReadThread(Object(thread)));
	}
	if (state.threads.empty())
		throw Ink_Error("the state has no thread");
	state.threadCounter = Integer(Member(callStack, "threadCounter"));

	for (const json::value& piece : Array(Member(flow, "outputStream")))
		ReadOutput(piece);
	for (const json::value& choice : Array(Member(flow, "currentChoices")))
		state.choices.push_back(ReadChoice(Object(choice), flow.if_contains("choiceThreads")));
}

Thread State_Reader::ReadThread(const json::object& saved) const
{
	Thread thread;
	thread.calls.clear();
	for (const json::value& call : Array(Member(saved, "callstack")))
	{
		if (!thread.calls.empty() && thread.calls.back().at == none)
			throw Ink_Error("a call has no place in the story");
		thread.calls.push_back(ReadCall(Object(call)));
	}
	if (thread.calls.empty())
		throw Ink_Error("a thread has no calls");
	thread.number = Integer(Member(saved, "threadIndex"));
	if (const json::value* previous = saved.if_contains("previousContentObject"))
		thread.previous = program.FindAddress(ink::String(*previous));
	return thread;
}

Call State_Reader::ReadCall(const json::object& saved) const
{
	Call call;
	if (const json::value* path = saved.if_contains("cPath"))
	{
		const int container = program.ContainerAt(Address(ink::String(*path)));
		const int index = Integer(Member(saved, "idx"));
		if (index < 0 || index > program.containers[container].count)
			throw Ink_Error("the story has no '" + std::string(ink::String(*path)) + "." + std::to_string(index) + "'");
		call.at = program.containers[container].first + index;
	}
	call.isEvaluating = IsSet(saved, "exp");
	const int kind = Integer(Member(saved, "type"));
	if (kind < int(Call_Kind::Tunnel) || kind > int(Call_Kind::From_Game))
		throw Ink_Error("there is no call of the type " + std::to_string(kind));
	call.kind = Call_Kind(kind);
	if (const json::value* temporaries = saved.if_contains("temp"))
		for (const auto& [name, value] : Object(*temporaries))
			if (const int known = program.FindName(name); known != none)
				call.temporaries.emplace_back(known, ReadAny(value));
	return call;
}

void State_Reader::ReadOutput(const json::value& piece)
{
	if (piece.is_object())
		return state.output.Add(Output::Mark::Whole_Tag, ink::String(Member(piece.get_object(), "#")));
	const std::string_view text = ink::String(piece);
	if (text.starts_with('^'))
		return state.output.Add(Output::Mark::Text, text.substr(1));
	const auto name = std::ranges::find(markNames, text);
	if (text.empty() || name == std::end(markNames))
		throw Ink_Error("the output can't contain '" + std::string(text) + "'");
	state.output.Add(Output::Mark(name - markNames), text == "\n" ? text : "");
}

Open_Choice State_Reader::ReadChoice(const json::object& saved, const json::value* threads) const
{
	Open_Choice choice;
	choice.text = ink::String(Member(saved, "text"));
	if (const json::value* tags = saved.if_contains("tags"))
		for (const json::value& tag : Array(*tags))
			choice.tags.emplace_back(ink::String(tag));
	choice.origin = Address(ink::String(Member(saved, "originalChoicePath")));
	choice.target = program.containers[program.ContainerAt(Address(ink::String(Member(saved, "targetPath"))))].first;
	choice.isInvisible = IsSet(saved, "isInvisibleDefault");

	// The thread of a choice is kept apart once it has ended.
	const int number = Integer(Member(saved, "originalThreadIndex"));
	const auto running = std::ranges::find(state.threads, number, &Thread::number);
	if (running != state.threads.end())
		choice.thread = *running;
	else if (threads)
		choice.thread = ReadThread(Object(Member(Object(*threads), std::to_string(number))));
	else
		throw Ink_Error("the thread of a choice is missing");
	return choice;
}

void State_Reader::ReadVisits(const json::value& saved, int Visits::* number)
{
	for (const auto& [path, count] : Object(saved))
	{
		const int address = program.FindAddress(path);
		const int counter = address == none ? none : program.containers[program.ContainerAt(address)].counter;
		if (counter != none)
			state.visits[counter].*number = Integer(count);
	}
}

Value State_Reader::ReadAny(const json::value& value) const
{
	if (auto common = ReadValue(value, program.lists, true))
		return std::move(*common);
	const json::object& object = Object(value);
	if (const json::value* path = object.if_contains("^->"))
		return Target{Address(ink::String(*path))};
	if (const json::value* tag = object.if_contains("#"))
		return Tag{std::make_shared<const std::string>(ink::String(*tag))};

	const std::string_view name = ink::String(Member(object, "^var"));
	const Variable_Pointer pointer{program.FindName(name), Integer(Member(object, "ci"))};
	if (pointer.name == none || (pointer.call == 0 && program.FindGlobal(name) == none))
		throw Ink_Error("the story has no variable '" + std::string(name) + "'");
	return pointer;
}

int State_Reader::Address(std::string_view path) const
{
	const int address = program.FindAddress(path);
	if (address == none)
		throw Ink_Error("the story has no '" + std::string(path) + "'");
	return address;
}
}

std::string WriteState(const State& state, const Program& program, const std::vector<Value>& firstGlobals)
{
	return State_Writer(state, program, firstGlobals).Write();
}

State ReadState(std::string_view text, const Program& program, const std::vector<Value>& firstGlobals)
{
	json::monotonic_resource memory;
	try
	{
		const json::value saved = ParseJson(text, &memory);
		return State_Reader(program, firstGlobals).Read(Object(saved));
	}
	catch (const Ink_Error& error)
	{
		throw Ink_Error("The saved state can't be used: " + std::string(error.what()));
	}
}
}
