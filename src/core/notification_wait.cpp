#include "core/notification_wait.h"

#include "core/lists/collection_extensions.h"
#include "platform/app/clock.h"
#include "platform/app/device.h"

namespace
{
class Listener : public Mediator
{
public:
	using Call = std::function<void(const Notification&)>;
	Listener(std::string mediatorName, Facade& facade, const std::vector<std::string>& notifications, const Call& call)
		: Mediator(std::move(mediatorName), facade)
	{
		for (const std::string& name : notifications)
			Hear(name, call);
	}
};
}

Observer_Notification::Observer_Notification(Facade& facade, std::vector<std::string> notifications,
	std::function<void(const Notification&)> onNotificationReceived)
	: facade(facade), mediatorName(device::NewGuid())
{
	facade.RegisterMediator(std::make_shared<Listener>(mediatorName, facade, notifications, onNotificationReceived));
}

Observer_Notification::~Observer_Notification()
{
	facade.RemoveMediator(mediatorName);
}

Task<Notification> WaitForNotification(Facade& facade, std::string notificationName)
{
	const Completion<Notification> received;
	const Observer_Notification observer(
		facade, {notificationName}, [received](const Notification& notification) { received.Set(notification); });
	co_return co_await received.Result();
}

void Helper_Notification_Receiver::HandleNotification(const Notification& notification)
{
	if (!ContainsIgnoreCase(awaited, notification.name))
		return;
	awaited.clear();
	received.Set(notification.name);
}

Task<std::optional<std::string>> Helper_Notification_Receiver::WaitWhileAnyNotificationReceived(
	std::vector<std::string> notifications)
{
	awaited = std::move(notifications);
	received = {};
	// `this` may be gone when the wait ends, so only local variables are used.
	const Task<std::string> name = received.Result();
	const double end = RealTime() + NotificationReceiverTimeout;
	co_await Until([&name, end] { return name.IsDone() || RealTime() >= end; });
	if (!name.IsDone())
		co_return std::nullopt;
	co_return name.Result();
}
