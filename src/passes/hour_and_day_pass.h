#pragma once

#include "books/chapter_manifest.h"
#include "shop/product_kinds.h"
#include "wallet/book_passes.h"

// What a broadcast says about a pass.
struct Config_Pass
{
	// In hours.
	int duration = 1;
	// What the store sells.
	std::string sku;

	static void Fields(auto&& field, auto& config)
	{
		field("duration", config.duration);
		field("sku", config.sku);
	}
};
struct Config_Hour_Pass : Config_Pass
{
	// The pass is offered only to players with fewer diamonds.
	int maxDiamonds = 20;
	int minPaymentGroup = 3;

	static void Fields(auto&& field, auto& config)
	{
		field("maxDiamonds", config.maxDiamonds);
		field("minPaymentGroup", config.minPaymentGroup);
		Config_Pass::Fields(field, config);
	}
};
struct Config_Book_Pass
{
	Config_Hour_Pass hourPass;
	Config_Pass dayPass{.duration = 24, .sku = {}};

	static void Fields(auto&& field, auto& config)
	{
		field("hourPass", config.hourPass);
		field("dayPass", config.dayPass);
	}
};

// The last pass of a kind that the player has bought.
struct VO_Bought_Pass
{
	// The full id of its book; empty when the pass is over.
	std::string book;
	// The broadcast in which he bought it.
	std::string broadcastId;
	// The same id, once Proxy_Book_Passes_Storage has the pass.
	std::string storedBroadcastId;
	Stored_Date start;
	Config_Pass terms;
};

struct BookPassVO
{
	VO_Bought_Pass hour;
	VO_Bought_Pass day;
	// Books for which the player has rejected the hour pass, each with the id of the broadcast.
	std::vector<std::string> rejectedHourPassBooks;
	// The last broadcast whose day pass Proxy_Book_Passes_Storage has as an offer.
	std::string dayPassOfferIsSavedInStorageForBroadcastId;

	static void Fields(auto&& field, auto& record)
	{
		field("activeDayPassBook", record.day.book, in_snapshot);
		field("activeHourPassBook", record.hour.book, in_snapshot);
		field("rejectedHourPassBooks", record.rejectedHourPassBooks, in_snapshot);
		field("dayPassId", record.day.broadcastId, in_snapshot);
		field("dayPassConfig", record.day.terms, in_snapshot);
		field("hourPassId", record.hour.broadcastId, in_snapshot);
		field("hourPassConfig", record.hour.terms, in_snapshot);
		field("dayPassOfferIsSavedInStorageForBroadcastId", record.dayPassOfferIsSavedInStorageForBroadcastId,
			in_snapshot);
		field("activeDayPassIsSavedInStorageForBroadcastId", record.day.storedBroadcastId, in_snapshot);
		field("activeHourPassIsSavedInStorageForBroadcastId", record.hour.storedBroadcastId, in_snapshot);
		field("_hourPassStartTicks", record.hour.start, in_snapshot_as("hour_pass_start_time"));
		field("_dayPassStartTicks", record.day.start, in_snapshot_as("day_pass_start_time"));
	}
};

// Sells the passes that last an hour or a day, while a broadcast switches them on: the hour to those who run short of
// diamonds in a chapter, the day in the preview of a book. Each is sold once per broadcast.
class Proxy_Book_Pass : public Proxy_Storage_File<BookPassVO>
{
public:
	using Type = VO_Book_Pass_Storage::Type;
	static constexpr char Name[] = "Proxy_Book_Pass";
	static constexpr Topic<> ShowDayPassPromo{"ShowDayPassPromo"};
	static constexpr Topic<> CloseDailyPassPromoWindow{"CloseDailyPassPromoWindow"};
	// These carry the book's full id.
	static constexpr Topic<std::string> ShowHourPassInfoWindow{"ShowHourPassInfoWindow"};
	static constexpr Topic<std::string> OnHourPassRejected{"OnHourPassRejected"};
	static constexpr Topic<std::string> BuyDayPass{"BuyDayPass"};
	static constexpr Topic<std::string> BuyHourPass{"BuyHourPass"};
	static constexpr Topic<> CloseHourPassInfoWindow{"CloseHourPassInfoWindow"};

	explicit Proxy_Book_Pass(Facade& facade) : Proxy_Storage_File(Name, facade, {.file = "bpss"}) {}
	void OnRegister() override;

	// Takes over the terms of the current broadcast.
	void RefreshConfig();
	bool IsOfferAvailable() const;
	Time_Span GetOfferTimeLeft() const;
	bool IsDayPassAvailable() const;
	bool IsHourPassAvailableFor(const Manifest_Chapter& chapter) const;
	// Returns false when the pass isn't available to the player for this chapter.
	bool TryOfferHourPassFor(const Manifest_Chapter& chapter) const;
	void SetHourPassRejectedFor(const std::string& bookId);
	// Shows the promotion once for each broadcast.
	void TryShowDayPassPromo();
	bool IsDayPassPromoSeen() const;

	// Type is Hour or Day. Empty when the store doesn't sell the pass.
	std::string GetLocalizedPrice(Type type) const;
	std::optional<Executor_Purchase> CreateExecutor_PurchaseOrNull(Type type, const std::string& bookId) const;
	void BuyProduct(Type type, const std::string& bookId);
	// Called when the store has delivered a pass, perhaps when another broadcast already offers the next one. Without a
	// broadcastId, the current broadcast counts.
	void AddAndActivatePurchasedPassFor(
		Type type, const std::string& bookId, int purchaseId, const std::string& broadcastId = {});
	Time_Span GetPassTimeLeft(Type type) const;
	void TryToFinishPasses();

private:
	const Config_Pass& Terms(Type type) const;
	void AddOrUpdateDayPassOfferIfNeed();
	void MigrateActivatedPassIfNeed(Type type);
	VO_Bought_Pass& BoughtPass(Type type) { return type == Type::Hour ? data.hour : data.day; }

	std::string _broadcastId;
	std::optional<Config_Book_Pass> _broadcastConfig;
	Date _broadcastEndDate;
};

extern const Product_Kind hour_pass_product;
extern const Product_Kind day_pass_product;
