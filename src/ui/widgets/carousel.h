#pragma once

#include "platform/scene/layout.h"
#include "platform/scene/scroll.h"
#include "platform/scene/ui.h"

// One dot for each page; the current page's dot stands out. A tap on a dot chooses its page.
class Page_Dots : public Component
{
public:
	void Parts(View_Parts& parts) override;

	void SetCount(int count);
	void Choose(int page) const;
	// 0 while there are no pages.
	int Chosen() const;

private:
	Node row;
	Template dot;
	std::vector<Toggle> dots;
};

// Panels side by side, of which one is visible. The player swipes to the next one or taps its dot.
class Carousel : public Component, public Resize_Handler
{
public:
	// An index outside of the row puts the panel first. The visible panel may change.
	void Add(const Node& panel, int index);
	// The panel is hidden, not destroyed.
	void Remove(const Node& panel);
	bool IsEmpty() const { return _panels.empty(); }
	int PanelsCount() const { return int(_panels.size()); }

	// Glides there unless it is asked to jump.
	void MoveToPanel(int id, bool instant);
	int targetPanelId() const { return pagination->Chosen(); }
	// The finger went down on a panel or a dot.
	std::function<void()> onUserInteractionStarted;

	void Parts(View_Parts& parts) override;
	void Created() override;
	void Update() override;
	void LateUpdate() override;
	void Resized() override { UpdateLayout(); }

private:
	void OnPanelsChanged();
	void UpdateLayout() const;
	void OnDragEnded();
	int GetCentralPanelId() const;
	// The scroll position of the target panel, from 0 to 1.
	float TargetPosition() const;

	Ref<Scroll_View> scrollRect;
	Ref<Page_Dots> pagination;
	// The gap between two panels.
	float panelsOffset = 50;
	float smoothDampTime = 0.1f;
	// In widths of the whole content per second. A faster swipe moves on to the next panel.
	float gestureThreshold = 0.25f;
	bool maxOnePanelAtATime = true;

	std::vector<Node> _panels;
	float _smoothDampVelocity = 0;
	bool _dragging = false;
	int _dragStartPanelId = 0;
};
