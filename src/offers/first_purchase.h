#pragma once

#include "broadcasts/broadcast_reader.h"
#include "core/storage/storage_file.h"
#include "shop/purchase_records.h"

// The first diamonds and the first keys that somebody buys are more than the pack says.

struct Config_First_Purchase_Activity
{
	// In percent of the pack: 200 doubles it.
	int discount = 200;

	static void Fields(auto&& field, auto& config) { field("discount", config.discount); }
};

struct VO_First_Purchase_Activity
{
	bool isBuyDiamondsFirstPurchaseActivity = false;
	bool isBuyKeysFirstPurchaseActivity = false;
	// From earlier versions. Flowers are never more than the pack says.
	bool isBuyFlowersFirstPurchaseActivity = false;

	static void Fields(auto&& field, auto& record)
	{
		field("isBuyDiamondsFirstPurchaseActivity", record.isBuyDiamondsFirstPurchaseActivity);
		field("isBuyKeysFirstPurchaseActivity", record.isBuyKeysFirstPurchaseActivity);
		field("isBuyFlowersFirstPurchaseActivity", record.isBuyFlowersFirstPurchaseActivity);
	}
};

class Proxy_First_Purchase_Activity : public Proxy_Storage_File<VO_First_Purchase_Activity>, public Broadcast_Reader
{
public:
	static constexpr char Name[] = "Proxy_First_Purchase_Activity";
	// The body is "Diamonds" or "Keys".
	static constexpr Topic<std::string> AnalyticsFirstPurchaseActivity{"AnalyticsFirstPurchaseActivity"};
	static constexpr Topic<> RefreshFirstPurchaseDiscount{"RefreshFirstPurchaseDiscount"};
	explicit Proxy_First_Purchase_Activity(Facade& facade) : Proxy_Storage_File(Name, facade, {.file = "fpa"}) {}

	// In percent of the pack, even when the first one has been bought.
	int GetDiscount() const { return FirstPurchaseActivityConfig.discount; }
	// Whether the player has yet to buy his first pack of diamonds or of keys. False for all other products.
	bool IsOpenFor(PurchasedProductType product) const;
	// Takes the discount from the current broadcast.
	void SetConfigDiscount();
	// A new player may buy something before he has seen the lobby.
	void ReadBroadcasts() override { SetConfigDiscount(); }
	void OnFirstPurchase(PurchasedProductType product);

private:
	Config_First_Purchase_Activity FirstPurchaseActivityConfig;
};
