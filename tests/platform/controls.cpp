/*
 * Builds controls from short view descriptions, works them by touch, by keyboard and from code,
 * and compares the events their listeners hear. The listeners append to `events`, which tests
 * clear between steps, so the order and number of calls are checked as well as the values. The
 * rules in common are that a listener hears real changes only, and hears them after the new state
 * is in place.
 */
#include "engine_test.h"
#include "platform/scene/ui.h"

#include <gmock/gmock.h>

using testing::ElementsAre;

namespace
{
struct Controls_Test : Engine_Test
{
	// The centre of a screen of 1080x1920 units, where the controls made here lie. Upwards is
	// positive, so a part at '0,-300' is touched at middle - {0, 300}.
	const Vec2 middle{540, 960};
	std::vector<std::string> events;
};
}

TEST_F(Controls_Test, ButtonCallsTheViewAndThenTheListeners)
{
	const Node view = Make("Button { objectName: 'buy'; text: 'Buy'; onClicked: text += '!'; sizeDelta: '400x100'; "
						   "Text { objectName: 'label'; "
						   "text: parent.text } }");
	const Button button(view);
	const Text label(view.Find("label"));
	button.OnTap([&] { events.push_back("first " + label.GetText()); });
	button.OnTap([&] { events.push_back("second"); });
	engine->Tap(middle);
	EXPECT_THAT(events, ElementsAre("first Buy!", "second"));
	button.RemoveListeners();
	engine->Tap(middle);
	// RemoveListeners takes away what OnTap added. The view's own onClicked still runs and adds
	// the second \"!\".
	EXPECT_EQ(label.GetText(), "Buy!!");
	EXPECT_EQ(events.size(), 2);
}

TEST_F(Controls_Test, ToggleReportsChangesOnly)
{
	const Toggle toggle(
		Make("Toggle { property int changes: 0; onToggled: changes++; checked: true; Text { objectName: "
			 "'count'; text: parent.changes } }"));
	toggle.OnChange([&](bool on) { events.push_back(on ? "on" : "off"); });
	toggle.SetOn(true);
	EXPECT_THAT(events, ElementsAre());
	toggle.SetOn(false);
	engine->Tap(middle);
	EXPECT_THAT(events, ElementsAre("off", "on"));
	// The view counted two changes as well: neither `checked: true` nor the repeated SetOn(true)
	// counts.
	EXPECT_EQ(Text(toggle.Find("count")).GetText(), "2");
}

TEST_F(Controls_Test, GroupKeepsOneToggleOn)
{
	const Toggle_Group group(Make("Toggle_Group {}"));
	std::vector<Toggle> toggles;
	for (int i = 0; i < 3; ++i)
	{
		const Toggle toggle(Make("Plain_Toggle { sizeDelta: '100x100' }"));
		toggle.SetGroup(group);
		toggle.OnChange([&, i](bool on) {
			events.push_back(std::to_string(i) + (on ? " on" : " off") + (group.IsAnyOn() ? "" : ", none left"));
		});
		toggles.push_back(toggle);
	}
	toggles[0].SetOn(true);
	toggles[1].SetOn(true);
	// Toggle 0 hears of its end before toggle 1 hears of its start, yet \"none left\" is missing:
	// the group already has its new toggle by then.
	EXPECT_THAT(events, ElementsAre("0 on", "0 off", "1 on"));
	// The last one stays on, unless the whole group is turned off.
	toggles[1].SetOn(false);
	EXPECT_TRUE(toggles[1].IsOn());
	events.clear();
	group.SetAllOff();
	EXPECT_THAT(events, ElementsAre("1 off, none left"));
	toggles[2].SetOn(true);
	events.clear();
	toggles[2].Destroy();
	// A destroyed toggle leaves its group, so the group has none on and the next one turns nothing
	// off.
	EXPECT_FALSE(group.IsAnyOn());
	toggles[0].SetOn(true);
	EXPECT_THAT(events, ElementsAre("0 on"));

	// A callback may turn on another toggle.
	toggles[2] = Toggle(Make("Plain_Toggle {}"));
	toggles[2].SetGroup(group);
	toggles[0].OnChange([&](bool) { toggles[2].SetOn(true); });
	events.clear();
	toggles[1].SetOn(true);
	// Turning on 1 first tells 0 that it is off. Its listener turns on 2, which turns 1 off again,
	// so \"1 on\" is never reported.
	EXPECT_THAT(events, ElementsAre("0 off", "1 off"));
	EXPECT_TRUE(toggles[2].IsOn());
}

TEST_F(Controls_Test, SliderFollowsTheFinger)
{
	const Slider slider(Make("Slider { sizeDelta: '400x50' }"));
	std::vector<float> values;
	slider.OnChange([&](float value) { values.push_back(value); });
	slider.SetValue(0.5f);
	slider.SetValue(7);
	// 7 is cut to the greatest value, which is 1 until SetMax.
	EXPECT_THAT(values, ElementsAre(0.5f, 1));
	slider.SetMax(10);
	// The slider reaches from 340 to 740. A finger at 440 is at 100 / 400 of it, which gives 2.5
	// of 10; past the right end it stays at 10.
	engine->Press(middle - Vec2{100, 0});
	engine->Move(middle);
	engine->Move(middle + Vec2{900, 0});
	engine->Release(middle + Vec2{900, 0});
	EXPECT_THAT(values, ElementsAre(0.5f, 1, 2.5f, 5, 10));
	SetReadsFromRight(true);
	// 640 is 300 units from the left end but 100 from the right one, where the slider now begins.
	engine->Tap(middle + Vec2{100, 0});
	EXPECT_EQ(slider.Value(), 2.5f);
	SetReadsFromRight(false);
	slider.SetInteractable(false);
	engine->Tap(middle);
	EXPECT_EQ(slider.Value(), 2.5f);
}

TEST_F(Controls_Test, PlayerTypesIntoATextField)
{
	const Text_Field field(Make("Text_Field { placeholder: 'Your name'; limit: 5; Text_Field { objectName: 'other'; "
								"anchoredPosition: '0,-300' } }"));
	field.OnChange([&](const std::string& text) { events.push_back(text); });
	field.OnEditingEnded([&](const std::string& text) { events.push_back("ended " + text); });
	// No field has the keyboard yet, so this goes nowhere.
	engine->Type("lost");
	engine->Tap(middle);
	engine->Type("Ann");
	EXPECT_THAT(events, ElementsAre("A", "An", "Ann"));
	EXPECT_EQ(field.CaretPosition(), 3);
	events.clear();

	// Selects \"nn\", which the next letter replaces.
	field.Select(1, 3);
	engine->Type("e");
	field.SetCaretPosition(0);
	// The new line ends the editing and isn't added to the text.
	engine->Type("L-\n");
	EXPECT_THAT(events, ElementsAre("Ae", "LAe", "L-Ae", "ended L-Ae"));
	events.clear();

	// A touch elsewhere ends the editing.
	engine->Tap(middle - Vec2{0, 300});
	engine->Type("x");
	EXPECT_THAT(events, ElementsAre("ended L-Ae"));
	EXPECT_EQ(Text_Field(field.Find("other")).GetText(), "x");
	events.clear();

	// A hidden field loses the keyboard. Destroying a field causes no event.
	field.Activate();
	field.SetActive(false);
	engine->Type("x");
	EXPECT_THAT(events, ElementsAre("ended L-Ae"));
	field.SetActive(true);
	field.Activate();
	field.Destroy();
	// Still the one event from hiding the field.
	EXPECT_EQ(events.size(), 1);
}

TEST_F(Controls_Test, CodeWritesIntoATextField)
{
	const Text_Field field(Make("Text_Field { limit: 4 }"));
	// The SetText inside the listener changes the text without calling the listener again;
	// otherwise this would go on until the limit.
	field.OnChange([&](const std::string& text) {
		events.push_back(text);
		field.SetText(text + "!");
	});
	field.SetText("ab");
	// The listener has already made it \"ab!\", so nothing changes and nothing is reported.
	field.SetText("ab!");
	EXPECT_THAT(events, ElementsAre("ab"));
	// The symbol counts for more than one of the 4 places, so it is dropped whole and \"abc\" is
	// left.
	field.SetText("abc\U0001F496");
	EXPECT_THAT(events, ElementsAre("ab", "abc"));
	EXPECT_EQ(field.GetText(), "abc!");
	field.RemoveListeners();
	field.SetText("abc");
	field.SetCaretPosition(1);
	field.Activate();
	engine->Type("\U0001F496");
	EXPECT_EQ(field.GetText(), "abc") << "it would be cut in half";
	EXPECT_EQ(field.CaretPosition(), 1);
	field.SetText("a\nb");
	EXPECT_EQ(field.GetText(), "a b") << "it has one line";
	field.SetText("abc!");
	field.SetInteractable(false);
	field.Activate();
	engine->Tap(middle);
	engine->Type("x");
	EXPECT_EQ(field.GetText(), "abc!");
}

TEST_F(Controls_Test, APriceOfManyDigitsStaysOnItsButton)
{
	const Node button =
		Make("Price_Button { sizeDelta: '400x96'; price: 'IDR 1,139,000.00'; oldPrice: 'IDR 1,179,000.00' }");
	// Gives the texts time to be fitted before their corners are measured.
	Advance(0.1);
	for (const char* text : {"price", "oldPrice"})
		for (const Vec2 corner : Part(text, button).WorldCorners())
			EXPECT_LT(std::abs(corner.x - middle.x), 200) << text;
}
