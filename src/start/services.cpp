#include "start/services.h"

#include "core/time/main_loop.h"
#include "lobby/splash_progress.h"
#include "platform/app/errors.h"

void Command_Initialize_Services::Execute(const Notification&)
{
	// The lobby has to wait for no store.
	Get<Proxy_Current_Splash_Loading_Progress>(facade).SetStoreDataLoaded(true);
	if (std::exchange(servicesInitialized, true))
		return;
	// There is no second try: whatever fails here must not keep the clock from starting.
	Guarded([this] { SendNotification(OnServicesInitialized); });
	SendNotification(Command_Ticker::InitializeCoroutineTicker);
}
