/*
 * Leads the player to the wheels from the lobby, the shop and a finished purchase, and plays their
 * spins. The mediator asks the proxy for a spin, and by then the prize is already drawn and given;
 * the window only turns the wheel to that sector and shows the prize until it is claimed. From the
 * start of the turn until the claim the mediator keeps the prize in won, and meanwhile Show and
 * Renew leave the window as it is.
 */
#include "events/wheel_window.h"

#include "assets/localization.h"
#include "core/after_lobby.h"
#include "core/time/time_server.h"
#include "lobby/promotions/promotion.h"
#include "platform/scene/touch.h"
#include "shop/offer_action.h"
#include "shop/piggy_bank.h"
#include "shop/purchase_results.h"
#include "shop/shop_places.h"
#include "shop/store_prices.h"
#include "tasks/player_task.h"
#include "wallet/reward_items.h"

#include <cmath>

static const Component_Class<UIWheel> wheelClass;
static const Component_Class<Widget_UI_Wheel> widget;
static const Window_Class<Window_UI_Wheel_Of_Fortune, Mediator_UI_Wheel_Of_Fortune_Window> registered;

namespace
{
// A full circle divided by the eight sectors that IsSound demands of a wheel. Both numbers have to
// change together.
constexpr float sector_angle = 45;
// The wheel pulls back a little, speeds up for one turn and slows down over several.
constexpr double start_seconds = 0.8;
constexpr int turns = 7;
constexpr double turn_seconds = 3.6;
constexpr double prize_seconds = 0.5;
constexpr double widget_turn_seconds = 12;

void OpenShopAtWheel(Facade& facade)
{
	OpenShop(facade, "shop", ShopItemType::WheelOfFortune);
}

const After_Lobby step("wheel_of_fortune", [](Facade& facade, Lobby_Source) -> Task<> {
	Get<Proxy_Wheel_Of_Fortune>(facade).TryActivate();
	co_return;
});

// Waits while a new piggy bank is still to be shown to the player.
const After_Lobby shopStep(
	"wheel_of_fortune_shop",
	[](Facade& facade, Lobby_Source) -> Task<> {
		Get<Proxy_Current_Closable_Window_Stack>(facade).ShowInTurn([&facade] {
			if (Get<Proxy_Wheel_Of_Fortune>(facade).IsAnySpinAvailable())
				OpenShopAtWheel(facade);
		});
		co_return;
	},
	[](const Facade& facade) { return !Get<Proxy_Piggy_Bank>(facade).IsPromoPending(); });

const Promotions icon([](Facade& facade) -> std::vector<Promotion> {
	const auto& wheel = Get<Proxy_Wheel_Of_Fortune>(facade);
	if (!wheel.IsAnySpinAvailable())
		return {};
	return {{.id = "Mediator_UI_Wheel_Of_Fortune_Button",
		.picture = "events/fortune",
		.open = [&facade] { OpenShopAtWheel(facade); },
		.start = wheel.data.nextFreeSpin}};
});

// Unlike the promotion above, the card needs no spin that is ready. It stays while the player
// waits for the next free one.
const Shop_Cards card([](Facade& facade) -> std::vector<Shop_Card> {
	if (!Get<Proxy_Wheel_Of_Fortune>(facade).IsActive())
		return {};
	return {{.id = "wheel_of_fortune",
		.place = Shop_Place::Carousel,
		.section = ShopItemType::WheelOfFortune,
		.view = "UIWheelOfFortuneWidget",
		.open = [&facade](OfferWindow) { OpenWindow<Mediator_UI_Wheel_Of_Fortune_Window>(facade); }}};
});

const Purchase_Result result({.view = "Fortune_UI_Purchase_Completed_Window_Wheel_Of",
	.products = {&wheel_product},
	.showInstead = [](const Executor_Purchase&, Facade& facade) {
		// What was bought is a turn, and its prize is still to be revealed, so the player goes to
		// the wheel.
		OpenWindow<Mediator_UI_Wheel_Of_Fortune_Window>(facade);
	}});
}

void UIWheel::Parts(View_Parts& parts)
{
	parts("spinButton", spinButton);
	parts("spinButtonText", spinButtonText);
	parts("slotsRoot", slotsRoot);
	parts("prizes", prizes);
}

void UIWheel::ShowPrizes(const WofWheel* wheel) const
{
	for (std::size_t i = 0; i < prizes.size(); ++i)
	{
		const bool isThere = wheel && i < wheel->sectors.size();
		prizes[i]->GetNode().SetActive(isThere);
		if (isThere)
			ShowItem(*prizes[i], wheel->sectors[i].prize);
	}
}

Tween UIWheel::TurnTo(int sector, std::function<void()> onStopped) const
{
	// Aims at the middle of the sector: 112.5 degrees for sector 2, where the wheel stops at
	// 2992.5 after all its turns.
	const float goal = (float(sector) + 0.5f) * sector_angle;
	// Drops the full turns of an earlier spin. From 2992.5 the wheel would otherwise pass 3352.5
	// in its first turn and then have to run backwards to 3127.5 for sector 5. From 112.5 it goes
	// to 472.5 and on to 3127.5.
	const float start = std::fmod(slotsRoot.Rotation(), 360.f);
	slotsRoot.SetRotation(start);
	return Sequence(slotsRoot)
		.Append(SpinTo(slotsRoot, start + 360, start_seconds).SetEase(Ease::in_back))
		.Append(SpinTo(slotsRoot, goal + 360 * (turns + 1), turn_seconds).SetEase(Ease::out_cubic))
		.OnComplete(std::move(onStopped));
}

void Window_UI_Wheel_Of_Fortune::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("freeWheel", freeWheel);
	parts("paidWheel", paidWheel);
	parts("timerRibbon", timerRibbon);
	parts("countdown", countdown);
	parts("stage", stage);
	parts("rewardGroup", rewardGroup);
	parts("pages", pages);
	parts("dots", dots);
	parts("prize", prize);
	parts("claimButton", claimButton);
	parts.Call("OnFreeSpin", [this] { mediator->OnFreeSpin(); });
	parts.Call("OnPaidSpin", [this] { mediator->OnPaidSpin(); });
	parts.Call("OnClaim", [this] { mediator->OnClaim(); });
}

void Window_UI_Wheel_Of_Fortune::Update()
{
	const int page = pages->targetPanelId();
	// Reports a page once when it changes. ShowPage sets shownPage to -1, so the page is reported
	// again after a refresh even if it is the same. Without a mediator the page isn't stored, so
	// the report is made later.
	if (mediator && std::exchange(shownPage, page) != page)
		mediator->OnPageShown(Page(page));

	// Locked pages shake instead of following the finger.
	const bool isPulled = !dots.IsActive() && pages->GetNode().GetDown<Scroll_View>(true)->IsDragging();
	// Only the first frame of a drag starts a shake. Hidden dots serve as the sign that the pages
	// are locked.
	if (!std::exchange(wasPulled, isPulled) && isPulled)
	{
		CompleteTweens(pages->GetNode());
		ShakePosition(pages->GetNode(), {40, 0}, 0.5, {.randomness = 0});
	}
}

void Window_UI_Wheel_Of_Fortune::ShowPage(Page page, bool isLocked)
{
	pages->MoveToPanel(page, !GetNode().IsActive());
	pages->GetNode().GetDown<Scroll_View>(true)->horizontal = !isLocked;
	dots.SetActive(!isLocked);
	shownPage = -1;
}

void Window_UI_Wheel_Of_Fortune::ShowPrize(const VO_Purchase_Item& won) const
{
	ShowItem(*prize, won);
	rewardGroup.SetActive(true);
	rewardGroup.SetAlpha(0);
	// The button takes no touches until the prize has fully appeared.
	claimButton.SetBlocksTouches(false);
	prize->GetNode().SetScale(0.4f);
	Sequence(rewardGroup)
		.Append(FadeTo(rewardGroup, 1, prize_seconds))
		.Join(ScaleTo(prize->GetNode(), 1, prize_seconds).SetEase(Ease::out_back))
		.OnComplete([button = claimButton] { button.SetBlocksTouches(true); });
}

void Mediator_UI_Wheel_Of_Fortune_Window::Show()
{
	if (!Get<Proxy_Wheel_Of_Fortune>(facade).IsActive() || won)
		return;
	Refresh();
	if (!_window->GetNode().IsActive())
		Open();
}

void Mediator_UI_Wheel_Of_Fortune_Window::Renew()
{
	// While the wheel turns, it must not change.
	if (won)
		return;
	RefreshFreeSpin();
	RefreshPaidSpin();
}

void Mediator_UI_Wheel_Of_Fortune_Window::Close(std::function<void()> onComplete)
{
	// The lobby may be taken down while the wheel turns.
	turning.Kill();
	// Only after the tween has been stopped, since its callback reads won. The player keeps the
	// prize, which the proxy gave before the wheel began to turn.
	won.reset();
	Screen_Mediator::Close(std::move(onComplete));
}

void Mediator_UI_Wheel_Of_Fortune_Window::Refresh()
{
	const auto& wheel = Get<Proxy_Wheel_Of_Fortune>(facade);
	if (!wheel.IsActive())
		return Close({});
	_window->stage.SetInteractable(true);
	_window->rewardGroup.SetActive(false);
	Renew();
	// A bought spin locks the paid page until it is used. Without one, a player who has yet to
	// make a free spin is locked on the free page. Later he can swipe, and the window opens on the
	// free page when that spin is ready, otherwise on the paid one.
	const bool hasBought = wheel.IsPaidSpinAvailable();
	_window->ShowPage(hasBought || !wheel.IsFreeSpinAvailable() ? Window_UI_Wheel_Of_Fortune::paid_page
																: Window_UI_Wheel_Of_Fortune::free_page,
		hasBought || !wheel.IsPaidWheelUnlocked());
}

void Mediator_UI_Wheel_Of_Fortune_Window::RefreshFreeSpin()
{
	const auto& wheel = Get<Proxy_Wheel_Of_Fortune>(facade);
	const bool isAvailable = wheel.IsFreeSpinAvailable();
	// When the wheel has gone and only a bought spin is left, there is nothing to wait for.
	const bool isWaiting = !isAvailable && wheel.GetFreeWheel();
	_window->freeWheel->ShowPrizes(wheel.GetFreeWheel());
	_window->freeWheel->spinButton.SetInteractable(isAvailable);
	_window->freeWheel->spinButtonText.SetText(ToLocalized("#wheel_spin_btn"));
	_window->timerRibbon.SetActive(isWaiting);
	// When the time is up this method runs again, which hides the ribbon and enables the button
	// while the window stays open.
	_window->countdown->Start(isWaiting ? Date(wheel.data.nextFreeSpin) : Date(), [this] { RefreshFreeSpin(); });
}

void Mediator_UI_Wheel_Of_Fortune_Window::RefreshPaidSpin() const
{
	const auto& wheel = Get<Proxy_Wheel_Of_Fortune>(facade);
	const auto offer = wheel.GetOffer();
	const bool hasBought = wheel.IsPaidSpinAvailable();
	_window->paidWheel->ShowPrizes(wheel.GetPaidWheel());
	_window->paidWheel->spinButton.SetActive(hasBought || offer);
	// Comes before the offer, because there can be an offer while a bought spin waits. With
	// neither, the button is hidden.
	if (hasBought)
		_window->paidWheel->spinButtonText.SetText(ToLocalized("#wheel_spin_btn"));
	else if (offer)
		_window->paidWheel->spinButtonText.SetText(Format(ToLocalized("#wheel_spin_for_price"),
			Get<Proxy_Rec_Sys_Multiplier>(facade).ApplyMultiplierAndReturnLocalizedPrice(offer->purchase.originalSku)));
}

void Mediator_UI_Wheel_Of_Fortune_Window::OnPageShown(Window_UI_Wheel_Of_Fortune::Page page) const
{
	const auto& wheel = Get<Proxy_Wheel_Of_Fortune>(facade);
	if (const auto offer = wheel.GetOffer();
		offer && page == Window_UI_Wheel_Of_Fortune::paid_page && !wheel.IsPaidSpinAvailable())
		SendNotification(VO_Dravo_Recommendations_Offer_Action::OfferAction,
			VO_Dravo_Recommendations_Offer_Action{offer->purchase, ActionType::View});
}

void Mediator_UI_Wheel_Of_Fortune_Window::OnFreeSpin()
{
	Turn(_window->freeWheel, Get<Proxy_Wheel_Of_Fortune>(facade).SpinTheFreeWheelOfFortune());
}

void Mediator_UI_Wheel_Of_Fortune_Window::OnPaidSpin()
{
	auto& wheel = Get<Proxy_Wheel_Of_Fortune>(facade);
	// A waiting spin is used up before another is sold. After a payment the player presses the
	// same button again to turn the wheel.
	if (wheel.IsPaidSpinAvailable())
		Turn(_window->paidWheel, wheel.SpinThePaidWheelOfFortune());
	else if (const auto offer = wheel.GetOffer())
		SendNotification(Executor_Purchase::InitializePayment, offer->purchase);
}

void Mediator_UI_Wheel_Of_Fortune_Window::Turn(const Ref<UIWheel>& wheel, const std::optional<Spin>& spin)
{
	if (!spin)
		return Refresh();
	// Set before the turn starts, because it holds back Renew and the callback reads it. The stage
	// is then disabled so that no second spin can be started meanwhile.
	won = spin->prize;
	_window->stage.SetInteractable(false);
	turning = wheel->TurnTo(spin->sector, [this] { _window->ShowPrize(*won); });
}

void Mediator_UI_Wheel_Of_Fortune_Window::OnClaim()
{
	if (!won)
		return;
	// Empties won at once, so a second press does nothing and the Refresh after the fade can
	// redraw the wheels.
	Forget(ShowTaskRewards({*std::exchange(won, std::nullopt)}, {}, facade));
	// By then the window that hands over the prize hides how the wheels change places.
	FadeTo(_window->rewardGroup, 0, prize_seconds).OnComplete([this] { Refresh(); });
}

void Widget_UI_Wheel::Enabled()
{
	// Moves the pivot to the middle, so that the wheel turns about it, but leaves the picture where it is.
	const Vec2 toMiddle = (Vec2{0.5f, 0.5f} - roulette.Pivot()) * roulette.Size();
	// With the pivot at a corner (0, 0) and a size of 200 by 200, the position moves by (100,
	// 100). When the widget is enabled again the pivot is already in the middle and the shift is
	// zero.
	roulette.SetPivot({0.5f, 0.5f});
	roulette.SetAnchoredPosition(roulette.AnchoredPosition() + toMiddle);
	const auto* wheel = Find<Proxy_Wheel_Of_Fortune>(Facade::GetInstance());
	// A full turn ends where it began, so at an even speed the loops join without a jump.
	if (wheel && wheel->IsFreeSpinAvailable())
		turning = TurnBy(roulette, -360, widget_turn_seconds).SetEase(Ease::linear).Loops(-1);
}

void Widget_UI_Wheel::Update()
{
	if (IsPlayerThere())
		turning.Play();
	else
		turning.Pause();
}

void Widget_UI_Wheel::Disabled()
{
	// The turn repeats without end, and Enabled starts a new one each time a free spin is ready,
	// so the old one has to stop here.
	KillTweens(roulette);
}
