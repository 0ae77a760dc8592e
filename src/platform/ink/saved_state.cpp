/*
 * Saves the state of a running story as JSON and restores it. Addresses are written as paths and
 * variables by name, so a save doesn't depend on the layout of the instructions. State_Writer
 * turns a State into the Saved_ structures, whose Fields functions name their members, and
 * State_Reader goes the opposite way. Global variables that still have their first values are left
 * out, so reading needs the same firstGlobals as writing. Unknown variables and visit counts are
 * dropped in reading, but an unknown place of a call, a choice or a target is an error.
 */
#include "platform/data/json.h"
#include "platform/ink.h"
#include "platform/ink/state.h"

#include <algorithm>
#include <cmath>
#include <iterator>

namespace ink
{
namespace
{
constexpr int saveVersion = 10;
constexpr int oldestSaveVersion = 8;

// The published format of a saved story.
struct Saved_Call
{
	// Missing when the call has no place in the story. Otherwise idx counts from the first
	// instruction of the container at cPath.
	std::optional<std::string> cPath;
	std::optional<int> idx;
	bool exp = false;
	int type = 0;
	std::optional<json::Value::Object> temp;

	static void Fields(auto&& field, auto& record)
	{
		field("cPath", record.cPath);
		field("idx", record.idx);
		field("exp", record.exp);
		field("type", record.type);
		field("temp", record.temp);
	}
};

struct Saved_Thread
{
	std::vector<Saved_Call> callstack;
	int threadIndex = 0;
	std::optional<std::string> previousContentObject;

	static void Fields(auto&& field, auto& record)
	{
		field("callstack", record.callstack);
		field("threadIndex", record.threadIndex);
		field("previousContentObject", record.previousContentObject);
	}
};

struct Saved_Threads
{
	std::vector<Saved_Thread> threads;
	int threadCounter = 0;

	static void Fields(auto&& field, auto& record)
	{
		field("threads", record.threads);
		field("threadCounter", record.threadCounter);
	}
};

struct Saved_Choice
{
	std::string text;
	// The place among the visible choices, or 0 for an invisible one. Reading ignores it and keeps
	// the order of currentChoices.
	int index = 0;
	std::string originalChoicePath;
	int originalThreadIndex = 0;
	std::string targetPath;
	bool isInvisibleDefault = false;
	std::optional<std::vector<std::string>> tags;

	static void Fields(auto&& field, auto& record)
	{
		field("text", record.text);
		field("index", record.index);
		field("originalChoicePath", record.originalChoicePath);
		field("originalThreadIndex", record.originalThreadIndex);
		field("targetPath", record.targetPath);
		field("isInvisibleDefault", record.isInvisibleDefault);
		field("tags", record.tags);
	}
};

struct Saved_Flow
{
	std::optional<Saved_Threads> callstack;
	// The name of `callstack` in saves of version 8.
	std::optional<Saved_Threads> callstackThreads;
	json::Value::List outputStream;
	// The keys are thread numbers written as text, which originalThreadIndex of a choice refers
	// to.
	std::optional<Ordered_Map<std::string, Saved_Thread>> choiceThreads;
	std::vector<Saved_Choice> currentChoices;

	static void Fields(auto&& field, auto& record)
	{
		field("callstack", record.callstack);
		field("callstackThreads", record.callstackThreads);
		field("outputStream", record.outputStream);
		field("choiceThreads", record.choiceThreads);
		field("currentChoices", record.currentChoices);
	}
};

struct Saved_State
{
	// None in saves of version 8, where the members of the only flow stand beside those below.
	std::optional<Ordered_Map<std::string, Saved_Flow>> flows;
	// Write gives its only flow this name. Reading takes the flow that the save names here, and
	// other flows are ignored.
	std::string currentFlowName = "DEFAULT_FLOW";
	json::Value::Object variablesState;
	json::Value::List evalStack;
	// Write leaves this out, because each call holds its own place. If a save has it, it replaces
	// the place of the last call of the last thread.
	std::optional<std::string> currentDivertTarget;
	Ordered_Map<std::string, int> visitCounts;
	Ordered_Map<std::string, int> turnIndices;
	int turnIdx = -1;
	int storySeed = 0;
	int previousRandom = 0;
	int inkSaveVersion = 0;
	int inkFormatVersion = 0;

	static void Fields(auto&& field, auto& record)
	{
		field("flows", record.flows);
		field("currentFlowName", record.currentFlowName);
		field("variablesState", record.variablesState);
		field("evalStack", record.evalStack);
		field("currentDivertTarget", record.currentDivertTarget);
		field("visitCounts", record.visitCounts);
		field("turnIndices", record.turnIndices);
		field("turnIdx", record.turnIdx);
		field("storySeed", record.storySeed);
		field("previousRandom", record.previousRandom);
		field("inkSaveVersion", record.inkSaveVersion);
		field("inkFormatVersion", record.inkFormatVersion);
	}
};

// The saved names of output pieces that aren't text, by the number of their Output::Mark.
constexpr std::string_view markNames[] = {"", "\n", "<>", "", "#", "/#", "str"};

// All empty lists are equal, but they may belong to different lists, which are compared here too.
bool AreSame(const Value& value, const Value& first)
{
	const auto* list = std::get_if<List_Value>(&value);
	// Without the origins, a variable that went from one empty list to another would be missing in
	// the save. std::get throws if the first value is no list, so AreEqual has to rule that out
	// before.
	return AreEqual(value, first) &&
		   (!list || !(*list)->items.empty() || (*list)->origins == std::get<List_Value>(first)->origins);
}

class State_Writer
{
public:
	explicit State_Writer(const Program& program) : program(program) {}

	std::string Write(const State& state, const std::vector<Value>& firstGlobals) const;

private:
	Saved_Flow Flow(const State& state) const;
	Saved_Thread Saved(const Thread& thread) const;
	Saved_Call Saved(const Call& call) const;
	Saved_Choice Saved(const Open_Choice& choice) const;
	json::Value Saved(const Value& value) const;
	json::Value SavedList(const List& list) const;

	const Program& program;
};

std::string State_Writer::Write(const State& state, const std::vector<Value>& firstGlobals) const
{
	Saved_State saved;
	saved.flows.emplace()[saved.currentFlowName] = Flow(state);
	// Both vectors are in the order of program.globals, so firstGlobals needs at least as many
	// values as state.globals.
	for (std::size_t global = 0; global < state.globals.size(); ++global)
		if (!AreSame(state.globals[global], firstGlobals[global]))
			saved.variablesState[program.names[program.globals[global]]] = Saved(state.globals[global]);
	for (const Value& value : state.stack)
		saved.evalStack.push_back(Saved(value));

	for (std::size_t counter = 0; counter < state.visits.size(); ++counter)
	{
		const auto& [count, lastTurn] = state.visits[counter];
		// The count and the turn are tested apart here and below, so a container that has only one
		// of them gets only that entry.
		if (count == 0 && lastTurn == Visits::never)
			continue;
		const std::string path = program.PathOf(program.containers[program.counted[counter]].enter);
		if (count != 0)
			saved.visitCounts[path] = count;
		if (lastTurn != Visits::never)
			saved.turnIndices[path] = lastTurn;
	}
	saved.turnIdx = state.turn;
	saved.storySeed = state.seed;
	saved.previousRandom = state.previousRandom;
	saved.inkSaveVersion = saveVersion;
	saved.inkFormatVersion = program.version;
	return json::Write(saved, json::Form::Packet);
}

Saved_Flow State_Writer::Flow(const State& state) const
{
	Saved_Flow flow;
	flow.callstack.emplace().threadCounter = state.threadCounter;
	for (const Thread& thread : state.threads)
		flow.callstack->threads.push_back(Saved(thread));

	for (int piece = 0; piece < state.output.Size(); ++piece)
	{
		const Output::Mark mark = state.output.MarkAt(piece);
		std::string text(state.output.TextAt(piece));
		// The "^" keeps texts apart from marks: the text "#" is saved as "^#", the mark as "#".
		if (mark == Output::Mark::Text)
			flow.outputStream.push_back("^" + text);
		else if (mark == Output::Mark::Whole_Tag)
			flow.outputStream.push_back(json::Value::Object{{"#", std::move(text)}});
		else
			flow.outputStream.push_back(markNames[int(mark)]);
	}

	int visible = 0;
	for (const Open_Choice& choice : state.choices)
	{
		// Choices with the same thread number share one entry, and the last of them sets it.
		// Without choices the member stays unset.
		if (!flow.choiceThreads)
			flow.choiceThreads.emplace();
		(*flow.choiceThreads)[std::to_string(choice.thread.number)] = Saved(choice.thread);
		flow.currentChoices.push_back(Saved(choice));
		// A visible, an invisible and another visible choice get 0, 0 and 1, because visible++
		// runs only for the visible ones.
		flow.currentChoices.back().index = choice.isInvisible ? 0 : visible++;
	}
	return flow;
}

Saved_Thread State_Writer::Saved(const Thread& thread) const
{
	Saved_Thread saved;
	for (const Call& call : thread.calls)
		saved.callstack.push_back(Saved(call));
	saved.threadIndex = thread.number;
	if (thread.previous != none)
		saved.previousContentObject = program.PathOf(thread.previous);
	return saved;
}

Saved_Call State_Writer::Saved(const Call& call) const
{
	Saved_Call saved;
	if (call.at != none)
	{
		// This is the container that the instruction lies in, even for an Enter, where ContainerAt
		// would give the inner one. If "a" has its first instruction at 20, a call at 23 is saved
		// as "a" and 3.
		const Container& container = program.containers[program.code[call.at].container];
		saved.cPath = program.PathOf(container.enter);
		saved.idx = call.at - container.first;
	}
	saved.exp = call.isEvaluating;
	saved.type = int(call.kind);
	for (const auto& [name, value] : call.temporaries)
	{
		if (!saved.temp)
			saved.temp.emplace();
		(*saved.temp)[program.names[name]] = Saved(value);
	}
	return saved;
}

Saved_Choice State_Writer::Saved(const Open_Choice& choice) const
{
	Saved_Choice saved;
	saved.text = choice.text;
	saved.originalChoicePath = program.PathOf(choice.origin);
	saved.originalThreadIndex = choice.thread.number;
	// What is kept is the container around the target, not the address itself. Reading goes to the
	// first instruction of that container.
	saved.targetPath = program.PathOf(program.containers[program.code[choice.target].container].enter);
	saved.isInvisibleDefault = choice.isInvisible;
	if (!choice.tags.empty())
		saved.tags = choice.tags;
	return saved;
}

json::Value State_Writer::Saved(const Value& value) const
{
	if (const auto* truth = std::get_if<bool>(&value))
		return *truth;
	if (const auto* number = std::get_if<int>(&value))
		return *number;
	// JSON has no infinite numbers.
	if (const auto* number = std::get_if<float>(&value))
		return std::isnan(*number)
				   ? 0
				   : std::clamp(*number, std::numeric_limits<float>::lowest(), std::numeric_limits<float>::max());
	// The "^" tells texts from the "void" below: a text that reads "void" is saved as "^void".
	if (const auto* text = std::get_if<Text>(&value))
		return "^" + **text;
	if (const auto* list = std::get_if<List_Value>(&value))
		return SavedList(**list);
	if (const auto* target = std::get_if<Target>(&value))
		return json::Value::Object{{"^->", program.PathOf(target->address)}};
	if (const auto* pointer = std::get_if<Variable_Pointer>(&value))
		return json::Value::Object{{"^var", program.names[pointer->name]}, {"ci", pointer->call}};
	if (const auto* tag = std::get_if<Tag>(&value))
		return json::Value::Object{{"#", *tag->text}};
	return "void";
}

json::Value State_Writer::SavedList(const List& list) const
{
	json::Value::Object items;
	for (const int item : list.items)
	{
		const auto& [name, origin, number] = program.lists.ItemAt(item);
		// The name of the list in front finds the item again in ReadList. The number is written
		// along but not used there.
		items[program.lists.ListName(origin) + "." + name] = number;
	}
	json::Value::Object saved{{"list", std::move(items)}};
	json::Value::List origins;
	// The names of items already say which lists are meant, so only an empty list needs its
	// origins.
	if (list.items.empty())
		for (const int origin : list.origins)
			origins.push_back(program.lists.ListName(origin));
	if (!origins.empty())
		saved["origins"] = std::move(origins);
	return saved;
}

class State_Reader
{
public:
	explicit State_Reader(const Program& program) : program(program) {}

	State Read(std::string_view text, const std::vector<Value>& firstGlobals) const;

private:
	void ReadFlow(const Saved_Flow& saved, State& state) const;
	void ReadOutput(const json::Value& saved, Output& output) const;
	Thread Read(const Saved_Thread& saved) const;
	Call Read(const Saved_Call& saved) const;
	Open_Choice Read(const Saved_Choice& saved, const Saved_Flow& flow) const;
	Value Read(const json::Value& saved) const;
	List ReadList(const json::Value& saved) const;
	Visits* Find(std::string_view path, State& state) const;
	int Address(std::string_view path) const;

	const Program& program;
};

State State_Reader::Read(std::string_view text, const std::vector<Value>& firstGlobals) const
{
	const auto saved = json::Read<Saved_State>(text);
	if (saved.inkSaveVersion < oldestSaveVersion)
		throw Ink_Error("it has version " + std::to_string(saved.inkSaveVersion) + ", the oldest that can be read is " +
						std::to_string(oldestSaveVersion));
	State state;
	// Without flows the same text is read a second time, now as the one flow whose members stand
	// at the top level.
	if (!saved.flows)
		ReadFlow(json::Read<Saved_Flow>(text), state);
	else if (const auto flow = saved.flows->find(saved.currentFlowName); flow != saved.flows->end())
		ReadFlow(flow->second, state);
	else
		throw Ink_Error("its flow '" + saved.currentFlowName + "' is missing");
	// This has to follow ReadFlow, which makes sure that there is a thread and that it has at
	// least one call.
	if (saved.currentDivertTarget)
		state.threads.back().calls.back().at = Address(*saved.currentDivertTarget);

	// Starting from the first values restores all that Write left out. A saved variable that the
	// story doesn't declare is skipped.
	state.globals = firstGlobals;
	for (const auto& [name, value] : saved.variablesState)
		if (const int global = program.FindGlobal(name); global != none)
			state.globals[global] = Read(value);
	for (const json::Value& value : saved.evalStack)
		state.stack.push_back(Read(value));

	// The size has to be set before Find hands out pointers into this vector. Containers without a
	// saved count keep the initial one.
	state.visits.resize(program.counted.size());
	for (const auto& [path, count] : saved.visitCounts)
		if (Visits* visits = Find(path, state))
			visits->count = count;
	for (const auto& [path, turn] : saved.turnIndices)
		if (Visits* visits = Find(path, state))
			visits->lastTurn = turn;
	state.turn = saved.turnIdx;
	state.seed = saved.storySeed;
	state.previousRandom = saved.previousRandom;
	return state;
}

void State_Reader::ReadFlow(const Saved_Flow& saved, State& state) const
{
	const auto& threads = saved.callstack ? saved.callstack : saved.callstackThreads;
	if (!threads || threads->threads.empty())
		throw Ink_Error("it has no call stack");
	// A new State may already hold a thread, and the saved ones must not come after it.
	state.threads.clear();
	state.threadCounter = threads->threadCounter;
	// The check in this loop looks at the thread before the current one, so only the last thread
	// may be without a place.
	for (const Saved_Thread& thread : threads->threads)
	{
		// A thread that waits for another one needs a place where it goes on.
		if (!state.threads.empty() && state.threads.back().calls.back().at == none)
			throw Ink_Error("a waiting thread has no place in the story");
		state.threads.push_back(Read(thread));
	}
	for (const json::Value& piece : saved.outputStream)
		ReadOutput(piece, state.output);
	for (const Saved_Choice& choice : saved.currentChoices)
		state.choices.push_back(Read(choice, saved));
}

void State_Reader::ReadOutput(const json::Value& saved, Output& output) const
{
	if (const auto* tag = saved["#"].Get<std::string>())
		return output.Add(Output::Mark::Whole_Tag, *tag);
	const auto* text = saved.Get<std::string>();
	if (text && text->starts_with('^'))
		return output.Add(Output::Mark::Text, std::string_view(*text).substr(1));
	// The position in markNames is the number of the mark: "<>" is found at 2 and becomes
	// Output::Mark(2). An empty text, or a value that is no text, goes straight to the error.
	const auto name = text && !text->empty() ? std::ranges::find(markNames, *text) : std::end(markNames);
	if (name == std::end(markNames))
		throw Ink_Error("its output contains something else than text and tags");
	// Only the line break brings a text along, the other marks add an empty one.
	output.Add(Output::Mark(name - markNames), *text == "\n" ? "\n" : "");
}

Thread State_Reader::Read(const Saved_Thread& saved) const
{
	Thread thread;
	thread.calls.clear();
	for (const Saved_Call& call : saved.callstack)
	{
		// The same rule as for threads: only the last call may be without a place.
		if (!thread.calls.empty() && thread.calls.back().at == none)
			throw Ink_Error("a waiting call has no place in the story");
		thread.calls.push_back(Read(call));
	}
	// ReadFlow and the reading of currentDivertTarget take calls.back() of a thread without
	// asking, which this check allows.
	if (thread.calls.empty())
		throw Ink_Error("a thread has no calls");
	thread.number = saved.threadIndex;
	// Unlike the place of a call, this one may be gone from the story. FindAddress then gives
	// none, and the thread is read without an error.
	if (saved.previousContentObject)
		thread.previous = program.FindAddress(*saved.previousContentObject);
	return thread;
}

Call State_Reader::Read(const Saved_Call& saved) const
{
	Call call;
	if (saved.cPath)
	{
		const Container& container = program.containers[program.ContainerAt(Address(*saved.cPath))];
		const int index = saved.idx.value_or(0);
		// An index equal to count is valid, it is the Leave. With a count of 3 the indices 0 to 3
		// pass and 4 is refused, since the slots behind the Leave aren't the container's own
		// instructions.
		if (index < 0 || index > container.count)
			throw Ink_Error("the story has no '" + *saved.cPath + "." + std::to_string(index) + "'");
		call.at = container.first + index;
	}
	call.isEvaluating = saved.exp;
	// Checked before the cast, so that call.kind can't get a number outside of this range.
	if (saved.type < int(Call_Kind::Tunnel) || saved.type > int(Call_Kind::From_Game))
		throw Ink_Error("a call has the unknown type " + std::to_string(saved.type));
	call.kind = Call_Kind(saved.type);
	if (saved.temp)
		for (const auto& [name, value] : *saved.temp)
			if (const int known = program.FindName(name); known != none)
				call.temporaries.emplace_back(known, Read(value));
	return call;
}

Open_Choice State_Reader::Read(const Saved_Choice& saved, const Saved_Flow& flow) const
{
	Open_Choice choice;
	choice.text = saved.text;
	choice.tags = saved.tags.value_or(std::vector<std::string>());
	choice.origin = Address(saved.originalChoicePath);
	choice.target = program.containers[program.ContainerAt(Address(saved.targetPath))].first;
	// Not every saved state has isInvisibleDefault.
	const Instruction& origin = program.code[choice.origin];
	// The op is tested first, because the flags mean something else in other instructions: in a
	// Call_Game, 8 is a number of arguments.
	choice.isInvisible = saved.isInvisibleDefault || (origin.op == Op::Choice && (origin.flags & is_invisible_default));

	// A thread that has ended is in choiceThreads. One that still runs may be only in the call stack.
	if (flow.choiceThreads)
		if (const auto kept = flow.choiceThreads->find(std::to_string(saved.originalThreadIndex));
			kept != flow.choiceThreads->end())
		{
			choice.thread = Read(kept->second);
			return choice;
		}
	// One of the two call stacks is there, because ReadFlow checks that before it reads the
	// choices.
	for (const Saved_Thread& thread : (flow.callstack ? flow.callstack : flow.callstackThreads)->threads)
		if (thread.threadIndex == saved.originalThreadIndex)
		{
			choice.thread = Read(thread);
			return choice;
		}
	throw Ink_Error("the choice '" + saved.text + "' has no thread");
}

Value State_Reader::Read(const json::Value& saved) const
{
	if (const auto* truth = saved.Get<bool>())
		return *truth;
	if (const auto* number = saved.Get<long long>())
		return int(*number);
	if (const auto* number = saved.Get<double>())
		return float(*number);
	// Each text without "^" becomes Nothing, not only "void".
	if (const auto* text = saved.Get<std::string>())
		return text->starts_with('^') ? TextValue(text->substr(1)) : Nothing();
	if (const auto* path = saved["^->"].Get<std::string>())
		return Target{Address(*path)};
	if (const auto* tag = saved["#"].Get<std::string>())
		return Tag{std::make_shared<const std::string>(*tag)};
	if (const auto* name = saved["^var"].Get<std::string>())
	{
		const auto* call = saved["ci"].Get<long long>();
		const Variable_Pointer pointer{program.FindName(*name), call ? int(*call) : 0};
		// Call 0 stands for the global variables, so {"^var": "x", "ci": 0} needs a global x,
		// while with another call any known name will do. A missing "ci" counts as 0.
		if (pointer.name == none || (pointer.call == 0 && program.FindGlobal(*name) == none))
			throw Ink_Error("the story has no variable '" + *name + "'");
		return pointer;
	}
	// What is none of the above is read as a list, so this has to stay last.
	return ListValue(ReadList(saved));
}

// Items that the story has lost since are left out.
List State_Reader::ReadList(const json::Value& saved) const
{
	// The items are found by name, so their numbers come from the story as it is now and not from
	// the save.
	List list;
	for (const auto& [name, number] : saved["list"].Members())
		program.lists.Insert(name, list);
	for (const json::Value& origin : saved["origins"].Items())
		if (const auto* name = origin.Get<std::string>(); name && program.lists.FindList(*name) != none)
			list.origins.push_back(program.lists.FindList(*name));
	return list;
}

// Gives nullptr if the path leads to nothing or if visits of its container aren't counted, and the
// caller then skips the entry. The pointer is good until state.visits changes its size.
Visits* State_Reader::Find(std::string_view path, State& state) const
{
	const int address = program.FindAddress(path);
	const int counter = address == none ? none : program.containers[program.ContainerAt(address)].counter;
	return counter == none ? nullptr : &state.visits[counter];
}

// For places that the state can't do without, so it throws where Find gives nullptr.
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
	return State_Writer(program).Write(state, firstGlobals);
}

State ReadState(std::string_view text, const Program& program, const std::vector<Value>& firstGlobals)
try
{
	// The state is returned by value, so a failure half way leaves the caller's own state as it
	// was.
	return State_Reader(program).Read(text, firstGlobals);
}
catch (const std::runtime_error& error)
{
	throw Ink_Error("The saved state can't be used: " + std::string(error.what()));
}
}
