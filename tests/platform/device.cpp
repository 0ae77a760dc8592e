/*
 * Checks what the game learns from the device and asks of it: language, random numbers, ids,
 * opened addresses and the part of the screen that is free of notches. The last two tests need an
 * engine, the others call the device functions directly.
 */
#include "platform/app/device.h"

#include "engine_test.h"
#include "platform/data/enum_name.h"
#include "platform/scene/canvas.h"

#include <set>

TEST(Device, LanguagesHaveTheNumbersAndNamesOfTheServers)
{
	// Numbers and names are both written out, so that moving or renaming a language in the
	// enumeration fails here. Chinese is told apart by its country, and a language without an
	// entry becomes Unknown.
	const struct
	{
		const char* locale;
		int number;
		const char* name;
	} cases[] = {
		{"en_GB", 10, "English"},
		{"pt_BR", 28, "Portuguese"},
		{"nb_NO", 26, "Norwegian"},
		{"hr_HR", 31, "SerboCroatian"},
		{"zh_CN", 40, "ChineseSimplified"},
		{"zh_TW", 41, "ChineseTraditional"},
		{"sw_KE", 42, "Unknown"},
	};
	for (const auto& [locale, number, name] : cases)
	{
		EXPECT_EQ(int(device::LanguageOf(locale)), number) << locale;
		EXPECT_EQ(EnumName(device::LanguageOf(locale)), name);
	}
}

TEST(Device, ChanceStaysInItsBounds)
{
	device::SeedRandom(7);
	std::set<int> numbers;
	for (int i = 0; i < 200; ++i)
	{
		numbers.insert(device::Random(-1, 2));
		const float fraction = device::Random(0.5f, 0.75f);
		EXPECT_TRUE(fraction >= 0.5f && fraction <= 0.75f);
	}
	// For whole numbers the upper bound is left out, unless both bounds are equal.
	EXPECT_EQ(numbers, (std::set{-1, 0, 1}));
	EXPECT_EQ(device::Random(4, 4), 4);
}

TEST(Device, IdentifiesItself)
{
	EXPECT_EQ(device::Id().size(), 32u);
	EXPECT_EQ(device::Id(), device::Id());
	const std::string guid = device::NewGuid();
	EXPECT_EQ(guid.size(), 36u);
	EXPECT_EQ(guid.find_first_not_of("0123456789abcdef-"), guid.npos);
	EXPECT_NE(guid, device::NewGuid());
	EXPECT_GT(device::MemoryInMegabytes(), 100);
}

TEST_F(Engine_Test, OnlyAddressesOfTheOutsideAreOpened)
{
	device::OpenAddress("https://example.org/a?b=c");
	for (const char* address : {"file:///etc/passwd", "/bin/sh", "javascript:alert(1)", ""})
		device::OpenAddress(address);
	// The four refused addresses each leave a problem in the log and don't replace the one opened
	// before.
	EXPECT_EQ(device::OpenedAddress(), "https://example.org/a?b=c");
	EXPECT_EQ(TakeProblems().size(), 4u);
	device::OpenStorePage();
	EXPECT_EQ(device::OpenedAddress(), "market://details?id=" + device::PackageName());
}

TEST_F(Engine_Test, TheCanvasKeepsClearOfNotches)
{
	// The old engine must be gone before the new one is built; a plain assignment would build the
	// new one first.
	engine.reset();
	engine = std::make_unique<Engine>(Engine::Settings{.size = {1125, 2436}, .dataFolder = folder});
	const Canvas canvas(SceneRoot());
	EXPECT_FLOAT_EQ(canvas.Size().x, 1080);
	// 1125 pixels become 1080 units, a factor of 0.96, and 2436 * 0.96 = 2338.56.
	EXPECT_NEAR(canvas.ReferenceHeight(), 2338.56, 0.01);
	EXPECT_EQ(canvas.TopInset(), 0);
	device::SetSafeArea(Rect{{0, 34}, {1125, 2436 - 34 - 88}});
	// 34 pixels are kept free at the bottom and 88 at the top: 88 * 0.96 = 84.48.
	EXPECT_NEAR(canvas.TopInset(), 84.48, 0.01);
	// An area that makes no sense is ignored, as if there were no notch.
	device::SetSafeArea(Rect{{0, -50}, {1125, std::numeric_limits<float>::quiet_NaN()}});
	EXPECT_EQ(canvas.TopInset(), 0);
}
