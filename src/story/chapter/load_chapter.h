#pragma once

#include "books/chapter_manifest.h"
#include "core/facade.h"

// The windows of a story's scene, in the order in which they are loaded and stacked.
extern const std::vector<std::string_view> story_windows;

// Turns a chapter's manifest into a chapter that plays, behind the loading screen. A second one that is asked for
// meanwhile is ignored.
class Command_Load_Chapter_Contents : public Command<Chapter>
{
public:
	static constexpr Topic<Chapter> LoadBookContents{"LoadBookContents"};
	static constexpr Topic<> OnChapterLoadingCompleted{"OnChapterLoadingCompleted"};
	static constexpr Topic<Chapter> AnalyticsLoadedChapter{"AnalyticsLoadedChapter"};
	// The mediator that exists while a chapter is being loaded. Removing it cancels the loading.
	static constexpr char Loading[] = "Mediator_Chapter_Loading";
	explicit Command_Load_Chapter_Contents(Facade& facade) : Command(LoadBookContents, facade) {}

	void Execute(const Chapter& chapter) override;
};
