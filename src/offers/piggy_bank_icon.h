#pragma once

#include "platform/scene/figure.h"
#include "platform/scene/tween.h"
#include "platform/scene/ui.h"
#include "platform/scene/view.h"
#include "shop/purchase_records.h"

// The bank at the edge of the screen. One sees how full it is, and what goes into it.
class Button_UI_Piggy_Bank : public Component
{
public:
	enum class State
	{
		Closed,
		HalfOpened,
		Opened
	};

	void Parts(View_Parts& parts) override;
	void Enabled() override;

	void SetStaticAnimation(State state) const;
	void SetTransitionAnimation(State state) const;
	// A diamond flies into it, from a place on the screen.
	Tween FlyIn(Vec2 from) const;

private:
	Figure buttonAnimation;
	Image diamond;
	Node targetPosition;
};

// What the bank does by itself: it comes to be fed, shows once where it lives, and opens when it is bought.
class Mediator_Piggy_Bank : public Mediator
{
public:
	static constexpr char Name[] = "Mediator_Piggy_Bank";
	explicit Mediator_Piggy_Bank(Facade& facade);

	// As full as the player has seen it.
	Button_UI_Piggy_Bank::State GetSeenState() const;

private:
	bool CanComeToBeFed() const;
	Task<> ComeToBeFed(Vec2 tapped);
	Task<> BeFed(Vec2 from);
	void RefreshHint();
	bool IsHintNeeded() const;

	// Diamonds that the player has yet to see fly in.
	int unseen = 0;
	bool isComing = false;
	// In the world, while the hint is there.
	std::optional<Vec2> hintedAt;
};
