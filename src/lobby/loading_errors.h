#pragma once

#include "core/facade.h"

// When the lobby or a chapter can't be loaded, the player hears of it and tries again, for as long as it takes: nothing
// else leads on.
class Command_On_Error_Loading : public Command_Simple
{
public:
	void Execute(const Notification&) override { ShowNetworkErrorWindow(); }

protected:
	// The notification that loads anew.
	Command_On_Error_Loading(std::string executeOnNotification, std::string reload, Facade& facade)
		: Command_Simple(std::move(executeOnNotification), facade), reload(std::move(reload))
	{}

private:
	void ShowNetworkErrorWindow();
	void ShowReloadBundlesDialogue();

	const std::string reload;
};

class Command_On_Error_Loading_Lobby : public Command_On_Error_Loading
{
public:
	// With what went wrong, as a std::exception_ptr.
	static constexpr char OnErrorLoadingLobby[] = "OnErrorLoadingLobby";
	explicit Command_On_Error_Loading_Lobby(Facade& facade);

	void Execute(const Notification& notification) override;
};

class Command_On_Error_Loading_Book : public Command_On_Error_Loading
{
public:
	static constexpr char OnErrorLoadingBook[] = "OnErrorLoadingBook";
	explicit Command_On_Error_Loading_Book(Facade& facade)
		: Command_On_Error_Loading(OnErrorLoadingBook, "Command_Reload_Current_Chapter", facade)
	{}
};
