#pragma once

#include "wallet/reward_animation.h"

// Diamonds burst out, one for each that the player gets, and fly into a counter, which then fades away. In views, this
// is the type Diamond_Flight, for a few diamonds at a time.
class Animation_Legacy_Ad_Reward : public Animation_Base_Reward
{
public:
	void Parts(View_Parts& parts) override;
	void Created() override;

	bool isRunning() const override { return _sequence.IsPlaying(); }
	void Show(int oldDiamonds, int newDiamonds, std::function<void()> onFinished) override;
	void Abort() override;

private:
	Sequence Fly(int index, int newBalance);

	Template diamondReward;
	Node diamonds;
	Node diamondsTopMenuCanvasGroup;
	Image diamondsTopMenu;
	Text diamondsQuantityText;
	Pool_Template<Image> _diamondsPool;
	Sequence _sequence;
};
