/*
 * Runs a story instruction by instruction and keeps its progress in one State value, so that a
 * moment can be copied and brought back. Continue, Choose, JumpTo and Evaluate work inside Try,
 * which saves that state first and restores it on failure. Continue repeats Step until a line is
 * complete, and Step acts on one instruction and moves on through Advance, GoTo or GoOn. The top
 * call of the last thread holds the address that runs next. An open choice keeps a copy of its
 * thread, which replaces all threads when it is taken.
 */
#include "platform/ink/player.h"

#include "platform/ink.h"

#include <algorithm>
#include <random>

namespace ink
{
namespace
{
// Far beyond what a line needs; an endless loop gets there at once.
constexpr std::size_t mostEffort = 1'000'000;
constexpr std::size_t deepestCalls = 5'000;
}

Player::Player(Program story) : program(std::move(story))
{
	state.globals.resize(program.globals.size());
	state.visits.resize(program.counted.size());
	if (const int declarations = program.FindPart(0, program.FindName("global decl")); declarations != none)
		Evaluate(program.containers[declarations].first, {});
	firstGlobals = state.globals;

	// The declarations ran like a part of the story and left traces such as changed globals, so
	// the state starts afresh with just their values.
	state = {};
	state.globals = firstGlobals;
	state.visits.resize(program.counted.size());
	state.seed = int(std::random_device()() % 100);
	GoOn(program.containers[0].first);
}

template <typename Run>
void Player::Try(Run run)
{
	if (isRunning)
		throw Ink_Error("A function of the game can't play the story that calls it.");
	isRunning = true;
	before = state;
	spent = 0;
	try
	{
		run();
		isRunning = false;
	}
	catch (const Ink_Error& error)
	{
		// Undo swaps the failed state away, so the place of the error has to be read first.
		const int place = Now().at;
		Undo();
		throw Ink_Error(place == none ? error.what() : "At '" + program.PathOf(place) + "': " + error.what());
	}
	catch (...)
	{
		Undo();
		throw;
	}
}

void Player::Undo()
{
	std::swap(state, before);
	isRunning = false;
	isLookingAhead = false;
}

void Player::Continue()
{
	if (!CanContinue())
		throw Ink_Error("The story can't continue here.");
	Try([this] {
		state.output.Clear();
		for (Call& call : state.threads.back().calls)
			call.outputStart = 0;
		hasEnded = false;
		WriteLine();
		if (!CanContinue() && !hasEnded && state.choices.empty())
			state.warnings.push_back("An ink story ran out at '" + program.PathOf(state.threads.back().previous) +
									 "' without a '-> DONE' or '-> END'.");
	});
}

// A line ends with its break only when no glue follows, so the story runs on until that is known, and then returns to
// where the break was written.
void Player::WriteLine()
{
	while (CanContinue())
	{
		try
		{
			Step();
			if (!CanContinue())
				TakeDefaultChoice();
		}
		catch (const Ink_Error&)
		{
			// An error after the end of the line comes again in the next call. But a story that writes empty lines
			// without an end has to fail here.
			const bool isEndless = spent > mostEffort && !lineEnd.output.GoesOnAfter(0);
			if (!isLookingAhead || isEndless)
				throw;
			return ReturnToLineEnd();
		}

		// Until the text is taken as a value, it isn't settled what belongs to the line, so its
		// pieces decide nothing.
		if (state.output.IsInText())
			continue;
		if (isLookingAhead && state.output.GoesOnAfter(lineEnd.output.Size()))
			return ReturnToLineEnd();
		// Glue cuts the break off. With "a" and a break the saved size is 2; after glue, piece 1
		// is no longer a break, so the line goes on and the search for its end starts again.
		if (isLookingAhead)
			isLookingAhead = state.output.HasBreakAt(lineEnd.output.Size() - 1);
		else if (state.output.EndsInBreak() && CanContinue())
		{
			// When text is sure to follow, the break stays, and no copy of the state is needed.
			if (StandsBeforeText())
				return;
			for (const Open_Choice& choice : state.choices)
				Spend(choice.thread.calls.size());
			lineEnd = state;
			isLookingAhead = true;
		}
	}
	isLookingAhead = false;
}

void Player::ReturnToLineEnd()
{
	// Takes back what the look ahead did to the state, such as visits, variables and random
	// numbers. The next Continue does it again.
	std::swap(state, lineEnd);
	isLookingAhead = false;
}

bool Player::StandsBeforeText() const
{
	const Instruction& next = program.code[Now().at];
	if (next.op != Op::Value || Now().isEvaluating)
		return false;
	const auto* text = std::get_if<Text>(&program.constants[next.operand]);
	return text && (*text)->find_first_not_of(" \t\n") != std::string::npos;
}

void Player::TakeDefaultChoice()
{
	if (!state.choices.empty() && std::ranges::all_of(state.choices, &Open_Choice::isInvisible))
		Take(state.choices.front());
}

void Player::Choose(const Open_Choice& choice)
{
	Try([&] {
		++state.turn;
		Take(choice);
	});
}

void Player::Take(Open_Choice choice)
{
	// The choice comes by value because TakeDefaultChoice passes one out of this very vector,
	// which is emptied here.
	state.choices.clear();
	state.threads = {std::move(choice.thread)};
	VisitFrom(state.threads.back().previous, choice.target);
	GoOn(choice.target);
}

void Player::JumpTo(int address)
{
	Try([&] {
		++state.turn;
		state.choices.clear();
		state.threads = {{}};
		VisitFrom(none, address);
		GoOn(address);
	});
}

// The function runs alongside the story: it has calls, output and a stack of its own.
Value Player::Evaluate(int address, std::vector<Value> arguments)
{
	Value result;
	Try([&] {
		state.threads = {{}};
		// From_Game makes a return end the loop below instead of looking for a caller. The
		// arguments go onto the stack, where the function pops its parameters.
		Now() = {address, Call_Kind::From_Game, false, 0, {}};
		state.output.Clear();
		state.choices.clear();
		state.stack = std::move(arguments);
		while (CanContinue())
			Step();
		if (!state.stack.empty())
			result = state.stack.back();
		// Gives the story back its own place, choices, stack and output. Globals, visits and
		// warnings stay as the function left them.
		state.threads.swap(before.threads);
		state.choices.swap(before.choices);
		state.stack.swap(before.stack);
		std::swap(state.output, before.output);
	});
	return result;
}

void Player::Step()
{
	const Instruction& instruction = program.code[Now().at];
	// Some instructions search the output, so a long line counts as more work.
	Spend(1 + std::size_t(state.output.Size()) / 16);
	switch (instruction.op)
	{
	case Op::Nothing:
		break;
	case Op::Enter:
		Visit(instruction.operand, true);
		return GoOn(program.containers[instruction.operand].first);
	case Op::Leave:
		state.threads.back().previous = Now().at;
		return GoOn(Now().at);

	case Op::Value:
		if (Now().isEvaluating)
			Push(program.constants[instruction.operand]);
		else
			Write(program.constants[instruction.operand]);
		break;
	case Op::Line_Break:
		state.output.BreakLine(FunctionStart());
		break;
	case Op::Glue:
		state.output.Glue();
		// Glue may have removed text that was written before the current function.
		Now().outputStart = std::min(Now().outputStart, state.output.Size() - 1);
		break;
	case Op::Whole_Tag:
		AddTag(std::get<Text>(program.constants[instruction.operand]));
		break;
	case Op::Pointer:
		PushPointer(instruction.operand);
		break;

	case Op::Begin_Evaluation:
		Now().isEvaluating = true;
		break;
	case Op::End_Evaluation:
		Now().isEvaluating = false;
		break;
	case Op::Begin_Text:
		// With evaluation off, values go to the output behind this mark, until End_Text takes them
		// back as one value.
		state.output.Add(Output::Mark::Begin_Text);
		Now().isEvaluating = false;
		break;
	case Op::End_Text:
		Push(TextValue(state.output.TakeFrom(Output::Mark::Begin_Text)));
		Now().isEvaluating = true;
		break;
	case Op::Begin_Tag:
		state.output.Add(Output::Mark::Begin_Tag);
		break;
	case Op::End_Tag:
		// Inside a text a tag goes onto the stack, below the text that is still to be pushed,
		// where PopChoiceText collects it.
		if (state.output.IsInText())
			Push(Tag{std::make_shared<const std::string>(state.output.TakeFrom(Output::Mark::Begin_Tag))});
		else
			state.output.Add(Output::Mark::End_Tag);
		break;
	case Op::Write:
		Write(Pop());
		break;
	case Op::Drop:
		Pop();
		break;
	case Op::Duplicate:
		Push(Pop());
		Push(state.stack.back());
		break;
	case Op::Calculate:
		Calculate(Operator(instruction.operand));
		break;

	case Op::Jump:
	case Op::Call_Function:
	case Op::Call_Tunnel:
		return Jump(instruction);
	case Op::Call_Game:
		return CallGame(instruction);
	case Op::Return_Function:
		return ReturnFromFunction();
	case Op::Return_Tunnel:
		return ReturnFromTunnel();
	case Op::Start_Thread:
		// The old thread waits at the jump that the new one makes, and later continues after it.
		Advance();
		// With the thread start at address 10 and its jump at 11, both threads now stand at 11.
		// The new one jumps, and when it is finished, GoOn or FinishThread takes the old one to
		// 12.
		if (CanContinue())
			state.threads.push_back(Fork());
		return;
	case Op::Done:
		return FinishThread();
	case Op::End:
		hasEnded = true;
		state.choices.clear();
		state.threads = {{}};
		return;
	case Op::Choice:
		OfferChoice(instruction);
		break;

	case Op::Get_Global:
		Push(state.globals[instruction.operand]);
		break;
	case Op::Set_Global:
		SetGlobal(instruction.operand, Pop());
		break;
	case Op::Get_Temporary:
		PushTemporary(instruction.operand);
		break;
	case Op::Set_Temporary:
		SetTemporary(instruction.operand);
		break;
	case Op::New_Temporary:
		AddTemporary(instruction.operand);
		break;

	default:
		Answer(instruction);
	}
	Advance();
}

void Player::Spend(std::size_t effort)
{
	spent += effort;
	if (spent > mostEffort)
		throw Ink_Error("the story runs on without an end");
}

void Player::Advance()
{
	state.threads.back().previous = Now().at;
	GoOn(Now().at + 1);
}

// Continues at the address. When a function or a thread has run out, the story goes on after the place that started it.
void Player::GoOn(int address)
{
	while (true)
	{
		// A Leave names the address to go on at, or none. When a function called at address 20
		// runs out, LeaveCall removes it and the loop goes on with 21, which may be a Leave again.
		while (address != none && program.code[address].op == Op::Leave)
			address = program.code[address].operand;
		Now().at = address;
		if (address != none || !LeaveCall())
			return;
		state.threads.back().previous = Now().at;
		address = Now().at + 1;
	}
}

void Player::GoTo(int address)
{
	state.threads.back().previous = Now().at;
	VisitFrom(Now().at, address);
	GoOn(address);
}

bool Player::LeaveCall()
{
	if (Now().kind == Call_Kind::Function && state.threads.back().calls.size() > 1)
	{
		PopCall();
		if (Now().isEvaluating)
			Push(Nothing());
		return true;
	}
	// A tunnel that runs out isn't left like a function: its whole thread ends, or the story stops
	// if there is no other thread.
	if (state.threads.size() == 1)
		return false;
	state.threads.pop_back();
	return true;
}

// Counts the containers that a jump enters: those around its target that the story was not in before.
void Player::VisitFrom(int previous, int address)
{
	const int from = previous == none ? none : program.ContainerAt(previous);
	bool atStart = true;
	for (int container = program.code[address].container; container != none;)
	{
		const Container& entered = program.containers[container];
		// The walk goes outwards, so it can stop at the first container that the story was in
		// already. One that counts only at its start is passed over, as a jump back to its start
		// is a new visit.
		if (from != none && program.Contains(container, from) && !(entered.flags & counts_at_start_only))
			return;
		// `enter` stands for the container in its parent. If the inner container has first 8 and
		// enter 7, and the outer one has first 7, a jump to 8 is at the start of both, and a jump
		// to 9 of neither.
		atStart = atStart && address == entered.first;
		Visit(container, atStart);
		address = entered.enter;
		container = entered.parent;
	}
}

void Player::Visit(int container, bool atStart)
{
	const Container& visited = program.containers[container];
	if (visited.counter == none || ((visited.flags & counts_at_start_only) && !atStart))
		return;
	Visits& visits = state.visits[visited.counter];
	if (visited.flags & counts_visits)
		++visits.count;
	if (visited.flags & keeps_turn)
		visits.lastTurn = state.turn;
}

void Player::Jump(const Instruction& instruction)
{
	if ((instruction.flags & if_true) && !IsTrue(Pop()))
		return Advance();

	int address = instruction.operand;
	if (instruction.flags & from_variable)
	{
		const Value* variable = Find({address, int(state.threads.back().calls.size())});
		const auto* target = variable ? std::get_if<Target>(variable) : nullptr;
		if (!target)
			throw Ink_Error("the variable '" + program.names[address] + "' holds no place to go to");
		address = target->address;
	}
	if (instruction.op != Op::Jump)
		PushCall(instruction.op == Op::Call_Function ? Call_Kind::Function : Call_Kind::Tunnel);
	GoTo(address);
}

void Player::CallGame(const Instruction& instruction)
{
	const auto function = gameFunctions.find(instruction.operand);
	if (function == gameFunctions.end())
	{
		// Without a function of the game, the story's own of that name is called. Its arguments
		// already lie on the stack.
		const int standIn = program.FindPart(0, instruction.operand);
		if (standIn == none)
			throw Ink_Error("the game has no function '" + program.names[instruction.operand] + "'");
		PushCall(Call_Kind::Function);
		return GoTo(program.containers[standIn].first);
	}

	// A look ahead can be undone and run again, but what the game does can't. WriteLine catches
	// this error and ends the line, and the next Continue makes the call for real.
	if (isLookingAhead)
		throw Ink_Error("the game must not act before the story has really come here");
	std::vector<Value> arguments(instruction.flags);
	for (auto argument = arguments.rbegin(); argument != arguments.rend(); ++argument)
		*argument = Pop();
	Push(function->second(arguments));
	Advance();
}

void Player::PushCall(Call_Kind kind)
{
	auto& calls = state.threads.back().calls;
	if (calls.size() >= deepestCalls)
		throw Ink_Error("the story calls itself without an end");
	// The new call starts at the caller's address, so that VisitFrom knows where the jump comes
	// from. The caller itself stays at the call instruction, and Advance takes it past that on
	// return.
	calls.push_back({Now().at, kind, false, state.output.Size(), {}});
}

void Player::PopCall()
{
	const int start = Now().outputStart;
	if (Now().kind == Call_Kind::Function)
		state.output.EndFunction(start);
	state.threads.back().calls.pop_back();
	// Glue in a function can cut into what its caller wrote. If the caller starts at 5 and the
	// function's start has dropped from 6 to 4, the caller's start becomes 4 too.
	Now().outputStart = std::min(Now().outputStart, start);
}

void Player::ReturnFromFunction()
{
	if (Now().kind == Call_Kind::From_Game)
	{
		Now().at = none;
		return;
	}
	if (Now().kind != Call_Kind::Function || state.threads.back().calls.size() == 1)
		throw Ink_Error("a function returns, but none was called");
	PopCall();
	Advance();
}

void Player::ReturnFromTunnel()
{
	// A target on the stack sends the story there instead of to the place after the tunnel call.
	const Value next = Pop();
	if (Now().kind != Call_Kind::Tunnel || state.threads.back().calls.size() == 1)
		throw Ink_Error("a tunnel returns, but none was entered");
	PopCall();
	if (const auto* target = std::get_if<Target>(&next))
		GoTo(target->address);
	else
		Advance();
}

Thread Player::Fork()
{
	Thread fork = state.threads.back();
	fork.number = ++state.threadCounter;
	Spend(fork.calls.size());
	return fork;
}

void Player::FinishThread()
{
	if (state.threads.size() > 1)
	{
		state.threads.pop_back();
		return Advance();
	}
	// Choices stay open here, whereas an END clears them.
	hasEnded = true;
	Now().at = none;
}

void Player::OfferChoice(const Instruction& instruction)
{
	// The condition lies on top, then the choice's own text, then the start text. They are popped
	// even when the choice isn't offered, or they would be left for later instructions.
	const bool isAllowed = !(instruction.flags & has_condition) || IsTrue(Pop());
	Open_Choice choice;
	if (instruction.flags & has_own_text)
		choice.text = PopChoiceText(choice.tags);
	if (instruction.flags & has_start_text)
		choice.text.insert(0, PopChoiceText(choice.tags));
	const int target = program.code[instruction.operand].container;
	if (!isAllowed || ((instruction.flags & is_once_only) && VisitsOf(target) > 0))
		return;

	choice.text = WithoutExtraBlanks(choice.text);
	choice.origin = Now().at;
	choice.target = instruction.operand;
	choice.isInvisible = instruction.flags & is_invisible_default;
	choice.thread = Fork();
	state.choices.push_back(std::move(choice));
}

// The tags of a text lie below it on the stack.
std::string Player::PopChoiceText(std::vector<std::string>& tags)
{
	const Value text = Pop();
	// Tags come off the stack last one first, so putting each in front restores their order. The
	// start text is popped second, which puts its tags before the others.
	while (!state.stack.empty() && std::holds_alternative<Tag>(state.stack.back()))
		tags.insert(tags.begin(), WithoutExtraBlanks(*std::get<Tag>(Pop()).text));
	return program.Text(text);
}

void Player::Write(const Value& value)
{
	if (std::holds_alternative<Nothing>(value))
		return;
	const auto* known = std::get_if<Text>(&value);
	const Text text = known ? *known : std::make_shared<const std::string>(program.Text(value));
	Spend(text->size() / 16);
	state.output.Write(*text, FunctionStart());
}

void Player::AddTag(const Text& text)
{
	if (state.output.IsInText())
		Push(Tag{text});
	else
		state.output.Add(Output::Mark::Whole_Tag, *text);
}
}
