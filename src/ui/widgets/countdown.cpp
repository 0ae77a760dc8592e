#include "ui/widgets/countdown.h"

#include "core/time/time_server.h"
#include "core/time/time_texts.h"
#include "platform/scene/view.h"

static const Component_Class<Countdown> registered;

void Countdown::Parts(View_Parts& parts)
{
	parts("timer", timer);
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
	timer.SetText(ConvertToShortTimerText(left));
	if (left > Time_Span::zero())
		return;
	end = {};
	if (const auto call = std::exchange(onOver, {}))
		call();
}
