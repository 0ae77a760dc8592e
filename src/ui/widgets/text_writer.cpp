/*
 * Reveals a text at the speed from the settings. EnableWriter starts the count at 0, Update turns
 * the time that has passed into letters, and at the end DisableWriter shows everything. While
 * transparency is forced, Reveal holds the count at 0 and Update stands still.
 */
#include "ui/widgets/text_writer.h"

#include "core/facade.h"
#include "platform/app/clock.h"
#include "platform/scene/ui.h"
#include "platform/scene/view.h"
#include "ui/effects/settings_animation.h"

#include <limits>
#include <utility>

namespace
{
const Component_Class<TextWriter> registered;

constexpr int everything = std::numeric_limits<int>::max();
}

void TextWriter::Parts(View_Parts& parts)
{
	parts.Call("EnableWriter", [this] { EnableWriter(); });
}

void TextWriter::EnableWriter(std::function<void()> onComplete)
{
	_onComplete = std::move(onComplete);
	_tickTimer = 0;
	_isEnabled = true;
	Reveal(0);
}

void TextWriter::DisableWriter()
{
	_isEnabled = false;
	Reveal(everything);
}

void TextWriter::ForceMakeTransparent(bool forceTransparent)
{
	if (forceTransparent == _isForceTransparent)
		return;
	_isForceTransparent = forceTransparent;
	Reveal(_isEnabled ? 0 : everything);
}

void TextWriter::Update()
{
	if (!_isEnabled || _isForceTransparent)
		return;
	_tickTimer += FrameTime();
	const double speed = Settings_Animation::Shared().textWriterSpeed * (_debugFastWrite ? 20 : 1);
	const int written = int(_tickTimer * speed);
	// Keeps the time that made no whole letter. At a speed of 30, a frame of 0.05 s gives 1.5: one
	// letter is written and about 0.017 s stays for the next frame.
	_tickTimer -= written / speed;
	Reveal(_shownCount + written);
	if (_shownCount < Text(GetNode()).Length() - 1)
		return;
	// The writer is off and its callback taken out before the callback runs, so the callback may
	// start the next text with a callback of its own.
	DisableWriter();
	if (const auto onComplete = std::exchange(_onComplete, {}))
		onComplete();
	Facade::GetInstance().SendNotification(TypingOrMotionEnded);
}

void TextWriter::Reveal(int count)
{
	_shownCount = _isForceTransparent ? 0 : count;
	Text(GetNode()).Reveal(_shownCount);
}
