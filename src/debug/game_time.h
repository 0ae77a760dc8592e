#pragma once

#include "ui/window/window.h"

// The game's clock can be moved by an offset, to see what comes tomorrow. The clocks of the servers are not affected.

// To be called at the start of the game. Restores the last offset if the developer wants to keep it, else removes it.
void RestoreTimeOffset(Facade& facade);

class Mediator_Time_Offset_Ribbon;

class Ribbon_Time_Offset : public Mediated_View<Ribbon_Time_Offset, Mediator_Time_Offset_Ribbon>
{
public:
	void Parts(View_Parts& parts) override;

	Text text;
};

// A reminder of it in a corner of the screen.
class Mediator_Time_Offset_Ribbon : public View_Mediator<Ribbon_Time_Offset>
{
public:
	static constexpr char Name[] = "Mediator_Time_Offset_Ribbon";
	Mediator_Time_Offset_Ribbon(Ribbon_Time_Offset& ribbon, Facade& facade);
};
