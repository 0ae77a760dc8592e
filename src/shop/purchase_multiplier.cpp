/*
 * Raises the content of the shop's packs, once for each pack. Initialize chooses the multiplier
 * from a personal broadcast or, at the first launch, from the remote config, and saves it with the
 * time. GetItemMultiplier then compares this time with the purchase history.
 */
#include "shop/purchase_multiplier.h"

#include "broadcasts/broadcasts.h"
#include "core/after_lobby.h"
#include "core/config/remote_config.h"
#include "core/made_at_start.h"
#include "core/time/time_server.h"
#include "player/playthrough_profile.h"
#include "wallet/wallet.h"

static const Made_At_Start<Proxy_Purchase_Multiplier> purchaseMultiplier;
static const Before_Lobby preparation(
	"purchase_multiplier", [](Facade& facade) { Get<Proxy_Purchase_Multiplier>(facade).Initialize(); });

Test_First_Purchase_Amount_Multiplier_Ab::Test_First_Purchase_Amount_Multiplier_Ab(Facade& facade)
	: ABTest(facade), multiplier(firebase.GetObjectFromRemoteConfig("new_players_shop_multiplier", 1))
{}

void Proxy_Purchase_Multiplier::Initialize()
{
	// A configured value of 1 or less, which is also the default, switches off new multipliers,
	// even those from broadcasts.
	const int multiplier = Get<Proxy_AB_Tests>(facade).Get<Test_First_Purchase_Amount_Multiplier_Ab>().multiplier;
	if (multiplier <= 1)
		return;
	auto& broadcasts = Get<Proxy_Broadcasts>(facade);
	const auto personal = broadcasts.GetPersonalizedBroadcasts(Names_Broadcast::PurchaseMultiplier);
	const auto ofPlayer = personal.empty()
							  ? std::nullopt
							  : Extensions_Broadcasts::TryParsePayload<VO_Purchase_Multiplier>(personal.front());
	if (ofPlayer)
	{
		SetMultiplier(ofPlayer->currentMultiplier > 1 ? ofPlayer->currentMultiplier : multiplier);
		// Consumed, so that the next Initialize doesn't set the time anew and make bought packs
		// eligible again.
		broadcasts.ConsumeBroadcast(personal.front().id);
	}
	// Only once: Before_Lobby runs again when the broadcasts come late.
	else if (data.currentMultiplier <= 1 && Get<Proxy_Player_Playthrough_Progress>(facade).IsFirstLaunch())
		SetMultiplier(multiplier);
}

void Proxy_Purchase_Multiplier::SetMultiplier(int multiplier)
{
	data.currentMultiplier = multiplier;
	data.multiplierActivated = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	Save();
}

int Proxy_Purchase_Multiplier::GetItemMultiplier(std::string_view sku) const
{
	// Either sku counts, because a multiplied pack may be sold under another one. At multiplier 3,
	// a pack bought in the shop since the activation gets 1, while the others still get 3.
	const auto isBoughtSince = [&](const VO_Purchase_History_Entry& purchase) {
		return purchase.source == "shop" && (purchase.sku == sku || purchase.originalSku == sku) &&
			   purchase.utcDate >= data.multiplierActivated;
	};
	const auto& purchases = Get<Proxy_Player_Monetary_Data>(facade).GetPurchaseHistory();
	return data.currentMultiplier <= 1 || std::ranges::any_of(purchases, isBoughtSince) ? 1 : data.currentMultiplier;
}
