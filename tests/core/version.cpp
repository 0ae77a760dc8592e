/*
 * Checks how a version is read from text and how two versions are ordered.
 */
#include "core/app/version.h"

#include <gtest/gtest.h>

TEST(Version, IsReadFromUpToThreeNumbers)
{
	const struct
	{
		const char* text;
		std::optional<Version> version;
	} cases[] = {
		{"1.2.3", Version{1, 2, 3}},
		{"4", Version{4, 0, 0}},
		{"2.5", Version{2, 5, 0}},
		{"1.2.3.4", Version{1, 2, 3}},
		{" +1 . 2 ", Version{1, 2, 0}},
		{"", std::nullopt},
		{"1..3", std::nullopt},
		{"1.x", std::nullopt},
		{"1.99999999999", std::nullopt},
	};
	for (const auto& [text, version] : cases)
		EXPECT_EQ(Version::FromString(text), version) << text;
}

TEST(Version, IsComparedNumberByNumber)
{
	// The second argument is the one asked about: 2.0.0 is at least 1.5.0, though its middle
	// number is smaller.
	EXPECT_TRUE(Version::IsGreaterThanOrEqual({1, 5, 0}, {2, 0, 0}));
	// 4 against 5 decides, so the larger last number 20 no longer counts.
	EXPECT_FALSE(Version::IsGreaterThanOrEqual({1, 5, 9}, {1, 4, 20}));
	EXPECT_TRUE(Version::IsGreaterThanOrEqual({1, 2, 0}, {1, 2, 0}));
	EXPECT_FALSE(Version::IsGreaterThan({1, 2, 0}, {1, 2, 0}));
	EXPECT_EQ(Version::Default.ToString(), "1.0.0");
	EXPECT_EQ(Version().ToString(), "0.0.0") << "a record that names no version has none";
}
