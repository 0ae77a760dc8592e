/*
 * Looks up texts by key in two tables and decides which language they are in.
 * Proxy_Resources_Localization reads its table from the program's own files in
 * RefreshLocalization. Proxy_Localization starts without a table, is handed one through
 * SetLocalizationData, and asks the built-in proxy when its own table is absent, older or lacks
 * the text. Both keep language, list and table in one Localization, which is replaced as a whole.
 */
#include "assets/localization.h"

#include "assets/asset_helper.h"
#include "core/lists/collection_extensions.h"
#include "core/logger.h"
#include "platform/data/json.h"
#include "platform/net/assets.h"
#include "platform/scene/ui.h"

#include <algorithm>

using namespace Utility_Localization;

namespace
{
// These tags may have no text, because no book needs to have them.
const std::vector<std::string> AllowedEmptyTags = {"#book_tag_lgbt", "#book_tag_bisexual"};

struct Manifest_Available_Languages
{
	std::vector<std::string> languages;

	static void Fields(auto&& field, auto& record) { field("languages", record.languages); }
};

// Languages that the program has, but doesn't offer.
struct VO_Excluded_Languages
{
	std::vector<std::string> android;

	static void Fields(auto&& field, auto& record) { field("android", record.android); }
};

struct Tips_Localization_Language
{
	std::vector<std::string> tips;

	static void Fields(auto&& field, auto& record) { field("tips", record.tips); }
};

// Gives nothing both when the file is missing and when its text yields no record, so callers can't
// tell the two apart.
template <typename T>
std::optional<T> Read(const std::string& name)
{
	const auto text = LoadText(name);
	return text ? json::ReadRecord<T>(*text) : std::nullopt;
}

template <typename T>
T Need(const std::string& name)
{
	if (auto record = Read<T>(name))
		return std::move(*record);
	throw std::runtime_error("the program lacks the text " + name);
}

std::vector<std::string> RemoveExcludedLanguages(std::vector<std::string> all)
{
	// Without a file of exclusions the default record is used, and its empty list removes nothing.
	const auto excluded = Read<VO_Excluded_Languages>("excluded_languages").value_or(VO_Excluded_Languages());
	std::erase_if(all, [&](const auto& language) { return ContainsIgnoreCase(excluded.android, language); });
	return all;
}

std::vector<std::string> LoadTips(const std::string& language)
{
	if (const auto own = Read<Tips_Localization_Language>("LanguageTips/" + language))
		return own->tips;
	Logger_Orvane::LogWarning(
		"No file with tips for language " + language + ". Trying to get file for default language en");
	if (const auto english = Read<Tips_Localization_Language>("LanguageTips/en"))
		return english->tips;
	Logger_Orvane::LogError("No available files with tips!");
	return {};
}
}

std::string ToLocalized(std::string_view key, const Facade& facade)
{
	return Get<Proxy_Localization>(facade).GetLocalizedStringOrEmpty(key);
}

std::string ConvertNewLinesFromHtml(std::string text)
{
	return ReplaceAll(std::move(text), "<br>", "\n");
}

void Asset_Localization_Language::AfterReading()
{
	texts.clear();
	// Keys and values belong together by position. If the lengths differ, they can't be paired and
	// the table stays empty. If a key occurs twice, the later value stays.
	if (keys.size() == values.size())
		for (std::size_t i = 0; i < keys.size(); ++i)
			texts.insert_or_assign(keys[i], ConvertNewLinesFromHtml(std::move(values[i])));
	keys.clear();
	values.clear();
}

void Asset_Localization_Language::BeforeWriting()
{
	ToLists(texts, keys, values);
}

void Asset_Localization_Language::Add(const std::string& key, const std::string& value)
{
	if (const auto present = texts.find(key); present != texts.end())
		Logger_Orvane::LogWarning(
			"Localization already contains key '" + key + "' with value '" + present->second + "'");
	// A repeated key with an empty value is logged above, but its earlier text stays. Line breaks
	// become spaces here, while AfterReading turns "<br>" into line breaks.
	if (!key.empty() && !value.empty())
		texts.insert_or_assign(key, ReplaceAll(value, "\n", " "));
}

const std::string* Asset_Localization_Language::GetByKey(std::string_view key) const
{
	const std::string* text = TryGetByKey(key);
	// An empty text is logged like a missing one but still returned as a non-null pointer, so
	// callers have to tell the two cases apart.
	if (!text || text->empty())
		Logger_Orvane::LogWarning("No localization key " + std::string(key) + " found");
	return text;
}

const std::string* Asset_Localization_Language::TryGetByKey(std::string_view key) const
{
	if (key.empty())
	{
		Logger_Orvane::LogWarning("多语言不存在");
		return nullptr;
	}
	const auto text = texts.find(key);
	return text == texts.end() ? nullptr : &text->second;
}

Proxy_Base_Localization::Proxy_Base_Localization(std::string name, Facade& facade, device::Language systemLanguage)
	: Proxy(std::move(name), facade), systemLanguage(GetIsoCodeFromSystemLanguageOrDefault(systemLanguage))
{}

std::string Proxy_Base_Localization::GetLocalizedStringOrEmpty(std::string_view key) const
{
	const std::string* text = localization.table ? localization.table->TryGetByKey(key) : nullptr;
	return text ? *text : "";
}

void Proxy_Base_Localization::SetLocalizationData(Localization to)
{
	// Must come before the move below, after which the language code can no longer be read from
	// the argument.
	cultureInfo = GetCultureInfoOrInvariant(to.currentLanguage);
	localization = std::move(to);
}

Proxy_Resources_Localization::Proxy_Resources_Localization(Facade& facade, device::Language systemLanguage)
	: Proxy_Base_Localization(Name, facade, systemLanguage)
{}

void Proxy_Resources_Localization::RefreshLocalization(std::string_view language)
{
	// Compares with the language that was loaded, which can differ from the one asked for: if "th"
	// was answered with "en", asking for "th" again loads again.
	if (IsInitialized() && language == GetCurrentLanguageCode())
		return;
	auto available = GetAvailableLanguages();
	if (available.empty())
		available = RemoveExcludedLanguages(
			Need<Manifest_Available_Languages>("LanguageBundles/available_languages").languages);

	std::string suitable = GetSuitableLanguageOrDefault(language, available);
	// The phone's language goes through the same fallback, so an Arabic phone counts as an English
	// one when Arabic isn't available.
	const std::string ofPhone = GetSuitableLanguageOrDefault(GetSystemLanguageCode(), available);
	// With all of these available, a wish for "fr" on an Arabic phone gives "ar", and a wish for
	// "th" on an English phone gives "en". When both are "ar", the check fails too, but the result
	// is the same.
	if (!AreLanguagesAvailableToSwitchingToEachOther(ofPhone, suitable))
		suitable = ofPhone;

	// Loaded in full before a member is touched: if the file is missing, the exception leaves the
	// previous language, table and tips in place.
	auto table =
		std::make_shared<Asset_Localization_Language>(Need<Asset_Localization_Language>("LanguageBundles/" + suitable));
	tips = LoadTips(suitable);
	// Read before SetLocalizationData, after which IsInitialized is true. The first load sends no
	// notification, since it replaces no earlier texts.
	const bool isFirst = !IsInitialized();
	SetLocalizationData({suitable, available, table});
	// These are the texts that the player reads until others are downloaded.
	if (const auto* texts = Find<Proxy_Localization>(facade); !texts || !texts->IsInitialized())
		SetReadsFromRight(IsLanguageRtl(suitable));
	if (!isFirst)
		SendNotification(LocalizationRefreshedEvent);
}

Proxy_Localization::Proxy_Localization(Facade& facade, device::Language systemLanguage)
	: Proxy_Base_Localization(Name, facade, systemLanguage), builtIn(Get<Proxy_Resources_Localization>(facade))
{
	// There is a language but no table yet, so IsInitialized stays false and texts come from the
	// built-in proxy. Culture and reading direction are set already.
	SetLocalizationData({GetSystemLanguageCode(), {}, {}});
}

void Proxy_Localization::SetLocalizationData(Localization to)
{
	Proxy_Base_Localization::SetLocalizationData(std::move(to));
	SetReadsFromRight(IsCurrentLanguageRtl());
}

std::string Proxy_Localization::FindLocalizedString(std::string_view key) const
{
	const auto& own = GetLocalizationData().table;
	// The dates are compared for whole tables, not for single keys. At equal dates the own table
	// goes first. With 200 against 300 for the built-in one it isn't asked at all, even for a key
	// that the built-in table lacks.
	if (own && (!builtIn.IsInitialized() || own->generationDate >= builtIn.GetLocalizationData().table->generationDate))
		if (std::string text = Proxy_Base_Localization::GetLocalizedStringOrEmpty(key); !text.empty())
			return text;

	return builtIn.GetLocalizedStringOrEmpty(key);
}

std::string Proxy_Localization::GetLocalizedStringOrEmpty(std::string_view key) const
{
	std::string text = FindLocalizedString(key);
	if (text.empty() && !Contains(AllowedEmptyTags, key))
		Logger_Orvane::LogWarning("No localization key " + std::string(key) + " found in resources");
	return text;
}

Task<std::vector<std::string>> Proxy_Localization::LoadAvailableLanguages() const
{
	// The list is only returned. It doesn't change what GetAvailableLanguages gives until it is
	// passed to SetLocalizationData.
	auto list = co_await Get<Proxy_Runtime_Asset_Helper>(facade).LoadAndReturn<Manifest_Available_Languages>(
		"available_languages");
	co_return RemoveExcludedLanguages(std::move(list.languages));
}

bool Proxy_Localization::IsLanguageAvailable(std::string_view language) const
{
	return ContainsIgnoreCase(GetAvailableLanguages(), language);
}

bool Proxy_Localization::IsLanguageAvailableToSwitchTo(std::string_view targetLanguage) const
{
	return AreLanguagesAvailableToSwitchingToEachOther(GetCurrentLanguageCode(), targetLanguage);
}

bool Proxy_Localization::IsLanguageSwitchAvailable() const
{
	// When the current language is Arabic or Thai, this is false whatever the list holds. An empty
	// list gives false as well.
	return std::ranges::any_of(
		GetAvailableLanguages(), [this](const auto& language) { return IsLanguageAvailableToSwitchTo(language); });
}

bool Proxy_Localization::IsCurrentLanguageRtl() const
{
	return IsLanguageRtl(GetCurrentLanguageCode());
}

bool Proxy_Localization::IsCurrentLanguagePreferredToChange() const
{
	const std::string& ofPhone = GetSystemLanguageCode();
	const std::string& current = GetCurrentLanguageCode();
	if (ofPhone == current)
		return IsLanguagePreferredToChange(ofPhone);
	// Here the player reads another language than the phone's. With "en" on a French phone this is
	// true if "fr" is in the list. On an Arabic phone it is false, since "ar" can't be switched
	// to.
	return IsLanguageAvailable(ofPhone) && IsLanguageAvailableToSwitchTo(ofPhone);
}

void RegisterLocalization(Proxies& proxies, device::Language systemLanguage)
{
	// This one goes first, because the constructor of Proxy_Localization looks it up and keeps a
	// reference to it.
	proxies.AddAndRegister(std::make_shared<Proxy_Resources_Localization>(proxies.facade, systemLanguage));
	proxies.AddAndRegister(std::make_shared<Proxy_Localization>(proxies.facade, systemLanguage));
}
