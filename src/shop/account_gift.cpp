#include "accounts/bind_reward.h"
#include "accounts/save_progress_panel.h"
#include "shop/shop_places.h"

// Players who haven't linked an account yet find the reward for it in the shop.
static const Shop_Entries entry([](Facade& facade) -> std::optional<Shop_Entry> {
	if (Get<Proxy_Bind_Reward>(facade).data.bindRewardIsClaimed)
		return std::nullopt;
	return Shop_Entry{.id = "bindAccountGift",
		.picture = "shop/locket",
		.title = "#shop_keep",
		.open = [&facade] { facade.SendNotification(Mediator_Save_Progress_Panel::OpenSaveProgressPanel); },
		.priority = 10};
});
