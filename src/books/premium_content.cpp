/*
 * Keeps the purchases of one loaded book in memory and writes them back into that book's progress.
 * InitializeForBook must come before an addition or Save, since both work on the loaded record and
 * store it under the loaded id. An addition that is new to its list is saved at once, and Save
 * then asks for a synchronization. The static checks read the stored record of the given book
 * instead.
 */
#include "books/premium_content.h"

#include "core/made_at_start.h"
#include "core/storage/sync_request.h"
#include "platform/data/text.h"

static const Made_At_Start<Proxy_Premium_Content_Save_Data> premiumContent;

namespace
{
// The chapter is part of the key: call "anna" bought in chapter 3 is stored as "ch3_anna", so
// "ch4_anna" isn't found.
std::string GetAudioCallIdWithChapter(int chapterNumber, std::string_view audioCallId)
{
	return Format("ch{0}_{1}", chapterNumber, audioCallId);
}
}

void Proxy_Premium_Content_Save_Data::InitializeForBook(std::string bookId)
{
	// A book without a stored record starts with an empty one, so nothing remains of the book
	// loaded before.
	data = Utility_Book_Progress::GetPremiumContentDataFor(bookId).value_or(VO_Premium_Content_Save_Data());
	_currentBookId = std::move(bookId);
}

void Proxy_Premium_Content_Save_Data::RenameBought(List list, std::string_view oldId, std::string_view newId)
{
	std::vector<std::string>& bought = data.*list;
	// An id that isn't in the list changes nothing. A found one is overwritten in place.
	if (const auto old = std::ranges::find(bought, Culture().ToLower(oldId)); old != bought.end())
		*old = Culture().ToLower(newId);
}

void Proxy_Premium_Content_Save_Data::Save() const
{
	// Stored first, so that the synchronization requested below can already find the purchase.
	Utility_Book_Progress::SetPremiumContentDataFor(_currentBookId, data);
	// The game server must not get the lower balance without what was bought for it.
	SendNotification(Config_Synchronization_Request::SynchronizeGameState,
		Config_Synchronization_Request::NotImportant(_currentBookId));
}

void Proxy_Premium_Content_Save_Data::AddBoughtAudioCall(int chapterNumber, std::string_view audioCallId)
{
	Add(data.boughtAudioCalls, GetAudioCallIdWithChapter(chapterNumber, audioCallId));
}

bool Proxy_Premium_Content_Save_Data::IsAudioCallAlreadyBought(int chapterNumber, std::string_view id) const
{
	return Contains(data.boughtAudioCalls, GetAudioCallIdWithChapter(chapterNumber, id));
}

bool Proxy_Premium_Content_Save_Data::IsChapterAlreadyBought(std::string_view bookId, int chapterNumber)
{
	const auto stored = Utility_Book_Progress::GetPremiumContentDataFor(bookId);
	return stored && stored->HasChapter(chapterNumber);
}

bool Proxy_Premium_Content_Save_Data::HasPremiumChoicesBought(std::string_view bookId)
{
	const auto stored = Utility_Book_Progress::GetPremiumContentDataFor(bookId);
	return stored && (!stored->boughtPremiumChoices.empty() || !stored->boughtPremiumHaircuts.empty() ||
						 !stored->boughtPremiumDecorates.empty() || !stored->boughtPremiumBags.empty() ||
						 !stored->boughtPremiumOutfits.empty());
}
