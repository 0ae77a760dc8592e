#pragma once

#include "platform/scene/ui.h"
#include "platform/scene/view.h"

// Shows how many frames a second the game makes and how much memory it holds: the type "Performance_Monitor" of the
// views, for development screens. Both are off at first.
class Performance_Monitor : public Component
{
public:
	void ShowFrameRate(bool show) { frameRate.SetActive(show); }
	void ShowMemory(bool show) { memory.SetActive(show); }
	bool ShowsFrameRate() const { return frameRate.IsActive(); }
	bool ShowsMemory() const { return memory.IsActive(); }

	void Parts(View_Parts& parts) override;
	void Update() override;

private:
	Text frameRate;
	Text memory;
	int frames = 0;
	double seconds = 0;
};
