#pragma once

#include "books/chapter_manifest.h"
#include "core/config/ab_tests.h"
#include "platform/app/async.h"

// The makers can try out other bundles for parts of a chapter, in one language: other pictures of its looks, or
// another story.

// The bundle of each look that a chapter lists, in the chapter's order.
struct Look_Bundles
{
	std::vector<std::string> outfits;
	std::vector<std::string> haircuts;
	std::vector<std::string> decorates;
	std::vector<std::string> bags;
};

struct Data_Outfit_And_Haircut_Chapter_AB
{
	// The full id of the book: the test covers all of its chapters.
	std::string chapterID;
	std::string language;
	// Each is named like its look, followed by "_abtest".
	std::vector<std::string> bundlesName;

	static void Fields(auto&& field, auto& record)
	{
		field("chapterID", record.chapterID);
		field("language", record.language);
		field("bundlesName", record.bundlesName);
	}
};

struct Data_Dialogs_Chapter_AB
{
	// As in "waltz1_ch3".
	std::string chapterID;
	std::string language;
	std::string bundleName;

	static void Fields(auto&& field, auto& record)
	{
		field("chapterID", record.chapterID);
		field("language", record.language);
		field("bundleName", record.bundleName);
	}
};

class Test_Outfits_And_Hairs_AB : public ABTest
{
public:
	using ABTest::ABTest;

	// A variant that the server lacks is logged, and the usual bundle stays.
	Task<Look_Bundles> GetOutfitsAndHaircutsBundles(Chapter chapter) const;

private:
	// Paths of bundles by their file names, such as "gown_abtest".
	using Variants = std::map<std::string, std::string>;
	Task<Variants> GetVariants(std::string chapterId) const;

	const std::vector<Data_Outfit_And_Haircut_Chapter_AB> tests =
		firebase.GetObjectFromRemoteConfig<std::vector<Data_Outfit_And_Haircut_Chapter_AB>>("ink_outfits_and_hairs");
};

class Test_Ab_Chapter_Dialogs_Ab : public ABTest
{
public:
	using ABTest::ABTest;

	// The bundle that replaces the story of this chapter. None when no test covers it.
	std::optional<std::string> TryToGetBundleId(
		std::string_view bookFullId, int chapterNumber, std::string_view language) const;
};

// Registered with the first chapter and kept, so that all chapters of a run use the same variants.
class Proxy_AB_Test_Asset_Management : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_AB_Test_Asset_Management";
	explicit Proxy_AB_Test_Asset_Management(Facade& facade)
		: Proxy(Name, facade), OutfitsAndHairsAbTest(facade), ABChapterDialogsAbTest(facade)
	{}

	const Test_Outfits_And_Hairs_AB OutfitsAndHairsAbTest;
	const Test_Ab_Chapter_Dialogs_Ab ABChapterDialogsAbTest;
};
