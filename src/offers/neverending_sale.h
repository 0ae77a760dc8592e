#pragma once

#include "offers/neverending_sale_blocks.h"
#include "offers/timed_activity.h"
#include "shop/product_kinds.h"

struct VO_Neverending_Sale_Proxy
{
	bool neverendingSaleIsActive = false;
	// Of the present sale, or the last one.
	std::string neverendingSaleBroadcastId;
	VO_Neverending_Sale_Config neverendingSaleConfig;
	// Each one starts a sale only once.
	std::vector<std::string> neverendingSaleBroadcastIds;
	// The first one can be taken.
	std::vector<VO_Neverending_Sale_Pack> currentNeverendingSalePacks;
	// So many there were.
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
	// So many the player sees; there are never fewer, as long as more can be made.
	static constexpr std::size_t VisiblePacks = 3;
	static constexpr Topic<> NeverendingSaleTimeIsOut{"NeverendingSaleTimeIsOut"};
	static constexpr Topic<> AnalyticsSaleStarted{"AnalyticsSaleStarted"};
	static constexpr Topic<> IconClicked{"meiwanmeiliao_xiaoshou_tubiaoClick"};
	// With the price, 0 for a free pack.
	static constexpr Topic<float> AnalyticsSaleBuy{"AnalyticsSaleBuy"};
	// With all that he has. Its type is the name of the kind.
	static constexpr Topic<int> AnalyticsTicketGained{"AnalyticsTicketGained"};

	explicit Proxy_Neverending_Sale(Facade& facade) : Timed_Activity(Name, facade, {.file = "nes"}) {}

	bool IsActive() const override { return data.neverendingSaleIsActive; }
	Date GetEnd() const override;
	// Each time when the lobby is shown. A new one may begin.
	void RefreshNeverendingSaleStatus();

	const std::vector<Pack>& GetPacks() const { return data.currentNeverendingSalePacks; }
	// Unless the store has no price for the next pack.
	bool IsOnOffer() const;
	// Empty without a store.
	std::string GetPriceText(const Pack& pack) const;
	Executor_Purchase GetExecutor_Purchase(const Pack& pack) const;
	// Gives the next one if it is free, and else lets the player buy it. True when he has it.
	bool TryBuyingNextPack();
	// He has what is in it. One that is no longer there has been taken before.
	void TakeOff(const Executor_Purchase& pack);

private:
	void End() override;
	void TryActivatingNewNeverendingSale();
	bool HasStartedBooksOtherThanFirst() const;
	void AppendCurrentPacks(std::vector<Pack> packs);
	void GenerateNewBlockIfNeeded();
};

extern const Product_Kind neverending_sale_product;
