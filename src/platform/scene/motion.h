#pragma once

#include "platform/scene/scene.h"

// A time line that a view declares under a name, for what a designer draws and the game only starts: a reward box that
// opens, the glow of a wheel. It follows game time and ends with its view.
//   Motion {
//   	objectName: "open"
//   	SequentialAnimation {
//   		NumberAnimation { target: lid; property: "rotation"; from: 0; to: 70; duration: 300 }
//   		NumberAnimation { target: light; property: "opacity"; from: 0; to: 1; duration: 200 }
//   	}
//   }
class Motion : public Node
{
public:
	Motion() = default;
	explicit Motion(const Node& node);

	// From the first frame.
	void Play() const;
	// Where it stands, and at the first frame.
	void Stop() const;
	void Rewind() const;
	bool IsPlaying() const;
	// 1 is the speed of the view; from 0 to 10.
	float Speed() const;
	void SetSpeed(float speed) const;
	// From 0 to 1, and 1 once it has ended.
	float Progress() const;
};
