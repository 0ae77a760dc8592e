#pragma once

#include "core/registries.h"

// The commands that the playing chapter brings along, in the order in which they are registered.
extern const std::vector<std::string_view> chapter_commands;

// Holds what exists only while a chapter is on the screen.
class Mediator_Chapter_Controller : public Mediator
{
public:
	static constexpr char Name[] = "Mediator_Chapter_Controller";
	static constexpr Topic<> ChapterInitialized{"ChapterInitialized"};
	explicit Mediator_Chapter_Controller(Facade& facade);

	// While this is false, the story doesn't continue.
	bool IsChapterInitialized = false;

	void OnRegister() override;
	void OnRemove() override { commands.UnregisterAllAndClear(); }

private:
	void SaveWhereTheReaderIs() const;

	Commands commands{facade};
};
