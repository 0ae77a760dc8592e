#include "accounts/token_errors.h"

#include "accounts/save_metadata.h"
#include "accounts/synchronization.h"
#include "core/app/device_id.h"

namespace
{
// Makes the phone known.
struct Request_Install : Request_Client<Result_Brask_Rest_Install>
{
	static constexpr Endpoint endpoint = Endpoint::Synchronization;
	static constexpr char method[] = "sync/install";

	std::string deviceId = Storage_Device_Id::GetDeviceId();

	static void Fields(auto&& field, auto& request)
	{
		field("deviceId", request.deviceId);
		Request_Client::Fields(field, request);
	}
};

Task<> InstallAfterWrongTokenAsync(Facade& facade)
{
	Result_Brask_Rest_Install answer = co_await SendAsync(Request_Install());
	if (!co_await Get<Mediator_Synchronization_Wrapper>(facade).ProcessInstallResultAsync(std::move(answer)))
		throw std::runtime_error("Something went wrong during wrong token handling");
}
}

Task<> RepairToken(std::string errorCode, Facade& facade)
{
	if (errorCode == Error_Synchronization::WrongToken)
		co_await InstallAfterWrongTokenAsync(facade);
}
