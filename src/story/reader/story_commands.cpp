/*
 * Turns the lines of a story into command records, and the texts of choices into choices.
 * ParseStoryLine takes the first entry of the table that recognises the line, wraps the line in a
 * Line and lets the entry's function fill a record. Those functions report a missing or wrong
 * parameter by throwing std::invalid_argument, which ParseStoryLine logs and turns into null.
 * Choices go another way: ParseChoice falls back to the whole text, so that no choice is dropped.
 * Nothing is kept between calls.
 */
#include "story/reader/story_commands.h"

#include "books/premium_content.h"
#include "core/logger.h"
#include "platform/data/text.h"
#include "shop/price_converter.h"

#include <algorithm>

namespace
{
using Record = std::shared_ptr<const ICmdData>;

std::string Lower(std::string_view text)
{
	return Culture().ToLower(text);
}

// A line whose command was recognised, for its parser. The functions throw when the line lacks what they read.
struct Line
{
	// The text and the tags belong to the caller, so a Line must not outlive the parsing.
	std::string_view text;
	const std::vector<std::string>& tags;
	// The length of what comes before the parameters: "CMD", a blank, the word of the command and a blank.
	std::size_t prefix;
	// Has to stay below text, since members are initialised in the order of their declaration.
	std::vector<std::string> words = Split(text);

	std::string Rest() const { return From(prefix); }
	std::string From(std::size_t position) const
	{
		// In "CMD ShowItem" the prefix is 13 but the text has 12 characters. Without the limit,
		// substr would throw std::out_of_range, which ParseStoryLine does not catch.
		std::string rest = Trim(text.substr(std::min(position, text.size())));
		if (rest.empty())
			throw std::invalid_argument("it ends too early");
		return rest;
	}
	// Counted from 1.
	const std::string& Word(std::size_t number) const
	{
		// Word 1 is "CMD", 2 the command and 3 its first parameter. The number must not be 0, and
		// an empty word counts as missing.
		if (words.size() < number || words[number - 1].empty())
			throw std::invalid_argument("it has too few words");
		return words[number - 1];
	}
	int Number(std::size_t word) const
	{
		if (const auto number = ParseInt(Word(word)))
			return *number;
		throw std::invalid_argument(Word(word) + " is no number");
	}
	bool HasTag(std::string_view tag) const { return std::ranges::find(tags, tag) != tags.end(); }
};

template <typename Data>
Record Make(auto fill)
{
	// The record can be changed only in here; it is handed out as const. When fill throws, the
	// unfinished record is dropped.
	const auto data = std::make_shared<Data>();
	fill(*data);
	return data;
}
template <typename Data>
Record Plain(const Line&)
{
	return std::make_shared<Data>();
}
// The one parameter of the command, as it is written or in lower case.
template <typename Data, std::string Data::* field>
Record WithRest(const Line& line)
{
	return Make<Data>([&](Data& data) { data.*field = line.Rest(); });
}
template <typename Data, std::string Data::* field>
Record WithLowerRest(const Line& line)
{
	return Make<Data>([&](Data& data) { data.*field = Lower(line.Rest()); });
}
// For a command that opens a closet: the set that it shows, and the item that is selected at first.
template <typename Data, std::string Data::* item>
Record WithSet(const Line& line)
{
	return Make<Data>([&](Data& data) {
		data.setName = Lower(line.Word(3));
		data.*item = Lower(line.Word(4));
	});
}

Record ReadDialogue(const Line& line)
{
	return Make<Data_Dialogue_Line_Cmd>([&](Data_Dialogue_Line_Cmd& data) {
		// IsDialogue has made sure that there is a colon. Later colons belong to the text. The
		// character after the first one is taken for a blank and skipped: "Anna: Hi" has its colon
		// at 4 and its text from 6, while "Anna:" has nothing there and gets the dots.
		const std::size_t colon = line.text.find(':');
		data.characterName = line.text.substr(0, colon);
		// Authors write markup in square brackets, and "%" for the "#" that ink takes for a tag.
		std::string text = colon + 2 < line.text.size() ? std::string(line.text.substr(colon + 2)) : "...";
		std::ranges::replace(text, '[', '<');
		std::ranges::replace(text, ']', '>');
		// Only a "%" right after "color=" is changed, so "50%" stays: "[color=%ff0000]" ends as
		// "<color=#ff0000>".
		text = ReplaceAll(text, "color=%", "color=#");
		// When nothing but line breaks is left, the search gives npos, which plus 1 is 0, and the
		// line becomes empty.
		data.dialogueLine = text.substr(0, text.find_last_not_of("\r\n") + 1);
		// "fe_happy" gives "happy". The last such tag counts, and without one the expression stays
		// "neutral".
		for (const std::string& tag : line.tags)
			if (tag.starts_with("fe_"))
				data.facialExpression = ReplaceAll(tag, "fe_", "");
		data.isNameHidden = line.HasTag("hidden_name");
		data.showNpcAsPlayer = line.HasTag("show_as_player");
		data.showPlayerAsNpc = line.HasTag("show_as_npc");
		data.instantEmotion = line.HasTag("instant_emotion");
		data.ShowClosetTip = line.HasTag("show_closet_tip");
	});
}

Record ReadName(const Line& line)
{
	return Make<VO_Enter_Name_Cmd_Data>([&](auto& data) {
		data.targetVariableName = line.Word(3);
		// In "CMD EnterName heroName Your name?" the prefix is 14 and the variable has 8 letters,
		// so the caption starts at 23. This counts on single blanks. A missing caption makes the
		// line a broken one.
		data.caption = line.From(line.prefix + data.targetVariableName.size() + 1);
	});
}

// One that names no set opens nothing.
Record ReadOutfitCloset(const Line& line)
{
	return Make<VO_Open_Closet_Cmd_Data>([&](auto& data) {
		// A set without an item to select is also treated as no set, and the record keeps its
		// empty names.
		if (line.words.size() < 4)
			return;
		data.setName = Lower(line.Word(3));
		data.defaultSelectedOutfitName = Lower(line.Word(4));
		// The variable is optional and, unlike the ids, keeps its capitals.
		if (line.words.size() > 4)
			data.saveToVariableName = line.words[4];
	});
}

Record ReadReward(const Line& line)
{
	// "CMD RandomReward gift7 Keys 3" gives the id gift7, the type Keys and the quantity 3. The
	// type is not checked here.
	return Make<VO_Random_Reward_Cmd_Data>([&](auto& data) {
		data.id = line.Word(3);
		data.rewardType = line.Word(4);
		data.quantity = line.Number(5);
	});
}

Record ReadBreadcrumb(const Line& line)
{
	// A wrong number becomes 0 instead of a broken line. The table's word ends in a blank, so a
	// recognised line is at least as long as the prefix.
	return Make<VO_Breadcrumb_Cmd_Data>(
		[&](auto& data) { data.breadcrumbNumber = ParseInt(line.text.substr(line.prefix)).value_or(0); });
}

Record ReadTimer(const Line& line)
{
	return Make<VO_Timer_Start_Cmd_Data>([&](auto& data) {
		data.duration = line.Number(3);
		data.defaultChoiceIndex = line.Number(4);
	});
}

Record ReadCall(const Line& line)
{
	const std::string text = CollapseSpaces(line.text);
	const std::vector<std::string> words = Split(text);
	// "CMD", the command and three pairs of a name and a value. The check also keeps words[i + 1]
	// below within the list.
	if (words.size() != 8)
		throw std::invalid_argument(Format("Incorrect number of parameters in command: «{0}»", text));
	return Make<VO_Audio_Call_Cmd_Data>([&](auto& data) {
		// The pairs may come in any order. A PriceTier whose value is no number ends in the last
		// branch, as an undefined parameter does.
		for (std::size_t i = 2; i < words.size(); i += 2)
		{
			if (words[i] == "Bundle")
				data.bundleName = words[i + 1];
			else if (words[i] == "CharacterName")
				data.characterName = words[i + 1];
			else if (const auto tier = ParseInt(words[i + 1]); tier && words[i] == "PriceTier")
				data.priceTier = *tier;
			else
				throw std::invalid_argument(Format("Undefined parameter «{0}» in command: «{1}»", words[i], text));
		}
	});
}

Record ReadNotice(const Line& line)
{
	return Make<VO_Show_Notice_Cmd_Data>([&](auto& data) {
		const std::string key = Lower(line.Rest());
		// "Closet_Tip" and "#Closet_Tip" both give "#closet_tip".
		data.noticeKey = key.starts_with('#') ? key : "#" + key;
	});
}

bool IsDialogue(std::string_view line)
{
	// Choices and ink's braces may contain a colon too, so their first characters are ruled out.
	// The line must not be empty, which ParseStoryLine checks first.
	return line.find(':') != line.npos && line.find("CMD") == line.npos &&
		   std::string_view("*+{").find(line[0]) == std::string_view::npos;
}

enum class Found
{
	// Right after "CMD ", not at the first character of the line.
	at_the_start,
	anywhere,
};

struct Parser
{
	// A blank at the end demands a parameter and keeps longer names apart: "OpenCloset " does not
	// match "OpenClosetAllAvailable".
	std::string_view word;
	Record (*read)(const Line& line);
	Found where = Found::at_the_start;
};

// The first parser that recognises the line reads it. The order matters, as some words may stand anywhere in a line.
const Parser parsers[] = {
	{"FadeToBG ", WithRest<VO_Fade_To_Bg_Cmd_Data, &VO_Fade_To_Bg_Cmd_Data::backgroundName>},
	{"PanToBG", WithRest<VO_Pan_To_Bg_Cmd_Data, &VO_Pan_To_Bg_Cmd_Data::backgroundName>, Found::anywhere},
	{":", ReadDialogue},
	{"OpenFaceCloset", Plain<Data_Open_Face_Closet_Cmd>, Found::anywhere},
	{"EnterName", ReadName},
	{"PlayMusic", WithRest<VO_Play_Music_Cmd_Data, &VO_Play_Music_Cmd_Data::trackName>, Found::anywhere},
	{"ShowItem", WithLowerRest<VO_Show_Item_Cmd_Data, &VO_Show_Item_Cmd_Data::itemName>},
	{"OpenClosetAllAvailable", Plain<VO_Open_Closet_All_Available_Cmd_Data>},
	{"OpenCloset ", ReadOutfitCloset},
	{"OpenHairCloset ", WithSet<VO_Open_Hair_Closet_Cmd_Data, &VO_Open_Hair_Closet_Cmd_Data::haircutName>},
	{"ForceWearOutfit ", WithLowerRest<VO_Force_Wear_Outfit_Cmd_Data, &VO_Force_Wear_Outfit_Cmd_Data::outfitName>},
	{"ForceWearHaircut ", WithRest<VO_Force_Wear_Haircut_Cmd_Data, &VO_Force_Wear_Haircut_Cmd_Data::haircutName>},
	{"ForceWearPhenotype ",
		WithRest<VO_Force_Wear_Phenotype_Cmd_Data, &VO_Force_Wear_Phenotype_Cmd_Data::phenotypeName>},
	{"LockCloset", Plain<VO_Lock_Closet_Cmd_Data>},
	{"UnlockCloset", Plain<VO_Unlock_Closet_Cmd_Data>},
	{"ForceWearFormerOutfit", Plain<VO_Force_Wear_Former_Outfit_Cmd_Data>},
	{"ForceWearFormerHaircut", Plain<VO_Force_Wear_Former_Haircut_Cmd_Data>},
	{"RandomReward", ReadReward},
	{"StartChooseItem ", WithRest<VO_Start_Choose_Item_Cmd_Data, &VO_Start_Choose_Item_Cmd_Data::caption>},
	{"Breadcrumb ", ReadBreadcrumb},
	{"TimerStart ", ReadTimer},
	{"AudioCall", ReadCall},
	{"ChangeRecallMode", WithLowerRest<VO_Change_Recall_Mode_Cmd_Data, &VO_Change_Recall_Mode_Cmd_Data::mode>},
	{"ChangePhoneMode", WithLowerRest<VO_Change_Phone_Mode_Cmd_Data, &VO_Change_Phone_Mode_Cmd_Data::mode>},
	{"ChangeInnerMonologueMode",
		WithLowerRest<VO_Change_Inner_Monologue_Mode_Cmd_Data, &VO_Change_Inner_Monologue_Mode_Cmd_Data::mode>},
	{"ShowNotice ", ReadNotice},
	{"OpenDecorCloset ", WithSet<VO_Open_Decorate_Closet_Cmd_Data, &VO_Open_Decorate_Closet_Cmd_Data::decorateName>},
	{"ForceWearDecor ", WithRest<VO_Force_Wear_Decor_Cmd_Data, &VO_Force_Wear_Decor_Cmd_Data::decorName>},
	{"OpenBagCloset ", WithSet<VO_Open_Bag_Closet_Cmd_Data, &VO_Open_Bag_Closet_Cmd_Data::bagName>},
	{"ForceWearBag ", WithRest<VO_Force_Wear_Bag_Cmd_Data, &VO_Force_Wear_Bag_Cmd_Data::bagName>},
};

constexpr std::string_view command = "CMD ";

bool Knows(const Parser& parser, std::string_view line)
{
	// Dialogue is told by its reader; its word in the table is not searched for. As it stands
	// before "PlayMusic", a spoken line that mentions that word remains dialogue.
	if (parser.read == ReadDialogue)
		return IsDialogue(line);
	if (parser.where == Found::anywhere)
		return line.find(parser.word) != line.npos;
	return line.starts_with(command) && line.substr(command.size()).starts_with(parser.word);
}

InkChoiceVO ParseChoice(const std::string& text, const Facade& facade, Choice_Form form)
{
	InkChoiceVO choice;
	// Set first, so that the early returns below still offer the whole text, with no price and no
	// id.
	choice.answer = text;
	if (!text.starts_with("PRICE_TIER"))
	{
		// The first word means nothing, the second one is the id.
		const std::vector<std::string> words = Split(text);
		if (words.size() < 3)
		{
			Logger_Orvane::LogError("Cannot parse choice " + text);
			return choice;
		}
		choice.id = words[1];
		// For "FREE stay1 Stay here" that is 4 + 5 + 2 = 11, where "Stay" begins. The 2 stands for
		// the two blanks.
		choice.answer = text.substr(words[0].size() + words[1].size() + 2);
		return choice;
	}
	// "PRICE_TIER 12 ID waltz_kiss Kiss him" is read in the present form, but not in the older
	// one, which takes a single digit.
	const auto parts = MatchText(text, form == Choice_Form::older ? "PRICE_TIER ([0-9]) ID ([^ ]+) (.+)"
																  : "PRICE_TIER ([0-9]+) ID ([a-zA-Z0-9_]+) (.+)");
	const auto tier = parts.empty() ? std::nullopt : ParseInt(parts[1]);
	if (!tier)
	{
		Logger_Orvane::LogError("Cannot parse choice " + text);
		return choice;
	}
	choice.priceTier = *tier;
	choice.cost = Get<Proxy_Price_Converter>(facade).Convert(*tier);
	choice.id = parts[2];
	choice.answer = parts[3];
	// The free tier counts as bought, without a look at the saved purchases.
	choice.alreadyBought = *tier == Proxy_Price_Converter::free_premium_tier ||
						   Get<Proxy_Premium_Content_Save_Data>(facade).IsChoiceAlreadyBought(choice.id);
	return choice;
}
}

std::shared_ptr<const ICmdData> ParseStoryLine(std::string_view line, const std::vector<std::string>& tags)
{
	if (line.empty())
		return nullptr;
	const auto parser = std::ranges::find_if(parsers, [line](const Parser& one) { return Knows(one, line); });
	if (parser == std::end(parsers))
	{
		Logger_Orvane::LogError(Format("Unknown command in line: {0}", line));
		return nullptr;
	}
	try
	{
		// The blank at the end of some words is trimmed and one is added for all, so "FadeToBG "
		// gives 4 + 8 + 1 = 13.
		const std::size_t prefix = command.size() + Trim(parser->word).size() + 1;
		return parser->read({line, tags, prefix});
	}
	catch (const std::invalid_argument& fault)
	{
		Logger_Orvane::LogError(Format("The story has a broken line, {0}: {1}", fault.what(), line));
		return nullptr;
	}
}

std::shared_ptr<const VO_Choices_Cmd_Data> ParseStoryChoices(
	const std::vector<std::string>& texts, const Facade& facade, Choice_Form form)
{
	const auto data = std::make_shared<VO_Choices_Cmd_Data>();
	for (const std::string& text : texts)
	{
		data->choices.push_back(ParseChoice(Trim(text), facade, form));
		// Counted from 0 after the choice is added. Malformed choices are added too, so the index
		// matches the place in texts.
		data->choices.back().choiceIndex = int(data->choices.size()) - 1;
	}
	return data;
}
