#pragma once

#include "platform/scene/scratch_image.h"
#include "platform/scene/touch.h"
#include "platform/scene/tween.h"
#include "platform/scene/view.h"

// A point of a stroke, and when the finger was there, in seconds.
struct CustomVector3
{
	float x = 0;
	float y = 0;
	float z = 0;

	static void Fields(auto&& field, auto& record)
	{
		field("x", record.x);
		field("y", record.y);
		field("z", record.z);
	}
};

// A cover that the player rubs away with the finger, as on a scratch card. Once he has seen enough of what lies below,
// the rest dissolves by itself. It lies on the Scratch_Image that is the cover.
class Surface_Scratch : public Component, public Drag_Handler
{
public:
	using Event = std::vector<std::function<void()>>;
	Event onScratchStarted;
	Event onScratchEnded;
	Event onDissolveStarted;
	Event onDissolveEnded;

	// The cover. Touches reach what lies below once it no longer blocks them.
	Scratch_Image image;
	// The last stroke, as JSON.
	std::string result;

	// Covers everything again. A dissolve that is under way is completed at once, and onDissolveEnded is called.
	void ResetSurface();
	// Replays a recorded stroke, timeMultiplier times as slowly, and dissolves the rest. The points run from -1 to 1
	// across the image.
	void ReplayScratchSequence(const std::vector<CustomVector3>& sequence, float timeMultiplier);

	void Parts(View_Parts& parts) override;
	void Created() override;
	bool DragBegan(const Touch& touch) override;
	void Dragged(const Touch& touch) override;
	void DragEnded(const Touch& touch) override;

private:
	void OnScratch(Vec2 relativePoint);
	// Rubs around a point, which counts from the lower left corner of the image.
	void Rub(Vec2 position);
	float GetScratchedPercent() const;
	void Dissolve();
	void SetDissolveLevel(float level);

	float brushSize = 150;
	float dissolveTime = 0.5f;
	// The part of the brush that erases fully.
	float edgeHardness = 0.6f;
	float scratchPercentForAutoDissolve = 0.7f;

	// Cells of the size of the brush, row by row from below. They are counted instead of pixels.
	std::vector<bool> _isScratched;
	int columns = 0;
	// The finger's last position in this stroke.
	std::optional<Vec2> _previousPosition;
	float _dissolveLevel = 0;
	Tween _dissolveTweener;
	Sequence _replay;
	double _recordTime = 0;
	std::vector<CustomVector3> _record;
};
