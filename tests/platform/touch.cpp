/*
 * Plays the part of a finger on the screen and checks which objects react. Buttons append their
 * names to one list when they are tapped, and a listener component logs presses and drags, so that
 * both the receiver and the order of events can be compared. Time matters too: a tap that follows
 * too soon after something else appeared under the finger is ignored, which is why the tests let
 * time pass between taps.
 */
#include "platform/scene/touch.h"

#include "engine_test.h"
#include "platform/app/phone_page.h"
#include "platform/scene/ui.h"

#include <gmock/gmock.h>

using testing::ElementsAre;
using testing::IsEmpty;

namespace
{
using Events = std::vector<std::string>;

// Logs the events that it gets.
class Listener : public Component, public Press_Handler, public Drag_Handler
{
public:
	void Pressed(const Touch&) override { events.push_back("press"); }
	void Released(const Touch&) override { events.push_back("release"); }
	bool DragBegan(const Touch&) override
	{
		// The returned value decides how the gesture goes on: after false, neither "drag" nor
		// "end" follows.
		events.push_back("begin");
		return accepts;
	}
	void Dragged(const Touch& touch) override
	{
		events.push_back("drag");
		way = way + touch.canvasMovement;
	}
	void DragEnded(const Touch&) override { events.push_back("end"); }

	Events events;
	Vec2 way;
	bool accepts = true;
};

struct Touch_Test : Engine_Test
{
	Button AddButton(const std::string& qml, const std::string& name)
	{
		const Button button(Make("Plain_Button { objectName: '" + name + "'; " + qml + " }"));
		// OnTap adds a handler and keeps earlier ones. Tests that add their own still find the
		// name in the list.
		button.OnTap([this, name] { taps.push_back(name); });
		return button;
	}
	// `point` counts from the middle of the screen.
	void TapAt(Vec2 point)
	{
		// One second is long enough for a tap to count even if the objects under it have just
		// changed.
		Advance(1);
		engine->Tap(middle + point);
	}

	const Vec2 middle{540, 960};
	Events taps;
};
}

TEST_F(Touch_Test, TapsGoToTheFrontMostObjectThatTakesThem)
{
	const Button below = AddButton("sizeDelta: '400x400'; Text { text: 'Caption' }", "below");
	TapAt({});
	EXPECT_THAT(taps, ElementsAre("below"));

	const Button above = AddButton("sizeDelta: '100x100'", "above");
	TapAt({});
	// The upper button reaches 50 from the middle and the lower one 200. So (150, 150) hits only
	// the lower one, and (250, 250) misses both and adds no name.
	TapAt({150, 150});
	TapAt({250, 250});
	EXPECT_THAT(taps, ElementsAre("below", "above", "below"));
	taps.clear();

	// A control that isn't interactable still takes the touch. One that doesn't block touches lets it through.
	above.SetInteractable(false);
	TapAt({});
	EXPECT_THAT(taps, IsEmpty());
	above.SetBlocksTouches(false);
	TapAt({});
	EXPECT_THAT(taps, ElementsAre("below"));

	// A small control reacts to taps in an area around it too.
	taps.clear();
	AddButton("sizeDelta: '20x20'; anchoredPosition: '40,500'", "beside");
	AddButton("sizeDelta: '20x20'; touchSize: '96x10'; anchoredPosition: '0,500'", "small");
	// The touch area is the larger of size and touchSize in each direction: 48 to either side, but
	// 10 up and down. So (-47, 509) hits, while (0, 511) and (-49, 500) miss. At (40, 500) the
	// areas overlap, and the button that is really drawn there wins.
	for (const Vec2 point : {Vec2{25, 500}, {-47, 509}, {40, 500}, {0, 511}, {-49, 500}})
		TapAt(point);
	EXPECT_THAT(taps, ElementsAre("small", "small", "beside"));
	taps.clear();

	// The part of a control that a parent clips can't be touched.
	const Node window = Make("Node { sizeDelta: '50x50'; clip: true }");
	// The window leaves 25 of the button visible to each side of the middle, so 100 is cut off and
	// 20 isn't.
	below.SetParent(window);
	TapAt({100, 0});
	TapAt({20, 0});
	EXPECT_THAT(taps, ElementsAre("below"));
}

TEST_F(Touch_Test, TapIsPressAndReleaseOnTheSameObject)
{
	const Button button = AddButton("sizeDelta: '400x400'", "button");
	const auto listener = button.Add<Listener>();
	listener->accepts = false;
	const auto slide = [&](Vec2 from, Vec2 to) {
		engine->Press(middle + from);
		engine->Move(middle + (from + to) * 0.5f);
		engine->Move(middle + to);
		engine->Release(middle + to);
	};
	slide({}, {100, 100});
	EXPECT_THAT(taps, ElementsAre("button"));
	// The button reaches 200 from its middle. One slide ends outside and the other begins outside,
	// so neither is a tap. The second gives the listener no press at all, hence two rounds in the
	// log for three slides.
	slide({}, {300, 300});
	slide({300, 300}, {});
	EXPECT_THAT(taps, ElementsAre("button"));
	// After a refused drag, there are no further drag events.
	EXPECT_THAT(listener->events, ElementsAre("press", "begin", "release", "press", "begin", "release"));

	// An accepted drag doesn't count as a tap.
	listener->accepts = true;
	slide({}, {100, 100});
	EXPECT_EQ(taps.size(), 1);

	listener->events.clear();
	engine->Press(middle);
	// Cancelling sends the release but counts no tap, and the real release afterwards has no
	// effect.
	engine->CancelTouch();
	engine->Release(middle);
	EXPECT_THAT(listener->events, ElementsAre("press", "release"));
	EXPECT_EQ(taps.size(), 1);
}

TEST_F(Touch_Test, DragOfTheSurfaceBelowIsNoTap)
{
	const Node surface = Make("Image { sizeDelta: '800x800' }");
	const auto listener = surface.Add<Listener>();
	const Button button = AddButton("sizeDelta: '400x400'", "button");
	// The button handles no drags, so they go up to its parent. The press stays with the button,
	// which is why the surface logs no "press".
	button.SetParent(surface);
	engine->Press(middle);
	engine->Move(middle + Vec2{4, 0});
	EXPECT_THAT(listener->events, IsEmpty());
	engine->Move(middle + Vec2{0, 30});
	engine->Move(middle + Vec2{10, 50});
	engine->Release(middle + Vec2{10, 50});
	EXPECT_THAT(listener->events, ElementsAre("begin", "drag", "drag", "end"));
	// The finger ends 10 to the right, but the first 4 were too short to begin a drag and aren't
	// made up for: 10 - 4 = 6.
	EXPECT_EQ(listener->way, (Vec2{6, 50}));
	EXPECT_THAT(taps, IsEmpty());

	listener->events.clear();
	engine->Press(middle);
	engine->Move(middle + Vec2{0, 30});
	engine->Press(middle + Vec2{500, 500});
	engine->Release(middle + Vec2{500, 500});
	EXPECT_THAT(listener->events, ElementsAre("begin", "drag", "end")) << "the other hand took over";

	listener->events.clear();
	// Without a listener that takes the drag, the same movement is a tap again.
	listener->SwitchOn(false);
	engine->Press(middle);
	engine->Move(middle + Vec2{0, 30});
	engine->Release(middle + Vec2{0, 30});
	EXPECT_THAT(listener->events, IsEmpty());
	EXPECT_THAT(taps, ElementsAre("button"));
}

TEST_F(Touch_Test, CodeCanAskAndTap)
{
	const Button button = AddButton("sizeDelta: '400x400'; Image { objectName: 'icon'; sizeDelta: '50x50' }", "button");
	const Node icon = button.Find("icon");
	EXPECT_THAT(ObjectsAt(middle), ElementsAre(icon, button));
	// The icon takes no taps itself, so the tap goes up to the button that contains it.
	EXPECT_TRUE(TapOn(icon));
	EXPECT_THAT(taps, ElementsAre("button"));
	EXPECT_FALSE(TapOn(SceneRoot()));

	EXPECT_FALSE(PressBeganInThisFrame());
	TapAt({});
	Advance(0.01);
	EXPECT_TRUE(PressBeganInThisFrame());
	EXPECT_EQ(FingerPosition(), middle);
	Advance(0.01);
	EXPECT_FALSE(PressBeganInThisFrame());
}

TEST_F(Touch_Test, ASecondTapMeansWhatLayThereBefore)
{
	const Button price = AddButton("sizeDelta: '400x400'; active: false", "price");
	const Button beside = AddButton("sizeDelta: '100x100'; anchoredPosition: '150,0'; active: false", "beside");
	const Button icon = AddButton("sizeDelta: '400x400'", "icon");
	icon.OnTap([&] {
		icon.SetActive(false);
		price.SetActive(true);
		beside.SetActive(true);
	});
	// The list is emptied first, so the result holds just what this one tap caused.
	const auto tapAfter = [&](double seconds, Vec2 point = {}) {
		taps.clear();
		Advance(seconds);
		engine->Tap(middle + point);
		return taps;
	};
	for (const double pause : {0.2, 0.7})
	{
		price.SetActive(false);
		icon.SetActive(true);
		EXPECT_THAT(tapAfter(2), ElementsAre("icon"));
		EXPECT_THAT(tapAfter(pause), IsEmpty());
		EXPECT_THAT(tapAfter(0.8), ElementsAre("price")) << "he has had time to see it";
		EXPECT_THAT(tapAfter(0.1), ElementsAre("price")) << "as often as he likes";
	}
	price.SetActive(false);
	beside.SetActive(false);
	icon.SetActive(true);
	EXPECT_THAT(tapAfter(2), ElementsAre("icon"));
	EXPECT_THAT(tapAfter(0.35, {150, 0}), IsEmpty()) << "he meant what lay there before";
	EXPECT_THAT(tapAfter(0.1, {150, 0}), ElementsAre("beside")) << "he has looked where it is";

	price.SetActive(false);
	icon.SetActive(true);
	EXPECT_THAT(tapAfter(2), ElementsAre("icon"));
	int ignored = 0;
	// Taps at 0.3, 0.6, 0.9 and 1.2 seconds after the change are ignored; the fifth, at 1.5, gets
	// through.
	while (tapAfter(0.3).empty())
		++ignored;
	EXPECT_EQ(ignored, 4) << "whoever goes on tapping isn't kept out";

	price.SetActive(false);
	icon.SetActive(true);
	AddButton("sizeDelta: '400x400'; readsOn: true", "page");
	icon.OnTap([&] { icon.SetActive(false); });
	// The page was added last and covers the icon, which has to come forward to get the first tap.
	icon.MoveToFront();
	EXPECT_THAT(tapAfter(2), ElementsAre("icon"));
	EXPECT_THAT(tapAfter(0.2), ElementsAre("page")) << "nobody waits to read on";
}

TEST_F(Touch_Test, WhoComesFromAPageOfThePhoneWaitsNoLongerThanOthers)
{
	AddButton("sizeDelta: '400x400'", "below");
	for (const double pause : {0.2, 1.})
	{
		const Button page = AddButton("sizeDelta: '400x400'", "page");
		page.SetParent(PhoneRoot());
		page.OnTap([&] { page.Destroy(); });
		Advance(10);
		engine->Tap(middle);
		// The tap after 0.2 seconds is lost and the one after 1 second arrives, so two rounds give
		// one "below".
		Advance(pause);
		engine->Tap(middle);
	}
	EXPECT_THAT(taps, ElementsAre("page", "page", "below"));
}

TEST_F(Touch_Test, ButtonMayDestroyItself)
{
	const Button button = AddButton("sizeDelta: '400x400'", "button");
	button.OnTap([&] { button.Destroy(); });
	TapAt({});
	TapAt({});
	EXPECT_THAT(taps, ElementsAre("button"));
	EXPECT_FALSE(button);
}
