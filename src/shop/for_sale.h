#pragma once

#include "broadcasts/broadcasts.h"
#include "shop/purchase_records.h"

// The one check for whatever the makers put into a pack: there is something in it, and not more than can be meant. For
// the list of what may be wrong with an offer that they announce.
Payload_Fault LacksContent(const std::vector<VO_Purchase_Item>& pack);

// The same, and the store has a price: a pack that isn't for sale is not on offer.
bool IsForSale(const Executor_Purchase& pack, const Facade& facade);
