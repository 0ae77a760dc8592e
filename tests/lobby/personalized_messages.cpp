/*
 * Checks when personalized messages appear in the lobby, where their buttons lead and that a
 * present is given once. The fixture brings a game into the lobby; Load() turns pairs of title and
 * action into announced broadcasts, ShowLobby() gives them an occasion to appear, and ShownTitle()
 * and Keys() read the outcome. Other tests write the messages into the back end's data and restart
 * the game, or look at books until one comes.
 */
#include "lobby/messages/personalized_messages.h"

#include "accounts/synchronization.h"
#include "assets/bundle_manager.h"
#include "core/app/app_lifecycle.h"
#include "core/app/user_id.h"
#include "game_test.h"
#include "lobby/pages/shop_window.h"
#include "lobby/preview/book_preview.h"
#include "lobby/preview/open_book.h"
#include "player/playthrough_profile.h"
#include "shop/premium_subscription.h"
#include "wallet/reward_items.h"
#include "wallet/reward_windows.h"
#include "wallet/top_menu.h"
#include "wallet/wallet.h"

using testing::Contains;
using testing::Each;
using testing::HasSubstr;
using testing::IsEmpty;

namespace
{
struct Personalized_Messages : Game_Test
{
	Personalized_Messages()
	{
		StartGameAndGoToLobby();
		Advance(1);
	}

	// Loads messages whose ids are their titles, with actions such as "add_keys 3".
	void Load(const std::vector<std::pair<std::string, std::string>>& messages, int consumption = 200)
	{
		std::vector<Broadcast_Vopa_Dto_Client_Side> broadcasts;
		for (const auto& [title, action] : messages)
		{
			// "add_keys 3" is split at the blank into the name "add_keys" and the argument "3".
			// Without a blank the whole text is the name and the argument stays empty.
			const std::size_t blank = action.find(' ');
			const json::Value::Object payload{{"title", title}, {"message", "Hello"}, {"button_name", "Fine"},
				{"action_name", action.substr(0, blank)},
				{"action_arg", blank == action.npos ? "" : action.substr(blank + 1)}};
			broadcasts.emplace_back(
				"personalized_message", title, json::Write(json::Value(payload), json::Form::Full), "", "", "");
		}
		AnnounceToPlayer(broadcasts, consumption);
	}
	// Also finds the window while it is hidden. It must have been loaded before, since the result
	// is dereferenced at once.
	Window_UI_Personalized_Message& Window() const { return *scene.GetDown<Window_UI_Personalized_Message>(true); }
	std::string ShownTitle() const
	{
		// The search for a visible window comes first, so an empty title means that no message is
		// in sight.
		return scene.GetDown<Window_UI_Personalized_Message>(false) ? Window().title.GetText() : "";
	}
	void Close()
	{
		engine->Tap(Window().buttonText.ToWorld({}));
		Advance(0.5);
	}
	void LookAtABook()
	{
		Advance(1);
		facade.SendNotification(Template_Common_Book_Cover::LobbyBookPressed, Book("waltz1"));
		Advance(1);
		Get<Mediator_Play_Book_Preview_Window>(facade).Close({});
	}
	int Keys() const { return Get<Proxy_Player_Monetary_Data>(facade).keys(); }
	Lobby_Book Book(std::string_view id) const
	{
		return Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(id);
	}
};
}

// Three messages are taken at a time, and the bad one uses up a place: "none" is no number, so it
// is reported and skipped. The first visit thus shows "Keys for you" and "A hint", and "Too much"
// waits for the next one.
TEST_F(Personalized_Messages, ComeOneAfterTheOtherThreeAtOnce)
{
	Load({{"Keys for you", "add_keys 3"}, {"A bad one", "add_keys none"}, {"A hint", ""}, {"Too much", ""}});
	const int keys = Keys();
	ShowLobby();
	EXPECT_EQ(ShownTitle(), "Keys for you");
	EXPECT_EQ(Window().rewards.at(Currency::Keys)->rewardText.GetText(), "3");
	EXPECT_FALSE(Window().rewards.at(Currency::Token)->GetNode().IsActive());
	// The present is paid when the window closes, not when it opens.
	EXPECT_EQ(Keys(), keys);
	Close();
	EXPECT_EQ(Keys(), keys + 3);
	EXPECT_EQ(ShownTitle(), "") << "the keys fly first";
	const auto counter = Get<Mediator_Top_Menu_Panel>(facade).GetCounter(Currency::Keys);
	const auto* reward = LoadRewardWindow(Currency::Keys, facade);
	// The reward window shows its own counter exactly where the bar has one, so the bar's is
	// hidden until the keys have arrived.
	EXPECT_EQ(counter->GetNode().Alpha(), 0);
	EXPECT_FALSE(Seen("topVeil")) << "the bar stays in sight";
	EXPECT_TRUE(Approximately(counter->icon.WorldPosition(), reward->GetCounter().icon.WorldPosition()));
	Advance(5);
	EXPECT_EQ(counter->GetNode().Alpha(), 1);
	EXPECT_THAT(TakeProblems(), Contains(HasSubstr("Invalid argument none")));
	EXPECT_EQ(ShownTitle(), "A hint");
	Close();
	Advance(1);
	EXPECT_EQ(ShownTitle(), "");

	ShowLobby();
	EXPECT_EQ(ShownTitle(), "Too much") << "the others have been read";
	TakeProblems();
}

TEST_F(Personalized_Messages, LeadToTheShopAndWaitThere)
{
	constexpr char keys[] = "com.orvane.quillmere.155_keys";
	Load({{"The shop", "open_shop"}, {"Its keys", Format("open_shop {0}", keys)}});
	ShowLobby();
	Close();
	Advance(2);
	const auto shop = scene.GetDown<Window_UI_Shop>();
	ASSERT_TRUE(shop);
	EXPECT_EQ(ShownTitle(), "");
	// Escape leaves the shop. Only then may the second message come.
	engine->Type("\x1b");
	Advance(2);
	EXPECT_EQ(ShownTitle(), "Its keys");
	Close();
	Advance(2);
	const Node pack = shop->FindPack(keys)->GetNode();
	EXPECT_TRUE(Seen("selection", pack));
	// The topmost object at the middle of the pack must belong to its own card, which fails if the
	// pack is still scrolled out of sight or covered.
	EXPECT_EQ(ObjectsAt(pack.ToWorld({})).at(0).GetUp<Pack_Card>()->GetNode(), pack) << "it has come into sight";
}

// A second Show() in an open window has to finish the first message by calling its callback at
// once. Close() then calls only the second, so each callback runs once and no present is lost.
TEST_F(Personalized_Messages, TheNextOneInItsPlaceTakesNoPresentAway)
{
	std::vector<int> closed;
	auto& window = LoadWindow<Mediator_UI_Personalized_Message_Window>(facade);
	window.Show({}, [&] { closed.push_back(1); });
	window.Show({}, [&] { closed.push_back(2); });
	EXPECT_THAT(closed, testing::ElementsAre(1));
	window.Close({});
	EXPECT_THAT(closed, testing::ElementsAre(1, 2));
}

TEST_F(Personalized_Messages, GiveTheirPresentOnce)
{
	const int keys = Keys();
	// The server doesn't confirm that the message was read.
	Load({{"Gift", "add_keys 3"}}, 400);
	ShowLobby();
	Close();
	Advance(5);
	// The refused confirmation must have come back before the problems are read.
	RunUntil([] { return http::CountOpenTransfers() == 0; });
	Advance(1);
	EXPECT_THAT(TakeProblems(), Each(HasSubstr("consuming")));
	Load({{"Gift", "add_keys 3"}});
	EXPECT_THAT(TakeProblems(), Each(HasSubstr("already consumed")));
	EXPECT_THAT(Get<Proxy_Broadcasts>(facade).GetPersonalizedMessages(), IsEmpty());
	EXPECT_THAT(Get<Proxy_Broadcasts>(facade).data.cachedPersonalizedMessages, IsEmpty());

	// The game was killed when the keys were in the wallet.
	GiveItems({.id = "message/Late", .reason = AddCurrencyObjectId::PersonalizedMessage},
		{{VO_Purchase_Item::Type::Keys, 1}}, facade);
	Load({{"Late", "add_keys 1"}});
	ShowLobby();
	EXPECT_EQ(ShownTitle(), "");
	// Three keys came from "Gift" and one from GiveItems(). The message "Late" adds none, because
	// its present is already booked under "message/Late".
	EXPECT_EQ(Keys(), keys + 4);
	EXPECT_THAT(Get<Proxy_Broadcasts>(facade).GetPersonalizedMessages(), IsEmpty());

	Load({{"For another one", "add_keys 1"}});
	const std::string player = UidController::Id();
	// The request begins under one player and is awaited under another, so its answer has to be
	// dropped.
	const Task<> late = Get<Proxy_Broadcasts>(facade).LoadPersonalizedMessages();
	UidController::SetId("another");
	Await(late);
	EXPECT_THAT(Get<Proxy_Broadcasts>(facade).GetPersonalizedMessages(), IsEmpty()) << "they are for who has left";
	UidController::SetId(player);
	Load({{"For another one", "add_keys 1"}});
	// From here on the request for messages fails. Not even the one announced just before may then
	// appear.
	backEnd.SetFaults(R"({"/forms/": {"status": 503}})");
	Await(Get<Proxy_Broadcasts>(facade).LoadPersonalizedMessages());
	ShowLobby();
	EXPECT_EQ(ShownTitle(), "") << "his own can't be had";
	TakeProblems();
}

TEST_F(Personalized_Messages, StayAwayWhenThePlayerHasLeftTheLobby)
{
	for (int i = 0; i < 3; ++i)
		LookAtABook();
	// The message's pictures are still loading.
	facade.SendNotification(App::UnloadLobby);
	auto& bundles = Get<Proxy_Runtime_Asset_Management_Helper>(facade);
	// The test loads the same bundle and picture as the message. Without this wait an empty title
	// could merely mean that the pictures weren't there yet.
	const Bundle icons =
		Await(bundles.LoadAndReturnBundle(Handler_Personalized_Message_Broadcast::IconsStorageAssetBundleName));
	Await(icons.LoadAsync<Picture>("letter"));
	Advance(1);
	EXPECT_EQ(ShownTitle(), "");
}

// The third look brings the message, and the second doesn't yet. Its button leads to the preview
// of another book.
TEST_F(Personalized_Messages, HelpWhoeverLooksAtManyBooks)
{
	LookAtABook();
	LookAtABook();
	EXPECT_EQ(ShownTitle(), "");
	LookAtABook();
	RunUntil([this] { return !ShownTitle().empty(); });
	EXPECT_TRUE(Window().contentImage.GetPicture());
	Advance(1);
	Close();
	ASSERT_TRUE(facade.HasProxy(Proxy_Currently_Previewing_Book::Name));
	EXPECT_EQ(Get<Proxy_Currently_Previewing_Book>(facade).chapterManifest->GetFullId(), "zyr1");
	Get<Mediator_Play_Book_Preview_Window>(facade).Close({});
	// Four looks are more than the three that were enough before.
	for (int i = 0; i < 4; ++i)
		LookAtABook();
	Advance(1);
	EXPECT_EQ(ShownTitle(), "") << "once a day";
}

TEST_F(Personalized_Messages, AreAskedForAgainInTheLobby)
{
	EndGame();
	backEnd.Write("data/broadcasts.json", "[]");
	backEnd.Write("data/personal_messages.json", R"([{"type": "personalized_message", "id": "letter",
		"payload": {"title": "Hello", "message": "Hello", "button_name": "Fine"}}])");
	// The first five logins fail, so the messages can only come with a later attempt.
	backEnd.SetFaults(R"({"/game/login": {"status": 503, "times": 5}})");
	StartGameAndGoToLobby();
	RunUntil([this] { return ShownTitle() == "Hello"; });

	EndGame();
	backEnd.SetFaults(R"({"/forms/": {"status": 503}})");
	StartGameAndGoToLobby();
	// The failed request must be over before the fault is lifted. Otherwise it might still
	// succeed, and the lobby wouldn't have to ask again.
	RunUntil([this] { return Get<Proxy_Broadcasts>(facade).messagesOnTheirWay.IsDone(); });
	backEnd.SetFaults("{}");
	ShowLobby();
	RunUntil([this] { return ShownTitle() == "Hello"; });
	TakeProblems();
}

TEST_F(Personalized_Messages, ComeWithTheAccountUntilTheyAreRead)
{
	// Without broadcasts, because the piggy bank's window would open first.
	backEnd.Write("data/broadcasts.json", "[]");
	// The first entry has no type and is reported as number 1, but mustn't keep the second from
	// being read. The second asks for at least one played chapter, so it stays away until playOn()
	// has counted one.
	backEnd.Write("data/personal_messages.json", R"([{"version": 7}, {"type": "personalized_message", "id": "letter",
		"atLeast": {"chapters_played": 1}, "payload": {"title": "A whole chapter", "message": "Hello",
		"button_name": "Fine", "icon_name": "letter", "action_name": "add_diamonds", "action_arg": "15"}}])");
	const int diamonds = Get<Proxy_Player_Monetary_Data>(facade).totalDiamonds();
	const auto playOn = [this] {
		Get<Proxy_Player_Playthrough_Progress>(facade).IncreaseTotalChapterPlayed();
		// The offer of a membership would open first.
		Get<Proxy_Premium_Subscription>(facade).SetOfferViewed();
		// The new count has to reach the server before the game ends, because the next start
		// begins with what is stored there.
		EXPECT_TRUE(Await(Get<Mediator_Synchronization_Wrapper>(facade).SendPartialStateImmediatelyAsync()));
		EndGame();
		StartGameAndGoToLobby();
		Advance(1);
	};
	EXPECT_EQ(ShownTitle(), "");
	playOn();
	// The shop may have opened at its wheel before the letter had its picture.
	if (ShownTitle().empty())
		engine->Type("\x1b");
	RunUntil([this] { return !ShownTitle().empty(); });
	EXPECT_EQ(ShownTitle(), "A whole chapter");
	Close();
	Advance(3);
	EXPECT_EQ(Get<Proxy_Player_Monetary_Data>(facade).totalDiamonds(), diamonds + 15);
	// The condition still holds after another chapter, so only the fact that the letter was read
	// keeps it away.
	playOn();
	EXPECT_EQ(ShownTitle(), "");
	EXPECT_THAT(TakeProblems(), Each(HasSubstr("Number 1 of \"broadcasts\" is left out")));
}
