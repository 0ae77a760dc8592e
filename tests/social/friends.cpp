/*
 * Tests the friend service against canned answers: a table maps addresses to bodies, and Faults
 * turns it into faults of the local back end. The fixture sets a fixed clock and starts a service
 * with a player; the tests then exchange the answers to see what the service does with a yes, a
 * refusal or silence. The service keeps its own lists of friends, requests, gifts and suggestions.
 * Much of what is checked is when a call changes them, when a failure leaves them alone, and when
 * they are fetched again. The timestamps in the answers make sense only together with the
 * fixture's clock.
 */
#include "social/friends/friend_service.h"

#include "back_end_test.h"
#include "core/notification_wait.h"
#include "platform/app/frame.h"
#include "platform/data/json.h"
#include "platform/data/storage.h"
#include "platform/data/text.h"
#include "social/friends/friend_time.h"

using namespace std::chrono_literals;
using testing::ElementsAre, testing::HasSubstr, testing::IsEmpty;

namespace Orvane::Friends
{
namespace
{
// The server's answers by address. Some remote calls also answer with a status code.
const std::map<std::string, std::string> friendly_server = {
	{"rpc/get_metadata", R"({"payload": {"gifts": {"recipients": ["fay"], "reset_timestamp": 1800007509999},
		"invite": {"rewards_claimed": 1, "invites_sent": 4, "reset_timestamp": 1799999999000}}})"},
	{"rpc/create_profile", R"({"payload": {"tag": "ADA1"}})"},
	{"rpc/update_account", "{}"},
	{"rpc/update_user_stats", "{}"},
	{"rpc/claim_social_reward", "{}"},
	{"rpc/send_social_network_invite", R"({"payload": {"timestamp": 1800003600999}})"},
	{"rpc/add_friends_by_facebook", "{}"},
	{"rpc/find_random_suggestions", R"({"payload": {"users": [{"id": "sam", "username": "Sam"}, {"id": "tia"}]}})"},
	{"rpc/friend_check", R"({"status_code": 1, "payload": ["sam"]})"},
	{"rpc/find_user_by_tag", R"({"payload": {"user": [{"id": "sam", "metadata": {"tag": "SAM", "stars": 3}}]}})"},
	{"rpc/friend_visit", R"({"status_code": 1, "payload": {"camp": "A tent"}})"},
	{"rpc/send_gift", R"({"payload": {"recipients": ["fay", "gil"], "reset_timestamp": 1800007509999}})"},
	// The list is the same for each state. A friend who occurs again replaces his earlier entry.
	{"friends/list", R"({"friends": [
		{"state": 0, "user": {"id": "fay", "username": "Fay",
			"metadata": "{\"tag\": \"FAY\", \"save_timestamp\": 1700000000, \"score\": 7}"}},
		{"state": 1, "user": {"id": "ida", "metadata": "no JSON"}},
		{"state": 2, "user": {"id": "rex", "username": "Rex"}},
		{"state": 3, "user": {"id": "bob", "metadata": "{\"tag\": \"BOB\"}"}},
		{"state": 0, "user": {"id": "off", "metadata": "{\"disabled\": true}"}}]})"},
	{"friends/add", "{}"},
	{"friends/delete", "{}"},
	{"friends/block", "{}"},
	{"users", R"({"users": [{"id": "new", "username": "Newt"}]})"},
	{"notifications/list", R"({"cursor": "page 2", "notifications": [
		{"id": "n1", "code": 10, "sender_id": "fay",
			"content": "{\"gift_id\": \"tea\", \"reg_timestamp\": 1700000000000, \"expire_timestamp\": 1800000000000}"},
		{"id": "n2", "code": 10, "sender_id": "fay", "content": "no JSON"},
		{"id": "n3", "code": 10, "sender_id": "stranger", "content": "{\"gift_id\": \"tea\"}"},
		{"id": "n4", "code": -2, "sender_id": "rex"},
		{"id": "n5", "code": -2, "sender_id": "new"},
		{"id": "n6", "code": -2, "sender_id": "nobody"},
		{"id": "n7", "code": -3, "sender_id": "ida"},
		{"id": "n8", "code": 77}]})"},
	{"notifications/delete", "{}"},
};

// Makes the back end answer each address with the given body. SetFaults replaces what was set
// before, so a table with one entry leaves the other addresses without a canned answer. The body
// goes in as a string, and the writer escapes its quotes.
std::string Faults(const std::map<std::string, std::string>& bodies)
{
	json::Value::Object faults;
	for (const auto& [address, body] : bodies)
		faults["/game/" + address] = json::Value::Object{{"body", body}};
	return json::Write(json::Value(faults), json::Form::Full);
}

// A refusal comes in two ways: remote calls answer normally with an unfavourable status code
// inside the body, the other addresses with HTTP status 400. Each key ends in a slash and stands
// for the addresses that begin with it.
constexpr char refusal[] = R"({"/game/rpc/": {"body": "{\"status_code\": 7}"},
	"/game/friends/": {"status": 400, "body": "{\"code\": 3}"},
	"/game/notifications/": {"status": 400, "body": "{\"code\": 3}"}})";
// The connection is cut before the first byte of the answer, so the service doesn't even learn a
// status.
constexpr char silence[] = R"({"/game/rpc/": {"cutAfter": 0}, "/game/friends/": {"cutAfter": 0},
	"/game/notifications/": {"cutAfter": 0}})";

struct Friends_Service : Back_End_Test
{
	const Ref<NakamaSessionApi> server = Make("Node { classes: ['NakamaSessionApi'] }").Get<NakamaSessionApi>();
	Ref<NakamaFriendService> service;
	const UserModel fay{nakama::User{"fay", "Fay", "", ""}};

	Friends_Service()
	{
		// The canned timestamps, in milliseconds, are measured against this clock. For gifts,
		// 1800007509999 is 7509 seconds ahead, so a cooldown of 02:05:09 is running. For
		// invitations, 1799999999000 is one second past, so none is running until the answer to a
		// new invitation sets it an hour ahead.
		SetDeviceUtcNow(Date::FromUnixTime(1'800'000'000));
		Begin();
	}
	// Starts the service with the player and without friends.
	void Begin()
	{
		// A new service must not inherit what the old one had cached, so the old one goes first.
		if (service)
			service->GetNode().Destroy();
		service = Make("Node { classes: ['NakamaFriendService'] }").Get<NakamaFriendService>();
		// The friendly answers have to be in place before the login, which would otherwise meet
		// the faults that the previous step has left.
		backEnd.SetFaults(Faults(friendly_server));
		ASSERT_TRUE(Await(service->Authenticate()));
	}
	// Gives the body of the last request that the back end got from the service. This question
	// doesn't count as one: asked twice with nothing sent in between, it gives the same body.
	std::string LastBody() const { return backEnd.Send("GET", "/control/body").body; }
	static FriendRequestModel RequestOf(const UserModel& user)
	{
		FriendRequestModel request;
		request.From = user;
		// The key is the id of Rex's entry in the canned list, so an accepted answer to this
		// request removes that entry.
		request.RequestKey = "n4";
		return request;
	}
};
}

TEST_F(Friends_Service, HearsYesNoAndNothing)
{
	using Response = NakamaFriendService::FriendRequestResponseType;
	// Turns a call with an optional or similar result into a plain yes or no, so that it fits into
	// the table below.
	const auto succeeds = []<typename T>(Task<T> call) -> Task<bool> { co_return bool(co_await std::move(call)); };
	// The lambdas read the member "service" when they are called, not when the table is made. They
	// therefore work on the new service after each Begin.
	const std::map<std::string, std::function<Task<bool>()>> operations = {
		{"SetProfile", [&] { return service->SetProfile("Ada", 3, "ada.png"); }},
		{"GetFriendLists", [&] { return succeeds(service->GetFriendLists()); }},
		{"GetUserByTag", [&] { return succeeds(service->GetUserByTag("SAM")); }},
		{"InviteFriend", [&] { return service->InviteFriend(fay); }},
		{"AcceptFriend", [&] { return service->AcceptFriend("rex"); }},
		{"RemoveFriend", [&] { return service->RemoveFriend("fay"); }},
		{"BlockPlayer", [&] { return service->BlockPlayer(fay); }},
		{"UnblockPlayer", [&] { return service->UnblockPlayer(fay); }},
		{"GetRequestsList", [&] { return succeeds(service->GetRequestsList()); }},
		{"Accept", [&] { return service->RespondFriendRequest(RequestOf(fay), Response::ACCEPT); }},
		{"Reject", [&] { return service->RespondFriendRequest(RequestOf(fay), Response::REJECT); }},
		{"Block", [&] { return service->RespondFriendRequest(RequestOf(fay), Response::REJECT_AND_BLOCK); }},
		{"RespondGiftRequest", [&] { return service->RespondGiftRequest({"n1"}); }},
		{"SendGiftToUser",
			[&]() -> Task<bool> {
				// This lambda is a coroutine, and its captures stay in the lambda object. The
				// table holds that object for longer than the Await lasts.
				co_return co_await service->SendGiftToUser(fay, "tea") == NakamaFriendService::Success;
			}},
		{"SocialInviteSent", [&] { return service->SocialInviteSent(); }},
		{"TryClaimSocialTortoise", [&] { return service->TryClaimSocialTortoise(); }},
		{"AddFriendsByFacebook", [&] { return service->AddFriendsByFacebook({"111", "222"}); }},
		{"GetRecommendedFriendsList", [&] { return succeeds(service->GetRecommendedFriendsListAsync("s")); }},
		{"VisitFriend", [&] { return succeeds(NakamaFriendApi::VisitFriend("fay")); }},
	};
	for (const auto& [name, call] : operations)
	{
		// A fresh service keeps the operations independent of one another. Each call then fails
		// twice before it succeeds, which also shows that a failure leaves nothing behind that
		// would block the next attempt.
		Begin();
		for (const char* faults : {refusal, silence})
		{
			backEnd.SetFaults(faults);
			EXPECT_FALSE(Await(call())) << name << faults;
		}
		backEnd.SetFaults(Faults(friendly_server));
		EXPECT_TRUE(Await(call())) << name;
	}

	// A player needs a profile to have a score. Any answer of the server counts as success.
	EXPECT_FALSE(Await(service->SetUserStats({.score = 5})));
	// The last Begin in the loop left a player without a profile, hence the failure above. In the
	// end the score is 6 on the phone, although the server never answered for it.
	Await(service->SetProfile("Ada", 3, "ada.png"));
	backEnd.SetFaults(refusal);
	EXPECT_TRUE(Await(service->SetUserStats({.score = 5})));
	backEnd.SetFaults(silence);
	EXPECT_FALSE(Await(service->SetUserStats({.score = 6})));
	EXPECT_EQ(service->GetMyUserModel()->Score, 6);

	service->Logout();
	EXPECT_FALSE(Await(service->GetFriendLists())) << "nobody knows the player";
	EXPECT_FALSE(service->GetMyUserModel());
	TakeProblems();
}

TEST_F(Friends_Service, KeepsTheFriendsAndTheirInvitations)
{
	const auto ids = [](const auto& users) {
		std::vector<std::string> list;
		for (const auto& user : users)
			list.push_back(user.Id);
		return list;
	};
	// Nakama numbers the states: 0 for friends, 1 for those the player has invited, 2 for those
	// who have invited him, 3 for blocked ones. Bob is in the result although he is blocked, but
	// he shouldn't appear and isn't found by his tag. The disabled account is dropped, and Ida
	// stays although her metadata can't be read.
	EXPECT_THAT(ids(*Await(service->GetFriendLists())), ElementsAre("fay", "bob"));
	const FriendsBook& book = service->GetFriendsBook();
	const auto friendly = book.GetFriendById("fay");
	EXPECT_EQ(friendly->SaveTimestamp.ToUtc(), Date::FromUnixTime(1'700'000'000));
	EXPECT_TRUE(friendly->ShouldAppear(false));
	EXPECT_FALSE(book.GetFriendById("bob")->ShouldAppear(false));
	EXPECT_FALSE(book.GetFriendByTag("BOB", false));
	EXPECT_THAT(ids(book.PendingRequestList()), ElementsAre("ida"));
	EXPECT_THAT(ids(book.PendingReceivedList()), ElementsAre("rex"));

	Await(service->AcceptFriend("rex"));
	EXPECT_TRUE(book.IsFriend("rex") && !book.IsPending("rex"));
	Await(service->InviteFriend(fay));
	Await(service->InviteFriend(fay));
	EXPECT_TRUE(service->HasInviteBeenSent(fay));
	// The first question about a player gets a yes and is remembered, so the second one gets a no.
	EXPECT_TRUE(service->IsStrangerEncounter("fay"));
	EXPECT_FALSE(service->IsStrangerEncounter("fay"));

	// The lists are requested again when they are old.
	EXPECT_THAT(ids(*Await(service->GetFriendLists())), ElementsAre("bob", "rex"));
	// Until now the service answered from its own lists, in which Rex had become a friend and Fay
	// an invited player. After 601 seconds the server's lists replace them, and these know nothing
	// of either change.
	Advance(601);
	EXPECT_THAT(ids(*Await(service->GetFriendLists())), ElementsAre("fay", "bob"));

	// Two players are suggested, but friend_check names only Sam, and Tia is left out.
	EXPECT_THAT(ids(*Await(service->GetRecommendedFriendsListAsync("s"))), ElementsAre("sam"));
	UserModel sam = service->ReadCachedSuggestions().at(0);
	EXPECT_EQ(sam.UserMetaName(), "Sam");
	// This name goes before the user name, and it has to survive being written and read as JSON.
	sam._userMetaName = "Sammy";
	EXPECT_EQ(json::Read<UserModel>(json::Write(sam, json::Form::Full)).UserMetaName(), "Sammy");
	EXPECT_GT(service->GetSuggestionTimestamp(), Date::UtcNow() + 8h);
	Await(service->BlockPlayer(service->ReadCachedSuggestions().at(0)));
	EXPECT_THAT(service->ReadCachedSuggestions(), IsEmpty());
	Await(service->BlockPlayer({}));
	EXPECT_THAT(TakeProblems(), testing::Contains(HasSubstr("null player")));
}

TEST_F(Friends_Service, SortsWhatFriendsAndStrangersSend)
{
	int changes = 0;
	const Observer_Notification observer(
		Facade::GetInstance(), {NotificationsBook::RefreshFriendsPipEvent.name}, [&](auto&) { ++changes; });
	// Eight entries come in and three requests are left. n1 is a gift from a friend; n2 can't be
	// read and n3 is from a stranger, so both are reported and left out. n4 is from Rex. The
	// senders of n5 and n6 are unknown and are looked up, but only that of n5 is found. n7 makes
	// Ida a friend, and n8 has a code that leads to no request.
	const auto requests = *Await(service->GetRequestsList());
	ASSERT_EQ(requests.size(), 3u);
	EXPECT_EQ(changes, 3);
	// A cast to a reference throws when the first request isn't a gift, so the test fails here
	// instead of reading a wrong type.
	const auto& gift = dynamic_cast<const GiftRequestModel&>(*requests[0]);
	EXPECT_EQ(gift.From.Name, "Fay");
	EXPECT_EQ(gift.ExpireDate, Date::FromUnixTime(1'800'000'000));
	EXPECT_EQ(requests[1]->From.Name, "Rex");
	EXPECT_EQ(requests[2]->From.Name, "Newt") << "the server knew him";
	EXPECT_TRUE(service->GetFriendsBook().IsFriend("ida")) << "she has accepted";
	EXPECT_EQ(LastBody(), R"({"ids":["n6"]})") << "nobody has sent it";
	EXPECT_THAT(TakeProblems(), testing::IsSupersetOf({HasSubstr("Received gift [id=n2]"),
									HasSubstr("friend ID=stranger"), HasSubstr(R"(["nobody"])")}));

	// For half a minute, the server isn't asked for the list again. Afterwards, only new entries are requested.
	backEnd.SetFaults(Faults({{"notifications/list", "{}"}}));
	EXPECT_EQ(Await(service->GetRequestsList())->size(), 3u);
	EXPECT_EQ(LastBody(), R"({"ids":["n6"]})");
	// After the pause the service sends the cursor from the first answer. The empty reply doesn't
	// clear the list: new entries would be added to the three that are there.
	Advance(31);
	EXPECT_EQ(Await(service->GetRequestsList())->size(), 3u);
	EXPECT_THAT(LastBody(), HasSubstr("page 2"));

	// The server gets the name of the player who is refused.
	backEnd.SetFaults(refusal);
	const FriendRequestModel rex = RequestOf(requests[1]->From);
	Await(service->RespondFriendRequest(rex, NakamaFriendService::FriendRequestResponseType::REJECT_AND_BLOCK));
	EXPECT_THAT(LastBody(), HasSubstr(R"("usernames":["Rex"])"));
	// A refusal by the server changes nothing, so the request stays. Once the server agrees, Rex's
	// request and the gift go, and of the three only Newt's is left.
	EXPECT_EQ(service->GetRequestCount(), 3u);
	backEnd.SetFaults(Faults(friendly_server));
	Await(service->RespondFriendRequest(rex, NakamaFriendService::FriendRequestResponseType::REJECT));
	Await(service->RespondGiftRequest({"n1"}));
	EXPECT_EQ(service->GetRequestCount(), 1u);
	EXPECT_FALSE(service->GetFriendsBook().IsPending("rex"));
	TakeProblems();
}

TEST_F(Friends_Service, CountsGiftsAndInvitations)
{
	const UserModel gil{nakama::User{"gil", "Gil", "", ""}};
	// Five gifts may be sent before the reset, and the metadata name one recipient: 5 - 1 = 4.
	// When the server's answer adds Gil, 3 are left, and after the reset it is 5 again.
	EXPECT_EQ(service->GetGiftsRemaining(), 4);
	EXPECT_TRUE(service->HasUserBeenSentGift(fay));
	// The last digit is left open, because the clock goes on while the test runs.
	EXPECT_THAT(service->GetFormattedGiftCooldown(), testing::StartsWith("02:05:0"));
	backEnd.SetFaults(R"({"/game/rpc/send_gift": {"body": "{\"status_code\": -4}"}})");
	// The code -4 has a result of its own, apart from other failures. Gil isn't marked as a
	// recipient by it.
	EXPECT_EQ(Await(service->SendGiftToUser(gil, "tea")), NakamaFriendService::RecipientAlreadySent);
	EXPECT_FALSE(service->HasUserBeenSentGift(gil));
	backEnd.SetFaults(Faults(friendly_server));
	Await(service->SendGiftToUser(gil, "tea"));
	EXPECT_EQ(service->GetNumberOfGiftsLeftToSend(), 3);

	EXPECT_TRUE(service->CanClaimSocialTortoise());
	EXPECT_FALSE(service->IsSocialInviteInCooldown());
	Await(service->SocialInviteSent());
	// The metadata's 4 invitations and this one make 5. They are good for one more reward: the
	// count of claimed ones goes from 1 to 2, and the second claim fails.
	EXPECT_EQ(service->GetSocialInvitesSent(), 5);
	EXPECT_TRUE(service->IsSocialInviteInCooldown());
	EXPECT_TRUE(Await(service->TryClaimSocialTortoise()));
	EXPECT_FALSE(Await(service->TryClaimSocialTortoise()));
	EXPECT_EQ(service->GetMyUserModel()->RewardsClaimed, 2);

	// Three hours are 10800 seconds, which is past the reset after 7509. The cooldown then stays
	// at zero instead of running below it.
	Advance(3 * 3600);
	EXPECT_EQ(service->GetNumberOfGiftsLeftToSend(), 5);
	EXPECT_FALSE(service->HasUserBeenSentGift(gil) || service->IsGiftingInCooldown());
	EXPECT_EQ(service->GetFormattedGiftCooldown(), "00:00:00");
	EXPECT_EQ(service->GetNPCs().at(0).ProfileType, UserModel::Friend::NPC);
}

TEST_F(Friends_Service, MeasuresTimes)
{
	// The question also stores the day under its key, so a second one on the same day gets a no. A
	// stored text that isn't a date counts as another day.
	EXPECT_TRUE(Date::IsNextDay("visit"));
	EXPECT_FALSE(Date::IsNextDay("visit"));
	Advance(24 * 3600);
	EXPECT_TRUE(Date::IsNextDay("visit"));
	preferences::SetText("visit", "yesterday");
	EXPECT_TRUE(Date::IsNextDay("visit"));
	EXPECT_EQ(Date::ServiceUtcStamp(1h) - Date::ServiceUtcStamp(), 3600);
	Date::SetLastPlayerLoginTime(0);
	EXPECT_EQ(Date::PlayerLastLoginTime.ToUtc(), ::Date::Epoch());

	// The sign is dropped and the fraction cut off: 7509 = 2 * 3600 + 5 * 60 + 9. Hours go on past
	// 24 here, while the countdown below leaves them out under 3600 seconds.
	EXPECT_EQ(Timer::GetDisplayString(-7509.7), "02:05:09");
	EXPECT_EQ(Timer::GetDisplayString(360000), "100:00:00");
	EXPECT_EQ(Timer::GetEnergyCountDownString(3599), "59:59");
	EXPECT_EQ(Timer::GetEnergyCountDownString(3600), "01:00:00");
	Timer timer(0, 1, 30);
	timer.Update(100, true);
	EXPECT_TRUE(timer.Done());
	// One minute and 30 seconds make 90. Taking away 100 ends the timer, and giving back 200
	// doesn't lift it above the original 90.
	timer.Update(-200, true);
	EXPECT_EQ(timer.TimeLeft(), 90);
	timer.SetOriginalTime(5);
	EXPECT_EQ(timer.TimeLeft(), 5);
	// A timer made from a range gets a time within it. The extra parentheses keep the commas in
	// the braces from splitting the macro's arguments.
	EXPECT_TRUE((RangeF{10, 20}.Contains(Timer(RangeF{10, 20}).TimeLeft())));
	EXPECT_EQ((RangeF{10, 20}.GetPercentOfRangeAtValue(15)), 0.5f);
	EXPECT_EQ((RangeI{3, 7}.ToReadableString()), "3-7");
	// For whole numbers, Contains leaves out the upper end and IsContains includes it. For
	// fractions, Contains includes it.
	EXPECT_TRUE((RangeI{2, 5}.IsContains(5) && !RangeI{2, 5}.Contains(5) && RangeF{2, 5}.Contains(5)));
}
}
