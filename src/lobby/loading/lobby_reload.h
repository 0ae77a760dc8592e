#pragma once

#include "core/runner_coroutine.h"

// Takes the lobby down: something else is about to take the screen. What every lobby uses again stays.
class Command_Unload_Lobby : public Command<>
{
public:
	static constexpr Topic<> UnloadLobby{"UnloadLobby"};
	explicit Command_Unload_Lobby(Facade& facade) : Command(UnloadLobby, facade) {}

	void Execute() override;

private:
	void Remove(std::initializer_list<std::string_view> mediators) const;
	void CloseOpenWindows() const;
};

// Starts the game anew without leaving it. With true, all content is downloaded again.
class Command_Reload_Lobby : public Command<bool>
{
public:
	static constexpr Topic<bool> ReloadLobby{"Command_Reload_Lobby"};
	explicit Command_Reload_Lobby(Facade& facade) : Command(ReloadLobby, facade) {}

	void Execute(const bool& shouldClearBundlesCache) override { RunInScene(facade, Reload(shouldClearBundlesCache)); }

private:
	Task<> Reload(bool shouldClearBundlesCache);
};
