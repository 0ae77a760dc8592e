#pragma once

#include "core/facade.h"
#include "platform/app/async.h"
#include "story/chapter/neighbours.h"

// When the lobby or a chapter can't be loaded, the player is told and may try again. If that fails too, though the
// servers answer, he is asked whether to download everything again.
class Command_On_Error_Loading : public Command<std::exception_ptr>
{
public:
	void Execute(const std::exception_ptr&) override;

protected:
	// `reload` is sent to load again, with true to download all content again.
	Command_On_Error_Loading(Topic<std::exception_ptr> topic, Topic<bool> reload, Facade& facade)
		: Command(topic, facade), reload(reload)
	{}

	// "Not now" calls Leave. At the start of the game there is nowhere to go.
	virtual bool CanLeave() const { return false; }
	virtual void Leave() {}

private:
	Task<> AskWhatToDo();
	Task<bool> AskToLoadAgain() const;
	Task<bool> AskToDownloadAll() const;
	Task<bool> ServersAnswer() const;
	void LoadAgain(bool shouldClearBundlesCache);

	const Topic<bool> reload;
	// Another try. Ends as soon as it works, or the player has gone back to the lobby.
	Task<std::size_t> nextTry;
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
	static constexpr auto OnErrorLoadingBook = Way_To_Lobby::OnErrorLoadingBook;
	explicit Command_On_Error_Loading_Book(Facade& facade);

protected:
	// The lobby needs no server: all that it shows is on the device.
	bool CanLeave() const override { return true; }
	void Leave() override;
};

// A slow connection is no error, but may take minutes. Asks the player whether he wants to wait, after twice as long
// each time.
class Mediator_Slow_Chapter : public Mediator
{
public:
	explicit Mediator_Slow_Chapter(Facade& facade);

private:
	Task<> AskWhetherToWait();

	Any_Task asking;
	bool isAsking = false;
};
