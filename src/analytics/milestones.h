#pragma once

#include "analytics/reporter.h"
#include "platform/services/analytics.h"

// Tells the mobile analytics how far a new player gets. These events are sent without the usual parameters; all others
// are in mobile_events.cpp.
class Mediator_Firebase : public Reporter
{
public:
	static constexpr char Name[] = "Mediator_Firebase";
	explicit Mediator_Firebase(Facade& facade);

	// The player is in the lobby for the first time on this day.
	void LogDay() const;

private:
	void LogWhetherHePays() const;
};

// The totals of spent diamonds and read chapters at which a milestone event is sent.
struct Map_Milestones
{
	std::vector<int> diamonds;
	std::vector<int> chapters;

	static void Fields(auto&& field, auto& milestones)
	{
		field("diamonds", milestones.diamonds);
		field("chapters", milestones.chapters);
	}
};

class Mediator_Milestones_Analytics : public Reporter
{
public:
	static constexpr char Name[] = "Mediator_Milestones_Analytics";
	// The notification's type is the event's name.
	static constexpr Topic<mobile_analytics::Parameters> SendMilestoneAnalyticsEvent{"SendMilestoneAnalyticsEvent"};
	explicit Mediator_Milestones_Analytics(Facade& facade);

private:
	const Map_Milestones& Config();

	// Read from the remote config when the first milestone may be reached.
	std::optional<Map_Milestones> config;
};
