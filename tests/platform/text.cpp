/*
 * Pins down the text helpers with literal inputs and results: upper and lower case and numbers by
 * language, trimming, splitting, matching, placeholders, integers and the repair of Korean. The
 * tests share no state. Many inputs go beyond ASCII, because the helpers have to cut and compare
 * by characters instead of bytes.
 */
#include "platform/data/text.h"

#include <gmock/gmock.h>

using testing::ElementsAre;

TEST(Culture, FollowsTheRulesOfTheLanguage)
{
	const Culture turkish = Culture::Find("tr").value();
	EXPECT_EQ(turkish.ToUpper("izmir"), "İZMİR");
	EXPECT_EQ(turkish.ToLower("ISPARTA"), "ısparta");
	EXPECT_EQ(Culture().ToUpper("izmir élan"), "IZMIR ÉLAN");
	EXPECT_EQ(Culture::Find("ru")->ToTitleCase("пиковая дама"), "Пиковая Дама");
	EXPECT_EQ(Culture::Find("de")->NumberText(1234.5), "1234,5");
	EXPECT_EQ(Culture().NumberText(4.99), "4.99");
	EXPECT_LT(Culture::Find("de")->Compare("ähre", "Berg"), 0);
	EXPECT_FALSE(Culture::Find("no such language"));
}

TEST(Text, IgnoresCaseTheSameWayEverywhere)
{
	EXPECT_TRUE(EqualsIgnoreCase("Book_ID", "book_id"));
	EXPECT_FALSE(EqualsIgnoreCase("book", "books"));
	EXPECT_TRUE(ContainsIgnoreCase("UI Settings Window", "settings"));
}

TEST(Text, IsCutBetweenCharacters)
{
	EXPECT_EQ(Trim("\u2003 \tMaria\u00a0\n"), "Maria");
	EXPECT_EQ(CollapseSpaces(" a \n\u2003 b "), "a b");
	EXPECT_THAT(Split("a  b "), ElementsAre("a", "", "b", ""));
	EXPECT_THAT(MatchText("ROSE12", "([A-Z]+)([0-9]+)"), ElementsAre("ROSE12", "ROSE", "12"));
	// The pattern has to match the whole text, so one trailing space is enough for an empty
	// result.
	EXPECT_THAT(MatchText("ROSE12 ", "([A-Z]+)([0-9]+)"), ElementsAre());

	const std::string heart = "a\U0001F496b";
	// Lengths and positions count UTF-16 units. The heart takes two, which makes 1 + 2 + 1 = 4. A
	// cut that ends inside the pair, as (0, 2) does, leaves the heart out.
	EXPECT_EQ(TextLength(heart), 4);
	EXPECT_EQ(CutText(heart, 0, 2), "a");
	EXPECT_EQ(CutText(heart, 1, 2), "\U0001F496");
	EXPECT_EQ(CutText(heart, 3, 100), "b");
	EXPECT_EQ(CutText(heart, 9, 1), "");
}

TEST(Text, FillsPlaceholders)
{
	const std::string name = "Maria";
	EXPECT_EQ(Format("{1} has {0} gems, {0}!", 5, name), "Maria has 5 gems, 5!");
	EXPECT_EQ(Format("{0:D2}:{1:D2} {2:X2}", 7, -3, 10), "07:-03 0A");
	// Halves are rounded away from zero: 12.5 becomes 13 and 1.25 becomes 1.3.
	EXPECT_EQ(Format("-{0:F0}% x{1:0.#} x{2:0.#} {3}", 12.5, 2.0, 1.25, 0.1), "-13% x2 x1.3 0.1");
	// Mistakes of a translator stay visible in the text.
	EXPECT_EQ(Format("{1} {} {0:Q9} {x} {0", 5), "{1} {} {0:Q9} {x} {0");
	EXPECT_EQ(Format("{ {0} }", 5), "{ 5 }");
	// Inserted text isn't searched for placeholders again.
	EXPECT_EQ(Format("{0}", "{0}"), "{0}");
}

TEST(Text, ReadsIntegers)
{
	EXPECT_EQ(ParseInteger(" +42 "), 42);
	EXPECT_EQ(ParseInteger("-9223372036854775808"), std::numeric_limits<std::int64_t>::min());
	for (const char* bad : {"", "4 2", "1,000", "4.0", "9223372036854775808", "0x10"})
		EXPECT_FALSE(ParseInteger(bad)) << bad;
}

TEST(Text, RepairsKorean)
{
	EXPECT_EQ(GetKoreanEncodedString("ÇÑ±Û Zoe"), "한글 Zoe");
}
