#pragma once

#include "platform/data/date.h"
#include "platform/scene/ui.h"

#include <functional>

// Shows how much longer something lasts, by the server's clock: 71:05:09 or, above 100 hours, days and hours in the
// player's language. The types Timer_Label and Time_Plate of the views have it. A view may put it into a sentence:
//	Timer_Label { format: "#PC_3L_EI_T" }
class Countdown : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Update() override;

	// The call comes once, when the time is up.
	void Start(const Date& newEnd, std::function<void()> call = {});

private:
	Text timer;
	std::string format;
	Date end;
	std::function<void()> onOver;
};
