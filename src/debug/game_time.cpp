/*
 * Moves the game's clock by an offset for testing. SetTimeOffset is the one place that changes it:
 * it sets the value in the time server's proxy and writes its parts to the preferences, so the two
 * stay in step. The buttons add to the present offset or reset it, a switch decides whether the
 * next start reads the stored parts, and the ribbon shows the offset while it isn't zero.
 */
#include "debug/game_time.h"

#include "core/debug_controls.h"
#include "core/time/main_loop.h"
#include "core/time/time_server.h"
#include "platform/data/storage.h"
#include "platform/data/text.h"

static const Component_Class<Ribbon_Time_Offset> ribbonClass;

namespace
{
constexpr char keep_key[] = "Orvane.KeepTimeOffsetBetweenLaunches";
constexpr char days_key[] = "Orvane.TimeOffsetDays";
constexpr char hours_key[] = "Orvane.TimeOffsetHours";
constexpr char minutes_key[] = "Orvane.TimeOffsetMinutes";

void SetTimeOffset(const Facade& facade, Time_Span offset)
{
	Get<Proxy_Time_Server>(facade).debugTimeOffset = offset;
	// The offset is stored as three whole numbers, which RestoreTimeOffset adds up again: one day
	// and two hours become 1, 2 and 0. Anything below a minute is lost, but the buttons move by
	// whole minutes.
	const Span_Parts parts = SplitSpan(offset);
	preferences::SetInt(days_key, int(parts.days));
	preferences::SetInt(hours_key, parts.hours);
	preferences::SetInt(minutes_key, parts.minutes);
}

// The pattern's values are sign, days, hours and minutes.
std::string Describe(std::string_view pattern, std::string_view positiveSign, Time_Span offset)
{
	// The amount is split without its sign, so that the sign stands once in front. Minus one hour
	// gives "-", 0, 1 and 0, which the debug text shows as -00:01:00.
	const Span_Parts parts = SplitSpan(offset < Time_Span() ? -offset : offset);
	return Format(pattern, offset < Time_Span() ? "-" : positiveSign, parts.days, parts.hours, parts.minutes);
}

const Debug_Text offset("Time", [](const Facade& facade) {
	return Describe("(DD:HH:MM)\n{0}{1:D2}:{2:D2}:{3:D2}", "", Get<Proxy_Time_Server>(facade).debugTimeOffset);
});

const Debug_Text now("Time", [](const Facade& facade) -> std::string {
	const auto& clock = Get<Proxy_Time_Server>(facade);
	// The text can be asked for before the time is known.
	if (!clock.isInitialized())
		return "";
	return Format("UTC: {0}\nLocal: {1}", DeviceText(clock.GetUtcDateNow()), DeviceText(clock.GetLocalDateNow()));
});

Debug_Button Moves(std::string text, Time_Span by)
{
	// Adds to the offset of the moment when the button is pressed, so two presses of "+1 day" make
	// two days.
	return {"Time", std::move(text),
		[by](Facade& facade) { SetTimeOffset(facade, Get<Proxy_Time_Server>(facade).debugTimeOffset + by); }};
}
const Debug_Button steps[] = {
	Moves("−1 minute", -Minutes(1)),
	Moves("−1 hour", -Hours(1)),
	Moves("−1 day", -Days(1)),
	Moves("+1 minute", Minutes(1)),
	Moves("+1 hour", Hours(1)),
	Moves("+1 day", Days(1)),
	Moves("−30 days", -Days(30)),
	Moves("+30 days", Days(30)),
};
const Debug_Button reset("Time", "Reset", [](Facade& facade) { SetTimeOffset(facade, {}); });

// Stores only the wish. The offset itself is stored at each change anyway, so the switch also
// keeps one that was set before it was turned on.
const Debug_Switch keep(
	"Time", "Keep it for the next start", [](const Facade&) { return preferences::GetInt(keep_key) != 0; },
	[](Facade&, bool isOn) { preferences::SetInt(keep_key, isOn); });
}

void RestoreTimeOffset(Facade& facade)
{
	// When the offset isn't kept, zero is written over the stored parts too. Turning the switch on
	// later can't bring back an old offset.
	const bool isKept = preferences::GetInt(keep_key) != 0;
	SetTimeOffset(facade, isKept ? Days(preferences::GetInt(days_key)) + Hours(preferences::GetInt(hours_key)) +
									   Minutes(preferences::GetInt(minutes_key))
								 : Time_Span());
}

void Ribbon_Time_Offset::Parts(View_Parts& parts)
{
	UIWindow::Parts(parts);
	parts("text", text);
}

Mediator_Time_Offset_Ribbon::Mediator_Time_Offset_Ribbon(Ribbon_Time_Offset& ribbon, Facade& facade)
	: View_Mediator(Name, ribbon, facade)
{
	// The lambda captures only this, so this->facade means the member and not the constructor's
	// parameter. A changed offset shows at the next tick, such as "+01d. 02:00" for a day and two
	// hours.
	Hear(Command_Ticker::OneSecondHasPassed, [this] {
		const Time_Span offset = Get<Proxy_Time_Server>(this->facade).debugTimeOffset;
		window->GetNode().SetActive(offset != Time_Span());
		window->text.SetText(Describe("{0}{1:D2}d. {2:D2}:{3:D2}", "+", offset));
	});
}
