#include "ui/messages/custom_message.h"

#include "assets/localization.h"
#include "core/app/build_info.h"
#include "core/app/user_id.h"
#include "platform/app/clock.h"
#include "platform/scene/view.h"

static const Window_Class<Window_Custom_Message, Mediator_Custom_Message_Window> registered;

void Window_Custom_Message::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("titleText", titleText);
	parts("messageText", messageText);
	parts("info", info);
	parts("infoText", infoText);
	parts("positiveButtonText", positiveButtonText);
	parts("negativeButton", negativeButton);
	parts("sealIcon", iconImage);
	parts.Value("messageIconDefault", messageIconDefault);
	parts.Value("messageIconBook", messageIconBook);
	parts.Value("messageIconChapter", messageIconChapter);
	parts.Call("OnPositiveButtonPressed", [this] { mediator->CloseAsPositive(); });
	parts.Call("OnNegativeButtonPressed", [this] { mediator->CloseAsNegative(); });
	parts.Call("CopyAccountId", [this] { device::CopyToClipboard(mediator->GetUserInfor()); });
}

void Window_Custom_Message::Show()
{
	// Opens the window anew, so that the second tap of a double tap on the previous message doesn't answer this one.
	GetNode().SetActive(false);
	closableWindow->FadeIn();
	GetNode().MoveToFront();
}

void Window_Custom_Message::SetIcon(CustomMessageIcon icon) const
{
	const std::string& name = icon == CustomMessageIcon::Book      ? messageIconBook
							  : icon == CustomMessageIcon::Chapter ? messageIconChapter
																   : messageIconDefault;
	for (const Image& image : iconImage)
		image.SetPicture(LoadPicture(name));
}

Mediator_Custom_Message_Window::Mediator_Custom_Message_Window(Window_Custom_Message& window, Facade& facade)
	: Mediator_UI_Window(Name, facade), Window(&window)
{}

void Mediator_Custom_Message_Window::ShowMessage(Custom_Message message)
{
	shown = std::move(message);
	Window->messageText.SetText(shown.message);
	Window->titleText.SetText(shown.header.empty() ? ToLocalized("#warning", facade) : shown.header);
	Window->info.SetActive(shown.canShowInfoMessage);
	if (shown.canShowInfoMessage)
		Window->infoText.SetText(GetInfoAboutDevice());
	Window->positiveButtonText.SetText(shown.positiveText);
	Window->negativeButton.SetActive(shown.canCloseAsNegative);
	Window->Show();
}

void Mediator_Custom_Message_Window::ShowLocalizedMessage(Custom_Message message)
{
	message.message = ToLocalized(message.message, facade);
	message.positiveText = ToLocalized(message.positiveText, facade);
	if (!message.header.empty())
		message.header = ToLocalized(message.header, facade);
	ShowMessage(std::move(message));
}

Task<bool> Mediator_Custom_Message_Window::ShowMessageAsync(Custom_Message message)
{
	const Completion<bool> answer;
	message.closeAction = [answer](bool isPositive) { answer.Set(isPositive); };
	ShowMessage(std::move(message));
	return answer.Result();
}

void Mediator_Custom_Message_Window::CloseAsPositive()
{
	Answer(true);
}

void Mediator_Custom_Message_Window::CloseAsNegative()
{
	if (shown.canCloseAsNegative)
		Answer(false);
}

void Mediator_Custom_Message_Window::ForceHideWindow() const
{
	Window->Hide();
}

void Mediator_Custom_Message_Window::Answer(bool isPositive)
{
	Window->Hide();
	// A copy, because the answer may open the next message.
	if (const auto closeAction = shown.closeAction)
		closeAction(isPositive);
}

std::string Mediator_Custom_Message_Window::GetUserInfor() const
try
{
	std::string data = Get<Players_Description>(facade).GetGDPRData(true);
	// Leaves out the player's sign-in name, as in "GUserId: Ada". Where signing in takes no password, it would let
	// others into the account.
	if (const std::size_t name = data.find("UserId: "); name != data.npos)
	{
		const std::size_t line = data.rfind('\n', name) + 1;
		data.erase(line, data.find('\n', name) + 1 - line);
	}
	return data;
}
catch (const std::exception&)
{
	// The game has failed so early that there is no model of the player's data yet.
	return GetInfoAboutDevice();
}

std::string Mediator_Custom_Message_Window::GetInfoAboutDevice() const
{
	// Players show this to anybody who may help, so nothing here lets others into the account.
	const std::string device = Format("Time: {0}, Platform: {1}, Version: {2}",
		DeviceNow().ToText("dd.MM.yyyy HH:mm:ss"), GetApplicationPlatformString(), device::AppVersion());
	const std::string player = UidController::Id();
	return player.empty() ? device : device + " \n UID: " + player;
}
