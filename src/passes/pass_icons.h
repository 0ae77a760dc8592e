#pragma once

#include "core/facade.h"
#include "story/chapter/neighbours.h"

// Knows whether a chapter is now offering something that the golden pass would make free. The story and the closet each
// report it by GoldenPassButton.
class Mediator_UI_Golded_Pass_Button : public Mediator
{
public:
	static constexpr char Name[] = "Mediator_UI_Golded_Pass_Button";
	static constexpr auto GoldenPassButton = Chapter_Icons::GoldenPassButton;
	explicit Mediator_UI_Golded_Pass_Button(Facade& facade);

	// The book of that chapter; empty when no icon is to be shown.
	std::string FindBook() const;

private:
	bool isPaidInStory = false;
	// None while the closet is closed.
	std::optional<bool> isPaidInCloset;
};
