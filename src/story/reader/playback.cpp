/*
 * Drives the story step by step. ContinueStory lifts the block and asks to go on; the validating
 * command waits a frame, checks that nothing holds the story and hands over to the parsing
 * command. That one reads a line, blocks the story under the name of the line's command and
 * notifies whoever carries it out. When the command is done, ContinueStory starts the next round.
 */
#include "story/reader/playback.h"

#include "core/logger.h"
#include "core/made_at_start.h"
#include "core/runner_coroutine.h"
#include "core/storage/sync_request.h"
#include "platform/data/text.h"
#include "shop/shop_places.h"
#include "story/chapter/end_chapter.h"
#include "story/chapter/neighbours.h"
#include "story/choices/name_input.h"
#include "story/reader/chapter_controller.h"
#include "story/scene/ad_banner.h"
#include "ui/widgets/text_writer.h"

#include <algorithm>

static const Made_At_Start<Command_Validate_And_Continue_Story> validateAndContinue;
static const Made_At_Start<Command_Parse_Next_Cmd_And_Continue> parseAndContinue;
static const Made_At_Start<Command_Remove_Character_Motion_Or_Typing_Proxy> typingEnded;

using State = VO_Ink_Story_State::State;

void Proxy_Ink_Story_State::UpdateStateWithDataAndSetStoryAsNotInteractable(
	State newState, std::shared_ptr<const ICmdData> cmdData)
{
	SendNotification(Chapter_Icons::GoldenPassButton, false);
	data = {newState, cmdData};
	const std::string name(cmdData->cmdName());
	// State and block are set before the notification, because a receiver may finish at once and
	// call ContinueStory. A block set after that would never be lifted.
	SetStoryIsBlockedBySomethingProxy(facade, name);
	if (facade.HasCommand(InkStoryStateChanged + name))
		return SendNotification(InkStoryStateChanged + name, data);
	// With no receiver nobody would lift the block, so the story passes over the command by
	// itself.
	Logger_Orvane::LogWarning("Nobody carries out the story's command " + name);
	ContinueStory(facade);
}

void Command_Validate_And_Continue_Story::Handle(const Notification& notification)
{
	// A notification without a body counts as true, which means on to the next line; false asks
	// for the current line again.
	const auto* shouldContinue = notification.FindBody<bool>();
	const auto key = GetStoryBlockedReasonOrNull(facade);
	// An open name entry is cancelled by the attempt to go on. Any other block just swallows the
	// attempt.
	if (key == VO_Enter_Name_Cmd_Data::CmdName)
		SendNotification(Mediator_Name_Input::CancelNameEntering);
	else if (!key)
		RunInScene(facade, ContinueInNextFrame(!shouldContinue || *shouldContinue));
}

Task<> Command_Validate_And_Continue_Story::ContinueInNextFrame(bool shouldContinue)
{
	// Asked before the wait and again after it, as a window may open or a block be set within that
	// frame.
	const auto isHeld = [this] {
		// A tap on a scene that still fades in would lead past the line that the reader comes back to.
		return !Get<Mediator_Chapter_Controller>(facade).IsChapterInitialized || GetStoryBlockedReasonOrNull(facade) ||
			   facade.HasProxy(Proxy_Story_Ended::Name) || facade.HasProxy(Proxy_Shop_Opened_Meta::Name) ||
			   facade.HasProxy(Proxy_User_Closet_Is_Opened_Meta::Name);
	};
	auto* pending = Find<Proxy_Delayed_Continue>(facade);
	if (!pending || pending->isContinuePending || isHeld())
		co_return;
	// Of two requests in one frame the second returns above, so the story moves one step, not two.
	pending->isContinuePending = true;
	co_await NextFrame();
	// Looked up anew, since the proxy may have been removed during the wait.
	pending = Find<Proxy_Delayed_Continue>(facade);
	if (!pending)
		co_return;
	// Cleared even if the story turns out to be held; otherwise no later request would get
	// through.
	pending->isContinuePending = false;
	if (!isHeld())
		SendNotification(Command_Parse_Next_Cmd_And_Continue::ParseNextCmdAndContinue, shouldContinue);
}

void ContinueStory(Facade& facade)
{
	// The block has to go first, as the request does nothing while a reason is set.
	UnblockStoryProxy(facade);
	facade.SendNotification(Command_Validate_And_Continue_Story::TryToContinueStory);
}

void EndStory(Facade& facade)
{
	constexpr auto ended = Command_Parse_Next_Cmd_And_Continue::StoryEnded;
	Get<Proxy_Ink_Story_State>(facade).UpdateState(State::StoryEnd);
	// This block stops further attempts to continue, and the StoryEnd state makes the parsing
	// command return as well.
	SetStoryIsBlockedBySomethingProxy(facade, ended.name);
	facade.SendNotification(ended, true);
}

void Command_Parse_Next_Cmd_And_Continue::Execute(const bool& shouldContinue)
{
	auto& state = Get<Proxy_Ink_Story_State>(facade);
	if (!Get<Mediator_Chapter_Controller>(facade).IsChapterInitialized || state.state().currentState == State::StoryEnd)
		return;
	Ink_Story& story = Get<Proxy_Ink_Story>(facade).story;
	// A player who left at the last line sees it again first.
	if (shouldContinue && !story.CanContinue() && story.CurrentChoices().empty())
		return EndStory(facade);

	bool isFresh = false;
	std::string line = Trim(story.CurrentText());
	// When going on, at least one new line is read, and blank ones are skipped: after "A" come ""
	// and "B", and the loop stops at "B". Without shouldContinue, a current line that isn't empty
	// is kept and shown again.
	while (story.CanContinue() && (line.empty() || (shouldContinue && !isFresh)))
	{
		line = Trim(story.Continue());
		isFresh = true;
	}
	const auto command = ParseStoryLine(line, story.CurrentTags());
	const bool hasChoices = !story.CurrentChoices().empty();
	// A dialogue line or an item choice belongs with its choices, so it is sent again together
	// with them.
	const bool belongsToChoices = command && (command->cmdName() == Data_Dialogue_Line_Cmd::CmdName ||
												 command->cmdName() == VO_Start_Choose_Item_Cmd_Data::CmdName);
	// Any other command before choices runs only once. The choices are shown when it has unblocked the story.
	if (hasChoices && !isFresh && !belongsToChoices)
		return ShowChoices();
	if (!command)
		return SendNotification(Command_Validate_And_Continue_Story::TryToContinueStory);
	state.UpdateStateWithDataAndSetStoryAsNotInteractable(State::Command, command);
	// Follows the command, so that the state ends as Choice and the block bears the name of the
	// choices.
	if (hasChoices && belongsToChoices)
		ShowChoices();
	TellProgress(*command);
}

void Command_Parse_Next_Cmd_And_Continue::ShowChoices() const
{
	std::vector<std::string> texts;
	for (const Ink_Choice& choice : Get<Proxy_Ink_Story>(facade).story.CurrentChoices())
		texts.push_back(choice.text);
	// All choices travel as one command, by the same way as a line's command.
	Get<Proxy_Ink_Story_State>(facade).UpdateStateWithDataAndSetStoryAsNotInteractable(
		State::Choice, ParseStoryChoices(texts, facade));
}

void Command_Parse_Next_Cmd_And_Continue::TellProgress(const ICmdData& command) const
{
	constexpr std::string_view steps[] = {Data_Dialogue_Line_Cmd::CmdName, VO_Open_Closet_Cmd_Data::CmdName,
		Data_Open_Face_Closet_Cmd::CmdName, VO_Open_Hair_Closet_Cmd_Data::CmdName, VO_Show_Item_Cmd_Data::CmdName};
	// Other commands neither synchronize nor refresh the banner.
	if (std::ranges::find(steps, command.cmdName()) == std::end(steps))
		return;
	if (const auto* playing = Find<Proxy_Current_Chapter_Manifest>(facade))
		SendNotification(Config_Synchronization_Request::SynchronizeGameState,
			Config_Synchronization_Request::NotImportant(playing->chapter->GetFullId()));
	SendNotification(Proxy_Ad_Banner::RefreshAdBannerVisibility);
}

Command_Remove_Character_Motion_Or_Typing_Proxy::Command_Remove_Character_Motion_Or_Typing_Proxy(Facade& facade)
	: Command(TextWriter::TypingOrMotionEnded, facade)
{}

void Command_Remove_Character_Motion_Or_Typing_Proxy::Execute()
{
	// By the time the typing ends, something else may block the story, such as the choices sent
	// right after the line. That block isn't this command's to lift.
	if (GetStoryBlockedReasonOrNull(facade) == Data_Dialogue_Line_Cmd::CmdName)
		UnblockStoryProxy(facade);
}
