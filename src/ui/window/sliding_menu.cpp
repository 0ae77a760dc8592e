/*
 * Moves a top bar between its place and a spot 260 units higher, at once or with a tween.
 * SetPanelActive records the new state and the blocking of touches immediately, whichever way the
 * bar gets there.
 */
#include "ui/window/sliding_menu.h"

namespace
{
constexpr Vec2 in_place{0, 0};
constexpr Vec2 above_the_screen{0, 260};
constexpr double seconds = 0.3;
}

void Panel_Sliding_Menu::Parts(View_Parts& parts)
{
	UIWindow::Parts(parts);
	parts("topMenu", topMenu);
}

void Panel_Sliding_Menu::SetPanelActive(bool isActive, bool shouldTween, std::function<void()> onCompleted)
{
	// Comes first, so that the end of an earlier slide out can't deactivate a bar that is being
	// shown again.
	slide.Kill();
	isShown = isActive;
	topMenu.SetBlocksTouches(isActive);
	if (!shouldTween)
	{
		topMenu.SetAnchoredPosition(isActive ? in_place : above_the_screen);
		topMenu.SetActive(isActive);
		GetNode().SetActive(isActive);
		if (onCompleted)
			onCompleted();
		return;
	}
	topMenu.SetAnchoredPosition(isActive ? above_the_screen : in_place);
	if (isActive)
	{
		topMenu.SetActive(true);
		GetNode().SetActive(true);
	}
	slide = MoveTo(topMenu, isActive ? in_place : above_the_screen, seconds);
	slide.OnComplete([this, isActive, onCompleted = std::move(onCompleted)] {
		// A bar that slides out stays active until here, or its way out couldn't be seen.
		topMenu.SetActive(isActive);
		if (onCompleted)
			onCompleted();
	});
}
