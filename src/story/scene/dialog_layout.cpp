/*
 * Puts the shared bubble settings on one speech bubble. ApplySettings looks up the two texts and
 * the layout, gives the texts the same fonts and colors whoever speaks, and then sets the sizes
 * that depend on the speaker, which MeasuresFor has gathered into one Measures.
 */
#include "story/scene/dialog_layout.h"

#include "core/logger.h"

static const Component_Class<Layout_Dialog> registered;

namespace
{
struct Measures
{
	// Empty when the bubble keeps its vertical place.
	std::optional<float> y;
	Vec2 name;
	float messageWidth = 0;
	float paddingRight = 0;
	float spacing = 0;
};

Measures MeasuresFor(CharacterType type, const Settings_Dialog& all)
{
	switch (type)
	{
	case CharacterType::Npc:
		return {all.NpcPosY, {all.npcNameWight, all.npcNameHeight}, all.npcMessageWight, float(all.npcPaddingRight),
			all.npcSpasind};
	case CharacterType::Player:
		return {all.playerPosY, {all.playerNameWight, all.playerNameHeight}, all.playerMessageWight,
			float(all.playerPaddingRight), all.playerSpasind};
	// Any type other than Npc and Player gets the narrator's sizes.
	default:
		return {std::nullopt, {all.narratorNameWight, all.narratorNameHeight}, all.narratorMessageWight,
			float(all.narratorPaddingRight), all.narratorSpasind};
	}
}

Text FindText(const Node& bubble, std::string_view name)
{
	Text found;
	// A later match replaces an earlier one. A node with the right name but no Text is passed
	// over.
	for (const Node& node : bubble.AllDown())
		if (EqualsIgnoreCase(node.Name(), name))
			if (const Text text(node); text)
				found = text;
	return found;
}

void Style(const Text& text, const std::string& font, const Color& color, int size, Text::Align align)
{
	text.SetFont(font);
	text.SetColor(color);
	text.SetFontSize(size);
	text.SetAlign(align);
}
}

void Layout_Dialog::Parts(View_Parts& parts)
{
	parts.Value("type", type);
}

void Layout_Dialog::ApplySettings(const Settings_Dialog& settings) const
{
	const Text name = FindText(GetNode(), "name");
	const Text message = FindText(GetNode(), "message");
	const Layout layout(GetNode());
	// Checked before the first change, so that a bubble is never left half styled.
	if (!name || !message || !layout)
		return Logger_Orvane::LogError(Format(
			"Missing component name - {0}, message - {1} layout {2}", name.Name(), message.Name(), layout.Name()));
	Style(name, settings.nameFont, settings.nameColor, settings.nameFontSize, settings.nameAnchor);
	Style(message, settings.messageFont, settings.messageColor, settings.messageFontSize, settings.messageAnchor);

	const Measures measures = MeasuresFor(CharacterType(type), settings);
	if (measures.y)
		GetNode().SetAnchoredPosition({GetNode().AnchoredPosition().x, *measures.y});
	name.SetSizeDelta(measures.name);
	// For the other speakers the name also gets a minimum height, 77 with the default settings.
	if (CharacterType(type) != CharacterType::Player)
		name.SetMinHeight(measures.name.y);
	message.SetSizeDelta({measures.messageWidth, message.SizeDelta().y});
	// Read, changed and written back, so that the other sides keep their padding.
	Layout::Padding padding = layout.GetPadding();
	padding.right = measures.paddingRight;
	layout.SetPadding(padding);
	layout.SetSpacing(measures.spacing);
}
