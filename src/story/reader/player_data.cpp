/*
 * Loads, changes and saves the record of the player's character. InitializeForChapter replaces the
 * whole record in memory, the setters then work on it, and the store is written directly only by
 * Save and ResetForManifest_Chapter. SetLook, SetName and SetClosetLocked end with
 * PlayerDataChanged, once the record is complete. Restoring looks or the closet's status and
 * replacing ids send nothing, so a caller that wants listeners to follow has to notify them.
 */
#include "story/reader/player_data.h"

#include "core/lists/collection_extensions.h"
#include "core/made_at_start.h"
#include "story/reader/ink_story.h"

static const Made_At_Start<Proxy_Player_Overall_Data> playerData;

namespace
{
// Reads what stands between the first two characters and the first underscore: in "wz12_coat" the
// underscore is at 4, so two characters are read and give 12. Without an underscore, the rest of
// the id is read.
std::optional<int> ChapterOf(std::string_view outfitId)
{
	return outfitId.size() > 2 ? ParseInt(outfitId.substr(2, outfitId.find('_') - 2)) : std::nullopt;
}
}

void Proxy_Player_Overall_Data::InitializeForChapter(const Manifest_Chapter& chapter)
{
	data = Utility_Book_Progress::GetPlayerOverallDataFor(chapter.GetFullId()).value_or(VO_Player_Overall_Data());
}

void Proxy_Player_Overall_Data::Save(const Manifest_Chapter& chapter) const
{
	Utility_Book_Progress::SetPlayerOverallDataFor(chapter.GetFullId(), data);
}

void Proxy_Player_Overall_Data::TakeLooksFrom(const Proxy_Ink_Story& story)
{
	// A look whose variable the story does not declare keeps its present value.
	for (const auto& [name, look] : VO_Player_Overall_Data::looks)
		if (story.story.HasVariable(name))
			data.*look = story.VariableText(name);
	data.UpdateCustomVariablesMapping();
}

void Proxy_Player_Overall_Data::SetLook(Look look, const std::string& id)
{
	data.*look = id;
	// The mapping and the story's variables follow the new look before the notification, so that
	// listeners find all three in agreement.
	data.UpdateCustomVariablesMapping();
	if (auto* story = Find<Proxy_Ink_Story>(facade))
		story->ApplyLooks();
	SendNotification(PlayerDataChanged);
}

void Proxy_Player_Overall_Data::SetName(const std::string& name)
{
	data.name = name;
	SendNotification(PlayerDataChanged);
}

void Proxy_Player_Overall_Data::SetClosetLocked(bool isLocked)
{
	data.isClosetLocked = isLocked;
	data.isClosetVisible = true;
	SendNotification(PlayerDataChanged);
}

void Proxy_Player_Overall_Data::SaveClosetStatus()
{
	// Reading the request also clears it, so further calls change nothing until
	// SaveClosetStatusOnNextTime.
	if (!std::exchange(data.needSaveClosetStatus, false))
		return;
	data.onBeginClosetLocked = data.isClosetLocked;
	data.onBeginClosetVisible = data.isClosetVisible;
}

void Proxy_Player_Overall_Data::ResetClosetStatus()
{
	data.isClosetLocked = data.onBeginClosetLocked;
	data.isClosetVisible = data.onBeginClosetVisible;
}

void Proxy_Player_Overall_Data::ResetOutfitAndHaircutToLastCompletedChapter()
{
	data.outfit = data.lastChapterOutfit;
	data.haircut = data.lastChapterHaircut;
	data.decorate = data.lastChapterDecorate;
	data.bag = data.lastChapterBag;
}

void Proxy_Player_Overall_Data::ResetForManifest_Chapter(const Manifest_Chapter& chapter)
{
	// Clearing the memory alone would let the next InitializeForChapter load the old character
	// again.
	data = {};
	Utility_Book_Progress::SetPlayerOverallDataFor(chapter.GetFullId(), std::nullopt);
}

void Proxy_Player_Overall_Data::AddSeenOutfitIds(const std::vector<std::string>& ids)
{
	const std::size_t before = data.seenOutfits.size();
	for (const std::string& id : ids)
		AddIfNotPresent(data.seenOutfits, id);
	if (data.seenOutfits.size() == before)
		return;

	// Ids that name no chapter keep their places.
	std::vector<std::string*> places;
	// Chapter, then former place, so ids of one chapter keep their order. "wz12_a", "x", "wz3_b"
	// becomes "wz3_b", "x", "wz12_a". The ids are copied, as the places are overwritten below.
	std::vector<std::tuple<int, std::size_t, std::string>> sorted;
	for (std::string& id : data.seenOutfits)
		if (const auto chapter = ChapterOf(id))
		{
			sorted.emplace_back(*chapter, places.size(), id);
			places.push_back(&id);
		}
	std::ranges::sort(sorted);
	for (std::size_t i = 0; i < places.size(); ++i)
		*places[i] = std::get<std::string>(sorted[i]);
	SendNotification(PlayerDataChanged);
}

void Proxy_Player_Overall_Data::Replace(
	const std::vector<Mapping_Replace_Id>& mappings, std::initializer_list<Look> looks)
{
	// Mappings apply in turn: with a to b and then b to c, a look a ends as c.
	for (const Mapping_Replace_Id& mapping : mappings)
		for (const Look look : looks)
			if (data.*look == Culture().ToLower(mapping.oldValue))
				data.*look = Culture().ToLower(mapping.newValue);
	data.UpdateCustomVariablesMapping();
}

void Proxy_Player_Overall_Data::ReplaceOutfitsId(const std::vector<Mapping_Replace_Id>& mappings)
{
	using Data = VO_Player_Overall_Data;
	Replace(mappings, {&Data::outfit, &Data::somePreviousOutfit, &Data::lastChapterOutfit});
	for (const Mapping_Replace_Id& mapping : mappings)
	{
		const auto seen = std::ranges::find(data.seenOutfits, Culture().ToLower(mapping.oldValue));
		if (seen != data.seenOutfits.end())
			*seen = Culture().ToLower(mapping.newValue);
	}
}

void Proxy_Player_Overall_Data::ReplaceHaircutsId(const std::vector<Mapping_Replace_Id>& mappings)
{
	Replace(mappings, {&VO_Player_Overall_Data::haircut, &VO_Player_Overall_Data::somePreviousHaircut});
}

void Proxy_Player_Overall_Data::ReplaceDecoratesId(const std::vector<Mapping_Replace_Id>& mappings)
{
	Replace(mappings, {&VO_Player_Overall_Data::decorate, &VO_Player_Overall_Data::somePreviousDecorate});
}

void Proxy_Player_Overall_Data::ReplaceBagsId(const std::vector<Mapping_Replace_Id>& mappings)
{
	Replace(mappings, {&VO_Player_Overall_Data::bag, &VO_Player_Overall_Data::somePreviousBag});
}
