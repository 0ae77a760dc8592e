/*
 * Decides which coupons the player meets and where: as icons in the lobby and beside a book, in
 * the window that explains a coupon, and as a tag on a cover. CanBeUsedFor sets a coupon against a
 * book, and GetPresentBook finds the book the player has before him; the icons and the window
 * combine the two. The coupons live in Proxy_Coupon_Storage. Coupon_Info changes their state there
 * when the player uses one, and then asks for the game state to be synchronized.
 */
#include "lobby/preview/book_coupons.h"

#include "assets/localization.h"
#include "books/chapter_manifest.h"
#include "core/storage/sync_request.h"
#include "lobby/preview/book_preview.h"
#include "lobby/preview/open_book.h"
#include "player/playthrough_profile.h"
#include "wallet/book_passes.h"

// Nothing here reads these objects. They are there for what their constructors do at static
// initialization.
static const Window_Class<Window_UI_Sale_Book_Price_Info, Mediator_UI_Sale_Book_Price_Info_Window> info;
static const Window_Class<Window_UI_Halloween_Coupon, Mediator_UI_Halloween_Coupon_Window> halloweenInfo;
static const Component_Class<Coupon_Info> couponInfo;
static const Component_Class<Tag_Sale_Book_Price_Cover> tag;

namespace
{
// The book that the player is looking at, or reading. Null when there is none.
Lobby_Book GetPresentBook(const Facade& facade)
{
	const auto* preview = Find<Proxy_Currently_Previewing_Book>(facade);
	const auto* playing = Find<Proxy_Current_Chapter_Manifest>(facade);
	// A book that is only announced has no chapter. The result is then null, not the book that is being read behind the
	// preview.
	const Chapter chapter = preview ? preview->chapterManifest : playing ? playing->chapter : nullptr;
	// The lookup can also find nothing for a chapter that exists, so callers must test the result
	// in both cases.
	return chapter ? Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(chapter->GetFullId()) : nullptr;
}

// The coupon of the Halloween quiz is only visible in the quiz's languages. In others it still lowers the prices of its
// book.
bool IsShown(const Coupon_Generic& coupon, const Facade& facade)
{
	return coupon.couponType() != CouponType::Halloween || Coupon_Halloween::IsSupportedLanguage(facade);
}

// True for a book that still costs something and whose price nothing else lowers.
bool CanBeUsedFor(const VO_Lobby_Book_Data& book, const Coupon_Generic& coupon, const Facade& facade)
{
	const std::string id = book.GetFullId();
	const Manifest_Localized_Book& manifest = book.bookManifest;
	// A book is over only if it is fully released as well as read. With 10 chapters out, all read,
	// and more to come, isOver is false and a coupon can still serve the next chapters.
	const bool isOver = Proxy_Loaded_Lobby_Books::IsFullyRead(book) && manifest.isFullyReleased;
	// A pass or a coupon that is already active for the book rules out another one, so reductions
	// don't add up. A book with 0 available chapters is only announced and has nothing to pay for.
	return coupon.IsRedeemable() && IsShown(coupon, facade) && !isOver && manifest.availableChapters > 0 &&
		   !manifest.isExclusiveCollectionBook && !Get<Proxy_Book_Passes_Storage>(facade).PassIsActiveFor(id) &&
		   !Get<Proxy_Coupon_Storage>(facade).GetActiveCouponForBook(id);
}

// The windows that show the coupon: the lobby until it is used, and the preview of a book for which it can be used or
// was used.
std::vector<std::string_view> WindowsWith(const Coupon_Generic& coupon, const Facade& facade)
{
	std::vector<std::string_view> windows;
	if (coupon.IsRedeemable())
		windows.push_back(Mediator_Lobby_Window::Name);
	const Lobby_Book book = GetPresentBook(facade);
	// Once the coupon is active for a book, CanBeUsedFor refuses that book. The comparison with
	// redeemedForBook is what keeps a used coupon beside it.
	if (book && (coupon.redeemedForBook == book->GetFullId() || CanBeUsedFor(*book, coupon, facade)))
		windows.push_back(Mediator_Play_Book_Preview_Window::Name);
	return windows;
}

const Promotions icons([](Facade& facade) -> std::vector<Promotion> {
	std::vector<Promotion> all;
	for (const Coupon& coupon : Get<Proxy_Coupon_Storage>(facade).data.availableCoupons)
	{
		if (!IsShown(*coupon, facade))
			continue;
		Promotion bought = MakeCouponIcon(coupon, facade);
		// The tap comes long after this loop, so the coupon is captured by copy. The facade is
		// captured by reference and must outlive the icon.
		bought.open = [&facade, coupon] { OpenCouponInfo(coupon, facade); };
		all.push_back(std::move(bought));
	}
	return all;
});
}

std::string GetCouponIconId(const Coupon_Generic& coupon)
{
	// Sale coupons need separate ids, as several can be shown at once: a broadcastId of "x7" gives
	// an id that ends in "_x7".
	return coupon.couponType() == CouponType::Halloween
			   ? "Mediator_UI_Halloween_Coupon_Button"
			   : "Mediator_UI_Sale_Book_Price_Coupon_Icon_" + coupon.broadcastId;
}

Promotion MakeCouponIcon(const Coupon& coupon, const Facade& facade)
{
	const bool isHalloween = coupon->couponType() == CouponType::Halloween;
	// isSeenIn is worked out once, from the book present now. When that book or the coupon
	// changes, the promotion has to be made again.
	return {.id = GetCouponIconId(*coupon),
		.start = coupon->boughtDate,
		.view = isHalloween ? "Button_UI_Halloween_Coupon" : "Icon_UI_Sale_Book_Price_Coupon",
		.fill = [coupon](const Node& icon) { icon.GetDown<Icon_UI_Sale_Book_Price_Coupon>(true)->SetState(*coupon); },
		.isSeenIn = WindowsWith(*coupon, facade)};
}

std::string GetCouponText(const Coupon_Generic& coupon, std::string_view key)
{
	// For a discount of 50%, "Save 30%" becomes "Save 50%". A translation must contain exactly
	// "30%", or its text stays as it is.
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
	// Refresh has just set the button. Only an explanation that offers the use of the coupon
	// counts as viewed, so one opened in the lobby without a book doesn't keep ShowNewCoupon from
	// bringing it up later.
	if (useButton.IsActive())
		Get<Proxy_Player_Playthrough_Progress>(Facade::GetInstance()).SetPromoWindowViewed(coupon->broadcastId);
}

void Coupon_Info::Refresh() const
{
	const Facade& facade = Facade::GetInstance();
	const Lobby_Book book = GetPresentBook(facade);
	const bool canBeUsed = book && CanBeUsedFor(*book, *coupon, facade);
	const bool isUsed = book && coupon->redeemedForBook == book->GetFullId();
	const std::string text = coupon->couponType() == CouponType::Halloween ? "#halloween_coupon_" : "#coupon_";
	icon->SetState(*coupon);
	// The key is put together from kind and state: a usable Halloween coupon gives
	// "#halloween_coupon_activate". Without a present book both flags are false and the text is
	// the "info" one.
	description.SetText(GetCouponText(*coupon, text + (canBeUsed ? "activate" : isUsed ? "active" : "info")));
	useButton.SetActive(canBeUsed);
	okButton.SetActive(!canBeUsed);
}

void Coupon_Info::Activate()
{
	Facade& facade = Facade::GetInstance();
	// Checked again at the tap, because the book or the coupon may have changed since the button
	// was shown.
	if (const Lobby_Book book = GetPresentBook(facade); book && CanBeUsedFor(*book, *coupon, facade))
	{
		Get<Proxy_Coupon_Storage>(facade).TryActivateCouponForBook(coupon, book->GetFullId());
		facade.SendNotification(
			Config_Synchronization_Request::SynchronizeGameState, Config_Synchronization_Request::Important());
	}
	// Runs even if nothing was activated, so that the buttons match the state as it is now.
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
	// A copy, since erasing must not touch the player's own coupons. The order of the storage is
	// kept, which matters to callers that take the front one.
	std::vector<Coupon> coupons = Get<Proxy_Coupon_Storage>(facade).data.availableCoupons;
	std::erase_if(coupons, [&](const Coupon& coupon) { return !CanBeUsedFor(book, *coupon, facade); });
	return coupons;
}

void ShowNewCoupon(const VO_Lobby_Book_Data& book, Facade& facade)
{
	const auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	// Opens one window at most: the return ends the loop at the first coupon not yet viewed.
	// Coupon_Info::Show sets that mark, not this function.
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
	// A coupon from FindCouponsToUse has passed these tests already. One that is already active
	// for the book has not, and a pass or an unsupported language must still hide it.
	const bool isSeen = coupon && !ofBook->bookManifest.isExclusiveCollectionBook &&
						!Get<Proxy_Book_Passes_Storage>(facade).PassIsActiveFor(id) && IsShown(*coupon, facade);
	GetNode().SetActive(isSeen);
	if (isSeen)
		icon->SetState(*coupon);
}

void Tag_Sale_Book_Price_Cover::OnClick() const
{
	Facade& facade = Facade::GetInstance();
	// The notification runs other code before the coupon is explained. The copy keeps the tapped
	// coupon, even if Show sets the field anew in between.
	const Coupon shown = coupon;
	facade.SendNotification(shown->couponType() == CouponType::Halloween ? Template_Common_Book_Cover::LobbyBookPressed
																		 : Command_Open_Book_Preview::OpenBookPreview,
		book);
	OpenCouponInfo(shown, facade);
}
