#include "core/made_at_start.h"
#include "core/time/main_loop.h"
#include "platform/scene/touch.h"
#include "shop/ad_stages.h"
#include "shop/result_windows.h"
#include "shop/rewarded_ads.h"
#include "ui/window/window_stack.h"
#include "wallet/top_menu.h"

// Wobbles the diamonds counter in the top menu while the player could get diamonds for an advert. Not while he is
// buying something, so that he isn't distracted.
class Mediator_Diamonds_Hint : public Mediator
{
public:
	explicit Mediator_Diamonds_Hint(Facade& facade) : Mediator("Mediator_Diamonds_Hint", facade)
	{
		Hear(Command_Ticker::OneSecondHasPassed, [this] {
			const auto* bar = Find<Mediator_Top_Menu_Panel>(this->facade);
			if (bar && IsPlayerThere() && !IsBuying() && Get<Mediator_Video_Ads>(this->facade).IsAvailable() &&
				Get<Proxy_Ads_Show_Save_Data>(this->facade).CanWatchRightNow())
				bar->WobbleDiamonds();
		});
	}

private:
	bool IsBuying() const
	{
		return Get<Proxy_Current_Closable_Window_Stack>(facade).HasWindow([](const Mediator_UI_Window& window) {
			return dynamic_cast<const Selling_Window*>(&window) ||
				   dynamic_cast<const Mediator_UI_Purchase_Completed_Window*>(&window);
		});
	}
};

static const Made_At_Start<Mediator_Diamonds_Hint> hint;
