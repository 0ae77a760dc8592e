#pragma once

#include "core/after_lobby.h"
#include "core/storage/storage_file.h"

// What the store asks for its products, in the player's own currency.

struct Store_Product
{
	std::string sku;
	// As in "$1.99"; empty when the store has none.
	std::string price;
	// As in "USD".
	std::string currency;
};

// The products as the store has loaded them. Registered when the store has answered.
class Proxy_Bank_Items : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Bank_Items";
	Proxy_Bank_Items(std::vector<Store_Product> products, Facade& facade)
		: Proxy(Name, facade), products(std::move(products))
	{}

	const std::vector<Store_Product> products;

	const Store_Product* GetProductWithSkuOrNull(std::string_view sku) const;
};

// Null without a store, or when it doesn't sell this product.
const Store_Product* FindProduct(std::string_view sku, const Facade& facade);

// A step of the lobby that begins to sell something. It waits for the store, which may answer long after the lobby has
// appeared, so that no offer's time runs before the player can see it.
class After_Prices : public After_Lobby
{
public:
	After_Prices(std::string_view name, Run run) : After_Lobby(name, run, AreKnown) {}

private:
	static bool AreKnown(const Facade& facade) { return Find<Proxy_Bank_Items>(facade); }
};

struct VO_Rec_Sys_Multiplier
{
	float dravoRecommendationsMultiplier = 1;

	static void Fields(auto&& field, auto& record)
	{
		field("dravoRecommendationsMultiplier", record.dravoRecommendationsMultiplier, in_snapshot);
	}
};

// Each player has prices of his own: the catalogue's price is multiplied, and the universal product closest to the
// result is sold instead. Whatever shows a price or sells something asks here. Only subscriptions cost the same for
// everybody.
class Proxy_Rec_Sys_Multiplier : public Proxy_Storage_File<VO_Rec_Sys_Multiplier>
{
public:
	static constexpr char Name[] = "Proxy_Rec_Sys_Multiplier";
	explicit Proxy_Rec_Sys_Multiplier(Facade& facade) : Proxy_Storage_File(Name, facade, {.file = "mr"}) {}

	float Multiplier() const { return data.dravoRecommendationsMultiplier; }
	// Asks the server for the multiplier, with the token of the player's account. Without an answer the prices stay as
	// they are.
	Task<> RefreshMultiplier(std::string token);
	// The server was asked, but has none for this player.
	bool UsedFallback = false;
	// For the development tools: takes the place of the server's answer at the next refresh.
	void OverrideMultiplierForTests(float value) { _overridedMultiplier = value; }
	void ClearOverridedMultiplier() { _overridedMultiplier.reset(); }
	bool MultiplierIsOverridedForTests() const { return _overridedMultiplier.has_value(); }

	// The product that is really sold. Throws for one that the catalogue lacks.
	std::string ApplyMultiplierAndReturnNewSku(std::string_view originalSku) const;
	// The price of that product as text. Empty when it can't be bought and so mustn't be offered. A product that the
	// catalogue lacks is also logged.
	std::string ApplyMultiplierAndReturnLocalizedPrice(std::string_view sku) const;
	// Whether the product can be bought. Called each second, so it logs nothing.
	bool HasPrice(std::string_view sku) const;

private:
	void SetMultiplier(double value);

	std::optional<float> _overridedMultiplier;
};
