#pragma once

#include "core/facade.h"
#include "platform/scene/scene.h"

// How the player leaves the game, and how he comes back.

// Measures the time that he stays.
class Command_On_Application_Focus_Changed : public Command_Simple
{
public:
	explicit Command_On_Application_Focus_Changed(Facade& facade);

	void Execute(const Notification& notification) override;
};

// Opens the page where he gets a newer version: the store's, unless the body is another address.
class Command_Update_Game : public Command_Simple
{
public:
	static constexpr char Name[] = "Command_Update_Game";
	explicit Command_Update_Game(Facade& facade) : Command_Simple(Name, facade) {}

	void Execute(const Notification& notification) override;
};

class Command_Close_Application : public Command_Simple
{
public:
	static constexpr char CloseApplication[] = "CloseApplication";
	explicit Command_Close_Application(Facade& facade) : Command_Simple(CloseApplication, facade) {}

	void Execute(const Notification&) override;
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
