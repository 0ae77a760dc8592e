/*
 * Chooses the bundles of a chapter's looks and finds a replacement for its story, both from tests
 * in the remote config. For looks, GetVariants picks the test for this book and language and keeps
 * the bundles the server has; GetOutfitsAndHaircutsBundles then swaps them in by name and builds
 * the usual path for the rest.
 */
#include "story/chapter/chapter_ab_tests.h"

#include "assets/bundle_manager.h"
#include "assets/localization.h"
#include "story/scene/looks.h"

namespace
{
constexpr char variant_ending[] = "_abtest";

// As in "gown_abtest" for "waltz/book1/outfits/gown_abtest.hd".
std::string FileName(std::string_view path)
{
	// Without a slash, rfind gives npos, and npos + 1 wraps to 0, so the whole path is taken.
	// Without a dot, substr runs to the end.
	const std::string_view file = path.substr(path.rfind('/') + 1);
	return std::string(file.substr(0, file.find('.')));
}
}

Task<Look_Bundles> Test_Outfits_And_Hairs_AB::GetOutfitsAndHaircutsBundles(Chapter chapter) const
{
	const Variants variants = co_await GetVariants(chapter->GetFullId());
	const auto bundlesOf = [&](const std::vector<std::string>& looks, std::string_view folder) {
		std::vector<std::string> bundles;
		for (const std::string& id : looks)
		{
			// The look "gown" is looked up as "gown_abtest". One bundle is added per look either
			// way, so the result stays parallel to the chapter's list, which the loader relies on
			// when it names the looks.
			const auto variant = variants.find(id + variant_ending);
			bundles.push_back(variant != variants.end() ? variant->second
														: Format("{0}/book{1}/{2}/{3}.hd", chapter->bookId,
															  chapter->bookInSeries, folder, id));
		}
		return bundles;
	};
	co_return Look_Bundles{
		.outfits = bundlesOf(chapter->outfits, Asset_Player_Outfit::folder),
		.haircuts = bundlesOf(chapter->haircuts, Asset_Player_Haircut::folder),
		.decorates = bundlesOf(chapter->decorates, Asset_Player_Decorate::folder),
		.bags = bundlesOf(chapter->bags, Asset_Player_Bag::folder),
	};
}

Task<Test_Outfits_And_Hairs_AB::Variants> Test_Outfits_And_Hairs_AB::GetVariants(std::string chapterId) const
{
	const std::string& language = Get<Proxy_Localization>(facade).GetCurrentLanguageCode();
	// The first test that matches both book and language wins; later ones for the same pair are
	// ignored.
	const auto test = std::ranges::find_if(
		tests, [&](const auto& one) { return one.chapterID == chapterId && one.language == language; });
	if (test == tests.end() || test->bundlesName.empty())
		co_return Variants();
	const std::vector<std::string> onServer =
		co_await Get<Proxy_Runtime_Asset_Management_Helper>(facade).GetBundlesData(test->bundlesName);
	Variants variants;
	for (const std::string& bundle : test->bundlesName)
		if (Contains(onServer, bundle))
			variants.emplace(FileName(bundle), bundle);
		else
			Logger_Orvane::LogWarning("Can not find ab_bundle: " + bundle, "Bundles");
	co_return variants;
}

std::optional<std::string> Test_Ab_Chapter_Dialogs_Ab::TryToGetBundleId(
	std::string_view bookFullId, int chapterNumber, std::string_view language) const
{
	// Book "waltz1" and chapter 3 give "waltz1_ch3", so a dialogue test covers one chapter, not
	// the whole book.
	const std::string chapterId = Format("{0}_ch{1}", bookFullId, chapterNumber);
	for (const auto& test :
		firebase.GetObjectFromRemoteConfig<std::vector<Data_Dialogs_Chapter_AB>>("ink_chapter_dialogs"))
		if (test.chapterID == chapterId && test.language == language)
			return test.bundleName;
	return std::nullopt;
}
