/*
 * Takes texts, the lobby's book lists and story bundles out of bundles held by
 * Proxy_Runtime_Asset_Management_Helper. GetStoryBundle notes the name of each bundle it hands out
 * in Proxy_Loaded_Story_Bundles, whose Unload goes through these names. The lobby takes two steps:
 * the first returns the book list together with its bundle, and the second reads the texts from
 * such a bundle.
 */
#include "books/asset_helper.h"

#include "core/logger.h"

void Proxy_Loaded_Story_Bundles::Unload() const
{
	for (const std::string& name : loadedBundles)
		Get<Proxy_Runtime_Asset_Management_Helper>(facade).Unload(name);
}

Task<std::string> Proxy_Runtime_Asset_Helper::LoadText(std::string bundleName, std::string asset)
{
	auto& bundles = Get<Proxy_Runtime_Asset_Management_Helper>(facade);
	const std::string text = co_await bundles.UseBundle(
		bundleName, [asset](const Bundle& bundle) { return bundle.Load<std::string>(asset); });
	// By now the text is a string of its own and no longer needs the bundle.
	bundles.Unload(bundleName);
	co_return text;
}

Task<Proxy_Runtime_Asset_Helper::Lobby_Content> Proxy_Runtime_Asset_Helper::LoadLobbyBundleAndInitializeBookList(
	std::string bookListBundleName, std::string language)
{
	return Get<Proxy_Runtime_Asset_Management_Helper>(facade).UseBundle(
		bookListBundleName, [language](const Bundle& bundle) {
			auto books = bundle.LoadRecord<Manifest_Book_List>("book_list.json");
			if (const std::string exclusive = language + "_exclusive.json"; bundle.Contains(exclusive))
				MergeBookManifests(books, bundle.LoadRecord<Manifest_Book_List>(exclusive));
			if (const std::string file = language + "_novell.json"; bundle.Contains(file))
			{
				auto novels = bundle.LoadRecord<Manifest_Book_List>(file);
				// Marked before the merge, which copies the books. If an earlier list has the same
				// id, the novel is dropped and the earlier entry stays as it is.
				for (auto& book : novels.books)
					book.isExclusiveNovel = true;
				MergeBookManifests(books, novels);
			}
			else
				Logger_Orvane::LogWarning("Cannot find novel booklist in lobby bundle");
			return Lobby_Content{bundle, std::move(books)};
		});
}

Task<std::map<std::string, std::string>> Proxy_Runtime_Asset_Helper::LoadBooksToLobbyRoutine(Bundle lobbyBundle)
{
	// The worker holds its own copy of the bundle handle. Texts are loaded by path but filed by
	// name, so of two assets with the same name the later one stays.
	return RunOnWorker([lobbyBundle] {
		std::map<std::string, std::string> texts;
		for (const Bundle_Asset& asset : lobbyBundle.Assets())
			if (asset.kind == Asset_Kind::text)
				texts[asset.name] = lobbyBundle.Load<std::string>(asset.path);
		return texts;
	});
}

Bundle Proxy_Runtime_Asset_Helper::GetStoryBundle(const std::string& bundleId)
{
	const Bundle bundle = Get<Proxy_Runtime_Asset_Management_Helper>(facade).GetAssetBundleOrNull(bundleId);
	// Nothing is loaded here: the bundle must be there already. The check comes before the note
	// below, so a name that isn't found is never listed for Unload.
	if (!bundle)
		throw Bundle_Error("the bundle " + bundleId + " is not loaded");
	Get<Proxy_Loaded_Story_Bundles>(facade).loadedBundles.push_back(bundleId);
	return bundle;
}
