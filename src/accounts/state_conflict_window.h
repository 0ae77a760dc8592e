#pragma once

#include "accounts/conflicts.h"
#include "platform/app/async.h"
#include "platform/scene/ui.h"
#include "ui/window/window.h"

// The phone and the game server remember different states of the game: the player keeps one of them.

// Shows one of the two states.
class Holder_State_UI : public Component
{
public:
	void Parts(View_Parts& parts) override;

	void ApplyData(std::string_view name, const State_Brask_Public_Player& state) const;

private:
	Text header;
	Text lastSave;
	Text diamonds;
	Text keys;
	Text tickets;
	Node ticketsPanel;
	Text chaptersPlayed;
};

class Mediator_UI_State_Conflict;

class Conflict_UI_State : public Window_View<Conflict_UI_State, Mediator_UI_State_Conflict>
{
public:
	void Parts(View_Parts& parts) override;

	Ref<Holder_State_UI> localStateUI;
	Ref<Holder_State_UI> serverStateUI;
	Node cancelButtonContainer;
};

// Back actions don't close this window: the player has to answer.
class Mediator_UI_State_Conflict : public View_Mediator<Conflict_UI_State, Mediator_UI_Window>
{
public:
	static constexpr char Name[] = "Mediator_UI_State_Conflict";
	// On the canvas, so that it lies above the waiting message.
	static constexpr Window_Source source{"Conflict_UI_State", Window_Place::canvas};
	// For analytics.
	static constexpr Topic<> ShowConflictResolutionScreen{"ShowConflictResolutionScreen"};
	Mediator_UI_State_Conflict(Conflict_UI_State& window, Facade& facade) : View_Mediator(Name, window, facade) {}

	using Side = State_Brask_Rest_Long_User;
	// Ends with Local or Server, or with BindCanceled while an account is being linked.
	Task<ConflictResolutionResult> ShowConflictResolutionUIAsync(Side local, Side server, bool bindConflict);

	void ResolveInLocal();
	void ResolveInServer();
	void CancelBindConflictResolution() { Choose(ConflictResolutionResult::BindCanceled); }
	void Close(std::function<void()> onComplete) override;

private:
	// Asks the player once more when he links an account, because that changes the account for good.
	void Confirm(std::string_view question, ConflictResolutionResult result);
	void Choose(ConflictResolutionResult result);

	std::function<void(ConflictResolutionResult)> _onConflictResolvedCallback;
	bool _isBindConflict = false;
	// Whether the phone's state belongs to an account that can be linked.
	bool _localStateIsAvailableNetwork = false;
	std::string _localStateName;
	std::string _serverStateName;
};
