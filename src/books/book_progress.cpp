/*
 * Keeps a book's reading time and its character's variables up to date, and moves each of the five
 * records between memory and a file of its own. All getters and setters go through Read and Write,
 * where the record's type alone chooses the file. The looks live in their own fields: they are
 * left out of the variable lists before writing and put back after reading.
 */
#include "books/book_progress.h"

#include "core/lists/collection_extensions.h"
#include "core/storage/handling_file.h"
#include "platform/data/storage.h"
#include "platform/data/text.h"

#include <algorithm>

void VO_Book_Progress_Current_Chapter::BeginRead(const Version& version, const Date& now)
{
	// This must come before the next line, which sets the flag that it reads.
	isFirstPlay = !hasAlreadyStarted;
	hasAlreadyStarted = true;
	hasCompleted = false;
	chapterVersion = version;
	lastOpened = countedUntil = now;
}

void VO_Book_Progress_Current_Chapter::EndRead(const Date& now)
{
	// Counting from the later of the two moments lets EndRead run repeatedly without adding any
	// time twice. After a start at 10:00, calls at 10:05 and 10:08 add 5 and 3 minutes.
	_totalReadTicks += (now - std::max<Date>(lastOpened, countedUntil)).count();
	countedUntil = now;
}

std::string VO_Book_Progress_Current_Chapter::TotalReadTimeStr() const
{
	// Hours aren't split into days, so they can exceed 24. Less than a minute gives "0min".
	const auto hours = std::chrono::floor<std::chrono::hours>(TotalReadTime()).count();
	const int minutes = SplitSpan(TotalReadTime()).minutes;
	if (hours == 0)
		return Format("{0}min", minutes);
	return minutes == 0 ? Format("{0}h", hours) : Format("{0}h{1}min", hours, minutes);
}

using Player = VO_Player_Overall_Data;

const std::vector<std::pair<std::string_view, Player::Look>> Player::looks = {
	{"phenotype", &Player::phenotype},
	{"haircut", &Player::haircut},
	{"outfit", &Player::outfit},
	{"decorate", &Player::decorate},
	{"bag", &Player::bag},
	{"somePreviousOutfit", &Player::somePreviousOutfit},
	{"somePreviousHaircut", &Player::somePreviousHaircut},
	{"somePreviousDecorate", &Player::somePreviousDecorate},
	{"somePreviousBag", &Player::somePreviousBag},
};

void Player::UpdateCustomVariablesMapping()
{
	// An empty look is erased, or the story would still see the value of one that the character no
	// longer has.
	for (const auto& [name, look] : looks)
		if ((this->*look).empty())
			customVariablesMapping.erase(name);
		else
			customVariablesMapping.insert_or_assign(name, this->*look);
}

void Player::BeforeWriting()
{
	Ordered_Map<std::string, std::string> variables;
	// Only the lists for the file lack the looks; customVariablesMapping itself stays as it is.
	for (const auto& [name, value] : customVariablesMapping)
		if (std::ranges::find(looks, name, &std::pair<std::string_view, Look>::first) == looks.end())
			variables.insert_or_assign(name, value);
	ToLists(variables, customVariableNames, customVariableValues);
}

void Player::AfterReading()
{
	FromLists(customVariablesMapping, customVariableNames, customVariableValues);
	// The looks come after the lists, so a field prevails over a variable of the same name in the
	// file.
	UpdateCustomVariablesMapping();
}

namespace
{
template <typename Record>
std::string PathFor(std::string_view bookFullId)
{
	// For "waltz1", the chapter progress lies in books_progress under the name "waltz1_chp".
	return DataPath({"books_progress", std::string(bookFullId).append(Record::fileEnding)});
}

template <typename Record>
std::optional<Record> Read(std::string_view bookFullId)
{
	return Handling_File::GetFromFileOrNull<Record>(PathFor<Record>(bookFullId));
}

template <typename Record>
void Write(std::string_view bookFullId, const std::optional<Record>& record)
{
	if (record)
		Handling_File::SaveObjectToFile(PathFor<Record>(bookFullId), *record);
	else
		Handling_File::DeleteFileIfExists(PathFor<Record>(bookFullId));
}
}

namespace Utility_Book_Progress
{
std::optional<VO_Book_Progress_Current_Chapter> GetChapterProgressFor(std::string_view bookFullId)
{
	return Read<VO_Book_Progress_Current_Chapter>(bookFullId);
}

void SetChapterProgressFor(std::string_view bookFullId, const std::optional<VO_Book_Progress_Current_Chapter>& progress)
{
	Write(bookFullId, progress);
}

std::optional<VO_Story_State_Json_Data> GetStoryStateFor(std::string_view bookFullId)
{
	return Read<VO_Story_State_Json_Data>(bookFullId);
}

std::optional<VO_Current_Chapter_Custom_State> GetCustomStateFor(std::string_view bookFullId)
{
	return Read<VO_Current_Chapter_Custom_State>(bookFullId);
}

void SetStoryStateFor(std::string_view bookFullId, const std::optional<VO_Story_State_Json_Data>& storyState,
	const std::optional<VO_Current_Chapter_Custom_State>& customState)
{
	// A game that is killed between the two writes then shows a line twice. In the other order, the player would miss
	// one.
	if (storyState)
		Write(bookFullId, customState);
	// Without a story, this deletes its file before that of the scene, so a kill in between can't
	// leave a story whose scene is gone.
	Write(bookFullId, storyState);
	if (!storyState)
		Write(bookFullId, customState);
}

std::optional<VO_Premium_Content_Save_Data> GetPremiumContentDataFor(std::string_view bookFullId)
{
	return Read<VO_Premium_Content_Save_Data>(bookFullId);
}

void SetPremiumContentDataFor(std::string_view bookFullId, const std::optional<VO_Premium_Content_Save_Data>& data)
{
	Write(bookFullId, data);
}

std::optional<VO_Player_Overall_Data> GetPlayerOverallDataFor(std::string_view bookFullId)
{
	return Read<VO_Player_Overall_Data>(bookFullId);
}

void SetPlayerOverallDataFor(std::string_view bookFullId, const std::optional<VO_Player_Overall_Data>& data)
{
	Write(bookFullId, data);
}
}
