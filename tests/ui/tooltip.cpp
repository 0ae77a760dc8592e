/*
 * Shows the text tooltip by notification and checks its lines, its closing and its place on the
 * screen. The fixture lays out three buttons, loads the English texts and places the tooltip
 * window among the buttons. Show() names a button as the control, and the mediator fills the
 * bubble and puts it beside that button. A tap closes the tooltip after a short animation, so the
 * tests wait before they look at the view again.
 */
#include "ui/messages/tooltip.h"

#include "assets/localization.h"
#include "engine_test.h"
#include "ui/window/window_loader.h"

namespace
{
struct Tooltip : Engine_Test
{
	Facade& facade = Facade::GetInstance();
	// Controls all over the screen.
	const Node screen = Make(R"(Node {
		place: "fill"
		Plain_Button { objectName: "middle"; sizeDelta: "200x100" }
		Plain_Button { objectName: "corner"; place: "bottom right"; sizeDelta: "100x100" }
		Plain_Button { objectName: "top"; place: "top left"; sizeDelta: "100x100" }
	})");
	Node view;
	Node bubble;

	Tooltip()
	{
		// The texts have to be registered and loaded first, because lines such as "#button_ok" are
		// looked up when they are shown.
		Proxies proxies(facade);
		RegisterLocalization(proxies, device::Language::English);
		Get<Proxy_Resources_Localization>(facade).RefreshLocalization("en");
		PlaceWindow(facade, LoadTemplate("UITooltipText"), screen, false);
		view = screen.Find("UITooltipText");
		bubble = view.Find("tooltipRoot/tooltipBackground/bubble");
	}
	// Takes the mediators out of the shared facade, so that the next test can place its own.
	~Tooltip() override { facade.Clear(); }

	void Show(std::vector<std::string> texts, const char* control, LayoutType layout = LayoutType::Down)
	{
		facade.SendNotification(Mediator_Text_Tooltip_Panel::ShowTextPopupTooltip,
			VO_Text_Tooltip{std::move(texts), screen.Find(control), layout});
	}
	std::vector<std::string> Lines() const
	{
		std::vector<std::string> lines;
		// Hidden texts are left out, so lines from an earlier and longer tooltip would not be
		// counted.
		for (const Text& text : bubble.GetAllDown<Text>())
			lines.push_back(text.GetText());
		return lines;
	}
	void Tap() { engine->Tap(screen.Find("middle").ToWorld({0, 0})); }
};
}

TEST_F(Tooltip, ShowsItsLinesUntilTheNextTap)
{
	Show({"#button_ok", "Plain"}, "middle");
	EXPECT_THAT(Lines(), testing::ElementsAre("OK", "Plain"));
	// A list with an empty text is refused as a whole, and the open tooltip keeps its lines.
	Show({"Other", ""}, "middle");
	EXPECT_THAT(Lines(), testing::ElementsAre("OK", "Plain"));

	int taps = 0;
	Button(screen.Find("middle")).OnTap([&] { ++taps; });
	Advance(0.1);
	Tap();
	Advance(0.5);
	EXPECT_TRUE(view.IsActive()) << "the tap came too early";
	Tap();
	// A new one takes the place of one that is closing.
	Advance(0.1);
	Show({"Again"}, "middle");
	Advance(0.5);
	EXPECT_TRUE(view.IsActive());
	// The closing animation must not go on shrinking the bubble that was filled anew.
	EXPECT_EQ(view.Find("tooltipRoot/tooltipBackground").Scale().x, 1);
	EXPECT_THAT(Lines(), testing::ElementsAre("Again"));
	Tap();
	Advance(0.3);
	EXPECT_FALSE(view.IsActive());
	// None of the taps above may reach the button beneath, not even the one that came too early.
	EXPECT_EQ(taps, 0);

	Show({"Of a window"}, "middle");
	// This hides the tooltip at once, without an animation.
	facade.SendNotification(Proxy_Current_Closable_Window_Stack::Window_ClosableStackChanged);
	EXPECT_FALSE(view.IsActive()) << "the window was closed";
}

TEST_F(Tooltip, MayPassTheClosingTapOn)
{
	// The tooltip of the fixture gives up its place first, so that this one answers the
	// notification. The view found by the fixture is not looked up again, and the test watches the
	// button alone.
	facade.RemoveMediator(Mediator_Text_Tooltip_Panel::Name);
	PlaceWindow(facade,
		ParseTemplate("import QtQuick\nimport Game\nUITooltipText { property bool passClickEventFurther: true }"),
		screen, false);
	int taps = 0;
	Button(screen.Find("middle")).OnTap([&] { ++taps; });
	Show({"Here"}, "middle");
	Advance(0.5);
	Tap();
	// The tap is handed on after the tooltip has closed, not at the moment of the tap.
	EXPECT_EQ(taps, 0);
	Advance(0.3);
	EXPECT_EQ(taps, 1);
}

TEST_F(Tooltip, StaysOnTheScreenBesideItsControl)
{
	const std::string words = "So many words that they fill more than a single line of the bubble and wrap";
	for (const char* control : {"middle", "corner", "top"})
		for (const LayoutType layout : {LayoutType::None, LayoutType::Down, LayoutType::Up})
		{
			// Each round replaces the open tooltip without closing it, so nothing of the last
			// place may remain.
			Show({"Title", words}, control, layout);
			Advance(0.5);
			// Corner 0 is the lower left and corner 2 the upper right. The bubble has to lie
			// wholly below or wholly above its control, even where the wanted side has no room.
			const auto corners = bubble.WorldCorners();
			const auto of = screen.Find(control).WorldCorners();
			EXPECT_GE(corners[0].x, 0);
			EXPECT_LE(corners[2].x, 1080);
			EXPECT_GE(corners[0].y, 0);
			EXPECT_LE(corners[2].y, 1920);
			EXPECT_TRUE(corners[2].y < of[0].y || corners[0].y > of[2].y) << "it covers " << control;
		}
	Show({"Up"}, "middle", LayoutType::Up);
	// In the middle of the screen there is room on both sides, so the wanted side must be kept.
	EXPECT_GT(bubble.WorldPosition().y, screen.Find("middle").WorldPosition().y);
}
