#pragma once

#include <functional>
#include <memory>
#include <stdexcept>
#include <string>
#include <string_view>
#include <variant>
#include <vector>

// Interactive stories written in ink. A compiled story is played line by line up to its next choices, and its state
// can be saved and loaded between any two calls. Faults that need not stop a story become warnings in the engine's log.

// The story or its state is broken, or asks for something impossible. The message names the place in the story.
// The call that raised it has changed nothing.
struct Ink_Error : std::runtime_error
{
	using std::runtime_error::runtime_error;
};

// A value of the story as the game sees it, nothing when there is none. Lists are texts, as in "lamp, rope".
using Ink_Value = std::variant<std::monostate, bool, int, float, std::string>;

struct Ink_Choice
{
	std::string text;
	std::vector<std::string> tags;
};

class Ink_Story
{
public:
	using Observer = std::function<void(const std::string& name, const Ink_Value& value)>;
	using Function = std::function<Ink_Value(const std::vector<Ink_Value>& arguments)>;

	explicit Ink_Story(std::string_view compiledStory);
	~Ink_Story();

	bool CanContinue() const;
	// The next line. It ends in a line break, except perhaps the last one before an end.
	const std::string& Continue();
	// The line that was shown last, also after loading a state.
	const std::string& CurrentText() const;
	const std::vector<std::string>& CurrentTags() const;
	// Empty until the last line before the choices was read.
	const std::vector<Ink_Choice>& CurrentChoices() const;
	void Choose(int index);
	// Leaves the current place in the story and goes on at a knot or a stitch, as in "harbour.market".
	void JumpTo(std::string_view path);

	// The global variables in the order of their declaration.
	const std::vector<std::string>& VariableNames() const;
	bool HasVariable(std::string_view name) const;
	// Nothing when the story does not declare the variable.
	Ink_Value Variable(std::string_view name) const;
	// The variable takes the type of the value, with three exceptions, because texts and whole numbers are what the
	// game keeps between chapters: lists and divert targets are read from their text, and a float stays a float.
	void SetVariable(std::string_view name, const Ink_Value& value);
	// The observer is called when a line, or the game, has set the variable: once for a line, with the new value,
	// before the call that caused it returns.
	void Observe(std::string_view name, Observer observer);

	// Runs a function of the story and gives what it returns. Text that it writes is dropped.
	Ink_Value Evaluate(std::string_view function, const std::vector<Ink_Value>& arguments = {});
	// Provides an EXTERNAL function. Without it, the story's own function of the same name is called.
	void Bind(std::string_view name, Function function);

	std::string SaveState() const;
	void LoadState(std::string_view savedState);

private:
	struct State;
	std::unique_ptr<State> state;
};
