#pragma once

#include "books/book_progress.h"
#include "books/chapter_manifest.h"
#include "core/lists/collection_extensions.h"

// What the player has paid for or was given in one book, so that nothing is charged or given twice. It holds the book
// of the last InitializeForBook, and saves each addition.
class Proxy_Premium_Content_Save_Data : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Premium_Content_Save_Data";
	explicit Proxy_Premium_Content_Save_Data(Facade& facade) : Proxy(Name, facade) {}

	void InitializeForBook(std::string bookId);
	// For a look whose id has changed since he bought it. Doesn't save: each chapter renames it anew.
	using List = std::vector<std::string> VO_Premium_Content_Save_Data::*;
	void RenameBought(List list, std::string_view oldId, std::string_view newId);
	void Save() const;
	const VO_Premium_Content_Save_Data& premiumData() const { return data; }

	void AddBoughtPremiumChoice(const std::string& choiceId) { Add(data.boughtPremiumChoices, choiceId); }
	void AddBoughtPremiumOutfits(const std::string& outfitId) { Add(data.boughtPremiumOutfits, outfitId); }
	void AddBoughtPremiumHaircut(const std::string& haircutId) { Add(data.boughtPremiumHaircuts, haircutId); }
	void AddBoughtPremiumDecorate(const std::string& decorId) { Add(data.boughtPremiumDecorates, decorId); }
	void AddBoughtPremiumBag(const std::string& bagId) { Add(data.boughtPremiumBags, bagId); }
	void AddRandomRewardReceived(const std::string& randomRewardId) { Add(data.receivedRandomRewards, randomRewardId); }
	void AddBoughtChapters(int chapterNumber) { Add(data.boughtChapters, chapterNumber); }
	// A call is bought for one chapter.
	void AddBoughtAudioCall(int chapterNumber, std::string_view audioCallId);

	bool IsChoiceAlreadyBought(std::string_view id) const { return Contains(data.boughtPremiumChoices, id); }
	bool IsOutfitAlreadyBought(std::string_view id) const { return Contains(data.boughtPremiumOutfits, id); }
	bool IsHaircutAlreadyBought(std::string_view id) const { return Contains(data.boughtPremiumHaircuts, id); }
	bool IsDecorateAlreadyBought(std::string_view id) const { return Contains(data.boughtPremiumDecorates, id); }
	bool IsBagAlreadyBought(std::string_view id) const { return Contains(data.boughtPremiumBags, id); }
	bool IsRandomRewardAlreadyReceived(std::string_view id) const { return Contains(data.receivedRandomRewards, id); }
	bool IsChapterAlreadyBought(int chapterNumber) const { return data.HasChapter(chapterNumber); }
	bool IsAudioCallAlreadyBought(int chapterNumber, std::string_view id) const;
	// For any book; the loaded one stays. Calls, chapters and gifts don't count as premium choices.
	static bool IsChapterAlreadyBought(std::string_view bookId, int chapterNumber);
	static bool HasPremiumChoicesBought(std::string_view bookId);

protected:
	VO_Premium_Content_Save_Data data;

private:
	template <typename T>
	void Add(std::vector<T>& list, const T& id)
	{
		if (AddIfNotPresent(list, id))
			Save();
	}

	std::string _currentBookId;
};
