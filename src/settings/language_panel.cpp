#include "settings/language_panel.h"

#include "assets/localization.h"
#include "platform/scene/view.h"
#include "player/playthrough_profile.h"

static const Component_Class<Window_Language_Settings> registered;

void Window_Language_Settings::Parts(View_Parts& parts)
{
	parts("languages", languages);
	parts("toggleTemplate", toggleTemplate);
	parts.Call("OnLanguageSelected", [this] { OnLanguageSelected(); });
}

void Window_Language_Settings::ResetSelectedLanguage()
{
	const auto* localization = Find<Proxy_Localization>(Facade::GetInstance());
	if (!localization)
		return;
	if (toggles.empty())
		for (const std::string& language : localization->GetAvailableLanguages())
			if (localization->IsLanguageAvailableToSwitchTo(language))
				AddLanguage(language);
	currentLanguage = selectedLanguage = localization->GetCurrentLanguageCode();
	if (const auto current = toggles.find(currentLanguage); current != toggles.end())
		current->second.SetOn(true);
}

void Window_Language_Settings::AddLanguage(const std::string& language)
{
	const Node entry = Instantiate(toggleTemplate, languages);
	entry.Find("languageText").Get<Text>().SetText(ToLocalized("#Language_Title_" + language));
	toggles[language] = entry.Get<Toggle>();
	toggles[language].OnChange([this, language](bool on) {
		if (on)
			selectedLanguage = language;
	});
}

void Window_Language_Settings::OnLanguageSelected()
{
	GetNode().SetActive(false);
	if (selectedLanguage == currentLanguage)
		return;
	Facade& facade = Facade::GetInstance();
	Get<Proxy_Player_Playthrough_Progress>(facade).SetSeenLanguageWindow();
	facade.SendNotification(Proxy_Localization::LocalizationLanguageChangedEvent, selectedLanguage);
}
