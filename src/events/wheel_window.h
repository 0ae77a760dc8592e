#pragma once

#include "events/wheel_of_fortune.h"
#include "platform/scene/figure.h"
#include "ui/widgets/carousel.h"
#include "ui/widgets/countdown.h"
#include "ui/widgets/reward_widgets.h"
#include "ui/window/screen_window.h"

// One of the two wheels, with its button.
class UIWheel : public Component
{
public:
	void Parts(View_Parts& parts) override;

	void ShowPrizes(const WofWheel* wheel) const;
	// Turns until this sector lies under the gem.
	Tween TurnTo(int sector, std::function<void()> onStopped) const;

	Button spinButton;
	Text spinButtonText;

private:
	Node slotsRoot;
	std::vector<Ref<Reward_Tile>> prizes;
};

class Mediator_UI_Wheel_Of_Fortune_Window;

class Window_UI_Wheel_Of_Fortune : public Window_View<Window_UI_Wheel_Of_Fortune, Mediator_UI_Wheel_Of_Fortune_Window>
{
public:
	void Parts(View_Parts& parts) override;
	void Update() override;

	enum Page
	{
		free_page,
		paid_page
	};
	void ShowPage(Page page, bool isLocked);
	void ShowPrize(const VO_Purchase_Item& won) const;

	Ref<UIWheel> freeWheel;
	Ref<UIWheel> paidWheel;
	// With the time until the next free spin.
	Node timerRibbon;
	Ref<Countdown> countdown;
	// All but what was won.
	Node stage;
	Node rewardGroup;

private:
	Ref<Carousel> pages;
	Node dots;
	Ref<Reward_Tile> prize;
	Node claimButton;
	int shownPage = -1;
	bool wasPulled = false;
};

class Mediator_UI_Wheel_Of_Fortune_Window
	: public Screen_Mediator<Mediator_UI_Wheel_Of_Fortune_Window, Window_UI_Wheel_Of_Fortune>
{
public:
	static constexpr char Name[] = "Mediator_UI_Wheel_Of_Fortune_Window";
	static constexpr Window_Source source{"Window_UI_Wheel_Of_Fortune"};
	using Screen_Mediator::Screen_Mediator;

	// If it is open already, it only checks again what there is to spin.
	void Show();
	void Renew() override;
	void Close(std::function<void()> onComplete) override;
	// Not before the player has taken his prize.
	bool CanCloseNow() const override { return !won; }

	void OnFreeSpin();
	void OnPaidSpin();
	void OnClaim();
	void OnPageShown(Window_UI_Wheel_Of_Fortune::Page page) const;

private:
	using Spin = Proxy_Wheel_Of_Fortune::Spin;
	void Refresh();
	void RefreshFreeSpin();
	void RefreshPaidSpin() const;
	void Turn(const Ref<UIWheel>& wheel, const std::optional<Spin>& spin);

	std::optional<VO_Purchase_Item> won;
	Tween turning;
};

// The wheel on its card in the shop. It turns while a spin is free.
class Widget_UI_Wheel : public Component
{
public:
	void Parts(View_Parts& parts) override { parts("picture", roulette); }
	void Enabled() override;
	void Update() override;
	void Disabled() override;

private:
	Node roulette;
	Tween turning;
};
