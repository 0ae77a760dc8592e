/*
 * Opens and closes the common message panel through its mediator and follows the callbacks in the
 * order they are heard. The mediator fills the panel, while the window stack decides whether a tap
 * beside it counts as a back action. A callback comes at once when a message closes, but the view
 * stays active until its closing animation has run, hence the waits before the checks on the view.
 */
#include "ui/messages/message_panel.h"

#include "window_test.h"

using testing::ElementsAre;

namespace
{
struct Message_Panel : Window_Test
{
	// The order of these members matters: the panel can be found only after the window has been
	// placed, and the view is taken from the panel.
	Mediator_Common_Message_Panel& messages = Place<Mediator_Common_Message_Panel>("UIPanel_Common_Message");
	Ref<Panel_Common_Message> panel = SceneRoot().GetDown<Panel_Common_Message>(true);
	Node view = panel->GetNode();
};
}

TEST_F(Message_Panel, BackActionsCloseOnlyWhatHasACloseButton)
{
	messages.ShowMessage("Wait", false, Hear("shown"), Hear("closed"));
	EXPECT_EQ(panel->title.GetText(), "Wait");
	EXPECT_FALSE(panel->message.IsActive());
	Advance(0.5);
	TapBeside();
	EXPECT_TRUE(stack->HasSomeWindow());

	// The title comes first here and the message second, and both are keys that the panel shows
	// translated.
	messages.ShowClosableLocalizedMessageWithTitle("#warning", "#button_cancel", Hear("shown"), Hear("closed"));
	EXPECT_EQ(panel->message.GetText(), "Not now");
	EXPECT_EQ(panel->title.GetText(), "Please note");
	// The close button appears with a delay, so a test has to let time pass before it taps it.
	EXPECT_FALSE(panel->closeButton.IsActive());
	Advance(0.5);
	EXPECT_TRUE(panel->closeButton.IsActive());
	TapBeside();
	EXPECT_FALSE(stack->HasSomeWindow());
	// The first message was replaced rather than closed, so its own close callback is missing.
	EXPECT_THAT(heard, ElementsAre("shown", "shown", "closed"));
	Advance(0.5);
	EXPECT_FALSE(view.IsActive());
}

TEST_F(Message_Panel, OnlyItsOwnButtonClosesAMessageThatStandsOnNoStack)
{
	// The last argument keeps the message off the window stack, so a tap beside it finds nothing
	// to close.
	messages.ShowMessage("Hello", true, {}, Hear("closed"), false);
	Advance(0.5);
	TapBeside();
	Advance(0.5);
	EXPECT_TRUE(view.IsActive());
	Tap(panel->closeButton);
	EXPECT_THAT(heard, ElementsAre("closed"));
	Advance(0.5);
	EXPECT_FALSE(view.IsActive());
	// With no message open the callback still runs, and the earlier close callback is not
	// repeated.
	messages.CloseIfActive(Hear("gone"), true);
	EXPECT_THAT(heard, ElementsAre("closed", "gone"));
}

TEST_F(Message_Panel, CanAlwaysBeClosed)
{
	std::string letter;
	for (int line = 1; line <= 100; line++)
		letter += "She opens the letter, reads it twice, and burns it.\n";
	messages.ShowMessageWithTitle(letter, "A long letter", true, Hear("closed"));
	Advance(0.5);
	Tap(panel->closeButton);
	// The second tap meets a panel that is already closing and must not report again.
	Tap(panel->closeButton);
	EXPECT_THAT(heard, ElementsAre("closed"));
}

TEST_F(Message_Panel, ItsButtonsOutliveItsPlaceInTheFacade)
{
	messages.ShowMessage("Hello", true, {}, Hear("closed"));
	// The panel is still open when the facade gives up its mediator, and a tap on the button must
	// reach the callback all the same.
	facade.RemoveMediator(messages.mediatorName);
	Advance(0.5);
	Tap(panel->closeButton);
	EXPECT_THAT(heard, ElementsAre("closed"));
}

TEST_F(Message_Panel, APurchaseShowsThatThePlayerWaits)
{
	// The last argument swaps the usual content for the loading panel. The close callback stands
	// right behind the flag here, where ShowMessage takes the one for showing.
	messages.ShowMessageWithTitle("Paying", "Shop", false, Hear("closed"), {}, true);
	EXPECT_TRUE(panel->loadPanel.IsActive());
	EXPECT_FALSE(panel->warningContent.IsActive());
	messages.ForceHidePanel();
	EXPECT_FALSE(stack->HasSomeWindow());
	// Hiding by force takes the window off the stack without calling the close callback.
	EXPECT_THAT(heard, ElementsAre());
	messages.ShowMessage("Thank you", true);
	EXPECT_FALSE(panel->loadPanel.IsActive());
	EXPECT_TRUE(panel->warningContent.IsActive());
}

TEST_F(Message_Panel, AMessageThatFollowsAtOnceKeepsItsOwnCallback)
{
	messages.ShowMessage("First", true, {}, Hear("first closed"));
	// The second message opens from within the closing of the first. Its callback must be neither
	// called nor cleared by the close that is still under way.
	messages.CloseIfActive([this] { messages.ShowMessage("Second", true, {}, Hear("second closed")); }, false);
	EXPECT_THAT(heard, ElementsAre("first closed"));
	messages.ForceClose({}, true);
	EXPECT_THAT(heard, ElementsAre("first closed", "second closed"));
}
