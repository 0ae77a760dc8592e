/*
 * Sets two saved states side by side and turns the player's pick into the result of one task.
 * ShowConflictResolutionUIAsync fills both holders, keeps the names and flags that the later
 * question needs, and stores a callback that completes the task. A tap on a state goes through
 * Confirm, which asks again only while an account is being linked, and then to Choose. Cancelling
 * goes to Choose directly.
 */
#include "accounts/state_conflict_window.h"

#include "accounts/account_links.h"
#include "accounts/saved_state.h"
#include "assets/localization.h"
#include "core/lists/collection_extensions.h"
#include "platform/data/text.h"
#include "ui/messages/custom_message.h"

static const Component_Class<Holder_State_UI> holder;
static const Window_Class<Conflict_UI_State, Mediator_UI_State_Conflict> registered;

void Holder_State_UI::Parts(View_Parts& parts)
{
	parts("header", header);
	parts("lastSave", lastSave);
	parts("diamonds", diamonds);
	parts("keys", keys);
	parts("tickets", tickets);
	parts("ticketsPanel", ticketsPanel);
	parts("chaptersPlayed", chaptersPlayed);
}

void Holder_State_UI::ApplyData(std::string_view name, const State_Brask_Public_Player& state) const
{
	using namespace Extensions_Brask_Public_Player_State;
	header.SetText(name);
	lastSave.SetText(GetLastSaveDate(state).ToLocal().ToText(date_pattern::player));
	diamonds.SetText(std::to_string(GetDiamonds(state)));
	keys.SetText(std::to_string(GetKeys(state)));
	chaptersPlayed.SetText(std::to_string(GetTotalChaptersPlayed(state)));
	// The count is read once for both the text and the panel, which shows from 1 ticket up.
	const int count = GetTickets(state);
	tickets.SetText(std::to_string(count));
	ticketsPanel.SetActive(count > 0);
}

void Conflict_UI_State::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("localStateUI", localStateUI);
	parts("serverStateUI", serverStateUI);
	parts("cancelButtonContainer", cancelButtonContainer);
	// The handlers read mediator at the tap, not while the parts are being gathered.
	parts.Call("OnResolveInLocalClick", [this] { mediator->ResolveInLocal(); });
	parts.Call("OnResolveInServerClick", [this] { mediator->ResolveInServer(); });
	parts.Call("OnCancelPressed", [this] { mediator->CancelBindConflictResolution(); });
}

Task<ConflictResolutionResult> Mediator_UI_State_Conflict::ShowConflictResolutionUIAsync(
	Side local, Side server, bool bindConflict)
{
	// Kept in a member because Confirm needs it at a later tap, when the parameters are gone.
	_isBindConflict = bindConflict;
	window->cancelButtonContainer.SetActive(bindConflict);
	SendNotification(ShowConflictResolutionScreen);

	const auto available = Binding_Profiles::GetAvailableSocialNetworks(facade);
	// The test of side.sn comes first, since a state without an account has no type to read.
	const auto isAvailable = [&](const Side& side) { return side.sn && Contains(available, side.sn->type); };
	// A side linked with F reads "Facebook" if F is among the available networks; otherwise it
	// gets the text of its "#conflict_" key.
	const auto nameOf = [&](const Side& side, std::string_view otherwise) {
		return isAvailable(side) ? BraskSnInfo::GetSocialNetworkTypeName(side.sn->type)
								 : ToLocalized(otherwise, facade);
	};
	_localStateIsAvailableNetwork = isAvailable(local);
	_localStateName = nameOf(local, "#conflict_local");
	_serverStateName = nameOf(server, "#conflict_server");
	window->localStateUI->ApplyData(_localStateName, local.playerState);
	window->serverStateUI->ApplyData(_serverStateName, server.playerState);

	// The callback holds its own copy of the completion, so a tap can still finish the task after
	// this method has returned.
	const Completion<ConflictResolutionResult> choice;
	_onConflictResolvedCallback = [choice](ConflictResolutionResult result) { choice.Set(result); };
	window->closableWindow->FadeIn();
	window->MoveToFront();
	return choice.Result();
}

void Mediator_UI_State_Conflict::ResolveInLocal()
{
	std::string question = ToLocalized("#conflict_option4", facade);
	question = ReplaceAll(std::move(question), "{$loadFromNetwork}", _localStateName);
	Confirm(ReplaceAll(std::move(question), "{$transferToNetwork}", _serverStateName), ConflictResolutionResult::Local);
}

void Mediator_UI_State_Conflict::ResolveInServer()
{
	std::string question = ToLocalized("#conflict_option1", facade);
	question = ReplaceAll(std::move(question), "{$noChangesNetwork}", _localStateName);
	Confirm(
		ReplaceAll(std::move(question), "{$loadedFromNetwork}", _serverStateName), ConflictResolutionResult::Server);
}

// The question is a view of the caller's temporary, so the message takes a copy of it.
void Mediator_UI_State_Conflict::Confirm(std::string_view question, ConflictResolutionResult result)
{
	if (!_isBindConflict)
		return Choose(result);
	Get<Mediator_Custom_Message_Window>(facade).ShowMessage({
		.message = _localStateIsAvailableNetwork ? std::string(question) : ToLocalized("#conflict_option2", facade),
		.positiveText = ToLocalized("#button_ok", facade),
		.closeAction =
			[this, result](bool isAccepted) {
				// A refusal leaves the callback in place and this window open, so the player can
				// still pick either state or cancel.
				if (isAccepted)
					Choose(result);
			},
		.canCloseAsNegative = true,
		.header = ToLocalized("#conflict_prompt", facade),
	});
}

// The callback is taken out of the member before it runs, so whatever the result sets going can't
// choose again.
void Mediator_UI_State_Conflict::Choose(ConflictResolutionResult result)
{
	// A second tap, while the window fades out, chooses nothing.
	if (const auto resolve = std::exchange(_onConflictResolvedCallback, {}))
		resolve(result);
	Close({});
}

void Mediator_UI_State_Conflict::Close(std::function<void()> onComplete)
{
	window->closableWindow->FadeOut(false, std::move(onComplete));
}
