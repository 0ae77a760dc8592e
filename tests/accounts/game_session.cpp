/*
 * Runs the client's session and cloud saves against a back end that the tests can stop, restart
 * and make fail. A test logs in as a phone, then saves, loads or links, and awaits each answer
 * while the engine runs. The login is shared state: invalidating it forces the next call to log in
 * anew, with the device id and address set by then. A save returns a timestamp that later serves
 * as the state id, and with it a client proves that it knows the latest save. Failures show up as
 * empty results, and those worth reporting are collected as problems.
 */
#include "accounts/game_session.h"
#include "accounts/cloud_save_calls.h"
#include "back_end_test.h"
#include "core/app/device_id.h"
#include "core/notification_wait.h"
#include "core/storage/packed_text.h"
#include "net/account_packets.h"
#include "social/flower_notice.h"

#include <gmock/gmock.h>

#include <random>

using namespace NakamaStorageApi;
using testing::ElementsAre, testing::HasSubstr, testing::IsEmpty;

namespace
{
struct Game_Session : Back_End_Test
{
	NakamaSessionApi& server = *Make("Node { classes: ['NakamaSessionApi'] }").Get<NakamaSessionApi>();
	// Quotes, a line break and a character outside ASCII must survive the way to the server and
	// back unchanged.
	const State_Brask_Public_Player state = {{"__version", "1.0.0"}, {"diamonds", "85"}, {"name", "\"Ada\"\n💎"}};

	// Logs in again, as the same phone or another one.
	void UsePhone(const std::string& id)
	{
		// The old session has to go first, or the login could go on with the previous phone's
		// player. The address is asked for again because a test may have restarted the back end.
		server.Invalidate();
		Storage_Device_Id::SetDeviceId(id);
		Defines::UseBackEnd(backEnd.Address());
		EXPECT_TRUE(Await(server.Authenticate()));
	}
	// Needs a session, so it may be called only after a login has succeeded.
	std::string PlayerId() const { return server.Session->userId; }
};
}

TEST_F(Game_Session, KnowsThePhoneAndItsSave)
{
	UsePhone("first");
	const std::string player = PlayerId();
	EXPECT_EQ(Await(LoadUserData())->stateId, 0);
	const auto saved = Await(SaveUserData(0, state));
	ASSERT_TRUE(saved);

	// The restart shows that the player and the save are kept by the back end beyond its own run.
	backEnd.Stop();
	backEnd.Start();
	UsePhone("second");
	EXPECT_NE(PlayerId(), player);
	EXPECT_EQ(Await(LoadUserData())->stateId, 0);
	UsePhone("first");
	EXPECT_EQ(PlayerId(), player);
	const auto loaded = Await(LoadUserData());
	EXPECT_EQ(loaded->stateId, saved->timestamp);
	EXPECT_EQ(loaded->playerState, state);
	EXPECT_GT(Await(SaveUserData(0, state))->timestamp, saved->timestamp);
}

TEST_F(Game_Session, SavesOnlyAfterTheLatestSave)
{
	UsePhone("first");
	const std::int64_t first = Await(SaveUserData(0, state, Save_Before{5}))->timestamp;
	const std::int64_t second = Await(SaveUserData(0, state, Save_Before{first}))->timestamp;
	// The second save has replaced the first, so a client that knows only the first is refused,
	// even if it says that the save it saw was damaged.
	for (const bool isDamaged : {false, true})
		EXPECT_FALSE(Await(SaveUserData(0, {{"__version", "late"}}, Save_Before{first, isDamaged})));
	EXPECT_EQ(Await(LoadUserData())->playerState, state);

	EXPECT_TRUE(Await(Upload({{"save_player_data", "H4sI"}})));
	const auto damaged = Await(LoadUserData());
	// A damaged save still has an id of its own, newer than the last good one, and an empty state.
	// That id, together with the flag for damage, is what allows it to be overwritten below.
	EXPECT_GT(damaged->stateId, second);
	EXPECT_THAT(damaged->playerState, IsEmpty());
	EXPECT_THAT(TakeProblems(), testing::Each(HasSubstr("damaged")));
	EXPECT_TRUE(Await(SaveUserData(0, state, Save_Before{damaged->stateId, true})));
	EXPECT_EQ(Await(LoadUserData())->playerState, state);
}

TEST_F(Game_Session, ReadsNoSaveThatMakesNoSense)
{
	const std::string data = json::Write(state, json::Form::Full);
	const auto read = [](const Download& answer) { return ParseUserData(answer).stateId; };
	// The timestamp is larger than 32 bits can hold (4,294,967,295), so a narrower type anywhere
	// on the way would change it. The texts are plain here and the metadata below is compressed;
	// both forms must be read.
	EXPECT_EQ(
		read({{"save_player_data", data}, {"save_metadata", R"({"save_timestamp": 5000000000})"}}), 5'000'000'000);
	EXPECT_EQ(read({{"save_metadata", GzipUtil::Compress(R"({"save_timestamp": 0})")}}), 0);
	EXPECT_EQ(read({}), 0);
	// Only the save itself is damaged.
	for (const char* damaged : {"", "[1]", "H4sI"})
		EXPECT_EQ(read({{"save_player_data", damaged}, {"save_metadata", R"({"save_timestamp": 7})"}}), 7);
	EXPECT_THAT(TakeProblems(), testing::Each(HasSubstr("damaged")));
	// There is save data here, but its timestamp is missing or unreadable. Returning 0 would pass
	// for an account without a save, so reading has to throw.
	for (const Download& answer : std::vector<Download>{
			 {{"save_player_data", data}},
			 {{"save_player_data", data}, {"save_metadata", R"({"save_timestamp": "soon"})"}},
			 {{"save_player_data", data}, {"save_metadata", "{"}},
		 })
		EXPECT_THROW(read(answer), std::runtime_error);
}

TEST_F(Game_Session, OutlastsAServerThatFails)
{
	// A server that is soon back costs nothing, and one that doesn't answer is asked only once.
	backEnd.SetFaults(R"({"/game/login": {"status": 503, "times": 2}})");
	// Two answers with 503 are followed by a good one, so the login inside succeeds without the
	// test trying again.
	UsePhone("first");
	backEnd.SetFaults(R"({"/game/rpc/set_user_data": {"freezeAfter": 0}})");
	// Not awaited, because the loop below drives the frames itself and chooses their length.
	const auto save = SaveUserData(0, state);
	// The state is packed in another thread, however long that takes.
	while (!save.IsDone())
		engine->Frame(http::CountOpenTransfers() > 0 ? 0.1 : 0.001);
	EXPECT_FALSE(save.Result());
	EXPECT_THAT(TakeProblems(), IsEmpty()) << "no further try";
	EXPECT_TRUE(Await(LoadUserData())) << "the next call logs in anew";

	// The server has forgotten the session, and then doesn't read long texts.
	backEnd.SetFaults("{}");
	// Random digits compress badly, so the text is still long once packed; a repeated character
	// would shrink to almost nothing. The generator has its default seed, which makes the text the
	// same in each run.
	std::string digits;
	for (std::minstd_rand chance; digits.size() < 200'000;)
		digits += std::to_string(chance());
	for (const std::string& name : {std::string("Ada"), digits})
	{
		// The first save fails on the unknown token and the second must get through with a new
		// login, for a short text and for one of over 200,000 digits.
		server.Session->token = "forgotten";
		EXPECT_FALSE(Await(SaveUserData(0, {{"name", name}})));
		EXPECT_TRUE(Await(SaveUserData(0, {{"name", name}}))) << name.size();
	}

	// The account is requested a second time, but not a third.
	server.Invalidate();
	backEnd.SetFaults(R"({"/game/account": {"status": 404, "body": "{\"code\": 5}"}})");
	EXPECT_FALSE(Await(server.Authenticate()));
	backEnd.SetFaults(R"({"/game/account": {"status": 404, "body": "{\"code\": 5}", "times": 1}})");
	EXPECT_TRUE(Await(server.Authenticate()));

	// A network's login page in place of an answer isn't reported as an error.
	server.Invalidate();
	backEnd.SetFaults(R"({"/game/login": {"body": "<html>"}, "/game/rpc/save_download": {"body": "<html>"}})");
	EXPECT_FALSE(Await(server.Authenticate()));
	EXPECT_FALSE(Await(LoadUserData()));
	EXPECT_THAT(TakeProblems(), IsEmpty());

	// An observer that throws when it is notified doesn't end the login.
	backEnd.SetFaults("{}");
	const Observer_Notification broken(Facade::GetInstance(), {std::string(NakamaSessionApi::OnAuthenticate)},
		[](auto&) { throw std::runtime_error("a fault"); });
	EXPECT_TRUE(Await(server.Authenticate()));
	EXPECT_THAT(TakeProblems(), ElementsAre(HasSubstr("a fault")));

	backEnd.SetFaults(R"({"/game/login": {"status": 403, "body": "{\"code\": 7, \"message\": \"closed\"}"}})");
	// Without this the session from the login above would still stand, and the refusal would not
	// be met.
	server.Invalidate();
	int banned = 0;
	const Observer_Notification observer(Facade::GetInstance(), {"Banned"}, [&](auto&) { ++banned; });
	EXPECT_FALSE(Await(server.Authenticate()));
	EXPECT_EQ(banned, 1);
	EXPECT_THAT(TakeProblems(), ElementsAre(HasSubstr("Authenticate error: closed")));
}

TEST_F(Game_Session, MayEndInTheFrameInWhichItBegins)
{
	server.Invalidate();
	// An earlier call that is refused at this moment.
	const Task<> refused = [](NakamaSessionApi* api) -> Task<> {
		// The pointer is a parameter and not a capture: parameters are copied into the coroutine,
		// whereas captures would die with the temporary lambda while the coroutine is still
		// suspended here.
		co_await api->Authenticate();
		api->Invalidate();
	}(&server);
	std::make_shared<Mediator_Nakama_Chat>(Facade::GetInstance())->Initialize();
	Await(refused);
	EXPECT_TRUE(Await(server.Authenticate()));
}

TEST_F(Game_Session, ChangesWhatLeadsToTheAccount)
{
	UsePhone("first");
	EXPECT_TRUE(server.IsFirst());
	// The device is still the only link to this account.
	EXPECT_THROW(Await(server.UnlinkDeviceAsync()), nakama::Error) << "nobody would find the save again";
	EXPECT_TRUE(Await(server.SetPlinthorId("p7")));
	EXPECT_FALSE(Await(server.SetPlinthorId("")));
	const std::string player = PlayerId();
	EXPECT_EQ(Await(FilterUsers(10, 0))->at(player)["plinthor_id"], json::Value("p7"));
	EXPECT_TRUE(Await(FilterUsers(10, 1))->empty());
	EXPECT_TRUE(Await(Upload({{"save_player_data", "{}"}})));
	EXPECT_FALSE(Await(Upload({})));
	EXPECT_TRUE(Await(server.UpdateSocialMap()));

	// The token is sent under both names, so that one helper serves both networks.
	const auto link = [&](const char* call, const char* token) {
		return Await(server.Rpc(call, json::Value(json::Value::Object{{"google_token", token}, {"fb_token", token}})));
	};
	EXPECT_EQ(link("hijack_google_link", "sandbox/google/Ada").status_code, 0);
	EXPECT_EQ(link("hijack_facebook_link", "sandbox/facebook/Ada").status_code, 0);
	// Logs in again to fetch the account anew, now with the links made above.
	UsePhone("first");
	EXPECT_FALSE(server.IsFirst());
	EXPECT_EQ(server.Account->googleId, "Ada");
	// The order matters: Google and the device go first, which leaves Facebook as the one
	// remaining link, and that one can't be removed.
	EXPECT_TRUE(Await(server.UnlinkGoogle()));
	Await(server.UnlinkDeviceAsync());
	EXPECT_FALSE(Await(server.UnlinkFacebook())) << "the last way in";
	// The same device id now leads to a new player, since its link to the old one is gone.
	UsePhone("first");
	EXPECT_NE(PlayerId(), player);
}

// Everybody sees the ids of players, in rankings for example.
TEST_F(Game_Session, LetsNobodyActForAnother)
{
	UsePhone("first");
	DeleteAccountRequest deletion;
	deletion.UserID = PlayerId();
	EXPECT_TRUE(Await(NetWorkController::AsyncPost(deletion)).result());
	UsePhone("second");
	// The request names the sender's own device correctly, but still the first phone's player, and
	// must be refused for that.
	deletion.device_id = "second";
	EXPECT_FALSE(Await(NetWorkController::AsyncPost(deletion)).result());

	server.Invalidate();
	// A player's id used as a device id must not open an account. The steps of UsePhone are
	// repeated by hand because it expects the login to succeed.
	Storage_Device_Id::SetDeviceId(*deletion.UserID);
	Defines::UseBackEnd(backEnd.Address());
	EXPECT_FALSE(Await(server.Authenticate()));
}
