#pragma once

#include "core/storage/storage_file.h"
#include "offers/offer_window.h"

// One of the packs in Config_Target_Bundles, where the cheapest comes first. The index there is the pack's level.
struct VO_Target_Bundle_Pack
{
	int diamondsNum = 0;
	int keysNum = 0;
	std::string sku;
	float durationHours = 0;
	// How long after the purchase there is no other pack.
	float cooldownHours = 0;
	// The highest payment group that it is meant for.
	int maxPaygroup = 0;
	// In percent.
	int bonus = 0;

	static void Fields(auto&& field, auto& pack)
	{
		field("diamondsNum", pack.diamondsNum);
		field("keysNum", pack.keysNum);
		field("sku", pack.sku);
		field("durationHours", pack.durationHours);
		field("cooldownHours", pack.cooldownHours);
		field("maxPaygroup", pack.maxPaygroup);
		field("bonus", pack.bonus);
	}
};

struct Config_Target_Bundles
{
	std::vector<VO_Target_Bundle_Pack> packs;

	static void Fields(auto&& field, auto& config) { field("packs", config.packs); }
};

struct VO_Target_Bundles
{
	// Levels; -1 for none.
	int activeOffer = -1;
	int pendingOffer = -1;
	Stored_Date cooldownEnd;
	Stored_Date offerEnd;
	// Identifies the current bundle, so that a late purchase of an earlier one isn't taken for it.
	Stored_Date offerStart;

	static void Fields(auto&& field, auto& record)
	{
		field("activeOffer", record.activeOffer, in_snapshot_as("target_bundles_active_offer"));
		field("pendingOffer", record.pendingOffer, in_snapshot_as("target_bundles_pending_offer"));
		field("_cooldownEndTicks", record.cooldownEnd, in_snapshot_as("target_bundles_cooldown_end_ticks"));
		field("_offerEndTicks", record.offerEnd, in_snapshot_as("target_bundles_offer_end_ticks"));
		field("_offerStartTicks", record.offerStart);
	}
};

// For players who pay: a bundle that fits what they have paid so far. If the player lets it expire, the next start of
// the game brings a smaller one. If he buys it, the next one comes after some days.
class Proxy_Target_Bundles : public Proxy_Storage_File<VO_Target_Bundles>
{
public:
	static constexpr char Name[] = "Proxy_Target_Bundles";
	static constexpr Topic<> ShowPromoWindow{"Proxy_Target_Bundles.ShowPromoWindow"};
	// The body is the level.
	static constexpr Topic<int> OfferPurchased{"Proxy_Target_Bundles.OfferPurchased"};
	explicit Proxy_Target_Bundles(Facade& facade) : Proxy_Storage_File(Name, facade, {.file = "tb"}) {}

	// Starts the next bundle if it is due, only once in each run. Returns true when there is a bundle to show.
	bool TryToActivate();
	bool IsActive() const;
	// The source is how the player comes to buy it, as reports know it.
	std::optional<Shop_Card> FindCard(std::string_view source) const;
	void OnOfferBought(const Executor_Purchase& purchase);
	// Any other purchase gives the player more time for the bundle, or later a bundle that fits his new payment group.
	void OnAnyPurchaseCompleted(const Executor_Purchase& purchase);

private:
	const std::vector<VO_Target_Bundle_Pack>& Packs() const;
	bool HasLevel(int level) const { return level >= 0 && level < std::ssize(Packs()); }
	// -1 for a player who has paid little or nothing lately.
	int GetLevelForPaymentGroup() const;
	Date FindEnd() const;
	Executor_Purchase CreateExecutor_Purchase(int level) const;

	// Read when it is first needed.
	mutable std::optional<Config_Target_Bundles> config;
	bool activationAttemptedThisSession = false;
};

class Mediator_UI_Target_Bundle_Window;

class Window_UI_Target_Bundle : public Window_View<Window_UI_Target_Bundle, Mediator_UI_Target_Bundle_Window>
{};

class Mediator_UI_Target_Bundle_Window : public Offer_Window<Mediator_UI_Target_Bundle_Window, Window_UI_Target_Bundle>
{
public:
	static constexpr char Name[] = "Mediator_UI_Target_Bundle_Window";
	static constexpr Window_Source source{"Window_UI_Target_Bundle"};
	using Offer_Window::Offer_Window;

protected:
	std::optional<Shop_Card> FindCard() const override
	{
		return Get<Proxy_Target_Bundles>(facade).FindCard("Target_bundles_info");
	}
	void Shown(const Offer&) override { SendNotification(Proxy_Target_Bundles::ShowPromoWindow); }
};
