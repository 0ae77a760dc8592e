#pragma once

#include "story/reader/playback.h"

// Fades from the story's music to another track, while the story goes on.
class Command_Play_Music : public Story_Command<VO_Play_Music_Cmd_Data>
{
public:
	using Story_Command::Story_Command;
	void Execute(const VO_Play_Music_Cmd_Data& data) override;
};
