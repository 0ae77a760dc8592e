/*
 * Checks that the stack of full-screen windows leaves only its topmost window active and shows the
 * lobby when it is empty. Full_Window tells the stack of its coming and going through Open and
 * Leave, and writes the calls it gets back to `heard`.
 */
#include "lobby/pages/full_screen_windows.h"

#include "lobby/pages/lobby_window.h"
#include "window_test.h"

using testing::ElementsAre;

namespace
{
struct Full_Window : Mediator_UI_Window
{
	Full_Window(std::string name, std::vector<std::string>& calls, Facade& facade)
		: Mediator_UI_Window(std::move(name), facade), calls(calls)
	{}
	void Close(std::function<void()>) override {}
	void SetWindowActive(bool active) override { calls.push_back((active ? "show " : "hide ") + mediatorName); }
	void Open() { TellFullScreenShown(); }
	void Leave() { TellFullScreenHidden(); }

	std::vector<std::string>& calls;
};
}

TEST_F(Window_Test, OnlyTheTopmostFullScreenWindowIsActive)
{
	auto& lobby = Place<Mediator_Lobby_Window>("UILobby");
	facade.RegisterMediator(std::make_shared<Mediator_Full_Screen_Lobby_Windows_Stack>(facade));
	lobby.Show();
	const auto isLobbySeen = [] { return bool(SceneRoot().GetDown<Window_UI_Lobby>()); };
	const auto group = std::make_shared<Full_Window>("group", heard, facade);
	const auto preview = std::make_shared<Full_Window>("preview", heard, facade);
	const auto calls = [this] { return std::exchange(heard, {}); };

	group->Open();
	EXPECT_FALSE(isLobbySeen());
	preview->Open();
	// Opening the top window again changes nothing. Nor is a newly opened window told to show
	// itself, so "hide group" is the only call.
	preview->Open();
	EXPECT_THAT(calls(), ElementsAre("hide group"));
	group->Open();
	EXPECT_THAT(calls(), ElementsAre("hide preview", "show group")) << "it comes back from below";
	preview->Open();
	calls();
	preview->Leave();
	EXPECT_THAT(calls(), ElementsAre("show group"));
	EXPECT_FALSE(isLobbySeen());
	group->Leave();
	EXPECT_TRUE(isLobbySeen());

	group->Open();
	// Removing the stack hides the window that is still open. Nothing else was heard since the
	// last check, so the last window's leaving made no call either.
	facade.RemoveMediator(Mediator_Full_Screen_Lobby_Windows_Stack::Name);
	EXPECT_THAT(calls(), ElementsAre("hide group"));
}
