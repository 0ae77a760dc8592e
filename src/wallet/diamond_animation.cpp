/*
 * Plays a diamond reward: the big diamond and the plus text bounce in, small pieces burst outwards
 * and tremble, then the big diamond flies to its end position and everything fades. Created
 * remembers the layout, and each Show stops the previous run and restores that layout before it
 * starts. The tweens are unscaled, so a paused or slowed game doesn't hold them up. The run ends
 * when the fade that Leap starts is complete.
 */
#include "wallet/diamond_animation.h"

#include "platform/app/device.h"
#include "platform/data/text.h"
#include "platform/scene/view.h"

static const Component_Class<Animation_Diamond_Reward> registered;

void Animation_Diamond_Reward::Parts(View_Parts& parts)
{
	parts("bigDiamond", bigDiamond);
	parts("plusRoot", plusRoot);
	parts("plusText", plusText);
	parts("smallCircle", smallCircles);
	parts("smallDiamond", smallDiamonds);
	parts("endPosition", endPosition);
}

void Animation_Diamond_Reward::Created()
{
	// Taken once, before a tween has moved anything. Positions are kept by child index, so
	// children mustn't be added or reordered afterwards.
	_bigDiamondSize = bigDiamond.SizeDelta();
	for (const Node& child : GetNode().Children())
		_initialPosition.push_back(child.AnchoredPosition());
}

void Animation_Diamond_Reward::Show(int oldDiamonds, int newDiamonds, std::function<void()> onFinished)
{
	// Has to come first, since it clears the running flag and hides the node, both of which are
	// set again below.
	Abort();
	_isRunning = true;
	plusText.SetText(Format("+{0:D}", newDiamonds - oldDiamonds));
	PutInPlace();
	GetNode().SetActive(true);
	GetNode().SetAlpha(1);

	BounceIn();
	// Read after PutInPlace; otherwise the burst would start from wherever the last flight left
	// the diamond.
	const Vec2 center = bigDiamond.Position();
	for (const Image& circle : smallCircles)
		BurstOut(circle, center, 0.8f, device::Random(0.7f, 0.9f));
	for (const Image& diamond : smallDiamonds)
	{
		// Drawn once and shared, so that the piece stops turning just as it arrives.
		const double seconds = device::Random(0.7f, 0.9f);
		BurstOut(diamond, center, device::Random(0.7f, 0.9f), seconds);
		diamond.SetRotation(5);
		TurnTo(diamond, 0, seconds).SetEase(Ease::in_quint).Unscaled();
	}
	Leap(std::move(onFinished));
}

void Animation_Diamond_Reward::Abort()
{
	_isRunning = false;
	// A tween left running would go on moving its part after PutInPlace has reset it.
	for (const Node& part : GetNode().AllDown())
		KillTweens(part);
	GetNode().SetActive(false);
}

void Animation_Diamond_Reward::PutInPlace() const
{
	const std::vector<Node> children = GetNode().Children();
	for (std::size_t i = 0; i < children.size(); ++i)
		children[i].SetAnchoredPosition(_initialPosition[i]);
	for (const std::vector<Image>& small : {smallCircles, smallDiamonds})
		for (const Image& image : small)
			image.SetRotation(0);
	bigDiamond.SetSizeDelta(_bigDiamondSize);
	bigDiamond.SetRotation(0);
}

void Animation_Diamond_Reward::BounceIn() const
{
	bigDiamond.SetScale(0);
	ScaleTo(bigDiamond, 1, 1.25).SetEase(Ease::out_bounce).Unscaled();
	PunchRotation(bigDiamond, -20, 0.75, 6).Unscaled();
	plusRoot.SetScale(0);
	ScaleTo(plusRoot, 1, 1).SetEase(Ease::out_bounce).Unscaled();
}

void Animation_Diamond_Reward::BurstOut(const Image& small, Vec2 center, float part, double seconds)
{
	// The resting place has to be read before the piece is moved. With a part of 0.8, a piece that
	// rests 100 from the center starts at 80 and slides outwards.
	const Vec2 place = small.Position();
	// Serves as both the length and the strength of the shaking. A burst of 0.8 seconds is
	// followed by 2.8 of trembling, up to 3.6, so the pieces are still moving when the diamond
	// arrives.
	const double trembling = seconds + 2;
	const Shake shake{.vibration = 3};
	small.SetAlpha(0);
	FadeTo(Node(small), 1, seconds).SetEase(Ease::in_quint).Unscaled();
	small.SetPosition(Mix(center, place, part));
	TweenTo(small, &Node::Position, &Node::SetPosition, place, seconds).SetEase(Ease::linear).Unscaled();
	ShakePosition(small, {float(trembling), float(trembling)}, trembling, shake).Delay(seconds).Unscaled();
	ShakeRotation(small, float(trembling), trembling, shake).Delay(seconds).Unscaled();
}

void Animation_Diamond_Reward::Leap(std::function<void()> onFinished)
{
	// The middle of the path lies a little aside, so that the diamond flies in a curve.
	constexpr Vec2 swing{-60, 0};
	// World positions, so the two points can be compared even if the nodes have different parents.
	const Vec2 from = bigDiamond.WorldPosition();
	const Vec2 to = endPosition.WorldPosition();
	PathTo(bigDiamond, {Mix(from, to, 0.7f) + swing, to}, 2).Delay(1).SetEase(Ease::in_quart).Unscaled();
	// The flight lasts from second 1 to 3, the resizing from 1.5 to 3.5. The resizing ends last,
	// so the final fade hangs on it and the whole run takes 3.85 seconds.
	TweenTo(bigDiamond, &Node::SizeDelta, &Node::SetSizeDelta, endPosition.SizeDelta(), 2)
		.Delay(1.5)
		.SetEase(Ease::in_back)
		.Unscaled()
		.OnComplete([this, onFinished = std::move(onFinished)] {
			// The callback comes after the node is hidden and the flag cleared, so it can start
			// the next Show without having it undone.
			FadeTo(GetNode(), 0, 0.35).Unscaled().OnComplete([this, onFinished] {
				GetNode().SetActive(false);
				_isRunning = false;
				if (onFinished)
					onFinished();
			});
		});
}
