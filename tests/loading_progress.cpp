/*
 * Checks how loading phases divide one bar among named tasks, by noting the values that the
 * tracker sends out.
 */
#include "assets/loading_progress.h"

#include "engine_test.h"

using testing::ElementsAre;
using testing::HasSubstr;

namespace
{
// Notes where the bar is sent.
struct Bar : Mediator
{
	explicit Bar(Facade& facade) : Mediator("Bar", facade) {}
	std::vector<std::string> ListNotificationInterests() const override
	{
		return {Proxy_Loading_Progress_Tracker::ChangeLoadingProgress,
			Proxy_Loading_Progress_Tracker::ChangeLoadingProgressImmediately};
	}
	void HandleNotification(const Notification& notification) override { moves.push_back(notification.Body<float>()); }

	std::vector<float> moves;
};
}

TEST_F(Engine_Test, PhasesShareTheLoadingBar)
{
	Facade facade;
	const auto bar = std::make_shared<Bar>(facade);
	facade.RegisterMediator(bar);
	Proxy_Loading_Progress_Tracker tracker(facade);
	// Both tasks share the first half, so each is worth 0.25, and half of `texts` moves the bar to
	// 0.125.
	tracker.StartLoadingTracking(0.5f, {"texts", "books"});
	// The refused `texts` still counts in the division: `covers` gets 0.5 / 2 = 0.25, so the tasks
	// can bring the bar to 0.5 + 0.25 = 0.75.
	tracker.StartLoadingTracking(1, {"covers", "texts"});
	tracker.StartLoadingTracking(0.2f, {"late"});
	EXPECT_THAT(TakeProblems(), ElementsAre(HasSubstr("`texts` already tracked"), HasSubstr("less than")));

	tracker.SetLoadingProgress("texts", 0.5f);
	tracker.CompleteLoading("covers");
	// Its phase was refused, so completing it sends no move.
	tracker.CompleteLoading("late");
	EXPECT_FLOAT_EQ(tracker.GetMaxLoadingProgress(), 0.75f);
	tracker.FinishLoading();
	EXPECT_THAT(bar->moves, ElementsAre(0.125f, 0.375f, 1));
	tracker.Reset();
	EXPECT_EQ(tracker.GetCurrentLoadingProgress(), 0);
}
