/*
 * Shows a window with a title and a message. The view makes its mediator in GetMediator and keeps
 * only a plain pointer to it, so the returned shared pointer must be held for as long as
 * CloseAsNegative can be called.
 */
#include "ui/custom_content.h"

#include "platform/view.h"

static const Component_Class<Window_Custom_Content> registered;

void Window_Custom_Content::Parts(View_Parts& parts)
{
	UIWindow::Parts(parts);
	parts("titleText", titleText);
	parts("messageText", messageText);
	parts.Call("CloseAsNegative", [this] { mediator->CloseAsNegative(); });
}

std::shared_ptr<Mediator> Window_Custom_Content::GetMediator(Facade& facade)
{
	const auto made = std::make_shared<Mediator_Custom_Content_Window>(*this, facade);
	mediator = made.get();
	return made;
}

void Mediator_Custom_Content_Window::ShowMessage(std::string_view title, std::string_view message)
{
	_window->titleText.SetText(title);
	_window->messageText.SetText(message);
	_window->closableWindow->FadeIn();
	_window->GetNode().MoveToFront();
}
