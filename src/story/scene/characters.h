#pragma once

#include "core/facade.h"
#include "core/lists/collection_extensions.h"
#include "core/lists/name_lookups.h"
#include "platform/scene/figure.h"
#include "platform/scene/ui.h"

#include <map>

// The people of a chapter: how they look, and what they are called.

enum class CharacterType
{
	None = -1,
	Npc,
	Player,
	Narrator
};

// The expressions that every face has. They are parts of the names of its pictures.
namespace Map_Facial_Expressions
{
inline constexpr char Neutral[] = "neutral";
inline constexpr char Angry[] = "angry";
inline constexpr char happy[] = "happy";
}

// One of the pictures that a person is made of. Without a picture it is hidden.
void ShowLayer(const Image& layer, const Picture& picture, const Picture_Place& place);

// Somebody with a body and faces. All places but that of the expressions lie in the portrait's frame.
struct Asset_Common_Character : Asset_Record
{
	CharacterType characterType = CharacterType::Npc;
	// What stands before the ":" of the lines.
	std::string storyNameId;
	Packed_Picture bodySprite;
	Picture_Place bodyPosition;
	Picture_Place facePosition;
	std::vector<Packed_Picture> facialExpressionSprites;
	// In the frame of the face.
	Picture_Place facialExpressionPosition;
	// Something that lies on top of everything.
	Packed_Picture specialOverlaySprite;
	Picture_Place specialOverlayPosition;
	Packed_Picture audioCallSprite;
	// In place of the pictures. Its animations are named after the expressions.
	Figure_Data animatedPortrait;

	// The first one whose name contains the expression. None, and an error in the log, when there is none.
	Picture GetSpriteForFacialExpression(std::string_view expression) const;

	static void Fields(auto&& field, auto& record)
	{
		field("characterType", record.characterType);
		field("storyNameId", record.storyNameId);
		field("bodySprite", record.bodySprite);
		field("bodyPosition", record.bodyPosition);
		field("facePosition", record.facePosition);
		field("facialExpressionSprites", record.facialExpressionSprites);
		field("facialExpressionPosition", record.facialExpressionPosition);
		field("specialOverlaySprite", record.specialOverlaySprite);
		field("specialOverlayPosition", record.specialOverlayPosition);
		field("audioCallSprite", record.audioCallSprite);
		field("animatedPortrait", record.animatedPortrait);
	}
};

// Everybody but the player: the bundle of a character holds one of these.
struct NpcAsset : Asset_Common_Character
{
	Packed_Picture hairSprite;
	Picture_Place hairPosition;

	static void Fields(auto&& field, auto& record)
	{
		Asset_Common_Character::Fields(field, record);
		field("hairSprite", record.hairSprite);
		field("hairPosition", record.hairPosition);
	}
};

// What the characters of a chapter are called in the player's language, by their names in the story.
struct Names_Chapter_Display
{
	std::vector<std::string> stageNameIds;
	// A plain name, or "VAR" and the variable of the story that holds it.
	std::vector<std::string> displayNames;
	std::map<std::string, std::string, std::less<>> names;

	// Fills `names` from the two lists. The last entry for a name counts; where one list is longer, its rest is
	// ignored.
	void AfterReading();

	static void Fields(auto&& field, auto& record)
	{
		field("names", record.names, not_stored);
		field("stageNameIds", record.stageNameIds);
		field("displayNames", record.displayNames);
	}
};

// The names of the chapter that is played. The next chapter brings its own.
class Proxy_Display_Names_Mapping : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Display_Names_Mapping";
	Proxy_Display_Names_Mapping(Names_Chapter_Display names, Facade& facade)
		: Proxy(Name, facade), names(std::move(names))
	{}

	// "..." for somebody without a name.
	std::string GetDisplayNameFor(std::string_view stageNameId) const;

private:
	const Names_Chapter_Display names;
};
