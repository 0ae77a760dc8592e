#include "start/services.h"

#include "core/made_at_start.h"
#include "core/time/main_loop.h"
#include "lobby/splash_progress.h"

static const Made_At_Start<Command_Initialize_Services> initializeServices;

void Command_Initialize_Services::Execute()
{
	// The lobby has to wait for no store.
	Get<Proxy_Current_Splash_Loading_Progress>(facade).SetStoreDataLoaded(true);
	if (std::exchange(servicesInitialized, true))
		return;
	// There is no second try: whatever fails here must not keep the clock from starting.
	facade.SendToEach(OnServicesInitialized);
	SendNotification(Command_Ticker::InitializeCoroutineTicker);
}
