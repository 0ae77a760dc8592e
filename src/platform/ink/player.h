#pragma once

#include "platform/ink/state.h"

#include <functional>
#include <unordered_map>

// Runs the instructions of a story. A call that fails raises an Ink_Error and leaves everything as it was.
namespace ink
{
class Player
{
public:
	using Game_Function = std::function<Value(const std::vector<Value>& arguments)>;

	explicit Player(Program story);

	bool CanContinue() const { return Now().at != none; }
	bool IsRunning() const { return isRunning; }
	// Writes the next line into the output.
	void Continue();
	void Choose(const Open_Choice& choice);
	void JumpTo(int address);
	Value Evaluate(int address, std::vector<Value> arguments);
	void SetGlobal(int global, Value value);

	const Program program;
	State state;
	// The values with which the global variables are declared.
	std::vector<Value> firstGlobals;
	// By the index of their name in program.names.
	std::unordered_map<int, Game_Function> gameFunctions;

private:
	template <typename Run>
	void Try(Run run);
	void Undo();
	void WriteLine();
	void ReturnToLineEnd();
	bool StandsBeforeText() const;
	void TakeDefaultChoice();
	void Take(Open_Choice choice);
	void Step();
	// Counts the work of a call, and throws when it is too much, as in an endless loop.
	void Spend(std::size_t effort);

	// Control flow: jumps, calls, threads and choices.
	void Advance();
	void GoOn(int address);
	void GoTo(int address);
	bool LeaveCall();
	void VisitFrom(int previous, int address);
	void Visit(int container, bool atStart);
	void Jump(const Instruction& instruction);
	void CallGame(const Instruction& instruction);
	void PushCall(Call_Kind kind);
	void PopCall();
	void ReturnFromFunction();
	void ReturnFromTunnel();
	Thread Fork();
	void FinishThread();
	void OfferChoice(const Instruction& instruction);
	std::string PopChoiceText(std::vector<std::string>& tags);

	void Write(const Value& value);
	void AddTag(const Text& text);

	// Values and variables.
	void Push(Value value);
	Value Pop();
	void Calculate(Operator operation);
	void PushPointer(int name);
	void PushTemporary(int name);
	void SetTemporary(int name);
	void AddTemporary(int name);
	Value* FindTemporary(int name, int call);
	Value* Find(const Variable_Pointer& pointer);

	// Visits, lists and random numbers.
	void Answer(const Instruction& instruction);
	int VisitsOf(int container) const;
	int TurnsSince(int container) const;
	int PopContainer();
	int ShuffledIndex(int container);
	int RandomBelow(std::int64_t size);
	int RandomBetween();
	Value ListItem();
	Value ListRange();
	Value RandomListItem();

	Call& Now() { return state.threads.back().calls.back(); }
	const Call& Now() const { return state.threads.back().calls.back(); }
	int FunctionStart() const { return Now().kind == Call_Kind::Function ? Now().outputStart : none; }

	State before;
	State lineEnd;
	bool isRunning = false;
	bool isLookingAhead = false;
	// The story has stopped at a DONE or an END.
	bool hasEnded = false;
	std::size_t spent = 0;
};
}
