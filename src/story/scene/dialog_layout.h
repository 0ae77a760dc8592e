/*
 * Describes how speech bubbles look and declares the component that applies it to one of them. The
 * settings are a single record named "dialog", with one block of sizes per kind of speaker and one
 * style for the texts of all. A Layout_Dialog holds only the kind of its speaker; the rest comes
 * from the record at the moment ApplySettings is called.
 */
#pragma once

#include "platform/net/assets.h"
#include "platform/scene/layout.h"
#include "platform/scene/view.h"
#include "story/scene/characters.h"

// The fonts and sizes of all speech bubbles. Lengths are in units of the canvas.
struct Settings_Dialog
{
	static const Settings_Dialog& Shared() { return *LoadRecord<Settings_Dialog>("dialog"); }

	std::string nameFont;
	Color nameColor{0, 0, 0, 0};
	int nameFontSize = 40;
	Text::Align nameAnchor = Text::Align::bottom;

	std::string messageFont;
	Color messageColor{0, 0, 0, 0};
	int messageFontSize = 38;
	Text::Align messageAnchor = Text::Align::top_left;

	float playerPosY = -41.5f;
	float playerNameWight = 360;
	float playerNameHeight = 77;
	float playerMessageWight = 590;
	int playerPaddingRight = 60;
	float playerSpasind = 18;

	float NpcPosY = -41.5f;
	float npcNameWight = 400;
	float npcNameHeight = 77;
	float npcMessageWight = 590;
	int npcPaddingRight = 60;
	float npcSpasind = 18;

	// There is no vertical position in this block: MeasuresFor passes an empty one, and the bubble
	// stays where it is.
	float narratorNameWight = 560;
	float narratorNameHeight = 77;
	float narratorMessageWight = 590;
	int narratorPaddingRight = 65;
	float narratorSpasind = 18;

	// The strings are the keys of the record, so their spelling has to match the stored data even
	// where it is odd. A new setting needs a line here as well as a member.
	static void Fields(auto&& field, auto& record)
	{
		field("nameFont", record.nameFont);
		field("nameColor", record.nameColor);
		field("nameFontSize", record.nameFontSize);
		field("nameAnchor", record.nameAnchor);
		field("messageFont", record.messageFont);
		field("messageColor", record.messageColor);
		field("messageFontSize", record.messageFontSize);
		field("messageAnchor", record.messageAnchor);
		field("playerPosY", record.playerPosY);
		field("playerNameWight", record.playerNameWight);
		field("playerNameHeight", record.playerNameHeight);
		field("playerMessageWight", record.playerMessageWight);
		field("playerPaddingRight", record.playerPaddingRight);
		field("playerSpasind", record.playerSpasind);
		field("NpcPosY", record.NpcPosY);
		field("npcNameWight", record.npcNameWight);
		field("npcNameHeight", record.npcNameHeight);
		field("npcMessageWight", record.npcMessageWight);
		field("npcPaddingRight", record.npcPaddingRight);
		field("npcSpasind", record.npcSpasind);
		field("narratorNameWight", record.narratorNameWight);
		field("narratorNameHeight", record.narratorNameHeight);
		field("narratorMessageWight", record.narratorMessageWight);
		field("narratorPaddingRight", record.narratorPaddingRight);
		field("narratorSpasind", record.narratorSpasind);
	}
};

// Gives a bubble what the settings say for its speaker, whenever it is asked to. The bubble is a column with the texts
// "name" and "message"; its type is a CharacterType.
class Layout_Dialog : public Component
{
public:
	void Parts(View_Parts& parts) override;

	// The default argument is evaluated at each call. Values are set, not added, so calling it
	// twice with the same settings changes nothing more.
	void ApplySettings(const Settings_Dialog& settings = Settings_Dialog::Shared()) const;

private:
	// Kept as a number for Parts and cast back to CharacterType when the settings are applied.
	int type = int(CharacterType::Npc);
};
