#pragma once

#include "platform/net/assets.h"

// How windows open and close. Times are seconds.
struct Settings_Settings_Window
{
	static const Settings_Settings_Window& Shared() { return *LoadRecord<Settings_Settings_Window>("window"); }

	// The panel that asks for a rating unfolds from this height.
	float startScaleY = 0;
	// What darkens the screen behind a window.
	float shadingAlpha = 0.4f;
	float shadingDuration = 0.2f;
	float fadeDuration = 0.3f;
	// A button that comes in after the rest, and where it begins to rise into its place.
	float fadeButtonDoneDelay = 0.35f;
	float fadeButtonDoneDuration = 0.4f;
	float fadeInButtonPositionY = -70;
	float fadeOutDelay = 0.3f;
	float swichDuration = 0.2f;

	static void Fields(auto&& field, auto& record)
	{
		field("startScaleY", record.startScaleY);
		field("shadingAlpha", record.shadingAlpha);
		field("shadingDuration", record.shadingDuration);
		field("fadeDuration", record.fadeDuration);
		field("fadeButtonDoneDelay", record.fadeButtonDoneDelay);
		field("fadeButtonDoneDuration", record.fadeButtonDoneDuration);
		field("fadeInButtonPositionY", record.fadeInButtonPositionY);
		field("fadeOutDelay", record.fadeOutDelay);
		field("swichDuration", record.swichDuration);
	}
};
