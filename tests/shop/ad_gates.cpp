/*
 * Checks what decides whether adverts, and the rewards around them, reach the player: banners,
 * interstitials, the tracking question and the offerwall. The tests set up a condition through
 * remote values, broadcasts or proxies, trigger the feature by a notification or a direct call,
 * and read the result from proxies, tasks or windows. Problems that a test provokes are fetched
 * with TakeProblems and compared.
 */
#include "announced.h"
#include "core/app/game_state.h"
#include "core/notification_wait.h"
#include "game_test.h"
#include "offers/ad_mediation.h"
#include "platform/services/remote_config.h"
#include "player/playthrough_profile.h"
#include "shop/ads_tracking.h"
#include "shop/interstitial_ads.h"
#include "story/scene/ad_banner.h"
#include "ui/messages/message_panel.h"
#include "window_test.h"

using testing::ElementsAre;
using testing::IsEmpty;

TEST_F(Game_Test, BannersAreForWhoNeverBoughtAnything)
{
	remote_config::GetSandbox().remoteValues["banner_enabled"] = "true";
	StartGameAndGoToLobby();
	facade.SendNotification(Command_Initialize_Ad_Banner::InitializeAdBanner);
	ASSERT_TRUE(facade.HasProxy(Proxy_Ad_Banner::Name));
	facade.SendNotification(Proxy_Ad_Banner::RefreshAdBannerVisibility);
	EXPECT_TRUE(Get<Proxy_Ad_Banner>(facade).isShown);
	auto& windows = Get<Proxy_Current_Closable_Window_Stack>(facade);
	auto& tracking = *LoadAndRegisterWindowIfNotPresent<Mediator_UI_Ads_Tracking_Popup>(facade);
	windows.AddWindowToStack(tracking);
	// ShowAdBanner does not look at the window stack itself. RefreshAdBannerVisibility does, and
	// what it finds also holds for the ShowAdBanner that follows it.
	facade.SendNotification(Proxy_Ad_Banner::ShowAdBanner);
	EXPECT_TRUE(Get<Proxy_Ad_Banner>(facade).isShown) << "only who looks anew hides it";
	facade.SendNotification(Proxy_Ad_Banner::RefreshAdBannerVisibility);
	facade.SendNotification(Proxy_Ad_Banner::ShowAdBanner);
	EXPECT_FALSE(Get<Proxy_Ad_Banner>(facade).isShown);
	windows.RemoveWindowFromStack(tracking);

	// The purchase removes the proxy at once, and initializing again must not bring it back.
	Get<Proxy_Player_Playthrough_Progress>(facade).SetBoughtSomething();
	EXPECT_FALSE(facade.HasProxy(Proxy_Ad_Banner::Name));
	facade.SendNotification(Command_Initialize_Ad_Banner::InitializeAdBanner);
	EXPECT_FALSE(facade.HasProxy(Proxy_Ad_Banner::Name));
}

TEST(Ad_Segments, GoByTheLowestBoundThatHolds)
{
	// The bounds are inclusive upper ones and need not be sorted: 1 fits both and takes "low", 1.1
	// is past 1 and takes "high", and 11 is past both, so lastSegmentName is used.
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
		// The task ends a while after the press, not with it. The second round uses the same
		// popup, which must be able to ask again.
		EXPECT_FALSE(answer.IsDone());
		Advance(1);
		EXPECT_EQ(answer.Result(), agrees);
	}
}

TEST_F(Game_Test, ChaptersBeginWithoutAnAdvertAsLongAsItsGateIsClosed)
{
	StartGameAndGoToLobby();
	auto& adverts = Get<Proxy_Interstitial_Ads>(facade);
	adverts.RefreshInterstitialConfig();
	adverts.LoadInterstitialIfNeeded();
	EXPECT_FALSE(adverts.IsActive() || adverts.IsReady());
	std::vector<std::string> told;
	const Observer_Notification shown(facade,
		{Proxy_Interstitial_Ads::OnInterstitialShown.name, Proxy_Interstitial_Ads::OnInterstitialWatched.name},
		[&told](const Notification& advert) {
			told.push_back(std::string(advert.name) + " " + advert.Body<std::string>());
		});
	facade.SendNotification(Command_Show_Interstitial_Ad::ShowInterstitialAd,
		Interstitial_Ad_Config{Proxy_Interstitial_Ads::SourceChapter, Proxy_Current_Game_State::Lobby});
	Advance(1);
	EXPECT_THAT(told, IsEmpty());
	// The gate stands in front of this method: the command above told nothing, while the direct
	// call reports both events without any time passing.
	adverts.ShowInterstitial(Proxy_Interstitial_Ads::SourceChapter);
	EXPECT_THAT(told, ElementsAre("OnInterstitialShown read", "OnInterstitialWatched read"));
}

TEST_F(Game_Test, TheOfferwallPaysAMultipleForSomeDays)
{
	StartGameAndGoToLobby();
	auto& promo = Get<Proxy_Offerwall_Promo>(facade);
	// Announces a promotion that ends length from now. With a negative length it is over before it
	// arrives, and "x3" isn't a JSON object, so both give "none".
	const auto multiplierAfter = [&](std::string payload, Time_Span length) {
		const Date now = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
		Announce(facade, Names_Broadcast::OfferwallPromo, std::move(payload), {.end = now + length});
		return promo.IsPromoActive() ? promo.GetMultiplier() : "none";
	};
	EXPECT_EQ(multiplierAfter(R"({"multiplier": "x9"})", -Hours(1)), "none");
	EXPECT_EQ(multiplierAfter("x3", Hours(1)), "none");
	EXPECT_THAT(TakeProblems(), ElementsAre(testing::HasSubstr("Cannot parse broadcast payload")));
	EXPECT_EQ(multiplierAfter(R"({"multiplier": "x2"})", Hours(2)), "x2");
	Advance(2 * 60 * 60 + 1);
	EXPECT_FALSE(promo.IsPromoActive());
}

TEST_F(Game_Test, TheOfferwallTellsWhoHasOpenedItWhatWentWrong)
{
	StartGameAndGoToLobby();
	auto& wall = Get<Mediator_Iron_Source>(facade);
	const auto isTold = [this] { return Get<Mediator_Common_Message_Panel>(facade).IsOpen(); };
	wall.OnCredited({{"credits", "5"}});
	EXPECT_FALSE(isTold()) << "only the game has asked";
	// From here on the player counts as having had the wall open, so an amount that is no number,
	// such as "five", is told to him and also recorded as a problem.
	wall.OnClosed();
	wall.OnCredited({{"credits", "five"}});
	EXPECT_TRUE(isTold());
	EXPECT_THAT(TakeProblems(), ElementsAre(testing::HasSubstr("Cannot handle error source")));
}
