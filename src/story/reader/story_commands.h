/*
 * Defines the records that carry a parsed line to the command that handles it. ParseStoryLine
 * returns one as a pointer to const ICmdData, and Story_Command casts it back to its exact type
 * without a check, so the CmdName that links the two must belong to a single record. A record is
 * filled once, while it is parsed, and the defaults here are what a handler sees when the line
 * leaves something out. Choices travel as a record too, but come from ParseStoryChoices.
 */
#pragma once

#include "core/facade.h"
#include "platform/data/text.h"

#include <memory>
#include <string>
#include <vector>

// What the lines of a story ask the game to do. Each becomes one of these records, and its command name tells who
// carries it out (playback.h). A new command is its record here, its line in story_commands.cpp and its Story_Command.
struct ICmdData
{
	virtual ~ICmdData() = default;
	// Allows the name to be read through the base, when the type of the record is not known.
	virtual std::string_view cmdName() const = 0;
	// For the log.
	virtual std::string ToString() const { return std::string(cmdName()); }
};

// A record passes itself as Record, so that its own CmdName is returned. One without a CmdName
// does not compile. Story_Command reads the same constant without needing an object.
template <typename Record>
struct Cmd_Data : ICmdData
{
	std::string_view cmdName() const override { return Record::CmdName; }
};

struct Data_Dialogue_Line_Cmd : Cmd_Data<Data_Dialogue_Line_Cmd>
{
	// No such word stands in the story: a line is dialogue by its form, a speaker, a colon and the
	// text.
	static constexpr char CmdName[] = "DialogueLine";
	// The speaker's id, the same in every language.
	std::string characterName;
	// Ready to show: square brackets have become angle brackets, line breaks at the end are cut,
	// and a line without text holds "...".
	std::string dialogueLine;
	bool isNameHidden = false;
	std::string facialExpression = "neutral";
	// Set by the tag "show_as_player"; the next one by "show_as_npc". Each flag of this record is
	// false unless the line has its tag.
	bool showNpcAsPlayer = false;
	bool showPlayerAsNpc = false;
	bool instantEmotion = false;
	bool ShowClosetTip = false;

	std::string ToString() const override
	{
		// Keeps long lines short in the log. The dots in the format are added to short lines too.
		const std::string start = TextLength(dialogueLine) > 15 ? CutText(dialogueLine, 0, 14) : dialogueLine;
		return Format("CMD: {0}, character name: {1} (hidden:{2}), line: {3}..., expression: {4}", CmdName,
			characterName, isNameHidden, start, facialExpression);
	}
};

// The scene.
struct VO_Fade_To_Bg_Cmd_Data : Cmd_Data<VO_Fade_To_Bg_Cmd_Data>
{
	// Differs from "FadeToBG", which authors write. This one only ties the record to its command,
	// so a change here leaves the syntax of the stories alone.
	static constexpr char CmdName[] = "FadeToBg";
	std::string backgroundName;
	std::string ToString() const override
	{
		return Format("CMD: {0}, background view name: {1}", CmdName, backgroundName);
	}
};
struct VO_Pan_To_Bg_Cmd_Data : Cmd_Data<VO_Pan_To_Bg_Cmd_Data>
{
	static constexpr char CmdName[] = "PanToBG";
	std::string backgroundName;
};
struct VO_Play_Music_Cmd_Data : Cmd_Data<VO_Play_Music_Cmd_Data>
{
	static constexpr char CmdName[] = "PlayMusic";
	std::string trackName;
	std::string ToString() const override { return Format("CMD: {0}, track: {1}", CmdName, trackName); }
};
struct VO_Show_Item_Cmd_Data : Cmd_Data<VO_Show_Item_Cmd_Data>
{
	static constexpr char CmdName[] = "ShowItem";
	// In lower case, whatever the author wrote.
	std::string itemName;
	std::string ToString() const override { return Format("{0} {1}", CmdName, itemName); }
};
struct VO_Show_Notice_Cmd_Data : Cmd_Data<VO_Show_Notice_Cmd_Data>
{
	static constexpr char CmdName[] = "ShowNotice";
	// In lower case and with "#" in front, even when the line had none.
	std::string noticeKey;
	std::string ToString() const override { return Format("{0} {1}", CmdName, noticeKey); }
};
// "1" switches a mode on.
struct VO_Change_Recall_Mode_Cmd_Data : Cmd_Data<VO_Change_Recall_Mode_Cmd_Data>
{
	static constexpr char CmdName[] = "ChangeRecallMode";
	std::string mode;
	// The text has to be exactly "1"; "0", "on" and "true" all leave the mode off.
	bool IsOn() const { return mode == "1"; }
	std::string ToString() const override { return Format("{0} {1}", CmdName, mode); }
};
struct VO_Change_Phone_Mode_Cmd_Data : Cmd_Data<VO_Change_Phone_Mode_Cmd_Data>
{
	static constexpr char CmdName[] = "ChangePhoneMode";
	std::string mode;
	bool IsOn() const { return mode == "1"; }
	std::string ToString() const override { return Format("{0} {1}", CmdName, mode); }
};
struct VO_Change_Inner_Monologue_Mode_Cmd_Data : Cmd_Data<VO_Change_Inner_Monologue_Mode_Cmd_Data>
{
	static constexpr char CmdName[] = "ChangeInnerMonologueMode";
	std::string mode;
	bool IsOn() const { return mode == "1"; }
	std::string ToString() const override { return Format("{0} {1}", CmdName, mode); }
};

// What the player is asked, and what he is given.
struct VO_Enter_Name_Cmd_Data : Cmd_Data<VO_Enter_Name_Cmd_Data>
{
	static constexpr char CmdName[] = "EnterName";
	// Keeps its capitals, as it names a variable of the story.
	std::string targetVariableName;
	std::string caption;
	std::string ToString() const override { return "Enter Name Cmd"; }
};
struct VO_Start_Choose_Item_Cmd_Data : Cmd_Data<VO_Start_Choose_Item_Cmd_Data>
{
	static constexpr char CmdName[] = "StartChooseItem";
	std::string caption;
};
// Both numbers must stand in the line, or no record is made. Their range is not checked by the
// parser.
struct VO_Timer_Start_Cmd_Data : Cmd_Data<VO_Timer_Start_Cmd_Data>
{
	static constexpr char CmdName[] = "TimerStart";
	int duration = 0;
	int defaultChoiceIndex = 0;
};
// The line gives its three values as named pairs, for example "Bundle night CharacterName Anna
// PriceTier 2".
struct VO_Audio_Call_Cmd_Data : Cmd_Data<VO_Audio_Call_Cmd_Data>
{
	static constexpr char CmdName[] = "AudioCall";
	std::string bundleName;
	std::string characterName;
	int priceTier = 0;
	std::string ToString() const override
	{
		return Format(
			"CMD: {0}, Bundle: {1}, CharacterName: {2}, PriceTier: {3}", CmdName, bundleName, characterName, priceTier);
	}
};
struct VO_Random_Reward_Cmd_Data : Cmd_Data<VO_Random_Reward_Cmd_Data>
{
	static constexpr char CmdName[] = "RandomReward";
	std::string id;
	// "Diamonds", "Keys" or "Token".
	std::string rewardType;
	// Taken as written: the parser accepts any whole number that can be read, so a handler should
	// not count on a positive one.
	int quantity = 0;
};
struct VO_Breadcrumb_Cmd_Data : Cmd_Data<VO_Breadcrumb_Cmd_Data>
{
	static constexpr char CmdName[] = "Breadcrumb";
	// Also 0 when the line holds no number.
	int breadcrumbNumber = 0;
};

// The closet.
struct Data_Open_Face_Closet_Cmd : Cmd_Data<Data_Open_Face_Closet_Cmd>
{
	static constexpr char CmdName[] = "OpenFaceCloset";
};
struct VO_Open_Closet_All_Available_Cmd_Data : Cmd_Data<VO_Open_Closet_All_Available_Cmd_Data>
{
	// The story's word for it is "OpenClosetAllAvailable"; this longer name serves only to find
	// the command.
	static constexpr char CmdName[] = "VO_Open_Closet_All_Available_Cmd_Data";
};
struct VO_Open_Closet_Cmd_Data : Cmd_Data<VO_Open_Closet_Cmd_Data>
{
	static constexpr char CmdName[] = "OpenCloset";
	// Empty when the line has fewer than four words. The two names below are then empty too, and
	// the handler has to expect that.
	std::string setName;
	std::string defaultSelectedOutfitName;
	// Empty when the line names no variable.
	std::string saveToVariableName;
	std::string ToString() const override
	{
		return Format("CMD: {0}, set: {1} default: {2}. Save to variable: {3}", CmdName, setName,
			defaultSelectedOutfitName, saveToVariableName);
	}
};
// Unlike the outfit closet, this one and those for decor and bags need both names: a line that
// lacks one is logged and gives no record.
struct VO_Open_Hair_Closet_Cmd_Data : Cmd_Data<VO_Open_Hair_Closet_Cmd_Data>
{
	static constexpr char CmdName[] = "OpenHairCloset";
	std::string setName;
	std::string haircutName;
	std::string ToString() const override { return Format("{0} {1} {2}", CmdName, setName, haircutName); }
};
struct VO_Open_Decorate_Closet_Cmd_Data : Cmd_Data<VO_Open_Decorate_Closet_Cmd_Data>
{
	static constexpr char CmdName[] = "OpenDecorCloset";
	std::string setName;
	std::string decorateName;
	std::string ToString() const override { return Format("{0} {1} {2}", CmdName, setName, decorateName); }
};
struct VO_Open_Bag_Closet_Cmd_Data : Cmd_Data<VO_Open_Bag_Closet_Cmd_Data>
{
	static constexpr char CmdName[] = "OpenBagCloset";
	std::string setName;
	std::string bagName;
	std::string ToString() const override { return Format("{0} {1} {2}", CmdName, setName, bagName); }
};
struct VO_Force_Wear_Outfit_Cmd_Data : Cmd_Data<VO_Force_Wear_Outfit_Cmd_Data>
{
	static constexpr char CmdName[] = "ForceWearOutfit";
	// In lower case, while the haircut, phenotype, decor and bag below keep the author's spelling.
	std::string outfitName;
};
struct VO_Force_Wear_Haircut_Cmd_Data : Cmd_Data<VO_Force_Wear_Haircut_Cmd_Data>
{
	static constexpr char CmdName[] = "ForceWearHaircut";
	std::string haircutName;
};
struct VO_Force_Wear_Phenotype_Cmd_Data : Cmd_Data<VO_Force_Wear_Phenotype_Cmd_Data>
{
	static constexpr char CmdName[] = "ForceWearPhenotype";
	std::string phenotypeName;
};
struct VO_Force_Wear_Decor_Cmd_Data : Cmd_Data<VO_Force_Wear_Decor_Cmd_Data>
{
	static constexpr char CmdName[] = "ForceWearDecor";
	std::string decorName;
};
struct VO_Force_Wear_Bag_Cmd_Data : Cmd_Data<VO_Force_Wear_Bag_Cmd_Data>
{
	static constexpr char CmdName[] = "ForceWearBag";
	std::string bagName;
};
// Carries no id, so the command itself has to know which outfit was the former one. The same goes
// for the haircut.
struct VO_Force_Wear_Former_Outfit_Cmd_Data : Cmd_Data<VO_Force_Wear_Former_Outfit_Cmd_Data>
{
	static constexpr char CmdName[] = "ForceWearFormerOutfit";
};
struct VO_Force_Wear_Former_Haircut_Cmd_Data : Cmd_Data<VO_Force_Wear_Former_Haircut_Cmd_Data>
{
	static constexpr char CmdName[] = "ForceWearFormerHaircut";
};
// Text after the command's word is ignored, here and in the other records without fields.
struct VO_Lock_Closet_Cmd_Data : Cmd_Data<VO_Lock_Closet_Cmd_Data>
{
	static constexpr char CmdName[] = "LockCloset";
};
struct VO_Unlock_Closet_Cmd_Data : Cmd_Data<VO_Unlock_Closet_Cmd_Data>
{
	static constexpr char CmdName[] = "UnlockCloset";
};

struct InkChoiceVO
{
	std::string answer;
	// Both prices are in diamonds. discountedPrice is set when the choice is shown.
	int cost = 0;
	int discountedPrice = 0;
	// Stays 0 for a choice without a price and for a malformed one.
	int priceTier = 0;
	// Empty for a malformed choice. A choice without a price has an id too.
	std::string id;
	// Also true for the free tier, which nobody has to buy.
	bool alreadyBought = false;
	int choiceIndex = 0;

	// An id alone is not enough, as unpriced choices have one. "PRICE_TIER 2 ID waltz_kiss Kiss
	// him" is premium, and stays so after it is bought.
	bool isPremium() const { return !id.empty() && priceTier > 0; }
	std::string ToString() const
	{
		return Format(
			"answer:{0} cost:{1} id:{2} premium:{3} alreadyBought:{4}", answer, cost, id, isPremium(), alreadyBought);
	}
};

// Not in the parsers' table: it is made by ParseStoryChoices from a whole list of texts, and it
// may be empty when the list is.
struct VO_Choices_Cmd_Data : Cmd_Data<VO_Choices_Cmd_Data>
{
	static constexpr char CmdName[] = "Choices";
	std::vector<InkChoiceVO> choices;

	std::string ToString() const override
	{
		std::string text = "Choices:";
		// The dollar sign is plain text; the number after it is the cost in diamonds.
		for (const InkChoiceVO& choice : choices)
			text += Format("\n{0} - ${1}", choice.answer, choice.cost);
		return text;
	}
};

// Returns null for an empty line, and also for an unknown command or wrong parameters, which are logged.
std::shared_ptr<const ICmdData> ParseStoryLine(std::string_view line, const std::vector<std::string>& tags);

// How a priced choice is written: "PRICE_TIER 2 ID waltz_kiss Kiss him", in the older stories with a tier of one digit.
enum class Choice_Form
{
	// Takes any id without blanks. The present form takes only letters, digits and underscores,
	// but a tier of several digits.
	older,
	present
};
// A malformed choice is offered for free, with its whole text.
std::shared_ptr<const VO_Choices_Cmd_Data> ParseStoryChoices(
	const std::vector<std::string>& texts, const Facade& facade, Choice_Form form = Choice_Form::present);
