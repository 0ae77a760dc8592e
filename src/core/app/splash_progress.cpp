/*
 * Collects what has been loaded behind the splash screen and announces when the lobby can be
 * shown. Each setter stores its flag and sends LoadingProgressChanged; the command listens for
 * that, checks all three flags and sends OnLobbyLoadingCompleted. The flags may therefore arrive
 * in any order.
 */
#include "core/app/splash_progress.h"

#include "core/made_at_start.h"
#include "platform/data/text.h"

static const Made_At_Start<Command_On_Splash_Loading_Progress_Changed> progressChanged;
static const Made_At_Start<Proxy_Current_Splash_Loading_Progress> loadingProgress;

std::string VO_Current_Splash_Loading_Progress::ToString() const
{
	const auto state = [](bool isThere) { return isThere ? "initialized" : "NOT INITIALIZED"; };
	return Format("Store: {0}\nLobby books: {1}\nGot Singular Deeplink: {2}\n", state(isStoreDataLoaded),
		state(areLobbyBooksLoaded), gotSingularTrackerInstallAttribution ? "True" : "False");
}

void Proxy_Current_Splash_Loading_Progress::Reset()
{
	// Also forgets the pending book and sets the attribution flag back to true, its default. After
	// this, store data and book arts are enough to complete the loading, unless
	// GotSingularTrackerInstallAttribution(false) is called.
	data = {};
	SendNotification(LoadingProgressChanged);
}

void Proxy_Current_Splash_Loading_Progress::SetStoreDataLoaded(bool loaded)
{
	data.isStoreDataLoaded = loaded;
	SendNotification(LoadingProgressChanged);
}

void Proxy_Current_Splash_Loading_Progress::SetLobbyBookArtsLoaded(bool loaded)
{
	data.areLobbyBooksLoaded = loaded;
	SendNotification(LoadingProgressChanged);
}

void Proxy_Current_Splash_Loading_Progress::GotSingularTrackerInstallAttribution(bool got)
{
	data.gotSingularTrackerInstallAttribution = got;
	SendNotification(LoadingProgressChanged);
}

void Command_On_Splash_Loading_Progress_Changed::Execute()
{
	const auto& progress = Get<Proxy_Current_Splash_Loading_Progress>(facade).progress();
	if (progress.areLobbyBooksLoaded && progress.isStoreDataLoaded && progress.gotSingularTrackerInstallAttribution)
		SendNotification(OnLobbyLoadingCompleted);
}
