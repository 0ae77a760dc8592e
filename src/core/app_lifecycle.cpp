/*
 * Quits the program when CloseApplication is sent, which the button's "OnClick" does through the
 * facade.
 */
#include "core/app_lifecycle.h"

#include "platform/device.h"
#include "platform/view.h"

void Command_Close_Application::Execute(const Notification&)
{
	device::Quit();
}

void Button_Close_Application::Parts(View_Parts& parts)
{
	parts.Call("OnClick", [] { Facade::GetInstance().SendNotification(Command_Close_Application::CloseApplication); });
}

static const Component_Class<Button_Close_Application> button;
// Inherits "OnClick" from the button, so it closes the game in the same way.
static const Component_Class<Message_Restart_App> message;
