#include "core/notification_wait.h"

#include "platform/device.h"

namespace
{
class Listener : public Mediator
{
public:
	using Call = std::function<void(const Notification&)>;
	Listener(std::string mediatorName, Facade& facade, std::vector<std::string> notifications, Call call)
		: Mediator(std::move(mediatorName), facade), notifications(std::move(notifications)), call(std::move(call))
	{}
	std::vector<std::string> ListNotificationInterests() const override { return notifications; }
	void HandleNotification(const Notification& notification) override { call(notification); }

private:
	const std::vector<std::string> notifications;
	const Call call;
};
}

Observer_Notification::Observer_Notification(Facade& facade, std::vector<std::string> notifications,
	std::function<void(const Notification&)> onNotificationReceived)
	: facade(facade), mediatorName(device::NewGuid())
{
	facade.RegisterMediator(
		std::make_shared<Listener>(mediatorName, facade, std::move(notifications), std::move(onNotificationReceived)));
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
