/*
 * Walks from a chapter to the lobby, the shelf, an advert and its reward, and saves a picture at
 * each stop after the chapter. Nothing here checks the pictures.
 */
#include "chapter_test.h"
#include "lobby/pages/navigation_bar.h"
#include "lobby/pages/lobby_window.h"
#include "platform/app/phone_page.h"
#include "shop/ad_stages.h"
struct Zz_Pictures : Chapter_Test {};
TEST_F(Zz_Pictures, Draw)
{
	StartGameAndGoToLobby();
	Play("waltz1");
	Advance(2);
	facade.SendNotification("UnloadStoryAndGoToLobby", Notification_Body(false));
	RunUntil([this] { return IsInLobby(); });
	Advance(6);
	SceneRoot().GetDown<Window_UI_Lobby>()->discoverPage->scrollRect->SetNormalizedPosition({0, 0.95f});
	Advance(1);
	engine->SavePicture("/tmp/z_lobby.png");
	Get<Mediator_Navigation_Bar>(facade).OnTabChanged(NavigationTab::BookShelf);
	Advance(2);
	engine->SavePicture("/tmp/z_shelf.png");
	// Runs on beside the test, which has to tap the advert itself.
	Forget(Get<Proxy_Ads_Show_Save_Data>(facade).WatchRewardedAd());
	Advance(6.6);
	engine->SavePicture("/tmp/z_advert.png");
	engine->Tap(Seen("take", PhoneRoot()).ToWorld({}));
	Advance(0.8);
	engine->SavePicture("/tmp/z_reward.png");
	Advance(8);
	Get<Mediator_Navigation_Bar>(facade).OnTabChanged(NavigationTab::Books);
	Advance(2);
	engine->SavePicture("/tmp/z_lobby2.png");
	// Empties the list of problems without checking it.
	TakeProblems();
}
