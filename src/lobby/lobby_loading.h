#pragma once

#include "ui/window/window_loader.h"

// The windows that each lobby needs, in the order in which they are loaded and lie on each other.
extern const std::vector<Window_Entry> lobby_windows;

// Builds the lobby: at the start of the game, after a chapter and after a reload.
class Command_Initialize_And_Load_Lobby : public Command_Simple
{
public:
	static constexpr char InitializeAndLoadLobby[] = "InitializeAndLoadLobby";
	explicit Command_Initialize_And_Load_Lobby(Facade& facade) : Command_Simple(InitializeAndLoadLobby, facade) {}

	void Execute(const Notification&) override { Forget(Load()); }

private:
	Task<> Load();
	Task<> InitializeLobby();
	void CompleteLoading() const;
};

// Decides what the player sees first once the lobby is complete.
class Command_On_Lobby_Loading_Completed : public Command_Simple
{
public:
	explicit Command_On_Lobby_Loading_Completed(Facade& facade);

	void Execute(const Notification&) override;

private:
	void StartupNormally() const;
};
