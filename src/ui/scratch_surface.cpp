/*
 * Lets a finger rub an image away and dissolves the rest once enough is gone. Touches become
 * points from -1 to 1 across the image, and OnScratch rubs there, marks a coarse grid and records
 * the point with its time. The end of a drag writes that record as JSON. A replay sends its points
 * through the same OnScratch, so it rubs, counts and dissolves as a finger does.
 */
#include "ui/scratch_surface.h"

#include "platform/clock.h"
#include "platform/json.h"

#include <algorithm>
#include <cmath>

namespace
{
const Component_Class<Surface_Scratch> registered;

void Raise(const Surface_Scratch::Event& event)
{
	// Runs over a copy, so a listener may change the event's list while it is being called.
	for (const auto& listener : Surface_Scratch::Event(event))
		listener();
}
}

void Surface_Scratch::Parts(View_Parts& parts)
{
	parts.Value("brushSize", brushSize);
	parts.Value("dissolveTime", dissolveTime);
	parts.Value("edgeHardness", edgeHardness);
	parts.Value("scratchPercentForAutoDissolve", scratchPercentForAutoDissolve);
}

bool Surface_Scratch::DragBegan(const Touch& touch)
{
	// The record starts anew with each drag, so it doesn't hold earlier strokes.
	_recordTime = 0;
	_record.clear();
	Dragged(touch);
	Raise(onScratchStarted);
	return true;
}

void Surface_Scratch::Dragged(const Touch& touch)
{
	const Vec2 point = image.FromWorld(touch.canvasPosition);
	const Vec2 size = image.Size();
	const Vec2 pivot = image.Pivot();
	// In an image of 400 by 200 with its pivot in the middle, the point (100, -50) becomes (0.5,
	// -0.5).
	OnScratch({2 * (point.x / size.x + pivot.x) - 1, 2 * (point.y / size.y + pivot.y) - 1});
}

void Surface_Scratch::DragEnded(const Touch&)
{
	Raise(onScratchEnded);
	result = json::WriteRecord(_record);
}

void Surface_Scratch::OnScratch(Vec2 relativePoint)
{
	const Vec2 size = image.Size();
	// Scaled by the aspect ratio, so that a distance means the same in both directions. A finger
	// at rest rubs nothing but is still recorded, which keeps its pauses in a replay.
	const Vec2 position = {relativePoint.x * size.x / size.y, relativePoint.y};
	const Vec2 way = position - _previousPosition;
	if (std::hypot(way.x, way.y) > 0.001f)
	{
		const Vec2 fromCorner = relativePoint * 0.5f + Vec2{0.5f, 0.5f};
		image.Rub((fromCorner - image.Pivot()) * size, brushSize, edgeHardness);
		MarkAsScratched(fromCorner);
		if (_dissolveLevel == 0 && GetScratchedPercent() > scratchPercentForAutoDissolve)
			Dissolve();
	}
	_previousPosition = position;
	_record.push_back({relativePoint.x, relativePoint.y, float(_recordTime)});
	_recordTime += FrameTime();
}

void Surface_Scratch::MarkAsScratched(Vec2 partOfImage)
{
	if (_isScratched.empty())
	{
		// The cells are about as large as the brush: 400 by 200 with a brush of 30 gives 14
		// columns and 7 rows. The point (0.75, 0.25) then falls in row 1, column 10, which is cell
		// 24.
		columns = int(std::ceil(image.Size().x / brushSize));
		_isScratched.resize(std::size_t(columns) * std::size_t(std::ceil(image.Size().y / brushSize)));
	}
	if (!Rect({}, {1, 1}).Contains(partOfImage))
		return;
	const int rows = int(_isScratched.size()) / columns;
	const int row = int(partOfImage.y * float(rows));
	_isScratched[std::size_t(row * columns + int(partOfImage.x * float(columns)))] = true;
}

// A fraction, not a percentage: 49 of 98 cells give 0.5. The grid must exist, so OnScratch marks
// before it asks.
float Surface_Scratch::GetScratchedPercent() const
{
	return float(std::ranges::count(_isScratched, true)) / float(_isScratched.size());
}

void Surface_Scratch::Dissolve()
{
	_dissolveTweener = TweenTo(
		image, [this] { return _dissolveLevel; }, [this](float level) { SetDissolveLevel(level); }, 1, dissolveTime);
	_dissolveTweener.OnComplete([ended = onDissolveEnded] { Raise(ended); });
	Raise(onDissolveStarted);
}

void Surface_Scratch::SetDissolveLevel(float level)
{
	_dissolveLevel = level;
	image.SetColor(image.GetColor().WithAlpha(1 - level));
}

void Surface_Scratch::ResetSurface()
{
	image.Restore();
	_isScratched.clear();
	// The tween has to end before the level returns to 0, or it would go on fading the restored
	// image.
	_dissolveTweener.Complete();
	SetDissolveLevel(0);
}

void Surface_Scratch::ReplayScratchSequence(const std::vector<CustomVector3>& sequence, float timeMultiplier)
{
	_replay.Kill();
	if (sequence.empty())
		return;
	_replay = Sequence(image);
	// A multiplier of 2 plays a point recorded at 1.5 seconds after 3 seconds.
	for (const auto& [x, y, time] : sequence)
		_replay.InsertCall(double(time) * timeMultiplier, [this, x, y] { OnScratch({x, y}); });
	_replay.OnComplete([this] { Dissolve(); });
}
