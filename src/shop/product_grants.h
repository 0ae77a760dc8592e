#pragma once

#include "shop/purchase_records.h"

// What the named products of the catalogue give. All others give what their seller says.
class Proxy_Purchase_Executors : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Purchase_Executors";
	explicit Proxy_Purchase_Executors(Facade& facade);

	// For the shop's own cards, with the larger amounts of shop/purchase_multiplier.h. None for an unknown product,
	// which is logged.
	std::optional<Executor_Purchase> GetExecutorForSkuOrNull(std::string_view sku, bool canUseMultiplier) const;

private:
	const std::vector<Executor_Purchase> executors;
};
