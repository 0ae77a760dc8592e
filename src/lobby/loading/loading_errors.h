#pragma once

#include "core/facade.h"

// When the lobby or a chapter can't be loaded, the player hears of it and tries again, for as long as it takes: nothing
// else leads on.
class Command_On_Error_Loading : public Command<std::exception_ptr>
{
public:
	void Execute(const std::exception_ptr&) override { ShowNetworkErrorWindow(); }

protected:
	// The second notification loads anew.
	Command_On_Error_Loading(Topic<std::exception_ptr> topic, Topic<bool> reload, Facade& facade)
		: Command(topic, facade), reload(reload)
	{}

private:
	void ShowNetworkErrorWindow();
	void ShowReloadBundlesDialogue();

	const Topic<bool> reload;
};

class Command_On_Error_Loading_Lobby : public Command_On_Error_Loading
{
public:
	// With what went wrong, for the log.
	static constexpr Topic<std::exception_ptr> OnErrorLoadingLobby{"OnErrorLoadingLobby"};
	explicit Command_On_Error_Loading_Lobby(Facade& facade);

	void Execute(const std::exception_ptr& failure) override;
};

class Command_On_Error_Loading_Book : public Command_On_Error_Loading
{
public:
	// The log knows already.
	static constexpr Topic<std::exception_ptr> OnErrorLoadingBook{"OnErrorLoadingBook"};
	explicit Command_On_Error_Loading_Book(Facade& facade);
};
