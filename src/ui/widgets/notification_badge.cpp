/*
 * Flashes the halo in an endless sequence that is built once, paused, and then only restarted or
 * rewound. Update compares the wish to flash and the player's presence with what the sequence is
 * doing, and acts only on a difference.
 */
#include "ui/widgets/notification_badge.h"

#include "platform/scene/touch.h"
#include "ui/effects/interface_helpers.h"

static const Component_Class<Animation_Navigation_Notification> registered;

void Animation_Navigation_Notification::Parts(View_Parts& parts)
{
	parts("halo", image);
	parts("badgeText", text);
}

void Animation_Navigation_Notification::Created()
{
	constexpr double wait = 1.5;
	constexpr double flash = 0.7;
	SetAlpha(image, 0.7f);
	_repeatSequence = Sequence(GetNode());
	// One round is 1.5 + 0.7 = 2.2 seconds long; the halo fades and grows to three times its size
	// together.
	_repeatSequence.AppendWait(wait).Append(FadeTo(image, 0, flash)).Join(ScaleTo(image, 3, flash));
	_repeatSequence.SetEase(Ease::out_sine).Loops(-1).Unscaled().Pause();
}

void Animation_Navigation_Notification::SetActive(bool active, bool withFlashLoopAnimation)
{
	GetNode().SetActive(active);
	SetFlashLoopAnimationActive(active && withFlashLoopAnimation);
}

void Animation_Navigation_Notification::SetFlashLoopAnimationActive(bool active)
{
	flashes = active;
	// Called directly, so that a badge just switched off is rewound too.
	Update();
}

void Animation_Navigation_Notification::Update()
{
	const bool isSeen = flashes && IsPlayerThere();
	if (isSeen && !_repeatSequence.IsPlaying())
		_repeatSequence.Restart();
	else if (!isSeen && _repeatSequence.IsPlaying())
		_repeatSequence.Rewind();
}
