/*
 * Plays compiled ink stories and compares them with recorded transcripts, event by event. A
 * Transcript drives the story: its events say when to go on and what to choose, and the story's
 * lines and choices are written in the same JSON form to be compared as text. The samples are
 * played once straight through and once with a reload after each compared event. Saved states are
 * also loaded and played on from the middle of a transcript.
 */
#include "platform/ink.h"

#include <gmock/gmock.h>

#include <filesystem>
#include <fstream>
#include <sstream>

using testing::ElementsAre;
using testing::HasSubstr;

namespace
{
const std::filesystem::path samples = "tests/data/ink";

// Binary, so that line ends stay as they are and states can be compared byte for byte.
std::string ReadFile(const std::filesystem::path& path)
{
	std::ifstream file(path, std::ios::binary);
	EXPECT_TRUE(file) << path;
	return {std::istreambuf_iterator<char>(file), {}};
}

std::string Quoted(std::string_view text)
{
	std::string quoted = "\"";
	for (const char letter : text)
		quoted += letter == '\n' ? "\\n" : letter == '"' ? "\\\"" : std::string(1, letter);
	return quoted + '"';
}

// Begins with a comma because it follows another field: tags a and b give ,"tags":["a","b"], and
// no tags give nothing.
std::string TagList(const std::vector<std::string>& tags)
{
	std::string list;
	for (const std::string& tag : tags)
		list += (list.empty() ? "" : ",") + Quoted(tag);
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

class Transcript
{
public:
	explicit Transcript(const std::string& name)
	{
		std::istringstream text(ReadFile(samples / (name + ".jsonl")));
		for (std::string event; std::getline(text, event);)
			events.push_back(event);
	}

	// Plays on to the end and compares each event. With `reloads`, every line and choice is saved and gone on with in
	// another story.
	void Follow(Ink_Story& story, const std::string& compiled = "")
	{
		for (; next < events.size(); ++next)
		{
			const std::string& event = events[next];
			if (event.starts_with("{\"variables\""))
				break;
			if (event.starts_with("{\"choose\":"))
			{
				// The number follows the ten characters of {"choose": and stoi stops at the
				// closing brace.
				story.Choose(std::stoi(event.substr(10)));
				continue;
			}
			if (event.starts_with("{\"line\""))
				story.Continue();
			// Leaves Follow() at the first difference, since the events after it would hardly fit
			// either.
			ASSERT_EQ(event.starts_with("{\"line\"") ? ShownLine(story) : ShownChoices(story), event);
			EXPECT_THAT(story.Warnings(), testing::IsEmpty());
			if (!compiled.empty())
				Reload(story, compiled);
		}
		EXPECT_FALSE(story.CanContinue());
		EXPECT_TRUE(story.CurrentChoices().empty());
	}

	// To the n-th offer of choices.
	void SkipToChoices(int count)
	{
		// Only offers are counted down. With 2, the first leaves 1 and is passed, the second
		// leaves 0 and `next` stays on it. The transcript must hold that many.
		while (!events[next].starts_with("{\"choices\"") || --count > 0)
			++next;
	}

	const std::string& Event(std::size_t offset = 0) const { return events[next + offset]; }

private:
	static void Reload(Ink_Story& story, const std::string& compiled)
	{
		const std::string state = story.SaveState();
		Ink_Story other(compiled);
		other.LoadState(state);
		EXPECT_EQ(ShownLine(other), ShownLine(story));
		EXPECT_EQ(ShownChoices(other), ShownChoices(story));
		EXPECT_EQ(other.SaveState(), state);
		// The story itself goes on from the loaded state too, so the rest of the transcript tests
		// what was loaded.
		story.LoadState(state);
	}

	std::vector<std::string> events;
	std::size_t next = 0;
};

class Ink_Sample : public testing::TestWithParam<const char*>
{};
}

TEST_P(Ink_Sample, PlaysAsItsTranscriptSays)
{
	const std::string compiled = ReadFile(samples / (GetParam() + std::string(".json")));
	Ink_Story story(compiled);
	Transcript(GetParam()).Follow(story);

	Ink_Story reloaded(compiled);
	Transcript(GetParam()).Follow(reloaded, compiled);
}

// The samples' names become test names, so they may hold only letters, digits and underscores.
INSTANTIATE_TEST_SUITE_P(Samples, Ink_Sample,
	testing::Values("chapter", "flow", "lists", "references", "saved", "sequences", "threads"),
	[](const auto& info) { return info.param; });

TEST(Ink_State, OfAnotherPlayerIsGoneOnWithAndWrittenAlike)
{
	const struct
	{
		const char* name;
		// The offer of choices, counted from 1, at which the state was saved.
		int choices;
	} cases[] = {{"chapter", 1}, {"saved", 1}, {"flow", 2}, {"threads", 2}};
	for (const auto& [name, choices] : cases)
	{
		SCOPED_TRACE(name);
		Ink_Story story(ReadFile(samples / (std::string(name) + ".json")));
		const std::string state = ReadFile(samples / (std::string(name) + ".state.json"));
		story.LoadState(state);
		EXPECT_EQ(story.SaveState(), state);

		Transcript transcript(name);
		transcript.SkipToChoices(choices);
		EXPECT_EQ(ShownChoices(story), transcript.Event());
		transcript.Follow(story);
	}
}
