/*
 * Fills the player's own page and connects its buttons. Refresh draws the whole page from the
 * profile, the link reward and the counters, while Renew updates just the badges for mail and
 * achievements. Drawing is not passive: a linked player who can still claim the link reward gets
 * it at that moment. Most buttons open another window, and the settings window asks for a new
 * drawing when it closes.
 */
#include "settings/settings_page.h"

#include "accounts/account_links.h"
#include "accounts/bind_reward.h"
#include "accounts/game_state.h"
#include "accounts/save_progress_panel.h"
#include "assets/localization.h"
#include "net/environment.h"
#include "platform/scene/figure.h"
#include "player/public_profile.h"
#include "settings/settings_window.h"
#include "social/mail_window.h"
#include "social/profile_windows.h"
#include "tasks/achievement_windows.h"
#include "ui/messages/bubble_notice.h"

static const Window_Class<Window_UI_Settings, Mediator_Window_UI_Settings> registered;

void Window_UI_Settings::Parts(View_Parts& parts)
{
	UIWindow::Parts(parts);
	parts("ProfileSelect", ProfileSelect);
	parts("AchievementRedPoint", AchievementRedPoint);
	parts("PlayerHeadIcon", PlayerHeadIcon);
	parts("PlayerHeadFrame", PlayerHeadFrame);
	parts("PlayerName", PlayerName);
	parts("PlayerDes", PlayerDes);
	parts("PlayerPos", PlayerPos);
	parts("PlayerUID", PlayerUID);
	parts("mailRedPoint", mailRedPoint);
	parts("mailCount", mailCount);
	parts("Btn_Reward", Btn_Reward);
	parts("RewardPanel", RewardPanel);
	parts("rewardDiamonds", rewardDiamonds);
	parts("rewardKeys", rewardKeys);
	// This is a reference already, so the handlers that capture it by reference are bound to the
	// Facade itself and not to a local variable. They can therefore run long after this method has
	// returned.
	Facade& facade = Facade::GetInstance();
	// The handler captures the view and looks up its mediator at the time of the tap, so the
	// mediator needn't be set while the parts are being bound.
	parts.Call("OnAchievementTabChange", [this](bool isChosen) { mediator->OnAchievementTabChange(isChosen); });
	parts.Call("OnHeadInfoClick", [&facade] { OpenWindow<Mediator_Window_UI_EditProfile>(facade); });
	parts.Call("OnOpenMailClick", [&facade] { OpenWindow<Mediator_Window_UI_Mail>(facade); });
	parts.Call("OnSingInClick", [&facade] { OpenWindow<Mediator_Save_Progress_Panel>(facade); });
	parts.Call("OnSettingPanelClick", [&facade] { OpenWindow<Mediator_Settings_Window>(facade); });
	parts.Call("OnCopyClick", [this] { mediator->OnCopyClick(); });
	parts.Call("OnPrivacyClick", [] { device::OpenAddress(Defines::Environment().privacyPoliceURL); });
	parts.Call("OnServiceClick", [] { device::OpenAddress(Defines::Environment().termsOfServiceURL); });
}

Mediator_Window_UI_Settings::Mediator_Window_UI_Settings(Window_UI_Settings& window, Facade& facade)
	: Tab_Window(window, facade)
{
	// Mediator_Settings_Window sends this when it closes, so changes made there show up here.
	Hear(OnRefreshInfo, WhileOpen([this] { Refresh(); }));
}

void Mediator_Window_UI_Settings::Appear()
{
	Tab_Window::Appear();
	// Cat and moth move only once: the player may stay on this page for a long time, and each movement redraws it.
	for (const Figure& figure : window->GetNode().GetAllDown<Figure>())
		figure.Play("idle", false);
}

void Mediator_Window_UI_Settings::Refresh()
{
	const auto& pictures = Get<Proxy_PlayerHead>(facade);
	const VO_PlayerInfo player = pictures.GetPlayerInfo();
	window->PlayerHeadIcon.SetPicture(pictures.GetHeadIcon(player.PlayerHeadIconIndex));
	window->PlayerHeadFrame.SetPicture(pictures.GetFrameIcon(player.PlayerHeadFrameIndex));
	// A player without a name or description gets a localized placeholder. It is only displayed;
	// the profile stays empty.
	window->PlayerName.SetText(player.PlayerName.empty() ? ToLocalized("#PF_NNN_D", facade) : player.PlayerName);
	window->PlayerDes.SetText(player.PlayerDesInfo.empty() ? ToLocalized("#PF_IBH_D", facade) : player.PlayerDesInfo);
	window->PlayerPos.SetText(pictures.GetRegionText(player));
	window->PlayerUID.SetText(Get<Proxy_Game_State>(facade).GetUserID());
	RefreshReward();
	Renew();
}

void Mediator_Window_UI_Settings::RefreshReward() const
{
	auto& reward = Get<Proxy_Bind_Reward>(facade);
	const bool isLinked = Binding_Profiles::IsLoggedIn(facade);
	// Refresh can run many times, so CanClaimReward has to be asked before each claim. The claim
	// comes before the lines below, which read whether it has been made.
	if (isLinked && reward.CanClaimReward())
		reward.ClaimReward();
	// The button depends on the link, the panel on the claim. An unlinked player with an open
	// reward sees both; one who has claimed it and is no longer linked sees the button alone.
	window->Btn_Reward.SetActive(!isLinked);
	window->RewardPanel.SetActive(!reward.data.bindRewardIsClaimed);
	window->rewardDiamonds.SetText(std::to_string(reward.GetDiamonds()));
	window->rewardKeys.SetText(std::to_string(reward.GetKeys()));
}

void Mediator_Window_UI_Settings::Renew()
{
	// No number counts as zero: with 3 unread mails the badge shows, with none or no value it is
	// hidden.
	const int unread = Get<Proxy_Mail>(facade).NumberForBar().value_or(0);
	window->mailRedPoint.SetActive(unread > 0);
	window->mailCount.SetText(std::to_string(unread));
	window->AchievementRedPoint.SetActive(Get<Proxy_Achievements>(facade).GetAchievementsToClaimCount() > 0);
}

// The list of achievements opens over this page, whose own tab goes back to the profile.
void Mediator_Window_UI_Settings::OnAchievementTabChange(bool isChosen)
{
	// The tab also reports being switched off. That must not open the list, for instance when the
	// next line turns the profile tab on.
	if (!isChosen)
		return;
	window->ProfileSelect.SetOn(true);
	OpenWindow<Mediator_UI_Achievements_Window>(facade);
}

void Mediator_Window_UI_Settings::OnCopyClick() const
{
	device::CopyToClipboard(Get<Proxy_Game_State>(facade).GetUserID());
	Get<Mediator_Bubble_Notice_Window>(facade).Toast(ToLocalized("#PF_RS_F", facade));
}
