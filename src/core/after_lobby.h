#pragma once

#include "core/lobby_source.h"
#include "core/runner_coroutine.h"

// What a feature prepares each time that the lobby is loaded, before the player sees it, and again when the broadcasts
// come later than that. It stands beside the feature:
//	static const Before_Lobby preparation("calendar", [](Facade& facade) { Get<Proxy_Calendar>(facade).Initialize(); });
// The books are there by then, and the player's progress is the one of the game server. One that fails is reported, and
// the lobby comes all the same.
class Before_Lobby
{
public:
	using Run = void (*)(Facade& facade);
	Before_Lobby(std::string_view name, Run run);

	static void RunFirst(Facade& facade);
	static void RunOthers(Facade& facade);
};

// Those that must be ready before the books are laid out in it.
extern const std::vector<std::string_view> before_lobby_layout;

// A window that the player sees before all that follows. It stands beside its feature, and says whether it has opened;
// then it calls the others when he has closed it:
//	static const First_In_Lobby sale([](Facade& facade, std::function<void()> others) { ... return true; });
class First_In_Lobby
{
public:
	using Open = bool (*)(Facade& facade, std::function<void()> others);
	explicit First_In_Lobby(Open open);

	static bool OpenOne(Facade& facade, const std::function<void()>& others);
};

// What the game does and says each time the player has come to the lobby, in this order. What isn't named comes last.
extern const std::vector<std::string_view> after_lobby;

// Why he came. Some steps depend on it.
using Lobby_Source = std::optional<Proxy_Lobby_Source::Source>;

// A step stands beside the feature that it belongs to:
//	static const After_Lobby step("wheel_of_fortune", [](Facade& facade, Lobby_Source) -> Task<> { ... });
// The next one waits until it is done.
class After_Lobby
{
public:
	using Run = Task<> (*)(Facade& facade, Lobby_Source source);
	// What a step has to wait for. The others go on meanwhile, and it follows if the player is still in the lobby then.
	using Can_Run = bool (*)(const Facade& facade);
	After_Lobby(std::string_view name, Run run, Can_Run canRun = nullptr);

	// In their order.
	static std::vector<std::string_view> StepNames();
};

// Goes through the steps. One that fails ends the run.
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
