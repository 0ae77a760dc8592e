/*
 * Sends the game's encrypted packets to a test back end and checks the typed answers, the packet's
 * own content and the handling of failures. A test first writes the server's data or sets a fault,
 * then sends a request through NetWorkController. A failed exchange doesn't throw: it returns an
 * answer whose result() is false, and in most cases a problem is logged. The fixture logs in
 * first, and its Post helper is for exchanges that must succeed.
 */
#include "net/network_controller.h"

#include "back_end_client.h"
#include "back_end_test.h"
#include "core/app/build_info.h"
#include "core/storage/packed_text.h"
#include "net/account_packets.h"
#include "net/book_packets.h"
#include "net/broadcast_packets.h"
#include "net/mail_packets.h"
#include "net/version_packet.h"
#include "platform/app/clock.h"
#include "platform/data/storage.h"

using testing::AllOf;
using testing::ElementsAre;
using testing::HasSubstr;
using testing::Not;

namespace
{
struct Network_Controller : Back_End_Test
{
	// The server accepts changes only from a phone with an account.
	const std::string player = LogIn(backEnd, Defines::Environment().UDID).userId;

	template <typename Answer = Recv>
	Answer Post(const std::derived_from<IRequest> auto& request)
	{
		const Answer answer = Await(NetWorkController::AsyncPost<Answer>(request));
		// The URL tells which of several requests in a test has failed.
		EXPECT_TRUE(answer.result()) << request.url;
		return answer;
	}
};
}

TEST_F(Network_Controller, LikesBooksAndGivesFlowers)
{
	backEnd.Write("data/books.json", R"([
		{"bookId": "waltz1", "likes": 5, "flowers": 10, "previousRank": 2, "givers": [{"userId": "other", "flowers": 4}]},
		{"bookId": "starlight1", "flowers": 11, "weeklyFlowers": 1}
	])");
	Post(BookLikeRequest("waltz1"));
	Post(BookLikeRequest("starlight1"));
	Post(BookRemoveLikeRequest("starlight1"));
	Post(RewardedBookRequest("waltz1", 7));

	const auto books = Post<GetBooksInfoResponse>(GetBooksInfoRequest());
	// The file starts with 5 likes and this player adds one. The like for "starlight1" is taken
	// back, so it is missing from the player's list.
	EXPECT_EQ(books.likeBooksInfo.value().at("waltz1"), 6);
	EXPECT_THAT(books.userLikeds, testing::Optional(ElementsAre("waltz1")));

	const auto ranking = Post<BookLeaderboardsResponse>(BookLeaderboardsRequest()).Leaderboards.value();
	ASSERT_EQ(ranking.size(), 2u);
	EXPECT_EQ(ranking[0].BookId, "waltz1");
	// The 10 flowers from the file and the 7 given make 17, which puts the book above the other
	// one with 11.
	EXPECT_EQ(ranking[0].Amount, 17);
	EXPECT_EQ(ranking[0].PreviousRank, 2);

	const auto weekly = Post<WeeklyBookLeaderboardsResponse>(WeeklyBookLeaderboardsRequest());
	// The weekly ranking starts from weeklyFlowers and not from the total, so only the 7 new
	// flowers count.
	EXPECT_EQ(weekly.Leaderboards.value().at(0).Amount, 7);
	EXPECT_LE(weekly.CurrentLoop.ToUtc(), DeviceUtcNow());
	EXPECT_EQ(weekly.NextLoop - weekly.CurrentLoop, std::chrono::days(7));

	const auto givers = Post<UserLeaderboardResponse>(UserLeaderboardsRequest("waltz1"));
	// The givers are "other" from the file and this player. The weekly list below has only the
	// player.
	EXPECT_EQ(givers.Leaderboards.value().size(), 2u);
	EXPECT_EQ(givers.UserRank.UserId, player);
	EXPECT_EQ(givers.UserRank.Amount, 7);
	EXPECT_EQ(Post<UserLeaderboardResponse>(WeeklyUserLeaderboardsRequest("waltz1")).Leaderboards->size(), 1u);
}

TEST_F(Network_Controller, AsksForVersionsBroadcastsAndMails)
{
	backEnd.Write("data/version.json",
		R"({"specVersion": 7, "languageVersion": 3, "optionData": {"VersionAosMin": "0.9.0", "UrlAos": "market://game"}})");
	const auto version = Post<VersionResponse>(VersionRequest());
	EXPECT_EQ(version.specVersion, 7);
	EXPECT_EQ(version.optionData->VersionAosMin, "0.9.0");
	EXPECT_EQ(version.UpdateUrl(), "market://game");
	EXPECT_GT(version.timestamp, 1'700'000'000);

	backEnd.Write("data/broadcasts.json", R"([{"type": "easter", "id": "e1", "payload": {"a": [1]},
		"startDate": "1970-01-02"}])");
	const auto broadcasts = Post<GetBroadcastsResponse>(GetBroadcastsRequest()).broadcasts;
	ASSERT_EQ(broadcasts.size(), 1u);
	// The start date is one day after the epoch, 86,400,000 milliseconds. Missing fields are shown
	// as "-".
	EXPECT_EQ(broadcasts[0].ToString(),
		"Broadcast [easter]:\nid = e1\nstart = 86400000\nend = -\nversion = -\npayload:\n{\"a\":[1]}");

	backEnd.Write("data/mails.json", R"([{"id": 1, "payload": [{"id": "Keys", "amount": 2}, {"id": "Gem", "amount": 3}],
		"product": "Ticket", "duration": 60, "ingame_title": {"fr": "Salut", "en": "Hello"}},
		{"id": 2, "product": "Token", "amount": 7, "payload": [], "ingame_title": {"fr": "Merci"}}])");
	const auto mails = Post<GetMailsResponse>(GetMailsRequest());
	const std::vector<Message> french = mails.ParseList_Message("fr");
	ASSERT_EQ(french.size(), 2u);
	// The rewards come from the payload, and the product "Ticket" isn't added to them.
	EXPECT_EQ(json::WriteRecord(french[0]),
		R"({"umid":1,"sender":1,"expire_date":60,"message_type":1,"isRead":0,"mid":1,"subject":"Salut","message":"",)"
		R"("rewardInfo":[{"id":"Keys","cnt":2},{"id":"Gem","cnt":3}]})");
	// This mail has an empty payload, so product and amount make its only reward.
	EXPECT_EQ(json::WriteRecord(french[1].rewardInfo), R"([{"id":"Token","cnt":7}])");
	// A language without a text falls back to English. The second mail has only French, so its
	// subject stays empty.
	EXPECT_EQ(mails.ParseList_Message("th")[0].subject, "Hello");
	EXPECT_EQ(mails.ParseList_Message("th")[1].subject, "");

	EXPECT_EQ(Post<TryGetMailResponse>(TryGetMailRequest(2)).data.rewardInfo.at(0).id, "Token");
	Post(ChangeUserGroupRequest(3));
	Post(DeleteAccountRequest());
}

TEST_F(Network_Controller, SendsPacketsWhoseAnswerMattersLittle)
{
	backEnd.Write("data/books.json", R"([{"bookId": "waltz1"}])");
	EXPECT_TRUE(Await(NetWorkController::AsyncPostSuccess(BookLikeRequest("waltz1"))));
	EXPECT_FALSE(Await(NetWorkController::AsyncPostSuccess(BookLikeRequest(""))));
	NetWorkController::PostForget(RewardedBookRequest("waltz1", 7));
	// PostForget gives nothing to wait for. The ranking may be read only when no transfer is open,
	// or the flowers might not be there yet.
	RunUntil([] { return http::CountOpenTransfers() == 0; });
	EXPECT_EQ(Post<BookLeaderboardsResponse>(BookLeaderboardsRequest()).Leaderboards->at(0).Amount, 7);
}

TEST_F(Network_Controller, SaysWhoAsks)
{
	// Sends a packet, fetches its body back from the server and decrypts it with the key of the
	// environment, which shows what really went out.
	const auto sent = [this] {
		Post(BookLikeRequest("waltz1"));
		const std::string packet = backEnd.Send("GET", "/control/body").body;
		return CryptoUtil::DecryptAes128FromBase64(packet, Defines::Environment().NetworkKey).value();
	};
	// The packet's own field comes last, after those that describe the app and the device. The
	// user id is left out while none is stored, and the URL isn't part of the packet.
	EXPECT_THAT(sent(), AllOf(HasSubstr(R"("appId":"larkot","appVersion":"1.0.0","platform":"android",)"
										R"("sdkVersion":"0.0.1","device_id":")" +
										Defines::Environment().UDID + R"(","version":)" +
										Builder::BuildInfo::BuildNumber() + R"(,"bookId":"waltz1"})"),
							Not(HasSubstr("userId")), Not(HasSubstr("url"))));
	preferences::SetText("UserId", "anna");
	// The id is read from the preferences when a packet is sent, so the change needs no restart.
	EXPECT_THAT(sent(), HasSubstr(R"("userId":"anna")"));
	EXPECT_EQ(preferences::GetText("LastRunBuildNumber"), Builder::BuildInfo::BuildNumber());
}

TEST_F(Network_Controller, GivesARefusalForEveryExchangeThatFails)
{
	const std::string& key = Defines::Environment().NetworkKey;
	const auto encrypted = [&](std::string_view text) { return *CryptoUtil::EncryptAes128ToBase64(text, key); };
	// A good answer, so that in the rows with 300, 404 and 503 only the status can cause the
	// refusal.
	const std::string fine = encrypted(R"({"status": "ok", "specVersion": 7})");
	struct Case
	{
		int status;
		std::string body;
		std::string problem;
	};
	// The first two rows can be read, but their status isn't exactly "ok": this is a refusal that
	// logs nothing. The other rows break decoding, decryption, parsing or the HTTP exchange, and
	// each names a part of the problem expected.
	for (const Case& answer : std::initializer_list<Case>{
			 {200, encrypted(R"({"status": "OK", "specVersion": 7})"), ""},
			 {200, encrypted("{}"), ""},
			 {200, R"({"status": "ok"})", "Base64"},
			 {200, "", "can't be decrypted"},
			 {200, encrypted(""), "can't be decrypted"},
			 {200, *CryptoUtil::EncryptAes128ToBase64("{}", "another-key-0000"), "can't be decrypted"},
			 {200, encrypted("<html>"), "JSON"},
			 {200, encrypted(R"({"status": "ok", "specVersion": "seven"})"), "specVersion"},
			 {300, fine, "300"},
			 {404, fine, "Not Found"},
			 {503, fine, "Service Unavailable"},
		 })
	{
		backEnd.SetFaults(json::Write(
			json::Value::Object{{"/command/", json::Value::Object{{"status", answer.status}, {"body", answer.body}}}},
			json::Form::Full));
		const auto version = Await(NetWorkController::AsyncPost<VersionResponse>(VersionRequest()));
		EXPECT_FALSE(version.result()) << answer.body;
		const std::vector<std::string> problems = TakeProblems();
		if (answer.problem.empty())
			EXPECT_THAT(problems, testing::IsEmpty());
		else
		{
			// After a problem the answer has its default values, even if the body held a 7.
			EXPECT_EQ(version.specVersion, 0);
			// The last problem counts, since one exchange may log several. The key must not get
			// into the log.
			EXPECT_THAT(
				problems.back(), AllOf(HasSubstr("[Network|Recv|" + backEnd.Address() + "command/version] Error \n "),
									 HasSubstr(answer.problem), Not(HasSubstr(key))));
		}
	}
}

TEST_F(Network_Controller, GivesUpAServerThatDoesNotAnswer)
{
	// The server takes the request but sends nothing back.
	backEnd.SetFaults(R"({"/command/version": {"freezeAfter": 0}})");
	const auto frozen = NetWorkController::AsyncPost(VersionRequest());
	// Game time passes faster than the request arrives, so this waits until the server has it.
	RunUntil(
		[this] { return backEnd.Send("GET", "/control/requests").body.find("/command/version") != std::string::npos; });
	// Just below a limit of 15 seconds, so the request must still be open.
	Advance(14.9);
	EXPECT_FALSE(frozen.IsDone());
	// The time-out starts when the packet has been sent, which the game may learn late.
	Advance(60);
	ASSERT_TRUE(frozen.IsDone());
	EXPECT_FALSE(frozen.Result().result());

	backEnd.Stop();
	// A stopped server ends in the same kind of refusal as one that is silent.
	EXPECT_FALSE(Await(NetWorkController::AsyncPost(VersionRequest())).result());
	EXPECT_THAT(TakeProblems(), ElementsAre(HasSubstr("Request timeout"), HasSubstr("[Network|Recv|")));
	// The request that timed out must not leave its transfer open.
	EXPECT_EQ(http::CountOpenTransfers(), 0);
}

TEST_F(Network_Controller, GetsPlainAnswers)
{
	// The answer to a GET is plain JSON and isn't decrypted.
	backEnd.Write("content/version", R"({"status": "ok", "specVersion": 7})");
	const std::string url = Defines::Environment().CdnUrl;
	EXPECT_EQ(Await(NetWorkController::AsyncGet<VersionResponse>(url + "version")).specVersion, 7);
	EXPECT_FALSE(Await(NetWorkController::AsyncGet<VersionResponse>(url + "missing")).result());
	// The problem of a GET also names the time it took, which differs in each run and needs a
	// pattern.
	EXPECT_THAT(
		TakeProblems(), ElementsAre(testing::ContainsRegex("\\[Network\\|Recv\\|.*missing\\|[0-9]+ms\\] Error \n ")));
}

TEST_F(Network_Controller, KnowsARealConnectionFromOthers)
{
	using Connection = device::Network_Interface;
	// Puts the connection beside a loopback interface, which must not count as a network by
	// itself.
	const auto isAvailable = [](const Connection& connection) {
		return NetWorkController::IsNetworkAvailable(
			1000, {{.name = "lo", .isUp = true, .isLoopback = true}, connection});
	};
	device::SetNetworkReachable(true);
	EXPECT_TRUE(isAvailable({.name = "wlan0", .isUp = true}));
	// The speed must reach the given minimum: 1000 is enough, 999 is not.
	EXPECT_TRUE(isAvailable({.name = "eth0", .isUp = true, .speed = 1000}));
	EXPECT_FALSE(isAvailable({.name = "eth0", .isUp = true, .speed = 999}));
	EXPECT_FALSE(isAvailable({.name = "eth0", .isUp = false}));
	EXPECT_FALSE(isAvailable({.name = "tun0", .isUp = true, .isTunnel = true}));
	// The next two adapters are up and not flagged as tunnel or loopback, so only their names or
	// descriptions give them away.
	EXPECT_FALSE(isAvailable({.name = "vbox0", .description = "My VirtualBox", .isUp = true}));
	EXPECT_FALSE(isAvailable({.name = "ethernet_1", .description = "Microsoft Loopback Adapter", .isUp = true}));
	device::SetNetworkReachable(false);
	// Even a good interface doesn't help while the device is told that it has no network.
	EXPECT_FALSE(isAvailable({.name = "wlan0", .isUp = true}));
	device::SetNetworkReachable({});

	// Reads the real interfaces of the machine that runs the test, so it only expects a loopback
	// among them.
	const std::vector<Connection> own = device::NetworkInterfaces();
	EXPECT_TRUE(std::ranges::any_of(own, [](const Connection& connection) { return connection.isLoopback; }));
}
