#pragma once

#include "platform/scene/ui.h"

// Now and then the counter of the diamonds in the bar moves, while an advert would bring some.
class DiamondsPanelWobbleV2 : public Component
{
public:
	void Parts(View_Parts& parts) override;

	// Called often, it does so after 3 to 10 seconds.
	void WobbleIfEnoughTimeHasPassed();

private:
	void Wobble() const;

	Node plusButton;
	Node glare;
	double _timeOfLastWobble = 0;
	double _wobbleNextTimeInSeconds = 0;
};
