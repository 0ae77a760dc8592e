#pragma once

#include "reports/recommendations.h"
#include "ui/window/window.h"
#include "wallet/reward_animation.h"

class Mediator_UI_Currency_Reward_Animation;

// Shows several rewards at once, with the player's new balances. Only the claim button closes the window.
class Window_UI_Currency_Reward_Animation
	: public Window_View<Window_UI_Currency_Reward_Animation, Mediator_UI_Currency_Reward_Animation>
{
public:
	void Parts(View_Parts& parts) override;
	void Created() override;

	// In the order of ResourceType.
	std::vector<Ref<Currency_Chip>> totals;
	Pool_Template<Holder_Reward_UI> items;

private:
	Template item;
	Node list;
};

class Mediator_UI_Currency_Reward_Animation
	: public Window_Mediator<Mediator_UI_Currency_Reward_Animation, Window_UI_Currency_Reward_Animation>
{
public:
	static constexpr char Name[] = "Mediator_UI_Currency_Reward_Animation";
	static constexpr Window_Source source{"Window_UI_Currency_Reward_Animation"};
	using Window_Mediator::Window_Mediator;

	struct Reward
	{
		Currency currency = Currency::Undefined;
		int amount = 0;
	};
	// Shows rewards that are already in the wallet. With showFullScreen, what lies below the window isn't drawn.
	// Rewards that the player hasn't claimed yet count as claimed when the next ones are shown.
	void Show(const std::vector<Reward>& rewards, std::function<void()> onFinished, bool showFullScreen);
	void OnClaimClick();
	void Close(std::function<void()> onComplete) override;
	bool CanCloseNow() const override { return false; }
	bool HasAnotherCloseButton() const override { return true; }

private:
	std::function<void()> onFinishedEnd;
	bool showFullScreen = false;
};
