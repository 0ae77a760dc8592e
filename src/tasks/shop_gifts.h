#pragma once

#include "core/notification_wait.h"
#include "tasks/player_task.h"
#include "ui/widgets/countdown.h"

// What the shop gives away: the present every six hours, and the way to the seven visits. The views of their cards are
// a Gift_Row.
class Gift_Row : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Created() override;
	void Enabled() override;
	void Disabled() override { eachSecond.reset(); }

protected:
	virtual void Claim() = 0;
	virtual void Refresh() = 0;
	void Show(const VO_Purchase_Item& gift, const Date& waitsUntil);

	Ref<Holder_Reward_UI> reward;

private:
	Button claimButton;
	Ref<Countdown> countdown;
	std::optional<Observer_Notification> eachSecond;
};

class Card_Daily_Reward_Achievement : public Gift_Row
{
private:
	void Claim() override;
	void Refresh() override;
};

class Card_Seven_Visits : public Gift_Row
{
private:
	void Claim() override;
	void Refresh() override;
};
