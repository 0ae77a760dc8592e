#pragma once

#include "core/lists/collection_extensions.h"
#include "core/logger.h"
#include "platform/app/device.h"

#include <numeric>

// Random picks. All of them use the random numbers of device.h.

// True with this probability, from 0 to 1.
inline bool RandomBoolFromPercent(float ratio)
{
	return device::Random(0.f, 1.f) <= ratio;
}
inline bool RandomBool()
{
	return RandomBoolFromPercent(0.5f);
}

// A random element of the list, or T{} when it is empty.
template <typename T>
T RandomItem(const std::vector<T>& list)
{
	return list.empty() ? T{} : list[std::size_t(device::Random(0, int(list.size())))];
}

// Shuffles a list. Some orders are a little likelier than others.
template <typename T>
void Shuffle(std::vector<T>& list)
{
	const auto any = [&list] { return std::size_t(device::Random(0, int(list.size()))); };
	for (std::size_t i = 0; i < list.size(); ++i)
		std::swap(list[any()], list[any()]);
}

// A random index, with a probability in proportion to its weight; the last one when all weights are 0.
template <typename Number>
int RandomWeightedList(const std::vector<Number>& weights)
{
	Number left = device::Random(Number(0), std::accumulate(weights.begin(), weights.end(), Number(0)));
	int chosen = int(weights.size()) - 1;
	// For fractions, `left` may begin as high as the sum. Then the last index that has a weight is chosen.
	for (std::size_t i = 0; i < weights.size() && left >= 0; ++i)
		if (weights[i] > 0)
		{
			chosen = int(i);
			left -= weights[i];
		}
	return chosen;
}

// A random number between the bounds that is not on the list; the lower bound when the list is as long as the range.
// Whole numbers stay below the upper bound.
template <typename Number>
Number GetNewIndex(Number minRange, Number maxRange, const std::type_identity_t<std::vector<Number>>& notThese)
{
	if (double(notThese.size()) >= double(maxRange) - double(minRange))
		return minRange;
	Number number = device::Random(minRange, maxRange);
	while (Contains(notThese, number))
		number = device::Random(minRange, maxRange);
	return number;
}

// The index of a random element that is not on the other list. When there is none, that is logged and the index is 0.
template <typename T>
int GetNewT(const std::vector<T>& pools, const std::type_identity_t<std::vector<T>>& notThese)
{
	std::vector<T> free = pools;
	std::erase_if(free, [&](const T& element) { return Contains(notThese, element); });
	if (!free.empty())
		return int(std::ranges::find(pools, RandomItem(free)) - pools.begin());
	Logger_Orvane::LogError(Format("GetNewIndex NotThisIndex Error {0} >= {1}", notThese.size(), pools.size()));
	return 0;
}

// The numbers from 0 to range - 1 in random order.
std::vector<int> GetRandomList(int range);

namespace String_Random
{
// A random text of the chosen kinds of characters. At least one kind must be chosen.
std::string Gen(int length, bool withLowercase, bool withUppercase, bool withNumbers);
}

// A unique id of 32 lower-case hexadecimal digits.
std::string GenerateUniqueID();
