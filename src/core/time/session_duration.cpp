/*
 * Adds up stretches of focus, measured by the server's clock, into a stored session length. Losing
 * the focus adds the current stretch and saves; regaining it either continues the sum or, after a
 * long absence, closes the session and announces it. SetFocus does nothing until Initialize has
 * set the first start.
 */
#include "core/time/session_duration.h"

#include "core/logger.h"
#include "core/made_at_start.h"
#include "core/time/time_server.h"
#include "platform/data/text.h"

using namespace std::chrono_literals;

static const Made_At_Start<Proxy_Session_Duration> sessionDuration;

void Proxy_Session_Duration::Initialize()
{
	if (sessionStart)
		return;
	sessionStart = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	// A stored total from an earlier run is judged here, just like a return to the game.
	SetFocus(true);
}

void Proxy_Session_Duration::SetFocus(bool active)
try
{
	if (!sessionStart)
		return;
	const Date now = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	if (active)
		BeginStretch(now);
	else
		EndStretch(now);
}
catch (const std::exception& error)
{
	// The clock itself may be what failed, so it is looked up again and tested before the log
	// entry uses it.
	const auto* clock = Find<Proxy_Time_Server>(facade);
	const bool hasTime = clock && clock->isInitialized();
	Logger_Orvane::LogError(Format("Session duration proxy error. Facade = {0},\nTime server = {1}, date = {2},\n"
								   "proxyData = {3}, sessionDurationTime = {4}, focusLossTimeUTC = {5}\n{6}",
		TypeName(typeid(facade)), clock ? clock->Name : "", hasTime ? DeviceText(clock->GetUtcDateNow()) : "",
		TypeName(typeid(data)), TotalSeconds(Time_Span(data._sessionDurationTicks)), DeviceText(data._focusLossTicks),
		FullText(error)));
	Extensions_Firebase::LogException(error);
}

void Proxy_Session_Duration::EndStretch(const Date& now)
{
	data._sessionDurationTicks += (now - *sessionStart).count();
	data._focusLossTicks = now;
	Save();
}

void Proxy_Session_Duration::BeginStretch(const Date& now)
{
	// With no stored time there is no session to continue or close, and the start set earlier
	// stays valid.
	if (data._sessionDurationTicks == 0)
		return;
	sessionStart = now;
	// After four minutes away the old total keeps growing; after six it is closed. Exactly five
	// still continue it.
	if (now - data._focusLossTicks <= 5min)
		return;
	// The total is cleared and saved before the notification, so a receiver that throws can't
	// cause the same session to be announced twice.
	const Time_Span duration(std::exchange(data._sessionDurationTicks, 0));
	Save();
	if (duration > 0s)
		SendNotification(SessionDuration, duration);
	else
		Logger_Orvane::LogWarning(
			Format("Session time with negative duration ({0}) will be ignored. Did you change device time?",
				TotalSeconds(duration)),
			"Session duration");
}
