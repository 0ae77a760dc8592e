/*
 * Checks when adverts may show: the banner goes to players without purchases and gives way to an
 * open window, an ad segment is picked by a number, and the ads tracking popup hands its answer to
 * whoever waits.
 */
#include "game_test.h"
#include "platform/services/remote_config.h"
#include "player/playthrough_profile.h"
#include "shop/ad_banner.h"
#include "shop/ad_mediation.h"
#include "shop/ads_tracking.h"
#include "window_test.h"

TEST_F(Game_Test, BannersAreForWhoNeverBoughtAnything)
{
	remote_config::GetSandbox().remoteValues["banner_enabled"] = "true";
	StartGameAndGoToLobby();
	facade.SendNotification("Command_Initialize_Ad_Banner");
	ASSERT_TRUE(facade.HasProxy(Proxy_Ad_Banner::Name));
	facade.SendNotification("RefreshAdBannerVisibility");
	EXPECT_TRUE(Get<Proxy_Ad_Banner>(facade).isShown);
	auto& windows = Get<Proxy_Current_Closable_Window_Stack>(facade);
	auto& tracking = *LoadAndRegisterWindowIfNotPresent<Mediator_UI_Ads_Tracking_Popup>(facade);
	windows.AddWindowToStack(tracking);
	// An open closable window keeps the banner hidden even when it is asked for directly.
	facade.SendNotification("ShowAdBanner");
	EXPECT_FALSE(Get<Proxy_Ad_Banner>(facade).isShown);
	windows.RemoveWindowFromStack(tracking);

	Get<Proxy_Player_Playthrough_Progress>(facade).SetBoughtSomething();
	EXPECT_FALSE(facade.HasProxy(Proxy_Ad_Banner::Name));
	facade.SendNotification("Command_Initialize_Ad_Banner");
	EXPECT_FALSE(facade.HasProxy(Proxy_Ad_Banner::Name));
}

TEST(Ad_Segments, GoByTheLowestBoundThatHolds)
{
	// Bounds are inclusive and listed from high to low: 1 fits both and must give "low", 1.1 fits
	// only 10, and 11 is above both.
	const Config_Ad_Segments config{.segments = {{"high", 10}, {"low", 1}}, .lastSegmentName = "above"};
	EXPECT_EQ(config.GetSegment(1), "low");
	EXPECT_EQ(config.GetSegment(1.1f), "high");
	EXPECT_EQ(config.GetSegment(11), "above");
}

TEST_F(Window_Test, AdsTrackingIsAnsweredWhenItsWindowHasGone)
{
	auto& popup = Place<Mediator_UI_Ads_Tracking_Popup>("Popup_UI_Ads_Tracking");
	for (const auto& [button, agrees] : {std::pair{"noButton", false}, std::pair{"yesButton", true}})
	{
		const Task<bool> answer = popup.ShowAndWait();
		Advance(1);
		Tap(Seen(button));
		// The tap alone isn't the answer; it arrives while the next second passes.
		EXPECT_FALSE(answer.IsDone());
		Advance(1);
		EXPECT_EQ(answer.Result(), agrees);
	}
}
