/*
 * Shows the game's general messages one after the other and checks how each one closes: toasts by
 * time, texts by a button, update windows by a tap or from code, and the error panel by folding
 * up. The window tests place a mediator, call it directly and then look at the view in the scene.
 * What the update windows send is caught by an observer and compared as one growing list.
 */
#include "core/app/app_lifecycle.h"
#include "core/notification_wait.h"
#include "ui/messages/bubble_notice.h"
#include "ui/messages/custom_content.h"
#include "ui/messages/error_panel.h"
#include "ui/messages/update_windows.h"

#include "window_test.h"

using testing::ElementsAre;

TEST_F(Window_Test, AToastGoesOneSecondAfterItsLastWord)
{
	auto& notice = Place<Mediator_Bubble_Notice_Window>("Window_Bubble_Notice");
	const auto window = SceneRoot().GetDown<Window_Bubble_Notice>(true);
	window->GetNode().SetActive(true);
	const Node behind = Make("Node {}");
	notice.Toast("a");
	// A toast has to lift its window above nodes that were added later, or they would cover it.
	EXPECT_GT(window->GetNode().Index(), behind.Index());
	Advance(0.5);
	notice.Toast("b");
	// This is 1.4 s after "a" and 0.9 s after "b". A timer left over from "a" would have hidden
	// the tip at 1 s.
	Advance(0.9);
	EXPECT_TRUE(window->tip.IsActive());
	EXPECT_EQ(window->contentText.GetText(), "b");
	Advance(0.2);
	EXPECT_FALSE(window->tip.IsActive());
}

TEST_F(Window_Test, ATextIsReadAndClosed)
{
	auto& reader = Place<Mediator_Custom_Content_Window>("UICustomContentPanel");
	const auto window = SceneRoot().GetDown<Window_Custom_Content>(true);
	reader.ShowMessage("Title", "Text");
	Advance(0.5);
	EXPECT_EQ(window->messageText.GetText(), "Text");
	// The text window opens without entering the window stack.
	EXPECT_FALSE(stack->HasSomeWindow());
	Tap(window->closeButton);
	Advance(0.5);
	EXPECT_FALSE(window->GetNode().IsActive());

	// Thirty lines are meant to overflow the view, so that the scroll position has a meaning.
	std::string book;
	for (int page = 1; page <= 30; page++)
		book += "She opens the letter, reads it twice, and burns it.\n";
	reader.ShowMessage("Title", book);
	Advance(0.5);
	window->scrollView->SetNormalizedPosition({0, 0});
	// Showing a text again starts at the top, which is position 1, even if the reader had left it
	// at the bottom.
	reader.ShowMessage("Title", book);
	EXPECT_EQ(window->scrollView->NormalizedPosition().y, 1);
}

TEST_F(Window_Test, OldGamesAreLedToTheNewVersion)
{
	const Observer_Notification observer(facade, {Command_Update_Game::UpdateGame},
		[this](const Notification& notification) { heard.push_back(notification.Body<std::string>()); });
	auto& forced = Place<Mediator_UI_Force_Update_Window>("Window_UI_Force_Update");
	const Node forcedView = SceneRoot().GetDown<Window_UI_Force_Update>(true)->GetNode();
	forced.OnSetUpdateUrl("https://example.org/new");
	forced.Show("2.4.0");
	Advance(0.5);
	// A tap beside the forced update must not close it; the critical one below does close that
	// way.
	TapBeside();
	EXPECT_TRUE(forcedView.IsActive());
	Tap(forcedView.GetDown<Button>());
	EXPECT_THAT(heard, ElementsAre("https://example.org/new"));
	// The tap on its button isn't relied on to close the window, so code does it before the next
	// one opens.
	forced.Close({});

	auto& critical = Place<Mediator_Critical_Update_UI>("Panel_UI_Critical_Content_Update");
	const Node criticalView = SceneRoot().GetDown<Panel_UI_Critical_Content_Update>(true)->GetNode();
	critical.ShowUI();
	// A second call while the window is open must not add another: one tap beside is enough to
	// close it.
	critical.ShowUI();
	Advance(0.5);
	TapBeside();
	EXPECT_FALSE(criticalView.IsActive());
	critical.ShowUI();
	Advance(0.5);
	Tap(criticalView.GetAllDown<Button>().back());
	// The critical window sends an empty address, while the forced one sends the address it was
	// given.
	EXPECT_THAT(heard, ElementsAre("https://example.org/new", ""));
	EXPECT_FALSE(stack->HasSomeWindow());
}

TEST_F(Engine_Test, AnErrorPanelUnfoldsAndFoldsUp)
{
	const Node view = Instantiate(LoadTemplate("ErrorPanel"), SceneRoot());
	const auto panel = view.Get<ErrorPanel>();
	panel->FadeIn("Oh", "no");
	// The panel starts at full width without height and unfolds downwards or upwards only.
	EXPECT_EQ(view.Scale(), (Vec2{1, 0}));
	Advance(0.4);
	EXPECT_EQ(view.Scale(), (Vec2{1, 1}));
	EXPECT_EQ(view.Alpha(), 1);
	panel->FadeOut();
	Advance(0.4);
	EXPECT_FALSE(view.IsActive());
}
