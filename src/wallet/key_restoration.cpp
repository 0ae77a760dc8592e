#include "wallet/key_restoration.h"

#include "core/config/remote_config.h"
#include "core/made_at_start.h"
#include "core/time/time_server.h"
#include "platform/data/text.h"
#include "wallet/membership.h"
#include "wallet/wallet.h"

using namespace std::chrono_literals;

static const Made_At_Start<Proxy_Keys_Restoration> keysRestoration;
static const Made_At_Start<Command_Check_If_Keys_Restored> checkIfKeysRestored;
static const Made_At_Start<Command_Launch_Keys_Restoration_Process> launchKeysRestoration;

std::string VO_Keys_Restoration_Data::ToString() const
{
	return Format("{0} {1}", isRestoring ? "True" : "False", startedRestoringTime.ToText(date_pattern::general));
}

void Proxy_Keys_Restoration::RefreshVariablesWithFirebase()
{
	const auto& firebase = Get<Mediator_Firebase_Controller>(facade);
	const int hours = firebase.isInitialized() ? firebase.GetIntFromRemoteConfig("ui_time_restore_key").value_or(0) : 0;
	_timeToRestore = hours > 0 ? std::chrono::hours(hours) : 2h;
}

Time_Span Proxy_Keys_Restoration::GetTimeToRestoreKey() const
{
	const auto& subscription = Get<Membership>(facade);
	return subscription.HasActiveSubscription() ? subscription.CalculateRestorationTime(_timeToRestore)
												: _timeToRestore;
}

int Proxy_Keys_Restoration::GetMaxAutoRenewalKeys() const
{
	return Get<Membership>(facade).CalculateReward(2);
}

// A subscriber's keys come back faster, and up to a larger number. So nothing may change before the store has said
// whether the player is a subscriber.
bool Proxy_Keys_Restoration::CanTell() const
{
	return Get<Membership>(facade).IsKnown();
}

void Proxy_Keys_Restoration::UpdateIsRestoring()
{
	if (!CanTell())
		return;
	const bool shouldRestore = Get<Proxy_Player_Monetary_Data>(facade).keys() < GetMaxAutoRenewalKeys();
	if (data.isRestoring == shouldRestore)
		return;
	data.isRestoring = shouldRestore;
	if (shouldRestore)
		data.startedRestoringTime = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	SaveAndTell(DataChanged);
}

int Proxy_Keys_Restoration::CalculateKeysToRestore(const Date& now) const
{
	const auto periods = (now - data.startedRestoringTime) / GetTimeToRestoreKey();
	const int missing = GetMaxAutoRenewalKeys() - Get<Proxy_Player_Monetary_Data>(facade).keys();
	return int(std::min<std::int64_t>(periods, std::max(missing, 0)));
}

bool Proxy_Keys_Restoration::CheckIfKeyRestored()
{
	if (!CanTell())
		return false;
	// The game may have been killed after a key was spent and before the restoration had begun.
	UpdateIsRestoring();
	const Date now = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	if (data.isRestoring && data.startedRestoringTime > now)
	{
		// The clock was ahead when this time was saved. The player must not wait for it.
		data.startedRestoringTime = now;
		Save();
	}
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	// The game may have been killed after it gave a key, before it saved the new time.
	if (const Date& last = wallet.data.lastRestoredKey; last <= now)
		data.startedRestoringTime = std::max<Date>(data.startedRestoringTime, last);
	if (!data.isRestoring || now - data.startedRestoringTime < GetTimeToRestoreKey())
		return false;
	const int restored = CalculateKeysToRestore(now);
	// The time that has passed since the last restored key counts for the next one.
	data.startedRestoringTime += restored * GetTimeToRestoreKey();
	wallet.data.lastRestoredKey = data.startedRestoringTime;
	wallet.AddKeys(restored, "keys_restoration", AddCurrencyObjectId::Restoration);
	Save();
	UpdateIsRestoring();
	return true;
}

Time_Span Proxy_Keys_Restoration::GetDisplayedRestorationTimeLeft() const
{
	const Date next = data.startedRestoringTime + GetTimeToRestoreKey();
	const Time_Span left = next - Get<Proxy_Time_Server>(facade).GetUtcDateNow() + 1s;
	return std::max<Time_Span>(left, 0s);
}

double Proxy_Keys_Restoration::CalculateRestorationTimeLeftNormalized(Time_Span timeLeft) const
{
	return TotalSeconds(timeLeft) / TotalSeconds(GetTimeToRestoreKey());
}

void Proxy_Keys_Restoration::OnOneSecondHasPassed()
{
	if (CheckIfKeyRestored())
		SendNotification(
			Config_Synchronization_Request::SynchronizeGameState, Config_Synchronization_Request::Important());
}

Command_Launch_Keys_Restoration_Process::Command_Launch_Keys_Restoration_Process(Facade& facade)
	: Command(Proxy_Player_Monetary_Data::KeysQuantityChanged, facade)
{}
