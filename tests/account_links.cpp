#include "accounts/account_links.h"

#include "accounts/save_metadata.h"
#include "accounts/save_progress_panel.h"
#include "accounts/state_conflict_window.h"
#include "core/app/user_id.h"
#include "game_test.h"
#include "platform/app/phone_page.h"
#include "platform/services/social_login.h"
#include "player/playthrough_profile.h"
#include "shop/product_grants.h"
#include "shop/store_bridge.h"
#include "ui/messages/custom_message.h"
#include "ui/messages/message_panel.h"
#include "wallet/bind_reward.h"
#include "wallet/wallet.h"

using testing::ElementsAre, testing::HasSubstr;

namespace
{
struct Account_Links : Game_Test
{
	const std::filesystem::path secondFolder = folder / "second";

	Account_Links() { StartPhone(folder); }

	// Each folder is a phone of its own.
	void StartPhone(const std::filesystem::path& files)
	{
		EndGame();
		engine.reset();
		engine = std::make_unique<Engine>(Engine::Settings{.dataFolder = files});
		Defines::UseBackEnd(backEnd.Address());
		if (!FileExists(DataPath({"plthr"})))
			WriteText(DataPath({"plthr"}), R"({"isFirstLaunch":false, "dailyFreeKeyId":"free-key-1"})");
		StartGameAndGoToLobby();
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
	// The same when the name has a state of its own.
	BindResult LinkChoosing(void (Mediator_UI_State_Conflict::*answer)())
	{
		Advance(1);
		social_login::GetSandbox().name = "Ada";
		const auto link = Binding_Profiles::BindSocialNetwork(BraskSNType::G, facade);
		const auto question = [this] { return scene.GetDown<Conflict_UI_State>(false); };
		RunUntil([&] { return link.IsDone() || question(); });
		EXPECT_TRUE(question());
		(Get<Mediator_UI_State_Conflict>(facade).*answer)();
		Get<Mediator_Custom_Message_Window>(facade).CloseAsPositive();
		return Await(link);
	}
	void Tap(const Node& button)
	{
		Advance(1);
		engine->Tap(button.ToWorld({}));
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
	auto pack = Get<Proxy_Purchase_Executors>(facade).GetExecutorForSkuOrNull("com.orvane.quillmere.120_zuanshi", true);
	pack->dravoRecommendationsOfferId = OfferId::Ignored;
	facade.SendNotification(Executor_Purchase::InitializePayment, *pack);
	RunUntil([this] { return bool(Seen("buy", PhoneRoot())); });
	backEnd.SetFaults(R"({"/game/": {"status": 503}})");
	Tap(Seen("buy", PhoneRoot()));
	Advance(1);
	EXPECT_EQ(Wallet().totalDiamonds(), diamonds + 240) << "at once";
	EXPECT_FALSE(store::GetKeptPurchases().empty());

	backEnd.SetFaults("{}");
	Advance(20);
	TakeProblems();
	EXPECT_TRUE(Await(Get<Mediator_Dravo_Controller>(facade).SaveAndLetGo()));
	StartPhone(secondFolder);
	EXPECT_EQ(Link("Ada"), BindResult::Success);
	EXPECT_EQ(Wallet().totalDiamonds(), diamonds + 240);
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

TEST_F(Account_Links, CanBeCutAndTiedAgain)
{
	Earn(500);
	EXPECT_EQ(Link("Ada"), BindResult::Success);
	EXPECT_TRUE(Await(Binding_Profiles::UnbindSocialNetwork(facade)));
	EXPECT_FALSE(Binding_Profiles::IsLoggedIn(facade));
	StartPhone(folder);
	const int diamonds = Wallet().totalDiamonds();
	const std::string player = UidController::Id();
	EXPECT_EQ(Link("Ada"), BindResult::Success);
	EXPECT_EQ(Link("Ada", BraskSNType::F), BindResult::Success);
	EXPECT_EQ(Get<Proxy_Game_State_Metadata>(facade).GetSocialNetworkInfo().type, BraskSNType::F);
	EXPECT_EQ(UidController::Id(), player);
	StartPhone(folder);
	EXPECT_EQ(Wallet().totalDiamonds(), diamonds) << "the reward comes once";
}

TEST_F(Account_Links, FailWithoutHarm)
{
	EXPECT_EQ(Link(""), BindResult::Failure);
	for (const char* call : {"sync_data_with_auth", "hijack_google_link"})
	{
		backEnd.SetFaults(std::string(R"({"/game/rpc/)") + call + R"(": {"status": 400}})");
		EXPECT_EQ(Link("Ada"), BindResult::Failure) << call;
		EXPECT_FALSE(Binding_Profiles::IsLoggedIn(facade));
	}
	backEnd.SetFaults(R"({"/game/rpc/sync_data_with_auth": {"body":
		"{\"status_code\": 1, \"payload\": {\"save_player_data\": \"{}\"}}"}})");
	EXPECT_EQ(Link("Ada"), BindResult::Failure) << "a save without a number";
	EXPECT_THAT(TakeProblems(), ElementsAre(HasSubstr("Bind failed"), HasSubstr("Bind failed")));
	backEnd.SetFaults("{}");
	EXPECT_EQ(Link("Ada"), BindResult::Success);

	// Nor does a move that is refused end all further ones.
	StartPhone(secondFolder);
	backEnd.SetFaults(R"({"/game/rpc/set_as_secondary_device": {"status": 400}})");
	EXPECT_EQ(Link("Ada"), BindResult::Failure);
	backEnd.SetFaults("{}");
	EXPECT_EQ(Link("Ada"), BindResult::Success);
}

// The server has heard each call, but the phone never learns it.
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
	TakeProblems();
}

TEST_F(Account_Links, AreMadeInTheirPanel)
{
	const auto button = [this](std::string_view name) { return Seen(name); };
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
}
