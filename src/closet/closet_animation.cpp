/*
 * Moves and fades two closet views with durations from the shared animation settings. In the
 * first, SetActive shows or hides the whole view, while SetSomethingWithAnimation puts a change of
 * look into a queue of one that the routine ChangeFullbody empties. In the second, Enable fades
 * the view and its toggles, and OnPhenotypeChanged sends the figure out on the right and lets it
 * in from the left. Both do their follow-up work when a tween ends, so the order of the steps
 * hangs on those endings.
 */
#include "closet/closet_animation.h"

#include "ui/effects/settings_animation.h"

static const Component_Class<Behaviour_Common_Closet_Animation> closetClass;
static const Component_Class<Animation_Look_Closet> pickerClass;

namespace
{
constexpr double icon_seconds = 0.2;
// Icons outside of the screen don't add to the delay.
constexpr std::size_t icons_in_sight = 6;

double IconDelay(std::size_t position)
{
	// The icon at position 2 waits for two delays, and those from position 6 on all wait for six.
	return Settings_Animation::Shared().lcIconFadeDelay * float(std::min(position, icons_in_sight));
}
double FullbodySeconds()
{
	return Settings_Animation::Shared().lcFullbodyFadeDuration;
}
double WindowSeconds()
{
	return Settings_Animation::Shared().lcWindowFadeDuration;
}
}

void Behaviour_Common_Closet_Animation::Parts(View_Parts& parts)
{
	parts("canvasGroup", canvasGroup);
	parts("fullbodyLeftPosition", fullbodyLeftPosition);
	parts("fullbodyCenterPosition", fullbodyCenterPosition);
	parts("fullbodyRightPosition", fullbodyRightPosition);
}

void Behaviour_Common_Closet_Animation::SetActive(
	bool isActive, std::function<void()> onComplete, const Node& fullbody, std::vector<Node> activeIcons)
{
	if (isActive)
		Show(std::move(onComplete), activeIcons);
	else
		Hide(std::move(onComplete), fullbody, activeIcons);
}

// This doesn't stop a running fade-out. The caller has to complete it first with
// DestroyFadeOutTweenSequenceIfExists, or its end would deactivate the node that was just shown.
void Behaviour_Common_Closet_Animation::Show(
	std::function<void()> onComplete, const std::vector<Node>& activeIcons) const
{
	GetNode().MoveToFront();
	GetNode().SetActive(true);
	FadeTo(canvasGroup, 1, WindowSeconds()).OnComplete(std::move(onComplete));
	for (std::size_t i = 0; i < activeIcons.size(); ++i)
	{
		// The icon may still be shrinking from a Hide, and that tween would work against the new
		// one.
		KillTweens(activeIcons[i]);
		activeIcons[i].SetScale(0);
		ScaleTo(activeIcons[i], 1, icon_seconds).Delay(IconDelay(i));
	}
}

void Behaviour_Common_Closet_Animation::Hide(
	std::function<void()> onComplete, const Node& fullbody, const std::vector<Node>& activeIcons)
{
	// The routine is stopped before the figure's tweens are killed, so that it can't go on to its
	// next step and bring the figure back in.
	StopChange();
	KillTweens(fullbody);
	for (std::size_t i = 0; i < activeIcons.size(); ++i)
		ScaleTo(activeIcons[i], 0, icon_seconds).Delay(IconDelay(i));
	_fadeOutTweenSequence = Sequence(GetNode());
	_fadeOutTweenSequence.Append(MoveTo(fullbody, fullbodyRightPosition.AnchoredPosition(), FullbodySeconds()))
		.AppendCall([fullbody] { fullbody.SetActive(false); })
		.Append(FadeTo(canvasGroup, 0, WindowSeconds()))
		.OnComplete([this, onComplete] {
			// SetSomethingWithAnimation starts nothing while this sequence is set, so it has to be
			// emptied for the next opening.
			_fadeOutTweenSequence = {};
			GetNode().SetActive(false);
			if (onComplete)
				onComplete();
		});
}

void Behaviour_Common_Closet_Animation::SetSomethingWithAnimation(AnimationQueueInfo change, bool moveToRight)
{
	// The slot holds one change. If B and then C are chosen while A is under way, C replaces B,
	// whose callbacks never run. The running routine takes C up by itself, so no second one is
	// started.
	_animationInQueue = std::move(change);
	if (changing.IsDone() && !_fadeOutTweenSequence)
		changing = StartRoutine(*this, ChangeFullbody(moveToRight));
}

Task<> Behaviour_Common_Closet_Animation::ChangeFullbody(bool moveToRight)
{
	// Both ends are fixed when the routine starts, so changes queued meanwhile move in the same
	// direction as the first.
	const Vec2 exit = (moveToRight ? fullbodyRightPosition : fullbodyLeftPosition).AnchoredPosition();
	const Vec2 entrance = (moveToRight ? fullbodyLeftPosition : fullbodyRightPosition).AnchoredPosition();
	while (_animationInQueue)
	{
		const AnimationQueueInfo change = std::move(*_animationInQueue);
		// Moving the value out leaves the optional filled, so without the reset the loop would run
		// again on an emptied change. It happens before the first wait, which frees the slot for a
		// selection made during the animation.
		_animationInQueue.reset();
		// Unpacking overlaps with the way out, so the two together take about as long as the
		// slower one. The new look is assigned only after both.
		const Task<> unpacking = MakeReady(change.pictures);
		if (change.fullbody.IsActive())
			co_await MoveTo(change.fullbody, exit, FullbodySeconds()).Ended();
		co_await unpacking;
		change.AssignCallback();
		change.fullbody.SetAnchoredPosition(entrance);
		change.fullbody.SetActive(true);
		co_await MoveTo(change.fullbody, fullbodyCenterPosition.AnchoredPosition(), FullbodySeconds()).Ended();
		// The routine isn't done yet here, so a change requested by this action is queued and
		// taken up by the loop.
		change.FinalAction();
	}
}

void Behaviour_Common_Closet_Animation::StopChange()
{
	changing.Stop();
	_animationInQueue.reset();
}

void Animation_Look_Closet::Parts(View_Parts& parts)
{
	parts("playerFullBody", playerFullBody);
	parts("leftPosition", leftPosition);
	parts("centrePosition", centrePosition);
	parts("rightPosition", rightPosition);
	parts("phenotypesToggleGroup", phenotypesToggleGroup);
	parts("mainCanvasGroup", mainCanvasGroup);
	toggles = phenotypesToggleGroup.GetAllDown<Toggle>(true);
	parts.Value("phenotype", phenotype);
	parts.Call("Enable", [this](bool isEnabled) { Enable(isEnabled, {}); });
	parts.Call("OnPhenotypeChanged", [this](const std::string& chosen) { OnPhenotypeChanged(chosen); });
	parts.Call("SetFullbodyLook", [this](const std::string& chosen) { SetFullbodyLook(chosen); });
}

void Animation_Look_Closet::Enable(bool isEnabled, std::function<void()> onComplete)
{
	if (isEnabled)
	{
		// PrepareObject makes the figure invisible, and the first choice after opening may equal
		// the current phenotype. The flag gets that choice past the equality test in
		// OnPhenotypeChanged, which would otherwise leave the figure hidden.
		firstFadeIn = true;
		PrepareObject(phenotype);
		phenotypesToggleGroup.SetActive(false);
		GetNode().SetActive(true);
		phenotypesToggleGroup.SetAllOff();
		mainCanvasGroup.SetAlpha(0);
		FadeTo(mainCanvasGroup, 1, WindowSeconds()).OnComplete([this, onComplete] {
			FadeInIconPanel();
			if (onComplete)
				onComplete();
		});
		return;
	}
	FadeOutIconPanel();
	// The figure moves and fades at the same time, and only then does the view fade. The node is
	// deactivated last, as everything above would vanish with it.
	Sequence(GetNode())
		.Append(MoveTo(playerFullBody, rightPosition.AnchoredPosition(), FullbodySeconds()))
		.Join(FadeTo(playerFullBody, 0, FullbodySeconds()))
		.Append(FadeTo(mainCanvasGroup, 0, WindowSeconds()))
		.OnComplete([this, onComplete] {
			phenotypesToggleGroup.SetAllOff();
			phenotypesToggleGroup.SetActive(false);
			GetNode().SetActive(false);
			if (onComplete)
				onComplete();
		});
}

void Animation_Look_Closet::FadeInIconPanel() const
{
	phenotypesToggleGroup.SetActive(true);
	for (std::size_t i = 0; i < toggles.size(); ++i)
	{
		toggles[i].SetScale(0);
		ScaleTo(toggles[i], 1, FullbodySeconds()).SetEase(Ease::out_back).Delay(IconDelay(i));
		// A part of the name is enough: with "H1", a toggle named "Body_H1" is switched on.
		toggles[i].SetOn(toggles[i].Name().find(phenotype) != std::string::npos);
	}
}

void Animation_Look_Closet::FadeOutIconPanel() const
{
	for (std::size_t i = 0; i < toggles.size(); ++i)
		ScaleTo(toggles[i], 0, FullbodySeconds()).SetEase(Ease::in_back).Delay(IconDelay(i));
}

void Animation_Look_Closet::PrepareObject(const std::string& newPhenotype)
{
	// The figure is placed on the left while its alpha is 0, ready for FadeInLook to move it to
	// the centre.
	playerFullBody.SetWorldPosition(leftPosition.WorldPosition());
	playerFullBody.SetAlpha(0);
	phenotype = newPhenotype;
}

void Animation_Look_Closet::OnPhenotypeChanged(const std::string& newPhenotype)
{
	if (std::exchange(firstFadeIn, false))
		return FadeInLook(newPhenotype);
	if (newPhenotype == phenotype)
		return;
	// Touches stay blocked from here until FadeInLook has finished, so no other choice can be
	// tapped in this view halfway through. The phenotype itself changes only once the old figure
	// has faded out.
	mainCanvasGroup.SetBlocksTouches(false);
	MoveTo(playerFullBody, rightPosition.AnchoredPosition(), FullbodySeconds());
	FadeTo(playerFullBody, 0, FullbodySeconds()).OnComplete([this, newPhenotype] { FadeInLook(newPhenotype); });
}

void Animation_Look_Closet::FadeInLook(const std::string& newPhenotype)
{
	mainCanvasGroup.SetBlocksTouches(false);
	PrepareObject(newPhenotype);
	MoveTo(playerFullBody, centrePosition.AnchoredPosition(), FullbodySeconds());
	FadeTo(playerFullBody, 1, FullbodySeconds()).OnComplete([this] { mainCanvasGroup.SetBlocksTouches(true); });
}
