#pragma once

#include "shop/purchase_records.h"

// What the named products of the catalogue give. All others give what their seller says.
class Proxy_Purchase_Executors : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Purchase_Executors";
	explicit Proxy_Purchase_Executors(Facade& facade);

	// All that the player gets for it just now: with what makes it larger, and the full piggy bank. So a card says what
	// the purchase that it sends gives. The shop's own cards have the larger amounts of shop/purchase_multiplier.h too.
	// None for an unknown product, which is logged.
	std::optional<Executor_Purchase> GetExecutorForSkuOrNull(std::string_view sku, bool canUseMultiplier) const;
	// Whether a pack held more when its card was filled.
	bool HoldsLessThan(const Executor_Purchase& shown) const;

private:
	const std::vector<Executor_Purchase> executors;
};
