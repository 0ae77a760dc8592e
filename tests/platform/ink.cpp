/*
 * Runs compiled ink stories and compares their lines, tags, choices, variables and saved states
 * with what is expected. Sample stories are followed along transcripts, event by event, once
 * straight through and once with saving and loading after each event. Smaller stories are put
 * together from fragments of the compiled form, to test one rule at a time. Errors are caught as
 * texts, so that a test can check the place and reason they name, and often that the story stayed
 * where it was.
 */
#include "platform/ink.h"

#include "engine_test.h"
#include "fuzz/ink_input.h"

#include <gmock/gmock.h>

#include <filesystem>
#include <fstream>
#include <optional>
#include <regex>
#include <sstream>

using testing::ElementsAre;
using testing::HasSubstr;

namespace
{
const std::filesystem::path samples = PROJECT_FOLDER "/tests/data/ink";

std::string ReadFile(const std::filesystem::path& path)
{
	// Read as binary, so that line ends and bytes reach the story unchanged on each platform.
	std::ifstream file(path, std::ios::binary);
	EXPECT_TRUE(file) << path;
	return {std::istreambuf_iterator<char>(file), {}};
}

// Escapes only line ends and quotation marks. Other characters go into the expected form as they
// are, so the transcripts must be written the same way.
std::string Quoted(std::string_view text)
{
	std::string quoted = "\"";
	for (const char letter : text)
		quoted += letter == '\n' ? "\\n" : letter == '"' ? "\\\"" : std::string(1, letter);
	return quoted + '"';
}

std::string TagList(const std::vector<std::string>& tags)
{
	std::string list;
	for (const std::string& tag : tags)
		list += (list.empty() ? "" : ",") + Quoted(tag);
	// Without tags the key is left out entirely, so a plain line reads {"line":"Hi\n"}.
	return tags.empty() ? "" : ",\"tags\":[" + list + "]";
}

// The shown line and the choices in the form of the transcripts.
std::string ShownLine(const Ink_Story& story)
{
	return "{\"line\":" + Quoted(story.CurrentText()) + TagList(story.CurrentTags()) + "}";
}

std::string ShownChoices(const Ink_Story& story)
{
	std::string list;
	for (const Ink_Choice& choice : story.CurrentChoices())
		list += (list.empty() ? "{\"text\":" : ",{\"text\":") + Quoted(choice.text) + TagList(choice.tags) + "}";
	return "{\"choices\":[" + list + "]}";
}

std::string ShownVariables(const Ink_Story& story)
{
	std::string list;
	for (const std::string& name : story.VariableNames())
	{
		std::ostringstream text;
		// Each value becomes a text, a truth value as "true" or "false" and an empty one as "".
		std::visit(
			[&text]<typename T>(const T& known) {
				if constexpr (!std::is_same_v<T, std::monostate>)
					text << std::boolalpha << known;
			},
			story.Variable(name));
		list += (list.empty() ? "" : ",") + Quoted(name) + ":" + Quoted(text.str());
	}
	return "{\"variables\":{" + list + "}}";
}

void PlayToChoices(Ink_Story& story)
{
	while (story.CanContinue())
		story.Continue();
}

std::string WithoutSeed(const std::string& state)
{
	// Each played story has a seed of its own, so two states can be compared only without it.
	return std::regex_replace(state, std::regex("\"storySeed\":[0-9]+"), "");
}

class Transcript
{
public:
	explicit Transcript(const std::string& name)
	{
		std::istringstream text(ReadFile(samples / (name + ".jsonl")));
		for (std::string event; std::getline(text, event);)
			events.push_back(event);
	}

	// Plays on to the end and compares each event. Given the compiled story, it also saves and loads at each of them.
	void Follow(Ink_Story& story, const std::string& compiled = "")
	{
		// The position is a member, so this goes on from where SkipToChoices stopped.
		for (; next < events.size(); ++next)
		{
			const std::string& event = events[next];
			if (event.starts_with("{\"variables\""))
				ASSERT_EQ(ShownVariables(story), event);
			else if (event.starts_with("{\"choose\":"))
				story.Choose(std::stoi(event.substr(10)));
			else if (event.starts_with("{\"line\""))
			{
				story.Continue();
				ASSERT_EQ(ShownLine(story), event);
			}
			else
				ASSERT_EQ(ShownChoices(story), event);
			if (!compiled.empty())
				Reload(story, compiled);
		}
		// A story that has more to tell than its transcript is wrong too.
		EXPECT_FALSE(story.CanContinue());
		EXPECT_TRUE(story.CurrentChoices().empty());
	}

	// Skips to the n-th event with choices.
	void SkipToChoices(int count)
	{
		// The count goes down only at events with choices, because the left side is checked first.
		// It stops at the event itself, so Follow compares those choices next. The transcript must
		// have that many.
		while (!events[next].starts_with("{\"choices\"") || --count > 0)
			++next;
	}

private:
	static void Reload(Ink_Story& story, const std::string& compiled)
	{
		// The state goes into a fresh story, which must show and save the same, and then back into
		// the one being played. A loss in either way of loading shows up in the events that
		// follow.
		const std::string state = story.SaveState();
		Ink_Story other(compiled);
		other.LoadState(state);
		EXPECT_EQ(ShownLine(other), ShownLine(story));
		EXPECT_EQ(ShownChoices(other), ShownChoices(story));
		EXPECT_EQ(other.SaveState(), state);
		story.LoadState(state);
	}

	std::vector<std::string> events;
	std::size_t next = 0;
};

// The engine of these tests reports what a story warns of.
class Ink_Sample : public Engine_Test, public testing::WithParamInterface<const char*>
{};

class Ink_Warnings : public Engine_Test
{};
}

TEST_P(Ink_Sample, PlaysAsItsTranscriptSays)
{
	const std::string compiled = ReadFile(samples / (GetParam() + std::string(".json")));
	Ink_Story story(compiled);
	Transcript(GetParam()).Follow(story);

	// A second story is needed, as the first has come to its end.
	Ink_Story reloaded(compiled);
	Transcript(GetParam()).Follow(reloaded, compiled);
}

INSTANTIATE_TEST_SUITE_P(Samples, Ink_Sample,
	testing::Values("chapter", "flow", "lists", "references", "saved", "sequences", "threads", "variables"),
	[](const auto& info) { return info.param; });

TEST(Ink_State, IsThatOfOtherPlayers)
{
	const struct
	{
		const char* name;
		// The answer to the first choice, where the state was saved at the second.
		std::optional<int> answer;
	} cases[] = {{"chapter", {}}, {"saved", {}}, {"flow", 1}, {"threads", 0}};
	for (const auto& [name, answer] : cases)
	{
		SCOPED_TRACE(name);
		const std::string compiled = ReadFile(samples / (std::string(name) + ".json"));
		const std::string state = ReadFile(samples / (std::string(name) + ".state.json"));
		Ink_Story played(compiled);
		PlayToChoices(played);
		// Without an answer the story already rests at its first choices, and the next call to
		// play on does nothing.
		if (answer)
			played.Choose(*answer);
		PlayToChoices(played);
		EXPECT_EQ(WithoutSeed(played.SaveState()), WithoutSeed(state));

		Ink_Story loaded(compiled);
		loaded.LoadState(state);
		// Here the seed is compared as well, since a loaded state must keep it.
		EXPECT_EQ(loaded.SaveState(), state);
		EXPECT_EQ(ShownLine(loaded), ShownLine(played));
		Transcript transcript(name);
		// The loaded story shows the choices it was saved at, the first or the second ones, so the
		// transcript has to begin there.
		transcript.SkipToChoices(answer ? 2 : 1);
		transcript.Follow(loaded);
	}
}

namespace
{
// A story that plays the given content, with further knots and functions.
std::string Compiled(const std::string& content, const std::string& parts = "", int version = 21)
{
	// The content is a list of elements without brackets, and the parts are named containers. The
	// list items have numbers with a gap, 1, 2 and 5, which the tests of list arithmetic use.
	return R"({"inkVersion":)" + std::to_string(version) + R"(,"root":[)" + content + R"(,"done",{)" + parts +
		   R"(}],"listDefs":{"bag":{"rope":1,"lamp":2,"map":5},"mood":{"calm":1}}})";
}

std::string AllLines(const std::string& compiled)
{
	Ink_Story story(compiled);
	std::string lines;
	while (story.CanContinue())
		lines += story.Continue();
	return lines;
}

std::string ErrorOf(const std::function<void()>& call)
{
	// Only errors of the story are caught. Any other exception passes through and fails the test.
	try
	{
		call();
	}
	catch (const Ink_Error& error)
	{
		return error.what();
	}
	return "no error";
}

// Declares gold as 1, name as "Ada", luck as 0.5, pack as a list with the rope and way as a path
// to the hill. It has no comma at its end, so further parts must begin with one.
const std::string declarations =
	R"("global decl":["ev",1,{"VAR=":"gold"},"str","^Ada","/str",{"VAR=":"name"},)"
	R"(0.5,{"VAR=":"luck"},{"list":{"bag.rope":1}},{"VAR=":"pack"},)"
	R"({"^->":"hill"},{"VAR=":"way"},"/ev","end",null],"hill":["^On the hill.","\n","end",null])";
}

TEST(Ink_Story, CalculatesWithValuesOfAllKinds)
{
	// Operands come before their operator, and "^" marks a text. Whole numbers divide towards zero
	// and wrap when they overflow. Lists move by the numbers of their items: rope and lamp plus 3
	// would be 4 and 5, and as no item has 4, only the map is left. A list without items still
	// knows where it came from, so all three can be counted.
	const std::pair<const char*, const char*> cases[] = {
		{"7,-2,\"/\"", "-3"},
		{"-7,3,\"%\"", "-1"},
		{"2147483647,1,\"+\"", "-2147483648"},
		{"true,1,\"+\"", "2"},
		{"1,3.0,\"/\"", "0.33333334"},
		{"\"2.0f\",4,\"/\"", "0.5"},
		{"3,\"^ lamps\",\"+\"", "3 lamps"},
		{"\"^lantern\",\"^ant\",\"?\"", "true"},
		{"2,3,\"!=\"", "true"},
		{"{\"list\":{\"bag.rope\":1,\"mood.calm\":1}},\"^!\",\"+\"", "rope, calm!"},
		{"{\"list\":{\"bag.lamp\":2}},5,\"<\"", "true"},
		{"{\"list\":{\"bag.rope\":1,\"bag.lamp\":2}},3,\"+\"", "map"},
		{"{\"list\":{},\"origins\":[\"bag\"]},\"LIST_INVERT\"", "rope, lamp, map"},
		{"{\"list\":{\"bag.rope\":1}},{\"list\":{}},\"?\"", "false"},
		{"{\"list\":{\"bag.lamp\":2}},\"lrnd\"", "lamp"},
		{"\"^bag\",3,\"listInt\",\"LIST_ALL\",\"LIST_COUNT\"", "3"},
		{"\"^\",0,\"||\"", "false"},
		{"10,5,\"POW\"", "100000"},
		{"{\"list\":{\"bag.rope\":1}},\"LIST_ALL\",2,{\"list\":{}},\"range\"", "lamp, map"},
		{R"("^\"Oh\" \u00e9\ud83d\ude00")", "\"Oh\" é😀"},
	};
	for (const auto& [expression, result] : cases)
		EXPECT_EQ(AllLines(Compiled(std::string("\"ev\",") + expression + ",\"out\",\"/ev\",\"\\n\"")),
			std::string(result) + "\n")
			<< expression;
}

TEST(Ink_Story, BreaksLinesOnlyWhereTheyEnd)
{
	// Line ends at the edges of a function's text are dropped in the middle of a line, and blanks
	// in a row become one. Glue takes back a line end on either side, also across a tag.
	const std::tuple<const char*, const char*, const char*> cases[] = {
		// A function in the middle of a line.
		{R"("^A  ",[CALL],"^ tale.","\n","^\tEnd","\n")", R"("\n","^short","\n")", "A short tale.\nEnd\n"},
		{R"("^One","\n","^ ",[CALL],"^ and four.","\n")", R"("<>","^, two.","\n","^Three","\n")",
			"One, two.\nThree and four.\n"},
		// Glue in front of a tag.
		{R"("^One ","<>","#","^tag","/#","\n","^and two.","\n","^Three.","\n")", R"("^")", "One and two.\nThree.\n"},
	};
	for (std::string content; const auto& [line, function, lines] : cases)
	{
		content = line;
		if (const auto call = content.find("[CALL]"); call != content.npos)
			content.replace(call, 6, R"ink("ev",{"f()":"f"},"out","/ev")ink");
		// The call needs a raw string with its own delimiter, as it contains a bracket followed by
		// a quotation mark, which would end a plain one.
		EXPECT_EQ(AllLines(Compiled(content, R"("f":[)" + std::string(function) + ",null]")), lines);
	}
}

TEST(Ink_Story, ReadsTheTagsOfOlderVersions)
{
	// The text starts with a byte order mark, which has to be skipped. The older form gives a tag
	// as one element, and the blank at its end isn't part of the tag.
	Ink_Story story("\xEF\xBB\xBF" + Compiled(R"("^Hello ",{"#":"wave "},"\n",)"
											  R"("ev","str","^Go",{"#":"north"},"/str","/ev",{"*":"c","flg":4})",
										 R"("c":["^Gone","\n","end",{"#f":5}])", 19));
	EXPECT_EQ(story.Continue(), "Hello\n");
	EXPECT_THAT(story.CurrentTags(), ElementsAre("wave"));
	ASSERT_EQ(story.CurrentChoices().size(), 1u);
	EXPECT_EQ(story.CurrentChoices()[0].text, "Go");
	EXPECT_THAT(story.CurrentChoices()[0].tags, ElementsAre("north"));
}

// A tunnel takes the coins by reference, a thread speaks in it, and its fallback choice leads back.
TEST(Ink_Story, GoesOnByItselfWhenNoChoiceIsLeft)
{
	// The coins start at 5 and "Buy" takes 2 from them through the reference. It can be chosen
	// once, so in the second round only the fallback is left, which leads back out of the tunnel,
	// where 3 remain.
	const std::string compiled = Compiled(
		R"("ev",5,"/ev",{"temp=":"coins"},"ev",{"^var":"coins","ci":-1},"/ev",{"->t->":"stall"},)"
		R"("ev",{"VAR?":"coins"},"out","/ev","^ left","\n")",
		R"("stall":[{"temp=":"purse"},["thread",{"->":"crier"},"ev","str","^Buy","/str","/ev",{"*":".^.c-0","flg":20},)"
		R"({"*":".^.c-1","flg":24},{"c-0":["ev",{"VAR?":"purse"},2,"-",{"temp=":"purse","re":true},"/ev",)"
		R"({"->":"stall.1"},{"#f":5}],"c-1":["ev","void","/ev","->->",{"#f":5}]}],null],)"
		R"("crier":["^Fresh bread!","\n","done",null])");
	Ink_Story story(compiled);
	EXPECT_EQ(story.Continue(), "Fresh bread!\n");
	Ink_Story loaded(compiled);
	// Loading in between shows that the reference to the coins and the thread's place survive in
	// the state.
	loaded.LoadState(story.SaveState());
	ASSERT_EQ(loaded.CurrentChoices().size(), 1u);
	loaded.Choose(0);
	EXPECT_EQ(loaded.Continue(), "Fresh bread!\n");
	EXPECT_EQ(loaded.Continue(), "3 left\n");
}

TEST(Ink_Story, ShufflesAnewInEachRound)
{
	Ink_Story story(Compiled(
		R"({"->":"again"})", R"("again":[["ev","visit",3,"seq","out","/ev",{"#f":5}],"\n",{"->":"again"},null])"));
	for (int round = 0; round < 10; ++round)
	{
		// The elements of a braced list are evaluated in order, so these are three lines in a row.
		// Each round must hold every number once.
		const std::vector<std::string> elements = {story.Continue(), story.Continue(), story.Continue()};
		EXPECT_THAT(elements, testing::UnorderedElementsAre("0\n", "1\n", "2\n"));
	}
}

TEST(Ink_Story, ShufflesOnce)
{
	// The count of visits is capped at 3. From then on the jump to element 10 passes over the
	// shuffle and leaves the 3 to be shown, so the last one repeats.
	Ink_Story story(Compiled(R"({"->":"again"})",
		R"("again":[["ev","visit",3,"MIN","du",3,"==",{"->":".^.10","c":true},3,"seq","nop","out","/ev",{"#f":5}],)"
		R"("\n",{"->":"again"},null])"));
	const std::vector<std::string> elements = {story.Continue(), story.Continue(), story.Continue()};
	EXPECT_THAT(elements, testing::UnorderedElementsAre("0\n", "1\n", "2\n"));
	EXPECT_EQ(story.Continue(), "3\n");
	EXPECT_EQ(story.Continue(), "3\n");
}

TEST(Ink_Story, CallsTheGameOnlyWhenItComesToTheLine)
{
	const std::string call =
		R"ink("ev","str","ev",2,3,{"x()":"give","exArgs":2},"out","/ev","/str","out","/ev","\n")ink";
	Ink_Story story(Compiled(R"("^First","\n",)" + call));
	std::vector<Ink_Value> given;
	// The story has to look past a line end to know whether the line goes on, but the game must
	// not notice this. The call also sits within a text that is being built, and a function of the
	// game may not continue the story.
	story.Bind("give", [&](const std::vector<Ink_Value>& arguments) {
		given = arguments;
		EXPECT_THAT(ErrorOf([&] { story.Continue(); }), HasSubstr("A function of the game"));
		return Ink_Value("thanks");
	});
	EXPECT_EQ(story.Continue(), "First\n");
	EXPECT_TRUE(given.empty());
	EXPECT_EQ(story.Continue(), "thanks\n");
	EXPECT_THAT(given, ElementsAre(Ink_Value(2), Ink_Value(3)));

	// Without a bound function, one of the story with the same name is used. Arguments are taken
	// off in reverse, so "b" gets 3 and "a" gets 2.
	EXPECT_EQ(
		AllLines(Compiled(call, R"("give":[{"temp=":"b"},{"temp=":"a"},"ev",{"VAR?":"a"},"/ev","~ret",null])")), "2\n");
	EXPECT_THAT(ErrorOf([&] { AllLines(Compiled(call)); }), HasSubstr("no function 'give'"));
	EXPECT_EQ(AllLines(Compiled(R"ink("ev",{"x()":"day"},"out","/ev","\n")ink", R"("day":["ev",7,"/ev","~ret",null])")),
		"7\n");
}

TEST(Ink_Story, TellsObserversOnceForEachLine)
{
	Ink_Story story(Compiled(R"("^One","\n","ev",2,"/ev",{"VAR=":"gold","re":true},"ev",3,"/ev",)"
							 R"({"VAR=":"gold","re":true},"^Two","\n")",
		declarations));
	std::vector<Ink_Value> told;
	story.Observe("gold", [&](const std::string& name, const Ink_Value& value) {
		EXPECT_EQ(name, "gold");
		told.push_back(value);
	});
	// The variable changes twice on the way to the second line. Nothing is told with the first,
	// and only the last value with the second.
	story.Continue();
	EXPECT_TRUE(told.empty());
	story.Continue();
	EXPECT_THAT(told, ElementsAre(Ink_Value(3)));
	// A change by the game is told at once, and it may give the variable another kind of value.
	// Nobody observes the name, so its change is silent.
	story.SetVariable("gold", true);
	story.SetVariable("name", "Eve");
	EXPECT_THAT(told, ElementsAre(Ink_Value(3), Ink_Value(true)));
}

TEST(Ink_Story, LetsObserversSetVariables)
{
	Ink_Story story(Compiled(R"("ev",12,"/ev",{"VAR=":"gold","re":true},"^Rich","\n")", declarations));
	std::vector<Ink_Value> told;
	story.Observe("name", [&](const std::string&, const Ink_Value& value) { told.push_back(value); });
	story.Observe("gold", [&](const std::string&, const Ink_Value& value) {
		told.push_back(value);
		// The condition keeps the observer from setting gold again when it is told of the 10.
		if (value == Ink_Value(12))
		{
			story.SetVariable("name", "Eve");
			story.SetVariable("gold", 10);
		}
	});
	story.Continue();
	EXPECT_THAT(told, ElementsAre(Ink_Value(12), Ink_Value("Eve"), Ink_Value(10)));
	EXPECT_EQ(story.Variable("gold"), Ink_Value(10));
}

TEST(Ink_Story, TakesVariablesBackFromTheirTexts)
{
	Ink_Story story(Compiled(R"("ev",{"VAR?":"luck"},2,"/","out","/ev","\n",{"->":"way","var":true})", declarations));
	EXPECT_THAT(story.VariableNames(), ElementsAre("gold", "name", "luck", "pack", "way"));
	for (const std::string& name : story.VariableNames())
	{
		// Setting a variable to what was read from it must change nothing, also for lists and
		// paths, which are given to the game as texts.
		const Ink_Value value = story.Variable(name);
		story.SetVariable(name, value);
		EXPECT_EQ(story.Variable(name), value);
	}
	story.SetVariable("pack", "lamp, map");
	EXPECT_EQ(story.Variable("pack"), Ink_Value("lamp, map"));
	// The variable stays a fraction although a whole number is set. Otherwise 1 / 2 would give 0
	// and not 0.5.
	story.SetVariable("luck", 1);
	EXPECT_EQ(story.Continue(), "0.5\n");
	EXPECT_EQ(story.Continue(), "On the hill.\n");

	EXPECT_THAT(ErrorOf([&] { story.SetVariable("pack", "sword"); }), HasSubstr("'sword'"));
	EXPECT_THAT(ErrorOf([&] { story.SetVariable("way", "valley"); }), HasSubstr("'valley'"));
	EXPECT_THAT(ErrorOf([&] { story.SetVariable("silver", 1); }), HasSubstr("'silver'"));
	// A refused value leaves the old one in place.
	EXPECT_EQ(story.Variable("pack"), Ink_Value("lamp, map"));
	EXPECT_FALSE(story.HasVariable("silver"));
	EXPECT_EQ(story.Variable("silver"), Ink_Value());
}

TEST(Ink_Story, RunsFunctionsBesideTheLineAndJumps)
{
	Ink_Story story(Compiled(R"("^One","\n","^Two","\n")",
		declarations + R"(,"pay":[{"temp=":"sum"},"^Dropped","\n","ev",{"VAR?":"gold"},{"VAR?":"sum"},"+",)"
					   R"({"VAR=":"gold","re":true},{"VAR?":"gold"},"/ev","~ret",null])"));
	story.Continue();
	// Gold is 1 and the argument 5, so the result is 6. The text that the function writes is
	// dropped and the current line stays, but its change to the variable remains.
	EXPECT_EQ(story.Evaluate("pay", {5}), Ink_Value(6));
	EXPECT_EQ(story.Variable("gold"), Ink_Value(6));
	EXPECT_EQ(story.CurrentText(), "One\n");
	EXPECT_EQ(story.Continue(), "Two\n");
	// The jump leaves the rest of the old place behind and needs a path that exists.
	story.JumpTo("hill");
	EXPECT_EQ(story.Continue(), "On the hill.\n");
	EXPECT_THAT(ErrorOf([&] { story.JumpTo("valley.0"); }), HasSubstr("valley.0"));
	EXPECT_THAT(ErrorOf([&] { story.Choose(0); }), HasSubstr("no choice 0"));
	EXPECT_THAT(ErrorOf([&] { story.Continue(); }), HasSubstr("can't continue"));
}

TEST_F(Ink_Warnings, TellOfFaultsThatNeedNotStopAStory)
{
	EXPECT_EQ(AllLines(Compiled(R"({"->":"k"})", R"("k":["ev",{"VAR?":"late"},"out","/ev","\n",null])")), "0\n");
	// Taking the warnings is part of the test, as this fixture reports those that are left. An
	// unknown variable counts as 0.
	EXPECT_THAT(TakeProblems(), ElementsAre(HasSubstr("'late'"), HasSubstr("ran out at 'k.4'")));
}

TEST(Ink_Story, NamesThePlaceOfAFaultAndStaysWhereItWas)
{
	// Places count elements from 0, so the division in the first case is at "k.3". Loops that show
	// no text have to be stopped, and so does one whose text doubles in each round, before it
	// fills the memory.
	const std::tuple<const char*, const char*, const char*> cases[] = {
		{R"("ev",1,0,"/","out","/ev")", "k.3", "division by zero"},
		{R"("^x",{"->":"k"})", "k.", "without an end"},
		{R"("^ ","\n",{"->":"k"})", "k.", "without an end"},
		{R"ink({"f()":"k"})ink", "k.0", "calls itself"},
		{R"("ev","str","^a","/str",{"VAR=":"name","re":true},"/ev",["ev",{"VAR?":"name"},{"VAR?":"name"},"+",)"
		 R"({"VAR=":"name","re":true},"/ev",{"->":"k.6"},null])",
			"k.6.", "without an end"},
		{R"("ev",{"^->":"k"},1,"+")", "k.3", "a divert target"},
		{R"("ev","pop","pop")", "k.1", "missing"},
		{R"("ev",5,2,"rnd")", "k.3", "between 5 and 2"},
		{R"({"->":"gold","var":true})", "k.0", "'gold'"},
		{R"("->->")", "k.0", "missing"},
		{R"("~ret")", "k.0", "none was called"},
	};
	for (const auto& [content, place, reason] : cases)
	{
		Ink_Story story(Compiled(R"("^Before","\n",{"->":"k"})", declarations + ",\"k\":[" + content + ",null]"));
		// The first line must come out although the broken part follows right behind it.
		story.Continue();
		const std::string state = story.SaveState();
		EXPECT_THAT(ErrorOf([&] { story.Continue(); }), AllOf(HasSubstr(place), HasSubstr(reason))) << content;
		// A failed step is undone completely, so the game may save or jump elsewhere afterwards.
		EXPECT_EQ(story.SaveState(), state);
	}
}

TEST(Ink_Story, RefusesABrokenStory)
{
	const std::string good = Compiled(R"("^One")");
	// All of these are found when the story is read, before anything plays. A place such as '1.1'
	// is the second element within the container at index 1.
	const std::pair<std::string, const char*> cases[] = {
		{"", "no JSON"},
		{good.substr(0, good.size() / 2), "no JSON"},
		{"[1]", "an object is expected"},
		{R"({"inkVersion":21,"listDefs":{}})", "'root' is missing"},
		{Compiled(R"("^One")", "", 18), "version 18"},
		{Compiled(R"("^One",["^Two","jump",null])"), "at '1.1': the command 'jump'"},
		{Compiled(R"({"->":"nowhere.0"})"), "at '0': the path 'nowhere.0'"},
		{Compiled(R"("^One",["^Two"])"), "at '1': a container is not closed"},
		{Compiled(R"({"->":5})"), "at '0': a text is expected, not 5"},
		{Compiled(R"({"VAR=":"gold","re":true})"), "at '0': the variable 'gold'"},
		{Compiled(R"({"list":{"bag.sword":1}})"), "at '0': the list item 'bag.sword'"},
		{Compiled(R"({"shout":1})"), "at '0': the element {\"shout\":1}"},
	};
	for (const auto& [compiled, reason] : cases)
		EXPECT_THAT(ErrorOf([&] { Ink_Story story(compiled); }), HasSubstr(reason));
}

TEST(Ink_State, OfAChangedStoryIsReadAsFarAsItFits)
{
	const auto storyWith = [](const std::string& knot, const std::string& variable) {
		return Compiled("{\"->\":\"" + knot + "\"}",
			"\"" + knot + R"(":["^One","\n","^Two","\n",{"#f":1}],)" + R"("global decl":["ev",1,{"VAR=":")" + variable +
				R"("},{"list":{"bag.rope":1}},{"VAR=":"pack"},"/ev","end",null])");
	};
	Ink_Story story(storyWith("hill", "gold"));
	story.Continue();
	story.SetVariable("gold", 7);
	story.SetVariable("pack", "lamp, map");
	std::string state = story.SaveState();

	Ink_Story renamed(storyWith("hill", "silver"));
	// This changes the state itself, so the next story is given the unknown item too. Gold has no
	// place in this story and the horn is dropped, while silver keeps its declared value and the
	// map remains.
	renamed.LoadState(state.replace(state.find("bag.lamp"), 8, "bag.horn"));
	EXPECT_EQ(renamed.Variable("silver"), Ink_Value(1));
	EXPECT_EQ(renamed.Variable("pack"), Ink_Value("map"));
	EXPECT_EQ(renamed.Continue(), "Two\n");

	Ink_Story moved(storyWith("valley", "gold"));
	// A missing place can't be passed over like a missing variable. Loading fails before anything
	// is taken over, so gold is 1 and not 7, and the story starts from its beginning.
	EXPECT_THAT(ErrorOf([&] { moved.LoadState(state); }), HasSubstr("no 'hill'"));
	EXPECT_EQ(moved.Variable("gold"), Ink_Value(1));
	EXPECT_EQ(moved.Continue(), "One\n");
}

TEST(Ink_State, KeepsWhatAnEmptyListBelongsTo)
{
	const std::string compiled = Compiled(R"("ev",{"VAR?":"pack"},"LIST_ALL","out","/ev","\n")",
		R"("global decl":["ev",{"list":{}},{"VAR=":"pack"},"/ev","end",null])");
	Ink_Story story(compiled);
	// The declared list has no items and names no origin. It learns of the bag through the rope,
	// and must still know it when it is emptied, saved and loaded.
	story.SetVariable("pack", "rope");
	story.SetVariable("pack", "");
	Ink_Story loaded(compiled);
	loaded.LoadState(story.SaveState());
	EXPECT_EQ(loaded.Continue(), "rope, lamp, map\n");
}

TEST(Ink_State, NeedNotSayWhichChoicesAreInvisible)
{
	Ink_Story story(ReadFile(samples / "threads.json"));
	std::string state = ReadFile(samples / "threads.state.json");
	const std::string_view flag = R"(,"isInvisibleDefault":true)";
	// Without the flag the story itself has to tell that the fallback is invisible, or two choices
	// would be shown.
	story.LoadState(state.erase(state.find(flag), flag.size()));
	ASSERT_EQ(story.CurrentChoices().size(), 1u);
	EXPECT_EQ(story.CurrentChoices()[0].text, "Greet the smith");
}

TEST(Ink_State, OfVersion8IsRead)
{
	Ink_Story story(Compiled(R"("^One","\n","^Two","\n")"));
	// This version keeps threads, output and choices at the top level. The index 2 points behind
	// the first line and its end, so "Two" comes next.
	story.LoadState(R"({"callstackThreads":{"threads":[{"callstack":[{"cPath":"","idx":2,"exp":false,"type":0}],)"
					R"("threadIndex":0}],"threadCounter":0},"outputStream":["^One","\n"],"currentChoices":[],)"
					R"("variablesState":{},"evalStack":[],"visitCounts":{},"turnIndices":{},"turnIdx":-1,)"
					R"("storySeed":1,"previousRandom":0,"inkSaveVersion":8,"inkFormatVersion":19})");
	EXPECT_EQ(story.CurrentText(), "One\n");
	EXPECT_EQ(story.Continue(), "Two\n");
	EXPECT_THAT(ErrorOf([&] { story.LoadState(R"({"inkSaveVersion":7})"); }), HasSubstr("version 7"));
	// The refused state has not touched the story.
	EXPECT_EQ(story.CurrentText(), "Two\n");
}

// Inputs that once crashed the readers or kept them busy without an end.
TEST(Ink_Story, SurvivesWhatTheFuzzersFound)
{
	Ink_Story story(ReadFile(samples / "saved.json"));
	int inputs = 0;
	for (const auto& input : std::filesystem::directory_iterator(samples / "broken"))
	{
		++inputs;
		const std::string text = ReadFile(input.path());
		// Each input is tried both as a story and as a state. One story serves for all the states,
		// so each meets what the inputs before it left behind.
		TryStory(text);
		TryState(story, text);
	}
	// An empty folder would otherwise pass without having tested anything.
	EXPECT_GT(inputs, 0);
}
