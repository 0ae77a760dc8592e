/*
 * Raises what packs of diamonds or keys hold, for a limited time and a limited number of
 * purchases. SetConfigInfo starts the promotion for a kind of pack once the player has made his
 * first purchase of that kind; it runs when the prices are there and again after each purchase.
 * While the promotion is active, the pack raise reports its percentage to the shop, and OnBought
 * counts the purchases that were raised by it. Diamonds and keys have their own start dates but
 * share one percentage and one number of purchases left. The sign and the window only display this
 * state.
 */
#include "offers/sales_promotion.h"

#include "assets/localization.h"
#include "broadcasts/broadcasts.h"
#include "core/made_at_start.h"
#include "core/time/time_server.h"
#include "offers/first_purchase.h"
#include "platform/data/text.h"
#include "player/playthrough_profile.h"
#include "shop/after_purchase.h"
#include "shop/pack_raises.h"
#include "shop/store_prices.h"

static const Made_At_Start<Proxy_Sales_Promotion_Activity> salesPromotion;
static const Component_Class<Sales_Promotion_Sign> sign;
static const Window_Class<Window_UI_Sales_Promotion_Activity, Mediator_Sales_Promotion_Activity> registered;

namespace
{
// OnBought recognises its own purchases by this name, so the raise must be registered under the
// same one.
constexpr std::string_view raise_name = "sales_promotion";

const Pack_Raise raise(raise_name, [](PurchasedProductType product, const Facade& facade) {
	const auto* activity = Find<Proxy_Sales_Promotion_Activity>(facade);
	// 100 percent leaves the pack as it is.
	return activity ? activity->GetPercentFor(product) : 100;
});

const After_Prices step("sales_promotion", [](Facade& facade, Lobby_Source) -> Task<> {
	Get<Proxy_Sales_Promotion_Activity>(facade).SetConfigInfo();
	OpenWindowInTurn<Mediator_Sales_Promotion_Activity>(facade);
	co_return;
});

const After_Purchase bought([](Facade& facade, const Executor_Purchase& purchase) {
	auto* activity = Find<Proxy_Sales_Promotion_Activity>(facade);
	if (!activity)
		return;
	// Has to come before SetConfigInfo. If that started a new promotion with 3 purchases first,
	// this purchase, raised by the previous one, would reduce them to 2.
	activity->OnBought(purchase);
	// This may have been the first purchase of its kind, which starts the promotion.
	activity->SetConfigInfo();
});
}

void Proxy_Sales_Promotion_Activity::SetConfigInfo()
{
	const auto& firstPurchase = Get<Proxy_First_Purchase_Activity>(facade).data;
	const auto broadcast =
		Get<Proxy_Broadcasts>(facade).GetBestMatchBroadcastsByVersion(Names_Broadcast::SalesPromotionActivity);
	const auto config =
		broadcast ? Extensions_Broadcasts::TryParsePayload<Config_Sales_Promotion_Activity>(*broadcast) : std::nullopt;
	const Date now = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	// Nothing changes without a readable broadcast or while the player is too new. A promotion
	// that is already running goes on with its stored settings.
	if (!config || now - Get<Proxy_Player_Playthrough_Progress>(facade).GetFirstOpenDate() <
					   Hours(config->minHoursAfterRegistration))
		return;
	// A stored id that contains this one counts as the same.
	const auto isNew = [&](const std::string& id) { return id.find(broadcast->id) == std::string::npos; };
	// The stored id stays after the promotion has ended, so one broadcast starts it at most once
	// for each kind.
	const bool isForDiamonds = firstPurchase.isBuyDiamondsFirstPurchaseActivity && isNew(data.salesPromotionDiamondsId);
	const bool isForKeys = firstPurchase.isBuyKeysFirstPurchaseActivity && isNew(data.salesPromotionKeysId);
	if (!isForDiamonds && !isForKeys)
		return;
	// Whichever of the two starts second keeps the settings of the first, and shares the purchases that are left.
	if (isNew(data.salesPromotionDiamondsId) && isNew(data.salesPromotionKeysId))
	{
		// The settings are copied into the player's data, so later changes to the broadcast don't
		// affect a promotion that has started.
		data.minHoursAfterRegistration = config->minHoursAfterRegistration;
		data.limitedNumber = data.configLimitedNumber = config->limitedNum;
		data.configDuration = config->duration;
		data.configDiscount = config->discount;
	}
	if (isForDiamonds)
	{
		data.salesPromotionDiamondsId = broadcast->id;
		data.startDiamondsDate = now;
	}
	// Suppose diamonds started with 5 purchases and 2 of them are used. When keys follow, they get
	// a start date of their own, but only the 3 that are left for both.
	if (isForKeys)
	{
		data.salesPromotionKeysId = broadcast->id;
		data.startKeysDate = now;
	}
	// Comes after all fields are set, because whoever hears it reads the new dates and the number
	// left from the data.
	SaveAndTell(RefreshSalesPromotionDiscount);
	SendNotification(Mediator_UI_Window::OffersChanged);
}

// Since limitedNumber is shared, the last purchase ends the promotion for diamonds and keys
// together, however much time is left.
bool Proxy_Sales_Promotion_Activity::IsActive(const Date& start) const
{
	// A pack never holds less than it says.
	return data.configDiscount > 100 && data.limitedNumber > 0 &&
		   EndOf(start) > Get<Proxy_Time_Server>(facade).GetUtcDateNow();
}

// Gives the whole size of the pack, while GetPercentMore gives only the addition. With a
// configDiscount of 150, this returns 150 and the window shows "+50%". Products other than these
// two stay at 100.
int Proxy_Sales_Promotion_Activity::GetPercentFor(PurchasedProductType product) const
{
	const bool isActive = product == keys_product       ? IsActiveKeys()
						  : product == diamonds_product ? IsActiveDiamonds()
														: false;
	return isActive ? data.configDiscount : 100;
}

std::optional<int> Proxy_Sales_Promotion_Activity::GetPercentMore() const
{
	return IsActiveDiamonds() || IsActiveKeys() ? std::optional(data.configDiscount - 100) : std::nullopt;
}

void Proxy_Sales_Promotion_Activity::OnBought(const Executor_Purchase& purchase)
{
	// Counts a purchase only if this promotion raised it. The same purchase may be reported twice
	// in a row, so its internalId is compared with the last one counted. The number left never
	// falls below 0.
	if (purchase.raisedBy != raise_name || data.lastPurchase == purchase.internalId || data.limitedNumber < 1)
		return;
	data.lastPurchase = purchase.internalId;
	--data.limitedNumber;
	SaveAndTell(RefreshSalesPromotionDiscount);
	SendNotification(Mediator_UI_Window::OffersChanged);
}

void Sales_Promotion_Sign::Parts(View_Parts& parts)
{
	parts.Value("shopItemType", shopItemType);
	parts("promotion", promotion);
	parts("NumberText", NumberText);
	parts("countdown", countdown);
}

void Sales_Promotion_Sign::Update()
{
	const auto* activity = Find<Proxy_Sales_Promotion_Activity>(Facade::GetInstance());
	// The type is a plain number from the layout. A sign with any type other than these two stays
	// hidden.
	const bool isForKeys = shopItemType == int(ShopItemType::Keys);
	const bool isForDiamonds = shopItemType == int(ShopItemType::Diamonds);
	const bool isActive =
		activity && ((isForKeys && activity->IsActiveKeys()) || (isForDiamonds && activity->IsActiveDiamonds()));
	promotion.SetActive(isActive);
	if (!isActive)
		return;
	// Shows the full percentage, such as 150%, then the translated text and, directly after it,
	// the number of purchases left.
	NumberText.SetText(Format("{0}%{1}{2}", activity->data.configDiscount,
		ToLocalized(isForKeys ? "#SLP_RT_KY_D" : "#SLP_RT_DM_D"), activity->data.limitedNumber));
	// Counts to the end of its own kind, unlike the window, which shows one countdown for both.
	countdown->Start(isForKeys ? activity->GetKeysEnd() : activity->GetDiamondsEnd());
}

void Window_UI_Sales_Promotion_Activity::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("discount", discount);
	parts("DiamondsIcon", DiamondsIcon);
	parts("AddIcon", AddIcon);
	parts("KeysIcon", KeysIcon);
	parts("OnlyDiamonds", OnlyDiamonds);
	parts("OnlyKeys", OnlyKeys);
	parts("AllDiamondsKeys", AllDiamondsKeys);
	parts("countdown", countdown);
	parts.Call("OnGoToShop", [this] { mediator->OnOpenShop(); });
}

void Mediator_Sales_Promotion_Activity::Show()
{
	// The step above asks for the window whether or not SetConfigInfo has started anything, so
	// this test keeps it shut when there is nothing to show.
	if (Get<Proxy_Sales_Promotion_Activity>(facade).GetPercentMore())
		Open();
}

void Mediator_Sales_Promotion_Activity::Renew()
{
	const auto& promotion = Get<Proxy_Sales_Promotion_Activity>(facade);
	const auto percent = promotion.GetPercentMore();
	// The promotion can end while the window is open, by time or by the last purchase. Then there
	// is no percentage to show and the window closes.
	if (!percent)
		return Close({});
	const bool diamonds = promotion.IsActiveDiamonds();
	const bool keys = promotion.IsActiveKeys();
	_window->discount.SetText(Format("+{0}%", *percent));
	_window->DiamondsIcon.SetActive(diamonds);
	_window->KeysIcon.SetActive(keys);
	_window->AddIcon.SetActive(diamonds && keys);
	// At least one kind is active here, so the absence of keys means diamonds alone, and the other
	// way round.
	_window->OnlyDiamonds.SetActive(!keys);
	_window->OnlyKeys.SetActive(!diamonds);
	_window->AllDiamondsKeys.SetActive(diamonds && keys);
	// A kind whose time is over has the earlier end, so the later one is right whether one kind is
	// running or both.
	_window->countdown->Start(std::max(promotion.GetDiamondsEnd(), promotion.GetKeysEnd()));
}

void Mediator_Sales_Promotion_Activity::OnOpenShop()
{
	Close({});
	OpenShop(facade, "sales_promotion");
	// Stays above the bars that the shop brings to the front, so that they appear gradually as this window fades.
	_window->MoveToFront();
}
