/*
 * Tests that letters from the server are shown, pay their rewards just once and make room when
 * they end. New letters are written into the back end's data, and a restart of the game fetches
 * them. What the player has taken is remembered in a file on the phone and also in the wallet; the
 * tests remove one or the other to play a second phone, a killed game or another player.
 */
#include "assets/localization.h"
#include "core/app/app_lifecycle.h"
#include "core/app/user_id.h"
#include "platform/data/storage.h"
#include "player_page_test.h"
#include "social/mail_window.h"
#include "wallet_test.h"

using testing::ElementsAre;

namespace
{
struct Letters : Player_Page_Test
{
	// Replaces the letters of the sample back end, and restarts the game.
	void Receive(const std::string& letters)
	{
		backEnd.Write("data/mails.json", letters);
		Restart();
	}
	void Restart()
	{
		EndGame();
		StartGameAndGoToLobby();
		// The letters arrive some time after the lobby. Until then NumberForBar has no value,
		// which isn't the same as zero, and a page opened too early would race with the answer.
		RunUntil([this] { return Mailbox().NumberForBar().has_value(); });
		OpenPage();
	}
	Proxy_Mail& Mailbox() const { return Get<Proxy_Mail>(facade); }
	const Proxy_Player_Monetary_Data& Wallet() const { return Get<Proxy_Player_Monetary_Data>(facade); }
	std::vector<int> Ids() const
	{
		std::vector<int> ids;
		for (const MailBoxData& mail : Mailbox().GetMails())
			ids.push_back(mail.UniqueID);
		return ids;
	}
	// Rows are counted in the present order of the list, so the same row can mean another letter
	// after one has been taken.
	void Open(std::size_t row)
	{
		engine->Tap(Part("BtnView", scene.GetAllDown<MailItem>()[row]->GetNode()).ToWorld({}));
		Advance(1);
	}
	// Collects the letter's reward.
	void Collect()
	{
		Tap("BtnCliam");
		GoBack();
		Advance(5);
	}
};
const std::string two_letters = R"([
	{"id": 1, "duration": 7200, "ingame_title": {"en": "One"}, "payload": [{"id": "Diamonds", "amount": 7}, {"id": "Keys", "amount": 1},
		{"id": "Flowers", "amount": 1000}, {"id": "Token", "amount": 1000}, {"id": "xuanze_piaos", "amount": 1000}]},
	{"id": 2, "duration": 0, "ingame_title": {"en": "Two"}}])";
}

TEST_F(Letters, PayOnceOnWhicheverPhone)
{
	Receive(two_letters);
	const int diamonds = Wallet().totalDiamonds();
	const int keys = Wallet().keys();
	// -1 is the welcome, which isn't among the letters written to the back end.
	EXPECT_THAT(Ids(), ElementsAre(2, 1, -1));
	EXPECT_EQ(Says("mailRedPoint"), "3");
	const std::string before = DataPath({"ml"});
	std::filesystem::remove(before);

	Tap("mail");
	Open(1);
	EXPECT_EQ(Says("MailTile"), "One");
	for (const Node& present : Seen("rewardParent").Children())
		EXPECT_LT(std::abs(present.ToWorld({}).x - 540), 450);
	engine->Type("\x1b");
	// A tenth of a second after the back key the window may still be closing, and a tap at this
	// moment must not collect anything.
	Advance(0.1);
	engine->Tap({540, 1500});
	Advance(1);
	EXPECT_EQ(Wallet().totalDiamonds(), diamonds) << "the back key takes nothing";
	Open(1);
	facade.SendNotification(App::ReloadLobby, false);
	RunUntil([this] { return IsInLobby(); });
	OpenPage();
	Tap("mail");
	Open(1);
	Collect();
	EXPECT_EQ(Wallet().totalDiamonds(), diamonds + 7);
	EXPECT_EQ(Wallet().keys(), keys + 1);
	// A letter that has been taken moves to the end of the list. The welcome disappears altogether
	// once it has paid its 2 keys: 1 + 2 = 3.
	EXPECT_THAT(Ids(), ElementsAre(2, -1, 1));
	Open(1);
	Collect();
	EXPECT_EQ(Wallet().keys(), keys + 3);
	EXPECT_THAT(Ids(), ElementsAre(2, 1));
	GoBack();
	Advance(1);
	EXPECT_EQ(Says("mailRedPoint"), "1");

	// The wallet tells another phone what the player has taken, and also one that was killed before it saved that.
	std::filesystem::remove(before);
	Restart();
	EXPECT_THAT(Ids(), ElementsAre(2, 1));
	for (const MailBoxData& mail : Mailbox().GetMails())
		Mailbox().ReceiveMail(mail);
	EXPECT_EQ(Wallet().totalDiamonds(), diamonds + 7);
	EXPECT_EQ(Wallet().keys(), keys + 3);

	// A player who signs in on another player's phone gets his own letters.
	Get<Proxy_Player_Monetary_Data>(facade).data.giftsForGood.clear();
	Get<Proxy_Player_Monetary_Data>(facade).Save();
	Restart();
	EXPECT_THAT(Ids(), ElementsAre(1, -1, 2)) << "the second one brought nothing";
	Tap("mail");
	Open(0);
	Restart();
	EXPECT_EQ(Says("mailRedPoint"), "1") << "he has read one of them";
}

TEST_F(Wallet_Test, ALetterPaysOnceHoweverOftenTheGameIsKilled)
{
	using Type = VO_Purchase_Item::Type;
	const std::vector<VO_Purchase_Item> rewards = {{Type::Diamonds, 7}, {Type::xuanze_piaos, 1}, {Type::Keys, 1}};
	const int diamonds = wallet().totalDiamonds();
	// The second one is the welcome.
	for (const int id : {7, -1})
	{
		const auto take = [&] {
			StartGame();
			Proxy_Mail mailbox(facade);
			mailbox.Fill({{.UniqueID = id, .rewards = rewards}});
			for (const MailBoxData& mail : mailbox.GetMails())
				mailbox.ReceiveMail(mail);
		};
		// The game is killed after 0 saves, then after 1, and so on, until a run gets through.
		// Each run knows only what earlier ones have saved, so a kill between two saves must
		// neither lose a reward nor pay it twice. Two letters with 7 diamonds each make the 14
		// below.
		int saves = 0;
		while (IsKilledAfter(saves, take))
			++saves;
		EXPECT_GT(saves, 1);
		take();
	}
	EXPECT_EQ(wallet().totalDiamonds(), diamonds + 14);
	EXPECT_EQ(tickets().GetTicketsAmount(), 2);
}

TEST_F(Letters, EndAndMakeRoom)
{
	Receive(two_letters);
	// 7300 seconds are past the 7200 of letter 1. Letter 2 has the duration 0 and stays, so a zero
	// doesn't mean that it has already ended.
	Advance(7300);
	EXPECT_THAT(Ids(), ElementsAre(2, -1));
	EXPECT_EQ(Mailbox().NumberForBar(), 2);
	Mailbox().ReceiveMail(Mailbox().GetMails()[0]);

	std::string many = "[";
	for (int id = 2; id < 62; ++id)
		many += Format(R"({0}{"id": {1}, "duration": {2}})", id > 2 ? "," : "", id, id == 2 ? 0 : 100000 + id);
	Receive(many + "]");
	// Sixty letters come, but the list holds 50. Without letter 2, the ids 3 to 51 make 49, and
	// the welcome is the fiftieth. If letter 2 still took a place, the highest id would be 50.
	const std::vector<int> ids = Ids();
	EXPECT_EQ(ids.size(), 50);
	EXPECT_EQ(ids.front(), 51);
	EXPECT_EQ(ids.back(), -1) << "the one that was taken has made room";
}

TEST_F(Letters, ComeWithTheNextLobbyWhenTheyFailed)
{
	EndGame();
	backEnd.SetFaults(R"({"/command/redeem/mail": {"status": 500}})");
	StartGameAndGoToLobby();
	Advance(1);
	EXPECT_EQ(Mailbox().NumberForBar(), std::nullopt);
	TakeProblems();
	backEnd.SetFaults("{}");
	// Letters of an earlier player on this phone aren't shown either.
	const std::string player = UidController::Id();
	UidController::SetId("another one");
	// The request goes out for the other player, and the old id is back before a frame can bring
	// the answer. The answer then belongs to somebody else and is dropped, so the number stays
	// unknown.
	Mailbox().Initialize();
	UidController::SetId(player);
	RunUntil([] { return http::CountOpenTransfers() == 0; });
	Advance(1);
	EXPECT_EQ(Mailbox().NumberForBar(), std::nullopt);
	OpenPage();
	Tap("mail");
	EXPECT_TRUE(Seen("EmptyEmail", scene));
	Mailbox().Initialize();
	RunUntil([this] { return Mailbox().NumberForBar().has_value(); });
	EXPECT_EQ(Mailbox().NumberForBar(), 5);
	Advance(1.1);
	EXPECT_FALSE(Seen("EmptyEmail", scene)) << "they come while he looks at the empty list";

	backEnd.SetFaults(R"({"/command/redeem/mail": {"status": 500}})");
	UidController::SetId("another one");
	// This call fails, so no new letters can push out the old ones. The change of player alone has
	// to empty the list.
	Mailbox().Initialize();
	RunUntil([] { return http::CountOpenTransfers() == 0; });
	Advance(1);
	EXPECT_TRUE(Mailbox().GetMails().empty()) << "they were for another player";
	// The next lobby asks for them again.
	backEnd.SetFaults("{}");
	Mailbox().Initialize();
	RunUntil([this] { return Mailbox().NumberForBar().has_value(); });
	UidController::SetId(player);
	TakeProblems();
}
