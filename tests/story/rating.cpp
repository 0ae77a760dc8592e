/*
 * Checks the panel that asks for a rating: which buttons follow from the stars, what it reports,
 * when the reward is paid and when the story may go on. Reports and the call to go on end up in
 * the same list, so the tests can check their order as well.
 */
#include "story/choices/rating.h"

#include "core/notification_wait.h"
#include "platform/app/device.h"
#include "shop/premium_subscription.h"
#include "story_scene_test.h"
#include "wallet/reward_windows.h"

using testing::ElementsAre;

namespace
{
struct Rating : Story_Scene_Test
{
	Mediator_UI_Rate_Us_Panel& panel = Place<Mediator_UI_Rate_Us_Panel>("Panel_UI_Rate_Us");
	const Observer_Notification reports{facade,
		{Mediator_UI_Rate_Us_Panel::AnalyticsUserWentToRatingEvent.name,
			Mediator_UI_Rate_Us_Panel::AnalyticsUserSkippedRatingEvent.name,
			Mediator_UI_Rate_Us_Panel::AnalyticsUserSkippedInitialEvent.name},
		[this](const Notification& report) { heard.emplace_back(report.name); }};

	Rating() { facade.RegisterProxy(std::make_shared<Proxy_Premium_Subscription>(facade)); }

	// Counts from 1, so 5 taps the star at index 4. Other children of the container are skipped,
	// and a count without a star throws.
	void GiveStars(std::size_t count)
	{
		std::vector<Node> stars;
		for (const Node& node : Part("starsContainer").Children())
			if (node.Name() == "star")
				stars.push_back(node);
		Tap(stars.at(count - 1));
		Advance(0.5);
	}
};
}

TEST_F(Rating, LeadsHappyReadersToTheStoreAndTheOthersToTheMakers)
{
	Place<Mediator_UI_Reward_Animation_Window>("Window_UI_Diamonds_Reward_Animation");
	const int diamonds = Get<Proxy_Player_Monetary_Data>(facade).totalDiamonds();
	panel.Show(Hear("gone on"));
	Advance(0.5);
	EXPECT_TRUE(Part("initialTitle").IsActive());
	GiveStars(3);
	EXPECT_TRUE(Part("feedbackButton").IsActive());
	GiveStars(5);
	EXPECT_FALSE(Part("feedbackButton").IsActive());
	EXPECT_EQ(Part("reviewTitle").Alpha(), 1);
	Tap(Part("reviewButton"));
	// The second tap must not pay again: the balance grows by 5, not by 10, and there is one
	// report.
	Tap(Part("reviewButton"));
	EXPECT_EQ(Get<Proxy_Player_Monetary_Data>(facade).totalDiamonds(), diamonds + 5);
	EXPECT_THAT(heard, ElementsAre("AnalyticsUserWentToRatingEvent"));
	Advance(5);
	// The story goes on only after the reward has been shown.
	EXPECT_THAT(heard, ElementsAre("AnalyticsUserWentToRatingEvent", "gone on"));
	EXPECT_FALSE(stack->HasSomeWindow());
}

TEST_F(Rating, TheRewardOutlivesTheChapter)
{
	Place<Mediator_UI_Reward_Animation_Window>("Window_UI_Diamonds_Reward_Animation");
	panel.Show(Hear("gone on"));
	Advance(0.5);
	GiveStars(5);
	Tap(Part("reviewButton"));
	// The panel is gone before the reward has ended. Its window must still close, but nobody is
	// told to go on.
	facade.RemoveMediator(Mediator_UI_Rate_Us_Panel::Name);
	Advance(5);
	EXPECT_THAT(heard, ElementsAre("AnalyticsUserWentToRatingEvent"));
	EXPECT_FALSE(stack->HasSomeWindow());
}

TEST_F(Rating, CanBeLeftOut)
{
	panel.Show(Hear("gone on"));
	Advance(0.5);
	Tap(Part("laterButton"));
	Advance(1);
	// Empties the list too, so that the second round is checked by itself.
	EXPECT_THAT(std::exchange(heard, {}), ElementsAre("AnalyticsUserSkippedInitialEvent", "gone on"));

	panel.Show(Hear("gone on"));
	Advance(0.5);
	GiveStars(2);
	// With stars already given, leaving is reported as skipping the rating and not as skipping the
	// first question.
	TapBeside();
	Advance(1);
	EXPECT_THAT(heard, ElementsAre("AnalyticsUserSkippedRatingEvent", "gone on"));
}
