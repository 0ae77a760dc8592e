#pragma once

#include "books/book_progress.h"
#include "books/chapter_manifest.h"

class Proxy_Ink_Story;

// An id of a look that has changed since the player saved it.
struct Mapping_Replace_Id
{
	std::string oldValue;
	std::string newValue;

	static void Fields(auto&& field, auto& mapping)
	{
		field("oldValue", mapping.oldValue);
		field("newValue", mapping.newValue);
	}
};

// The character whom the player plays in the book on screen: name, looks, and what the story remembers from chapter to
// chapter. It is saved with the chapter.
class Proxy_Player_Overall_Data : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Player_Overall_Data";
	static constexpr Topic<> PlayerDataChanged{"PlayerDataChanged"};
	explicit Proxy_Player_Overall_Data(Facade& facade) : Proxy(Name, facade) {}

	void InitializeForChapter(const Manifest_Chapter& chapter);
	void Save(const Manifest_Chapter& chapter) const;
	const VO_Player_Overall_Data& playerData() const { return data; }
	// For a story that resumes from an earlier state: takes over the looks of that state, as the story will set the
	// later ones again.
	void TakeLooksFrom(const Proxy_Ink_Story& story);

	// Also sets the story's variable for that look, and sends PlayerDataChanged. The data is saved only when the story
	// declares that variable and its value changes.
	using Look = VO_Player_Overall_Data::Look;
	void SetLook(Look look, const std::string& id);
	void SetOutfit(const std::string& id) { SetLook(&VO_Player_Overall_Data::outfit, id); }
	void SetHaircut(const std::string& id) { SetLook(&VO_Player_Overall_Data::haircut, id); }
	void SetDecorate(const std::string& id) { SetLook(&VO_Player_Overall_Data::decorate, id); }
	void SetBag(const std::string& id) { SetLook(&VO_Player_Overall_Data::bag, id); }
	void SetPhenotype(const std::string& id) { SetLook(&VO_Player_Overall_Data::phenotype, id); }
	void SetSomePreviousOutfit(const std::string& id) { SetLook(&VO_Player_Overall_Data::somePreviousOutfit, id); }
	void SetSomePreviousHaircut(const std::string& id) { SetLook(&VO_Player_Overall_Data::somePreviousHaircut, id); }
	void SetSomePreviousDecorate(const std::string& id) { SetLook(&VO_Player_Overall_Data::somePreviousDecorate, id); }
	void SetSomePreviousBag(const std::string& id) { SetLook(&VO_Player_Overall_Data::somePreviousBag, id); }
	void SetName(const std::string& name);
	// Removes a look until the chapter sets another one. Sends no notification.
	void TakeOff(Look look) { (data.*look).clear(); }

	void SetLastChapterOutfit(const std::string& id) { data.lastChapterOutfit = id; }
	void SetLastChapterHaircut(const std::string& id) { data.lastChapterHaircut = id; }
	void SetLastChapterDecorate(const std::string& id) { data.lastChapterDecorate = id; }
	void SetLastChapterBag(const std::string& id) { data.lastChapterBag = id; }
	void SetCustomVariable(const std::string& variableName, const std::string& newValue)
	{
		data.customVariablesMapping.insert_or_assign(variableName, newValue);
	}

	// Shows the closet's button, locked or not.
	void SetClosetLocked(bool isLocked);
	// The state of the closet's button at the beginning of the chapter: saved once per chapter, and restored when the
	// chapter is restarted.
	void SaveClosetStatus();
	void SaveClosetStatusOnNextTime() { data.needSaveClosetStatus = true; }
	void ResetClosetStatus();
	void ResetOutfitAndHaircutToLastCompletedChapter();
	// Forgets the character, in the file too.
	void ResetForManifest_Chapter(const Manifest_Chapter& chapter);

	// Sorted by the chapter that their ids name, as "wz12_coat" names the twelfth.
	void AddSeenOutfitIds(const std::vector<std::string>& ids);
	const std::vector<std::string>& GetSeenOutfitIds() const { return data.seenOutfits; }

	void ReplaceOutfitsId(const std::vector<Mapping_Replace_Id>& mappings);
	void ReplaceHaircutsId(const std::vector<Mapping_Replace_Id>& mappings);
	void ReplaceDecoratesId(const std::vector<Mapping_Replace_Id>& mappings);
	void ReplaceBagsId(const std::vector<Mapping_Replace_Id>& mappings);
	void NotifyPlayerDataChanged() { SendNotification(PlayerDataChanged); }

private:
	void Replace(const std::vector<Mapping_Replace_Id>& mappings, std::initializer_list<Look> looks);

	VO_Player_Overall_Data data;
};
