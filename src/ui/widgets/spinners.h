#pragma once

#include "platform/scene/ui.h"
#include "platform/scene/view.h"

// What moves while the player waits, without saying how long.

// A wave of light that runs along the images named "spinnerBar".
class Spinner_Loading : public Component
{
public:
	void Parts(View_Parts& parts) override { parts("spinnerBar", spinnerBars); }
	void Update() override;

private:
	std::vector<Image> spinnerBars;
};

// Turns its object, from a new angle each time it appears.
class Spinner_Simple_Loading : public Component
{
public:
	void Enabled() override;
	void Update() override;
};
