/*
 * Checks how phases of loading share one bar and which moves listeners hear of.
 */
#include "assets/loading_progress.h"

#include "core/notification_wait.h"
#include "engine_test.h"

using testing::ElementsAre;
using testing::HasSubstr;

TEST_F(Engine_Test, PhasesShareTheLoadingBar)
{
	Facade facade;
	std::vector<float> moves;
	const Observer_Notification bar(facade,
		{Proxy_Loading_Progress_Tracker::ChangeLoadingProgress,
			Proxy_Loading_Progress_Tracker::ChangeLoadingProgressImmediately},
		[&](const Notification& notification) { moves.push_back(notification.Body<float>()); });
	Proxy_Loading_Progress_Tracker tracker(facade);
	tracker.StartLoadingTracking(0.5f, {"texts", "books"});
	tracker.StartLoadingTracking(1, {"covers", "texts"});
	tracker.StartLoadingTracking(0.2f, {"late"});
	EXPECT_THAT(TakeProblems(), ElementsAre(HasSubstr("`texts` already tracked"), HasSubstr("less than")));

	tracker.SetLoadingProgress("texts", 0.5f);
	tracker.CompleteLoading("covers");
	tracker.CompleteLoading("late");
	EXPECT_FLOAT_EQ(tracker.GetMaxLoadingProgress(), 0.75f);
	tracker.FinishLoading();
	// Half of "texts" gives 0.5 / 2 / 2 = 0.125. "covers" adds 0.25, half of the second phase,
	// because the refused "texts" keeps its share there; hence the maximum of 0.75. "late" moves
	// nothing, and finishing goes to 1.
	EXPECT_THAT(moves, ElementsAre(0.125f, 0.375f, 1));
	tracker.Reset();
	EXPECT_EQ(tracker.GetCurrentLoadingProgress(), 0);
}
