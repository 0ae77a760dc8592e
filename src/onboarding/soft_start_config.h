#pragma once

#include "platform/data/json.h"

// What the first minutes of a new player consist of.

enum class SoftStartStepType
{
	Surface_Scratch,
	Message,
	Dressup,
	GenreSelection,
	Reward,
	LoadBook,
	Choice,
	ShowLobby
};

struct Step_Soft_Start_Config
{
	SoftStartStepType type = SoftStartStepType::Surface_Scratch;
	// The key of a message. For a choice, a JSON list of the keys of its answers: each leads to the step with that tag.
	std::string content;
	std::string tag;
	// What analytics calls the step when it is done. Empty when it isn't reported.
	std::string anlyticsTag;

	static void Fields(auto&& field, auto& step)
	{
		field("type", step.type);
		field("content", step.content);
		field("tag", step.tag);
		field("anlyticsTag", step.anlyticsTag);
	}
};

struct Config_Soft_Start_Config_Language_Book
{
	// The text key for the kind of story.
	std::string tag;
	std::string bookId;

	static void Fields(auto&& field, auto& book)
	{
		field("tag", book.tag);
		field("bookId", book.bookId);
	}
};

// The books that players of one language can begin with.
struct Config_Soft_Start_Config_Language
{
	std::string language;
	std::vector<Config_Soft_Start_Config_Language_Book> books;

	static void Fields(auto&& field, auto& entry)
	{
		field("language", entry.language);
		field("books", entry.books);
	}
};

struct Config_Soft_Start
{
	static constexpr char sfLaunchBookReselection1[] = "#sflaunch_book_reselection1";
	static constexpr char sfLaunchBookReselection2[] = "#sflaunch_book_reselection2";
	static constexpr char otherStoriesConditionaltag[] = "conditionalTag";

	// A different one restarts the steps.
	int softStartVersion = 0;
	// The game's own, whatever a broadcast says.
	std::vector<Step_Soft_Start_Config> softStartSteps;
	std::vector<Config_Soft_Start_Config_Language> softStartBooks;

	static void Fields(auto&& field, auto& config)
	{
		field("softStartVersion", config.softStartVersion);
		field("softStartSteps", config.softStartSteps, not_stored);
		field("softStartBooks", config.softStartBooks);
	}
};

namespace Config_Soft_Start_Local
{
// For players whom no broadcast offers other books.
Config_Soft_Start GetConfig_V1();
std::vector<Step_Soft_Start_Config> SoftStartSteps_V1();
}

// Whether the steps can be gone through to the end, and there are books. What is wrong is logged.
bool IsValid(const Config_Soft_Start& config);
