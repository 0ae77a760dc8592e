/*
 * Checks that the shared animation values and the loaded record are one object, so that a change
 * reaches both.
 */
#include "ui/effects/settings_animation.h"

#include "engine_test.h"

TEST_F(Engine_Test, AnimationsReadOneSetOfValues)
{
	EXPECT_EQ(Settings_Animation::Shared().textWriterSpeed, 60);
	EXPECT_EQ(Settings_Animation::Shared().timerWarningPulseCurve.At(0.5f), 1);
	LoadRecord<Settings_Animation>("animation")->textWriterSpeed = 30;
	EXPECT_EQ(Settings_Animation::Shared().textWriterSpeed, 30);
}
