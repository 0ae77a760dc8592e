#include "platform/services/phone_ids.h"

#include "platform/net/assets.h"

using namespace phone_ids;

Sandbox& phone_ids::GetSandbox()
{
	std::shared_ptr<void>& kept = SharedRecord("phone_ids", typeid(Sandbox));
	if (!kept)
		kept = std::make_shared<Sandbox>();
	return *static_cast<Sandbox*>(kept.get());
}

Task<std::optional<Game_Center_Player>> phone_ids::SignInToGameCenter()
{
	co_return GetSandbox().gameCenter;
}

Task<std::optional<Advertising_Id>> phone_ids::GetAdvertisingId()
{
	co_return GetSandbox().advertising;
}
