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

// A desktop takes the part of an Android phone, so that the phone's code runs there as well.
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
// By the game alone.
int UsedMemoryInMegabytes();
// Of the player's settings, in English.
std::string RegionName();

// The numbers and the names are sent to servers.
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

// Answered without traffic. Unless the device surely has no network, it counts as reachable.
bool IsNetworkReachable();
// Fixes the answer: true for a back end on this very device, any for a test.
void SetNetworkReachable(std::optional<bool> reachable);

struct Network_Interface
{
	std::string name = {};
	std::string description = {};
	bool isUp = false;
	// Leads to this device itself, or through another interface.
	bool isLoopback = false;
	bool isTunnel = false;
	// Bits per second, when the system tells.
	std::optional<std::int64_t> speed = {};
	// The physical address, as in "00:1B:44:11:3A:B7"; empty when there is none.
	std::string address = {};
};
std::vector<Network_Interface> NetworkInterfaces();

// What the game has of the screen, in pixels from its bottom left. The safe area is free of notches and rounded
// corners.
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

// The chance that all features share. Whole numbers stay below the upper bound, unless both bounds are equal;
// fractions may reach both bounds.
int Random(int from, int below);
float Random(float from, float to);
// For tests that need the same chance every time.
void SeedRandom(std::uint64_t seed);
}
