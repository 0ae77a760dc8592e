/*
 * Sorts names into the letter buckets of ICU's alphabetic index and gives back places in the
 * caller's list instead of the names. The ICU calls share one error code and do nothing once it
 * has failed, so one check at the end is enough.
 */
#include "platform/data/alphabet.h"

#include <unicode/alphaindex.h>

#include <stdexcept>

std::vector<Letter_Group> GroupByLetter(const std::vector<std::string>& names, std::string_view language)
{
	UErrorCode error = U_ZERO_ERROR;
	icu::AlphabeticIndex index(icu::Locale(std::string(language).c_str()), error);
	// The index keeps only pointers to these numbers, so the vector has its full size from the
	// start and mustn't grow.
	std::vector<int> places(names.size());
	for (std::size_t i = 0; i < names.size(); ++i)
	{
		places[i] = int(i);
		index.addRecord(icu::UnicodeString::fromUTF8(names[i]), &places[i], error);
	}
	std::vector<Letter_Group> groups;
	while (index.nextBucket(error))
	{
		if (index.getBucketRecordCount() == 0)
			continue;
		index.getBucketLabel().toUTF8String(groups.emplace_back().letter);
		while (index.nextRecord(error))
			groups.back().names.push_back(*static_cast<const int*>(index.getRecordData()));
	}
	if (U_FAILURE(error))
		throw std::runtime_error(std::string("names can't be grouped by letters: ") + u_errorName(error));
	return groups;
}
