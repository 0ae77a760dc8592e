#pragma once

#include "platform/services/nakama.h"

namespace nakama
{
// What the game server says without being asked, to all players. It is connected from the beginning until the
// connection breaks or the object goes; it doesn't connect anew by itself. Notifications wait while a page of the phone
// lies over the game.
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
