/*
 * Asks the player for consent in a window and hands the answer to the coroutine that waits for it.
 * The answer is delivered only when the window has finished closing.
 */
#include "shop/ads_tracking.h"

static const Window_Class<Popup_UI_Ads_Tracking, Mediator_UI_Ads_Tracking_Popup> registered;

void Popup_UI_Ads_Tracking::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts.Call("OnAcceptPressed", [this] { mediator->Answer(true); });
	parts.Call("OnRejectPressed", [this] { mediator->Answer(false); });
}

Task<bool> Mediator_UI_Ads_Tracking_Popup::ShowAndWait()
{
	// Reset for each showing, so that closing the window without a button counts as a refusal,
	// whatever was answered before.
	hasAgreed = false;
	answer = {};
	Open();
	return answer.Result();
}

void Mediator_UI_Ads_Tracking_Popup::Answer(bool agrees)
{
	hasAgreed = agrees;
	Close({});
}

void Mediator_UI_Ads_Tracking_Popup::Close(std::function<void()> onComplete)
{
	Window_Mediator::Close([this, onComplete = std::move(onComplete)] {
		// The caller's own callback runs before the waiting coroutine gets its answer.
		if (onComplete)
			onComplete();
		answer.Set(hasAgreed);
	});
}
