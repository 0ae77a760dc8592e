/*
 * Opens chapters while the server is stopped, silent, slow or lacks bundles, and checks what the
 * reader is asked and where each answer leads. A test sets the faults, calls Open, waits with
 * NextMessage and replies with Answer: the positive button tries again or goes on waiting, the
 * negative one leads back to the lobby. A second failure in a row brings another question, and
 * going back to the lobby starts the count anew.
 */
#include "lobby/loading/loading_errors.h"

#include "chapter_test.h"
#include "core/app/app_lifecycle.h"
#include "lobby/loading/lobby_loading.h"
#include "lobby/loading/splash_window.h"
#include "platform/app/clock.h"
#include "ui/messages/custom_message.h"

using testing::HasSubstr;

namespace
{
// The player opens a chapter while the connection or the server fails.
struct Loading_Errors : Chapter_Test
{
	Loading_Errors() { StartGameAndGoToLobby(); }
	// The failures are wanted here, so their reports are taken away before the base class is torn
	// down.
	~Loading_Errors() override { TakeProblems(); }

	void Open(std::string_view id)
	{
		facade.SendNotification(Command_Unlock_And_Play_Chapter::UnlockAndPlayChapter,
			Unlock_Chapter_Config{.isFree = true, .chapterManifest = Book(id)->chapterManifest});
	}
	std::string Message() const
	{
		const auto& window = Get<Mediator_Custom_Message_Window>(facade).Window;
		return window->GetNode().IsActive() ? window->messageText.GetText() : "";
	}
	void Answer(std::string_view button)
	{
		Advance(1);
		engine->Tap(Part(button).ToWorld({}));
		// The window may still be active after the tap. Without this, NextMessage could take the
		// answered text for a new one.
		Get<Mediator_Custom_Message_Window>(facade).Window->messageText.SetText("");
	}
	std::string NextMessage()
	{
		RunUntil([this] { return !Message().empty(); });
		return Message();
	}
};
}

TEST_F(Loading_Errors, WithoutAServerTheReaderGoesBackToTheLobby)
{
	Play("starlight1");
	const std::string downloaded = "starlight/book1/localized/en/chapters/1";
	ASSERT_FALSE(bundle_cache::Hashes(downloaded).empty());
	backEnd.Stop();
	Open("waltz1");
	EXPECT_THAT(NextMessage(), HasSubstr("lost the connection"));
	Answer("positiveButton");
	EXPECT_THAT(NextMessage(), HasSubstr("lost the connection"));
	Answer("negativeButton");
	RunUntil([this] { return IsInLobby(); });
	Advance(1);
	EXPECT_TRUE(Part("UILobby"));
	EXPECT_FALSE(Part("UIScreen_Chapter_Loading"));

	backEnd.Start();
	Defines::UseBackEnd(backEnd.Address());
	Play("waltz1");
	ReadUntil([this] { return Key() == "DialogueLine"; });
	EXPECT_FALSE(bundle_cache::Hashes(downloaded).empty()) << "nothing is deleted";
}

TEST_F(Loading_Errors, ASilentServerIsGivenUpSoon)
{
	backEnd.SetFaults(R"({"/": {"freezeAfter": 0}})");
	Open("waltz1");
	const double begin = UnscaledTime();
	// The limit of 300 seconds ends the loop if no message comes, so that the check below fails
	// and the test doesn't hang.
	while (Message().empty() && UnscaledTime() - begin < 300)
		engine->Frame(0.1);
	EXPECT_LT(UnscaledTime() - begin, 20);
	Answer("positiveButton");
	const double again = UnscaledTime();
	while (Message().empty() && UnscaledTime() - again < 300)
		engine->Frame(0.1);
	EXPECT_LT(UnscaledTime() - again, 20) << "the question whether it answers holds up nobody";
	EXPECT_THAT(Message(), HasSubstr("lost the connection"));
	backEnd.SetFaults("{}");
	Answer("positiveButton");
	RunUntil([this] { return IsInChapter(); });
}

TEST_F(Loading_Errors, WhoeverWaitsForASlowChapterMayGo)
{
	Play("waltz1");
	Advance(31);
	EXPECT_EQ(Message(), "") << "it has come";
	// The next chapter is still loading.
	facade.SendNotification(Way_To_Lobby::ChapterBegins, Book("waltz1"));
	// The first question comes later than 19 seconds, and after choosing to wait the reader has
	// more than 31 seconds until the second.
	Advance(19);
	EXPECT_EQ(Message(), "");
	EXPECT_THAT(NextMessage(), HasSubstr("still on its way"));
	Answer("positiveButton");
	Advance(31);
	EXPECT_EQ(Message(), "") << "he isn't asked again so soon";
	EXPECT_THAT(NextMessage(), HasSubstr("still on its way"));
	Answer("negativeButton");
	RunUntil([this] { return IsInLobby(); });
}

TEST_F(Loading_Errors, WhatStaysBrokenIsDownloadedAfresh)
{
	// Only the localized bundles of `waltz` are missing. The first failure is put down to the
	// connection; the second in a row offers a fresh download.
	backEnd.SetFaults(R"({"/content/bundles/android/2/waltz/book1/localized/": {"status": 404}})");
	Open("waltz1");
	EXPECT_THAT(NextMessage(), HasSubstr("lost the connection"));
	Answer("positiveButton");
	EXPECT_THAT(NextMessage(), HasSubstr("download the stories afresh"));
	Answer("negativeButton");
	RunUntil([this] { return IsInLobby(); });
	Open("waltz1");
	EXPECT_THAT(NextMessage(), HasSubstr("lost the connection")) << "it begins anew";
	Answer("positiveButton");
	EXPECT_THAT(NextMessage(), HasSubstr("download the stories afresh"));
	backEnd.SetFaults("{}");
	Answer("positiveButton");
	RunUntil([this] { return IsInChapter(); });
}

TEST_F(Loading_Errors, ATryThatWasGivenUpDoesNotCountForTheNextBook)
{
	backEnd.SetFaults(R"({"/content/bundles/android/2/waltz/book1/localized/": {"status": 404}})");
	Open("waltz1");
	EXPECT_THAT(NextMessage(), HasSubstr("lost the connection"));
	// These faults replace the 404, so the second try is still loading slowly when the reader
	// leaves.
	backEnd.SetFaults(R"({"/content/bundles/android/2/waltz/": {"bytesPerSecond": 5000}})");
	Answer("positiveButton");
	Advance(1);
	// It takes him too long, and he goes back.
	facade.SendNotification(Mediator_Splash_Loading_Window::ShowSplashEvent);
	facade.SendNotification(App::UnloadStory);
	facade.SendNotification(Command_Initialize_And_Load_Lobby::InitializeAndLoadLobby);
	RunUntil([this] { return IsInLobby(); });

	backEnd.SetFaults(R"({"/content/bundles/android/2/starlight/book1/localized/": {"status": 404}})");
	Open("starlight1");
	// If the failure of `waltz` still counted, this would be the second one, and the offer to
	// download afresh would come instead.
	EXPECT_THAT(NextMessage(), HasSubstr("lost the connection"));
}
