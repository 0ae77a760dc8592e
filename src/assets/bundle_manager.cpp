/*
 * Finds out which version of each bundle is the latest, downloads what the device lacks and opens
 * it. A request first makes sure of the server's list, then works through its names in batches.
 * Each name uses the open bundle, joins a running download or starts a new one. The list of
 * hashes, the map of download tasks and the names of running requests are shared by all calls and
 * may change at every co_await, so values that are needed after a wait are copied before it.
 */
#include "assets/bundle_manager.h"

#include "assets/loading_progress.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "net/config_server.h"
#include "net/environment.h"
#include "platform/app/clock.h"
#include "platform/data/text.h"
#include "platform/net/assets.h"
#include "platform/services/crash_report.h"

#include <algorithm>

static const Made_At_Start<Proxy_Runtime_Asset_Management_Helper> managementHelper;
static const Made_At_Start<Command_Clear_Bundles_Cache> clearCache;

namespace
{
constexpr char log_channel[] = "Bundles";
constexpr char hash_map_name[] = "bundlesHashMap";
constexpr std::size_t downloads_at_once = 30;
// How long the player waits, in seconds: for a server that should answer soon, and for the list. A list that takes
// longer still arrives, for his next try.
constexpr double time_to_answer = 3;
constexpr double time_for_list = 15;
// After this time, the download of a slow list is given up: a new request may be faster by now.
constexpr double time_for_slow_list = 3 * time_for_list;

bool IsHash(std::string_view text)
{
	// Exactly 32 hexadecimal digits, in either case.
	return text.size() == 32 && text.find_first_not_of("0123456789abcdefABCDEF") == text.npos;
}

// A line for each bundle: its name, ":" and the hash of its latest version. Anything else, such as a network's login
// page, gives an empty list.
std::map<std::string, std::string> ParseHashMap(std::string_view text)
{
	std::map<std::string, std::string> hashes;
	for (const std::string& line : Split(text, '\n'))
	{
		const auto parts = Split(Trim(line), ':');
		const bool isEntry = parts.size() == 2 && (parts[1].empty() || IsHash(parts[1]));
		// Entries without a hash are added too and removed only after the loop. So a name that
		// comes once without a hash and once with one is still found to be a duplicate.
		if (isEntry && !hashes.emplace(parts[0], parts[1]).second)
			throw std::runtime_error("the list of bundles names " + parts[0] + " twice");
		if (!isEntry && !line.empty())
			Logger_Orvane::LogWarning("Incorrect line: " + line);
	}
	// An entry without a hash is a bundle that the server lacks.
	std::erase_if(hashes, [](const auto& bundle) { return bundle.second.empty(); });
	return hashes;
}
}

// A program without a packaged list starts with an empty one. The callback looks up the tracker at
// each call, so progress is simply dropped while there is none.
Proxy_Runtime_Asset_Management_Helper::Proxy_Runtime_Asset_Management_Helper(Facade& facade)
	: Proxy(Name, facade), client(facade), packaged(ParseHashMap(LoadPackagedBundle(hash_map_name).value_or("")))
{
	client.SetDownloadProgressCallback([&facade](const std::string& name, double progress) {
		if (auto* tracker = Find<Proxy_Loading_Progress_Tracker>(facade))
			tracker->SetLoadingProgress(name, float(progress));
	});
}

Task<Proxy_Runtime_Asset_Management_Helper::Download> Proxy_Runtime_Asset_Management_Helper::EnsureLatestVersions(
	std::vector<std::string> names, After_Each afterEach)
{
	co_await LoadHashes();
	// The clock starts after the list has arrived, so the seconds cover the bundles alone and fit
	// the bytes that are added up.
	const double start = RealTime();
	Download download;
	for (const Loaded& loaded : co_await LoadLatest(std::move(names), std::move(afterEach)))
		download.bytes += loaded.downloadedBytes;
	download.seconds = RealTime() - start;
	co_return download;
}

Task<std::vector<Bundle>> Proxy_Runtime_Asset_Management_Helper::LoadAndReturnBundles(std::vector<std::string> names)
{
	co_await LoadHashes();
	std::vector<Bundle> opened;
	// The results have the order of the names, and a bundle that is lacking keeps its place as an
	// empty one. Callers may therefore match them by index.
	for (const Loaded& loaded : co_await LoadLatest(std::move(names), {}))
		opened.push_back(loaded.bundle);
	co_return opened;
}

Task<Bundle> Proxy_Runtime_Asset_Management_Helper::LoadAndReturnBundle(std::string name)
{
	const auto opened = co_await LoadAndReturnBundles({std::move(name)});
	// One name gives exactly one result, so there is a front even when the bundle is lacking.
	co_return opened.front();
}

Bundle Proxy_Runtime_Asset_Management_Helper::GetAssetBundleOrNull(const std::string& name) const
{
	const Bundle opened = Opened(name);
	const auto known = bundles.find(name);
	// Unload leaves an empty task behind. This tells a bundle that was unloaded from one that
	// wasn't loaded at all.
	if (known != bundles.end() && !known->second)
		Logger_Orvane::LogWarning(
			"Trying to load " + name +
				" which was unloaded (this is probably OK if you're checking for whether it's loaded or not'",
			log_channel);
	else if (!opened)
		Logger_Orvane::LogWarning("Loading " + name + " which wasn't loaded yet.", log_channel);
	return opened;
}

Bundle Proxy_Runtime_Asset_Management_Helper::LoadLastCachedVersionOrNull(const std::string& name) const
try
{
	if (const Bundle opened = Opened(name))
		return opened;
	// Goes through the cached versions until one can be opened, so a damaged version doesn't hide
	// another one.
	for (const std::string& hash : bundle_cache::Hashes(name))
		if (const Bundle cached = bundle_cache::Open(name, hash))
			return cached;
	return {};
}
catch (const std::exception& error)
{
	Logger_Orvane::LogError(Format("Cannot load assetbundle from cache {0}: {1}", name, error.what()));
	return {};
}

Task<std::vector<std::string>> Proxy_Runtime_Asset_Management_Helper::GetBundlesData(std::vector<std::string> names)
{
	co_await LoadHashes();
	// Names without a hash were already removed from the list, so being on it means that the
	// server has the bundle.
	std::erase_if(names, [this](const std::string& name) { return !hashes.contains(name); });
	co_return names;
}

Task<bool> Proxy_Runtime_Asset_Management_Helper::RefreshList()
{
	const Task<bool> list = AskForLatestList();
	co_await Any({list, WaitUnscaled(time_for_list)});
	// After a timeout the request goes on, and its list can still serve later calls.
	co_return list.IsDone() && list.Result();
}

void Proxy_Runtime_Asset_Management_Helper::Unload(const std::string& name)
{
	// A running download isn't open yet, so its task stays and whoever waits for it still gets the
	// bundle.
	if (Opened(name))
		bundles[name] = {};
}

void Proxy_Runtime_Asset_Management_Helper::UnloadAll()
{
	// Unload only gives a value to a name that is already in the map, so the loop stays valid.
	// Erasing the entries there would break it.
	for (const auto& [name, bundle] : bundles)
		Unload(name);
}

void Proxy_Runtime_Asset_Management_Helper::CancelBundlesLoading(const std::vector<std::string>& names)
{
	for (const std::string& name : names)
	{
		client.CancelBundleRequest(name);
		// Whoever needs the bundle from now on must not wait for this download.
		if (const auto found = bundles.find(name); found != bundles.end() && !found->second.IsDone())
			bundles.erase(found);
		for (const auto& waiting : orders)
			if (const auto order = waiting.lock())
				std::ranges::replace(*order, name, "");
	}
}

void Proxy_Runtime_Asset_Management_Helper::DropLanguage(const std::string& language) const
{
	const std::string folder = "/" + language + "/";
	// The added "/" lets a folder at the end match as well: for "fr", "/fr/" is found in
	// "waltz/fr/" but not in "waltz/french/". Only bundles on the current list are looked at.
	for (const auto& [name, hash] : hashes)
		if ((name + "/").find(folder) != name.npos)
			bundle_cache::Clear(name);
}

Task<> Proxy_Runtime_Asset_Management_Helper::LoadHashes()
{
	auto& config = Get<Proxy_Config_Server_Data>(facade);
	// Must be asked before GetServerData, which may fetch the version. It is true only if the
	// version was already known before this call.
	const bool isVersionOld = config.isInitialized();
	co_await config.GetServerData();
	if (Defines::Environment().IsLocal)
	{
		hashes = packaged;
		co_return;
	}
	// The address tells whether the list is current: as long as it is the one that the list came
	// from, nothing is downloaded.
	if (config.GetAssetBundleUrl(hash_map_name) == hashesUrl)
		co_return;
	// When the command server hasn't answered, this server may not answer either.
	const double patience = config.isInitialized() ? time_for_list : time_to_answer;
	// If the last request brought no list for a version known from earlier, the command server is
	// asked again, since the same address may fail again.
	const Task<bool> list = isVersionOld && isListMissing ? AskForLatestList() : DownloadHashes(patience);
	co_await Any({list, WaitUnscaled(time_for_list)});
	if (!list.IsDone())
		throw std::runtime_error("the list of bundles takes too long");
	// Passes on an exception of the download. A result of false is accepted, and the list known so
	// far stays in use.
	list.Result();
}

Task<bool> Proxy_Runtime_Asset_Management_Helper::AskForLatestList()
{
	// An empty task counts as done, so the first call starts a request as well.
	if (latestList.IsDone())
		latestList = FetchLatestList();
	return latestList;
}

Task<bool> Proxy_Runtime_Asset_Management_Helper::FetchLatestList()
try
{
	// When the command server doesn't answer in time, the last version that it has named will do.
	co_await Any({Get<Proxy_Config_Server_Data>(facade).UpdateConfigData(), WaitUnscaled(time_to_answer / 3)});
	// A local environment has no list to download, so the answer is false.
	co_return !Defines::Environment().IsLocal && co_await DownloadHashes(time_to_answer);
}
catch (const std::exception& error)
{
	Logger_Orvane::LogException(error);
	co_return false;
}

Task<bool> Proxy_Runtime_Asset_Management_Helper::DownloadHashes(double patience)
{
	// Whoever comes during a download shares it, along with the patience of the call that began
	// it.
	if (hashesDownload.IsDone())
		hashesDownload = FetchHashes(Get<Proxy_Config_Server_Data>(facade).GetAssetBundleUrl(hash_map_name), patience);
	return hashesDownload;
}

Task<bool> Proxy_Runtime_Asset_Management_Helper::FetchHashes(std::string url, double patience)
{
	// There are two limits: `patience` for a silent server, and 3 * 15 = 45 seconds for the whole
	// transfer, however steadily it trickles in.
	const http::Transfer transfer = http::Send({.url = url, .timeout = patience});
	co_await Any({transfer.Finished(), WaitUnscaled(time_for_slow_list)});
	if (!transfer.IsDone())
		transfer.Abort();
	// An aborted transfer must have ended too before its result is read.
	co_await transfer.Finished();
	if (!transfer.IsSuccess())
		EngineError(Format("GetStringAsync {0}, err: {1}", url, transfer.Error()));
	// A failed transfer is read as an empty text, so it ends in the same way as an answer that has
	// no valid entry.
	Hashes latest = ParseHashMap(transfer.IsSuccess() ? transfer.Text() : "");
	isListMissing = latest.empty();
	if (isListMissing)
	{
		Logger_Orvane::LogError("GetBundlesHashMapAsync from " + url + " failed.");
		co_return false;
	}
	// The list and its address change together and only for a list with entries. A failed request
	// thus leaves the known list usable.
	hashes = std::move(latest);
	hashesUrl = url;
	co_return true;
}

Task<std::vector<Proxy_Runtime_Asset_Management_Helper::Loaded>> Proxy_Runtime_Asset_Management_Helper::LoadLatest(
	std::vector<std::string> names, After_Each afterEach)
{
	// The names are shared with CancelBundlesLoading, which can empty those that haven't begun.
	// The weak pointer in `orders` expires when this call ends.
	const auto order = std::make_shared<std::vector<std::string>>(std::move(names));
	std::erase_if(orders, [](const auto& old) { return old.expired(); });
	orders.push_back(order);
	std::vector<Task<Loaded>> downloads;
	while (downloads.size() < order->size())
	{
		const std::size_t begun = downloads.size();
		// Starts the next batch: 70 names are loaded as 30, 30 and 10. Each name is read only now,
		// so one that was cancelled in the meantime isn't started.
		while (downloads.size() < std::min(order->size(), begun + downloads_at_once))
			downloads.push_back(Load((*order)[downloads.size()], afterEach));
		try
		{
			co_await All({downloads.begin() + std::ptrdiff_t(begun), downloads.end()});
		}
		catch (const std::exception&)
		{
			// Without afterEach, a failure ends the call here and later batches don't start. With
			// it, the loop goes on, and Result() below throws the failure again.
			if (!afterEach)
				throw;
		}
	}
	std::vector<Loaded> all;
	for (const auto& download : downloads)
		all.push_back(download.Result());
	co_return all;
}

Task<Proxy_Runtime_Asset_Management_Helper::Loaded> Proxy_Runtime_Asset_Management_Helper::Load(
	std::string name, After_Each afterEach)
{
	if (name.empty())
		co_return Loaded{};
	Loaded loaded = {.bundle = Opened(name)};
	if (!loaded.bundle)
	{
		Task<Loaded>& download = bundles[name];
		// An empty task, as for a new or unloaded bundle, and a failed one both count as done, so
		// the bundle is fetched again. A running one is shared.
		if (download.IsDone())
			download = Fetch(name);
		// Waits on a copy of the task, because CancelBundlesLoading may erase the map's entry
		// meanwhile and leave the reference dangling.
		loaded = co_await Task(download);
	}
	if (afterEach && loaded.bundle)
		co_await afterEach(loaded.bundle);
	co_return loaded;
}

Task<Proxy_Runtime_Asset_Management_Helper::Loaded> Proxy_Runtime_Asset_Management_Helper::Fetch(std::string name)
{
	std::int64_t bytes = 0;
	// Runs twice at most: once with the known list and once after a refresh. A name that isn't on
	// the list, or is no longer on it after the refresh, gives an empty bundle.
	for (bool isFirst = true; hashes.contains(name); isFirst = false)
	{
		// A copy, because another request may replace the list during the waits below.
		const std::string hash = hashes[name];
		const auto own = packaged.find(name);
		// The packaged bundle is put into the cache only if it is the latest version and isn't
		// there yet. An outdated one is passed over.
		if (own != packaged.end() && own->second == hash && !std::ranges::count(bundle_cache::Hashes(name), hash))
			co_await bundle_cache::Store(name, hash, LoadPackagedBundle(name).value());

		const std::string url = Get<Proxy_Config_Server_Data>(facade).GetAssetBundleUrl(name);
		Result_Asset_Bundle_Request result;
		bool isGone = false;
		try
		{
			result = co_await client.GetAssetBundleAsync(name, url, hash);
		}
		catch (const Exception_Web_Request& error)
		{
			// A 404 in the first round may only mean that the list is outdated. In the second
			// round it is an error like others.
			isGone = isFirst && error.status == 404;
			if (!isGone)
				throw;
		}
		bytes += result.DownloadedBytes;
		// Ends with the opened bundle, or with an empty one if the request ended without success
		// and without an exception, as a cancelled one does. A successful download that gave no
		// bundle goes on to the second round.
		if (result.AssetBundle || !(result.IsSuccess || isGone))
			co_return Loaded{result.AssetBundle, bytes};
		if (!isFirst)
			throw Bundle_Error("the bundle " + name + " is not what the server says, or there is no room for it");
		// The server may have got a newer version since it was asked for the list.
		co_await RefreshList();
	}
	co_return Loaded{{}, bytes};
}

Bundle Proxy_Runtime_Asset_Management_Helper::Opened(const std::string& name) const
try
{
	const auto found = bundles.find(name);
	const bool isDone = found != bundles.end() && found->second && found->second.IsDone();
	// Result() throws for a failed download. The handler below turns that into an empty bundle, so
	// a failed one looks like one that isn't open.
	return isDone ? found->second.Result().bundle : Bundle();
}
catch (const std::exception&)
{
	return {};
}

// A failure is logged and doesn't reach the sender of the command. The map of open bundles isn't
// touched.
void Command_Clear_Bundles_Cache::Execute()
try
{
	bundle_cache::Clear();
}
catch (const std::exception& error)
{
	Logger_Orvane::LogError("Failed to clear bundles Cache");
	Logger_Orvane::LogException(error);
}
