/*
 * Times named pieces of work and tells the listeners when they start, finish or are cancelled.
 * Starting a marker puts it into openMarkers under a new key, which the caller needs to stop it;
 * finishing and cancelling share Stop and differ in the event sent. Meanwhile a routine records
 * the longest frame in the open markers, and a change of focus flags them, because their frame
 * times are then unreliable.
 */
#include "core/time/time_markers.h"

#include "core/app/not_unit_test_meta.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "core/runner_coroutine.h"
#include "platform/app/clock.h"
#include "platform/app/device.h"

#include <cmath>

static const Made_At_Start<Proxy_Time_Markers> timeMarkers;

Proxy_Time_Markers::Proxy_Time_Markers(Facade& facade) : Proxy(Name, facade), randomSessionKey(device::NewGuid()) {}

void Proxy_Time_Markers::OnRegister()
{
	// The check is made once, at registration, so Proxy_Not_Unit_Test_Meta has to be registered
	// earlier. Without it no frames are measured.
	if (facade.HasProxy(Proxy_Not_Unit_Test_Meta::Name))
		frames = StartRoutine(GetRunner_Coroutine(facade), MeasureFrames());
}

Task<> Proxy_Time_Markers::MeasureFrames()
{
	double lastFrame = RealTime();
	while (true)
	{
		co_await NextFrame();
		// The exchange stores the new time and gives back that of the last frame, so the
		// measurements follow one another.
		const float time = float(RealTime() - std::exchange(lastFrame, RealTime()));
		for (auto& [key, marker] : openMarkers)
			marker.longestDeltaTime = std::max(marker.longestDeltaTime, time);
	}
}

std::string Proxy_Time_Markers::StartMarkerAndReturnKey(std::string_view name, Parameters customParameters)
{
	const VO_Time_Marker marker{
		.name = std::string(name),
		.key = device::NewGuid(),
		.startTimeSinceStartup = float(RealTime()),
		.incorrectDeltaTime = !device::IsFocused(),
		.customParameters = std::move(customParameters),
	};
	// Stored before the event is sent, so a receiver can already find the marker by its key.
	openMarkers[marker.key] = marker;
	SendNotification(TimeMarkerStartEvent, marker);
	return marker.key;
}

void Proxy_Time_Markers::FinishMarker(std::string_view key, Parameters customParameters)
{
	Stop(key, std::move(customParameters), TimeMarkerFinishEvent);
}

void Proxy_Time_Markers::CancelMarker(std::string_view key, Parameters customParameters)
{
	Stop(key, std::move(customParameters), TimeMarkerCancelEvent);
}

void Proxy_Time_Markers::FinishDownloadingMarker(
	std::string_view key, std::uint64_t downloadedBytes, double downloadTime, Parameters customParameters)
{
	// 3,000,000 bytes in 2 seconds give 1,500,000. A download time of zero gives 0 instead of a
	// division by zero. Both values replace what the caller has put under these names.
	customParameters["bytes_per_second"] = downloadTime > 0 ? std::llrint(double(downloadedBytes) / downloadTime) : 0;
	customParameters["downloaded_bytes"] = downloadedBytes;
	FinishMarker(key, std::move(customParameters));
}

void Proxy_Time_Markers::Stop(std::string_view key, Parameters customParameters, Topic<VO_Time_Marker> event)
{
	// An empty key is passed over silently, while an unknown one, such as that of a marker already
	// stopped, is logged.
	if (key.empty())
		return;
	const auto found = openMarkers.find(key);
	if (found == openMarkers.end())
		return Logger_Orvane::LogWarning(
			"Can't stop marker «" + std::string(key) + "» because it is null", "Time Markers");

	// Taken out of the map before the event is sent, so a receiver that stops the same key again
	// finds nothing.
	VO_Time_Marker marker = std::move(openMarkers.extract(found).mapped());
	marker.stopTimeSinceStartup = float(RealTime());
	marker.duration = marker.stopTimeSinceStartup - marker.startTimeSinceStartup;
	// Replaces the parameters given at the start, which went out with the start event; the two
	// sets aren't merged.
	marker.customParameters = std::move(customParameters);
	SendNotification(event, std::move(marker));
}

void Proxy_Time_Markers::StartAppLoadingMarker(bool isFirstSession)
{
	appLoadingKey = StartMarkerAndReturnKey("app_loading", {{"most_likely_first_session", isFirstSession}});
}

void Proxy_Time_Markers::FinishAppLoadingMarker(bool isFirstSession)
{
	// Clears the key as it is used, so a second call ends quietly in Stop.
	FinishMarker(std::exchange(appLoadingKey, {}), {{"is_first_session", isFirstSession}});
}

const VO_Time_Marker* Proxy_Time_Markers::GetMarker(std::string_view key) const
{
	const auto found = openMarkers.find(key);
	// The pointer leads into the map and is valid until the marker is stopped. Don't keep it
	// across a wait.
	return found == openMarkers.end() ? nullptr : &found->second;
}

void Proxy_Time_Markers::OnFocusChanged()
{
	for (auto& [key, marker] : openMarkers)
		marker.incorrectDeltaTime = true;
}

// The name and the phase are taken by value, so the coroutine owns them while it is suspended. The
// facade is a reference and must outlive it. The finish event is sent when the phase ends without
// an exception.
Task<> MeasurePhase(Facade& facade, std::string name, std::function<Task<>()> phase)
{
	const std::string key = Get<Proxy_Time_Markers>(facade).StartMarkerAndReturnKey(name);
	co_await phase();
	Get<Proxy_Time_Markers>(facade).FinishMarker(key);
}
