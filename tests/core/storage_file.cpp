/*
 * Checks that records survive in files from run to run, and what happens when a file can't be
 * read. A proxy reads its file when it is made and writes it on Save, so tests make a second proxy
 * to see what a later run would find. Further tests cover writes that fail, a process killed in
 * the middle of saving, the device id and the shortening of paths for messages.
 */
#include "core/storage/storage_file.h"

#include "core/app/device_id.h"
#include "engine_test.h"
#include "platform/data/crypto.h"

#include <csignal>
#include <sys/wait.h>
#include <thread>

using testing::ElementsAre, testing::HasSubstr, testing::StartsWith;

namespace
{
struct VO_Purse
{
	int coins = 5;
	std::string note;

	static void Fields(auto&& field, auto& record)
	{
		field("coins", record.coins);
		field("note", record.note);
	}
};

class Proxy_Purse : public Proxy_Storage_File<VO_Purse>
{
public:
	// A fresh record has 100 coins while a missing field gives 5, so the number of coins tells
	// where a record came from.
	explicit Proxy_Purse(Facade& facade, bool encoded = true)
		: Proxy_Storage_File("Proxy_Purse", facade,
			  {.file = "purse", .folder = "money", .encoded = encoded, .fresh = [] { return VO_Purse{100, {}}; }})
	{}
	int timesSaved = 0;

protected:
	void OnSaved() override { ++timesSaved; }
};

struct Storage_File : Engine_Test
{
	Facade facade;
	std::string path = DataPath({"money", "purse"});
};
}

TEST_F(Storage_File, ARecordLivesFromRunToRun)
{
	Proxy_Purse purse(facade);
	EXPECT_EQ(purse.data.coins, 100);
	EXPECT_FALSE(FileExists(path)) << "nothing is written before the first save";
	purse.data = {.coins = 7, .note = "Zoë"};
	purse.Save();
	EXPECT_EQ(purse.timesSaved, 1);
	EXPECT_EQ(ReadText(path), ToBase64(R"({"coins":7,"note":"Zoë"})"));

	Proxy_Purse later(facade);
	EXPECT_EQ(later.data.note, "Zoë");
	later.Reset();
	EXPECT_EQ(Proxy_Purse(facade).data.coins, 7) << "the file keeps the record";
	later.Save();
	EXPECT_EQ(Proxy_Purse(facade).data.coins, 100);
}

TEST_F(Storage_File, BothFormsAreRead)
{
	WriteText(path, "{}");
	Proxy_Purse purse(facade);
	EXPECT_EQ(purse.data.coins, 5) << "what the file lacks has the record's own defaults";
	purse.Save();
	EXPECT_EQ(ReadText(path), ToBase64(R"({"coins":5,"note":""})"));

	Proxy_Purse plain(facade, false);
	EXPECT_EQ(plain.data.coins, 5);
	plain.Save();
	EXPECT_EQ(ReadText(path), R"({"coins":5,"note":""})");
}

TEST_F(Storage_File, AnUnreadableFileIsReportedAndKept)
{
	// The leading space keeps " {}" from being taken for plain JSON, so it fails earlier, in step
	// 2. The next three get as far as step 3, and the empty file has a message of its own.
	for (const char* text : {" {}", "{\"coins\":", "{\"coins\":\"many\"}", "W10=", ""})
	{
		WriteText(path, text);
		Proxy_Purse purse(facade);
		EXPECT_EQ(purse.data.coins, 100);
		EXPECT_EQ(ReadText(path), text) << "until the next save";
		purse.Save();
		EXPECT_EQ(ReadText(path + ".damaged"), text);
		DeleteFile(path + ".damaged");
	}
	EXPECT_THAT(TakeProblems(),
		ElementsAre(StartsWith("[Storage] Exception when TryGetFromFile\n\n'path=" + path + "'\n\n'step=2'\n\n"),
			HasSubstr("'step=3'"), HasSubstr("'step=3'"),
			HasSubstr("'step=3'\n\njson::Shape_Error: an object is expected"), HasSubstr("nothing is left")));
}

TEST_F(Storage_File, AnAbsentRecordStaysAbsent)
{
	using Maybe_Purse = std::optional<VO_Purse>;
	Handling_File::SaveObjectToFile(path, Maybe_Purse(VO_Purse{.coins = 7, .note = {}}));
	EXPECT_EQ(Handling_File::GetFromFileOrNull<Maybe_Purse>(path).value()->coins, 7);
	Handling_File::SaveObjectToFile(path, Maybe_Purse());
	EXPECT_EQ(ReadText(path), "");
	EXPECT_FALSE(Handling_File::GetFromFileOrNull<Maybe_Purse>(path));
}

TEST_F(Storage_File, AFailedWriteIsReportedAndTheGameGoesOn)
{
	WriteText(DataPath({"money"}), "a file where the folder should be");
	Proxy_Purse purse(facade);
	purse.Save();
	EXPECT_EQ(purse.timesSaved, 1);
	EXPECT_THAT(TakeProblems(), ElementsAre(HasSubstr("'directory=" + DataPath({"money"}) + "'\n\n'step=2'")));

	// Longer than the 255 bytes a file name may usually have, so the write fails; the record is
	// then still found in memory.
	const std::string longName(300, 'x');
	Handling_File::SaveObjectToFile(DataPath({longName, "purse"}), purse.data);
	EXPECT_TRUE(Handling_File::GetFromFileOrNull<VO_Purse>(DataPath({longName, "purse"})))
		<< "as long as the game runs";
	EXPECT_THAT(TakeProblems(), ElementsAre(HasSubstr("'step=2'")));
}

// A child saves without pause and says so each time; then it is killed.
TEST_F(Storage_File, AGameKilledWhileSavingLosesNothing)
{
	for (int round = 1; round <= 30; ++round)
	{
		int saves[2];
		ASSERT_EQ(pipe(saves), 0);
		const pid_t child = fork();
		if (child == 0)
		{
			Proxy_Purse purse(facade);
			for (int i = 0; i < 1000; ++i)
			{
				// The note's length and letter follow from the coins, so a mix of two saves would
				// show: 27 coins go with 20,027 times 'b'.
				purse.data = {.coins = i, .note = std::string(20'000 + i, char('a' + i % 26))};
				purse.Save();
				// Sent after Save returns, so a number in the pipe stands for a finished save.
				write(saves[1], &i, sizeof i);
			}
			// Leaves without running the exit handlers and destructors that belong to the parent's
			// test run.
			_exit(0);
		}
		int last = 0;
		for (int i = 0; i < 3; ++i)
			ASSERT_EQ(read(saves[0], &last, sizeof last), ssize_t(sizeof last));
		// Each time a little later in a save.
		std::this_thread::sleep_for(std::chrono::microseconds(round * 100));
		kill(child, SIGKILL);
		waitpid(child, nullptr, 0);
		close(saves[0]);
		close(saves[1]);

		SetDataFolder(folder);
		const VO_Purse found = Proxy_Purse(facade).data;
		// The child went on saving after the third number was read, so the file may be newer than
		// last but not older.
		EXPECT_GE(found.coins, last);
		EXPECT_EQ(found.note, std::string(20'000 + found.coins, char('a' + found.coins % 26)));
	}
}

TEST_F(Storage_File, TheDeviceIdStays)
{
	const std::string id = Storage_Device_Id::GetDeviceId();
	EXPECT_FALSE(id.empty());
	EXPECT_EQ(preferences::GetText("device_guid"), id);
	Storage_Device_Id::SetDeviceId("other");
	EXPECT_EQ(Storage_Device_Id::GetDeviceId(), "other");
	EXPECT_EQ(Storage_Device_Id::GetLastUsedId(), "other");
}

TEST(Handling_File, CutsLongPathsForPeople)
{
	// The limit counts the characters kept, without the dots: "/" and "b/c/d" make 6. In the last
	// case "é" counts as one, though UTF-8 needs two bytes for it.
	EXPECT_EQ(Handling_File::TrimPath("/a/b/c/d", 6), "/...b/c/d");
	EXPECT_EQ(Handling_File::TrimPath("/a/b/c/d", 8), "/a/b/c/d");
	EXPECT_EQ(Handling_File::TrimPath("books/é/progress", 10), "...é/progress");
}
