#include "offers/book_coupon.h"

#include "assets/localization.h"
#include "books/chapter_manifest.h"
#include "broadcasts/broadcasts.h"
#include "core/after_lobby.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "core/time/time_server.h"
#include "events/halloween.h"
#include "lobby/preview/book_preview.h"
#include "lobby/preview/open_book.h"
#include "lobby/promotions/promotion_column.h"
#include "player/playthrough_profile.h"
#include "shop/purchase_results.h"
#include "shop/store_prices.h"
#include "wallet/book_passes.h"
#include "wallet/wallet.h"

static const Made_At_Start<Proxy_Sale_Book_Price> saleBookPrice;
static const Window_Class<Window_UI_Sale_Book_Price_Promo, Mediator_UI_Sale_Book_Price_Promo_Window> promo;
static const Window_Class<Window_UI_Sale_Book_Price_Info, Mediator_UI_Sale_Book_Price_Info_Window> info;
static const Component_Class<Coupon_Info> couponInfo;
static const Component_Class<Tag_Sale_Book_Price_Cover> tag;

namespace
{
constexpr char log_channel[] = "Sale Book Price";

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

const Promotions icons([](Facade& facade) -> std::vector<Promotion> {
	std::vector<Promotion> all;
	const auto& model = Get<Proxy_Sale_Book_Price>(facade);
	if (const auto offer = model.GetOffer())
	{
		Promotion forSale = MakeCouponIcon(std::make_shared<Coupon_Sale_Book_Price>(model.data.coupon), facade);
		forSale.start = offer->end - Hours(model.data.config.durationHours);
		forSale.end = offer->end;
		forSale.open = [&facade] { OpenWindow<Mediator_UI_Sale_Book_Price_Promo_Window>(facade); };
		all.push_back(std::move(forSale));
	}
	for (const Coupon& coupon : Get<Proxy_Coupon_Storage>(facade).data.availableCoupons)
	{
		Promotion bought = MakeCouponIcon(coupon, facade);
		bought.open = [&facade, coupon] { OpenCouponInfo(coupon, facade); };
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
			animation->Print([id = GetCouponIconId(*sold)] { return FindPromotionIcon(id); });
	}});
}

std::string GetCouponIconId(const Coupon_Generic& coupon)
{
	return coupon.couponType() == CouponType::Halloween
			   ? "Mediator_UI_Halloween_Coupon_Button"
			   : "Mediator_UI_Sale_Book_Price_Coupon_Icon_" + coupon.broadcastId;
}

Promotion MakeCouponIcon(const Coupon& coupon, const Facade& facade)
{
	const bool isHalloween = coupon->couponType() == CouponType::Halloween;
	return {.id = GetCouponIconId(*coupon),
		.start = coupon->boughtDate,
		.view = isHalloween ? "Button_UI_Halloween_Coupon" : "Icon_UI_Sale_Book_Price_Coupon",
		.fill = [coupon](const Node& icon) { icon.GetDown<Icon_UI_Sale_Book_Price_Coupon>(true)->SetState(*coupon); },
		.isSeenIn = WindowsWith(*coupon, facade)};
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
	Get<Proxy_Coupon_Storage>(facade).AddBoughtCoupon(
		std::make_shared<Coupon_Sale_Book_Price>(*sold), purchase.internalId);
	if (data.coupon.broadcastId == sold->broadcastId)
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

void Coupon_Info::Parts(View_Parts& parts)
{
	parts("coupon", icon);
	parts("description", description);
	parts("useButton", useButton);
	parts("okButton", okButton);
	parts.Call("OnActivatePressed", [this] { Activate(); });
}

void Coupon_Info::Show(const Coupon& newCoupon)
{
	coupon = newCoupon;
	Refresh();
	if (useButton.IsActive())
		Get<Proxy_Player_Playthrough_Progress>(Facade::GetInstance()).SetPromoWindowViewed(coupon->broadcastId);
}

void Coupon_Info::Refresh() const
{
	const Facade& facade = Facade::GetInstance();
	const std::string book = GetPresentBook(facade);
	const bool canBeUsed =
		!book.empty() && coupon->IsRedeemable() && !Get<Proxy_Coupon_Storage>(facade).GetActiveCouponForBook(book);
	const bool isUsed = !book.empty() && coupon->redeemedForBook == book;
	const std::string text = coupon->couponType() == CouponType::Halloween ? "#halloween_coupon_" : "#coupon_";
	icon->SetState(*coupon);
	description.SetText(DescriptionOf(*coupon, text + (canBeUsed ? "activate" : isUsed ? "active" : "info")));
	useButton.SetActive(canBeUsed);
	okButton.SetActive(!canBeUsed);
}

void Coupon_Info::Activate()
{
	Facade& facade = Facade::GetInstance();
	Get<Proxy_Coupon_Storage>(facade).TryActivateCouponForBook(coupon, GetPresentBook(facade));
	facade.SendNotification(
		Config_Synchronization_Request::SynchronizeGameState, Config_Synchronization_Request::Important());
	Refresh();
}

void OpenCouponInfo(const Coupon& coupon, Facade& facade)
{
	if (coupon->couponType() == CouponType::Halloween)
		LoadWindow<Mediator_UI_Halloween_Coupon_Window>(facade).Show(coupon);
	else
		LoadWindow<Mediator_UI_Sale_Book_Price_Info_Window>(facade).Show(coupon);
}

std::vector<Coupon> FindCouponsToUse(const VO_Lobby_Book_Data& book, const Facade& facade)
{
	const auto& storage = Get<Proxy_Coupon_Storage>(facade);
	const std::string id = book.GetFullId();
	if (book.bookManifest.availableChapters == 0 || book.bookManifest.isExclusiveCollectionBook ||
		Get<Proxy_Book_Passes_Storage>(facade).PassIsActiveFor(id) || storage.GetActiveCouponForBook(id))
		return {};
	std::vector<Coupon> coupons = storage.data.availableCoupons;
	std::erase_if(coupons, [](const Coupon& coupon) { return !coupon->IsRedeemable(); });
	return coupons;
}

void ShowNewCoupon(const VO_Lobby_Book_Data& book, Facade& facade)
{
	const auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	for (const Coupon& coupon : FindCouponsToUse(book, facade))
		if (!profile.IsPromoWindowViewed(coupon->broadcastId))
			return OpenCouponInfo(coupon, facade);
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
	const bool isSeen = coupon && !ofBook->bookManifest.isExclusiveCollectionBook &&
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
	OpenCouponInfo(shown, facade);
}
