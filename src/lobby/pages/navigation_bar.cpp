/*
 * Turns taps into changes of tab and keeps the lights, badges and sales tag of the bar current. A
 * tap passes from OnTabClicked to LeadTo and on to OnTabChanged, which loads the tab's window,
 * opens it, closes the others and moves the light. While isFinishOpenShop is false, a change is
 * only kept in nextState, and SetIsFinishOpenShop(true) carries it out. The badges draw on models
 * that implement Navigation_Number and are worked out anew on notifications and after a change of
 * tab.
 */
#include "lobby/pages/navigation_bar.h"

#include "assets/localization.h"
#include "books/server_state.h"
#include "core/time/main_loop.h"
#include "lobby/pages/book_shelf.h"
#include "lobby/pages/lobby_window.h"
#include "lobby/pages/shop_window.h"
#include "platform/data/text.h"
#include "settings/settings_page.h"
#include "shop/currency_tip.h"
#include "shop/pack_raises.h"
#include "shop/store_bridge.h"
#include "social/mailbox.h"
#include "tasks/achievements.h"
#include "tasks/daily_page.h"
#include "tasks/daily_tasks.h"
#include "tasks/novice_tasks.h"
#include "ui/messages/bubble_notice.h"
#include "ui/window/common_canvas.h"

#include <algorithm>

namespace
{
const Window_Class<Bar_Navigation, Mediator_Navigation_Bar> registered;

struct Tab
{
	NavigationTab tab;
	const char* window;
};
// In the order in which the windows hear of a change: the shop is the last to close.
constexpr Tab tabs[] = {
	{NavigationTab::Books, Mediator_Lobby_Window::Name},
	{NavigationTab::Settings, Mediator_Window_UI_Settings::Name},
	{NavigationTab::Rewards, Mediator_UI_DailyTask_Window::Name},
	{NavigationTab::Novicetask, Mediator_UI_NoviceTask_Window::Name},
	{NavigationTab::BookShelf, Mediator_Book_Shelf_Window::Name},
	{NavigationTab::Shop, Mediator_UI_Shop_Window::Name},
};

constexpr int most_mails = 50;

// Empty both when no such model is registered and when the model has no number to give, so callers
// treat the two cases alike.
template <typename Model>
std::optional<int> NumberOf(const Facade& facade)
{
	const auto* model = FindAs<Navigation_Number>(facade, Model::Name);
	return model ? model->NumberForBar() : std::nullopt;
}

std::string_view WindowOf(NavigationTab tab)
{
	const auto entry = std::ranges::find(tabs, tab, &Tab::tab);
	// A tab that isn't in the table, such as Default, gets an empty name instead of an error.
	return entry == std::end(tabs) ? "" : entry->window;
}

const Way_To_More reading(
	ObtainChannel::ReadBook, [](Currency, const Facade&) { return true; },
	[](Facade& facade) {
		Get<Mediator_Navigation_Bar>(facade).LeadTo(NavigationTab::Books);
		Get<Mediator_Bubble_Notice_Window>(facade).Toast(ToLocalized("#readbegin_tip", facade));
	});

// The tasks of the first days and the daily tasks share a place on the bar.
template <NavigationTab tab>
bool AreTasksOf(Currency, const Facade& facade)
{
	// TaskTab gives one of the two task tabs at a time, so of the two ways below exactly one is on
	// offer.
	return Get<Mediator_Navigation_Bar>(facade).TaskTab() == tab;
}
void OpenTasks(Facade& facade)
{
	auto& bar = Get<Mediator_Navigation_Bar>(facade);
	bar.LeadTo(bar.TaskTab());
}
const Way_To_More firstTasks(ObtainChannel::NoviceTask, AreTasksOf<NavigationTab::Novicetask>, OpenTasks);
const Way_To_More achievements(ObtainChannel::Achievement, AreTasksOf<NavigationTab::Rewards>, OpenTasks);
}

void Bar_Navigation::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("background", background);
	parts("booksLight", booksLight);
	parts("rewardsLight", rewardsLight);
	parts("settingsLight", settingsLight);
	parts("shopLight", shopLight);
	parts("bookShelfLight", bookShelfLight);
	parts("rewardNotification", rewardNotification);
	parts("mailNotification", mailNotification);
	parts("leaderboardNotification", leaderboardNotification);
	parts("firstPurchaseAndSalesTag", firstPurchaseAndSalesTag);
	// Has to follow the binding of the tag itself, because the text is looked up beneath that
	// node.
	firstPurchaseAndSalesTagDiscount = firstPurchaseAndSalesTag.GetDown<Text>(true);
	parts.Call("OnBooksTabClicked", [this] { OnBooksTabClicked(); });
	parts.Call("OnTaskTabClicked", [this] { OnTaskTabClicked(); });
	parts.Call("OnSettingsTabClicked", [this] { OnSettingsTabClicked(); });
	parts.Call("OnShopClicked", [this] { OnShopClicked(); });
	parts.Call("OnBookShelfClicked", [this] { OnBookShelfClicked(); });
}

void Bar_Navigation::SetCurrentTab(NavigationTab tab) const
{
	booksLight.SetActive(tab == NavigationTab::Books);
	rewardsLight.SetActive(tab == NavigationTab::Rewards || tab == NavigationTab::Novicetask);
	settingsLight.SetActive(tab == NavigationTab::Settings);
	shopLight.SetActive(tab == NavigationTab::Shop);
	bookShelfLight.SetActive(tab == NavigationTab::BookShelf);
}

void Bar_Navigation::OnTaskTabClicked() const
{
	// Asked anew at each tap, so the same button leads to the daily tasks as soon as the first
	// ones are over.
	OnTabClicked(mediator->TaskTab());
}

void Bar_Navigation::OnTabClicked(NavigationTab tab) const
{
	// A tap during the slide is dropped. Passed on, it would close windows at once and change the
	// tab later.
	if (!mediator->IsFinishOpenShop())
		return;
	mediator->LeadTo(tab);
	// LeadTo returns no result, so the current tab shows whether it worked. The check above has
	// ruled out a change that merely waits, so a different tab here means that the window couldn't
	// be loaded.
	if (mediator->CurrentTab() != tab)
		return ClickBookBtn();
	if (auto* window = mediator->FindWindow(tab))
		window->TabTapped();
}

void Bar_Navigation::ClickBookBtn() const
{
	Get<Mediator_Bubble_Notice_Window>(Facade::GetInstance()).Toast(ToLocalized("#main_StayTuned"));
}

Mediator_Navigation_Bar::Mediator_Navigation_Bar(Bar_Navigation& window, Facade& facade)
	: Window_Mediator(window, facade)
{
	// The offset is added to the present height, so this may run only once for a window: a second
	// call would make the bar taller again.
	window.SetBottomOffset(Get<Mediator_Common_Canvas>(facade).bottomOffset);
	Hear({Proxy_Achievements::OnAchievementClaimed, Proxy_Achievements::OnAchievementCompleted,
			 Proxy_NoviceTask::OnNoviceTaskCompleted, Proxy_NoviceTask::OnNoviceTaskClaimed,
			 Proxy_DailyTask::OnDailyTaskClaimed, Proxy_DailyTask::OnDailyTaskCompleted},
		[this] { UpdateAchievementNotification(); });
	Hear({Proxy_Mail::OnMailReceived, Command_Ticker::OneSecondHasPassed, Mediator_Dravo_Controller::PurchaseSuccess,
			 "RefreshFirstPurchaseDiscount", "RefreshSalesPromotionDiscount"},
		[this] {
			// Tasks come and go with the time as well.
			UpdateAchievementNotification();
			UpdateMailNotification();
			RefreshFirstPurchaseSalesTag();
		});
	// The tick above leaves this badge out. Apart from this notification, only a change of tab
	// refreshes it.
	Hear(Proxy_Books_Server_State::LeaderboardSeen, [this] { UpdateLeaderboardNotification(); });
}

void Mediator_Navigation_Bar::Show()
{
	_window->GetNode().SetActive(true);
	// On the first call isFinishOpenShop is still false, so this only stores the books in
	// nextState, and the next line opens them. If the flag is true already, the books open here
	// and the next line has nothing left to do.
	OnTabChanged(NavigationTab::Books);
	SetIsFinishOpenShop(true);
	RefreshFirstPurchaseSalesTag();
}

void Mediator_Navigation_Bar::Close(std::function<void()> onComplete)
{
	// Only hides the bar. The current tab and a waiting change stay as they are, and onComplete
	// runs before this method returns.
	_window->GetNode().SetActive(false);
	if (onComplete)
		onComplete();
}

void Mediator_Navigation_Bar::OnTabChanged(NavigationTab state)
{
	// There is room for one waiting change, and the latest wins: with Settings and then Books
	// asked for during a slide, only Books opens.
	if (!isFinishOpenShop)
		nextState = state;
	// While the change waits, the window isn't even loaded. If loading fails, the old tab stays
	// open and lit.
	if (!isFinishOpenShop || !LoadWindow(facade, WindowOf(state)))
		return;
	// The tab's window may have closed while the change back to the books was waiting.
	if (state == _currentState)
		return FindWindow(state)->OpenTab();
	// Set before the windows are told, so that whoever asks the bar from within OpenTab or
	// CloseTab sees the new tab.
	_currentState = state;
	// From the shop to the books, the books open first and the shop closes last. Windows that were
	// never loaded are passed over.
	for (const Tab& entry : tabs)
		if (auto* window = FindWindow(entry.tab))
			entry.tab == state ? window->OpenTab() : window->CloseTab();
	_window->SetCurrentTab(state);
	// Whoever comes back from the shop to a window finds it as he left it.
	if (state == NavigationTab::Books && IsBelowWindow(facade))
	{
		Get<Mediator_Common_Canvas>(facade).PutAbove(WindowOf(state), _window->GetNode());
		Get<Mediator_Common_Canvas>(facade).RaiseWindows();
	}
	else
		PutOnTop();
	// After _currentState is set, because the badges of the tasks and the mails depend on which
	// tab is open.
	UpdateBadges();
}

void Mediator_Navigation_Bar::LeadTo(NavigationTab tab)
{
	// Tab windows are spared here, since OnTabChanged opens and closes them. The other windows
	// close at once, even if the change of tab then has to wait.
	Get<Proxy_Current_Closable_Window_Stack>(facade).CloseWindows(
		[](const Mediator_UI_Window& window) { return !dynamic_cast<const Navigation_Tab_Window*>(&window); });
	OnTabChanged(tab);
}

Navigation_Tab_Window* Mediator_Navigation_Bar::FindWindow(NavigationTab tab) const
{
	return FindAs<Navigation_Tab_Window>(facade, WindowOf(tab));
}

void Mediator_Navigation_Bar::SetIsFinishOpenShop(bool finished)
{
	// The flag comes first: OnTabChanged reads it and would otherwise store the change again.
	isFinishOpenShop = finished;
	// nextState is emptied before the call, so a change asked for while this one runs can be
	// stored without being lost.
	if (finished && nextState)
		OnTabChanged(*std::exchange(nextState, std::nullopt));
}

NavigationTab Mediator_Navigation_Bar::TaskTab() const
{
	// Only whether there is a number counts, not its size: with 0 tasks to claim the first days
	// still go on, and the tab is Novicetask.
	return NumberOf<Proxy_NoviceTask>(facade) ? NavigationTab::Novicetask : NavigationTab::Rewards;
}

void Mediator_Navigation_Bar::UpdateAchievementNotification() const
{
	// A 0 from the first days' tasks stands and doesn't fall back to the daily ones, whose tab
	// isn't reachable yet.
	const auto novice = NumberOf<Proxy_NoviceTask>(facade);
	const int toClaim = novice ? *novice : NumberOf<Proxy_DailyTask>(facade).value_or(0);
	_window->rewardNotification->SetActive(toClaim > 0, _currentState != TaskTab());
}

void Mediator_Navigation_Bar::UpdateMailNotification() const
{
	// While the number is unknown, the badge keeps its last look.
	const auto unread = NumberOf<Proxy_Mail>(facade);
	if (!unread)
		return;
	_window->mailNotification->SetActive(*unread > 0, _currentState != NavigationTab::Settings);
	// With 12 unread mails the badge says 12, with 73 it says 50.
	_window->mailNotification->SetText(std::to_string(std::min(*unread, most_mails)));
}

void Mediator_Navigation_Bar::UpdateLeaderboardNotification() const
{
	const auto* rankings = Find<Proxy_Books_Server_State>(facade);
	_window->leaderboardNotification->SetActive(rankings && !rankings->HasSeenLeaderboardToday(), true);
}

void Mediator_Navigation_Bar::RefreshFirstPurchaseSalesTag() const
{
	// The percentage includes the usual amount: 150 becomes "+50%", while 100 leaves 0 and hides
	// the tag.
	const int more = Pack_Raise::ForAny(facade).percent - 100;
	_window->firstPurchaseAndSalesTag.SetActive(more > 0);
	if (more > 0)
		_window->firstPurchaseAndSalesTagDiscount.SetText(Format("+{0}%", more));
}

void Mediator_Navigation_Bar::UpdateBadges() const
{
	UpdateAchievementNotification();
	UpdateMailNotification();
	UpdateLeaderboardNotification();
}

void Mediator_Navigation_Bar::PutOnTop() const
{
	_window->GetNode().MoveToFront();
}

float Mediator_Navigation_Bar::GetHeight() const
{
	return _window->GetHeight();
}
