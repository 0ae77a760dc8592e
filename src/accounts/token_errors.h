#pragma once

#include "accounts/game_session.h"
#include "accounts/sync_requests.h"

// Makes the phone known again to a server that doesn't know it, and links the player's account anew.
Task<> RepairToken(std::string errorCode, Facade& facade);

// Sends a request in the player's name. When the server rejects his token, the token is repaired and the request sent
// once more.
template <typename Request>
Task<typename Request::Answer> SendAndHandleTokenErrorsAsync(Request request, Facade& facade)
{
	std::string errorCode;
	// Renews a session that has ended.
	co_await NakamaSessionApi::Instance()->Authenticate();
	request.braskToken = NakamaSessionApi::Instance()->Token();
	try
	{
		co_return co_await SendAsync(request);
	}
	catch (const Exception_Network& error)
	{
		if (error.code != Error_Synchronization::WrongToken && error.code != Error_Synchronization::OldToken)
			throw;
		errorCode = error.code;
	}
	co_await RepairToken(errorCode, facade);
	request.UpdateRequestId();
	request.braskToken = NakamaSessionApi::Instance()->Token();
	co_return co_await SendAsync(request);
}
