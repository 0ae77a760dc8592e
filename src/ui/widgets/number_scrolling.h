#pragma once

#include "platform/app/async.h"
#include "platform/scene/ui.h"

// A number that counts up one by one, each rolling in from above as the last one fades.
class NumberScrolling : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Created() override;
	// A counter that is hidden while it counts then shows its target.
	void Disabled() override { SetShowNum(showNum); }

	void SetShowNum(int num);
	// Counts up, in place of a count that is still running. Run it as a routine of the component that awaits it:
	//   co_await tickets->AddingNumber(before, now);
	Task<> AddingNumber(int nowNum, int targetNum);

private:
	// Returns false when another count has replaced this one, or when the counter is gone.
	Task<bool> Scrolling(int nowNum, int targetNum);
	void PutAtRest() const;

	Text _bottom;
	// The next number, invisible until it rolls in.
	Text _up;
	Vec2 bottomPos;
	Vec2 upPos;
	int showNum = 0;
};
