#pragma once

#include "core/notification.h"
#include "platform/scene/scene.h"

#include <functional>

// Writes the text of its object letter by letter, as a character of the story speaks it. Markup takes no time, and
// letters that belong together appear together.
class TextWriter : public Component
{
public:
	// Sent when a text is written to its end, after onComplete.
	static constexpr Topic<> TypingOrMotionEnded{"TypingOrMotionEnded"};

	// Starts at the first letter.
	void EnableWriter(std::function<void()> onComplete = {});
	// Shows the whole text, without callback or notification.
	void DisableWriter();
	// Hides the text, even while it is being written; it then begins anew.
	void ForceMakeTransparent(bool forceTransparent);

	// Makes all writers 20 times as fast.
	static void SetDebugFastWrite(bool fastWrite) { _debugFastWrite = fastWrite; }

	void Parts(View_Parts& parts) override;
	void Update() override;

private:
	void Reveal(int count);

	static inline bool _debugFastWrite = false;

	std::function<void()> _onComplete;
	bool _isEnabled = false;
	bool _isForceTransparent = false;
	int _shownCount = 0;
	double _tickTimer = 0;
};
