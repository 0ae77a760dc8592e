/*
 * Checks the order in which the logger's listeners and the engine's log receive a message, and the
 * colour given to each channel.
 */
#include "core/logger.h"

#include "engine_test.h"

using Logger = Engine_Test;

TEST_F(Logger, NamesTheChannelAndTellsItsListenersFirst)
{
	std::vector<std::string> lines;
	const auto engineLog = ListenToLog(
		[&](const std::string& message, const std::string&, Log_Level) { lines.push_back("engine: " + message); });
	// The returned handle keeps the listener connected. Setting it to null below ends that, so "y"
	// reaches the engine's log alone.
	auto listener = Logger_Orvane::LogMessageReceived([&](Log_Level level, auto message, auto channel) {
		lines.push_back(std::to_string(int(level)) + " " + std::string(channel) + " " + std::string(message));
	});
	Logger_Orvane::LogError("x");
	Logger_Orvane::LogWarning("late", "Sync");
	Logger_Orvane::LogException(std::runtime_error("boom"));
	listener = nullptr;
	Logger_Orvane::Log("y");
	// Exceptions go to the engine's log without a channel and pass the logger's listener by.
	EXPECT_THAT(lines, testing::ElementsAre("0 Orvane x", "engine: [Orvane] x", "2 Sync late", "engine: [Sync] late",
						   "engine: std::runtime_error: boom", "engine: [Orvane] y"));
	EXPECT_EQ(TakeProblems().size(), 3u);
}

TEST_F(Logger, GivesEachChannelItsColour)
{
	Logger_Orvane::EditorLog("late", "Sync", EngineWarning);
	const std::string color = Logger_Orvane::GetColorStringFor("Sync");
	EXPECT_NE(color, Logger_Orvane::GetColorStringFor("Storage"));
	EXPECT_THAT(TakeProblems(), testing::ElementsAre("<color=#" + color + ">[Sync]</color> late"));
}
