#pragma once

#include "core/facade.h"
#include "platform/app/async.h"

#include <functional>
#include <optional>

// Hears a few notifications for as long as it lives, for code outside mediators.
class Observer_Notification
{
public:
	Observer_Notification(Facade& facade, std::vector<std::string> notifications,
		std::function<void(const Notification&)> onNotificationReceived);
	~Observer_Notification();
	Observer_Notification(const Observer_Notification&) = delete;
	Observer_Notification& operator=(const Observer_Notification&) = delete;

private:
	Facade& facade;
	const std::string mediatorName;
};

// Waits for the next notification of this name, without a time limit.
Task<Notification> WaitForNotification(Facade& facade, std::string notificationName);

// Waits for one of several notifications. For a mediator that already hears them and passes each one to
// HandleNotification.
class Helper_Notification_Receiver
{
public:
	// In seconds.
	static constexpr double NotificationReceiverTimeout = 60;

	void HandleNotification(const Notification& notification);
	// Returns the name of the first one that comes, ignoring letter case, or none when the time is up. A new call
	// replaces one that is still waiting, which then receives nothing.
	Task<std::optional<std::string>> WaitWhileAnyNotificationReceived(std::vector<std::string> notifications);

private:
	std::vector<std::string> awaited;
	Completion<std::string> received;
};
