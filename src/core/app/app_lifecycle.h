#pragma once

#include "core/facade.h"
#include "platform/scene/scene.h"

// How the player leaves the game, and how he comes back.

// What happens to the game as a whole.
struct App
{
	// It starts, or starts anew. A book may be named that opens right after it.
	static constexpr Topic<std::optional<std::string>> Startup{"Startup"};
	// The same from the lobby, without leaving the game. With true, all content is downloaded again.
	static constexpr Topic<bool> ReloadLobby{"Command_Reload_Lobby"};
	// What is on the screen goes, for something else to come.
	static constexpr Topic<> UnloadLobby{"UnloadLobby"};
	static constexpr Topic<> UnloadStory{"UnloadStory"};
	// With true when it has the focus, or when it is paused.
	static constexpr Topic<bool> OnApplicationFocusChanged{"OnApplicationFocusChanged"};
	static constexpr Topic<bool> OnApplicationPauseStatusChanged{"OnApplicationPauseStatusChanged"};
	static constexpr Topic<> OnApplicationQuitStatus{"OnApplicationQuitStatus"};
};

// Measures the time that he stays.
class Command_On_Application_Focus_Changed : public Command<bool>
{
public:
	explicit Command_On_Application_Focus_Changed(Facade& facade) : Command(App::OnApplicationFocusChanged, facade) {}

	void Execute(const bool& isFocused) override;
};

// Opens the page where he gets a newer version: the store's, unless another address is given.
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

// The same in a message that asks for a restart. The message is hidden until somebody shows it.
class Message_Restart_App : public Button_Close_Application
{
public:
	void Created() override { GetNode().SetActive(false); }
};
