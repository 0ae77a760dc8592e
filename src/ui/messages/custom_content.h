#pragma once

#include "platform/scene/scroll.h"
#include "platform/scene/ui.h"
#include "ui/window/window.h"

class Mediator_Custom_Content_Window;

class Window_Custom_Content : public Window_View<Window_Custom_Content, Mediator_Custom_Content_Window>
{
public:
	void Parts(View_Parts& parts) override;

	Text titleText;
	Text messageText;
	Ref<Scroll_View> scrollView;
};

// A title and a text of any length, to be read and closed. It isn't on the window stack, so back actions don't close
// it.
class Mediator_Custom_Content_Window : public Window_Mediator<Mediator_Custom_Content_Window, Window_Custom_Content>
{
public:
	static constexpr char Name[] = "Mediator_Custom_Content_Window";
	static constexpr Window_Source source{"UICustomContentPanel", Window_Place::canvas};
	using Window_Mediator::Window_Mediator;

	void ShowMessage(std::string_view title, std::string_view message);
	void CloseAsNegative() { _window->closableWindow->FadeOut(); }
	// Never calls back.
	void Close(std::function<void()>) override { CloseAsNegative(); }
};
