#pragma once

#include "lobby/navigation_bar.h"

// The lobby: where the player is when he reads no book.
class Window_UI_Lobby : public UIWindow
{
public:
	std::shared_ptr<Mediator> GetMediator(Facade& facade) override;
};

// No window that can be closed: the others lie on it.
class Mediator_Lobby_Window : public Mediator, public Navigation_Tab_Window
{
public:
	static constexpr char Name[] = "Mediator_Lobby_Window";
	static constexpr Window_Source source{"UILobby"};
	Mediator_Lobby_Window(Window_UI_Lobby& window, Facade& facade) : Mediator(Name, facade), _window(&window) {}

	void OnRemove() override;
	void Show() const;
	void Hide() const;
	void OpenTab() override { Show(); }
	void CloseTab() override { Hide(); }

private:
	const Ref<Window_UI_Lobby> _window;
};
