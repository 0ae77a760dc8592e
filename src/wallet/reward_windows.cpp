/*
 * Opens the window in which a reward animation plays and closes it when the animation ends.
 * Command_Show_Reward_Animation and ShowReward() both get the mediator from LoadRewardWindow() and
 * call its Show(); the end of the animation calls Close(). In between, the window's own counter
 * stands in for the top menu's. _barCounter and _onFinished hold what must still be restored and
 * called, and each is emptied when that happens.
 */
#include "wallet/reward_windows.h"

#include "core/logger.h"
#include "core/made_at_start.h"
#include "ui/window/common_canvas.h"
#include "wallet/top_menu.h"
#include "wallet/wallet.h"

static const Component_Class<Window_UI_Reward_Animation> registered;
static const Made_At_Start<Command_Show_Reward_Animation> showReward;

namespace
{
// GetMediator() searches the table by view and LoadRewardWindow() by currency, so both must be
// unique in it.
struct Reward_Window
{
	Currency currency;
	const char* mediator;
	const char* view;
};

constexpr Reward_Window windows[] = {
	{Currency::Diamonds, "Mediator_UI_Diamonds_Reward_Animation_Window", "Window_UI_Diamonds_Reward_Animation"},
	{Currency::Keys, "Mediator_UI_Keys_Reward_Animation_Window", "Window_UI_Keys_Reward_Animation"},
	{Currency::Token, "Mediator_UI_Token_Reward_Animation_Window", "Window_UI_Token_Reward_Animation"},
	{Currency::Flowers, "Mediator_UI_Flowers_Reward_Animation_Window", "Window_UI_Flowers_Reward_Animation"},
	{Currency::quantaofuzhuang_piao, "Mediator_UI_Outfit_Tickets_Reward_Animation_Window",
		"Window_UI_Outfit_Tickets_Reward_Animation"},
	{Currency::lifa_piao, "Mediator_UI_Haircut_Tickets_Reward_Animation_Window",
		"Window_UI_Haircut_Tickets_Reward_Animation"},
	{Currency::xuanze_piao, "Mediator_UI_Choice_Tickets_Reward_Animation_Window",
		"Window_UI_Choice_Tickets_Reward_Animation"},
};

// Null when the player sees no top menu with this counter.
Ref<Currency_Chip> FindBarCounter(Currency currency, const Mediator_UI_Window& reward, const Facade& facade)
{
	// ITopMenu::Current() asks for this mediator first, even in a chapter, so it must be
	// registered.
	if (!facade.HasMediator(Mediator_Top_Menu_Panel::Name))
		return {};
	const auto counter = ITopMenu::Current(facade).GetCounter(currency);
	const bool isSeen = counter && counter->GetNode().IsActiveInTree() && counter->GetNode().Alpha() > 0 &&
						!Get<Mediator_Common_Canvas>(facade).IsCovered(counter->GetNode(), reward);
	return isSeen ? counter : Ref<Currency_Chip>();
}
}

Currency CurrencyOf(RewardType type)
{
	// The type is the index, so the order must follow RewardType. None gives Undefined, for which
	// LoadRewardWindow() finds no window.
	constexpr Currency currencies[] = {Currency::Undefined, Currency::Diamonds, Currency::Keys,
		Currency::quantaofuzhuang_piao, Currency::lifa_piao, Currency::xuanze_piao, Currency::Token, Currency::Flowers};
	return currencies[int(type)];
}

void Window_UI_Reward_Animation::Parts(View_Parts& parts)
{
	UIWindow::Parts(parts);
	rewardAnimation = GetNode().Get<Animation_Reward>();
}

std::shared_ptr<Mediator> Window_UI_Reward_Animation::GetMediator(Facade& facade)
{
	// Each view that carries this class must have a row in the table.
	const auto* window = std::ranges::find(windows, OriginOf(GetNode()).view, &Reward_Window::view);
	return std::make_shared<Mediator_UI_Reward_Animation_Window>(window->mediator, window->currency, *this, facade);
}

void Mediator_UI_Reward_Animation_Window::Show(int oldValue, int newValue, std::function<void()> onFinished)
{
	// The animation drops its old callback when it starts anew, so the replaced reward's
	// onFinished is kept here. It runs last, when the new reward is fully set up, because it may
	// itself call Show() or Close().
	const auto earlier = std::exchange(_onFinished, std::move(onFinished));
	Get<Proxy_Current_Closable_Window_Stack>(facade).AddWindowToStack(*this);
	window->GetNode().SetActive(true);
	window->GetNode().MoveToFront();
	// Must come before the animation's Show(), which reads the counter's place for the flight and
	// uses the veil only when there is no bar counter.
	CoverBarCounter();
	window->rewardAnimation->Show(oldValue, newValue, [this] { Close({}); });
	if (earlier)
		earlier();
}

void Mediator_UI_Reward_Animation_Window::SetStartPositions(const Ref<Holder_Reward_UI>& startPositions) const
{
	window->rewardAnimation->SetStartPositions(startPositions);
}

void Mediator_UI_Reward_Animation_Window::Close(std::function<void()> onComplete)
{
	LeaveStack();
	// Stops the sequence when the window closes early, so that its end doesn't call Close() a
	// second time.
	window->rewardAnimation->Abort();
	// Otherwise the next reward would start from this one's place if it sets none of its own.
	window->rewardAnimation->SetStartPositions({});
	window->GetNode().SetActive(false);
	UncoverBarCounter();
	// Both functions are taken out before either runs. A callback that shows the next reward can
	// therefore set a new _onFinished, which this loop leaves alone.
	for (const auto& call : {std::exchange(_onFinished, {}), std::move(onComplete)})
		if (call)
			call();
}

void Mediator_UI_Reward_Animation_Window::CoverBarCounter()
{
	// A counter that is still hidden has alpha 0, and FindBarCounter() would take it for unseen.
	UncoverBarCounter();
	_barCounter = FindBarCounter(currency, *this, facade);
	window->rewardAnimation->SetBarCounter(_barCounter ? _barCounter->GetNode() : Node());
	const Node& own = GetCounter().GetNode();
	// Undoes the shift of the last run, so that shifts don't add up.
	own.SetAnchoredPosition({});
	if (!_barCounter)
		return;
	// Lines up the icons, not the nodes. With the bar's icon at (900, 40) and the own one at (860,
	// 50), the node moves by (40, -10).
	const Vec2 way = _barCounter->icon.WorldPosition() - GetCounter().icon.WorldPosition();
	own.SetWorldPosition(own.WorldPosition() + way);
	_barCounter->GetNode().SetAlpha(0);
}

void Mediator_UI_Reward_Animation_Window::UncoverBarCounter()
{
	// Sets full alpha at once, as an early close can cut off the fade that brings the counter
	// back.
	if (_barCounter)
		_barCounter->GetNode().SetAlpha(1);
	_barCounter = {};
}

Mediator_UI_Reward_Animation_Window* LoadRewardWindow(Currency currency, Facade& facade)
{
	const auto* window = std::ranges::find(windows, currency, &Reward_Window::currency);
	if (window == std::end(windows))
		return nullptr;
	return dynamic_cast<Mediator_UI_Reward_Animation_Window*>(
		LoadAndRegisterWindowIfNotPresent(facade, {window->view}, window->mediator, false));
}

Task<> ShowReward(Currency currency, int before, Ref<Holder_Reward_UI> seenAt, Facade& facade)
{
	auto* window = LoadRewardWindow(currency, facade);
	if (!window)
		co_return;
	const Completion shown;
	window->SetStartPositions(seenAt);
	// The wallet is read here, so the reward must already be in it. The task can't wait forever,
	// because the mediator runs this callback even when the window closes early.
	window->Show(before, Get<Proxy_Player_Monetary_Data>(facade).GetCurrencyAmount(currency), [shown] { shown.Set(); });
	co_await shown.Result();
}

void Command_Show_Reward_Animation::Execute(const Config_Reward_Animation& config)
{
	if (auto* window = LoadRewardWindow(CurrencyOf(config.type), facade))
		return window->Show(config.from, config.to, config.onFinished);
	// onFinished still runs after the error, so that a caller who waits for it can go on.
	Logger_Orvane::LogError("Unknown config type", "Command_Show_Reward_Animation");
	if (config.onFinished)
		config.onFinished();
}
