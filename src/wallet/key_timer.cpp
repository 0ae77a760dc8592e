/*
 * Shows the countdown to the next key from what Proxy_Keys_Restoration holds; the mediator stores
 * no times of its own. Notifications drive it: some, such as the tick of each second, refresh the
 * whole clock through CheckRestorationData(), the others only show or hide it.
 */
#include "wallet/key_timer.h"

#include "core/app/game_state.h"
#include "core/time/main_loop.h"
#include "core/time/time_texts.h"
#include "wallet/key_restoration.h"
#include "wallet/membership.h"
#include "wallet/wallet.h"

static const Window_Class<Panel_Key_Restoration_Timer, Mediator_Key_Restoration_Timer_Panel> registered;

void Panel_Key_Restoration_Timer::Parts(View_Parts& parts)
{
	UIWindow::Parts(parts);
	parts("countdownTimer", countdownTimer);
	parts("countdownTimerText", countdownTimerText);
	parts("keysTimerFill", keysTimerFill);
	parts("subscriptionBackground", subscriptionBackground);
}

Mediator_Key_Restoration_Timer_Panel::Mediator_Key_Restoration_Timer_Panel(
	Panel_Key_Restoration_Timer& view, Facade& facade)
	: View_Mediator(Name, view, facade)
{
	Hear({Proxy_Player_Monetary_Data::KeysQuantityChanged, Proxy_Keys_Restoration::DataChanged,
			 Command_Ticker::OneSecondHasPassed, "OnSaveStateChanged", Membership::OnSubscriptionActivated,
			 Membership::OnSubscriptionExpired},
		[this] { CheckRestorationData(); });
	Hear({Proxy_Current_Game_State::GameStateChanged, Membership::SubscriptionsInitialized},
		[this] { ShowOrHideTimerPanel(); });
}

// Hides only the clock's node and finishes at once, so a later notification can show the clock
// again.
void Mediator_Key_Restoration_Timer_Panel::Close(std::function<void()> onComplete)
{
	window->countdownTimer.SetActive(false);
	if (onComplete)
		onComplete();
}

bool Mediator_Key_Restoration_Timer_Panel::ShowOrHideTimerPanel() const
{
	auto& restoration = Get<Proxy_Keys_Restoration>(facade);
	// This may send DataChanged, which the mediator hears itself. The flag is changed before that,
	// so a nested call finds nothing to change and the recursion ends.
	restoration.UpdateIsRestoring();
	const bool isRestoring = restoration.restorationData().isRestoring;
	window->countdownTimer.SetActive(isRestoring);
	return isRestoring;
}

void Mediator_Key_Restoration_Timer_Panel::CheckRestorationData() const
{
	if (!ShowOrHideTimerPanel())
		return;
	auto& restoration = Get<Proxy_Keys_Restoration>(facade);
	// Has to come first, because both the time left and the fill depend on the period set here.
	restoration.RefreshVariablesWithFirebase();
	const Time_Span left = restoration.GetDisplayedRestorationTimeLeft();
	window->countdownTimerText.SetText(GetSimpleDuration_Num(TotalSeconds(left)));
	// With a period of 2 hours and 30 minutes left, the fill is 0.25.
	window->keysTimerFill->SetFillAmount(float(restoration.CalculateRestorationTimeLeftNormalized(left)));
	window->subscriptionBackground.SetActive(Get<Membership>(facade).HasActiveSubscription());
}
