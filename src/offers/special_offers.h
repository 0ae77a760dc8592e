#pragma once

#include "broadcasts/broadcast_reader.h"
#include "core/storage/storage_file.h"
#include "core/time/main_loop.h"
#include "platform/data/date.h"
#include "shop/offer.h"
#include "shop/pack_content.h"

struct Config_Special_Offer
{
	std::string sku;
	Pack_Content reward;
	int durationHours = 0;

	static void Fields(auto&& field, auto& offer)
	{
		field("sku", offer.sku);
		field("reward", offer.reward);
		field("durationHours", offer.durationHours);
	}
};

struct Config_Special_Offers
{
	struct Config_Payment_Group
	{
		int paymentGroup = 0;
		std::vector<Config_Special_Offer> offers;

		static void Fields(auto&& field, auto& group)
		{
			field("paymentGroup", group.paymentGroup);
			field("offers", group.offers);
		}
	};

	std::vector<Config_Payment_Group> paymentGroups;

	static void Fields(auto&& field, auto& config) { field("paymentGroups", config.paymentGroups); }
};

struct VO_Special_Offers
{
	// -1 before the first offer.
	int lastPaymentGroup = -1;
	// -1 after the last one of the group.
	int currentOfferIndex = 0;
	std::vector<Config_Special_Offer> offerConfigs;
	// Only earlier versions use this.
	std::vector<std::string> blockedBy;
	Stored_Date startedOfferDate;
	Stored_Date completedOfferDate;

	static void Fields(auto&& field, auto& record)
	{
		field("lastPaymentGroup", record.lastPaymentGroup, in_snapshot_as("last_special_offer_pg"));
		field("currentOfferIndex", record.currentOfferIndex, in_snapshot_as("current_special_offer_index"));
		field("offerConfigs", record.offerConfigs, in_snapshot_as("special_offer_configs"));
		field("blockedBy", record.blockedBy, in_snapshot_as("special_offer_blocked_by"));
		field("_startedOfferDate", record.startedOfferDate, in_snapshot_as("started_special_offers_date"));
		field("_completedOfferDate", record.completedOfferDate, in_snapshot_as("completed_special_offers_date"));
	}
};

// Sells three packs in turn, without a window of their own. Which packs they are depends on what the player has paid so
// far. The next one starts when the current one is bought or expires. After the last one there is none for half a day.
// A player who changes to another payment group gets the first pack of that group at once.
class Proxy_Special_Offers : public Proxy_Storage_File<VO_Special_Offers>, public Broadcast_Reader, public Each_Second
{
public:
	static constexpr char Name[] = "Proxy_Special_Offers";
	static constexpr Time_Span OffersCycleCooldown = std::chrono::hours(12);
	explicit Proxy_Special_Offers(Facade& facade) : Proxy_Storage_File(Name, facade, {.file = "spof"}) {}

	// New settings apply from the next pack on.
	void ReadBroadcasts() override { config.reset(); }
	void OnOneSecondHasPassed() override;
	bool IsSpecialOfferAvailable() const;
	std::optional<Offer> GetOffer() const;
	void OnBought(const Executor_Purchase& purchase);

private:
	const Config_Special_Offers& GetConfig();
	Date GetEnd() const;
	// Identifies the current pack, so that a late purchase of an earlier one isn't taken for it.
	std::string GetCurrentId() const;
	bool TryStartOffer(int index, int paymentGroup);
	void CompleteOfferAndTryStartNext();

	std::optional<Config_Special_Offers> config;
	// The payment group without packs that was logged last, so that it is logged only once.
	std::optional<int> emptyGroup;
};
