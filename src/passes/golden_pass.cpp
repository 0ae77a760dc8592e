/*
 * Decides which books may have a golden pass and which product it is sold as, and handles the
 * purchase. RefreshOffer takes the terms from the broadcasts and tops up the unused passes to one
 * for each eligible book. HasGoldenPassAvailable then wants an unused pass, an eligible book and a
 * price. GetSkuForBook picks the product, on which the price, the old price and the worth depend.
 * The purchase carries the book's id as its payload, by which the pass is activated and the player
 * is led back to his book or chapter.
 */
#include "passes/golden_pass.h"

#include "assets/localization.h"
#include "books/chapter_manifest.h"
#include "books/loaded_books.h"
#include "books/premium_content.h"
#include "broadcasts/broadcasts.h"
#include "core/after_lobby.h"
#include "core/app/game_state.h"
#include "core/made_at_start.h"
#include "core/time/time_server.h"
#include "lobby/preview/open_book.h"
#include "passes/golden_pass_popup.h"
#include "passes/pass_icons.h"
#include "player/playthrough_profile.h"
#include "shop/after_purchase.h"
#include "shop/purchase_results.h"
#include "shop/shortage.h"
#include "shop/store_prices.h"
#include "story/chapter/end_chapter.h"

static const Made_At_Start<Proxy_Golden_Pass> goldenPass;

namespace
{
using Pass = VO_Book_Pass_Storage;

constexpr int most_chapters_of_short_book = 8;

const Product_Kind product({.number = 22,
	.name = "GoldenPass",
	.source = "golden_pass",
	.feature = "golden_pass",
	.offers = {{56, "GoldenPass"}},
	.window = OfferWindow::BookPreview});

const Purchase_Result result({.view = "Popup_UI_Purchase_Completed_Golden_Pass",
	.products = {&product},
	.fill = [](View_Parts&, const Executor_Purchase&, bool,
				Facade& facade) { facade.SendNotification(Mediator_UI_Golded_Pass_Button::GoldenPassButton, false); },
	.onClosed =
		[](const Executor_Purchase& purchase, bool, Facade& facade) {
			const auto* lobby = Find<Proxy_Loaded_Lobby_Books>(facade);
			const Lobby_Book book = lobby ? lobby->GetDataForBookIdOrNull(purchase.payload) : nullptr;
			// During a chapter the preview would get in the way of the story, so it is opened only
			// outside one.
			if (book && !Get<Proxy_Current_Game_State>(facade).IsChapter())
				facade.SendNotification(Command_Open_Book_Preview::OpenBookPreview, book);
			// The popup closed itself when the pass was activated, but kept the book's id. The
			// waiting chapter starts only now, after the player has closed the result.
			if (auto* offer = Find<Mediator_UI_Golden_Pass_Offer_Popup>(facade))
				offer->ContinueChapter();
		},
	.isSilentWhenFailed = true});

// For the book that the player is reading. Once the chapter has ended, the diamonds that he lacks are for another book.
const Instant_Pack atShortage(PackType::GoldenPass, [](Facade& facade) -> std::vector<Shop_Card> {
	const auto* playing = Find<Proxy_Current_Chapter_Manifest>(facade);
	const std::string book = playing ? playing->chapter->GetFullId() : "";
	auto& golden = Get<Proxy_Golden_Pass>(facade);
	if (book.empty() || facade.HasProxy(Proxy_Story_Ended::Name) || !golden.HasGoldenPassAvailable(book))
		return {};
	const std::string worth = golden.GetWorth(book);
	// GetWorth is empty without a discount, and the card then shows a general message in its
	// place.
	return {{.id = "golden_pass",
		.offer = Offer{.purchase = golden.CreateExecutor_Purchase(book), .oldSku = golden.GetOldSku(book)},
		.picture = "rewards/gold_pass",
		.title = "#golden_pass",
		.remark = worth.empty() ? ToLocalized("#golden_pass_message") : worth}};
});

const After_Purchase bought(product, [](Facade& facade, const Executor_Purchase& purchase) {
	Get<Proxy_Book_Passes_Storage>(facade).AddAndActivatePurchasedPass(
		purchase.payload, Pass::Type::Gold, purchase.internalId);
});
}

Proxy_Golden_Pass::Proxy_Golden_Pass(Facade& facade) : Proxy_Storage_File(Name, facade, {.file = "gldnpss"})
{
	// The stored terms may no longer hold.
	Reset();
}

void Proxy_Golden_Pass::ReadBroadcasts()
{
	// Without a matching broadcast the default config leaves this sku empty, which turns the
	// discount off. GetSkuForBook reads this copy and not the field of the same name in data.
	_skuDiscountBook = Get<Proxy_Broadcasts>(facade)
						   .GetBestMatchPayload<Config_Golden_Pass>(Names_Broadcast::GoldenPass)
						   .value_or(Config_Golden_Pass())
						   .goldenPassSkuDiscountBook;
}

void Proxy_Golden_Pass::RefreshOffer()
{
	// Without terms the passes and the stored skus stay as they are.
	const auto terms = Get<Proxy_Broadcasts>(facade).GetFirstPayload<Config_Golden_Pass>(Names_Broadcast::GoldenPass);
	if (!terms)
		return;
	auto& passes = Get<Proxy_Book_Passes_Storage>(facade);
	const int offers = passes.GetNotActivePassesAmount(Pass::Type::Gold);
	int eligible = 0;
	if (const auto* lobby = Find<Proxy_Loaded_Lobby_Books>(facade))
		eligible = int(std::ranges::count_if(
			lobby->books, [this](const Lobby_Book& book) { return BookIsEligible(book->GetFullId()); }));
	// Adds only what is lacking: with 2 unused passes and 5 eligible books it runs for 2, 3 and 4
	// and adds three. With more passes than books it adds none and takes none away. The new passes
	// name no book, so only their number matters here.
	for (int offer = offers; offer < eligible; ++offer)
		passes.AddPass({Pass::Type::Gold, Pass::State::Offer, "", Get<Proxy_Time_Server>(facade).GetUtcDateNow(),
			Date::Forever()});
	// Nothing is saved when no pass was added and both usual skus are the stored ones.
	if (eligible <= offers && terms->goldenPassSkuLongBook == data.goldenPassSkuLongBook &&
		terms->goldenPassSkuShortBook == data.goldenPassSkuShortBook)
		return;
	data = *terms;
	SaveAndSynchronize();
}

bool Proxy_Golden_Pass::BookIsEligible(const std::string& bookId) const
{
	const auto* lobby = Find<Proxy_Loaded_Lobby_Books>(facade);
	const Lobby_Book book = lobby ? lobby->GetDataForBookIdOrNull(bookId) : nullptr;
	// The book must be fully released, not yet completed and without an active pass. Beyond that,
	// either a gold discount or a premium choice already bought is enough. An unknown book is not
	// eligible.
	return book && book->bookManifest.isFullyReleased && !book->chapterProgress.hasCompleted &&
		   !Get<Proxy_Book_Passes_Storage>(facade).PassIsActiveFor(bookId) &&
		   (HasGoldDiscount(bookId) || Proxy_Premium_Content_Save_Data::HasPremiumChoicesBought(bookId));
}

bool Proxy_Golden_Pass::HasGoldenPassAvailable(const std::string& bookId)
{
	// Doesn't make offers before it looks for an unused pass, so TryOfferBeforeChapter calls
	// RefreshOffer first.
	return Get<Proxy_Book_Passes_Storage>(facade).GetNotActivePassOrNull(Pass::Type::Gold) && BookIsEligible(bookId) &&
		   !GetLocalizedPrice(bookId).empty();
}

bool Proxy_Golden_Pass::TryOfferBeforeChapter(const std::string& bookId)
{
	RefreshOffer();
	if (!Get<Proxy_Current_Game_State>(facade).IsChapter() || !HasGoldenPassAvailable(bookId))
		return false;
	// From here the popup is in charge: it starts the next chapter when it is done, so a caller
	// that gets true must not start it too.
	SendNotification(ShowGoldenPassOffer, bookId, AutoShow);
	return true;
}

bool Proxy_Golden_Pass::HasGoldDiscount(std::string_view bookId) const
{
	return Get<Proxy_Player_Playthrough_Progress>(facade).IsExempt(bookId);
}

bool Proxy_Golden_Pass::IsGoldenPassActiveForBook(std::string_view bookId) const
{
	// The active pass may be of another type, so finding one is not enough.
	const Pass* pass = Get<Proxy_Book_Passes_Storage>(facade).GetActivePassOrNullForBook(bookId);
	return pass && pass->type == Pass::Type::Gold;
}

bool Proxy_Golden_Pass::IsGoldenPassActiveForCurrentBook() const
{
	const Pass* pass = Get<Proxy_Book_Passes_Storage>(facade).GetActivePassOrNullForCurrentBook();
	return pass && pass->type == Pass::Type::Gold;
}

std::string Proxy_Golden_Pass::GetSkuForBook(const std::string& bookId, bool ignoresDiscount)
{
	// The constructor resets the terms, so the first question about a product may have to fetch
	// them. If there are still none, or the book is unknown, the sku is empty.
	if (!data.HasPasses())
		RefreshOffer();
	const auto* lobby = Find<Proxy_Loaded_Lobby_Books>(facade);
	const Lobby_Book book = lobby ? lobby->GetDataForBookIdOrNull(bookId) : nullptr;
	if (!data.HasPasses() || !book)
		return "";
	if (!ignoresDiscount && !_skuDiscountBook.empty() && HasGoldDiscount(bookId))
		return _skuDiscountBook;
	// Eight available chapters still make a short book, nine a long one.
	return book->bookManifest.availableChapters > most_chapters_of_short_book ? data.goldenPassSkuLongBook
																			  : data.goldenPassSkuShortBook;
}

std::string Proxy_Golden_Pass::GetOldSku(const std::string& bookId)
{
	// Asks for the product without and with the discount. If they differ, the first is the old
	// one; if they are equal there is no discount. An unknown book gives two empty skus, which are
	// equal too.
	const std::string full = GetSkuForBook(bookId, true);
	return full == GetSkuForBook(bookId, false) ? "" : full;
}

std::string Proxy_Golden_Pass::GetWorth(const std::string& bookId)
{
	// Also empty for an unknown book.
	if (GetOldSku(bookId).empty())
		return "";
	// GetOldSku found a product, which takes a loaded lobby and a known book, so neither needs a
	// check here.
	const Lobby_Book book = Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(bookId);
	const int diamonds = book->bookManifest.allPayDiamond;
	return diamonds > 0 ? Format(ToLocalized("#PK_GP_SDC_D"), diamonds) : "";
}

std::string Proxy_Golden_Pass::GetLocalizedPrice(const std::string& bookId, bool ignoresDiscount)
{
	return Get<Proxy_Rec_Sys_Multiplier>(facade).ApplyMultiplierAndReturnLocalizedPrice(
		GetSkuForBook(bookId, ignoresDiscount));
}

Executor_Purchase Proxy_Golden_Pass::CreateExecutor_Purchase(const std::string& bookId)
{
	Executor_Purchase purchase = product.Sell();
	// Both the activation of the pass and the step after the result find the book by this id.
	purchase.payload = bookId;
	purchase.originalSku = GetSkuForBook(bookId, false);
	return purchase;
}
