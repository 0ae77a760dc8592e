#pragma once

#include "core/storage_file.h"

// What the game remembers about the player across all books.
struct VO_Player_Playthrough_Progress
{
	// The language that the player has chosen; empty as long as he hasn't.
	std::string currentLanguage;
	// The language of the last texts.
	std::string lastOpenedLanguage;
	// Whether he knows that he can choose another language.
	bool hasSeenLanguageWindow = false;

	static void Fields(auto&& field, auto& profile)
	{
		field("currentLanguage", profile.currentLanguage);
		field("lastOpenedLanguage", profile.lastOpenedLanguage, personal_data);
		field("hasSeenLanguageWindow", profile.hasSeenLanguageWindow, in_snapshot);
	}
};

class Proxy_Player_Playthrough_Progress : public Proxy_Storage_File<VO_Player_Playthrough_Progress>
{
public:
	static constexpr char Name[] = "Proxy_Player_Playthrough_Progress";
	explicit Proxy_Player_Playthrough_Progress(Facade& facade) : Proxy_Storage_File(Name, facade, {.file = "plthr"}) {}

	const std::string& GetCurrentLanguage() const { return data.currentLanguage; }
	void SetCurrentLanguage(std::string_view languageCode);
	bool WasLanguageChangedManually() const { return !data.currentLanguage.empty(); }
	const std::string& GetLastOpenedLanguage() const { return data.lastOpenedLanguage; }
	void SetLastOpenedLanguage(std::string_view languageCode);
	void SetSeenLanguageWindow();
};
