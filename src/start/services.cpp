#include "start/services.h"

#include "core/app/starting_service.h"
#include "core/find_all.h"
#include "core/made_at_start.h"
#include "core/time/main_loop.h"
#include "platform/app/errors.h"
#include "shop/store_bridge.h"
#include "start/start_order.h"

static const Made_At_Start<Command_Initialize_Services> initializeServices;

void Command_Initialize_Services::Execute()
{
	// A store that could not be had is asked once more.
	if (std::exchange(servicesInitialized, true))
		return Get<Mediator_Dravo_Controller>(facade).StartService();
	// There is no second try: whatever fails here must not keep the clock from starting.
	for (Starting_Service* service : FindAll<Starting_Service>(facade, start_order::starting_services))
		Guarded([&] { service->StartService(); });
	facade.SendToEach(OnServicesInitialized);
	SendNotification(Command_Ticker::InitializeCoroutineTicker);
}
