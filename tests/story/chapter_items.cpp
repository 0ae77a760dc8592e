/*
 * Checks how records come out of a bundle: names in a record become the pictures of the same
 * bundle, and faults end in a reported problem or a Bundle_Error. Each test packs one record with
 * two pictures and loads it back.
 */
#include "story/reader/chapter_items.h"

#include "screen_test.h"

using testing::ElementsAre;
using testing::HasSubstr;

namespace
{
// Has a list of pictures and a place, to read kinds of fields that the item below does not cover.
struct Faces : Asset_Record
{
	std::vector<Packed_Picture> expressions;
	Picture_Place place;

	static void Fields(auto&& field, auto& record)
	{
		field("expressions", record.expressions);
		field("place", record.place);
	}
};

struct Chapter_Items : Screen_Test
{
	const std::string picture = Photograph("Image { place: 'fill'; color: 'yellow' }");

	// Every call writes the same file, so load from one bundle before packing the next. Both
	// pictures have the same content and differ only in name.
	Bundle Pack(std::string_view asset, std::string record)
	{
		const auto file = folder / "bundle";
		WriteBundle(file,
			{{std::string(asset) + ".asset", std::move(record)}, {"Locket.png", picture}, {"Chain.png", picture}});
		return Bundle("waltz/items/locket.hd", file);
	}
};
}

TEST_F(Chapter_Items, ComeWithTheirPictures)
{
	const auto loading =
		Pack("Locket", R"({"sprite": "locket", "fullscreen": true, "fullscreenPosition": {"x": 3, "y": -40}})")
			.LoadAsync<Asset_Show_Item>();
	engine->Frame(1. / 60);
	Facade& facade = Facade::GetInstance();
	const Proxy_Loaded_Chapter_Items items({loading.Result()}, facade);
	// Upper and lower case do not matter, neither here nor in the record, where "locket" finds
	// Locket.png.
	const Asset_Show_Item item = items.GetItemAssetWithName("LOCKET");
	EXPECT_EQ(item.name, "Locket");
	EXPECT_EQ(item.sprite.Name(), "Locket");
	EXPECT_EQ(item.sprite.Size(), Vec2(270, 480));
	EXPECT_TRUE(item.fullscreen);
	EXPECT_EQ(item.fullscreenPosition, Vec2(3, -40));
	EXPECT_FALSE(items.GetItemAssetWithName("ring"));

	const auto faces =
		Pack("Ada", R"({"expressions": ["chain", "locket"], "place": {"x": 1, "y": 2, "width": 3, "height": 4}})")
			.Load<Faces>("ada");
	ASSERT_EQ(faces.expressions.size(), 2);
	EXPECT_EQ(GetWithNameContaining(faces.expressions, "Lock"), faces.expressions[1]);
	EXPECT_EQ(faces.place, (Picture_Place{{1, 2}, {3, 4}}));
}

TEST_F(Chapter_Items, SayWhatIsWrongWithThem)
{
	// A missing picture is no reason to reject the record: it loads without the picture, and the
	// problem is reported.
	const auto item = Pack("Locket", R"({"sprite": "ring"})").Load<Asset_Show_Item>("locket");
	EXPECT_TRUE(item);
	EXPECT_FALSE(item.sprite);
	EXPECT_THAT(TakeProblems(), ElementsAre("the record Locket names \"ring\", which its bundle lacks"));

	// Broken JSON, a number in place of a name and a text in place of a truth value must throw,
	// and the error must name the record.
	for (const char* text : {"{", R"({"sprite": 3})", R"({"fullscreen": "yes"})"})
		try
		{
			Pack("Locket", text).Load<Asset_Show_Item>();
			ADD_FAILURE() << text;
		}
		catch (const Bundle_Error& error)
		{
			EXPECT_THAT(error.what(), HasSubstr("Locket")) << text;
		}
	EXPECT_FALSE(Pack("Locket", "{}").Load<Asset_Show_Item>("ring"));
}
