/*
 * Opens the general question window in a running game and checks which ways of closing it count as
 * an answer. Answers arrive through the message's closeAction, which the fixture collects in a
 * list, or through an awaited task. Further tests cover the details for the support, which must
 * not reveal the device id, and a button that opens a web page.
 */
#include "ui/messages/custom_message.h"

#include "accounts/save_metadata.h"
#include "game_test.h"
#include "settings/personal_data.h"

using testing::AllOf, testing::HasSubstr, testing::Not;

namespace
{
struct Custom_Message_Window : Game_Test
{
	Mediator_Custom_Message_Window* dialog = nullptr;
	std::vector<bool> answers;
	Custom_Message message = {.message = "Stay?", .positiveText = "For ever", .closeAction = [this](bool isPositive) {
								  answers.push_back(isPositive);
							  }};

	Custom_Message_Window()
	{
		StartGameAndGoToLobby();
		// The pointer is null until the game has reached the lobby, and the facade's mediator is
		// only borrowed.
		dialog = &Get<Mediator_Custom_Message_Window>(facade);
	}
	bool IsOpen() const { return dialog->Window->GetNode().IsActive(); }
	void Tap(const Node& button)
	{
		// The window gets a second to open before the tap and another to close after it, since a
		// tap too early may not count.
		Advance(1);
		engine->Tap(button.ToWorld({}));
		Advance(1);
	}
};
}

TEST_F(Custom_Message_Window, HasToBeAnswered)
{
	dialog->ShowMessage(message);
	EXPECT_EQ(dialog->Window->titleText.GetText(), "Please note");
	EXPECT_FALSE(dialog->Window->negativeButton.IsActive());
	// Without canCloseAsNegative there is no way round the answer, so neither call may close the
	// window.
	dialog->Close({});
	dialog->CloseAsNegative();
	EXPECT_TRUE(IsOpen());
	Tap(dialog->Window->positiveButtonText);
	EXPECT_FALSE(IsOpen());
	EXPECT_EQ(answers, std::vector{true});
}

TEST_F(Custom_Message_Window, ADoubleTapAnswersOneMessage)
{
	message.closeAction = [this](bool isPositive) {
		answers.push_back(isPositive);
		// The next message opens inside the handler of the last one, with its button in the same
		// place.
		dialog->ShowMessage(message);
	};
	dialog->ShowMessage(message);
	Advance(1);
	const Vec2 button = dialog->Window->positiveButtonText.ToWorld({});
	engine->Tap(button);
	Advance(0.1);
	// A tenth of a second later the finger meets the new message, which must not take this tap as
	// its answer. After a second it does.
	engine->Tap(button);
	EXPECT_EQ(answers, std::vector{true});
	Advance(1);
	engine->Tap(button);
	EXPECT_EQ(answers, (std::vector{true, true}));
}

TEST_F(Custom_Message_Window, OffersAnotherAnswer)
{
	message.canCloseAsNegative = true;
	message.header = "A question";
	const Task<bool> answer = dialog->ShowMessageAsync(message);
	EXPECT_EQ(dialog->Window->titleText.GetText(), "A question");
	Tap(dialog->Window->negativeButton);
	// The negative button completes the task with false.
	EXPECT_FALSE(Await(answer));

	dialog->ShowMessage(message);
	dialog->ForceHideWindow();
	Advance(1);
	EXPECT_FALSE(IsOpen());
	// Nothing has reached closeAction: the awaited message answered through its task, and hiding
	// by force gives no answer at all.
	EXPECT_TRUE(answers.empty());
}

TEST_F(Custom_Message_Window, HelpsTheSupport)
{
	preferences::SetText("UserId", "ada-1815");
	Get<Proxy_Game_State_Metadata>(facade).SetSocialNetworkInfo({"ada@moon", BraskSNType::G});
	message.canShowInfoMessage = true;
	dialog->ShowMessage(message);
	EXPECT_THAT(dialog->Window->infoText.GetText(), HasSubstr(" \n UID: ada-1815"));
	// Makes the game write its analytics data to the log that is read next.
	facade.SendNotification(Text_GDPR_Data::AnalyticsGDPRShowData);
	const std::string reports = ReadText(DataPath({"logs", "analytics.txt"}));
	EXPECT_THAT(reports, HasSubstr("device_id"));
	// The window, the support text and the log are all searched, because the id could slip into
	// one of them alone.
	for (const std::string& shown : {dialog->Window->infoText.GetText(), dialog->GetUserInfor(), reports})
		EXPECT_THAT(shown, Not(HasSubstr(device::Id()))) << "it opens the account";

	// Before the player's data are loaded, the report uses what the screen shows.
	EXPECT_THAT(dialog->GetUserInfor(), AllOf(HasSubstr("diamonds: 100\n"), Not(HasSubstr("ada@moon"))));
	// Without the player's description the text must still be built and name the UID.
	facade.RemoveProxy(Players_Description::Name);
	EXPECT_THAT(dialog->GetUserInfor(), HasSubstr("UID: ada-1815"));
}

TEST_F(Engine_Test, AButtonOpensItsPage)
{
	// The address comes from the markup property alone; the test sets no tap handler.
	const Node button = Make(
		R"(Button { objectName: "help"; classes: ["UrlButton"]; property string url: "https://example.com/help" })");
	engine->Frame(0.1);
	engine->Tap(button.ToWorld({}));
	EXPECT_EQ(device::OpenedAddress(), "https://example.com/help");
}
