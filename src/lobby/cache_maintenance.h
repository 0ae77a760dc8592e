#pragma once

#include "core/facade.h"
#include "platform/app/async.h"

// Makes room on the device, and gets content anew.

// All bundles will be downloaded again when they are needed. Those that are open stay usable.
class Command_Clear_Bundles_Cache : public Command_Simple
{
public:
	static constexpr char ClearBundlesCache[] = "ClearBundlesCache";
	explicit Command_Clear_Bundles_Cache(Facade& facade) : Command_Simple(ClearBundlesCache, facade) {}

	void Execute(const Notification&) override;
};

// The same, and the game starts anew.
class Command_Clear_Bundles_Cache_And_Reload_Lobby : public Command_Simple
{
public:
	static constexpr char ClearBundlesCacheAndReloadLobby[] = "ClearBundlesCacheAndReloadLobby";
	explicit Command_Clear_Bundles_Cache_And_Reload_Lobby(Facade& facade)
		: Command_Simple(ClearBundlesCacheAndReloadLobby, facade)
	{}

	void Execute(const Notification&) override { Forget(Reload()); }

private:
	Task<> Reload();
};

// Removes what is there in one language only. The body is its code.
class Command_Delete_Localized_Bundles_From_Cache : public Command_Simple
{
public:
	static constexpr char Name[] = "DeleteLocalizedBundlesFromCache";
	explicit Command_Delete_Localized_Bundles_From_Cache(Facade& facade) : Command_Simple(Name, facade) {}

	void Execute(const Notification& notification) override;

private:
	void DeleteBooks(const std::string& bookListBundle, const std::string& language) const;
};
