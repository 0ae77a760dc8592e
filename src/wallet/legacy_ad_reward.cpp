/*
 * Plays one flight for each diamond won, all on one timeline with staggered starts, and raises the
 * shown balance by one as each arrives. Show() begins with Abort(), so a new show can interrupt a
 * running one. The images go back to the pool together, when the whole sequence has ended or is
 * aborted.
 */
#include "wallet/legacy_ad_reward.h"

#include "platform/app/device.h"
#include "platform/scene/view.h"
#include "ui/effects/settings_animation.h"

#include <cmath>
#include <numbers>

static const Component_Class<Animation_Legacy_Ad_Reward> registered;

namespace
{
constexpr int copies_ahead = 3;
constexpr double between_diamonds = 0.15;
constexpr double settling = 0.1;
}

void Animation_Legacy_Ad_Reward::Parts(View_Parts& parts)
{
	parts("diamondReward", diamondReward);
	parts("diamonds", diamonds);
	parts("diamondsTopMenuCanvasGroup", diamondsTopMenuCanvasGroup);
	parts("diamondsTopMenu", diamondsTopMenu);
	parts("diamondsQuantityText", diamondsQuantityText);
}

void Animation_Legacy_Ad_Reward::Created()
{
	_diamondsPool = Pool_Template<Image>(diamondReward, diamonds, copies_ahead);
}

void Animation_Legacy_Ad_Reward::Show(int oldDiamonds, int newDiamonds, std::function<void()> onFinished)
{
	Abort();
	diamondsQuantityText.SetText(std::to_string(oldDiamonds));
	diamondsTopMenuCanvasGroup.SetAlpha(1);
	_sequence = Sequence(GetNode());
	_sequence.Unscaled();
	// From 10 to 13, three flights start at 0, 0.15 and 0.3 s and set the text to 11, 12 and 13.
	// Without a gain the loop is skipped and only the fade plays.
	for (int i = 0; i < newDiamonds - oldDiamonds; ++i)
		_sequence.Insert(i * between_diamonds, Fly(i, oldDiamonds + i + 1));
	_sequence.Append(FadeTo(diamondsTopMenuCanvasGroup, 0, settling)).OnComplete([this, onFinished] {
		_diamondsPool.ReleaseAll();
		if (onFinished)
			onFinished();
	});
}

void Animation_Legacy_Ad_Reward::Abort()
{
	_sequence.Kill();
	_diamondsPool.ReleaseAll();
	diamondsTopMenuCanvasGroup.SetAlpha(0);
}

Sequence Animation_Legacy_Ad_Reward::Fly(int index, int newBalance)
{
	const Settings_Animation& settings = Settings_Animation::Shared();
	const double fade = settings.gbRewardFadeDuration;
	const Image diamond = _diamondsPool.GetFirstAvailable();
	diamond.SetAlpha(0);
	diamond.SetPosition({});
	Vec2 burst;
	// The first diamond stays in the centre. For the others the factor is 1 - 0.618 * index: 0.38
	// for index 1, -0.24 for 2, -0.85 for 3. A negative radius only puts the diamond on the
	// opposite side, and the angle is random anyway.
	if (index > 0)
	{
		const float angle = device::Random(0.f, 2 * std::numbers::pi_v<float>);
		const float radius =
			settings.randomRewardInitialBurstRadius * (1 - (std::numbers::phi_v<float> - 1) * float(index));
		burst = Vec2{std::cos(angle), std::sin(angle)} * radius;
	}
	const auto moveTo = [&diamond](Vec2 place, double seconds) {
		return TweenTo(diamond, &Node::Position, &Node::SetPosition, place, seconds);
	};
	constexpr Vec2 punch{1.05f, 1.05f};

	Sequence flight(diamond);
	// The move to the burst place happens while the diamond is still invisible. The counter's
	// position is read now, while the flight is being built, so the diamond won't follow a counter
	// that moves later.
	flight.Append(moveTo(burst, 0.2).SetEase(Ease::out_cubic))
		.Append(FadeTo(Node(diamond), 1, fade))
		.Join(ScaleTo(diamond, 1, fade / 2).SetEase(Ease::out_back))
		.Append(moveTo(diamonds.FromWorld(diamondsTopMenu.ToWorld({})), 0.5))
		.Join(ScaleTo(diamond, 0.4f, 0.5))
		.Join(FadeTo(Node(diamond), 0, 0.2).Delay(settings.rewardFadeOutDelay))
		.AppendCall([this, newBalance] { diamondsQuantityText.SetText(std::to_string(newBalance)); })
		.Append(PunchScale(diamondsTopMenu, punch, 0.2, 1))
		.Join(PunchScale(diamondsQuantityText, punch, 0.2, 1))
		.Append(ScaleTo(diamondsTopMenu, 1, settling))
		.Join(ScaleTo(diamondsQuantityText, 1, settling));
	return flight;
}
