/*
 * Changes the track, announces its name for the chapter's custom state and lets the story go on at
 * once.
 */
#include "story/scene/story_music.h"

#include "core/made_at_start.h"
#include "sound/game_sounds.h"
#include "story/chapter/chapter_state.h"

static const Made_At_Start<Command_Play_Music> playMusic;

void Command_Play_Music::Execute(const VO_Play_Music_Cmd_Data& data)
{
	Get<Mediator_Music_Player>(facade).player->ChangeClip(data.trackName, {}, {}, true);
	SendNotification(Command_Save_Current_Music_Track_To_Custom_State::StoryMusicTrackChanged, data.trackName);
	Continue();
}
