/*
 * Writes bundle files and reads them back without the engine or the cache. WriteBundle turns a
 * list of named assets into one file, Bundle_File opens it and finds and reads the assets, and
 * BundleHash identifies the bytes. The tests share one temporary file, which they change byte by
 * byte to see that damage leads to a Bundle_Error and not to wrong contents.
 */
#include "platform/net/bundle_file.h"

#include <algorithm>
#include <fstream>
#include <gtest/gtest.h>

namespace
{
class Bundle : public testing::Test
{
protected:
	void TearDown() override { std::filesystem::remove(file); }

	std::string Bytes() const
	{
		std::ifstream in(file, std::ios::binary);
		return {std::istreambuf_iterator<char>(in), {}};
	}
	void Store(std::string_view bytes) const { std::ofstream(file, std::ios::binary) << bytes; }

	// The process number keeps test programs that run at the same time from sharing a file.
	const std::filesystem::path file = testing::TempDir() + "bundle" + std::to_string(getpid());
	// Three assets share the name Rose, in different folders and kinds, and one is empty. Tests
	// refer to them by their place, so the order matters.
	const std::vector<Asset_Source> assets = {
		{"Covers/Rose.png", "a picture"},
		{"Rose.json", std::string(5000, 'x')},
		{"extra/Rose.txt", ""},
		{"night.asset", "{}"},
	};
};
}

TEST_F(Bundle, KeepsOrderNamesAndKinds)
{
	WriteBundle(file, assets);
	const Bundle_File bundle(file);

	ASSERT_EQ(bundle.Assets().size(), 4);
	const auto& cover = bundle.Assets()[0];
	// The path is kept in small letters, while the name keeps its capitals and loses folder and
	// ending.
	EXPECT_EQ(cover.path, "covers/rose.png");
	EXPECT_EQ(cover.name, "Rose");
	EXPECT_EQ(cover.kind, Asset_Kind::picture);
	EXPECT_EQ(bundle.Assets()[3].kind, Asset_Kind::record);
	for (std::size_t i = 0; i < assets.size(); ++i)
		EXPECT_EQ(bundle.Read(bundle.Assets()[i]), assets[i].bytes);
}

TEST_F(Bundle, FindsAnAssetByPathFileNameOrName)
{
	WriteBundle(file, assets);
	const Bundle_File bundle(file);
	// Capitals don't count. \"rose\" fits three assets, and the first one wins.
	const std::pair<const char*, int> cases[] = {
		{"covers/rose.png", 0}, {"Rose.png", 0}, {"rose", 0}, {"rose.json", 1}, {"ROSE.TXT", 2}, {"night", 3}};
	for (const auto& [name, place] : cases)
		EXPECT_EQ(bundle.Find(name), &bundle.Assets()[place]) << name;
	// A path needs its ending.
	EXPECT_EQ(bundle.Find("covers/rose"), nullptr);
	EXPECT_EQ(bundle.Find(""), nullptr);
}

TEST_F(Bundle, GivesAnErrorForWhateverIsDamaged)
{
	WriteBundle(file, assets);
	const std::string whole = Bytes();
	const std::string hash = BundleHash(file);

	for (std::size_t size = 0; size < whole.size(); ++size)
	{
		Store(whole.substr(0, size));
		EXPECT_THROW(Bundle_File{file}, Bundle_Error) << "cut to " << size;
	}
	for (std::size_t i = 0; i < whole.size(); ++i)
	{
		std::string flipped = whole;
		flipped[i] ^= 0x10;
		Store(flipped);
		EXPECT_NE(BundleHash(file), hash);
		try
		{
			const Bundle_File bundle(file);
			// A changed byte may go unnoticed at opening, for example in a name. What is read must
			// then still be the bytes of one of the assets.
			for (const auto& asset : bundle.Assets())
				EXPECT_TRUE(std::ranges::count(assets, bundle.Read(asset), &Asset_Source::bytes)) << "byte " << i;
		}
		catch (const Bundle_Error&)
		{}
	}
	EXPECT_THROW(BundleHash(file.string() + ".missing"), Bundle_Error);
}

TEST_F(Bundle, RefusesUnsafeAndRepeatedNames)
{
	for (const char* name : {"../a", "/a", "a/../b", "a\\b", "a//b", "", "a\nb"})
		EXPECT_THROW(WriteBundle(file, {{name, ""}}), Bundle_Error) << name;

	WriteBundle(file, {{"xx/yyy", "1"}, {"ab", "2"}, {"AC", "3"}});
	const std::string whole = Bytes();
	// The new names are as long as the old ones, so sizes and positions in the file stay right. AB
	// repeats ab, since capitals don't count.
	const std::pair<std::string, std::string> cases[] = {{"xx/yyy", "../yyy"}, {"xx/yyy", "/x/yyy"}, {"AC", "AB"}};
	for (const auto& [old, changed] : cases)
	{
		std::string bytes = whole;
		for (auto at = bytes.find(old); at != bytes.npos; at = bytes.find(old, at))
			bytes.replace(at, old.size(), changed);
		Store(bytes);
		EXPECT_THROW(Bundle_File{file}, Bundle_Error) << changed;
	}
}

TEST_F(Bundle, HasTheSameHashWheneverItIsMade)
{
	WriteBundle(file, assets);
	const std::string hash = BundleHash(file);
	WriteBundle(file, assets);
	EXPECT_EQ(BundleHash(file), hash);

	Store("abc");
	EXPECT_EQ(BundleHash(file), "ba7816bf8f01cfea414140de5dae2223");
}
