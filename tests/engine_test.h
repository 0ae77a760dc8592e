#pragma once

#include "platform/app/engine.h"
#include "platform/scene/ui.h"
#include "platform/services/crash_report.h"
#include "temporary_folder.h"

#include <gmock/gmock.h>

// A running engine without a window, for one test. Its clock moves only with Advance.
// The test fails when the engine logs a warning or an error that it doesn't take.
struct Engine_Test : testing::Test
{
	// Frames of 1/60 s; long spans take longer steps.
	void Advance(double seconds)
	{
		const double step = std::max(1. / 60, seconds / 1000);
		for (; seconds > step / 1000; seconds -= step)
			engine->Frame(std::min(step, seconds));
	}
	Node Make(std::string_view qml)
	{
		return Instantiate(ParseTemplate("import QtQuick\nimport Game\n" + std::string(qml)), SceneRoot());
	}

	// The first element with this name, and the first one that the player sees.
	Node Part(std::string_view name, const Node& in = SceneRoot()) const { return FirstOf(in.AllDown(), name); }
	Node Seen(std::string_view name, const Node& in = SceneRoot()) const
	{
		return in.IsActiveInTree() ? FirstOf(in.AllDown(false), name) : Node();
	}

	std::vector<std::string> TakeProblems() { return std::exchange(problems, {}); }

	const Temporary_Folder folder;
	std::unique_ptr<Engine> engine = std::make_unique<Engine>(Engine::Settings{.dataFolder = folder});

	~Engine_Test() override
	{
		// Some tests end in Arabic.
		SetReadsFromRight(false);
		engine.reset();
		EXPECT_THAT(problems, testing::IsEmpty());
	}

private:
	static Node FirstOf(const std::vector<Node>& nodes, std::string_view name)
	{
		const auto found = std::ranges::find(nodes, name, &Node::Name);
		return found == nodes.end() ? Node() : *found;
	}

	std::vector<std::string> problems;
	std::shared_ptr<void> listener =
		ListenToLog([this](const std::string& message, const std::string&, Log_Level level) {
			if (level != Log_Level::Log)
				problems.push_back(message);
		});
};
