/*
 * Ties the lobby's view to its mediator, which shows and hides the view's node and destroys it on
 * removal if the view still exists.
 */
#include "lobby/lobby_window.h"

#include "platform/scene/view.h"

static const Window_Class<Window_UI_Lobby, Mediator_Lobby_Window> registered;

std::shared_ptr<Mediator> Window_UI_Lobby::GetMediator(Facade& facade)
{
	return std::make_shared<Mediator_Lobby_Window>(*this, facade);
}

void Mediator_Lobby_Window::OnRemove()
{
	if (_window)
		_window->GetNode().Destroy();
}

void Mediator_Lobby_Window::Show() const
{
	_window->GetNode().SetActive(true);
}

void Mediator_Lobby_Window::Hide() const
{
	_window->GetNode().SetActive(false);
}
