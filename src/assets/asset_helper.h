#pragma once

#include "assets/bundle_manager.h"

// The bundles that a playing chapter uses, by their names. They are unloaded together.
class Proxy_Loaded_Story_Bundles : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Loaded_Story_Bundles";
	explicit Proxy_Loaded_Story_Bundles(Facade& facade) : Proxy(Name, facade) {}

	void Unload() const;

	std::vector<std::string> loadedBundles;
};

// Loads assets from bundles.
class Proxy_Runtime_Asset_Helper : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Runtime_Asset_Helper";
	explicit Proxy_Runtime_Asset_Helper(Facade& facade) : Proxy(Name, facade) {}

	// Reads a text of the bundle as a record: the named one or, without a name, the first one. Then unloads the bundle.
	template <typename T>
	Task<T> LoadAndReturn(std::string bundleName, std::string asset = {})
	{
		if (auto record = json::ReadRecord<T>(co_await LoadText(bundleName, asset)))
			co_return std::move(*record);
		throw Bundle_Error("the bundle " + bundleName + " lacks the record " + asset);
	}

	// All texts of the bundle by their names, as in "waltz_book1_chapter_info_2".
	Task<std::map<std::string, std::string>> LoadBooksToLobbyRoutine(std::string lobbyBundleName);

	// For the playing chapter: an asset of a bundle that was opened before. Without a name it is the first of its type.
	template <typename T>
	Task<T> LoadAssetAsync(const std::string& bundleId, std::string_view asset = {})
	{
		return GetStoryBundle(bundleId).LoadAsync<T>(asset);
	}

private:
	Task<std::string> LoadText(std::string bundleName, std::string asset);
	Bundle GetStoryBundle(const std::string& bundleId);
};
