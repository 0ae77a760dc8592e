#pragma once

#include "ui/window/window.h"

class Mediator_UI_Choose_Body_Window;

// Asks how the characters of the stories are drawn: half, in a frame, or whole, in the scene.
class Window_UI_Choose_Body : public Window_View<Window_UI_Choose_Body, Mediator_UI_Choose_Body_Window>
{
public:
	void Parts(View_Parts& parts) override;

	void ShowState(bool isHalfBody) const;

private:
	Node halfBodyOn;
	Node halfBodyHint;
	Node fullBodyOn;
	Node fullBodyHint;
};

// The player has to answer: only the button closes it.
class Mediator_UI_Choose_Body_Window : public Window_Mediator<Mediator_UI_Choose_Body_Window, Window_UI_Choose_Body>
{
public:
	static constexpr char Name[] = "Mediator_UI_Choose_Body_Window";
	static constexpr Window_Source source{"Window_UI_Choose_Body"};
	using Window_Mediator::Window_Mediator;

	// The callback gets true when the player has chosen the half body.
	void Show(bool isHalfBody, std::function<void(bool)> callback);
	void Choose(bool isHalfBody);
	void OnClickCompleteChoose();
	bool CanCloseNow() const override { return false; }

private:
	bool _isHalfBody = false;
	std::function<void(bool)> chooseBodyState;
};
