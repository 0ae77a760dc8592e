/*
 * Answers questions about languages from fixed tables and keeps no changing state. One table turns
 * the device's language into a code by position, and a separate, smaller map goes from code to
 * device language, so the two aren't inverses of each other. The checks compare codes with short
 * lists, and the lookups fall back to English or to the invariant culture instead of failing.
 */
#include "assets/languages.h"

#include "core/lists/collection_extensions.h"
#include "core/logger.h"

#include <array>
#include <map>

namespace
{
// In the order of device::Language.
constexpr std::array<std::string_view, 43> codes = {"af", "ar", "eu", "ru", "bg", "ca", "zh", "cs", "da", "nl", "en",
	"et", "fo", "fi", "fr", "de", "el", "he", "hu", "is", "id", "it", "ja", "ko", "lv", "lt", "no", "pl", "pt", "ro",
	"ru", "sr", "sk", "sl", "es", "sv", "th", "tr", "ru", "vi", "zh-chs", "zh", "en"};

const std::map<std::string_view, device::Language> languages = {{"RU", device::Language::Russian},
	{"FR", device::Language::French}, {"DE", device::Language::German}, {"ES", device::Language::Spanish},
	{"IT", device::Language::Italian}, {"PT", device::Language::Portuguese}, {"TR", device::Language::Turkish},
	{"PL", device::Language::Polish}, {"AR", device::Language::Arabic}, {"CS", device::Language::Czech}};

const std::vector<std::string> RestrictedLanguages = {"ar", "th"};
const std::vector<std::string> LanguagesForReplaceFontStyle = {"zh", "ja"};
const std::vector<std::string> RtlLanguages = {"ar", "he"};
}

std::string_view Utility_Localization::GetIsoCodeFromSystemLanguageOrDefault(device::Language language)
{
	// A negative value becomes a huge number in this cast, so the one comparison below covers both
	// ends of the table. Place 14 gives "fr", and place 43 or above gives "en".
	const auto place = static_cast<std::size_t>(language);
	return place < codes.size() ? codes[place] : DefaultLanguageCode;
}

device::Language Utility_Localization::GetSystemLanguageByIsoCodeOrDefault(std::string_view code)
{
	// The search is case-sensitive: "FR" finds French, while "fr" ends up as English.
	const auto found = languages.find(code);
	return found == languages.end() ? device::Language::English : found->second;
}

std::string Utility_Localization::GetSuitableLanguageOrDefault(
	std::string_view language, const std::vector<std::string>& availableLanguages)
{
	// The caller's spelling is kept, not the list's: "FR" stays "FR" when the list has "fr". An
	// empty list gives English.
	return std::string(ContainsIgnoreCase(availableLanguages, language) ? language : DefaultLanguageCode);
}

Culture Utility_Localization::GetCultureInfoOrInvariant(std::string_view language)
{
	if (const auto culture = Culture::Find(language))
		return *culture;
	Logger_Orvane::LogWarning("Cannot find culture info for language " + std::string(language));
	return {};
}

bool Utility_Localization::AreLanguagesAvailableToSwitchingToEachOther(
	std::string_view language1, std::string_view language2)
{
	// Equal codes are no exception: "ar" with "ar" gives false too, so false doesn't mean that the
	// languages differ.
	return !ContainsIgnoreCase(RestrictedLanguages, language1) && !ContainsIgnoreCase(RestrictedLanguages, language2);
}

bool Utility_Localization::IsLanguagePreferredToChange(std::string_view currentLanguage)
{
	return currentLanguage == "fr" || currentLanguage == "de";
}

bool Utility_Localization::IsLanguageForReplaceFontStyle(std::string_view language)
{
	return ContainsIgnoreCase(LanguagesForReplaceFontStyle, language);
}

bool Utility_Localization::IsLanguageRtl(std::string_view language)
{
	return ContainsIgnoreCase(RtlLanguages, language);
}
