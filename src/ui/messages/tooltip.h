#pragma once

#include "platform/scene/ui.h"
#include "ui/window/window.h"
#include "ui/window/window_stack.h"

// A small pop-up beside a control. The next tap anywhere closes it, so it isn't on the window stack.
class UITooltip : public UIWindow
{
public:
	void Parts(View_Parts& parts) override;

	void ShowTooltip(const Node& rectTransform);
	// Ignores further taps at once, and hides the tooltip after fadeTime.
	virtual void OnPointerClick();

protected:
	static constexpr double fadeTime = 0.2;

	// Gets the control's position and size.
	Node tooltipRoot;

private:
	// Catches the tap that closes the tooltip.
	Node background;
	// Whether that tap also reaches what lies below.
	bool passClickEventFurther = false;
};

template <std::derived_from<UITooltip> T>
class Mediator_UI_Tooltip : public Mediator
{
public:
	Mediator_UI_Tooltip(T& tooltip, std::string name, Facade& facade)
		: Mediator(std::move(name), facade), Tooltip(&tooltip)
	{
		// The control may have gone with its window.
		Hear(Proxy_Current_Closable_Window_Stack::Window_ClosableStackChanged,
			[this] { Tooltip->GetNode().SetActive(false); });
	}

protected:
	const Ref<T> Tooltip;
};

enum class LayoutType
{
	// Below, without an arrow.
	None = -1,
	Down,
	Up
};

// The body of ShowTextPopupTooltip.
struct VO_Text_Tooltip
{
	// A line that begins with "#" is a key.
	std::vector<std::string> texts;
	Node rectTransform;
	LayoutType layout = LayoutType::Down;
};

class Mediator_Text_Tooltip_Panel;

// A bubble with a few lines of text.
class Panel_Text_Tooltip : public Mediated_View<Panel_Text_Tooltip, Mediator_Text_Tooltip_Panel, UITooltip>
{
public:
	void Parts(View_Parts& parts) override;

	void SetText(const std::vector<std::string>& texts) const;
	// Shows the bubble on the other side when there is no room on the wanted one.
	void ShowTooltip(const Node& rectTransform, LayoutType layoutType);
	void OnPointerClick() override;

private:
	bool HasRoom(LayoutType side) const;
	void PlaceBubble(LayoutType side) const;

	std::vector<Text> tooltipText;
	// The tip, from which arrow and bubble grow.
	Node tooltipBackground;
	Node arrow;
	Node bubble;
};

class Mediator_Text_Tooltip_Panel : public Mediator_UI_Tooltip<Panel_Text_Tooltip>
{
public:
	static constexpr char Name[] = "Mediator_Text_Tooltip_Panel";
	static constexpr Window_Source source{"UITooltipText"};
	static constexpr Topic<VO_Text_Tooltip> ShowTextPopupTooltip{"ShowTextPopupTooltip"};

	Mediator_Text_Tooltip_Panel(Panel_Text_Tooltip& textTooltip, Facade& facade);

private:
	// Shows nothing when one of the texts is empty.
	void Show(const VO_Text_Tooltip& tooltip) const;
};
