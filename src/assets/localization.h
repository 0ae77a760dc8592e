#pragma once

#include "assets/languages.h"
#include "core/registries.h"
#include "platform/app/task.h"
#include "platform/data/field_marks.h"
#include "platform/data/ordered_map.h"

#include <cstdint>
#include <memory>

// Every text that the game shows is written as a key, such as "#button_ok", and looked up in the table of the player's
// language. One table is downloaded; the other ships with the program and is used until then, and wherever it is newer.

// The text of a key in the player's language; empty when there is none.
std::string ToLocalized(std::string_view key, const Facade& facade = Facade::GetInstance());

// Texts from outside write a line break as "<br>".
std::string ConvertNewLinesFromHtml(std::string text);

// The texts of one language.
class Asset_Localization_Language
{
public:
	// A larger one is newer.
	std::int64_t generationDate = 0;

	// Null when there is none.
	const std::string* TryGetByKey(std::string_view key) const;
	// The same for a text that ought to be there: a missing one is logged.
	const std::string* GetByKey(std::string_view key) const;
	// Builds a table text by text. A later one takes the place of an earlier; empty ones are left out.
	void Add(const std::string& key, const std::string& value);

	void BeforeWriting();
	void AfterReading();
	static void Fields(auto&& field, auto& record)
	{
		field("texts", record.texts, not_stored);
		field("generationDate", record.generationDate);
		field("_localizationKeys", record.keys);
		field("_localizationValues", record.values);
	}

private:
	Ordered_Map<std::string, std::string> texts;
	// The texts as the file stores them.
	std::vector<std::string> keys;
	std::vector<std::string> values;
};

// A language with its texts, and all available languages.
struct Localization
{
	std::string currentLanguage;
	std::vector<std::string> availableLanguages;
	std::shared_ptr<const Asset_Localization_Language> table;
};

class Proxy_Base_Localization : public Proxy
{
public:
	Proxy_Base_Localization(std::string name, Facade& facade, device::Language systemLanguage);

	// The language of the phone.
	const std::string& GetSystemLanguageCode() const { return systemLanguage; }
	const std::string& GetCurrentLanguageCode() const { return localization.currentLanguage; }
	const Culture& GetCurrentCultureInfo() const { return cultureInfo; }
	const std::vector<std::string>& GetAvailableLanguages() const { return localization.availableLanguages; }
	const Localization& GetLocalizationData() const { return localization; }
	bool IsInitialized() const { return localization.table != nullptr; }

	virtual std::string GetLocalizedStringOrEmpty(std::string_view key) const;

protected:
	void SetLocalizationData(Localization to);

private:
	Localization localization;
	const std::string systemLanguage;
	Culture cultureInfo;
};

// The texts that ship with the program, and the tips for the loading screens.
class Proxy_Resources_Localization : public Proxy_Base_Localization
{
public:
	static constexpr char Name[] = "Proxy_Resources_Localization";
	// Sent when the texts have changed to another language.
	static constexpr Topic<> LocalizationRefreshedEvent{"ResourcesLocalizationRefreshedEvent"};

	Proxy_Resources_Localization(Facade& facade, device::Language systemLanguage);

	// Loads the texts of this language, or of the one that the player may have instead. Throws when they can't be read;
	// then nothing changes.
	void RefreshLocalization(std::string_view language);
	const std::vector<std::string>& GetLocalizedTips() const { return tips; }

private:
	std::vector<std::string> tips;
};

// The texts that the player reads.
class Proxy_Localization : public Proxy_Base_Localization
{
public:
	static constexpr char Name[] = "Proxy_Localization";
	// Sent with the code of the new language when the player has chosen one.
	static constexpr Topic<std::string> LocalizationLanguageChangedEvent{"LocalizationLanguageChangedEvent"};

	// Proxy_Resources_Localization must be registered already.
	Proxy_Localization(Facade& facade, device::Language systemLanguage);

	std::string GetLocalizedStringOrEmpty(std::string_view key) const override;
	// For a text that need not exist: a missing one isn't logged.
	std::string FindLocalizedString(std::string_view key) const;
	void SetLocalizationData(Localization to);
	// The languages that the content server has, without those that the program doesn't offer.
	Task<std::vector<std::string>> LoadAvailableLanguages() const;

	bool IsLanguageAvailable(std::string_view language) const;
	bool IsLanguageAvailableToSwitchTo(std::string_view targetLanguage) const;
	bool IsLanguageSwitchAvailable() const;
	bool IsCurrentLanguageRtl() const;
	// Whether the player is told, once, that he can choose another language.
	bool IsCurrentLanguagePreferredToChange() const;

private:
	const Proxy_Resources_Localization& builtIn;
};

// Registers the texts, for a phone that speaks this language.
void RegisterLocalization(Proxies& proxies, device::Language systemLanguage);
