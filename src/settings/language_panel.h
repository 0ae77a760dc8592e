#pragma once

#include "platform/scene/ui.h"

#include <map>

// One language, by its own name.
class Row_Language : public Component
{
public:
	void Parts(View_Parts& parts) override;

	Toggle toggle;
	Text name;
};

// Lets the player choose the language of the game.
class Window_Language_Settings : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Enabled() override { ResetSelectedLanguage(); }

	// Shows the present language as the chosen one.
	void ResetSelectedLanguage();

private:
	void AddLanguage(const std::string& language);
	void OnLanguageSelected();

	Node languages;
	Template toggleTemplate;
	std::map<std::string, Ref<Row_Language>> rows;
	std::string currentLanguage;
	std::string selectedLanguage;
};
