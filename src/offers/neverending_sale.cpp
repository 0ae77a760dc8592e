/*
 * Runs a sale as a queue of packs of which the player can take the front one. A broadcast with
 * sound settings starts it and fills the queue with the first packs. A free pack is given at once,
 * while a paid one goes through the payment and comes back as a purchase; both ways lead to
 * TakeOff. That removes the pack, adds a generated block when the queue gets short, saves, and
 * ends the sale when nothing is left.
 */
#include "offers/neverending_sale.h"

#include "books/loaded_books.h"
#include "broadcasts/broadcasts.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "lobby/loading/lobby_entry.h"
#include "platform/data/enum_name.h"
#include "platform/data/text.h"
#include "player/playthrough_profile.h"
#include "shop/after_purchase.h"
#include "shop/for_sale.h"
#include "shop/piggy_bank.h"
#include "shop/store_prices.h"
#include "wallet/event_tickets.h"
#include "wallet/product_catalogue.h"
#include "wallet/reward_items.h"

static const Made_At_Start<Proxy_Neverending_Sale> sale;
const Product_Kind neverending_sale_product({.number = 7,
	.name = "NeverendingSale",
	.source = "nes",
	.feature = "nes",
	.offers = {{19, "Nes"}},
	.window = OfferWindow::NesMain});

namespace
{
using Pack = VO_Neverending_Sale_Pack;
using Block = VO_Neverending_Sale_Block_Generation_Parameters;

constexpr float longest_sale = 365 * 24;
constexpr int most_free_packs = 20;

// The payload of a purchase: which pack it was. The pack's content is in the purchase itself.
struct Sold_Pack
{
	std::string sale;
	// Matches no pack of a sale, because their numbers start at 0.
	int pack = -1;

	bool operator==(const Sold_Pack&) const = default;
	static void Fields(auto&& field, auto& sold)
	{
		field("sale", sold.sale);
		field("pack", sold.pack);
	}
};

bool HasPrice(const std::string& sku)
{
	const bool has = Controller_Dravo::TryGetPriceForSku(sku).has_value();
	if (!has)
		Logger_Orvane::LogError("Neverending sale config error: couldn't find price for sku " + sku);
	return has;
}

// The smallest and the largest count are enough to judge all five. Counts of 0, 0, 2, 0, 0 pass;
// five zeros fail because the largest isn't above 0.
bool IsSound(const Pack& pack)
{
	const auto [least, most] =
		std::minmax({pack.diamonds, pack.keys, pack.choiceTickets, pack.haircutTickets, pack.outfitTickets});
	return least >= 0 && most > 0 && most <= most_of_a_kind;
}

// Two free packs are the least a block can have: the generator puts the diamonds into the first or
// second free pack and needs another one for the keys and tickets. A minDiamonds of 0 is allowed,
// and the generator then takes its own step of 5.
bool IsSound(const Block& block)
{
	return block.freePacksAmount > 1 && block.freePacksAmount <= most_free_packs && block.minDiamonds >= 0 &&
		   block.minDiamonds <= most_of_a_kind && block.maxBlockValueIncrease >= 0;
}

bool IsSound(const VO_Neverending_Sale_Config& config)
{
	const auto& packs = config.firstPacksPreset;
	const auto& blocks = config.blockGenerationParameters;
	const auto isSound = [](const auto& part) { return IsSound(part); };
	// The prices are looked up after the other checks have passed. Blocks need theirs because
	// GenerateBlock throws without one. The worths have to be above zero because the generator
	// divides by the total worth of a block.
	return Extensions_Broadcasts::IsSound(
			   {
				   {!(config.durationHours > 0 && config.durationHours <= longest_sale),
					   "Duration should be between nothing and a year"},
				   {packs.size() < Proxy_Neverending_Sale::VisiblePacks, "There should be three first packs"},
				   {!std::ranges::all_of(packs, isSound), "There is nothing in a first pack, or too much"},
				   {blocks.empty() || !std::ranges::all_of(blocks, isSound), "Blocks can't be made"},
				   {!(config.minValueOfPaidPack >= 0 && config.minValueOfPaidPack <= config.maxValueOfPaidPack &&
						config.maxValueOfPaidPack < 1),
					   "The share of the paid pack is impossible"},
				   {!(std::min({config.diamondValue, config.keyValue, config.choiceTicketValue,
						  config.outfitTicketValue, config.haircutTicketValue}) > 0),
					   "Something is worth nothing"},
			   },
			   Proxy_Neverending_Sale::Name) &&
		   std::ranges::all_of(packs, [](const Pack& pack) { return pack.isFree() || HasPrice(pack.sku); }) &&
		   std::ranges::all_of(blocks, [](const Block& block) { return HasPrice(block.paidPackSku); });
}

const Piggy_Bank_Rests rests([](const Facade& facade) { return Get<Proxy_Neverending_Sale>(facade).IsActive(); });

const After_Purchase bought(neverending_sale_product,
	[](Facade& facade, const Executor_Purchase& pack) { Get<Proxy_Neverending_Sale>(facade).TakeOff(pack); });
}

Date Proxy_Neverending_Sale::GetEnd() const
{
	return data.startDate + Hours(data.neverendingSaleConfig.durationHours);
}

void Proxy_Neverending_Sale::RefreshNeverendingSaleStatus()
{
	// A sale from an earlier run may have expired.
	OnOneSecondHasPassed();
	if (!IsActive())
		TryActivatingNewNeverendingSale();
}

void Proxy_Neverending_Sale::TryActivatingNewNeverendingSale()
{
	if (!HasStartedBooksOtherThanFirst())
		return;
	const auto next = FindNextBroadcast<VO_Neverending_Sale_Config>(Names_Broadcast::NeverendingSale,
		data.neverendingSaleBroadcastIds, facade,
		[](const auto& config, const std::string&) { return IsSound(config); });
	if (!next)
		return;
	const auto& [id, config] = *next;
	// The id hasn't been noted yet, so the same broadcast gets another chance once the player has
	// spent enough.
	if (Get<Proxy_Player_Playthrough_Progress>(facade).totalDiamondsSpent() < config.minDiamondsSpentForActivation)
		return;
	data.neverendingSaleIsActive = true;
	data.neverendingSaleBroadcastId = id;
	data.neverendingSaleBroadcastIds.push_back(id);
	data.neverendingSaleConfig = config;
	data.startDate = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	data.finishDate = {};
	// Has to come before AppendCurrentPacks, which numbers the packs from this counter: three
	// first packs get 0, 1 and 2. The numbers repeat in each sale, which is why a payload also
	// names the broadcast.
	data.packsCounter = data.neverendingSaleNextBlockId = 0;
	data.currentNeverendingSalePacks.clear();
	AppendCurrentPacks(config.firstPacksPreset);
	SaveAndTell(AnalyticsSaleStarted);
}

bool Proxy_Neverending_Sale::HasStartedBooksOtherThanFirst() const
{
	const std::string first = Get<Proxy_AB_Tests>(facade).Get<Test_First_Book_AB>().GetFirstBook();
	return std::ranges::any_of(Get<Proxy_Loaded_Lobby_Books>(facade).books, [&](const Lobby_Book& book) {
		// The chapter number counts too, for a player who is past the first chapter but hasn't
		// started the current one.
		return (book->chapterProgress.hasAlreadyStarted ||
				   book->chapterProgress.chapterNumber > VO_Book_Progress_Current_Chapter::FirstChapter) &&
			   book->GetFullId() != first;
	});
}

void Proxy_Neverending_Sale::AppendCurrentPacks(std::vector<Pack> packs)
{
	for (Pack& pack : packs)
	{
		pack.imageId = data.packsCounter++;
		data.currentNeverendingSalePacks.push_back(std::move(pack));
	}
}

// Leaves the packs and the broadcast id in the record, so TakeOff can still match a payment that
// completes after the end.
void Proxy_Neverending_Sale::End()
{
	data.neverendingSaleIsActive = false;
	data.finishDate = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	SaveAndTell(NeverendingSaleTimeIsOut);
}

bool Proxy_Neverending_Sale::IsOnOffer() const
{
	return IsActive() && !GetPacks().empty() &&
		   (GetPacks().front().isFree() || !GetPriceText(GetPacks().front()).empty());
}

std::string Proxy_Neverending_Sale::GetPriceText(const Pack& pack) const
{
	return Get<Proxy_Rec_Sys_Multiplier>(facade).ApplyMultiplierAndReturnLocalizedPrice(pack.sku);
}

Executor_Purchase Proxy_Neverending_Sale::GetExecutor_Purchase(const Pack& pack) const
{
	Executor_Purchase purchase = neverending_sale_product.Sell();
	for (const VO_Purchase_Item& item : pack.GetItems())
		purchase.Add(item);
	purchase.originalSku = pack.sku;
	purchase.source = "neverending_sale_popup";
	purchase.payload = json::WriteRecord(Sold_Pack{data.neverendingSaleBroadcastId, pack.imageId});
	return purchase;
}

bool Proxy_Neverending_Sale::TryBuyingNextPack()
{
	if (!IsOnOffer())
		return false;
	// A copy, since TakeOff erases the front pack that it is made from.
	const Executor_Purchase pack = GetExecutor_Purchase(GetPacks().front());
	if (!GetPacks().front().isFree())
	{
		SendNotification(Executor_Purchase::InitializePayment, pack);
		// Nothing has been given yet. The pack stays in front until the completed purchase reaches
		// TakeOff.
		return false;
	}
	GiveItems({.id = Format("nes/{0}/{1}", data.neverendingSaleBroadcastId, GetPacks().front().imageId),
				  .source = "nes",
				  .reason = AddCurrencyObjectId::NeverendingSale},
		pack.GetItems(), facade);
	TakeOff(pack);
	return true;
}

void Proxy_Neverending_Sale::TakeOff(const Executor_Purchase& pack)
{
	auto& packs = data.currentNeverendingSalePacks;
	const auto sold = json::ReadRecord<Sold_Pack>(pack.payload);
	// If pack 4 is reported twice, the second report finds pack 5 in front, or no pack, and
	// changes nothing. A purchase from an earlier sale fails on the broadcast id.
	if (packs.empty() || sold != Sold_Pack{data.neverendingSaleBroadcastId, packs.front().imageId})
		return;
	// Erased before the refill, which looks at the size: of three packs two remain, and that is
	// what calls for a new block.
	packs.erase(packs.begin());
	GenerateNewBlockIfNeeded();
	SaveAndSynchronize();
	for (const auto kind : EnumValues<EventTicketType>())
		SendNotification(AnalyticsTicketGained, Get<Proxy_Event_Ticket>(facade).GetTicketsAmount(), EnumName(kind));
	SendNotification(AnalyticsSaleBuy, Controller_Dravo::TryGetPriceForSku(pack.successPaymentSku).value_or(0));
	// A late purchase can empty the queue of a sale that is already over. IsActive keeps that sale
	// from ending twice and getting a new finish date.
	if (packs.empty() && IsActive())
		End();
}

void Proxy_Neverending_Sale::GenerateNewBlockIfNeeded()
{
	// If the settings aren't valid, because a price is missing or the record is damaged, no new block is made, and the
	// sale ends with the packs that are left.
	if (GetPacks().size() >= VisiblePacks || !IsSound(data.neverendingSaleConfig))
		return;
	const auto& blocks = data.neverendingSaleConfig.blockGenerationParameters;
	// The blocks repeat in a circle: with three of them, id 4 takes index 1. IsSound has made sure
	// that the list isn't empty, so the remainder is defined. One block is enough for a refill, as
	// it has at least two free packs and a paid one.
	const Block& next = blocks[std::size_t(data.neverendingSaleNextBlockId) % blocks.size()];
	AppendCurrentPacks(Generator_Neverending_Sale_Blocks::GenerateBlock(next, data.neverendingSaleConfig));
	++data.neverendingSaleNextBlockId;
}
