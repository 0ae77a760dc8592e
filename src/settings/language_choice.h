#pragma once

#include "assets/localization.h"
#include "platform/app/async.h"

// Which language the game runs in: the one that the player has chosen, else the one used last time, else the phone's.
class Proxy_Localization_Helper : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Localization_Helper";
	explicit Proxy_Localization_Helper(Facade& facade) : Proxy(Name, facade) {}

	std::string GetLanguageForLocalizationLoading() const;
	// The built-in texts of that language.
	void RefreshResourcesLocalization();
	// Downloads the texts. The callback gets the language before the download begins. When it fails, the game uses its
	// built-in texts, and this throws.
	Task<> InitializeLocalization(std::function<void(const std::string& language)> onCurrentLanguageSelected);
	// Remembers the player's choice; the built-in texts change at once.
	void ChangeLanguage(std::string_view newLanguage);

private:
	std::string ResolveLanguagesConflictsAndGetCurrentLanguage(const std::vector<std::string>& availableLanguages);
	void OnLocalizationInitialized(Localization localization);
};

// The player has chosen another language: the game restarts in it, unless the server can't be reached.
class Command_Change_Language_And_Reload_Lobby : public Command<std::string>
{
public:
	// With its code, while the game still speaks the old one.
	static constexpr Topic<std::string> LanguageChange{"LanguageChange"};
	explicit Command_Change_Language_And_Reload_Lobby(Facade& facade)
		: Command(Proxy_Localization::LocalizationLanguageChangedEvent, facade)
	{}

	void Execute(const std::string& language) override;

private:
	Task<> Change(std::string language) const;
};
