/*
 * Checks that the API level is read from the system's name, and that notifications need level 25
 * or no level.
 */
#include "core/app/android_version.h"

#include <gtest/gtest.h>

TEST(Android_Version, IsReadFromTheSystemsName)
{
	EXPECT_EQ(AndroidSDKVersion("Android OS 10 / API-29 (QP1A)"), 29);
	EXPECT_EQ(AndroidSDKVersion("Debian"), std::nullopt);
	EXPECT_FALSE(IsLocalNotificationEnabled("Android OS 7.0 / API-24 (NRD90M)"));
	EXPECT_TRUE(IsLocalNotificationEnabled("Android OS 7.1 / API-25 (N2G47H)"));
	EXPECT_TRUE(IsLocalNotificationEnabled("Debian"));
}
