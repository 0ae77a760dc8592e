/*
 * Plays the game up to the lobby and checks when the promotion icons can be seen and touched, and
 * that they leave room for other things. The source below makes as many offers as offerCount says;
 * that count outlives a test, so each test that raises it sets it back to 0 at its end. Other
 * windows and locks act on the icons through notifications, after which the tests let game time
 * pass before they look.
 */
#include "lobby/promotions/promotion_column.h"

#include "chapter_test.h"
#include "core/app/app_lifecycle.h"
#include "platform/scene/touch.h"
#include "shop/currency_tip.h"
#include "story/scene/story_menus.h"
#include "wallet/reward_items.h"

namespace
{
int offerCount = 0;
const Promotions offers([](Facade&) {
	std::vector<Promotion> offers;
	for (int i = 0; i < offerCount; ++i)
		offers.push_back({.id = Format("offer {0}", i),
			.asksForAttention = true,
			.isSeenIn = {Mediator_Story_Menu_Hiding::Name, Mediator_Lobby_Window::Name}});
	return offers;
});

// Asks what a touch near the icon would hit first, so an icon that lies under a window counts as
// not in front. A missing icon or an empty spot gives false too.
bool IsIconInFront()
{
	const Node icon = FindPromotionIcon("offer 0");
	const auto touched = icon ? ObjectsAt(icon.WorldPosition() - Vec2{50, 50}) : std::vector<Node>();
	return !touched.empty() && touched.front().GetUp<Promotion_Icon>();
}
}

TEST_F(Game_Test, PromotionIconsFollowTheWindowInFront)
{
	WriteText(DataPath({"wcp"}), R"({"isActive": true})");
	const auto isIconSeen = [this] {
		Advance(0.5);
		return bool(Seen("promotion"));
	};
	const auto toFront = [this](const char* window) {
		facade.SendNotification(Mediator_Lobby_Window::SetActivePromotionIconsLayout, window);
	};
	StartGameAndGoToLobby();
	EXPECT_TRUE(isIconSeen());
	EXPECT_FALSE(Seen("countdown", Seen("promotion"))) << "a present waits for ever";
	toFront("Mediator_UI_Shop_Window");
	EXPECT_FALSE(isIconSeen());
	toFront(Mediator_Lobby_Window::Name);
	EXPECT_TRUE(isIconSeen());

	// The lobby window is reported in front before and after this click; what differs is the page
	// inside it, so the icon has to depend on both.
	Get<Mediator_Lobby_Window>(facade).ClickRankButton();
	toFront(Mediator_Lobby_Window::Name);
	EXPECT_FALSE(isIconSeen()) << "it would cover the ranking";
	Get<Mediator_Lobby_Window>(facade).ClickHomeBtn();
	toFront(Mediator_Lobby_Window::Name);
	EXPECT_TRUE(isIconSeen());

	auto& page = *scene.GetDown<Window_UI_Lobby>()->discoverPage->scrollRect;
	page.SetNormalizedPosition({0, 0.8f});
	EXPECT_FALSE(isIconSeen()) << "it would cover books";
	page.SetNormalizedPosition({0, 1});
	EXPECT_TRUE(isIconSeen());

	facade.SendNotification(Mediator_Active_Promotions_Panel::ShowLockedSequence, "Mediator_UI_Piggy_Bank_Button");
	toFront(Mediator_Lobby_Window::Name);
	EXPECT_FALSE(isIconSeen());
	facade.SendNotification(Mediator_Active_Promotions_Panel::ResetLockStatus, "Mediator_UI_Piggy_Bank_Button");
	EXPECT_TRUE(isIconSeen());
	EXPECT_TRUE(Get<Mediator_Active_Promotions_Panel>(facade).FindIcon("Mediator_UI_Weekly_Calendar_Icon"));
}

TEST_F(Game_Test, PromotionIconsLeaveTheMarksOfABookFree)
{
	offerCount = 7;
	StartGameAndGoToLobby();
	Advance(1);
	float top = 0;
	// Takes the highest top edge among the icons that end left of x = 540. If none does, top stays
	// 0 and the next check fails.
	for (const auto& icon : scene.GetAllDown<Promotion_Icon>())
		if (const auto corners = icon->GetNode().WorldCorners(); corners[2].x < 540)
			top = std::max(top, corners[2].y);
	EXPECT_GT(top, 0);
	const auto cover = Seen("bookInfo").GetUp<Cover_Lobby_Recommended_Book>();
	const Node banner = cover->GetNode();
	// Marks the book as new too, because the banner is updated when its picture arrives.
	cover->GetBook()->bookManifest.isNew = true;
	Part("newFlag", banner).SetActive(true);
	Advance(0.1);
	for (const char* mark : {"newFlag", "bookInfo", "progressText"})
		EXPECT_GE(Seen(mark, banner).WorldCorners()[0].y, top) << mark;
	offerCount = 0;
}

TEST_F(Game_Test, PromotionIconsStandInALobbyThatHasAppearedBelowAWindow)
{
	offerCount = 1;
	StartGameAndGoToLobby();
	facade.SendNotification(App::ReloadLobby, false);
	// Waits for the old lobby to go, or the later wait for the lobby could end at once with the
	// wrong one.
	RunUntil([this] { return !facade.HasMediator(Mediator_Lobby_Window::Name); });
	// As when a slow store says only now that he is a member.
	ShowGivenItems({{VO_Purchase_Item::Type::Diamonds, 30}}, facade);
	RunUntil([this] { return IsInLobby(); });
	Advance(1);
	EXPECT_FALSE(IsIconInFront());
	engine->Type("\x1b");
	Advance(5);
	EXPECT_TRUE(IsIconInFront());
	offerCount = 0;
}

TEST_F(Chapter_Test, PromotionIconsStayBelowTheWindowsOfAChapter)
{
	StartGameAndGoToLobby();
	Play("waltz1");
	offerCount = 1;
	Advance(1);
	EXPECT_TRUE(Seen("shine")) << "it has begun in the chapter";
	Advance(1);
	EXPECT_TRUE(IsIconInFront());
	LoadWindow<Mediator_UI_Currency_Tip_Window>(facade).Show(Currency::Diamonds);
	// Waits until the menus have been hidden and shown again.
	Advance(14);
	// Both checks are needed: the second alone would also pass if the icon had vanished.
	EXPECT_TRUE(FindPromotionIcon("offer 0"));
	EXPECT_FALSE(IsIconInFront());
	offerCount = 0;
}
