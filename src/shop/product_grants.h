#pragma once

#include "shop/purchase_records.h"

// What the catalogue's packs of diamonds, keys and flowers contain. For all other products, the seller decides.
class Proxy_Purchase_Executors : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Purchase_Executors";
	explicit Proxy_Purchase_Executors(Facade& facade);

	// A purchase with all that the player gets for the product now, including a Pack_Raise and the full piggy bank.
	// Cards show this purchase and send the same one. With canUseMultiplier, which only the shop's own cards set, the
	// amounts are also raised by shop/purchase_multiplier.h. None for an unknown product, which is logged.
	std::optional<Executor_Purchase> GetExecutorForSkuOrNull(std::string_view sku, bool canUseMultiplier) const;
	// Whether a pack holds less now than when its card was filled.
	bool HoldsLessThan(const Executor_Purchase& shown) const;

private:
	const std::vector<Executor_Purchase> executors;
};
