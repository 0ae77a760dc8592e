#include "books/premium_content.h"

#include "closet/looks.h"
#include "core/made_at_start.h"
#include "platform/data/text.h"

static const Made_At_Start<Proxy_Premium_Content_Save_Data> premiumContent;

namespace
{
std::string GetAudioCallIdWithChapter(int chapterNumber, std::string_view audioCallId)
{
	return Format("ch{0}_{1}", chapterNumber, audioCallId);
}

template <typename Asset>
void ReplaceIds(std::vector<std::string>& bought, const Facade& facade)
{
	for (const Mapping_Replace_Id& id :
		Get<Proxy_Current_Chapter_Looks_Manifest<Asset>>(facade).manifest.replaceIdMappings)
		if (const auto old = std::ranges::find(bought, Culture().ToLower(id.oldValue)); old != bought.end())
			*old = Culture().ToLower(id.newValue);
}
}

void Proxy_Premium_Content_Save_Data::InitializeForBook(std::string bookId)
{
	data = Utility_Book_Progress::GetPremiumContentDataFor(bookId).value_or(VO_Premium_Content_Save_Data());
	_currentBookId = std::move(bookId);
}

void Proxy_Premium_Content_Save_Data::InitializeForCurrentChapter()
{
	InitializeForBook(Get<Proxy_Current_Chapter_Manifest>(facade).chapter->GetFullId());
	ReplaceIds<Asset_Player_Outfit>(data.boughtPremiumOutfits, facade);
	ReplaceIds<Asset_Player_Haircut>(data.boughtPremiumHaircuts, facade);
	ReplaceIds<Asset_Player_Decorate>(data.boughtPremiumDecorates, facade);
	ReplaceIds<Asset_Player_Bag>(data.boughtPremiumBags, facade);
}

void Proxy_Premium_Content_Save_Data::Save() const
{
	Utility_Book_Progress::SetPremiumContentDataFor(_currentBookId, data);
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
	return stored && Contains(stored->boughtChapters, chapterNumber);
}

bool Proxy_Premium_Content_Save_Data::HasPremiumChoicesBought(std::string_view bookId)
{
	const auto stored = Utility_Book_Progress::GetPremiumContentDataFor(bookId);
	return stored && (!stored->boughtPremiumChoices.empty() || !stored->boughtPremiumHaircuts.empty() ||
						 !stored->boughtPremiumDecorates.empty() || !stored->boughtPremiumBags.empty() ||
						 !stored->boughtPremiumOutfits.empty());
}
