/*
 * At the start, sends an analytics event with the segment that the player's last recorded ecpm
 * falls into. Nothing is sent when the config is disabled or the value is 0.
 */
#include "shop/ad_mediation.h"

#include "analytics/offer_reports.h"
#include "core/config/remote_config.h"
#include "core/made_at_start.h"
#include "player/playthrough_profile.h"

static const Made_At_Start<Mediator_Iron_Source> mediation;

std::string Config_Ad_Segments::GetSegment(float value) const
{
	const Segment* lowest = nullptr;
	// The smallest limit that still holds the value wins. With the default list, 5.5 fits Low3 and
	// everything above it, and gets Low3; 120 fits none and gets "Huge".
	for (const Segment& segment : segments)
		if (value <= segment.maxValue && (!lowest || segment.maxValue < lowest->maxValue))
			lowest = &segment;
	return lowest ? lowest->name : lastSegmentName;
}

void Mediator_Iron_Source::StartService()
{
	const auto config =
		Get<Mediator_Firebase_Controller>(facade).GetObjectFromRemoteConfig<Config_Ad_Segments>("ad_segments_config");
	const float ecpm = Get<Proxy_Player_Playthrough_Progress>(facade).data.lastAdsEcpm;
	if (config.enabled && ecpm != 0)
		SendNotification(
			VO_Analytics_Ads_Segment::AdsSegmentSetEvent, VO_Analytics_Ads_Segment{config.GetSegment(ecpm), ecpm});
}
