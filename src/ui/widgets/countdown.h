#pragma once

#include "platform/data/date.h"
#include "platform/scene/ui.h"

#include <functional>

// Shows how long something still lasts, by the server's clock. The type Timer_Label of the views has it.
class Countdown : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Update() override;

	// The call comes once, when the time is over.
	void Start(const Date& newEnd, std::function<void()> call = {});

private:
	Text timer;
	Date end;
	std::function<void()> onOver;
};
