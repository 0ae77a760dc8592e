/*
 * Ends a chapter, whether it was read through or left early. At the story's end, the macro first
 * closes the scene and then writes the progress, while the end screen waits in a task for the next
 * frame, the leaving character and a possible rating. Command_End_Chapter later unloads the story
 * and returns to the lobby. Proxy_Story_Ended links the two: its presence stops the first step
 * from running twice, and its storyIsUnloading flag does the same for leaving.
 */
#include "story/chapter/end_chapter.h"

#include "core/app/app_lifecycle.h"
#include "core/illegal_state.h"
#include "core/lobby_source.h"
#include "core/made_at_start.h"
#include "core/storage/sync_request.h"
#include "core/time/time_server.h"
#include "platform/app/device.h"
#include "platform/services/crash_report.h"
#include "player/playthrough_profile.h"
#include "reports/recommendations.h"
#include "shop/interstitial_ads.h"
#include "shop/piggy_bank.h"
#include "sound/game_sounds.h"
#include "story/chapter/book_completion.h"
#include "story/chapter/neighbours.h"
#include "story/choices/rating.h"
#include "story/scene/ad_banner.h"
#include "story/scene/looks.h"
#include "story/scene/story_scene.h"
#include "ui/window/loading_window.h"

static const Made_At_Start<Command_Chapter_Completed_Macro> chapterCompleted;
static const Made_At_Start<Command_End_Chapter> endChapter;

namespace
{
// For each chapter that is read to its end.
constexpr int reward_diamonds = 2;
constexpr int reward_token = 5;

[[noreturn]] void ThrowExecutedAlready(const char* command)
{
	throw Exception_Illegal_State(Format("Cannot execute command {0} because it was already executed", command));
}
}

Command_Chapter_Completed_Macro::Command_Chapter_Completed_Macro(Facade& facade)
	: Command_Macro(Command_Parse_Next_Cmd_And_Continue::StoryEnded, facade)
{
	// This step throws when the story has already ended. It comes first so that a repeated
	// StoryEnded is caught before progress is written a second time.
	AddSubCommand(std::make_shared<Command_Fade_To_Black_At_The_End_Of_The_Story>(facade));
	AddSubCommand(std::make_shared<Command_Write_Completed_Chapter_Progress>(facade));
}

void Command_Fade_To_Black_At_The_End_Of_The_Story::Execute()
{
	if (facade.HasProxy(Proxy_Story_Ended::Name))
		ThrowExecutedAlready("Command_Fade_To_Black_At_The_End_Of_The_Story");
	facade.RegisterProxy(std::make_shared<Proxy_Story_Ended>(facade));
	facade.RemoveProxy(Proxy_Ad_Banner::Name);
	Get<Closet_Button>(facade).SetClosetButtonInteractable(false);
	Get<Mediator_UI_Story>(facade).uiStory->SetShowTips(false);
	// Only starts the task. The ad and sound steps below don't wait for the character to leave or
	// the rating to be answered.
	RunInScene(facade, ShowEndScreen());
	Get<Proxy_Interstitial_Ads>(facade).LoadInterstitialIfNeeded();
	Get<Mediator_Music_Player>(facade).player->StopAndClear(true);
	Get<Mediator_Audio_Calls_Player>(facade).player->StopAndClear(false);
}

Task<> Command_Fade_To_Black_At_The_End_Of_The_Story::ShowEndScreen() const
{
	// The callback holds a copy of this completion, and setting the copy releases the wait on the
	// original below.
	const Completion left;
	Get<Mediator_UI_Story>(facade).uiStory->HideCurrentCharacterIfPresent([left] { left.Set(); });
	// The end screen needs the progress, which is only written later in this frame. When no character has to leave,
	// nothing else would wait for it.
	co_await NextFrame();
	co_await left.Result();
	co_await AskForRating();
	// Looked up only after the waits, since the player may have left the chapter meanwhile. If the
	// manifest or the screen is gone, nothing is shown.
	const auto* playing = Find<Proxy_Current_Chapter_Manifest>(facade);
	auto* screen = Find<End_Chapter_Screen>(facade);
	if (playing && screen)
		screen->Show(playing->chapter, reward_diamonds, reward_token);
}

Task<> Command_Fade_To_Black_At_The_End_Of_The_Story::AskForRating() const
{
	auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	const auto* playing = Find<Proxy_Current_Chapter_Manifest>(facade);
	auto* panel = Find<Mediator_UI_Rate_Us_Panel>(facade);
	if (!playing || !panel || device::GetPlatform() == device::Platform::iphone ||
		!profile.ShouldShowRateUsWindowAfterChapter(playing->chapter->chapterNumber))
		co_return;
	// Marked as seen before the answer arrives, so leaving while the panel is open still counts.
	profile.SetSeenRateUsWindow();
	const Completion answered;
	panel->Show([answered] { answered.Set(); });
	co_await answered.Result();
}

void Command_Write_Completed_Chapter_Progress::Execute()
{
	// Held by value, because the chapter is still needed for the messages after the progress has
	// moved on.
	const Chapter chapter = Get<Proxy_Current_Chapter_Manifest>(facade).chapter;
	const std::string id = chapter->GetFullId();
	const Lobby_Book book = Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(id);
	if (!book)
		throw Exception_Illegal_State("The lobby has no book " + id + " whose chapter could end");
	// The looks are saved before the progress: if the game is killed in between, the player reads the end once more, in
	// the same clothes.
	KeepLooks(*chapter);
	// MoveOn changes the chapter number, so its result is kept: the book check below could no
	// longer tell from the number alone whether this chapter was the last.
	const bool isLast = MoveOn(book);

	auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	profile.IncreaseTotalChapterPlayed();
	// Read after the increase, so the count includes the chapter that has just ended.
	const int chapters = profile.totalChaptersPlayed();
	SendNotification(VO_Dravo_Recommendations_Custom_Event::CustomEvent,
		VO_Dravo_Recommendations_Custom_Event{
			"total_chapters_played_increased", {{"total_chapters_played", std::to_string(chapters)}}});
	SendNotification(ChaptersPlayedChanged, chapters);
	SendNotification(AnalyticsPlayedThroughChapter, chapter);
	Proxy_Piggy_Bank::Feed(facade, Proxy_Piggy_Bank::RewardType::ChapterFinished);
	if (isLast)
		SendNotification(Command_Check_Book_Completion_Progress::CheckBookCompletionProgress, book);
	SendNotification(
		Config_Synchronization_Request::SynchronizeGameState, Config_Synchronization_Request::Important(id));
}

bool Command_Write_Completed_Chapter_Progress::MoveOn(const Lobby_Book& book) const
{
	auto& progress = book->chapterProgress;
	// With 5 chapters available, ending chapter 4 sets the number to 5 and returns false. Ending
	// chapter 5 leaves the number at 5, sets hasCompleted and returns true.
	const bool isLast = progress.chapterNumber >= book->bookManifest.availableChapters;
	if (isLast)
		progress.hasCompleted = true;
	else
		++progress.chapterNumber;
	progress.hasAlreadyStarted = false;
	progress.EndRead(Get<Proxy_Time_Server>(facade).GetUtcDateNow());
	// Asked after the progress has changed, so that the answer takes this chapter into account.
	if (isLast && Proxy_Loaded_Lobby_Books::IsFullyRead(*book))
		Get<Proxy_Player_Playthrough_Progress>(facade).SetLastFinishedBook(book->GetFullId());
	Get<Proxy_Loaded_Lobby_Books>(facade).UpdateCurrentChapterDataOfBook(*book);
	Utility_Book_Progress::SetChapterProgressFor(book->GetFullId(), progress);
	// The saved state belongs to the chapter that has ended; the next one must not resume from it.
	Utility_Book_Progress::SetStoryStateFor(book->GetFullId(), {}, {});
	return isLast;
}

// The next chapter begins with these looks, even when it is restarted.
void Command_Write_Completed_Chapter_Progress::KeepLooks(const Manifest_Chapter& chapter) const
{
	auto& player = Get<Proxy_Player_Overall_Data>(facade);
	// The outfit comes from GetOutfitAtChapterEnd, unlike the other looks, which are taken as the
	// player wears them now.
	player.SetLastChapterOutfit(GetOutfitAtChapterEnd(facade));
	player.SetLastChapterHaircut(player.playerData().haircut);
	player.SetLastChapterDecorate(player.playerData().decorate);
	player.SetLastChapterBag(player.playerData().bag);
	player.SaveClosetStatusOnNextTime();
	// Comes last, so that the values set above are part of what is saved.
	player.Save(chapter);
}

Command_End_Chapter::Command_End_Chapter(Facade& facade)
	: Command(Command_Parse_Next_Cmd_And_Continue::UnloadStoryAndGoToLobby, facade)
{}

void Command_End_Chapter::Execute(const bool& hasPlayedToTheEnd)
{
	crash_report::Log("Command_End_Chapter");
	Get<Proxy_Lobby_Source>(facade).currentSource = Proxy_Lobby_Source::Source::Book;
	// After a chapter read to its end, the proxy exists already. A player who leaves early gets it
	// here, which marks the story as ended for the rest of the game as well.
	if (!facade.HasProxy(Proxy_Story_Ended::Name))
		facade.RegisterProxy(std::make_shared<Proxy_Story_Ended>(facade));
	facade.RemoveProxy(Proxy_Ad_Banner::Name);
	// The exchange sets the flag and returns its old value: the first call gets false and goes on,
	// a second gets true and throws before anything is unloaded twice.
	if (std::exchange(Get<Proxy_Story_Ended>(facade).storyIsUnloading, true))
		ThrowExecutedAlready("Command_End_Chapter");

	const std::string id = Get<Proxy_Current_Chapter_Manifest>(facade).chapter->GetFullId();
	// A player who leaves early keeps his saved state and can resume from it.
	if (hasPlayedToTheEnd)
		Utility_Book_Progress::SetStoryStateFor(id, {}, {});
	SendNotification(Mediator_Common_Loading_Window::ShowSplashEvent);
	SendNotification(
		Config_Synchronization_Request::SynchronizeGameState, Config_Synchronization_Request::Important(id));
	RunInScene(facade, Leave());
}

Task<> Command_End_Chapter::Leave() const
{
	// The splash screen is drawn first, so that it covers the scene that is removed.
	co_await NextFrame();
	// The chapter may have been unloaded during the frame above. Sending the messages then would
	// unload it and load the lobby once more.
	if (!facade.HasProxy(Proxy_Current_Chapter_Manifest::Name))
		co_return Logger_Orvane::LogWarning(
			"Current state is chapter yet it's unloaded; probably synchronization error");
	SendNotification(App::UnloadStory);
	SendNotification(Way_To_Lobby::InitializeAndLoadLobby);
}
