#pragma once

#include "tasks/player_task.h"
#include "ui/widgets/countdown.h"

struct Config_Cumulative_Signin;

// The reader's card: one stamp a day, which brings token, and presents for days in a row. The profile keeps it.
class Cumulative_Signin
{
public:
	explicit Cumulative_Signin(Facade& facade) : facade(facade) {}

	// In token. Members get more.
	int GetReward(bool isMember) const;
	void Claim(const Ref<Holder_Reward_UI>& seenAt = {}) const;
	// The presents as tasks, whose target is a number of days. Their names are their indexes in the configuration.
	std::vector<Player_Task> GetPresents() const;
	void ClaimPresent(const std::string& name) const;

private:
	Facade& facade;
};

// One of the presents. A tap claims it, or shows what it holds.
class Sign_In_Gift : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Show(const Player_Task& present, const std::function<void()>& onClaimed) const;

private:
	Button button;
	Text day;
	Node rewards;
	Template reward;
	Node locked;
	Node claimed;
	Node tips;
	Text tipsInfoText;
};

class Panel_Cumulative_Signin : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Refresh();

private:
	void ShowPresents();
	void Claim(bool isVip);

	Text cumulativeDayTime;
	Node buttonPanel;
	Node normalClaimButton;
	Text normalClaimText;
	Text vipClaimText;
	// Once it is stamped.
	Node claimedHintPanel;
	Ref<Countdown> countdown;
	Node claimedPanel;
	Node presents;
	Template present;
};
