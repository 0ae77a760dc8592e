#pragma once

#include "platform/app/device.h"
#include "platform/data/text.h"

#include <string>
#include <string_view>
#include <vector>

// What the game knows about languages: their codes, such as "en" and "zh-chs", and who may choose which.
namespace Utility_Localization
{
inline constexpr std::string_view DefaultLanguageCode = "en";

std::string_view GetIsoCodeFromSystemLanguageOrDefault(device::Language language);
// The reverse, for ten languages whose code is in capitals, as in "FR". All others are English.
device::Language GetSystemLanguageByIsoCodeOrDefault(std::string_view code);

// The language itself when it is available, else English.
std::string GetSuitableLanguageOrDefault(std::string_view language, const std::vector<std::string>& availableLanguages);

// The language's rules for letters and numbers, or the invariant ones for an unknown language.
Culture GetCultureInfoOrInvariant(std::string_view language);

// Arabic and Thai are only for players whose phone speaks them, and these players have no other choice.
bool AreLanguagesAvailableToSwitchingToEachOther(std::string_view language1, std::string_view language2);

// Whether players who read in the language of their phone are told that they can choose another one.
bool IsLanguagePreferredToChange(std::string_view currentLanguage);

// Whether bold and italics are hard to read.
bool IsLanguageForReplaceFontStyle(std::string_view language);
bool IsLanguageRtl(std::string_view language);
}
