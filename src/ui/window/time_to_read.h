#pragma once

#include "platform/app/clock.h"

// For what can't be taken back, or costs something. Whoever taps twice, to come to a question, may tap on an answer
// that he has not read yet.
class Time_To_Read
{
public:
	void Begin() { begin = UnscaledTime(); }
	bool IsOver() const { return UnscaledTime() - begin > seconds; }

private:
	static constexpr double seconds = 0.7;
	double begin = 0;
};
