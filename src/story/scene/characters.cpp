/*
 * Finds the picture for a character's expression and the name to show for a character. Display
 * names come from two parallel lists, which AfterReading joins into the map that GetDisplayNameFor
 * searches, so it has to run before the first lookup.
 */
#include "story/scene/characters.h"

#include "story/reader/ink_story.h"

void ShowLayer(const Image& layer, const Picture& picture, const Picture_Place& place)
{
	layer.Show(picture);
	layer.SetAnchoredPosition(place.position);
	layer.SetSizeDelta(place.size);
}

Picture Asset_Common_Character::GetSpriteForFacialExpression(std::string_view expression) const
{
	const Picture found = GetWithNameContaining(facialExpressionSprites, expression);
	if (!found)
		Logger_Orvane::LogError(Format("No facial expression {0} found for character {1}", expression, name));
	return found;
}

void Names_Chapter_Display::AfterReading()
{
	// Names from an earlier reading would otherwise remain beside the new ones.
	names.clear();
	for (std::size_t i = 0; i < std::min(stageNameIds.size(), displayNames.size()); ++i)
		names[stageNameIds[i]] = displayNames[i];
}

std::string Proxy_Display_Names_Mapping::GetDisplayNameFor(std::string_view stageNameId) const
{
	constexpr char unknown[] = "...";
	const auto found = names.names.find(stageNameId);
	if (found == names.names.end())
	{
		Logger_Orvane::LogError(Format("[GetDisplayNameFor] No display name was found for {0}", stageNameId));
		return unknown;
	}
	const std::string& displayName = found->second;
	if (!displayName.starts_with("VAR"))
		return displayName;
	const std::vector<std::string> parts = Split(displayName);
	// A plain name that happens to begin with "VAR" and has only one part also ends up here, and
	// is shown unchanged.
	if (parts.size() < 2)
	{
		Logger_Orvane::LogError(Format("[GetDisplayNameFor] {0}, split {1} error.", stageNameId, displayName));
		return displayName;
	}
	// The variable is read on each call, so a name that changes during the story is up to date the
	// next time it is asked for.
	const std::string value = Get<Proxy_Ink_Story>(facade).VariableText(Trim(parts[1]));
	return value.empty() ? unknown : value;
}
