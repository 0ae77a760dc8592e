/*
 * Checks random choices from lists, ranges and weights, the answers given when nothing can be
 * chosen, and random texts. Repetition covers the possible results, and one test uses a fixed seed
 * to reach a rare one.
 */
#include "core/lists/chance.h"

#include "engine_test.h"

#include <set>

using testing::ElementsAre, testing::MatchesRegex, testing::UnorderedElementsAre;

using Chance = Engine_Test;

TEST_F(Chance, PicksOnlyWhatMayCome)
{
	const std::vector<std::string> books{"ym1", "ab1", "cd1"};
	std::set<std::string> picked;
	std::set<int> numbers;
	for (int i = 0; i < 300; ++i)
	{
		picked.insert(RandomItem(books));
		// The upper end is excluded: of -2, -1, 0 and 1, the two forbidden numbers leave -1 and 0.
		numbers.insert(GetNewIndex(-2, 2, {-2, 1}));
		// The result is an index, and "ab1" stands at 1.
		EXPECT_EQ(GetNewT(books, {"cd1", "ym1"}), 1);
		EXPECT_EQ(RandomWeightedList(std::vector{0, 0, 5, 0}), 2);
		EXPECT_TRUE(RandomBoolFromPercent(1));
	}
	EXPECT_THAT(picked, ElementsAre("ab1", "cd1", "ym1"));
	EXPECT_THAT(numbers, ElementsAre(-1, 0));
	EXPECT_THAT(GetRandomList(4), UnorderedElementsAre(0, 1, 2, 3));

	std::vector<int> list{1, 2, 2, 3};
	Shuffle(list);
	EXPECT_THAT(list, UnorderedElementsAre(1, 2, 2, 3));
}

TEST_F(Chance, HasAnAnswerWhenNothingIsLeft)
{
	EXPECT_EQ(RandomItem(std::vector<int>()), 0);
	// Without any weight, the last index is the answer.
	EXPECT_EQ(RandomWeightedList(std::vector{0.f, 0.f, 0.f}), 2);
	EXPECT_EQ(GetNewIndex(3, 5, {3, 4}), 3);
	// Falls back to the first index and, unlike GetNewIndex, reports no problem.
	EXPECT_EQ(GetNewT(std::vector{7, 8, 9}, {7, 8, 9}), 0);
	EXPECT_THAT(TakeProblems(), ElementsAre("[Orvane] GetNewIndex NotThisIndex Error 3 >= 3"));
}

TEST_F(Chance, NeverPicksWhatHasNoWeight)
{
	// With this seed, the random number is the highest possible.
	constexpr int seed = 3138459;
	device::SeedRandom(seed);
	ASSERT_EQ(device::Random(0.f, 1.f), 1);
	// Seeded again because the check above has used up the number.
	device::SeedRandom(seed);
	EXPECT_EQ(RandomWeightedList(std::vector{2.f, 1.f, 0.f}), 1);
}

TEST_F(Chance, TextsHaveTheChosenLetters)
{
	EXPECT_THAT(String_Random::Gen(200, true, false, true), MatchesRegex("[[:lower:][:digit:]]{200}"));
	EXPECT_THAT(String_Random::Gen(200, false, true, false), MatchesRegex("[[:upper:]]{200}"));
	// No letters are needed for an empty text, but one character already throws.
	EXPECT_EQ(String_Random::Gen(0, false, false, false), "");
	EXPECT_THROW(String_Random::Gen(1, false, false, false), std::out_of_range);
	EXPECT_THAT(GenerateUniqueID(), MatchesRegex("[a-f0-9]{32}"));
}
