/*
 * Turns notifications from reading, purchases and quitting into events on a new player's first
 * days, and sends milestone events for spent diamonds and read chapters. The first reporter calls
 * the mobile analytics directly. The second only decides that a milestone was reached and sends a
 * notification, which the handler in mobile_events.cpp logs under the name it carries. Both read
 * the player's profile or the remote config when something happens, not when they are constructed.
 */
#include "analytics/milestones.h"

#include "core/app/app_lifecycle.h"
#include "core/config/remote_config.h"
#include "core/made_at_start.h"
#include "player/playthrough_profile.h"
#include "reports/reading.h"
#include "shop/store_bridge.h"
#include "story/chapter/end_chapter.h"
#include "story/chapter/load_chapter.h"
#include "story/scene/story_modes.h"

static const Made_At_Start<Mediator_Firebase> firstDays;
static const Made_At_Start<Mediator_Milestones_Analytics> milestones;

using mobile_analytics::LogEvent;

Mediator_Firebase::Mediator_Firebase(Facade& facade) : Reporter(Name, facade)
{
	Hear(Command_Breadcrumb::AnalyticsBreadcrumb, [](auto& mark) {
		if (mark.breadcrumbNumber == 5)
			LogEvent("complete_guide", {});
	});
	Hear(Mediator_Dravo_Controller::PurchaseSuccess, [this](auto& delivered) {
		if (!WasReported(delivered))
			LogWhetherHePays();
	});
	Hear(App::OnApplicationQuitStatus, [this] { LogWhetherHePays(); });
	Hear(Proxy_Player_Playthrough_Progress::Analytics_Set_First_Book,
		[](auto& book) { LogEvent("First_Novel", {{"first_novel", book}}); });
	Hear(AnalyticsResourceSpentOnPremiumVO::AnalyticsResourceSpentOnPremiumItem, [](auto& payment) {
		LogEvent("premium_choice", {{"bookId", payment.bookId}, {"type", payment.type}, {"premiumId", payment.outfit},
									   {"resourceId", payment.resource}});
	});
	Hear(Command_Load_Chapter_Contents::AnalyticsLoadedChapter, [this](auto& chapter) {
		LogEvent("novel", {{"book_id", chapter->GetFullId()}, {"chapter_number", chapter->chapterNumber},
							  {"is_newplayer", IsFirstPlay(*chapter)}});
	});
}

// On a purchase, this runs before the profile counts it.
void Mediator_Firebase::LogWhetherHePays() const
{
	// Find is used instead of Get because a missing profile is an expected case here.
	auto* profile = Find<Proxy_Player_Playthrough_Progress>(facade);
	// There is no profile yet when the player quits while the game is starting.
	if (!profile)
		return;
	const bool isPayer = profile->HasBoughtSomething();
	// Marks players of the first day as paying even when they only quit. Those who evaluate the event know that.
	profile->OnSetFirstDayPayStatus();
	// Day 0 and day 1 both count as the first day. From day 2 on, only is_payer is sent.
	if (profile->GetLoginDayNum() <= 1)
		LogEvent("purchase_0day", {{"purchase_0day", profile->IsFirstDayPay()}});
	LogEvent("is_payer", {{"is_payer", isPayer}});
}

void Mediator_Firebase::LogDay() const
{
	const int day = Get<Proxy_Player_Playthrough_Progress>(facade).GetLoginDayNum();
	if (day > 7)
		return;
	// Days 4 and 6 have no name of their own and fall back to 1: day 3 sends Login_3day, day 4
	// sends Login_1day.
	const bool hasName = day == 2 || day == 3 || day == 5 || day == 7;
	LogEvent(Format("Login_{0}day", hasName ? day : 1), {});
}

Mediator_Milestones_Analytics::Mediator_Milestones_Analytics(Facade& facade) : Reporter(Name, facade)
{
	Hear(Proxy_Player_Playthrough_Progress::DiamondsSpentChanged, [this](auto& spent) {
		// The lower bound is exclusive and the upper inclusive, so one big payment can reach
		// several milestones and none is sent twice as the total grows. With 50 and 75, going from
		// 40 to 80 sends both, and going from 50 to 60 sends neither.
		for (const int milestone : Config().diamonds)
			if (spent.diamondsSpentBefore < milestone && milestone <= spent.diamondsSpentAfter)
				SendNotification(SendMilestoneAnalyticsEvent, mobile_analytics::Parameters{{"Diamonds", milestone}},
					Format("total_diamonds_spent_milestone{0}", milestone));
	});
	Hear(Command_Write_Completed_Chapter_Progress::ChaptersPlayedChanged, [this](int chapters) {
		for (const int milestone : Config().chapters)
			if (chapters == milestone)
				SendNotification(SendMilestoneAnalyticsEvent, mobile_analytics::Parameters{{"Chapters", milestone}},
					Format("total_chapters_read_milestone{0}", milestone));
	});
}

const Map_Milestones& Mediator_Milestones_Analytics::Config()
{
	// Read once and then kept, so a later change of the remote config has no effect on this
	// object.
	if (!config)
		config = Get<Mediator_Firebase_Controller>(facade).GetObjectFromRemoteConfig(
			"special_analytics_config", Map_Milestones{{50, 75}, {1, 2, 3}});
	return *config;
}
