#pragma once

#include "ui/window/window.h"

// The game's clock can be moved, to see what comes tomorrow. It stands still for nobody else: the servers go on.

// At the start of the game: as it was left, if it shall be kept.
void RestoreTimeOffset(Facade& facade);

class Mediator_Time_Offset_Ribbon;

class Ribbon_Time_Offset : public Mediated_View<Ribbon_Time_Offset, Mediator_Time_Offset_Ribbon>
{
public:
	void Parts(View_Parts& parts) override;

	Text text;
};

// Reminds of it in a corner of the screen.
class Mediator_Time_Offset_Ribbon : public View_Mediator<Ribbon_Time_Offset>
{
public:
	static constexpr char Name[] = "Mediator_Time_Offset_Ribbon";
	Mediator_Time_Offset_Ribbon(Ribbon_Time_Offset& ribbon, Facade& facade);
};
