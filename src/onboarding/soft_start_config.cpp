/*
 * Builds the default steps and books, and checks a configuration before a player is let into it.
 * The checks follow the way the steps are walked: a choice jumps forward by tag, a message needs a
 * text, and a type must be known. IsValid stops at the first step that fails.
 */
#include "onboarding/soft_start_config.h"

#include "core/logger.h"
#include "onboarding/soft_start.h"

#include <algorithm>

// Saved progress is a position in this list, so inserting or moving a step changes what a saved id
// means, unless the version changes too. The tags make the branches: the Choice at 14 leads to 15
// and the lobby, or to 16, from where it goes on to 17 or jumps to 18.
std::vector<Step_Soft_Start_Config> Config_Soft_Start_Local::SoftStartSteps_V1()
{
	using enum SoftStartStepType;
	return {
		{Surface_Scratch, "", "", "Step_1"},
		{Message, "#step_2_1", "", ""},
		{Message, "#step_2_2", "", ""},
		{Message, "#step_2_3", "", "Step_2"},
		{Message, "#step_2_4", "", "Step_2"},
		{Dressup, "", "", "Step_3_1"},
		{Message, "#step_3_1", "", ""},
		{Message, "#step_3_2", "", ""},
		{Message, "#step_3_4", "", "Step_3_2"},
		{GenreSelection, "", "", "Step_4_1"},
		{LoadBook, "", "", "Step_6"},
		// The player comes back from the first chapter.
		{Message, "#step_8_1", "", ""},
		{Message, "#step_8_2", "", ""},
		{Message, "#step_8_3", "", ""},
		{Choice, R"(["#sflaunch_book_reselection1", "#sflaunch_book_reselection2"])", "", ""},
		{ShowLobby, "#sflaunch_keep_book1", Config_Soft_Start::sfLaunchBookReselection1, "Step_8_1"},
		{GenreSelection, "", Config_Soft_Start::sfLaunchBookReselection2, "Step_8_2"},
		{ShowLobby, "", "", ""},
		{Message, "#sflaunch_other_selected1", Config_Soft_Start::otherStoriesConditionaltag, ""},
		{LoadBook, "", "", ""},
	};
}

Config_Soft_Start Config_Soft_Start_Local::GetConfig_V1()
{
	// The only language entry serves everyone, as GetBestConfigLanguage falls back to the first.
	return {2, SoftStartSteps_V1(),
		{{"en", {{"#bookguide_loveaftermarried", "lp1"}, {"#bookguide_contractcbride", "sm1"},
					{"#bookguide_reborncounterattack", "ztq1"}}}}};
}

namespace
{
constexpr const char* LogChannel = Proxy_Soft_Start::LogChannel;

// Null when the text can't be read as a list, which keeps that apart from an empty list with its
// own message.
std::optional<std::vector<std::string>> ReadAnswers(const std::string& content)
{
	try
	{
		return json::Parse(content).To<std::vector<std::string>>();
	}
	catch (const std::runtime_error&)
	{
		Logger_Orvane::LogError("Couldn't deserialize " + content + " to string array", LogChannel);
		return std::nullopt;
	}
}

bool IsChoiceValid(const std::vector<Step_Soft_Start_Config>& steps, std::size_t index)
{
	const auto answers = ReadAnswers(steps[index].content);
	if (!answers)
		return false;
	if (answers->empty())
	{
		Logger_Orvane::LogError("Missing choices for step " + std::to_string(index), LogChannel);
		return false;
	}
	// Only later steps count, because CompleteStep never searches backwards. Without a match it
	// would run on to the last step.
	for (const std::string& answer : *answers)
		if (std::find_if(steps.begin() + std::ptrdiff_t(index) + 1, steps.end(),
				[&](const auto& later) { return later.tag == answer; }) == steps.end())
		{
			Logger_Orvane::LogError("Missing a step with " + answer + " tag", LogChannel);
			return false;
		}
	return true;
}

bool IsStepValid(const std::vector<Step_Soft_Start_Config>& steps, std::size_t index)
{
	const Step_Soft_Start_Config& step = steps[index];
	switch (step.type)
	{
	case SoftStartStepType::Message:
		return !step.content.empty();
	case SoftStartStepType::Choice:
		return IsChoiceValid(steps, index);
	default:
		// An enum can hold a number that names no type. ShowStep would only log it, and the player
		// would be stuck.
		return step.type >= SoftStartStepType::Surface_Scratch && step.type <= SoftStartStepType::ShowLobby;
	}
}
}

bool IsValid(const Config_Soft_Start& config)
{
	for (std::size_t index = 0; index < config.softStartSteps.size(); ++index)
		if (!IsStepValid(config.softStartSteps, index))
			return false;
	// The loop lets an empty list through, hence the first test. ShowBooks relies on the second,
	// as it uses the language entry without a null check.
	return !config.softStartSteps.empty() && !config.softStartBooks.empty();
}
