#pragma once

#include "core/facade.h"

// What must be there before the splash screen gives way to the lobby.
struct VO_Current_Splash_Loading_Progress
{
	bool isStoreDataLoaded = false;
	bool areLobbyBooksLoaded = false;
	bool gotSingularTrackerInstallAttribution = true;
	// The book that opens as soon as the loading is complete; empty when there is none.
	std::string pendingBookId;

	std::string ToString() const;
};

class Proxy_Current_Splash_Loading_Progress : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Current_Splash_Loading_Progress";
	// Sent by every function that sets a part of the progress, even when nothing has changed.
	static constexpr Topic<> LoadingProgressChanged{"LoadingProgressChanged"};

	explicit Proxy_Current_Splash_Loading_Progress(Facade& facade) : Proxy(Name, facade) {}

	void Reset();
	void SetStoreDataLoaded(bool loaded);
	void SetLobbyBookArtsLoaded(bool loaded);
	void GotSingularTrackerInstallAttribution(bool got);
	// These two send no notification.
	void SetPendingBook(std::string_view bookId) { data.pendingBookId = bookId; }
	const std::string& GetPendingBook() const { return data.pendingBookId; }

	const VO_Current_Splash_Loading_Progress& progress() const { return data; }

private:
	VO_Current_Splash_Loading_Progress data;
};

// Announces that the lobby is complete, each time the progress changes while everything is loaded.
class Command_On_Splash_Loading_Progress_Changed : public Command<>
{
public:
	static constexpr Topic<> OnLobbyLoadingCompleted{"OnLobbyLoadingCompleted"};

	explicit Command_On_Splash_Loading_Progress_Changed(Facade& facade)
		: Command(Proxy_Current_Splash_Loading_Progress::LoadingProgressChanged, facade)
	{}
	void Execute() override;
};
