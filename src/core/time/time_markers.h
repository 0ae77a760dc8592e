#pragma once

#include "core/facade.h"
#include "platform/app/async.h"
#include "platform/data/json.h"

#include <map>

// One measured phase of the game. All times are in seconds.
struct VO_Time_Marker
{
	// What analytics wants to know besides the times.
	using Parameters = json::Value::Object;

	std::string name;
	std::string key;
	float startTimeSinceStartup = 0;
	float stopTimeSinceStartup = 0;
	float duration = 0;
	float longestDeltaTime = 0;
	// The game was in the background for a while, so longestDeltaTime is meaningless.
	bool incorrectDeltaTime = false;
	Parameters customParameters;
};

// Measures how long the phases of the game take, and tells analytics:
//	const std::string key = markers.StartMarkerAndReturnKey("lobby_loading");
//	co_await LoadLobby();
//	markers.FinishMarker(key);
class Proxy_Time_Markers : public Proxy
{
public:
	static constexpr char Name[] = "TimeMarkerProxy";
	static constexpr Topic<VO_Time_Marker> TimeMarkerStartEvent{"TimeMarkerStartEvent"};
	static constexpr Topic<VO_Time_Marker> TimeMarkerFinishEvent{"TimeMarkerFinishEvent"};
	static constexpr Topic<VO_Time_Marker> TimeMarkerCancelEvent{"TimeMarkerCancelEvent"};

	using Parameters = VO_Time_Marker::Parameters;
	explicit Proxy_Time_Markers(Facade& facade);

	// Identifies this run of the program.
	const std::string randomSessionKey;

	std::string StartMarkerAndReturnKey(std::string_view name, Parameters customParameters = {});
	// These parameters replace those of the start. An empty key is ignored.
	void FinishMarker(std::string_view key, Parameters customParameters = {});
	void CancelMarker(std::string_view key, Parameters customParameters = {});
	// Adds the speed of the download. The time is in seconds.
	void FinishDownloadingMarker(
		std::string_view key, std::uint64_t downloadedBytes, double downloadTime, Parameters customParameters = {});

	// From the start of the game to the lobby.
	void StartAppLoadingMarker(bool isFirstSession);
	void FinishAppLoadingMarker(bool isFirstSession);

	// Null when there is no open marker with this key.
	const VO_Time_Marker* GetMarker(std::string_view key) const;

	void OnFocusChanged();
	void OnRegister() override;
	void OnRemove() override { frames.Stop(); }

private:
	void Stop(std::string_view key, Parameters customParameters, Topic<VO_Time_Marker> event);
	Task<> MeasureFrames();

	std::map<std::string, VO_Time_Marker, std::less<>> openMarkers;
	std::string appLoadingKey;
	Any_Task frames;
};

// Runs a phase and measures how long it takes.
Task<> MeasurePhase(Facade& facade, std::string name, std::function<Task<>()> phase);
