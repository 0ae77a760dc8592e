/*
 * Checks that records survive the way to JSON text and back: in the record form, in the general
 * forms Packet and Full, and in the single texts of a snapshot. Everything carries differently
 * marked fields, and Filled gives it values that are hard to write exactly. Whole texts are
 * compared, so the order in which Fields names the members matters. Later tests cover errors,
 * classes held by base pointer, enumeration names and Ordered_Map.
 */
#include "platform/data/json.h"

#include "core/app/version.h"

#include <gtest/gtest.h>
#include <map>

namespace
{
// The negative None and the gap at 0 let the tests tell a member from a mere number.
enum class Colour
{
	None = -1,
	Red = 1,
	Blue = 2,
};

enum class Purpose
{
	FIRST_BOOK,
	RECOMMENDED_BOOKS
};
}
// A specialisation has to stand in a namespace that encloses json, so the unnamed namespace is
// closed around it.
template <>
inline constexpr bool json::by_name<Purpose> = true;

namespace
{
struct Page
{
	std::string title;
	std::vector<Page> pages;

	bool operator==(const Page&) const = default;
	static void Fields(auto&& field, auto& record)
	{
		field("title", record.title);
		field("pages", record.pages);
	}
};

struct Base
{
	std::int64_t _ticks = 0;

	// In a snapshot this value goes by first_ticks, in the JSON forms by _ticks.
	static void Fields(auto&& field, auto& record) { field("_ticks", record._ticks, in_snapshot_as("first_ticks")); }
};

// One field of each kind.
struct Everything : Base
{
	bool flag = false;
	int number = 7;
	float price = 0;
	double exact = 0;
	std::string text = "none";
	Colour colour = Colour::Red;
	std::vector<bool> flags;
	std::optional<Page> page;
	std::optional<int> count;
	Ordered_Map<std::string, int> scores;
	std::vector<std::string> _scoreNames;
	std::map<Colour, std::stack<int>> piles;
	Version version{0, 0, 0};
	Date date;
	json::Value any;

	std::string Title() const { return text + "!"; }
	// The record form leaves out scores, so their names go into a list that it can write. The
	// values are not kept.
	void BeforeWriting()
	{
		_scoreNames.clear();
		for (const auto& [name, score] : scores)
			_scoreNames.push_back(name);
	}
	// Gives each name the score 1, so only scores that are all 1, as in Filled, come back equal.
	// After a general form, which has no _scoreNames, this would empty scores.
	void AfterReading()
	{
		scores.clear();
		for (const auto& name : _scoreNames)
			scores[name] = 1;
	}

	// The marks decide where a field appears: count and any are missing from the record form,
	// _scoreNames from the general forms. scores, piles and date are missing from the record form
	// because of their types, since text has the same in_snapshot mark and is written.
	static void Fields(auto&& field, auto& record)
	{
		Base::Fields(field, record);
		field("flag", record.flag, in_snapshot | personal_data);
		field("number", record.number);
		field("price", record.price);
		field("exact", record.exact);
		field("text", record.text, in_snapshot);
		field("colour", record.colour);
		field("flags", record.flags, in_snapshot);
		field("page", record.page, in_snapshot);
		field("count", record.count, sent_only);
		field("scores", record.scores, in_snapshot);
		field("_scoreNames", record._scoreNames, stored_only);
		field("piles", record.piles, in_snapshot);
		field("version", record.version, in_snapshot);
		field("date", record.date, in_snapshot);
		field("any", record.any, sent_only);
		field("title", computed<&Everything::Title>);
	}
};

Everything Filled()
{
	Everything record;
	// Odd and above 2^53, so a detour through double would change it.
	record._ticks = 638'000'000'000'000'001;
	record.price = 24.5f;
	record.exact = 0.1 + 0.2;
	record.text = "a\"b\\\n\x01 Ä";
	record.colour = Colour::Blue;
	record.flags = {true, false};
	// With z before a, sorting the names would show in the text.
	record.scores = {{"z", 1}, {"a", 1}};
	record.piles[Colour::Red].push(1);
	record.piles[Colour::Red].push(2);
	record.version = {1, 2, 3};
	record.date = Date::Of(2024, 2, 29);
	return record;
}

// An exception of another type passes through and fails the test by itself.
template <typename Error>
std::string MessageOf(auto action)
{
	try
	{
		action();
	}
	catch (const Error& error)
	{
		return error.what();
	}
	return "no such error";
}
}

// Filled has no page, yet the record form writes an empty one. Enumerations are plain numbers
// here, so Blue is 2.
TEST(Json, RecordFormWritesStoredFieldsAndNothingIsAbsent)
{
	const std::string text = R"({"_ticks":638000000000000001,"flag":false,"number":7,"price":24.5,)"
							 R"("exact":0.30000000000000004,"text":"a\"b\\\n\u0001 Ä","colour":2,"flags":[true,false],)"
							 R"("page":{"title":"","pages":[]},"_scoreNames":["z","a"],)"
							 R"("version":{"major":1,"minor":2,"patch":3}})";
	EXPECT_EQ(json::WriteRecord(Filled()), text);

	const auto read = json::ReadRecord<Everything>(text);
	ASSERT_TRUE(read);
	EXPECT_EQ(json::WriteRecord(*read), text);
	EXPECT_EQ(read->scores, Filled().scores);
}

TEST(Json, RecordFormKeepsDefaultsOfMissingMembers)
{
	EXPECT_FALSE(json::ReadRecord<Everything>(""));
	// A null text becomes empty instead of keeping the default "none", and the unknown member is
	// skipped.
	const auto read = json::ReadRecord<Everything>(R"({"Flag":true,"unknown":[{}],"text":null})");
	ASSERT_TRUE(read);
	EXPECT_EQ(read->number, 7);
	EXPECT_EQ(read->text, "");
	EXPECT_FALSE(read->flag) << "names are matched exactly";
}

TEST(Json, GeneralFormsDifferInWhatIsAbsentOrComputed)
{
	Everything record = Filled();
	record.text = "x";
	record.any = json::Value::Object{{"list", json::Value::List{1, 2.0, "three", nullptr}}};
	const std::string start = R"({"_ticks":638000000000000001,"flag":false,"number":7,"price":24.5,)"
							  R"("exact":0.30000000000000004,"text":"x","colour":2,"flags":[true,false],)";
	// The stack got 1, then 2, and is written from the top. A reader has to push in reverse to
	// have 2 on top again.
	const std::string end = R"("scores":{"z":1,"a":1},"piles":{"Red":[2,1]},)"
							R"("version":{"major":1,"minor":2,"patch":3},"date":"2024-02-29T00:00:00.0000000Z",)"
							R"("any":{"list":[1,2.0,"three",null]})";
	// Packet drops the empty page and count and the computed title. Full writes null for the first
	// two and adds the title.
	EXPECT_EQ(json::Write(record, json::Form::Packet), start + end + "}");
	const auto full = json::Write(record, json::Form::Full);
	EXPECT_EQ(full, start + R"("page":null,"count":null,)" + end + R"(,"title":"x!"})");

	const auto read = json::Read<Everything>(full);
	EXPECT_EQ(json::Write(read, json::Form::Full), full);
	EXPECT_EQ(read.piles.at(Colour::Red).top(), 2) << "a stack comes back in its order";
}

TEST(Json, GeneralFormMatchesNamesExactlyThenIgnoringCase)
{
	const auto read = json::Read<Everything>(R"({"NUMBER":0,"number":3,"FLAG":true,"Text":"y"})");
	EXPECT_EQ(read.number, 3);
	EXPECT_TRUE(read.flag);
	EXPECT_EQ(read.text, "y");
	EXPECT_EQ(json::Read<Everything>("").number, 7);
	// The text null gives an empty optional, whereas no text at all gives one that holds a Page.
	EXPECT_FALSE(json::Read<std::optional<Page>>("null"));
	EXPECT_TRUE(json::Read<std::optional<Page>>(""));
	EXPECT_EQ(json::Read<std::vector<int>>("[1,2]"), (std::vector{1, 2}));
}

TEST(Json, NumbersReadBackUnchanged)
{
	// Among these are the smallest double above zero, 5e-324, and infinity, for which standard
	// JSON has no number.
	const std::vector<double> doubles{24, 1e300, -0.0, 5e-324, 123456789012345680.0, 1.0 / 3, INFINITY};
	EXPECT_EQ(json::Read<std::vector<double>>(json::Write(doubles, json::Form::Full)), doubles);
	const std::vector<float> floats{0.1f, 3.4028235e38f, 1e-45f, 16777216};
	EXPECT_EQ(json::Read<std::vector<float>>(json::Write(floats, json::Form::Full)), floats);
	EXPECT_EQ(json::Write(std::vector{24.0f, 0.1f}, json::Form::Full), "[24.0,0.1]");
	// Widened to double, 0.1f would print as 0.10000000149011612, so the shorter digits of the
	// float have to be used.
	EXPECT_EQ(json::Write(json::Value(0.1f), json::Form::Full), "0.1");
}

TEST(Json, ATextCutWithinALetterStaysReadable)
{
	// In UTF-8 ë takes two bytes, so three bytes hold Z, o and half a letter. That half comes back
	// as the replacement character.
	const std::string cut = std::string("Zoë").substr(0, 3) + "!";
	EXPECT_EQ(json::Read<std::string>(json::Write(cut, json::Form::Packet)), "Zo\uFFFD!");
}

TEST(Json, EnumerationsTravelByNameWhereTheirTypeSaysSo)
{
	const std::vector<Purpose> purposes{Purpose::RECOMMENDED_BOOKS};
	EXPECT_EQ(json::Write(purposes, json::Form::Packet), R"(["RECOMMENDED_BOOKS"])");
	// by_name does not affect the record form, which writes the number 1. The general reader takes
	// the name as well as the number.
	EXPECT_EQ(json::WriteRecord(purposes), "[1]");
	EXPECT_EQ(json::Read<std::vector<Purpose>>(R"(["RECOMMENDED_BOOKS"])"), purposes);
	EXPECT_EQ(json::Read<std::vector<Purpose>>("[1]"), purposes);
	EXPECT_THROW(json::Read<std::vector<Purpose>>(R"(["LAST_BOOK"])"), json::Shape_Error);
}

TEST(Json, TellsBrokenTextFromTextOfAnotherShape)
{
	// The last text is quoted properly but holds a byte that cannot occur in UTF-8.
	for (const char* text : {"<html>", "{\"flag\":tru", "[1,]", "{} {}", "\"\xff\""})
		EXPECT_THROW(json::Read<Everything>(text), json::Syntax_Error) << text;
	// These are valid JSON that does not fit: 3000000000 is above the int limit of 2147483647,
	// 1e39 is above the largest float of about 3.4e38, and Green is no member of Colour.
	for (const char* text :
		{"[]", "5", R"({"colour":"5"})", R"({"count":1.5})", R"({"count":3000000000})", R"({"price":1e39})",
			R"({"flag":1})", R"({"flags":{}})", R"({"date":"soon"})", R"({"piles":{"Green":[]}})"})
		EXPECT_THROW(json::Read<Everything>(text), json::Shape_Error) << text;
	// The message leads with the member names on the way to the fault, without the place in the
	// list.
	EXPECT_EQ(MessageOf<json::Shape_Error>([] { json::Read<Page>(R"({"pages":[{"title":5}]})"); }),
		"pages: title: a text is expected");
}

TEST(Json, MembersAreReadOrGiveTheDefault)
{
	EXPECT_EQ(json::Member<int>(R"({"a":5})", "a"), 5);
	// Neither a wrong type nor broken text throws here; both give the default of the type asked
	// for.
	EXPECT_EQ(json::Member<std::string>(R"({"a":5})", "a"), "");
	EXPECT_EQ(json::Member<int>("<html>", "a"), 0);

	const auto value = json::Parse(R"({"payload":{"title":"x","pages":[]},"n":[5]})");
	EXPECT_EQ(value["payload"].To<Page>(), (Page{"x", {}}));
	EXPECT_EQ(*value["n"][0].Get<long long>(), 5);
	// A name asked of a list and a position asked of nothing both give null, so lookups can be
	// chained without checks between.
	EXPECT_TRUE(value["n"]["payload"][3].IsNull());
}

namespace
{
// Abstract, so a reader cannot create one itself and depends on the class named in $type.
struct Coupon
{
	virtual ~Coupon() = default;
	virtual int Kind() const = 0;
	int discount = 0;

	static void Fields(auto&& field, auto& record)
	{
		field("discount", record.discount);
		field("kind", computed<&Coupon::Kind>);
	}
};

struct Spring_Coupon : Coupon
{
	int Kind() const override { return 4; }
	std::string book;

	static void Fields(auto&& field, auto& record)
	{
		Coupon::Fields(field, record);
		field("book", record.book);
	}
};
// Ties the name used in $type to the class. At namespace scope it exists before the tests run.
const json::Known_As<Coupon, Spring_Coupon> springCoupon("Spring_Coupon");
}

TEST(Json, ListsOfMixedClassesNameTheClass)
{
	const auto coupon = std::make_shared<Spring_Coupon>();
	coupon->discount = 15;
	coupon->book = "ps9";
	const auto text = json::Write(std::vector<std::shared_ptr<Coupon>>{coupon}, json::Form::Full);
	EXPECT_EQ(text, R"([{"$type":"Spring_Coupon, Game","discount":15,"kind":4,"book":"ps9"}])");

	using Coupons = std::vector<std::shared_ptr<Coupon>>;
	// The part after the comma is not compared, so Other does as well as Game. The kind 9 is
	// ignored, as the class itself gives 4.
	const auto read = json::Read<Coupons>(R"([{"$type":"Spring_Coupon, Other","kind":9,"discount":15,"book":"ps9"}])");
	ASSERT_EQ(read.size(), 1u);
	EXPECT_EQ(json::Write(read, json::Form::Full), text);
	EXPECT_THROW(json::Read<Coupons>(R"([{"$type":"Page"}])"), json::Shape_Error);
	EXPECT_THROW(json::Read<Coupons>(R"([{"discount":15}])"), json::Shape_Error);
}

TEST(Json, TheCloudSaveReadsAndWritesFieldByField)
{
	Everything record = Filled(), copy;
	Ordered_Map<std::string, std::string> snapshot;
	// Text gives nothing for the empty page, so that field stays out of the snapshot despite its
	// mark.
	for (const json::Field& field : json::Any_Record(record).Fields())
		if (const auto text = json::Any_Record(record).Text(field); text && field.marks.inSnapshot)
			snapshot[field.marks.snapshotKey.empty() ? field.name : field.marks.snapshotKey] = *text;
	// Texts stand here without JSON quotes, and the version is 1.2.3 instead of an object.
	const Ordered_Map<std::string, std::string> expected{{"first_ticks", "638000000000000001"}, {"flag", "false"},
		{"text", record.text}, {"flags", "[true,false]"}, {"scores", R"({"z":1,"a":1})"}, {"piles", R"({"Red":[2,1]})"},
		{"version", "1.2.3"}, {"date", "2024-02-29T00:00:00.0000000Z"}};
	EXPECT_EQ(snapshot, expected);

	const json::Any_Record target(copy);
	// A computed field can be read but has no member to set, so it is skipped.
	for (const json::Field& field : target.Fields())
		if (const auto text = json::Any_Record(record).Text(field); text && !field.compute)
			target.SetText(field, *text);
	EXPECT_EQ(json::WriteRecord(copy), json::WriteRecord(record));
	EXPECT_EQ(copy.date.ToUtc(), record.date);
}

TEST(Enum_Name, KnowsTheMembersOfAnEnumeration)
{
	EXPECT_EQ(EnumName(Colour::None), "None");
	// 0 lies between None and Red but names no member, so its digits are given.
	EXPECT_EQ(EnumName(Colour(0)), "0");
	EXPECT_EQ(EnumName(Colour(500)), "500");
	EXPECT_EQ(EnumValue<Colour>("Blue"), Colour::Blue);
	EXPECT_EQ(EnumValue<Colour>("blue"), std::nullopt);
	EXPECT_EQ(EnumValue<Colour>(""), std::nullopt);
	EXPECT_EQ(EnumValues<Colour>(), (std::vector{Colour::None, Colour::Red, Colour::Blue}));
}

TEST(Ordered_Map, KeepsTheOrderAtAnySize)
{
	Ordered_Map<std::string, int> map;
	for (int i = 0; i < 1000; ++i)
		map[std::to_string(i * 7)] = i;
	EXPECT_TRUE(map.erase("7"));
	EXPECT_FALSE(map.erase("7"));
	EXPECT_FALSE(map.contains("7"));
	EXPECT_EQ(map.at("6993"), 999);
	EXPECT_THROW(map.at("x"), std::out_of_range);
	int before = -1;
	for (const auto& [key, value] : map)
	{
		// With an early entry gone, each later key must still lead to its own value.
		EXPECT_EQ(map.find(key)->second, value);
		// exchange returns the previous value while storing this one, so the values have to rise:
		// 0, 2, 3 and on, as 1 went with the key 7.
		EXPECT_LT(std::exchange(before, value), value);
	}
}
