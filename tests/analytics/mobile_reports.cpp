/*
 * Reads back the analytics that the game writes to its log and compares names, values and counts
 * for the mobile, product and attribution services. The first tests call the logging functions
 * directly. The others start the game, send notifications and look at the events through Report,
 * which gives what was added while a function ran. Several notifications are sent twice, since a
 * report that must come once shows this only on the repeat.
 */
#include "analytics/mobile_reports.h"

#include "chapter_test.h"
#include "core/app/app_lifecycle.h"
#include "core/notification_wait.h"
#include "events/seasonal_offer.h"
#include "lobby/loading/lobby_entry.h"
#include "offers/long_term_offer.h"
#include "offers/target_bundles.h"
#include "onboarding/soft_start.h"
#include "platform/services/store.h"
#include "player/playthrough_profile.h"
#include "reports/reading.h"
#include "shop/coupons.h"
#include "shop/offer_action.h"
#include "shop/product_grants.h"
#include "shop/purchase_flow.h"
#include "shop/rewarded_ads.h"
#include "story/chapter/end_chapter.h"
#include "story/choices/choices.h"
#include "story/scene/story_modes.h"
#include "wallet/book_passes.h"
#include "wallet/event_tickets.h"

#include <regex>

using testing::ElementsAre;
using testing::EndsWith;
using testing::HasSubstr;
using testing::IsEmpty;
using testing::StartsWith;

using Mobile_Analytics = Engine_Test;

TEST_F(Mobile_Analytics, KeepsNumbersOf64BitsAndMakesAllElseATextOfAtMost99Letters)
{
	// Two kinds stay numbers, the 64-bit integer and the double. The int, float, bool and enum
	// become quoted text, and null stays null. A text of 99 letters passes whole; one of 100 keeps
	// its first 96 and gets three dots, which makes 99 again.
	mobile_analytics::LogEvent("sample", {{"long", std::int64_t(5)}, {"double", 5.}, {"int", 5}, {"float", 4.99f},
											 {"bool", true}, {"enum", Currency::Keys}, {"none", nullptr},
											 {"whole", std::string(99, 'a')}, {"cut", std::string(100, 'b')}});
	EXPECT_THAT(ReadReportedEvents(),
		ElementsAre(R"(sample {"long":5,"double":5.0,"int":"5","float":"4.99","bool":"True","enum":"Keys","none":null,)"
					R"("whole":")" +
					std::string(99, 'a') + R"(","cut":")" + std::string(96, 'b') + R"(..."})"));
}

TEST_F(Mobile_Analytics, TheProductAnalyticsGetWhatIsNew)
{
	int diamonds = 100;
	// The callback reads diamonds by reference when an event is logged, so the change to 70 needs
	// no second call. Common properties are written only where they differ: is_debug stays false
	// and is absent from the second line.
	product_analytics::SetCommonProperties(
		[&diamonds] { return product_analytics::Properties{{"current_gem", diamonds}, {"is_debug", false}}; });
	product_analytics::LogEvent("first");
	diamonds = 70;
	product_analytics::LogEvent("second");
	// Takes the callback back while diamonds still exists, since it refers to that local variable.
	product_analytics::SetCommonProperties({});
	// Both passes give the same id, and one first_event line is expected.
	for (int start = 0; start < 2; ++start)
		product_analytics::LogFirstEvent("register", "register--1", {{"deeplink", ""}});
	EXPECT_THAT(Split(ReadText(DataPath({"logs", "analytics.txt"})), '\n'),
		ElementsAre(EndsWith(R"(product common {"current_gem":100,"is_debug":false})"), EndsWith("event first {}"),
			EndsWith(R"(product common {"current_gem":70})"), EndsWith("event second {}"),
			EndsWith(R"(product first_event register {"deeplink":""})"), ""));
}

TEST_F(Mobile_Analytics, WritesAUserPropertyWhenItChanges)
{
	for (const int level : {1, 1, 2, 2})
		mobile_analytics::SetUserProperty("progress_level", level);
	const auto lines = Split(ReadText(DataPath({"logs", "analytics.txt"})), '\n');
	EXPECT_THAT(lines, ElementsAre(EndsWith(R"(mobile property progress_level "1")"),
						   EndsWith(R"(mobile property progress_level "2")"), ""));
}

struct Mobile_Reports : Chapter_Test
{
	// The events that are reported while `act` runs.
	static std::vector<std::string> Report(const std::function<void()>& act, std::string_view service = "mobile")
	{
		// The log already holds events from the start of the game, so their number is taken first
		// and that many are dropped from the front afterwards. This needs a log that only grows
		// while act runs.
		const auto before = std::ssize(ReadReportedEvents(service));
		act();
		auto events = ReadReportedEvents(service);
		events.erase(events.begin(), events.begin() + before);
		return events;
	}
	// Reports the offer as viewed and then starts the payment with the same purchase, which the
	// sandbox store delivers. The wait ends as soon as the wallet lists a purchase, so it needs a
	// player who has none yet.
	void BuyDiamonds()
	{
		store::GetSandbox().answer = store::Outcome::delivered;
		auto purchase =
			Get<Proxy_Purchase_Executors>(facade).GetExecutorForSkuOrNull("com.orvane.quillmere.120_zuanshi", true);
		purchase->source = "shop";
		purchase->dravoRecommendationsOfferWindow = OfferWindow::Shop;
		facade.SendNotification(VO_Dravo_Recommendations_Offer_Action::OfferAction,
			VO_Dravo_Recommendations_Offer_Action{*purchase, ActionType::View});
		facade.SendNotification(Executor_Purchase::InitializePayment, *purchase);
		RunUntil([this] { return !Get<Proxy_Player_Monetary_Data>(facade).data.purchases.empty(); });
	}
};

TEST_F(Mobile_Reports, EachEventIsAsItsReadersKnowIt)
{
	StartGameAndGoToLobby();
	Play("waltz1");
	const auto tryAll = [this](std::string_view mediator) {
		for (const auto& trial : FindAs<Reporter>(facade, mediator)->Trials())
			trial();
	};
	const auto events = Report([&] {
		for (const char* mediator : {"Mediator_Analytics", "Mediator_Firebase", "Mediator_Milestones_Analytics"})
			tryAll(mediator);
	});
	EXPECT_GT(events.size(), 90u);
	EXPECT_GT(Report([&] { tryAll("Mediator_ThinkAnalytics"); }, "product").size(), 35u);
	tryAll("Mediator_Singular");
	// Some reports need more than an empty body.
	EXPECT_THAT(TakeProblems(), testing::SizeIs(testing::Le(10)));
	EXPECT_THAT(FindUnknownEvents(), IsEmpty());
}

// Sends notifications whose reports depend on what is in their bodies. Game_Test compares all events with the list at
// the end.
TEST_F(Mobile_Reports, WhatAnEmptyBodyDoesNotCallForthIsKnownToo)
{
	StartGameAndGoToLobby();
	Play("waltz1");
	const auto events = Report([this] {
		// The element type is written out because the two pointers differ in type; as Coupon both
		// travel as the same type of body.
		for (const Coupon& coupon : std::initializer_list<Coupon>{
				 std::make_shared<Coupon_Sale_Book_Price>(), std::make_shared<Coupon_Halloween>()})
			for (const auto& topic :
				{Proxy_Coupon_Storage::CouponStorageCouponAdded, Proxy_Coupon_Storage::CouponStorageCouponActivated})
				facade.SendNotification(topic, coupon);
		using Pass = VO_Book_Pass_Storage::Type;
		for (const auto pass : {Pass::Hour, Pass::Day, Pass::Gold})
			Get<Proxy_Book_Passes_Storage>(facade).AddAndActivatePurchasedPass("waltz1", pass, int(pass));
		using Long_Term = Proxy_Long_Term_Offer;
		Get<Long_Term>(facade).data.config.sku = "com.orvane.quillmere.4_99_dollars";
		for (const auto& topic : {Long_Term::LongTermOfferActivated, Long_Term::LongTermOfferBought,
				 Long_Term::LongTermOfferDailyRewardCollected})
			facade.SendNotification(topic);
		facade.SendNotification(Long_Term::ShowLongTermOfferInfo.name, {}, "info_button");
		facade.SendNotification(Proxy_Seasonal_Offer::AnalyticsSeasonalOfferBuy, "Xmas_offer_buy");
		VO_Analytics_Voiceline recording;
		recording.eventName = "Voiceline_buy";
		facade.SendNotification(VO_Analytics_Voiceline::AnalyticsVoiceline, recording);
		InkChoiceVO choice;
		choice.cost = 15;
		facade.SendNotification(Command_Display_Choices::AnalyticsStoryChoiceDisplay, std::vector{choice, choice});
	});
	// Two coupons with two topics each, three passes, three topics of the long-term offer and four
	// single notifications: 4 + 3 + 3 + 4 = 14.
	EXPECT_GE(events.size(), 14u);
}

TEST_F(Mobile_Reports, SomeEventsDependOnWhatIsTold)
{
	StartGameAndGoToLobby();
	using Progress = Command_Write_Completed_Chapter_Progress;
	// The number of chapters is part of the event's name, and not every number has an event: 5 has
	// one and 6 has none.
	EXPECT_THAT(Report([this] { facade.SendNotification(Progress::ChaptersPlayedChanged, 5); }),
		ElementsAre(StartsWith("chapter_finished_5 ")));
	EXPECT_THAT(Report([this] { facade.SendNotification(Progress::ChaptersPlayedChanged, 6); }), IsEmpty());
	// The body counts from 0 and the reported tier from 1, as text.
	EXPECT_THAT(Report([this] { facade.SendNotification(Proxy_Target_Bundles::OfferPurchased, 0); }),
		ElementsAre(HasSubstr(R"("tier":"1")")));
	// The test above sends this notification with the type info_button; without a type it leaves
	// no event.
	EXPECT_THAT(Report([this] { facade.SendNotification(Proxy_Long_Term_Offer::ShowLongTermOfferInfo); }), IsEmpty());
}

TEST_F(Mobile_Reports, AReportThatFailsEndsThere)
{
	StartGameAndGoToLobby();
	bool isHeard = false;
	const Observer_Notification observer(facade, {"AnalyticsBreadcrumb"}, [&](const Notification&) { isHeard = true; });
	// No chapter is played.
	EXPECT_THAT(
		Report([this] { facade.SendNotification("AnalyticsBreadcrumb", VO_Breadcrumb_Cmd_Data{}); }), IsEmpty());
	EXPECT_TRUE(isHeard);
	EXPECT_THAT(TakeProblems(), testing::Contains(HasSubstr("Troubles logging an event: AnalyticsBreadcrumb")));
}

TEST_F(Mobile_Reports, WhereNothingCanBeWrittenTheGameGoesOn)
{
	// A file in the place of the log folder.
	WriteText(DataPath({"logs"}), "");
	StartGameAndGoToLobby();
	BuyDiamonds();
	facade.SendNotification(App::OnApplicationQuitStatus);
	EXPECT_THAT(ReadReportedEvents(), IsEmpty());
}

TEST_F(Mobile_Reports, APurchaseIsReportedOnceWithThePlayerAsHeWasBefore)
{
	StartGameAndGoToLobby();
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	auto events = Report([this] { BuyDiamonds(); });
	std::erase_if(events, [](const std::string& event) {
		return !event.starts_with("revenue") && !event.starts_with("purchase_m") && !event.starts_with("IAP") &&
			   !event.starts_with("first_purchase");
	});
	// The level in the third event is that of the player before this purchase counts, so it has to
	// be read before the wallet's new state is used.
	EXPECT_THAT(events,
		ElementsAre(StartsWith(R"(revenue_gained {"value":)"), StartsWith(R"(purchase_monetization {"currency":"USD")"),
			HasSubstr(R"("purchase_Level":"Empty_fish")"), StartsWith("first_purchase_bought ")));

	// Counts in the whole log and not through Report, so an unchanged number after the second
	// delivery proves that no such line was added.
	const auto countLines = [] {
		return std::ranges::count_if(
			Split(ReadText(DataPath({"logs", "analytics.txt"})), '\n'), [](const std::string& line) {
				return std::regex_search(line, std::regex("IAPTr|recharge_|attribution pur"));
			});
	};
	EXPECT_EQ(countLines(), 3);
	EXPECT_THAT(ReadReportedEvents("product"),
		testing::Contains(testing::AllOf(StartsWith("recharge "), HasSubstr(R"("pay_reason":"Diamonds120")"))));
	const auto& payment = wallet.data.purchases.front();
	// The same transaction arrives again, as when a store repeats a delivery. Its id is known by
	// then, so nothing is reported twice.
	const store::Purchase again{.productId = payment.productId, .transactionId = payment.transactionId};
	facade.SendNotification(Mediator_Dravo_Controller::PurchaseSuccess, again);
	EXPECT_EQ(countLines(), 3);
}

TEST_F(Mobile_Reports, TotalsThatWereReachedAreMilestones)
{
	StartGameAndGoToLobby();
	// Gives the milestones reported for a change from before to after. An event is cut at its
	// first space to leave the name, and the common beginning is removed, so
	// total_diamonds_spent_milestone50 becomes 50.
	const auto spend = [this](int before, int after) {
		std::string names;
		for (const std::string& event : Report([&] {
				 facade.SendNotification(
					 Proxy_Player_Playthrough_Progress::DiamondsSpentChanged, VO_Diamonds_Spent_Changed{before, after});
			 }))
			names += event.substr(0, event.find(' ')) + " ";
		return ReplaceAll(names, "total_diamonds_spent_milestone", "");
	};
	// A milestone counts when before lies under it and after reaches it. From 40 to 80 both 50 and
	// 75 are passed; from 50 to 60 none is, since 50 was reached already; from 74 to 75 the end
	// itself counts.
	EXPECT_EQ(spend(40, 60), "50 ");
	EXPECT_EQ(spend(40, 80), "50 75 ");
	EXPECT_EQ(spend(50, 60), "");
	EXPECT_EQ(spend(74, 75), "75 ");
}

TEST_F(Mobile_Reports, TheFirstDaysOfAPlayerAreCounted)
{
	StartGameAndGoToLobby();
	auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	// Sends the notification twice for one day number, and the expected text has room for one
	// event, so the second must add none. Names are cut to seven letters, so longer ones that
	// begin alike look the same here.
	const auto enter = [&](int daysBefore) {
		profile.data.loginDayNum = daysBefore;
		profile.data.loginTimer = Date();
		std::string names;
		for (int time = 0; time < 2; ++time)
			for (const std::string& event :
				Report([this] { facade.SendNotification(Command_On_Lobby_Loading_Completed::AnalyticsLobbyLoaded); }))
				names += event.starts_with("Login") ? event.substr(0, 7) : "";
		return names;
	};
	// The index is the value given to loginDayNum. At 3 and 5 the name begins with Login_1 again,
	// and at 7 no Login event is left.
	const char* events[] = {"Login_1", "Login_2", "Login_3", "Login_1", "Login_5", "Login_1", "Login_7", ""};
	for (int day = 0; day < 8; ++day)
		EXPECT_EQ(enter(day), events[day]);
}

TEST_F(Mobile_Reports, TheProductAnalyticsSeeBalancesBeforeAndAfter)
{
	StartGameAndGoToLobby();
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	wallet.SetCurrencyAmount(Currency::Keys, 7);
	// Turns the first product event into one line. Its JSON begins at the first space, after the
	// name. If nothing was reported, at() throws and the test fails.
	const auto change = [](const std::function<void()>& act) {
		const auto events = Report(act, "product");
		const json::Value event = json::Parse(events.at(0).substr(events.at(0).find(' ')));
		return Format("{0} {1} -> {2} {3}", event["obtain_or_consume"].To<std::string>(),
			event["change_before"].To<int>(), event["change_after"].To<int>(),
			event["change_reason"].To<std::string>());
	};
	EXPECT_EQ(change([&] { wallet.AddKeys(5, "daily_reward", AddCurrencyObjectId::DailyReward); }),
		"obtain 7 -> 12 daily_reward");
	// Reported before the key is taken.
	EXPECT_EQ(change([&] { wallet.ConsumeOneKey(ConsumeCurrencyObjectId::Chapter); }), "consume 13 -> 12 ");

	// Seven names are more than the joined text takes: the first event holds five of them with
	// slashes between, the second all seven as an array.
	const VO_Tickets_Spent tickets{EventTicketType::HairstyleTicket, {1, {"a", "b", "c", "d", "e", "f", "g"}}};
	EXPECT_THAT(Report([&] { facade.SendNotification(Proxy_Event_Ticket::TicketsSpent, tickets); }, "product"),
		ElementsAre(HasSubstr(R"("a/b/c/d/e")"),
			AllOf(HasSubstr(R"(["a","b","c","d","e","f","g"])"), HasSubstr(R"("BuyHairStyle")"))));
}

TEST_F(Mobile_Reports, TheFifthMarkOfAFirstChapterEndsTheGuide)
{
	StartGameAndGoToLobby();
	Play("waltz1");
	const auto pass = [this](int mark) {
		std::string names;
		VO_Breadcrumb_Cmd_Data data;
		data.breadcrumbNumber = mark;
		for (const std::string& event :
			Report([&] { facade.SendNotification(Command_Breadcrumb::AnalyticsBreadcrumb, data); }, "product"))
			names += event.substr(0, event.find(' ')) + " ";
		return names;
	};
	// The first pass of mark 5 writes the end of the guide twice and the next pass once, so one of
	// the two is kept to a single time. Mark 6 reports progress alone.
	EXPECT_EQ(pass(5), "complete_noviceguide_v2 complete_noviceguide_v2 novel_progress role_choices ");
	EXPECT_EQ(pass(5), "complete_noviceguide_v2 novel_progress role_choices ");
	EXPECT_EQ(pass(6), "novel_progress ");
}

TEST_F(Mobile_Reports, EachStepOfTheWelcomeIsReportedOnceForAPlayer)
{
	StartGameAndGoToLobby();
	auto& progress = Get<Proxy_Synchronize_Game_Progress>(facade);
	// What was reported is remembered apart for progress that is synchronized and progress that
	// isn't: the step counts once in either state, and its repeat gives 0.
	const auto countReports = [this](bool isSynchronized) {
		Get<Proxy_Synchronize_Game_Progress>(facade).progressSynchronized = isSynchronized;
		return Report(
			[this] { facade.SendNotification(Proxy_Soft_Start::AnalyticsSoftStartStepComplete, "Step_3"); }, "product")
			.size();
	};
	EXPECT_EQ(countReports(false), 1u);
	EXPECT_EQ(countReports(false), 0u);
	EXPECT_EQ(countReports(true), 1u);
	EXPECT_EQ(countReports(true), 0u);
	progress.progressSynchronized = true;
}

TEST_F(Mobile_Reports, WhatAnAdvertPaysGoesToAllServices)
{
	StartGameAndGoToLobby();
	ads::GetSandbox().isWatched = true;
	RunUntil([this] { return Get<Mediator_Video_Ads>(facade).IsAvailable(); });
	// 1,500,000 millionths are 1.5 in whole units, and the four entries checked below carry that
	// number. It is set before the advert is watched because the reports follow from watching.
	ads::GetSandbox().payment.millionths = 1'500'000;
	Await(Get<Mediator_Video_Ads>(facade).WatchRewardedAd("Calendar"));
	const std::string log = ReadText(DataPath({"logs", "analytics.txt"}));
	EXPECT_THAT(log, HasSubstr(R"(mobile event ad_impression {"value":1.5,"currency":"USD")"));
	EXPECT_THAT(log, HasSubstr(R"(mobile event Total_Ads_Revenue_001 {"value":1.5)"));
	EXPECT_THAT(log, HasSubstr(R"(product event admob_ad_revenue {"value_micros":1.5)"));
	EXPECT_THAT(log, HasSubstr(R"(attribution advert Admob {"currency":"USD","revenue":1.5})"));
}
