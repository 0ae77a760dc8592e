#include "offers/book_coupon.h"

#include "assets/localization.h"
#include "books/chapter_manifest.h"
#include "broadcasts/broadcasts.h"
#include "core/after_lobby.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "core/time/time_server.h"
#include "lobby/preview/book_preview.h"
#include "lobby/preview/open_book.h"
#include "lobby/promotions/promotion.h"
#include "passes/book_passes.h"
#include "player/playthrough_profile.h"
#include "shop/purchase_results.h"
#include "shop/store_prices.h"
#include "wallet/wallet.h"

static const Made_At_Start<Proxy_Sale_Book_Price> saleBookPrice;
static const Window_Class<Window_UI_Sale_Book_Price_Promo, Mediator_UI_Sale_Book_Price_Promo_Window> promo;
static const Window_Class<Window_UI_Sale_Book_Price_Info, Mediator_UI_Sale_Book_Price_Info_Window> info;
static const Component_Class<Tag_Sale_Book_Price_Cover> tag;

namespace
{
constexpr char log_channel[] = "Sale Book Price";

std::string IconOf(const Coupon_Generic& coupon)
{
	return "Mediator_UI_Sale_Book_Price_Coupon_Icon_" + coupon.broadcastId;
}

// As the texts are written for 30%.
std::string DescriptionOf(const Coupon_Generic& coupon, std::string_view key)
{
	return ReplaceAll(ToLocalized(key), "30%", coupon.formattedDiscount());
}

// The book that the player looks at, or reads. Empty when there is none.
std::string GetPresentBook(const Facade& facade)
{
	if (const auto* preview = Find<Proxy_Currently_Previewing_Book>(facade); preview && preview->chapterManifest)
		return preview->chapterManifest->GetFullId();
	const auto* playing = Find<Proxy_Current_Chapter_Manifest>(facade);
	return playing ? playing->chapter->GetFullId() : "";
}

// In the lobby until it has a book. In a preview, where it can be used or is.
std::vector<std::string_view> WindowsWith(const Coupon_Generic& coupon, const Facade& facade)
{
	std::vector<std::string_view> windows;
	if (coupon.IsRedeemable())
		windows.push_back(Mediator_Lobby_Window::Name);
	const std::string book = GetPresentBook(facade);
	const bool hasBook = !book.empty() && coupon.redeemedForBook == book;
	const bool isFree = coupon.IsRedeemable() && !Get<Proxy_Book_Passes_Storage>(facade).PassIsActiveFor(book) &&
						!Get<Proxy_Coupon_Storage>(facade).GetActiveCouponForBook(book);
	if (hasBook || isFree)
		windows.push_back(Mediator_Play_Book_Preview_Window::Name);
	return windows;
}

Promotion MakeIcon(const Coupon& coupon, const Facade& facade)
{
	return {.id = IconOf(*coupon),
		.start = coupon->boughtDate,
		.view = "Icon_UI_Sale_Book_Price_Coupon",
		.fill = [coupon](const Node& icon) { icon.GetDown<Icon_UI_Sale_Book_Price_Coupon>(true)->SetState(*coupon); },
		.isSeenIn = WindowsWith(*coupon, facade)};
}

const Promotions icons([](Facade& facade) -> std::vector<Promotion> {
	std::vector<Promotion> all;
	const auto& model = Get<Proxy_Sale_Book_Price>(facade);
	if (const auto offer = model.GetOffer())
	{
		Promotion forSale = MakeIcon(std::make_shared<Coupon_Sale_Book_Price>(model.data.coupon), facade);
		forSale.start = offer->end - Hours(model.data.config.durationHours);
		forSale.end = offer->end;
		forSale.open = [&facade] { OpenWindow<Mediator_UI_Sale_Book_Price_Promo_Window>(facade); };
		all.push_back(std::move(forSale));
	}
	for (const Coupon& coupon : Get<Proxy_Coupon_Storage>(facade).GetCouponsOfType(CouponType::SaleBookPrice))
	{
		Promotion bought = MakeIcon(coupon, facade);
		bought.open = [&facade, coupon] { Mediator_UI_Sale_Book_Price_Info_Window::Open(coupon, facade); };
		all.push_back(std::move(bought));
	}
	return all;
});

const After_Lobby step("sale_book_price", [](Facade& facade, Lobby_Source) -> Task<> {
	if (Get<Proxy_Sale_Book_Price>(facade).TryActivate())
		OpenWindowInTurn<Mediator_UI_Sale_Book_Price_Promo_Window>(facade);
	co_return;
});

const After_Purchase bought(
	PurchasedProductType::Coupon_Sale_Book_Price, [](Facade& facade, const Executor_Purchase& purchase) {
		Get<Proxy_Sale_Book_Price>(facade).SetCouponBought(purchase);
	});

const Purchase_Result result({.view = "Price_UI_Purchase_Completed_Window_Sale_Book",
	.products = {PurchasedProductType::Coupon_Sale_Book_Price},
	.fill = [](View_Parts& view, const Executor_Purchase& purchase, bool isFailed, Facade&) {
		Ref<Icon_UI_Sale_Book_Price_Coupon> coupon;
		Ref<Animation_Coupon> animation;
		view("coupon", coupon);
		view("couponAnimation", animation);
		auto sold = json::ReadRecord<Coupon_Sale_Book_Price>(purchase.payload);
		if (!sold)
			return;
		sold->isBought = !isFailed;
		coupon->SetState(*sold);
		if (isFailed)
			animation->Rest();
		else
			animation->Print(IconOf(*sold));
	}});
}

void Proxy_Sale_Book_Price::MoveOldCoupons()
{
	if (data.boughtCoupons.empty())
		return;
	for (const Coupon_Sale_Book_Price& coupon : data.boughtCoupons)
		Get<Proxy_Coupon_Storage>(facade).AddCoupon(
			std::make_shared<Coupon_Sale_Book_Price>(coupon), AddCurrencyObjectId::Ignored, coupon.boughtDate);
	data.boughtCoupons.clear();
	Save();
}

bool Proxy_Sale_Book_Price::TryActivate()
{
	MoveOldCoupons();
	const Date now = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	const auto messages = Get<Proxy_Broadcasts>(facade).GetPersonalizedBroadcasts(Names_Broadcast::SaleBookPrice);
	if (GetOffer() || messages.empty() || data.coupon.broadcastId == messages.front().id)
		return false;
	const auto config = Extensions_Broadcasts::TryParsePayload<Config_Sale_Book_Price>(messages.front());
	const auto dates = Extensions_Broadcasts::TryToGetData(messages.front());
	if (!config || !dates || dates->endDate <= now)
		return false;
	const int group = Get<Proxy_Player_Monetary_Data>(facade).CalculateCurrentPaymentGroup();
	if (group >= std::ssize(config->couponsByPaymentGroup))
	{
		Logger_Orvane::LogError(Format("Cannot find coupon for payment group {0}", group), log_channel);
		return false;
	}
	const auto& [sku, discount] = config->couponsByPaymentGroup[std::size_t(group)];
	const bool isSound = Extensions_Broadcasts::IsSound(
		{
			{discount < 1 || discount > 99, "Discount should be between 1 and 99"},
			{config->durationHours <= 0, "Duration should be greater than zero"},
		},
		log_channel);
	// Its time is not to run unseen.
	if (!isSound || !Get<Proxy_Rec_Sys_Multiplier>(facade).HasPrice(sku))
		return false;
	data.config = *config;
	data.coupon = Coupon_Sale_Book_Price(messages.front().id, discount, sku);
	data.endDate = now + Hours(config->durationHours);
	SaveAndSynchronize();
	SendNotification(ShowSaleBookPriceStarted);
	return true;
}

std::optional<Offer> Proxy_Sale_Book_Price::GetOffer() const
{
	if (data.coupon.isBought || data.endDate <= Get<Proxy_Time_Server>(facade).GetUtcDateNow() ||
		!Get<Proxy_Rec_Sys_Multiplier>(facade).HasPrice(data.coupon.sku))
		return std::nullopt;
	Offer offer{.end = data.endDate};
	offer.purchase.product = PurchasedProductType::Coupon_Sale_Book_Price;
	offer.purchase.payload = json::WriteRecord(data.coupon);
	offer.purchase.dravoRecommendationsOfferId = OfferId::Coupon_Sale_Book_Price;
	offer.purchase.dravoRecommendationsOfferType = OfferType::Offer;
	offer.purchase.originalSku = data.coupon.sku;
	return offer;
}

void Proxy_Sale_Book_Price::SetCouponBought(const Executor_Purchase& purchase)
{
	auto sold = json::ReadRecord<Coupon_Sale_Book_Price>(purchase.payload);
	if (!sold || data.coupon.purchase == purchase.internalId)
		return;
	sold->isBought = true;
	sold->purchase = purchase.internalId;
	const bool isOnOffer = data.coupon.broadcastId == sold->broadcastId;
	auto& storage = Get<Proxy_Coupon_Storage>(facade);
	const auto coupons = storage.GetCouponsOfType(CouponType::SaleBookPrice);
	const bool hasIt = std::ranges::any_of(coupons, [&](const Coupon& coupon) {
		return dynamic_cast<const Coupon_Sale_Book_Price&>(*coupon).purchase == purchase.internalId;
	});
	if (!hasIt)
	{
		auto coupon = std::make_shared<Coupon_Sale_Book_Price>(*sold);
		// Who has paid for the same one twice gets two.
		if (std::ranges::count(coupons, sold->broadcastId, [](const Coupon& other) { return other->broadcastId; }) > 0)
			coupon->broadcastId += Format("/{0}", purchase.internalId);
		storage.AddCoupon(coupon, AddCurrencyObjectId::Purchase);
	}
	if (isOnOffer)
		data.coupon = *sold;
	SaveAndSynchronize();
}

void Window_UI_Sale_Book_Price_Promo::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("coupon", coupon);
	parts("description", description);
}

void Mediator_UI_Sale_Book_Price_Promo_Window::Shown(const Offer&)
{
	const Coupon_Sale_Book_Price& coupon = Get<Proxy_Sale_Book_Price>(facade).data.coupon;
	_window->coupon->SetState(coupon);
	_window->description.SetText(DescriptionOf(coupon, "#coupon_message"));
}

void Window_UI_Sale_Book_Price_Info::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("coupon", coupon);
	parts("description", description);
	parts("useButton", useButton);
	parts("okButton", okButton);
	parts.Call("OnActivatePressed", [this] { mediator->Activate(); });
}

void Mediator_UI_Sale_Book_Price_Info_Window::Open(const Coupon& coupon, Facade& facade)
{
	if (auto* window = LoadAndRegisterWindowIfNotPresent<Mediator_UI_Sale_Book_Price_Info_Window>(facade))
		window->Show(coupon);
}

void Mediator_UI_Sale_Book_Price_Info_Window::Show(const Coupon& newCoupon)
{
	coupon = newCoupon;
	Refresh();
	Window_Mediator::Open();
	if (_window->useButton.IsActive())
		Get<Proxy_Player_Playthrough_Progress>(facade).SetPromoWindowViewed(coupon->broadcastId);
}

void Mediator_UI_Sale_Book_Price_Info_Window::Refresh() const
{
	const std::string book = GetPresentBook(facade);
	const bool canBeUsed = !book.empty() && coupon->IsRedeemable();
	const bool isUsed = !book.empty() && coupon->redeemedForBook == book;
	_window->coupon->SetState(*coupon);
	_window->description.SetText(DescriptionOf(*coupon, canBeUsed ? "#coupon_activate"
														: isUsed  ? "#coupon_active"
																  : "#coupon_info"));
	_window->useButton.SetActive(canBeUsed);
	_window->okButton.SetActive(!canBeUsed);
}

void Mediator_UI_Sale_Book_Price_Info_Window::Activate()
{
	Get<Proxy_Coupon_Storage>(facade).TryActivateCouponForBook(coupon, GetPresentBook(facade));
	// Another one may have been quicker.
	if (coupon->IsRedeemable())
		return Close({});
	SendNotification(Config_Synchronization_Request::SynchronizeGameState, Config_Synchronization_Request::Important());
	Refresh();
}

std::vector<Coupon> FindCouponsToUse(const VO_Lobby_Book_Data& book, const Facade& facade)
{
	const auto& storage = Get<Proxy_Coupon_Storage>(facade);
	const std::string id = book.GetFullId();
	if (book.bookManifest.availableChapters == 0 || book.bookManifest.isExclusiveCollectionBook ||
		Get<Proxy_Book_Passes_Storage>(facade).PassIsActiveFor(id) || storage.GetActiveCouponForBook(id))
		return {};
	std::vector<Coupon> coupons = storage.GetCouponsOfType(CouponType::SaleBookPrice);
	std::erase_if(coupons, [](const Coupon& coupon) { return !coupon->IsRedeemable(); });
	return coupons;
}

void ShowNewCoupon(const VO_Lobby_Book_Data& book, Facade& facade)
{
	const auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	for (const Coupon& coupon : FindCouponsToUse(book, facade))
		if (!profile.IsPromoWindowViewed(coupon->broadcastId))
			return Mediator_UI_Sale_Book_Price_Info_Window::Open(coupon, facade);
}

void Tag_Sale_Book_Price_Cover::Parts(View_Parts& parts)
{
	parts("coupon", icon);
	parts.Call("OnClick", [this] { OnClick(); });
}

void Tag_Sale_Book_Price_Cover::Show(const Lobby_Book& ofBook)
{
	const Facade& facade = Facade::GetInstance();
	const auto& storage = Get<Proxy_Coupon_Storage>(facade);
	const std::string id = ofBook->GetFullId();
	book = ofBook;
	coupon = storage.GetActiveCouponForBook(id);
	if (!coupon)
		coupon = storage.GetRedeemableCoupon();
	const bool isSeen = coupon && coupon->couponType() == CouponType::SaleBookPrice &&
						!ofBook->bookManifest.isExclusiveCollectionBook &&
						!Get<Proxy_Book_Passes_Storage>(facade).PassIsActiveFor(id);
	GetNode().SetActive(isSeen);
	if (isSeen)
		icon->SetState(*coupon);
}

void Tag_Sale_Book_Price_Cover::OnClick() const
{
	Facade& facade = Facade::GetInstance();
	const Coupon shown = coupon;
	facade.SendNotification(Command_Open_Book_Preview::OpenBookPreview, book);
	Mediator_UI_Sale_Book_Price_Info_Window::Open(shown, facade);
}
