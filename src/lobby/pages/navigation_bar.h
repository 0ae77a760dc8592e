#pragma once

#include "ui/widgets/notification_badge.h"
#include "ui/window/window.h"

#include <optional>

// The bar at the foot of the lobby. Its tabs lead to the books, the tasks, the settings, the shop and the book shelf.

enum class NavigationTab
{
	Default = -1,
	Books,
	Rewards,
	Settings,
	Novicetask,
	Shop,
	BookShelf
};

// The interface of the mediators whose windows lie behind a tab.
class Navigation_Tab_Window
{
public:
	virtual ~Navigation_Tab_Window() = default;
	virtual void OpenTab() = 0;
	// Called even when the window is closed already.
	virtual void CloseTab() = 0;
	// The player has tapped the tab, which may have been open already.
	virtual void TabTapped() {}
};

// A model with a number for the bar, such as the unread mails or the tasks to claim.
class Navigation_Number
{
public:
	virtual ~Navigation_Number() = default;
	// None while the number isn't known, and when the feature is over for good.
	virtual std::optional<int> NumberForBar() const = 0;
};

class Mediator_Navigation_Bar;

class Bar_Navigation : public Window_View<Bar_Navigation, Mediator_Navigation_Bar>
{
public:
	void Parts(View_Parts& parts) override;

	void SetCurrentTab(NavigationTab tab) const;
	// Makes the bar taller, for the band at the foot of the screen.
	void SetBottomOffset(float offset) const { background.SetHeight(GetHeight() + offset); }
	float GetHeight() const { return background.Size().y; }

	// What the tabs do when the player taps them: each leads to its page, whatever is open. While the shop comes or
	// goes, they do nothing.
	void OnBooksTabClicked() const { OnTabClicked(NavigationTab::Books); }
	void OnTaskTabClicked() const;
	void OnSettingsTabClicked() const { OnTabClicked(NavigationTab::Settings); }
	void OnShopClicked() const { OnTabClicked(NavigationTab::Shop); }
	void OnBookShelfClicked() const { OnTabClicked(NavigationTab::BookShelf); }
	// For a tab that leads nowhere: tells the player that it will come later.
	void ClickBookBtn() const;

	Ref<Animation_Navigation_Notification> rewardNotification;
	Ref<Animation_Navigation_Notification> mailNotification;
	Ref<Animation_Navigation_Notification> leaderboardNotification;
	Node firstPurchaseAndSalesTag;
	Text firstPurchaseAndSalesTagDiscount;

private:
	void OnTabClicked(NavigationTab tab) const;

	Node background;
	// What a tab shows while it is the current one.
	Node booksLight;
	Node rewardsLight;
	Node settingsLight;
	Node shopLight;
	Node bookShelfLight;
};

class Mediator_Navigation_Bar : public Window_Mediator<Mediator_Navigation_Bar, Bar_Navigation>
{
public:
	static constexpr char Name[] = "Mediator_Navigation_Bar";
	static constexpr Window_Source source{"UIBar_Navigation"};
	Mediator_Navigation_Bar(Bar_Navigation& window, Facade& facade);

	// Shows the bar and opens the books' tab.
	void Show();
	void Close(std::function<void()> onComplete) override;
	void PutOnTop() const;
	float GetHeight() const;
	Bar_Navigation& GetWindow() const { return *_window; }

	NavigationTab CurrentTab() const { return _currentState; }
	// Closes what lies behind the other tabs. While the shop comes or goes, the change waits for it. A tab without a
	// window can't be chosen.
	void OnTabChanged(NavigationTab state);
	// The same, but first closes all windows that don't belong to a tab, such as the achievements.
	void LeadTo(NavigationTab tab);
	// The tasks of the first days, and once they are over, those of each day.
	NavigationTab TaskTab() const;
	// Null for a tab that leads nowhere.
	Navigation_Tab_Window* FindWindow(NavigationTab tab) const;

	// False while the shop slides in or out. The shop sets it.
	bool IsFinishOpenShop() const { return isFinishOpenShop; }
	void SetIsFinishOpenShop(bool finished);

private:
	void UpdateBadges() const;
	void UpdateAchievementNotification() const;
	void UpdateMailNotification() const;
	void UpdateLeaderboardNotification() const;
	void RefreshFirstPurchaseSalesTag() const;

	NavigationTab _currentState = NavigationTab::Default;
	std::optional<NavigationTab> nextState;
	bool isFinishOpenShop = false;
};
