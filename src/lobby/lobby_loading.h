#pragma once

#include "core/runner_coroutine.h"

// The windows that each lobby needs, in the order in which they are loaded and lie on each other. Those that are still
// to be built are named as well.
extern const std::vector<std::string_view> lobby_windows;

// Builds the lobby: at the start of the game, after a chapter and after a reload.
class Command_Initialize_And_Load_Lobby : public Command<>
{
public:
	static constexpr Topic<> InitializeAndLoadLobby{"InitializeAndLoadLobby"};
	explicit Command_Initialize_And_Load_Lobby(Facade& facade) : Command(InitializeAndLoadLobby, facade) {}

	void Execute() override { RunInScene(facade, Load()); }

private:
	Task<> Load();
	Task<> InitializeLobby();
	void CompleteLoading() const;
};

// Decides what the player sees first once the lobby is complete.
class Command_On_Lobby_Loading_Completed : public Command<>
{
public:
	explicit Command_On_Lobby_Loading_Completed(Facade& facade);

	void Execute() override;

private:
	void StartupNormally() const;
};
