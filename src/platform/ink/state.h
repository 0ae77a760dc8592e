#pragma once

#include "platform/ink/output.h"
#include "platform/ink/program.h"

#include <limits>
#include <string_view>
#include <utility>
#include <vector>

// Everything about a running story that changes. Copies serve to look ahead and to undo; as text it is the saved game.
namespace ink
{
// The saved state holds these numbers.
enum class Call_Kind : std::uint8_t
{
	// Also the story itself, which is the first call.
	Tunnel,
	Function,
	From_Game,
};

struct Call
{
	// The next instruction, or the one that made the call above this one; none when the call has run out.
	int at = none;
	Call_Kind kind = Call_Kind::Tunnel;
	bool isEvaluating = false;
	int outputStart = 0;
	// The temporary variables, by the index of their name in Program::names.
	std::vector<std::pair<int, Value>> temporaries;
};

struct Thread
{
	int number = 0;
	// The instruction that ran last.
	int previous = none;
	std::vector<Call> calls = {{}};
};

struct Open_Choice
{
	std::string text;
	std::vector<std::string> tags;
	int origin = none;
	int target = none;
	bool isInvisible = false;
	Thread thread;
};

struct Visits
{
	static constexpr int never = std::numeric_limits<int>::min();

	int count = 0;
	int lastTurn = never;
};

struct State
{
	// The last one runs. The others wait for it.
	std::vector<Thread> threads = {{}};
	int threadCounter = 0;
	Output output;
	std::vector<Value> stack;
	std::vector<Open_Choice> choices;
	std::vector<Value> globals;
	// The variables that were set since the observers were last called.
	std::vector<int> changedGlobals;
	// For each container in Program::counted.
	std::vector<Visits> visits;
	int turn = -1;
	int seed = 0;
	int previousRandom = 0;
	std::vector<std::string> warnings;
};

// Variables that still have their first values are left out of the text, and set to them on reading.
std::string WriteState(const State& state, const Program& program, const std::vector<Value>& firstGlobals);
State ReadState(std::string_view text, const Program& program, const std::vector<Value>& firstGlobals);
}
