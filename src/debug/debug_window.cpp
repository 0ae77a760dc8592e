/*
 * Shows the debug controls in a window that stops the game. The button panel opens it, and Show()
 * fills one foldable section for each entry of Debug_Controls::All(). A section creates its rows
 * from templates, and their handlers call straight into the controls. HoldGame() ties the time
 * scale to the visibility of the button, so whatever holds the game must also release it.
 */
#include "debug/debug_window.h"

#include "platform/app/clock.h"
#include "platform/scene/layout.h"
#include "platform/scene/tween.h"
#include "ui/widgets/dropdown.h"
#include "ui/widgets/list_rows.h"
#include "ui/widgets/text_widgets.h"

static const Component_Class<Panel_Debug_Button> buttonClass;
static const Component_Class<Panel_Collapsable_Debug> sectionClass;
static const Window_Class<Window_Debug_Settings, Mediator_Debug_Settings_Window> registered;

namespace
{
Performance_Monitor& GetMonitor(const Facade& facade)
{
	return Get<Mediator_Debug_Button_Panel>(facade).Monitor();
}

const Debug_Switch frameRate(
	"Screen", "Frames a second", [](const Facade& facade) { return GetMonitor(facade).ShowsFrameRate(); },
	[](Facade& facade, bool isOn) { GetMonitor(facade).ShowFrameRate(isOn); });
const Debug_Switch memory(
	"Screen", "Memory", [](const Facade& facade) { return GetMonitor(facade).ShowsMemory(); },
	[](Facade& facade, bool isOn) { GetMonitor(facade).ShowMemory(isOn); });
}

void Panel_Debug_Button::Parts(View_Parts& parts)
{
	UIWindow::Parts(parts);
	parts("button", button);
	parts("monitor", monitor);
	parts.Call("Open", [] {
		// While the game still starts, there are no windows.
		if (auto& facade = Facade::GetInstance(); Find<Proxy_Current_Closable_Window_Stack>(facade))
			OpenWindow<Mediator_Debug_Settings_Window>(facade);
	});
}

void Window_Debug_Settings::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("sections", sections);
	parts("section", section);
}

void Mediator_Debug_Settings_Window::Show()
{
	ShowRows<Panel_Collapsable_Debug>(_window->sections, _window->section, Debug_Controls::All(),
		[](auto& row, const auto& entry) { row.Fill(entry.first, entry.second); });
	HoldGame(true);
	Open();
}

void Mediator_Debug_Settings_Window::Close(std::function<void()> onComplete)
{
	// Releases the game first, so that onComplete, which may start a chapter, doesn't begin with
	// the time scale at 0.
	HoldGame(false);
	Screen_Mediator::Close(std::move(onComplete));
}

void Mediator_Debug_Settings_Window::OnRemove()
{
	// Covers a removal without Close(), which would leave the game stopped and the button hidden.
	HoldGame(false);
	Screen_Mediator::OnRemove();
}

void Mediator_Debug_Settings_Window::HoldGame(bool holds)
{
	// Releasing sets 1, not the earlier speed. If a story goes on by itself, Mediator_Debug raises
	// it again at its next tick.
	SetTimeScale(holds ? 0 : 1);
	if (auto* panel = Find<Mediator_Debug_Button_Panel>(facade))
		panel->SetButtonActive(!holds);
}

void Panel_Collapsable_Debug::Parts(View_Parts& parts)
{
	parts("title", title);
	parts("arrow", arrow);
	parts("content", content);
	parts("buttons", buttons);
	parts("textTemplate", textTemplate);
	parts("buttonTemplate", buttonTemplate);
	parts("switchTemplate", switchTemplate);
	parts("choiceTemplate", choiceTemplate);
	parts.Call("Toggle", [this] { Toggle(); });
}

void Panel_Collapsable_Debug::Fill(const std::string& name, const Debug_Controls& newControls)
{
	// Only the address is kept, and the handlers below hold references to single controls. So the
	// entry must outlive this section and must not move.
	controls = &newControls;
	title.SetText(name);
	// Creates the rows without text. Update() fills them by the same index.
	for (std::size_t i = 0; i < controls->texts.size(); ++i)
		texts.emplace_back(Instantiate(textTemplate, content));
	buttons.SetActive(!controls->buttons.empty());
	buttons.MoveToFront();
	for (const auto& control : controls->buttons)
		AddButton(control);
	for (const auto& control : controls->switches)
		AddSwitch(control);
	for (const auto& control : controls->choices)
		AddChoice(control);
	Update();
}

void Panel_Collapsable_Debug::Update()
{
	// Asks for each text anew, so the values stay current. Before Fill() there are no rows, and
	// the null controls pointer is not used.
	for (std::size_t i = 0; i < texts.size(); ++i)
		texts[i].SetText(controls->texts[i](facade));
}

void Panel_Collapsable_Debug::AddButton(const Debug_Controls::Button& control) const
{
	const TextButton button(Instantiate(buttonTemplate, buttons));
	button.caption.SetText(control.text);
	button.OnTap([&control, &facade = facade] {
		if (!control.leavesTools)
			return control.press(facade);
		// The control is pressed only once the window has closed. Other controls act while the
		// window is open and the game stands still.
		Get<Mediator_Debug_Settings_Window>(facade).Close([&control, &facade] { control.press(facade); });
	});
}

void Panel_Collapsable_Debug::AddSwitch(const Debug_Controls::Switch& control) const
{
	const Node row = Instantiate(switchTemplate, content);
	row.GetDown<Text>(true).SetText(control.text);
	const ::Toggle toggle(row.Find("toggle"));
	// Set before the handler is attached, so that showing the state doesn't turn the control.
	toggle.SetOn(control.isOn(facade));
	toggle.OnChange([&control, &facade = facade](bool isOn) { control.turn(facade, isOn); });
}

void Panel_Collapsable_Debug::AddChoice(const Debug_Controls::Choice& control) const
{
	const auto dropdown = Instantiate(choiceTemplate, content).Get<Dropdown>();
	// The options come first, because the selected index refers to them. The handler comes last,
	// so that filling the list doesn't apply a choice.
	dropdown->SetOptions(control.options(facade));
	dropdown->Select(control.chosen());
	dropdown->OnChange([&control, &facade = facade](int chosen) { control.choose(facade, chosen); });
}

void Panel_Collapsable_Debug::Toggle()
{
	const Node section = GetNode();
	// The content keeps its height while it is out of sight.
	if (fullHeight == 0)
		fullHeight = section.Size().y;
	isExpanded = !isExpanded;
	// Folding takes off the content and one spacing: a full height of 300 with content of 240 and
	// a spacing of 10 leaves 50 for the title.
	const float height = isExpanded ? fullHeight : fullHeight - content.Size().y - Layout(section).Spacing();
	// The open window holds the time scale at 0, so scaled animations would stand still.
	TurnTo(arrow, isExpanded ? 0 : 180, 0.1).Unscaled();
	FadeTo(content, isExpanded ? 1 : 0, 0.1).Unscaled();
	TweenTo(section, &Node::SizeDelta, &Node::SetSizeDelta, &Vec2::y, height, 0.3).Unscaled();
	// Folded content is only transparent, and its controls would otherwise still take taps.
	content.SetBlocksTouches(isExpanded);
}
