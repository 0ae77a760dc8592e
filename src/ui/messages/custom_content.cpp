/*
 * Fills one window with a title and a text, then fades it in above its siblings.
 */
#include "ui/messages/custom_content.h"

#include "platform/scene/view.h"

static const Window_Class<Window_Custom_Content, Mediator_Custom_Content_Window> registered;

void Window_Custom_Content::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("titleText", titleText);
	parts("messageText", messageText);
	parts("scrollView", scrollView);
}

void Mediator_Custom_Content_Window::ShowMessage(std::string_view title, std::string_view message)
{
	_window->titleText.SetText(title);
	_window->messageText.SetText(message);
	// Back to the start of the text; otherwise the view could stay where the previous text was
	// left.
	_window->scrollView->SetNormalizedPosition({0, 1});
	_window->closableWindow->FadeIn();
	_window->GetNode().MoveToFront();
}
