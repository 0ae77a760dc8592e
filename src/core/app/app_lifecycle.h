#pragma once

#include "core/facade.h"
#include "platform/scene/scene.h"

// How the player leaves the game, and how he comes back.

// Notifications about the game as a whole.
struct App
{
	// The game starts or restarts. The body may name a book that opens right afterwards.
	static constexpr Topic<std::optional<std::string>> Startup{"Startup"};
	// Restarts the game from the lobby, without leaving the program. With true, all content is downloaded again, if the
	// server can be reached.
	static constexpr Topic<bool> ReloadLobby{"Command_Reload_Lobby"};
	// The lobby or the story is removed from the screen, to make room for something else.
	static constexpr Topic<> UnloadLobby{"UnloadLobby"};
	static constexpr Topic<> UnloadStory{"UnloadStory"};
	// The body is true when the game gets the focus, or when it is paused.
	static constexpr Topic<bool> OnApplicationFocusChanged{"OnApplicationFocusChanged"};
	static constexpr Topic<bool> OnApplicationPauseStatusChanged{"OnApplicationPauseStatusChanged"};
	static constexpr Topic<> OnApplicationQuitStatus{"OnApplicationQuitStatus"};
};

// Measures how long the player stays in the game.
class Command_On_Application_Focus_Changed : public Command<bool>
{
public:
	explicit Command_On_Application_Focus_Changed(Facade& facade) : Command(App::OnApplicationFocusChanged, facade) {}

	void Execute(const bool& isFocused) override;
};

// Opens the page where the player gets a newer version: the given address, or the store's page when it is empty.
class Command_Update_Game : public Command<std::string>
{
public:
	static constexpr Topic<std::string> UpdateGame{"Command_Update_Game"};
	explicit Command_Update_Game(Facade& facade) : Command(UpdateGame, facade) {}

	void Execute(const std::string& address) override;
};

class Command_Close_Application : public Command<>
{
public:
	static constexpr Topic<> CloseApplication{"CloseApplication"};
	explicit Command_Close_Application(Facade& facade) : Command(CloseApplication, facade) {}

	void Execute() override;
};

// Lets a control of a view close the game:
//   Button { classes: ["Button_Close_Application"]; onClicked: call("OnClick") }
class Button_Close_Application : public Component
{
public:
	void Parts(View_Parts& parts) override;
};

// The same for a message that asks the player to restart. The message is hidden at first.
class Message_Restart_App : public Button_Close_Application
{
public:
	void Created() override { GetNode().SetActive(false); }
};
