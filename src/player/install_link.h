#pragma once

#include "core/facade.h"
#include "platform/app/task.h"
#include "platform/data/ordered_map.h"

#include <optional>

// A player who comes from an advert begins with the book that it showed. Its link is asked for at each start.
class Mediator_Facebook : public Mediator
{
public:
	static constexpr char Name[] = "Mediator_Facebook";
	explicit Mediator_Facebook(Facade& facade) : Mediator(Name, facade) {}

	void OnRegister() override;

	bool isInitialized = false;
	// The request for the link has ended, with a link or without. That may never happen.
	bool DeeplinkDone = false;
	// Empty without a link that names them.
	std::string CampaignName;
	std::string CreativeName;
	// The full id of the book in the last link that had one, even after a restart. Empty when there was none.
	static std::string FirstBook();

	// The values of a link such as "quorvix://_ddl=starlight1&campaign_name=spring", by their keys. None for other
	// links.
	using Values = Ordered_Map<std::string, std::string>;
	static std::optional<Values> ParseDeeplink(std::string_view target);

private:
	Task<> AskForLink();
	void Take(const Values& link);
};
