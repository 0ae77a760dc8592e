#include "core/app/app_lifecycle.h"

#include "core/time/session_duration.h"
#include "core/time/time_markers.h"
#include "platform/scene/view.h"
#include "start/controller_main.h"

Command_On_Application_Focus_Changed::Command_On_Application_Focus_Changed(Facade& facade)
	: Command_Simple(Controller_Main::OnApplicationFocusChanged, facade)
{}

void Command_On_Application_Focus_Changed::Execute(const Notification& notification)
{
	const bool isFocused = notification.Body<bool>();
	Get<Proxy_Time_Markers>(facade).OnFocusChanged();
	if (auto* session = Find<Proxy_Session_Duration>(facade))
		session->SetFocus(isFocused);
}

void Command_Update_Game::Execute(const Notification& notification)
{
	const std::string address = notification.HasBody() ? notification.Body<std::string>() : "";
	if (address.empty())
		device::OpenStorePage();
	else
		device::OpenAddress(address);
}

void Command_Close_Application::Execute(const Notification&)
{
	device::Quit();
}

void Button_Close_Application::Parts(View_Parts& parts)
{
	parts.Call("OnClick", [] { Facade::GetInstance().SendNotification(Command_Close_Application::CloseApplication); });
}

static const Component_Class<Button_Close_Application> button;
static const Component_Class<Message_Restart_App> message;
