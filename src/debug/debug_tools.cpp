/*
 * Defines the developer's controls for stories and test faults, and lets a story continue without
 * taps. InitDebugClasses() registers the mediator, applies earlier choices again and waits for the
 * launch parameters before it places the ribbon and the button. The switch sets autoContinue in
 * Mediator_Debug, and the handlers for the one-second tick and for two story events read it.
 */
#include "debug/debug_tools.h"

#include "books/loaded_books.h"
#include "core/app/app_lifecycle.h"
#include "core/app/game_state.h"
#include "core/debug_controls.h"
#include "core/logger.h"
#include "core/runner_coroutine.h"
#include "core/time/main_loop.h"
#include "debug/chapter_reader.h"
#include "debug/debug_window.h"
#include "debug/game_time.h"
#include "debug/launch_parameters.h"
#include "debug/tools_log.h"
#include "lobby/preview/reset_book.h"
#include "onboarding/soft_start.h"
#include "onboarding/soft_start_window.h"
#include "platform/app/clock.h"
#include "story/chapter/end_chapter.h"
#include "story/reader/playback.h"
#include "story/reader/story_block.h"
#include "ui/widgets/text_writer.h"

namespace
{
constexpr int story_speed = 5;

// The book that the player reads, or whose preview he has opened.
Lobby_Book FindBook(const Facade& facade)
{
	const auto* playing = Find<Proxy_Current_Chapter_Manifest>(facade);
	const auto* previewed = Find<Proxy_Currently_Previewing_Book>(facade);
	// The chapter being played wins over a previewed one. With neither, the result is a null book.
	const Chapter chapter = playing ? playing->chapter : previewed ? previewed->chapterManifest : nullptr;
	return chapter ? Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(chapter->GetFullId()) : nullptr;
}

std::vector<std::string> GetChapters(const Facade& facade)
{
	const Lobby_Book book = FindBook(facade);
	if (!book)
		return {"Open a book to choose a chapter"};
	// The title takes index 0, so the index of each further entry is its chapter number.
	std::vector<std::string> chapters = {"Play a chapter of " + book->GetFullId()};
	for (int number = 1; number <= book->bookManifest.availableChapters; ++number)
		chapters.push_back(std::to_string(number));
	return chapters;
}

void PlayFromItsBeginning(Facade& facade, int chapterNumber)
{
	// The book is fetched before the story is unloaded, because FindBook() depends on the chapter
	// being played or previewed. Without a book, GetChapters() offers no chapter number.
	const Lobby_Book book = FindBook(facade);
	CloseWindows(facade, {Mediator_Debug_Settings_Window::Name});
	// A chapter that is still open would be saved over the new beginning.
	facade.SendNotification(App::UnloadStory);
	facade.RegisterProxy(std::make_shared<Proxy_Currently_Previewing_Book>(book->chapterManifest, facade));
	facade.SendNotification(Command_Reset_Chapter::OnChapterResetPressed, chapterNumber);
	// Without a number, GoToChapter() takes the chapter from the book's progress, so the reset has
	// to come first.
	GoToChapter(facade, book->GetFullId());
}

void EndChapter(Facade& facade)
{
	if (Get<Proxy_Current_Game_State>(facade).IsChapter() && !facade.HasProxy(Proxy_Story_Ended::Name))
		EndStory(facade);
}

[[noreturn]] void Crash()
{
	throw std::runtime_error("Test exception. Please ignore.");
}

Task<> CrashLater()
{
	// Unscaled, because the open tools set the time scale to 0 and a scaled second would not pass.
	co_await WaitUnscaled(1);
	Crash();
}

// Its chosen index is always 0, so ChooseAgain() passes over it and no chapter starts by itself at
// launch.
const Debug_Choice chapter("Story", GetChapters, [] { return 0; }, PlayFromItsBeginning);
const Debug_Switch autoContinue(
	"Story", "Goes on by itself", [](const Facade& facade) { return Get<Mediator_Debug>(facade).autoContinue; },
	[](Facade& facade, bool isOn) { Get<Mediator_Debug>(facade).autoContinue = isOn; });
const Debug_Way_Out end("Story", "End the chapter", EndChapter);

const Debug_Button error("Faults", "Error", [](Facade&) { Logger_Orvane::LogError("Test error. Please ignore."); });
const Debug_Button crash("Faults", "Crash", [](Facade&) { Crash(); });
const Debug_Button crashLater("Faults", "Crash later", [](Facade& facade) { RunInScene(facade, CrashLater()); });

// Applies the choices of earlier runs again.
void ChooseAgain(Facade& facade)
{
	for (const auto& [title, controls] : Debug_Controls::All())
		for (const auto& choice : controls.choices)
			if (const int chosen = choice.chosen())
				choice.choose(facade, chosen);
}
}

Task<> InitDebugClasses(Node debugCanvas, Facade& facade)
{
	facade.RegisterProxy(std::make_shared<Proxy_Remote_Log>(facade));
	// Comes before the choices and the window, since the "Goes on by itself" switch reads and sets
	// a field of this mediator.
	facade.RegisterMediator(std::make_shared<Mediator_Debug>(facade));
	RestoreTimeOffset(facade);
	ChooseAgain(facade);
	co_await ShowLaunchParameters(facade);
	PlaceWindow(facade, LoadTemplate("UIRibbon_Time_Offset"), debugCanvas, false);
	PlaceWindow(facade, LoadTemplate("UIDebug_Button"), debugCanvas, true);
}

Mediator_Debug::Mediator_Debug(Facade& facade) : Mediator(Name, facade)
{
	Hear(Command_Ticker::OneSecondHasPassed, [this] { OnOneSecondHasPassed(); });
	Hear(TextWriter::TypingOrMotionEnded, [this] {
		if (autoContinue && IsInStory())
			SendNotification(Mediator_UI_Soft_Start_Window::TryContinueSoftStartStory);
	});
	// Reacts as soon as the blocking key changes, instead of waiting for the next tick.
	Hear(Proxy_Something_Is_Blocking_Further_Progress::OnStoryBlockedKeyChanged, [this](const std::string&) {
		if (autoContinue)
			SendNotification(Command_Validate_And_Continue_Story::TryToContinueStory);
	});
}

void Mediator_Debug::OnRemove()
{
	// Both settings live outside this mediator and would outlast it.
	TextWriter::SetDebugFastWrite(false);
	SetTimeScale(1);
}

void Mediator_Debug::OnOneSecondHasPassed() const
{
	// The switch changes only autoContinue, so the flag is passed on here with each tick.
	TextWriter::SetDebugFastWrite(autoContinue);
	// The tools are open and stop the game.
	if (TimeScale() == 0)
		return;
	if (autoContinue)
	{
		SendNotification(Command_Validate_And_Continue_Story::TryToContinueStory);
		SendNotification(Mediator_UI_Soft_Start_Window::TryContinueSoftStartStory);
	}
	// Goes back to 1 when the story is left or the switch is turned off. Without the check for 0
	// above, this would start the game again behind the open tools.
	SetTimeScale(autoContinue && IsInStory() ? story_speed : 1);
}

bool Mediator_Debug::IsInStory() const
{
	const auto& state = Get<Proxy_Current_Game_State>(facade);
	// The soft start is a story that runs while the game state is still the lobby.
	return state.IsChapter() || (state.IsLobby() && Get<Proxy_Soft_Start>(facade).IsInProgress());
}
