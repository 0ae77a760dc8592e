/*
 * Swaps two speech bubbles on each message: the speaker's text is set, then his bubble grows in
 * while the other shrinks away.
 */
#include "story/choices/call_conversation.h"

#include "platform/scene/tween.h"
#include "ui/effects/settings_animation.h"

static const Component_Class<Converse_Program_Call> registered;

void Converse_Program_Call::Parts(View_Parts& parts)
{
	parts("heroine", heroine);
	parts("heroineMessage", heroineMessage);
	parts("caller", caller);
	parts("callerMessage", callerMessage);
}

void Converse_Program_Call::ShowMessage(CharacterType type, const std::string& message) const
{
	// Any other type leaves both bubbles as they are.
	if (type != CharacterType::Player && type != CharacterType::Npc)
		return;
	const bool isHeroine = type == CharacterType::Player;
	(isHeroine ? heroineMessage : callerMessage).SetText(message);
	PopIn(isHeroine ? heroine : caller);
	PopOut(isHeroine ? caller : heroine);
}

void Converse_Program_Call::PopIn(const Node& bubble)
{
	const double seconds = Settings_Animation::Shared().pccMessageFadeDuration;
	// A PopOut left over from the message before would otherwise switch this bubble off when it
	// ends.
	KillTweens(bubble);
	bubble.SetAlpha(0);
	bubble.SetScale(0);
	bubble.SetActive(true);
	// The delay is as long as PopOut takes, so this bubble begins to grow when the other has gone.
	ScaleTo(bubble, 1, seconds).SetEase(Ease::out_back).Delay(seconds);
	FadeTo(bubble, 1, seconds).Delay(seconds);
}

void Converse_Program_Call::PopOut(const Node& bubble)
{
	const double seconds = Settings_Animation::Shared().pccMessageFadeDuration;
	KillTweens(bubble);
	ScaleTo(bubble, 0, seconds).SetEase(Ease::in_back);
	FadeTo(bubble, 0, seconds).OnComplete([bubble] { bubble.SetActive(false); });
}
