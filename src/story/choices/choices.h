#pragma once

#include "story/choices/choice_panel.h"
#include "story/reader/playback.h"

// The story asks, and the player answers. What he sees is saved before and after.

// Which answer the player gave last; -1 before the first one of the chapter.
class Proxy_Last_Choice_Clicked_Index : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Last_Choice_Clicked_Index";
	explicit Proxy_Last_Choice_Clicked_Index(Facade& facade) : Proxy(Name, facade) {}

	int choiceIndex = -1;
};

class Command_Display_Choices : public Story_Command<VO_Choices_Cmd_Data>
{
public:
	static constexpr Topic<std::vector<InkChoiceVO>> AnalyticsStoryChoiceDisplay{"AnalyticsStoryChoiceDisplay"};
	using Story_Command::Story_Command;
	void Execute(const VO_Choices_Cmd_Data& data) override;
};

// A choice that costs something is paid for once per book.
class Command_Select_Choice_And_Continue : public Command<InkChoiceVO>
{
public:
	static constexpr Topic<InkChoiceVO> OnChoiceChosen{"OnChoiceChosen"};
	explicit Command_Select_Choice_And_Continue(Facade& facade) : Command(Panel_Story_Choice::ChoiceSelected, facade) {}
	void Execute(const InkChoiceVO& choice) override;

private:
	bool Pay(const InkChoiceVO& choice) const;
	void AllowAnother() const;
};
