/*
 * Changes the remembered language settings and saves after each change, so that none of them
 * depends on a later save.
 */
#include "wallet/playthrough_profile.h"

void Proxy_Player_Playthrough_Progress::SetCurrentLanguage(std::string_view languageCode)
{
	data.currentLanguage = languageCode;
	Save();
}

void Proxy_Player_Playthrough_Progress::SetLastOpenedLanguage(std::string_view languageCode)
{
	data.lastOpenedLanguage = languageCode;
	Save();
}

void Proxy_Player_Playthrough_Progress::SetSeenLanguageWindow()
{
	data.hasSeenLanguageWindow = true;
	Save();
}
