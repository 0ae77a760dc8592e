#pragma once

#include "core/facade.h"
#include "net/web_client.h"

#include <map>

// The content that the game downloads. Whoever needs bundles names them here: those that the device lacks in their
// latest version are downloaded, and all are opened.
class Proxy_Runtime_Asset_Management_Helper : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Runtime_Asset_Management_Helper";

	explicit Proxy_Runtime_Asset_Management_Helper(Facade& facade);

	struct Download
	{
		std::int64_t bytes = 0;
		double seconds = 0;
	};
	// Opens the bundles; those that the server lacks are left out. Each that is there is handed on at once, and one
	// that fails then keeps back no other. A bundle that is still open counts, whatever the server has by now.
	using After_Each = std::function<Task<>(Bundle bundle)>;
	Task<Download> EnsureLatestVersions(std::vector<std::string> names, After_Each afterEach = {});
	Task<Download> EnsureLatestVersion(std::string name) { return EnsureLatestVersions({std::move(name)}); }

	// The same, and the opened bundles: none in place of one that the server lacks.
	Task<std::vector<Bundle>> LoadAndReturnBundles(std::vector<std::string> names);
	Task<Bundle> LoadAndReturnBundle(std::string name);
	// What the function's task makes of the opened bundle. When it turns out to be damaged it is downloaded again,
	// once. A bundle that the server lacks is an error.
	template <typename Function>
	std::invoke_result_t<Function, Bundle> UseBundle(std::string name, Function use);

	// A bundle that was opened before.
	Bundle GetAssetBundleOrNull(const std::string& name) const;
	// The same, or the last version that the device has. Nothing is downloaded.
	Bundle LoadLastCachedVersionOrNull(const std::string& name) const;
	// Those of the bundles that the server has.
	Task<std::vector<std::string>> GetBundlesData(std::vector<std::string> names);
	// Asks the servers for the latest version and its list of bundles. False when no list comes, or not soon; the known
	// one then stays.
	Task<bool> RefreshList();

	// Bundles stay open until they are unloaded here, and for as long as somebody else holds them. Those that are on
	// their way still come.
	void Unload(const std::string& name);
	void UnloadAll();
	// Downloads under way, and those that wait for their turn, end without a bundle and without an error.
	void CancelBundlesLoading(const std::vector<std::string>& names);
	// Takes from the device what exists in this language only.
	void DropLanguage(const std::string& language) const;

private:
	using Hashes = std::map<std::string, std::string>;

	struct Loaded
	{
		Bundle bundle;
		std::int64_t downloadedBytes = 0;
	};

	Task<> LoadHashes();
	// All who ask meanwhile wait for the same answer.
	Task<bool> AskForLatestList();
	Task<bool> FetchLatestList();
	// Ends when the server has been silent for so many seconds.
	Task<bool> DownloadHashes(double patience);
	Task<bool> FetchHashes(std::string url, double patience);
	Task<std::vector<Loaded>> LoadLatest(std::vector<std::string> names, After_Each afterEach);
	Task<Loaded> Load(std::string name, After_Each afterEach);
	Task<Loaded> Fetch(std::string name);
	// None while it is on its way.
	Bundle Opened(const std::string& name) const;

	Client_Web_Request client;
	// The latest version of each bundle, and the address that said so.
	Hashes hashes;
	std::string hashesUrl;
	Task<bool> hashesDownload;
	Task<bool> latestList;
	// The version that the command server has named has no list.
	bool isListMissing = false;
	// The bundles that ship with the program: they are not downloaded.
	const Hashes packaged;
	// Whoever needs a bundle that is on its way waits for the same one. One that was unloaded has no task any more.
	std::map<std::string, Task<Loaded>> bundles;
	// What LoadLatest goes through. A cancelled name becomes empty.
	std::vector<std::weak_ptr<std::vector<std::string>>> orders;
};

template <typename Function>
std::invoke_result_t<Function, Bundle> Proxy_Runtime_Asset_Management_Helper::UseBundle(std::string name, Function use)
{
	for (bool isFirst = true;; isFirst = false)
	{
		const Bundle bundle = co_await LoadAndReturnBundle(name);
		if (!bundle)
			throw Bundle_Error("Non existing asset bundle: " + name);
		try
		{
			co_return co_await use(bundle);
		}
		catch (const Bundle_Error&)
		{
			// A damaged bundle counts as none by now. Any other fault would only come again.
			if (bundle || !isFirst)
				throw;
		}
	}
}

// All bundles will be downloaded again when they are needed. Those that are open stay usable.
class Command_Clear_Bundles_Cache : public Command<>
{
public:
	static constexpr Topic<> ClearBundlesCache{"ClearBundlesCache"};
	explicit Command_Clear_Bundles_Cache(Facade& facade) : Command(ClearBundlesCache, facade) {}

	void Execute() override;
};
