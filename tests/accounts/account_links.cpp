#include "accounts/account_links.h"

#include "accounts/bind_reward.h"
#include "accounts/cloud_save_calls.h"
#include "accounts/save_metadata.h"
#include "accounts/save_progress_panel.h"
#include "accounts/state_conflict_window.h"
#include "books/book_progress.h"
#include "books/book_to_play.h"
#include "books/free_day_books.h"
#include "books/premium_content.h"
#include "books/server_state.h"
#include "core/app/app_lifecycle.h"
#include "core/app/user_id.h"
#include "core/time/time_server.h"
#include "debug/chapter_reader.h"
#include "events/seasonal_offer.h"
#include "game_test.h"
#include "platform/app/phone_page.h"
#include "platform/services/social_login.h"
#include "player/playthrough_profile.h"
#include "player/public_profile.h"
#include "settings/personal_data.h"
#include "shop/product_grants.h"
#include "shop/store_bridge.h"
#include "social/mailbox.h"
#include "ui/messages/custom_message.h"
#include "ui/messages/message_panel.h"
#include "wallet/key_restoration.h"
#include "wallet/wallet.h"

using testing::ElementsAre, testing::HasSubstr;

namespace
{
struct Account_Links : Game_Test
{
	const std::filesystem::path secondFolder = folder / "second";

	Account_Links() { StartPhone(folder); }

	// The player's answer when he has gone on on two phones.
	using Answer = void (Mediator_UI_State_Conflict::*)();
	void Choose(Answer answer)
	{
		RunUntil([this] { return bool(scene.GetDown<Conflict_UI_State>(false)); });
		(Get<Mediator_UI_State_Conflict>(facade).*answer)();
		Get<Mediator_Custom_Message_Window>(facade).CloseAsPositive();
	}
	// Starts the game on another phone. Each data folder stands for a phone.
	void StartPhone(const std::filesystem::path& files, Answer answer = nullptr)
	{
		EndGame();
		engine.reset();
		engine = std::make_unique<Engine>(Engine::Settings{.dataFolder = files});
		Defines::UseBackEnd(backEnd.Address());
		if (!FileExists(DataPath({"plthr"})))
			WriteText(DataPath({"plthr"}), R"({"isFirstLaunch":false, "dailyFreeKeyId":"free-key-1"})");
		StartGame();
		if (answer)
			Choose(answer);
		RunUntil([this] { return IsInLobby(); });
	}
	Proxy_Player_Monetary_Data& Wallet() const { return Get<Proxy_Player_Monetary_Data>(facade); }
	void Earn(int diamonds) const
	{
		Wallet().AddDiamonds(diamonds, "test", AddCurrencyObjectId::PersonalizedMessage);
		Get<Proxy_Player_Playthrough_Progress>(facade).IncreaseTotalChapterPlayed();
	}
	BindResult Link(const std::string& name, BraskSNType kind = BraskSNType::G)
	{
		social_login::GetSandbox().name = name;
		return Await(Binding_Profiles::BindSocialNetwork(kind, facade));
	}
	// Links to an account that has a save of its own, and answers the question which one to keep.
	BindResult LinkChoosing(Answer answer, const std::string& name = "Ada")
	{
		Advance(1);
		social_login::GetSandbox().name = name;
		const auto link = Binding_Profiles::BindSocialNetwork(BraskSNType::G, facade);
		Choose(answer);
		return Await(link);
	}
	void Tap(const Node& button)
	{
		Advance(1);
		engine->Tap(button.ToWorld({}));
	}
	// The store keeps the purchase until the server has heard of it.
	void BuyWhileTheServerIsAway()
	{
		auto pack =
			Get<Proxy_Purchase_Executors>(facade).GetExecutorForSkuOrNull("com.orvane.quillmere.120_zuanshi", true);
		pack->dravoRecommendationsOfferId = OfferId::Ignored;
		facade.SendNotification(Executor_Purchase::InitializePayment, *pack);
		RunUntil([this] { return bool(Seen("buy", PhoneRoot())); });
		backEnd.SetFaults(R"({"/game/": {"status": 503}})");
		Tap(Seen("buy", PhoneRoot()));
		Advance(1);
		EXPECT_FALSE(store::GetKeptPurchases().empty());
		backEnd.SetFaults("{}");
	}
};
}

TEST_F(Account_Links, TakeTheStoriesToAnotherPhone)
{
	Earn(500);
	const int diamonds = Wallet().totalDiamonds();
	const std::string player = UidController::Id();
	EXPECT_EQ(Link("Ada"), BindResult::Success);
	EXPECT_TRUE(Binding_Profiles::IsLoggedIn(facade));
	EXPECT_TRUE(Get<Proxy_Bind_Reward>(facade).CanClaimReward());

	StartPhone(secondFolder);
	EXPECT_NE(UidController::Id(), player);
	EXPECT_NE(Wallet().totalDiamonds(), diamonds);
	// The server moves the phone, and its answer is lost.
	backEnd.SetFaults(R"({"/game/rpc/set_as_secondary_device": {"cutAfter": 0, "times": 1}})");
	EXPECT_EQ(Link("Ada"), BindResult::Success);
	EXPECT_THAT(TakeProblems(), testing::Each(HasSubstr("retry")));
	EXPECT_EQ(UidController::Id(), player);
	EXPECT_EQ(Wallet().totalDiamonds(), diamonds);
	StartPhone(secondFolder);
	EXPECT_EQ(UidController::Id(), player);
	EXPECT_TRUE(Binding_Profiles::IsLoggedIn(facade));
}

TEST_F(Account_Links, TakeAlongWhatWasPaidWhileTheServerWasAway)
{
	Earn(500);
	EXPECT_EQ(Link("Ada"), BindResult::Success);
	const int diamonds = Wallet().totalDiamonds();
	BuyWhileTheServerIsAway();
	EXPECT_EQ(Wallet().totalDiamonds(), diamonds + 240) << "at once";
	Advance(20);
	TakeProblems();
	EXPECT_TRUE(Await(Get<Mediator_Dravo_Controller>(facade).SaveAndLetGo()));
	StartPhone(secondFolder);
	EXPECT_EQ(Link("Ada"), BindResult::Success);
	EXPECT_EQ(Wallet().totalDiamonds(), diamonds + 240);

	StartPhone(folder / "third");
	BuyWhileTheServerIsAway();
	Advance(20);
	TakeProblems();
	EXPECT_EQ(LinkChoosing(&Mediator_UI_State_Conflict::ResolveInServer), BindResult::Success);
	facade.SendNotification(App::ReloadLobby, false);
	RunUntil([this] { return IsOnSplash(); });
	RunUntil([this] { return IsInLobby(); });
	Advance(1);
	EXPECT_EQ(Text(Seen("amount", Seen("verticalLayout"))).GetText(), "×240") << "he sees that it has come along";
}

TEST_F(Account_Links, CountOnceWhatComesToBothPhonesByItself)
{
	const auto restoration = [this]() -> auto& { return Get<Proxy_Keys_Restoration>(facade); };
	const auto awaitKey = [&] {
		restoration().data.startedRestoringTime -= restoration().GetTimeToRestoreKey();
		EXPECT_TRUE(restoration().CheckIfKeyRestored());
	};
	EXPECT_EQ(Link("Ada"), BindResult::Success);
	// Restarts the phone, so that it has the reward.
	StartPhone(folder);
	while (Wallet().HasKeys())
		Wallet().ConsumeOneKey(ConsumeCurrencyObjectId::Chapter);
	restoration().data.startedRestoringTime -= Minutes(30);
	restoration().Save();
	EXPECT_TRUE(Await(Get<Mediator_Synchronization_Wrapper>(facade).SendPartialStateImmediatelyAsync()));
	StartPhone(secondFolder);
	EXPECT_EQ(Link("Ada"), BindResult::Success);
	EXPECT_EQ(Wallet().keys(), 0);
	backEnd.SetFaults(R"({"/game/": {"status": 503}})");
	awaitKey();
	EndGame();
	backEnd.SetFaults("{}");

	StartPhone(folder);
	const int diamonds = Wallet().totalDiamonds();
	awaitKey();
	BuyWhileTheServerIsAway();
	EndGame();
	TakeProblems();
	std::filesystem::copy_file(folder / "store", secondFolder / "store");
	for (const std::filesystem::path& phone : {secondFolder, std::filesystem::path(folder), secondFolder})
	{
		StartPhone(phone);
		RunUntil([] { return store::GetKeptPurchases().empty(); });
		EXPECT_EQ(Wallet().totalDiamonds(), diamonds + 240);
		EXPECT_EQ(Wallet().data.purchases.size(), 1);
		EXPECT_EQ(Wallet().keys(), 1);
	}
}

TEST_F(Account_Links, LetThePlayerChooseBetweenTwoStates)
{
	Earn(500);
	const int theirs = Wallet().totalDiamonds();
	EXPECT_EQ(Link("Ada"), BindResult::Success);
	StartPhone(secondFolder);
	Earn(70);
	const int ours = Wallet().totalDiamonds();
	const std::string player = UidController::Id();

	// The question lies above the message that he has to wait.
	social_login::GetSandbox().name = "Ada";
	LoadAndRegisterWindowIfNotPresent<Mediator_Save_Progress_Panel>(facade)->OnSocialNetworkPressed(BraskSNType::G);
	RunUntil([this] { return bool(Seen("cancelButton")); });
	Tap(Seen("cancelButton"));
	Advance(2);
	EXPECT_FALSE(Seen("cancelButton"));
	EXPECT_FALSE(Get<Mediator_Common_Message_Panel>(facade).IsOpen());
	EXPECT_FALSE(Binding_Profiles::IsLoggedIn(facade));
	EXPECT_EQ(LinkChoosing(&Mediator_UI_State_Conflict::ResolveInLocal), BindResult::Success);
	EXPECT_EQ(Wallet().totalDiamonds(), ours);
	EXPECT_EQ(UidController::Id(), player);
	EXPECT_TRUE(Get<Proxy_Bind_Reward>(facade).CanClaimReward());

	// The first phone has lost the name to the second one, and moves there.
	StartPhone(folder);
	EXPECT_TRUE(Await(Binding_Profiles::UnbindSocialNetwork(facade)));
	EXPECT_EQ(Wallet().totalDiamonds(), theirs + 50) << "with the reward of its own link";
	EXPECT_EQ(LinkChoosing(&Mediator_UI_State_Conflict::ResolveInServer), BindResult::Success);
	EXPECT_EQ(Wallet().totalDiamonds(), ours);
	EXPECT_EQ(UidController::Id(), player);
	StartPhone(folder);
	EXPECT_EQ(Wallet().totalDiamonds(), ours + 50);
}

// The player's other phone saves while he reads the question.
TEST_F(Account_Links, LeadToTheNewestStateThere)
{
	Earn(500);
	EXPECT_EQ(Link("Ada"), BindResult::Success);
	const auto player = Await(social_login::LogIn(social_login::Service::google));
	const json::Value::Object earlier = {{"status_code", 1},
		{"payload",
			json::Parse(json::Write(
				*Await(NakamaStorageApi::SyncDataWithAuth(player.id, "googlesign", player.token)), json::Form::Full))}};
	Earn(7);
	EXPECT_TRUE(Await(Get<Mediator_Synchronization_Wrapper>(facade).SendPartialStateImmediatelyAsync()));
	const int theirs = Wallet().totalDiamonds();

	StartPhone(secondFolder);
	Earn(70);
	const json::Value::Object fault = {{"body", json::Write(json::Value(earlier), json::Form::Full)}, {"times", 1}};
	backEnd.SetFaults(
		json::Write(json::Value(json::Value::Object{{"/game/rpc/sync_data_with_auth", fault}}), json::Form::Full));
	EXPECT_EQ(LinkChoosing(&Mediator_UI_State_Conflict::ResolveInServer), BindResult::Success);
	EXPECT_EQ(Wallet().totalDiamonds(), theirs);
}

TEST_F(Account_Links, CanBeCutAndTiedAgain)
{
	Earn(500);
	EXPECT_EQ(Link("Ada"), BindResult::Success);
	StartPhone(folder);
	const int diamonds = Wallet().totalDiamonds();
	const std::string player = UidController::Id();
	Get<Proxy_Player_Playthrough_Progress>(facade).data.playerInfo.PlayerName = "Grace";
	Await(Get<Proxy_Books_Server_State>(facade).Like("waltz1"));
	EXPECT_TRUE(Await(Binding_Profiles::UnbindSocialNetwork(facade)));
	EXPECT_FALSE(Binding_Profiles::IsLoggedIn(facade));
	EXPECT_NE(UidController::Id(), player);
	for (int call = 0; call < 2; ++call)
	{
		RunUntil([] { return http::CountOpenTransfers() == 0; });
		Advance(0.5);
	}
	StartPhone(folder);
	EXPECT_TRUE(Get<Proxy_Books_Server_State>(facade).HasLikeBook("waltz1"));
	EXPECT_THAT(Await(NakamaFriendApi::GetUsers({UidController::Id()}))->front().metadata, HasSubstr("Grace"));
	// What he does now goes back with him.
	Earn(5);
	Await(Get<Proxy_Books_Server_State>(facade).Like("bts1"));
	EXPECT_TRUE(Await(ChangePlayerInfo([](VO_PlayerInfo& one) { one.PlayerName = "Hopper"; }, facade)));
	EXPECT_EQ(Link("Ada"), BindResult::Success);
	// The answer is lost.
	backEnd.SetFaults(R"({"/game/rpc/hijack_facebook_link": {"cutAfter": 0}})");
	EXPECT_EQ(Link("Ada", BraskSNType::F), BindResult::Success);
	EXPECT_THAT(TakeProblems(), testing::Each(HasSubstr("retry")));
	backEnd.SetFaults("{}");
	EXPECT_EQ(Get<Proxy_Game_State_Metadata>(facade).GetSocialNetworkInfo().type, BraskSNType::F);
	EXPECT_EQ(UidController::Id(), player);
	StartPhone(folder);
	EXPECT_EQ(Wallet().totalDiamonds(), diamonds + 5) << "the reward comes once";
	EXPECT_TRUE(Get<Proxy_Books_Server_State>(facade).HasLikeBook("bts1"));
	EXPECT_THAT(Await(NakamaFriendApi::GetUsers({UidController::Id()}))->front().metadata, HasSubstr("Hopper"));
}

TEST_F(Account_Links, FailWithoutHarm)
{
	EXPECT_EQ(Link(""), BindResult::Canceled) << "he left the sign-in page";
	for (const char* call : {"sync_data_with_auth", "hijack_google_link"})
	{
		backEnd.SetFaults(std::string(R"({"/game/rpc/)") + call + R"(": {"status": 400}})");
		EXPECT_EQ(Link("Bob"), BindResult::Failure) << call;
		EXPECT_FALSE(Binding_Profiles::IsLoggedIn(facade));
	}
	backEnd.SetFaults(R"({"/game/rpc/sync_data_with_auth": {"body":
		"{\"status_code\": 1, \"payload\": {\"save_player_data\": \"{}\"}}"}})");
	EXPECT_EQ(Link("Ada"), BindResult::Failure) << "a save without a number";
	EXPECT_THAT(TakeProblems(), ElementsAre(HasSubstr("Bind failed"), HasSubstr("Bind failed")));
	// The server has made the link, but the phone can't learn it before the next try.
	backEnd.SetFaults(R"({"/game/rpc/hijack_google_link": {"cutAfter": 0}, "/game/account": {"cutAfter": 0}})");
	EXPECT_EQ(Link("Ada"), BindResult::Failure);
	TakeProblems();
	backEnd.SetFaults("{}");
	EXPECT_EQ(Link("Ada"), BindResult::Success);
	EXPECT_EQ(Get<Proxy_Game_State_Metadata>(facade).GetSocialNetworkInfo().id, "Ada") << "not Bob, who failed";
	EXPECT_TRUE(Get<Proxy_Bind_Reward>(facade).CanClaimReward());
	// He stays signed in: the account would lack his latest progress.
	Earn(5);
	backEnd.SetFaults(R"({"/game/rpc/set_user_data": {"body": "{\"status_code\": -1}"}})");
	EXPECT_FALSE(Await(Binding_Profiles::UnbindSocialNetwork(facade)));
	backEnd.SetFaults("{}");

	// A refused move to another account doesn't prevent later ones.
	StartPhone(secondFolder);
	backEnd.SetFaults(R"({"/game/rpc/set_as_secondary_device": {"status": 400}})");
	EXPECT_EQ(Link("Ada"), BindResult::Failure);
	backEnd.SetFaults("{}");
	EXPECT_EQ(Link("Ada"), BindResult::Success);
}

// The server carries out each call, but its answers never reach the phone.
TEST_F(Account_Links, OutlastTheEndOfTheGame)
{
	Earn(500);
	EXPECT_EQ(Link("Ada"), BindResult::Success);
	const int theirs = Wallet().totalDiamonds();
	StartPhone(secondFolder);
	const int ours = Wallet().totalDiamonds();
	for (const char* address : {"rpc/sync_data_with_auth", "rpc/set_as_secondary_device", "login", "account"})
	{
		backEnd.SetFaults(std::string(R"({"/game/)") + address + R"(": {"freezeAfter": 0}})");
		const auto link = Binding_Profiles::BindSocialNetwork(BraskSNType::G, facade);
		for (int frame = 0; frame < 100; ++frame)
			engine->Frame(0.001);
		EXPECT_FALSE(link.IsDone()) << address;
		backEnd.SetFaults("{}");
		StartPhone(secondFolder);
		EXPECT_THAT(Wallet().totalDiamonds(), testing::AnyOf(ours, theirs)) << address;
	}
	EXPECT_EQ(Link("Ada"), BindResult::Success);
	EXPECT_EQ(Wallet().totalDiamonds(), theirs);

	// The player signs out, and the game ends before his new account has a save.
	StartPhone(secondFolder);
	Advance(1);
	EXPECT_TRUE(Await(Get<Mediator_Synchronization_Wrapper>(facade).SendPartialStateImmediatelyAsync()));
	const int diamonds = Wallet().totalDiamonds();
	const std::string player = UidController::Id();
	backEnd.SetFaults(R"({"/game/rpc/set_user_data": {"freezeAfter": 0}})");
	const auto parting = Binding_Profiles::UnbindSocialNetwork(facade);
	RunUntil([&] { return UidController::Id() != player; });
	backEnd.SetFaults("{}");
	StartPhone(secondFolder);
	EXPECT_EQ(Wallet().totalDiamonds(), diamonds);
	EXPECT_FALSE(Binding_Profiles::IsLoggedIn(facade));
	EXPECT_EQ(Link("Ada"), BindResult::Success);
	EXPECT_EQ(Wallet().totalDiamonds(), diamonds);
	TakeProblems();
}

TEST_F(Account_Links, AreMadeInTheirPanel)
{
	const auto button = [this](std::string_view name) { return Seen(name); };
	// The shop leads to the panel, also from within a chapter.
	GoToChapter(facade, "waltz1");
	RunUntil([this] { return Get<Proxy_Current_Game_State>(facade).IsChapter(); });
	facade.SendNotification(Mediator_Save_Progress_Panel::OpenSaveProgressPanel);
	Advance(1);
	EXPECT_FALSE(button("logOutButton"));
	EXPECT_EQ(Text(button("rewardDiamonds")).GetText(), "50");
	const auto panel = scene.GetDown<Panel_Save_Progress>(false);
	const auto google = std::ranges::find_if(
		panel->socialNetworkButtons, [](const auto& network) { return network->socialNetworkType == BraskSNType::G; });
	EXPECT_EQ(Text(Seen("caption", (*google)->GetNode())).GetText(), "Sign in with Google Play");
	Tap((*google)->GetNode());
	RunUntil([] { return PhoneRoot().ChildCount() > 0; });
	Text_Field(Seen("name", PhoneRoot())).SetText(" Ada ");
	EXPECT_THAT(Text(Seen("remark", PhoneRoot())).GetText(), HasSubstr("Google Play"));
	Tap(Seen("enter", PhoneRoot()));

	RunUntil([this] { return IsOnSplash(); });
	RunUntil([this] { return IsInLobby(); });
	Advance(3);
	EXPECT_FALSE(Part("UIStory"));
	EXPECT_EQ(Get<Proxy_Game_State_Metadata>(facade).GetSocialNetworkInfo().id, "Ada");
	Make("Node { classes: ['Window_Save_Progress_State']; Text_Field { objectName: 'stateField' } }");
	EXPECT_THAT(Text_Field(Part("stateField")).GetText(), HasSubstr("type: G"));
	facade.SendNotification(Mediator_Save_Progress_Panel::OpenSaveProgressPanel);
	Advance(1);
	EXPECT_THAT(Text(button("description")).GetText(), HasSubstr("tied to Google Play"));
	EXPECT_FALSE(button("socialNetworkButtons"));
	Tap(button("logOutButton"));
	Advance(1);
	Get<Mediator_Custom_Message_Window>(facade).CloseAsPositive();
	auto& message = *scene.GetDown<Panel_Common_Message>(true);
	RunUntil([&] { return message.message.GetText().find("signed out of Google Play") != std::string::npos; });
	Tap(message.closeButton);
	RunUntil([this] { return IsOnSplash(); });
	RunUntil([this] { return IsInLobby(); });
	EXPECT_FALSE(Binding_Profiles::IsLoggedIn(facade));
	Advance(1);
	facade.SendNotification(Mediator_Save_Progress_Panel::OpenSaveProgressPanel);
	Advance(1);
	EXPECT_TRUE(Seen("socialNetworkButtons"));
	EXPECT_FALSE(Seen("rewardInfo")) << "he has had it";

	// The panel learns late that he isn't signed in any more.
	EXPECT_EQ(Link("Ada"), BindResult::Success);
	facade.SendNotification(Mediator_Save_Progress_Panel::OpenSaveProgressPanel);
	EXPECT_TRUE(Await(Binding_Profiles::UnbindSocialNetwork(facade)));
	Tap(Seen("logOutButton"));
	Advance(1);
	EXPECT_FALSE(IsTold());
	EXPECT_TRUE(Seen("socialNetworkButtons"));
}

// The player has already taken the welcome letter of his first account.
TEST_F(Account_Links, BringTheWelcomeLetterOfTheAccount)
{
	Earn(500);
	EXPECT_EQ(Link("Ada"), BindResult::Success);
	StartPhone(secondFolder);
	const auto welcome = [this] {
		const auto mails = Get<Proxy_Mail>(facade).GetMails();
		const auto letter = std::ranges::find(mails, -1, &MailBoxData::UniqueID);
		return letter == mails.end() ? std::nullopt : std::optional(*letter);
	};
	RunUntil([&] { return bool(welcome()); });
	Get<Proxy_Mail>(facade).ReceiveMail(*welcome());
	EXPECT_FALSE(welcome());
	EXPECT_EQ(Link("Ada"), BindResult::Success);
	facade.SendNotification(App::ReloadLobby, false);
	RunUntil([&] { return bool(welcome()); });
}

// The other phone has saved while the game ran on this one. In the lobby the player is told at once; a chapter can be
// read to its end first.
TEST_F(Account_Links, FollowThePlayerWhoComesBack)
{
	Earn(500);
	EXPECT_EQ(Link("Ada"), BindResult::Success);
	// Restarts the phone, so that it has the reward.
	StartPhone(folder);
	for (const bool isInChapter : {false, true})
	{
		if (isInChapter)
		{
			GoToChapter(facade, "waltz1");
			RunUntil([this] { return Get<Proxy_Current_Game_State>(facade).IsChapter(); });
		}
		Advance(1);
		EXPECT_TRUE(Await(Get<Mediator_Synchronization_Wrapper>(facade).SendPartialStateImmediatelyAsync()));
		auto state = Get<Mediator_Synchronization_Wrapper>(facade).GetLocalSave().playerState;
		const int theirs = isInChapter ? 9000 : 7000;
		state["diamonds"] = std::to_string(theirs);
		state["last_saved"] = "2120-01-01T00:00:00.0000000Z";
		EXPECT_TRUE(Await(NakamaStorageApi::SaveUserData(0, state)));
		auto& question = Get<Mediator_Custom_Message_Window>(facade);
		if (!isInChapter)
			question.ShowMessage({.message = "Really?", .positiveText = "Yes"});
		// In the lobby, the phone has no connection yet.
		if (!isInChapter)
			backEnd.SetFaults(R"({"/game/": {"cutAfter": 0}})");
		facade.SendNotification(App::OnApplicationFocusChanged, true);
		Advance(1);
		backEnd.SetFaults("{}");
		EXPECT_THAT(TakeProblems(), testing::Each(HasSubstr("retry")));
		RunUntil([this] { return Get<Mediator_Synchronization_Wrapper>(facade).IsOvertaken(); });
		Advance(3);
		EXPECT_FALSE(IsOnSplash());
		if (isInChapter)
			facade.SendNotification(Book_To_Play::TryPlayingBook, Book_To_Play{"starlight1"});
		else
			question.CloseAsPositive();
		Advance(0.5);
		RunUntil([this] { return IsTold(); });
		EXPECT_THAT(Get<Mediator_Custom_Message_Window>(facade).Window->messageText.GetText(),
			HasSubstr("reading on another device"));
		if (isInChapter)
			EXPECT_TRUE(Utility_Book_Progress::GetStoryStateFor("waltz1")) << "he may have to choose, and stay with it";
		Get<Mediator_Custom_Message_Window>(facade).CloseAsPositive();
		RunUntil([this] { return IsInLobby(); });
		EXPECT_EQ(Wallet().totalDiamonds(), theirs);
	}
}

// Small changes of the other phone are taken over without a message.
TEST_F(Account_Links, SmallThingsComeFromTheOtherPhone)
{
	EXPECT_EQ(Link("Ada"), BindResult::Success);
	auto& synchronization = Get<Mediator_Synchronization_Wrapper>(facade);
	EXPECT_TRUE(Await(synchronization.SendPartialStateImmediatelyAsync()));
	auto state = synchronization.GetLocalSave().playerState;
	state["collectBookList"] = R"(["starlight1","bts1"])";
	state["last_saved"] = "2120-01-01T00:00:00.0000000Z";
	state["hatsOfTomorrow"] = "3";
	state["tomorrow1"] = R"({"chapterNumber": "5"})";
	EXPECT_TRUE(Await(NakamaStorageApi::SaveUserData(0, state)));
	// A change that doesn't count as the player's, because keys come back by themselves.
	Wallet().AddKeys(1, "test", AddCurrencyObjectId::Restoration);
	facade.SendNotification(App::OnApplicationFocusChanged, true);
	RunUntil([this] { return IsOnSplash(); });
	RunUntil([this] { return IsInLobby(); });
	const auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	EXPECT_THAT(profile.GetCollectBookList(), ElementsAre("starlight1", "bts1"));

	// A key comes back on this phone while the player uses the other one.
	EXPECT_TRUE(Await(synchronization.SendPartialStateImmediatelyAsync()));
	state = Await(NakamaStorageApi::LoadUserData())->playerState;
	state["playerInfo"] = R"({"PlayerName": "Grace"})";
	state["last_saved"] = "2120-01-02T00:00:00.0000000Z";
	EXPECT_TRUE(Await(NakamaStorageApi::SaveUserData(0, state)));
	Wallet().AddKeys(1, "test", AddCurrencyObjectId::Restoration);
	EXPECT_TRUE(Await(synchronization.SendPartialStateImmediatelyAsync()));
	EXPECT_EQ(profile.data.playerInfo.PlayerName, "Grace");

	// Entries that this phone doesn't know stay in the cloud save.
	Earn(5);
	EXPECT_TRUE(Await(Get<Mediator_Synchronization_Wrapper>(facade).SendPartialStateImmediatelyAsync()));
	const auto saved = Await(NakamaStorageApi::LoadUserData())->playerState;
	EXPECT_EQ(saved.at("hatsOfTomorrow"), "3");
	EXPECT_EQ(saved.at("tomorrow1"), R"({"chapterNumber": "5"})");
}

// A damaged save keeps no player out of the game, and each phone keeps what it has.
TEST_F(Account_Links, OutliveADamagedSave)
{
	Earn(500);
	EXPECT_EQ(Link("Ada"), BindResult::Success);
	const int diamonds = Wallet().totalDiamonds();
	auto state = Get<Mediator_Synchronization_Wrapper>(facade).GetLocalSave().playerState;
	state["diamonds"] = "many";
	EXPECT_TRUE(Await(NakamaStorageApi::SaveUserData(0, state)));
	StartPhone(secondFolder);
	const int ours = Wallet().totalDiamonds();
	EXPECT_EQ(Link("Ada"), BindResult::Success);
	EXPECT_THAT(TakeProblems(), testing::Each(HasSubstr("diamonds:many")));
	EXPECT_EQ(Wallet().totalDiamonds(), ours);
	EXPECT_EQ(Get<Proxy_Player_Playthrough_Progress>(facade).totalChaptersPlayed(), 1) << "all else is there";

	EXPECT_TRUE(Await(NakamaStorageApi::Upload({{"save_player_data", "H4sI"}})));
	StartPhone(folder / "third");
	EXPECT_EQ(Link("Ada"), BindResult::Success);
	EXPECT_THAT(TakeProblems(), testing::Each(HasSubstr("damaged")));
	facade.SendNotification(App::ReloadLobby, false);
	RunUntil([this] { return IsTold(); });
	Get<Mediator_Custom_Message_Window>(facade).CloseAsPositive();
	RunUntil([this] { return IsInLobby(); });
	EXPECT_TRUE(Await(Get<Mediator_Synchronization_Wrapper>(facade).SendPartialStateImmediatelyAsync()));

	// The new phone has started a new game, and the first phone keeps what it has.
	StartPhone(folder);
	EXPECT_EQ(Wallet().totalDiamonds(), diamonds + 50) << "with the reward";
}

namespace
{
// Each line is a story with two phones and a new one. A letter stands for the diamonds that a phone earns or buys, and
// "reads" goes on to the next chapter. "keeping" and "taking" are the player's answers when he is asked which save to
// keep; without them, he must not be asked.
// "unheard": the server gets the request, but its answer is lost.
// "refused": the player would keep the phone's save, but the link fails.
// "misheard": he keeps the phone's save and the link succeeds, but its answer is lost.
// "unlearned": the same, and the phone can't ask for the link before its next login either.
const char* const evenings[] = {
	"one earns a, both join Ada, one earns b, two has ab, two earns c, one has abc, new joins Ada, new has abc",
	"one earns a, both join Ada, one earns b offline, two has a, one has ab, two has ab",
	"one earns a, both join Ada, one earns b offline, two earns c, one has ab keeping, two has ab",
	"one earns a, both join Ada, one earns b offline, two earns c, one has ac taking, two has ac",
	"one earns a, both join Ada, one earns b offline, two buys c, one has abc keeping, two has abc",
	"both join Ada, one collects bts1 offline, two earns a, one has a, one collected bts1, two collected bts1",
	"both join Ada, one rents starlight1, two earns a, one has a, one rented starlight1, two rented starlight1",
	"both join Ada, one rents starlight1, one returns starlight1 offline, two earns a, one has a",
	"both join Ada, one rents starlight1 offline, two earns a, one has nothing keeping, one rented starlight1",
	"one earns a, one joins Ada, one loses everything, one has a, one knows Ada",
	"one earns a, both join Ada, one earns b unheard, two earns c, one has abc",
	"both join Ada, one reads waltz1, two reads waltz1, one opens waltz1 offline, two reads waltz1, one reached waltz1 "
	"4",
	"both join Ada, one reads waltz1 offline, two opens waltz1, one reached waltz1 2, two reached waltz1 2",
	"both join Ada, one reads waltz1 offline, two reads starlight1, one has nothing taking, one reached starlight1 2",

	"one earns a, both join Ada, two leaves Ada, two earns b, one earns c, two has ab, one has ac, one knows Ada",
	"one earns a, both join Ada, two leaves Ada, two joins Bob, two earns b, one has a, one knows Ada, "
	"new joins Ada, new has a",
	"one earns a, both join Ada, two leaves Ada, two joins Ada, two has a, one has a",
	"both join Ada, one earns a offline, two buys b, two leaves Ada, two earns c, two joins Ada, one has ab keeping, "
	"two has ab",
	"one earns a, both join Ada, two leaves Ada, two earns b, two joins Ada, two has ab, one has ab",
	"one buys a, both join Ada, two leaves Ada, one earns b, two joins Ada, two has ab, one has ab",
	"one earns a, both join Ada, two leaves Ada, one earns b, two earns c, two joins Ada taking, two has ab, one has "
	"ab",
	"both join Ada, two leaves Ada, two opens waltz1, one reads starlight1, two joins Ada, two reached starlight1 2",
	"one earns a, one joins Ada, one leaves Ada offline, one has a, one knows Ada",
	"one earns a, one joins Ada, one leaves Ada unheard, one earns b, one has ab, one knows nobody, "
	"new joins Ada, new has a",
	"one earns a, one joins Ada, one leaves Ada, two earns b, two joins Ada keeping, one joins Ada keeping, one has a",

	"one earns a, one joins Ada, two earns b, two joins Ada taking, two has a, one has a",
	"one earns a, one joins Ada, two earns b, two joins Ada keeping, one has a, one knows nobody, "
	"new joins Ada, new has b",
	"one earns a, both join Ada, new earns d, new joins Ada keeping, one earns b, two has ab, two earns c, "
	"one has abc, new has d",
	"one earns a, one joins Ada, two buys b, two joins Ada taking, two has ab, one has ab",
	"one buys a, one joins Ada, two earns b, two joins Ada refused, two has b, two joins Ada keeping, two has ab",
	"one buys a, one joins Ada, two earns b, two joins Ada misheard, two has ab, new joins Ada, new has ab",
	"one buys a, one joins Ada, two earns b, two joins Ada unlearned, two has ab, two knows Ada, two was rewarded",
	"one buys a, one joins Ada, two earns b, two joins Ada unlearned, two joins Bob, two has ab, two knows Ada",
	"one earns a, one joins Ada, two buys b, two joins Bob, two leaves Bob, two joins Ada taking, two has a, "
	"new joins Bob, new has b",

	// What he pays for and the diamonds that it costs are saved together.
	"one joins Ada, one dresses waltz1, two joins Ada, two dressed waltz1",
	// The first save in another account fails, or succeeds without the phone being told.
	"one joins Ada, one leaves Ada, one reads waltz1, one joins Ada unsaved, one earns b, two joins Ada, "
	"two reached waltz1 2",
	"one earns a, one joins Ada, one leaves Ada unanswered, one earns b, one has ab",

	"one earns a, both join Ada, two deletes everything, one has a, one knows nobody, one earns b, "
	"two has nothing, one has ab",
	"one earns a, both join Ada, two deletes everything, new joins Ada, new has nothing, one has a, one knows nobody",
};

struct Evening : Account_Links, testing::WithParamInterface<const char*>
{
	std::string open;

	void Open(const std::string& phone, Answer answer = nullptr)
	{
		StartPhone(folder / phone, answer);
		open = phone;
	}
	void Join(const std::string& name, Answer answer, const char* failure)
	{
		if (failure)
			backEnd.SetFaults(failure);
		EXPECT_EQ(
			answer ? LinkChoosing(answer, name) : Link(name), failure ? BindResult::Failure : BindResult::Success);
		if (failure)
		{
			TakeProblems();
			return backEnd.SetFaults("{}");
		}
		// Reloads the lobby, as the panel for accounts does.
		facade.SendNotification(App::ReloadLobby, false);
		RunUntil([this] { return IsOnSplash(); });
		RunUntil([this] { return IsInLobby(); });
		Advance(1);
	}
	void Lose(const std::string& phone)
	{
		EndGame();
		for (const auto& file : std::filesystem::directory_iterator(folder / phone))
			if (file.path().filename() != "preferences")
				std::filesystem::remove_all(file);
	}
	void Delete()
	{
		facade.SendNotification(Command_Reset_User_Progress_GDPR::ResetUserProgress);
		RunUntil([] { return UidController::Id().empty(); });
	}
	void Read(const std::string& book, bool isOpenedOnly) const
	{
		auto progress = Utility_Book_Progress::GetChapterProgressFor(book).value_or(VO_Book_Progress_Current_Chapter());
		progress.BeginRead({}, Get<Proxy_Time_Server>(facade).GetUtcDateNow());
		if (!isOpenedOnly)
		{
			progress.hasAlreadyStarted = false;
			++progress.chapterNumber;
			Get<Proxy_Player_Playthrough_Progress>(facade).IncreaseTotalChapterPlayed();
		}
		Utility_Book_Progress::SetChapterProgressFor(book, progress);
		Get<Mediator_Synchronization_Wrapper>(facade).RequireSynchronization(true, {book});
	}
	void Buy(int diamonds) const
	{
		Executor_Purchase pack;
		pack.diamonds = diamonds;
		pack.originalSku = "com.orvane.quillmere.4_99_dollars";
		pack.dravoRecommendationsOfferId = OfferId::Ignored;
		store::GetSandbox().answer = store::Outcome::delivered;
		Get<Mediator_Dravo_Controller>(facade).PurchaseProduct(pack.originalSku, json::WriteRecord(pack));
	}
	// The letter a stands for 1,000 diamonds, b for 2,000, c for 4,000, and so on.
	std::string Earned() const
	{
		std::string letters;
		for (int i = 0; i < 4; ++i)
			if (Wallet().totalDiamonds() / 1000 & 1 << i)
				letters += char('a' + i);
		return letters.empty() ? "nothing" : letters;
	}

	void Play(const std::string& phone, const std::string& deed, const std::string& what, const std::string& how)
	{
		using Question = Mediator_UI_State_Conflict;
		const char* const failure =
			how == "refused" ? R"({"/game/rpc/hijack_google_link": {"status": 400}})"
			: how == "unlearned"
				? R"({"/game/rpc/hijack_google_link": {"cutAfter": 0}, "/game/account": {"cutAfter": 0}})"
				: nullptr;
		const bool isMisheard = how == "misheard";
		const Answer answer = how == "keeping" || failure || isMisheard ? &Question::ResolveInLocal
							  : how == "taking"                         ? &Question::ResolveInServer
																		: nullptr;
		const bool isOnline = how != "offline", isHeard = isOnline && how != "unheard";
		if (deed == "has")
		{
			Open(phone, answer);
			// Lets purchases arrive that were made on another phone.
			Advance(1);
			EXPECT_EQ(Earned(), what);
		}
		else if (phone != open || deed == "reached" || deed == "rented" || deed == "collected" || deed == "dressed")
			Open(phone);
		if (!isHeard)
			backEnd.SetFaults(
				isOnline ? R"({"/game/rpc/set_user_data": {"cutAfter": 0}})" : R"({"/game/": {"status": 503}})");
		if (deed == "earns")
			Earn(1000 << (what[0] - 'a'));
		if (deed == "buys")
			Buy(1000 << (what[0] - 'a'));
		if (deed == "reads" || deed == "opens")
			Read(what, deed == "opens");
		if (deed == "rents")
		{
			Get<Proxy_Free_Day_Key_Books>(facade).AddBoughtDay(what, 1815);
			Get<Mediator_Synchronization_Wrapper>(facade).RequireSynchronization(true, {what});
		}
		auto& content = Get<Proxy_Premium_Content_Save_Data>(facade);
		if (deed == "dresses" || deed == "dressed")
			content.InitializeForBook(what);
		if (deed == "dresses")
		{
			content.AddBoughtPremiumOutfits("gown");
			Wallet().ConsumeDiamonds(1, ConsumeCurrencyObjectId::Outfit);
		}
		if (deed == "dressed")
			EXPECT_TRUE(content.IsOutfitAlreadyBought("gown"));
		auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
		// The free time of a book ends by itself after a day.
		if (deed == "returns")
			profile.ResetFreeBookTime(what);
		if (deed == "collects")
			profile.AddCollectBookList(what);
		if (deed == "collected")
			EXPECT_THAT(profile.GetCollectBookList(), testing::Contains(what));
		if (const std::set<std::string> deeds{"earns", "buys", "reads", "opens", "rents", "collects", "dresses"};
			deeds.contains(deed))
		{
			const bool isSent = Await(Get<Mediator_Synchronization_Wrapper>(facade).SendPartialStateImmediatelyAsync());
			// When its answer was lost, the phone may still find its save on the server.
			EXPECT_TRUE(isSent == isHeard || how == "unheard");
		}
		if (deed == "reached")
			EXPECT_EQ(Utility_Book_Progress::GetChapterProgressFor(what)->chapterNumber, std::stoi(how));
		if (deed == "rented")
			EXPECT_TRUE(Utility_Book_Progress::GetChapterProgressFor(what)->IsFree(
				Get<Proxy_Time_Server>(facade).GetUtcDateNow()));
		const bool isUnsaved = how == "unsaved" || how == "unanswered";
		if (isUnsaved)
		{
			EXPECT_TRUE(Await(Get<Mediator_Synchronization_Wrapper>(facade).SendPartialStateImmediatelyAsync()));
			backEnd.SetFaults(how == "unsaved" ? R"({"/game/rpc/set_user_data": {"status": 503}})"
											   : R"({"/game/rpc/set_user_data": {"cutAfter": 0}})");
		}
		if (isMisheard)
			backEnd.SetFaults(R"({"/game/rpc/hijack_google_link": {"cutAfter": 0}})");
		if (deed == "joins")
			Join(what, answer, failure);
		if (isMisheard)
		{
			backEnd.SetFaults("{}");
			TakeProblems();
		}
		if (deed == "leaves")
		{
			if (how == "unheard")
				backEnd.SetFaults(R"({"/game/unlink_device": {"cutAfter": 0}})");
			EXPECT_EQ(Await(Binding_Profiles::UnbindSocialNetwork(facade)), isOnline);
			if (how == "unheard")
				EXPECT_THAT(TakeProblems(), testing::Contains(HasSubstr("Unlink failed")));
		}
		if (isUnsaved)
		{
			backEnd.SetFaults("{}");
			TakeProblems();
		}
		if (deed == "knows")
			EXPECT_EQ(Get<Proxy_Game_State_Metadata>(facade).GetSocialNetworkInfo().id, what == "nobody" ? "" : what);
		if (deed == "was")
			EXPECT_TRUE(Get<Proxy_Bind_Reward>(facade).data.bindRewardIsClaimed);
		if (deed == "loses")
			Lose(phone);
		if (deed == "deletes")
			Delete();
		if (isHeard)
			return;
		EndGame();
		open.clear();
		backEnd.SetFaults("{}");
		TakeProblems();
	}
};
}

TEST_P(Evening, LosesNothingAndMixesNothingUp)
{
	std::istringstream steps(GetParam());
	for (std::string step; std::getline(steps, step, ',');)
	{
		SCOPED_TRACE(step);
		std::istringstream words(step);
		std::string phone, deed, what, how;
		words >> phone >> deed >> what >> how;
		if (phone != "both")
			Play(phone, deed, what, how);
		else
			for (const char* each : {"one", "two"})
				Play(each, deed + 's', what, how);
	}
}
INSTANTIATE_TEST_SUITE_P(Phones, Evening, testing::ValuesIn(evenings));
