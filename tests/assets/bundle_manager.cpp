/*
 * Checks how bundles get from the server to the device and into use. A list gives a hash for each
 * bundle; what the device lacks is downloaded, kept under its hash and opened from there. The
 * tests change files and faults on a test server, then compare the requests that TakeDownloads
 * returns and the messages that TakeProblems returns; both begin afresh after being read.
 * StartGame begins a new run on the same device: cached bundles stay, but the list is asked for
 * again.
 */
#include "assets/bundle_manager.h"

#include "assets/loading_progress.h"
#include "books/book_catalogue.h"
#include "content_test.h"
#include "platform/data/storage.h"
#include "platform/net/assets.h"

#include <fstream>

using testing::Contains;
using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;

namespace
{
constexpr char english[] = "localization/en";

struct Bundle_Manager : Content_Test
{
	// The only version of a bundle that the device has.
	std::string CachedFile(const std::string& name) const
	{
		// A cached bundle lies in a folder of its own name, in a file named after its hash. If
		// none is cached, at(0) throws.
		return DataPath({"bundles", name, bundle_cache::Hashes(name).at(0)});
	}
	// Changes one bit in the packed text of an asset, which follows the asset's name.
	void FlipByte(const std::string& file, const std::string& asset) const
	{
		// The asset's name must occur in the file. The byte lies 20 places behind the name, inside
		// the packed text, and the file keeps its length, so only a check of the content can
		// notice the change.
		std::string bytes = ReadText(file);
		bytes[bytes.find(asset) + asset.size() + 20] ^= 0x10;
		// The unnamed stream is closed at the end of this statement, so the damage is on the disk
		// before the game reads the file again.
		std::ofstream(file, std::ios::binary) << bytes;
	}
	// The date tells which version was read: the server begins with 2, and tests that publish
	// newer texts use 3 and 4.
	int ReadEnglish() { return Await(assets->LoadAndReturn<json::Value>(english))["generationDate"].To<int>(); }
};
}

TEST_F(Bundle_Manager, DownloadsWhatTheDeviceLacks)
{
	// More than are downloaded at once.
	std::vector<std::string> names(31, "missing");
	// These two stand behind 31 names that lead nowhere, so they are reached only if those names
	// don't block the queue.
	names.insert(names.end(), {english, "available_languages"});
	const auto first = Await(bundles->EnsureLatestVersions(names));
	EXPECT_GT(first.bytes, 1000);
	// The list has no entry for "missing", so no request is spent on it.
	EXPECT_THAT(TakeDownloads(), ElementsAre("bundlesHashMap", english));
	EXPECT_TRUE(bundles->GetAssetBundleOrNull("available_languages")) << "it ships with the program";
	EXPECT_FALSE(Await(bundles->LoadAndReturnBundle("missing")));
	EXPECT_FALSE(bundles->GetAssetBundleOrNull("missing"));
	EXPECT_THAT(TakeProblems(), ElementsAre("[Bundles] Loading missing which wasn't loaded yet."));

	StartGame();
	EXPECT_EQ(Await(bundles->EnsureLatestVersions({english, "available_languages"})).bytes, 0);
	EXPECT_THAT(TakeDownloads(), ElementsAre("bundlesHashMap"));
}

TEST_F(Bundle_Manager, SharesADownload)
{
	const auto tracker = std::make_shared<Proxy_Loading_Progress_Tracker>(facade);
	facade.RegisterProxy(tracker);
	// Both loads below concern one tracked name worth half the bar. The end value of 0.5 shows
	// that the shared download isn't counted twice.
	tracker->StartLoadingTracking(0.5, {english});
	const auto one = assets->LoadAndReturn<json::Value>(english);
	const auto other = assets->LoadAndReturn<json::Value>(english);
	Await(one);
	EXPECT_EQ(Await(other), one.Result());
	EXPECT_THAT(TakeDownloads(), ElementsAre("bundlesHashMap", english));
	EXPECT_EQ(tracker->GetCurrentLoadingProgress(), 0.5);
}

TEST_F(Bundle_Manager, BeginsNothingThatWasCancelled)
{
	// Fetches the list in advance, so that the requests counted later are for bundles alone.
	Await(bundles->GetBundlesData({}));
	std::vector<std::string> names;
	for (const std::string& line : Split(backEnd.Send("GET", "/content/bundles/android/2/bundlesHashMap").body, '\n'))
		if (line.starts_with("waltz/"))
			names.push_back(line.substr(0, line.find(':')));
	ASSERT_GT(names.size(), 30u) << "more than are downloaded at once";
	TakeDownloads();
	backEnd.SetFaults(R"({"/content/bundles/android/2/waltz/": {"freezeAfter": 0}})");
	const auto download = bundles->EnsureLatestVersions(names);
	Advance(1);
	// The silent server keeps the downloads that have begun from ending, and the others still wait
	// for a place. Cancelling ends the first and keeps the rest from starting, hence at most 30
	// requests and 0 bytes.
	bundles->CancelBundlesLoading(names);
	EXPECT_EQ(Await(download).bytes, 0);
	EXPECT_LE(TakeDownloads().size(), 30);
}

TEST_F(Bundle_Manager, KeepsApartWhatIsUnderWay)
{
	// The slow server keeps the first load under way while it is cancelled and a second one
	// begins. Cancelling must reach the first alone, though both are for the same bundle.
	backEnd.SetFaults(R"({"/content/bundles/android/2/localization/": {"bytesPerSecond": 4000}})");
	Await(bundles->GetBundlesData({}));
	const auto cancelled = bundles->LoadAndReturnBundle(english);
	bundles->CancelBundlesLoading({english});
	const auto wanted = bundles->LoadAndReturnBundle(english);
	bundles->UnloadAll();
	EXPECT_FALSE(Await(cancelled));
	EXPECT_TRUE(Await(wanted));
	EXPECT_TRUE(bundles->GetAssetBundleOrNull(english)) << "it was not open yet when all were unloaded";
	bundles->UnloadAll();
	EXPECT_FALSE(bundles->GetAssetBundleOrNull(english));
	EXPECT_THAT(TakeProblems(), ElementsAre(HasSubstr("which was unloaded")));
}

TEST_F(Bundle_Manager, AsksOnceForTheListOfBundles)
{
	backEnd.SetFaults(R"({"/content/bundles/android/2/bundlesHashMap": {"status": 404}})");
	EXPECT_EQ(Await(bundles->EnsureLatestVersion(english)).bytes, 0);
	EXPECT_THAT(TakeDownloads(), ElementsAre("bundlesHashMap"));
	TakeProblems();
}

TEST_F(Bundle_Manager, LacksABundleWithoutAHash)
{
	// English has nothing after its colon and counts as not listed, while the other entry has a
	// hash of 32 digits and is reported as lacking on the device.
	backEnd.Write(
		"content/bundles/android/2/bundlesHashMap", std::string(english) + ":\nother:" + std::string(32, '1') + "\n");
	EXPECT_THAT(Await(bundles->GetBundlesData({english, "other"})), ElementsAre("other"));
	EXPECT_FALSE(Await(bundles->LoadAndReturnBundle(english)));
}

TEST_F(Bundle_Manager, DownloadsADamagedBundleAgain)
{
	ReadEnglish();
	FlipByte(CachedFile(english), "en.json");
	StartGame();
	TakeDownloads();
	EXPECT_EQ(ReadEnglish(), 2);
	EXPECT_THAT(TakeDownloads(), ElementsAre("bundlesHashMap", english));
	// One more run shows that the repaired bundle was kept: the list is the only request.
	StartGame();
	EXPECT_EQ(ReadEnglish(), 2);
	EXPECT_THAT(TakeDownloads(), ElementsAre("bundlesHashMap"));
}

// The catalogue is read first, and the chapters from the same open bundle later.
TEST_F(Bundle_Manager, DownloadsABundleAgainThatProvesDamagedLater)
{
	constexpr char list[] = "lobby_book_lists/en";
	Await(bundles->EnsureLatestVersion(list));
	// Damages one chapter and leaves the catalogue readable, so the bundle opens and the fault
	// shows only when that chapter is unpacked.
	FlipByte(CachedFile(list), "chapter_info_1.json");
	StartGame();
	Await(LoadLobbyBundleAndInitializeBookList(facade, list, "en"));
	TakeDownloads();
	EXPECT_GT(Await(assets->LoadBooksToLobbyRoutine(list)).size(), 6);
	EXPECT_THAT(TakeDownloads(), ElementsAre(list));
}

TEST_F(Bundle_Manager, GoesOnOnceTheDeviceCanBeWritten)
{
	// A file with the folder's name keeps the folder from being made. Once it is deleted, the same
	// run must succeed without a restart.
	WriteText(DataPath({"bundles"}), "in the place of the folder");
	EXPECT_THROW(ReadEnglish(), Bundle_Error);
	EXPECT_THAT(TakeProblems(), Contains(HasSubstr("can't be written")));
	DeleteFile(DataPath({"bundles"}));
	EXPECT_EQ(ReadEnglish(), 2);
}

TEST_F(Bundle_Manager, StartsAnewAfterADownloadWasCut)
{
	backEnd.SetFaults(R"({"/content/bundles/android/2/localization/": {"cutAfter": 500}})");
	EXPECT_THROW(ReadEnglish(), Exception_Web_Request);
	EXPECT_FALSE(TakeProblems().empty());
	// The 500 bytes that arrived must not pass for a version of the bundle.
	EXPECT_THAT(bundle_cache::Hashes(english), IsEmpty());
	backEnd.SetFaults("{}");
	EXPECT_EQ(ReadEnglish(), 2);
}

TEST_F(Bundle_Manager, KeepsTheOlderVersionWithoutAServer)
{
	ReadEnglish();
	StartGame();
	backEnd.SetFaults(R"({"/content/bundles/android/2/bundlesHashMap": {"status": 404}})");
	// Without a list the ordinary way fails even though the bundle is cached; the older version
	// has to be asked for by name.
	EXPECT_THROW(ReadEnglish(), Bundle_Error);
	EXPECT_THAT(TakeProblems(), ElementsAre(HasSubstr("err: "), HasSubstr("bundlesHashMap failed")));
	EXPECT_TRUE(bundles->LoadLastCachedVersionOrNull(english));
	EXPECT_FALSE(bundles->LoadLastCachedVersionOrNull("localization/fr"));
	// Closes the older version, so that the next read goes by the list again.
	bundles->UnloadAll();
	backEnd.SetFaults("{}");
	EXPECT_EQ(ReadEnglish(), 2);
}

TEST_F(Bundle_Manager, KeepsTheListThatItKnows)
{
	EXPECT_TRUE(Await(bundles->RefreshList()));
	// The fault holds for one request. The failed refresh leaves the earlier list in force, so
	// reading English asks for no third one.
	backEnd.SetFaults(R"({"/content/bundles/android/2/bundlesHashMap": {"status": 404, "times": 1}})");
	EXPECT_FALSE(Await(bundles->RefreshList()));
	EXPECT_EQ(TakeProblems().size(), 2u);
	EXPECT_EQ(ReadEnglish(), 2);
	EXPECT_THAT(TakeDownloads(), ElementsAre("bundlesHashMap", "bundlesHashMap", english));
}

// Behaves like a network that wants a login first: its login page answers every request with status 200.
TEST_F(Bundle_Manager, TakesNoPageForAList)
{
	const std::string bundle = std::string(english) + ":" + std::string(32, 'a') + "\n";
	// A page of HTML, a list that names a bundle twice and an empty answer are all refused, though
	// the status is 200.
	for (const std::string& page :
		{std::string("<html>\n<a href=\"http://login\">Log in</a>\n</html>"), bundle + bundle, std::string()})
	{
		// A new run in each pass makes sure that no earlier list is known.
		StartGame();
		backEnd.SetFaults(json::Write(json::Value(json::Value::Object{{"/content/bundles/android/2/bundlesHashMap",
										  json::Value::Object{{"status", 200}, {"body", page}}}}),
			json::Form::Full));
		EXPECT_FALSE(Await(bundles->RefreshList())) << page;
		EXPECT_FALSE(TakeProblems().empty());
		backEnd.SetFaults("{}");
		EXPECT_EQ(ReadEnglish(), 2) << "nothing of it is kept";
	}
}

TEST_F(Bundle_Manager, HoldsNobodyUpWhileAServerIsSilent)
{
	ReadEnglish();
	backEnd.SetFaults(R"({"/command/": {"freezeAfter": 0}})");
	const Task<bool> list = bundles->RefreshList();
	// After 1.6 seconds the wait for the silent server has to be over. Frames of length 0 finish
	// the remaining work without moving the clock.
	Advance(1.6);
	while (!list.IsDone())
		engine->Frame(0);
	EXPECT_TRUE(list.Result()) << "the version is known";

	backEnd.SetFaults(R"({"/content/": {"freezeAfter": 0}})");
	const Task<bool> none = bundles->RefreshList();
	Advance(5);
	ASSERT_TRUE(none.IsDone());
	EXPECT_FALSE(none.Result());
	TakeProblems();
	backEnd.SetFaults("{}");
	// A new request must not join the one that went unanswered.
	EXPECT_TRUE(Await(bundles->RefreshList())) << "nobody waits for the question before";
}

TEST_F(Bundle_Manager, TakesANewerBundleThanTheListSaid)
{
	// The list is read before the server's content changes, so the known hash is out of date. The
	// downloaded bundle doesn't match it, and the list is asked for again.
	Await(bundles->GetBundlesData({}));
	const auto file = folder / "new";
	WriteBundle(file, {{"en.json", R"({"generationDate": 3})"}});
	backEnd.Write("content/bundles/android/2/localization/en", ReadText(file));
	// The new list also has a line with two colons, an empty line and a Windows line ending. Only
	// the first is reported, and English is still found.
	backEnd.Write("content/bundles/android/2/bundlesHashMap",
		"one:two:three\n\n" + std::string(english) + ":" + BundleHash(file) + "\r\n");
	EXPECT_EQ(ReadEnglish(), 3);
	EXPECT_THAT(
		TakeProblems(), ElementsAre(HasSubstr("is not what was asked for"), "[Orvane] Incorrect line: one:two:three"));
}

TEST_F(Bundle_Manager, FollowsTheVersionOfTheContent)
{
	// Publishes a version: a bundle whose date is the version number, a list with its hash, and
	// the number itself. The date that ReadEnglish returns thus tells which version was used.
	const auto serve = [this](int version) {
		const auto file = folder / "new";
		WriteBundle(file, {{"en.json", Format(R"({"generationDate": {0}})", version)}});
		const std::string place = Format("content/bundles/android/{0}/", version);
		backEnd.Write(place + english, ReadText(file));
		backEnd.Write(place + "bundlesHashMap", std::string(english) + ":" + BundleHash(file));
		backEnd.Write("data/version.json", Format(R"({"specVersion": {0}})", version));
	};
	backEnd.Write("data/version.json", R"({"specVersion": 9})");
	EXPECT_THROW(ReadEnglish(), Bundle_Error) << "this version has no content yet";
	serve(3);
	EXPECT_EQ(ReadEnglish(), 3);

	// A newer version replaces the texts while the game runs.
	bundle_cache::Clear(english);
	serve(4);
	// The cached texts were cleared and the place of version 3 is gone, so reading succeeds only
	// if the game asks for the version again and moves to 4.
	backEnd.SetFaults(R"({"/content/bundles/android/3/": {"status": 404}})");
	EXPECT_EQ(ReadEnglish(), 4);
	TakeProblems();
}

TEST_F(Bundle_Manager, CanDoWithWhatShipsWithTheProgram)
{
	// In local mode nothing is requested, and a bundle that didn't ship with the program counts as
	// absent.
	LoadRecord<EnvironmentData>("environment")->IsLocal = true;
	EXPECT_FALSE(Await(bundles->LoadAndReturnBundle(english)));
	EXPECT_TRUE(Await(bundles->LoadAndReturnBundle("available_languages")));
	EXPECT_THAT(TakeDownloads(), IsEmpty());
}
