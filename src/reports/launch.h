#pragma once

#include "core/facade.h"

// What the start of the game reports to analytics.

// Sent when the version check has passed and the lobby begins to load.
inline constexpr Topic<> SendLaunchEvents{"SendLaunchEvents"};
// Sent when the synchronization with the game server has ended.
inline constexpr Topic<> OnProgressSynchronized{"OnProgressSynchronized"};
// The player has reached his first chapter, or isn't new.
inline constexpr Topic<> FirstLaunchEnds{"FirstLaunchEnds"};

// How far the very first launch has come.
struct VO_First_Launch_Loading_Progress
{
	static constexpr Topic<VO_First_Launch_Loading_Progress> AnalyticsFirstLaunchProgress{
		"AnalyticsFirstLaunchProgress"};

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
	static constexpr Topic<VO_First_Launch_Loading_Progress_Error> AnalyticsFirstLaunchProgressErr{
		"AnalyticsFirstLaunchProgressErr"};

	std::string condition;
	std::string stackTrace;
};
