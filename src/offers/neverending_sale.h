#pragma once

#include "offers/neverending_sale_blocks.h"
#include "offers/timed_activity.h"
#include "shop/product_kinds.h"

struct VO_Neverending_Sale_Proxy
{
	bool neverendingSaleIsActive = false;
	// The broadcast of the current sale, or of the last one.
	std::string neverendingSaleBroadcastId;
	VO_Neverending_Sale_Config neverendingSaleConfig;
	// The broadcasts that have started a sale. None starts a second one.
	std::vector<std::string> neverendingSaleBroadcastIds;
	// The player can take only the first pack.
	std::vector<VO_Neverending_Sale_Pack> currentNeverendingSalePacks;
	// How many packs this sale has had so far. The next pack gets this number.
	int packsCounter = 0;
	int neverendingSaleNextBlockId = 0;
	Stored_Date startDate;
	Stored_Date finishDate;

	static void Fields(auto&& field, auto& record)
	{
		field("neverendingSaleIsActive", record.neverendingSaleIsActive, in_snapshot);
		field("neverendingSaleBroadcastId", record.neverendingSaleBroadcastId, in_snapshot);
		field("neverendingSaleConfig", record.neverendingSaleConfig, in_snapshot);
		field("neverendingSaleBroadcastIds", record.neverendingSaleBroadcastIds, in_snapshot);
		field("currentNeverendingSalePacks", record.currentNeverendingSalePacks, in_snapshot);
		field("packsCounter", record.packsCounter, in_snapshot);
		field("neverendingSaleNextBlockId", record.neverendingSaleNextBlockId, in_snapshot);
		field("_neverendingSaleStartDateTicks", record.startDate, in_snapshot);
		field("_neverendingSaleFinishDateTicks", record.finishDate, in_snapshot);
	}
};

// One pack after the other, for hours: most are free, some cost something, and the next one comes only when the player
// has taken the one before.
class Proxy_Neverending_Sale : public Timed_Activity<VO_Neverending_Sale_Proxy>
{
public:
	using Pack = VO_Neverending_Sale_Pack;

	static constexpr char Name[] = "Proxy_Neverending_Sale";
	// How many packs the player sees. New ones are made before there are fewer, as long as that is possible.
	static constexpr std::size_t VisiblePacks = 3;
	static constexpr Topic<> NeverendingSaleTimeIsOut{"NeverendingSaleTimeIsOut"};
	static constexpr Topic<> AnalyticsSaleStarted{"AnalyticsSaleStarted"};
	static constexpr Topic<> IconClicked{"meiwanmeiliao_xiaoshou_tubiaoClick"};
	// The body is the price, 0 for a free pack.
	static constexpr Topic<float> AnalyticsSaleBuy{"AnalyticsSaleBuy"};
	// The body is the player's total number of tickets. The notification's type is the name of a kind of ticket.
	static constexpr Topic<int> AnalyticsTicketGained{"AnalyticsTicketGained"};

	explicit Proxy_Neverending_Sale(Facade& facade) : Timed_Activity(Name, facade, {.file = "nes"}) {}

	bool IsActive() const override { return data.neverendingSaleIsActive; }
	Date GetEnd() const override;
	// Called each time the lobby is shown. Ends a sale that is over, and starts a new one if there is one.
	void RefreshNeverendingSaleStatus();

	const std::vector<Pack>& GetPacks() const { return data.currentNeverendingSalePacks; }
	// True while a sale is running and its next pack is free or has a price in the store.
	bool IsOnOffer() const;
	// Empty when the store has no price for the pack.
	std::string GetPriceText(const Pack& pack) const;
	Executor_Purchase GetExecutor_Purchase(const Pack& pack) const;
	// Gives the player the next pack if it is free, or else starts the payment. Returns true when he has got the pack.
	bool TryBuyingNextPack();
	// Removes a pack whose content the player has got. Does nothing when the pack has been removed before.
	void TakeOff(const Executor_Purchase& pack);

private:
	void End() override;
	void TryActivatingNewNeverendingSale();
	bool HasStartedBooksOtherThanFirst() const;
	void AppendCurrentPacks(std::vector<Pack> packs);
	void GenerateNewBlockIfNeeded();
};

extern const Product_Kind neverending_sale_product;
