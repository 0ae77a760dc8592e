/*
 * Reports the player's advert segment at the start, takes the offerwall's callbacks and keeps the
 * offerwall's promotion. In the mediator, the shop, the lobby, the closing of the offerwall and a
 * timer only set the reward type. OnCredited later sends that type along with the result, and the
 * command uses it to decide whether the player sees a message. The promotion works apart from
 * this: it takes its multiplier and end from the broadcasts and measures the time left by the
 * server's clock.
 */
#include "offers/ad_mediation.h"

#include "broadcasts/broadcasts.h"
#include "core/app/game_state.h"
#include "core/app/splash_progress.h"
#include "core/config/remote_config.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "core/time/calendar.h"
#include "core/time/main_loop.h"
#include "core/time/time_server.h"
#include "lobby/pages/shop_window.h"
#include "platform/data/enum_name.h"
#include "platform/data/text.h"
#include "player/playthrough_profile.h"
#include "reports/offers.h"
#include "ui/messages/message_panel.h"

namespace
{
const Made_At_Start<Mediator_Iron_Source> mediation;
const Made_At_Start<Command_Handle_Iron_Source_Offerwall_Result> handleResult;
const Made_At_Start<Proxy_Offerwall_Promo> promo;

constexpr Time_Span try_get_reward_period = std::chrono::minutes(5);

struct DTO_Offerwall_Promo_Broadcast
{
	std::string multiplier;

	static void Fields(auto&& field, auto& payload) { field("multiplier", payload.multiplier); }
};
}

// Takes the smallest maxValue that isn't below the value. With the default segments 3.5 is above
// Low1's 2.99 and gets Low2, 99.99 still gets High3, and 120 gets Huge. If two segments share a
// maxValue, the earlier one wins.
std::string Config_Ad_Segments::GetSegment(float value) const
{
	const Segment* lowest = nullptr;
	for (const Segment& segment : segments)
		if (value <= segment.maxValue && (!lowest || segment.maxValue < lowest->maxValue))
			lowest = &segment;
	return lowest ? lowest->name : lastSegmentName;
}

void Mediator_Iron_Source::StartService()
{
	const auto config =
		Get<Mediator_Firebase_Controller>(facade).GetObjectFromRemoteConfig<Config_Ad_Segments>("ad_segments_config");
	// Zero sends nothing, since it would otherwise put the player into the lowest segment.
	const float ecpm = Get<Proxy_Player_Playthrough_Progress>(facade).data.lastAdsEcpm;
	if (config.enabled && ecpm != 0)
		SendNotification(
			VO_Analytics_Ads_Segment::AdsSegmentSetEvent, VO_Analytics_Ads_Segment{config.GetSegment(ecpm), ecpm});
}

Mediator_Iron_Source::Mediator_Iron_Source(Facade& facade) : Mediator(Name, facade)
{
	Hear({Mediator_UI_Shop_Window::StoreOpened, Command_On_Splash_Loading_Progress_Changed::OnLobbyLoadingCompleted},
		[this] { TryToGetOfferwallReward(true); });
	// Restarting the time keeps the timer from setting the type back to silent for the next five
	// minutes. Opening the shop or the lobby can still do so earlier.
	Hear(OfferwallClosedEvent, [this] {
		_lastDate = Get<Proxy_Time_Server>(this->facade).GetUtcDateNow();
		TryToGetOfferwallReward(false);
	});
	// Gives the timer its starting point. As long as _lastDate is empty, AskNowAndThen does
	// nothing.
	Hear(Proxy_Time_Server::TimeServerInitializedEvent,
		[this] { _lastDate = Get<Proxy_Time_Server>(this->facade).GetUtcDateNow(); });
	Hear(Command_Ticker::OneSecondHasPassed, [this] { AskNowAndThen(); });
}

void Mediator_Iron_Source::AskNowAndThen()
{
	const auto& state = Get<Proxy_Current_Game_State>(facade);
	// Elsewhere _lastDate stays as it is, so if the five minutes run out there, the first tick
	// back in the lobby or a chapter asks at once.
	if (!_lastDate || !(state.IsLobby() || state.IsChapter()))
		return;
	const Date now = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	if (now - *_lastDate < try_get_reward_period)
		return;
	_lastDate = now;
	TryToGetOfferwallReward(true);
}

void Mediator_Iron_Source::TryToGetOfferwallReward(bool isSilent)
{
	_rewardType = isSilent ? OfferwallTypeSilent : OfferwallTypeNormal;
}

void Mediator_Iron_Source::OnCredited(const std::map<std::string, std::string>& values) const
{
	SendNotification(
		Command_Handle_Iron_Source_Offerwall_Result::HandleResult, Result_Offerwall::Success(values), _rewardType);
}

// Missing or unreadable credits count as 0, and errorSource keeps its default, None.
Result_Offerwall Result_Offerwall::Success(const std::map<std::string, std::string>& values)
{
	const auto credits = values.find("credits");
	return {credits == values.end() ? 0 : int(ParseInteger(credits->second).value_or(0))};
}

void Command_Handle_Iron_Source_Offerwall_Result::Handle(const Notification& notification)
{
	using Source = Result_Offerwall::OfferwallErrorSource;
	const Source source = notification.Body<Result_Offerwall>().errorSource;
	if (notification.type == Mediator_Iron_Source::OfferwallTypeSilent)
		return;
	const char* message = source == Source::GettingReward ? "#restore_offerwall_reward_message"
						  : source == Source::Show        ? "#notification_offerwall_not_available"
														  : "#notification_something_went_wrong";
	Get<Mediator_Common_Message_Panel>(facade).ShowMessageWithTitleFromKey(message, true, "#warning");
	if (source == Source::None)
		Logger_Orvane::LogWarning(
			Format("{0}\nCannot handle error source {1}", executeOnNotification, EnumName(source)));
}

void Proxy_Offerwall_Promo::ReadBroadcasts()
{
	// Cleared first, so that a promotion ends when its broadcast is gone or no longer valid.
	endDate.reset();
	multiplier.clear();
	const Date now = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	for (const auto& broadcast : Get<Proxy_Broadcasts>(facade).GetBroadcasts(Names_Broadcast::OfferwallPromo))
	{
		const auto milliseconds = ParseInteger(broadcast.finishDate);
		// An unreadable date becomes 0, the start of 1970, and so is skipped below as already
		// over.
		const Date end = TimeUtil::UnixMillisecondsToUtcDateTime(milliseconds.value_or(0));
		if (end <= now)
			continue;
		// The first running broadcast with a readable payload wins. An unreadable one doesn't end
		// the search.
		if (const auto payload = Extensions_Broadcasts::TryParsePayload<DTO_Offerwall_Promo_Broadcast>(broadcast))
		{
			multiplier = payload->multiplier;
			endDate = end;
			return;
		}
	}
}

Time_Span Proxy_Offerwall_Promo::GetTimeLeft() const
{
	// The end date stays set after it has passed, until the next reading, so IsPromoActive has to
	// compare the time and can't just test for a date.
	return endDate ? *endDate - Get<Proxy_Time_Server>(facade).GetUtcDateNow() : Time_Span();
}
