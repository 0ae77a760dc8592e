/*
 * Checks that blocking and releasing the story sends out the new key, and that asking for the
 * state gives the last key or nothing.
 */
#include "story/reader/story_block.h"

#include "core/notification_wait.h"

#include <gmock/gmock.h>

TEST(Story_Block, TellsEveryChangeOfItsKey)
{
	Facade facade;
	std::vector<std::string> keys;
	const Observer_Notification observer(facade, {"OnStoryBlockedKeyChanged"},
		[&](const Notification& notification) { keys.push_back(notification.Body<std::string>()); });

	EXPECT_EQ(GetStoryBlockedReasonOrNull(facade), std::nullopt);
	SetStoryIsBlockedBySomethingProxy(facade, "DialogueLine");
	SetStoryIsBlockedBySomethingProxy(facade, "Choices");
	EXPECT_EQ(GetStoryBlockedReasonOrNull(facade), "Choices");
	UnblockStoryProxy(facade);
	// The story is already free here, so this second release adds no further empty key.
	UnblockStoryProxy(facade);
	EXPECT_EQ(GetStoryBlockedReasonOrNull(facade), std::nullopt);
	EXPECT_THAT(keys, testing::ElementsAre("DialogueLine", "Choices", ""));
}
