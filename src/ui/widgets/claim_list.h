#pragma once

#include "ui/widgets/countdown.h"
#include "ui/widgets/list_rows.h"
#include "ui/widgets/reward_widgets.h"

// What the type Claim_Row of the views consists of: something to do, how far the player is, and what it brings.
class Claim_Row : public Component
{
public:
	void Parts(View_Parts& parts) override;

	// When it is done, a button calls; when the reward is taken, a tick stays.
	void ShowProgress(int done, int wanted, bool isTaken, std::function<void()> claim) const;

	// Above all but the first.
	Node line;
	// Before the words. Without a picture it takes no room, and neither does a reward.
	Image picture;
	std::vector<Ref<Holder_Reward_UI>> rewards;
	// The text alone is bold. Under a title it explains.
	Text title;
	Text text;
	// Hidden as long as nobody starts it.
	Ref<Countdown> countdown;

private:
	Slider progress;
	Text remark;
	Button claimButton;
	Node taken;
};

// Shows a list of them, as ShowRows does.
void ShowClaims(const Node& list, const Template& row, const auto& items, const auto& fill)
{
	bool isFirst = true;
	ShowRows<Claim_Row>(list, row, items, [&](const Claim_Row& shown, const auto& item) {
		shown.line.SetActive(!std::exchange(isFirst, false));
		fill(shown, item);
	});
}
