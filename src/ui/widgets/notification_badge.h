#pragma once

#include "platform/scene/tween.h"
#include "platform/scene/ui.h"
#include "platform/scene/view.h"

// A badge that says "there is something new", with a halo that can flash to draw the eye of a player who is there.
class Animation_Navigation_Notification : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Created() override;
	void Update() override;

	void SetActive(bool active, bool withFlashLoopAnimation);
	void SetFlashLoopAnimationActive(bool active);
	// Without a text it is a dot.
	void SetText(std::string_view shown) const { text.SetText(shown); }

private:
	Image image;
	Text text;
	Sequence _repeatSequence;
	bool flashes = false;
};
