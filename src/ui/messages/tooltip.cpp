/*
 * Shows a small text bubble below or above a control and closes it on the next tap. A message on
 * ShowTextPopupTooltip reaches the mediator, which sets the texts before it shows the bubble,
 * since the placement depends on how large the texts make it. tooltipRoot takes over the control's
 * rectangle, and the room and the position are worked out from that. Opening again cancels a
 * closing that is still under way.
 */
#include "ui/messages/tooltip.h"

#include "assets/localization.h"
#include "platform/app/async.h"
#include "platform/scene/layout.h"
#include "platform/scene/touch.h"
#include "platform/scene/tween.h"
#include "platform/scene/view.h"
#include "ui/effects/interface_helpers.h"

#include <algorithm>

namespace
{
const Window_Class<Panel_Text_Tooltip, Mediator_Text_Tooltip_Panel> registered;

constexpr double scaleTime = 0.3;
// From the control to the tip, and from the tip to the bubble.
constexpr float gap = 6;
constexpr float tip_height = 20;
// What stays free at the edges of the screen, and between the tip and the corners of the bubble.
constexpr float screen_margin = 24;
constexpr float corner = 50;
}

void UITooltip::Parts(View_Parts& parts)
{
	UIWindow::Parts(parts);
	parts("background", background);
	parts("tooltipRoot", tooltipRoot);
	parts.Value("passClickEventFurther", passClickEventFurther);
	parts.Call("OnPointerClick", [this] { OnPointerClick(); });
}

void UITooltip::ShowTooltip(const Node& rectTransform)
{
	// A tap may have scheduled the hiding just before. Without this, that call would close the
	// tooltip that opens now.
	CancelCalls(*this);
	GetNode().SetActive(true);
	GetNode().MoveToFront();
	// Corners 0 and 2 lie opposite each other: (100, 200) and (180, 240) give the centre (140,
	// 220) and the size 80 by 40.
	const auto corners = rectTransform.WorldCorners();
	tooltipRoot.SetWorldPosition((corners[0] + corners[2]) * 0.5f);
	tooltipRoot.SetSizeDelta(corners[2] - corners[0]);
	// The touch that opened it may still be a double tap.
	background.SetInteractable(false);
	CallLater(*this, fadeTime, [this] { background.SetInteractable(true); });
}

void UITooltip::OnPointerClick()
{
	background.SetInteractable(false);
	// The delay leaves time for a closing animation. The finger's position is taken at the tap, as
	// it may be elsewhere when the call runs.
	CallLater(*this, fadeTime, [this, finger = FingerPosition()] {
		GetNode().SetActive(false);
		if (passClickEventFurther)
			PassPointerEvent(GetNode(), finger);
	});
}

void Panel_Text_Tooltip::Parts(View_Parts& parts)
{
	UITooltip::Parts(parts);
	parts("tooltipText", tooltipText);
	parts("tooltipBackground", tooltipBackground);
	parts("arrow", arrow);
	parts("bubble", bubble);
}

// Texts beyond the last field are dropped. Fields left over are switched off, or they would still
// show lines of the previous tooltip.
void Panel_Text_Tooltip::SetText(const std::vector<std::string>& texts) const
{
	auto field = tooltipText.begin();
	for (const std::string& text : texts)
		if (!text.empty() && field != tooltipText.end())
		{
			field->SetText(text.starts_with('#') ? ToLocalized(text) : text);
			field->SetActive(true);
			++field;
		}
	for (; field != tooltipText.end(); ++field)
		field->SetActive(false);
}

void Panel_Text_Tooltip::ShowTooltip(const Node& rectTransform, LayoutType layoutType)
{
	UITooltip::ShowTooltip(rectTransform);
	// The bubble must have the size of its new texts before HasRoom and PlaceBubble read it.
	LayoutNow(bubble);
	const LayoutType wanted = layoutType == LayoutType::Up ? LayoutType::Up : LayoutType::Down;
	const LayoutType other = wanted == LayoutType::Up ? LayoutType::Down : LayoutType::Up;
	// The wanted side is also kept when neither side has room.
	PlaceBubble(HasRoom(wanted) || !HasRoom(other) ? wanted : other);
	arrow.SetActive(layoutType != LayoutType::None);

	KillTweens(tooltipBackground);
	tooltipBackground.SetScale(0);
	ScaleTo(tooltipBackground, 1, scaleTime).SetEase(Ease::out_back);
}

// A bubble 150 high needs 6 + 20 + 150 + 24 = 200 units between the control and the edge of the
// screen.
bool Panel_Text_Tooltip::HasRoom(LayoutType side) const
{
	const auto control = tooltipRoot.WorldCorners();
	const float room = side == LayoutType::Down ? control[0].y : SceneRoot().Size().y - control[2].y;
	return room >= gap + tip_height + bubble.Size().y + screen_margin;
}

void Panel_Text_Tooltip::PlaceBubble(LayoutType side) const
{
	const bool isDown = side == LayoutType::Down;
	const Vec2 edge{0.5f, isDown ? 0.f : 1.f};
	tooltipBackground.SetAnchorMin(edge);
	tooltipBackground.SetAnchorMax(edge);
	tooltipBackground.SetAnchoredPosition({0, isDown ? -gap : gap});

	// The tip points to the middle of the control, and the bubble moves aside where the screen ends.
	const float tip = tooltipRoot.WorldPosition().x;
	// On a screen 1000 wide, a bubble of 300 with its tip at 900 ends at 976 and starts at 676, so
	// its pivot is 224 / 300, or about 0.75. With the tip at 60, the margin would start it at 24,
	// but the corner needs 50 units beside the tip, so it starts at 10.
	const float width = bubble.Size().x;
	const float right = std::min(tip + width / 2, SceneRoot().Size().x - screen_margin);
	const float left = std::min(std::max(right - width, screen_margin), tip - corner);
	bubble.SetPivot({(tip - left) / width, isDown ? 1.f : 0.f});
	bubble.SetAnchoredPosition({0, isDown ? -tip_height : tip_height});
	arrow.SetRotation(isDown ? 0 : 180);
}

void Panel_Text_Tooltip::OnPointerClick()
{
	// Taps count after 0.2 seconds, but the bubble grows for 0.3, so it may still be growing here.
	KillTweens(tooltipBackground);
	ScaleTo(tooltipBackground, 0, fadeTime).SetEase(Ease::in_back);
	UITooltip::OnPointerClick();
}

Mediator_Text_Tooltip_Panel::Mediator_Text_Tooltip_Panel(Panel_Text_Tooltip& textTooltip, Facade& facade)
	: Mediator_UI_Tooltip(textTooltip, Name, facade)
{
	Hear(ShowTextPopupTooltip, [this](const VO_Text_Tooltip& tooltip) { Show(tooltip); });
}

void Mediator_Text_Tooltip_Panel::Show(const VO_Text_Tooltip& tooltip) const
{
	if (std::ranges::count(tooltip.texts, ""))
		return;
	Tooltip->SetText(tooltip.texts);
	Tooltip->ShowTooltip(tooltip.rectTransform, tooltip.layout);
}
