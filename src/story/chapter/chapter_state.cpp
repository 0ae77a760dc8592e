/*
 * Keeps the scene around the story in memory and writes it to the saved progress. Messages about a
 * new background or music track update the proxy at once, while SaveLine stores the proxy's data
 * together with the story's state, so both describe the same moment. Begin_chapter reads them back
 * when the chapter is resumed.
 */
#include "story/chapter/chapter_state.h"

#include "books/loaded_books.h"
#include "core/made_at_start.h"
#include "core/time/time_server.h"
#include "story/reader/ink_story.h"
#include "story/reader/player_data.h"

static const Made_At_Start<Command_Save_Current_beijing_To_Custom_State> backgroundChanged;
static const Made_At_Start<Command_Save_Current_Music_Track_To_Custom_State> musicChanged;
static const Made_At_Start<Command_Save_Chapter_Progress> saveProgress;
static const Made_At_Start<Command_Save_chapter_ReadTime> saveReadTime;

void Proxy_Current_Chapter_Custom_State::SetChoiceTimer(float duration, int defaultIndex)
{
	// The three fields are written directly rather than through Set, so no CurrentDataUpdated is
	// sent.
	data.isChoiceTimerActive = true;
	data.choiceTimerDuration = duration;
	data.choiceTimerDefaultIndex = defaultIndex;
}

void Proxy_Current_Chapter_Custom_State::ResetChoiceTimer()
{
	data.isChoiceTimerActive = false;
	data.choiceTimerDuration = 0;
	data.choiceTimerDefaultIndex = 0;
}

void Command_Save_Current_beijing_To_Custom_State::Execute(const std::string& backgroundName)
{
	Get<Proxy_Current_Chapter_Custom_State>(facade).SetBackground(backgroundName);
}

void Command_Save_Current_Music_Track_To_Custom_State::Execute(const std::string& trackName)
{
	Get<Proxy_Current_Chapter_Custom_State>(facade).SetMusicTrack(trackName);
}

void Command_Save_Chapter_Progress::Execute()
{
	// The player's data and the line are saved separately; SaveLine alone leaves the former as it
	// was.
	Get<Proxy_Player_Overall_Data>(facade).Save(*Get<Proxy_Current_Chapter_Manifest>(facade).chapter);
	SaveLine(facade);
}

void Command_Save_Chapter_Progress::SaveLine(const Facade& facade)
{
	const Manifest_Chapter& chapter = *Get<Proxy_Current_Chapter_Manifest>(facade).chapter;
	const auto info = Get<Proxy_Loaded_Localized_Chapters_Info>(facade).GetForBookAndChapterNumber(
		chapter.GetFullId(), chapter.chapterNumber);
	// Version and language are stored for FitsTo, which compares them before the state is used
	// again. An empty language switches that comparison off.
	Utility_Book_Progress::SetStoryStateFor(chapter.GetFullId(),
		VO_Story_State_Json_Data{
			Get<Proxy_Ink_Story>(facade).savableStateJson, chapter.version, info ? info->language : ""},
		Get<Proxy_Current_Chapter_Custom_State>(facade).customData());
}

void Command_Save_chapter_ReadTime::Execute()
{
	const std::string id = Get<Proxy_Current_Chapter_Manifest>(facade).chapter->GetFullId();
	const auto book = Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(id);
	if (!book)
		return;
	// Updates the lobby's own record of the book, then stores that same record, so both agree.
	book->chapterProgress.EndRead(Get<Proxy_Time_Server>(facade).GetUtcDateNow());
	Utility_Book_Progress::SetChapterProgressFor(id, book->chapterProgress);
}
