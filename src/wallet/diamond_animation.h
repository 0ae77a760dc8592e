#pragma once

#include "wallet/reward_animation.h"

// A large diamond bounces in among small ones and leaps to where it belongs: the type Diamond_Burst of the views, for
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
	// From so far on the way between the large one and its own place.
	static void BurstOut(const Image& small, Vec2 center, float part, double seconds);
	void Leap(std::function<void()> onFinished);

	Image bigDiamond;
	Node plusRoot;
	Text plusText;
	std::vector<Image> smallCircles;
	std::vector<Image> smallDiamonds;
	// Also its size there.
	Node endPosition;

	// As the view has them.
	std::vector<Vec2> _initialPosition;
	Vec2 _bigDiamondSize;
	bool _isRunning = false;
};
