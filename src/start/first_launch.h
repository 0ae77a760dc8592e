#pragma once

#include "core/facade.h"
#include "platform/app/async.h"

// How far the very first launch has come, for analytics.
struct VO_First_Launch_Loading_Progress
{
	// The player is back: the game server knows him.
	bool reinstall = false;
	// In seconds, since the report began.
	float time = 0;
	int errorsCount = 0;
	bool facebookInitialized = false;
	bool firebaseInitialized = false;
	bool dravoInitialized = false;
	bool progressSynchronized = false;
	bool lobbyLoaded = false;
};

struct VO_First_Launch_Loading_Progress_Error
{
	std::string condition;
	std::string stackTrace;
};

// Follows the first launch: it reports what has come up so far again and again for ten minutes, and each error at once.
// It is there until the player has reached his first chapter.
class Proxy_First_Launch_Loading_Progress : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_First_Launch_Loading_Progress";
	// With the progress, and with the error.
	static constexpr Topic<VO_First_Launch_Loading_Progress> AnalyticsFirstLaunchProgress{
		"AnalyticsFirstLaunchProgress"};
	static constexpr Topic<VO_First_Launch_Loading_Progress_Error> AnalyticsFirstLaunchProgressErr{
		"AnalyticsFirstLaunchProgressErr"};
	explicit Proxy_First_Launch_Loading_Progress(Facade& facade);

	VO_First_Launch_Loading_Progress data;

	void Send();
	void OnRegister() override;
	void OnRemove() override;

private:
	Task<> SendAgainAndAgain();
	void OnError(const std::string& condition, const std::string& stackTrace);

	const double startTime;
	Any_Task reports;
	std::shared_ptr<void> logListener;
};

// Hears what has come up.
class Mediator_First_Launch_Loading_Progress : public Mediator
{
public:
	static constexpr char Name[] = "Mediator_First_Launch_Loading_Progress";
	explicit Mediator_First_Launch_Loading_Progress(Facade& facade);
};
