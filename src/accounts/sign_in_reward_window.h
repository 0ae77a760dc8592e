#pragma once

#include "ui/window/window.h"

class Mediator_UI_Sign_In_Reward_Window;

// Invites the player to link the game to an account, and shows what he gets for it.
class Window_UI_Sign_In_Reward : public Window_View<Window_UI_Sign_In_Reward, Mediator_UI_Sign_In_Reward_Window>
{
public:
	void Parts(View_Parts& parts) override;

	Text diamondsText;
	Text keysText;
	Node cancelButtonContainer;
};

class Mediator_UI_Sign_In_Reward_Window
	: public Window_Mediator<Mediator_UI_Sign_In_Reward_Window, Window_UI_Sign_In_Reward>
{
public:
	static constexpr char Name[] = "Mediator_UI_Sign_In_Reward_Window";
	static constexpr Window_Source source{"Window_UI_Sign_In_Reward"};
	using Window_Mediator::Window_Mediator;

	void Show();
	// Leads to where he links an account.
	void OpenSignInMenu();
	void CloseInstantly();
};
