#pragma once

#include "books/chapter_manifest.h"
#include "platform/app/async.h"
#include "story/reader/ink_story.h"
#include "story/reader/story_block.h"
#include "story/reader/story_commands.h"
#include "ui/effects/press_effects.h"

// Plays a chapter line by line. A line becomes a command; while it is carried out it holds the story, and then it asks
// for the next one. The syntax of its line is in story_commands.cpp, and for authors in tools/stories/chapter.js.
//
//	class Command_Fade_To_Bg : public Story_Command<VO_Fade_To_Bg_Cmd_Data>
//	{
//	public:
//		using Story_Command::Story_Command;
//		void Execute(const VO_Fade_To_Bg_Cmd_Data& data) override;     // calls Continue() when the story may go on
//	};
//	static const Made_At_Start<Command_Fade_To_Bg> fadeToBg;           // and its name in start/start_order.cpp

struct VO_Ink_Story_State
{
	enum class State
	{
		Init = -1,
		Command,
		Choice,
		StoryEnd
	};
	State currentState = State::Init;
	// What is being carried out, or the choices.
	std::shared_ptr<const ICmdData> currentStateData;
};

// What the chapter is doing now. Registered from the beginning of a chapter until that of the next one.
class Proxy_Ink_Story_State : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Ink_Story_State";
	// A prefix: the name of the command follows. The body is the state.
	static constexpr char InkStoryStateChanged[] = "InkStoryStateChanged";
	explicit Proxy_Ink_Story_State(Facade& facade) : Proxy(Name, facade) {}

	const VO_Ink_Story_State& state() const { return data; }
	void UpdateState(VO_Ink_Story_State::State newState) { data = {newState, nullptr}; }
	// Holds the story and lets the command begin.
	void UpdateStateWithDataAndSetStoryAsNotInteractable(
		VO_Ink_Story_State::State newState, std::shared_ptr<const ICmdData> cmdData);

private:
	VO_Ink_Story_State data;
};

// However often the story is asked to go on in a frame, it goes on once.
class Proxy_Delayed_Continue : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Delayed_Continue";
	explicit Proxy_Delayed_Continue(Facade& facade) : Proxy(Name, facade) {}

	bool isContinuePending = false;
};

// Asks the story to go on. With false, it shows the current line once more, for a player who comes back.
class Command_Validate_And_Continue_Story : public Command_Simple
{
public:
	static constexpr std::string_view TryToContinueStory = Zone_Empty_Tap::TryToContinueStory;
	explicit Command_Validate_And_Continue_Story(Facade& facade)
		: Command_Simple(std::string(TryToContinueStory), facade)
	{}

	void Handle(const Notification& notification) override;

private:
	Task<> ContinueInNextFrame(bool shouldContinue);
};

// Releases the story and asks it to go on.
void ContinueStory(Facade& facade);

// Reads the next line of the story and starts its command.
class Command_Parse_Next_Cmd_And_Continue : public Command<bool>
{
public:
	static constexpr Topic<bool> ParseNextCmdAndContinue{"Command_Parse_Next_Cmd_And_Continue"};
	static constexpr Topic<bool> StoryEnded{"StoryEnded"};
	// With true when it was played to the end.
	static constexpr Topic<bool> UnloadStoryAndGoToLobby{"UnloadStoryAndGoToLobby"};
	explicit Command_Parse_Next_Cmd_And_Continue(Facade& facade) : Command(ParseNextCmdAndContinue, facade) {}

	void Execute(const bool& shouldContinue) override;

private:
	void ShowChoices() const;
	void TellProgress(const ICmdData& command) const;
};

// Ends the chapter, whatever line it is at.
void EndStory(Facade& facade);

// Runs when a spoken line is fully written. From then on, a tap continues the story.
class Command_Remove_Character_Motion_Or_Typing_Proxy : public Command<>
{
public:
	explicit Command_Remove_Character_Motion_Or_Typing_Proxy(Facade& facade);
	void Execute() override;
};

// The base of all commands of the story.
template <typename Data>
class Story_Command : public Command_Simple
{
public:
	explicit Story_Command(Facade& facade)
		: Command_Simple(std::string(Proxy_Ink_Story_State::InkStoryStateChanged) + Data::CmdName, facade)
	{}

	virtual void Execute(const Data& data) = 0;
	void Handle(const Notification& notification) final
	{
		Execute(static_cast<const Data&>(*notification.Body<VO_Ink_Story_State>().currentStateData));
	}

protected:
	// To be called when the command is done.
	void Continue() const { ContinueStory(facade); }
};
