#include "accounts/token_errors.h"

#include "accounts/account_links.h"
#include "accounts/game_state.h"
#include "accounts/save_metadata.h"
#include "accounts/sync_server_conflicts.h"
#include "accounts/synchronization.h"
#include "core/app/device_id.h"
#include "core/logger.h"

namespace
{
// Brings phone and server to the same state.
Task<bool> Agree(Result_Brask_Rest_Install answer, Facade& facade)
try
{
	const auto hold = Get<Mediator_Synchronization_Wrapper>(facade).BlockSends();
	// Before the first lobby the list of books isn't loaded yet, and the state would lack the stories.
	co_await Get<Proxy_Game_State>(facade).UpdateBooksToSynchronizeProgressAsync();
	// The next save takes the place of the game server's latest.
	if (answer.playerState.stateId != 0)
		answer.playerState.stateId = Get<Proxy_Game_State_Metadata>(facade).data.stateId;
	// Throws if the state can't be read, before anything has changed.
	Get<Proxy_Game_State>(facade).Prepare(answer.playerState);
	co_return co_await Get<Mediator_Synchronization_Wrapper>(facade).ProcessInstallResultAsync(std::move(answer));
}
catch (const std::exception& error)
{
	Logger_Orvane::LogError("Exception during install process:\n" + FullText(error));
	co_return false;
}

Task<> InstallAfterWrongTokenAsync(Facade& facade)
{
	Request_Install request;
	request.deviceId = Storage_Device_Id::GetDeviceId();
	Result_Brask_Rest_Install answer = co_await SendAsync(std::move(request));
	const bool reload = Get<Mediator_Synchronization_Wrapper>(facade).IsSynchronized();
	if (reload)
		co_await Resolution_Conflicts::UnloadAfterSocialNetworkError(facade);
	const bool isAgreed = co_await Agree(std::move(answer), facade);
	// In any case, or the player would look at the splash for ever.
	if (reload)
		co_await Resolution_Conflicts::ReloadAfterSocialNetworkError(facade);
	if (!isAgreed)
		throw std::runtime_error("Something went wrong during wrong token handling");
}
}

Task<> RepairToken(std::string errorCode, Facade& facade)
{
	// The token belongs to the session, so a new session brings a new one.
	NakamaSessionApi::Instance()->Invalidate();
	co_await NakamaSessionApi::Instance()->Authenticate();
	if (errorCode == Error_Synchronization::WrongToken)
		co_await InstallAfterWrongTokenAsync(facade);
	if (const BraskSNType kind = Get<Proxy_Game_State_Metadata>(facade).GetSocialNetworkInfo().type;
		kind != BraskSNType::NONE)
		co_await Binding_Profiles::BindSocialNetwork(kind, facade);
	// A link that failed has ended the session.
	co_await NakamaSessionApi::Instance()->Authenticate();
}
