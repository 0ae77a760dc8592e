#pragma once

#include "accounts/sync_records.h"
#include "platform/scene/ui.h"
#include "platform/scene/view.h"
#include "ui/window/window.h"

class Mediator_Save_Progress_Panel;

// Signs the player in with one kind of account.
class Button_Social_Network : public Component
{
public:
	void Parts(View_Parts& parts) override;

	BraskSNType socialNetworkType = BraskSNType::NONE;
	Text caption;
};

class Panel_Save_Progress : public Window_View<Panel_Save_Progress, Mediator_Save_Progress_Panel>
{
public:
	void Parts(View_Parts& parts) override;

	std::vector<Ref<Button_Social_Network>> socialNetworkButtons;
	Text description;
	Node logOutButton;
	// These two are shown while the player is signed in.
	Node transferDataHeader;
	Image loginIcon;
	// The reward for the first link.
	Node rewardInfo;
	Text rewardDiamonds;
	Text rewardKeys;
};

// Where the player links the game with an account elsewhere, so that his stories follow him to another phone.
class Mediator_Save_Progress_Panel : public Window_Mediator<Mediator_Save_Progress_Panel, Panel_Save_Progress>
{
public:
	static constexpr char Name[] = "Mediator_Save_Progress_Panel";
	static constexpr Window_Source source{"SaveProgress"};
	static constexpr Topic<> OpenSaveProgressPanel{"OpenSaveProgressPanel"};
	Mediator_Save_Progress_Panel(Panel_Save_Progress& panel, Facade& facade);

	void Show();
	void OnSocialNetworkPressed(BraskSNType kind);
	void OnLogOutPressed();

private:
	void ShowLinked(const BraskSnInfo& account) const;
	void ShowNetworks() const;
	Task<> Link(BraskSNType kind) const;
	Task<> LogOut() const;
};

// For support: which phone and which account this is, in a field to copy from.
class Window_Save_Progress_State : public Component
{
public:
	void Parts(View_Parts& parts) override { parts("stateField", stateField); }
	void Enabled() override;

private:
	Text_Field stateField;
};
