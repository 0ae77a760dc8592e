#pragma once

#include "core/facade.h"
#include "platform/app/async.h"

// Shows the message that the command server may have for the player before the game starts. The server is asked until
// it has answered once.
class Proxy_Server_Message_Handler : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Server_Message_Handler";
	explicit Proxy_Server_Message_Handler(Facade& facade) : Proxy(Name, facade) {}

	// Ends when the player has closed the message. An error stays on the screen, and the game must not start.
	Task<> HandleServerMessageAsync();
	bool hasErrorReceived = false;

private:
	std::string LocalizedMessageIfNeeded(const std::string& message) const;
};
