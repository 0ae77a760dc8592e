#include "start/services.h"

#include "core/app/starting_service.h"
#include "core/made_at_start.h"
#include "core/time/main_loop.h"
#include "lobby/loading/splash_progress.h"
#include "platform/app/errors.h"
#include "shop/premium_subscription.h"
#include "shop/store_prices.h"
#include "shop/store_stand_in.h"
#include "start/start_order.h"

static const Made_At_Start<Command_Initialize_Services> initializeServices;

void Command_Initialize_Services::Execute()
{
	// The lobby has to wait for no store.
	Get<Proxy_Current_Splash_Loading_Progress>(facade).SetStoreDataLoaded(true);
	if (std::exchange(servicesInitialized, true))
		return;
	facade.RegisterProxy(std::make_shared<Proxy_Bank_Items>(StandInProducts(), facade));
	SendNotification(Proxy_Premium_Subscription::SubscriptionsInitialized);
	// There is no second try: whatever fails here must not keep the clock from starting.
	for (const std::string_view name : start_order::starting_services)
		Guarded([&] {
			if (auto* service = FindAs<Starting_Service>(facade, name))
				service->StartService();
		});
	facade.SendToEach(OnServicesInitialized);
	SendNotification(Command_Ticker::InitializeCoroutineTicker);
}
