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

// It closes by itself. However it ends, the callback runs once: also when the player closes it before, or when the next
// reward takes its place.
class Mediator_UI_Reward_Animation_Window : public View_Mediator<Window_UI_Reward_Animation, Mediator_UI_Window>
{
public:
	Mediator_UI_Reward_Animation_Window(
		std::string name, Currency currency, Window_UI_Reward_Animation& view, Facade& facade)
		: View_Mediator(std::move(name), view, facade), currency(currency)
	{}

	// From the balance before the reward to the one after it.
	void Show(int oldValue, int newValue, std::function<void()> onFinished);
	// Where the reward was seen, for the next show.
	void SetStartPositions(const Ref<Holder_Reward_UI>& startPositions) const;
	void Close(std::function<void()> onComplete) override;
	bool HasAnotherCloseButton() const override { return true; }
	const Currency_Chip& GetCounter() const { return *window->rewardAnimation->topMenuCounter; }

private:
	// The window has a counter of its own, which stands in for that of the bar.
	void CoverBarCounter();
	void UncoverBarCounter();

	const Currency currency;
	Ref<Currency_Chip> _barCounter;
	std::function<void()> _onFinished;
};

// Null for what has no window.
Mediator_UI_Reward_Animation_Window* LoadRewardWindow(Currency currency, Facade& facade);

// Shows what the wallet has got since it had the earlier amount, from where the player has seen it. Over when it has
// arrived, at once for what has no window.
Task<> ShowReward(Currency currency, int before, Ref<Holder_Reward_UI> seenAt, Facade& facade);

struct Config_Reward_Animation
{
	RewardType type = RewardType::None;
	int from = 0;
	int to = 0;
	std::function<void()> onFinished = {};
};

// Shows a reward that the wallet has already. What has no window is over at once.
class Command_Show_Reward_Animation : public Command<Config_Reward_Animation>
{
public:
	static constexpr Topic<Config_Reward_Animation> ShowRewardAnimation{"Command_Show_Reward_Animation"};
	explicit Command_Show_Reward_Animation(Facade& facade) : Command(ShowRewardAnimation, facade) {}
	void Execute(const Config_Reward_Animation& config) override;
};
