/*
 * Hands out the ids last set in the shared Sandbox, or none, without waiting or asking the player.
 */
#include "platform/services/phone_ids.h"

#include "platform/net/assets.h"

using namespace phone_ids;

Sandbox& phone_ids::GetSandbox()
{
	return SharedState<Sandbox>("phone_ids");
}

Task<std::optional<Game_Center_Player>> phone_ids::SignInToGameCenter()
{
	co_return GetSandbox().gameCenter;
}

Task<std::optional<Advertising_Id>> phone_ids::GetAdvertisingId()
{
	co_return GetSandbox().advertising;
}
