#pragma once

#include "core/facade.h"
#include "platform/async.h"

#include <functional>
#include <optional>

// Hears a few notifications for as long as it lives, for code that is no mediator.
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

// The next notification of this name. It waits for as long as that takes.
Task<Notification> WaitForNotification(Facade& facade, std::string notificationName);
