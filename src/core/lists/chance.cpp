/*
 * Builds random orders, texts and ids.
 */
#include "core/lists/chance.h"

std::vector<int> GetRandomList(int range)
{
	std::vector<int> numbers;
	for (int i = 0; i < range; ++i)
		numbers.push_back(GetNewIndex(0, range, numbers));
	return numbers;
}

std::string String_Random::Gen(int length, bool withLowercase, bool withUppercase, bool withNumbers)
{
	std::string alphabet;
	if (withLowercase)
		alphabet += "abcdefghijklmnopqrstuvwxyz";
	if (withUppercase)
		alphabet += "ABCDEFGHIJKLMNOPQRSTUVWXYZ";
	if (withNumbers)
		alphabet += "0123456789";

	std::string text;
	for (int i = 0; i < length; ++i)
		text += alphabet.at(std::size_t(device::Random(0, int(alphabet.size()))));
	return text;
}

std::string GenerateUniqueID()
{
	// Without its four hyphens, a GUID of 36 characters has 32.
	return ReplaceAll(device::NewGuid(), "-", "");
}
