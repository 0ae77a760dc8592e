#pragma once

#include "platform/scene/scene.h"

#include <optional>
#include <string>
#include <string_view>
#include <vector>

// Components that keep a view's texts in the player's language. The view type Label adds Key_Localized_Text and
// Component_Localized_Text to each of its texts:
//   Label { text: "#button_ok" }

enum class TextTransform
{
	None,
	ToUpper,
	ToLower,
	FirstCapital
};

// Shows the text of a key, looked up each time the element appears. In a view, the key is the element's initial text.
class Key_Localized_Text : public Component
{
public:
	std::string localizationKey;
	TextTransform transformOption = TextTransform::None;

	// Without a key, or without a text for it, the element keeps what it shows.
	virtual void Localize();
	// Changes the key and shows its text. An empty key is ignored.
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

// The same for a text with placeholders, such as "${count}".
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

// Adapts a text to its language: right-to-left texts are aligned to the other side, and Thai has no bold letters.
class Component_Localized_Text : public Component
{
public:
	void RefreshForLanguage(std::string_view language);

	void Parts(View_Parts& parts) override;
	void Enabled() override;

private:
	// Whether the text is adapted each time it appears. Otherwise the code calls RefreshForLanguage.
	bool automaticallyRefresh = true;
	bool invertAlignment = false;
	// Replaces the text's own style in Arabic.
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

// Removes bold and italics in languages where they are hard to read.
class Localization_Replace_Font_Style_For : public Component
{
public:
	void Started() override;
};
