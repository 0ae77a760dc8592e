#pragma once

#include "core/runner_coroutine.h"

// Frees space on the device, and downloads content again.

// To be called before deleting something that only the content server can bring back. Shows the splash screen and asks
// whether the server answers. When it doesn't, hides the splash screen, tells the player and returns false.
Task<bool> CanDownloadAnew(Facade& facade);

// All content is downloaded again, and the game restarts. Whoever is in a chapter comes back to it.
class Command_Clear_Bundles_Cache_And_Reload_Lobby : public Command<>
{
public:
	static constexpr Topic<> ClearBundlesCacheAndReloadLobby{"ClearBundlesCacheAndReloadLobby"};
	explicit Command_Clear_Bundles_Cache_And_Reload_Lobby(Facade& facade)
		: Command(ClearBundlesCacheAndReloadLobby, facade)
	{}

	void Execute() override { RunInScene(facade, Reload()); }

private:
	Task<> Reload();
	// Saves the chapter and unloads the story. Returns the id of its book, which then opens again.
	std::string LeaveChapter() const;
};

// Removes the bundles of one language. The body is the language's code.
class Command_Delete_Localized_Bundles_From_Cache : public Command<std::string>
{
public:
	static constexpr Topic<std::string> DeleteLocalizedBundles{"DeleteLocalizedBundlesFromCache"};
	explicit Command_Delete_Localized_Bundles_From_Cache(Facade& facade) : Command(DeleteLocalizedBundles, facade) {}

	void Execute(const std::string& language) override;
};
