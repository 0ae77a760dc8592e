#pragma once

#include "platform/scene/tween.h"
#include "platform/scene/ui.h"
#include "ui/window/window.h"

class Mediator_Bubble_Notice_Window;

class Window_Bubble_Notice : public Window_View<Window_Bubble_Notice, Mediator_Bubble_Notice_Window>
{
public:
	void Parts(View_Parts& parts) override;

	Node tip;
	Text contentText;
};

// A short message that disappears by itself. The next one replaces it.
class Mediator_Bubble_Notice_Window : public Window_Mediator<Mediator_Bubble_Notice_Window, Window_Bubble_Notice>
{
public:
	static constexpr char Name[] = "Mediator_Bubble_Notice_Window";
	static constexpr Window_Source source{"Window_Bubble_Notice", Window_Place::canvas, true};
	using Window_Mediator::Window_Mediator;

	void Toast(std::string_view message);
	// Does nothing, and never calls back.
	void Close(std::function<void()>) override {}

private:
	Sequence toast;
};
