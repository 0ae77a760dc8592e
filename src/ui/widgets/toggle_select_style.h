#pragma once

#include "platform/scene/ui.h"

// A toggle that lets something slide out while it is on, such as the filter of the lobby.
class ToggleSelectStyle : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Created() override;

	Toggle toggle;
	// False while it slides. The player can't turn the toggle then.
	bool animBool = true;

private:
	void SetToggleStyle(bool isOn);

	Node selectedShowItem;
	float shownY = 0;
	float animTime = 0.2f;
};
