/*
 * Checks that the key timer shows the right time and is redrawn once a second instead of in each
 * frame. The panel follows notifications: the test sends the seconds itself, spends a key to start
 * the countdown, then subscribes and adds keys to change or end it.
 */
#include "wallet/key_timer.h"

#include "core/app/game_state.h"
#include "core/config/remote_config.h"
#include "core/time/main_loop.h"
#include "platform/app/frame.h"
#include "ui/window/window_loader.h"
#include "wallet_test.h"

TEST_F(Wallet_Test, TheKeyTimerDrawsOneFrameASecond)
{
	facade.RegisterProxy(std::make_shared<Proxy_Current_Game_State>(facade));
	facade.RegisterMediator(std::make_shared<Mediator_Firebase_Controller>(facade));
	PlaceWindow(facade, LoadTemplate("UIKeyRestorationTimer"), SceneRoot(), true);
	const auto panel = SceneRoot().GetDown<Panel_Key_Restoration_Timer>();
	const auto second = [this] { facade.SendNotification(Command_Ticker::OneSecondHasPassed); };
	second();
	EXPECT_FALSE(panel->countdownTimer.IsActive()) << "he has all keys";

	wallet().ConsumeOneKey(ConsumeCurrencyObjectId::Chapter);
	// The text is right as soon as the key is spent, without waiting for the next second.
	EXPECT_EQ(panel->countdownTimerText.GetText(), "2:00:01");
	EXPECT_EQ(panel->keysTimerFill->GetFillAmount(), 1);
	int drawn = 0;
	for (int frame = 0; frame < 300; ++frame)
	{
		// Sends a second at frames 0, 60, 120, 180 and 240 of 300.
		if (frame % 60 == 0)
			second();
		engine->Frame(1 / 60.);
		if (!HasPictureChanged())
			continue;
		engine->SavePicture(folder / "frame.png");
		++drawn;
	}
	EXPECT_EQ(drawn, 5);
	// The fifth second came 4 s after the start, and 2:00:01 less 4 s is 1:59:57.
	EXPECT_EQ(panel->countdownTimerText.GetText(), "1:59:57");

	Get<Proxy_Premium_Subscription>(facade).store.sku = "com.orvane.quillmere.subscribe.week";
	facade.SendNotification(Proxy_Premium_Subscription::OnSubscriptionActivated);
	EXPECT_TRUE(panel->subscriptionBackground.IsActive());
	// Subscribers wait one hour. By now 5 s have passed, and 1:00:01 less 5 s is 0:59:56.
	EXPECT_EQ(panel->countdownTimerText.GetText(), "0:59:56");
	wallet().AddKeys(9, "test", AddCurrencyObjectId::Debug);
	EXPECT_FALSE(panel->countdownTimer.IsActive());
}
