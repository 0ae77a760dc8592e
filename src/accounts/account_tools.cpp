/*
 * Registers a text and a button under "Account" in the debug controls. Both call the same
 * function, so the copied text has the form of the displayed one, and each call reads the state
 * afresh, because no text is kept between calls.
 */
#include "accounts/save_metadata.h"
#include "core/app/device_id.h"
#include "core/debug_controls.h"
#include "platform/app/device.h"
#include "platform/data/enum_name.h"
#include "platform/data/text.h"

// Shows in the tools for development who the game servers take this phone for.

namespace
{
std::string GetSaveProgressState(const Facade& facade)
{
	const auto& metadata = Get<Proxy_Game_State_Metadata>(facade);
	const BraskSnInfo& network = metadata.GetSocialNetworkInfo();
	return Format("Device ID: {0}\nSocial network type: {1}\nUserID: {2}\nSocialId: {3}\nDeviceUniqueIdentifier: {4}",
		Storage_Device_Id::GetLastUsedId().value_or(""), EnumName(network.type), metadata.GetUserId(), network.id,
		device::Id());
}

const Debug_Text state("Account", GetSaveProgressState);
const Debug_Button copy(
	"Account", "Copy", [](Facade& facade) { device::CopyToClipboard(GetSaveProgressState(facade)); });
}
