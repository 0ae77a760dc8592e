/*
 * Puts together the row of books shown after a chapter. It takes the makers' list for the book,
 * drops what can't be recommended and fills the row up to five from shuffled candidates; without a
 * list the candidates fill all of it. The list is changed in place through a pointer into
 * recommendedBooks, so the next call for that book starts from the row as it was filled.
 */
#include "lobby/after_chapter/recommendations_after_chapter.h"

#include "broadcasts/broadcasts.h"
#include "core/lists/chance.h"
#include "core/made_at_start.h"
#include "player/playthrough_profile.h"

static const Made_At_Start<Proxy_End_Chapter_Recommended_Books> recommendations;

namespace
{
constexpr std::size_t row_size = 5;
// When the player's next chapter is a later one, the makers no longer choose.
constexpr int last_chosen_chapter = 2;

// Shuffles the books so that none stays in its place.
void MixUp(std::vector<std::string>& books)
{
	// Sattolo's shuffle: each step swaps a book with an earlier one, provided that Random leaves
	// out its upper bound. With three books i is 2, then 1; with one or none the loop doesn't run.
	for (std::size_t i = books.size(); i-- > 1;)
		std::swap(books[i], books[std::size_t(device::Random(0, int(i)))]);
}
}

std::vector<std::string> Proxy_End_Chapter_Recommended_Books::GetEndChapterRecommendedBroadcastInfo()
{
	// The profile doesn't remember an exclusive book as the last one played.
	const auto* playing = Find<Proxy_Current_Chapter_Manifest>(facade);
	const std::string id =
		playing ? playing->chapter->GetFullId() : Get<Proxy_Player_Playthrough_Progress>(facade).GetLastPlayedBookId();
	const Lobby_Book played = Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(id);
	if (!played)
		return {};
	std::vector<std::string> usual;
	std::vector<std::string>* chosen = FindChosen(*played);
	std::vector<std::string>& row = chosen ? *chosen : usual;
	std::erase_if(row, [&](const std::string& one) {
		const Lobby_Book book = Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(one);
		return !book || book->chapterProgress.hasCompleted;
	});
	// Only fills up: a chosen list of more than five isn't cut.
	for (const std::string& candidate : GetCandidates(id))
		if (row.size() < row_size)
			AddIfNotPresent(row, candidate);
	return row;
}

std::vector<std::string>* Proxy_End_Chapter_Recommended_Books::FindChosen(const VO_Lobby_Book_Data& played)
{
	if (played.chapterProgress.chapterNumber > last_chosen_chapter)
		return nullptr;
	// An empty result isn't remembered, so the broadcast is asked again at the next call.
	if (recommendedBooks.books.empty())
		recommendedBooks =
			Get<Proxy_Broadcasts>(facade)
				.GetBestMatchPayload<Config_End_Chapter_Recommended_Books>(Names_Broadcast::EndChapterRecommendedBooks)
				.value_or(Config_End_Chapter_Recommended_Books());
	const auto found =
		std::ranges::find(recommendedBooks.books, played.GetFullId(), &End_Chapter_Recommended_Books_Config::bookId);
	return found == recommendedBooks.books.end() ? nullptr : &found->bookList;
}

std::vector<std::string> Proxy_End_Chapter_Recommended_Books::GetCandidates(std::string_view played) const
{
	std::vector<std::string> unknown, begun, read;
	for (const Lobby_Book& book : Get<Proxy_Loaded_Lobby_Books>(facade).books)
	{
		const auto& progress = book->chapterProgress;
		if (book->GetFullId() == played || book->bookManifest.availableChapters == 0)
			continue;
		// The order of the tests matters, since a fully read book can also pass the test for a
		// begun one.
		auto& group = Proxy_Loaded_Lobby_Books::IsFullyRead(*book)               ? read
					  : progress.chapterNumber > 1 || progress.hasAlreadyStarted ? begun
																				 : unknown;
		group.push_back(book->GetFullId());
	}
	std::vector<std::string> candidates;
	for (auto* group : {&unknown, &begun, &read})
	{
		// Shuffled group by group, so that chance can't put a begun book before a new one.
		MixUp(*group);
		candidates.insert(candidates.end(), group->begin(), group->end());
	}
	return candidates;
}
