#pragma once

#include "platform/scene/scene.h"

#include <optional>
#include <string>
#include <string_view>
#include <vector>

// What lets the texts of a view follow the player's language. The view type Label brings the first and the third class
// to each of its texts:
//   Label { text: "#button_ok" }

enum class TextTransform
{
	None,
	ToUpper,
	ToLower,
	FirstCapital
};

// Shows the text of a key, each time it appears. In a view, the key is the text that the element begins with.
class Key_Localized_Text : public Component
{
public:
	std::string localizationKey;
	TextTransform transformOption = TextTransform::None;

	// Without a key, or without a text for it, the element keeps what it shows.
	virtual void Localize();
	// Another key from now on, unless this one is empty.
	void ShowKey(std::string_view key);

	void Parts(View_Parts& parts) override;
	void Enabled() override { Localize(); }

protected:
	void Show(const std::string& text) const;
};

struct Config_Format_Key
{
	std::string key;
	std::string value;
};

// The same for a text with places that are filled, such as "${count}".
class Format_Localized_Text_Key : public Key_Localized_Text
{
public:
	std::vector<Config_Format_Key> keysToReplace;

	void Localize() override;
};

enum class FontStyle
{
	Normal,
	Bold,
	Italic,
	BoldAndItalic
};

// Sets a text as its language needs it: right-to-left ones change sides, and Thai has no bold letters.
class Component_Localized_Text : public Component
{
public:
	void RefreshForLanguage(std::string_view language);

	void Parts(View_Parts& parts) override;
	void Enabled() override;

private:
	// Each time the text appears; otherwise the code calls.
	bool automaticallyRefresh = true;
	bool invertAlignment = false;
	// In place of the text's own style, in Arabic.
	std::optional<FontStyle> arabicFontStyle;
	bool rtlModeIsSet = false;
};

// Puts a button's icon where reading ends: at the right edge, and at the left one for Arabic and Hebrew.
class Button_Localized_Settings : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Enabled() override;

private:
	Node icon;
	float offset = 0;
	// Whether the icon is mirrored as well.
	bool invertScale = false;
};

// Takes bold and slanted letters away from languages that read badly with them.
class Localization_Replace_Font_Style_For : public Component
{
public:
	void Started() override;
};
