/*
 * Plays a compiled ink story for the game by translating between the game's plain values and those
 * of the player. The player holds the real state, while State keeps copies of the current line,
 * its tags and the visible choices, which are refreshed after each step. Continue(), SetVariable()
 * and Evaluate() end with Tell(), which logs warnings and calls observers once the player is at
 * rest.
 */
#include "platform/ink.h"

#include "platform/ink/player.h"
#include "platform/services/crash_report.h"

#include <algorithm>
#include <map>

namespace
{
constexpr std::string_view targetStart = "DivertTargetValue(";

ink::Value ListFromText(std::string_view text, const ink::List& old, const ink::List_Definitions& lists)
{
	// The new list starts with the origins of the old one, so a name that several lists share is
	// sought first in the lists this variable already uses.
	ink::List list{{}, lists.OriginsOf(old)};
	while (!text.empty())
	{
		const std::string name(text.substr(0, text.find(", ")));
		// The last name has no separator after it, hence the minimum: "lamp, rope" loses 6
		// characters, then the 4 that are left.
		text.remove_prefix(std::min(text.size(), name.size() + 2));
		// Gives true once an item is found, which ends the search below, so one name adds one item
		// at most. Only then is the name tried as written, which also covers "list.item".
		const auto insertFrom = [&](int origin) { return lists.Insert(lists.ListName(origin) + "." + name, list); };
		if (std::ranges::none_of(list.origins, insertFrom) && !lists.Insert(name, list))
			throw Ink_Error("'" + name + "' is no item of a list.");
	}
	return ink::ListValue(std::move(list));
}

ink::Value TargetFromText(std::string_view text, const ink::Program& program)
{
	int address = ink::none;
	// Only the wrapped form is read: "DivertTargetValue(harbour.market)" looks up
	// "harbour.market", while the bare path is refused.
	if (text.starts_with(targetStart) && text.ends_with(')'))
		address = program.FindAddress(text.substr(targetStart.size(), text.size() - targetStart.size() - 1));
	if (address == ink::none)
		throw Ink_Error("'" + std::string(text) + "' is no place in the story.");
	return ink::Target{address};
}

ink::Value ToInk(const Ink_Value& value)
{
	if (const auto* text = std::get_if<std::string>(&value))
		return ink::TextValue(*text);
	if (const auto* truth = std::get_if<bool>(&value))
		return *truth;
	if (const auto* number = std::get_if<int>(&value))
		return *number;
	if (const auto* number = std::get_if<float>(&value))
		return *number;
	return ink::Nothing();
}

// Truth values and numbers keep their type; whatever else is left, such as lists and divert
// targets, becomes text.
Ink_Value ToGame(const ink::Value& value, const ink::Program& program)
{
	if (std::holds_alternative<ink::Nothing>(value))
		return {};
	if (const auto* truth = std::get_if<bool>(&value))
		return *truth;
	if (const auto* number = std::get_if<int>(&value))
		return *number;
	if (const auto* number = std::get_if<float>(&value))
		return *number;
	return program.Text(value);
}
}

struct Ink_Story::State
{
	explicit State(std::string_view compiledStory) : player(ink::ReadProgram(compiledStory)) {}

	void ShowLine();
	void ShowChoices();
	// Writes warnings to the log, and passes changed variables to their observers.
	void Tell();

	ink::Player player;
	std::string text;
	std::vector<std::string> tags;
	std::vector<Ink_Choice> choices;
	// In the order of the program's globals, so that the number of a global is also the index of
	// its name.
	std::vector<std::string> variableNames;
	std::multimap<std::string, Observer, std::less<>> observers;
};

void Ink_Story::State::ShowLine()
{
	text = player.state.output.Line();
	tags = player.state.output.Tags();
	ShowChoices();
}

void Ink_Story::State::ShowChoices()
{
	// While the story can go on, its choices stay hidden, even if the player has already collected
	// some.
	choices.clear();
	if (player.CanContinue())
		return;
	for (const ink::Open_Choice& choice : player.state.choices)
		if (!choice.isInvisible)
			choices.push_back({choice.text, choice.tags});
}

void Ink_Story::State::Tell()
{
	for (const std::string& warning : std::exchange(player.state.warnings, {}))
		EngineWarning(warning);

	// An observer may set variables and add observers itself.
	auto& changed = player.state.changedGlobals;
	// When a function of the game sets a variable in the middle of a line, the change waits here
	// for the Tell() that follows the line.
	while (!changed.empty() && !player.IsRunning())
	{
		const int global = changed.front();
		// Taken out before the observers run, so that a change they make to the same variable is
		// queued anew.
		changed.erase(changed.begin());
		const std::string& name = variableNames[global];
		// Calls go to copies, because an observer that adds another one changes the map.
		std::vector<Observer> told;
		for (auto [observer, end] = observers.equal_range(name); observer != end; ++observer)
			told.push_back(observer->second);
		// The value is read again for each observer: a later one gets what an earlier one has set.
		for (const Observer& observer : told)
			observer(name, ToGame(player.state.globals[global], player.program));
	}
}

Ink_Story::Ink_Story(std::string_view compiledStory) : state(std::make_unique<State>(compiledStory))
{
	const ink::Program& program = state->player.program;
	for (const int name : program.globals)
		state->variableNames.push_back(program.names[name]);
}

// Defined here, where State is complete, as the unique_ptr needs it to be.
Ink_Story::~Ink_Story() = default;

bool Ink_Story::CanContinue() const
{
	return state->player.CanContinue();
}

const std::string& Ink_Story::Continue()
{
	state->player.Continue();
	// The line is stored before observers run, so they already see it in CurrentText(). The
	// reference that is returned shows whatever line is stored last.
	state->ShowLine();
	state->Tell();
	return state->text;
}

const std::string& Ink_Story::CurrentText() const
{
	return state->text;
}

const std::vector<std::string>& Ink_Story::CurrentTags() const
{
	return state->tags;
}

const std::vector<Ink_Choice>& Ink_Story::CurrentChoices() const
{
	return state->choices;
}

void Ink_Story::Choose(int index)
{
	if (index < 0 || index >= int(state->choices.size()))
		throw Ink_Error(
			"There is no choice " + std::to_string(index) + " among " + std::to_string(state->choices.size()) + ".");
	// The index counts visible choices only, and an invisible one is passed without lowering it.
	// With an invisible choice, then A and B, index 1 passes the first, drops to 0 at A and stops
	// at B.
	auto choice = state->player.state.choices.begin();
	while (choice->isInvisible || index-- > 0)
		++choice;
	state->player.Choose(*choice);
	// Text and tags remain those of the last line until Continue() is called.
	state->ShowChoices();
}

void Ink_Story::JumpTo(std::string_view path)
{
	const int address = state->player.program.FindJump(path);
	if (address == ink::none)
		throw Ink_Error("The story has no '" + std::string(path) + "'.");
	state->player.JumpTo(address);
	state->ShowChoices();
}

const std::vector<std::string>& Ink_Story::VariableNames() const
{
	return state->variableNames;
}

bool Ink_Story::HasVariable(std::string_view name) const
{
	return state->player.program.FindGlobal(name) != ink::none;
}

Ink_Value Ink_Story::Variable(std::string_view name) const
{
	const int global = state->player.program.FindGlobal(name);
	if (global == ink::none)
		return {};
	return ToGame(state->player.state.globals[global], state->player.program);
}

void Ink_Story::SetVariable(std::string_view name, const Ink_Value& value)
{
	ink::Player& player = state->player;
	const int global = player.program.FindGlobal(name);
	if (global == ink::none)
		throw Ink_Error("The story has no variable '" + std::string(name) + "'.");

	const ink::Value& old = player.state.globals[global];
	const auto* text = std::get_if<std::string>(&value);
	const auto* number = std::get_if<int>(&value);
	const auto* list = std::get_if<ink::List_Value>(&old);
	// The old value decides how the new one is read. Reading comes before SetGlobal(), so a text
	// that names no item or place throws and leaves the variable as it was. A whole 3 for a float
	// is stored as 3.0, but a float for a whole number makes the variable a float.
	if (text && list)
		player.SetGlobal(global, ListFromText(*text, **list, player.program.lists));
	else if (text && std::holds_alternative<ink::Target>(old))
		player.SetGlobal(global, TargetFromText(*text, player.program));
	else if (number && std::holds_alternative<float>(old))
		player.SetGlobal(global, float(*number));
	else
		player.SetGlobal(global, ToInk(value));
	state->Tell();
}

void Ink_Story::Observe(std::string_view name, Observer observer)
{
	// A name the story doesn't declare is accepted, and its observer is never called.
	state->observers.emplace(name, std::move(observer));
}

Ink_Value Ink_Story::Evaluate(std::string_view function, const std::vector<Ink_Value>& arguments)
{
	ink::Player& player = state->player;
	const int address = player.program.FindJump(function);
	if (address == ink::none)
		throw Ink_Error("The story has no function '" + std::string(function) + "'.");
	std::vector<ink::Value> values(arguments.size());
	std::ranges::transform(arguments, values.begin(), ToInk);
	// The stored line and choices are not refreshed, so the game still sees those from before the
	// call.
	const ink::Value result = player.Evaluate(address, std::move(values));
	state->Tell();
	return ToGame(result, player.program);
}

void Ink_Story::Bind(std::string_view name, Function function)
{
	const ink::Program& program = state->player.program;
	const int known = program.FindName(name);
	// A function whose name doesn't occur in the program is ignored without an error.
	if (known == ink::none)
		return;
	// The program is captured by reference, which holds because it lives in the same State as the
	// function. Binding a name again replaces its function.
	state->player.gameFunctions[known] = [&program, function = std::move(function)](const auto& arguments) {
		std::vector<Ink_Value> values;
		for (const ink::Value& argument : arguments)
			values.push_back(ToGame(argument, program));
		return ToInk(function(values));
	};
}

std::string Ink_Story::SaveState() const
{
	return ink::WriteState(state->player.state, state->player.program, state->player.firstGlobals);
}

void Ink_Story::LoadState(std::string_view savedState)
{
	ink::Player& player = state->player;
	if (player.IsRunning())
		throw Ink_Error("A function of the game can't load a state into the story that calls it.");
	// The state is read completely before it replaces the current one, so a broken text throws and
	// the story stays where it was. Observers are not called for loaded values.
	player.state = ink::ReadState(savedState, player.program, player.firstGlobals);
	state->ShowLine();
}
