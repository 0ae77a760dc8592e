#pragma once

#include "platform/services/nakama.h"

namespace nakama
{
// Receives the notifications that the game server sends to all players. It connects when it is made, and stays
// connected until the connection breaks or the object is destroyed; it doesn't reconnect by itself. Notifications wait
// while a page of the phone lies over the game.
class Socket
{
public:
	Socket(const Server& server, const Session& session, std::function<void(const Notification&)> onNotification,
		std::function<void()> onClosed);

private:
	struct Connection;
	std::shared_ptr<Connection> connection;
};
}
