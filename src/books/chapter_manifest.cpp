#include "books/chapter_manifest.h"

#include "core/logger.h"
#include "platform/data/text.h"

#include <algorithm>

void Proxy_Loaded_Book_Chapters_Manifests::Add(Chapter chapter)
{
	if (!chapter)
		return Logger_Orvane::LogError("Trying to add a NULL chapter manifest");
	chapters.push_back(std::move(chapter));
}

Chapter Proxy_Loaded_Book_Chapters_Manifests::GetForBookAndChapterNumber(
	std::string_view fullBookId, int chapterNumber) const
{
	const auto found = std::ranges::find_if(chapters, [&](const Chapter& chapter) {
		return chapter->chapterNumber == chapterNumber && chapter->GetFullId() == fullBookId;
	});
	if (found != chapters.end())
		return *found;
	Logger_Orvane::LogError(Format("Can't find chapter manifest for book {0} : {1}", fullBookId, chapterNumber));
	return nullptr;
}
