/*
 * Turns notifications about the program's focus, updating and closing into calls to the platform
 * and the time proxies. A click on the button reaches device::Quit by way of the facade: "OnClick"
 * sends CloseApplication, and the command that listens for it quits.
 */
#include "core/app/app_lifecycle.h"

#include "core/made_at_start.h"
#include "core/time/session_duration.h"
#include "core/time/time_markers.h"
#include "platform/app/device.h"
#include "platform/scene/view.h"

static const Made_At_Start<Command_On_Application_Focus_Changed> focusChanged;
static const Made_At_Start<Command_Update_Game> updateGame;
static const Made_At_Start<Command_Close_Application> closeApplication;

void Command_On_Application_Focus_Changed::Execute(const bool& isFocused)
{
	Get<Proxy_Time_Markers>(facade).OnFocusChanged();
	// The time markers are fetched with Get, but the session proxy is looked up with Find, because
	// this command must also work where it isn't registered.
	if (auto* session = Find<Proxy_Session_Duration>(facade))
		session->SetFocus(isFocused);
}

void Command_Update_Game::Execute(const std::string& address)
{
	if (address.empty())
		device::OpenStorePage();
	else
		device::OpenAddress(address);
}

void Command_Close_Application::Execute()
{
	device::Quit();
}

void Button_Close_Application::Parts(View_Parts& parts)
{
	parts.Call("OnClick", [] { Facade::GetInstance().SendNotification(Command_Close_Application::CloseApplication); });
}

static const Component_Class<Button_Close_Application> button;
// The message needs its own registration, but inherits "OnClick" from the button.
static const Component_Class<Message_Restart_App> message;
