#include "tasks/deeds.h"

#include "closet/closet_kinds.h"
#include "closet/closet_window.h"
#include "core/made_at_start.h"
#include "platform/data/text.h"
#include "story/choices/choices.h"
#include "story/reader/playback.h"

namespace
{
constexpr std::string_view counters[] = {"Proxy_NoviceTask", "Proxy_DailyTask", "Proxy_Achievements"};

// The first choices of a book only lead into it.
bool IsOpening(std::string_view choiceId)
{
	return choiceId.ends_with("CH01_00") || choiceId.ends_with("CH01_01");
}
}

class Mediator_Deeds : public Mediator
{
public:
	static constexpr char Name[] = "Mediator_Deeds";
	explicit Mediator_Deeds(Facade& facade) : Mediator(Name, facade)
	{
		Hear(Command_Select_Choice_And_Continue::OnChoiceChosen, [this](const InkChoiceVO& choice) {
			if (!IsOpening(choice.id))
				Tell(choice.isPremium() ? Deed::premium_choice : Deed::free_choice, choice.id);
		});
		for (const Closet_Kind* kind : closet_kinds)
			Hear(kind->selected, [this](const std::string& id) { TellOfLook(id); });
		Hear(Window_Look_Closet::PhenotypeSelected, [this](const std::string& id) { TellOfLook(id); });
		Hear({Command_Parse_Next_Cmd_And_Continue::StoryEnded}, [this] { Tell(Deed::chapter, {}); });
	}

private:
	void TellOfLook(const std::string& id) const
	{
		// Taking something off is none.
		if (!EqualsIgnoreCase(id, "default"))
			Tell(Deed::look, Culture().ToLower(id));
	}
	void Tell(Deed deed, const std::string& id) const
	{
		for (const std::string_view name : counters)
			if (auto* counter = FindAs<Deed_Counter>(facade, name))
				counter->Count(deed, id);
	}
};

static const Made_At_Start<Mediator_Deeds> deeds;
