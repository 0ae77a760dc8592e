#include "analytics/reporter.h"
#include "core/app/user_id.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "platform/services/analytics.h"
#include "player/playthrough_profile.h"
#include "reports/launch.h"
#include "shop/rewarded_ads.h"
#include "shop/store_bridge.h"

// Reports purchases and advert revenue to the attribution service, which knows from which advert a player came.
class Mediator_Singular : public Reporter
{
public:
	explicit Mediator_Singular(Facade& facade) : Reporter("Mediator_Singular", facade)
	{
		Hear(SendLaunchEvents, [] {
			if (UidController::Id().empty())
				return Logger_Orvane::Log("[Singular] UID isNULL");
			// The same id as in the product analytics.
			attribution::Start(product_analytics::InstallationId());
		});
		Hear(Mediator_Dravo_Controller::PurchaseSuccess, [this](auto& delivered) {
			if (WasReported(delivered))
				return;
			SetFirstBook();
			attribution::LogPurchase(delivered);
		});
		Hear(Mediator_Video_Ads::RewardedAdPaid, [this](auto& payment) {
			SetFirstBook();
			attribution::LogAdvertRevenue("Admob", payment.currency, payment.GetAmount());
		});
	}

private:
	void SetFirstBook() const
	{
		if (IsSynchronized())
			attribution::SetGlobalProperty(
				"first_novel", Get<Proxy_Player_Playthrough_Progress>(facade).GetFirstPlayedBookId());
	}
};
static const Made_At_Start<Mediator_Singular> attributionReports;
