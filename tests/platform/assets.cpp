/*
 * Checks that a loaded record is one object shared by its users for as long as the engine lives,
 * and that a name with no asset behind it gives nothing.
 */
#include "platform/net/assets.h"

#include "engine_test.h"

namespace
{
struct Servers
{
	std::string CommandUrl;
	int retries = 3;

	static void Fields(auto&& field, auto& record)
	{
		field("CommandUrl", record.CommandUrl);
		field("retries", record.retries);
	}
};
}

TEST_F(Engine_Test, ARecordIsSharedByAllItsUsers)
{
	const auto record = LoadRecord<Servers>("environment");
	ASSERT_TRUE(record);
	EXPECT_TRUE(record->CommandUrl.starts_with("http"));
	EXPECT_EQ(record->retries, 3);
	record->retries = 5;
	EXPECT_EQ(LoadRecord<Servers>("environment")->retries, 5);
	engine.reset();
	EXPECT_EQ(LoadRecord<Servers>("environment")->retries, 3);
}

TEST_F(Engine_Test, MissingAssetsGiveNone)
{
	// Paths that climb out, start at the root, use a backslash or are empty must fail like an
	// unknown name.
	for (const char* name : {"nothing", "../settings/environment", "/settings/environment", "..\\environment", ""})
	{
		EXPECT_FALSE(LoadText(name)) << name;
		EXPECT_FALSE(LoadRecord<Servers>(name)) << name;
		EXPECT_FALSE(LoadTemplate(name)) << name;
	}
}
