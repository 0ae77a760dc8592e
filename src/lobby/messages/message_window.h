#pragma once

#include "ui/window/window.h"
#include "wallet/reward_animation.h"

// A message to the player as it is shown, in his language.
struct Dto_Personalized_Message
{
	std::string title;
	std::string message;
	std::string buttonText;
	// The icon in the letter, and a picture that replaces its paper. Either may be empty.
	Picture icon;
	Picture background;
	// What comes with it: diamonds, keys or token.
	Currency rewardType = Currency::Undefined;
	int reward = 0;
};

class Mediator_UI_Personalized_Message_Window;

class Window_UI_Personalized_Message
	: public Window_View<Window_UI_Personalized_Message, Mediator_UI_Personalized_Message_Window>
{
public:
	void Parts(View_Parts& parts) override;

	Text title;
	Text message;
	Text buttonText;
	Node backgroundArt;
	Image backgroundArtImage;
	Image contentImage;
	Node rewardContent;
	std::map<Currency, Ref<Holder_Reward_UI>> rewards;
};

class Mediator_UI_Personalized_Message_Window
	: public Window_Mediator<Mediator_UI_Personalized_Message_Window, Window_UI_Personalized_Message>
{
public:
	static constexpr char Name[] = "Mediator_UI_Personalized_Message_Window";
	static constexpr Window_Source source{"UIPersonalizedMessage"};
	using Window_Mediator::Window_Mediator;

	// onClosed is called as soon as the window begins to close, whatever closes it.
	void Show(const Dto_Personalized_Message& message, std::function<void()> onClosed);
	void Close(std::function<void()> onComplete) override;
	bool HasAnotherCloseButton() const override { return true; }
	// Where the reward is seen in the letter.
	Ref<Holder_Reward_UI> GetRewardUI(Currency currency) const { return _window->rewards.at(currency); }

private:
	std::function<void()> _onClosed;
};
