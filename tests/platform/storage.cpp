/*
 * Checks the files and preferences in the data folder, above all what survives damage, a kill or a
 * failed write. A new text may first lie in a file beside the old one and takes its place about a
 * second later, so tests call Advance before they look at the disk. Setting the data folder again
 * stands for a restart: what is read afterwards comes from the files. Failures are either thrown
 * to the caller or collected as problems.
 */
#include "platform/data/storage.h"

#include "engine_test.h"
#include "platform/data/crypto.h"

#include <fcntl.h>
#include <fstream>
#include <sys/file.h>

using Storage = Engine_Test;

TEST_F(Storage, FilesAreReplacedAndFoldersMade)
{
	const auto path = DataPath({"books_progress", "ps9_chp"});
	EXPECT_FALSE(FileExists(path));
	EXPECT_THROW(ReadText(path), std::runtime_error);
	WriteText(path, "a longer text");
	// The byte order mark at the start is dropped in reading.
	WriteText(path, "\xEF\xBB\xBFZoë");
	EXPECT_EQ(ReadText(path), "Zoë");
	const auto log = DataPath({"logs", "engine.txt"});
	AppendText(log, "one");
	AppendText(log, ", two");
	EXPECT_EQ(ReadText(log), "one, two");
	EXPECT_EQ(ListFiles(DataPath({"books_progress"})), std::vector<std::string>{"ps9_chp"});
	EXPECT_EQ(std::filesystem::status(path).permissions(), std::filesystem::perms(0600));

	DeleteFile(path);
	// Deleting a file that isn't there is no error; listing a missing folder below isn't either.
	DeleteFile(path);
	EXPECT_EQ(ListFiles(DataPath({"books_progress"})), std::vector<std::string>());
	EXPECT_EQ(ListFiles(DataPath({"missing"})), std::vector<std::string>());
	EXPECT_THROW(WriteText(DataFolder(), "a folder"), std::runtime_error);
}

TEST_F(Storage, KeysFromOutsideStayInTheirFolder)
{
	const auto start = DataFolder() + "/";
	// A leading dot and any slash are escaped, so a key can neither climb out of its folder nor
	// name a deeper one.
	EXPECT_EQ(DataPath({"a", "../b"}), start + "a/%2E.%2Fb");
	EXPECT_EQ(DataPath({".."}), start + "%2E.");
	// An empty key gets a name of its own, as it would otherwise mean the folder itself.
	EXPECT_EQ(DataPath({"a", ""}), start + "a/%");
	// The tilde is escaped because it marks the files that lie beside others, and the percent sign
	// because it begins an escape.
	EXPECT_EQ(DataPath({"x~", "a%b\n.txt"}), start + "x%7E/a%25b%0A.txt");
}

TEST_F(Storage, WhatTheFileHoldsIsNotWrittenAgain)
{
	const auto path = DataPath({"pm"});
	const auto filesAfter = [&](const char* text) {
		WriteText(path, text);
		// Counted before time passes, while a newer text still lies beside the file it will
		// replace.
		const auto count = std::ranges::distance(std::filesystem::directory_iterator(folder));
		Advance(1.1);
		EXPECT_EQ(ReadText(path), text);
		return count;
	};
	EXPECT_EQ(filesAfter("old"), 1);
	EXPECT_EQ(filesAfter("old"), 1);
	EXPECT_EQ(filesAfter("new"), 2) << "the new one lies beside it";
}

TEST_F(Storage, ADamagedFileIsKeptBeforeItIsReplaced)
{
	const auto path = DataPath({"pm"});
	for (const char* text : {"first", "second"})
	{
		WriteText(path, text);
		// The mark makes the next write keep the damaged file under a free name. "third" is not
		// marked, so "fourth" simply replaces it.
		MarkDamaged(path);
	}
	WriteText(path, "third");
	WriteText(path, "fourth");
	EXPECT_EQ(ReadText(path), "fourth");
	EXPECT_EQ(ReadText(path + ".damaged"), "first");
	EXPECT_EQ(ReadText(path + ".damaged2"), "second");
	EXPECT_FALSE(FileExists(path + ".damaged3"));
}

// The folder is as after a kill or a power failure: the newest text is in a file beside the one that it should replace,
// complete or not.
TEST_F(Storage, WhatIsNotInItsPlaceYetIsFoundWhenItIsWhole)
{
	// The three files for "pm" get the numbers 8, 9 and 10, so a comparison as text would take 9
	// for the newest.
	int number = 8;
	// The name carries the number and the checksum of the full text, while left is what really got
	// written. A file is whole if its content matches the checksum.
	const auto lieBeside = [&](const std::string& name, const std::string& text, const std::string& left) {
		std::filesystem::create_directories((folder / name).parent_path());
		std::ofstream(folder / (name + "~" + std::to_string(number++) + "." + std::to_string(Crc32(text)))) << left;
	};
	WriteText(DataPath({"pm"}), "old");
	WriteText(DataPath({"plthr"}), "old");
	// Leaves the folder, so that files can be laid into it as if by an earlier run.
	SetDataFolder({});
	// The game was killed just as one file replaced another. In alphabetical order, the tenth file comes before the
	// ninth.
	for (const char* text : {"older", "old", "new"})
		lieBeside("pm", text, text);
	// Nothing of "new" was written, so the checksum fails and "old" must stay.
	lieBeside("plthr", "new", "");
	lieBeside("books_progress/ps9_chp", "first", "first");
	SetDataFolder(folder);
	EXPECT_EQ(ReadText(DataPath({"pm"})), "new");
	EXPECT_EQ(ReadText(DataPath({"plthr"})), "old");
	EXPECT_EQ(ReadText(DataPath({"books_progress", "ps9_chp"})), "first");
	EXPECT_EQ(ListFiles(DataPath({"books_progress"})), std::vector<std::string>{"ps9_chp"});
	// The files beside it must go too, or the next start would bring the text back.
	DeleteFile(DataPath({"pm"}));
	Advance(1.1);
	std::vector<std::string> left;
	for (const auto& entry : std::filesystem::recursive_directory_iterator(folder))
		left.push_back(entry.path().filename());
	EXPECT_THAT(left, testing::UnorderedElementsAre("plthr", "books_progress", "ps9_chp"));
}

TEST_F(Storage, TheFolderMayHaveAnyName)
{
	// The folder's own name looks like that of a file lying beside another, which must not confuse
	// the search.
	const std::string home = folder / "copy~1/game";
	SetDataFolder(home);
	WriteText(DataPath({"pm"}), "old");
	SetDataFolder({});
	SetDataFolder(home);
	EXPECT_TRUE(FileExists(DataPath({"pm"})));
	SetDataFolder(folder);
}

TEST_F(Storage, WhatCouldNotBeWrittenIsWrittenLater)
{
	const auto path = DataPath({"books_progress", "ps9_chp"});
	const auto inTheWay = DataPath({"books_progress"});
	// A file with the folder's name keeps the folder from being made, so both writes fail. The
	// later text replaces the earlier one in memory and is tried again until the way is free.
	WriteText(inTheWay, "a file");
	EXPECT_THROW(WriteText(path, "chapter 1"), std::runtime_error);
	EXPECT_THROW(WriteText(path, "chapter 2"), std::runtime_error);
	EXPECT_EQ(ReadText(path), "chapter 2") << "until then the game remembers it";
	Advance(3);
	DeleteFile(inTheWay);
	Advance(1.1);
	// Asks the disk itself, since ReadText would also answer from memory.
	EXPECT_TRUE(std::filesystem::is_regular_file(path));
	EXPECT_EQ(ReadText(path), "chapter 2");

	// A folder in place of the preferences makes saving fail. The value must outlast both the
	// failure and the change of folder, and no half-made file may remain.
	std::filesystem::create_directory(DataPath({"preferences"}));
	preferences::SetInt("count", 7);
	Advance(0.1);
	EXPECT_EQ(TakeProblems().size(), 1u);
	EXPECT_FALSE(std::filesystem::exists(DataPath({"preferences"}) + "~"));
	std::filesystem::remove(DataPath({"preferences"}));
	SetDataFolder(folder);
	EXPECT_EQ(preferences::GetInt("count"), 7);
}

TEST_F(Storage, OnlyOneProgramHasTheFolder)
{
	// A lock taken through a separate open conflicts even within one process, so this stands for
	// another program.
	const int other = open((DataFolder() + "/lock").c_str(), O_RDWR | O_CREAT, 0600);
	ASSERT_EQ(flock(other, LOCK_EX | LOCK_NB), 0);
	EXPECT_FALSE(ReserveDataFolder());
	// A closed game that still saves.
	std::thread end([other] {
		std::this_thread::sleep_for(std::chrono::milliseconds(200));
		close(other);
	});
	// The lock is freed only after 200 milliseconds, so the call must wait a while before it gives
	// up.
	EXPECT_TRUE(ReserveDataFolder());
	end.join();

	// A folder that can't be made throws, unlike one in use, which gives false.
	SetDataFolder("/proc/unwritable");
	EXPECT_THROW(ReserveDataFolder(), std::runtime_error);
	SetDataFolder(folder);
}

TEST_F(Storage, PreferencesSurviveARestart)
{
	EXPECT_EQ(preferences::GetInt("count", 5), 5);
	preferences::SetInt("count", -7);
	preferences::SetFloat("earnings", 0.1f);
	preferences::SetText("token", "a\"b");
	preferences::SetInt("gone", 1);
	preferences::Delete("gone");
	// Lets the changes be saved, so that the restart finds them on the disk.
	Advance(0.1);

	SetDataFolder(folder);
	EXPECT_EQ(preferences::GetInt("count"), -7);
	EXPECT_EQ(preferences::GetFloat("earnings"), 0.1f);
	EXPECT_EQ(preferences::GetText("token"), "a\"b");
	EXPECT_FALSE(preferences::Has("gone"));
	EXPECT_EQ(preferences::GetInt("token", 3), 3) << "a value of another type";
}

TEST_F(Storage, DamagedPreferencesAreKept)
{
	// The number is beyond the range of a 32-bit int, so the default is returned rather than a cut
	// value.
	WriteText(DataPath({"preferences"}), R"({"count": 123456789012})");
	EXPECT_EQ(preferences::GetInt("count", 7), 7);

	WriteText(DataPath({"preferences"}), "{broken");
	SetDataFolder(folder);
	EXPECT_EQ(preferences::GetText("token", "none"), "none");
	EXPECT_EQ(TakeProblems().size(), 1u);
	// The broken text must be kept before the new preferences take its place.
	preferences::SetText("token", "new");
	preferences::Save();
	EXPECT_EQ(ReadText(DataPath({"preferences.damaged"})), "{broken");
}
