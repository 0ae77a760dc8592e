#pragma once

#include "core/facade.h"
#include "platform/app/async.h"

// Takes the lobby down: something else is about to take the screen. What every lobby uses again stays.
class Command_Unload_Lobby : public Command_Simple
{
public:
	static constexpr char UnloadLobby[] = "UnloadLobby";
	explicit Command_Unload_Lobby(Facade& facade) : Command_Simple(UnloadLobby, facade) {}

	void Execute(const Notification&) override;

private:
	void Remove(std::initializer_list<std::string_view> mediators) const;
	void Close(std::initializer_list<std::string_view> mediators) const;
	void CloseOpenWindows() const;
};

// Starts the game anew without leaving it. With true, all content is downloaded again.
class Command_Reload_Lobby : public Command_Simple
{
public:
	static constexpr char Name[] = "Command_Reload_Lobby";
	explicit Command_Reload_Lobby(Facade& facade) : Command_Simple(Name, facade) {}

	void Execute(const Notification& notification) override;

private:
	Task<> Reload(bool shouldClearBundlesCache);
};
