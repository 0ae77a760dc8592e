/*
 * Logs from the game's thread and from a worker, then compares what a listener heard with what the
 * log files hold.
 */
#include "platform/services/crash_report.h"

#include "engine_test.h"
#include "platform/app/async.h"
#include "platform/data/storage.h"

using Crash_Report = Engine_Test;

TEST_F(Crash_Report, ListenersHearTheLogOnTheGamesThread)
{
	std::vector<std::string> heard;
	auto listener = ListenToLog([&](const std::string& message, const std::string& stackTrace, Log_Level level) {
		heard.push_back(message + " " + std::to_string(int(level)) + (stackTrace.empty() ? "" : " trace"));
		// Logged from inside the listener, this reaches the file but not the listener, which would
		// otherwise call itself without end.
		EngineLog("no listener hears this");
	});
	EngineWarning("a");
	EngineException(std::runtime_error("b"));
	Forget(RunOnWorker([] { EngineError("c"); }));
	Advance(0.1);
	listener = nullptr;
	EngineLog("d");
	// Engine_Test has collected a, b and c too and fails on any left over.
	TakeProblems();
	EXPECT_EQ(heard, (std::vector<std::string>{"a 2", "std::runtime_error: b 4 trace", "c 0 trace"}));

	const auto file = ReadText(DataPath({"logs", "engine.txt"}));
	EXPECT_NE(file.find("Warning: a\n"), file.npos);
	EXPECT_NE(file.find("Log: no listener hears this\n"), file.npos);
	EXPECT_NE(ReadText(DataPath({"logs", "crash_report.txt"})).find("std::runtime_error: b\n"), file.npos);
}
