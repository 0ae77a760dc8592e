#include "analytics/reporter.h"

#include "core/logger.h"
#include "platform/data/text.h"

void Reporter::Add(std::string_view topic, std::function<void(const Notification&)> report, Notification_Body empty)
{
	const auto guarded = [report = std::move(report)](const Notification& notification) {
		try
		{
			report(notification);
		}
		catch (const std::exception& error)
		{
			Extensions_Firebase::LogException(error, Format("Troubles logging an event: {0} : ", notification.name));
		}
	};
	Mediator::Hear(topic, guarded);
	trials.push_back([=, name = std::string(topic)] { guarded(Notification(name, empty)); });
}
