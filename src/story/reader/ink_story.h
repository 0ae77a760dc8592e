#pragma once

#include "books/book_progress.h"
#include "core/facade.h"
#include "platform/ink.h"

// The chapter as it runs, and the state of it that is worth saving. Its variables live on in the player's data, from
// where the next chapter takes them: each change is written there at once.
class Proxy_Ink_Story : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Ink_Story";
	Proxy_Ink_Story(std::string_view compiledStory, Facade& facade) : Proxy(Name, facade), story(compiledStory) {}

	Ink_Story story;
	// As the player last saw the story; empty at the beginning.
	std::string savableStateJson;
	bool IsRecallMode = false;
	bool IsPhoneMode = false;
	bool IsInnerMonologueMode = false;

	// Throws an Ink_Error, and changes nothing, when the story refuses the state.
	void ReplaceStoryStateWith(const std::string& stateJson, const VO_Current_Chapter_Custom_State& scene);
	void UpdateSavableState() { savableStateJson = story.SaveState(); }
	// The variable's value as text; empty when the story doesn't declare the variable.
	std::string VariableText(std::string_view variableName) const;
	// A variable that the story doesn't declare is logged.
	void SetVariable(std::string_view variableName, std::string_view variableValue);
	// For a chapter that begins: sets all variables of earlier chapters that this one declares too.
	void ApplyCustomVariables();
	// Sets the variables of those looks that differ from the player's data.
	void ApplyLooks();

private:
	void Apply(const std::string& name, const std::string& value);
	void ObserveState_Variables();

	bool _alreadyObserving = false;
};
