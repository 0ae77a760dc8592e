#pragma once

#include "accounts/game_session.h"
#include "accounts/sync_records.h"
#include "net/client_request.h"

// Why a server refuses a request that says who asks: the code of Exception_Network.
namespace Error_Synchronization
{
constexpr char WrongToken[] = "WRONG_TOKEN";
constexpr char OldToken[] = "OLD_TOKEN";
inline bool IsTokenError(const Exception_Network& error)
{
	return error.code == WrongToken || error.code == OldToken;
}
}

// Makes the phone known again to a server that doesn't know it, and links the player's account anew.
Task<> RepairToken(std::string errorCode, Facade& facade);

// Sends a request in the player's name. When the server no longer takes him for who he is, that is repaired, and the
// request goes out once more.
template <typename Request>
Task<typename Request::Answer> SendAndHandleTokenErrorsAsync(Request request, Facade& facade)
{
	std::string errorCode;
	// One that has ended is renewed.
	co_await NakamaSessionApi::Instance()->Authenticate();
	request.braskToken = NakamaSessionApi::Instance()->Token();
	try
	{
		co_return co_await SendAsync(request);
	}
	catch (const Exception_Network& error)
	{
		if (!Error_Synchronization::IsTokenError(error))
			throw;
		errorCode = error.code;
	}
	co_await RepairToken(errorCode, facade);
	request.UpdateRequestId();
	request.braskToken = NakamaSessionApi::Instance()->Token();
	co_return co_await SendAsync(request);
}
