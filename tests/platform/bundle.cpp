/*
 * Stores small bundles in the cache on disk and checks what can be opened and read afterwards.
 * Pack makes the bytes and hash a server would send, Store hands them to the cache and runs frames
 * until the task is done, and FileOf tells where the file lies, so that a test can age, damage or
 * cut it. The later tests make storing fail halfway, by a file size limit, a killed process or a
 * folder that can't be made.
 */
#include "platform/net/bundle.h"

#include "engine_test.h"
#include "platform/data/storage.h"

#include <csignal>
#include <fstream>
#include <sys/resource.h>
#include <thread>

using testing::ElementsAre;
using testing::IsEmpty;

namespace
{
struct Greeting
{
	std::string word;
	static void Fields(auto&& field, auto& record) { field("word", record.word); }
};

struct Bundle_Test : Engine_Test
{
	// The bytes of a bundle and their hash, as a server gives them out.
	struct Sent
	{
		std::string bytes;
		std::string hash;
	};
	Sent Pack(const std::string& word) const
	{
		const auto file = folder / "sent";
		WriteBundle(file, {{"Greeting.json", "{\"word\": \"" + word + "\"}"}, {"Night.txt", word}});
		return {ReadText(file), BundleHash(file)};
	}

	// Runs frames while it waits, because a task needs them to be completed. An error in the task
	// comes out of Result as an exception, which the tests rely on.
	template <typename T>
	T Finish(const Task<T>& task)
	{
		while (!task.IsDone())
			engine->Frame(1. / 60);
		return task.Result();
	}
	Bundle Store(const Sent& sent) { return Finish(bundle_cache::Store("a/b", sent.hash, sent.bytes)); }
	std::string FileOf(const Sent& sent) const { return DataPath({"bundles", "a/b", sent.hash}); }
};

// As long as it lives, the disk has no room for more than the beginning of a file. The signal may end the game.
class Full_Disk
{
public:
	// Past the limit of 100 bytes the system sends SIGXFSZ. With SIG_IGN the write fails with an
	// error instead; with SIG_DFL the process dies. Just the soft limit is lowered, so the
	// destructor may raise it again without special rights.
	explicit Full_Disk(sighandler_t onSignal)
	{
		std::signal(SIGXFSZ, onSignal);
		getrlimit(RLIMIT_FSIZE, &before);
		const rlimit full = {.rlim_cur = 100, .rlim_max = before.rlim_max};
		setrlimit(RLIMIT_FSIZE, &full);
	}
	~Full_Disk() { setrlimit(RLIMIT_FSIZE, &before); }

private:
	rlimit before;
};
}

TEST_F(Bundle_Test, KeepsTheLastTwoVersionsOfABundle)
{
	const Sent first = Pack("first");
	const Sent hello = Pack("hello");
	const Sent goodbye = Pack("goodbye");
	// Moves a file's time back by hand, because files stored within one test would be too close in
	// time to be told apart by age.
	const auto age = [&](const Sent& sent, int hours) {
		const auto now = std::filesystem::file_time_type::clock::now();
		std::filesystem::last_write_time(FileOf(sent), now - std::chrono::hours(hours));
	};
	Store(first);
	age(first, 2);
	const Bundle open = Store(hello);
	age(hello, 1);
	Store(goodbye);
	// Fails under a faked system clock, because files get other times than it says.
	ASSERT_THAT(bundle_cache::Hashes("a/b"), ElementsAre(goodbye.hash, hello.hash));
	// The bundle is called \"a/b\"; its first part alone names no bundle, and clearing \"a\"
	// leaves \"a/b\" in place.
	EXPECT_THAT(bundle_cache::Hashes("a"), IsEmpty());
	EXPECT_EQ(bundle_cache::Open("a/b", goodbye.hash).LoadRecord<Greeting>().word, "goodbye");

	bundle_cache::Clear("a");
	EXPECT_TRUE(bundle_cache::Open("a/b", hello.hash));
	bundle_cache::Clear("a/b");
	EXPECT_FALSE(bundle_cache::Open("a/b", hello.hash));
	// A bundle that is already open stays readable after its file has been cleared.
	EXPECT_EQ(open.Load<std::string>("night"), "hello");
}

TEST_F(Bundle_Test, GivesNothingForWhatItLacks)
{
	const Bundle bundle = Store(Pack("hello"));
	EXPECT_EQ(Finish(bundle.LoadAsync<std::string>("night.txt")), "hello");
	EXPECT_FALSE(bundle.Load<Picture>());
	// The asset exists, but it is a text and not a picture.
	EXPECT_FALSE(bundle.Load<Picture>("night"));
	EXPECT_EQ(bundle.Load<std::string>("day"), "");
	EXPECT_THROW(bundle.LoadRecord<Greeting>("day"), Bundle_Error);
	// This one is found, but its text \"hello\" is no JSON. The message has the name as it was
	// packed, not as it was asked for.
	EXPECT_THAT([&] { bundle.LoadRecord<Greeting>("night"); },
		testing::ThrowsMessage<Bundle_Error>(testing::HasSubstr("the record Night can't be read")));
}

TEST_F(Bundle_Test, DropsWhatIsDamaged)
{
	const Sent sent = Pack("hello");
	Sent cut = sent;
	cut.bytes.resize(100);
	EXPECT_THROW(Store(cut), Bundle_Error);
	EXPECT_THAT(bundle_cache::Hashes("a/b"), IsEmpty());

	// A changed byte in the asset's own text, and a file without its end.
	Sent flipped = Pack("aaaaaaaa");
	Store(flipped);
	flipped.bytes[flipped.bytes.find("Night.txt") + 11] ^= 0x10;
	std::ofstream(FileOf(flipped), std::ios::binary) << flipped.bytes;
	// Opening doesn't notice the changed text. Load does, and then the open bundle turns false and
	// the cache gives up the file.
	const Bundle open = bundle_cache::Open("a/b", flipped.hash);
	EXPECT_TRUE(open);
	EXPECT_THROW(open.Load<std::string>("night"), Bundle_Error);
	EXPECT_FALSE(open);
	EXPECT_FALSE(bundle_cache::Open("a/b", flipped.hash));

	Store(sent);
	std::filesystem::resize_file(FileOf(sent), 100);
	EXPECT_FALSE(bundle_cache::Open("a/b", sent.hash));
	EXPECT_THAT(bundle_cache::Hashes("a/b"), IsEmpty());
	EXPECT_EQ(TakeProblems().size(), 1);
}

TEST_F(Bundle_Test, LeavesNothingBehindOnAFullDisk)
{
	const Sent sent = Pack("hello");
	{
		const Full_Disk disk(SIG_IGN);
		EXPECT_THROW(Store(sent), Bundle_Error);
	}
	// The folder of the bundle may stay, but not the part of the file that was written.
	EXPECT_TRUE(std::filesystem::is_empty(DataPath({"bundles", "a/b"})));
	EXPECT_TRUE(Store(sent));
}

TEST_F(Bundle_Test, AGameThatWasKilledWhileItStoredABundleStoresItAgain)
{
	const Sent sent = Pack("hello");
	// The killed game is a process of its own, with the folder of this one. The system kills it in the middle of the
	// file.
	GTEST_FLAG_SET(death_test_style, "threadsafe");
	// The threadsafe style starts the program anew and runs this test again up to EXPECT_EXIT. The
	// new process inherits the variable, and `false` keeps it from overwriting the value with its
	// own folder.
	setenv("FOLDER_OF_KILLED_GAME", folder.c_str(), false);
	const auto storeAndDie = [&] {
		// This is the folder of the new process. It has to go now, since a killed process cleans
		// nothing up.
		std::filesystem::remove_all(folder);
		SetDataFolder(getenv("FOLDER_OF_KILLED_GAME"));
		const rlimit noCoreFile = {};
		setrlimit(RLIMIT_CORE, &noCoreFile);
		const Full_Disk disk(SIG_DFL);
		Store(sent);
	};
	EXPECT_EXIT(storeAndDie(), testing::KilledBySignal(SIGXFSZ), "");

	const auto filesThere = [] {
		const std::filesystem::directory_iterator all(DataPath({"bundles", "a/b"}));
		return std::distance(begin(all), end(all));
	};
	EXPECT_EQ(filesThere(), 1) << "what it had written by then";
	EXPECT_THAT(bundle_cache::Hashes("a/b"), IsEmpty());
	EXPECT_FALSE(bundle_cache::Open("a/b", sent.hash));
	EXPECT_TRUE(Store(sent));
	// Still one file: the remains of the killed game don't lie beside the new one.
	EXPECT_EQ(filesThere(), 1);
}

TEST_F(Bundle_Test, ABundleThatArrivesWhileTheCacheIsClearedCanBeRead)
{
	const Sent sent = Pack("hello");
	const auto arriving = bundle_cache::Store("a/b", sent.hash, sent.bytes);
	// Waits without running a frame, so the file is there while the task can't yet have been
	// completed on this thread.
	while (!FileExists(FileOf(sent)))
		std::this_thread::yield();
	bundle_cache::Clear();
	EXPECT_EQ(Finish(arriving).Load<std::string>("Night"), "hello");
	EXPECT_THAT(bundle_cache::Hashes("a/b"), IsEmpty());
}

TEST_F(Bundle_Test, AFolderThatCantBeWrittenIsAnError)
{
	// A file stands where the folder should be, so no folder can be made in its place.
	WriteText(DataPath({"bundles"}), "no folder");
	EXPECT_THROW(Store(Pack("hello")), Bundle_Error);
	EXPECT_FALSE(bundle_cache::Open("a/b", "1"));
	EXPECT_THAT(bundle_cache::Hashes("a/b"), IsEmpty());
}
