/*
 * Shows what the player has bought or been given, and calls back once the window is gone. Show
 * puts the window on the stack and fades it in; Close first lets Leave play its animation, then
 * fades out, cleans up with HasGone, leaves the stack and runs the callbacks. The window for lists
 * adds a flight of icons to its own counters in Leave, and hides the top menu until HasGone. Both
 * mediators are kept and shown again, so each showing has to undo what the last one left behind.
 */
#include "shop/result_windows.h"

#include "core/app/game_state.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "platform/app/device.h"
#include "platform/data/text.h"
#include "shop/member_windows.h"
#include "sound/game_sounds.h"
#include "ui/effects/interface_helpers.h"
#include "ui/widgets/list_rows.h"
#include "ui/window/settings_window.h"
#include "wallet/book_passes.h"
#include "wallet/event_tickets.h"
#include "wallet/key_timer.h"
#include "wallet/reward_items.h"
#include "wallet/top_menu.h"

#include <cmath>
#include <numbers>

static const Component_Class<Window_UI_Purchase_Completed_Unique_Item> single;
static const Component_Class<Items_UI_Purchase_Completed_Window_With> list;

class Command_Show_Given_Items : public Command<Given_Items>
{
public:
	explicit Command_Show_Given_Items(Facade& facade) : Command(Given_Items::Show, facade) {}

	void Execute(const Given_Items& given) override
	{
		// Null if the view can't be loaded or is no window for lists. Then onClose runs at once,
		// so that whoever waits for it can go on.
		auto* window =
			dynamic_cast<Mediator_UI_Purchase_Completed_With_Items_Window*>(LoadResultWindow(given.view, facade));
		if (window)
			window->ShowWithItems(given.items, Result_State::Free, given.onClose);
		else if (given.onClose)
			given.onClose();
	}
};
static const Made_At_Start<Command_Show_Given_Items> showGiven;

namespace
{
using Type = VO_Purchase_Item::Type;

// In seconds after the window was closed: when the receipt has faded, and when the things stand out and take off.
constexpr double faded = 0.25;
constexpr double stand_out = 0.75;
// This is 2.35 seconds. With flight_time the icons arrive at 3.05 and have faded by 3.75.
constexpr double take_off = stand_out + 1.6;
constexpr double flight_time = 0.7;
constexpr int flock = 8;
}

void Window_UI_Purchase_Completed_Unique_Item::Parts(View_Parts& parts)
{
	UIWindow::Parts(parts);
	parts.Optional("success", success);
	parts.Optional("fail", fail);
	parts.Optional("given", given);
	parts.Optional("couponAnimation", couponAnimation);
	parts.Call("OnButtonClick", [this] { mediator->Close({}); });
	// Only the view of a membership has this button.
	parts.Call("OnTermsPressed", [] { OpenWindow<Mediator_UI_Subscription_Terms>(Facade::GetInstance()); });
}

std::shared_ptr<Mediator> Window_UI_Purchase_Completed_Unique_Item::GetMediator(Facade& facade)
{
	// Made once and then reused, so that an earlier onClose and the state of a running animation
	// aren't lost when the window is shown again.
	if (!mediator)
		mediator = std::make_shared<Mediator_UI_Purchase_Completed_Window>(OriginOf(GetNode()).view, *this, facade);
	return mediator;
}

void Window_UI_Purchase_Completed_Unique_Item::ShowState(Result_State state) const
{
	for (const Node& node : success)
		node.SetActive(state == Result_State::Success);
	for (const Node& node : fail)
		node.SetActive(state == Result_State::Fail);
	// For Free, neither the parts of a success nor those of a failure are shown, only these.
	for (const Node& node : given)
		node.SetActive(state != Result_State::Fail);
}

void Mediator_UI_Purchase_Completed_Window::Show(Result_State state, std::function<void()> onClose)
{
	// If the window still shows an earlier result, whoever waits for that to close needn't wait any longer.
	const auto earlier = std::exchange(_onClose, std::move(onClose));
	window->ShowState(state);
	Get<Proxy_Current_Closable_Window_Stack>(facade).AddWindowToStack(*this);
	// Until the fade ends, Close does no more than call Hurry, so a tap can't start a fade-out in
	// the middle of the fade-in.
	isMoving = true;
	window->closableWindow->FadeIn([this] {
		// Must come before the Close below, which would otherwise take the window for a moving one
		// and only hurry it.
		isMoving = false;
		// The lobby may have been taken down meanwhile.
		if (!Get<Proxy_Current_Closable_Window_Stack>(facade).ContainsWindow(*this))
			Close({});
	});
	window->MoveToFront();
	// Runs last, when the new callback is stored and the window is on the stack, because the
	// earlier caller may itself open or close windows.
	if (earlier)
		earlier();
}

void Mediator_UI_Purchase_Completed_Window::Close(std::function<void()> onComplete)
{
	// Tests and sets the flag in one step. A second call during the closing only hurries the
	// first, and its own onComplete isn't kept.
	if (std::exchange(isMoving, true))
		return Hurry();
	Leave([this, onComplete = std::move(onComplete)] {
		window->closableWindow->FadeOut(false, [this, onComplete] {
			isMoving = false;
			HasGone();
			LeaveStack();
			// Both functions are put into the list before the first one runs. If onComplete shows
			// this window again, the new _onClose is therefore not run here. The exchange leaves
			// _onClose empty, so OnRemove can't run it a second time.
			for (const auto& call : {onComplete, std::exchange(_onClose, {})})
				if (call)
					call();
		});
	});
}

void Mediator_UI_Purchase_Completed_Window::Leave(std::function<void()> onLeft)
{
	// With a coupon, the fade-out waits until its flight calls onLeft.
	if (window->couponAnimation)
		window->couponAnimation->FlyToIcon(std::move(onLeft));
	else
		onLeft();
}

// Covers a window that is taken away without Close, or in the middle of it. After a finished
// Close, _onClose is empty and only the cleaning up is repeated, so HasGone must bear being called
// twice.
void Mediator_UI_Purchase_Completed_Window::OnRemove()
{
	HasGone();
	LeaveStack();
	View_Mediator::OnRemove();
	if (const auto call = std::exchange(_onClose, {}))
		call();
}

Mediator_UI_Purchase_Completed_Window* LoadResultWindow(const char* view, Facade& facade)
{
	// The cast also gives null for a window of another kind.
	return dynamic_cast<Mediator_UI_Purchase_Completed_Window*>(
		LoadAndRegisterWindowIfNotPresent(facade, {view}, view, false));
}

void Items_UI_Purchase_Completed_Window_With::Parts(View_Parts& parts)
{
	Window_UI_Purchase_Completed_Unique_Item::Parts(parts);
	parts("verticalLayout", verticalLayout);
	parts("itemTemplate", itemTemplate);
	parts("flight", flight);
	parts("topVeil", topVeil);
	parts("flyingIcon", flyingIcon);
	parts("diamondsCounter", diamonds);
	parts("keysCounter", keys);
	parts("flowersCounter", flowers);
	parts("ticketsCounter", tickets);
	parts("hourPassCounter", hourPasses);
}

std::shared_ptr<Mediator> Items_UI_Purchase_Completed_Window_With::GetMediator(Facade& facade)
{
	if (!mediator)
		mediator =
			std::make_shared<Mediator_UI_Purchase_Completed_With_Items_Window>(OriginOf(GetNode()).view, *this, facade);
	return mediator;
}

// The view is kept a second time under its own type, because the base class knows it only as a
// window for a single thing.
Mediator_UI_Purchase_Completed_With_Items_Window::Mediator_UI_Purchase_Completed_With_Items_Window(
	std::string name, Items_UI_Purchase_Completed_Window_With& view, Facade& facade)
	: Mediator_UI_Purchase_Completed_Window(std::move(name), view, facade),
	  view(&view),
	  icons(view.flyingIcon, view.flight, 0)
{}

void Mediator_UI_Purchase_Completed_With_Items_Window::ShowWithItems(
	const std::vector<VO_Purchase_Item>& items, Result_State state, std::function<void()> onClose)
{
	// One to six items pass. For none or for seven, onClose still runs, so the caller isn't left
	// waiting.
	if (items.empty() || items.size() > SupportedElementsNum)
	{
		Logger_Orvane::LogError(
			Format("Incorrect displayed items ({0}). Purchase state window will not be shown.", items.size()));
		if (onClose)
			onClose();
		return;
	}
	// Ends the flight of an earlier showing and takes its icons back before the rows are replaced.
	// It may also bring the top menu back, which is why ShowBar has to come after it.
	HasGone();
	isFailed = state == Result_State::Fail;
	rows.clear();
	ShowRows<Reward_Row>(
		view->verticalLayout, view->itemTemplate, items, [this](Reward_Row& row, const VO_Purchase_Item& item) {
			row.Show(DrawingOf(item.type), NameOf(item.type), Format("×{0}", item.amount));
			rows.push_back({item, Ref<Reward_Row>(&row)});
		});
	// Needs the new rows and isFailed, so it can't move further up.
	PrepareCounters();
	const auto* bar = Find<Mediator_Top_Menu_Panel>(facade);
	view->topVeil.SetActive(!isFailed && !(bar && bar->IsInSight(*this)));
	// In the closet, a head begins where the titles of other windows end.
	const auto* game = Find<Proxy_Current_Game_State>(facade);
	view->topVeil.SetAnchoredPosition({0, game && game->IsChapter() ? 200.f : 120.f});
	// After a failure the counters of the receipt are hidden, so the top menu stays visible.
	ShowBar(isFailed);
	Show(state, std::move(onClose));
}

Ref<Counter_Top_Menu> Mediator_UI_Purchase_Completed_With_Items_Window::CounterOf(Type type) const
{
	// The three kinds of tickets share one counter. A type without a counter, such as Token, gives
	// an empty reference, and Fly then lets its icon fade where it is.
	switch (type)
	{
	case Type::Diamonds:
		return view->diamonds;
	case Type::Keys:
		return view->keys;
	case Type::Flowers:
		return view->flowers;
	case Type::HourPass:
		return view->hourPasses;
	case Type::quantaofuzhuang_piaos:
	case Type::lifa_piaos:
	case Type::xuanze_piaos:
		return view->tickets;
	default:
		return {};
	}
}

// The player has the items already: the counters begin with what he had before.
void Mediator_UI_Purchase_Completed_With_Items_Window::PrepareCounters()
{
	const auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	counts = {{.counter = view->diamonds, .end = wallet.totalDiamonds()}, {.counter = view->keys, .end = wallet.keys()},
		{.counter = view->flowers, .end = wallet.flowers()},
		{.counter = view->tickets, .end = Get<Proxy_Event_Ticket>(facade).GetTicketsAmount()},
		{.counter = view->hourPasses, .end = Get<Proxy_Book_Passes_Storage>(facade).GetNotActiveHourPassesAmount()}};
	for (Count& count : counts)
	{
		// Rows with the same counter add up: two haircut tickets and one outfit ticket make 3.
		for (const Row& row : rows)
			if (CounterOf(row.item.type) == count.counter)
				count.added += row.item.amount;
		// Diamonds, keys and flowers are shown after every gain, tickets also if the player merely
		// has some, and hour passes only if this receipt brings them.
		const bool isAlwaysSeen = count.counter != view->tickets && count.counter != view->hourPasses;
		const bool isSeen = isAlwaysSeen || count.added > 0 || (count.counter == view->tickets && count.end > 0);
		count.counter->GetNode().SetActive(isSeen && !isFailed);
		// With 150 diamonds in the wallet, 50 of them from this receipt, the text begins at 100,
		// and CountUp later takes it to 150.
		count.counter->amount.SetText(std::to_string(std::max(count.end - count.added, 0)));
		// It may still sparkle for an earlier receipt.
		count.counter->particles.Stop();
	}
}

void Mediator_UI_Purchase_Completed_With_Items_Window::ShowBar(bool isShown) const
{
	const auto show = [isShown](const Node& bar) {
		// A fade that is still running would otherwise go on changing the alpha set below.
		KillTweens(bar);
		bar.SetInteractable(isShown);
		if (isShown)
			FadeTo(bar, 1, Settings_Settings_Window::Shared().fadeDuration).Unscaled();
		else
			bar.SetAlpha(0);
	};
	// A chapter has a top menu of its own.
	for (const auto& menu : SceneRoot().GetAllDown<Panel_Sliding_Menu>(true))
		show(menu->GetNode());
	for (const auto& timer : SceneRoot().GetAllDown<Panel_Key_Restoration_Timer>(true))
		show(timer->GetNode());
}

void Mediator_UI_Purchase_Completed_With_Items_Window::Leave(std::function<void()> onLeft)
{
	// Nothing was gained, so nothing flies and the window may fade at once.
	if (isFailed)
		return onLeft();
	SendNotification(Given_Items::Collected);
	sequence = Sequence(view->GetNode());
	sequence.Unscaled();
	// Fades everything beside the flying icons. Their own parent is left out, or they would vanish
	// with the rest.
	for (const Node& part : view->flight.Parent().Children())
		if (part != view->flight)
			sequence.Insert(0, FadeTo(part, 0, faded));
	// The player may go on meanwhile.
	sequence.Insert(0, FadeTo(Image(view->shade), 0, faded)).InsertCall(faded, [this] {
		view->GetNode().SetBlocksTouches(false);
	});
	for (const Row& row : rows)
		Fly(row);
	for (const Count& count : counts)
		if (count.added > 0)
			CountUp(count);
	// The wait is appended, so it follows the last fade of the icons. Since onLeft hangs on the
	// end of the sequence, a second tap, which completes it through Hurry, also lets the window
	// finish closing.
	sequence.AppendWait(flight_time).OnComplete(std::move(onLeft));
}

void Mediator_UI_Purchase_Completed_With_Items_Window::Fly(const Row& row)
{
	const Ref<Counter_Top_Menu> counter = CounterOf(row.item.type);
	// Eight icons for a type with a counter, one for a type without.
	for (int i = 0; i < (counter ? flock : 1); ++i)
	{
		const Image icon = icons.GetFirstAvailable();
		const Node glow = icon.Child(0);
		icon.SetPicture(row.row->icon.GetPicture());
		icon.SetWorldPosition(MiddleOf(row.row->icon));
		// The icons come from a pool and may still have the size and alpha in which their last
		// flight ended.
		icon.SetScale(1);
		// All icons of a flock lie on the same spot, so only the first is visible until FlyOne
		// shows the others at the take-off.
		icon.SetAlpha(i == 0 ? 1 : 0);
		glow.SetAlpha(0);
		if (!counter)
		{
			sequence.Insert(stand_out, FadeTo(Node(icon), 0, flight_time));
			continue;
		}
		sequence.Insert(stand_out, ScaleTo(icon, 2, 0.25)).Insert(stand_out, FadeTo(glow, 1, 0.25));
		// The glow is gone exactly when the icon takes off.
		sequence.Insert(take_off - 0.1, FadeTo(glow, 0, 0.1));
		// Spreads the flock evenly: the first icon gets 1, the fourth 1 - 3/7, or about 0.57, and
		// the eighth 0. Without the cast, the division of integers would give 0 for all but the
		// last.
		FlyOne(icon, counter, 1 - float(i) / (flock - 1));
	}
}

// The icon drops away from the counter before it flies there: farthest when part is 1, not at all when it is 0.
void Mediator_UI_Purchase_Completed_With_Items_Window::FlyOne(
	const Image& icon, const Ref<Counter_Top_Menu>& counter, float part)
{
	const Vec2 aside{device::Random(-50.f, 50.f), device::Random(-320.f, -280.f)};
	// Runs when the flight starts, not when the sequence is built, so the start position is read
	// at that moment.
	const auto fly = [icon, counter, aside, part]() -> Tween::Motion {
		icon.SetAlpha(1);
		return [=, from = icon.WorldPosition()](float progress, const Easing&) {
			// The square makes the icon start slowly: after half the time it has covered a quarter
			// of the way. The sine is 1 at that point, so the drop is deepest, about 300 for the
			// first icon, and 0 at the end, so the icon lands on the counter. The target is read
			// anew at each step.
			const Vec2 onTheWay = Mix(from, MiddleOf(counter->icon), progress * progress);
			icon.SetWorldPosition(onTheWay + aside * (part * std::sin(progress * std::numbers::pi_v<float>)));
			icon.SetScale(Mix(1.5f, 0.4f, progress));
		};
	};
	sequence.Insert(take_off, Tween(icon, flight_time, fly))
		.InsertCall(take_off + flight_time, [this] { SendNotification(Mediator_AudioClip::RewardFlyFinishAudio); })
		.Insert(take_off + flight_time, FadeTo(Node(icon), 0, flight_time));
}

void Mediator_UI_Purchase_Completed_With_Items_Window::CountUp(const Count& count)
{
	// The number starts with the take-off and doesn't wait for the icons: it runs from 2.35 to 2.6
	// seconds, while they land at 3.05. OnCountFinish is called at its start.
	const auto& counter = count.counter;
	sequence.InsertCall(take_off, [counter] { counter->OnCountFinish(); })
		.Insert(take_off, ScaleTo(counter->icon, 1.5, 0.09))
		.Insert(take_off + 0.09, ScaleTo(counter->icon, 1, 1))
		.Insert(take_off, TweenTo(
							  counter->GetNode(), [before = float(count.end - count.added)] { return before; },
							  [counter](float shown) { counter->amount.SetText(std::to_string(std::lrint(shown))); },
							  float(count.end), 0.25)
							  .SetEase(Ease::linear));
}

void Mediator_UI_Purchase_Completed_With_Items_Window::HasGone()
{
	// Comes before the icons are released, or the tweens would go on moving icons that are back in
	// the pool.
	sequence.Kill();
	// Another receipt may have come meanwhile, with counters of its own.
	ShowBar(!Get<Proxy_Current_Closable_Window_Stack>(facade).HasWindow([this](const Mediator_UI_Window& window) {
		// This window may still be on the stack, because LeaveStack comes later, so it mustn't
		// count itself. A failed receipt doesn't count either, as it has no counters in the menu's
		// place.
		const auto* other = dynamic_cast<const Mediator_UI_Purchase_Completed_With_Items_Window*>(&window);
		return other && other != this && !other->isFailed;
	}));
	icons.ReleaseAll();
	// When the mediator is removed, the view may be gone already.
	if (!view)
		return;
	// Undoes what Leave did to the view, or the next receipt would let touches through and have
	// invisible parts.
	view->GetNode().SetBlocksTouches(true);
	for (const Node& part : view->flight.Parent().Children())
		part.SetAlpha(1);
}
