#pragma once

#include "core/facade.h"

#include <optional>

// The story waits while something holds it: a command that is still being carried out, a choice, the end of the story.
// What holds it is named by a key; the latest one counts.
class Proxy_Something_Is_Blocking_Further_Progress : public Proxy
{
public:
	static constexpr char Name[] = "SomethingIsBlockingFurtherProgress";
	// With the new key, or with an empty text when nothing holds the story any more.
	static constexpr Topic<std::string> OnStoryBlockedKeyChanged{"OnStoryBlockedKeyChanged"};

	Proxy_Something_Is_Blocking_Further_Progress(std::string blockingKey, Facade& facade)
		: Proxy(Name, facade), blockingKey(std::move(blockingKey))
	{}

	const std::string blockingKey;

	void OnRegister() override { SendNotification(OnStoryBlockedKeyChanged, blockingKey); }
	void OnRemove() override { SendNotification(OnStoryBlockedKeyChanged, ""); }
};

void SetStoryIsBlockedBySomethingProxy(Facade& facade, std::string blockingKey);
void UnblockStoryProxy(Facade& facade);
std::optional<std::string> GetStoryBlockedReasonOrNull(const Facade& facade);
