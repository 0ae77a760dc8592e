#pragma once

#include "platform/scene/ui.h"

// Makes the top menu's diamond counter wobble now and then, while an advert would bring diamonds.
class DiamondsPanelWobbleV2 : public Component
{
public:
	void Parts(View_Parts& parts) override;

	// To be called often. Wobbles once 3 to 10 seconds have passed since the last time.
	void WobbleIfEnoughTimeHasPassed();

private:
	void Wobble() const;

	Node plusButton;
	Node glare;
	double _timeOfLastWobble = 0;
	double _wobbleNextTimeInSeconds = 0;
};
