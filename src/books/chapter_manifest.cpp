/*
 * Files chapters under their book's full id, in order of arrival, and finds them again by a linear
 * search for the number. A failed lookup is logged and gives null, so callers must check.
 */
#include "books/chapter_manifest.h"

#include "core/logger.h"
#include "platform/data/text.h"

#include <algorithm>

void Proxy_Loaded_Book_Chapters_Manifests::Add(Chapter chapter)
{
	if (!chapter)
		return Logger_Orvane::LogError("Trying to add a NULL chapter manifest");
	chapters[chapter->GetFullId()].push_back(std::move(chapter));
}

Chapter Proxy_Loaded_Book_Chapters_Manifests::GetForBookAndChapterNumber(
	std::string_view fullBookId, int chapterNumber) const
{
	// Of two chapters with the same number, the one added first is found.
	if (const auto book = chapters.find(fullBookId); book != chapters.end())
		if (const auto found =
				std::ranges::find(book->second, chapterNumber, [](const Chapter& one) { return one->chapterNumber; });
			found != book->second.end())
			return *found;
	Logger_Orvane::LogError(Format("Can't find chapter manifest for book {0} : {1}", fullBookId, chapterNumber));
	return nullptr;
}
