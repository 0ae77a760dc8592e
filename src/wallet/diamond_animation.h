#pragma once

#include "wallet/reward_animation.h"

// A large diamond bounces in among small ones and flies to endPosition. In views, this is the type Diamond_Burst, for
// buttons and other places without a counter.
class Animation_Diamond_Reward : public Animation_Base_Reward
{
public:
	void Parts(View_Parts& parts) override;
	void Created() override;

	bool isRunning() const override { return _isRunning; }
	void Show(int oldDiamonds, int newDiamonds, std::function<void()> onFinished) override;
	void Abort() override;

private:
	void PutInPlace() const;
	void BounceIn() const;
	// Moves a small image to its own place. It starts at `part` of the way from the large diamond to there.
	static void BurstOut(const Image& small, Vec2 center, float part, double seconds);
	void Leap(std::function<void()> onFinished);

	Image bigDiamond;
	Node plusRoot;
	Text plusText;
	std::vector<Image> smallCircles;
	std::vector<Image> smallDiamonds;
	// Where the large diamond lands, and its size there.
	Node endPosition;

	// The view's own layout, which each show starts from.
	std::vector<Vec2> _initialPosition;
	Vec2 _bigDiamondSize;
	bool _isRunning = false;
};
