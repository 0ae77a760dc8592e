/*
 * Opens one book for a day, either by buying the day or by spending a free-day key. Show stores
 * the book, SetInitInfo lists the usable keys, and SetSelectInfo records the choice in _endTime,
 * where the zero date stands for buying. OnPayAndActiveClick follows that choice: a payment goes
 * out as a notification and comes back through the After_Purchase handler, which credits the day,
 * while a key is used at once. Both ways lead to the second window, which counts down to the
 * book's freeEndTime.
 */
#include "passes/book_day_pass.h"

#include "assets/localization.h"
#include "books/free_day_books.h"
#include "core/lists/collection_extensions.h"
#include "core/logger.h"
#include "core/time/time_server.h"
#include "platform/data/text.h"
#include "player/playthrough_profile.h"
#include "shop/after_purchase.h"
#include "shop/offer_action.h"
#include "shop/purchase_results.h"
#include "shop/store_bridge.h"
#include "shop/store_prices.h"
#include "ui/messages/bubble_notice.h"
#include "ui/widgets/list_rows.h"
#include "wallet/wallet.h"

static const Component_Class<DayPassItem> itemClass;
static const Window_Class<Window_UI_Book_DayPass, Mediator_UI_Book_DayPass_Window> windowClass;
static const Window_Class<Window_UI_Book_DayPassActive, Mediator_UI_Book_DayPassActive_Window> activeClass;

namespace
{
constexpr char day_sku[] = "com.orvane.quillmere.0_99_dollars";

const Product_Kind product({.number = 26,
	.name = "BookDayPass",
	.source = "",
	.feature = "",
	.offers = {{62, "BookDayPass"}},
	.window = OfferWindow::BookDayPass});
// The payload is the full id of the book, put there by CreateExecutor_Purchase. Without it there
// is no book to credit, so the purchase is only logged as an error.
const After_Purchase bought(product, [](Facade& facade, const Executor_Purchase& purchase) {
	if (purchase.payload.empty())
		return Logger_Orvane::LogError("A day was bought for no book");
	Get<Proxy_Free_Day_Key_Books>(facade).AddBoughtDay(purchase.payload, purchase.internalId);
});

void ShowDay(const Executor_Purchase& purchase, Facade& facade)
{
	if (auto* window = LoadAndRegisterWindowIfNotPresent<Mediator_UI_Book_DayPassActive_Window>(facade))
		window->Show(purchase.payload);
}
const Purchase_Result result({.products = {&product}, .showInstead = ShowDay});

// Empty when the day can't be bought.
std::string GetPrice(const Facade& facade)
{
	return Get<Proxy_Rec_Sys_Multiplier>(facade).ApplyMultiplierAndReturnLocalizedPrice(day_sku);
}

// Serves both the report that the offer was seen and the payment itself, so the two name the same
// product and book.
Executor_Purchase CreateExecutor_Purchase(const std::string& bookId)
{
	Executor_Purchase purchase = product.Sell();
	purchase.payload = bookId;
	purchase.originalSku = day_sku;
	purchase.dravoRecommendationsOfferType = OfferType::Product;
	return purchase;
}

// The expiry dates and numbers of the keys that would keep the book open for longer than it already is.
std::vector<std::pair<Date, int>> FindKeys(const VO_Lobby_Book_Data& book, const Facade& facade)
{
	const Date now = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	const auto& wallet = Get<Proxy_Player_Monetary_Data>(facade).data;
	std::vector<std::pair<Date, int>> keys;
	// The two wallet lists run in parallel: time i belongs to number i, and the shorter list
	// bounds the loop. A key must expire after both now and the book's present free end. At 12:00,
	// with the book free until 18:00, a key that expires at 17:00 is left out and one that expires
	// at 20:00 is kept.
	for (std::size_t i = 0; i < std::min(wallet.freeDayKeyTimes.size(), wallet.freeDayKeys.size()); ++i)
		if (wallet.freeDayKeyTimes[i] > std::max<Date>(now, book.chapterProgress.freeEndTime))
			keys.emplace_back(wallet.freeDayKeyTimes[i], wallet.freeDayKeys[i]);
	return keys;
}

// Whether a chapter of the book still costs a key. Opened chapters stay open, even when the player restarts the book.
bool HasClosedChapter(const VO_Lobby_Book_Data& book)
{
	const auto stored = Utility_Book_Progress::GetPremiumContentDataFor(book.GetFullId());
	// The search starts after the first chapter, which therefore never counts as costing a key,
	// and stops at the first chapter that isn't stored. If FirstChapter is 1, ten chapters are
	// available and 2 to 4 are stored, it stops at 5 and the book has a closed chapter. With 2 to
	// 10 stored it ends at 11, past the last one, and has none.
	int chapter = VO_Book_Progress_Current_Chapter::FirstChapter + 1;
	while (stored && chapter <= book.bookManifest.availableChapters && stored->HasChapter(chapter))
		++chapter;
	return !book.bookManifest.isExclusiveCollectionBook && chapter <= book.bookManifest.availableChapters;
}

// The price that is shown as the worth of such a day. Empty for a short book.
std::string GetWorth(const Manifest_Localized_Book& book)
{
	// The division comes first and drops the remainder, so the worth rises only with every fifth
	// chapter: 12 and 14 chapters both give 2 * 2 - 1 = 3, and 15 give 5. Fewer than five give -1,
	// hence the empty text.
	const int dollars = book.availableChapters / 5 * 2 - 1;
	return dollars > 0 ? Format("${0}", dollars) : "";
}
}

bool CanOpenForDay(const VO_Lobby_Book_Data& book, const Facade& facade)
{
	// An exempt book takes no keys anyway, so a day would gain the player nothing. For other books
	// one usable key or a price is enough; the price is asked for only when no key fits.
	const bool takesKeys = !Get<Proxy_Player_Playthrough_Progress>(facade).IsExempt(book.GetFullId());
	return takesKeys && HasClosedChapter(book) && (!FindKeys(book, facade).empty() || !GetPrice(facade).empty());
}

void DayPassItem::Parts(View_Parts& parts)
{
	Countdown::Parts(parts);
	// The button is on the row's own node, so it is fetched from there and not by a part's name.
	button = GetNode().Get<Button>();
	parts("HaveDayPassSelect", HaveDayPassSelect);
}

void Window_UI_Book_DayPass::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("cover", cover);
	parts("DayPassNothingPanel", DayPassNothingPanel);
	parts("payButton", buyButton);
	parts("DiscountText", DiscountText);
	parts("HaveDayPassPanel", HaveDayPassPanel);
	parts("TotalDayPassText", TotalDayPassText);
	parts("buyWay", buyWay);
	parts("HaveBookSelect", HaveBookSelect);
	parts("HavePriceText", HavePriceText);
	parts("HaveDiscountText", HaveDiscountText);
	parts("DayPassItemTransform", DayPassItemTransform);
	parts("DayPassItem", item);
	parts("DescriptionText", DescriptionText);
	parts("actButton", actButton);
	parts.Call("OnPayDayPassClick", [this] { mediator->OnPayDayPassClick(); });
	// The zero date selects buying. The rows for keys pass their own expiry date instead, in
	// SetInitInfo.
	parts.Call("SetSelectInfo", [this] { mediator->SetSelectInfo({}); });
	parts.Call("OnPayAndActiveClick", [this] { mediator->OnPayAndActiveClick(); });
}

Mediator_UI_Book_DayPass_Window::Mediator_UI_Book_DayPass_Window(Window_UI_Book_DayPass& window, Facade& facade)
	: Window_Mediator(window, facade)
{
	// A failed or cancelled payment only brings a notice and leaves the choice as it was. The
	// handlers write this->facade because the plain name would mean the constructor's parameter,
	// which they don't capture.
	Hear({Mediator_Dravo_Controller::PurchaseFailed, Mediator_Dravo_Controller::PurchaseCancelled}, WhileOpen([this] {
		Get<Mediator_Bubble_Notice_Window>(this->facade).Toast(ToLocalized("#PC_3L_PFL_F", this->facade));
	}));
	// The book is open now, whether by a key or by a purchase.
	Hear(Proxy_Free_Day_Key_Books::RefreshDailyFreeKeyTimers, WhileOpen([this] { Close({}); }));
}

void Mediator_UI_Book_DayPass_Window::Show(const Lobby_Book& book)
{
	// Must come before SetInitInfo, which reads the keys and the worth from this book.
	_bookData = book;
	_window->cover.Show(book->covers ? book->covers->lobby : Picture());
	SetInitInfo();
	// Without a price the player sees only his keys, so no view of an offer is reported.
	if (!GetPrice(facade).empty())
		SendNotification(VO_Dravo_Recommendations_Offer_Action::OfferAction,
			VO_Dravo_Recommendations_Offer_Action{CreateExecutor_Purchase(book->GetFullId()), ActionType::View});
	Open();
}

void Mediator_UI_Book_DayPass_Window::SetInitInfo()
{
	// Also runs when a key expires or couldn't be used, so everything is built anew from the
	// wallet.
	const auto keys = FindKeys(*_bookData, facade);
	const std::string worth = GetWorth(_bookData->bookManifest);
	_window->DayPassNothingPanel.SetActive(keys.empty());
	_window->DiscountText.SetText(worth);
	_window->HaveDayPassPanel.SetActive(!keys.empty());
	_window->HaveDiscountText.SetText(worth);
	int total = 0;
	for (const auto& [end, count] : keys)
		total += count;
	_window->TotalDayPassText.SetText(Format(ToLocalized("#PV_DPS_DPC_TG", facade), total));
	ShowRows<DayPassItem>(
		_window->DayPassItemTransform, _window->item, keys, [this](DayPassItem& item, const auto& key) {
			// A copy, because the countdown and the tap come after the local list of keys is gone.
			const Date end = key.first;
			// Keys that have expired can't be chosen any more.
			item.Start(end, [this] { SetInitInfo(); });
			item.button.OnTap([this, end] { SetSelectInfo(end); });
		});
	// Comes last, since it marks one of the rows made above. Buying is preselected when there is a
	// price, and the first key when there are only keys.
	SetSelectInfo(GetPrice(facade).empty() && !keys.empty() ? keys.front().first : Date());
}

void Mediator_UI_Book_DayPass_Window::SetSelectInfo(const Date& key)
{
	_endTime = key;
	const bool isKey = key != Date();
	_window->HaveBookSelect.SetActive(!isKey);
	const auto keys = FindKeys(*_bookData, facade);
	const std::vector<Node> rows = _window->DayPassItemTransform.Children();
	// Rows and keys are paired by position. The keys are read afresh here and may be fewer than
	// the rows, so the shorter length is the limit.
	for (std::size_t i = 0; i < std::min(keys.size(), rows.size()); ++i)
		rows[i].Get<DayPassItem>()->HaveDayPassSelect.SetActive(keys[i].first == key);
	_window->DescriptionText.SetText(ToLocalized(isKey ? "#PV_DPS_UCDP_D" : "#PV_DPS_UST_S_D", facade));
	Renew();
}

void Mediator_UI_Book_DayPass_Window::Renew()
{
	const std::string price = GetPrice(facade);
	_window->buyButton->price.SetText(price);
	// Without a price everything that offers buying is hidden, and only keys are left.
	_window->buyButton->GetNode().SetActive(!price.empty());
	_window->buyWay.SetActive(!price.empty());
	_window->HavePriceText.SetText(price);
	_window->actButton->price.SetText(_endTime != Date() ? ToLocalized("#PV_DPS_UCDP_B", facade) : price);
}

void Mediator_UI_Book_DayPass_Window::OnPayDayPassClick() const
{
	SendNotification(Executor_Purchase::InitializePayment, CreateExecutor_Purchase(_bookData->GetFullId()));
}

void Mediator_UI_Book_DayPass_Window::OnPayAndActiveClick()
{
	if (_endTime == Date())
		return OnPayDayPassClick();
	const std::string id = _bookData->GetFullId();
	// If the key can't be used, the window stays open with a fresh list. If it can, closing is
	// left to the handler of RefreshDailyFreeKeyTimers.
	if (!Get<Proxy_Free_Day_Key_Books>(facade).UseKey(id, _endTime))
		return SetInitInfo();
	if (auto* window = LoadAndRegisterWindowIfNotPresent<Mediator_UI_Book_DayPassActive_Window>(facade))
		window->Show(id);
}

void Window_UI_Book_DayPassActive::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("cover", BookCover);
	parts("BookTimer", BookTimer);
}

void Mediator_UI_Book_DayPassActive_Window::Show(const std::string& bookId)
{
	const auto* lobby = Find<Proxy_Loaded_Lobby_Books>(facade);
	const Lobby_Book book = lobby ? lobby->GetDataForBookIdOrNull(bookId) : nullptr;
	if (!book)
		return;
	_window->BookCover.Show(book->covers ? book->covers->lobby : Picture());
	// The end is read once, here, so the day must already be credited to the book when this window
	// is shown.
	_window->BookTimer->Start(book->chapterProgress.freeEndTime, [this] { Close({}); });
	Open();
}
