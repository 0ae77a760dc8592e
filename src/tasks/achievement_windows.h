#pragma once

#include "platform/scene/tween.h"
#include "tasks/achievements.h"
#include "ui/window/window.h"

class Mediator_UI_Achievements_Window;

class Window_UI_Achievements : public Mediated_View<Window_UI_Achievements, Mediator_UI_Achievements_Window>
{
public:
	void Parts(View_Parts& parts) override;

	Node tasks;
	Template task;
};

// The list of achievements, a screen over the lobby.
//	OpenWindow<Mediator_UI_Achievements_Window>(facade);
class Mediator_UI_Achievements_Window : public View_Mediator<Window_UI_Achievements, Mediator_UI_Window>
{
public:
	static constexpr char Name[] = "Mediator_UI_Achievements_Window";
	static constexpr Window_Source source{"UIAchievements"};
	static constexpr Topic<> OnAchievementWindowShown{"OnAchievementWindowShown"};
	Mediator_UI_Achievements_Window(Window_UI_Achievements& window, Facade& facade);

	void Show();
	void Close(std::function<void()> onComplete) override;
	void SetWindowActive(bool active) override { window->GetNode().SetActive(active); }

private:
	void Refresh() const;

	bool isOpen = false;
};

class Mediator_UI_Achievement_Popup;

class Window_UI_Achievement_Popup : public Mediated_View<Window_UI_Achievement_Popup, Mediator_UI_Achievement_Popup>
{
public:
	void Parts(View_Parts& parts) override;

	// The whole notice, and where it rests and waits.
	Node windowTransform;
	Node fadeInPosition;
	Node fadeOutPosition;
	Image icon;
	Text text;
	Slider progressFill;
	Text progressText;
	Ref<Holder_Reward_UI> rewardUI;
};

// A notice that slides in during a chapter when an achievement has progressed. When the achievement is complete, it
// also gives the reward. The next notice waits until it has its turn and the player is reading a line or making a
// choice. It is not on the window stack: no back press closes it.
class Mediator_UI_Achievement_Popup : public View_Mediator<Window_UI_Achievement_Popup>
{
public:
	static constexpr char Name[] = "Mediator_UI_Achievement_Popup";
	static constexpr Window_Source source{"UIAchievementPopup"};
	// With the name of the achievement.
	static constexpr Topic<std::string> OnAchievementPopupShown{"OnAchievementPopupShown"};
	Mediator_UI_Achievement_Popup(Window_UI_Achievement_Popup& view, Facade& facade);

private:
	void Add(const std::string& achievement);
	void SetBlocked(bool isBlocked);
	void ShowNext();
	void ShowPopup(const Player_Task& achievement);
	void Pay(const std::string& achievement);
	void Clear();

	std::vector<std::string> achievementPopupsQueue;
	bool isPaying = false;
	bool isPopupShowingBlocked = false;
	Sequence running;
};
