#include "lobby/preview/book_coupons.h"

#include "assets/localization.h"
#include "books/chapter_manifest.h"
#include "core/storage/sync_request.h"
#include "lobby/preview/book_preview.h"
#include "lobby/preview/open_book.h"
#include "player/playthrough_profile.h"
#include "wallet/book_passes.h"

static const Window_Class<Window_UI_Sale_Book_Price_Info, Mediator_UI_Sale_Book_Price_Info_Window> info;
static const Window_Class<Window_UI_Halloween_Coupon, Mediator_UI_Halloween_Coupon_Window> halloweenInfo;
static const Component_Class<Coupon_Info> couponInfo;
static const Component_Class<Tag_Sale_Book_Price_Cover> tag;

namespace
{
// The book that the player looks at, or reads. Empty when there is none.
std::string GetPresentBook(const Facade& facade)
{
	// One that is only announced has no chapter, and a coupon isn't for the book before it.
	if (const auto* preview = Find<Proxy_Currently_Previewing_Book>(facade))
		return preview->chapterManifest ? preview->chapterManifest->GetFullId() : "";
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
	for (const Coupon& coupon : Get<Proxy_Coupon_Storage>(facade).data.availableCoupons)
	{
		Promotion bought = MakeCouponIcon(coupon, facade);
		bought.open = [&facade, coupon] { OpenCouponInfo(coupon, facade); };
		all.push_back(std::move(bought));
	}
	return all;
});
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

std::string GetCouponText(const Coupon_Generic& coupon, std::string_view key)
{
	return ReplaceAll(ToLocalized(key), "30%", coupon.formattedDiscount());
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
	description.SetText(GetCouponText(*coupon, text + (canBeUsed ? "activate" : isUsed ? "active" : "info")));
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
	const bool isOver = Proxy_Loaded_Lobby_Books::IsFullyRead(book) && book.bookManifest.isFullyReleased;
	if (isOver || book.bookManifest.availableChapters == 0 || book.bookManifest.isExclusiveCollectionBook ||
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
	if (const auto toUse = FindCouponsToUse(*ofBook, facade); !toUse.empty())
		coupon = toUse.front();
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
