#pragma once

#include "ui/widgets/countdown.h"
#include "ui/widgets/list_rows.h"
#include "ui/widgets/reward_widgets.h"

// The parts of the view type Claim_Row: something to do, how far the player is, and the reward.
class Claim_Row : public Component
{
public:
	void Parts(View_Parts& parts) override;

	// Once `done` reaches `wanted`, a button appears that runs `claim`. When the reward is taken, a tick replaces the
	// button.
	void ShowProgress(int done, int wanted, bool isTaken, std::function<void()> claim) const;

	// Shown above every row but the first.
	Node line;
	// Stands before the text. A picture or a reward that isn't set takes no room.
	Image picture;
	std::vector<Ref<Holder_Reward_UI>> rewards;
	// Without a title, the text is bold. Below a title, it is an explanation.
	Text title;
	Text text;
	// Hidden until its node is switched on.
	Ref<Countdown> countdown;

private:
	Slider progress;
	Text remark;
	Button claimButton;
	Node taken;
};

// Shows a list of Claim_Row, as ShowRows does.
void ShowClaims(const Node& list, const Template& row, const auto& items, const auto& fill)
{
	bool isFirst = true;
	ShowRows<Claim_Row>(list, row, items, [&](const Claim_Row& shown, const auto& item) {
		shown.line.SetActive(!std::exchange(isFirst, false));
		fill(shown, item);
	});
}
