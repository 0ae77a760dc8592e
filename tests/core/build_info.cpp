/*
 * Checks how build data is read from text, how a new build is noticed, and how views follow the
 * version and platform. The tests use the fixture's engine and data folder, and one restarts the
 * engine on that folder.
 */
#include "core/app/build_info.h"

#include "engine_test.h"
#include "platform/app/device.h"
#include "platform/data/storage.h"
#include "platform/scene/ui.h"

using Builder::BuildInfo;
using Builder::BuildInfoData;

using Build_Info = Engine_Test;

TEST_F(Build_Info, ReadsLinesOfKeysAndValues)
{
	// Mixes three kinds of line ends. A value may itself contain colons, a space before the colon
	// makes "AppVersion " another key, and the last of two equal keys counts.
	const auto data = BuildInfoData::Load("[BuildInfo]\r\nBuildDate: 2024-01-02 10:20:30\n\nIsRetail: TRUE\rnoColon\n"
										  "AppVersion : 9\nUnknown: 1\nBuildNumber: 1\nBuildNumber: 2");
	EXPECT_EQ(data.BuildDate, "2024-01-02 10:20:30");
	EXPECT_TRUE(data.IsRetail);
	EXPECT_EQ(data.AppVersion, "");
	EXPECT_EQ(data.BuildNumber, "2");
	EXPECT_EQ(BuildInfoData::Load(data.ToString()).ToString(), data.ToString());

	for (const char* text : {"", "[BuildInfo] \n", "[BuildInfo]\nIsRetail: yes"})
		EXPECT_THROW(BuildInfoData::Load(text), std::runtime_error) << text;
}

TEST_F(Build_Info, KnowsTheFirstRunOfABuild)
{
	EXPECT_EQ(BuildInfo::AppVersion(), device::AppVersion());
	EXPECT_EQ(BuildInfo::BundleIdentifier(), device::PackageName());
	EXPECT_TRUE(BuildInfo::HasBuildNumberChanged());
	EXPECT_EQ(preferences::GetText("LastRunBuildNumber"), BuildInfo::BuildNumber());

	// The old engine has to be gone before another opens the same folder. Assigning directly would
	// create the new one first.
	engine.reset();
	engine = std::make_unique<Engine>(Engine::Settings{.dataFolder = folder});
	EXPECT_FALSE(BuildInfo::HasBuildNumberChanged());
}

TEST_F(Build_Info, ViewsShowTheVersionAndDependOnThePlatform)
{
	const Node view = Make(R"(Node {
		Text { objectName: "version"; classes: ["Caption_Version_Text"] }
		Text { objectName: "commit"; text: "none"; classes: ["Label_Git_Commit_Hash"] }
		Node { objectName: "here"; property string enableOn: "iPhone, Android"; classes: ["Enabler_Runtime_Platforms"] }
		Node { objectName: "elsewhere"; property string enableOn: ""; classes: ["Enabler_Runtime_Platforms"] }
		Node { objectName: "iPhone"; property string enableOn: "iPhone"; classes: ["Enabler_Runtime_Platform"] }
	})");
	Advance(0.1);
	EXPECT_EQ(view.Find("version").Get<Text>().GetText(), device::AppVersion());
	EXPECT_NE(view.Find("commit").Get<Text>().GetText(), "none"); // Empty where the project came without git.
	// A list that contains Android keeps its node, while an empty list or iPhone alone switches it
	// off.
	EXPECT_TRUE(view.Find("here").IsActive());
	EXPECT_FALSE(view.Find("elsewhere").IsActive());
	EXPECT_FALSE(view.Find("iPhone").IsActive());
}
