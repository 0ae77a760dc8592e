#pragma once

#include "core/made_at_start.h"
#include "platform/data/json.h"

// A reminder that the phone would show while the player is away, such as "Your gift is ready".
struct Dto_Local_Notification
{
	int id = 0;
	std::string title;
	std::string subtitle;
	std::string body;
	int iosBadgeNumber = 0;
	json::Value::Object payload;
};

// Where the features hand in their reminders. The game leaves the player in peace: none of them reaches the phone.
class Command_Send_Local_Notification : public Command<Dto_Local_Notification>
{
public:
	static constexpr Topic<Dto_Local_Notification> SendLocalNotification{"Command_Send_Local_Notification"};
	explicit Command_Send_Local_Notification(Facade& facade) : Command(SendLocalNotification, facade) {}

	void Execute(const Dto_Local_Notification&) override {}
};

inline const Made_At_Start<Command_Send_Local_Notification> sendLocalNotification;
