#pragma once

#include "platform/scene/scroll.h"

// The page of a preview rests at a few stops, each with its lower edge at the foot of the window. Wherever the finger
// lets go of it, it glides to the nearest one. An arrow shows the way to the next stop and leads there.
class Rect_Book_Preview_Scroll : public Scroll_View
{
public:
	void Parts(View_Parts& parts) override;
	void LateUpdate() override;
	void DragEnded(const Touch& touch) override;
	void Wheeled(const Touch& touch) override;

	// Without an animation.
	void SnapToFirst();
	void SetScrollPositionToFirst() { SetLastStopIndex(0); }
	void SetScrollPositionToLast() { SetLastStopIndex(int(stops.size()) - 1); }
	// Goes to the next stop, or from the last one to the one before.
	void OnArrowButtonPressed();

private:
	void SetLastStopIndex(int index);
	int NearestStop() const;
	// Where the content stands at this stop.
	float GetSnapY(const Node& stop) const;

	std::vector<Node> stops;
	Node arrowButton;
	int _lastStopIndex = 0;
	float _yVelocity = 0;
};
