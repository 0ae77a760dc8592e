#pragma once

#include "core/runner_coroutine.h"

// Makes room on the device, and gets content anew.

// Before something is deleted that only the content server can bring back: asks, behind the splash screen, whether it
// answers. When it doesn't, the player is told, and is back where he was.
Task<bool> CanDownloadAnew(Facade& facade);

// All content is downloaded again, and the game starts anew. Whoever is in a chapter comes back to it.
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
	// Saves it, and gives the book that opens again.
	std::string LeaveChapter() const;
};

// Removes what is there in one language only. The body is its code.
class Command_Delete_Localized_Bundles_From_Cache : public Command<std::string>
{
public:
	static constexpr Topic<std::string> DeleteLocalizedBundles{"DeleteLocalizedBundlesFromCache"};
	explicit Command_Delete_Localized_Bundles_From_Cache(Facade& facade) : Command(DeleteLocalizedBundles, facade) {}

	void Execute(const std::string& language) override;
};
