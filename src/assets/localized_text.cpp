/*
 * Puts localized texts into scene elements and adapts alignment, font style and icons to the
 * language. The components work when their element starts or appears, and take the language from
 * Proxy_Localization. A text goes from its key through the lookup, then through the placeholders
 * if it has them, then through the letter case, and at last into the element's Text.
 */
#include "assets/localized_text.h"

#include "assets/localization.h"
#include "platform/data/enum_name.h"
#include "platform/scene/ui.h"
#include "platform/scene/view.h"

namespace
{
const Component_Class<Key_Localized_Text> keys;
const Component_Class<Format_Localized_Text_Key> formats;
const Component_Class<Component_Localized_Text> texts;
const Component_Class<Button_Localized_Settings> icons;
const Component_Class<Localization_Replace_Font_Style_For> styles;

Proxy_Localization* FindLocalization()
{
	return Find<Proxy_Localization>(Facade::GetInstance());
}

std::string Transform(const std::string& text, TextTransform option, const Culture& culture)
{
	switch (option)
	{
	case TextTransform::ToUpper:
		return culture.ToUpper(text);
	case TextTransform::ToLower:
		return culture.ToLower(text);
	case TextTransform::FirstCapital: {
		const std::string first = CutText(text, 0, 1);
		// Continuing at first.size() instead of 1 keeps a first letter of several bytes whole.
		// "hELLO" becomes "Hello", and an empty text stays empty.
		return culture.ToUpper(first) + culture.ToLower(text.substr(first.size()));
	}
	default:
		return text;
	}
}

// The alignments stand in rows of three, from left to right.
Text::Align Mirrored(Text::Align align)
{
	const int place = static_cast<int>(align);
	// The outer columns change places and the middle one stays: 3 becomes 3 + 2 - 0 = 5, and 5
	// becomes 5 + 2 - 4 = 3. Doing it twice restores the alignment, which RefreshForLanguage
	// relies on.
	return static_cast<Text::Align>(place + 2 - place % 3 * 2);
}
}

void Key_Localized_Text::Parts(View_Parts& parts)
{
	std::string shown;
	parts.Value("text", shown);
	// A text without this mark leaves the key alone. If no key is set elsewhere, Localize then
	// returns early and the literal text stays.
	if (shown.starts_with('#'))
		localizationKey = shown;

	std::string letterCase;
	parts.Value("letterCase", letterCase);
	// A name that isn't an option keeps the one set before.
	transformOption = EnumValue<TextTransform>(letterCase).value_or(transformOption);
}

void Key_Localized_Text::Localize()
{
	const auto* localization = FindLocalization();
	if (!localization || localizationKey.empty())
		return;
	const std::string text = localization->GetLocalizedStringOrEmpty(localizationKey);
	if (!text.empty())
		Show(text);
}

void Key_Localized_Text::ShowKey(std::string_view key)
{
	if (key.empty())
		return;
	// Stored, so the element looks up this key again the next time it appears. Localize is
	// virtual, so a text with placeholders gets them filled here as well.
	localizationKey = key;
	Localize();
}

void Key_Localized_Text::Show(const std::string& text) const
{
	// Callers must have made sure that the localization exists, as both Localize methods do.
	const Culture& culture = FindLocalization()->GetCurrentCultureInfo();
	GetNode().Get<Text>().SetText(Transform(text, transformOption, culture));
}

void Format_Localized_Text_Key::Localize()
{
	const auto* localization = FindLocalization();
	if (!localization)
		return;
	std::string text = localization->GetLocalizedStringOrEmpty(localizationKey);
	// The replacements run in order over the whole text, so a later key is also replaced inside an
	// earlier value. "${count} left" with "3" gives "3 left"; with an empty value, Trim removes
	// the space that remains in front.
	for (const auto& [key, value] : keysToReplace)
		text = ReplaceAll(text, key, value);
	Show(Trim(text));
}

void Component_Localized_Text::Parts(View_Parts& parts)
{
	parts.Value("automaticallyRefresh", automaticallyRefresh);
	parts.Value("invertAlignment", invertAlignment);
	std::string style;
	parts.Value("arabicFontStyle", style);
	arabicFontStyle = EnumValue<FontStyle>(style);
}

void Component_Localized_Text::Enabled()
{
	if (const auto* localization = FindLocalization(); localization && automaticallyRefresh)
		RefreshForLanguage(localization->GetCurrentLanguageCode());
}

void Component_Localized_Text::RefreshForLanguage(std::string_view language)
{
	const Text text = GetNode().Get<Text>();
	const bool isRtl = Utility_Localization::IsLanguageRtl(language);
	// rtlModeIsSet tells whether the alignment is mirrored now. Without it, a text would flip
	// again each time it appears in Arabic.
	if (invertAlignment && rtlModeIsSet != isRtl)
	{
		rtlModeIsSet = isRtl;
		text.SetAlign(Mirrored(text.GetAlign()));
	}
	if (language == "ar" && arabicFontStyle)
	{
		text.SetBold(*arabicFontStyle == FontStyle::Bold || *arabicFontStyle == FontStyle::BoldAndItalic);
		text.SetItalic(*arabicFontStyle == FontStyle::Italic || *arabicFontStyle == FontStyle::BoldAndItalic);
	}
	if (language == "th")
		text.SetBold(false);
}

void Button_Localized_Settings::Parts(View_Parts& parts)
{
	parts("icon", icon);
	parts.Value("offset", offset);
	parts.Value("invertScale", invertScale);
}

void Button_Localized_Settings::Enabled()
{
	const auto* localization = FindLocalization();
	const bool isRtl = localization && localization->IsCurrentLanguageRtl();
	// Both anchors get the same point, halfway up the edge, and the offset leads inwards: with 20,
	// the icon is placed 20 to the left of the right edge, or 20 to the right of the left one.
	// Without a localization the right edge is used.
	const Vec2 edge = {isRtl ? 0.f : 1.f, 0.5f};
	icon.SetAnchorMin(edge);
	icon.SetAnchorMax(edge);
	icon.SetAnchoredPosition({isRtl ? offset : -offset, 0});
	if (invertScale)
		icon.SetScale(Vec2{isRtl ? -1.f : 1.f, 1});
}

void Localization_Replace_Font_Style_For::Started()
{
	const auto* localization = FindLocalization();
	if (!localization || !Utility_Localization::IsLanguageForReplaceFontStyle(localization->GetCurrentLanguageCode()))
		return;
	const Text text = GetNode().Get<Text>();
	text.SetBold(false);
	text.SetItalic(false);
}
