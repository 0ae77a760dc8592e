/*
 * Drives one real window through taps, the back key and simulated time, and checks when it opens,
 * closes and waits for others. The fixture places a hidden news window and keeps its mediator,
 * component and node. Tests show it through the mediator, then read the outcome from the node, the
 * window stack and the order of callbacks in heard. A second mediator that ignores Close fills the
 * stack where another open window is needed.
 */
#include "core/app/user_id.h"
#include "ui/messages/message_panel.h"
#include "window_test.h"

using testing::ElementsAre;

namespace
{
class Mediator_News_Window;

class Window_News : public Window_View<Window_News, Mediator_News_Window>
{};
const Component_Class<Window_News> registered;

class Mediator_News_Window : public Window_Mediator<Mediator_News_Window, Window_News>
{
public:
	static constexpr char Name[] = "Mediator_News_Window";
	using Window_Mediator::Window_Mediator;
	void Show(std::function<void()> onShown) { Open(std::move(onShown)); }
};

struct Mediator_Other_Window : Mediator_UI_Window
{
	using Mediator_UI_Window::Mediator_UI_Window;
	// Does nothing, so this window stays on the stack until the test takes it off itself.
	void Close(std::function<void()>) override {}
};

struct Window : Window_Test
{
	// The order of these three fields matters: placing the window creates the component that the
	// next line searches for, and view is taken from that component. The false at the end leaves
	// the window hidden.
	Mediator_News_Window& news = dynamic_cast<Mediator_News_Window&>(*PlaceWindow(facade,
		ParseTemplate("import Game\nWindow_Panel { classes: [\"Window_News\"]; closeOperation: \"Close\" }"),
		SceneRoot(), false));
	Ref<Window_News> window = SceneRoot().GetDown<Window_News>(true);
	Node view = window->GetNode();
};
}

TEST_F(Window, OpensAndClosesHoweverImpatientThePlayerIs)
{
	news.Show(Hear("shown"));
	Advance(0.1);
	Tap(window->closeButton);
	Tap(window->closeButton);
	// The first tap came 0.1 s into the opening. The stack is empty at once, and "shown" is
	// missing from heard below because an opening that is cut short does not report.
	EXPECT_FALSE(stack->HasSomeWindow());
	news.Show(Hear("shown again"));
	Advance(0.5);
	EXPECT_TRUE(view.IsActive());
	news.Close(Hear("closed"));
	TapBeside();
	EXPECT_FALSE(view.IsActive());
	EXPECT_THAT(heard, ElementsAre("shown again", "closed"));
}

TEST_F(Window, OpensInFrontOfTheOthers)
{
	const Node other = Make("Node {}");
	news.Show({});
	EXPECT_GT(view.Index(), other.Index());
}

TEST_F(Window, ClosesWithTheButtonOfItsShape)
{
	for (const std::string shape : {"Window_Screen", "Window_Letter", "Window_Offer"})
	{
		// The shapes share one mediator name, and PlaceWindow discards a second window under a
		// name that is taken. This also removes the fixture's window, so the loop works with shown
		// and opened instead of news and view.
		facade.RemoveMediator(Mediator_News_Window::Name);
		auto& shown = dynamic_cast<Mediator_News_Window&>(*PlaceWindow(facade,
			ParseTemplate("import Game\n" + shape + " { classes: [\"Window_News\"]; closeOperation: \"Close\" }"),
			SceneRoot(), false));
		const auto opened = SceneRoot().GetDown<Window_News>(true);
		shown.Show({});
		Advance(0.5);
		Tap(opened->closeButton);
		Advance(0.5);
		EXPECT_FALSE(opened->GetNode().IsActive()) << shape;
	}
}

TEST_F(Window, ClosesWithTheBackKeyUnlessAQuestionLiesInFront)
{
	const Node& canvas = Get<Mediator_Common_Canvas>(facade).canvas;
	view.SetParent(canvas);
	auto& question = dynamic_cast<Mediator_Common_Message_Panel&>(
		*PlaceWindow(facade, LoadTemplate("UIPanel_Common_Message"), canvas, false));
	news.Show({});
	question.ShowMessage("Really?", true, {}, {}, false);
	Advance(0.5);
	// This is the escape character, the back key here. The question lies in front, so the news
	// must stay open until the question has gone.
	engine->Type("\x1b");
	EXPECT_TRUE(stack->ContainsWindow(news));

	question.ForceClose({}, false);
	engine->Type("\x1b");
	Advance(0.5);
	EXPECT_FALSE(view.IsActive());
}

TEST_F(Window, WaitsForItsTurnWhenNobodyAskedForIt)
{
	const auto other = std::make_shared<Mediator_Other_Window>("Other", facade);
	stack->AddWindowToStack(*other);
	stack->ShowInTurn([&] { news.Show(Hear("news")); });
	stack->ShowInTurn(Hear("nothing to show any more"));
	stack->ShowInTurn([&] { news.Show(Hear("more news")); });
	EXPECT_FALSE(view.IsActive());

	stack->RemoveWindowFromStack(*other);
	// A window that follows from the closed one comes before the waiting ones.
	Advance(0.1);
	// An empty stack for 0.1 s is too short for a waiting entry to start, so the queue is held up
	// again.
	stack->AddWindowToStack(*other);
	Advance(1);
	EXPECT_FALSE(view.IsActive());

	stack->RemoveWindowFromStack(*other);
	Advance(1.5);
	EXPECT_THAT(heard, ElementsAre("news"));
	TapBeside();
	// The second entry opens no window, so the third can follow within the same second.
	Advance(1);
	EXPECT_THAT(heard, ElementsAre("news", "nothing to show any more", "more news"));

	stack->ShowInTurn(Hear("forgotten"));
	stack->ShowGiftInTurn(Hear("a gift to another player"));
	// The id must change between the two gifts: the first is queued under the earlier id and is
	// not shown to this player. Forgetting drops the plain entry, while the gift comes back
	// through ShowUnseenGifts.
	UidController::SetId("player");
	stack->ShowGiftInTurn(Hear("a gift"));
	stack->ForgetWaitingWindows();
	TapBeside();
	Advance(1);
	EXPECT_EQ(heard.size(), 3);
	stack->ShowUnseenGifts();
	EXPECT_EQ(heard.size(), 4);
	EXPECT_EQ(heard.back(), "a gift");
}

TEST_F(Window, IsNoLongerOpenHoweverOftenItWasShown)
{
	const auto other = std::make_shared<Mediator_Other_Window>("Other", facade);
	// Leaves the news both below and above the other window. Taking off one entry could leave the
	// upper one in place, so Close and RemoveMediator must do more than that.
	const auto showAroundTheOther = [&] {
		news.Show({});
		stack->AddWindowToStack(*other);
		news.Show({});
	};
	showAroundTheOther();
	news.Close({});
	EXPECT_TRUE(stack->IsTopStackWindow(*other));
	stack->RemoveWindowFromStack(*other);

	showAroundTheOther();
	facade.RemoveMediator(Mediator_News_Window::Name);
	EXPECT_TRUE(stack->IsTopStackWindow(*other));
}

TEST_F(Window, IsNoLongerOpenWhenItIsRemoved)
{
	news.Show({});
	facade.RemoveMediator(Mediator_News_Window::Name);
	EXPECT_FALSE(view);
	EXPECT_FALSE(stack->HasSomeWindow());
	TapBeside();
}
