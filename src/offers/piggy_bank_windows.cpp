/*
 * Puts the piggy bank on the screen and ties its windows to the lobby, the shop and the purchase
 * flow. On entry to the lobby one step picks a single window, in this order: payout of a bought
 * bank, promo, waiting checkpoint, sale of the full bank. The state lives in Proxy_Piggy_Bank,
 * which the mediators read when they show or renew a window, and to which they hand the claims. A
 * window can wait its turn, so the mediators check again in Show that there is still something to
 * show. Both payouts start to close their window before they claim.
 */
#include "offers/piggy_bank_windows.h"

#include "assets/localization.h"
#include "core/after_lobby.h"
#include "core/app/game_state.h"
#include "core/logger.h"
#include "player/playthrough_profile.h"
#include "shop/offer_action.h"
#include "shop/piggy_bank.h"
#include "shop/purchase_results.h"
#include "shop/shop_places.h"
#include "shop/shortage.h"
#include "shop/store_prices.h"
#include "ui/widgets/list_rows.h"
#include "wallet/reward_windows.h"
#include "wallet/wallet.h"

static const Component_Class<Bar_Promo_Custom_Progress> bar;
static const Component_Class<Panel_Piggy_Bank_Tips> tips;
static const Component_Class<View_Info_Window_Reward> row;
static const Window_Class<Window_UI_Piggy_Bank_Info, Mediator_UI_Piggy_Bank_Info_Window> info;
static const Window_Class<Window_UI_Piggy_Bank_Promo, Mediator_UI_Piggy_Bank_Promo_Window> promo;
static const Window_Class<Window_UI_Piggy_Bank_Checkpoint, Mediator_UI_Piggy_Bank_Checkpoint_Window> checkpoint;
static const Window_Class<Window_UI_Piggy_Bank_Buyout, Mediator_UI_Piggy_Bank_Buyout_Window> buyout;
static const Window_Class<Window_UI_Piggy_Bank_Final, Mediator_UI_Piggy_Bank_Final_Window> final;

namespace
{
// The shop entry and the promo window, which marks that entry as new, must use the same id.
constexpr char shop_entry[] = "piggyBankGift";
// A larger bank has another explanation.
constexpr int largest_small_bank = 60;
// How long the bank takes to appear in the window of a checkpoint, and to disappear.
constexpr double art_seconds = 0.15;

// Pairs a text with a pointer to the config member that holds its amount, so one table serves
// whatever bank is active.
struct Food
{
	const char* text;
	int VO_Piggy_Bank_Config::* amount;
};
// The rows of the info window keep this order.
constexpr auto menu = std::to_array<Food>({
	{"#piggibank_description_2", &VO_Piggy_Bank_Config::rewardFreeChoice},
	{"#piggibank_description_2_1", &VO_Piggy_Bank_Config::rewardPaidChoice},
	{"#piggybank_description_9", &VO_Piggy_Bank_Config::rewardPaidOutfit},
	{"#piggybank_description_10", &VO_Piggy_Bank_Config::rewardPaidHaircut},
	{"#piggibank_description_3", &VO_Piggy_Bank_Config::rewardDaily},
	{"#piggibank_description_4", &VO_Piggy_Bank_Config::rewardAchievements},
	{"#piggibank_description_5", &VO_Piggy_Bank_Config::rewardChapterFinished},
	{"#piggibank_description_6", &VO_Piggy_Bank_Config::rewardBookFinished},
	{"#piggibank_description_7", &VO_Piggy_Bank_Config::rewardNewBookOpened},
});

// Opens the window of a checkpoint whose reward is waiting. If there is none, offers the full bank, once in each run.
void ShowPiggyBankCurrentMilestoneIfNeeded(Facade& facade)
{
	const auto& bank = Get<Proxy_Piggy_Bank>(facade);
	if (!bank.IsActive())
		return;
	// Checkpoint 0 is a real one, so a negative id stands for none. The checkpoint window calls
	// this function again after a claim, so several waiting checkpoints follow one another, and
	// the offer of the full bank comes after the last.
	if (bank.GetAvailableCheckpointId() >= 0)
		OpenWindowInTurn<Mediator_UI_Piggy_Bank_Checkpoint_Window>(facade);
	else if (bank.GetOffer() && !facade.HasMediator(Mediator_UI_Piggy_Bank_Buyout_Window::Name))
		OpenWindowInTurn<Mediator_UI_Piggy_Bank_Buyout_Window>(facade);
}

// Only the offer of the full bank waits for the store, which may send its prices later.
bool KnowsWhatToShow(const Facade& facade)
{
	const auto& bank = Get<Proxy_Piggy_Bank>(facade);
	return !bank.PiggyBankPurchaseAvailable() || bank.IsPromoPending() || bank.GetAvailableCheckpointId() >= 0 ||
		   Find<Proxy_Bank_Items>(facade);
}

const After_Lobby step(
	"piggy_bank",
	[](Facade& facade, Lobby_Source) -> Task<> {
		auto& bank = Get<Proxy_Piggy_Bank>(facade);
		// The order matters: a bank that is paid for goes before any announcement, and the chain
		// of else branches keeps it to one window for each visit.
		if (bank.IsPiggyBankPurchased())
			OpenWindowInTurn<Mediator_UI_Piggy_Bank_Final_Window>(facade);
		else if (bank.IsPromoPending())
			OpenWindowInTurn<Mediator_UI_Piggy_Bank_Promo_Window>(facade);
		else
			ShowPiggyBankCurrentMilestoneIfNeeded(facade);
		co_return;
	},
	KnowsWhatToShow);

// The entry and OpenPiggyBank test the same conditions. Keep them alike, or the shop will show an
// entry that does nothing when tapped.
const Shop_Entries entry([](Facade& facade) -> std::optional<Shop_Entry> {
	const auto& bank = Get<Proxy_Piggy_Bank>(facade);
	// The bank is only in the lobby.
	if (!bank.IsActive() || bank.IsPiggyBankPurchased() || Get<Proxy_Current_Game_State>(facade).IsChapter())
		return std::nullopt;
	return Shop_Entry{.id = shop_entry,
		.picture = "offers/pig_content",
		.title = "#pig_title",
		.open = [&facade] { OpenPiggyBank(facade); },
		.priority = 2};
});

// The card is built even if the bank is not for sale; its offer is then empty.
const Instant_Pack atShortage(PackType::PiggyBank, [](Facade& facade) -> std::vector<Shop_Card> {
	return {{.id = "piggy_bank",
		.offer = Get<Proxy_Piggy_Bank>(facade).GetOffer(),
		.picture = "offers/pig_full",
		.title = "#pig_title"}};
});

std::vector<VO_Purchase_Item> GetBoughtItems(const Executor_Purchase& purchase, const Facade&)
{
	// Takes the amount from the purchase record and not from the bank's present state, which may
	// have changed by the time the purchase is shown.
	return {{VO_Purchase_Item::Type::Diamonds, Proxy_Piggy_Bank::GetDiamondsWith(purchase)}};
}

// After a successful purchase, the window that pays out the bank opens instead.
const Purchase_Result result({.view = "Default_UI_Purchase_Completed_Window",
	.products = {&piggy_bank_product},
	.getItems = GetBoughtItems,
	.showInstead = [](const Executor_Purchase&, Facade& facade) { OpenBoughtPiggyBank(facade); }});

// Makes the call, and counts up the diamonds that it gives. The window must close first: as long as it is open, it
// covers the lobby's own counter.
void ShowDiamondsOf(Facade& facade, void (Proxy_Piggy_Bank::*give)())
{
	// Read before the claim, which changes the total. With 40 diamonds and a reward of 20, the
	// count has to start at 40; read afterwards, it would start at 60.
	const int before = Get<Proxy_Player_Monetary_Data>(facade).totalDiamonds();
	(Get<Proxy_Piggy_Bank>(facade).*give)();
	// Nothing waits for the animation; the diamonds have been claimed by then.
	Forget(ShowReward(Currency::Diamonds, before, {}, facade));
}
}

void OpenPiggyBank(Facade& facade)
{
	auto& bank = Get<Proxy_Piggy_Bank>(facade);
	if (!bank.IsActive() || bank.IsPiggyBankPurchased() || Get<Proxy_Current_Game_State>(facade).IsChapter())
		return;
	// Stands after the checks, so a tap that opens nothing doesn't complete the tutorial.
	bank.CompleteTutorial();
	if (bank.GetOffer())
		OpenWindow<Mediator_UI_Piggy_Bank_Buyout_Window>(facade);
	else
		OpenWindow<Mediator_UI_Piggy_Bank_Info_Window>(facade);
}

void OpenBoughtPiggyBank(Facade& facade)
{
	// Runs in place of the usual window after a purchase, and opens at once instead of in turn. If
	// the bank doesn't count as purchased, there is nothing to pay out and no window opens.
	if (Get<Proxy_Piggy_Bank>(facade).IsPiggyBankPurchased())
		OpenWindow<Mediator_UI_Piggy_Bank_Final_Window>(facade);
}

void Bar_Promo_Custom_Progress::Parts(View_Parts& parts)
{
	parts("value", value);
	parts("fill", fill);
	parts("checkpointRoot", checkpointRoot);
	parts("checkpoint", checkpoint);
}

void Bar_Promo_Custom_Progress::SetData(const VO_Piggy_Bank_Proxy& bank) const
{
	const int size = bank.piggyBankConfig->totalSize;
	value.SetText(Format("{0}/{1}", bank.currentPiggyBankDiamonds, size));
	// The maximum goes first, so that the value is set against the range of this bank and not of
	// the one shown before.
	fill.SetMax(float(size));
	fill.SetValue(float(bank.currentPiggyBankDiamonds));
	// The same bar is filled again at each showing, so the marks of the last time must go or they
	// would pile up.
	for (const Node& old : checkpointRoot.Children())
		old.Destroy();
	for (const int diamonds : bank.piggyBankConfig->checkpoints)
	{
		// A checkpoint at 15 in a bank of 60 stands at 0.25 of the bar, or at 0.75 where the text
		// reads from the right. Without the casts the integer division would give 0. The total
		// size must not be zero.
		const float part = float(diamonds) / float(size);
		const Vec2 place{ReadsFromRight() ? 1 - part : part, 0.5f};
		const Node mark = Instantiate(checkpoint, checkpointRoot);
		// Both anchors lie on one point, so the mark keeps its share of the bar at any width.
		mark.SetAnchorMin(place);
		mark.SetAnchorMax(place);
		// The limit is inclusive: a checkpoint at 20 is reached with exactly 20 diamonds.
		mark.Find("reached").SetActive(diamonds <= bank.currentPiggyBankDiamonds);
		mark.GetDown<Text>(true).SetText(std::to_string(diamonds));
	}
}

void Panel_Piggy_Bank_Tips::Parts(View_Parts& parts)
{
	parts("tipsContent", tipsContent);
	parts("tipsContentText1", tipsContentText1);
	parts("tipsContentText2", tipsContentText2);
	parts.Call("OnClickTips", [this] { OnClickTips(); });
	parts.Call("OnClickCloseTips", [this] { tipsContent->FadeOut(); });
}

void Panel_Piggy_Bank_Tips::OnClickTips() const
{
	const auto& config = Get<Proxy_Piggy_Bank>(Facade::GetInstance()).data.piggyBankConfig;
	// A bank of exactly 60 still counts as small. Without a config the second text is shown.
	const bool isSmall = config && config->totalSize <= largest_small_bank;
	tipsContentText1.SetActive(isSmall);
	tipsContentText2.SetActive(!isSmall);
	tipsContent->FadeIn();
}

void View_Info_Window_Reward::Parts(View_Parts& parts)
{
	parts("description", description);
	parts("amount", amount);
	parts("line", line);
}

void Window_UI_Piggy_Bank_Info::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("chest", chest);
	parts("progressBar", progressBar);
	parts("scrollRect", scrollRect);
	parts("rewardsRoot", rewardsRoot);
	parts("rewardView", rewardView);
}

void Mediator_UI_Piggy_Bank_Info_Window::Show()
{
	const VO_Piggy_Bank_Proxy& bank = Get<Proxy_Piggy_Bank>(facade).data;
	// Must come before SetData and the rows, which use the config without a check.
	if (!bank.piggyBankConfig)
		return Logger_Orvane::LogWarning(
			"[Mediator_UI_Piggy_Bank_Info_Window] No active piggy bank to show info about");
	_window->progressBar->SetData(bank);
	// Only what fills this bank gets a row. Each bank has its own settings.
	std::vector<Food> liked;
	// The unary star binds tighter than .*, so this first follows the config pointer and then
	// picks the member. A bank whose rewardDaily is 0 gets no row for it.
	std::ranges::copy_if(
		menu, std::back_inserter(liked), [&](const Food& food) { return *bank.piggyBankConfig.*food.amount > 0; });
	ShowRows<View_Info_Window_Reward>(
		_window->rewardsRoot, _window->rewardView, liked, [&](const View_Info_Window_Reward& row, const Food& food) {
			row.description.SetText(ToLocalized(food.text));
			row.amount.SetText(Format("+{0}", *bank.piggyBankConfig.*food.amount));
			// Hides the line of the first row. This compares addresses, so food must be the
			// element of liked itself and not a copy.
			row.line.SetActive(&food != liked.data());
		});
	_window->scrollRect->SetNormalizedPosition({0, 1});
	// An empty bank stands still.
	_window->chest.SetSpeed(bank.currentPiggyBankDiamonds > 0 ? 1 : 0);
	Open();
}

void Mediator_UI_Piggy_Bank_Promo_Window::Show()
{
	const auto& bank = Get<Proxy_Piggy_Bank>(facade);
	if (!bank.IsPromoPending())
		return;
	// Recorded by the bank's id at the showing and not at the closing, so leaving the game with
	// the window open still counts as a view.
	Get<Proxy_Player_Playthrough_Progress>(facade).SetPromoWindowViewed(bank.data.piggyBankId);
	Shop_Entries::SetNew(shop_entry, true);
	Open();
}

void Mediator_UI_Piggy_Bank_Promo_Window::Renew()
{
	// Calls the base class directly, so a bank that ends while its promo is open closes the window
	// without the notification that Close sends.
	if (!Get<Proxy_Piggy_Bank>(facade).IsActive())
		Window_Mediator::Close({});
}

void Mediator_UI_Piggy_Bank_Promo_Window::Close(std::function<void()> onComplete)
{
	SendNotification(OnPiggyBankPromoWindowClosed);
	Window_Mediator::Close(std::move(onComplete));
}

void Window_UI_Piggy_Bank_Checkpoint::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("art", art);
	parts("progressBar", progressBar);
	parts("rewardAmount", rewardAmount);
	parts.Call("OnGet", [this] { mediator->OnGet(); });
}

void Mediator_UI_Piggy_Bank_Checkpoint_Window::Show()
{
	const auto& bank = Get<Proxy_Piggy_Bank>(facade);
	const int id = bank.GetAvailableCheckpointId();
	if (id < 0)
		return;
	_window->progressBar->SetData(bank.data);
	// The checkpoint's id is also the index of its reward. With fewer rewards than checkpoints in
	// the config, at() would throw.
	_window->rewardAmount->Show(
		"diamond", std::to_string(bank.data.piggyBankConfig->checkpointRewards.at(std::size_t(id))));
	// Set before the window opens, so the art isn't seen at full size before it starts to grow.
	_window->art.SetScale(0);
	Open([art = _window->art] { ScaleTo(art, 1, art_seconds).Unscaled(); });
}

void Mediator_UI_Piggy_Bank_Checkpoint_Window::Close(std::function<void()> onComplete)
{
	ScaleTo(_window->art, 0, art_seconds).Unscaled();
	Window_Mediator::Close(std::move(onComplete));
}

void Mediator_UI_Piggy_Bank_Checkpoint_Window::OnGet()
{
	// Once the window has closed, the next checkpoint or the offer gets its turn. The callback
	// holds the facade and not this mediator.
	Close([&facade = facade] { ShowPiggyBankCurrentMilestoneIfNeeded(facade); });
	ShowDiamondsOf(facade, &Proxy_Piggy_Bank::ClaimAvailableCheckpointReward);
}

void Window_UI_Piggy_Bank_Buyout::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	// The part is called "message" here, unlike the field.
	parts("message", description);
	parts("diamondsTotal", diamondsTotal);
	parts("bonus", bonus);
	parts("diamondsBonus", diamondsBonus);
	parts("unlockPrice", unlockPrice);
	parts.Call("OnButtonClick", [this] { mediator->OnButtonClick(); });
}

void Mediator_UI_Piggy_Bank_Buyout_Window::Show()
{
	if (!Get<Proxy_Piggy_Bank>(facade).GetOffer())
		return;
	// Renew is what fills sold, so the notification must come after Open, or it would carry an old
	// or empty purchase.
	Open();
	SendNotification(VO_Dravo_Recommendations_Offer_Action::OfferAction,
		VO_Dravo_Recommendations_Offer_Action{sold, ActionType::View});
}

void Mediator_UI_Piggy_Bank_Buyout_Window::Renew()
{
	const auto offer = Get<Proxy_Piggy_Bank>(facade).GetOffer();
	// The offer can end while the window is open; the window then closes.
	if (!offer)
		return Close({});
	// Kept for the button, so that the payment is for the purchase whose bonus and price are on
	// the screen.
	sold = offer->purchase;
	const VO_Piggy_Bank_Proxy& bank = Get<Proxy_Piggy_Bank>(facade).data;
	const bool hasBonus = bank.piggyBankShouldHaveBonus;
	_window->description->ShowKey(hasBonus ? "#piggibank_full_offer" : "#piggibank_full_offer_no_bonus");
	_window->diamondsTotal->Show("diamond", std::to_string(bank.piggyBankConfig->totalSize));
	_window->diamondsBonus->Show("diamond", Format("+{0}", sold.diamonds));
	// The purchase carries just the bonus: a bank of 60 with 10 extra shows 60 and +10. With no
	// extra diamonds this part is hidden.
	_window->bonus.SetActive(sold.diamonds > 0);
	_window->unlockPrice.SetText(Format(ToLocalized("#piggibank_full_unlock", facade),
		Get<Proxy_Rec_Sys_Multiplier>(facade).ApplyMultiplierAndReturnLocalizedPrice(sold.originalSku)));
}

void Mediator_UI_Piggy_Bank_Buyout_Window::OnButtonClick()
{
	// If this check of the displayed bonus fails, no payment starts and the window stays open.
	if (!StillGives(_window->diamondsBonus->amount))
		return;
	Close({});
	SendNotification(Executor_Purchase::InitializePayment, sold);
}

void Window_UI_Piggy_Bank_Final::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts.Call("OnButtonPressed", [this] { mediator->OnButtonPressed(); });
}

void Mediator_UI_Piggy_Bank_Final_Window::Show()
{
	if (Get<Proxy_Piggy_Bank>(facade).IsPiggyBankPurchased())
		Open();
}

void Mediator_UI_Piggy_Bank_Final_Window::OnButtonPressed()
{
	// CanCloseNow refuses the other ways to close, so the window can't go away without this claim.
	Close({});
	ShowDiamondsOf(facade, &Proxy_Piggy_Bank::TryClaimPiggyBankReward);
}
