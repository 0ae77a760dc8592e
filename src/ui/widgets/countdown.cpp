/*
 * Start stores an end time and a callback, and Update rewrites the text from the server's clock
 * until that time is reached. A default Date as the end marks an idle countdown. Start calls
 * Update itself, so the text is right at once.
 */
#include "ui/widgets/countdown.h"

#include "assets/language_extensions.h"
#include "assets/localization.h"
#include "core/time/time_server.h"
#include "core/time/time_texts.h"
#include "platform/scene/view.h"

static const Component_Class<Countdown> registered;

namespace
{
constexpr Time_Span most_on_clock = std::chrono::hours(100);
}

void Countdown::Parts(View_Parts& parts)
{
	parts("timer", timer);
	parts.Value("format", format);
}

void Countdown::Start(const Date& newEnd, std::function<void()> call)
{
	end = newEnd;
	onOver = std::move(call);
	Update();
}

void Countdown::Update()
{
	if (end == Date())
		return;
	const Time_Span left = end - Get<Proxy_Time_Server>(Facade::GetInstance()).GetUtcDateNow();
	const std::string text = left > most_on_clock
								 ? ConvertToLocalizedTimerText(left, Facade::GetInstance(), 1, 2, false)
								 : ConvertToShortTimerText(left);
	timer.SetText(format.empty() ? text : Format(ToLocalized(format), text));
	if (left > Time_Span::zero())
		return;
	// Cleared before the call, so that the call can start the next countdown.
	end = {};
	if (const auto call = std::exchange(onOver, {}))
		call();
}
