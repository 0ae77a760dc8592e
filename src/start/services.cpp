#include "start/services.h"

#include "core/made_at_start.h"
#include "core/time/main_loop.h"
#include "events/exclusive_event.h"
#include "lobby/splash_progress.h"
#include "settings/support_code.h"
#include "shop/premium_subscription.h"
#include "shop/store_prices.h"
#include "wallet/wallet.h"

static const Made_At_Start<Command_Initialize_Services> initializeServices;

void Command_Initialize_Services::Execute()
{
	// The lobby has to wait for no store.
	Get<Proxy_Current_Splash_Loading_Progress>(facade).SetStoreDataLoaded(true);
	if (std::exchange(servicesInitialized, true))
		return;
	Get<Proxy_Promo_Codes>(facade).Initialize();
	facade.RegisterProxy(std::make_shared<Proxy_Bank_Items>(std::vector<Store_Product>(), facade));
	SendNotification(Proxy_Premium_Subscription::SubscriptionsInitialized);
	Get<Proxy_Exclusive_Collection_Event>(facade).RefreshEventState();
	Get<Proxy_Player_Monetary_Data>(facade).RefreshPaymentGroupsConfig();
	// There is no second try: whatever fails here must not keep the clock from starting.
	facade.SendToEach(OnServicesInitialized);
	SendNotification(Command_Ticker::InitializeCoroutineTicker);
}
