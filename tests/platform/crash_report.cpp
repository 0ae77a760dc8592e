/*
 * Follows messages from the engine's log to the listeners and to the files in the logs folder.
 * Messages from a worker wait until a frame runs, so listeners are called on the game's thread.
 * The last test connects the player's metadata, a command and the remote log, and looks for the
 * player's id in two files.
 */
#include "platform/services/crash_report.h"

#include "accounts/save_metadata.h"
#include "core/made_at_start.h"
#include "engine_test.h"
#include "platform/app/async.h"
#include "platform/data/storage.h"

using Crash_Report = Engine_Test;

TEST_F(Crash_Report, ListenersHearTheLogOnTheGamesThread)
{
	std::vector<std::string> heard;
	// Listening lasts as long as the returned handle; setting it to nullptr ends it. What a
	// listener logs itself goes to the file but to no listener, or this one would call itself
	// without end.
	auto listener = ListenToLog([&](const std::string& message, const std::string& stackTrace, Log_Level level) {
		heard.push_back(message + " " + std::to_string(int(level)) + (stackTrace.empty() ? "" : " trace"));
		EngineLog("no listener hears this");
	});
	EngineWarning("a");
	EngineException(std::runtime_error("b"));
	Forget(RunOnWorker([] { EngineError("c"); }));
	// Lets the worker finish and a frame pass on its message.
	Advance(0.1);
	listener = nullptr;
	EngineLog("d");
	TakeProblems();
	EXPECT_EQ(heard, (std::vector<std::string>{"a 2", "std::runtime_error: b 4 trace", "c 0 trace"}));

	const auto file = ReadText(DataPath({"logs", "engine.txt"}));
	EXPECT_NE(file.find("Warning: a\n"), file.npos);
	EXPECT_NE(file.find("Log: no listener hears this\n"), file.npos);
	EXPECT_NE(ReadText(DataPath({"logs", "crash_report.txt"})).find("std::runtime_error: b\n"), file.npos);
}

TEST_F(Crash_Report, TheLogHasAGreatestSize)
{
	const std::string line(100'000, 'x');
	// 50 lines of 100,000 bytes are 5 MB, more than the files may hold together, so old lines must
	// go while the newest stays.
	for (int i = 0; i < 50; ++i)
		crash_report::Log(line + std::to_string(i));
	std::uintmax_t size = 0;
	for (const std::string& file : ListFiles(DataPath({"logs"})))
		size += std::filesystem::file_size(DataPath({"logs", file}));
	EXPECT_LT(size, 4'000'000u);
	EXPECT_TRUE(ReadText(DataPath({"logs", "crash_report.txt"})).ends_with("x49\n"));
}

TEST_F(Crash_Report, NamesThePlayer)
{
	Facade facade;
	auto metadata = std::make_shared<Proxy_Game_State_Metadata>(facade);
	facade.RegisterProxy(metadata);
	remote_log::Start();
	facade.RegisterCommand(std::dynamic_pointer_cast<Command_Simple>(
		Start_Objects::Make("Command_Update_Crashlytics_Custom_Keys", {}, facade)));
	// Comes after the command is registered, because the change of the id is what makes it write
	// the new value.
	metadata->SetUserId("ada-1815");
	for (const char* file : {"crash_report.txt", "remote.txt"})
		EXPECT_THAT(ReadText(DataPath({"logs", file})),
			testing::ContainsRegex("userId = UNKNOWN\n(.*\n)*.*userId = ada-1815\n"));
}
