#pragma once

#include "lobby/pages/lobby_window.h"
#include "lobby/pages/navigation_bar.h"
#include "platform/app/async.h"

// What most tabs of the bar open: a window that fills the screen until the player chooses another tab. Closing it leads
// back to the books.
template <typename Controller, typename View>
class Tab_Window : public View_Mediator<View, Mediator_UI_Window>, public Navigation_Tab_Window
{
public:
	Tab_Window(View& view, Facade& facade) : View_Mediator<View, Mediator_UI_Window>(Controller::Name, view, facade) {}

	void OpenTab() override
	{
		if (std::exchange(isOpen, true))
			return;
		Get<Proxy_Current_Closable_Window_Stack>(this->facade).AddWindowToStack(*this);
		Appear();
		this->SendNotification(Mediator_Lobby_Window::SetActivePromotionIconsLayout, Controller::Name);
		Refresh();
	}
	void CloseTab() override
	{
		this->LeaveStack();
		if (!std::exchange(isOpen, false))
			return;
		Disappear();
		this->TellFullScreenHidden();
	}
	void Close(std::function<void()> onComplete) override
	{
		CloseTab();
		if (auto* bar = Find<Mediator_Navigation_Bar>(this->facade); bar && bar->CurrentTab() == Controller::tab)
			bar->OnTabChanged(NavigationTab::Books);
		if (onComplete)
			onComplete();
	}
	void SetWindowActive(bool active) override { this->window->GetNode().SetActive(active); }

protected:
	// Shows what there is now.
	virtual void Refresh() = 0;
	// Shows the window, and reports when it covers the lobby, which then need not be drawn.
	virtual void Appear()
	{
		this->window->GetNode().SetActive(true);
		this->window->MoveToFront();
		this->TellFullScreenShown();
	}
	virtual void Disappear()
	{
		const auto* bar = Find<Mediator_Navigation_Bar>(this->facade);
		if (bar && bar->CurrentTab() == NavigationTab::Shop)
			StartRoutine(*this->window, DisappearBelowShop());
		else
			this->window->GetNode().SetActive(false);
	}
	bool IsOpen() const { return isOpen; }

private:
	// The shop slides over the page, which must be visible until then.
	Task<> DisappearBelowShop()
	{
		co_await Until([this] {
			const auto* bar = Find<Mediator_Navigation_Bar>(this->facade);
			return !bar || bar->IsFinishOpenShop();
		});
		this->window->GetNode().SetActive(isOpen);
	}

	// Even while another window hides it.
	bool isOpen = false;
};
