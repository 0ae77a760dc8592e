/*
 * Carries values between the running Ink story and the player's data, where they are kept as text.
 * Stored values enter the story through Apply, which turns the text into a value; after that,
 * observers write each change back and save it. Loading a saved state replaces the story's state
 * and the scene's modes together.
 */
#include "story/reader/ink_story.h"

#include "core/logger.h"
#include "platform/data/text.h"
#include "story/reader/player_data.h"

namespace
{
std::string TextOf(const Ink_Value& value)
{
	if (const auto* flag = std::get_if<bool>(&value))
		return *flag ? "True" : "False";
	if (const auto* number = std::get_if<int>(&value))
		return std::to_string(*number);
	if (const auto* number = std::get_if<float>(&value))
		return Culture().NumberText(ToDouble(*number));
	const auto* text = std::get_if<std::string>(&value);
	return text ? *text : "";
}

// Converts a stored text to a value for a variable that holds `present`. If that is a text, the value is one too, even
// "007".
Ink_Value ValueFor(const Ink_Value& present, const std::string& text)
{
	if (std::holds_alternative<std::string>(present))
		return text;
	if (const auto flag = ParseBool(text))
		return *flag;
	// Whole numbers are tried before fractions, so "3" becomes an int and "3.5" a float. What fits
	// nothing stays a text.
	if (const auto number = ParseInt(text))
		return *number;
	if (const auto number = ParseNumber(text))
		return float(*number);
	return text;
}
}

void Proxy_Ink_Story::ReplaceStoryStateWith(const std::string& stateJson, const VO_Current_Chapter_Custom_State& scene)
{
	// Comes first because it may throw: the saved state and the modes below then keep their old
	// values.
	story.LoadState(stateJson);
	savableStateJson = stateJson;
	IsRecallMode = scene.isChangeRecallMode;
	IsPhoneMode = scene.isChangePhoneMode;
	IsInnerMonologueMode = scene.isChangeInnerMonologueMode;
}

std::string Proxy_Ink_Story::VariableText(std::string_view variableName) const
{
	return TextOf(story.Variable(variableName));
}

void Proxy_Ink_Story::SetVariable(std::string_view variableName, std::string_view variableValue)
{
	if (!story.HasVariable(variableName))
		return Logger_Orvane::LogError(Format("Variable name {0} not found in this Ink story", variableName));
	Apply(std::string(variableName), std::string(variableValue));
}

void Proxy_Ink_Story::ApplyCustomVariables()
{
	for (const auto& [name, value] : Get<Proxy_Player_Overall_Data>(facade).playerData().customVariablesMapping)
		if (story.HasVariable(name))
			Apply(name, value);
	// Observing starts after the loop, so the first filling isn't written straight back with a
	// save for each variable.
	ObserveState_Variables();
}

void Proxy_Ink_Story::ApplyLooks()
{
	const VO_Player_Overall_Data player = Get<Proxy_Player_Overall_Data>(facade).playerData();
	// Each entry pairs a variable's name with the player's field for it. An empty look leaves the
	// story's own value, and an equal one is skipped, which spares the observers a needless save.
	for (const auto& [name, look] : VO_Player_Overall_Data::looks)
		if (!(player.*look).empty() && story.HasVariable(name) && TextOf(story.Variable(name)) != player.*look)
			Apply(std::string(name), player.*look);
	ObserveState_Variables();
}

void Proxy_Ink_Story::Apply(const std::string& name, const std::string& value)
{
	// A value that the story refuses is logged here, so the loops above go on with the remaining
	// variables.
	try
	{
		story.SetVariable(name, ValueFor(story.Variable(name), value));
	}
	catch (const Ink_Error& error)
	{
		Extensions_Firebase::LogException(error);
	}
}

void Proxy_Ink_Story::ObserveState_Variables()
{
	// A second round of observers would save each change twice.
	if (std::exchange(_alreadyObserving, true))
		return;
	for (const std::string& declared : story.VariableNames())
		story.Observe(declared, [this](const std::string& name, const Ink_Value& value) {
			auto& player = Get<Proxy_Player_Overall_Data>(facade);
			player.SetCustomVariable(name, TextOf(value));
			player.Save(*Get<Proxy_Current_Chapter_Manifest>(facade).chapter);
		});
}
