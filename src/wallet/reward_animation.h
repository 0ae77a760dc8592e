#pragma once

#include "platform/scene/particles.h"
#include "platform/scene/tween.h"
#include "reports/recommendations.h"
#include "ui/widgets/pool_template.h"
#include "ui/widgets/reward_widgets.h"

// The picture that stands for a currency everywhere.
Picture PictureOf(Currency currency);

// Shows the player a reward that is already in his wallet. A view chooses one of the derived classes.
class Animation_Base_Reward : public Component
{
public:
	virtual bool isRunning() const = 0;
	// The values are the balance before and after the reward. onFinished runs at the end, unless the animation is
	// aborted.
	virtual void Show(int oldValue, int newValue, std::function<void()> onFinished) = 0;
	virtual void Abort() = 0;
	// Where the next reward starts from. Most animations have a fixed place and ignore this.
	virtual void SetStartPositions(const Ref<Holder_Reward_UI>&) {}
};

// The reward shines in the middle of the screen, then flies to its counter, which counts up meanwhile.
class Animation_Reward : public Animation_Base_Reward
{
public:
	void Parts(View_Parts& parts) override;
	void Created() override;

	bool isRunning() const override { return _sequence.IsPlaying(); }
	void Show(int oldValue, int newValue, std::function<void()> onFinished) override;
	void Abort() override;
	// Without start positions, the reward grows out of the middle.
	void SetStartPositions(const Ref<Holder_Reward_UI>& startPositions) override { _startPositions = startPositions; }
	// The top menu's counter, in whose place the animation's counter stands until it fades away. Without one, it stands
	// on topVeil.
	void SetBarCounter(const Node& counter) { _barCounter = counter; }

	Ref<Counter_Top_Menu> topMenuCounter;

private:
	void HideAll() const;
	void PutOnStart() const;
	void Reveal();
	// Returns the longest flight time, in seconds.
	double Fly(int count, double seconds);
	double FlyOne(int index, int count, double seconds);
	void Count(const Text& text, int from, int step, int to, double begin);
	void FadeAway(double length);
	void LeaveCounter();

	Node background;
	Node topVeil;
	Node animatedOverlay;
	Node animatedGlowBack;
	Node animatedGlowFront;
	Node title;
	Image resourceImage;
	Particles centerStarsParticles;
	Text rewardText;
	Template flyingImage;
	Node flyingImages;
	Pool_Template<Image> _resourceImagesPool;

	// Where the picture and the amount rest, as the view places them.
	Vec2 imageCenter;
	Vec2 textCenter;
	Ref<Holder_Reward_UI> _startPositions;
	Node _barCounter;
	Sequence _sequence;
};
