#pragma once

#include "ui/window/window.h"
#include "wallet/reward_animation.h"

// What the player gets, as windows and files number it.
enum class RewardType
{
	None,
	Diamonds,
	Keys,
	quantaofuzhuang_piaos, // outfit tickets
	lifa_piaos,            // haircut tickets
	xuanze_piaos,          // choice tickets
	Token,
	Flowers
};
Currency CurrencyOf(RewardType type);

class Mediator_UI_Reward_Animation_Window;

// The window in which a reward arrives. There is one for each currency; they differ in picture and name.
class Window_UI_Reward_Animation : public UIWindow
{
public:
	void Parts(View_Parts& parts) override;
	std::shared_ptr<Mediator> GetMediator(Facade& facade) override;

	Ref<Animation_Reward> rewardAnimation;
};

// The window closes by itself. onFinished always runs once, even when the player closes the window earlier or the next
// reward replaces this one.
class Mediator_UI_Reward_Animation_Window : public View_Mediator<Window_UI_Reward_Animation, Mediator_UI_Window>
{
public:
	Mediator_UI_Reward_Animation_Window(
		std::string name, Currency currency, Window_UI_Reward_Animation& view, Facade& facade)
		: View_Mediator(std::move(name), view, facade), currency(currency)
	{}

	// The values are the balance before and after the reward.
	void Show(int oldValue, int newValue, std::function<void()> onFinished);
	// Where the reward of the next Show() starts from.
	void SetStartPositions(const Ref<Holder_Reward_UI>& startPositions) const;
	void Close(std::function<void()> onComplete) override;
	bool HasAnotherCloseButton() const override { return true; }
	const Currency_Chip& GetCounter() const { return *window->rewardAnimation->topMenuCounter; }

private:
	// Moves the window's own counter over the top menu's counter, and hides that one.
	void CoverBarCounter();
	void UncoverBarCounter();

	const Currency currency;
	Ref<Currency_Chip> _barCounter;
	std::function<void()> _onFinished;
};

// Null when the currency has no such window.
Mediator_UI_Reward_Animation_Window* LoadRewardWindow(Currency currency, Facade& facade);

// Shows the difference between the earlier amount and the wallet's current one as a reward that starts from seenAt. The
// task ends when the window closes, or at once when the currency has no such window.
Task<> ShowReward(Currency currency, int before, Ref<Holder_Reward_UI> seenAt, Facade& facade);

struct Config_Reward_Animation
{
	RewardType type = RewardType::None;
	int from = 0;
	int to = 0;
	std::function<void()> onFinished = {};
};

// Shows a reward that is already in the wallet. When its type has no window, onFinished runs at once.
class Command_Show_Reward_Animation : public Command<Config_Reward_Animation>
{
public:
	static constexpr Topic<Config_Reward_Animation> ShowRewardAnimation{"Command_Show_Reward_Animation"};
	explicit Command_Show_Reward_Animation(Facade& facade) : Command(ShowRewardAnimation, facade) {}
	void Execute(const Config_Reward_Animation& config) override;
};
