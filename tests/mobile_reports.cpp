/*
 * Checks what the mobile analytics write: the form of values, user properties, and the events that
 * notifications and a purchase cause. Report counts the events before an action and returns only
 * those added by it, so the events of the game's start don't disturb a test. Notifications go
 * through the facade, and failures are collected as problems that a test takes out afterwards.
 */
#include "analytics/mobile_reports.h"

#include "chapter_test.h"
#include "core/notification_wait.h"
#include "offers/long_term_offer.h"
#include "offers/target_bundles.h"
#include "platform/services/store.h"
#include "shop/product_grants.h"
#include "shop/purchase_flow.h"
#include "story/chapter/end_chapter.h"
#include "wallet/wallet.h"

using testing::ElementsAre;
using testing::EndsWith;
using testing::HasSubstr;
using testing::IsEmpty;
using testing::StartsWith;

using Mobile_Analytics = Engine_Test;

TEST_F(Mobile_Analytics, KeepsNumbersOf64BitsAndMakesAllElseATextOfAtMost99Letters)
{
	// Only the 64-bit integer, the double and the null keep their JSON type, while int, float,
	// bool and enum become texts. A text of 99 letters stays whole. One of 100 is cut to 96
	// letters and three dots, which makes 99 again.
	mobile_analytics::LogEvent("sample", {{"long", std::int64_t(5)}, {"double", 5.}, {"int", 5}, {"float", 4.99f},
											 {"bool", true}, {"enum", PurchasedProductType::Keys}, {"none", nullptr},
											 {"whole", std::string(99, 'a')}, {"cut", std::string(100, 'b')}});
	EXPECT_THAT(ReadReportedEvents(),
		ElementsAre(R"(sample {"long":5,"double":5.0,"int":"5","float":"4.99","bool":"True","enum":"Keys","none":null,)"
					R"("whole":")" +
					std::string(99, 'a') + R"(","cut":")" + std::string(96, 'b') + R"(..."})"));
}

TEST_F(Mobile_Analytics, WritesAUserPropertyWhenItChanges)
{
	for (const int level : {1, 1, 2, 2})
		mobile_analytics::SetUserProperty("progress_level", level);
	const auto lines = Split(ReadText(DataPath({"logs", "analytics.txt"})), '\n');
	// Four calls leave two lines, because a repeated value writes nothing. The empty last item
	// comes from the line break at the end of the text.
	EXPECT_THAT(lines, ElementsAre(EndsWith(R"(mobile property progress_level "1")"),
						   EndsWith(R"(mobile property progress_level "2")"), ""));
}

struct Mobile_Reports : Chapter_Test
{
	// What is reported meanwhile.
	std::vector<std::string> Report(const std::function<void()>& act)
	{
		const auto before = std::ssize(ReadReportedEvents());
		act();
		auto events = ReadReportedEvents();
		// This relies on the list only growing during a test: the first "before" entries are the
		// old ones.
		events.erase(events.begin(), events.begin() + before);
		return events;
	}
};

TEST_F(Mobile_Reports, EachEventIsAsItsReadersKnowIt)
{
	StartGameAndGoToLobby();
	// Some reports read the chapter being played. The breadcrumb test below shows one failing
	// without it.
	Play("waltz1");
	const auto events = Report([this] {
		for (const auto& trial : Get<Mediator_Analytics>(facade).Trials())
			trial();
	});
	// Some reports need more than an empty body.
	EXPECT_THAT(TakeProblems(), testing::SizeIs(testing::Le(5)));
	EXPECT_GT(events.size(), 80u);
	EXPECT_THAT(FindUnknownEvents(), IsEmpty());
}

TEST_F(Mobile_Reports, SomeEventsDependOnWhatIsTold)
{
	StartGameAndGoToLobby();
	using Progress = Command_Write_Completed_Chapter_Progress;
	// Not every count is reported: 5 gives an event, 6 gives none.
	EXPECT_THAT(Report([this] { facade.SendNotification(Progress::ChaptersPlayedChanged, 5); }),
		ElementsAre(StartsWith("chapter_finished_5 ")));
	EXPECT_THAT(Report([this] { facade.SendNotification(Progress::ChaptersPlayedChanged, 6); }), IsEmpty());
	// The tier in the event counts from one, so offer 0 is reported as "1".
	EXPECT_THAT(Report([this] { facade.SendNotification(Proxy_Target_Bundles::OfferPurchased, 0); }),
		ElementsAre(HasSubstr(R"("tier":"1")")));
	EXPECT_THAT(Report([this] { facade.SendNotification(Proxy_Long_Term_Offer::ShowLongTermOfferInfo); }), IsEmpty());
}

TEST_F(Mobile_Reports, AReportThatFailsEndsThere)
{
	StartGameAndGoToLobby();
	bool isHeard = false;
	// Shows that a failing report doesn't keep the notification from other observers.
	const Observer_Notification observer(facade, {"AnalyticsBreadcrumb"}, [&](const Notification&) { isHeard = true; });
	// No chapter is played.
	EXPECT_THAT(
		Report([this] { facade.SendNotification("AnalyticsBreadcrumb", VO_Breadcrumb_Cmd_Data{}); }), IsEmpty());
	EXPECT_TRUE(isHeard);
	EXPECT_THAT(TakeProblems(), testing::Contains(HasSubstr("Troubles logging an event: AnalyticsBreadcrumb")));
}

TEST_F(Mobile_Reports, APurchaseIsReportedOnceWithThePlayerAsHeWasBefore)
{
	StartGameAndGoToLobby();
	// The sandbox store answers at once with a delivery, so no real payment is needed.
	store::GetSandbox().answer = store::Outcome::delivered;
	auto purchase =
		Get<Proxy_Purchase_Executors>(facade).GetExecutorForSkuOrNull("com.orvane.quillmere.120_zuanshi", true);
	ASSERT_TRUE(purchase);
	purchase->source = "shop";
	purchase->dravoRecommendationsOfferId = OfferId::Ignored;
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	auto events = Report([&] {
		facade.SendNotification(Executor_Purchase::InitializePayment, *purchase);
		// The purchase ends some frames later. Waiting inside Report makes its events count as
		// new.
		RunUntil([&] { return !wallet.data.purchases.empty(); });
	});
	// Other events may come meanwhile, so only the four groups about payments are compared, in
	// their order.
	std::erase_if(events, [](const std::string& event) {
		return !event.starts_with("revenue") && !event.starts_with("purchase_") && !event.starts_with("IAP") &&
			   !event.starts_with("first_purchase");
	});
	EXPECT_THAT(events,
		ElementsAre(StartsWith(R"(revenue_gained {"value":)"), StartsWith(R"(purchase_monetization {"currency":"USD")"),
			HasSubstr(R"("purchase_Level":"Empty_fish")"), StartsWith("first_purchase_bought ")));

	const auto& payment = wallet.data.purchases.front();
	// Announces the same product and transaction a second time, which must not give a second
	// IAPTransaction.
	const store::Purchase again{.productId = payment.sku, .transactionId = payment.transactionId};
	EXPECT_THAT(Report([&] { facade.SendNotification(Mediator_Dravo_Controller::PurchaseSuccess, again); }),
		testing::Not(testing::Contains(StartsWith("IAPTransaction"))));
}
