#pragma once

#include "platform/scene/figure.h"
#include "platform/scene/tween.h"
#include "platform/scene/ui.h"
#include "platform/scene/view.h"
#include "shop/purchase_records.h"

// The icon of the piggy bank at the edge of the screen. It shows how full the bank is, and the diamonds that fly into
// it.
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
	// Lets a diamond fly into the bank from a place on the screen.
	Tween FlyIn(Vec2 from) const;

private:
	Figure buttonAnimation;
	Image diamond;
	Node targetPosition;
};

// Shows the icon when diamonds are added to the bank, points at it with a hint until the player has pressed it, and
// opens the window that pays out a bought bank.
class Mediator_Piggy_Bank : public Mediator
{
public:
	static constexpr char Name[] = "Mediator_Piggy_Bank";
	explicit Mediator_Piggy_Bank(Facade& facade);

	// How full the bank was when the player last saw it.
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
	// The icon's position in the world while the hint points at it.
	std::optional<Vec2> hintedAt;
};
