#pragma once

#include "core/app/version.h"
#include "core/lists/collection_extensions.h"
#include "platform/data/json.h"

// What the player has done in a book is kept in five small files, each named with the book's full id and its record's
// ending.

// Where the player is in the book.
struct VO_Book_Progress_Current_Chapter
{
	static constexpr std::string_view fileEnding = "_chp";
	static constexpr int FirstChapter = 1;

	int chapterNumber = FirstChapter;
	// The chapter's version when he last entered it.
	Version chapterVersion;
	bool hasAlreadyStarted = false;
	// The chapter was entered for the first time, and not yet left at its end.
	bool isFirstPlay = false;
	// The last released chapter has been read.
	bool hasCompleted = false;
	Stored_Date lastOpened;
	std::int64_t _totalReadTicks = 0;
	// He doesn't want to be asked again to finish an earlier book of the series before this one.
	bool neverShowConfirm = false;
	// Until this time, the book's chapters cost no key.
	Stored_Date freeEndTime;
	// The id of the latest purchase that has extended freeEndTime.
	int lastBoughtDay = 0;
	// Only while he reads: _totalReadTicks includes the time up to this moment.
	Stored_Date countedUntil;

	bool IsFree(const Date& now) const { return freeEndTime >= now; }
	// Whether he has read nothing of the book yet.
	bool IsUnread() const { return chapterNumber == FirstChapter && !hasAlreadyStarted && !hasCompleted; }
	// The player enters the chapter.
	void BeginRead(const Version& version, const Date& now);
	// Adds the reading time since BeginRead, or since the last EndRead.
	void EndRead(const Date& now);
	Time_Span TotalReadTime() const { return Time_Span(_totalReadTicks); }
	// "3h", "26h5min" or "7min".
	std::string TotalReadTimeStr() const;

	static void Fields(auto&& field, auto& progress)
	{
		field("chapterNumber", progress.chapterNumber, in_snapshot);
		field("chapterVersion", progress.chapterVersion, in_snapshot);
		field("hasAlreadyStarted", progress.hasAlreadyStarted, in_snapshot);
		field("isFirstPlay", progress.isFirstPlay, in_snapshot);
		field("hasCompleted", progress.hasCompleted, in_snapshot);
		// As a date in the cloud, as ticks in the file.
		field("lastOpened", static_cast<const Date&>(progress.lastOpened), in_snapshot);
		field("_lastOpenedTicks", progress.lastOpened, stored_only);
		field("_totalReadTicks", progress._totalReadTicks, in_snapshot);
		field("countedUntil", progress.countedUntil, stored_only);
		field("neverShowConfirm", progress.neverShowConfirm, in_snapshot);
		field("freeEndTimeTicks", progress.freeEndTime, in_snapshot);
		field("lastBoughtDay", progress.lastBoughtDay, in_snapshot);
	}
};

// The story as its runtime has saved it.
struct VO_Story_State_Json_Data
{
	static constexpr std::string_view fileEnding = "_strst";
	std::string stateJson;
	Version lastSavedVersion;
	std::string lastOpenedLanguageCode;

	static void Fields(auto&& field, auto& state)
	{
		field("stateJson", state.stateJson, in_snapshot);
		field("lastSavedVersion", state.lastSavedVersion, in_snapshot);
		field("lastOpenedLanguageCode", state.lastOpenedLanguageCode, in_snapshot);
	}
};

// The scene around the story: music, background, timer and modes.
struct VO_Current_Chapter_Custom_State
{
	static constexpr std::string_view fileEnding = "_cstst";
	std::string currentMusicTrack;
	std::string currentbeijing;
	// The player goes on after the saved line, instead of seeing it again.
	bool shouldForceContinue = false;
	bool isChoiceTimerActive = false;
	float choiceTimerDuration = 0;
	int choiceTimerDefaultIndex = 0;
	bool isChangeRecallMode = false;
	bool isChangePhoneMode = false;
	bool isChangeInnerMonologueMode = false;

	static void Fields(auto&& field, auto& state)
	{
		field("currentMusicTrack", state.currentMusicTrack, in_snapshot);
		field("currentbeijing", state.currentbeijing, in_snapshot);
		field("shouldForceContinue", state.shouldForceContinue, in_snapshot);
		field("isChoiceTimerActive", state.isChoiceTimerActive, in_snapshot);
		field("choiceTimerDuration", state.choiceTimerDuration, in_snapshot);
		field("choiceTimerDefaultIndex", state.choiceTimerDefaultIndex, in_snapshot);
		field("isChangeRecallMode", state.isChangeRecallMode, in_snapshot);
		field("isChangePhoneMode", state.isChangePhoneMode, in_snapshot);
		field("isChangeInnerMonologueMode", state.isChangeInnerMonologueMode, in_snapshot);
	}
};

// What he has paid for or was given in the book, once and for all.
struct VO_Premium_Content_Save_Data
{
	static constexpr std::string_view fileEnding = "_pchsd";
	std::vector<std::string> boughtPremiumChoices;
	std::vector<std::string> boughtPremiumHaircuts;
	std::vector<std::string> boughtPremiumOutfits;
	// As in "ch4_ada_call".
	std::vector<std::string> boughtAudioCalls;
	std::vector<std::string> receivedRandomRewards;
	std::vector<int> boughtChapters;
	std::vector<std::string> boughtPremiumDecorates;
	std::vector<std::string> boughtPremiumBags;

	// Only an exclusive book sells its first chapter, together with all others. Whoever has bought it keeps them all,
	// even when the makers move it to the ordinary books.
	bool HasChapter(int chapter) const
	{
		return Contains(boughtChapters, chapter) ||
			   Contains(boughtChapters, VO_Book_Progress_Current_Chapter::FirstChapter);
	}

	static void Fields(auto&& field, auto& content)
	{
		field("boughtPremiumChoices", content.boughtPremiumChoices, in_snapshot);
		field("boughtPremiumHaircuts", content.boughtPremiumHaircuts, in_snapshot);
		field("boughtPremiumOutfits", content.boughtPremiumOutfits, in_snapshot);
		field("boughtAudioCalls", content.boughtAudioCalls, in_snapshot);
		field("receivedRandomRewards", content.receivedRandomRewards, in_snapshot);
		field("boughtChapters", content.boughtChapters, in_snapshot);
		field("boughtPremiumDecorates", content.boughtPremiumDecorates, in_snapshot);
		field("boughtPremiumBags", content.boughtPremiumBags, in_snapshot);
	}
};

// The character whom he plays in the book.
struct VO_Player_Overall_Data
{
	static constexpr std::string_view fileEnding = "_plrst";
	std::string name;
	std::string haircut;
	std::string decorate;
	std::string bag;
	std::string somePreviousOutfit;
	std::string somePreviousHaircut;
	std::string somePreviousDecorate;
	std::string somePreviousBag;
	std::string outfit;
	std::string phenotype;
	std::vector<std::string> seenOutfits;
	// The story's variables that are kept from chapter to chapter, and the looks.
	Ordered_Map<std::string, std::string> customVariablesMapping;
	// The same as the file keeps it, without the looks.
	std::vector<std::string> customVariableNames;
	std::vector<std::string> customVariableValues;
	std::string lastChapterOutfit;
	std::string lastChapterHaircut;
	std::string lastChapterDecorate;
	std::string lastChapterBag;
	bool isClosetVisible = false;
	bool isClosetLocked = true;
	// At the beginning of the next chapter, the closet's state is copied to the two fields below.
	bool needSaveClosetStatus = true;
	bool onBeginClosetVisible = false;
	bool onBeginClosetLocked = true;

	// Each look under the name of its variable, as in "outfit".
	using Look = std::string VO_Player_Overall_Data::*;
	static const std::vector<std::pair<std::string_view, Look>> looks;
	// Copies the looks into customVariablesMapping.
	void UpdateCustomVariablesMapping();

	void BeforeWriting();
	void AfterReading();
	static void Fields(auto&& field, auto& player)
	{
		field("name", player.name, in_snapshot);
		field("haircut", player.haircut, in_snapshot);
		field("decorate", player.decorate, in_snapshot);
		field("bag", player.bag, in_snapshot);
		field("somePreviousOutfit", player.somePreviousOutfit, in_snapshot);
		field("somePreviousHaircut", player.somePreviousHaircut, in_snapshot);
		field("somePreviousDecorate", player.somePreviousDecorate, in_snapshot);
		field("somePreviousBag", player.somePreviousBag, in_snapshot);
		field("outfit", player.outfit, in_snapshot);
		field("phenotype", player.phenotype, in_snapshot);
		field("seenOutfits", player.seenOutfits, in_snapshot);
		field("customVariablesMapping", player.customVariablesMapping, in_snapshot);
		field("customVariableNames", player.customVariableNames, stored_only);
		field("customVariableValues", player.customVariableValues, stored_only);
		field("lastChapterOutfit", player.lastChapterOutfit, in_snapshot);
		field("lastChapterHaircut", player.lastChapterHaircut, in_snapshot);
		field("lastChapterDecorate", player.lastChapterDecorate, in_snapshot);
		field("lastChapterBag", player.lastChapterBag, in_snapshot);
		field("isClosetVisible", player.isClosetVisible, in_snapshot);
		field("isClosetLocked", player.isClosetLocked, in_snapshot);
		field("needSaveClosetStatus", player.needSaveClosetStatus, in_snapshot);
		field("onBeginClosetVisible", player.onBeginClosetVisible, in_snapshot);
		field("onBeginClosetLocked", player.onBeginClosetLocked, in_snapshot);
	}
};

// Only these functions access the files. Reading returns std::nullopt when a file is missing or can't be read. Writing
// std::nullopt deletes it.
namespace Utility_Book_Progress
{
std::optional<VO_Book_Progress_Current_Chapter> GetChapterProgressFor(std::string_view bookFullId);
void SetChapterProgressFor(
	std::string_view bookFullId, const std::optional<VO_Book_Progress_Current_Chapter>& progress);

std::optional<VO_Story_State_Json_Data> GetStoryStateFor(std::string_view bookFullId);
std::optional<VO_Current_Chapter_Custom_State> GetCustomStateFor(std::string_view bookFullId);
// Writes both, because they belong together.
void SetStoryStateFor(std::string_view bookFullId, const std::optional<VO_Story_State_Json_Data>& storyState,
	const std::optional<VO_Current_Chapter_Custom_State>& customState);

std::optional<VO_Premium_Content_Save_Data> GetPremiumContentDataFor(std::string_view bookFullId);
void SetPremiumContentDataFor(std::string_view bookFullId, const std::optional<VO_Premium_Content_Save_Data>& data);

std::optional<VO_Player_Overall_Data> GetPlayerOverallDataFor(std::string_view bookFullId);
void SetPlayerOverallDataFor(std::string_view bookFullId, const std::optional<VO_Player_Overall_Data>& data);
}
