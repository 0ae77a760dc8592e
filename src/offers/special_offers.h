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
	// -1 before the first one.
	int lastPaymentGroup = -1;
	// -1 after the last one of the group.
	int currentOfferIndex = 0;
	std::vector<Config_Special_Offer> offerConfigs;
	// From earlier versions. Nothing holds them up any more.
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

// Three packs in turn, chosen by what the player has paid so far, in the shop only. The next one begins when one is
// bought or its time is over; after the last one there is none for half a day. Who has come into another payment group
// gets that one's first pack at once.
class Proxy_Special_Offers : public Proxy_Storage_File<VO_Special_Offers>, public Broadcast_Reader, public Each_Second
{
public:
	static constexpr char Name[] = "Proxy_Special_Offers";
	static constexpr Time_Span OffersCycleCooldown = std::chrono::hours(12);
	explicit Proxy_Special_Offers(Facade& facade) : Proxy_Storage_File(Name, facade, {.file = "spof"}) {}

	// They count from the next pack on.
	void ReadBroadcasts() override { config.reset(); }
	void OnOneSecondHasPassed() override;
	bool IsSpecialOfferAvailable() const;
	std::optional<Offer> GetOffer() const;
	void OnBought(const Executor_Purchase& purchase);

private:
	const Config_Special_Offers& GetConfig();
	Date GetEnd() const;
	// Tells a purchase that comes late from one of the pack that is there now.
	std::string GetCurrentId() const;
	bool TryStartOffer(int index, int paymentGroup);
	void CompleteOfferAndTryStartNext();

	std::optional<Config_Special_Offers> config;
	// Nothing is there for it, which was said.
	std::optional<int> emptyGroup;
};
