/*
 * Runs the window where the player links the game with an account elsewhere or ends the link. Show
 * fills the panel from the current link, and the buttons start coroutines that ask where needed,
 * put up a waiting message, await Binding_Profiles and then report a failure or reload the lobby.
 * The same message panel serves for waiting and for results, so one replaces the other. A text
 * with the ids of phone and player is also built here, for the debug controls and for a field to
 * copy from.
 */
#include "accounts/save_progress_panel.h"

#include "accounts/account_links.h"
#include "accounts/bind_reward.h"
#include "accounts/save_metadata.h"
#include "accounts/synchronization.h"
#include "assets/localization.h"
#include "core/app/app_lifecycle.h"
#include "core/app/device_id.h"
#include "core/debug_controls.h"
#include "core/lists/collection_extensions.h"
#include "core/runner_coroutine.h"
#include "ui/messages/custom_message.h"
#include "ui/messages/message_panel.h"

static const Component_Class<Button_Social_Network> button;
static const Component_Class<Window_Save_Progress_State> state;
static const Window_Class<Panel_Save_Progress, Mediator_Save_Progress_Panel> registered;

namespace
{
std::string NameOf(BraskSNType kind)
{
	return BraskSnInfo::GetSocialNetworkTypeName(kind);
}

// The ids by which the game servers know this phone and its player.
std::string GetSaveProgressState(const Facade& facade)
{
	const auto& metadata = Get<Proxy_Game_State_Metadata>(facade);
	const BraskSnInfo& account = metadata.GetSocialNetworkInfo();
	// The ids are put in by position, so the order of the arguments must follow the numbers in the
	// text. Without a last used device id, the first line ends after its label.
	return Format("Device ID: {0}\nSocial network type: {1}\nUserID: {2}\nSocialId: {3}\n"
				  "DeviceUniqueIdentifier: {4}\n",
		Storage_Device_Id::GetLastUsedId().value_or(""), EnumName(account.type), metadata.GetUserId(), account.id,
		device::Id());
}

const Debug_Text stateText("Account", GetSaveProgressState);
const Debug_Button copyState(
	"Account", "Copy", [](Facade& facade) { device::CopyToClipboard(GetSaveProgressState(facade)); });

std::string TextWith(std::string_view key, std::string_view placeholder, BraskSNType kind)
{
	// The placeholder must be spelled just as in the localized text, and the spelling differs:
	// most texts here have {$network}, but #save_progress_saved has ${social_network}.
	return ReplaceAll(ToLocalized(key), placeholder, NameOf(kind));
}

// Shows a waiting message that the player can't close.
Task<> ShowWaiting(Facade& facade)
{
	// The callback holds a copy of the completion, and setting the copy also ends the wait on this
	// one.
	const Completion shown;
	Get<Mediator_Common_Message_Panel>(facade).ShowMessageFromKey(
		"#notification_wait", false, [shown] { shown.Set(); });
	// Link and LogOut send their request only after this, when the message already keeps the
	// player from pressing anything else.
	co_await shown.Result();
}

// Replaces the waiting message. Ends when the player closes it.
Task<> Tell(std::string message, Facade& facade)
{
	const Completion closed;
	Get<Mediator_Common_Message_Panel>(facade).ShowMessageWithTitle(
		message, ToLocalized("#warning"), true, [closed] { closed.Set(); });
	co_await closed.Result();
}

Task<bool> Ask(std::string question, Facade& facade)
{
	// The window's own task is handed on. Both callers stop at false, before they have changed
	// anything.
	return Get<Mediator_Custom_Message_Window>(facade).ShowMessageAsync({
		.message = std::move(question),
		.positiveText = ToLocalized("#button_ok"),
		.canCloseAsNegative = true,
		.header = ToLocalized("#conflict_prompt"),
	});
}
}

void Button_Social_Network::Parts(View_Parts& parts)
{
	parts.Value("socialNetworkType", socialNetworkType);
	parts("caption", caption);
}

void Panel_Save_Progress::Parts(View_Parts& parts)
{
	// The base class adds the parts that belong to the window itself.
	Window_View::Parts(parts);
	parts("socialNetworkButtons", socialNetworkButtons);
	parts("description", description);
	parts("logOutButton", logOutButton);
	parts("transferDataHeader", transferDataHeader);
	parts("loginIcon", loginIcon);
	parts("rewardInfo", rewardInfo);
	parts("rewardDiamonds", rewardDiamonds);
	parts("rewardKeys", rewardKeys);
	// The scene passes the kind as a plain number, which must be the value of a BraskSNType.
	parts.Call("OnSocialNetworkPressed", [this](int kind) { mediator->OnSocialNetworkPressed(BraskSNType(kind)); });
	parts.Call("OnLogOutPressed", [this] { mediator->OnLogOutPressed(); });
}

Mediator_Save_Progress_Panel::Mediator_Save_Progress_Panel(Panel_Save_Progress& panel, Facade& facade)
	: Window_Mediator(panel, facade)
{
	// Other windows open this one by sending the topic, as the sign-in reward window does.
	Hear(OpenSaveProgressPanel, [this] { Show(); });
}

void Mediator_Save_Progress_Panel::Show()
{
	// Read once, so that the log-out button, the header and the contents below agree with each
	// other.
	const bool isLinked = Binding_Profiles::IsLoggedIn(facade);
	_window->logOutButton.SetActive(isLinked);
	_window->transferDataHeader.SetActive(isLinked);
	// Signing in again brings no second reward.
	_window->rewardInfo.SetActive(!isLinked && !Get<Proxy_Bind_Reward>(facade).data.bindRewardIsClaimed);
	// The panel may still show buttons from an earlier call. All are hidden first, and only
	// ShowNetworks brings some back; for a linked game they stay hidden.
	for (const auto& button : _window->socialNetworkButtons)
		button->GetNode().SetActive(false);
	if (isLinked)
		ShowLinked(Get<Proxy_Game_State_Metadata>(facade).GetSocialNetworkInfo());
	else
		ShowNetworks();
	// Comes last, so that the window appears with its contents filled in.
	Open();
}

void Mediator_Save_Progress_Panel::ShowLinked(const BraskSnInfo& account) const
{
	const bool isGoogle = account.type == BraskSNType::G;
	_window->loginIcon.SetPicture(LoadPicture(isGoogle ? "accounts/google" : "accounts/facebook"));
	_window->description.SetText(TextWith("#link_acc_linked", "{$network}", account.type));
}

void Mediator_Save_Progress_Panel::ShowNetworks() const
{
	// The amounts are set even when Show has hidden rewardInfo, because the choice to show them is
	// made there alone.
	auto& reward = Get<Proxy_Bind_Reward>(facade);
	_window->rewardDiamonds.SetText(std::to_string(reward.GetDiamonds()));
	_window->rewardKeys.SetText(std::to_string(reward.GetKeys()));
	_window->description.SetText(ToLocalized("#link_acc_explanation"));
	const auto available = Binding_Profiles::GetAvailableSocialNetworks(facade);
	for (const auto& button : _window->socialNetworkButtons)
	{
		// A button for a network that isn't available stays hidden, though it gets its caption
		// like the others.
		button->GetNode().SetActive(Contains(available, button->socialNetworkType));
		button->caption.SetText(TextWith("#link_acc_signin", "{$network}", button->socialNetworkType));
	}
}

void Mediator_Save_Progress_Panel::OnSocialNetworkPressed(BraskSNType kind)
{
	RunInScene(facade, Link(kind));
}

void Mediator_Save_Progress_Panel::OnLogOutPressed()
{
	// Another phone may have taken the link while this was open.
	if (!Binding_Profiles::IsLoggedIn(facade))
		return Show();
	RunInScene(facade, LogOut());
}

Task<> Mediator_Save_Progress_Panel::Link(BraskSNType kind) const
{
	if (Binding_Profiles::IsLoggedIn(facade))
	{
		// The panel was shown before the game was linked.
		const std::string question = TextWith("#conflict_option5", "{$loadFromNetwork}",
			Get<Proxy_Game_State_Metadata>(facade).GetSocialNetworkInfo().type);
		// The question names both accounts. When a game linked with Google is to go to Facebook,
		// Google has already replaced {$loadFromNetwork}, and Facebook now replaces
		// {$transferToNetwork}. If the player declines, the old link stays.
		if (!co_await Ask(ReplaceAll(question, "{$transferToNetwork}", NameOf(kind)), facade))
			co_return;
	}
	co_await ShowWaiting(facade);
	const BindResult result = co_await Binding_Profiles::BindSocialNetwork(kind, facade);
	// Tell puts its text in place of the waiting message, so this way out needs no closing.
	if (result == BindResult::Failure)
		co_return co_await Tell(ToLocalized("#conflict_error1"), facade);
	// The player can't close the waiting message himself, so each result other than a failure has
	// to close it here. Only a success goes on to reload the lobby.
	Get<Mediator_Common_Message_Panel>(facade).CloseIfActive({}, true);
	if (result == BindResult::Success)
		SendNotification(App::ReloadLobby, false);
}

Task<> Mediator_Save_Progress_Panel::LogOut() const
{
	// Copied before the link is ended, because the last message still names the account when the
	// record may no longer do so.
	const BraskSNType kind = Get<Proxy_Game_State_Metadata>(facade).GetSocialNetworkInfo().type;
	if (!co_await Ask(TextWith("#conflict_option3", "{$network}", kind), facade))
		co_return;
	co_await ShowWaiting(facade);
	// After a failure the coroutine ends with the message: progress isn't marked and the lobby
	// isn't reloaded.
	if (!co_await Binding_Profiles::UnbindSocialNetwork(facade))
		co_return co_await Tell(ToLocalized("#conflict_error2"), facade);
	co_await Tell(TextWith("#save_progress_saved", "${social_network}", kind), facade);
	// Marked before the lobby is told to reload, so that whatever the reload starts already finds
	// the progress unsynchronized. Both wait until the player has closed the message.
	Get<Proxy_Synchronize_Game_Progress>(facade).MarkProgressAsNotSynchronized();
	SendNotification(App::ReloadLobby, false);
}

void Window_Save_Progress_State::Enabled()
{
	// Built anew each time the component is enabled, so the field follows a change of account. A
	// component is given no facade, hence the global one.
	stateField.SetText(GetSaveProgressState(Facade::GetInstance()));
}
