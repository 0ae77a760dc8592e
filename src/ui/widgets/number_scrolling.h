#pragma once

#include "platform/app/async.h"
#include "platform/scene/ui.h"

// A number that counts up one by one, each rolling in from above as the last one fades.
class NumberScrolling : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Created() override;
	// A counter that was hidden on its way shows where it was going.
	void Disabled() override { SetShowNum(showNum); }

	void SetShowNum(int num);
	// Takes the place of one that is still rolling. To be run as a routine of the one who awaits it:
	//   co_await tickets->AddingNumber(before, now);
	Task<> AddingNumber(int nowNum, int targetNum);

private:
	// False when something else takes its place, or the counter is gone.
	Task<bool> Scrolling(int nowNum, int targetNum);
	void PutAtRest() const;

	Text _bottom;
	// Waits unseen for its turn.
	Text _up;
	Vec2 bottomPos;
	Vec2 upPos;
	int showNum = 0;
};
