#pragma once

#include "core/lobby_source.h"
#include "core/runner_coroutine.h"

// A step that a feature runs each time the lobby is loaded, before the player sees it, and again when the broadcasts
// arrive later than that. It is defined beside the feature:
//	static const Before_Lobby preparation("calendar", [](Facade& facade) { Get<Proxy_Calendar>(facade).Initialize(); });
// When a step runs, the books are loaded and the player's progress is synchronized with the game server. A step that
// fails is reported, and the lobby opens all the same.
class Before_Lobby
{
public:
	using Run = void (*)(Facade& facade);
	Before_Lobby(std::string_view name, Run run);

	static void RunFirst(Facade& facade);
	static void RunOthers(Facade& facade);
};

// The names of the steps that run first, before the books are laid out in the lobby.
extern const std::vector<std::string_view> before_lobby_layout;

// A window that opens before the After_Lobby steps run. It is defined beside its feature. The function returns true if
// it opens the window, and must then call `others`, which starts the steps, when the player has closed it:
//	static const First_In_Lobby sale([](Facade& facade, std::function<void()> others) { ... return true; });
class First_In_Lobby
{
public:
	using Open = bool (*)(Facade& facade, std::function<void()> others);
	explicit First_In_Lobby(Open open);

	static bool OpenOne(Facade& facade, const std::function<void()>& others);
};

// The names of the After_Lobby steps in the order in which they run. Steps that aren't named here run last.
extern const std::vector<std::string_view> after_lobby;

// Why the player came to the lobby. Some steps depend on it.
using Lobby_Source = std::optional<Proxy_Lobby_Source::Source>;

// A step that runs each time the player has come to the lobby. It is defined beside its feature:
//	static const After_Lobby step("wheel_of_fortune", [](Facade& facade, Lobby_Source) -> Task<> { ... });
// The next step starts when this one is done.
class After_Lobby
{
public:
	using Run = Task<> (*)(Facade& facade, Lobby_Source source);
	// Whether the step can run already. If not, the other steps run first, and this one runs later, if the player is
	// still in the lobby then.
	using Can_Run = bool (*)(const Facade& facade);
	After_Lobby(std::string_view name, Run run, Can_Run canRun = nullptr);

	// In the order in which they run.
	static std::vector<std::string_view> StepNames();
};

// Runs the After_Lobby steps. A step that fails ends the run.
class Command_Lobby_Shown_After_Launch_Or_Chapter : public Command<>
{
public:
	static constexpr Topic<> LobbyShown{"Command_Lobby_Shown_After_Launch_Or_Chapter"};
	explicit Command_Lobby_Shown_After_Launch_Or_Chapter(Facade& facade) : Command(LobbyShown, facade) {}

	void Execute() override;

private:
	Task<> Run(Cancel_Token nextVisit);

	Cancel_Source visit;
};
