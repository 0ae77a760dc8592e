#pragma once

#include "platform/scene/tween.h"
#include "ui/window/window.h"

// A bar at the top of the screen that slides out of it and comes back. Its view calls the bar topMenu.
class Panel_Sliding_Menu : public UIWindow
{
public:
	void Parts(View_Parts& parts) override;

	// Calls back when the bar stands still, unless it was sent elsewhere meanwhile.
	void SetPanelActive(bool isActive, bool shouldTween, std::function<void()> onCompleted = {});
	bool IsActive() const { return topMenu.IsActive(); }
	// Also on its way in, but not on its way out.
	bool IsShown() const { return isShown; }
	// A window may have counters in its place for a while.
	void SetSeen(bool isSeen) const;

private:
	Node topMenu;
	Tween slide;
	bool isShown = false;
};
