#pragma once

#include "books/book_progress.h"
#include "books/chapter_manifest.h"

// Begins the chapter that was loaded, or goes on where the player left it.
class Command_Initialize_Loaded_Chapter : public Command<>
{
public:
	static constexpr Topic<> InitializeLoadedBook{"InitializeLoadedBook"};
	explicit Command_Initialize_Loaded_Chapter(Facade& facade) : Command(InitializeLoadedBook, facade) {}

	void Execute() override;

private:
	// Returns false when no state is saved, or when the chapter can't resume from it; that state is then deleted.
	bool RestoreStory(const Manifest_Chapter& chapter) const;
	bool FitsTo(const Manifest_Chapter& chapter, const VO_Story_State_Json_Data& saved) const;
	void RestoreScene(const VO_Current_Chapter_Custom_State& saved) const;
	void Begin(bool shouldContinue) const;
};
