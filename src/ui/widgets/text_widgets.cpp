/*
 * Fits out short texts: a label gets its words and a background colour, an image is moved to the
 * end of a text, and that image's offset is flipped for right-to-left languages. The flip changes
 * the same offset that LateUpdate reads.
 */
#include "ui/widgets/text_widgets.h"

#include "assets/localization.h"
#include "platform/data/text.h"

namespace
{
const Component_Class<TagsText> tagClass;
const Component_Class<Text_Image_After> imageAfterClass;
const Component_Class<Inverter_Localized_Image_After_Text> inverterClass;
}

void TagsText::Parts(View_Parts& parts)
{
	parts("textTemplate", textTemplate);
	parts("bgTemplate", bgTemplate);
	parts.Value("isUesBgColor", isUesBgColor);
	// Separated by spaces.
	std::string colors;
	parts.Value("bgColor", colors);
	// A word that doesn't parse as a colour is left out, and the colours after it move up one
	// place.
	for (const std::string& color : Split(colors))
		if (const auto parsed = ParseColor(color))
			bgColor.push_back(*parsed);
}

void TagsText::OnSetBg(int num) const
{
	// With three colours, num 4 takes the colour at index 1.
	if (isUesBgColor && !bgColor.empty())
		bgTemplate.SetColor(bgColor[std::size_t(num) % bgColor.size()]);
}

void Text_Image_After::Parts(View_Parts& parts)
{
	parts("image", image);
	parts.Value("offsetX", offset.x);
	parts.Value("offsetY", offset.y);
}

void Text_Image_After::LateUpdate()
{
	const Text text(GetNode());
	// An empty text has no last letter, so the image then stays where it was.
	if (const int length = text.Length())
	{
		const Rect letter = text.CharacterRect(length - 1);
		image.SetPosition(letter.position + letter.size * 0.5f + offset);
	}
}

void Inverter_Localized_Image_After_Text::Started()
{
	const auto* localization = Find<Proxy_Localization>(Facade::GetInstance());
	if (localization && localization->IsCurrentLanguageRtl())
		GetNode().Get<Text_Image_After>()->offset.x *= -1;
}
