/*
 * Turns drags into rubbed spots on the cover and estimates from a coarse grid how much is gone.
 * Touches and replays both go through OnScratch, in coordinates from -1 to 1, so a stroke doesn't
 * depend on the image's size. OnScratch fills in the way between two points, records the point,
 * and starts Dissolve once the share is large enough. ResetSurface makes the cover ready for
 * another round.
 */
#include "ui/widgets/scratch_surface.h"

#include "platform/app/clock.h"
#include "platform/data/json.h"
#include "ui/effects/interface_helpers.h"

#include <algorithm>
#include <cmath>

namespace
{
const Component_Class<Surface_Scratch> registered;

constexpr float smallestMove = 0.1f;

void Raise(const Surface_Scratch::Event& event)
{
	// Loops over a copy, so that a listener can change the event.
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

void Surface_Scratch::Created()
{
	image = Scratch_Image(GetNode());
	image.SetBrush(brushSize, edgeHardness);
}

bool Surface_Scratch::DragBegan(const Touch& touch)
{
	_previousPosition.reset();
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
	// The pivot moves the origin to the lower left corner: in a width of 400 with a pivot of 0.5,
	// x = 100 gives 2 * (0.25 + 0.5) - 1 = 0.5.
	OnScratch({2 * (point.x / size.x + pivot.x) - 1, 2 * (point.y / size.y + pivot.y) - 1});
}

void Surface_Scratch::DragEnded(const Touch&)
{
	Raise(onScratchEnded);
	result = json::WriteRecord(_record);
}

void Surface_Scratch::OnScratch(Vec2 relativePoint)
{
	const Vec2 position = (relativePoint + Vec2{1, 1}) * 0.5f * image.Size();
	const Vec2 from = _previousPosition.value_or(position);
	const float way = std::hypot(position.x - from.x, position.y - from.y);
	if (!_previousPosition || way > smallestMove)
	{
		// A fast finger leaves no gaps.
		const int steps = std::max(1, int(std::ceil(way / brushSize * 8)));
		// Rubs lie at most an eighth of the brush apart: a way of 300 with a brush of 150 takes
		// 16. Step 0 is left out, since the last call rubbed there.
		for (int step = 1; step <= steps; ++step)
			Rub(Mix(from, position, float(step) / float(steps)));
		if (GetScratchedPercent() > scratchPercentForAutoDissolve)
			Dissolve();
	}
	_previousPosition = position;
	_record.push_back({relativePoint.x, relativePoint.y, float(_recordTime)});
	_recordTime += FrameTime();
}

void Surface_Scratch::Rub(Vec2 position)
{
	const Vec2 size = image.Size();
	image.Rub(position - image.Pivot() * size);
	if (_isScratched.empty())
	{
		// An image of 600 by 400 with a brush of 150 has 4 columns and 3 rows. With a limit of
		// 0.7, 9 of these 12 cells must be touched.
		columns = int(std::ceil(size.x / brushSize));
		_isScratched.resize(std::size_t(columns) * std::size_t(std::ceil(size.y / brushSize)));
	}
	if (!Rect({}, size).Contains(position))
		return;
	const int rows = int(_isScratched.size()) / columns;
	const int column = int(position.x / size.x * float(columns));
	const int row = int(position.y / size.y * float(rows));
	_isScratched[std::size_t(row * columns + column)] = true;
}

float Surface_Scratch::GetScratchedPercent() const
{
	// A share from 0 to 1. Rub must have made the grid before.
	return float(std::ranges::count(_isScratched, true)) / float(_isScratched.size());
}

void Surface_Scratch::Dissolve()
{
	// Further rubs past the limit come here again and must not start a second dissolve.
	if (_dissolveTweener)
		return;
	_dissolveTweener = TweenTo(
		image, [this] { return _dissolveLevel; }, [this](float level) { SetDissolveLevel(level); }, 1, dissolveTime);
	// Holds the listeners as they are now; one added during the dissolve isn't called for it.
	_dissolveTweener.OnComplete([ended = onDissolveEnded] { Raise(ended); });
	Raise(onDissolveStarted);
}

void Surface_Scratch::SetDissolveLevel(float level)
{
	_dissolveLevel = level;
	SetAlpha(image, 1 - level);
}

void Surface_Scratch::ResetSurface()
{
	image.Restore();
	_isScratched.clear();
	// Completed before the level is set to 0, because completing moves the level to 1.
	_dissolveTweener.Complete();
	_dissolveTweener = {};
	SetDissolveLevel(0);
}

void Surface_Scratch::ReplayScratchSequence(const std::vector<CustomVector3>& sequence, float timeMultiplier)
{
	_replay.Kill();
	// The first point must not be joined to the end of an earlier stroke.
	_previousPosition.reset();
	if (sequence.empty())
		return;
	_replay = Sequence(image);
	for (const auto& [x, y, time] : sequence)
		_replay.InsertCall(double(time) * timeMultiplier, [this, x, y] { OnScratch({x, y}); });
	_replay.OnComplete([this] { Dissolve(); });
}
