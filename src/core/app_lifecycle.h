#pragma once

#include "core/facade.h"
#include "platform/scene.h"

// How the player leaves the game.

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
