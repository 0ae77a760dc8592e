#pragma once

#include "lobby/pages/tab_window.h"

class Mediator_Window_UI_Settings;

class Window_UI_Settings : public Mediated_View<Window_UI_Settings, Mediator_Window_UI_Settings>
{
public:
	void Parts(View_Parts& parts) override;

	Toggle ProfileSelect;
	Node AchievementRedPoint;
	Image PlayerHeadIcon;
	Image PlayerHeadFrame;
	Text PlayerName;
	Text PlayerDes;
	Text PlayerPos;
	Text PlayerUID;
	Node mailRedPoint;
	Text mailCount;
	// For a player whose game isn't linked yet, and what the first link brings.
	Node Btn_Reward;
	Node RewardPanel;
	Text rewardDiamonds;
	Text rewardKeys;
};

// The player's own page, behind the tab "Me": who he is to others, his letters, and the way to the settings.
class Mediator_Window_UI_Settings : public Tab_Window<Mediator_Window_UI_Settings, Window_UI_Settings>
{
public:
	static constexpr char Name[] = "Window_UI_Settings";
	static constexpr Window_Source source{"Window_UI_Settings"};
	static constexpr NavigationTab tab = NavigationTab::Settings;
	static constexpr Topic<> OnRefreshInfo{"OnRefreshInfo"};
	Mediator_Window_UI_Settings(Window_UI_Settings& window, Facade& facade);

	void OnAchievementTabChange(bool isChosen);
	void OnCopyClick() const;

private:
	void Appear() override;
	void Refresh() override;
	void RefreshReward() const;
	void Renew() override;
};
