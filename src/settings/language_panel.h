#pragma once

#include "platform/scene/ui.h"

#include <map>
#include <optional>

// One language, by its own name.
class Row_Language : public Component
{
public:
	void Parts(View_Parts& parts) override;

	Toggle toggle;
	Text name;
};

// Lets the player choose the language of the game, as a sheet of the settings.
class Window_Language_Settings : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Enabled() override { ResetSelectedLanguage(); }

	// Shows the current language as the chosen one.
	void ResetSelectedLanguage();
	// None when the player stays with the current one.
	std::optional<std::string> NewLanguage() const;

private:
	void AddLanguage(const std::string& language);

	Node languages;
	Template toggleTemplate;
	std::map<std::string, Ref<Row_Language>> rows;
	std::string currentLanguage;
	std::string selectedLanguage;
};
