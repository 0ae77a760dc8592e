#pragma once

#include "core/facade.h"
#include "net/web_client.h"

#include <map>

// The content that the game downloads. A feature names the bundles that it needs: those that the device lacks in their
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
	// Opens the bundles; those that the server lacks are left out. afterEach gets each bundle as soon as it is open.
	// With afterEach, all other bundles are still loaded when one fails, and the exception comes last. A bundle that is
	// already open is used as it is, whatever version the server has by now.
	using After_Each = std::function<Task<>(Bundle bundle)>;
	Task<Download> EnsureLatestVersions(std::vector<std::string> names, After_Each afterEach = {});
	Task<Download> EnsureLatestVersion(std::string name) { return EnsureLatestVersions({std::move(name)}); }

	// The same, and returns the opened bundles, with an empty Bundle in place of one that the server lacks.
	Task<std::vector<Bundle>> LoadAndReturnBundles(std::vector<std::string> names);
	Task<Bundle> LoadAndReturnBundle(std::string name);
	// Opens a bundle and returns the result of `use`. A bundle that turns out to be damaged is downloaded again, once.
	// Throws when the server lacks the bundle.
	template <typename Function>
	std::invoke_result_t<Function, Bundle> UseBundle(std::string name, Function use);

	// A bundle that was opened before.
	Bundle GetAssetBundleOrNull(const std::string& name) const;
	// The same, or the last version that the device has. Nothing is downloaded.
	Bundle LoadLastCachedVersionOrNull(const std::string& name) const;
	// Returns those of the names that the server has a bundle for.
	Task<std::vector<std::string>> GetBundlesData(std::vector<std::string> names);
	// Asks the servers for the latest version and its list of bundles. Returns false when no list comes in time; the
	// known one then stays.
	Task<bool> RefreshList();

	// Bundles stay open until they are unloaded here, and as long as somebody else holds them. Downloads that are under
	// way go on.
	void Unload(const std::string& name);
	void UnloadAll();
	// Downloads under way, and those that wait for their turn, end without a bundle and without an error.
	void CancelBundlesLoading(const std::vector<std::string>& names);
	// Deletes the bundles of this language from the device.
	void DropLanguage(const std::string& language) const;

private:
	using Hashes = std::map<std::string, std::string>;

	struct Loaded
	{
		Bundle bundle;
		std::int64_t downloadedBytes = 0;
	};

	Task<> LoadHashes();
	// Calls during a request wait for its answer.
	Task<bool> AskForLatestList();
	Task<bool> FetchLatestList();
	// Gives up when the server has been silent for `patience` seconds. Returns whether there is a new list.
	Task<bool> DownloadHashes(double patience);
	Task<bool> FetchHashes(std::string url, double patience);
	Task<std::vector<Loaded>> LoadLatest(std::vector<std::string> names, After_Each afterEach);
	Task<Loaded> Load(std::string name, After_Each afterEach);
	Task<Loaded> Fetch(std::string name);
	// Empty while the bundle is being downloaded.
	Bundle Opened(const std::string& name) const;

	Client_Web_Request client;
	// The hash of each bundle's latest version, and the address that this list came from.
	Hashes hashes;
	std::string hashesUrl;
	Task<bool> hashesDownload;
	Task<bool> latestList;
	// Whether the last request brought no list. The command server may name another version by now.
	bool isListMissing = false;
	// The bundles that ship with the program: they are not downloaded.
	const Hashes packaged;
	// Requests for a bundle that is being downloaded share its task. An unloaded bundle has an empty task.
	std::map<std::string, Task<Loaded>> bundles;
	// The names that each running LoadLatest works through. A cancelled name becomes empty.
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
			// A damaged bundle tests false now. After any other fault, a second attempt would fail too.
			if (bundle || !isFirst)
				throw;
		}
	}
}

// Deletes all downloaded bundles. They are downloaded again when they are needed; open ones stay usable.
class Command_Clear_Bundles_Cache : public Command<>
{
public:
	static constexpr Topic<> ClearBundlesCache{"ClearBundlesCache"};
	explicit Command_Clear_Bundles_Cache(Facade& facade) : Command(ClearBundlesCache, facade) {}

	void Execute() override;
};
