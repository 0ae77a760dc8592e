#pragma once

#include "books/chapter_manifest.h"
#include "core/app/app_lifecycle.h"
#include "core/runner_coroutine.h"

// Takes the chapter off the screen, with all that was loaded for it. Whoever sends it loads the lobby or another
// chapter next.
class Command_Unload_Story : public Command<>
{
public:
	explicit Command_Unload_Story(Facade& facade) : Command(App::UnloadStory, facade) {}

	void Execute() override;

private:
	void RemoveScene() const;
};

// Starts the chapter again. With true, all that it needs is downloaded again.
class Command_Reload_Current_Chapter : public Command<bool>
{
public:
	static constexpr Topic<bool> ReloadCurrentChapter{"Command_Reload_Current_Chapter"};
	explicit Command_Reload_Current_Chapter(Facade& facade) : Command(ReloadCurrentChapter, facade) {}

	void Execute(const bool& shouldClearBundlesCache) override { RunInScene(facade, Reload(shouldClearBundlesCache)); }

private:
	Task<> Reload(bool shouldClearBundlesCache);
	Chapter GetChapter() const;
};
