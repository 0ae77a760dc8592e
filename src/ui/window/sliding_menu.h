#pragma once

#include "platform/scene/tween.h"
#include "ui/window/window.h"

// A bar at the top of the screen that slides out of it and comes back. Its view calls the bar topMenu.
class Panel_Sliding_Menu : public UIWindow
{
public:
	void Parts(View_Parts& parts) override;

	// onCompleted runs when the bar has arrived, unless this is called again first.
	void SetPanelActive(bool isActive, bool shouldTween, std::function<void()> onCompleted = {});
	bool IsActive() const { return topMenu.IsActive(); }
	// Already true while the bar slides in, already false while it slides out.
	bool IsShown() const { return isShown; }

private:
	Node topMenu;
	Tween slide;
	bool isShown = false;
};
