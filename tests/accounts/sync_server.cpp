/*
 * Tests how the game deals with the sync server's answers: refused tokens, a new install,
 * conflicts between two states, and the linking of accounts and phone ids. The fixture brings the
 * game to the lobby, saves once, and then lets each test prepare answers for the requests under
 * /forms/. Ask sends an ordinary question through the handling of token errors, so refusing it
 * sets off the recovery under test. States from another phone differ in their diamonds, and the
 * count tells which state the phone has ended up with.
 */
#include "accounts/sync_server_conflicts.h"

#include "accounts/account_links.h"
#include "accounts/binders.h"
#include "accounts/save_metadata.h"
#include "accounts/token_errors.h"
#include "game_test.h"
#include "platform/app/phone_page.h"
#include "platform/services/phone_ids.h"
#include "platform/services/social_login.h"
#include "player/playthrough_profile.h"
#include "ui/messages/message_panel.h"
#include "wallet/wallet.h"

using testing::ElementsAre, testing::HasSubstr, testing::IsEmpty, testing::Not;

namespace
{
// The game with a sync server, whose answers the test gives.
struct Sync_Server : Game_Test
{
	Sync_Server()
	{
		StartGameAndGoToLobby();
		Get<Proxy_Player_Playthrough_Progress>(facade).IncreaseTotalChapterPlayed();
		// Waits for the save, so that it is over before a test prepares its answers.
		EXPECT_TRUE(Await(Get<Mediator_Synchronization_Wrapper>(facade).SendPartialStateImmediatelyAsync()));
	}
	// Runs before the base class ends the game, so a request sent at the end meets no prepared
	// answer.
	~Sync_Server() override { backEnd.SetFaults("{}"); }

	// A 401 whose body names the error. With times at 1 a repeated request gets through, with 2
	// the repeat is refused as well.
	static json::Value Refusal(const char* code, int times)
	{
		const json::Value body = json::Value::Object{{"code", code}};
		return json::Value::Object{{"status", 401}, {"body", json::Write(body, json::Form::Full)}, {"times", times}};
	}
	static json::Value Answer(const auto& record)
	{
		return json::Value::Object{{"status", 200}, {"body", json::Write(record, json::Form::Full)}};
	}
	// The names go without /forms/, which is added here. Each call replaces the earlier answers,
	// so those that are needed together must be given together.
	void Answers(const json::Value::Object& answers) const
	{
		json::Value::Object faults;
		for (const auto& [request, answer] : answers)
			faults["/forms/" + request] = answer;
		backEnd.SetFaults(json::Write(json::Value(faults), json::Form::Full));
	}
	// The player as another phone has saved him.
	Result_Brask_Rest_Install OtherState(int diamonds) const
	{
		auto state = Get<Mediator_Synchronization_Wrapper>(facade).GetLocalSave();
		// One number beyond the local save, and below a date far ahead, so that this state is the
		// later one by either measure.
		++state.stateId;
		state.playerState["diamonds"] = std::to_string(diamonds);
		state.playerState["last_saved"] = "2120-01-01T00:00:00.0000000Z";
		return {"new-token", state};
	}
	// Throws if the refusal can't be overcome. One purpose is asked for, so the first result is
	// the one wanted.
	std::vector<std::string> Ask()
	{
		Request_Recommend_Books request;
		request.purposes = {RecListPurposeType::RECOMMENDED_BOOKS};
		return Await(SendAndHandleTokenErrorsAsync(request, facade)).results.begin()->second.recommendedBooks;
	}
	int Diamonds() const { return Get<Proxy_Player_Monetary_Data>(facade).totalDiamonds(); }
	// Asks the back end for the body it received last, so it has to be read before the game sends
	// anything else.
	std::string LastBody() const { return backEnd.Send("GET", "/control/body").body; }
};
constexpr char question[] = "recommend/recommendBooks";
}

TEST_F(Sync_Server, TakesAnOldTokenOnceMore)
{
	social_login::GetSandbox().name = "Ada";
	EXPECT_EQ(Await(Binding_Profiles::BindSocialNetwork(BraskSNType::G, facade)), BindResult::Success);
	// From here on, signing in would show a page.
	social_login::GetSandbox().name.reset();
	Answers({{question, Refusal(Error_Synchronization::OldToken, 1)}});
	NakamaSessionApi::Instance()->Session->token = "an old one";
	EXPECT_THAT(Ask(), Not(IsEmpty()));
	EXPECT_TRUE(Binding_Profiles::IsLoggedIn(facade));

	// Written out in full, because Answers would put /forms/ before the /game/ path too.
	backEnd.SetFaults(R"({"/game/rpc/hijack_google_link": {"status": 400},
		"/forms/recommend/recommendBooks": {"status": 401, "body": "{\"code\": \"OLD_TOKEN\"}", "times": 1}})");
	EXPECT_THAT(Ask(), Not(IsEmpty())) << "also when the link is refused";
	EXPECT_THAT(TakeProblems(), ElementsAre(HasSubstr("Bind failed")));

	Answers({{question, Refusal(Error_Synchronization::OldToken, 2)}});
	EXPECT_THROW(Ask(), Exception_Network) << "once is enough";
	// A repeat would succeed here, as the refusal is given once. The exception shows that this
	// error leads to none.
	Answers({{question, Refusal(Error_Synchronization::UnknownUser, 1)}});
	EXPECT_THROW(Ask(), Exception_Network);
	// No sign-in page has been opened, so the link was renewed without troubling the player.
	EXPECT_EQ(PhoneRoot().ChildCount(), 0);
}

TEST_F(Sync_Server, MakesThePhoneKnownAgain)
{
	const int before = Diamonds();
	// A wrong token makes the game install itself anew. Here the server refuses that too, and the
	// player stays in the lobby with what he had.
	Answers({{question, Refusal(Error_Synchronization::WrongToken, 1)}, {"sync/install", Refusal("AWAY", 1)}});
	EXPECT_THROW(Ask(), Exception_Network);
	EXPECT_TRUE(IsInLobby());
	EXPECT_EQ(Diamonds(), before);

	// A state that can't be read doesn't leave the player with the splash.
	Result_Brask_Rest_Install damaged = OtherState(7000);
	damaged.playerState.playerState["diamonds"] = "many";
	Answers({{question, Refusal(Error_Synchronization::WrongToken, 1)}, {"sync/install", Answer(damaged)}});
	EXPECT_THROW(Ask(), std::runtime_error);
	EXPECT_THAT(
		TakeProblems(), ElementsAre(HasSubstr("[diamonds:many]"), HasSubstr("Exception during install process")));
	RunUntil([this] { return IsInLobby(); });
	// The state is refused as a whole, so the old amount is still there.
	EXPECT_EQ(Diamonds(), before);

	Answers({{question, Refusal(Error_Synchronization::WrongToken, 1)}, {"sync/install", Answer(OtherState(7000))}});
	EXPECT_THAT(Ask(), Not(IsEmpty()));
	// Checked at once and again in the lobby, in case loading it brings the old state back.
	EXPECT_EQ(Diamonds(), 7000);
	RunUntil([this] { return IsInLobby(); });
	EXPECT_EQ(Diamonds(), 7000);
}

TEST_F(Sync_Server, NamesTheStatesThatThereAre)
{
	using namespace Resolution_Conflicts;
	constexpr char resolve[] = "sync/resolveStateConflictWithFullState";
	const auto local = Get<Mediator_Synchronization_Wrapper>(facade).GetLocalSave();
	const Result_Brask_Rest_Install other = OtherState(8000);
	// A refused choice ends in false and a reported problem, not in an exception.
	Answers({{resolve, Refusal("NO_CONFLICT", 1)}});
	const Conflict_Brask_Rest_Bind two{{{"ours", local}, {"theirs", other.playerState}}, "ours"};
	EXPECT_FALSE(Await(ForceResolveToServer(two, facade)));
	EXPECT_THAT(TakeProblems(), ElementsAre(HasSubstr("ResolveSendStateConflict-Error")));
	Answers({{resolve, Answer(other)}});
	EXPECT_TRUE(Await(ResolveStateConflictAndSynchronizeGameStateAsync(two, facade)));
	// The request names the other phone's state, and the phone then takes over the one in the
	// answer.
	EXPECT_THAT(LastBody(), HasSubstr("theirs"));
	EXPECT_EQ(Diamonds(), 8000);

	// Another phone has taken over: the player is told, and the game begins anew.
	Answers({{resolve, Answer(OtherState(9000))}});
	// This phone's state is called ours, but only theirs is on offer. The task isn't awaited yet,
	// because it waits for the message to be closed.
	const auto resolved =
		ResolveStateConflictAndSynchronizeGameStateAsync({{{"theirs", other.playerState}}, "ours"}, facade);
	RunUntil([this] { return Get<Mediator_Common_Message_Panel>(facade).IsOpen(); });
	Advance(1);
	// The new state is in place while the message is still open, so closing it decides nothing.
	EXPECT_EQ(Diamonds(), 9000);
	Get<Mediator_Common_Message_Panel>(facade).ClosePressed();
	EXPECT_TRUE(Await(resolved));
	EXPECT_THAT(ReadReportedEvents(), testing::Contains(HasSubstr("device_knocked_out")).Times(1));
	RunUntil([this] { return IsInLobby(); });
	EXPECT_EQ(Diamonds(), 9000);
}

TEST_F(Sync_Server, LinksWhatThePhoneKnowsByItself)
{
	EXPECT_THAT(Binding_Profiles::GetAvailableSocialNetworks(facade), ElementsAre(BraskSNType::F, BraskSNType::G));
	// Binding one of these kinds fails with a reported problem and doesn't throw. The wording
	// tells a kind without a binder from one that is switched off.
	for (const BraskSNType kind : {BraskSNType::G_ADV, BraskSNType::I, BraskSNType::I_S})
		EXPECT_EQ(Await(Binding_Profiles::BindSocialNetwork(kind, facade)), BindResult::Failure);
	EXPECT_THAT(TakeProblems(), ElementsAre(HasSubstr("Cannot find binder for social network type G_ADV"),
									HasSubstr("not enabled: I"), HasSubstr("not enabled: I_S")));

	// The phone's advertising id if tracking is allowed, and otherwise the makers' id, unless that is all zeros.
	auto& phone = phone_ids::GetSandbox();
	// A new binder for each try, as the known id is given to the constructor and the phone's
	// settings change in between.
	const auto idOf = [this](const char* known) {
		Binder_Google_Advertisement binder(facade, known);
		return Await(binder.GetBindIdentifier());
	};
	EXPECT_EQ(idOf("0000-0000"), "");
	EXPECT_EQ(idOf("0000-0007"), "0000-0007");
	phone.advertising = {"123456789", false};
	EXPECT_EQ(idOf("0000-0007"), "0000-0007");
	phone.advertising->isTrackingAllowed = true;
	EXPECT_EQ(idOf("0000-0007"), "123456789");

	// In a build that uses this id, the server has a state for it, and the phone takes that over.
	auto& binders = Get<Binders>(facade).binders;
	binders.push_back(std::make_shared<Binder_Google_Advertisement>(facade));
	// The answer carries a state in ifBindOk, so linking also replaces the phone's own and leaves
	// 5000 diamonds.
	Answers({{"sync/bindGoogleAdv",
		Answer(Result_Brask_Rest_Bind{.PlatformType = BraskSNType::G_ADV, .Id = "1", .ifBindOk = OtherState(5000)})}});
	EXPECT_EQ(Await(Binding_Profiles::BindSocialNetwork(BraskSNType::G_ADV, facade)), BindResult::Success);
	TakeProblems();
	EXPECT_EQ(Diamonds(), 5000);
	EXPECT_FALSE(Binding_Profiles::IsLoggedIn(facade)) << "the kind is no longer offered";

	phone.gameCenter = {"new-7", "G:7"};
	Binder_Game_Center gameCenter(facade);
	Answers({{"sync/bindGenericIosFix", Answer(Result_Brask_Rest_Bind{.ifUpdateToken = {{"8"}}})}});
	// No state has been chosen, so the body mustn't mention selectedState at all. The answer's new
	// token is handed back to the caller.
	EXPECT_EQ(Await(gameCenter.Bind({})).ifUpdateToken->token, "8");
	EXPECT_THAT(LastBody(), AllOf(HasSubstr("new-7"), HasSubstr("G:7"), Not(HasSubstr("selectedState"))));
}

TEST(Sync_Requests, NeedWhatTheyAreAbout)
{
	// Returns the names of the text sections, each followed by a space, so that one comparison
	// covers both which fields are sent and their order. The token is set in a copy of the
	// request.
	const auto fieldsOf = [](auto request) {
		request.braskToken = "token";
		Form_Writer form;
		decltype(request)::Fields(form, request);
		std::string names;
		for (const http::Form_Section& section : form.texts.multipartFormSections)
			names += section.name + ' ';
		return names;
	};
	Request_Bind_Generic generic;
	// The id must be given: without one the form throws, whereas an empty text counts as given.
	EXPECT_THROW(fieldsOf(generic), std::invalid_argument);
	generic.genericId = "";
	EXPECT_EQ(fieldsOf(generic), "genericId genericSnType updateToken braskToken _reqId ");
	// An optional field: it is left out until it has a value, and then stands before updateToken.
	generic.selectedState = "7";
	EXPECT_EQ(fieldsOf(generic), "genericId genericSnType selectedState updateToken braskToken _reqId ");
	// The state isn't among the text sections here, unlike in the partial request below.
	EXPECT_EQ(fieldsOf(Request_Set_State_Gzip{}), "lastStateId braskToken _reqId ");
	EXPECT_EQ(fieldsOf(Request_Set_Partial_State{}), "state lastStateId braskToken _reqId ");
	EXPECT_EQ(fieldsOf(Request_Bind_Fb{}), "fbLoginParams updateToken braskToken _reqId ");
	EXPECT_EQ(fieldsOf(Request_Bind_Ios{}), "iosLoginParams updateToken braskToken _reqId ");
	EXPECT_EQ(fieldsOf(Request_Bind_Ios_Apple_Sign_In{}), "iosSignInParam updateToken braskToken _reqId ");
	EXPECT_EQ(fieldsOf(Request_Archive_Me{}), "braskToken _reqId ");
}
