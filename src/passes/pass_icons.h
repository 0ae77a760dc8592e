#pragma once

#include "core/facade.h"
#include "story/chapter/neighbours.h"

// In a chapter: whether something that only the golden pass would make free is offered just now. Story and closet say
// so, each for itself.
class Mediator_UI_Golded_Pass_Button : public Mediator
{
public:
	static constexpr char Name[] = "Mediator_UI_Golded_Pass_Button";
	static constexpr auto GoldenPassButton = Chapter_Icons::GoldenPassButton;
	explicit Mediator_UI_Golded_Pass_Button(Facade& facade);

	// The book of that chapter; empty when there is nothing to show.
	std::string FindBook() const;

private:
	bool isPaidInStory = false;
	// None while the closet is closed.
	std::optional<bool> isPaidInCloset;
};
