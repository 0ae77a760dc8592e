#pragma once

#include "platform/scene/geometry.h"

#include <cstdint>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

// The phone or the desktop that the game runs on, and what lies outside the game.
namespace device
{
// The app.
std::string AppVersion();
std::string PackageName();
bool IsFocused();
// Runs the quitting hooks, then ends the program.
void Quit();

// A desktop counts as an Android phone, so that the phone's code runs there as well.
enum class Platform
{
	other,
	android,
	iphone
};
Platform GetPlatform();
std::string PlatformName();

// Always the same for one device, never empty.
std::string Id();
std::string Name();
std::string Model();
std::string OperatingSystem();
int MemoryInMegabytes();
// The memory that the game itself uses.
int UsedMemoryInMegabytes();
// The region in the system's settings, in English.
std::string RegionName();

// Both the numbers and the names are sent to servers, so neither may change.
enum class Language
{
	Afrikaans,
	Arabic,
	Basque,
	Belarusian,
	Bulgarian,
	Catalan,
	Chinese,
	Czech,
	Danish,
	Dutch,
	English,
	Estonian,
	Faroese,
	Finnish,
	French,
	German,
	Greek,
	Hebrew,
	Hungarian,
	Icelandic,
	Indonesian,
	Italian,
	Japanese,
	Korean,
	Latvian,
	Lithuanian,
	Norwegian,
	Polish,
	Portuguese,
	Romanian,
	Russian,
	SerboCroatian,
	Slovak,
	Slovenian,
	Spanish,
	Swedish,
	Thai,
	Turkish,
	Ukrainian,
	Vietnamese,
	ChineseSimplified,
	ChineseTraditional,
	Unknown
};
Language SystemLanguage();
// The language of a locale as in "pt_BR".
Language LanguageOf(std::string_view locale);

// Answers without network traffic. Returns false only when there is certainly no network.
bool IsNetworkReachable();
// Fixes the answer of IsNetworkReachable: to true when the back end runs on this very device, to either value in tests.
void SetNetworkReachable(std::optional<bool> reachable);

struct Network_Interface
{
	std::string name = {};
	std::string description = {};
	bool isUp = false;
	bool isLoopback = false;
	bool isTunnel = false;
	// Bits per second, if the system knows.
	std::optional<std::int64_t> speed = {};
	// The physical address, as in "00:1B:44:11:3A:B7"; empty when there is none.
	std::string address = {};
};
std::vector<Network_Interface> NetworkInterfaces();

// The part of the screen that the game has, in pixels from its bottom left. The safe area is free of notches and
// rounded corners.
Vec2 ScreenSize();
Rect SafeArea();
void SetSafeArea(const std::optional<Rect>& area);

// Opens a web, mail or store address outside the game; others are refused. Nobody learns whether it worked.
void OpenAddress(std::string_view address);
// The last one that was opened, for tests.
std::string OpenedAddress();
void OpenStorePage();
void CopyToClipboard(std::string_view text);

// 36 characters: lower-case hexadecimal digits as 8-4-4-4-12.
std::string NewGuid();

// The random numbers that all features share. Integers stay below the upper bound, unless both bounds are equal; floats
// may reach both bounds.
int Random(int from, int below);
float Random(float from, float to);
// For tests that need the same random numbers every time.
void SeedRandom(std::uint64_t seed);
}
