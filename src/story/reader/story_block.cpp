/*
 * Holds and releases the story by registering and removing one named proxy; while it is
 * registered, its key can be read as the reason.
 */
#include "story/reader/story_block.h"

using Block = Proxy_Something_Is_Blocking_Further_Progress;

void SetStoryIsBlockedBySomethingProxy(Facade& facade, std::string blockingKey)
{
	facade.RegisterProxy(std::make_shared<Block>(std::move(blockingKey), facade));
}

void UnblockStoryProxy(Facade& facade)
{
	facade.RemoveProxy(Block::Name);
}

std::optional<std::string> GetStoryBlockedReasonOrNull(const Facade& facade)
{
	if (const auto block = Find<Block>(facade))
		return block->blockingKey;
	return std::nullopt;
}
