#pragma once

#include "core/app/app_lifecycle.h"
#include "platform/app/async.h"

// Takes the game from the splash screen to the lobby: texts, settings, windows and the server's clock, one after the
// other. It runs again whenever the game starts anew, as in another language, and then makes only what is missing.
// The body may name a book, which opens once the lobby is there.
class Command_Startup : public Command<std::optional<std::string>>
{
public:
	explicit Command_Startup(Facade& facade) : Command(App::Startup, facade) {}

	void Execute(const std::optional<std::string>& pendingBook) override;

private:
	Task<> Run(std::string pendingBook);
	// False when the server keeps the player out.
	Task<bool> Load(std::string pendingBook);
	Task<> InitializeFirebaseIfNeeded();
	Task<> LogIn();
	// Sets the game's clock by the server, or by the phone when the server can't be asked.
	Task<> StartClock();
	Task<bool> HandleServerMessageAndCheckError();
	void StartTrackLoadingLocalizationBundle(const std::string& language) const;
	// Waits a few seconds for the link of an advert: a player who comes from one begins with its book.
	Task<> WaitForLink();
	// The last step: the lobby, or a newer version of the game.
	Task<> CheckVersion();
	void ForceUpdate(std::string updateUrl) const;

	// The texts from the server. They are on their way while the player reads its message.
	Task<> localization;
};
