/*
 * Adds debug controls that show or change the price multiplier, start a purchase and clear the
 * advert data. A chosen option sets or clears the override in Proxy_Rec_Sys_Multiplier, and the
 * refresh that follows makes it take effect.
 */
#include "accounts/game_session.h"
#include "core/debug_controls.h"
#include "core/runner_coroutine.h"
#include "platform/data/storage.h"
#include "platform/data/text.h"
#include "shop/ad_stages.h"
#include "shop/product_kinds.h"
#include "shop/store_prices.h"

// What the tools for development do with prices, purchases and adverts.

namespace
{
constexpr char chosen_multiplier[] = "choosed_recsys_multiplier";

// The first option leaves the player's prices to the server. The others are 0, 0.1, ... 2, and 100.
std::string MultiplierText(int option)
{
	// Option 1 gives 0, option 6 gives 0.5 and option 21 gives 2.
	return option > 21 ? "100" : Format("{0:0.#}", (option - 1) / 10.);
}

std::vector<std::string> GetMultipliers(const Facade&)
{
	std::vector<std::string> options = {"Server"};
	// The position in this list is the option number that ChooseMultiplier receives, so both must
	// count alike.
	for (int option = 1; option <= 22; ++option)
		options.push_back(MultiplierText(option));
	return options;
}

void ChooseMultiplier(Facade& facade, int option)
{
	preferences::SetInt(chosen_multiplier, option);
	auto& prices = Get<Proxy_Rec_Sys_Multiplier>(facade);
	if (option == 0)
		prices.ClearOverridedMultiplier();
	else
		prices.OverrideMultiplierForTests(option > 21 ? 100 : float(option - 1) / 10);
	const auto& server = NakamaSessionApi::Instance();
	// Setting the override changes no price by itself; the refresh does. With an override it
	// returns before any request, so the token matters only for the server's option.
	RunInScene(facade, prices.RefreshMultiplier(server ? server->Token() : ""));
}

const Debug_Text multiplier("Prices", [](const Facade& facade) {
	const auto& prices = Get<Proxy_Rec_Sys_Multiplier>(facade);
	// The override is tested first, because a refresh with one leaves UsedFallback as an earlier
	// answer set it.
	return Format("Multiplier: «{0}» ({1})", prices.Multiplier(),
		prices.MultiplierIsOverridedForTests() ? "test"
		: prices.UsedFallback                  ? "fallback"
											   : "server");
});
const Debug_Choice multipliers(
	"Prices", GetMultipliers, [] { return preferences::GetInt(chosen_multiplier); }, ChooseMultiplier);

const Debug_Way_Out purchase("Prices", "Buy 60 diamonds", [](Facade& facade) {
	Executor_Purchase diamonds = diamonds_product.Sell();
	diamonds.diamonds = 60;
	diamonds.originalSku = "com.orvane.quillmere.60_zuanshi";
	diamonds.source = "Debug button +60";
	facade.SendNotification(Executor_Purchase::InitializePayment, diamonds);
});

const Debug_Button forgetAdverts(
	"Adverts", "Forget today's", [](Facade& facade) { Get<Proxy_Ads_Show_Save_Data>(facade).ClearRemaining(); });
}
