/*
 * Takes texts and assets out of bundles that the bundle manager opens. Single records and the
 * lobby's books are downloaded if needed, while a playing chapter may only use bundles that are
 * open already. Each bundle that a chapter uses is noted by name, so that all of them can be
 * unloaded together at its end.
 */
#include "assets/asset_helper.h"

#include "core/logger.h"
#include "core/made_at_start.h"

static const Made_At_Start<Proxy_Runtime_Asset_Helper> assetHelper;

void Proxy_Loaded_Story_Bundles::Unload() const
{
	// A name is listed once for each asset that was loaded from it. Repeated names do no harm,
	// since unloading a bundle that isn't open does nothing.
	for (const std::string& name : loadedBundles)
		Get<Proxy_Runtime_Asset_Management_Helper>(facade).Unload(name);
}

Task<std::string> Proxy_Runtime_Asset_Helper::LoadText(std::string bundleName, std::string asset)
{
	const std::string text = co_await Get<Proxy_Runtime_Asset_Management_Helper>(facade).UseBundle(
		bundleName, [asset](const Bundle& bundle) { return bundle.LoadAsync<std::string>(asset); });
	// The text is already read by now, so the bundle can go.
	Get<Proxy_Runtime_Asset_Management_Helper>(facade).Unload(bundleName);
	co_return text;
}

Task<std::map<std::string, std::string>> Proxy_Runtime_Asset_Helper::LoadBooksToLobbyRoutine(
	std::string lobbyBundleName)
{
	return Get<Proxy_Runtime_Asset_Management_Helper>(facade).UseBundle(lobbyBundleName, [](const Bundle& lobbyBundle) {
		// The worker holds its own copy of the bundle, which keeps it open until all texts are
		// read, even if it is unloaded meanwhile.
		return RunOnWorker([lobbyBundle] {
			std::map<std::string, std::string> texts;
			for (const Bundle_Asset& asset : lobbyBundle.Assets())
				if (asset.kind == Asset_Kind::text)
					texts[asset.name] = lobbyBundle.Load<std::string>(asset.path);
			return texts;
		});
	});
}

Bundle Proxy_Runtime_Asset_Helper::GetStoryBundle(const std::string& bundleId)
{
	const Bundle bundle = Get<Proxy_Runtime_Asset_Management_Helper>(facade).GetAssetBundleOrNull(bundleId);
	// Nothing is downloaded here: the chapter's bundles must be opened before its assets are asked
	// for.
	if (!bundle)
		throw Bundle_Error("the bundle " + bundleId + " is not loaded");
	Get<Proxy_Loaded_Story_Bundles>(facade).loadedBundles.push_back(bundleId);
	return bundle;
}
