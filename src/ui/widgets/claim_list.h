#pragma once

#include "ui/widgets/countdown.h"
#include "ui/widgets/list_rows.h"
#include "ui/window/window.h"

// What the type Claim_Row of the views consists of: something to do, how far the player is, and its reward.
class Claim_Row : public Component
{
public:
	void Parts(View_Parts& parts) override;

	// The reward is a drawing of resources/pictures/rewards.
	void Show(std::string_view reward, int amount, std::string_view text) const;
	// When it is done, a button calls; when the reward is taken, a tick stays.
	void ShowProgress(int done, int wanted, bool isTaken, std::function<void()> claim) const;

private:
	Image icon;
	Text amountText;
	Text taskText;
	Slider progress;
	Text remark;
	Button claimButton;
	Node taken;
};

// The view of a Window_Claim_List.
template <typename View, typename Controller>
class Claim_List_View : public Window_View<View, Controller>
{
public:
	void Parts(View_Parts& parts) override
	{
		Window_View<View, Controller>::Parts(parts);
		parts("countdown", countdown);
		parts("claims", claims);
		parts("claim", claim);
	}
	void ShowClaims(const auto& items, const auto& fill) const { ShowRows<Claim_Row>(claims, claim, items, fill); }
	// When it is over, the window closes.
	void StartCountdown(const Date& end) const
	{
		countdown->GetNode().SetActive(true);
		countdown->Start(end, [this] { this->mediator->Close({}); });
	}

private:
	Ref<Countdown> countdown;
	Node claims;
	Template claim;
};
