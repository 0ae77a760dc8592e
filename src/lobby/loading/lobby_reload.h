#pragma once

#include "core/app/app_lifecycle.h"
#include "core/runner_coroutine.h"

// Windows that are removed with the lobby, open or not, and made anew by the next one. They aren't closed, because
// closing some of them would open others. Declare the list beside the windows' code:
//	static const End_With_Lobby end({Mediator_UI_Nes_Promo_Window::Name});
struct End_With_Lobby
{
	End_With_Lobby(std::initializer_list<std::string_view> mediators);
};

// Takes the lobby down: something else is about to take the screen. What every lobby uses again stays.
class Command_Unload_Lobby : public Command<>
{
public:
	explicit Command_Unload_Lobby(Facade& facade) : Command(App::UnloadLobby, facade) {}

	void Execute() override;

private:
	void Remove(const std::vector<std::string_view>& mediators) const;
	void CloseOpenWindows() const;
};

// Restarts the game without leaving it. With true, all content is downloaded again.
class Command_Reload_Lobby : public Command<bool>
{
public:
	explicit Command_Reload_Lobby(Facade& facade) : Command(App::ReloadLobby, facade) {}

	void Execute(const bool& shouldClearBundlesCache) override { RunInScene(facade, Reload(shouldClearBundlesCache)); }

private:
	Task<> Reload(bool shouldClearBundlesCache);
};

// When the player has continued on another phone, reloads the lobby, which then shows that progress. Waits while he
// pays, signs in, reads a message or is asked something.
class Mediator_Catching_Up : public Mediator
{
public:
	explicit Mediator_Catching_Up(Facade& facade);

private:
	bool ShallReload() const;
};
