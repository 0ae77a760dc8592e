/*
 * Builds a toggle row for each language the game can switch to and tracks which one is on.
 * Enabling the sheet resets the choice to the current language, and NewLanguage then tells whether
 * the player has moved away from it.
 */
#include "settings/language_panel.h"

#include "assets/localization.h"
#include "platform/scene/view.h"

namespace
{
const Component_Class<Window_Language_Settings> window;
const Component_Class<Row_Language> row;
}

void Row_Language::Parts(View_Parts& parts)
{
	toggle = GetNode().Get<Toggle>();
	parts("languageText", name);
}

void Window_Language_Settings::Parts(View_Parts& parts)
{
	parts("languages", languages);
	parts("toggleTemplate", toggleTemplate);
}

void Window_Language_Settings::ResetSelectedLanguage()
{
	const auto* localization = Find<Proxy_Localization>(Facade::GetInstance());
	if (!localization)
		return;
	// Rows are made once and reused whenever the sheet is enabled again.
	if (rows.empty())
		for (const std::string& language : localization->GetAvailableLanguages())
			if (localization->IsLanguageAvailableToSwitchTo(language))
				AddLanguage(language);
	currentLanguage = selectedLanguage = localization->GetCurrentLanguageCode();
	if (const auto current = rows.find(currentLanguage); current != rows.end())
		current->second->toggle.SetOn(true);
}

void Window_Language_Settings::AddLanguage(const std::string& language)
{
	const auto row = rows[language] = Instantiate(toggleTemplate, languages).Get<Row_Language>();
	row->name.SetText(ToLocalized("#Language_Title_" + language));
	// A row that is switched off is ignored, so the choice changes only with the row switched on.
	row->toggle.OnChange([this, language](bool on) {
		if (on)
			selectedLanguage = language;
	});
}

// With "en" current, picking "fr" gives "fr"; going back to "en" gives none.
std::optional<std::string> Window_Language_Settings::NewLanguage() const
{
	return selectedLanguage == currentLanguage ? std::nullopt : std::optional(selectedLanguage);
}
