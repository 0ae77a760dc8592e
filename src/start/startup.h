#pragma once

#include "core/facade.h"
#include "platform/app/async.h"

// Takes the game from the splash screen to the lobby: texts, settings, windows and the server's clock, one after the
// other. It runs again whenever the game starts anew, as in another language, and then makes only what is missing.
// The body may name a book, which opens once the lobby is there.
class Command_Startup : public Command_Simple
{
public:
	static constexpr char Startup[] = "Startup";
	// The way to the lobby is free.
	static constexpr char SendLaunchEvents[] = "SendLaunchEvents";
	explicit Command_Startup(Facade& facade) : Command_Simple(Startup, facade) {}

	void Execute(const Notification& notification) override;

private:
	Task<> Run(std::string pendingBook);
	// False when the server keeps the player out.
	Task<bool> Load(std::string pendingBook);
	Task<> InitializeFirebaseIfNeeded();
	Task<bool> HandleServerMessageAndCheckError();
	void StartTrackLoadingLocalizationBundle(const std::string& language) const;
	// The last step: the lobby, or a newer version of the game.
	Task<> CheckVersion();
	Task<> ForceUpdate(std::string updateUrl);
	// Tells how long a phase of the start takes.
	Task<> Measure(std::string marker, std::function<Task<>()> phase);

	// The texts from the server. They are on their way while the player reads its message.
	Task<> localization;
};
